/*
 * Answers the actions that concern the evidence in work as a whole, from reading it to starting it
 * afresh. Reading may also write: a diagnosis or brief stored in another language is told anew and
 * saved before the workspace is put together from the stored rows. Saving the target and resetting
 * go through changeEvidence, which names the evidence to change. The brief has one path, used both
 * when it is asked for and when a reading needs it in another language.
 */
import type { Diagnosis, PositioningBrief, Workspace } from "../../core/contract/workspace";
import { briefOf } from "../../core/evidence/brief";
import { shownCard } from "../../core/evidence/card-changes";
import { clarificationsOf } from "../../core/evidence/clarifications";
import { firstRole } from "../../core/evidence/demand";
import { languageOfText } from "../../core/text/written-language";
import { action, type Circumstances } from "../actions/action";
import type { Asker } from "../ats/readings";
import { loadProofreader } from "../heavy/proofreader";
import { Refusal } from "../http/refusal";
import { hasModel } from "../model/ask";
import { deleteRuns } from "../store/ats-runs";
import { cardsOfResume, replaceCards } from "../store/cards";
import { listDocuments } from "../store/documents";
import type { Database } from "../store/engine/database";
import { countEvidenceEvent, deleteEvidence, type EvidenceRow, evidenceOf, saveInEvidence } from "../store/evidences";
import { deleteLinkedInAudit, linkedInAuditOf, linkedInOf } from "../store/linkedin";
import { noteDeletion } from "../store/owner-keys";
import { checkOf, deleteCheck } from "../store/resume-checks";
import { findInWork, forgetText, type ResumeRow } from "../store/resumes";
import { retellDiagnosis } from "./diagnosing";
import { factsInWork } from "./facts";
import { changeEvidence } from "./in-work";

/** The evidence in work as a whole. */
export const evidenceInWorkActions = [
  action("ce_get_workspace", async (_, context) => {
    const { services, ownerKey, language } = context;
    const { database } = services;
    const inWork = await findInWork(database, ownerKey);
    // Without a résumé, a confirmed LinkedIn profile is enough for a workspace. Without that too,
    // the field is left out.
    if (!inWork) {
      const profile = await profileOf(database, ownerKey);
      return {
        cards: [],
        deliverables: [],
        ...(profile && { workspace: { target: {}, source_text: "", ...profile } }),
      };
    }
    const before = await evidenceOf(database, inWork.id);
    // What was never made counts as not foreign, so reading does not write a first diagnosis or
    // brief.
    const isForeign = (told: Diagnosis | PositioningBrief | null) => told !== null && told.language !== language;
    // Should that fail, the words of the language before will do.
    if (isForeign(before.diagnosis)) await retellDiagnosis(context, inWork).catch(() => {});
    // Comes after the diagnosis, because the brief draws on cards and answers that the retelling
    // may just have replaced.
    if (isForeign(before.brief)) await writeBrief(context).catch(() => {});
    // Read again, since both steps above may have saved something newer than `before`.
    const evidence = await evidenceOf(database, inWork.id);
    const cards = await cardsOfResume(database, inWork.id);
    const workspace = await workspaceOf(database, ownerKey, inWork, evidence);
    if (inWork.text && !hasModel(services)) workspace.stays_in_language = languageOfText(inWork.text);
    return {
      workspace,
      cards: cards.filter(({ active }) => active).map(shownCard),
      deliverables: await listDocuments(database, ownerKey, inWork.id),
      evidence: { id: inWork.id },
    };
  }),

  action("ce_save_target", ({ target: changes }, owner) => {
    loadProofreader(owner.services.proofreader);
    return changeEvidence(owner, async (evidence) => {
      // The target is saved as a whole, so the stored fields go in first. With roles stored and
      // only a voice sent, both are there afterwards.
      const { target } = await evidenceOf(owner.services.database, evidence.resumeId);
      await saveInEvidence(owner.services.database, evidence, "target", { ...target, ...changes });
    });
  }),

  action("ce_brief", async (_, context) => ({ brief: await writeBrief(context) })),

  action("ce_evidence_reset", ({ confirm }, owner) => {
    if (confirm !== "RESET") throw new Refusal(400, "Confirm that you want to start this evidence fresh.");
    const { database } = owner.services;
    return changeEvidence(owner, async (evidence) => {
      await replaceCards(database, evidence, []);
      // One after another, all for the same résumé. Its id stays valid and goes back in the reply.
      for (const forget of [deleteEvidence, deleteLinkedInAudit, deleteCheck, deleteRuns, forgetText])
        await forget(database, evidence.resumeId);
      await noteDeletion(database, owner.ownerKey);
      return { evidenceId: evidence.resumeId };
    });
  }),

  action("ce_evidence_event", ({ event, state }, { services }) =>
    countEvidenceEvent(services.database, services.now(), event, state === "existing"),
  ),
];

/** From what is confirmed by now, in the language of who reads it. */
async function writeBrief(context: Asker & Circumstances): Promise<PositioningBrief> {
  const { services, ownerKey, language } = context;
  const { resumeId, facts } = await factsInWork(context);
  // The role is asked for before the cards, so a person who lacks both hears of the role first.
  if (!resumeId || !firstRole(facts.target.roles)) throw new Refusal(400, "Name your target role first.");
  const cards = (await cardsOfResume(services.database, resumeId)).filter(({ active }) => active);
  // Unconfirmed cards do not stop the brief as long as one is confirmed; briefOf gets them too and
  // can name them as open claims.
  if (!cards.some(({ confidence }) => confidence === "confirmed"))
    throw new Refusal(400, "Confirm at least one evidence card first.");
  const brief = briefOf(facts, cards, language, services.now());
  // Saved with its language, by which a later reading tells whether it must be written anew.
  await saveInEvidence(services.database, { ownerKey, resumeId }, "brief", brief);
  return brief;
}

/**
 * Without a confirmed profile this gives an empty value, which adds no fields when spread.
 */
async function profileOf(database: Database, ownerKey: string) {
  const confirmed = await linkedInOf(database, ownerKey);
  return confirmed && { linkedin_profile: confirmed.profile, linkedin_text: confirmed.text };
}

/**
 * Puts the stored parts together for the reader. Later spreads win over earlier ones, so their
 * order decides which source holds.
 */
async function workspaceOf(
  database: Database,
  ownerKey: string,
  { id, text }: ResumeRow,
  { target, answers, diagnosis, brief, linkedin_text }: EvidenceRow,
): Promise<Workspace> {
  // Made from the answers at each reading, and placed over any clarifications that the target
  // itself holds.
  const clarifications = clarificationsOf(answers);
  const check = await checkOf(database, id);
  const audit = await linkedInAuditOf(database, id);
  // The target and the text are there in any case. A part that does not exist is left out, not
  // sent as null.
  return {
    target: { ...target, ...(clarifications && { clarifications }) },
    source_text: text,
    ...(diagnosis && { diagnosis }),
    ...(brief && { positioning_brief: brief }),
    ...(check && { ats_check: check.result, ats_history: check.history }),
    ...(linkedin_text && { linkedin_text }),
    // A profile that was confirmed since the last diagnosis holds over the text of that diagnosis.
    ...(await profileOf(database, ownerKey)),
    ...(audit && { linkedin_audit: audit }),
  };
}
