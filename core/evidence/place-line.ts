// Puts the lines that somebody has written as answers where they stand in the résumé.

import type { LinePlace } from "../contract/answer-line";
import type { ClarificationAnswer } from "../contract/workspace";
import type { Reading, SectionKind } from "../reading/reading";
import { goesOn } from "../text/goes-on";
import { lettersOf, sentencesIn } from "../text/words";
import { type KeptCard, reworded } from "./cards";
import { type EntryMark, entryNamedIn, nameOf, outlineOf } from "./entries";
import { entriesOf, type FactEntry, type Facts, statementsOf } from "./facts";
import { jobNamedIn, placeFor, STILL } from "./line-place";
import { skillsAlone } from "./only-skills";
import { AMONG_PAPERS, AMONG_SKILLS, isNowhere, linesForResume } from "./own-line";
import { headOnly, ownWord } from "./own-words";
import { isEntry } from "./statements";
import { eachOf, hasPaper, isRetold, isToldAnywhere, isToldIn, retoldIn } from "./told-already";

type Head = Pick<FactEntry, "title" | "organisation" | "period">;

/** As it stands before a line, where quotation marks are left out. */
const placeNameOf = (entry: Head) => nameOf(entry).replace(/[“”„]/g, "");

export function asPlace(entry: Head & { place?: string }, isJob: boolean, lines: string[]): LinePlace {
  const { title, organisation, place = "", period } = entry;
  const from = period?.start.y;
  const to = period?.end.present ? STILL : period?.end.y;
  const [town = ""] = place.split(/,| \(/);
  return {
    name: placeNameOf(entry),
    title,
    organisation,
    town,
    isJob,
    lines,
    ...(from && to && { years: [from, to] }),
  };
}

/** The job whose name among the places is this one. The cards know those that only the profile has. */
export const jobNamed = (reading: Reading, name: string, cards: readonly KeptCard[]): EntryMark | undefined =>
  [
    ...outlineOf(reading).roles.map(({ mark }) => mark),
    ...cards.flatMap(({ home }) => (isEntry(home) ? home : [])),
  ].find((mark) => mark.section === "experience" && placeNameOf(mark) === name);

const NO_HEAD = { title: "", organisation: "", place: "", period: null, notes: [] };

/** Their lines name clubs and honorary posts, mostly without a head. */
const OF_FREE_TIME: readonly SectionKind[] = ["volunteering", "interests"];

/** Where a line can stand: jobs first. */
export function placesIn(facts: Facts): LinePlace[] {
  const linesOf = ({ statements }: FactEntry) => statements.map(({ claim }) => claim);
  const all = entriesOf(facts).map((entry) => asPlace(entry, facts.roles.includes(entry), linesOf(entry)));
  const unpaid = facts.sections.flatMap(({ kind, heading, lines, entries }) => {
    const told = [...lines, ...entries.flatMap((entry) => (nameOf(entry) ? [] : linesOf(entry)))];
    return OF_FREE_TIME.includes(kind) && told.length
      ? { name: heading, title: "", organisation: "", isJob: false, lines: told }
      : [];
  });
  return [...new Map([...all, ...unpaid].filter(({ name }) => name).map((place) => [place.name, place])).values()];
}

/** Where what somebody adds below a heading of mere lines stands. Their own list of these stays as it is. */
function entryBelow({ sections }: Facts, heading: string): FactEntry | undefined {
  const known = sections.findLast(({ kind, heading: own }) => OF_FREE_TIME.includes(kind) && own === heading);
  if (!known) return undefined;
  const entry = known.entries.find((one) => !nameOf(one) && !known.isListed) ?? headOnly(NO_HEAD);
  if (known.isListed) sections.push({ ...known, lines: [], entries: [entry], isListed: false });
  else if (!known.entries.includes(entry)) known.entries.push(entry);
  return entry;
}

/** "In der Bäckerei …", asked about the tram. */
function isOfAnother(line: string, { organisation }: FactEntry, places: readonly LinePlace[]): boolean {
  const jobs = places.filter(({ isJob }) => isJob);
  const own = jobs.filter((job) => job.organisation === organisation);
  const others = jobs.filter((job) => !own.includes(job));
  return jobNamedIn(line, own) === undefined && jobNamedIn(line, others) !== undefined;
}

/** `asked`: the one that the question was about. */
export function placeLines(facts: Facts, given: ClarificationAnswer, asked?: FactEntry): void {
  for (const { text: line, place: chosen } of linesForResume(given.answer)) {
    const places = placesIn(facts);
    const place = chosen || placeFor(line, places);
    const entry = asked && isOfAnother(line, asked, places) ? undefined : asked;
    const isThere = (one: FactEntry) => [one, one.readAs].some((head) => head && placeNameOf(head) === place);
    const own = entry ?? entriesOf(facts).find(isThere) ?? entryBelow(facts, place) ?? entryNamedIn(facts.roles)(place);
    if (own) addLine(facts, own, line, given);
    else if (place === AMONG_PAPERS) addPapers(facts, [line]);
    else if (place === AMONG_SKILLS) addSkills(facts, skillsIn(line));
    else if (isNowhere(place) || !isToldAnywhere(facts, line)) facts.further.push(ownWord(line));
  }
}

/** What somebody puts among their skills is one, whatever it is called. */
export function skillsIn(line: string): string[] {
  const names = skillsAlone(line);
  return names.length ? names : [line];
}

export function addSkills({ skills }: Facts, names: readonly string[]): void {
  const known = new Set(skills.map(({ name }) => lettersOf(name)));
  const added = names.filter((name) => !known.has(lettersOf(name)) && known.add(lettersOf(name)));
  skills.push(...added.map((name) => ({ name, group: "", level: "" })));
}

export function addPapers(facts: Facts, papers: readonly string[]): void {
  const isTold = (paper: string) => hasPaper(facts, paper);
  for (const paper of papers) if (!eachOf(paper, isTold)) facts.certificates.push(paper);
}

/** What stands in lists other than those of skills, which tell of no work. */
const listedIn = ({ layout, sections, certificates }: Facts): string[] => [
  ...certificates,
  ...sections.flatMap(({ lines }) => lines),
  ...layout.flatMap(({ kind, items }) => (kind === "skills" ? [] : items.map(({ text }) => text))),
];

/** All that a résumé says besides one line, and apart from what sums it up. */
const besides = (facts: Facts, line: string): string[] => [
  ...facts.skills.map(({ name }) => name),
  ...listedIn(facts),
  ...statementsOf(facts).flatMap(({ claim }) => (claim === line ? [] : claim)),
];

/**
 * An answer never stands beside the line that it retells: it takes that one's place, or, where the line tells more, that stays
 * alone. What somebody writes when they are asked is mostly the best of a job, so it stands behind the line that says what the
 * job is.
 */
function addLine(facts: Facts, entry: FactEntry, line: string, given: ClarificationAnswer): void {
  if (isToldIn(entry, line)) return;
  const statements = entry.statements.map((statement) => {
    const { source, claim, insteadOf } = statement;
    // What is left of a line has been told by nobody.
    const isFormer = source !== "User answer" && !insteadOf;
    return { statement, ...(isFormer ? retoldIn(claim, line, besides(facts, claim)) : { retold: [], left: claim }) };
  });
  const former = statements.flatMap(({ statement, left }) => (left ? [] : statement));
  // Two things that somebody wrote side by side are two.
  const beside = [
    ...entry.statements.flatMap(({ source, claim }) => (source === "User answer" ? [] : claim)),
    ...listedIn(facts),
  ];
  if (!former.length && beside.some((claim) => isRetold(line, claim, besides(facts, claim)))) return;
  const others = statements.flatMap(({ statement, retold, left }) => {
    if (!left) return [];
    const isOfSentence = sentencesIn(statement.claim).length === 1;
    return retold.length
      ? { ...statement, ...reworded(statement, left), ...(isOfSentence && { insteadOf: retold }) }
      : statement;
  });
  const insteadOf = statements.flatMap(({ retold }) => retold);
  const [known] = former;
  const own = known
    ? {
        ...known,
        ...reworded(known, line),
        source: "User answer" as const,
        answers: [...former.flatMap(({ answers }) => answers), { ...given, answer: line }],
        insteadOf,
      }
    : { ...ownWord(line), ...(insteadOf.length && { insteadOf }) };
  // Without the first line of the job it is the first itself.
  const at = others[0] && !former.includes(entry.statements[0] ?? own) ? 1 : 0;
  const behind = others.findIndex(
    ({ source, claim }, place) => place >= at && source !== "User answer" && !goesOn(claim),
  );
  entry.statements = others.toSpliced(behind < 0 ? others.length : behind, 0, own);
}
