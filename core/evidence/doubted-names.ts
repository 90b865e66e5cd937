// Whether what stands for a job's title or employer may be no name, half a one or more than one.
import { isNoEmployer } from "../ats/main-job";
import { datesIn } from "../reading/dates";
import { wordsFor } from "../reading/patterns/patterns";
import { isPlace } from "../reading/place";
import type { Entry } from "../reading/reading";
import { isEmployer } from "../reading/words/organisations";
import { withoutTerms } from "../reading/words/terms";
import { anyOf } from "../text/plain";
import { APPRENTICE, isJobTitle, SELF_EMPLOYED, TIME_OFF } from "../trades/titles";

type Names = Pick<Entry, "title" | "organisation" | "notes">;

const AT = "at|with|for|im|bei|beim|in der|bei der|ที่";
/** "Koch im Ristorante Bella Vista" names it in the title. Thai has no space within a title, so a name may follow one. */
const NAMES_EMPLOYER = new RegExp(` (?:${AT}) \\p{Lu}|[\\u0e00-\\u0e7f] [\\u0e00-\\u0e7f]`, "u");
export const hasNoEmployer = (title: string) =>
  [SELF_EMPLOYED, APPRENTICE, NAMES_EMPLOYER].some((sign) => sign.test(title));

export const lacksEmployer = ({ title, organisation }: Names): boolean =>
  organisation
    ? isNoEmployer(organisation) && !SELF_EMPLOYED.test(organisation)
    : !hasNoEmployer(title) && !TIME_OFF.test(title);

const LONGEST_NAME = 80;
export const isTorn = (text: string) => text.split("(").length !== text.split(")").length;
/** "Buyer at", "Duties: night trunking", "Trained five planners." */
const NO_NAME = new RegExp(`^(?:${AT}) | (?:${AT})$|: \\S|:$|\\p{Ll}{3}\\.$`, "u");
const isNoName = (text: string) =>
  isTorn(text) || text.length > LONGEST_NAME || NO_NAME.test(text) || datesIn(text).length > 0;

const LEGAL_FORM = `(?<!\\p{L})(?:${anyOf(wordsFor("legalForms"))})(?!\\p{L})`;
const BEHIND_FIRM = new RegExp(`${LEGAL_FORM}\\.?,? (?!.*${LEGAL_FORM})\\p{L}`, "u");
/** "Okapi Foods GmbH Kassel", "Okapi Foods Newman WA", "Okapi Foods (part time)" */
const isMoreThanFirm = (name: string) =>
  BEHIND_FIRM.test(name) ||
  withoutTerms(name) !== name ||
  (/ \p{Lu}{2,3}$/u.test(name) && isPlace(name.split(" ").slice(-2).join(" ")));

/** "Planting plans" where an employer should stand: a name ends in a word that begins large. */
const isPhrase = (name: string) =>
  /^\p{Lu}.* \p{Ll}{3,}$/u.test(name) && !isEmployer(name) && !SELF_EMPLOYED.test(name);

export const areNamesTorn = ({ title, organisation, notes }: Names): boolean =>
  isNoName(title) ||
  isNoName(organisation) ||
  isMoreThanFirm(organisation) ||
  isPhrase(organisation) ||
  (!isJobTitle(title) && notes.some((note) => isJobTitle(note) && !isEmployer(note)));
