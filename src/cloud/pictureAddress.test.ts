import { pictureAddress } from "./pictureAddress";

jest.mock("@/settings", () => ({ BACKEND_URL: "http://192.168.1.5:8081", FIREBASE_PROJECT: null }));

test.each([
  ["http://localhost:8081/v0/b/school/o/a.jpg?alt=media", "http://192.168.1.5:8081/v0/b/school/o/a.jpg?alt=media"],
  ["https://lh3.example.org/photo/v0/b/a.jpg", "https://lh3.example.org/photo/v0/b/a.jpg"],
  ["file:///data/a.jpg", "file:///data/a.jpg"],
])("%s is found at %s", (stored, found) => expect(pictureAddress(stored)).toBe(found));
