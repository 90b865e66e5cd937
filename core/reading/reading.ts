// What a résumé says, as `readResume` gives it. Texts are the person's own words; one that is not given is "".
import type { Doubt } from "../contract/career";
import type { DateValue } from "../text/dates";

/** Something read, with the places in `Reading.lines` where it stands. Several things may share a line. */
interface Sourced {
  from: number[];
}

/** One statement: a bullet or a paragraph, whole and without its mark. */
export interface Passage extends Sourced {
  text: string;
}

/** A single date is its own start and end; a range that was left open reaches to the present. */
export interface Period {
  written: string;
  start: DateValue;
  end: DateValue;
}

/** A head in its owner's own lines, which a document prints where reading them took one apart. */
export interface SetHead {
  parts: Passage[];
  /** Its dates stand in none of the parts. */
  isDatedApart: boolean;
}

/** The head of a job in its owner's own words, which a document prints: what a name is matters only to who looks for it. */
export interface WrittenHead {
  title: string;
  /** The employer, the place and whatever else its owner said there. */
  below: string;
  dates: string;
}

/** A role, a course of study, a project. `from` names the lines of its head. */
export interface Entry extends Sourced {
  /** The job's title, the degree, the project's name. */
  title: string;
  /** The employer, the school. */
  organisation: string;
  place: string;
  period: Period | null;
  /** What else its head says: a department, "part-time", a street; and its labels, such as "Highlights". */
  notes: string[];
  /** "Patrick Street, Leeds": its owner named the place behind the notes. */
  isPlaceLast?: boolean;
  lines: Passage[];
  /** So many of the first lines have no bullet on the page. */
  unmarked?: number;
  /** Never of a job. */
  asSet?: SetHead;
  /** Only of a job. */
  written?: WrittenHead;
  /** What to ask the person before relying on it; empty when nothing is in doubt. */
  doubts: Doubt[];
  /** Once its owner has set its head right, or said that it is: how it was read. */
  readAs?: Pick<Entry, "title" | "organisation" | "period">;
  /** Its owner has typed its lines: those without a place in the text. */
  isTyped?: true;
}

export interface Detail extends Passage {
  /** "other" is what has a label and no kind of its own: date of birth, nationality. */
  kind: "email" | "phone" | "link" | "address" | "other";
  label: string;
}

export interface Person {
  name: Passage | null;
  headline: Passage | null;
  /** The town, with its state or country where given. */
  place: Passage | null;
  details: Detail[];
}

export interface Skill extends Passage {
  /** The label or sub-heading that it is listed under. */
  group: string;
  level: string;
}

export interface Language extends Passage {
  /** In English, whatever `text` calls it. */
  name: string;
  level: string;
}

export type SectionKind =
  | "contact"
  | "summary"
  | "experience"
  | "education"
  | "skills"
  | "languages"
  | "certificates"
  | "projects"
  | "volunteering"
  | "awards"
  | "publications"
  | "interests"
  | "references"
  | "other";

export interface Heading extends Passage {
  kind: SectionKind;
}

/** A section that has no field of its own, or the sentences of one that is otherwise a list. */
export interface FurtherSection {
  heading: Heading;
  /** What stands before its first entry: all of it, where it has none. */
  lines: Passage[];
  entries: Entry[];
  /** In its owner's typed words, which nobody has to confirm. */
  isTyped?: true;
}

/** A section where and as its owner set it. */
export interface SetSection {
  heading: Heading;
  /** It stands in a column beside the career, so its place says nothing of its weight. */
  isAside: boolean;
  /** Where it only lists things, each of them whole: a line, or what stands between two bullets. */
  items: Passage[];
  /** Its owner has typed it: it is printed as it stands. "• " marks what stands under the item above it. */
  isTyped?: true;
}

export interface Reading {
  /** The lines of the text in reading order. Each is named by the `from` of at least one thing below. */
  lines: string[];
  person: Person;
  summary: Passage[];
  roles: Entry[];
  /** Jobs that their owner wants printed nowhere. */
  leftOut?: Entry[];
  education: Entry[];
  skills: Skill[];
  languages: Language[];
  certificates: Passage[];
  sections: FurtherSection[];
  /** Those that their owner has typed anew or wants printed nowhere, as they were read. */
  replaced?: FurtherSection[];
  /** All headings in their order, sub-headings too. */
  headings: Heading[];
  /** The sections in their order. Readings of earlier versions have none. */
  layout?: SetSection[];
  /** What could not be placed with confidence. */
  unplaced: Passage[];
  /** Page numbers, running heads, the document's title, rules, the signature; what the introduction says twice. */
  furniture: Passage[];
}
