// Reading skills, deeds, jobs or schools out of what somebody answered.
import { listItems } from "../ats/reading";
import { readResume } from "../reading/read";
import { sentencesIn, wordsIn } from "../text/words";
import { mentionsIn, skillOf } from "../trades/skills/vocabulary";
import { denies, saysNothing } from "./denial";
import { isClaim } from "./entries";

const MOST_WORDS_OF_A_SKILL = 4;
const MOST_SKILLS = 40;
const LEAD_IN =
  /^(?:I (?:also )?(?:use|know|work with|can use|am good at)|ich (?:nutze|kenne|beherrsche|arbeite mit)|and|und|also|außerdem) /i;
const SPEAKS = /(?<!\p{L})(?:I|my|we|ich|mein\p{L}*|wir)(?!\p{L})|ผม|ฉัน/iu;
const BUT = /,? (?:but|aber|jedoch) |แต่/i;
const AND = / (?:and|und|sowie) | และ ?/;

/** The items of a list; of running text only the skills that are known by name. Nothing of a clause with a "not". */
export function skillsInAnswer(answer: string): string[] {
  return sentencesIn(answer)
    .flatMap((sentence) => sentence.split(BUT))
    .filter((clause) => !denies(clause))
    .flatMap((clause) => {
      const list = clause.replace(LEAD_IN, "").replace(/[.!]$/, "");
      const items = listItems([list]).map((item) => item.replace(LEAD_IN, ""));
      const last = items.pop() ?? "";
      // "Health and safety" is one skill, "Excel and SAP" two.
      const parts = last.split(AND);
      const all = [...items, ...(!skillOf(last) && parts.some(skillOf) ? parts : [last])];
      const isList = last && !SPEAKS.test(list) && all.every((item) => wordsIn(item).length <= MOST_WORDS_OF_A_SKILL);
      return isList ? all : mentionsIn(clause).map(({ written }) => written);
    })
    .slice(0, MOST_SKILLS)
    .map((name) => name.replace(/^\p{Ll}(?!\p{L}*\p{Lu})/u, (first) => first.toUpperCase()));
}

export const deedsInAnswer = (answer: string) => sentencesIn(answer).filter((text) => isClaim(text) && !denies(text));

export const rolesInAnswer = (answer: string) => readResume(`Experience\n${answer}`).roles;

export const educationInAnswer = (answer: string) =>
  saysNothing(answer) ? [] : readResume(`Education\n${answer}`).education;
