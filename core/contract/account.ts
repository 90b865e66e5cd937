import { z } from "zod";
import type { Role } from "../access/roles";
import { base64File, cutList, cutText, jobId, MEGABYTE, recordAsSent } from "./fields";
import { type JobMatch, type JobPicksRound, type JobRecord, jobRecordSchema, webAddressSchema } from "./jobs";
import type { Provider, Providers } from "./session";

export interface Identities {
  identities: { id: string; provider: Provider; email: string; linkedAt: string }[];
  providers: Providers;
  hasPassword: boolean;
}

export type FileKind = "resume" | "document";

export interface UploadedFile {
  id: string;
  filename: string;
  bytes: number;
  kind: FileKind;
  /** Lower-case hexadecimal digits. */
  sha256: string;
  /** When the year began after which it is deleted; null for a file that stays until the person deletes it. */
  keptSince: string | null;
}

export const uploadRequestSchema = z.object({
  filename: z.string().trim().min(1).max(300),
  mime: z.string().max(200),
  kind: z.enum(["resume", "document"]),
  dataBase64: base64File(48 * MEGABYTE),
});

/** What the client knows about a round of job picks; the service joins each job with its match. */
export interface NewJobPicksRound extends Pick<JobPicksRound, "title" | "place" | "source" | "scored" | "best"> {
  scoredIds: string[];
  jobIds: string[];
  jobs: Pick<JobRecord, "id" | "url" | "posted" | "location" | "company" | "title">[];
}

const target = { title: z.string().trim().max(200), place: z.string().trim().max(200) };
const score = z.int().min(0).max(100).nullable();

/** The latest round for a role and place is asked for by both, also when they are empty. */
export const jobTargetSchema = z.object(target);
export const newJobPicksRoundSchema = z.object({
  ...target,
  source: z.enum(["special", "matches", "all", "remote"]),
  scored: z.int().min(0).max(1_000),
  best: score,
  scoredIds: z.array(jobId).max(1_000),
  jobIds: z.array(jobId).max(50),
  jobs: z.array(z.object({ id: jobId, posted: z.number().catch(0) })).max(50),
  /** The résumé the jobs were scored against, once the page knows it. */
  evidenceId: z.string().max(100).optional(),
});

export interface JobPicks {
  latest: JobPicksRound | null;
  /** Ids of the jobs already scored for this title and place. */
  seen: string[];
  /** Some round for the résumé, whatever it searched for, has found jobs. */
  hasFound: boolean;
}

export interface JobFavorite {
  jobId: string;
  job: JobRecord;
  score: JobMatch["score"] | null;
}

/** With its whole description, the contacts in it and its match. */
const LONGEST_JOB = 250_000;

export const jobFavoriteRequestSchema = z.object({
  jobId,
  on: z.boolean(),
  job: recordAsSent<JobRecord>(LONGEST_JOB).pipe(jobRecordSchema).nullish(),
  score: score.default(null),
});

export const specialSearchRequestSchema = z.object({
  term: z.string().trim().max(200),
  location: z.string().trim().max(200).default(""),
});

const fact = cutText(300);

/** A job description that somebody saved from a page outside, or pasted. */
export const jobCaptureRequestSchema = z
  .object({
    company: fact,
    location: fact,
    country: fact,
    seniority: fact,
    skills: cutList(fact, 100),
    url: z.string().max(4_000).pipe(webAddressSchema),
    remote: z.boolean(),
  })
  .partial()
  .extend({
    title: z.string().trim().min(1).max(300),
    description: z.string().trim().min(1).max(60_000),
    images: z
      .array(
        z.object({
          kind: z.enum(["fullpage", "region"]),
          mime: z.string().max(100),
          dataBase64: base64File(24 * MEGABYTE),
        }),
      )
      .max(8)
      .default([]),
  });
export type JobCaptureRequest = z.infer<typeof jobCaptureRequestSchema>;

/** The pictures of a capture stay as they were taken. */
export const jobCorrectionRequestSchema = jobCaptureRequestSchema.omit({ images: true });

export const odalieEmailRequestSchema = z.object({
  draftId: z.string().min(1).max(100),
  subject: z.string().trim().max(160),
  body: z.string().trim().min(1).max(6_000),
  /** Only the person's own press sends it. */
  approved: z.literal(true),
});

export const contentReportRequestSchema = z.object({
  reason: z.string().trim().min(1).max(4_000),
  excerpt: z.string().trim().max(10_000).default(""),
  platform: z.string().max(40).default(""),
});

export interface OdalieEmail {
  draftId: string;
  subject: string;
  body: string;
  approved: boolean;
}

/** How many records of each store were removed. */
export type Removed = Record<string, number>;

/** Both destructive calls carry the word that the person typed. */
export const resetRequestSchema = z.object({ confirm: z.literal("RESET") });
export const deleteAccountRequestSchema = z.object({ confirm: z.literal("DELETE"), email: z.string().trim().max(254) });

const accountId = z.string().max(100);
export const adminRoleRequestSchema = z.object({ accountId, role: z.enum(["admin", "holder", "lead", "user"]) });
export const adminResetRequestSchema = resetRequestSchema.extend({ accountId, scope: z.literal("package") });
export const adminDeleteRequestSchema = z.object({ accountId, confirm: z.literal("DELETE") });

export interface AdminAccount {
  id: string;
  email: string;
  displayName: string;
  ownerKey: string;
  role: Role;
  emailConfirmed: boolean;
  locked: boolean;
  mustSetPassword: boolean;
}

export interface AuditEntry {
  id: string;
  created_at: string;
  action: string;
  actor_email: string | null;
  target_email: string | null;
  target_owner_key: string | null;
}
