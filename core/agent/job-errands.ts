// Jobs: she opens the search with what somebody looks for, and reads the advert that is open.
import { z } from "zod";
import { asksOfAdvert, partOfAdvert } from "./advert";
import { type Deed, unlessRefused } from "./desk";
import { jobSearchIn } from "./job-wish";
import { readReply } from "./talk";

/** Opens the search with what they look for; where they named nothing yet, the jobs that fit their resume. */
export const showJobs: Deed = async ({ use, say, words, said, sought, occasion: { language } }) => {
  const wish = jobSearchIn(said, language);
  const isNamed = Object.values(wish).some(Boolean);
  for (const part of ["work", "hours", "place"] as const) sought[part] = wish[part] || sought[part];
  const search = [sought.work, sought.hours, sought.place].filter(Boolean).join(" ");
  if (isNamed) {
    await use("open_page", { page: "jobs", search });
    return say(words.jobsFor(search));
  }
  say(words.jobs);
  await use("open_page", { page: "matches" });
  say(words.onScreen);
};

const advert = z.object({ title: z.string(), text: z.string() });

/** Of the one that is open on the screen. */
export const readAdvert: Deed = async ({ use, say, words, said, occasion: { language } }) => {
  const reply = asksOfAdvert(said, language) ? await unlessRefused(use("read_job_advert", {})) : undefined;
  if (!reply) return say(words.onAdvert);
  const { title, text } = readReply(reply, advert);
  const part = partOfAdvert(text, said);
  say(part ? `${title}: ${part}` : words.notInAdvert);
};
