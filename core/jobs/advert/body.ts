// A pasted text without the people who sent it, and without the other jobs of the page that it was copied from.
import { isEmployer } from "../../reading/words/organisations";
import { isThai } from "../../text/thai";
import { titleEvidence } from "../../trades/titles";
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
/** Above it stands what whoever passes the advert on has to say. */
const PASSED_ON =
  /^[-_ ]*(?:begin )?(?:forwarded message|original message|weitergeleitete nachricht|ursprüngliche nachricht|ข้อความที่ส่งต่อ)/i;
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
const FULL_NAME = /^(?:\p{Lu}[\p{L}.’'-]+ ){1,3}\p{Lu}[\p{L}’'-]+(?=$|,)/u;

/** Who writes for an employer, apart from the friend who passes it on: below the name stands what they do, and where. */
export interface Signature {
  name: string;
  employer: string;
}

function signatureIn(lines: readonly string[]): Signature | undefined {
  const at = lines.findIndex((line) => FULL_NAME.test(line) && !isEmployer(line));
  const name = FULL_NAME.exec(lines[at] ?? "")?.[0] ?? "";
  const below = lines.slice(at + 1);
  const isTitle = (line = "") => titleEvidence(line) >= 0.5;
  const isName = (line: string) => /^\p{Lu}/u.test(line) && !/[@\d:]/.test(line) && !isTitle(line);
  const employer = below.find((line, at) => isName(line) && (isEmployer(line) || isTitle(below[at - 1]))) ?? "";
  return name && (employer || below.some(isTitle)) ? { name, employer } : undefined;
}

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

const PART_OF_SITE = new RegExp(`^${oneOf("partsOfSite")}$`, "iu");

/** "Jobs   Companies   Sign in", "News | Notaries | Services | Contact" */
const isMenu = (line: string) => {
  const isShort = (item: string) => item.length <= LONGEST_OF_MENU && !/\d/.test(item);
  const [apart, barred] = [/[^\S\t\n]{2,}/, /\s*[|·•]\s*/].map((between) => line.trim().split(between)) as [
    string[],
    string[],
  ];
  return (
    (apart.length > 2 && apart.every(isShort)) ||
    (barred.length > 2 && barred.every(isShort) && barred.filter((item) => PART_OF_SITE.test(item)).length > 1)
  );
};
const LONGEST_OF_MENU = 20;

/** In its own words, line by line. Of a signature the name is kept, for a letter greets whoever reads it. */
export function bodyOfAdvert(advert: string): string {
  const { body, signature } = partsOfAdvert(advert);
  return [body, signature ? `Contact: ${signature.name}` : ""].filter(Boolean).join("\n\n");
}

export function partsOfAdvert(advert: string): { body: string; signature: Signature | undefined } {
  const lines = advert
    .slice(0, LONGEST_ADVERT)
    .normalize("NFC")
    .replace(INVISIBLE, "")
    .split(/\r?\n|\r/, MOST_LINES)
    .filter((line) => !isMenu(line))
    .map((line) =>
      line
        .replace(QUOTED, "")
        .replace(/[^\S\t]+/g, " ")
        .trim(),
    );
  const body: string[] = [];
  let signature: Signature | undefined;
  for (let at = 0; at < lines.length; at++) {
    const line = lines[at] ?? "";
    // A page may offer them above the advert as well.
    if (OTHER_JOBS.test(line) && body.some(runsOn)) break;
    if (PASSED_ON.test(line) && lines.slice(at).some(runsOn)) body.length = 0;
    if (CLOSING.test(line)) {
      const end = endOfSignature(lines, at);
      signature = signatureIn(lines.slice(at + 1, end)) ?? signature;
      at = end - 1;
    } else if (!(FORWARDED.test(line) || isGreeting(line) || (MAIL_HEAD.test(line) && !SUBJECT.test(line))))
      body.push(line);
  }
  return { body: body.join("\n").trim(), signature };
}
