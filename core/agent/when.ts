// "On Tuesday at three" and the free times that it fits.

import type { LanguageCode } from "../text/language";
import { dateIn } from "../text/local-dates";

const DAY_MS = 86_400_000;
const HOURS = ["twelve", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven"];
const TODAY = { en: /\btoday\b/, de: /\bheute\b/, th: /วันนี้/ };
const TOMORROW = { en: /\btomorrow\b/, de: /\bmorgen\b/, th: /พรุ่งนี้/ };

interface When {
  /** Of the person: "2026-03-17", or a weekday as it is said. */
  day: { date: string } | { weekday: string } | null;
  hour: number | null;
  minute: number;
}

const part = (at: Date, language: string, timeZone: string, options: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(language, { timeZone, ...options }).format(at);

const dateOf = (at: Date, timeZone: string) => part(at, "sv", timeZone, {});
const weekdayOf = (at: Date, language: LanguageCode, timeZone: string) =>
  part(at, language, timeZone, { weekday: "long" }).toLowerCase();

export function readWhen(plainText: string, language: LanguageCode, timeZone: string, now: Date): When {
  const week = Array.from({ length: 7 }, (_, day) =>
    weekdayOf(new Date(now.getTime() + day * DAY_MS), language, timeZone),
  );
  const weekday = week.find((name) => plainText.includes(name));
  const days = TODAY[language].test(plainText) ? 0 : TOMORROW[language].test(plainText) ? 1 : null;
  const date = days === null ? null : dateOf(new Date(now.getTime() + days * DAY_MS), timeZone);
  return { day: date ? { date } : weekday ? { weekday } : null, ...readHour(plainText) };
}

/** "On Friday afternoon". */
const PARTS_OF_DAY: readonly [RegExp, number][] = [
  [/afternoon|nachmittag|บ่าย/, 14],
  [/evening|abend|เย็น/, 18],
  [/\bmorning|vormittag|เช้า/, 9],
];

function readHour(text: string): Pick<When, "hour" | "minute"> {
  const digits = /(?:^| )(\d{1,2})(?:[:.](\d\d))?(?: ?(a\.?m|p\.?m|uhr|โมง))?(?= |$)/.exec(text);
  const word = /\bat (\w+)(?: (thirty))?(?: (a\.?m|p\.?m))?\b/.exec(text);
  const said = digits ? Number(digits[1]) : HOURS.indexOf(word?.[1] ?? "");
  if (said < 0 || said > 23) return { hour: PARTS_OF_DAY.find(([part]) => part.test(text))?.[1] ?? null, minute: 0 };
  const half = (digits ? digits[3] : word?.[3])?.replace(".", "");
  // Nobody meets at three in the night.
  const isAfternoon = half === "pm" || (!half && said < 7);
  const hour = said === 12 && half === "am" ? 0 : isAfternoon && said < 12 ? said + 12 : said;
  return { hour, minute: digits ? Number(digits[2] ?? 0) : word?.[2] ? 30 : 0 };
}

/** The free times of the day that was meant, the one nearest to the hour first. */
export function fitting(slots: readonly string[], when: When, language: LanguageCode, timeZone: string): string[] {
  const { day, hour, minute } = when;
  const onDay = slots.filter((slot) => {
    const at = new Date(slot);
    if (!day) return true;
    return "date" in day ? dateOf(at, timeZone) === day.date : weekdayOf(at, language, timeZone) === day.weekday;
  });
  if (hour === null) return onDay;
  const distance = (slot: string) => {
    const [h = 0, m = 0] = part(new Date(slot), "en-GB", timeZone, { hour: "2-digit", minute: "2-digit" })
      .split(":")
      .map(Number);
    return Math.abs(h * 60 + m - hour * 60 - minute);
  };
  return onDay.toSorted((one, other) => distance(one) - distance(other));
}

export const spokenTime = (iso: string, language: LanguageCode, timeZone: string): string =>
  dateIn(language, iso, {
    timeZone,
    weekday: "long",
    day: "numeric",
    month: "long",
    hour: "numeric",
    minute: "2-digit",
  });
