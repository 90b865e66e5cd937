import { LANGUAGE_CODES } from "../../text/language";
import { WORDS } from "./all";

const MARK = "§";
/** Of answers that were kept before the questions were worded anew. */
const FORMER = [
  "The posting wants your letter to say ",
  "Laut Anzeige soll im Anschreiben stehen: ",
  "Why do you want this job? ",
];
const OPENINGS = [
  ...FORMER,
  ...LANGUAGE_CODES.flatMap((language) => {
    const { tale, why, enclosed } = WORDS[language];
    return [tale(MARK).split(MARK)[0] ?? "", why, enclosed.references.question, enclosed.documents.question];
  }),
];

/** Its answer stands in the letter as it was written, and becomes no line of the résumé. */
export const isForLetter = (question: string) => OPENINGS.some((opening) => question.startsWith(opening));
