import { leadingIn } from "../../core/evidence/brief";
import type { Facts } from "../../core/evidence/facts";
import { factsOf, languageOfReading } from "../../core/evidence/gather";
import { takenAsTold } from "../../core/evidence/taken-as-told";
import { readResume } from "../../core/reading/read";
import { skillName } from "../../core/trades/skills/vocabulary";
import { type Asker, settledReading } from "../ats/readings";
import { cardsOfResume } from "../store/cards";
import { evidenceOf } from "../store/evidences";
import { findInWork, type ResumeRow } from "../store/resumes";
import { demandFor } from "./demand";

interface Purpose {
  /** For a draft that its owner looks through before it is saved: there their answers stand as they were told. */
  isDraft?: boolean | undefined;
}

/** The facts of the evidence in work; empty ones before there is any. It may read a long text: keep it out of transactions. */
export async function factsInWork(
  asker: Asker,
  purpose: Purpose = {},
): Promise<{ resumeId: string | null; facts: Facts }> {
  const resume = await findInWork(asker.services.database, asker.ownerKey);
  if (!resume) return { resumeId: null, facts: factsOf({ reading: readResume(""), cards: [] }) };
  return { resumeId: resume.id, facts: await factsOfResume(asker, resume, purpose) };
}

export async function factsOfResume(asker: Asker, resume: ResumeRow, { isDraft }: Purpose = {}): Promise<Facts> {
  const { services } = asker;
  const { database } = services;
  const reading = await settledReading(asker, resume);
  const { target, answers, brief } = await evidenceOf(database, resume.id);
  const { terms } = await demandFor(services, target, reading);
  const language = languageOfReading(reading);
  const targetTerms = terms.map(({ skill }) => skillName(skill, language));
  const cards = await cardsOfResume(database, resume.id);
  const told = { reading, cards, answers };
  return factsOf({
    ...(isDraft ? takenAsTold(told) : told),
    target,
    targetTerms,
    leading: leadingIn(brief, target),
  });
}
