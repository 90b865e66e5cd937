import type { LinePurpose } from "../contract/answer-line";
import { skillOf } from "../trades/skills/vocabulary";
import type { Topic } from "./topics";

/** What the answer to a question becomes; nothing for one that is no line of work, as an employer's name. */
export function purposeOf(topic: Topic): LinePurpose | undefined {
  switch (topic.kind) {
    case "skill":
      return skillOf(topic.name)?.isPaper ? "paper" : "deed";
    case "demand":
      if (topic.isForLetter) return undefined;
      return topic.isHeld ? "paper" : "deed";
    case "deeds":
    case "told":
      return "deed";
    case "work":
      return "work";
    case "line":
      return "addition";
    default:
      return undefined;
  }
}
