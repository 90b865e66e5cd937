// What the tailoring service tells, so that screens can rely on it.
import type {
  ChangePlan,
  ChangePriority,
  SkillCoverage,
  TailoringRun,
  TailoringStatus,
} from "../../core/contract/tailoring";
import { isRecord, whole } from "../../core/contract/whole";

const LEVELS: readonly string[] = ["high", "medium", "low"] satisfies ChangePriority["level"][];

export const tlStrings = (value: string[] | undefined) => whole(value, [""]);

/** Without a number of its own, a posting asks for as many skills as are listed. */
export function tlCoverage(value: SkillCoverage | undefined): SkillCoverage {
  const coverage = whole(value, { matched: [""], partial: [""], missing: [""] });
  const { matched, partial, missing } = coverage;
  const total = value ? Number(value.total) : 0;
  const listed = matched.length + partial.length + missing.length;
  return { ...coverage, total: Number.isFinite(total) ? Math.max(0, total) : listed };
}

const PRIORITY = { title: "", change: "", why: "", area: "" } as const;

/** Nothing when there is no plan. A change that nobody is named for can be made by a run. */
export function tlPlan(value: ChangePlan | undefined): ChangePlan | undefined {
  if (!isRecord(value)) return undefined;
  const plan = whole(value, { summary: "", priorities: [PRIORITY], questions: [""] });
  const priorities = plan.priorities
    .filter(({ title }) => title)
    .map(
      ({ level, owner, ...said }): ChangePriority => ({
        ...said,
        level: LEVELS.includes(level) ? level : "medium",
        owner: owner === "you" ? owner : "we",
      }),
    );
  return { ...plan, priorities, fields: isRecord(plan.fields) ? plan.fields : {} };
}

export function tlStatus(reply: TailoringStatus): TailoringStatus {
  // An answer that is no record was read as an empty one.
  if (!Object.keys(reply).length) throw new Error("The tailoring details could not be loaded. Please try again.");
  const { coverage, coverageHeld, settled } = reply;
  return {
    ...reply,
    coverage: tlCoverage(coverage),
    coverageHeld: tlCoverage(coverageHeld),
    settled: tlStrings(settled),
  };
}

export function tlRun(reply: TailoringRun): TailoringRun {
  const run = whole(reply, {
    job: { title: "", company: "" },
    report: {
      improvementsMade: [""],
      suggestions: [""],
      settled: [""],
      aheadOfOriginal: { ats: true, match: true },
      startsFromEdited: false,
    },
    validation: { issues: [""] },
    waiting: [{ key: "", question: "", answer: "" }],
    doubtful: [{ head: { title: "", org: "", location: "", dates: "" } }],
  });
  const { report } = run;
  const coverageBefore = tlCoverage(report.coverageBefore);
  return { ...run, report: { ...report, coverageBefore, coverageAfter: tlCoverage(report.coverageAfter) } };
}
