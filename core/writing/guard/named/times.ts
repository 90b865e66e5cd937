// Months, days and seasons without a year are dates, too: "since May".
import { datesIn } from "../../../reading/dates";
import { MONTHS } from "../../../text/calendar";
import { isThai } from "../../../text/thai";

const A_SUNDAY = Date.UTC(2023, 0, 1);
const DAY_MS = 86_400_000;
const dayIn = (language: string, day: number) =>
  new Date(A_SUNDAY + day * DAY_MS).toLocaleDateString(language, { weekday: "long", timeZone: "UTC" }).toLowerCase();
const DAYS = Array.from({ length: 7 }, (_, day) => ["en", "de", "th"].map((language) => dayIn(language, day)));
/** They have a small letter in English. */
const SEASONS = [
  ["spring", "frühjahr", "frühling", "ฤดูใบไม้ผลิ"],
  ["summer", "sommer", "ฤดูร้อน", "หน้าร้อน"],
  ["autumn", "herbst", "ฤดูใบไม้ร่วง"],
  ["winter", "ฤดูหนาว", "หน้าหนาว"],
];

/** "ม.ค" may end any sentence. */
const SHORTEST_SAID = 3;
const SHORTEST_IN_THAI = 5;

const wordsOf = (text: string) => text.match(/[\p{L}\p{M}]+/gu) ?? [];

/** A month and a day have a capital, "may" and "march" have none. */
function saidIn(text: string, names: readonly string[], isSeason: boolean): string | undefined {
  const isNamed = (word: string) =>
    (isSeason || /^\p{Lu}|(?:tag|day)s$/u.test(word)) &&
    names.some((name) => name.length >= SHORTEST_SAID && [name, `${name}s`].includes(word.toLowerCase()));
  const inThai = names.find((name) => isThai(name) && name.length >= SHORTEST_IN_THAI && text.includes(name));
  return inThai ?? wordsOf(text).find(isNamed);
}

/** In short too: "Sat", "Okt", "Mo". */
const isTold = (text: string, names: readonly string[]) =>
  names.some((name) =>
    isThai(name)
      ? text.includes(name.replace(/^วัน/, ""))
      : wordsOf(text).some((word) => {
          const isShort = word.length > 2 || /^\p{Lu}\p{Ll}$/u.test(word);
          return (isShort && name.startsWith(word.toLowerCase())) || word.toLowerCase().includes(name);
        }),
  );

/** Those that a text has and its source lacks, in whatever language. */
export function newTimes(text: string, source: string): string[] {
  const months = new Set(datesIn(source).flatMap(({ period }) => [period.start.m, period.end.m]));
  return [...MONTHS.filter((_, at) => !months.has(at + 1)), ...DAYS, ...SEASONS].flatMap((names) => {
    const said = saidIn(text, names, SEASONS.includes(names));
    return said && !isTold(source, names) ? said : [];
  });
}
