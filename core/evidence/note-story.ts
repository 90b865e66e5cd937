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

/** "When I came" tells no deed. */
const NOT_BEHIND =
  "(?<!(?<!\\p{L})(?:[Ww]hen|[Bb]efore|[Aa]s|[Ii]f|that|until|[Ww]hile|[Aa]ls|[Bb]evor|[Ww]enn|dass|bis) )(?<!\\p{L})";
const OWN = new RegExp(`${NOT_BEHIND}(?:I|[Ww]e) (?:(?:just|then|also|simply|first|\\p{Ll}+ly) )?(\\p{Ll}.*)`, "gu");
const STATE = new RegExp(
  `^${anyWord(`was were had did could would thought knew heard felt wanted needed used liked loved hated hoped believed lost
    missed failed forgot struggled`)}`,
  "u",
);
const ICH = /(?<!\p{L})(?:habe ich|ich habe|haben wir|wir haben) (?!kein|nie)/iu;
/** "Wir haben 31 Stürze gehabt", "Da war ich neu" */
const GERMAN_STATE = new RegExp(
  `${anyWord("gehabt gewesen gewusst gedacht gewollt gebraucht verloren")}[.,]|${anyWord(`(?:ich|wir)_(?:bin|sind|war|hatte|wusste|dachte|konnte|wollte|musste)n?
    (?:bin|sind|war|hatte|wusste|dachte|konnte|wollte|musste)n?_(?:ich|wir)`)}`,
  "iu",
);

/** "I attend meetings" goes on every day and is no story. */
const tellsDeed = (sentence: string) =>
  (ICH.test(sentence) && !GERMAN_STATE.test(sentence)) ||
  [...sentence.matchAll(OWN)].some(
    ([, did = ""]) =>
      !STATE.test(did) &&
      (openingForm(capitalised(did)) === "past" || /^(?:\p{Ll}{2,}ed|put|cut|set|split|shut) /u.test(did)),
  );

const ICH_OR_WIR = new RegExp(`${NOT_BEHIND}(?:ich|wir)(?!\\p{L})`, "iu");
const GOES_ON = /^(?:\p{Ll}+n['’]t|have|am|are|do|can|will|must|should|now|still|never|only)(?!\p{L})/u;

/** "I sat with each of them": no table has every verb. Whatever may be a deed is neither the trouble nor what came of it. */
const mayTellDeed = (sentence: string) =>
  tellsDeed(sentence) ||
  (ICH_OR_WIR.test(sentence) && !GERMAN_STATE.test(sentence)) ||
  [...sentence.matchAll(OWN)].some(
    ([, did = ""]) => !STATE.test(did) && !GOES_ON.test(did) && openingForm(capitalised(did)) !== "base",
  );

const SAYS_OUTCOME = new RegExp(
  `\\d|${anyWord("no none nobody nothing half twice keine?r? niemand nichts halb\\p{L}*")}`,
  "iu",
);

/** "One of those clients": the note before has told which. */
const REFERS_BACK = /^(?:\p{Lu}\p{Ll}+ of )?(?:[Tt]hose|[Tt]hese|[Tt]hem) /u;
/** "That is the part of the job that nobody sees" */
const IS_REMARK = /^(?:(?:That|This) is|Das ist) /;

/** Undefined where it is not fit to be shown, or no deed surely stands in it. */
export function storyOfNote(note: string): NoteStory | undefined {
  const sentences = isPresentable(note) ? sentencesIn(note) : [];
  if (sentences.some(isThai)) return { context: "", deed: note, result: "" };
  if (!sentences.some(tellsDeed) || REFERS_BACK.test(note)) return undefined;
  const [first, last] = [sentences.findIndex(mayTellDeed), sentences.findLastIndex(mayTellDeed)];
  const after = sentences.slice(last + 1);
  const isOutcome = after.some(
    (one) => !IS_REMARK.test(one) && (SAYS_OUTCOME.test(one) || statesAmount(one) || resultOf(one)),
  );
  const told = (from: number, to?: number) => sentences.slice(from, to).join(" ");
  return {
    context: told(0, first),
    deed: told(first, isOutcome ? last + 1 : undefined),
    result: isOutcome ? told(last + 1) : "",
  };
}
