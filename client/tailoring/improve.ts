import type { ActionFields } from "../../core/contract/actions/all";
import type { TailoringRun } from "../../core/contract/tailoring";
import { cvApi } from "../access/cv-api";
import { ceEnsureSourceDesign } from "../intake/source-design";
import { tlRun } from "./replies";

/**
 * Makes a copy for a job, and its letter. The copy takes over the look and the photo of the uploaded résumé, so these are
 * read first.
 */
export async function improve(order: ActionFields<"improve">): Promise<TailoringRun> {
  await ceEnsureSourceDesign();
  const run = tlRun(await cvApi("improve", order));
  return run.coverLetter ? run : { ...run, ...(await letterFor(run, order.jobId)) };
}

async function letterFor({ generatedCvId }: TailoringRun, jobId: string) {
  try {
    const { coverLetter, worded: letterWorded = [] } = await cvApi("cover_letter", { jobId, generatedCvId });
    return { coverLetter, letterWorded };
  } catch {
    // The copy is whole without it, and its letter can still be asked for there.
    return {};
  }
}
