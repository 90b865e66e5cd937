// Signs that the names of a head may be read wrong. Whoever wrote them is asked then.
import { startsWithAction } from "../../text/deeds";
import { anyOf } from "../../text/plain";
import { isJobTitle, titleEvidence } from "../../trades/titles";
import { wordsFor } from "../patterns/patterns";
import { beginsDeed, DEED_AS_NOUN } from "../words/deeds";
import { isDegree, isEmployer } from "../words/organisations";

export interface NamesRead {
  title: string;
  organisation: string;
  /** What speaks for the title as one, and for the organisation; more is a title, less an organisation. */
  points: { title: number; organisation: number };
  /** The same by what stands in their places in the other entries alone; 0 where these say nothing. */
  elsewhere: { title: number; organisation: number };
  /** Most titles of the section have a comma: "Baker, Old Mill". */
  areTitlesDouble: boolean;
  /** In "Lead, Goods In, Okapi" the last one was taken for a town that no list knows. */
  isTownGuessed: boolean;
  /** What else the head names. */
  others: readonly string[];
  /** Right above or below the title stands another name in its type, which nothing explains. */
  isTitleCut: boolean;
}

const namesWork = (text: string) => isJobTitle(text) && !isDegree(text);

/** "Abitur | Gymnasium Borna" leaves no question, wherever the other entries have their schools. */
const areBothKnown = ({ title, organisation }: NamesRead) =>
  (isJobTitle(title) || isDegree(title)) &&
  isEmployer(organisation) &&
  !isJobTitle(organisation) &&
  !isDegree(organisation);

/** "Institute of", "Clinique des": a name that was cut. */
const CUT = new RegExp(`\\s(?:${anyOf(wordsFor("endsNoName"))})$`, "i");
const THAI_SENTENCE = /^[\u0e00-\u0e7f]{35}/;
const isUnlikely = (text: string) =>
  CUT.test(text) ||
  (THAI_SENTENCE.test(text) && !isEmployer(text)) ||
  /^\p{Ll}+(?: |$)/u.test(text) ||
  beginsDeed(text) ||
  startsWithAction(text) ||
  DEED_AS_NOUN.test(text);

const SIGNS: Record<string, (names: NamesRead) => boolean> = {
  "only their order tells title from organisation": ({ points }) => points.title <= points.organisation,
  "the other entries have them the other way round": (names) =>
    names.elsewhere.title < names.elsewhere.organisation - 0.3 && !areBothKnown(names),
  "the organisation has the words of a job": ({ title, organisation, elsewhere }) =>
    namesWork(organisation) &&
    !isEmployer(organisation) &&
    // "Driver | Lee Valley Coaches", where the other entries have them in this order too
    !(namesWork(title) && !isEmployer(title) && elsewhere.title > 0.5 && elsewhere.organisation < 0.1),
  "a name before the title was taken for a part of it": ({ title }) => {
    const [first = "", ...later] = title.split(", ");
    return titleEvidence(first) === 0 && later.some(isJobTitle);
  },
  "the title may hold both, and the organisation be a remark": ({ organisation, areTitlesDouble }) =>
    areTitlesDouble && !isEmployer(organisation),
  "what was left over has the better words": ({ title, organisation, others }) =>
    (!isEmployer(organisation) && others.some((name) => isEmployer(name) && !isJobTitle(name))) ||
    (!isJobTitle(title) && !isDegree(title) && others.some((name) => isJobTitle(name) || isDegree(name))),
  "the title may go on in another line": ({ isTitleCut }) => isTitleCut,
  "the unknown town may be the organisation": ({ organisation, isTownGuessed }) =>
    isTownGuessed && !isEmployer(organisation),
  "one of them reads like a sentence, or was cut": ({ title, organisation }) =>
    isUnlikely(organisation) || (isUnlikely(title) && !isJobTitle(title) && !isDegree(title)),
};

export const areNamesUnsure = (names: NamesRead): boolean => Object.values(SIGNS).some((holds) => holds(names));
