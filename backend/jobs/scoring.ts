import type { JobToScore } from "../../core/contract/actions/ats-modes";
import type { AtsProfile } from "../../core/contract/ats";
import { closenessOf, matchJob } from "../../core/jobs/match/match-job";
import { type Person, readPerson } from "../../core/jobs/match/person";
import { type Posting, readPosting, type ScoredJob } from "../../core/jobs/match/posting";
import { atsMode } from "../actions/action";
import { noteInRun } from "../actions/runs";
import { workQueue } from "../heavy/queue";
import { giveWay } from "../http/give-way";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import type { Services } from "../services";
import type { Database } from "../store/engine/database";
import { jobsById } from "../store/job-feed";
import { saveMatches } from "../store/job-matches";
import { ownSkills } from "../store/own-skills";

/** 160 real postings are ranked in a tenth of a second; the deadline ends texts that were made to be slow. */
const scoring = workQueue({
  atOnce: 8,
  mostWaiting: 200,
  deadlineMs: 10_000,
  overdue: () => new Refusal(422, "These jobs take too long to compare. Try again with fewer."),
});
/** Scoring runs in the answering process, and lets the others through after every stretch of this length. */
const STRETCH_MS = 10;

/** Scores each job against a résumé, by the job's id. */
function scored<Score>(
  { profile, rawText = "", jobs }: { profile: AtsProfile; rawText?: string; jobs: readonly JobToScore[] },
  { services: { database, now }, ownerKey, sender }: { services: Services; ownerKey: string; sender: Sender },
  score: (person: Person, posting: Posting) => Score,
): Promise<[id: string, score: Score][]> {
  return scoring(sender, async (deadline) => {
    const skills = (await ownSkills(database, ownerKey)).map(({ skill_label }) => skill_label);
    const whole = await withWholeTexts(database, jobs);
    await giveWay(sender.network);
    let since = performance.now();
    const person = readPerson(profile, rawText, now(), skills);
    const scores: [string, Score][] = [];
    for (const job of whole) {
      if (performance.now() - since > STRETCH_MS) {
        await giveWay(sender.network);
        deadline.throwIfAborted();
        since = performance.now();
      }
      scores.push([job.id, score(person, readPosting(job))]);
    }
    return scores;
  });
}

/** The client sends the beginning of a posting only, and what is asked for mostly stands further down. */
async function withWholeTexts(database: Database, jobs: readonly JobToScore[]): Promise<ScoredJob[]> {
  const ids = jobs.map(({ id }) => id);
  const stored = new Map((await jobsById(database, ids)).map((job) => [job.id, { ...job, desc: job.description }]));
  return jobs.map((job) => stored.get(job.id) ?? job);
}

/** How the ATS function compares jobs with a résumé. */
export const scoringModes = [
  atsMode("rank", async (fields, context) => ({
    ranked: (await scored(fields, context, closenessOf)).map(([id, semantic]) => ({ id, semantic })),
  })),

  atsMode("match", async (fields, context) => {
    const { services, ownerKey } = context;
    const matchesById = Object.fromEntries(await scored(fields, context, matchJob));
    await saveMatches(services.database, ownerKey, matchesById, services.now());
    await noteInRun(context, { stage: "matches", jobIds: Object.keys(matchesById) });
    return { matchesById };
  }),
];
