// What somebody means by "the recruiter one" or "the second".
import type { ResumeKind } from "../contract/deliverable";
import type { LanguageCode } from "../text/language";
import { pattern } from "../text/pattern";
import { sharedStems, stemsOf } from "../text/words";

const PLACES: readonly [RegExp, number][] = [
  [/\bfirst\b|\berste[nr]?\b|แรก/, 0],
  [/\bsecond\b|\bzweite[nr]?\b|ที่สอง/, 1],
  [/\bthird\b|\bdritte[nr]?\b|ที่สาม/, 2],
  [/\bfourth\b|\bvierte[nr]?\b|ที่สี่/, 3],
  [/\bfifth\b|\bfünfte[nr]?\b|ที่ห้า/, 4],
  [/\blast\b|\bletzte[nr]?\b|สุดท้าย/, -1],
];

/** "The second": counted from 0, and the last is -1. */
export const placeIn = (words: string): number | undefined => PLACES.find(([pattern]) => pattern.test(words))?.[1];

/** "Both", "all of it", and neither "all good" nor "that's all". */
const ALL = pattern("iu")`
  (?<!\p{L})(?:all (?:of (?:it|them|that|those)|two|three|four|five|\d)|both(?: of them)?|alles? davon|alle (?:zwei|drei|vier|fünf|\d)|
  beides?)(?=[^\p{L}]*$|[.,;!])|^(?:(?:no|yes|ja|nein|nee)[^\p{L}]+)?(?:all|alles?)[^\p{L}]*$|ทั้งหมด|ทั้งสอง|ทั้งคู่`;
export const meansAll = (words: string): boolean => ALL.test(words);

const includes = (text: string, part: string) =>
  part.trim() !== "" && text.toLowerCase().includes(part.trim().toLowerCase());

/** The one that shares more of the words than any other. */
function likest<Item>(words: string, items: readonly Item[], textOf: (item: Item) => string): Item | undefined {
  const asked = stemsOf(words);
  const shares = items.map((item) => sharedStems(asked, stemsOf(textOf(item))));
  const most = Math.max(0, ...shares);
  // Half of what was said, so that a chance word decides nothing.
  const isClear = most * 2 >= asked.size && shares.filter((share) => share === most).length === 1;
  return most && isClear ? items[shares.indexOf(most)] : undefined;
}

/** Those of the things named to somebody that they can mean, by the words of a name or by a place. */
export function allMeant<Item>(words: string, items: readonly Item[], nameOf: (item: Item) => string): Item[] {
  const named = items.filter((item) => includes(nameOf(item), words));
  if (named.length) return named;
  const place = placeIn(words);
  const one = likest(words, items, nameOf) ?? (place === undefined ? undefined : items.at(place));
  return one === undefined ? [] : [one];
}

export const oneMeant = <Item>(words: string, items: readonly Item[], nameOf: (item: Item) => string) =>
  allMeant(words, items, nameOf)[0];

const KIND_WORDS: Partial<Record<ResumeKind, string>> = {
  ats_resume: "ats software system plain simple einfach schlicht ธรรมดา",
  recruiter_resume: "recruiter people designed design photo gestaltet ออกแบบ สวย",
};
const LANGUAGE_WORDS: Readonly<Record<LanguageCode, string>> = {
  en: "english englisch อังกฤษ",
  de: "german deutsch เยอรมัน",
  th: "thai thailändisch ไทย",
};

/** "In Thai first, English later": the first that is named. */
export function languageIn(said: string): LanguageCode | undefined {
  const placeOf = (words: string) =>
    Math.min(
      ...words
        .split(" ")
        .map((word) => said.toLowerCase().indexOf(word))
        .filter((at) => at >= 0),
    );
  const [first] = (Object.entries(LANGUAGE_WORDS) as [LanguageCode, string][])
    .map(([language, words]) => ({ language, at: placeOf(words) }))
    .filter(({ at }) => Number.isFinite(at))
    .sort((one, other) => one.at - other.at);
  return first?.language;
}

interface SavedResume {
  title: string;
  kind?: string;
  language?: string;
}

const wordsFor = (words: Readonly<Record<string, string>>, key = "") => words[key] ?? "";

/** All the words by which people call a résumé. */
export const namesOf = ({ title, kind, language }: SavedResume): string =>
  [title, wordsFor(KIND_WORDS, kind), wordsFor(LANGUAGE_WORDS, language)].join(" ");
