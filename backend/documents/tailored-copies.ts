import type { Deliverable } from "../../core/contract/deliverable";
import type { TailoredCopy } from "../../core/contract/package";
import type { Database } from "../store/engine/database";
import type { ResumeRow } from "../store/resumes";
import { latestRuns } from "../store/tailoring";

export const sourceName = ({ file_name }: ResumeRow) => file_name || "Resume";

/** For the package, the oldest first. `documents` are the résumé's current ones. */
export async function tailoredCopies(
  database: Database,
  ownerKey: string,
  resume: ResumeRow,
  documents: readonly Deliverable[],
): Promise<TailoredCopy[]> {
  const runs = await latestRuns(database, ownerKey, resume.id);
  return runs.reverse().flatMap(({ id, document_id, job, report }) => {
    const document = documents.find((one) => one.id === document_id);
    if (document?.kind !== "tailored_resume") return [];
    const { coverageBefore: before, coverageAfter: after, chanceBefore, chanceAfter } = report;
    return {
      id,
      company: job.company,
      jobTitle: job.title,
      createdAt: document.created_at,
      designed: true,
      cv: document.content.cv,
      ...(document.coverLetter && { coverLetter: document.coverLetter.text }),
      changes: {
        from: sourceName(resume),
        skillsBefore: before.matched.length,
        skillsAfter: after.matched.length,
        skillsTotal: after.total,
        chanceBefore,
        chanceAfter,
        added: after.matched.filter((skill) => !before.matched.includes(skill)),
        madeChanges: report.improvementsMade,
        missing: after.missing,
      },
    };
  });
}
