// A wording that the rules did not make is held against the résumé before anybody sees it: its figures and names. Whether
// it means the same, the model has been asked.

import { SENTENCE_GAP, stemsOf } from "../../text/words";
import { within } from "../../wording/rule";
import { languageOf } from "../../wording/tidy";
import { staysWhole } from "../../wording/whole";
import { figuresIn } from "../guard/figures";
import { unsupportedBy } from "../guard/guard";
import { newlyNamed } from "../guard/named/named";
import { shiftsIn } from "../guard/shifts";
import { covers } from "../lines";
import type { Passage } from "./passage";

interface Grounds {
  /** What the wording may draw on beside the field. */
  mayUse: readonly string[];
  /** All else that is true of the person. It is not for this line, but its figures are not invented. */
  alsoTrue: readonly string[];
  mayDropFigures?: boolean;
}

interface Checked {
  /** Null when nothing of it holds. */
  text: string | null;
  /** Figures in it that the résumé states nowhere. */
  removedFigures: number;
}

/** Where a text can end and still be whole: before a further sentence, or before what it is said to have led to. */
const CAN_END = new RegExp(
  `${SENTENCE_GAP.source}|; |,? (?=(?:resulting in|leading to) )|, (?=\\p{Ll}+ing |which |wodurch |sodass )`,
  "gu",
);
const MOST_CUTS = 6;

/** The marked words, without the blank behind them. */
export const markedWords = ({ field, margins }: Passage) => within(field, margins).trimEnd();

/** The field with other words in place of the marked ones. */
export function fieldWith(passage: Passage, words: string): string {
  const { field, margins } = passage;
  return field.slice(0, margins.head) + words + field.slice(margins.head + markedWords(passage).length);
}

/** The proposed words, or their beginning, when that says all that the passage did and nothing new. */
export function checkProposal(proposed: string, passage: Passage, grounds: Grounds): Checked {
  const { field, language } = passage;
  const { mayUse, alsoTrue, mayDropFigures = false } = grounds;
  const original = markedWords(passage);
  const beyond = (text: string, sources: readonly string[]) =>
    unsupportedBy(text, [field, ...sources], { from: language, to: languageOf(text, language) });

  function holds(text: string): boolean {
    const amounts = new Set(figuresIn(text).map(({ amount }) => amount));
    const keepsFigures = mayDropFigures || figuresIn(original).every(({ amount }) => amounts.has(amount));
    const worded = fieldWith(passage, text);
    // What the person has told or asked to leave out may change a line; the model alone may not.
    const mayShift = mayUse.length > 0 || mayDropFigures;
    const isSame = mayShift || !shiftsIn(worded, field).length;
    const namesMore = !mayDropFigures && newlyNamed(text, [field, ...mayUse], language).length > 0;
    return (
      keepsFigures && isSame && !namesMore && staysWhole(field, worded, language) && beyond(text, mayUse).length === 0
    );
  }

  const own = stemsOf(original);
  /** What goes with the end may only be what the passage never said. */
  function keepsFacts(beginning: string): boolean {
    const kept = stemsOf(beginning);
    return [...stemsOf(proposed)].every((stem) => kept.has(stem) || !own.has(stem));
  }
  const stop = original.endsWith(".") ? "." : "";
  const shortened = [...proposed.matchAll(CAN_END)]
    .slice(-MOST_CUTS)
    .reverse()
    .map(({ index }) => proposed.slice(0, index).replace(/\.$/, "") + stop)
    .filter((beginning) => covers(beginning, original) && keepsFacts(beginning));
  const text = [proposed, ...shortened].find(holds) ?? null;
  const invented = text === proposed ? [] : beyond(proposed, [...mayUse, ...alsoTrue]);
  return { text, removedFigures: invented.filter(({ kind }) => kind === "figure").length };
}
