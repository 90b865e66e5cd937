// The changes that tailoring can make. Each selects, orders or renames; none adds a claim.

import type { ResumeDoc } from "../contract/resume";
import type { ChangePriority } from "../contract/tailoring";
import { ownLinesIn } from "../evidence/own-line";
import { isSameDoc } from "../resume/same-doc";
import { guidesOthers } from "../text/guides-others";
import { isLeading } from "../trades/leading";
import { coverageOf, standsAlone, statesResult } from "../writing/lines";
import { neverWorse } from "../writing/never-worse";
import { asWorded, inOwnWords, ownWordsFor } from "../writing/with-model/own-text";
import { tasksAsked, termsAsked } from "./demands";
import { withLines } from "./document";
import { namesLeadingPost } from "./leading-posts";
import { chosenAnswer } from "./own-choice";
import { proofsIn, rankOf, termsShownIn } from "./proofs";
import { listedAndAsked, listsOnlySkills, skillsListedIn, withAskedFirst, withSkills } from "./skill-list";
import { inState, isAbout, termsOf } from "./skills";
import type { Start } from "./start";
import type { Particulars, StepName } from "./words/words";

/** Nothing where the step has nothing to do. */
type Step = (doc: ResumeDoc, start: Start) => ({ doc: ResumeDoc } & Particulars) | undefined;

const askedOf = ({ skills }: Start) => termsOf(skills);

const words: Step = (doc, { skills }) => {
  const renamed = inState(skills, "renamed");
  const terms = termsOf(renamed);
  // Who lists no skills gets no list of the posting's words.
  if (!terms.length || !listsOnlySkills(doc)) return undefined;
  return { doc: withSkills(doc, terms), terms, quotes: renamed.map(({ ownWord }) => ownWord) };
};

/** What somebody tells when a needed thing is put to them answers it for certain; what they chose themselves counts most. */
const ANSWERED = { any: 6, leading: 12, ownChoice: 24, post: 1_000 };
/** So many of a role's lines rise to its top. */
const MOST_RISEN = 6;

function answeredFor({ material, posting }: Start): (line: string) => number {
  const { job, answers } = material;
  // In the order in which they were typed.
  const chosen = ownLinesIn(chosenAnswer(material)).map((line, at, { length }) => ({
    tells: coverageOf(line),
    points: ANSWERED.ownChoice * (length - at),
  }));
  const terms = [...termsAsked(posting), ...tasksAsked(job)];
  const given = answers.flatMap(({ topic, answer, decision }) => {
    const term = decision !== "ignored" && terms.find((one) => isAbout(topic, one));
    return term ? { tells: coverageOf(answer), points: guidesOthers(term) ? ANSWERED.leading : ANSWERED.any } : [];
  });
  return (line) => Math.max(0, ...[...chosen, ...given].map(({ tells, points }) => (tells(line) ? points : 0)));
}

/**
 * In each role the lines that answer the job best come first. All others keep the person's order. It is the same whether or
 * not a model has worded them.
 */
const order: Step = (worded, start) => {
  const { change_log } = start.resume;
  const doc = inOwnWords(worded, change_log);
  const answered = answeredFor(start);
  const leadsOthers = isLeading(start.material.job.title);
  const pointsOf = (text: string) =>
    leadsOthers && namesLeadingPost(text)
      ? ANSWERED.post
      : Math.max(answered(text), leadsOthers && guidesOthers(text) ? ANSWERED.leading : 0);
  const risen = proofsIn(doc, start.demands, askedOf(start))
    .map((proof) => ({ ...proof, points: pointsOf(proof.text), isResult: statesResult(proof.text) }))
    // What came of the work speaks for itself.
    .filter(({ fit, points, isResult }) => fit || points || isResult)
    // A line that goes on from the one before it cannot be moved away from it, and what has no bullets is read as a text.
    .filter(({ entry }) => !entry.unmarked && entry.lines.every((line) => standsAlone({ text: line })))
    .toSorted((one, other) => other.points + rankOf(other) - one.points - rankOf(one));
  const sorted = withLines(doc, (entry) => {
    const own = risen.filter((proof) => proof.entry === entry);
    const top = own
      .filter(({ points, isResult }, at) => at === 0 || points || isResult)
      .slice(0, MOST_RISEN)
      .map(({ text }) => text);
    // What somebody told when they were asked says how well they do a job, and not what it is.
    const opening = top.slice(0, 1).some(answered) ? entry.lines.filter((line) => !answered(line)).slice(0, 1) : [];
    return [...new Set([...opening, ...top, ...entry.lines])];
  });
  const first = risen.find(({ entry, text }) => entry.lines[0] !== text);
  if (!first || isSameDoc(sorted, doc)) return undefined;
  const [quoted = first.text] = [...ownWordsFor(change_log)].find(([, plain]) => plain === first.text) ?? [];
  return { doc: asWorded(sorted, change_log), terms: first.terms, quotes: [quoted], demand: first.answers[0]?.text };
};

const skills: Step = (doc, start) => {
  const asked = [...new Set([...askedOf(start), ...listedAndAsked(doc, start.demands)])];
  const sorted = withAskedFirst(doc, asked);
  if (isSameDoc(sorted, doc)) return undefined;
  const terms = skillsListedIn(sorted).filter((name) => termsShownIn(name, asked).length);
  return { doc: sorted, terms, quotes: [] };
};

/** In the order in which they are made. */
const STEPS: { name: StepName; level: ChangePriority["level"]; make: Step }[] = [
  { name: "words", level: "high", make: words },
  { name: "order", level: "high", make: order },
  { name: "skills", level: "low", make: skills },
];

interface Made extends Particulars {
  name: StepName;
  level: ChangePriority["level"];
}

/** A step that would cost the copy points is not made. */
export function withSteps(from: ResumeDoc, start: Start, isWanted: (name: StepName) => boolean) {
  const wanted = STEPS.filter(({ name }) => isWanted(name));
  return neverWorse(
    wanted,
    (left) =>
      made(
        from,
        start,
        wanted.filter((step) => !left.includes(step)),
      ),
    ({ doc }) => start.worthOf(doc),
  );
}

function made(from: ResumeDoc, start: Start, steps: typeof STEPS) {
  let doc = from;
  const made: Made[] = [];
  for (const { name, level, make } of steps) {
    const step = make(doc, start);
    if (!step) continue;
    const { doc: changed, ...particulars } = step;
    doc = changed;
    made.push({ name, level, ...particulars });
  }
  return { doc, made };
}
