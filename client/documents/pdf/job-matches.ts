/*
 * Turns saved rounds of job picks into a document of the same shape as the other deliverables, and
 * its content into report blocks. jobMatchesReport only wraps the rounds; jobMatchesBlocks
 * completes them later, when the file is laid out, and goes from rounds to picks. Values that are
 * missing become a spoken placeholder or an empty block, which the report leaves out.
 */
import type { Deliverable } from "../../../core/contract/deliverable";
import type { JobPicksRound } from "../../../core/contract/jobs";
import { filled } from "../../../core/resume/cv-page";
import { localDate } from "../../common/lang";
import { s } from "../../common/texts";
import { completeRounds } from "../complete";
import { say } from "../say";
import type { ReportBlock } from "./report";

/** The saved rounds of job picks as a document. It exists on the device only. */
export function jobMatchesReport(rounds: JobPicksRound[]): Deliverable<"job_matches"> {
  const title = say("Job matches - all rounds");
  return {
    id: "job-matches-report",
    kind: "job_matches",
    title,
    language: window.ZMI18N?.lang ?? "en",
    created_at: new Date().toISOString(),
    revision: 1,
    content: { title, rounds },
    quality: {},
    evidence_ids: [],
    blocked: [],
    change_log: [],
  };
}

/** A file is read far from the page that says so. */
export const sampleNote = (picks: Readonly<JobPicksRound["picks"]>) =>
  picks.some(({ job }) => job.sample) ? say("Sample jobs: the companies and postings are invented.") : "";

/**
 * Without skills the pair list is empty, so the label does not stand there without a value.
 */
const skillRow = (label: string, skills: string[]): ReportBlock => ({
  kv: skills.length ? [[label, skills.join(", ")]] : [],
});

function pickBlocks({ job, match }: JobPicksRound["picks"][number]): ReportBlock[] {
  return [
    { h2: job.title || say("Role") },
    {
      kv: [
        [say("Employer"), job.company || say("Not provided")],
        [say("Location"), job.location || say("Not provided")],
        [say("Match score"), Number.isFinite(match.score) ? `${match.score}%` : say("Not scored")],
      ],
    },
    { p: say(match.reasoning ?? "") },
    { ul: filled(match.whyMatches).map((reason) => say(reason)) },
    skillRow(say("Relevant skills"), match.matchedSkills),
    skillRow(say("Not in this resume"), match.missingSkills),
    { p: job.url && /^https?:\/\//i.test(job.url) ? job.url : "" },
  ];
}

/**
 * Round 3 without a title is headed "Round 03 - Job search". The sentence about the threshold
 * appears only when the round has no picks; otherwise it is an empty paragraph.
 */
function roundBlocks({ round, title, place, createdAt, scored, picks }: JobPicksRound): ReportBlock[] {
  return [
    { h: `${say("Round {number}", { number: String(round).padStart(2, "0") })} - ${title || say("Job search")}` },
    { note: filled([place, createdAt && localDate(createdAt)]).join(" | ") },
    { p: picks.length ? "" : say(`No matches reached the search threshold. ${scored} job${s(scored)} scored.`) },
    ...picks.flatMap(pickBlocks),
  ];
}

export function jobMatchesBlocks(given: readonly JobPicksRound[]): ReportBlock[] {
  const rounds = completeRounds(given);
  const lead = say(
    "Every saved search round for this resume, from the first to the latest. Scores describe the fit at the time of the search; check each posting for current availability.",
  );
  // One invented job in any round is enough for the sample note, which stands once at the top
  // rather than in each round.
  return [{ p: lead }, { note: sampleNote(rounds.flatMap(({ picks }) => picks)) }, ...rounds.flatMap(roundBlocks)];
}
