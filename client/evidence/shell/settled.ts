// What the upload and the tailoring have settled before the guided steps are opened.
import type { CareerWorkspace } from "../../../core/contract/workspace";
import { ceApi } from "../../access/ce-api";
import { isResumeText } from "../../workspace/drop/resume-text";
import { loadWork } from "../run/generation";
import { roleOfTitle } from "../steps/goal/prefill";

/** Whoever tailored a copy applies for that job. */
function roleTailoredFor({ deliverables }: CareerWorkspace): string {
  const titles = deliverables.flatMap(({ jobTitle, created_at }) => (jobTitle ? { jobTitle, created_at } : []));
  const latest = titles.toSorted((one, other) => other.created_at.localeCompare(one.created_at))[0];
  return roleOfTitle(latest?.jobTitle ?? "");
}

/**
 * The work with its findings and statements, also when the résumé was only checked so far: nobody has to have it checked
 * again here. What holds the check up is told at the step that starts it.
 */
export async function withKnownCheck(work: CareerWorkspace): Promise<CareerWorkspace> {
  const { workspace, cards } = work;
  if (!workspace || workspace.diagnosis || cards.length || !isResumeText(workspace.source_text)) return work;
  const roles = workspace.target.roles?.trim() ? "" : roleTailoredFor(work);
  try {
    if (roles) await ceApi("ce_save_target", { target: { roles } });
    await ceApi("ce_diagnose", {});
    return await loadWork();
  } catch {
    return work;
  }
}
