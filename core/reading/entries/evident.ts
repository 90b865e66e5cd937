// Whether it is plain which name in a head is the title and which the employer or the school.
import { startsWithAction } from "../../text/deeds";
import { anyOf } from "../../text/plain";
import { isThai } from "../../text/thai";
import { CIVIL_SERVICE, isJobTitle, TIME_OFF } from "../../trades/titles";
import { wordsFor } from "../patterns/patterns";
import { beginsDeed, DEED_AS_NOUN } from "../words/deeds";
import { isEmployer } from "../words/organisations";
import { OPENS_WITH_ORGANISATION } from "./pieces";

/** From 1, surely a title, to -1, surely an organisation. */
export type Leaning = (text: string) => number;

export interface NamesRead {
  title: string;
  organisation: string;
  /** The text itself calls one of them so: "Position: …". */
  isLabelled: boolean;
  /** Only a comma parts the title from what stands before it: "Offsider to Ann Lee, dentist". */
  isBehindComma: boolean;
  /** The other entries have a title and an employer in these places, or a title that ends alike. */
  isAsElsewhere: boolean;
  /** What else the head names. */
  others: readonly string[];
}

/** "Institute of", "Clinique des": a name that was cut. */
export const ENDS_NO_NAME = new RegExp(`\\s(?:${anyOf(wordsFor("endsNoName"))})$`, "i");
const THAI_SENTENCE = /^[\u0e00-\u0e7f].{35}/;
/** "various sheds"; "okapi.ch" is a name. */
const beginsSmall = (text: string) => /^\p{Ll}+(?: |$)/u.test(text);

export const readsAsName = (text: string) =>
  text.split("(").length === text.split(")").length &&
  !ENDS_NO_NAME.test(text) &&
  !(THAI_SENTENCE.test(text) && !OPENS_WITH_ORGANISATION.test(text)) &&
  ![beginsDeed, startsWithAction].some((tells) => tells(text)) &&
  !DEED_AS_NOUN.test(text);

/** One of them is known and the other fits beside it, or both stand as they do in the other entries. */
export function areNamesEvident(names: NamesRead, leaning: Leaning): boolean {
  const { title, organisation, isLabelled, isBehindComma, isAsElsewhere, others } = names;
  const [isTitleKnown, isEmployerKnown] = [leaning(title) > 0, isEmployer(organisation) || leaning(organisation) < 0];
  const isBetterLeft = !isEmployerKnown && others.some((name) => isEmployer(name) && !isJobTitle(name));
  // Thai names may be as long as sentences; then the other entries tell.
  const isNamed = readsAsName(organisation) || (isEmployerKnown && isAsElsewhere && isThai(organisation));
  if (isBetterLeft || !isNamed || !(isTitleKnown || readsAsName(title))) return false;
  // "Parental leave, then looking for work": nobody employed them, unless the words name a firm.
  if (TIME_OFF.test(title) && !CIVIL_SERVICE.test(title) && (!isEmployerKnown || beginsSmall(organisation)))
    return false;
  const isWork = !isEmployerKnown && leaning(organisation) >= 0.5;
  if (isWork && !isTitleKnown) return false;
  // "Lee Valley Coaches" has the words of a job, but none that say more of one than "Bus Driver".
  const isLessOfWork = !isWork || leaning(organisation) <= leaning(title);
  const fits = isLessOfWork && (!beginsSmall(organisation) || beginsSmall(title));
  if (isEmployerKnown || isLabelled) return true;
  return isBehindComma ? isTitleKnown && isAsElsewhere : isAsElsewhere || (isTitleKnown && fits);
}
