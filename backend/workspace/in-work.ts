import { refuseOtherEvidence } from "../actions/action";
import { type Owner, startResume } from "../ats/resume-in-work";
import type { EvidenceId } from "../store/evidences";
import { changeResumes, markUsed, resumeInWork } from "../store/resumes";

/** A change of the evidence in work, in the owner's turn. The first thing that somebody saves makes their evidence. */
export function changeEvidence<Result>(
  owner: Owner & { namedEvidence: string },
  change: (evidence: EvidenceId) => Promise<Result>,
): Promise<Result> {
  const { services, ownerKey } = owner;
  return changeResumes(services.database, ownerKey, async () => {
    // Another tab may have opened another one while this change waited for its turn.
    await refuseOtherEvidence(services.database, ownerKey, owner.namedEvidence);
    const resumeId = (await resumeInWork(services.database, ownerKey)) ?? (await startResume(owner));
    await markUsed(services.database, ownerKey);
    return change({ ownerKey, resumeId });
  });
}
