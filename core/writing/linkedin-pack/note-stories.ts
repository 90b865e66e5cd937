// The notes that tell what came of somebody's work and can be published as they stand.
import { statesAmount } from "../../evidence/amounts";
import type { Facts, Statement } from "../../evidence/facts";
import { weighed } from "../lines";
import { withoutStop } from "../sentences";
import { storyIn } from "../stories/telling";
import { isPublicIn } from "./publishable";
import type { ShownLine } from "./shown";

export const LONGEST_STORY = 500;

/** By the note, the strongest first. */
export function storiesOf(facts: Facts): Map<Statement, ShownLine> {
  const told = facts.further.filter(isPublicIn(facts)).flatMap((note) => {
    const story = storyIn(note);
    const isFit = story?.result && note.claim.length <= LONGEST_STORY && (note.of || statesAmount(story.result));
    const line = { ...weighed(withoutStop(note.claim)), hasResult: true, isAnswer: true, isTalked: false };
    return isFit ? [[note, line] as const] : [];
  });
  return new Map(told.sort(([, one], [, other]) => other.strength - one.strength));
}
