/*
 * Reads one employer's postings from Lever, as a whole list or one at a time. The list is a bare
 * array with no envelope around it, and an entry has the same form as the answer for a single job,
 * so `item` and `postingOf` serve both. The company comes from the employer's name in the setting,
 * since the schema has no field for it.
 */
import { z } from "zod";
import { type BoardKind, employerNamed, jobStateOf, jsonOf, maybe, pageOf } from "./board";
import type { Posting } from "./posting";

const item = z.object({
  id: z.string(),
  text: z.string(),
  country: maybe.text,
  workplaceType: maybe.text,
  categories: z.object({ location: maybe.text, commitment: maybe.text }),
  createdAt: z.number(),
  description: z.string(),
  lists: z.array(z.object({ text: z.string(), content: z.string() })).nullish(),
  additional: maybe.text,
  salaryRange: z.object({ currency: maybe.text, interval: maybe.text, min: maybe.number, max: maybe.number }).nullish(),
  hostedUrl: z.string(),
});

/**
 * The text is put together from the description, each list under its heading, and the closing
 * part; missing lists add nothing. Pay copies `interval` to `period`, the name that `payOf` reads:
 * an interval with "year" in it becomes "yr". `createdAt` goes into Date unchanged, so it has to
 * be in milliseconds.
 */
const postingOf =
  (employer: string) =>
  (job: z.output<typeof item>): Posting => ({
    id: job.id,
    title: job.text,
    company: employerNamed(employer),
    text: [
      job.description,
      ...(job.lists ?? []).map(({ text, content }) => `<h3>${text}</h3><ul>${content}</ul>`),
      job.additional ?? "",
    ].join("<p>"),
    url: job.hostedUrl,
    place: job.categories.location ?? "",
    country: job.country ?? "",
    remote: job.workplaceType === "remote",
    type: job.categories.commitment ?? "",
    pay: job.salaryRange ? { ...job.salaryRange, period: job.salaryRange.interval } : undefined,
    postedAt: new Date(job.createdAt),
  });

export const lever: BoardKind = {
  source: "lever",
  of: "employer",
  // `lever-eu` in named-boards.ts copies this object and replaces only this method, so the paths
  // have to hold at both hosts.
  host: () => "api.lever.co",
  list: (employer) => `/v0/postings/${employer}?mode=json`,
  lists: "all",
  everyHours: 6,
  read: (reply, employer) => pageOf(jsonOf(z.array(z.unknown()), reply), item, postingOf(employer)),
  job: {
    path: (id, employer) => `/v0/postings/${employer}/${id}?mode=json`,
    read: (reply, employer) => jobStateOf(reply, item, postingOf(employer)),
  },
};
