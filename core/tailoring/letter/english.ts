/*
 * Supplies the English wording of a letter, from address, date, subject and greeting down to the
 * farewell. The members share no state: each builds its text from its arguments, and parts that
 * are empty drop out along with the words around them. The patterns above the voice settle
 * articles, prepositions and the order of the date.
 */
import { isEmployer } from "../../reading/words/organisations";
import { dateIn } from "../../text/local-dates";
import { atEmployer } from "../../writing/employers";
import { words } from "../../writing/sentences";
import { inFull, type LetterVoice } from "./voice";

/** "… or be willing to complete it" */
const WILL_DO = /(?:willing(?:ness)?|ready|prepared) (to .*?)(?<!\p{L})(?:it|one|this|that|them)(?!\p{L})([^(]*)/iu;
/** A résumé and an advert leave out its article. */
const PAPER_AS_NAME = /^(?!(?:an?|the|your) ).*(?:certificat(?:e|ion)|licen[cs]e|course|card|ticket|qualification)$/i;

/** "Ida and Tom Holt": a farm or a family is no place to work "at". */
const COUPLE = /^\p{Lu}\p{Ll}+ and \p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+){1,2}$/u;

/** "December 28, 2026" */
const MONTH_FIRST = /^(?:United States|USA|Canada|Philippines)$/;

export const ENGLISH: LetterVoice = {
  // The town is printed only with a street. A reference without a space, such as "4711", becomes
  // "(ref. 4711)"; one with a space, such as "Job 4711", is taken to bring its own label.
  head: ({ title, house, office, contact, reference, country, street, town }, today) => [
    [...office.split(", "), house, ...(street ? [street, town] : [])].filter(Boolean).join("\n"),
    MONTH_FIRST.test(country) ? today.toLocaleDateString("en-US", inFull) : dateIn("en", today, inFull),
    words(
      "Application",
      title && `for the position of ${title}`,
      reference && `(${/ /.test(reference) ? "" : "ref. "}${reference})`,
    ),
    `Dear ${contact || "Hiring Team"},`,
  ],

  applies: ({ title, company, isBare }) =>
    words(
      `I am applying for the ${title ? "above" : "advertised"} position`,
      company &&
        (COUPLE.test(company) && !isEmployer(company)
          ? `with ${company}`
          : atEmployer(company, "en").replace(isBare ? /^at the / : "", isBare ? "at " : "") || `at ${company}`),
    ),

  brings: "What I bring to the role:",
  isWilling(thing, clause) {
    // "willing to obtain one within six months" gives "to obtain " and " within six months", and
    // the paper takes the place of "one". A clause that does not match falls back to "to get ".
    const [, will = "to get ", behind = ""] = WILL_DO.exec(clause) ?? [];
    return `I am willing ${will}${PAPER_AS_NAME.test(thing) ? "the " : ""}${thing}${behind.trimEnd()}.`;
  },
  answers: (asked, word) => `As to your question “${asked}”: ${word}`,
  closes: (asksFor) => `My ${asksFor} is enclosed. I would be glad to discuss the role with you in an interview.`,
  farewell: () => "Kind regards,",
};
