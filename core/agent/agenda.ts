// What Odalie still has to ask, and what was answered already.
import { CREDIT } from "../ats/grades";
import type { AtsCheckItem } from "../contract/ats";
import type { AgendaItem, SavedVoiceAnswer } from "../contract/voice";
import type { ClarificationAnswer, Diagnosis } from "../contract/workspace";
import { questionsOf } from "../evidence/open-questions";
import { typedIn } from "../evidence/own-line";
import type { Topic, Topics } from "../evidence/topics";
import type { LanguageCode } from "../text/language";

export interface AgendaMaterial {
  /** Null before there was one: then nothing is open. */
  diagnosis: Diagnosis | null;
  answers: readonly ClarificationAnswer[];
  topics: Topics;
  /** Of the résumé's last check. */
  checks: readonly Pick<AtsCheckItem, "id" | "weight" | "status">[];
  language: LanguageCode;
}

/** The check that an answer about a topic helps to pass. */
function checkOf(topic: Topic | undefined): string | undefined {
  switch (topic?.kind) {
    case "contact":
      return topic.field;
    case "missing":
      return topic.field === "period" ? "dates" : undefined;
    case "months":
      return "dates";
    case "line":
    case "work":
      return "results";
    case "skill":
    case "skills":
      return "skills";
    case "roles":
    case "education":
      return "sections";
    case "summary":
      return "summary";
    default:
      return undefined;
  }
}

/** "Results" is passed by several lines, so one answer earns its part only. */
const ANSWERS_TO_PASS: Partial<Record<string, number>> = { results: 4 };

export function agendaOf({ diagnosis, answers, topics, checks, language }: AgendaMaterial): AgendaItem[] {
  const questions = diagnosis ? questionsOf(diagnosis, language) : [];
  const given = new Map(answers.map((answer) => [answer.key, answer]));
  const helped = questions.map(({ key }) => checkOf(topics[key]));
  const total = checks.reduce((sum, { weight }) => sum + weight, 0);

  function pointsOf(checkId: string | undefined): number {
    const check = checks.find(({ id }) => id === checkId);
    if (!check) return 0;
    const sharing = helped.filter((id) => id === checkId).length;
    const lost = (100 * check.weight * (1 - CREDIT[check.status])) / total;
    return Math.round((10 * lost) / Math.max(sharing, ANSWERS_TO_PASS[check.id] ?? 1)) / 10;
  }

  return questions.map(({ key, label, detail }, at) => {
    const { answer = "", decision } = given.get(key) ?? {};
    const points = pointsOf(helped[at]);
    return {
      key,
      question: label,
      ...(detail && { why: detail }),
      done: Boolean(answer || decision),
      ...(decision && { decision }),
      ...(answer && { answer: typedIn(answer) }),
      ...(points && { points }),
    };
  });
}

export const openIn = (agenda: readonly AgendaItem[]) => agenda.filter(({ done }) => !done);

/** The same list in numbers; `points` is what the open answers are worth on the check. */
export function agendaCounts(agenda: readonly AgendaItem[]): { open: number; done: number; points: number } {
  const open = openIn(agenda);
  const points = open.reduce((sum, item) => sum + (item.points ?? 0), 0);
  return { open: open.length, done: agenda.length - open.length, points };
}

/** All that the person has said or decided, also on questions that are no longer asked. */
export const savedAnswersOf = (answers: readonly ClarificationAnswer[]): SavedVoiceAnswer[] =>
  answers.map(({ key, question, answer, decision = "provided" }) => ({
    key,
    question,
    answer: typedIn(answer),
    decision,
  }));
