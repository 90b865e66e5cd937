// A line of a résumé, as its owner has written it. Among the answers it stands in quotation marks, behind its place:
// "Cook, Hotel Adler: “Ran the grill”". What stands there without them was said to somebody, and is no line yet.
import { politelyParted, withoutPoliteEnding } from "../text/thai";
import { capitalised } from "../wording/rule";
import { withoutLack } from "./denial";

/** Quotations within the line come in pairs. */
const OWN_LINE = /^([^“”„]{0,300}[:,] )?“((?:[^“”„]|“[^“”„]*”|„[^“”„]*[“”])+)”$/su;
/** Earlier versions have set a yes before the place. */
const YES_BEFORE_PLACE = /^(?:Yes|Ja|ใช่)[:,] /;

/** Chosen as the place of a line that belongs to no entry; that names a licence, a certificate or a course; or a skill. */
export const NOWHERE = "Nowhere";
export const AMONG_PAPERS = "Certificates";
export const AMONG_SKILLS = "Skills";
/** Of what was told for a letter no résumé has a line until somebody chooses its place there. */
export const IN_LETTER = "Letter";
/** As earlier versions wrote it too. */
export const isNowhere = (place: string) => /^(?:Nowhere|None of these|Keine davon|ไม่ใช่ข้อใดเลย)$/.test(place);

const withoutQuotes = (text: string) => text.replace(/[“”„]/g, "");

export function asOwnLine(text: string, place = ""): string {
  const before = place && `${withoutQuotes(place)}: `;
  const line = `${before}“${text}”`;
  return OWN_LINE.test(line) ? line : `${before}“${text.replace(/[“”„]/g, '"')}”`;
}

/** What somebody has typed, and under which entry it is to stand; "" for none that was chosen. */
export interface PlacedText {
  text: string;
  place: string;
}

/** Where one group of lines ends and the next begins, each behind its own place. */
const NEXT_GROUP = /(?<=”)\n(?=[^“”„\n]{0,300}“)/u;

function groupIn(answer: string): PlacedText | undefined {
  const [, before = "", text] = OWN_LINE.exec(answer) ?? [];
  return text === undefined ? undefined : { text, place: before.replace(YES_BEFORE_PLACE, "").replace(/[:,] $/, "") };
}

/** None for what was only said. */
function groupsIn(answer: string): PlacedText[] {
  const whole = groupIn(answer);
  const groups = whole ? [whole] : answer.split(NEXT_GROUP).map(groupIn);
  return groups.every((group) => group !== undefined) ? groups : [];
}

/** The rows of a field, each with its place. Rows of one place stand together behind it. */
export function asOwnLines(rows: readonly PlacedText[]): string {
  const groups: PlacedText[] = [];
  for (const { text, place } of rows) {
    const last = groups.at(-1);
    if (last && (last.place === place || !text.trim() || !last.text.trim()))
      groups.splice(-1, 1, { text: `${last.text}\n${text}`, place: last.text.trim() ? last.place : place });
    else groups.push({ text, place });
  }
  return groups.map(({ text, place }) => asOwnLine(text, place)).join("\n");
}

/** To the letter, for the field in which it is written. */
export const typedIn = (answer: string) =>
  groupsIn(answer)
    .map(({ text }) => text)
    .join("\n") || answer;

/** As `asOwnLines` had them. */
export const rowsIn = (answer: string): PlacedText[] =>
  groupsIn(answer).flatMap(({ text, place }) => text.split("\n").map((row) => ({ text: row, place })));

/** The place that was chosen for it, or for the first of its lines; "" for none. */
export const placeIn = (answer: string) => groupsIn(answer.trim())[0]?.place ?? "";

const YES_BEFORE = /^(?:(?:yes|yeah|ja|jawohl) ?[,.:;!–—] *|ใช่(?:ครับ|ค่ะ|คะ)?[ ,]+)+(?:(?:and|und) )?/i;
/** "Inc.", "usw." */
const ABBREVIATED = /(?:\.\p{L}+|(?<!\p{L})(?:etc|usw|inc|ltd|co|no|nr|st|jr))\.$/iu;
const LONE_STOP = /^[^.!?]*[^.!?\s]\.$/;

/** As it stands in the résumé: nothing but its blanks, its capital and its last full stop is touched. */
function mended(text: string): string {
  const line = withoutPoliteEnding(text.replace(/\s+/g, " ").trim().replace(YES_BEFORE, "")).trim();
  return capitalised(LONE_STOP.test(line) && !ABBREVIATED.test(line) ? line.slice(0, -1) : line);
}

/** "- Wrote the manual", "* Wrote …", but not "-20 % waste" */
const MARK = /^\s*[-–—*•·▪●◦]+(?:\s+|(?=\p{L}))/u;
const NUMBER = /^\s*(\d{1,2})[.)]\s+/;

/** A page has marks of its own. "1. Platz" is no number of a row where no second follows. */
function withoutMarks(rows: readonly PlacedText[]): PlacedText[] {
  const filled = rows.filter(({ text }) => text.trim());
  const isCounted = filled.length > 1 && filled.every(({ text }, at) => Number(NUMBER.exec(text)?.[1]) === at + 1);
  return filled.map((row) => ({ ...row, text: row.text.replace(isCounted ? NUMBER : MARK, "") }));
}

/** Whoever is asked for their work in a job writes a row for each line. What they lack is none. */
export const placedLinesIn = (answer: string): PlacedText[] =>
  withoutMarks(rowsIn(answer.trim())).flatMap(({ text, place }) => {
    const line = politelyParted(withoutLack(text.trim())).map(mended).filter(Boolean).join(" ");
    return line ? { text: line, place } : [];
  });

export const linesForResume = (answer: string): PlacedText[] =>
  placedLinesIn(answer).filter(({ place }) => place !== IN_LETTER);

export const ownLinesIn = (answer: string): string[] => placedLinesIn(answer).map(({ text }) => text);

/** As it is kept beside a document: a row a line, also of what they lack. */
export const writtenIn = (answer: string): string =>
  withoutMarks(rowsIn(answer.trim()))
    .flatMap(({ text }) => politelyParted(text).flatMap((part) => mended(part) || []))
    .join("\n") || answer;

export const ownLineIn = (answer: string): string | undefined => ownLinesIn(answer).join(" ") || undefined;
