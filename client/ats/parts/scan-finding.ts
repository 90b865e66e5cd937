import type { AtsCheck, AtsCheckItem } from "../../../core/contract/ats";

/** The finding that a file holds pictures of text. Every other finding then speaks of a text that is not there. */
export function scanFinding(check: AtsCheck | null): AtsCheckItem | undefined {
  return check?.checks.find(({ id, status }) => id === "text_layer" && status === "fail");
}
