import { randomUUID } from "node:crypto";
import { Hono } from "hono";
import { type JobCaptureRequest, jobCaptureRequestSchema } from "../../core/contract/account";
import { MEGABYTE } from "../../core/contract/fields";
import type { JobCapture, JobRecord } from "../../core/contract/jobs";
import { storing } from "../heavy/storing";
import { bodyOf } from "../http/json-body";
import { Refusal } from "../http/refusal";
import { senderOfAccount } from "../http/sender";
import type { Services } from "../services";
import { signedInVisitor } from "../sign-in/sessions";
import { matchesOf } from "../store/job-matches";
import { capturesOf, findOwnJob, insertOwnJob, type ListedOwnJob, ownJobsOf } from "../store/own-jobs";
import { keepFiles } from "./keep-files";
import { readPosting } from "./posting-facts";
import { refuseTooManyJobs } from "./saved-jobs";

const HOUR_MS = 3_600_000;
const MOST_REQUEST_BYTES = 32 * MEGABYTE;

/** Job descriptions that people saved themselves, with the captures they came from. */
export function ownJobCalls(services: Services) {
  const { database, settings, now } = services;
  return new Hono()
    .get("/account/own-jds", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      const rows = await ownJobsOf(database, owner_key);
      const matches = await matchesOf(
        database,
        owner_key,
        rows.map(({ job }) => job.id),
      );
      return c.json({ jobs: rows.map((row) => ({ ...recordOf(row, now()), match: matches.get(row.job.id) })) });
    })

    .get("/account/own-jds/:id", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      const found = await findOwnJob(database, owner_key, c.req.param("id"));
      if (!found) throw new Refusal(404, "This job description is not there any more.");
      return c.json({ job: { ...recordOf(found, now()), description: found.description } });
    })

    .get("/account/own-jds/:id/evidence", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      return c.json({ evidence: await capturesOf(database, owner_key, c.req.param("id")) });
    })

    .post("/account/own-jds", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      const { images, description, ...facts } = await bodyOf(c, jobCaptureRequestSchema, MOST_REQUEST_BYTES);
      const sender = senderOfAccount(c, owner_key);
      const files = images.map((image) => ({ ...image, filename: `${image.kind}.png`, kind: "capture" as const }));
      const row = await storing(services, sender, () =>
        keepFiles(services, sender, files, async (saved) => {
          await refuseTooManyJobs(database, "own_job_descriptions", owner_key);
          const kept = images.map(({ kind }, at) => ({
            kind,
            url: `${settings.pageOrigin}/zm-auth/uploads/${saved[at]?.id}`,
          }));
          const capture = captureOf(description, kept, now());
          const own = { job: ownJob(facts, description, capture), description, created_at: now() };
          await insertOwnJob(database, owner_key, own, capture);
          return own;
        }),
      );
      return c.json({ job: recordOf(row, now()) });
    });
}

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

function ownJob(facts: Facts, description: string, capture: JobCapture): JobRecord {
  const { contacts, applicants } = readPosting(description);
  return {
    company: "",
    location: "",
    country: "",
    seniority: "",
    skills: [],
    url: "",
    ...facts,
    id: `own-${randomUUID()}`,
    source: "own_jd",
    sourceType: "USER_CAPTURED_JD",
    remote: false,
    type: "",
    posted: 0,
    desc: description.slice(0, 600),
    jobIntel: {
      contacts: contacts.map(({ email }) => ({ email })),
      applicants: applicants ? { raw: applicants } : undefined,
      capturedAt: capture.captured_at,
      evidenceId: capture.id,
      hasImages: capture.images.length > 0,
    },
  };
}

function recordOf({ job, created_at }: ListedOwnJob, now: Date): JobRecord {
  return { ...job, posted: Math.floor((now.getTime() - created_at.getTime()) / HOUR_MS) };
}
