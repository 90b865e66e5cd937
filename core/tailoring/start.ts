// The résumé that a copy starts from, and what the job makes of it.

import type { ResumeDoc } from "../contract/resume";
import { statementsOf } from "../evidence/facts";
import { ownLinesIn } from "../evidence/own-line";
import { type Posting, readPosting } from "../jobs/match/posting";
import { provingText } from "../jobs/match/tellers";
import { sentencesIn } from "../text/words";
import { scoreOf } from "../writing/improve/estimate";
import { covers, hasFigure } from "../writing/lines";
import type { Rewording } from "../writing/pen";
import { writeResume } from "../writing/resume/resume";
import { copyAsRead } from "./copy-profile";
import { type Demand, demandsOf, tasksAsked, termsAsked } from "./demands";
import { languageOfDoc, plainTextOf, withLines } from "./document";
import { deedIn } from "./examples";
import { nameIn } from "./job-names";
import type { Material, WrittenResume } from "./material";
import { chosenAnswer } from "./own-choice";
import { proofsIn, sureTellerOf } from "./proofs";
import { type Asked, askedSkills, isAbout } from "./skills";
import { type Standing, standingOf, withProfile } from "./standing";

export interface Start {
  material: Material;
  posting: Posting;
  demands: Demand[];
  resume: WrittenResume;
  /** Of the résumé as the person brought it. */
  standing: Standing;
  /** The skills that the posting names, for the documents. */
  skills: Asked[];
  /** All that it asks for, for the questions and the report. */
  asked: Asked[];
  /** Of the work itself, what no line of the résumé tells. */
  tasks: Asked[];
  /** By our own check and by the match. */
  worthOf(doc: ResumeDoc): number;
}

const RETOLD_WORDS = 5;
/** The match looks at no tasks. */
const NOTHING_SHOWN = { shown: [], close: [] };

/** A line whose card has been removed since is no fact any more, unless the person has made it their own. */
function withoutRemoved(edited: WrittenResume, { facts }: Material): WrittenResume {
  const standing = new Set(statementsOf(facts).map(({ cardId }) => cardId));
  const { claims, doc } = edited.content;
  const gone = new Set(claims.flatMap(({ text, cardId }) => (cardId && !standing.has(cardId) ? text : [])));
  const kept = (lines: string[]) => lines.filter((line) => !gone.has(line));
  // The summary retells the beginning of a line.
  const retells = (sentence: string) =>
    hasFigure(sentence) && [...gone].some((line) => covers(sentence, line.split(" ", RETOLD_WORDS).join(" ")));
  const without = (text: string) => {
    const sentences = sentencesIn(text);
    return sentences.some(retells) ? sentences.filter((sentence) => !retells(sentence)).join(" ") : text;
  };
  const sections = withLines(doc, ({ lines }) => kept(lines)).sections.map((section) => {
    if (section.type === "list") return { ...section, items: kept(section.items) };
    const isSummary = section.type === "text" && section.role === "summary";
    return isSummary ? { ...section, items: section.items.map(without) } : section;
  });
  // It was not known yet when they edited it.
  const identity = { ...doc.identity, name: doc.identity.name || facts.person.name };
  const rest: ResumeDoc = { ...doc, identity, sections };
  return {
    ...edited,
    content: { ...edited.content, doc: rest, claims: claims.filter(({ text }) => !gone.has(text)) },
    evidence_ids: edited.evidence_ids.filter((id) => standing.has(id)),
    change_log: edited.change_log.filter((change) => !gone.has(change.new)),
  };
}

export function startOf(material: Material, reword?: Rewording): Start {
  const { job, facts, edited, look, reader, today } = material;
  const posting = readPosting(job);
  const skills = posting.skills.filter(nameIn);
  const options = {
    kind: "tailored_resume" as const,
    language: facts.language,
    reader,
    today,
    look,
    ...(reword && { reword }),
  };
  const source = withProfile(material.original, today);
  const worths = new WeakMap<ResumeDoc, number>();
  const worthOf = (copy: ResumeDoc) => {
    const worth = worths.get(copy) ?? scoreOf(copy) + standingOf(copyAsRead(copy, source), posting, material).chance;
    worths.set(copy, worth);
    return worth;
  };
  const resume = edited ? withoutRemoved(edited, material) : writeResume(facts, { ...options, scoreOf: worthOf });
  const { doc } = resume.content;
  const standing = standingOf(source, posting, material);
  // A version that the person has edited gets their lines later.
  const chosen = ownLinesIn(chosenAnswer(material));
  const written = { text: provingText([plainTextOf(doc), ...chosen].join("\n")), language: languageOfDoc(doc) };
  const demands = demandsOf(job);
  const tells = sureTellerOf(written.text.split("\n"), chosen);
  const terms = termsAsked(posting);
  const proofs = proofsIn(doc, demands, []);
  const isNear = (task: string) => proofs.some(({ answers }) => answers.some(({ text }) => text === task));
  const isTold = (task: string) => tells(task) || (deedIn(task) === undefined && isNear(task));
  const isAnswered = (asked: string) => material.answers.some(({ topic, answer }) => answer && isAbout(topic, asked));
  // "Lead a team of four, allocate work" is asked for by its first words.
  const isSettled = (task: string) => terms.some((term) => term !== task && task.startsWith(term) && isAnswered(term));
  return {
    material,
    posting,
    demands,
    resume,
    standing,
    worthOf,
    skills: askedSkills(skills, written, standing, material),
    asked: askedSkills(terms, written, standing, material),
    tasks: askedSkills(
      tasksAsked(job).filter((task) => isAnswered(task) || !(isTold(task) || isSettled(task))),
      written,
      NOTHING_SHOWN,
      material,
    ),
  };
}
