/*
 * Reads an employer's jobs from a JSON feed, page by page. Each entry holds the common fields
 * itself and the details of the job in `_jobposting`, and `read` merges the two into one posting.
 * The query of `next_url` is handed on as `next` and comes back to `list` for the following page.
 */
import { z } from "zod";
import { type BoardKind, employerNamed, jsonOf, maybe, pageOf, queryOf } from "./board";

const place = z.object({
  address: z.object({ addressLocality: maybe.text, addressCountry: maybe.text }).nullish(),
});
const list = z.object({ items: z.array(z.unknown()), next_url: maybe.text });
/**
 * `jobLocation` may be one place or an array of them; a single one is wrapped, so that `read` can
 * treat both alike.
 */
const item = z.object({
  id: z.string(),
  title: z.string(),
  url: z.string(),
  date_published: z.string(),
  content_html: z.string(),
  _jobposting: z.object({
    employmentType: maybe.text,
    jobLocationType: maybe.text,
    hiringOrganization: z.object({ name: maybe.text }).nullish(),
    jobLocation: z.union([z.array(place), place.transform((one) => [one])]).nullish(),
  }),
});

export const teamtailor: BoardKind = {
  source: "teamtailor",
  of: "employer",
  host: (employer) => `${employer}.teamtailor.com`,
  // `next` is attached as it stands, so it has to bring its own question mark; empty, it asks for
  // the first page.
  list: (_, next) => `/jobs.json${next}`,
  lists: "all",
  everyHours: 6,
  read(reply, employer) {
    const { items, next_url } = jsonOf(list, reply);
    const postingOf = ({ _jobposting: about, ...job }: z.output<typeof item>) => {
      // Only the first place counts: of Berlin and Paris, Berlin is kept. A null or empty
      // `jobLocation` leaves place and country empty.
      const address = about.jobLocation?.[0]?.address;
      return {
        id: job.id,
        title: job.title,
        company: about.hiringOrganization?.name || employerNamed(employer),
        text: job.content_html,
        url: job.url,
        place: address?.addressLocality ?? "",
        country: address?.addressCountry ?? "",
        remote: about.jobLocationType === "TELECOMMUTE",
        type: about.employmentType ?? "",
        postedAt: new Date(job.date_published),
      };
    };
    return pageOf(items, item, postingOf, queryOf(next_url));
  },
};
