// What somebody has said of their résumé as it was read. It is kept apart from the reading and laid over each new one.
import type { CareerList, CareerPerson } from "../contract/career";
import type { Entry, Reading } from "../reading/reading";
import { lettersOf } from "../text/words";
import type { OwnText } from "./own-texts";
import type { KeptAnswer } from "./topics";

export const CAREER_SECTIONS = ["roles", "education"] as const;
export type CareerSection = (typeof CAREER_SECTIONS)[number];

type Head = Pick<Entry, "title" | "organisation" | "place" | "notes" | "period">;

/** A job or a course of study as its owner wants it printed, or left out. */
export interface SetEntry extends Head {
  section: CareerSection;
  isLeftOut: boolean;
  /** The entries of `Corrections.read` that it stands for. */
  from: string[];
  lines: string[];
  /** Its owner has typed the lines, which are printed as they stand. */
  isTyped?: true;
  /** Lines among them that a newer version of the résumé has brought: nobody has confirmed them yet. */
  unconfirmed?: string[];
}

/** Any other section as its owner wants it printed, or left out. */
export interface SetList extends Pick<CareerList, "heading" | "items" | "isLeftOut"> {
  /** The letters of what was read there: a section that says something else by now is another one. */
  was: string;
}

export interface Corrections {
  /** When they were saved, in ISO 8601. */
  at: string;
  /** What the owner had before them: in a later reading, their entries are found again by the words that stood here. */
  read: Reading;
  person: Partial<CareerPerson>;
  entries: SetEntry[];
  lists?: SetList[];
  /** Single texts, as somebody has set them right on a written page. */
  texts?: OwnText[];
  /** They have said that all of it is right. */
  isSettled: boolean;
}

/** All that somebody has said of what was read: on one page as a whole, and in answers to single questions. */
export interface OwnersWord {
  corrections: Corrections | null;
  answers: readonly KeptAnswer[];
}

export const NOTHING_SAID: OwnersWord = { corrections: null, answers: [] };

/**
 * True for what the owner has not seen yet: only that may hold against their word. A head that was put together from several
 * places of the text stands in no line of it, and they saw it all the same.
 */
export function newsSince({ lines, roles, education }: Reading): (text: string) => boolean {
  const heads = [...roles, ...education].flatMap(({ title, organisation, place, period }) => [
    title,
    organisation,
    place,
    period?.written ?? "",
  ]);
  const known = lettersOf([...lines, ...heads].join("\n"));
  return (text) => !known.includes(lettersOf(text));
}
