// Jobs: she opens the search with what somebody looks for, and reads the advert that is open.
import { z } from "zod";
import { asksOfAdvert, lineAbout, partOfAdvert } from "./advert";
import { type Deed, type Desk, unlessRefused } from "./desk";
import { jobSearchIn } from "./job-wish";
import { readReply } from "./talk";

/** "Keep that one for me." */
const KEEPS = /(?<!\p{L})(?:keep|save|hold|merk\p{L}*|speicher\p{L}*|heb\p{L}*)(?!\p{L})|เก็บ|บันทึก/iu;

/** Opens the search with what they look for; where they named nothing yet, the jobs that fit their resume. */
export const showJobs: Deed = async (job) => {
  const { use, say, words, said, sought, occasion } = job;
  const { language } = occasion;
  if (KEEPS.test(said) && (await openAdvert(job))) return say(words.saveJob);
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

const advert = z.object({ title: z.string(), text: z.string(), place: z.string().optional() });

/** Undefined when none is open on the screen. */
export async function openAdvert({ use }: Desk): Promise<z.output<typeof advert> | undefined> {
  const reply = await unlessRefused(use("read_job_advert", {}));
  return reply && readReply(reply, advert);
}

export const readAdvert: Deed = async (job) => {
  const { say, words, said, line } = job;
  const open = await openAdvert(job);
  if (!open) return say(words.onAdvert);
  if (KEEPS.test(said)) return say(words.saveJob);
  line.told = partOfAdvert(open.text, said) ?? lineAbout(said, open.text.split("\n"));
  const isAsked = asksOfAdvert(said, job.occasion.language);
  say(line.told ? `${open.title}: ${line.told}` : isAsked ? words.notInAdvert : words.onAdvert);
};
