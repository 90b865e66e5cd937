import type { LinePurpose } from "../contract/answer-line";
import { skillOf } from "../trades/skills/vocabulary";
import { languageAsked } from "./told-language";
import type { Topic } from "./topics";

/** What the answer to a question becomes; nothing for one that is no line, as an employer's name. */
export function purposeOf(topic: Topic): LinePurpose | undefined {
  switch (topic.kind) {
    case "skill":
      return skillOf(topic.name)?.isPaper ? "paper" : "deed";
    case "demand":
      if (topic.isForLetter) return undefined;
      if (languageAsked(topic.asked)) return "language";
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
