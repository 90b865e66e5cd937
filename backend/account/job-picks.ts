/*
 * Serves the calls by which a signed-in visitor stores and reads rounds of picked jobs, marks
 * favorites and runs a wider search of the feed. Each call resolves the visitor first, and the
 * visitor's owner key then scopes what is read or written of rounds and favorites. A new round
 * joins the ids that the client sends with jobs and matches read from the database, and is written
 * inside `storing`. The list of all rounds is streamed from a generator, so it never exists as one
 * string.
 */
import { randomUUID } from "node:crypto";
import { Hono } from "hono";
import {
  type JobFavorite,
  jobFavoriteRequestSchema,
  jobTargetSchema,
  newJobPicksRoundSchema,
  specialSearchRequestSchema,
} from "../../core/contract/account";
import type { JobPicksRound } from "../../core/contract/jobs";
import { placeWords } from "../../core/jobs/places";
import { searchWords } from "../../core/jobs/search-words";
import { storing } from "../heavy/storing";
import { bodyOf, fieldsOf } from "../http/json-body";
import { Refusal } from "../http/refusal";
import { networkOf, senderOfAccount } from "../http/sender";
import { streamOf } from "../http/stream-of";
import { jobRecordOf } from "../jobs/job-record";
import { aged, roundRecord, tooManyJobs } from "../jobs/kept-jobs";
import type { Services } from "../services";
import { signedInVisitor } from "../sign-in/sessions";
import { ANYWHERE, feedJobs, jobsById } from "../store/job-feed";
import { matchesOf } from "../store/job-matches";
import {
  deleteFavorite,
  favoritesOf,
  hasFoundJobs,
  insertRound,
  latestRound,
  roundIdsOf,
  roundsWithIds,
  saveFavorite,
  seenJobs,
} from "../store/job-picks";
import { resumeInWork } from "../store/resumes";
import { refuseTooManyJobs } from "./saved-jobs";

const HOUR_MS = 3_600_000;
const MOST_SPECIAL_JOBS = 50;
/** Five a day for more than a year. */
const MOST_ROUNDS = 2_000;
const ROUNDS_READ_AT_ONCE = 20;

/** The jobs that were picked for somebody, and those they marked themselves. */
export function jobPickCalls(services: Services) {
  const { database } = services;
  return new Hono()
    .get("/account/job-picks", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      // A missing query parameter becomes an empty string before the schema sees it, so it is the
      // schema that decides whether a search without title or place is accepted.
      const target = fieldsOf(
        { title: c.req.query("title") ?? "", place: c.req.query("place") ?? "" },
        jobTargetSchema,
      );
      // The resume in work belongs to the search, beside title and place. It is null when there is
      // none, and `hasFound` is then false without a query.
      const search = { ...target, resumeId: await resumeInWork(database, owner_key) };
      const latest = await latestRound(database, owner_key, search);
      return c.json({
        latest: latest ? roundRecord(latest, services) : null,
        seen: await seenJobs(database, owner_key, search),
        hasFound: search.resumeId !== null && (await hasFoundJobs(database, owner_key, search.resumeId)),
      });
    })

    .get("/account/job-picks/all", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      return c.body(streamOf(allRoundsJson(services, owner_key), networkOf(c)), 200, {
        "content-type": "application/json",
      });
    })

    .post("/account/job-picks", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      const sent = await bodyOf(c, newJobPicksRoundSchema);
      // With 2,000 stored rounds the next one is refused, with 1,999 it still goes through. The
      // check stands before the matches and jobs are read, so a refused round costs little.
      if ((await roundIdsOf(database, owner_key)).length >= MOST_ROUNDS) throw tooManyJobs();
      // Evidence that the client names comes first. The resume in work is only looked up when the
      // request names none.
      const resumeId = sent.evidenceId ?? (await resumeInWork(database, owner_key));
      // `sent` is spread first, so the id, owner, resume and picks set below it win over fields of
      // the same name. Picked jobs count as scored too, each id once: scored [a, b] and picked [b,
      // c] are kept as [a, b, c].
      const round = {
        ...sent,
        id: randomUUID(),
        ownerKey: owner_key,
        resumeId,
        scoredIds: [...new Set([...sent.scoredIds, ...sent.jobIds])],
        picks: await picksOf(services, owner_key, resumeId, sent),
      };
      const saved = await storing(services, senderOfAccount(c, owner_key), () =>
        insertRound(database, round, services.now()),
      );
      return c.json({ round: roundRecord(saved, services) });
    })

    .get("/account/job-favorites", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      const favorites = await favoritesOf(database, owner_key);
      return c.json({
        favorites: favorites.map(({ job_id, job, score, created_at }) => ({
          jobId: job_id,
          job: aged(job, created_at, services),
          score,
        })),
      });
    })

    .post("/account/job-favorites", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      const { jobId, on, job, score } = await bodyOf(c, jobFavoriteRequestSchema);
      // Taking a favorite away needs only its id. Adding one needs the job itself, and without it
      // the request ends in a 400 with nothing stored.
      if (!on) await deleteFavorite(database, owner_key, jobId);
      else if (job)
        await storing(services, senderOfAccount(c, owner_key), () =>
          keepFavorite(services, owner_key, { jobId, job, score }),
        );
      else throw new Refusal(400, "This job could not be saved. Reload the page and try again.");
      return c.json({});
    })

    .post("/jobs/special-search", async (c) => {
      await signedInVisitor(services, c);
      const { term, location } = await bodyOf(c, specialSearchRequestSchema);
      const now = services.now();
      const wanted = { words: searchWords(term), closest: true, place: placeWords(location), special: true };
      const page = { sort: "recent", offset: 0, limit: MOST_SPECIAL_JOBS, seenAt: now } as const;
      // Later spreads win: `wanted` replaces the fields that it shares with `ANYWHERE`, and the
      // others keep the values they have there.
      const jobs = await feedJobs(database, { ...ANYWHERE, ...wanted }, page);
      return c.json({ jobs: jobs.map((job) => jobRecordOf(job, services)) });
    });
}

/** Piece by piece: all rounds of a long search are many megabytes. */
async function* allRoundsJson(services: Services, ownerKey: string): AsyncGenerator<string> {
  // Only the ids are read at the start. `splice` takes them off the front twenty at a time, which
  // is also what ends the loop: 45 ids are read as 20, 20 and 5. Without ids the two outer pieces
  // alone make a valid, empty list.
  const ids = await roundIdsOf(services.database, ownerKey);
  yield '{"rounds":[';
  // Counts across batches, so that every round but the very first gets its comma, also the first
  // one of a later batch.
  let sent = 0;
  while (ids.length) {
    const rounds = await roundsWithIds(services.database, ownerKey, ids.splice(0, ROUNDS_READ_AT_ONCE));
    for (const round of rounds) yield `${sent++ ? "," : ""}${JSON.stringify(roundRecord(round, services))}`;
  }
  yield "]}";
}

async function keepFavorite({ database, now }: Services, ownerKey: string, favorite: JobFavorite): Promise<void> {
  // Must come before the write, since it refuses by throwing. It measures the list as it stands:
  // one just under its limit in bytes still takes another job.
  await refuseTooManyJobs(database, "job_favorites", ownerKey);
  await saveFavorite(database, ownerKey, favorite, now());
}

/**
 * `posted` is the age in hours that the page showed. It only serves jobs whose stored row has no
 * date.
 */
interface SentPicks {
  jobIds: readonly string[];
  jobs: readonly { id: string; posted: number }[];
}

/** The client names its picks; the jobs and what they scored are what is stored here. */
async function picksOf(
  services: Services,
  ownerKey: string,
  resumeId: string | null,
  { jobIds, jobs: sent }: SentPicks,
) {
  const { database, now } = services;
  const matches = await matchesOf(database, ownerKey, jobIds, resumeId);
  const jobs = new Map((await jobsById(database, jobIds)).map((job) => [job.id, job]));
  // Goes through the ids as sent, so the picks keep the client's order. An id without a job or
  // without a match yields an empty list and drops out, so a round may hold fewer picks than the
  // client named.
  return jobIds.flatMap((id): JobPicksRound["picks"] => {
    const [job, match] = [jobs.get(id), matches.get(id)];
    if (!job || !match) return [];
    // A job that has left the feed meanwhile is as old as the page showed it.
    const hours = sent.find((one) => one.id === id)?.posted ?? 0;
    // Counts back from now: a job shown as 5 hours old at 12:00 gets 07:00. An id with no entry in
    // `sent` counts as 0 hours old.
    const postedAt = job.postedAt ?? new Date(now().getTime() - hours * HOUR_MS);
    return [{ job: jobRecordOf({ ...job, postedAt }, services), match }];
  });
}
