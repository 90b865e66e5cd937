import { saysNoMore, saysPlainNo, YES } from "../../../core/evidence/denial";
import { asOwnLine, IN_LETTER, typedIn } from "../../../core/evidence/own-line";
import { lineBehind, lineWith, yesWith } from "../../../core/tailoring/line-of-yes";
import { lettersOf } from "../../../core/text/words";

interface Choice {
  /** Null while nobody could say for certain which one is meant. */
  chosen: string | null;
  /** What else was typed. */
  more: string;
}

/** Which of the choices an answer means: first a yes, last a no. */
export function choiceIn(answer: string, choices: readonly string[]): Choice {
  const typed = typedIn(answer);
  const [yes = "", no = ""] = choices;
  const same = choices.find((one) => lettersOf(one) === lettersOf(typed));
  if (same) return { chosen: same, more: "" };
  const line = lineBehind(yes, typed);
  if (line !== undefined) return { chosen: yes, more: line };
  // Of three choices two are a yes.
  if (!typed.trim() || choices.length !== 2) return { chosen: null, more: typed.replace(YES, "") };
  if (saysPlainNo(typed) || saysNoMore(typed)) return { chosen: no, more: typed };
  return { chosen: YES.test(typed) ? yes : null, more: typed.replace(YES, "") };
}

/** An answer that was written before there was a choice, as if it had been chosen; "" where it says neither. */
export function asChosen(answer: string, choices: readonly string[], lineOfYes: string): string {
  const { chosen, more } = choiceIn(answer.trim(), choices);
  if (!chosen || !more) return chosen ?? "";
  return chosen === choices[0] ? yesWith(chosen, lineWith(lineOfYes, more)) : asOwnLine(more, IN_LETTER);
}
