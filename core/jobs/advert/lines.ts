// A pasted text in lines, without the people who sent it and the page it was copied from.
import { withoutCapitals } from "../../reading/words/capitals";
import { emailIn, phoneIn } from "../../text/contact";
import { isThai } from "../../text/thai";
import { labelsOf, listOf, oneOf } from "./patterns/all";

export interface AdvertLine {
  text: string;
  /** What it is said to hold by the words before its colon, or by the line above. */
  label: "title" | "employer" | "place" | null;
  /** A line of a text that runs on, rather than a heading, a name or a point. */
  isSentence: boolean;
  isPoint: boolean;
  /** It belongs to a way of reaching somebody. */
  isContact: boolean;
}

const LONGEST_ADVERT = 20_000;
const MOST_LINES = 600;
const INVISIBLE = /[\u200b-\u200f\u2028-\u202e\u2060\ufeff\u00ad]|\ufe0f/g;
const PICTURE_LABELS: [AdvertLine["label"], RegExp][] = [
  ["place", /^(?:📍|🌍|🌎|🌏|🗺|📌)\s*/u],
  ["employer", /^(?:🏢|🏭|🏥|🏨|🏫)\s*/u],
  ["title", /^(?:💼|👔|🧑‍💼|👩‍💼|👨‍💼)\s*/u],
];
const POINT = /^(?:[-–—•▪■●*·◦✓✔✅➤►▶>→]|\[.?\]|\d{1,2}[.)])\s*(?=\S)/u;
const QUOTED = /^(?:>\s?)+/;
const MARKUP = /^#{1,6}\s+|\*\*|__/g;
const WEB_ADDRESS = /(?:https?:\/\/|www\.)\S+/g;

const GREETING = new RegExp(`^${oneOf("greetings")}(?![\\p{L}\\p{M}])(?:[^.:?]{0,40})[,!]?$`, "iu");
const THAI_GREETING = /^(?:สวัสดี|หวัดดี|เรียน)/;
const CLOSING = new RegExp(`^${oneOf("closings")}[\\s,.!:)😊🙂x]*$`, "iu");
const MAIL_HEAD = new RegExp(`^${oneOf("mailHeads")}\\s?: ?\\S`, "iu");
const SUBJECT = new RegExp(`^${oneOf("subjects")}\\s?:\\s*(?:(?:fwd?|re|wg|aw|tr)\\s?:\\s*)*`, "iu");
const FORWARDED = /^[-_ ]{3,}|^(?:begin )?forwarded message/i;
const LABELS = (["title", "employer", "place"] as const).map(
  (kind) =>
    [kind, new RegExp(`^${labelsOf(kind)}(?:\\s?\\([^)]{1,12}\\))?\\s*(?::|：|\\||\\t|\\s[-–]\\s)\\s*`, "iu")] as const,
);
const LONE_LABELS = (["title", "employer", "place"] as const).map(
  (kind) => [kind, new RegExp(`^${labelsOf(kind)}\\s*[:：]?$`, "iu")] as const,
);

const PAGE_WORDS = new Set(listOf("pageWords"));
const wordsOf = (text: string) => text.toLowerCase().match(/[\p{L}\p{M}][\p{L}\p{M}-]*/gu) ?? [];

/** "Save", "3 days ago", "Similar jobs" */
export const isOfThePage = (text: string): boolean =>
  PAGE_WORDS.has(text.toLowerCase()) || wordsOf(text).every((word) => PAGE_WORDS.has(word));

const SMALL_WORD = /(?<![\p{L}\p{M}\d'’/-])\p{Ll}[\p{L}\p{M}]+/gu;
const FEWEST_SMALL_WORDS = 3;
const LONGEST_NAME = 90;

/** Sentences have words that begin small. Thai has none, but its sentences are long. */
function runsOn(text: string): boolean {
  if (isThai(text)) return text.length > LONGEST_NAME || /(?:ครับ|ค่ะ|คะ)$/.test(text);
  const small = text.match(SMALL_WORD)?.length ?? 0;
  return small >= FEWEST_SMALL_WORDS && (small > text.split(" ").length / 3 || text.length > LONGEST_NAME);
}

const LAST_LINES_OF_SIGNATURE = 8;

/** The lines below a closing that name its writer: short ones, up to the next text. */
function signatureFrom(lines: readonly string[], at: number): number {
  let end = at + 1;
  while (end < lines.length && end - at <= LAST_LINES_OF_SIGNATURE) {
    const line = lines[end] ?? "";
    if (runsOn(line) || SUBJECT.test(line) || FORWARDED.test(line) || LABELS.some(([, label]) => label.test(line)))
      break;
    end++;
  }
  return end;
}

/** No sentence ends so: "we are looking for a", "suchen wir einen engagierten". */
const ENDS_OPEN = new RegExp(`(?:^|\\s)(?:${oneOf("links")}|(?<=\\s)\\p{Ll}+(?:e|en|er|es|em)),?$`, "u");

/** What is cut at the edge of a window or of a mail is one sentence all the same. */
function isCutBefore(line: string, next: string): boolean {
  if (!next || POINT.test(next) || CLOSING.test(next) || /[.!?:;]$/.test(line) || !runsOn(line)) return false;
  return /^\p{Ll}/u.test(next) || ENDS_OPEN.test(line);
}

const isShouted = (line: string) => line === line.toUpperCase() && (line.match(/\p{Lu}{4}/gu)?.length ?? 0) > 1;

/** A poster's capitals as people write elsewhere. Words with figures are codes. */
function spokenPlainly(line: string): string {
  if (!isShouted(line)) return line;
  if (line.length > LONGEST_NAME)
    return withoutCapitals(line)
      .toLowerCase()
      .replace(/(?<=^|[.!?] )\p{Ll}/gu, (letter) => letter.toUpperCase());
  return line
    .split(" ")
    .map((word) => (/\d/.test(word) ? word : withoutCapitals(word)))
    .join(" ");
}

export function linesOfAdvert(advert: string): AdvertLine[] {
  const written = advert
    .slice(0, LONGEST_ADVERT)
    .normalize("NFC")
    .replace(INVISIBLE, "")
    .split(/\r?\n|\r/, MOST_LINES)
    .map((line) =>
      line
        .replace(QUOTED, "")
        .replace(MARKUP, "")
        .replace(/[^\S\t]+/g, " ")
        .trim(),
    )
    .map(spokenPlainly);
  const lines: AdvertLine[] = [];
  let label: AdvertLine["label"] = null;
  for (let at = 0; at < written.length; at++) {
    let text = written[at] ?? "";
    if (!text) continue;
    if (CLOSING.test(text)) {
      at = signatureFrom(written, at) - 1;
      continue;
    }
    if (FORWARDED.test(text) || (MAIL_HEAD.test(text) && !SUBJECT.test(text))) continue;
    if (GREETING.test(text) && (/,$|!$/.test(text) || text.split(" ").length < 4 || THAI_GREETING.test(text))) continue;
    const alone = LONE_LABELS.find(([, pattern]) => pattern.test(text));
    if (alone) {
      [label] = alone;
      continue;
    }
    while (isCutBefore(text, written[at + 1] ?? "")) text += ` ${written[++at]}`;
    const isContact = emailIn(text) !== null || phoneIn(text) !== null;
    const isPoint = POINT.test(text);
    text = text.replace(POINT, "");
    for (const [kind, picture] of PICTURE_LABELS) {
      if (!picture.test(text)) continue;
      text = text.replace(picture, "");
      label = kind;
    }
    const labelled = LABELS.find(([, pattern]) => pattern.test(text));
    if (labelled) {
      label = labelled[0];
      text = text.replace(labelled[1], "");
    } else if (SUBJECT.test(text)) {
      label = "title";
      text = text.replace(SUBJECT, "");
    }
    text = text.replace(WEB_ADDRESS, "").trim();
    if (text && !isOfThePage(text)) lines.push({ text, label, isSentence: runsOn(text), isPoint, isContact });
    label = null;
  }
  return lines;
}
