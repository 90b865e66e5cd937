// What a text still shows of the layout that it was copied from.
import { DOCUMENT_TITLE } from "../reading/lines/furniture";
import { knownHeading } from "../reading/sections/heading-words";

/** A gap or a bar between the things on one line. */
export const BETWEEN_CELLS = /\t| {3,}| \| /;

const OF_A_FORM = new RegExp(
  `^(?:${DOCUMENT_TITLE.source}|curriculum|vitae|name|e-?mail|phone|telefon|location|country code|links?|linkedin|github|xing|profiles):?$`,
  "iu",
);

/** "Personal Details", "Curriculum Vitae", "Email": words of the old layout, which say nothing of the person. */
export const isBareLabel = (text: string) => OF_A_FORM.test(text) || knownHeading(text) === "contact";
