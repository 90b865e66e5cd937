// Projects, unpaid work, and whatever else people give a heading of its own.

import { isJobTitle } from "../../trades/titles";
import { datesIn, lasts } from "../dates";
import { entriesIn } from "../entries/entries";
import { OF_WORK } from "../entries/names";
import { SAME_EDGE } from "../lines/full-lines";
import { type Line, leftOf, lookOf, passageOf, sizeOf, wordsOf } from "../lines/line";
import { isLabel, personalIn } from "../person/details";
import type { Entry, SectionKind } from "../reading";
import { areStudies } from "../studies";
import { headingWithoutCapitals } from "../words/capitals";
import { readAsides } from "./asides";
import { groupsIn } from "./groups";
import { groupsOfPoints } from "./groups-of-points";
import { headsSideWork } from "./heading-words";
import { tagsInRows } from "./layout";
import { areOfPerson, detailsIn, isOfPerson } from "./of-person";
import { keep, type Part } from "./part";
import { areReferees } from "./references";
import { rowOf } from "./rows-told";

/** What may turn out to be a section of another kind. */
export function readOther(part: Part): void {
  const { reading, heading, lines, readAs } = part;
  // "Persönlich": a birthday, "ledig", a driving licence. What a form would ask stays together.
  if (areOfPerson(lines)) {
    reading.person.details.push(...lines.flatMap(detailsIn));
    return;
  }
  // "Geboren" above "3. Mai 1990, Ulm"
  if (lines.length === 1 && isLabel(heading.text) && lines.every(isOfPerson)) {
    const label = headingWithoutCapitals(heading.text);
    // "Führerschein: B" below it has its label already.
    const isLabelled = (line: Line) => personalIn(line).some((detail) => detail.label);
    reading.person.details.push(
      ...lines.flatMap((line) =>
        isLabelled(line) ? personalIn(line) : { kind: "other" as const, label, ...passageOf(line) },
      ),
    );
    return;
  }
  // "Ask my boss" above a name, an employer and a number on a line each.
  if (areReferees(lines)) {
    heading.kind = "references";
    readAs(heading, lines);
    return;
  }
  const own = readAsides(part, ASIDES);
  if (own.length) readFurther({ ...part, lines: own });
}

export function readFurther(part: Part): void {
  const { heading, lines, habits, readAs } = part;
  const isOther = heading.kind === "other";
  // "Dispatch" and "Safety", each above what somebody does well there
  const areas = isOther ? groupsOfPoints(lines) : undefined;
  const groups = groupsIn(lines) ?? (areas?.every(({ title }) => !datesIn(title).length) ? areas : undefined);
  if (groups) {
    keep(part, [], groups);
    return;
  }
  const { unplaced, entries } = entriesIn(lines, OF_WORK, habits);
  // "Learning", "What I studied"
  if (isOther && areStudies(entries)) {
    heading.kind = "education";
    readAs(heading, lines);
    return;
  }
  if (areEntries(part, entries)) keep(part, unplaced, entries);
  else keep(part, [tagsInRows(lines) ?? lines.map(rowOf)].flat());
}

function areEntries({ heading, lines }: Part, entries: readonly Entry[]): boolean {
  const [isOther, areProjects] = [heading.kind === "other", heading.kind === "projects"];
  const isOfWork = isOther && headsSideWork(heading.text);
  // "New barn, Leeds" has no client where the other projects have one.
  const areNamed = isOfWork || (areProjects && 2 * entries.filter(isNamedOrDated).length > entries.length);
  if (!entries.length || !entries.every((entry) => isNamedOrDated(entry) || (areNamed && entry.period !== null)))
    return false;
  // Without a time that they lasted names are a list: "Coach, youth wrestling", "DBS checked (2023)".
  const isDated = entries.some(({ period }) => period && (!isOther || isOfWork || lasts(period)));
  return (
    areProjects ||
    (isDated && !lines.some(goesOnInSentences) && !areWholeLines(lines, entries) && !areEqualLines(lines))
  );
}

/** What lists things or tells in sentences has no entries, though its lines may stand like names and dates. */
function isNamedOrDated({ title, organisation, period }: Entry): boolean {
  const isSound = organisation !== "" || isJobTitle(title) || !title.includes(", ");
  return !/^\p{Ll}/u.test(title) && isSound && (period !== null || (title !== "" && organisation !== ""));
}

/** "Treasurer, Hull Rowing, 2020 to present" lacks no name: "Volunteer, Leeds food bank", set alike below it, is the next. */
function areWholeLines(lines: readonly Line[], entries: readonly Entry[]): boolean {
  const [first] = lines;
  const isWhole = (line: Line) => {
    const [date] = datesIn(wordsOf(line));
    const names = wordsOf(line).slice(0, date?.at).split(", ").filter(Boolean);
    return (
      !line.mark && line.cells.length === 1 && lookOf(line.cells[0]) === lookOf(first?.cells[0]) && names.length > 1
    );
  };
  return entries.length < lines.length && entries.every((entry) => !entry.lines.length) && lines.every(isWhole);
}

/** Behind the same bullet, or in the same type, at the same edge none is part of another; dates alone belong to their neighbour. */
function areEqualLines(lines: readonly Line[]): boolean {
  const [first] = lines;
  const isSetAlike = ({ mark, cells }: Line) =>
    mark === first?.mark && (mark !== "" || (cells.length === 1 && lookOf(cells[0]) === lookOf(first.cells[0])));
  const isDateAlone = (line: Line) => datesIn(wordsOf(line)).some(({ at, end }) => end - at === wordsOf(line).length);
  return (
    lines.length > 1 &&
    (first?.mark !== "" || sizeOf(first) > 0) &&
    lines.every((line) => isSetAlike(line) && !isDateAlone(line)) &&
    Math.max(...lines.map(leftOf)) - Math.min(...lines.map(leftOf)) < SAME_EDGE
  );
}

/** "Volunteer fireman since 2013. I like to sail.": that is a text, whose next lines tell further things. */
const goesOnInSentences = (line: Line) => /\d{4}\. \p{Lu}.* \p{Ll}.*\.$/u.test(wordsOf(line));

/** What stands together under "Other". */
const ASIDES: readonly SectionKind[] = [
  "volunteering",
  "interests",
  "certificates",
  "skills",
  "languages",
  "references",
];
