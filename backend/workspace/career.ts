// Shows people the career that we read in their résumé, and takes their corrections.
import type { AtsProfile } from "../../core/contract/ats";
import type { CareerEntry } from "../../core/contract/career";
import { NOTHING_SAID } from "../../core/evidence/corrections";
import { careerOf, correctionsIn, ownTextOf } from "../../core/evidence/own-career";
import { areEndless } from "../../core/evidence/own-lists";
import { readResume } from "../../core/reading/read";
import { action, type Circumstances } from "../actions/action";
import { type Asker, digestOf, readingOfText, renewProfile } from "../ats/readings";
import { Refusal } from "../http/refusal";
import { readWhereUnsure } from "../model/reading";
import { cardsOfResume } from "../store/cards";
import { ownersWordOf, saveInEvidence } from "../store/evidences";
import { findInWork, type ResumeRow } from "../store/resumes";
import { followContact } from "./contact-following";
import { retellDiagnosis } from "./diagnosing";
import { changeEvidence } from "./in-work";

type Context = Asker & Circumstances;

export const careerActions = [
  action("ce_career", async (_, context) => {
    const resume = await findInWork(context.services.database, context.ownerKey);
    return { career: await careerIn(context, resume) };
  }),

  action("ce_career_save", async ({ career }, context) => {
    const { services, ownerKey } = context;
    const { database } = services;
    /** The text may change in another tab while this one waits for its turn. */
    const named = async () => {
      const resume = await findInWork(database, ownerKey);
      if (resume?.text && digestOf(resume.text) === career.of) return resume;
      throw new Refusal(409, "Your resume changed in another window. Reload the page to see what we read from it.");
    };
    // Checked here to refuse early, and once more inside the change, because the text may be
    // another by then.
    const resume = await named();
    const { reading } = await readingOfText(context, resume.text);
    const before = await changeEvidence(context, async (evidence) => {
      // Read before the new corrections are stored, so it still holds the earlier ones. Both the
      // merging and the former contact details below depend on that.
      const word = await ownersWordOf(database, (await named()).id);
      const cards = await cardsOfResume(database, evidence.resumeId);
      const made = correctionsIn(career, reading, word, { ...readerIn(context), cards });
      if ("unreadable" in made) throw unreadableDates(made.unreadable);
      // Both refusals come before the write, so a career that is turned down leaves the earlier
      // corrections in place.
      if (areEndless(made.lists))
        throw new Refusal(422, "Your lists are too long for a resume. Shorten this one and try again.");
      await saveInEvidence(database, evidence, "corrections", made);
      // Gives the name and contact details as they stood before this save; followContact needs
      // them to find the old ones in finished applications.
      return careerOf(reading, word, readerIn(context)).person;
    });
    await followContact(context, resume.id, before, career.person);
    // The fields are worked out in order: profile and diagnosis follow the corrections first, then
    // the career is read again with the cards that result. The reply therefore shows what was
    // stored, not what was sent.
    return { profile: await followCareer(context, resume), career: await careerIn(context, resume) };
  }),
];

const readerIn = ({ language, services }: Context) => ({ language, today: services.now() });

/**
 * Without a text the career is that of an empty reading, so the page gets the same shape.
 * Otherwise it is built from the reading, the owner's corrections and the cards, and then passes
 * through readWhereUnsure.
 */
async function careerIn(context: Context, resume: ResumeRow | undefined) {
  if (!resume?.text) return { ...careerOf(readResume(""), NOTHING_SAID, readerIn(context)), of: "" };
  const { reading } = await readingOfText(context, resume.text);
  const word = await ownersWordOf(context.services.database, resume.id);
  const cards = await cardsOfResume(context.services.database, resume.id);
  const read = careerOf(reading, word, { ...readerIn(context), cards });
  const career = await readWhereUnsure(context, read, (role) => ownTextOf(reading, role));
  // The digest ties the career to this text; a save sends it back and is refused if the resume has
  // changed since.
  return { ...career, of: digestOf(resume.text) };
}

/** Profile, cards and open questions are those of the career as it stands now, without another check. */
export async function followCareer(context: Context, resume: ResumeRow): Promise<AtsProfile> {
  const profile = await renewProfile(context, resume);
  await retellDiagnosis(context, resume);
  return profile;
}

function unreadableDates({ title, organisation, dates }: CareerEntry): Refusal {
  // The job is named by title and organisation, as in “Nordstern, Wagner”, by one of them if the
  // other is empty, and by the dates themselves if both are.
  const name = [title, organisation].filter(Boolean).join(", ") || dates;
  return new Refusal(400, `We cannot read the dates of “${name}”. Write them as in “03/2019 – 06/2021”.`);
}
