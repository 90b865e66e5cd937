// Whom an advert tells people to ring or to ask for, often by a first name alone.
import { isPlace } from "../../reading/place";
import { isEmployer } from "../../reading/words/organisations";
import { titleEvidence } from "../../trades/titles";

/** "Ruf Ida Holt an" has three of them, and only what stands around tells where the name begins. */
const ANY_NAME =
  /(?<![\p{L}\p{M}’'-])(?=(\p{Lu}\p{Ll}+(?:[-’']\p{Lu}\p{Ll}+)*(?: \p{Lu}\p{Ll}+(?:-\p{Lu}\p{Ll}+)?)?)(?![\p{L}’'-]))/gu;
const NUMBER = "(?:\\+|\\(?0)\\d[\\d ()/-]{6,}";
const ADVERBS =
  "(?: (?:dich|euch|sich|sie|einfach|doch|dort|gerne?|bitte|direkt|kurz|telefonisch|am besten|im laden))*";

/** What stands before and behind somebody whom one can ring, write to or ask for. */
const AROUND_SOMEBODY = (
  [
    ["(?:ask|asking) for", ""],
    ["(?:give|drop|send)", " an? (?:quick )?(?:ring|call|bell|shout|text|line|message|e-?mail|buzz)(?!\\p{L})"],
    [
      "(?:call|ring|phone|text|message|whatsapp|(?:speak|talk|chat) (?:to|with))",
      "(?: (?:on|at|for|any ?time|after|before|or|in the)(?!\\p{L})|[.,!:]| \\(|$)",
    ],
    ["(?:^|[.!?:,(–-]|or)", `,? (?:on|at) ${NUMBER}`],
    [`(?:ruf|rufe|rufen|klingel)${ADVERBS}`, `${ADVERBS} (?:an|durch)(?!\\p{L})`],
    [`(?:fragt?|fragen sie|verlang(?:e|en sie)?)${ADVERBS}(?: nach)?`, ""],
    [
      `(?:melde?n?|durchklingeln|durchrufen|anrufen|anklingeln)${ADVERBS} bei`,
      "(?:,? (?:unter|auf|per|in der|im)(?!\\p{L})|[.,:]| \\(|$)",
    ],
    ["(?:bei|an|mit)", `,? (?:unter |tel\\p{L}*\\.? |handy |mobil )?${NUMBER}`],
  ] as const
).map(([before, behind]) => [new RegExp(`(?<!\\p{L})${before} ?$`, "iu"), new RegExp(`^${behind}`, "iu")] as const);
const LONGEST_BEFORE = 60;

/** They have a capital there too, and some of them a telephone. */
const NOBODY =
  /^(?:(?:the|our|your|us|me|him|her|them|it|tel\p{L}*|phone|mobile?|cell|fax|office|reception|head|front|human|store|shop|customer|details|more|questions?|enquiries|apply|call|text|ring|whatsapp|email|please|interview\p{L}*|all|any|direct\p{L}*|mon\p{L}*day|tuesday|wednesday|thursday|friday|saturday|sunday|interesse|bedarf|gelegenheit|zeit|lust|r?ück\p{L}*|\p{L}*fragen|uns|mir|ihnen?|dir|sie|unser\p{L}*|zentrale|büro|empfang|rezeption|laden|\p{L}+(?:ung|heit|keit|schaft|zeiten?|tag|schluss|abend|stelle|nummer|terminen?|details))(?!\p{L})|hr$)/iu;

/** The word for a thing is written small elsewhere, or has an article. */
const isThing = (name: string, advert: string) =>
  new RegExp(
    `(?<!\\p{L})(?:${name.toLowerCase()}|(?:the|an?|de[rmns]|die|das|eine?[nrm]?) ${name})(?!\\p{L})`,
    "u",
  ).test(advert);

const isSomebody = (name: string, advert: string) =>
  !NOBODY.test(name) &&
  !isEmployer(name) &&
  titleEvidence(name) < 0.5 &&
  !(isPlace(name) && name.includes(" ")) &&
  !isThing(name, advert);

/** "พี่ฝน", "เฮียชัย", "เจ๊หมวย": wherever people are told to come, to write or to ring. */
const THAI_ASKED_FOR =
  /(?<=ติดต่อ|สอบถาม|โทร(?:หา)?|ทัก(?:หา|ไลน์|แชท)?|ไลน์|คุยกับ|หา|ถาม|กับ|ที่|ถึง) ?(?:พี่|เฮีย|เจ๊|เจ้|ป้า|ลุง|น้า|โค้ช|เชฟ|ครู(?!ใหญ่)|หมอ)(?!เลี้ยง|น้อง|ๆ|เวร|นวด|สอน|อนุบาล|ประจำ)[\u0e00-\u0e7f]{2,12}?(?=\s|$|[,(\d]|ที่|ได้|เลย|นะ|ค่ะ|ครับ|โทร)/u;

/** As the advert calls them; "" where it is not certain that they are somebody. */
export function askedFor(advert: string): string {
  for (const line of advert.split("\n"))
    for (const { 1: name = "", index } of line.matchAll(ANY_NAME)) {
      const before = line.slice(Math.max(0, index - LONGEST_BEFORE), index);
      const behind = line.slice(index + name.length);
      const isAsked = AROUND_SOMEBODY.some(([opens, goesOn]) => opens.test(before) && goesOn.test(behind));
      if (isAsked && isSomebody(name, advert)) return name;
    }
  return THAI_ASKED_FOR.exec(advert)?.[0].trim() ?? "";
}
