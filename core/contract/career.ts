// A career as its owner sees it and can set it right: what was read, with their corrections laid over it.

/**
 * What to ask somebody about an entry before relying on it. "section": no heading says that this is work. "lines": a point may be two, half a one, or a part of the head.
 * "torn": a name of the head was cut in two, or is none. "several": its head tells of more times than one.
 */
export type Doubt = "title" | "organisation" | "period" | "section" | "lines" | "torn" | "several";

export type CareerHead = Pick<CareerEntry, "title" | "organisation" | "dates">;

/** A job or a course of study. */
export interface CareerEntry {
  /**
   * The entries of the reading that it stands for: one as a rule, several once they were joined. The parts of an entry
   * that was split name the same one.
   */
  from: string[];
  /** The job's title, the degree. */
  title: string;
  /** The employer, the school. */
  organisation: string;
  place: string;
  /** As documents print it; comes back in any form that people write: "03/2019 to now". */
  dates: string;
  /** What we are not sure of; nothing once its owner has corrected or confirmed it. */
  doubts: Doubt[];
  /** What stands under it, to know it again by and to divide when it is split. */
  lines: string[];
  /** Another reading of a head in doubt, to ask its owner about: nothing uses it before they take it. */
  asked?: CareerHead;
  /** Its head as documents print it, in its owner's own order. */
  printed?: Record<"title" | "below" | "dates", string>;
  /** What its form begins with: together all that documents print of it. */
  form?: CareerForm;
  /** It was saved in its form: documents print what stands here, and nothing else. */
  isTyped?: boolean;
}

export type CareerForm = Pick<CareerEntry, "title" | "organisation" | "place" | "dates" | "lines">;

export interface CareerEntries {
  roles: CareerEntry[];
  education: CareerEntry[];
}

/** Any other section: skills, languages, hobbies, and whatever else people head themselves. */
export interface CareerList {
  /** Names the section of the reading. */
  from: string;
  heading: string;
  /** As documents print them. "• " marks what stands under the item above it. */
  items: string[];
  /** Not printed anywhere, and kept so that it can be taken back. */
  isLeftOut: boolean;
}

/** How a document introduces its person. What the résumé does not say is "". */
export interface CareerPerson {
  name: string;
  headline: string;
  place: string;
  email: string;
  phone: string;
  /** As documents print it. Pages from before it could be set right send none. */
  address?: string;
}

export interface Career extends CareerEntries {
  person: CareerPerson;
  /** Pages from before these could be set right send none. */
  lists?: CareerList[];
  /** Not printed anywhere, and kept so that it can be taken back. */
  leftOut: CareerEntries;
  /** The owner has said that all of it is right. */
  isSettled: boolean;
  /** Names the text that this was read from: a save for another one is refused. "" before there is any. */
  of: string;
}
