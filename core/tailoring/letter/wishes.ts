// What a posting wants to read in the letter and only the person can say: the salary, the start, the hours.
import type { ImprovementItem } from "../../contract/tailoring";
import { isWilling, tellsOfHaving } from "../../evidence/affirms";
import { saysNo, saysNothing, YES } from "../../evidence/topics";
import { insteadOfWill } from "../../jobs/match/posting-asks";
import { LANGUAGE_CODES, type LanguageCode } from "../../text/language";
import { sentencesIn, wordsIn } from "../../text/words";
import { asWritten } from "../../wording/spoken/spoken";
import { tidyLine } from "../../wording/tidy";
import { asParagraph } from "../../writing/sentences";
import { taleAskedIn } from "../demands";
import type { Material } from "../material";
import { isBelonging } from "../skills";
import { WORDS } from "../words/all";

const WISHES = {
  salary:
    /(?:salary|pay) (?:expectation|requirement)|(?:expected|desired) (?:salary|pay)|gehalts(?:vorstellung|wunsch|erwartung)|lohnvorstellung|เงินเดือนที่(?:ต้องการ|คาดหวัง)/iu,
  start:
    /earliest (?:possible )?(?:start|date)|notice period|frühest\p{L}* (?:eintritt|start|beginn)|(?:zum|per|ab) [^.\n]{3,25} oder (?:später|nach (?:vereinbarung|absprache))|วันที่(?:สามารถ)?เริ่มงาน/iu,
  hours:
    /\d\d ?(?:bis|–|-|to) ?\d\d (?:wochen)?stunden|\d\d ?(?:bis|–|-) ?100 ?%|\d\d ?(?:to|–|-) ?\d\d hours (?:a|per) week/iu,
};

export type Wish = keyof typeof WISHES;

const ALL = Object.keys(WISHES) as Wish[];
const LONGEST_VALUE = 50;
const LONGEST_TALE = 900;
/** Who says "3.500" means the money that the advert speaks of. */
const CURRENCY = /\p{Sc}|\b(?:CHF|EUR|GBP|USD|Euro)\b|บาท/u;

const answerTo = (improvements: readonly ImprovementItem[], questionIn: (language: LanguageCode) => string) =>
  improvements.find(
    ({ suggestion_text, selected, answer }) =>
      selected && answer && LANGUAGE_CODES.some((language) => questionIn(language) === suggestion_text),
  );

/** One that was answered stays in its words. */
export const questionsForLetter = (material: Pick<Material, "job" | "improvements" | "reader">) => [
  ...questionOfTale(material),
  ...questionsOfWishes(material),
];

function questionOfTale({ job, improvements, reader }: Pick<Material, "job" | "improvements" | "reader">): string[] {
  const asked = taleAskedIn(job.desc);
  const questionIn = (language: LanguageCode) => WORDS[language].tale(asked);
  return asked ? [answerTo(improvements, questionIn)?.suggestion_text ?? questionIn(reader)] : [];
}

/** What the advert wants told, in whole sentences of the person's own. */
export function taleTold(improvements: readonly ImprovementItem[], language: LanguageCode, advert: string): string {
  const asked = taleAskedIn(advert);
  const answer = (asked && answerTo(improvements, (reader) => WORDS[reader].tale(asked))?.answer.trim()) || "";
  if (saysNothing(answer) || answer.length > LONGEST_TALE) return "";
  return asParagraph(sentencesIn(answer).map((sentence) => tidyLine(sentence, language).text));
}

const questionsOfWishes = ({ job, improvements, reader }: Pick<Material, "job" | "improvements" | "reader">) =>
  ALL.filter((wish) => WISHES[wish].test(`${job.title}\n${job.desc}`)).map((wish) => {
    const questionIn = (language: LanguageCode) => WORDS[language].letter[wish].question;
    return answerTo(improvements, questionIn)?.suggestion_text ?? questionIn(reader);
  });

/** A line each, with what the person said. What is more than a date or a figure is theirs to write. */
export function wishesTold(improvements: readonly ImprovementItem[], language: LanguageCode, advert: string): string[] {
  const [currency = ""] = CURRENCY.exec(advert) ?? [];
  const asked = improvements.flatMap(({ suggestion_text, selected, answer }) => {
    const [, asked = ""] = /[“„](.+)[”“]/.exec(suggestion_text) ?? [];
    const thing = insteadOfWill(asked);
    if (thing) return selected && isWilling(answer) ? `${WORDS[language].willing}: ${thing}` : [];
    if (!selected || !isBelonging(asked) || !tellsOfHaving(answer, asked)) return [];
    // A bare "yes" is in nobody's words.
    const { text, isTalk } = asWritten(answer.replace(YES, ""), { language });
    return !isTalk && wordsIn(text).length > 1 && text.length <= LONGEST_VALUE ? text : [];
  });
  const told = ALL.flatMap((wish) => {
    const given = answerTo(improvements, (reader) => WORDS[reader].letter[wish].question);
    if (!given || saysNo(given.answer) || saysNothing(given.answer)) return [];
    const { text, isTalk } = asWritten(given.answer.replace(YES, ""), { language });
    const isValue = !isTalk && text.length <= LONGEST_VALUE && /\d/.test(text);
    const value = wish === "salary" && !/\p{L}|\p{Sc}/u.test(text) ? `${text} ${currency}`.trim() : text;
    return isValue ? `${WORDS[language].letter[wish].label}: ${value}` : [];
  });
  return [...asked, ...told];
}
