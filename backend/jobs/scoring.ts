/*
 * Compares a list of jobs with one résumé for the two modes of the ATS function. Both modes run
 * through the same path and differ in the function that scores one person against one posting.
 * That path first reads the owner's skills, places and stored job texts, then scores job by job in
 * small steps on a shared queue. One mode only hands the scores back, while the other also saves
 * them and notes them in the run.
 */
import type { JobToScore } from "../../core/contract/actions/ats-modes";
import type { AtsProfile } from "../../core/contract/ats";
import { bodyOfAdvert } from "../../core/jobs/advert/body";
import { matchJob, outlookOf } from "../../core/jobs/match/match-job";
import { type Person, readPerson } from "../../core/jobs/match/person";
import { type Posting, readPosting, type ScoredJob } from "../../core/jobs/match/posting";
import { atsMode } from "../actions/action";
import { noteInRun } from "../actions/runs";
import { tooBusy, workQueue } from "../heavy/queue";
import { inSteps } from "../http/give-way";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import type { Services } from "../services";
import type { Database } from "../store/engine/database";
import { jobsById } from "../store/job-feed";
import { saveMatches } from "../store/job-matches";
import { ownJobsById } from "../store/own-jobs";
import { ownSkills } from "../store/own-skills";
import { wantedPlaces } from "./wanted-places";

/**
 * The deadline is two seconds longer than the time given to comparing, since the database reads
 * run under it as well.
 */
const scoring = workQueue({ atOnce: 8, mostWaiting: 200, deadlineMs: 10_000, overdue: tooBusy });
/** 160 real postings are ranked in a tenth of a second. Texts that were made to be slow are ended. */
const LONGEST_COMPARING_MS = 8_000;
/**
 * A function and not a finished error, so that a refusal is made only when it is needed.
 */
const tooSlow = () => new Refusal(422, "These jobs take too long to compare. Try again with fewer.");

/** Scores each job against a résumé, by the job's id. */
function scored<Score>(
  { profile, rawText = "", jobs }: { profile: AtsProfile; rawText?: string; jobs: readonly JobToScore[] },
  { services: { database, now }, ownerKey, sender }: { services: Services; ownerKey: string; sender: Sender },
  score: (person: Person, posting: Posting) => Score,
): Promise<[id: string, score: Score][]> {
  // The queue is asked in the sender's name and hands back the signal that ends overdue work.
  return scoring(sender, async (deadline) => {
    const skills = (await ownSkills(database, ownerKey)).map(({ skill_label }) => skill_label);
    // Places from the owner's stored aims come before those of the profile that was sent, and
    // duplicates stay in.
    const locations = [...(await wantedPlaces(database, ownerKey)), ...profile.locations];
    // All reading is done before the generator starts, because a plain generator cannot await.
    const whole = await withWholeTexts(database, ownerKey, jobs);
    function* scores(): Generator<void, [string, Score][]> {
      const person = readPerson({ ...profile, locations }, rawText, now(), skills);
      const found: [string, Score][] = [];
      for (const job of whole) {
        // The pause stands before each job, so a single posting is the most that is compared in
        // one go.
        yield;
        // The deadline may have passed during the pause. Throwing here drops the scores found so
        // far, so nobody gets half a list.
        deadline.throwIfAborted();
        found.push([job.id, score(person, readPosting(job))]);
      }
      return found;
    }
    return inSteps(sender.network, scores(), { mostMs: LONGEST_COMPARING_MS, tooSlow });
  });
}

/** The client sends the beginning of a posting only, and what is asked for mostly stands further down. */
async function withWholeTexts(database: Database, ownerKey: string, jobs: readonly JobToScore[]): Promise<ScoredJob[]> {
  const ids = jobs.map(({ id }) => id);
  // Own jobs are written after those of the feed and win where both have the same id.
  const stored = new Map<string, ScoredJob>();
  for (const job of await jobsById(database, ids)) stored.set(job.id, { ...job, desc: job.description });
  for (const { job, description } of await ownJobsById(database, ownerKey, ids))
    stored.set(job.id, { ...job, desc: bodyOfAdvert(description) });
  // Keeps the order and number of the jobs sent. A job that neither store knows is scored with the
  // text the client gave.
  return jobs.map((job) => stored.get(job.id) ?? job);
}

/** How the ATS function compares jobs with a résumé. */
export const scoringModes = [
  atsMode("rank", async (fields, context) => ({
    ranked: (await scored(fields, context, outlookOf)).map(([id, { closeness, ...outlook }]) => ({
      id,
      semantic: closeness,
      ...outlook,
    })),
  })),

  atsMode("match", async (fields, context) => {
    const { services, ownerKey } = context;
    // An id that was sent twice leaves one entry here, the later one.
    const matchesById = Object.fromEntries(await scored(fields, context, matchJob));
    // Saved before the run is noted, so that a failed save leaves no note of matches that are not
    // there.
    await saveMatches(services.database, ownerKey, fields.rawText, matchesById, services.now());
    await noteInRun(context, { stage: "matches", jobIds: Object.keys(matchesById) });
    return { matchesById };
  }),
];
