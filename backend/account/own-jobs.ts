/*
 * Lets people save, list, read, correct and delete job descriptions of their own. Each call gets
 * an owner key from `ownerOf` and passes it to the store. The text and facts sent become two
 * things: a capture, which is the evidence, and a job record, which points to it through
 * `jobIntel.evidenceId`; saving and correcting therefore write both together. The stored record
 * carries no real age, since `recordOf` works that out for each reply.
 */
import { randomUUID } from "node:crypto";
import { type Context, Hono } from "hono";
import { seniorityOf } from "../../core/ats/profile/seniority";
import {
  type JobCaptureRequest,
  jobCaptureRequestSchema,
  jobCorrectionRequestSchema,
} from "../../core/contract/account";
import { MEGABYTE } from "../../core/contract/fields";
import type { JobCapture, JobRecord } from "../../core/contract/jobs";
import { bodyOfAdvert } from "../../core/jobs/advert/body";
import { countryOf } from "../../core/jobs/places";
import { addresseeIn } from "../../core/tailoring/letter/addressee";
import { storing } from "../heavy/storing";
import { bodyOf } from "../http/json-body";
import { Refusal } from "../http/refusal";
import { networkOf, type Sender } from "../http/sender";
import type { Services } from "../services";
import { callerOf } from "../sign-in/caller";
import { visitorOf } from "../sign-in/sessions";
import { matchesOf } from "../store/job-matches";
import {
  capturesOf,
  deleteOwnJob,
  findOwnJob,
  insertOwnJob,
  type ListedOwnJob,
  ownJobsOf,
  updateOwnJob,
} from "../store/own-jobs";
import { inOwnersTurn } from "../store/owner-keys";
import { keepFiles } from "./keep-files";
import { readPosting } from "./posting-facts";
import { refuseTooManyJobs } from "./saved-jobs";

const HOUR_MS = 3_600_000;
const MOST_REQUEST_BYTES = 32 * MEGABYTE;

const signInFirst = () => new Refusal(401, "Your session has ended. Sign in again.", { code: "signin_required" });
const jobIsGone = () => new Refusal(404, "This job description is not there any more.");

/**
 * Job descriptions that people saved themselves, with the captures they came from. Like all work, they are an account's
 * or belong to a device's anonymous key; signing in takes them along.
 */
export function ownJobCalls(services: Services) {
  const { database, settings, now } = services;

  // The session comes first, and the `ownerKey` of the query is only looked at without one. A
  // signed-in person therefore works on the account's jobs even if the page still sends a device's
  // key.
  async function ownerOf(c: Context): Promise<Sender & { ownerKey: string }> {
    const network = networkOf(c);
    const visitor = await visitorOf(services, c);
    if (visitor) return { network, ownerKey: visitor.owner_key, isSignedIn: true };
    const { ownerKey } = await callerOf(services, undefined, c.req.query("ownerKey"));
    if (ownerKey === null) throw signInFirst();
    return { network, ownerKey, isSignedIn: false };
  }

  return new Hono()
    .get("/account/own-jds", async (c) => {
      const { ownerKey } = await ownerOf(c);
      const rows = await ownJobsOf(database, ownerKey);
      const matches = await matchesOf(
        database,
        ownerKey,
        rows.map(({ job }) => job.id),
      );
      // A job that has not been matched gets `match: undefined`, which JSON leaves out.
      return c.json({ jobs: rows.map((row) => ({ ...recordOf(row, now()), match: matches.get(row.job.id) })) });
    })

    .get("/account/own-jds/:id", async (c) => {
      const { ownerKey } = await ownerOf(c);
      const found = await findOwnJob(database, ownerKey, c.req.param("id"));
      if (!found) throw jobIsGone();
      return c.json({ job: { ...recordOf(found, now()), description: found.description } });
    })

    .get("/account/own-jds/:id/evidence", async (c) => {
      const { ownerKey } = await ownerOf(c);
      return c.json({ evidence: await capturesOf(database, ownerKey, c.req.param("id")) });
    })

    .post("/account/own-jds", async (c) => {
      const sender = await ownerOf(c);
      const { ownerKey, isSignedIn } = sender;
      // How much is read depends on the sender, so `ownerOf` has to run before the body is taken
      // in: 32 megabytes with an account, one without, where pictures are refused anyway.
      const { images, description, ...facts } = await bodyOf(
        c,
        jobCaptureRequestSchema,
        isSignedIn ? MOST_REQUEST_BYTES : MEGABYTE,
      );
      // Pictures are kept among an account's files.
      if (images.length && !isSignedIn) throw signInFirst();
      const files = images.map((image) => ({ ...image, filename: `${image.kind}.png`, kind: "capture" as const }));
      const row = await storing(services, sender, () =>
        keepFiles(services, sender, files, async (saved) => {
          // Runs as the last step of `keepFiles`, in the owner's turn. A refusal thrown here
          // therefore also keeps the pictures from being stored.
          await refuseTooManyJobs(database, "own_job_descriptions", ownerKey);
          // `saved` has the order of `files`, which was made from `images`, so the same index
          // finds the file that belongs to each kind.
          const kept = images.map(({ kind }, at) => ({
            kind,
            url: `${settings.pageOrigin}/zm-auth/uploads/${saved[at]?.id}`,
          }));
          const capture = captureOf(description, kept, now());
          const own = { job: ownJob(`own-${randomUUID()}`, facts, capture), description, created_at: now() };
          await insertOwnJob(database, ownerKey, own, capture);
          return own;
        }),
      );
      return c.json({ job: recordOf(row, now()) });
    })

    .patch("/account/own-jds/:id", async (c) => {
      const sender = await ownerOf(c);
      const { ownerKey } = sender;
      const { description, ...facts } = await bodyOf(c, jobCorrectionRequestSchema);
      const id = c.req.param("id");
      const row = await storing(services, sender, () =>
        inOwnersTurn(database, ownerKey, async () => {
          const found = await findOwnJob(database, ownerKey, id);
          const [before] = await capturesOf(database, ownerKey, id);
          if (!found || !before) throw jobIsGone();
          const capture = correctedCapture(before, description, now());
          // `found` is spread first to keep `created_at`, so a correction does not make the job
          // look new. The description is passed separately because a capture with pictures still
          // holds the text from before.
          const own = { ...found, job: ownJob(id, facts, capture, description), description };
          await updateOwnJob(database, ownerKey, own, capture);
          return own;
        }),
      );
      return c.json({ job: recordOf(row, now()) });
    })

    .delete("/account/own-jds/:id", async (c) => {
      const { ownerKey } = await ownerOf(c);
      await inOwnersTurn(database, ownerKey, () => deleteOwnJob(database, ownerKey, c.req.param("id")));
      return c.json({});
    });
}

/** A pasted text is its own source. Pictures show what they showed, also when the text beside them was set right. */
function correctedCapture(before: JobCapture, text: string, at: Date): JobCapture {
  // Time, findings and text are made anew, but the id stays, so the job's `evidenceId` does not
  // change with a correction.
  if (!before.images.length) return { ...captureOf(text, [], at), id: before.id };
  // Compares the exact text: one added space makes this false, and going back to the extracted
  // text makes it true again.
  return { ...before, matches_jd_snapshot: before.extracted_text === text };
}

/**
 * Both the contacts and the applicants are quoted from the text itself. A posting that gives no
 * number of applicants leaves `observations` empty.
 */
function captureOf(text: string, images: JobCapture["images"], at: Date): JobCapture {
  const { contacts, applicants } = readPosting(text);
  return {
    id: randomUUID(),
    captured_at: at.toISOString(),
    matches_jd_snapshot: true,
    findings: {
      contacts: contacts.map(({ quote }) => ({ quote })),
      observations: applicants ? [{ label: "Applicants", value: applicants, quote: applicants }] : [],
      sources: [],
    },
    images,
    extracted_text: text,
  };
}

type Facts = Omit<JobCaptureRequest, "images" | "description">;

/**
 * The description defaults to the text of the capture, which is right for a new job. A correction
 * passes its own, since the two may differ.
 */
function ownJob(id: string, facts: Facts, capture: JobCapture, description = capture.extracted_text): JobRecord {
  const { contacts, applicants } = readPosting(description);
  // Whom the posting names reads what is sent to its first address.
  const name = addresseeIn(bodyOfAdvert(description));
  // The name takes the first address, and the rest follow without names: a name N with addresses a
  // and b gives [N with a, b]. A name without any address stands alone, and without a name
  // `slice(0)` keeps all the addresses.
  const named = name ? [{ name, ...(contacts[0] && { email: contacts[0].email }) }] : [];
  const { title, location = "", country = "", seniority = "" } = facts;
  // What stands before `...facts` is a default that the facts may replace; what stands after it
  // cannot be set by them. An empty country is derived from the location and an empty seniority
  // from the title, so these two can be left blank.
  return {
    company: "",
    skills: [],
    url: "",
    remote: false,
    ...facts,
    location,
    country: country || countryOf(location),
    seniority: seniority || seniorityOf(title, null),
    id,
    source: "own_jd",
    sourceType: "USER_CAPTURED_JD",
    type: "",
    posted: 0,
    desc: description.slice(0, 600),
    jobIntel: {
      contacts: [...named, ...contacts.slice(named.length).map(({ email }) => ({ email }))],
      applicants: applicants ? { raw: applicants } : undefined,
      capturedAt: capture.captured_at,
      evidenceId: capture.id,
      hasImages: capture.images.length > 0,
    },
  };
}

/**
 * Replaces the stored 0 by the age in whole hours, rounded down: 59 minutes give 0, 90 minutes
 * give 1.
 */
function recordOf({ job, created_at }: ListedOwnJob, now: Date): JobRecord {
  return { ...job, posted: Math.floor((now.getTime() - created_at.getTime()) / HOUR_MS) };
}
