import { isSameResume } from "../../core/ats/same-resume";
import type { ReadActionFields } from "../../core/contract/actions/all";
import type { AtsCheck, AtsKeptCheck } from "../../core/contract/ats";
import { action, refuseOtherEvidence } from "../actions/action";
import { noteInRun } from "../actions/runs";
import { keepCheck } from "../ats/kept-check";
import { refuseEndless } from "../ats/read";
import { digestOf, readingOfText } from "../ats/readings";
import { resumeForText } from "../ats/resume-in-work";
import { Refusal } from "../http/refusal";
import type { Database } from "../store/engine/database";
import { checkOf } from "../store/resume-checks";
import { changeResumes, findInWork, saveText } from "../store/resumes";
import { holdBackConfidential } from "./acknowledgement";
import { checkSchema, storedCheck } from "./check-material";
import { renewDiagnosis } from "./diagnosing";

type Sent = ReadActionFields<"ce_diagnose">;

export const SHORTEST_RESUME = 40;
const LONGEST_NOTES = 20_000;

export const diagnosisAction = action("ce_diagnose", async (sent, context) => {
  const { services, ownerKey, language } = context;
  const { database } = services;
  const { cvText, linkedinText, notes } = sent;
  const inWork = await findInWork(database, ownerKey);
  // A résumé that was written here says nothing new, and must not take the place of what it was written from.
  const isWrittenHere = sent.atsSource?.endsWith("_resume");
  const isOurs = isWrittenHere && sentCheck(sent)?.rawText === cvText;
  const text = (isOurs && inWork?.text) || cvText || (inWork?.text ?? "");
  if (text.trim().length < SHORTEST_RESUME)
    throw new Refusal(400, "Add your resume first: upload it or paste its text.");
  if (notes.length > LONGEST_NOTES)
    throw new Refusal(400, "Your notes are too long. Keep the few pages that prove the most.");
  holdBackConfidential([text, linkedinText, notes], sent.acknowledgeSensitive, language);

  const checks = [sentCheck(sent), inWork && (await storedCheck(database, inWork.id))];
  const ofText = checks.filter((check) => check?.rawText === text);
  refuseEndless(text);
  // Reading may take its time or be refused, so it comes before anything is filed.
  await readingOfText(context, text);
  const { id: resumeId, startedNewResume } = await changeResumes(database, ownerKey, async () => {
    // The text would bring a résumé back that was deleted in another tab while it was read.
    await refuseOtherEvidence(database, ownerKey, context.namedEvidence);
    const found = await resumeForText(context, text);
    const fileName = sent.fileName || (found.id === inWork?.id ? inWork.file_name : "");
    await saveText(database, found.id, { text, fileName });
    if (checks[0] && !found.startedNewResume) await adoptCheck(database, found.id, sent, text);
    return found;
  });
  // The device's check may still be that of a résumé that has left its place, just now or before a reload.
  const isOfAnother = startedNewResume || !(isWrittenHere || isSameResume(checks[0]?.rawText ?? text, text));
  const check = ofText[0] ?? (isOfAnother ? undefined : checks[0]);

  await renewDiagnosis(context, {
    createdAt: services.now().toISOString(),
    fingerprint: digestOf(JSON.stringify([text, linkedinText, notes])),
    ...(check && { ats: { score: check.score, ...(check.sourceLabel && { sourceLabel: check.sourceLabel }) } }),
    resume: { id: resumeId, text },
    linkedinText,
    notes,
    measured: check?.checks ?? [],
  });
  await noteInRun(context, { stage: "diagnosis", text });
  return { startedNewResume, activeResumeId: resumeId };
});

const sentCheck = ({ atsCheck, atsSourceLabel }: Sent) =>
  checkSchema.safeParse({ ...atsCheck, sourceLabel: atsSourceLabel }).data;

/** A check that only the device holds, as after a fresh start, becomes the résumé's. */
async function adoptCheck(database: Database, resumeId: string, sent: Sent, text: string): Promise<void> {
  if (!sent.atsCheck || (await checkOf(database, resumeId))) return;
  const { profile = null, rawText = text, ...check }: AtsCheck & Partial<AtsKeptCheck> = sent.atsCheck;
  if (rawText === text)
    await keepCheck(database, resumeId, {
      check,
      profile,
      rawText,
      source: "upload",
      sourceLabel: sent.atsSourceLabel ?? null,
    });
}
