// Jobs: she opens the search with what somebody looks for.
import type { Deed } from "./desk";
import { jobSearchIn } from "./job-wish";

/** What was said before still holds; where they have named nothing yet, she opens the jobs that fit their resume. */
export const showJobs: Deed = async ({ use, say, words, said, sought, occasion, offer }) => {
  const wish = jobSearchIn(said, occasion.language);
  for (const part of ["work", "hours", "place"] as const) sought[part] = wish[part] || sought[part];
  const search = [sought.work, sought.hours, sought.place].filter(Boolean).join(" ");
  await use("open_page", search ? { page: "jobs", search } : { page: "matches" });
  say(search ? words.jobsFor(search) : words.jobs);
  if (!search) offer({ errand: { order: "jobs", said: "" }, options: [] });
};
