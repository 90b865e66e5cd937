// Whether a résumé shows a paper, a school or a register that a posting asks for, in whatever words.

import { UNFINISHED } from "../jobs/match/person";
import { insteadOfWill } from "../jobs/match/posting-asks";
import { hasLearnt, reachesClass } from "../jobs/match/schooling";
import { tellerOf } from "../jobs/match/tellers";
import { wordsIn } from "../text/words";
import { mentionsIn } from "../trades/skills/vocabulary";

const FOR_CARS = ["Driving licence", "Car driving licence", "Category B driving licence"];
const IS_OF_CARS = (name: string) => /driving licence$/i.test(name) && !/motorcycle/i.test(name);
/** Without its apostrophe, and those that nobody gets without one for cars. */
const FOR_CARS_TOO =
  /(?<!\p{L})(?:[Dd]rivers? [Ll]icen[cs]e|CDL|HGV|LGV|PCV|(?:HR|MR|HC|MC) licen[cs]e|[Kk]lasse (?:C|D)\d?E?)(?!\p{L})/u;

const REGISTER = /(?<!\p{L})regist(?:er|ered|ration)(?!\p{L})/iu;
/** "Registered Nurse" is whoever stands in the register of nurses. */
const REGISTERED = /(?<!\p{L})registered \p{L}{4}/iu;

const COURSE =
  /(?<!\p{L})(?:course|training|certificate|kurs|lehrgang|schulung|(?:weiter|fort)bildung)(?!\p{L})|อบรม/iu;
const ALTERNATIVES = /,|\/|\s(?:or|oder)\s|หรือ/;
/** "Training in Makaton, PECS or Signalong": of such names one is enough. */
const namesIn = (asked: string) =>
  ALTERNATIVES.test(asked) ? (asked.match(/(?<=\S\s\(?)\p{Lu}[\p{L}\d]{2,}/gu) ?? []) : [];

/** True or false where the résumé tells for certain: class II is no class III. Else nothing. */
export function holderOf(text: string): (term: string) => boolean | undefined {
  const lines = text.split("\n").filter((line) => !UNFINISHED.test(line));
  const isTaught = tellerOf(lines.filter((line) => COURSE.test(line)));
  const words = new Set(wordsIn(lines.join("\n")));
  const drives = mentionsIn(text).some(({ skill }) => IS_OF_CARS(skill.name)) || FOR_CARS_TOO.test(text);
  return (term) => {
    const asked = insteadOfWill(term) ?? term;
    const ofClass = reachesClass(asked, lines);
    if (ofClass !== undefined) return ofClass;
    const papers = mentionsIn(asked).filter(({ skill }) => skill.isPaper);
    if (papers.length) return (drives && papers.every(({ skill }) => FOR_CARS.includes(skill.name))) || undefined;
    const isShown =
      hasLearnt(asked, lines, lines) ||
      (REGISTER.test(asked) && REGISTERED.test(text)) ||
      (COURSE.test(asked) && (isTaught(asked) || namesIn(asked).some((name) => words.has(name.toLowerCase()))));
    return isShown || undefined;
  };
}
