// not translated: the texts of a file

import type { AtsCheck, AtsState } from "../../../core/contract/ats";
import type { PackageAnalysis } from "../../../core/contract/package";
import { filled } from "../../../core/resume/cv-page";
import { dateIn } from "../../../core/text/local-dates";
import { CE_QUALITY_LABELS } from "../../kit/career/vocabulary";
import { completeAnalysis } from "../complete";
import { hasContent, type ReportBlock, type ReportPair, type ReportSpec, under } from "./report";

export type CheckedResume = Pick<AtsState, "check" | "profile" | "sourceLabel" | "quality" | "updatedAt">;

const STATUS_WORDS = { pass: "Pass", warn: "Check", fail: "fail" };

/** A value behind its label; nothing without a value. */
const labelled = (label: string, value: string | undefined) => (value ? `${label}${value}` : "");

function checkBlocks(check: AtsCheck, { profile, sourceLabel }: CheckedResume): ReportBlock[] {
  const withStatus = (wanted: string) => check.checks.filter(({ status }) => status === wanted);
  const advice = (status: string) =>
    withStatus(status).flatMap(({ label, detail, fix }) => [
      { p: label },
      { note: filled([detail, labelled("What to do: ", fix)]).join("  ") },
    ]);
  const facts: ReportPair[] = [
    ["Score", `${check.score} / 100`],
    ["Resume checked", filled([sourceLabel ?? "", check.fileName ?? ""]).join(" · ")],
    ["Name read", profile.name],
    ["Role read", profile.headline],
    ["Checked", dateIn("en", check.checkedAt)],
  ];
  return [
    { h: "ATS check" },
    { kv: facts },
    ...under({ h2: "Fix first" }, ...advice("fail")),
    ...under({ h2: "Worth improving" }, ...advice("warn")),
    ...under({ h2: "Passed" }, { ul: withStatus("pass").map(({ label }) => label) }),
  ];
}

function diagnosisBlocks({ diagnosis }: PackageAnalysis): ReportBlock[] {
  if (!diagnosis) return [];
  const { strongestAssets, biggestRisks, nextActions } = diagnosis.diagnosis;
  const issues = diagnosis.priorityIssues.flatMap(({ severity, title, detail, fix }) => [
    { p: `${severity.toUpperCase()}  ${title}` },
    { note: filled([detail, labelled("Fix: ", fix)]).join("  ") },
  ]);
  const contradictions = diagnosis.contradictions.map(({ between, detail }) => filled([between, detail]).join(": "));
  return under(
    { h: "Resume diagnosis" },
    ...under({ h2: "Strongest assets" }, { ul: strongestAssets }),
    ...under({ h2: "Biggest risks" }, { ul: biggestRisks }),
    ...under({ h2: "Priority issues" }, ...issues),
    ...under({ h2: "Contradictions" }, { ul: contradictions }),
    ...under({ h2: "Missing evidence" }, { ul: diagnosis.missingEvidence }),
    ...under({ h2: "Next actions" }, { ul: nextActions }),
  );
}

function positioningBlocks({ brief }: PackageAnalysis): ReportBlock[] {
  if (!brief?.targetRole && !brief?.primaryValueProposition) return [];
  const aims: ReportPair[] = [
    ["Target role", brief.targetRole],
    ["Seniority", brief.targetSeniority],
    ["Market", brief.targetMarket],
    ["Ownership level", brief.leadershipOwnershipLevel],
  ];
  return [
    { h: "Positioning" },
    { kv: aims.filter(([, value]) => value) },
    { p: brief.primaryValueProposition },
    ...under({ h2: "Most credible strengths" }, { ul: brief.mostCredibleStrengths }),
    ...under({ h2: "Potential concerns" }, { ul: brief.potentialConcerns }),
  ];
}

function documentBlocks({ title, quality, changes }: PackageAnalysis["checks"][number]): ReportBlock[] {
  const verdicts = Object.entries(quality).map(
    ([key, { status, note }]): ReportPair => [
      CE_QUALITY_LABELS[key] ?? key,
      STATUS_WORDS[status] + labelled(" — ", note),
    ],
  );
  const rewrites = changes.flatMap((change) => [
    { p: change.new },
    { note: filled([labelled("Was: ", change.original), labelled("Why: ", change.reason)]).join("   ") },
  ]);
  return under({ h: `Checks: ${title}` }, { kv: verdicts }, ...under({ h2: "What changed and why" }, ...rewrites));
}

/** Everything that was found out on the way: the check, the diagnosis, the positioning and each document's checks. */
export function ceAnalysisPdf(given: PackageAnalysis, state?: CheckedResume | null): ReportSpec {
  const analysis = completeAnalysis(given);
  const blocks = [
    ...(state?.check ? checkBlocks(state.check, state) : []),
    ...diagnosisBlocks(analysis),
    ...positioningBlocks(analysis),
    ...analysis.checks.flatMap(documentBlocks),
  ];
  return {
    title: "Analysis report",
    subtitle: `Prepared ${dateIn("en", new Date())}`,
    blocks: blocks.filter(hasContent),
  };
}
