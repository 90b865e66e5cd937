// The checks that a written résumé does not pass: what each costs, and whose turn it is.
import { opensWithDeed } from "../../ats/deeds";
import { CREDIT } from "../../ats/grades";
import { firstPersonWords, genericPhrases } from "../../ats/wording";
import type { SentCheck } from "../../contract/actions/evidence";
import type { OpenItem, RecheckPlan } from "../../contract/recheck";
import { wzFindingKey } from "../../evidence/clarifications";
import { translated } from "../../evidence/diagnosis/measured";
import { nameOf } from "../../evidence/entries";
import { listed, quoted } from "../../evidence/quoting";
import type { KeptAnswer, Topic, Topics } from "../../evidence/topics";
import { LANGUAGE_CODES, type LanguageCode } from "../../text/language";
import { atsNorm } from "../../text/plain";
import { textsOfDoc } from "../resume/texts";
import { asSentence } from "../sentences";
import { estimateOf } from "./estimate";
import { type Asking, ENOUGH_RESULTS, ENOUGH_WORDS, type Question, questionsOn, subjectOf } from "./questions";
import { type Revising, type Revision, revised } from "./revise";
import { WORDS } from "./words/words";

/**
 * Tries an improvement of the résumé and sorts each open check by what the trial did to it: left
 * by decision, mendable by the writer, held back by the person's own edit, or in need of advice
 * and perhaps an answer. shortfallsOf does this and comes first, since planOf and openItemsOf work
 * from the list it returns. planOf makes fixes, a limited round of questions and the topics for
 * their answers; openItemsOf makes a flat list with an owner for each entry. The tried résumé is
 * only measured and quoted, not returned.
 */
type Item = SentCheck["checks"][number];

export type Trial = Omit<Asking, "doc"> & Pick<Revising, "resume" | "base" | "written">;

interface Reviewing extends Asking {
  /** What improving would make of the résumé now. */
  revision: Revision;
}

interface Shortfall {
  id: string;
  title: string;
  points: number;
  /** What the check measured. */
  why: string;
  /** What is to be done. */
  action: string;
  isMendable: boolean;
  questions: Question[];
}

const OF_THE_DESIGN = ["text_layer", "columns", "tables", "header_footer", "glyphs"];
const ENOUGH_ACTIONS = 5;
const MOST_QUESTIONS = 10;
const QUOTED_LINES = 2;
const LONGEST_ADDRESS = 100;

export const openChecks = ({ checks }: SentCheck) => checks.filter(({ status }) => status !== "pass");

/** Decisions are kept under the title that the person saw, in whichever language. */
export const decisionKeys = ({ label }: Item) =>
  LANGUAGE_CODES.map((language) => wzFindingKey(translated(label, language) ?? label));

/**
 * An "ignored" decision counts if its key fits the check's title in any supported language, so it
 * outlasts a change of the reader's language.
 */
export const leftChecks = ({ checks }: SentCheck, answers: readonly KeptAnswer[]) =>
  checks.flatMap((item) =>
    answers.some(({ key, decision }) => decision === "ignored" && decisionKeys(item).includes(key)) ? item.id : [],
  );

const isUnspecific = (text: string) => genericPhrases(atsNorm(text)).length + firstPersonWords(atsNorm(text)) > 0;

/** One of the lines that the writer would reword for a check. */
function exampleOf(id: string, { revision, reader }: Reviewing): string {
  // For voice this is an unspecific line that the trial took out and did not replace, for actions
  // one that opens with a deed only in its new wording. Other checks find nothing and get an empty
  // example.
  const edit = revision.applied.find(({ old = "", new: text }) =>
    id === "voice" ? isUnspecific(old) && !text : id === "actions" && old && !opensWithDeed(old) && opensWithDeed(text),
  );
  return edit?.old ? WORDS[reader].example(quoted(edit.old, reader), edit.new && quoted(edit.new, reader)) : "";
}

/** What would pass a check, where more can be said than the check's own advice. */
function adviceOn(id: string, { check: { stats }, facts, doc, reader }: Reviewing): string | undefined {
  const { advice } = WORDS[reader];
  // Undefined makes shortfallsOf fall back on the check's own fix, as here for a document that is
  // already the ats variant.
  if (OF_THE_DESIGN.includes(id)) return doc.variant === "ats" ? undefined : advice.design;
  switch (id) {
    case "results":
      return advice.results(ENOUGH_RESULTS - stats.quantified);
    case "actions":
      return advice.actions(ENOUGH_ACTIONS - stats.actionLines);
    case "skills":
      return advice.skills;
    case "length": {
      if (stats.words < ENOUGH_WORDS) return advice.longer(ENOUGH_WORDS - stats.words);
      // Roles come newest first, so slice(1) spares the newest and the sort finds the older one
      // with the most statements. The slice is also a copy, which keeps facts.roles in order. With
      // a single role, the check's own fix is used.
      const [longest] = facts.roles.slice(1).sort((one, other) => other.statements.length - one.statements.length);
      return longest && advice.shorter(quoted(nameOf(longest), reader));
    }
    case "voice": {
      // The check also counts the "me" of an address, which nobody can reword.
      const lines = textsOfDoc(doc).filter(
        (text) => isUnspecific(text) && !/^\S*\.\S+$/.test(text.slice(0, LONGEST_ADDRESS)),
      );
      const examples = lines.slice(0, QUOTED_LINES).map((line) => quoted(line, reader));
      return examples.length ? advice.voice(listed(examples, reader)) : undefined;
    }
    default:
      return undefined;
  }
}

/**
 * The dearest first. Their points add up to what the score lacks. An improvement is tried, which tells what the writer
 * can mend alone.
 */
export function shortfallsOf(trial: Trial): Shortfall[] {
  const { check, answers, resume, reader } = trial;
  const { doc } = resume.content;
  const left = leftChecks(check, answers);
  const revision = revised({ ...trial, left, isRewrite: false });
  const reviewing = { ...trial, doc, revision };
  const words = WORDS[reader];
  const said = (english: string) => translated(english, reader);
  const [now, improved] = [estimateOf(doc), estimateOf(revision.resume.content.doc)];
  // The writer's version without the person's edits. Where it scores higher than the improved
  // résumé, those edits are what holds the check back.
  const unedited = estimateOf(revision.base.doc);
  const total = check.checks.reduce((sum, { weight }) => sum + weight, 0);
  // A check costs its share of the total weight, less the credit that its status still earns:
  // weight 5 of 50 at half credit costs 100 * 5 * 0.5 / 50 = 5 points.
  const costOf = ({ weight, status }: Item) => (100 * weight * (1 - CREDIT[status])) / total;
  let counted = 0;
  return openChecks(check)
    .sort((one, other) => costOf(other) - costOf(one))
    .map((item) => {
      const { id, label, detail, fix } = item;
      // Points are differences of the rounded running sum, so that they add up to the rounded
      // total. Three costs of 3.4 become 3, 4 and 3, which make 10; rounded one by one they would
      // make 9.
      const before = Math.round(counted);
      counted += costOf(item);
      const measured = {
        id,
        title: said(label) ?? label,
        why: asSentence(said(detail) ?? ""),
        points: Math.round(counted) - before,
      };
      const advice = adviceOn(id, reviewing) ?? said(fix) ?? fix;
      const settled = (action: string) => ({ ...measured, action, isMendable: false, questions: [] });
      // This case goes first: a check that the person chose to leave gets no questions and is not
      // called mendable, even if the trial would raise it.
      if (left.includes(id)) return settled(`${words.left} ${advice}`);
      // Any gain makes a check mendable, but questions are added only where the gain stops short
      // of a pass.
      if (improved(id) > now(id)) {
        const action = `${words.mendable} ${exampleOf(id, reviewing)}`.trim();
        const questions = improved(id) < CREDIT.pass ? questionsOn(id, reviewing) : [];
        return { ...measured, action, isMendable: true, questions };
      }
      if (unedited(id) > improved(id)) return settled(`${words.ownEdit} ${said(fix) ?? fix}`);
      return { ...measured, action: advice, isMendable: false, questions: questionsOn(id, reviewing) };
    });
}

/** What is typed at a fix was not asked about any one line or role. */
function topicAtFix({ id, questions: [first, second] }: Shortfall): Topic | undefined {
  if (!first) return undefined;
  if (first.topic.kind === "line" || first.topic.kind === "work") return { kind: "deeds" };
  // With two questions, or for dates, one typed answer could not be matched to its entry, so
  // planOf files no topic under that title.
  return second || id === "dates" ? undefined : first.topic;
}

/** `topics` tell where the answers will belong, by the keys under which the page saves them. */
export function planOf(
  shortfalls: readonly Shortfall[],
  check: SentCheck,
  reader: LanguageCode,
): { plan: RecheckPlan; passed: string[]; topics: Topics } {
  // Every check gets its first question before any gets its second.
  const inTurn = shortfalls
    .flatMap(({ questions }, rank) => questions.map((question, nth) => ({ question, rank, nth })))
    .sort((one, other) => one.nth - other.nth);
  const subjects = new Set<string>();
  // Repeats are dropped before the limit is applied, so they take up no places. Checks with
  // questions A1, A2 and B1 take turns as A1, B1, A2; the last sort puts those that are kept back
  // by check, as A1, A2, B1.
  const questions = inTurn
    .filter(({ question: { topic } }) => !subjects.has(subjectOf(topic)) && subjects.add(subjectOf(topic)))
    .slice(0, MOST_QUESTIONS)
    .sort((one, other) => one.rank - other.rank)
    .map(({ question }) => question);

  const asked = new Set(questions.map(({ label }) => label));
  const atFixes = shortfalls.flatMap((shortfall) => {
    const topic = topicAtFix(shortfall);
    return topic ? [[wzFindingKey(shortfall.title), topic]] : [];
  });
  return {
    plan: {
      fixes: shortfalls.map(({ title, why, action, points, isMendable, questions }) => ({
        title,
        what: [why, action, WORDS[reader].worth(points)].filter(Boolean).join(" "),
        isMendable,
        needsAnswer: !isMendable && questions.length > 0,
        question: isMendable ? undefined : questions.find(({ label }) => asked.has(label))?.label,
      })),
      questions: questions.map(({ label, detail }) => ({ key: label, label, detail })),
    },
    passed: check.checks
      .filter(({ status }) => status === "pass")
      .sort((one, other) => other.weight - one.weight)
      .map(({ label }) => translated(label, reader) ?? label),
    topics: Object.fromEntries([...atFixes, ...questions.map(({ label, topic }) => [label, topic])]),
  };
}

/** `still`: what the last change could not settle. */
export function openItemsOf(
  shortfalls: readonly Shortfall[],
  still: readonly string[],
  reader: LanguageCode,
): OpenItem[] {
  const unsettled = still.map((why): OpenItem => ({ title: WORDS[reader].unsettled, why, points: 0, owner: "you" }));
  const asked = new Set<string>();
  const items = shortfalls.map(({ title, why, points, action, isMendable, questions }): OpenItem => {
    if (isMendable) return { title, points, owner: "writer", why, action };
    // Two items that share questions X and Y link to X and then to Y. Only an item whose questions
    // are all taken repeats its first one.
    const question = (questions.find(({ label }) => !asked.has(label)) ?? questions[0])?.label;
    if (!question) return { title, points, owner: "you", why, action };
    asked.add(question);
    return { title, points, owner: "you", why: `${why} ${action}`.trim(), question };
  });
  return [...unsettled, ...items];
}
