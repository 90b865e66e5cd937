// What a new wording changes though every figure and name in it is the person's own: a unit, a bound, a direction, an
// outcome that nobody claimed. It takes both wordings to see that, so this holds a text against its one original.
import type { LanguageCode } from "../../text/language";
import { stemsOf, wordsIn } from "../../text/words";
import { verbOf } from "../../wording/english/verbs";
import { figuresIn } from "./figures";
import { newSpans, UNITS_OF_TIME } from "./named/times";
import { notion } from "./notion";

/** What a wording may not gain, each with the further words by which an original may have said it. */
// biome-ignore format: a table to read
const CLAIMS: [said: RegExp, held?: RegExp][] = [
  [notion("(?:over|more_than|at_least|upwards_of|über|mehr_als|mindestens)(?=_.?\\d)", "(?<=\\d[km%]?)\\+|กว่า ?(?=\\d)|อย่างน้อย"), /\b(?:over|than|exceed\w*|above|als)\b|über|กว่า|>/i],
  [notion("single-handed* solely sole alone on_my_own allein* im_alleingang", "คนเดียว"), /self|selbst|eigen|independent|เอง/i],
  [notion("awards? award-winning awarded prizes? preisgekrönt* auszeichnung*", "รางวัล"), /preis|ausgezeichnet|\bwon\b|gew[aio]nn|ชนะ/i],
  [notion("best(?!_practi) record-breaking unprecedented industry-leading beste[mnrs]? rekord*", "ดีที่สุด"), /record|top|best|ที่สุด/i],
  [notion("half(?!_(?:bei|mit|de[mnr])) hälfte", "ครึ่ง"), /halv|halb|50 ?%/i],
  [notion("(?:a|one|two)[-_](?:third|quarter|fifth)s?(?!-) *drittel viertel fünftel", "ใน(?:สาม|สี่|ห้า)"), /third|quart|fifth|dritt|\d ?(?:ใน|\/) ?\d/i],
  [notion("(?:two|three|four|five|ten)fold quadrupled (?:zwei|drei|vier|fünf|zehn)fach*", "เท่าตัว"), /\d ?[x×]|times|doubl|tripl|dopp|fach|mal\b|เท่า/i],
  [notion("decades? jahrzehnt*", "ทศวรรษ")],
];
/** It may not lose this: "up to 90" is not 90. */
const BOUND = notion(
  "(?:up_to|as_many_as|about|around|roughly|approx*\\.?|nearly|almost|some|estimated|bis_zu|etwa|rund|circa|ca\\.|knapp|fast|geschätzt*)(?=_.?\\d)",
  "~(?=\\d)|(?:ประมาณ|ราว|เกือบ|สูงสุด)(?= ?\\d)",
);
const ANY_BOUND =
  /up to|\b(?:about|around|nearly|almost|etwa|rund|knapp|fast)\b|estimat|approx|\bbis\b|schätz|ประมาณ|ราว|เกือบ|สูงสุด|ถึง|ไม่เกิน/i;
/** And this it may neither gain nor lose. */
const DENIAL = notion(
  "not(?!_only) no(?!\\.|-) never without zero *n['’]t nicht(?!_nur) nie kein* ohne",
  "ไม่(?!เกิน|น้อยกว่า|ต่ำกว่า)|ปราศจาก",
);
const ANY_DENIAL = /-free|less\b|frei|los|null|\b(?:un|non-?)\p{L}{4}|\b0\b|ไม่|ไร้/iu;

const LESS = notion(
  `cuts? cutting reduc* lower* shorten* decreas* sav(?:e[ds]?|ings?) halv* eliminat* fell dropped down fewer
  *senk* gesenkt sank* reduz* reduktion verkürz* verringer* *einspar* eingespart sparte *ersparnis halbier* weniger`,
  "(?<![ผป])ลด|ประหยัด",
);
const MORE = notion(
  `rais(?:e[ds]?|ing) increas* gr[eo]w(?:n|s|ing|th)? boost* lift(?:ed|ing) doubl* tripl* rose expand* up(?=_\\d)
  *steiger* stieg* erhöh* *wachstum verdopp* verdreifach* ausbau`,
  "เพิ่ม(?!เติม)|เติบโต|ขยาย",
);
const BETTER = notion(
  "improv* enhanc* optimi[sz]* streamlin* accelerat* sped verbesser* optimier* beschleunig*",
  "ปรับปรุง|ดีขึ้น|เร็วขึ้น",
);

const FROM_TO =
  /(?:\b(?:from|von) |จาก ?)(\D{0,8}\d[\d.,]{0,12})[^\d,;]{1,24}?(?:\b(?:to|auf) |(?:เป็น|เหลือ)(?:เพียง)? ?)(\D{0,8}\d[\d.,]{0,12})/gi;
const BY = /\b(?:by|um) \d[\d.,]{0,8} ?%/g;
const TO = /\b(?:to|auf) \d[\d.,]{0,8} ?%/g;
/** A wording may have other words; with so many more than it gave up, it has more to say. */
const FURTHER_WORDS = 2;
/** For whom and where it was done, and what was counted. */
const CIRCUMSTANCE =
  /(?:\b(?:at|for|in|bei|für) (?:(?:an?|the|d(?:e[mnr]|ie|as)) )?|\d )(\p{L}[\p{L}-]{2,30})(?![\p{L}-])/gu;
/** In a translation into English, a name that has lost its capital. */
const SMALL_NAME =
  /\bat (?!(?:an?|the|all|each|every|both|our|my|its|their|this|that|least|most|once|scale|night|home|work|short|peak|times?|reception|two|three|four|five)\b)[a-z]{3,30}(?=[,.]|$| (?:and|gmbh|ltd|inc)\b)/g;
const LEADS_PEOPLE =
  /\b(?:le[ad]+s?|leading|head(?:ed|s)|direct(?:ed|s)?|manag\w+|r[au]n|supervis\w+|overs\w+) (?:\S+ ){0,3}?(?:teams?|staff|people)\b/gi;

const found = (pattern: RegExp, text: string) => text.match(pattern) ?? [];
const gained = (said: RegExp, text: string, original: string, held?: RegExp) =>
  found(said, original).length || held?.test(original) ? [] : found(said, text);

/** "12 a month at 25 hours a week" says nothing without one of them. */
const lostUnits = (text: string, original: string): string[] =>
  figuresIn(original).length
    ? UNITS_OF_TIME.flatMap(([said, held]) => (held.test(text) ? [] : found(said, original)))
    : [];

/** "To 99%" is not "by 99%". */
function swappedMeasures(text: string, original: string): string[] {
  const amountsIn = (words: string, pattern: RegExp) => found(pattern, words).map((one) => figuresIn(one)[0]?.amount);
  const swapped = (said: RegExp, was: RegExp) =>
    found(said, text).filter((one) => {
      const { amount } = figuresIn(one)[0] ?? {};
      return amountsIn(original, was).includes(amount) && !amountsIn(original, said).includes(amount);
    });
  return [...swapped(BY, TO), ...swapped(TO, BY)];
}

const pairsIn = (text: string) =>
  [...text.matchAll(FROM_TO)].map(([written, ...ends]) => ({
    written,
    key: ends.map((end) => Number.parseFloat(figuresIn(end)[0]?.amount ?? "")).join(),
  }));

/** "From 9 to 4" is not "from 4 to 9". */
function turnedPairs(text: string, original: string): string[] {
  const pairs = pairsIn(original).map(({ key }) => key);
  return pairsIn(text).flatMap(({ key, written }) => (pairs.length > 0 && !pairs.includes(key) ? written : []));
}

function changedOutcomes(text: string, original: string): string[] {
  const outcomesIn = (words: string) => [LESS, MORE, BETTER].map((pattern) => found(pattern, words));
  const [said, told] = [outcomesIn(text), outcomesIn(original)];
  const [less = [], more = []] = said;
  const [wasLess, wasMore, wasBetter] = told.map(({ length }) => length > 0);
  const reversed = wasBetter || wasLess === wasMore ? [] : wasLess ? more : less;
  // A figure with its before and after is an outcome under any verb.
  const added = said.flat().slice(Math.max(told.flat().length, pairsIn(original).length));
  return [...reversed, ...added];
}

/** Within one language a word can be looked up in the original. */
function newCircumstances(text: string, original: string, language: LanguageCode): string[] {
  const known = [...stemsOf(original)];
  // "Tourenplanung" is made of the original's words.
  const isNew = (word: string) =>
    [...stemsOf(word)].some((stem) => !known.some((own) => own === stem || (own.length > 4 && stem.includes(own))));
  const isKnownNotion = (word: string) =>
    [BETTER, LESS, MORE, ...UNITS_OF_TIME.map(([said]) => said)].some((pattern) => found(pattern, word).length);
  const named = [...text.matchAll(CIRCUMSTANCE)].map(([, word = ""]) => word);
  const [first = ""] = text.split(" ");
  const isVerb =
    /ed$/.test(first) || (["base", "third", "past", "gerund"] as const).some((form) => verbOf(first, form));
  const opening =
    language === "en" && !isVerb && !/^(?:Currently|Previously|Now|Since|While)$/.test(first) ? [first] : [];
  const hasGrown = language !== "th" && stemsOf(text).size - known.length >= FURTHER_WORDS;
  return [
    ...(hasGrown ? wordsIn(text).filter(isNew) : []),
    ...[...named, ...opening].filter((word) => isNew(word) && !isKnownNotion(word)),
    ...(language === "en" ? gained(LEADS_PEOPLE, text, original) : []),
  ];
}

/** What a wording makes of figures that are the original's own: another unit, bound or direction. */
export const figureShiftsIn = (text: string, original: string): string[] => [
  ...newSpans(text, original),
  ...lostUnits(text, original),
  ...turnedPairs(text, original),
  ...swappedMeasures(text, original),
  ...gained(BOUND, original, text, ANY_BOUND),
];

/** The words by which a wording says something else than its original; the original's own where it has lost them. */
export function shiftsIn(text: string, original: string, { from, to }: { from: LanguageCode; to: LanguageCode }) {
  const inEnglish = to === "en" ? found(SMALL_NAME, text) : [];
  return [
    ...figureShiftsIn(text, original),
    ...changedOutcomes(text, original),
    ...CLAIMS.flatMap(([said, held]) => gained(said, text, original, held)),
    ...gained(DENIAL, text, original, ANY_DENIAL),
    ...gained(DENIAL, original, text, ANY_DENIAL),
    ...(from === to ? newCircumstances(text, original, to) : inEnglish),
  ];
}
