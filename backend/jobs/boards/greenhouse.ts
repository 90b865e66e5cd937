/*
 * Describes how to read one employer's jobs from Greenhouse, as a whole list or one at a time.
 * Both answers go through the same `item` schema and the same `postingOf`, so a job comes out
 * alike whichever way it was asked for. The employer's name stands in both paths and also serves
 * as the company when the job names none.
 */
import { z } from "zod";
import { type BoardKind, employerNamed, jobStateOf, jsonOf, maybe, pageOf } from "./board";
import type { Posting } from "./posting";

/**
 * Entries stay unknown at this step, so one odd job does not fail the parse of the whole reply.
 */
const list = z.object({ jobs: z.array(z.unknown()) });
const item = z.object({
  id: z.number(),
  title: z.string(),
  company_name: maybe.text,
  absolute_url: z.string(),
  location: z.object({ name: maybe.text }).nullish(),
  first_published: maybe.text,
  updated_at: z.string(),
  content: z.string(),
});

/** It names pay without saying for how long a time, so pay is left out. */
const postingOf =
  (employer: string) =>
  (job: z.output<typeof item>): Posting => {
    // The place alone decides `remote`: "Remote - Germany" is remote, "Remotely" is not, because a
    // word has to end there. Without a location the place is empty and the job counts as not
    // remote.
    const place = job.location?.name ?? "";
    return {
      id: String(job.id),
      title: job.title,
      company: job.company_name || employerNamed(employer),
      text: job.content,
      url: job.absolute_url,
      place,
      remote: /\bremote\b/i.test(place),
      postedAt: new Date(job.first_published ?? job.updated_at),
    };
  };

export const greenhouse: BoardKind = {
  source: "greenhouse",
  of: "employer",
  host: () => "boards-api.greenhouse.io",
  // `content=true` brings the texts, which `item` requires.
  list: (employer) => `/v1/boards/${employer}/jobs?content=true`,
  lists: "all",
  everyHours: 6,
  read: (reply, employer) => pageOf(jsonOf(list, reply).jobs, item, postingOf(employer)),
  job: {
    path: (id, employer) => `/v1/boards/${employer}/jobs/${id}`,
    read: (reply, employer) => jobStateOf(reply, item, postingOf(employer)),
  },
};
