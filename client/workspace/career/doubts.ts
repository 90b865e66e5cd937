// What we are not sure of, in a few words.
import type { CareerEntry, CareerHead, CareerPerson, Doubt } from "../../../core/contract/career";
import { dotted } from "../../common/texts";
import type { Section } from "./edits";

/**
 * The type asks for a sentence for each doubt in both sections, so a new kind of doubt does not
 * compile until it is worded here.
 */
const DOUBTS: Readonly<Record<Section, Record<Doubt, string>>> = {
  roles: {
    title: "No job title found",
    organisation: "No employer found",
    period: "No dates found",
    section: "Was this a job?",
    lines: "Points cut in the wrong place?",
    torn: "Names cut in the wrong place?",
    several: "More than one job?",
  },
  education: {
    title: "No degree found",
    organisation: "No school found",
    period: "No dates found",
    section: "Is this a course of study?",
    lines: "Points cut in the wrong place?",
    torn: "Names cut in the wrong place?",
    several: "More than one course of study?",
  },
};

/**
 * One sentence for each doubt in the order given, then the question about the other reading, if
 * there is one. An entry without either gives an empty list.
 */
export const doubtsAbout = (section: Section, { doubts, asked }: CareerEntry) => [
  ...doubts.map((doubt) => DOUBTS[section][doubt]),
  ...(asked ? [`Is it “${nameOf(asked)}”?`] : []),
];

/**
 * Leaves out the place. The question above and the button that takes the reading over both use it,
 * so they show the same name.
 */
export const nameOf = ({ title, organisation, dates }: CareerHead) => dotted(title, organisation, dates);

/** A headline is no must. */
const MISSED: readonly [keyof CareerPerson, string][] = [
  ["name", "No name found"],
  ["place", "No town found"],
  ["email", "No e-mail found"],
  ["phone", "No phone number found"],
];

/**
 * An empty string counts as missing, just like an absent field. The sentences keep the order of
 * `MISSED`.
 */
export const missingIn = (person: CareerPerson) =>
  MISSED.filter(([field]) => !person[field]).map(([, sentence]) => sentence);
