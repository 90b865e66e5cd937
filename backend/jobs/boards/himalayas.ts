/*
 * Reads a board of many employers page by page, each reply bringing the cursor for the next. The
 * board's entries carry no id in the schema, so one is made from the company and slug in the link,
 * and the single lookup takes it apart again to build its path. Changing the form of the id
 * therefore means changing both ends.
 */
import { z } from "zod";
import { type BoardKind, jsonOf, maybe, pageOf, SECOND_MS } from "./board";

const list = z.object({ jobs: z.array(z.unknown()), nextCursor: maybe.text });
const item = z.object({
  title: z.string(),
  companyName: z.string(),
  employmentType: maybe.text,
  minSalary: maybe.number,
  maxSalary: maybe.number,
  currency: maybe.text,
  salaryPeriod: maybe.text,
  seniority: z.array(z.string()).nullish(),
  /** Where applicants may live; empty for anywhere. */
  locationRestrictions: z.array(z.string()).nullish(),
  description: z.string(),
  pubDate: z.number(),
  expiryDate: maybe.number,
  applicationLink: z.string(),
});
/**
 * Stops at a slash, question mark or hash: "/companies/acme/jobs/cook?ref=x" gives "acme" and
 * "cook".
 */
const LINK = /\/companies\/([^/?#]+)\/jobs\/([^/?#]+)/;

export const himalayas: BoardKind = {
  source: "himalayas",
  of: "everybody",
  host: () => "himalayas.app",
  // With an empty `next`, the first page, nothing is added; a cursor is encoded, since it may hold
  // characters with a meaning in a query.
  list: (_, next) => `/jobs/api?limit=20${next && `&cursor=${encodeURIComponent(next)}`}`,
  // It names far more jobs than its pages reach.
  lists: "newest",
  everyHours: 24,
  read(reply) {
    const { jobs, nextCursor } = jsonOf(list, reply);
    // A level counts only when it is the single one: "Senior" alone is kept, "Mid" with "Senior"
    // gives an empty level. Both dates are multiplied by SECOND_MS because Date takes
    // milliseconds.
    const postingOf = (job: z.output<typeof item>) => {
      // A link of another form leaves both parts empty, and the id becomes ":", which `isReadable`
      // refuses.
      const [, company = "", slug = ""] = LINK.exec(job.applicationLink) ?? [];
      const levels = job.seniority ?? [];
      return {
        id: `${company}:${slug}`,
        title: job.title,
        company: job.companyName,
        text: job.description,
        url: job.applicationLink,
        place: job.locationRestrictions?.join(", ") ?? "",
        remote: true,
        type: job.employmentType ?? "",
        level: levels.length === 1 ? levels[0] : "",
        pay: { min: job.minSalary, max: job.maxSalary, currency: job.currency, period: job.salaryPeriod },
        postedAt: new Date(job.pubDate * SECOND_MS),
        endsAt: job.expiryDate ? new Date(job.expiryDate * SECOND_MS) : undefined,
      };
    };
    return pageOf(jobs, item, postingOf, nextCursor ?? "");
  },
  job: {
    path(id) {
      const [company, slug] = id.split(":");
      return `/jobs/api/companies/${company}/jobs/${slug}`;
    },
    // Only the status counts, so an open job comes without its text. A 404 or 500 stays unknown,
    // so that a passing failure does not close a job.
    read: ({ status }) => ({ state: status === 410 ? "closed" : status === 200 ? "open" : "unknown" }),
  },
};
