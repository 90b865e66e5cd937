// What a form or a table calls the dates and the points of its entries.
import { anyOf } from "../../text/plain";
import { wordsFor } from "../patterns/patterns";

export const DATES_LABELS = anyOf(wordsFor("datesLabels"));
export const DATES_LABEL = new RegExp(`^(?:${DATES_LABELS})\\s?:?$`, "i");
/** What announces the points of an entry and says nothing itself. */
export const POINTS_LABEL = new RegExp(`^(?:${anyOf(wordsFor("pointsLabels"))})\\s?:?$`, "i");

/** "Dates", "Main duties": they head the columns of a table. */
export const headsColumn = (text: string) => DATES_LABEL.test(text) || POINTS_LABEL.test(text);
