// A pasted text without the people who sent it, and without the other jobs of the page that it was copied from.
import { isThai } from "../../text/thai";
import { labelsOf, oneOf } from "./patterns/all";

const LONGEST_ADVERT = 20_000;
const MOST_LINES = 600;
const INVISIBLE = /[\u200b-\u200f\u2028-\u202e\u2060\ufeff\u00ad]|\ufe0f/g;
const QUOTED = /^(?:>\s?)+/;

const GREETING = new RegExp(`^${oneOf("greetings")}(?![\\p{L}\\p{M}])(?:[^.:?]{0,40})[,!]?$`, "iu");
export const CLOSING = new RegExp(`^${oneOf("closings")}[\\s,.!:)😊🙂x]*$`, "iu");
const MAIL_HEAD = new RegExp(`^${oneOf("mailHeads")}\\s?: ?\\S`, "iu");
export const SUBJECT = new RegExp(`^${oneOf("subjects")}\\s?:\\s*(?:(?:fwd?|re|wg|aw|tr)\\s?:\\s*)*`, "iu");
const FORWARDED = /^[-_ ]{3,}|^(?:begin )?forwarded message/i;
const OTHER_JOBS = new RegExp(`^${oneOf("otherJobs")}`, "iu");
const ANY_LABEL = new RegExp(
  `^${labelsOf("title")}\\s?:|^${labelsOf("employer")}\\s?:|^${labelsOf("place")}\\s?:`,
  "iu",
);

const SMALL_WORD = /(?<![\p{L}\p{M}\d'’/-])\p{Ll}[\p{L}\p{M}]+/gu;
const FEWEST_SMALL_WORDS = 3;
export const LONGEST_NAME = 90;

/** Sentences have words that begin small. Thai has none, but its sentences are long. */
export function runsOn(text: string): boolean {
  if (isThai(text)) return text.length > LONGEST_NAME || /(?:ครับ|ค่ะ|คะ)$/.test(text);
  const small = text.match(SMALL_WORD)?.length ?? 0;
  return small >= FEWEST_SMALL_WORDS && (small > text.split(" ").length / 3 || text.length > LONGEST_NAME);
}

const MOST_LINES_OF_SIGNATURE = 8;

/** Where the short lines end that name a writer below a closing. */
function endOfSignature(lines: readonly string[], at: number): number {
  let end = at + 1;
  const endsHere = (line: string) =>
    runsOn(line) || [SUBJECT, FORWARDED, ANY_LABEL].some((pattern) => pattern.test(line));
  while (end < lines.length && end - at <= MOST_LINES_OF_SIGNATURE && !endsHere(lines[end] ?? "")) end++;
  return end;
}

/** "Hi Marco," but not "Hello Kitty Store, Leeds" */
const isGreeting = (line: string) =>
  GREETING.test(line) && (/[,!]$/.test(line) || line.split(" ").length < 4) && !SUBJECT.test(line);

/** In its own words, line by line. */
export function bodyOfAdvert(advert: string): string {
  const lines = advert
    .slice(0, LONGEST_ADVERT)
    .normalize("NFC")
    .replace(INVISIBLE, "")
    .split(/\r?\n|\r/, MOST_LINES)
    .map((line) =>
      line
        .replace(QUOTED, "")
        .replace(/[^\S\t]+/g, " ")
        .trim(),
    );
  const body: string[] = [];
  for (let at = 0; at < lines.length; at++) {
    const line = lines[at] ?? "";
    // A page may offer them above the advert as well.
    if (OTHER_JOBS.test(line) && body.some(runsOn)) break;
    if (CLOSING.test(line)) at = endOfSignature(lines, at) - 1;
    else if (!(FORWARDED.test(line) || isGreeting(line) || (MAIL_HEAD.test(line) && !SUBJECT.test(line))))
      body.push(line);
  }
  return body.join("\n").trim();
}
