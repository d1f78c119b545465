import { CalculationMethod, Coordinates, PrayerTimes } from "adhan";
import { Refusal, route } from "../http";

/** The numbers by which prayer-time services know their methods; the school asks for this one. */
const MUSLIM_WORLD_LEAGUE = "3";

/** Spain has two clocks: the Canary Islands, far in the west, are an hour behind. */
const clockOf = (longitude: number) => (longitude < -12 ? "Atlantic/Canary" : "Europe/Madrid");

/** The times of one day, as the clocks of the place show them. */
export function timingsOf(latitude: number, longitude: number, now: Date): Record<string, string> {
  const timeZone = clockOf(longitude);
  const [year, month, day] = now.toLocaleDateString("sv-SE", { timeZone }).split("-").map(Number);
  const times = new PrayerTimes(
    new Coordinates(latitude, longitude),
    new Date(year, month - 1, day),
    CalculationMethod.MuslimWorldLeague(),
  );
  const clock = (moment: Date) => moment.toLocaleTimeString("es-ES", { timeZone, hour: "2-digit", minute: "2-digit" });
  return {
    Fajr: clock(times.fajr),
    Sunrise: clock(times.sunrise),
    Dhuhr: clock(times.dhuhr),
    Asr: clock(times.asr),
    Maghrib: clock(times.maghrib),
    Isha: clock(times.isha),
  };
}

function readDegrees(text: string | null, limit: number): number {
  const degrees = Number(text || NaN);
  if (!(Math.abs(degrees) <= limit)) throw new Refusal("INVALID_ARGUMENT", "latitude and longitude are needed");
  return degrees;
}

export const prayerTimesRoutes = [
  route("GET", /^\/v1\/timings$/, ({ url: { searchParams } }) => {
    if (searchParams.get("method") !== MUSLIM_WORLD_LEAGUE)
      throw new Refusal("INVALID_ARGUMENT", `Only method ${MUSLIM_WORLD_LEAGUE} is known`);
    const latitude = readDegrees(searchParams.get("latitude"), 90);
    const longitude = readDegrees(searchParams.get("longitude"), 180);
    return { code: 200, status: "OK", data: { timings: timingsOf(latitude, longitude, new Date()) } };
  }),
];
