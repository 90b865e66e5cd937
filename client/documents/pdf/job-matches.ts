// not translated: the texts of a file

import type { Deliverable } from "../../../core/contract/deliverable";
import type { JobPicksRound } from "../../../core/contract/jobs";
import { filled } from "../../../core/resume/cv-page";
import { dateIn } from "../../../core/text/local-dates";
import { s } from "../../common/texts";
import { completeRounds } from "../complete";
import type { ReportBlock } from "./report";

const TITLE = "Job matches - all rounds";

/** The saved rounds of job picks as a document. It exists on the device only. */
export function jobMatchesReport(rounds: JobPicksRound[]): Deliverable<"job_matches"> {
  return {
    id: "job-matches-report",
    kind: "job_matches",
    title: TITLE,
    language: "en",
    created_at: new Date().toISOString(),
    revision: 1,
    content: { title: TITLE, rounds },
    quality: {},
    evidence_ids: [],
    blocked: [],
    change_log: [],
  };
}

/** A file is read far from the page that says so. */
export const sampleNote = (picks: Readonly<JobPicksRound["picks"]>) =>
  picks.some(({ job }) => job.sample) ? "Sample jobs: the companies and postings are invented." : "";

const skillRow = (label: string, skills: string[]): ReportBlock => ({
  kv: skills.length ? [[label, skills.join(", ")]] : [],
});

function pickBlocks({ job, match }: JobPicksRound["picks"][number]): ReportBlock[] {
  return [
    { h2: job.title || "Role" },
    {
      kv: [
        ["Employer", job.company || "Not provided"],
        ["Location", job.location || "Not provided"],
        ["Match score", Number.isFinite(match.score) ? `${match.score}%` : "Not scored"],
      ],
    },
    { p: match.reasoning ?? "" },
    { ul: filled(match.whyMatches) },
    skillRow("Relevant skills", match.matchedSkills),
    skillRow("Not in this resume", match.missingSkills),
    { p: job.url && /^https?:\/\//i.test(job.url) ? job.url : "" },
  ];
}

function roundBlocks({ round, title, place, createdAt, scored, picks }: JobPicksRound): ReportBlock[] {
  return [
    { h: `Round ${String(round).padStart(2, "0")} - ${title || "Job search"}` },
    { note: filled([place, createdAt && dateIn("en", createdAt)]).join(" | ") },
    { p: picks.length ? "" : `No matches reached the search threshold. ${scored} job${s(scored)} scored.` },
    ...picks.flatMap(pickBlocks),
  ];
}

export function jobMatchesBlocks(given: readonly JobPicksRound[]): ReportBlock[] {
  const rounds = completeRounds(given);
  const lead =
    "Every saved search round for this resume, from the first to the latest. Scores describe the fit at the time of the search; check each posting for current availability.";
  return [{ p: lead }, { note: sampleNote(rounds.flatMap(({ picks }) => picks)) }, ...rounds.flatMap(roundBlocks)];
}
