// A person's answers and their decisions on findings: facts for every document written afterwards.
import { type Dispatch, type SetStateAction, useEffect, useEffectEvent, useState } from "react";
import type { AnswerSource, ClarificationAnswer, FindingDecision } from "../../../core/contract/workspace";
import { wzFindingKey } from "../../../core/evidence/clarifications";
import type { OpenQuestion } from "../../../core/evidence/open-questions";
import { ceApi } from "../../access/ce-api";
import { listen } from "../../common/events";
import type { Draft } from "../../workspace/parts/draft";

export type ReviewQuestion = OpenQuestion;

/** By the key of their question. */
export type Answers = Readonly<Record<string, string>>;
export type SetAnswers = Dispatch<SetStateAction<Answers>>;

/** `text` counts only while the mode is "provided". */
export interface Decision {
  mode: FindingDecision | "";
  text: string;
}

/** By the finding key of their issue's title. */
export type Decisions = Readonly<Record<string, Decision>>;
export type SetDecisions = Dispatch<SetStateAction<Decisions>>;

/** Changes answers that are typed over those known before. */
export const typingOver =
  (known: Answers, setTyped: SetAnswers): SetAnswers =>
  (change) =>
    setTyped((last) => {
      const before = { ...known, ...last };
      const after = typeof change === "function" ? change(before) : change;
      return { ...last, ...Object.fromEntries(Object.entries(after).filter(([key, text]) => text !== before[key])) };
    });

export const answerTo = ({ key }: ReviewQuestion, answers: Answers) => answers[key]?.trim() ?? "";

const MODES = ["auto", "provided", "ignored"] as const;

/** In a draft, a decision is its mode, a colon and its text. */
export const draftOf = (decisions: Decisions): Draft =>
  Object.fromEntries(Object.entries(decisions).map(([key, { mode, text }]) => [key, `${mode}:${text}`]));

export function decisionsIn(draft: Draft): Decisions {
  return Object.fromEntries(
    Object.entries(draft).map(([key, kept]) => {
      const mode = MODES.find((name) => kept.startsWith(`${name}:`)) ?? "";
      return [key, { mode, text: kept.slice(mode.length + 1) }];
    }),
  );
}

/**
 * The stored decisions, under those made in this view meanwhile. `onLoaded` hears all that is stored, and hears it
 * again when more has been told elsewhere, as in a call.
 */
export function useWzDecisions(
  onLoaded?: (stored: ClarificationAnswer[]) => void,
  begun: Decisions = {},
): [Decisions, SetDecisions] {
  const [decisions, setDecisions] = useState(begun);

  const take = useEffectEvent((stored: ClarificationAnswer[]) => {
    const decided = stored
      .filter(({ source }) => source === "finding")
      .map(({ key, decision = "provided", answer }): [string, Decision] => [key, { mode: decision, text: answer }]);
    setDecisions((own) => ({ ...Object.fromEntries(decided), ...own }));
    onLoaded?.(stored);
  });

  useEffect(() => {
    let latest = 0;
    const read = () => {
      const own = ++latest;
      ceApi("ce_answers").then(
        ({ answers }) => own === latest && take(answers),
        // They stay in force unseen: an issue without a decision is never sent.
        () => {},
      );
    };
    read();
    const stop = listen("zm:evidence-updated", read);
    return () => {
      latest = -1;
      stop();
    };
  }, []);

  return [decisions, setDecisions];
}

/** Gives all stored answers, or null when no issue had a decision. One that was pressed off again is withdrawn. */
export async function wzSaveFindings(issues: readonly { title: string }[], decisions: Decisions) {
  const answers = issues.flatMap(({ title }) => {
    const key = wzFindingKey(title);
    const decided = decisions[key];
    if (!decided) return [];
    const { mode, text = "" } = decided;
    if (!mode) return [{ key, question: title, answer: "" }];
    const answer = mode === "provided" ? text.trim() : "";
    return [{ key, question: title, answer, decision: mode === "provided" && !answer ? ("auto" as const) : mode }];
  });
  return answers.length ? (await ceApi("ce_answers_save", { answers, source: "finding" })).answers : null;
}

/** Gives all stored answers, or null without questions. A question left empty withdraws its earlier answer. */
export async function wzSaveAnswers(
  questions: readonly ReviewQuestion[],
  given: Answers,
  source: Exclude<AnswerSource, "finding">,
) {
  const answers = questions.map((asked) => ({
    key: asked.key,
    question: asked.label || asked.key,
    answer: answerTo(asked, given),
  }));
  return answers.length ? (await ceApi("ce_answers_save", { answers, source })).answers : null;
}
