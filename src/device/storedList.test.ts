import AsyncStorage from "@react-native-async-storage/async-storage";

import { storedList } from "./storedList";

const list = storedList<string>("list");
const stored = async () => JSON.parse((await AsyncStorage.getItem("list")) ?? "null");

beforeEach(() => AsyncStorage.setItem("list", '["old"]'));

it("never writes over a list that it could not read", async () => {
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error("locked"));
  await expect(list.change((entries) => ["new", ...entries])).rejects.toThrow("locked");
  expect(await stored()).toEqual(["old"]);
});

it("keeps every one of several changes at once", async () => {
  await Promise.all(["a", "b", "c"].map((entry) => list.change((entries) => [entry, ...entries])));
  expect(await stored()).toEqual(["c", "b", "a", "old"]);
});

it("replaces damaged text", async () => {
  await AsyncStorage.setItem("list", '["old"');
  await list.change((entries) => ["new", ...entries]);
  expect(await stored()).toEqual(["new"]);
});
