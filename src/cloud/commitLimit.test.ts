import { limitCommits } from "./commitLimit";

test("on a phone too, the client hears of a transaction without an answer, and waits for what it listens to", () => {
  jest.useFakeTimers();
  globalThis.XMLHttpRequest = jest.requireActual("react-native/Libraries/Network/XMLHttpRequest").default;
  limitCommits();
  const ended = ["documents:commit", "google.firestore.v1.Firestore/Listen/channel"].map((address) => {
    const request = new XMLHttpRequest();
    request.open("POST", `https://firestore.googleapis.com/v1/projects/solvaria/databases/(default)/${address}`, true);
    const end = jest.fn(() => [request.readyState, request.status]);
    request.onreadystatechange = end;
    request.send("{}");
    return end;
  });
  jest.advanceTimersByTime(60_000);
  expect(ended.map(({ mock }) => mock.results.map(({ value }) => value))).toEqual([[[4, 0]], []]);
});
