import { local } from "../common/storage";

const keyFor = (jobId: string) => `cv_sent_${jobId}`;

/** Which résumé goes out with the letter for a job, once the person has chosen between their own and the copy. */
export const sentResume = {
  isOwn(jobId: string): boolean | undefined {
    const kept = local.readText(keyFor(jobId));
    return kept === null ? undefined : kept === "own";
  },
  choose: (jobId: string, isOwn: boolean) => void local.writeText(keyFor(jobId), isOwn ? "own" : "copy"),
};
