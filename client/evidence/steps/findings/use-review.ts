import { useRef, useState } from "react";
import type { CareerTarget, ClarificationAnswer, Diagnosis } from "../../../../core/contract/workspace";
import { clarificationsOf, wzParseClar } from "../../../../core/evidence/clarifications";
import { questionsOf } from "../../../../core/evidence/open-questions";
import { dropDraft, readDraft, useKeptDraft } from "../../../workspace/parts/draft";
import {
  type Answers,
  answerTo,
  type Decisions,
  decisionsIn,
  draftOf,
  type SetDecisions,
  typingOver,
  useWzDecisions,
  wzSaveAnswers,
  wzSaveFindings,
} from "../answers";
import { REVIEWED_ISSUES } from "./questions";

const byKey = (stored: readonly ClarificationAnswer[]): Answers =>
  Object.fromEntries(stored.map(({ key, answer }) => [key, answer]));

/**
 * The answers and decisions of the findings step. What is typed here lies over what is stored; the target's copy of the
 * answers may be older than the store, so it is only shown until the store is known, and is never written back.
 */
export function useReview(diagnosis: Diagnosis, target: CareerTarget, onKept: (target: CareerTarget) => void) {
  const questions = questionsOf(diagnosis);
  const [stored, setStored] = useState<Answers>();
  const [typed, setTyped] = useState<Answers>(() => readDraft("answers"));
  const [begun] = useState(() => decisionsIn(readDraft("decisions")));
  const [decisions, setDecisions] = useWzDecisions((loaded) => setStored(byKey(loaded)), begun);
  const [wasTouched, setTouched] = useState(Object.keys(begun).length > 0);
  const [savedDecisions, setSavedDecisions] = useState<Decisions>();
  const lastSave = useRef<Promise<unknown>>(Promise.resolve());

  const copy = wzParseClar(target.clarifications);
  const known = stored ?? Object.fromEntries(questions.map(({ key, label }) => [key, copy[label] ?? ""]));
  const answers = { ...known, ...typed };

  const decide: SetDecisions = (change) => {
    setDecisions(change);
    setTouched(true);
  };

  /** One after the other, so that the latest words are the ones that stay. */
  function inTurn<Result>(save: () => Promise<Result>): Promise<Result> {
    const saving = lastSave.current.then(save, save);
    lastSave.current = saving;
    return saving;
  }

  async function saveAnswers() {
    // An empty one withdraws what was said or decided, perhaps to Odalie, so only one that was emptied here is sent.
    const sent = questions.filter((asked) => asked.key in typed || (stored && answerTo(asked, answers)));
    const saved = await wzSaveAnswers(sent, answers, "guided");
    if (!saved) return target;
    setStored(byKey(saved));
    const answered = { ...target, clarifications: clarificationsOf(saved) };
    onKept(answered);
    return answered;
  }

  const unsaved = questions.filter((asked) => answerTo(asked, answers) !== answerTo(asked, known));
  const hasDecided = wasTouched && decisions !== savedDecisions;
  useKeptDraft("answers", Object.fromEntries(unsaved.map(({ key }) => [key, answers[key]])));
  useKeptDraft("decisions", hasDecided ? draftOf(decisions) : {});

  return {
    questions,
    answers,
    setAnswers: typingOver(known, setTyped),
    decisions,
    setDecisions: decide,
    hasDecided,
    hasUnsaved: unsaved.length > 0,
    /** Saves the answers alone: a decision can still be dropped while the review is open. */
    keepAnswers: () => inTurn(saveAnswers),
    /** Saves decisions and answers, and gives the target that carries them. */
    persist: () =>
      inTurn(async (): Promise<CareerTarget> => {
        await wzSaveFindings(diagnosis.priorityIssues.slice(0, REVIEWED_ISSUES), decisions);
        setSavedDecisions(decisions);
        const saved = await saveAnswers();
        // Going on leaves the step before it is drawn again.
        dropDraft("answers");
        dropDraft("decisions");
        return saved;
      }),
  };
}
