// Where the work that an answer tells of stands in the résumé, and what of it waits for the person.

import type { LinePurpose, WaitingAnswer } from "../contract/answer-line";
import type { ClarificationAnswer } from "../contract/workspace";
import type { SectionKind } from "../reading/reading";
import { sentencesIn, sharedStems, stemsOf, wordsIn } from "../text/words";
import { isNoneOfThese, linesInAnswer, NONE_OF_THESE, ownLineIn, paperIn, placeIn, saidIn } from "./answer-lines";
import { isOutsideWork, latestRole, roleIn, roleOfPlace, withoutEmployer } from "./answer-role";
import { entryNamedIn, nameOf } from "./entries";
import { entriesOf, type FactEntry, type Facts } from "./facts";
import { ownWord } from "./own-words";
import { hasPaper, isToldAnywhere, isToldIn, saysAll } from "./told-already";
import { opensWithNo } from "./topics";

interface Work {
  purpose: LinePurpose;
  /** Where the question was about one. */
  entry?: FactEntry | undefined;
  /** The part of the answer that tells of the work. */
  answer?: string;
}

/** Each line goes under the entry that it names, else under that of the whole answer. It waits while there is none. */
export function placeWork(facts: Facts, given: ClarificationAnswer, work: Work): boolean {
  const { purpose, entry, answer = given.answer } = work;
  const [said, namedIn] = [saidIn(given, facts.language), entryNamedIn(facts.roles)];
  const chosen = placeIn(answer);
  if (isNoneOfThese(chosen)) {
    facts.further.push(ownWord(ownLineIn(answer) ?? ""));
    return true;
  }
  const others = entriesOf(facts).filter((one) => !facts.roles.includes(one));
  const ofAll =
    entry ??
    entriesOf(facts).find((one) => chosen && placeNameOf(one) === chosen) ??
    (isOfNoJob(facts, answer) ? namedIn(answer) : roleIn(answer, facts.roles, others));
  const isOne = ownLineIn(answer) !== undefined || opensWithNo(answer);
  const told = (isOne ? [answer] : sentencesIn(answer)).map((sentence) => {
    const role = entry ?? (isOne ? undefined : namedIn(sentence)) ?? ofAll;
    const told = linesInAnswer(role ? withoutEmployer(sentence, role) : sentence, purpose, said);
    // A draft in the person's own words keeps them all.
    return { role, ...(told.draft ? linesInAnswer(sentence, purpose, said) : told) };
  });
  const isPlaced = ({ role, lines }: (typeof told)[number]) => role !== undefined || lines.every(paperIn);
  /** One that is known goes along, so that the settled line is not asked for it again. */
  function placesOf(draft: string): Pick<WaitingAnswer, "places" | "likely"> {
    if (entry || (purpose === "paper" && !isStory(draft))) return {};
    const [role, ...more] = new Set(told.map((one) => one.role));
    // The only job of those years is a guess: it may have been at home or in a club.
    const isKnown =
      role &&
      !more.length &&
      purpose !== "paper" &&
      (namesPlaceOf(role, answer) || roleOfPlace(answer, facts.roles) === role);
    if (isKnown) return { places: [placeNameOf(role)] };
    const latest = isOfNoJob(facts, answer) ? undefined : latestRole(answer, facts.roles);
    const likely = purpose !== "paper" && !more.length && (role ?? workFitting(facts.roles, answer) ?? latest);
    return { places: placesFor(facts, answer, purpose, role), ...(likely && { likely: placeNameOf(likely) }) };
  }
  // Nothing of an answer is printed while the rest of it waits.
  if (told.some((one) => one.draft || !isPlaced(one))) {
    const draft = told.flatMap((one) => one.draft || one.lines).join(". ");
    wait(facts, given, { purpose, draft, ...placesOf(draft) });
    return false;
  }
  for (const { role, lines } of told) {
    addPapers(
      facts,
      lines.flatMap((line) => paperIn(line) ?? []),
    );
    for (const line of lines) if (role && !paperIn(line)) addLine(role, line, given);
  }
  return told.some(({ lines }) => lines.length > 0);
}

const MOST_WORDS_OF_A_PAPER = 6;
/** "English B and Maths C" is the name of what somebody holds, "Started a course, passed two of four subjects" a story. */
const isStory = (draft: string) => wordsIn(draft).length > MOST_WORDS_OF_A_PAPER;

/** As it stands before a settled line, where quotation marks are left out. */
export const placeNameOf = (entry: FactEntry) => nameOf(entry).replace(/[“”„"]/g, "");

const namesPlaceOf = ({ organisation, place }: FactEntry, answer: string, least = 1) =>
  sharedStems(stemsOf(answer), stemsOf(`${organisation} ${place}`)) >= least;

const LEAST_LETTERS_OF_A_NAME = 6;
const OF_JOBS_TOO: readonly SectionKind[] = ["skills", "languages", "certificates", "education"];

/** "Mountain rescue: team leader since 2008" is about the club that the résumé has among its lists, and not about a job. */
function isOfNoJob({ roles, person, sections, layout }: Facts, answer: string): boolean {
  const stemsIn = (texts: readonly string[]) => stemsOf(texts.join("\n"));
  const ofClubs = sections.flatMap(({ kind, lines }) => (kind === "interests" || kind === "volunteering" ? lines : []));
  const listed = layout.flatMap(({ kind, items }) => (OF_JOBS_TOO.includes(kind) ? [] : items.map(({ text }) => text)));
  const elsewhere = stemsIn([...ofClubs, ...listed, ...person.details.map(({ text }) => text)]);
  const ofJobs = stemsIn(
    roles.flatMap((role) => [nameOf(role), role.place, ...role.statements.map(({ claim }) => claim)]),
  );
  return [...stemsOf(answer)].some(
    (stem) => stem.length >= LEAST_LETTERS_OF_A_NAME && elsewhere.has(stem) && !ofJobs.has(stem),
  );
}

/** The only job whose own lines speak of the same. */
function workFitting(roles: readonly FactEntry[], answer: string): FactEntry | undefined {
  if (isOutsideWork(answer)) return undefined;
  const told = new Set([...stemsOf(answer)].filter((stem) => stem.length >= LEAST_LETTERS_OF_A_NAME));
  const linesOf = ({ title, statements }: FactEntry) => [title, ...statements.map(({ claim }) => claim)].join("\n");
  const [one, ...others] = roles.filter((role) => sharedStems(told, stemsOf(linesOf(role))) > 0);
  return others.length ? undefined : one;
}

/** Every entry, the likely one and those first whose employer the answer speaks of. A paper seldom belongs to any. */
export function placesFor(facts: Facts, answer: string, purpose: LinePurpose, likely?: FactEntry): string[] {
  // A cook "at school" speaks of their job, and not of the high school that they went to.
  const leastOf = (entry: FactEntry) => (facts.roles.includes(entry) ? 1 : 2);
  const rankOf = (entry: FactEntry) => Number(entry === likely) + Number(namesPlaceOf(entry, answer, leastOf(entry)));
  const entries = entriesOf(facts).toSorted((one, other) => rankOf(other) - rankOf(one));
  const names = [...new Set(entries.map(placeNameOf).filter(Boolean))];
  const none = NONE_OF_THESE[facts.language];
  return purpose === "paper" ? [none, ...names] : [...names, none];
}

/** Nobody is asked to put into words what the résumé says already. */
export function wait(
  facts: Facts,
  { key, question, answer }: ClarificationAnswer,
  line: Pick<WaitingAnswer, "purpose" | "draft" | "places" | "likely">,
): void {
  if (!isToldAnywhere(facts, line.draft)) facts.waiting.push({ key, question, answer, ...line });
}

export function addPapers(facts: Facts, papers: readonly string[]): void {
  for (const paper of papers) if (!hasPaper(facts, paper)) facts.certificates.push(paper);
}

const LABELLED = /^([^:]{3,60}): (.+)$/;
const SINCE = /,? ?\(?(?:since|seit|ตั้งแต่) ?(?:\p{L}+ )?\d{4}\)?$/iu;

/** "Rota since 2024" and "Rota: 6 people, holidays" as one line. */
function joined(known: string, line: string): string | undefined {
  const [, label = "", rest] = LABELLED.exec(line) ?? [];
  const isSame = rest && known.replace(SINCE, "").toLowerCase() === label.toLowerCase();
  if (isSame) return `${known}: ${rest}`;
  return saysAll(line, known) ? line : undefined;
}

/** What the entry says already is not said twice, and what says more of one of its lines goes into that line. */
function addLine(entry: FactEntry, line: string, given: ClarificationAnswer): void {
  if (isToldIn(entry, line)) return;
  for (const statement of entry.statements) {
    const answer = joined(statement.claim, line);
    if (!answer) continue;
    statement.answers.push({ ...given, answer });
    return;
  }
  entry.statements.push(ownWord(line));
}
