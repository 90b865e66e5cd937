import type { JobToScore } from "../../core/contract/actions/ats-modes";
import { closenessOf, matchJob } from "../../core/jobs/match/match-job";
import { readPerson } from "../../core/jobs/match/person";
import { type Posting, readPosting } from "../../core/jobs/match/posting";
import { atsMode } from "../actions/action";
import type { Database } from "../store/engine/database";
import { jobsById } from "../store/job-feed";
import { saveMatches } from "../store/job-matches";
import { ownSkills } from "../store/own-skills";

/** The jobs with their whole text. The client sends its beginning only, and what is asked for mostly stands further down. */
async function postingsOf(database: Database, jobs: readonly JobToScore[]): Promise<Posting[]> {
  const ids = jobs.map(({ id }) => id);
  const stored = new Map((await jobsById(database, ids)).map((job) => [job.id, { ...job, desc: job.description }]));
  return jobs.map((job) => readPosting(stored.get(job.id) ?? job));
}

const skillsOf = async (database: Database, ownerKey: string) =>
  (await ownSkills(database, ownerKey)).map(({ skill_label }) => skill_label);

/** How the ATS function compares jobs with a résumé. */
export const scoringModes = [
  atsMode("rank", async ({ profile, jobs }, { services, ownerKey }) => {
    const person = readPerson(profile, "", services.now(), await skillsOf(services.database, ownerKey));
    const postings = await postingsOf(services.database, jobs);
    return {
      ranked: postings.map((posting) => ({ id: posting.job.id, semantic: closenessOf(person, posting) })),
    };
  }),

  atsMode("match", async ({ profile, rawText, jobs }, { services, ownerKey }) => {
    const person = readPerson(profile, rawText, services.now(), await skillsOf(services.database, ownerKey));
    const postings = await postingsOf(services.database, jobs);
    const matchesById = Object.fromEntries(postings.map((posting) => [posting.job.id, matchJob(person, posting)]));
    await saveMatches(services.database, ownerKey, matchesById, services.now());
    return { matchesById };
  }),
];
