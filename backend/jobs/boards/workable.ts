/*
 * Reads all jobs of one employer from a single reply. The company's name stands once beside the
 * jobs and is given to each posting. Entries for the same job in several places are not merged
 * here and go on to `pageOf` with the same id.
 */
import { z } from "zod";
import { type BoardKind, jsonOf, maybe, pageOf } from "./board";

const list = z.object({ name: z.string(), jobs: z.array(z.unknown()) });
/** A job in several places stands there once for each, under the same code. */
const item = z.object({
  title: z.string(),
  shortcode: z.string(),
  employment_type: maybe.text,
  telecommuting: z.boolean().nullish(),
  url: z.string(),
  published_on: z.string(),
  country: maybe.text,
  city: maybe.text,
  description: z.string(),
});

export const workable: BoardKind = {
  source: "workable",
  of: "employer",
  host: () => "apply.workable.com",
  // `details=true` brings the descriptions, which `item` requires.
  list: (employer) => `/api/v1/widget/accounts/${employer}?details=true`,
  lists: "all",
  everyHours: 12,
  read(reply) {
    const { name, jobs } = jsonOf(list, reply);
    // Empty or missing parts of the place are dropped before joining: "Athens" and "Greece" give
    // "Athens, Greece", a country alone gives just "Greece".
    return pageOf(jobs, item, (job) => ({
      id: job.shortcode,
      title: job.title,
      company: name,
      text: job.description,
      url: job.url,
      place: [job.city, job.country].filter(Boolean).join(", "),
      country: job.country ?? "",
      remote: job.telecommuting ?? false,
      type: job.employment_type ?? "",
      postedAt: new Date(job.published_on),
    }));
  },
};
