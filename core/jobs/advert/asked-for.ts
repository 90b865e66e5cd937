// Whom an advert tells people to write to, to ring or to ask for, often by a first name alone.

import { isPlace } from "../../reading/place";
import { isEmployer } from "../../reading/words/organisations";
import { pattern } from "../../text/pattern";
import { titleEvidence } from "../../trades/titles";

/** "O’Neill", "McRae", "Anna-Lena" */
const WORD = "\\p{Lu}(?:[’']\\p{Lu})?\\p{Ll}+(?:\\p{Lu}\\p{Ll}+)?(?:-\\p{Lu}\\p{Ll}+)*";
/** "Ruf Ida Holt an" has three of them, and only what stands around tells where the name begins. */
const ANY_NAME = new RegExp(`(?<![\\p{L}\\p{M}’'-])(?=(${WORD}(?: ${WORD}){0,2})(?![\\p{L}’'-]| \\p{Lu}))`, "gu");
const NUMBER = "(?:\\+|\\(?0)\\d[\\d ()/-]{6,}";
const ADVERBS =
  "(?: (?:dich|euch|sich|sie|einfach|doch|dort|gerne?|bitte|direkt|kurz|telefonisch|am besten|im laden))*";

type Surroundings = readonly (readonly [before: RegExp, behind: RegExp])[];
const surroundings = (pairs: readonly (readonly [string, string])[]): Surroundings =>
  pairs.map(([before, behind]) => [new RegExp(`(?<!\\p{L})${before} ?$`, "iu"), new RegExp(`^${behind}`, "iu")]);

const SENDS = "(?:cvs?|resumes?|letters?|applications?|e-?mails?|notes?|lines?|send|apply|write)(?: [^.!?]{1,40})? ";
/** "CV to Bethan in HR", "a note to Tamsin at bakery@…", but not "drive people to Leeds from our depot" */
const AROUND_READER = surroundings([
  [`${SENDS}to`, " (?:in|from|at) (?:HR|human|recruitment|our|the office)(?!\\p{L})| at [\\w.+-]+@"],
]);

/** What stands before and behind somebody whom one can ring, write to or ask for. */
const AROUND_SOMEBODY = surroundings([
  // "Guests ask for Riesling"
  ["(?:(?<=^|[.!?:;,(–-] ?|(?:and|or|then|please|just|simply) )ask|asking) for", ""],
  ["get in touch with", ""],
  ["(?:schreibt?|schick|schicke)", " eine? (?:kurze )?(?:mail|e-mail|nachricht|whatsapp|sms)(?!\\p{L})"],
  ["(?:give|drop|send)", " an? (?:quick )?(?:ring|call|bell|shout|text|line|message|e-?mail|buzz)(?!\\p{L})"],
  [
    "(?:call|ring|phone|text|message|whatsapp|(?:speak|talk|chat) (?:to|with))",
    "(?: (?:on|at|for|any ?time|after|before|or|in the)(?!\\p{L})|[.,!:]| \\(|$)",
  ],
  ["(?<=^|[.!?:,(–-]|(?<!\\p{L})or)", `,? (?:on|at) ${NUMBER}`],
  [`(?:ruf|rufe|rufen|klingel)${ADVERBS}`, `${ADVERBS} (?:an|durch)(?!\\p{L})`],
  [`(?:fragt?|fragen sie|verlang(?:e|en sie)?)${ADVERBS}(?: nach)?`, ""],
  [
    `(?:melde?n?|durchklingeln|durchrufen|anrufen|anklingeln)${ADVERBS} bei`,
    "(?:,? (?:unter|auf|per|in der|im)(?!\\p{L})|[.,:]| \\(|$)",
  ],
  ["(?:bei|an|mit)", `,? \\(?(?:unter |tel\\p{L}*\\.? |handy |mobil )?${NUMBER}`],
]);
const LONGEST_BEFORE = 60;

/** "Lebenslauf an Miriam: miriam@…", "Email Bev, our manager (bev@…)": an address that has their name is theirs. */
const SENT_TO = /(?<!\p{L})(?:to|an|bei|e-?mail|contact) $/iu;
const hasMailbox = (name: string, behind: string) =>
  new RegExp(`^[^@\\n]{0,50}(?<![\\w.-])${name.toLowerCase().split(" ")[0]}(?:\\.\\w+)?@`).test(behind);

/** They have a capital there too, and some of them a telephone. */
const NOBODY = pattern("iu")`
  ^(?:(?:mrs?|ms|miss|dr|prof|frau|herrn?|the|our|your|us|me|him|her|them|it|tel\p{L}*|phone|mobile?|cell|fax|office|
  reception|head|front|human|store|shop|customer|details|more|questions?|enquiries|apply|call|text|ring|whatsapp|
  email|please|today|tomorrow|now|anytime|heute|morgen|jetzt|interview\p{L}*|all|any|direct\p{L}*|mon\p{L}*day|tuesday|wednesday|thursday|friday|saturday|sunday|
  interesse|bedarf|gelegenheit|zeit|lust|r?ück\p{L}*|\p{L}*fragen|uns|mir|ihnen?|dir|sie|unser\p{L}*|zentrale|büro|
  empfang|rezeption|laden|\p{L}+(?:ung|heit|keit|schaft|zeiten?|tag(?:en?)?|schluss|abend|stelle|nummer|terminen?|
  details))(?!\p{L})|hr$)`;

/** The word for a thing is written small elsewhere or has an article, and people work "at" a house. */
const isThing = (name: string, advert: string) =>
  new RegExp(
    `(?<!\\p{L})(?:(?<![.@])${name.toLowerCase()}(?![\\w.]*@)|(?:the|a|at|in|join|de[rmns]|die|das|im|eine?[nrm]?) ${name})(?!\\p{L})|@${name.toLowerCase().replace(" ", "-?")}`,
    "u",
  ).test(advert);
/** "Fern Lodge", "Lakeside", but not "Ida Copeland" */
const HOUSE =
  /^\S+(?:side|field|wood|brook|view|lands?|dale|bank)$| (?:lodge|house|field|grill|farm|court|manor|cottage|inn|arms|kitchen|road|street|gardens?|hof|stube|haus|stüberl)$/i;

export const isHouse = (name: string) => HOUSE.test(name);

const isSomebody = (name: string, advert: string) =>
  !NOBODY.test(name) &&
  !HOUSE.test(name) &&
  !isEmployer(name) &&
  titleEvidence(name) < 0.5 &&
  !(isPlace(name) && name.includes(" ")) &&
  !isThing(name, advert);

/** "พี่ฝน", "เฮียชัย", "เจ๊หมวย": wherever people are told to come, to write or to ring. */
const THAI_ASKED_FOR =
  /(?<=ติดต่อ|สอบถาม|โทร(?:หา)?|ทัก(?:หา|ไลน์|แชท)?|ไลน์|ถาม|มาหา|(?:คุย|นัด)[^\s]{0,12}กับ) ?(?:พี่|เฮีย|เจ๊|เจ้|ป้า|ลุง|น้า|โค้ช|เชฟ|ครู|หมอ)(?!ที่|ของ|ใน|เลี้ยง|น้อง|ๆ|เวร|นวด|สอน|อนุบาล|ประจำ|ใหญ่|ต่างชาติ|ไทย)[\u0e00-\u0e7f]{2,12}?(?=\s|$|[,(\d]|ที่|ได้|เลย|นะ|ค่ะ|ครับ|โทร)/u;

/** As the advert calls them; "" where it is not certain that they are somebody. */
function somebodyIn(advert: string, isMeant: (before: string, behind: string, name: string) => boolean): string {
  for (const line of advert.split("\n"))
    for (const { 1: name = "", index } of line.matchAll(ANY_NAME)) {
      const before = line.slice(Math.max(0, index - LONGEST_BEFORE), index);
      if (isMeant(before, line.slice(index + name.length), name) && isSomebody(name, advert)) return name;
    }
  return "";
}

const isWithin = (around: Surroundings, before: string, behind: string) =>
  around.some(([opens, goesOn]) => opens.test(before) && goesOn.test(behind));

/** Who gets the application. */
export const writtenTo = (advert: string): string =>
  somebodyIn(
    advert,
    (before, behind, name) =>
      isWithin(AROUND_READER, before, behind) || (SENT_TO.test(before) && hasMailbox(name, behind)),
  );

/** Who can be reached otherwise. */
export const askedFor = (advert: string): string =>
  somebodyIn(advert, (before, behind) => isWithin(AROUND_SOMEBODY, before, behind)) ||
  (THAI_ASKED_FOR.exec(advert)?.[0].trim() ?? "");
