import { createHash, randomUUID } from "node:crypto";
import type { Deliverable } from "../../core/contract/deliverable";
import { deedsAsked } from "../../core/tailoring/demands";
import type { LanguageCode } from "../../core/text/language";
import { Refusal } from "../http/refusal";
import { type Asker, hasModel } from "../model/ask";
import { noteDocumentReady } from "../store/account-mails";
import { addDocument, currentDocument, type Place } from "../store/documents";
import { originalLookOf } from "../store/originals";
import { inOwnersTurn } from "../store/owner-keys";
import { findResume } from "../store/resumes";
import { latestJob } from "../store/tailoring";
import { factsInWork } from "../workspace/facts";
import { refuseWithoutRoom } from "../workspace/room";
import { writing } from "./apart";
import { writtenWithModel } from "./with-model";
import type { Material, Order } from "./writers";

const noMaterial = () => new Refusal(422, "Import your resume first.");

/** False: there was no model; a number: so many texts found no answer. */
type ByModel = boolean | number;

/** The same for the same material. The main language, the wanted résumés and the postings of the day are not part of it. */
function fingerprintOf(order: Order, { facts, look, demands = [] }: Material, byModel: ByModel): string {
  const { language, languages, outputFormat, ...target } = facts.target;
  // Only interview cards begin with what their owner leads with; the other documents keep their owner's order.
  const leading = order.kind === "interview_stories" ? facts.leading : undefined;
  const material = { ...facts, target, targetTerms: null, leading, answers: facts.answers.map(({ answer }) => answer) };
  const from = [material, order.casePurpose, look.sourceId, look.photo, byModel, ...demands];
  // Answers are saved again unchanged whenever their step is left.
  const json = JSON.stringify(from, (key, value) => (key === "updated_at" ? undefined : value));
  return createHash("sha256").update(json).digest("hex");
}

/** A new version keeps the design and the portrait that the person chose for the one before. */
async function lookOf({ services, ownerKey }: Asker, resumeId: string, before: Deliverable | undefined) {
  const upload = await originalLookOf(services.database, ownerKey, resumeId);
  const doc = before?.kind === "recruiter_resume" ? before.content.doc : undefined;
  const uploaded = { sourceId: upload?.sourceId, original: upload?.design, photo: upload?.photo };
  const template = doc?.template?.source === "original" ? null : doc?.template;
  return { uploaded, chosen: { ...uploaded, template, photo: doc?.identity.photo ?? upload?.photo } };
}

/** All that a document is written from, and the place that it will have. */
export async function deskFor(order: Order, context: Asker & { language: LanguageCode }) {
  const { kind, language, cardId, previewOnly } = order;
  const { services, ownerKey } = context;
  const { resumeId, facts } = await factsInWork(context, { isDraft: previewOnly });
  if (!resumeId) throw noMaterial();

  const place: Place = { resumeId, kind, language, subject: kind === "case_study" ? cardId : "" };
  const current = await currentDocument(services.database, ownerKey, place);
  const { uploaded, chosen } = await lookOf(context, resumeId, current?.deliverable);
  const job = kind === "interview_stories" ? await latestJob(services.database, ownerKey, resumeId) : undefined;
  const material = { facts, resumeId, ...(job && { demands: deedsAsked(job) }) };
  const fingerprint = (byModel: ByModel) => fingerprintOf(order, { ...material, look: uploaded }, byModel);

  async function write() {
    const options = { language, reader: context.language, today: services.now() };
    const task = kind.endsWith("_resume") ? "rewrite" : "story";
    const job = { language, task, subject: kind } as const;
    const { open, ...outcome } = await writtenWithModel(context, job, (wordings) =>
      writing(context, { order, material: { ...material, look: chosen }, options, wordings }),
    );
    return { ...outcome, byModel: hasModel(services) && (open || true) };
  }
  return { resumeId, place, current, fingerprint, write };
}

export async function generate(order: Order, context: Asker & { language: LanguageCode }) {
  const { force, previewOnly } = order;
  const { services, ownerKey } = context;
  const { database, now } = services;
  const { resumeId, place, current, fingerprint, write } = await deskFor(order, context);
  const reusable = (kept: typeof current, byModel: ByModel) =>
    !force && !previewOnly && kept?.fingerprint === fingerprint(byModel)
      ? { ...kept.deliverable, reused: true as const }
      : undefined;
  const reused = reusable(current, hasModel(services));
  if (reused) return { deliverable: reused };

  const { written, byModel, wordings } = await write();
  if (previewOnly) {
    const unsaved = { ...written, id: randomUUID(), created_at: now().toISOString(), revision: 1 };
    return { deliverable: unsaved, previewOnly: true as const };
  }

  const deliverable = await inOwnersTurn(database, ownerKey, async () => {
    if (!(await findResume(database, ownerKey, resumeId))) throw noMaterial();
    // The same request may have come twice, and the other was quicker.
    const meanwhile = reusable(await currentDocument(database, ownerKey, place), byModel);
    if (meanwhile) return meanwhile;
    await refuseWithoutRoom(database, resumeId);
    const filing = { ...place, fingerprint: fingerprint(byModel), wordings };
    await noteDocumentReady(database, ownerKey, now());
    return addDocument(database, ownerKey, written, filing, now());
  });
  return { deliverable };
}
