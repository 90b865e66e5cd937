// Which side of a contradiction is right its owner has said. What then waits to be corrected is the profile.
import { contradictionKey } from "../../evidence/clarifications";
import type { Conflict } from "../../evidence/contradictions";
import type { Facts } from "../../evidence/facts";
import { datesLike } from "../../evidence/help/dates-like";
import { shortened } from "../../text/words";
import { type Job, says } from "./subject";

export type Disagreement = Conflict<Job>;

/** Whoever typed a third answer has changed their career with it, so the contradiction reads otherwise than when it was asked. */
const answerTo = ({ answers }: Facts, { contradiction, inResume, onLinkedIn }: Disagreement) =>
  answers.find(
    ({ key, answer }) =>
      key === contradictionKey(contradiction) || (says(answer, inResume) && key.endsWith(shortened(onLinkedIn))),
  );

export const isDecidedIn = (facts: Facts) => (conflict: Disagreement) => answerTo(facts, conflict) !== undefined;

/** "Neither", "both" and "Chef, not cook" decide, too, and leave nothing to correct that we could name. */
export const isForResume =
  (facts: Facts) =>
  (conflict: Disagreement): boolean => {
    const { answer = "" } = answerTo(facts, conflict) ?? {};
    const { inResume, onLinkedIn } = conflict;
    return says(answer, inResume) && (says(inResume, onLinkedIn) || !says(answer, onLinkedIn));
  };

/** What the profile has, as its owner writes dates. */
export const thereIn = ({ language }: Facts, { field, inResume, onLinkedIn }: Disagreement) =>
  field === "period" ? datesLike(inResume, onLinkedIn, language) : onLinkedIn;
