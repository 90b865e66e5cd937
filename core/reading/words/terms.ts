import { anyOf } from "../../text/plain";
import { wordsFor } from "../patterns/patterns";

export const HOURS = "h|hours|hrs|std|(?:wochen)?stunden|ชั่วโมง";
/** "20 hours a week", "37,5 Std./Woche" */
const IN_HOURS = `(?:${HOURS})\\.?(?: ?/ ?\\p{L}+| ?(?:${anyOf(wordsFor("each"))}))?(?!\\p{L})`;
const TERMS = `(?:${anyOf(wordsFor("terms"))})(?!\\p{L})|\\d+(?:[.,]\\d+)? ?(?:%|${IN_HOURS})`;
const PARTS_OF_YEAR =
  "summers?|winters?|evenings?|(?:school )?holidays|sommer|(?:schul|semester)?ferien|weekends?(?: only)?|wochenenden?|am wochenende|\\d+ ?[–-] ?\\d+ ?%";
/** "part time while at school", "Nebenjob neben dem Studium" */
const BESIDE_STUDIES = "(?:while|during|alongside|neben|während) .{3,30}";
const TERMS_ALONE = new RegExp(
  `^(?:(?:${TERMS}|${PARTS_OF_YEAR})(?:,? (?:(?:${anyOf(wordsFor("and"))}) )?|$))+(?:${BESIDE_STUDIES})?$`,
  "iu",
);

const BESIDE = new RegExp(`(?<!\\p{L})${BESIDE_STUDIES}`, "iu");
/** "(while at school)" names no school. */
export const withoutStudies = (said: string): string => said.replace(BESIDE, "");

/** "Part time, 20 hours", "80 %", "Summers and weekends": how much of the time somebody worked. */
export const isTermOfWork = (note: string): boolean => TERMS_ALONE.test(note);

const SINCE = `(?:${anyOf([...wordsFor("since"), ...wordsFor("from")])}) \\d`;
/** "(part-time, 20 hours)", "(ab 2018)" behind a title: how and since when somebody held it. */
const IN_BRACKETS = ` ?\\((?:${TERMS}|${SINCE})[^()]*\\)`;
const NEXT_TITLE = `,? (?:${anyOf(wordsFor("opensNextTitle"))}) [^,.;|·()]{3,50}`;

const BEHIND_TITLE = new RegExp(`^${IN_BRACKETS}(?:${NEXT_TITLE})?`, "iu");
/** "Shop assistant, 25 hours" */
const AT_END = `, (?:${TERMS})(?: \\p{Ll}+| \\d+ ?%?|, (?:${TERMS}))*$`;
const ANYWHERE = new RegExp(`${IN_BRACKETS}|${AT_END}`, "giu");

/** What goes on with a title in another type: "**Foreman** (since 2018), before that Welder". */
export const termsBehindTitle = (text: string): string => BEHIND_TITLE.exec(text)?.[0] ?? "";

export const withoutTerms = (title: string): string => title.replace(ANYWHERE, "");

/** "Work Experience, Ecclesall Road Vets": what pupils write where others have a title. */
export const PLACEMENT = /^(?:work (?:experience|placement|shadowing)|voluntary work|volunteering)$/i;
