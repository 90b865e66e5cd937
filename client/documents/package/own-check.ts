import { isSameResume } from "../../../core/ats/same-resume";
import type { AtsState } from "../../../core/contract/ats";
import { atsNorm } from "../../../core/text/plain";

/** The device keeps its last check also when another résumé was imported since, which may be another person's. */
export function isCheckOf(
  resumeText: string,
  { rawText, source, profile }: Pick<AtsState, "rawText" | "source"> & { profile: Pick<AtsState["profile"], "name"> },
): boolean {
  if (source !== "ats_resume" && source !== "recruiter_resume") return isSameResume(resumeText, rawText);
  // A résumé that we wrote has other lines than the one it was written from.
  return Boolean(profile.name && atsNorm(resumeText).includes(atsNorm(profile.name)));
}
