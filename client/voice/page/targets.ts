import { zmvInsideSurface, zmvVisible } from "./geometry";
import { currentSnapshot } from "./snapshot";
import { zmvEvidenceSurface } from "./surface";

let zmvBrowserEvidenceId = "";

/** The evidence card that the latest search ranked highest; "" when it found none. */
export function rememberFoundEvidence(id: string): void {
  zmvBrowserEvidenceId = id;
}

export interface Target {
  surface: HTMLElement;
  element: Element;
  /** The view had expired, and the card was found anew. */
  recovered: boolean;
}

/** The element that the agent means, as long as she has seen it lately and it is still in sight. */
export function zmvTargetForAction(snapshotId: string, targetId: string, action: string): Target {
  const snapshot = currentSnapshot();
  const surface = zmvEvidenceSurface();
  if (!snapshot || snapshot.id !== snapshotId || Date.now() > snapshot.expiresAt) {
    const element = action === "open" ? foundEvidence(surface) : undefined;
    if (element) return { surface, element, recovered: true };
    throw new Error("This browser view has expired. Inspect the current allowed workspace screen again before acting.");
  }
  if (!surface.contains(snapshot.root) && !snapshot.root.contains(surface)) {
    throw new Error("The Evidence page changed. Inspect it again before acting.");
  }
  const element = snapshot.nodes.get(targetId);
  if (!element || !zmvInsideSurface(surface, element) || !zmvVisible(element)) {
    throw new Error("That control is no longer visible. Inspect the current allowed workspace screen again.");
  }
  return { surface, element, recovered: false };
}

function foundEvidence(surface: Element): Element | undefined {
  const items = [...surface.querySelectorAll<HTMLElement>("[data-zm-evidence-item]")].filter(zmvVisible);
  return items.find(({ dataset }) => dataset.zmEvidenceItem === zmvBrowserEvidenceId) ?? items[0];
}
