// The changes that tailoring can make. Each selects, orders or renames; none adds a claim.

import { firstPersonWords } from "../ats/wording";
import type { EntryItem, ResumeDoc } from "../contract/resume";
import type { ChangePriority } from "../contract/tailoring";
import { isObjective } from "../evidence/objective";
import { isSameDoc } from "../resume/same-doc";
import { atsNorm } from "../text/plain";
import { termFinder } from "../text/terms";
import { sentencesIn } from "../text/words";
import { skillsNamedIn } from "../trades/skills/vocabulary";
import { standsAlone } from "../writing/lines";
import { neverWorse } from "../writing/never-worse";
import { asParagraph, asSentence } from "../writing/sentences";
import { spokenTitle } from "../writing/summary/opening";
import { VOICES } from "../writing/summary/summary";
import { entriesIn, languageOfDoc, plainTextOf, sectionFor, summaryIn, withLines, withSection } from "./document";
import { titleIn } from "./job-names";
import { proofsIn, rankOf, termsMasteredIn, termsShownIn, WORK } from "./proofs";
import { listedAndAsked, sayableSkills } from "./sayable";
import { skillsListedIn, withAskedFirst, withSkills } from "./skill-list";
import { inState, termsOf } from "./skills";
import type { Start } from "./start";
import type { Particulars, StepName } from "./words/words";

/** Nothing where the step has nothing to do. */
type Step = (doc: ResumeDoc, start: Start) => ({ doc: ResumeDoc } & Particulars) | undefined;

const NAMED_SKILLS = 3;
const ENOUGH_IN_SUMMARY = 2;
const OPENING_LETTERS = 10;

const askedOf = ({ skills }: Start) => termsOf(skills);

const words: Step = (doc, { skills }) => {
  const renamed = inState(skills, "renamed");
  const terms = termsOf(renamed);
  if (!terms.length) return undefined;
  return { doc: withSkills(doc, terms), terms, quotes: renamed.map(({ ownWord }) => ownWord) };
};

const order: Step = (doc, start) => {
  const proofs = proofsIn(doc, start.demands, askedOf(start));
  const sorted = withLines(doc, (entry) => {
    // A line that goes on from the one before it cannot be moved away from it.
    if (!entry.lines.every((text) => standsAlone({ text }))) return entry.lines;
    const own = proofs.filter((proof) => proof.entry === entry).sort((one, other) => rankOf(other) - rankOf(one));
    return own.some(({ fit }) => fit) && own.length === entry.lines.length ? own.map(({ text }) => text) : entry.lines;
  });
  const placeIn = (entry: EntryItem, line: string) =>
    entriesIn(sorted, WORK)[entriesIn(doc, WORK).indexOf(entry)]?.lines.indexOf(line) ?? -1;
  const risen = proofs.find(({ fit, entry, text }) => fit && placeIn(entry, text) < entry.lines.indexOf(text));
  return risen && { doc: sorted, terms: risen.terms, quotes: [risen.text], demand: risen.answers[0]?.text };
};

/** The job's title as the person's aim, unless it would bring in a skill: "Python Developer". */
function aimOf(doc: ResumeDoc, start: Start): string {
  const aim = spokenTitle(titleIn(start.posting.job.title), languageOfDoc(doc));
  const text = plainTextOf(doc);
  const [before, after, shown] = [termFinder(text), termFinder(`${text}\n${aim}`), skillsNamedIn(text)];
  const addsNothing =
    askedOf(start).every((term) => before(term) === after(term)) &&
    skillsNamedIn(aim).every((skill) => shown.includes(skill));
  // A German posting gives the man's form of a title.
  const suits = languageOfDoc(doc) !== "de" || /er\b/.test(doc.identity.headline);
  return addsNothing && suits ? aim : "";
}

/** Names skills that the job asks for and the résumé shows further down. */
function skillsSentence(doc: ResumeDoc, said: string, start: Start, isPersonal: boolean): string {
  const [language, asked] = [languageOfDoc(doc), askedOf(start)];
  const inSummary = termsShownIn(said, asked);
  if (inSummary.length >= ENOUGH_IN_SUMMARY) return "";
  const unsaid = termsMasteredIn(doc, asked).filter((term) => !inSummary.includes(term));
  const { products, fields } = sayableSkills(unsaid, doc, start.demands, NAMED_SKILLS);
  const voice = VOICES[language];
  const sentences = [
    products.length ? voice.products(products, isPersonal) : "",
    fields.length ? voice.practices(fields, isPersonal) : "",
  ];
  // The summary may have a sentence of this very form already.
  const isNew = (sentence: string) => sentence && !said.includes(sentence.slice(0, OPENING_LETTERS));
  return asSentence((fields.length > products.length ? sentences.reverse() : sentences).find(isNew) ?? "");
}

const summary: Step = (doc, start) => {
  const section = sectionFor(doc, "summary");
  if (section?.type !== "text") return undefined;
  const aim = aimOf(doc, start);
  const aimed = start.aimedSummary(aim);
  const items = aimed === undefined ? section.items : [aimed];
  const [said, last = ""] = [items.join(" "), items.at(-1)];
  const isPersonal = firstPersonWords(atsNorm(said)) > 0;
  const added = skillsSentence(doc, said, start, isPersonal);
  // The aim stays the last word.
  const aimSentence = asSentence(VOICES[languageOfDoc(doc)].aim(aim, isPersonal));
  const [closing = "", before] = sentencesIn(last).reverse();
  const ends = [aim ? aimSentence : "", before && isObjective(closing) ? closing : ""];
  const end = ends.find((sentence) => sentence && last.endsWith(sentence)) ?? "";
  const longer = asParagraph([last.slice(0, last.length - end.length), added, end]);
  const changed = withSection(doc, section, { ...section, items: added ? [...items.slice(0, -1), longer] : items });
  const text = summaryIn(changed);
  if (!text || text === summaryIn(doc)) return undefined;
  return { doc: changed, terms: termsShownIn(text, askedOf(start)), quotes: [text] };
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
  { name: "summary", level: "medium", make: summary },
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
