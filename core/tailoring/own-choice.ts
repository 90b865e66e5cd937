// The one question on the work. Which of their deeds speaks for somebody no rule can tell, and the person can: the question
// names what the advert asks for and no line tells, and they choose.

import type { AnswerField, ImprovementItem } from "../contract/tailoring";
import { listed, quoted } from "../evidence/quoting";
import { LANGUAGE_CODES, type LanguageCode } from "../text/language";
import { anyWord } from "../text/words";
import { deedIn } from "./examples";
import type { Material } from "./material";
import { WORDS } from "./words/all";

/** It is read at a glance. */
export const LONGEST_NAMED = 60;
/** They join a phrase to what stands before it. */
const LINKS = anyWord(`and with for from by in on of at under before when while as that who including
  und sowie mit für von vom nach aus bei beim in im zur zum unter vor während wenn als gemeinsam inkl`);
const JOINT = new RegExp(`(?:[,;:]? ${LINKS})+|[,;:] | [(–-]|(?<=[\\u0e00-\\u0e7f]) `, "giu");
/** "Under the direction of the head, the lead …": the deed comes later. */
const OPENS_LATE = new RegExp(`^${LINKS}`, "iu");
const SHORTEST_NAMED = 20;

/** A demand as the question names it: whole, or as far as a phrase of it goes. "" where it says nothing so far. */
export function openingOf(demand: string): string {
  if (demand.length <= LONGEST_NAMED) return demand;
  const ends = OPENS_LATE.test(demand) ? [] : [...demand.matchAll(JOINT)].map(({ index }) => index);
  const end = ends.findLast((at) => at >= SHORTEST_NAMED && at < LONGEST_NAMED);
  return end ? `${demand.slice(0, end)}…` : "";
}

/** Who has told all that the advert asks for may still have more to say of it. */
export function ownChoiceOf(terms: readonly string[], reader: LanguageCode): string {
  const { before, behind } = WORDS[reader].ownChoice;
  if (!terms.length) return behind;
  const named = terms.map((term) => quoted(openingOf(term) || term, reader, LONGEST_NAMED));
  return `${before} ${listed(named, reader)}${reader === "th" ? "" : "."} ${behind}`;
}

/** An example of work that the question names, where we have one. */
export const ownChoiceField = (terms: readonly string[], reader: LanguageCode): AnswerField => {
  const [deed] = terms.flatMap((term) => deedIn(term) ?? []);
  return { example: deed ? WORDS[reader].example[deed] : "", thing: "", becomes: "deed" };
};

/** Of answers that were kept before the question was worded anew. */
const FORMER =
  "What speaks for you and is not in your resume yet? Write it as an employer should read it, or leave it empty.";
const ENDINGS = [FORMER, ...LANGUAGE_CODES.map((language) => WORDS[language].ownChoice.behind)];

/** Whatever it names. Its answer says by itself which demands it meets. */
export const isOwnChoice = (question: string) => ENDINGS.some((ending) => question.endsWith(ending));

/** As it was kept since; "" where nothing was told. */
export const chosenAnswer = ({ improvements, answers }: Pick<Material, "improvements" | "answers">): string => {
  const question = chosenIn(improvements)?.suggestion_text;
  const kept = answers.find(({ key, decision }) => key === question && decision !== "ignored");
  return kept?.answer ?? "";
};

/** Once it is answered it keeps its words, for they are the answer's key. */
export const chosenIn = (items: readonly ImprovementItem[]): ImprovementItem | undefined =>
  items.find(
    ({ category, suggestion_text, selected, answer }) =>
      category === "tailor_question" && selected && answer.trim() !== "" && isOwnChoice(suggestion_text),
  );
