// All that a document may say. What is not here, because it was removed or never confirmed, cannot be written.

import type { WaitingAnswer } from "../contract/answer-line";
import type { CardFields, CardSource, CareerTarget, ClarificationAnswer } from "../contract/workspace";
import type { Detail, Period, SectionKind, SetHead, WrittenHead } from "../reading/reading";
import type { LanguageCode } from "../text/language";
import type { ChangeKind } from "../wording/rule";
import type { EntryMark } from "./entries";

/** A confirmed card, or a line of a résumé that counts as the person's word. */
export interface Statement extends CardFields {
  /** Null for a line that has no card. */
  cardId: string | null;
  source: CardSource;
  /** The words in the material; `claim` differs from them once the person has edited it. */
  excerpt: string;
  isPublic: boolean;
  /** The languages of the documents that may use it. */
  languages: LanguageCode[];
  /** What the person answered when they were asked about this line. */
  answers: ClarificationAnswer[];
  /** Typed as it shall stand. */
  isTyped?: true;
  /** A note that nobody has put into words since: true, but no line of a résumé. */
  isJotted?: true;
  /** What its owner jotted down, where this is what they have told of it since. */
  noted?: string;
  /** Such a note has words that no dictionary knows. */
  isMisspelt?: true;
  /** The job that such a note belongs to. */
  of?: EntryMark;
  /** The person's former lines, which this one of theirs tells more fully. */
  insteadOf?: string[];
}

/** A role, a course of study, a project. */
export interface FactEntry {
  title: string;
  organisation: string;
  place: string;
  period: Period | null;
  /** What else its head says: a department, "part-time". */
  notes: string[];
  /** Its owner named the place behind the notes. */
  isPlaceLast?: boolean;
  /** Its head in its owner's own lines. */
  asSet?: SetHead;
  /** The head of a job as its owner wrote it. */
  written?: WrittenHead;
  /** Its first lines, where these had no bullet. */
  unmarkedLines?: string[];
  /** Its head before its owner set it right, which an earlier answer may name. */
  readAs?: Pick<FactEntry, "title" | "organisation" | "period">;
  /** Its place in the résumé, by which an answer about it finds it. One that is not from there has none. */
  mark?: EntryMark;
  statements: Statement[];
}

export interface FactSection {
  kind: SectionKind;
  /** As the person wrote it. */
  heading: string;
  lines: string[];
  entries: FactEntry[];
  /** All of it stands in `layout` too. */
  isListed?: boolean;
}

/** A section as its owner set it. */
export interface FactLayout {
  kind: SectionKind;
  heading: string;
  /** In a column beside the career. */
  isAside: boolean;
  /** Where it only lists things. A claim may stand in a document only while the person's word stands behind it. */
  items: { text: string; isClaim: boolean }[];
  /** To be printed as it was typed. */
  isTyped?: true;
}

/** A text as its owner typed it, before its slips were set right. */
export interface Mended {
  typed: string;
  changes: ChangeKind[];
}

export interface Facts {
  /** The language of the person's own sentences. */
  language: LanguageCode;
  person: { name: string; headline: string; place: string; details: Pick<Detail, "kind" | "label" | "text">[] };
  /** In the order of the material. */
  roles: FactEntry[];
  education: FactEntry[];
  skills: { name: string; group: string; level: string }[];
  /** `name` is English, `text` the person's word for it. */
  languages: { name: string; text: string; level: string }[];
  certificates: string[];
  /** Projects, volunteering, awards and whatever else the résumé has. */
  sections: FactSection[];
  /** In the person's own order. */
  layout: FactLayout[];
  /** The confirmed sentences of the person's own summary. */
  summary: Statement[];
  /** Told that anybody could write some of it, they want it as it is. */
  keepsPraise?: true;
  /** Confirmed, but of no entry: added by hand, or from the notes. */
  further: Statement[];
  /** Every answer that was given, also those that stand with their statement or have filled a gap in an entry. */
  answers: ClarificationAnswer[];
  /** What is still said as people talk, or belongs to nobody knows which job. It stands in no document. */
  waiting: WaitingAnswer[];
  target: CareerTarget;
  /** What the postings for the target role ask for, the most wanted first. No facts: they only set an order. */
  targetTerms: string[];
  /** The cards that the person's positioning leads with, the best first. They too only set an order. */
  leading: string[];
  /** Which of these texts were set right, by how they read now. */
  mended?: ReadonlyMap<string, Mended>;
}

export const entriesOf = (facts: Facts): FactEntry[] => [
  ...facts.roles,
  ...facts.education,
  ...facts.sections.flatMap(({ entries }) => entries),
];

export const statementsOf = (facts: Facts): Statement[] => [
  ...entriesOf(facts).flatMap(({ statements }) => statements),
  ...facts.summary,
  ...facts.further,
];
