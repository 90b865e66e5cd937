// The career as its owner sees it, who may set it right.
import type { Career, CareerEntry } from "../../core/contract/career";
import { careerOf, correctionsIn } from "../../core/evidence/own-career";
import type { Corrections } from "../../core/evidence/settled";
import { readResume } from "../../core/reading/read";
import { action, type Circumstances } from "../actions/action";
import { type Asker, digestOf, readingOfText } from "../ats/readings";
import { Refusal } from "../http/refusal";
import { correctionsOf, saveInEvidence } from "../store/evidences";
import { findInWork, type ResumeRow } from "../store/resumes";
import { changeEvidence } from "./in-work";

export const careerActions = [
  action("ce_career", async (_, context) => {
    const resume = await findInWork(context.services.database, context.ownerKey);
    if (!resume?.text) return { career: { ...careerOf(readResume(""), null, readerIn(context)), of: "" } };
    return { career: await shownCareer(context, resume, await correctionsOf(context.services.database, resume.id)) };
  }),

  action("ce_career_save", async ({ career }, context) => {
    const { services, ownerKey } = context;
    const { database } = services;
    const resume = await findInWork(database, ownerKey);
    const isCurrent = (row: ResumeRow | undefined) => Boolean(row?.text) && digestOf(row?.text ?? "") === career.of;
    if (!resume || !isCurrent(resume)) throw otherText();
    const { reading } = await readingOfText(context, resume.text);
    const corrections = await changeEvidence(context, async (evidence) => {
      if (!isCurrent(await findInWork(database, ownerKey))) throw otherText();
      const before = await correctionsOf(database, resume.id);
      const made = correctionsIn(career, reading, before, readerIn(context));
      if ("unreadable" in made) throw unreadableDates(made.unreadable);
      await saveInEvidence(database, evidence, "corrections", made);
      return made;
    });
    return { career: await shownCareer(context, resume, corrections) };
  }),
];

const otherText = () =>
  new Refusal(409, "Your resume changed in another window. Reload the page to see what we read from it.");

const readerIn = ({ language, services }: Pick<Circumstances, "language" | "services">) => ({
  language,
  today: services.now(),
});

async function shownCareer(
  context: Asker & Circumstances,
  resume: ResumeRow,
  corrections: Corrections | null,
): Promise<Career> {
  const { reading } = await readingOfText(context, resume.text);
  return { ...careerOf(reading, corrections, readerIn(context)), of: digestOf(resume.text) };
}

function unreadableDates({ title, organisation, dates }: CareerEntry): Refusal {
  const name = [title, organisation].filter(Boolean).join(", ") || dates;
  return new Refusal(400, `We cannot read the dates of “${name}”. Write them as in “03/2019 – 06/2021”.`);
}
