import type { LinkedInUpdatePack } from "../../../core/contract/linkedin";
import type { Workspace } from "../../../core/contract/workspace";
import { wzParseClar } from "../../../core/evidence/clarifications";

interface Compared extends Partial<Pick<Workspace, "diagnosis" | "target">> {
  linkedin_audit?: Pick<LinkedInUpdatePack, "createdAt" | "contradictions">;
}

/** What the material left open and the person has neither corrected nor answered since. */
export function stillOpen({ diagnosis, linkedin_audit: audit, target }: Compared = {}) {
  const answered = Object.keys(wzParseClar(target?.clarifications));
  const isOpen = (asked: string) => !answered.some((question) => question.endsWith(asked));
  // Both hold the résumé against the profile, and the later one knows what was corrected in between.
  const latest = audit && audit.createdAt > (diagnosis?.createdAt ?? "") ? audit : diagnosis;
  return {
    contradictions: (latest?.contradictions ?? []).filter(({ between }) => isOpen(between)),
    missing: (diagnosis?.missingEvidence ?? []).filter(isOpen),
  };
}
