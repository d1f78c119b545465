import fs from "node:fs";
import path from "node:path";
import { isNear } from "../school/handwriting";
import { startCloud } from "./cloud";
import type { Cloud } from "./cloud";

let cloud: Cloud;

beforeAll(async () => {
  cloud = await startCloud();
});

afterAll(() => cloud.close());

const read = (imageBase64: unknown) =>
  cloud.post("/api/ocr-aprende-escribir", { imageBase64, expectedText: "Mi madre está en casa" });

test("reads a sentence from ruled paper", async () => {
  const photo = fs.readFileSync(path.join(__dirname, "notebook.jpg"), "base64");
  expect(await read(photo)).toEqual({ status: 200, body: { detectedText: "Mi madre está en casa", matched: true } });
});

test.each(["aG9sYQ==", "/9j/4AAQ"])("refuses %j as a photo", async (image) => {
  expect((await read(image)).status).toBe(400);
});

test.each([
  ["Mi madne esta em casa.", true],
  ["Mi hermana está en clase", false],
  ["", false],
])("%j is near: %s", (detected, near) => {
  expect(isNear(detected, "Mi madre está en casa")).toBe(near);
});

test("refuses a sentence longer than any, which would take long to compare", async () => {
  const sent = { imageBase64: "", expectedText: "a".repeat(100_000) };
  expect((await cloud.post("/api/ocr-aprende-escribir", sent)).status).toBe(413);
});
