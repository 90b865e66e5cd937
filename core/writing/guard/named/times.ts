// Months, days and seasons without a year are dates, too: "since May". So is what shifts a date, and how often something is.
import { datesIn } from "../../../reading/dates";
import { MONTHS } from "../../../text/calendar";
import { isThai } from "../../../text/thai";
import { notion } from "../notion";

const A_SUNDAY = Date.UTC(2023, 0, 1);
const DAY_MS = 86_400_000;
const dayIn = (language: string, day: number) =>
  new Date(A_SUNDAY + day * DAY_MS).toLocaleDateString(language, { weekday: "long", timeZone: "UTC" }).toLowerCase();
export const DAYS = Array.from({ length: 7 }, (_, day) => ["en", "de", "th"].map((language) => dayIn(language, day)));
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
          return (
            (isShort && name.startsWith(word.toLowerCase())) || word.toLowerCase().replace("täg", "tag").includes(name)
          );
        }),
  );

/** As a wording says it, and as an original may hold it: "Jahresabschluss" is "annual accounts". */
export const UNITS_OF_TIME: readonly (readonly [said: RegExp, held: RegExp])[] = [
  [notion("minutes? minuten?", "นาที"), /minut|\bmin\b|นาที/i],
  [notion("hours? hourly stunden? stündlich*", "ชั่วโมง"), /hour|\d ?h(?:rs?)?\b|st[uü]nd|zeiten|ชั่วโมง|ชม\./i],
  [
    notion("days? daily tage?n? täglich*", "(?:\\d ?|ต่อ|ราย|ทุก|ประจำ)วัน|วันละ"),
    /(?<!holi)day|daily|morning|evening|night|t[aä]g|morgen|abend|nacht|nächt|วัน|เช้า|เย็น|คืน/i,
  ],
  [notion("weeks? weekly wochen? wöchentlich*", "สัปดาห์"), /week|w[oö]ch|สัปดาห์|อาทิตย์/i],
  [notion("months? monthly monate?n? monatlich*", "(?:\\d ?|ต่อ|ราย|ทุก|ประจำ)เดือน|เดือนละ"), /month|monat|เดือน/i],
  [
    notion("years?(?!_\\d) yearly annually jahre?n?(?!_(?:19|20)\\d\\d) jährlich*", "(?:\\d ?|ต่อ|ราย|ทุก|ประจำ)ปี|ปีละ"),
    /year|annu|\baged?\b|\byrs?\b|p\. ?a\.|j[aä]hr|ปี/i,
  ],
];

const YEAR = "(?:in_|des_jahres_|jahres_)?(?:19|20)\\d\\d";
/** What stands between a date and its work. */
const RELATIONS: typeof UNITS_OF_TIME = [
  [
    notion(`(?:since|seit)(?=_(?:\\p{L}+_)?${YEAR})`, "ตั้งแต่"),
    /since|seit|from|\bab\b|start|beg[aiu]n|now|today|present|heute|ตั้งแต่|ปัจจุบัน|มา/i,
  ],
  [
    notion(`(?:early|mid|late|anfang|mitte|ende)(?=_${YEAR})`, "(?:ต้น|กลาง|ปลาย)(?=ปี)"),
    /early|mid|late|begin|end|anfang|mitte|ต้น|กลาง|ปลาย/i,
  ],
  [
    notion(
      `(?:before|after|vor|nach)(?=_${YEAR}) (?:year|month|week)s?_later (?:jahre?|monate?|wochen?)_später`,
      "(?:ก่อน|หลัง)(?= ?(?:ปี ?)?\\d)|ต่อมา",
    ),
    /before|after|later|prior|vor|nach|dann|spät|ก่อน|หลัง|ต่อมา/i,
  ],
  [
    notion("(?:first|erste[mnrs]?)(?=_(?:term|trimester|semester|quarter|quartal|half|halbjahr|year|jahr))", "แรก"),
    /first|1st|erst|\b1\.|แรก/i,
  ],
];

/** How often, how long and since when: what a text says of it and its source does not. */
export const newSpans = (text: string, source: string): string[] =>
  [...UNITS_OF_TIME, ...RELATIONS].flatMap(([said, held]) => (held.test(source) ? [] : (text.match(said) ?? [])));

/** Months, days and seasons that a text names and its source does not, in whatever language. */
export function newDays(text: string, source: string): string[] {
  const months = new Set(datesIn(source).flatMap(({ period }) => [period.start.m, period.end.m]));
  return [...MONTHS.filter((_, at) => !months.has(at + 1)), ...DAYS, ...SEASONS].flatMap((names) => {
    const said = saidIn(text, names, SEASONS.includes(names));
    return said && !isTold(source, names) ? said : [];
  });
}

export const newTimes = (text: string, source: string): string[] => [
  ...newDays(text, source),
  ...newSpans(text, source),
];
