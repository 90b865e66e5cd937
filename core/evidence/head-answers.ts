// Reading a title, an employer or dates out of what somebody answered.

import { datesIn } from "../reading/dates";
import type { Entry, Period } from "../reading/reading";
import { isEmployer } from "../reading/words/organisations";
import { ATS_PRESENT } from "../text/calendar";
import type { DateValue } from "../text/dates";
import { pattern } from "../text/pattern";
import { isSmallWord, lettersOf, wordsIn } from "../text/words";
import { isJobTitle } from "../trades/titles";
import { saysBeginning, saysEnd } from "../wording/corrections";
import { denies } from "./denial";
import type { HeadField, Topic } from "./topics";

type Head = Pick<Entry, HeadField>;

const MOST_WORDS_OF_A_NAME = 10;
const LEAD_IN = pattern("i")`
  ^(?:(?:it|that|this|(?:my|the) (?:correct |job )*(?:title|employer|company|name)) (?:was|is)|
  i (?:was|worked)(?: (?:at|for|as))?(?: (?:an?|the))?|at|(?:das|es|mein (?:titel|arbeitgeber|name)|der arbeitgeber) (?:war|
  ist)|ich war(?: bei)?|richtig ist|bei|als|ich heiße|ตำแหน่ง(?:คือ)?|ที่ถูกคือ|คือ):? |
  ^(?:ดิฉัน|ผม|ฉัน|หนู)?ชื่อ(?:คือ)? ?`;
const LEAD_OUT = / (?:is (?:correct|right)|ist (?:richtig|korrekt)|stimmt)$| ?ถูก(?:ต้อง)?(?:แล้ว)?$/i;

const THAI_COURTESY = / ?(?:นะ)?(?:ค่ะ|คะ|ครับ|คับ|จ้า|จ้ะ)$/;
/** "I did it myself" is said, and no name. */
const SPOKEN = /^(?:[Ii]|[Ww]e|[Ii]t|[Ii]ch|[Ww]ir|[Ee]s|[Dd]as) \p{Ll}/u;
/** The answer of somebody who had no employer. */
const WORKED_ALONE =
  /(?:^|\s)(?:myself|(?:on|by) my own|just me|selbst|selber|alleine?)[.!]?$|^(?:ทำเอง|ทำคนเดียว|รับงานเอง|ขายเอง|ของตัวเอง|กิจการส่วนตัว)/i;

/** "I worked at Nordlicht GmbH." → "Nordlicht GmbH". A whole story is no name. */
export function nameInAnswer(answer: string): string | undefined {
  const name = answer
    .trim()
    .replace(THAI_COURTESY, "")
    .replace(/(?<!\b(?:Inc|Ltd|Co|V))[.!]$/, "")
    .replace(LEAD_IN, "")
    .replace(LEAD_OUT, "")
    .replace(/["“”„]/g, "");
  const isName =
    wordsIn(name).length <= MOST_WORDS_OF_A_NAME && !/\n|^(?:yes|ja|both|beides?|ใช่)(?!\p{L})/iu.test(name);
  return isName && !SPOKEN.test(name) && !denies(name) ? name : undefined;
}

/** "From March 2019 to April 2023" → "March 2019 – April 2023" */
const withoutSentence = ({ written, ...dates }: Period): Period => ({
  ...dates,
  written: written.replace(/^(?:from|between|von|ตั้งแต่) ?(.+?) ?(?:to|until|till|and|bis|ถึง) ?(?=\S)/i, "$1 – "),
});

/** The dates in what somebody typed, in whatever form. */
export function periodIn(answer: string): Period | undefined {
  const found = datesIn(answer);
  const range = found.find(({ isRange }) => isRange);
  const [first, last] = [found[0]?.period, found.at(-1)?.period];
  if (range) return withoutSentence(range.period);
  if (!first || !last || found.length === 1) return first;
  // "I started in May 2019 and left in June 2021."
  return { written: `${first.written} – ${last.written}`, start: first.start, end: last.end };
}

/** A period to the month. A start alone will do for an entry that lasts. */
export function monthsInAnswer(known: Period | null, answer: string): Period | undefined {
  const told = periodIn(answer);
  if (!told?.start.m) return undefined;
  if (told.end.present || told.end.y !== told.start.y || told.end.m !== told.start.m) return told;
  return known?.end.present ? { ...told, end: known.end } : undefined;
}

function changeOf(field: HeadField, text: string): Partial<Head> {
  const value = field === "period" ? periodIn(text) : nameInAnswer(text);
  return value ? { [field]: value } : {};
}

const isAt = (one: DateValue, other: DateValue) => one.y === other.y && (!one.m || !other.m || one.m === other.m);

/** "August 2022 is right", "I started on 29 August": one date of a whole period, and no period itself. */
function isOfPeriod(period: Period, { start }: Period): boolean {
  return [period.start, ...(period.end.present ? [] : [period.end])].some((date) => isAt(date, start));
}
const isWhole = ({ start, end }: Period) => Boolean(end.present) || !isAt(start, end);

/** Which of two sides an answer speaks of, in whatever sentence; undefined for neither, and for both. */
function sideIn(answer: string, field: HeadField, sides: readonly string[]): string | undefined {
  const told = periodIn(answer);
  const named = sides.filter((side) => {
    const period = field === "period" && periodIn(side);
    return period ? told && isOfPeriod(period, told) : lettersOf(answer).includes(lettersOf(side));
  });
  // "Midday Supervisor" names a "Supervisor", too.
  const [side, ...others] = named.sort((one, other) => other.length - one.length);
  return side && others.every((other) => field !== "period" && lettersOf(side).includes(lettersOf(other)))
    ? side
    : undefined;
}

/** "Senior Cook", where the sides are "Cook" and "Chef" */
function isThird(answer: string, field: HeadField, sides: readonly string[]): boolean {
  const name = nameInAnswer(answer) ?? "";
  const isSure = field === "title" ? isJobTitle(name) : field === "organisation" && isEmployer(name);
  const isSaid = /[,;:] /.test(name) || wordsIn(name).some(isSmallWord);
  return isSure && !isSaid && !sides.some((side) => lettersOf(side) === lettersOf(name));
}

/** "Neither, I began in July 2021", of a job that lasts. "I left in July 2021" is no beginning. */
function begunAt(answer: string, told: Period | undefined, known: Period | undefined): Partial<Head> {
  const isBeginning =
    !saysEnd(answer) && (saysBeginning(answer) || lettersOf(answer) === lettersOf(told?.written ?? ""));
  if (!told?.start.m || !known?.end.present || !isBeginning) return {};
  const today = known.written.split(/[\s–—-]+/).at(-1) ?? "";
  const written = `${told.written} – ${ATS_PRESENT.includes(today.toLowerCase()) ? today : ""}`.trim();
  return { period: { written, start: told.start, end: known.end } };
}

const TITLE_AND_EMPLOYER = /^(.{1,100}?)(?:, | at | bei | @ | ที่ ?)(.{1,100})$/;
const NAMES_LINKEDIN = /linkedin/i;
const NAMES_RESUME = /r[eé]sum[eé]|\bcv\b|lebenslauf|เรซูเม่/i;

/** What an answer changes in the head of its entry; nothing when it cannot be told safely. */
export function headChange(
  topic: Extract<Topic, { kind: "missing" | "nameless" | "conflict" }>,
  answer: string,
): Partial<Head> {
  if (topic.kind === "missing")
    return topic.field === "organisation" && WORKED_ALONE.test(answer.trim())
      ? { organisation: "" }
      : changeOf(topic.field, answer);
  if (topic.kind === "nameless") {
    const [, title = "", organisation = ""] = TITLE_AND_EMPLOYER.exec(answer.trim()) ?? [];
    return { ...changeOf("title", title), ...changeOf("organisation", organisation) };
  }
  const { field, inResume, onLinkedIn } = topic;
  const [forLinkedIn, forResume] = [NAMES_LINKEDIN.test(answer), NAMES_RESUME.test(answer)];
  if (!forLinkedIn && !forResume) {
    const told = field === "period" ? periodIn(answer) : undefined;
    if (denies(answer)) return {};
    if (told && isWhole(told)) return { period: told };
    if (isThird(answer, field, [inResume, onLinkedIn])) return changeOf(field, answer);
    const side = sideIn(answer, field, [inResume, onLinkedIn]);
    if (side) return side === inResume ? {} : changeOf(field, side);
    return field === "period" ? begunAt(answer, told, periodIn(inResume)) : changeOf(field, answer);
  }
  const isAgainst = denies(answer) || /wrong|outdated|out of date|falsch|veraltet|ผิด/i.test(answer);
  const quotesResume =
    lettersOf(answer).includes(lettersOf(inResume)) && !lettersOf(answer).includes(lettersOf(onLinkedIn));
  const linkedInHolds = forLinkedIn !== forResume && forLinkedIn !== isAgainst && !quotesResume;
  return linkedInHolds ? changeOf(field, onLinkedIn) : {};
}
