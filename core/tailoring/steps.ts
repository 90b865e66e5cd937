// The changes that tailoring can make. Each selects, orders or renames; none adds a claim.

import type { ResumeDoc } from "../contract/resume";
import type { ChangePriority } from "../contract/tailoring";
import { isSameDoc } from "../resume/same-doc";
import { standsAlone } from "../writing/lines";
import { neverWorse } from "../writing/never-worse";
import { withLines } from "./document";
import { proofsIn, termsShownIn } from "./proofs";
import { listedAndAsked, skillsListedIn, withAskedFirst, withSkills } from "./skill-list";
import { inState, termsOf } from "./skills";
import type { Start } from "./start";
import type { Particulars, StepName } from "./words/words";

/** Nothing where the step has nothing to do. */
type Step = (doc: ResumeDoc, start: Start) => ({ doc: ResumeDoc } & Particulars) | undefined;

const askedOf = ({ skills }: Start) => termsOf(skills);

const words: Step = (doc, { skills }) => {
  const renamed = inState(skills, "renamed");
  const terms = termsOf(renamed);
  // Who lists no skills gets no list of the posting's words.
  if (!terms.length || !skillsListedIn(doc).length) return undefined;
  return { doc: withSkills(doc, terms), terms, quotes: renamed.map(({ ownWord }) => ownWord) };
};

/** In each role the line that answers the job best comes first. All others keep the person's order. */
const order: Step = (doc, start) => {
  const risen = proofsIn(doc, start.demands, askedOf(start))
    .filter(({ fit }) => fit)
    .filter(({ entry }, at, proofs) => proofs.findIndex((proof) => proof.entry === entry) === at)
    // A line that goes on from the one before it cannot be moved away from it.
    .filter(({ entry, text }) => entry.lines[0] !== text && entry.lines.every((line) => standsAlone({ text: line })));
  const [first] = risen;
  if (!first) return undefined;
  const sorted = withLines(doc, (entry) => {
    const best = risen.find((proof) => proof.entry === entry)?.text;
    return best ? [best, ...entry.lines.filter((line) => line !== best)] : entry.lines;
  });
  return { doc: sorted, terms: first.terms, quotes: [first.text], demand: first.answers[0]?.text };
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
