// What a note tells, where it is written in whole sentences: the trouble, what its owner did, what came of it.
import { isThai } from "../text/thai";
import { anyWord, sentencesIn } from "../text/words";
import { openingForm } from "../wording/english/verb-phrase";
import { capitalised } from "../wording/rule";
import { statesAmount } from "./amounts";
import { isPresentable } from "./presentable";
import { resultOf } from "./statement-parts";

export interface NoteStory {
  context: string;
  deed: string;
  result: string;
}

const OWN = /(?<!\p{L})(?:I|[Ww]e) (?:(?:just|then|also|simply|first|\p{Ll}+ly) )?(\p{Ll}.*)/gu;
const STATE = new RegExp(
  `^${anyWord(`was were had did could would thought knew heard felt wanted needed used liked loved hated hoped believed lost
    missed failed forgot struggled`)}`,
  "u",
);
const ICH = /(?<!\p{L})(?:habe ich|ich habe|haben wir|wir haben) (?!kein|nie)/iu;

/** "I attend meetings" goes on every day and is no story. */
const tellsDeed = (sentence: string) =>
  ICH.test(sentence) ||
  [...sentence.matchAll(OWN)].some(
    ([, did = ""]) =>
      !STATE.test(did) &&
      (openingForm(capitalised(did)) === "past" || /^(?:\p{Ll}{2,}ed|put|cut|set|split|shut) /u.test(did)),
  );

const SAYS_OUTCOME = new RegExp(
  `\\d|${anyWord("no none nobody nothing half twice keine?r? niemand nichts halb\\p{L}*")}`,
  "iu",
);

/** Undefined where it is not fit to be shown, or no deed surely stands in it. */
export function storyOfNote(note: string): NoteStory | undefined {
  const sentences = isPresentable(note) ? sentencesIn(note) : [];
  if (sentences.some(isThai)) return { context: "", deed: note, result: "" };
  const [first, last] = [sentences.findIndex(tellsDeed), sentences.findLastIndex(tellsDeed)];
  if (first < 0) return undefined;
  const after = sentences.slice(last + 1);
  const isOutcome = after.some((one) => SAYS_OUTCOME.test(one) || statesAmount(one) || resultOf(one));
  const told = (from: number, to?: number) => sentences.slice(from, to).join(" ");
  return {
    context: told(0, first),
    deed: told(first, isOutcome ? last + 1 : undefined),
    result: isOutcome ? told(last + 1) : "",
  };
}
