import type { EvidenceCard } from "../../../core/contract/workspace";

const LONGEST_NAME = 160;
const LONGEST_TITLE = 180;

/** The attributes by which the voice agent finds a card's element, names it and brings it into view. */
export function cardMarks({ id, claim }: Pick<EvidenceCard, "id" | "claim">) {
  const title = claim || "Untitled evidence";
  return {
    tabIndex: -1,
    "aria-label": `Evidence: ${title.slice(0, LONGEST_NAME)}`,
    "data-zm-evidence-item": id,
    "data-zm-evidence-title": title.slice(0, LONGEST_TITLE),
  };
}
