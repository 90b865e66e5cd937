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
