// An answer that wins no points is told why.

import { saysNo, saysNothing } from "../../evidence/denial";
import { monthsInAnswer } from "../../evidence/head-answers";
import { deedsInAnswer, educationInAnswer, rolesInAnswer, skillsInAnswer } from "../../evidence/list-answers";
import { typedIn } from "../../evidence/own-line";
import { quoted } from "../../evidence/quoting";
import { hasBlank, type KeptAnswer } from "../../evidence/topics";
import { emailIn, phoneIn } from "../../text/contact";
import { isQuantified } from "../../text/deeds";
import type { LanguageCode } from "../../text/language";
import { type Lack, WORDS } from "./words/words";

/**
 * Finds what is lacking in saved answers that could not be put to use. unusedAnswers drops denials
 * and empty replies, takes the last eight of the rest, and has lackOf name what each one lacks. An
 * answer without a lack is left out after that cut, so fewer than eight may be told.
 */
const MOST_TOLD = 8;

/** `open`: the checks that the résumé does not pass. */
function lackOf({ answer, topic }: KeptAnswer, open: readonly string[]): Lack | false {
  // Goes first, so an answer with a blank is told so whatever its topic, and even if no check is
  // open.
  if (hasBlank(answer)) return "blank";
  switch (topic?.kind) {
    case undefined:
    case "other":
      return "place";
    case "contact":
      if (topic.field === "name") return false;
      // A lack is named only while the check is open and nothing can be read from the answer; it
      // then bears the field's own name.
      return open.includes(topic.field) && !(topic.field === "email" ? emailIn : phoneIn)(answer) && topic.field;
    case "months":
      return open.includes("dates") && !monthsInAnswer(topic.entry.period, answer) && "months";
    case "line":
      return open.includes("results") && !isQuantified(answer) && "figure";
    case "skills":
      return open.includes("skills") && !skillsInAnswer(answer).length && "skills";
    case "deeds":
      // This case does not look at the open checks, unlike those for skills or education.
      return !deedsInAnswer(answer).length && "place";
    case "education":
      return open.includes("sections") && !educationInAnswer(answer).length && "entry";
    case "roles":
      return open.includes("sections") && !rolesInAnswer(answer).length && "entry";
    default:
      return false;
  }
}

export function unusedAnswers(answers: readonly KeptAnswer[], open: readonly string[], reader: LanguageCode): string[] {
  return answers
    .filter(({ answer }) => !saysNothing(answer) && !saysNo(answer))
    .slice(-MOST_TOLD)
    .flatMap((given) => {
      const lack = lackOf(given, open);
      return lack ? WORDS[reader].unused[lack](quoted(typedIn(given.answer), reader)) : [];
    });
}
