// What of a posting the person is asked about.
import { namesOfPaper } from "../evidence/told-already";
import { languageAsked } from "../evidence/told-language";
import { isPaper, isProvable } from "../jobs/match/posting-asks";
import { asksForPractice, yearsAsked } from "../jobs/match/posting-conditions";
import { asksForMarks } from "../jobs/match/school-marks";
import { namesDegree } from "../jobs/match/schooling";
import { sharedWords, tellerOf, tellingWordsOf } from "../jobs/match/tellers";
import { languagesIn } from "../reading/words/languages";
import { guidesOthers } from "../text/guides-others";
import { stemsOf, wordsIn } from "../text/words";
import { fold } from "../trades/forms";
import { mentionsIn } from "../trades/skills/vocabulary";
import { entriesIn, plainTextOf } from "./document";
import { deedIn } from "./examples";
import { holderOf } from "./holds";
import { LONGEST_NAMED, openingOf } from "./own-choice";
import { WORK } from "./proofs";
import { type Asked, formOf, inState } from "./skills";
import type { Start } from "./start";

/** On a phone the question is read at a glance. */
const LONGEST_TO_CHOOSE_FROM = 120;
const MOST_TO_CHOOSE_FROM = 5;
const FEWEST_TO_CHOOSE_FROM = 3;
const MOST_TO_HAVE = 2;

const LONG_WORD = 10;

/** Who lists a "Kindernotfallkurs" has the course "für Kindernotfälle". */
function opensCompound(stem: string, words: ReadonlySet<string>): boolean {
  const opening = fold(stem).replace(/e$/, "");
  return opening.length >= LONG_WORD && [...words].some((word) => fold(word).startsWith(opening));
}

/**
 * Where a single word of it stands in the résumé, it may be there under another name. Work with a thing is no licence for it,
 * and a degree or a mark is compared by its rank.
 */
function lackingIn({ resume, material }: Start): (term: string) => boolean {
  const { doc } = resume.content;
  const text = plainTextOf(doc);
  const work = new Set(entriesIn(doc, WORK).flatMap(({ lines }) => lines.map((line) => `• ${line}`)));
  const held = text.split("\n").filter((line) => !work.has(line) || isPaper(line));
  const [inAll, inHeld, spoken] = [stemsOf(text), stemsOf(held.join("\n")), languagesIn(text)];
  const holds = holderOf(material.original.text);
  return (term) => {
    const language = languageAsked(term)?.name;
    if (language) return !spoken.includes(language);
    if (holds(term) === false || asksForMarks(term) || namesDegree(term)) return true;
    const words = formOf(term) === "used" ? inAll : inHeld;
    return [...namesOfPaper(term)].every((stem) => !words.has(stem) && !opensCompound(stem, words));
  };
}

/** A licence, a degree, a language, a program by its name: somebody has it or has it not, and no line tells more of it. */
const isToHave = (term: string) => {
  const mentions = mentionsIn(term);
  return formOf(term) !== "used" || (mentions.length > 0 && mentions.every(({ skill }) => skill.isProduct));
};

/** "Experience with PCLaw or Clio": one is enough. In German every noun has a capital, and only "SAP" shows that it is a name. */
function alternativesIn(term: string): string[] {
  if (!/ (?:or|oder) |หรือ/.test(term) || / (?:and|und) |และ/.test(term)) return [];
  const names = / oder /.test(term)
    ? /(?<!\p{L})\p{L}+\p{Lu}[\p{L}\d]*/gu
    : /(?<=\S\s?)(?<!\p{L})\p{Lu}[\p{L}\d]{2,}/gu;
  return term.match(names) ?? [];
}

/** Of "calm when three phones ring" and of "MS Office" everybody says yes, and nobody can say where. */
export const isQuality = (term: string) =>
  formOf(term) === "used" &&
  !(
    asksForPractice(term) ||
    guidesOthers(term) ||
    mentionsIn(term).some(({ skill }) => skill.field !== "strengths" && skill.name !== "Microsoft Office")
  );

type Open = Extract<Asked, { state: "open" }>;

/** First where people have most to tell: what they have figures of, or something close to. Last what no few words name. */
const placeOf = ({ term, closeTo }: Open) =>
  2 * Number(!openingOf(term)) + Number(deedIn(term) === undefined && !closeTo);

function fewOf(work: readonly Open[]): Open[] {
  let length = 0;
  return work.slice(0, MOST_TO_CHOOSE_FROM).filter(({ term }, at) => {
    length += Math.min(term.length, LONGEST_NAMED);
    return at < FEWEST_TO_CHOOSE_FROM || length <= LONGEST_TO_CHOOSE_FROM;
  });
}

/** `toChoose`: what the one question on the work names. `toHave`: what the job demands and the résumé lacks for certain. */
export function worthAsking(start: Start): { toChoose: Open[]; toHave: Open[] } {
  const { asked, tasks, posting } = start;
  const isWelcome = ({ term }: Asked) => posting.asks.some(({ text, isWelcome }) => text === term && isWelcome);
  const lacks = lackingIn(start);
  // Who has Word and Excel is not asked for MS Office.
  const isLacking = ({ term, closeTo }: Open) => lacks(term) && !(closeTo && formOf(term) === "used");
  const own = new Set(wordsIn(plainTextOf(start.resume.content.doc)));
  const hasOneOf = (term: string) => alternativesIn(term).some((name) => own.has(name.toLowerCase()));
  const open = inState(asked, "open").filter(
    ({ term }) => isProvable(term) && !isQuality(term) && !(formOf(term) === "used" && hasOneOf(term)),
  );
  const toHave = open.filter((one) => isToHave(one.term) && !isWelcome(one) && isLacking(one));
  const isWork = (one: Open) =>
    !toHave.includes(one) && formOf(one.term) === "used" && yearsAsked([one.term]) === undefined;
  const told = tellingWordsOf(plainTextOf(start.resume.content.doc));
  // Of "pension deductions" the résumé may say something already, in other words.
  const isHalfTold = ({ term }: Open) => {
    const words = tellingWordsOf(term);
    return sharedWords(words, told).length > words.length / 2;
  };
  const work = [...inState(tasks, "open"), ...open.filter(isWork)].toSorted(
    (one, other) => placeOf(one) - placeOf(other) || Number(isHalfTold(one)) - Number(isHalfTold(other)),
  );
  // "Implant experience" and "Implants from single units to full arch" are one thing.
  const isSaidBefore = ({ term }: Asked, at: number) =>
    work.slice(0, at).some((one) => tellerOf([one.term])(term) || tellerOf([term])(one.term));
  return {
    toChoose: fewOf(work.filter((one, at) => !isSaidBefore(one, at))),
    toHave: toHave.slice(0, MOST_TO_HAVE),
  };
}
