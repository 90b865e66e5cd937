// What an answer says, as lines of a résumé. What the person would have to put into other words waits for them.

import type { LinePurpose } from "../contract/answer-line";
import type { ClarificationAnswer } from "../contract/workspace";
import { tellsDeed } from "../text/deeds";
import type { LanguageCode } from "../text/language";
import { isThai } from "../text/thai";
import { sentencesIn, stemsOf, wordsIn } from "../text/words";
import { capitalised } from "../wording/rule";
import type { Said } from "../wording/spoken/speech";
import { asWritten, draftOf, isLine, TAKES_BACK, tellingPartOf, type Written } from "../wording/spoken/spoken";
import { withoutOthersHealth } from "./others-data";
import { opensWithNo, positivePart, saysNothing, YES } from "./topics";

const FITS: Record<LinePurpose, (written: Written) => boolean> = {
  deed: isLine,
  // Its name is the posting's or the person's own.
  paper: () => false,
  work: isLine,
  addition: ({ isTalk }) => !isTalk,
};

const FEWEST_WORDS: Record<LinePurpose, number> = { deed: 3, paper: 2, work: 3, addition: 0 };
/** "That works quite well" is nothing that anybody would put into a résumé. */
const FEWEST_TELLING_WORDS = 5;
const FEWEST_OF_A_PAPER = 2;
const LONGEST_LINE = 240;

/** Behind a "no" a short sentence is worth a line when it is about them, and no reason for the "no". */
const SPEAKER = /(?<!\p{L})(?:I|ich)(?!\p{L})|ผม|หนู|พี่/u;
/** "Logs on the tablet, yes. Excel no": short as it is, that is the answer. */
const YES_BEHIND = /(?<=\S+ \S+),? (?:(?:so|also) )?(?:yes|yeah|ja|schon)[.!]?$/i;
/** "It's my first language, love": said to a listener. */
const TO_LISTENER = /, (?:love|luv|dear|darling|mate)(?=[,.!]|$)/gi;
/** Whoever is called so in talk is the speaker. Hair is cut too, and mice are kept in laboratories. */
const OWN_PRONOUN = /(?<!ตัด|ทรง|สระ|เส้น|ทำ|ดัด|ย้อม|ไดร์|ยืด|แต่ง|ซอย|ต่อ|หมัก)ผม|หนู(?!ทดลอง|แฮม)|(?<!\p{L})(?:ดิ)?ฉัน/u;
/** Thai sentences do without it: "หลังจากผมเปลี่ยนซีล", "กะบ่ายหนูดูแล". */
const SPARE_PRONOUN = /หนู(?!ทดลอง|แฮม)|ดิฉัน|(?<=หลังจาก|ก่อน|เมื่อ|ตอน|ตอนที่|เพราะ)ผม/g;
/** "ตอนโควิดผมทำเพจ": before a deed it is no hair. */
const MAYBE_PRONOUN = /(?<!ตัด|ทรง|สระ|เส้น)ผม/g;
/** Verbs that open no line of a résumé. */
const GOES_ON = /^(?:ดู|ติด|สลับ|เปลี่ยน|ใช้|ไป|ได้|เคย|เริ่ม|จึง|ก็|เลย|ไล่|รักษาการ)/;
/** "หัวหน้าให้หนูสอน": whoever was asked to teach has taught. */
const ASKED_TO = /^[^ ]{2,20}ให้(?:หนู|ผม|ดิฉัน|ฉัน)/;

function withoutPronoun(text: string): string {
  const [asked = ""] = ASKED_TO.exec(text) ?? [];
  const own = tellsDeed(text.slice(asked.length)) ? text.slice(asked.length) : text;
  return own
    .replace(SPARE_PRONOUN, "")
    .replace(MAYBE_PRONOUN, (found, at: number, whole: string) =>
      tellsDeed(whole.slice(at + found.length)) || GOES_ON.test(whole.slice(at + found.length)) ? "" : found,
    );
}

const HAVE = /^(?:I['’]ve got|I have|have|มี(?=ใบ|หนังสือ)) ?(?:my |the |an? )?/i;

export interface AnswerLines {
  lines: string[];
  /** All of the answer as it could stand, else in the person's own words; "" when nothing waits. */
  draft: string;
}

/** A line that the person has settled stands in quotation marks, and is printed to the letter. */
const OWN_LINE = /^([^“”„"]{0,240}[:,] )?[“„"]([^“”„"]{3,})[”“"]$/;

export const ownLineIn = (answer: string) => OWN_LINE.exec(answer.trim())?.[2]?.trim();

const YES_TO: Record<LanguageCode, string> = { en: "Yes: ", de: "Ja: ", th: "ใช่: " };

/** What is chosen as a line's place when it belongs to no entry of the résumé. */
export const NONE_OF_THESE: Record<LanguageCode, string> = {
  en: "None of these",
  de: "Keine davon",
  th: "ไม่ใช่ข้อใดเลย",
};
export const isNoneOfThese = (place: string) => Object.values(NONE_OF_THESE).includes(place);

const withoutQuotes = (text: string) => text.trim().replace(/[“”„"]/g, "");

/** The answer once its line is settled, with the entry where that was asked: "Yes: Cook, Hotel Adler: “Ran the grill”". */
export function withOwnLine(line: string, purpose: LinePurpose, language: LanguageCode, place = ""): string {
  const yes = purpose === "deed" || purpose === "paper" ? YES_TO[language] : "";
  return `${yes}${place && `${withoutQuotes(place)}: `}“${withoutQuotes(line)}”`;
}

/** The entry that a settled line was given, "" for none. */
export function placeIn(answer: string): string {
  const before = OWN_LINE.exec(answer.trim())?.[1] ?? "";
  const yes = Object.values(YES_TO).find((one) => before.startsWith(one)) ?? "";
  return before.slice(yes.length).replace(/[:,] $/, "");
}

export function linesInAnswer(answer: string, purpose: LinePurpose, said: Said): AnswerLines {
  const own = ownLineIn(answer);
  if (own) return { lines: [own], draft: "" };
  const behindYes = purpose === "deed" || purpose === "paper";
  const fewest = purpose === "paper" ? FEWEST_OF_A_PAPER : FEWEST_TELLING_WORDS;
  const isNo = behindYes && opensWithNo(answer);
  const pieces = sentencesIn(answer.trim().replace(YES, "").replace(TO_LISTENER, "")).flatMap((whole, at) => {
    const positive = withoutOthersHealth(behindYes ? positivePart(whole) : whole);
    const sentence = behindYes ? positive.replace(YES_BEHIND, "") : positive;
    const written = asWritten(sentence, said);
    if (saysNothing(sentence) || wordsIn(written.text).length < FEWEST_WORDS[purpose]) return [];
    const isLine =
      sentence === whole &&
      !OWN_PRONOUN.test(written.text) &&
      FITS[purpose](written) &&
      written.text.length <= LONGEST_LINE;
    // What follows a "no" in the same breath is mostly the reason for it.
    if (isLine && (!isNo || at > 0)) return { text: written.text, sentence, waits: false };
    const isOwn = isNo ? at > 0 && SPEAKER.test(whole) : sentence !== whole;
    // Asked what they did, whoever answers at all tells it.
    const isWorthIt =
      purpose === "work" ||
      /\d/.test(sentence) ||
      isOwn ||
      sentence !== positive ||
      stemsOf(written.text).size >= fewest;
    return isWorthIt
      ? {
          text: capitalised(withoutPronoun(draftOf(sentence, said).replace(HAVE, ""))),
          sentence,
          waits: true,
        }
      : [];
  });
  const drafts = pieces.map(({ text, sentence }) => {
    const { isTalk, pointsBack } = asWritten(text, said);
    // A half-mended sentence is harder to put right than one's own words; Thai stays whole without fillers and "I".
    const spoken = isThai(sentence) ? text.replace(/^แต่ ?/, "") : sentence.trim().replace(/^(?:but|aber) |\.$/gi, "");
    const own = capitalised(withoutPronoun(spoken));
    const line = isTalk || pointsBack ? tellingPartOf(sentence, said) : text;
    return { line, text: line ?? own, isSpare: !line && !/\d/.test(own) && !TAKES_BACK.test(own) };
  });
  const draft = drafts
    .filter(({ isSpare }) => !isSpare || drafts.every(({ line }) => !line))
    .map(({ text }) => text)
    .join(said.language === "th" ? " " : ". ");
  return {
    lines: pieces.flatMap(({ text, waits }) => (waits ? [] : text)),
    draft: pieces.some(({ waits }) => waits) ? draft : "",
  };
}

export const saidIn = ({ updated_at }: Pick<ClarificationAnswer, "updated_at">, language: LanguageCode): Said => ({
  language,
  year: Number(updated_at.slice(0, 4)) || undefined,
});

const PAPERS = [
  /^(?:did|got|passed|took|completed|attended|have|hold|earned) (?:the |an? )?(.*\b(?:course|certificate|licen[cs]e|ticket|diploma|exam)\b.*)$/i,
  /^(?:(?:den|die|das|einen?|eine) )?(.*(?:kurs|schein|lehrgang|schulung|zertifikat|(?:fort|weiter)bildung|\p{L}prüfung)(?!\p{L}).*) (?:gemacht|bestanden|absolviert|besucht|erworben)$/iu,
  /^(?:มี|ได้|สอบ)+(ใบ(?:ขับ|อนุญาต|รับรอง|ประกาศ).*)$/,
];

/** "Did the first aid course in 2024" is a certificate, and no line of work. */
export function paperIn(line: string): string | undefined {
  const name = PAPERS.map((paper) => paper.exec(line)?.[1]).find(Boolean);
  return name && capitalised(name);
}

/** "Forklift licence (2018)" */
export function withYearOf(answer: string, name: string): string {
  const [year, ...others] = answer.match(/(?<!\d)(?:19|20|25)\d\d(?!\d)/g) ?? [];
  return year && !others.length ? `${name} (${year})` : name;
}
