// What a form or a table calls the dates and the points of its entries.
import { anyOf } from "../../text/plain";
import { wordsFor } from "../patterns/patterns";

export const DATES_LABELS = anyOf(wordsFor("datesLabels"));
export const DATES_LABEL = new RegExp(`^(?:${DATES_LABELS})\\s?:?$`, "i");
/** What announces the points of an entry and says nothing itself. */
export const POINTS_LABEL = new RegExp(`^(?:${anyOf(wordsFor("pointsLabels"))})\\s?:?$`, "i");

/** Thai sets no space behind a colon. */
const LABELLED =
  /^(?:([^:]{2,30}?)\s?:|([^:?]{2,40}\?):?)(?:(?:\s+|(?=[\u0e00-\u0e7f])|(?<=[\u0e00-\u0e7f]\s?:))(\S.*))?$/su;

/** "Job: Driver" and "What was your job? Driver" */
export function labelledIn(text: string): { label: string; value: string } {
  const [, name = "", question = name, value = ""] = LABELLED.exec(text) ?? [];
  return { label: question, value };
}

/** "Dates", "Main duties": they head the columns of a table. */
export const headsColumn = (text: string) => DATES_LABEL.test(text) || POINTS_LABEL.test(text);
