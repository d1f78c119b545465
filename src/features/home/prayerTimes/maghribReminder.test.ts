import AsyncStorage from "@react-native-async-storage/async-storage";

import { notifications } from "@/device/notifications";

import { scheduleMaghribAdhan } from "./maghribReminder";

jest.mock("@/device/notifications", () => ({
  notifications: { hasPermission: async () => true, schedule: jest.fn(), cancel: jest.fn(async () => {}) },
}));

const schedule = jest.mocked(notifications.schedule);
const cancel = jest.mocked(notifications.cancel);

const at = (province: string, time: string) => ({ province, prayers: [{ nameAr: "المغرب", time }] });
const times = [at("Toledo", "18:40"), at("Madrid", "18:45 (CET)"), at("Málaga", "18:05")];

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.clearAllMocks();
  let id = 0;
  schedule.mockImplementation(async () => `reminder-${(id += 1)}`);
  jest.spyOn(console, "debug").mockImplementation();
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 17, 0), doNotFake: ["nextTick", "setImmediate"] });
});

afterEach(() => jest.useRealTimers());

test.each([
  [" malaga", "Málaga"],
  ["A Coruña", "Madrid"],
  [undefined, "Madrid"],
])("a learner of %p hears the call of %s", async (province, expected) => {
  await scheduleMaghribAdhan(times, province);
  expect(schedule.mock.calls[0][0].body).toContain(`(${expected})`);
});

test("one reminder waits at a time, and moves to tomorrow once it has sounded", async () => {
  await Promise.all([scheduleMaghribAdhan(times), scheduleMaghribAdhan(times)]);
  expect(schedule).toHaveBeenCalledTimes(1);
  expect(schedule.mock.calls[0][0].at).toEqual(new Date(2026, 2, 10, 18, 45));

  jest.setSystemTime(new Date(2026, 2, 10, 18, 45));
  await scheduleMaghribAdhan(times);
  expect(cancel).toHaveBeenCalledWith("reminder-1");
  expect(schedule.mock.calls[1][0].at).toEqual(new Date(2026, 2, 11, 18, 45));
});

test("a full store brings no second call at the same sunset", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  jest.mocked(AsyncStorage.multiSet).mockRejectedValueOnce(new Error("full"));
  await scheduleMaghribAdhan(times);
  await scheduleMaghribAdhan(times);
  // The phone keeps one reminder of each id.
  expect(schedule.mock.calls.map(([{ id }]) => id)).toEqual(["maghrib-adhan", "maghrib-adhan"]);
});

test("without a time there is no reminder", async () => {
  await scheduleMaghribAdhan([at("Madrid", "--:--")]);
  expect(schedule).not.toHaveBeenCalled();
});
