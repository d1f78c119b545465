import { timingsOf } from "./prayerTimes";

const minutes = (clock: string) => Number(clock.slice(0, 2)) * 60 + Number(clock.slice(3, 5));

// Sunsets by the almanac's formula and the clocks of the place: summer and winter time, and the hour of the Canaries.
test.each([
  ["Madrid", 40.4168, -3.7038, "2026-06-21T23:30:00Z", "21:48"],
  ["Madrid", 40.4168, -3.7038, "2026-12-21T12:00:00Z", "17:51"],
  ["Las Palmas", 28.1248, -15.43, "2026-06-21T12:00:00Z", "21:01"],
])("Maghrib of %s", (_, latitude, longitude, now, sunset) => {
  const { Maghrib } = timingsOf(latitude, longitude, new Date(now));
  expect(Math.abs(minutes(Maghrib) - minutes(sunset))).toBeLessThanOrEqual(2);
});
