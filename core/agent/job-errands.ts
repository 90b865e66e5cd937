// Jobs: she opens the search with what somebody looks for.
import type { Deed } from "./desk";
import { jobSearchIn, tellsWish } from "./job-wish";

/** What was said before still holds; where they have named nothing that can be searched, she asks. */
export const showJobs: Deed = async ({ use, say, words, said, sought, occasion, offer }) => {
  const wish = jobSearchIn(said, occasion.language);
  for (const part of ["work", "hours", "place"] as const) sought[part] = wish[part] || sought[part];
  const search = [sought.work, sought.hours, sought.place].filter(Boolean).join(" ");
  if (search || !tellsWish(said, occasion.language)) {
    await use("open_page", search ? { page: "jobs", search } : { page: "matches" });
    say(search ? words.jobsFor(search) : words.jobs);
  }
  if (search) return;
  say(words.whichWork);
  offer({ errand: { order: "jobs", said: "" }, options: [] });
};
