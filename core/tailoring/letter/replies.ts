// The papers that somebody named when they were asked for what the advert demands.
import type { ResumeContent } from "../../contract/deliverable";
import { heldBy } from "../../evidence/held";
import { purposeOf } from "../../evidence/line-purpose";
import { agreesOnly, thingAsked } from "../../evidence/proof";
import { namesPaper } from "../../evidence/told-already";
import { isNo, tellsOfLack, YES } from "../../evidence/topics";
import type { LanguageCode } from "../../text/language";
import { capitalised } from "../../wording/rule";
import { withoutStop } from "../../writing/sentences";
import { isForLetter, isQuestionFor, topicOf } from "../skills";

interface Asked {
  terms: readonly string[];
  /** Of the résumé. */
  language: LanguageCode;
  /** The papers of the résumé, each with all that stands there on it. */
  listed: readonly string[];
}

/** Each as the résumé has it, where that says as much, else as it was typed. */
export function papersTold(
  answers: ResumeContent["answers"],
  { terms, language, listed }: Asked,
): { text: string; term: string }[] {
  const told = answers.flatMap(({ question, answer }) => {
    const term = terms.find((one) => isQuestionFor(question, one));
    if (!term || isForLetter(term) || isNo(answer) || tellsOfLack(answer)) return [];
    const topic = topicOf(term, language);
    if (purposeOf(topic) !== "paper") return [];
    const typed = agreesOnly(answer, "paper") ? "" : capitalised(answer.trim().replace(YES, ""));
    const paper = heldBy(answer, thingAsked(topic), "paper") ?? typed;
    return paper ? { term, text: withoutStop(listed.find((line) => namesPaper(line, paper)) ?? paper) } : [];
  });
  return told.filter(({ text }, at) => told.findIndex((one) => one.text === text) === at);
}
