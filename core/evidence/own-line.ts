// A line of a résumé, as its owner has written it. Among the answers it stands in quotation marks, behind its place:
// "Cook, Hotel Adler: “Ran the grill”". What stands there without them was said to somebody, and is no line yet.
import { withoutPoliteEnding } from "../text/thai";
import { capitalised } from "../wording/rule";

/** Quotations within the line come in pairs. */
const OWN_LINE = /^([^“”„]{0,300}[:,] )?“((?:[^“”„]|“[^“”„]*”|„[^“”„]*[“”])+)”$/su;
/** Earlier versions have set a yes before the place. */
const YES_BEFORE_PLACE = /^(?:Yes|Ja|ใช่)[:,] /;

/** Chosen as the place of a line that belongs to no entry; that names a licence, a certificate or a course; or a skill. */
export const NOWHERE = "Nowhere";
export const AMONG_PAPERS = "Certificates";
export const AMONG_SKILLS = "Skills";
/** As earlier versions wrote it too. */
export const isNowhere = (place: string) => /^(?:Nowhere|None of these|Keine davon|ไม่ใช่ข้อใดเลย)$/.test(place);

const withoutQuotes = (text: string) => text.replace(/[“”„]/g, "");

export function asOwnLine(text: string, place = ""): string {
  const before = place && `${withoutQuotes(place)}: `;
  const line = `${before}“${text}”`;
  return OWN_LINE.test(line) ? line : `${before}“${text.replace(/[“”„]/g, '"')}”`;
}

/** To the letter, for the field in which it is written. */
export const typedIn = (answer: string) => OWN_LINE.exec(answer)?.[2] ?? answer;

/** The place that was chosen for it; "" for none. */
export const placeIn = (answer: string) =>
  (OWN_LINE.exec(answer.trim())?.[1] ?? "").replace(YES_BEFORE_PLACE, "").replace(/[:,] $/, "");

const YES_BEFORE = /^(?:(?:yes|yeah|ja|jawohl) ?[,.:;!–—] *|ใช่(?:ครับ|ค่ะ|คะ)?[ ,]+)+(?:(?:and|und) )?/i;
/** "Inc.", "usw." */
const ABBREVIATED = /(?:\.\p{L}+|(?<!\p{L})(?:etc|usw|inc|ltd|co|no|nr|st|jr))\.$/iu;
const LONE_STOP = /^[^.!?]*[^.!?\s]\.$/;

/** As it stands in the résumé: nothing but its blanks, its capital and its last full stop is touched. */
function mended(text: string): string {
  const line = withoutPoliteEnding(text.replace(/\s+/g, " ").trim().replace(YES_BEFORE, "")).trim();
  return capitalised(LONE_STOP.test(line) && !ABBREVIATED.test(line) ? line.slice(0, -1) : line);
}

/** Whoever is asked for their work in a job writes a row for each line. */
export const ownLinesIn = (answer: string): string[] =>
  (OWN_LINE.exec(answer.trim())?.[2]?.split("\n") ?? []).map(mended).filter(Boolean);

export const ownLineIn = (answer: string): string | undefined => ownLinesIn(answer).join(" ") || undefined;
