// From what is known of a person to cards, findings and questions, which replace those before them.
import { randomUUID } from "node:crypto";
import type { Diagnosis } from "../../core/contract/workspace";
import { withChangesSince } from "../../core/evidence/card-changes";
import { makingCards } from "../../core/evidence/cards";
import { diagnose } from "../../core/evidence/diagnosis/diagnose";
import type { MeasuredItem } from "../../core/evidence/diagnosis/measured";
import { underKeysOf } from "../../core/evidence/saved-answers";
import type { Circumstances } from "../actions/action";
import { type Asker, settledReading } from "../ats/readings";
import { inSteps } from "../http/give-way";
import { Refusal } from "../http/refusal";
import { cardsOfResume, replaceCards } from "../store/cards";
import { evidenceOf, lastDiagnosis, saveDiagnosis, saveInEvidence } from "../store/evidences";
import { changeResumes, findResume, type ResumeRow } from "../store/resumes";
import { storedCheck } from "./check-material";
import { demandFor } from "./demand";
import { profileIn } from "./linkedin-profile";

interface Known extends Pick<Diagnosis, "createdAt" | "fingerprint" | "ats"> {
  resume: { id: string; text: string };
  linkedinText: string;
  notes: string;
  /** The items of the résumé's check, when it has one. */
  measured: readonly MeasuredItem[];
}

export async function renewDiagnosis(context: Asker & Circumstances, known: Known): Promise<void> {
  const { services, ownerKey, language, sender } = context;
  const { database } = services;
  const { resume, linkedinText, notes, measured, ...made } = known;
  const reading = await settledReading(context, resume);
  const linkedin = await profileIn(linkedinText, context);
  const material = { resume: reading, linkedin: linkedin?.profile, notes };

  // Long material takes its time, so no transaction is held meanwhile.
  const before = await cardsOfResume(database, resume.id);
  const cards = await inSteps(sender.network, makingCards(material, randomUUID, before));
  const { target, answers } = await evidenceOf(database, resume.id);
  const demand = await demandFor(services, target, reading);
  const diagnosed = { ...material, cards, answers, demand, measured, language, today: services.now() };
  const found = await inSteps(sender.network, diagnose(diagnosed));
  const diagnosis: Diagnosis = {
    ...made,
    language,
    ...found.diagnosis,
    // An export of the profile's head alone does not tell what the profile lacks.
    ...(linkedin?.isProfileOnly && { linkedinGaps: [] }),
  };

  await changeResumes(database, ownerKey, async () => {
    if ((await findResume(database, ownerKey, resume.id))?.text !== resume.text)
      throw new Refusal(409, "Your resume changed while it was being checked. Run the check again.");
    const evidence = { ownerKey, resumeId: resume.id };
    await replaceCards(database, evidence, withChangesSince(before, await cardsOfResume(database, resume.id), cards));
    const latest = await evidenceOf(database, resume.id);
    // A page that is open in the language before may still send answers under its keys.
    const isTranslated = latest.diagnosis?.fingerprint === made.fingerprint && latest.diagnosis.language !== language;
    const topics = { ...(isTranslated && latest.topics), ...found.topics };
    await saveDiagnosis(database, evidence, { diagnosis, topics, linkedinText });
    const titles = diagnosis.priorityIssues.map(({ title }) => title);
    await saveInEvidence(database, evidence, "answers", underKeysOf({ ...found, titles }, latest.answers));
  });
}

/** Tells the last diagnosis anew: of a career that was corrected, or in the language of who reads it now. */
export async function retellDiagnosis(context: Asker & Circumstances, { id, text }: ResumeRow): Promise<void> {
  const { database } = context.services;
  const last = await lastDiagnosis(database, id);
  if (!last) return;
  const { createdAt, fingerprint, ats } = last.diagnosis;
  await renewDiagnosis(context, {
    createdAt,
    fingerprint,
    ...(ats && { ats }),
    resume: { id, text },
    linkedinText: last.linkedin_text,
    notes: "",
    measured: (await storedCheck(database, id))?.checks ?? [],
  });
}
