import { ceApi } from "../access/ce-api";
import { ceClearEvidenceState } from "../access/evidence-state";
import type { Go } from "../common/screens";
import { publish } from "../common/surface";

/** Leads into the evidence work; a new evidence starts without what the device kept for another one. */
export async function zmEnterEvidence(go?: Go, intent: "open" | "new" = "open"): Promise<true> {
  const reply = await ceApi("ce_evidence_start", { intent }).catch(() => null);
  if (reply?.action === "created") ceClearEvidenceState();
  go?.("career");
  return true;
}

declare module "../common/surface" {
  interface Surface {
    zmEnterEvidence: typeof zmEnterEvidence;
  }
}
publish({ zmEnterEvidence });
