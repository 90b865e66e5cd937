/*
 * Reads a board of many employers page by page by cursor, and asks for a single job at another
 * path that tells only its state. That answer is searched for words instead of being parsed as a
 * posting, so an open job comes back without a text.
 */
import { z } from "zod";
import { type BoardKind, jsonOf, maybe, pageOf } from "./board";

const list = z.object({ jobs: z.array(z.unknown()), nextCursor: maybe.text });
const item = z.object({
  id: z.number(),
  url: z.string(),
  jobTitle: z.string(),
  companyName: z.string(),
  jobType: z.array(z.string()).nullish(),
  jobGeo: maybe.text,
  jobLevel: maybe.text,
  jobDescription: z.string(),
  pubDate: z.string(),
  salaryMin: maybe.number,
  salaryMax: maybe.number,
  salaryCurrency: maybe.text,
  salaryPeriod: maybe.text,
});
/** Asked for one job, it answers with one of these words. */
const STATE = /"(active|closed|unknown)"/g;

export const jobicy: BoardKind = {
  source: "jobicy",
  of: "everybody",
  host: () => "jobicy.com",
  // An empty `next` adds no cursor and so asks for the first page.
  list: (_, next) => `/api/v2/remote-jobs?count=100${next && `&cursor=${encodeURIComponent(next)}`}`,
  lists: "newest",
  // Its terms allow one reading an hour.
  everyHours: 2,
  read(reply) {
    const { jobs, nextCursor } = jsonOf(list, reply);
    // The kinds of employment are joined into one string, as a posting holds only one. "Full-Time"
    // with "Contractor" becomes "Full-Time Contractor", which `jobOfPosting` takes for Freelance,
    // the first row of its table that fits.
    return pageOf(
      jobs,
      item,
      (job) => ({
        id: String(job.id),
        title: job.jobTitle,
        company: job.companyName,
        text: job.jobDescription,
        url: job.url,
        place: job.jobGeo ?? "",
        remote: true,
        type: job.jobType?.join(" "),
        level: job.jobLevel ?? "",
        pay: { min: job.salaryMin, max: job.salaryMax, currency: job.salaryCurrency, period: job.salaryPeriod },
        postedAt: new Date(job.pubDate),
      }),
      nextCursor ?? "",
    );
  },
  job: {
    path: (id) => `/api/v2/remote-jobs/status?ids=${id}`,
    read({ body }) {
      // The first word found goes to `state` and the others to `more`. With no word at all `state`
      // is undefined, which ends as unknown.
      const [state, ...more] = [...body.matchAll(STATE)].map(([, word]) => word);
      // One job was asked for, so two or more words cannot be told apart and decide nothing.
      if (more.length) return { state: "unknown" };
      // A job is closed only when the board says so in that word; the board's own "unknown" and a
      // body without such a word both stay unknown.
      return { state: state === "active" ? "open" : state === "closed" ? "closed" : "unknown" };
    },
  },
};
