/*
 * Builds the analysis report as plain blocks: headings, paragraphs, notes, lists and label-value
 * pairs. ceAnalysisPdf completes the given analysis first, then joins the blocks of the ATS check,
 * the diagnosis, the positioning and the checks of each document, in that order. A part whose data
 * is absent adds nothing, and a last filter drops blocks without content. Labels go through say
 * while the report is built, not when the module loads.
 */
import type { AtsCheck, AtsState } from "../../../core/contract/ats";
import type { PackageAnalysis } from "../../../core/contract/package";
import { filled } from "../../../core/resume/cv-page";
import { localDate } from "../../common/lang";
import { CE_QUALITY_LABELS } from "../../kit/career/vocabulary";
import { completeAnalysis } from "../complete";
import { say } from "../say";
import { hasContent, type ReportBlock, type ReportPair, type ReportSpec, under } from "./report";

export type CheckedResume = Pick<AtsState, "check" | "profile" | "sourceLabel" | "quality" | "updatedAt">;

const SEVERITIES = { critical: "Critical", high: "High", medium: "Medium", low: "Low" };
const STATUS_WORDS = { pass: "Pass", warn: "Check", fail: "fail" };

/** A value behind its label; nothing without a value. */
const labelled = (label: string, value: string | undefined) => (value ? `${say(label)} ${value}` : "");

/**
 * The second argument is the whole saved state, but only the profile and the source label are read
 * from it; the score and the single checks come from the first.
 */
function checkBlocks(check: AtsCheck, { profile, sourceLabel }: CheckedResume): ReportBlock[] {
  const withStatus = (wanted: string) => check.checks.filter(({ status }) => status === wanted);
  // Each check becomes two blocks: its label, then a note with the detail and the remedy. Without
  // a fix, labelled returns an empty text and filled drops it, so no bare "What to do:" is left
  // behind.
  const advice = (status: string) =>
    withStatus(status).flatMap(({ label, detail, fix }) => [
      { p: say(label) },
      { note: filled([say(detail), labelled("What to do:", fix && say(fix))]).join("  ") },
    ]);
  const facts: ReportPair[] = [
    [say("Score"), `${check.score} / 100`],
    [say("Resume checked"), filled([sourceLabel ?? "", check.fileName ?? ""]).join(" · ")],
    [say("Name read"), profile.name],
    [say("Role read"), profile.headline],
    [say("Checked"), localDate(check.checkedAt)],
  ];
  return [
    { h: say("ATS check") },
    { kv: facts },
    ...under({ h2: say("Fix first") }, ...advice("fail")),
    ...under({ h2: say("Worth improving") }, ...advice("warn")),
    ...under({ h2: say("Passed") }, { ul: withStatus("pass").map(({ label }) => say(label)) }),
  ];
}

function diagnosisBlocks({ diagnosis }: PackageAnalysis): ReportBlock[] {
  if (!diagnosis) return [];
  const { strongestAssets, biggestRisks, nextActions } = diagnosis.diagnosis;
  // Only the severity word and the "Fix:" label go through say; title, detail and fix are printed
  // as they came.
  const issues = diagnosis.priorityIssues.flatMap(({ severity, title, detail, fix }) => [
    { p: `${say(SEVERITIES[severity]).toUpperCase()}  ${title}` },
    { note: filled([detail, labelled("Fix:", fix)]).join("  ") },
  ]);
  const contradictions = diagnosis.contradictions.map(({ between, detail }) => filled([between, detail]).join(": "));
  return under(
    { h: say("Resume diagnosis") },
    ...under({ h2: say("Strongest assets") }, { ul: strongestAssets }),
    ...under({ h2: say("Biggest risks") }, { ul: biggestRisks }),
    ...under({ h2: say("Priority issues") }, ...issues),
    ...under({ h2: say("Contradictions") }, { ul: contradictions }),
    ...under({ h2: say("Missing evidence") }, { ul: diagnosis.missingEvidence }),
    ...under({ h2: say("Next actions") }, { ul: nextActions }),
  );
}

/**
 * Either a target role or a value proposition is enough for this part; with neither, the other
 * fields of the brief are not shown.
 */
function positioningBlocks({ brief }: PackageAnalysis): ReportBlock[] {
  if (!brief?.targetRole && !brief?.primaryValueProposition) return [];
  const aims: ReportPair[] = [
    [say("Target role"), brief.targetRole],
    [say("Seniority"), brief.targetSeniority],
    [say("Market"), brief.targetMarket],
    [say("Ownership level"), brief.leadershipOwnershipLevel],
  ];
  // Aims without a value are filtered out here, because the report prints a dash for a missing
  // value in a pair.
  return [
    { h: say("Positioning") },
    { kv: aims.filter(([, value]) => value) },
    { p: brief.primaryValueProposition },
    ...under({ h2: say("Most credible strengths") }, { ul: brief.mostCredibleStrengths }),
    ...under({ h2: say("Potential concerns") }, { ul: brief.potentialConcerns }),
  ];
}

function documentBlocks({ title, quality, changes }: PackageAnalysis["checks"][number]): ReportBlock[] {
  // A check without an entry in CE_QUALITY_LABELS appears under its own key. With the status
  // "warn" and the note "Stiff.", naturalVoice becomes the pair "Natural voice" and "Check —
  // Stiff.".
  const verdicts = Object.entries(quality).map(
    ([key, { status, note }]): ReportPair => [
      say(CE_QUALITY_LABELS[key] ?? key),
      filled([say(STATUS_WORDS[status]), note && say(note)]).join(" — "),
    ],
  );
  const rewrites = changes.flatMap((change) => [
    { p: change.new },
    {
      note: filled([labelled("Was:", change.original), labelled("Why:", change.reason && say(change.reason))]).join(
        "   ",
      ),
    },
  ]);
  // A document with neither verdicts nor rewrites gives no blocks at all, not even its heading.
  return under(
    { h: say("Checks: {title}", { title }) },
    { kv: verdicts },
    ...under({ h2: say("What changed and why") }, ...rewrites),
  );
}

/** Everything that was found out on the way: the check, the diagnosis, the positioning and each document's checks. */
export function ceAnalysisPdf(given: PackageAnalysis, state?: CheckedResume | null): ReportSpec {
  // Must come before the helpers, which read lists such as contradictions and changes without
  // testing that they exist.
  const analysis = completeAnalysis(given);
  const blocks = [
    ...(state?.check ? checkBlocks(state.check, state) : []),
    ...diagnosisBlocks(analysis),
    ...positioningBlocks(analysis),
    ...analysis.checks.flatMap(documentBlocks),
  ];
  // The subtitle carries the day the report is made; the day of the ATS check stands among that
  // check's own facts.
  return {
    title: say("Analysis report"),
    subtitle: say("Prepared {date}", { date: localDate(new Date()) }),
    blocks: blocks.filter(hasContent),
    language: window.ZMI18N?.lang,
  };
}
