// What only the person knows, check by check, asked about their own lines and roles.

import type { SentCheck } from "../../contract/actions/evidence";
import type { ResumeDoc } from "../../contract/resume";
import { isJob } from "../../evidence/career";
import { isFindingKey } from "../../evidence/clarifications";
import { saysNo, saysNothing } from "../../evidence/denial";
import { CONTACT_QUESTIONS } from "../../evidence/diagnosis/person";
import { keyOf, nameOf } from "../../evidence/entries";
import type { FactEntry, Facts } from "../../evidence/facts";
import { listed, quoted } from "../../evidence/quoting";
import type { KeptAnswer, Topic } from "../../evidence/topics";
import { isQuantified } from "../../text/deeds";
import type { LanguageCode } from "../../text/language";
import { shortened } from "../../text/words";
import { hasFigure, statesResult, termsIn } from "../lines";
import { textsOfDoc } from "../resume/texts";
import type { Version } from "./merge";
import { WORDS } from "./words/words";

/**
 * Turns a check's id into the questions whose answers could help it pass, in the reader's
 * language. questionsOn is the way in: it looks the check up in QUESTIONS, runs that entry's
 * function over the shared Asking, drops or rewords what earlier answers have dealt with, and only
 * then cuts to the entry's limit, so that dropped questions make room for others. Each question
 * carries a topic, which subjectOf turns into a key, so repeats and earlier answers are recognised
 * even when the wording differs.
 */
export interface Asking {
  check: SentCheck;
  /** The newest first. */
  facts: Facts;
  /** All that were saved, also those that are no fact. */
  answers: readonly KeptAnswer[];
  doc: ResumeDoc;
  base: Version;
  reader: LanguageCode;
}

export interface Question {
  label: string;
  detail: string;
  topic: Topic;
}

const ROLES_ASKED = 2;
const DATES_ASKED = 4;
const LINES_ASKED = 4;
const NAMED_SKILLS = 6;
const LONGEST_EMPLOYER = 40;
/** From so many lines with a number on, the check passes. */
export const ENOUGH_RESULTS = 4;

const jobsOf = ({ facts }: Asking) => facts.roles.filter(isJob);

const contact =
  (field: "email" | "phone") =>
  ({ reader }: Asking): Question[] => [
    { label: CONTACT_QUESTIONS[reader][field], detail: WORDS[reader].ask[field], topic: { kind: "contact", field } },
  ];

function months({ facts, reader }: Asking): Question[] {
  const { ask } = WORDS[reader];
  // A period is inexact if it is missing, has no start month, or starts and ends in the same month
  // without being ongoing. March 2020 to March 2020 is asked about; March 2020 to 2022 is not,
  // because the years differ.
  const isInexact = ({ period }: FactEntry) =>
    !period?.start.m || (!period.end.present && period.end.y === period.start.y && period.end.m === period.start.m);
  return [...facts.roles.filter(isJob), ...facts.education].filter(isInexact).flatMap(({ mark, ...entry }) => {
    // Without a mark the answer could not be tied to the entry, and without a title or an
    // organisation the question could not name it.
    if (!mark || !(entry.title || entry.organisation)) return [];
    const label = ask.months(quoted(nameOf(entry), reader), entry.period?.written ?? "");
    return { label, detail: ask.monthsLike, topic: { kind: "months", entry: mark } };
  });
}

function work(asking: Asking, detail: string): Question[] {
  const { reader } = asking;
  // The limit is applied before the mark is checked, so an unmarked job among the first two uses
  // up a place.
  return jobsOf(asking)
    .slice(0, ROLES_ASKED)
    .flatMap(({ mark, ...role }) =>
      mark
        ? { label: WORDS[reader].ask.work(quoted(nameOf(role), reader)), detail, topic: { kind: "work", entry: mark } }
        : [],
    );
}

/** Only of lines that stand as they were written: an answer is not worked into the person's own wording. */
function figures(asking: Asking): Question[] {
  const { doc, base, reader } = asking;
  const { ask } = WORDS[reader];
  const page = new Set(textsOfDoc(doc));
  // Keeps only base claims whose exact text stands on the page, so a line that the person has
  // reworded finds no match below and is passed over.
  const lineOf = new Map(base.claims.flatMap(({ cardId, text }) => (page.has(text) ? [[cardId, text]] : [])));
  const lines = jobsOf(asking).flatMap(({ organisation, statements }) =>
    statements.flatMap(({ cardId, answers }) => {
      const text = cardId && lineOf.get(cardId);
      if (!text || isQuantified(text)) return [];
      // A result that lacks only its figure is the easiest to mend; a line that was answered once comes last.
      return { cardId, text, organisation, rank: answers.length ? 2 : statesResult(text) ? 0 : 1 };
    }),
  );
  return lines
    .sort((one, other) => one.rank - other.rank)
    .map(({ cardId, text, organisation }) => {
      const line = quoted(text, reader) + (organisation ? ` (${shortened(organisation, LONGEST_EMPLOYER)})` : "");
      // A line with a figure that still does not count as quantified is asked for its outcome, one
      // that states a result for its measure, any other for its size.
      const label = (hasFigure(text) ? ask.outcome : statesResult(text) ? ask.measure : ask.size)(line);
      return { label, detail: ask.figureLike, topic: { kind: "line", cardId, asksFigure: true } };
    });
}

function skills({ facts, doc, reader }: Asking): Question[] {
  const { ask } = WORDS[reader];
  // Target terms that the listed skills already name are left out of the hint.
  const shown = termsIn(facts.skills.map(({ name }) => name).join("\n"), facts.targetTerms);
  const wanted = facts.targetTerms.filter((term) => !shown.includes(term)).slice(0, NAMED_SKILLS);
  const hint = wanted.length ? ` ${ask.skillsWanted(listed(wanted, reader))}` : "";
  const role = facts.roles.find(isJob)?.title || doc.identity.headline;
  return [
    { label: ask.skills(role && quoted(role, reader)), detail: ask.skillsLike + hint, topic: { kind: "skills" } },
  ];
}

function sections(asking: Asking): Question[] {
  const { facts, reader } = asking;
  const { ask } = WORDS[reader];
  return [
    ...(facts.roles.length ? [] : [{ label: ask.roles, detail: ask.rolesLike, topic: { kind: "roles" } } as const]),
    ...(facts.education.length
      ? []
      : [{ label: ask.education, detail: ask.educationLike, topic: { kind: "education" } } as const]),
    ...(facts.skills.length ? [] : skills(asking)),
  ];
}

/** From so many words on a résumé is not too short. */
export const ENOUGH_WORDS = 300;

const QUESTIONS: Partial<Record<string, { of: (asking: Asking) => Question[]; most?: (asking: Asking) => number }>> = {
  email: { of: contact("email") },
  phone: { of: contact("phone") },
  sections: { of: sections },
  dates: { of: months, most: () => DATES_ASKED },
  length: { of: (asking) => (asking.check.stats.words < ENOUGH_WORDS ? work(asking, workLike(asking)) : []) },
  results: {
    of: (asking) => {
      const lines = figures(asking);
      // With 1 quantified line, 3 more are needed; if only 2 lines can be asked about, questions
      // on whole roles follow them. The limit below is then min(4, 4 - 1 + 1) = 4, while with 3
      // quantified lines it is 2.
      return lines.length < ENOUGH_RESULTS - asking.check.stats.quantified
        ? [...lines, ...work(asking, workLike(asking))]
        : lines;
    },
    // One more than is needed, for nobody knows every figure.
    most: ({ check }) => Math.min(LINES_ASKED, ENOUGH_RESULTS - check.stats.quantified + 1),
  },
  actions: { of: (asking) => work(asking, workLike(asking)) },
  summary: {
    of: ({ reader }) => [
      { label: WORDS[reader].ask.summary, detail: WORDS[reader].ask.summaryLike, topic: { kind: "summary" } },
    ],
  },
  skills: { of: skills },
};

/** A German résumé names work with nouns. */
const OPENINGS: Record<LanguageCode, string[]> = {
  en: ["Led", "Planned", "Trained", "Handled", "Prepared"],
  de: ["Leitung", "Planung", "Betreuung", "Beratung", "Herstellung"],
  th: [],
};

/**
 * The example openings are in the language of the facts, the sentence around them in the reader's.
 * QUESTIONS can refer to this constant before it is set, because its functions run only later.
 */
const workLike = ({ facts, reader }: Asking) =>
  WORDS[reader].ask.workLike(OPENINGS[facts.language].map((verb) => quoted(verb, reader)).join(", "));

/** The same for all questions that ask for the same thing, however they are worded. */
export function subjectOf(topic: Topic): string {
  // Whether a line's question asks for a figure plays no part: the same cardId gives the same key.
  // Topics without entry, card or field, such as skills, have one key for the whole kind.
  const detail = "entry" in topic ? keyOf(topic.entry) : "cardId" in topic ? topic.cardId : "";
  return `${topic.kind} ${detail} ${"field" in topic ? topic.field : ""}`;
}

/** Nothing that the person has declined. What they have answered keeps its words, so that the answer is found again. */
export function questionsOn(checkId: string, asking: Asking): Question[] {
  // An id that is not in the table yields no questions. Where most is absent, the slice at the end
  // has no limit and keeps all.
  const { of, most } = QUESTIONS[checkId] ?? {};
  // Counts only answers saved under their own question. If a subject occurs twice, the later one
  // in the list wins.
  const given = new Map(
    asking.answers.flatMap((one) => (one.topic && one.key === one.question ? [[subjectOf(one.topic), one]] : [])),
  );
  // A digit or a denial given at a finding settles the line's question; words without a number
  // leave it open.
  const toldAtFindings = new Set(
    asking.answers.flatMap(({ key, answer, topic }) =>
      isFindingKey(key) && topic?.kind === "line" && (/\d/.test(answer) || saysNo(answer)) ? subjectOf(topic) : [],
    ),
  );
  return (of?.(asking) ?? [])
    .flatMap((question) => {
      const before = given.get(subjectOf(question.topic));
      if (!before) return toldAtFindings.has(subjectOf(question.topic)) ? [] : question;
      return saysNothing(before.answer) || saysNo(before.answer) ? [] : { ...question, label: before.question };
    })
    .slice(0, most?.(asking));
}
