/*
 * Asks for Arbeitnow's list page by page and turns each reply into postings, along with the query
 * that leads to the next page.
 */
import { z } from "zod";
import { type BoardKind, employerNamed, jsonOf, maybe, pageOf, queryOf, SECOND_MS } from "./board";

/**
 * Items stay unknown here, so that a broken one leaves a gap instead of making the whole reply
 * unreadable.
 */
const list = z.object({ data: z.array(z.unknown()), links: z.object({ next: maybe.text }).nullish() });
const item = z.object({
  slug: z.string(),
  company_name: z.string(),
  title: z.string(),
  description: z.string(),
  remote: z.boolean(),
  url: z.string(),
  job_types: z.array(z.string()),
  location: z.string(),
  created_at: z.number(),
});

export const arbeitnow: BoardKind = {
  source: "arbeitnow",
  of: "everybody",
  host: () => "www.arbeitnow.com",
  // `next` is a query such as "?page=2", which gives "/api/job-board-api?page=2"; an empty one
  // begins at page 1.
  list: (_, next) => `/api/job-board-api${next || "?page=1"}`,
  lists: "newest",
  everyHours: 1,
  read(reply) {
    const { data, links } = jsonOf(list, reply);
    return pageOf(
      data,
      item,
      (job) => ({
        id: job.slug,
        title: job.title,
        // It often gives the name as it stands in an address.
        company: /\p{Lu}/u.test(job.company_name) ? job.company_name : employerNamed(job.company_name),
        text: job.description,
        url: job.url,
        place: job.location,
        remote: job.remote,
        type: job.job_types.join(" "),
        postedAt: new Date(job.created_at * SECOND_MS),
      }),
      queryOf(links?.next),
    );
  },
};
