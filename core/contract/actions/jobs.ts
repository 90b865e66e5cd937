import { z } from "zod";
import { cutText, jobId } from "../fields";
import {
  type AdvertFacts,
  type ApplicationStatus,
  type JobApplication,
  type JobCatalogueStats,
  webAddressSchema,
} from "../jobs";
import { type ActionTable, reply } from "./table";

/** That one person can save. */
export const MOST_BOOKMARKS = 2_000;

const bookmarks = z.array(jobId).max(MOST_BOOKMARKS).default([]);

/** The job catalogue, and a person's applications to its jobs. */
export const JOB_ACTIONS = {
  ce_job_stats: {
    right: "admin",
    request: z.object({ refresh: z.boolean().default(false) }),
    reply: reply<JobCatalogueStats>(),
  },

  /** What a pasted advert says of its job. */
  read_advert: {
    right: "owner",
    request: z.object({ text: cutText(60_000) }),
    reply: reply<AdvertFacts>(),
  },

  /** Sends what has changed in somebody's saved jobs and gives all of them, in the order in which they were saved. */
  bookmark_jobs: {
    right: "owner",
    request: z.object({ save: bookmarks, remove: bookmarks }),
    reply: reply<{ jobIds: string[] }>(),
  },

  get_application: {
    right: "owner",
    request: z.object({ jobId }),
    reply: reply<{ application: JobApplication | null }>(),
  },

  track_application: {
    right: "owner",
    request: z.object({
      jobId,
      providerLink: z.string().max(2_000).pipe(webAddressSchema).default(""),
      jobTitle: z.string().max(300).default(""),
      jobCompany: z.string().max(300).default(""),
      sentResumeCv: z.boolean(),
      applicationStatus: z.enum(["applied", "not_applied"]),
    }),
    reply: reply<{ id: string; status: ApplicationStatus; appliedOn: string | null }>(),
  },
} satisfies ActionTable;
