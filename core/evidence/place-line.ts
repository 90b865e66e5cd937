// Puts the lines that somebody has written as answers where they stand in the résumé.

import type { LinePlace } from "../contract/answer-line";
import type { ClarificationAnswer } from "../contract/workspace";
import { lettersOf } from "../text/words";
import { reworded } from "./cards";
import { entryNamedIn, nameOf } from "./entries";
import { entriesOf, type FactEntry, type Facts } from "./facts";
import { placeFor, STILL } from "./line-place";
import { skillsAlone } from "./only-skills";
import { AMONG_PAPERS, AMONG_SKILLS, isNowhere, ownLinesIn, placeIn } from "./own-line";
import { ownWord } from "./own-words";
import { eachOf, hasPaper, isToldAnywhere, isToldIn, tellsMoreOf } from "./told-already";

type Head = Pick<FactEntry, "title" | "organisation" | "period">;

/** As it stands before a line, where quotation marks are left out. */
const placeNameOf = (entry: Head) => nameOf(entry).replace(/[“”„]/g, "");

export function asPlace(entry: Head, isJob: boolean, lines: string[]): LinePlace {
  const { title, organisation, period } = entry;
  const from = period?.start.y;
  const to = period?.end.present ? STILL : period?.end.y;
  return { name: placeNameOf(entry), title, organisation, isJob, lines, ...(from && to && { years: [from, to] }) };
}

/** Where a line can stand: jobs first. */
export function placesIn(facts: Facts): LinePlace[] {
  const linesOf = ({ statements }: FactEntry) => statements.map(({ claim }) => claim);
  const all = entriesOf(facts).map((entry) => asPlace(entry, facts.roles.includes(entry), linesOf(entry)));
  return [...new Map(all.filter(({ name }) => name).map((place) => [place.name, place])).values()];
}

/** `entry`: the one that the question was about. */
export function placeLines(facts: Facts, given: ClarificationAnswer, entry?: FactEntry): void {
  for (const line of ownLinesIn(given.answer)) {
    const place = placeIn(given.answer) || placeFor(line, placesIn(facts));
    const isThere = (one: FactEntry) => [one, one.readAs].some((head) => head && placeNameOf(head) === place);
    const own = entry ?? entriesOf(facts).find(isThere) ?? entryNamedIn(facts.roles)(place);
    if (own) addLine(own, line, given);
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

/**
 * What the entry says already is not said twice, and a line that tells more of the same takes the place of the former one.
 * What somebody writes when a needed thing is put to them is mostly the best of a job, so it stands first.
 */
function addLine(entry: FactEntry, line: string, given: ClarificationAnswer): void {
  if (isToldIn(entry, line)) return;
  const former = entry.statements.filter(({ source, claim }) => source !== "User answer" && tellsMoreOf(line, claim));
  const others = entry.statements.filter((statement) => !former.includes(statement));
  const [known] = former;
  const own = known
    ? {
        ...known,
        ...reworded(known, line),
        source: "User answer" as const,
        answers: [...former.flatMap(({ answers }) => answers), { ...given, answer: line }],
        insteadOf: former.map(({ claim }) => claim),
      }
    : ownWord(line);
  const firstOther = others.findIndex(({ source }) => source !== "User answer");
  entry.statements = others.toSpliced(firstOther < 0 ? others.length : firstOther, 0, own);
}
