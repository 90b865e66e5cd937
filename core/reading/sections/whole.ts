// The sections of a résumé, each with whole lines: what the page's width has cut is one again.

import { emailIn, phoneIn } from "../../text/contact";
import { isJobTitle } from "../../trades/titles";
import { datesIn } from "../dates";
import { recordsIn, withoutNumbers } from "../entries/answers";
import { OF_STUDY, OF_WORK } from "../entries/names";
import { withColumnsNamed, withListsTold } from "../entries/table-columns";
import { careerTold } from "../entries/told-careers";
import { withRolesTold } from "../entries/told-roles";
import { fullLinesIn, type IsFull, roomIn } from "../lines/full-lines";
import { type Field, type Line, lookOf, wordsOf } from "../lines/line";
import type { Source } from "../lines/source";
import { joinWrapped, OPEN_END } from "../lines/wrapped";
import { isDetails } from "../person/person";
import type { SectionKind } from "../reading";
import { withPairsApart, withTablesTold } from "../skills/tables";
import { isDegree, isSchool } from "../words/organisations";
import { withListsBeside } from "./lists-beside";
import { LONGEST_DETAIL, LONGEST_STREET } from "./of-person";
import { type Section, sectionsOf } from "./sections";

/** Their heads stand as closely as the lines of one text. */
const OF_ENTRIES: ReadonlySet<SectionKind> = new Set(["experience", "education", "projects", "volunteering"]);

/** Skills and hobbies are often single words; what is listed here hardly is. */
const OF_PHRASES: ReadonlySet<SectionKind | null> = new Set(["certificates", "awards", "other"]);

const OF_ITEMS: ReadonlySet<SectionKind> = new Set([
  "skills",
  "languages",
  "certificates",
  "awards",
  "interests",
  "other",
]);

/** Under "About me" a narrow column leaves no more in a line. */
const SHORTEST_LINE_OF_TEXT = 20;
const MOST_COMPARED = 20;

/** Behind a postcode stands its town. */
const isLineOfAddress = (text: string) => text.length < LONGEST_STREET && /\d/.test(text) && !/\b\d{4,5}$/.test(text);

export function wholeSections({ lines }: Source): Section[] {
  const [isFull, hasRoomOnPage] = [fullLinesIn(lines), roomIn(lines)];
  const sections = sectionsOf(lines).flatMap(withRecordsApart);
  const repeated = repeatedNames(lines);
  const isList = ({ heading }: Pick<Section, "heading">) => !heading || !OF_ENTRIES.has(heading.kind);
  // All of them beside each would take forever where every second line is a heading.
  const lists = sections
    .filter(isList)
    .slice(0, MOST_COMPARED)
    .map(({ lines }) => lines);
  // "Mr. Juma", "Operations Manager": where no comma parts a referee's name from the post, their lines do.
  const isFullList: IsFull = (above, cell, next) => cell.text.includes(",") && isFull(above, cell, next);
  // Once their owner's are known, details under a heading of their own are somebody else's.
  const isReached = sections.some(
    ({ heading, lines }) =>
      (!heading || heading.kind === "contact") &&
      lines.some((line) => emailIn(wordsOf(line)) || phoneIn(wordsOf(line))),
  );
  // "62 Mill Lane" above "Leeds LS1": the lines of an address stand for themselves.
  const isFullDetail: IsFull = (above, cell, next) =>
    (OPEN_END.test(cell.text) || !isLineOfAddress(cell.text)) && isFull(above, cell, next);
  return sections.map((section) => {
    const { heading, lines: own, isOfRecords } = section;
    if (isOfRecords) return section;
    const isFullHere =
      heading?.kind === "references" ? isFullList : heading?.kind === "contact" ? isFullDetail : isFull;
    const leaning = heading?.kind === "education" ? OF_STUDY : OF_WORK;
    const written = withColumnsNamed(
      joinWrapped(isList({ heading }) ? own : withoutLabelsOfYears(own), isFullHere, {
        alike: isList({ heading }) ? lists : [],
        hasRoomOnPage,
        repeated,
        hasWords: !OF_PHRASES.has(heading?.kind ?? null),
        isRun: heading?.kind === "interests" || heading?.kind === "references",
        textFrom: heading?.kind === "summary" ? SHORTEST_LINE_OF_TEXT : heading ? undefined : LONGEST_DETAIL,
      }),
      leaning,
    );
    const named = heading?.kind === "experience" ? (careerTold(written) ?? withRolesTold(written)) : written;
    const kind =
      heading?.kind === "other" ? (kindOfTable(named) ?? (isReached ? undefined : kindOfDetails(named))) : undefined;
    const lines =
      heading?.kind === "skills" || heading?.kind === "languages"
        ? withTablesTold(withPairsApart(named))
        : heading?.kind === "experience"
          ? withListsTold(named)
          : heading?.kind === "other"
            ? withPairsApart(named)
            : named;
    const areItems = heading && OF_ITEMS.has(heading.kind) && !kind;
    return {
      heading: heading && kind ? { ...heading, kind } : heading,
      lines: areItems ? withListsBeside(lines) : lines,
    };
  });
}

/** Jobs that answer the same questions need no heading. */
function withRecordsApart(section: Section): Section[] {
  const { heading } = section;
  if (heading && heading.kind !== "experience") return [section];
  const lines = withoutNumbers(section.lines);
  const records = recordsIn(lines);
  if (!records) return [{ ...section, lines }];
  const { above, fields, below } = records;
  const hasPoints = fields.some(({ mark }, at) => mark !== lines[at]?.mark);
  if (heading) return [above.length + below.length || !hasPoints ? { ...section, lines } : { heading, lines: fields }];
  return [
    { heading, lines: above },
    { heading, lines: fields, isOfRecords: true },
    { heading, lines: below },
  ];
}

const SHORTEST_REPEATED = 12;

/** "Okapi Motors, Leeds" below two different lines */
function repeatedNames(lines: readonly Line[]): Set<string> {
  const above = new Map<string, Set<string>>();
  for (const [at, { mark, cells }] of lines.entries()) {
    const text = cells.at(-1)?.text ?? "";
    if (mark || text.length < SHORTEST_REPEATED || !/^\p{Lu}/u.test(text)) continue;
    const before = cells.length > 1 ? "" : wordsOf(lines[at - 1] ?? { cells: [] });
    above.set(text, (above.get(text) ?? new Set()).add(before));
  }
  return new Set([...above].flatMap(([text, { size }]) => (size > 1 ? text : [])));
}

/** "**Diploma**   Leeds College   **finished**   2012": what each row of a form says before its year is the name of that field. */
function withoutLabelsOfYears(lines: readonly Line[]): Line[] {
  const isLabelled = ({ cells: [label, year, ...others], from }: Line, at: number) =>
    year !== undefined &&
    !others.length &&
    lookOf(label) !== lookOf(year) &&
    datesIn(year.text).some((date) => date.end - date.at === year.text.length) &&
    lines[at - 1]?.from.join() === from.join();
  const labelled = lines.filter(isLabelled);
  const labels = new Set(labelled.map(({ cells: [label] }) => label?.text));
  if (labelled.length < 2 || labels.size > 1) return [...lines];
  return lines.flatMap((line, at) => {
    const next = lines[at + 1];
    if (labelled.includes(line)) return [];
    return next && labelled.includes(next) ? { ...line, cells: [...line.cells, ...next.cells.slice(1)] } : line;
  });
}

/** "Give me a shout" above a telephone number and an e-mail address. */
const kindOfDetails = (lines: readonly Line[]): SectionKind | undefined =>
  lines.some((line) => emailIn(wordsOf(line))) && lines.filter(isDetails).length >= lines.length / 2
    ? "contact"
    : undefined;

/** What a section's heading does not say, the titles or degrees in its table may. One that names shows first lists these. */
function kindOfTable(lines: readonly Line[]): SectionKind | undefined {
  const rows = lines.filter(({ cells }) =>
    ["title", "organisation", "dates"].every((name) => cells.some(({ field }) => field === name)),
  );
  const areNamed = (name: Field, words: (text: string) => boolean) =>
    rows.some(({ cells }) => cells.some(({ field, text }) => field === name && words(text)));
  const namesFirst = ({ cells }: Line) => cells.find(({ field, text }) => field !== "dates" && /\p{L}/u.test(text));
  if (rows.every((row) => namesFirst(row)?.field === "other")) return undefined;
  if (areNamed("title", isDegree)) return "education";
  return areNamed("title", isJobTitle) && !areNamed("organisation", isSchool) ? "experience" : undefined;
}
