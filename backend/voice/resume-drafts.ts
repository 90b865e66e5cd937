// The résumé versions that Odalie can open, and what becomes of the draft that she and the person change.
import type { ResumeDeliverable } from "../../core/contract/deliverable";
import type { ResumeDraft, ResumeVersion } from "../../core/contract/voice";
import { soundDoc } from "../../core/resume/drawable";
import { withDoc } from "../../core/writing/resume/texts";
import { action, type Circumstances, refuseOtherEvidence } from "../actions/action";
import { once } from "../actions/once";
import { refuseTooLarge } from "../documents/edits";
import { deskFor } from "../documents/generate";
import { documentIsGone } from "../documents/refusals";
import { Refusal } from "../http/refusal";
import { hasModel } from "../model/ask";
import { draftOf } from "../store/document-versions";
import { addDocument, findResumeDocument, listDocuments, resumeOfDocument, saveRevision } from "../store/documents";
import { resumeInWork } from "../store/resumes";
import { printResume } from "../templates/pdf";
import { refuseWithoutRoom } from "../workspace/room";

type Context = Circumstances & { ownerKey: string };

/** The draft as our writer would have it, so that all that differs is known as the person's own. */
async function beginningOf(draft: ResumeDraft, context: Context) {
  const { services, ownerKey } = context;
  const { database } = services;
  // A draft that came from a preview has no stored document, so there may be no source. For a
  // stored one its own kind and language count, not those the draft claims; only a tailored résumé
  // takes them from the draft.
  const source = await findResumeDocument(database, ownerKey, draft.id);
  const { kind, language } = source?.kind === "tailored_resume" ? draft : (source ?? draft);
  const desk = await deskFor({ kind, language }, context);
  const { resumeId } = desk;
  const filing = { ...desk.place, resumeId, fingerprint: desk.fingerprint(hasModel(services)) };
  // The base is what the writer first wrote. It is laid over the source's present content, so
  // earlier edits by the person count as their own too.
  const written = source && (await draftOf(database, ownerKey, source.id));
  // The stored beginning serves only if the kind is still the same and the document belongs to the
  // résumé now in work. Otherwise there is nothing fitting to compare with, and a fresh one is
  // written.
  if (written && source.kind === kind && (await resumeOfDocument(database, ownerKey, source.id)) === resumeId)
    return {
      written: { ...source, content: { ...source.content, ...written.base } },
      filing: { ...filing, wordings: written.wordings },
    };
  // Written as a preview, because the caller files the document itself.
  const preview = await (await deskFor({ kind, language, previewOnly: true }, context)).write();
  return { written: preview.written, filing: { ...filing, wordings: preview.wordings } };
}

export const resumeDraftActions = [
  action("ce_voice_resume_versions", async (_, { services: { database }, ownerKey }) => {
    // Someone without a résumé in work gets empty lists, not a refusal.
    const resumeId = await resumeInWork(database, ownerKey);
    const listed = resumeId ? await listDocuments(database, ownerKey, resumeId) : [];
    const documents = listed.flatMap(({ id, kind, language, title, created_at, superseded_at }): ResumeVersion[] =>
      kind === "ats_resume" || kind === "recruiter_resume"
        ? [{ id, kind, language, title, created_at, historical: superseded_at !== undefined }]
        : [],
    );
    const current = documents.filter(({ historical }) => !historical);
    // A recommendation needs exactly one current version. With a current one of each kind the
    // field is left out altogether, and the choice stays with the person.
    const [only, ...others] = current;
    return { documents, current, ...(only && !others.length && { recommendedDocumentId: only.id }) };
  }),

  action("ce_voice_resume_pdf", ({ draft: { doc, title, template } }, context) =>
    printResume(doc, { title: String(title || "Resume"), template }, context),
  ),

  action("ce_voice_resume_save", async ({ callId, draft, _rid, meetingTestTicket }, context) => {
    const { services, ownerKey } = context;
    const { database, now } = services;
    // Comes first, so a test meeting stops before anything is read or written.
    if (meetingTestTicket) throw new Refusal(403, "Nothing is saved in a test meeting.");
    await refuseOtherEvidence(database, ownerKey, _rid ?? "");
    // The size is measured on the sound form, since that is what gets stored, and before the work
    // of finding the beginning.
    const doc = soundDoc(draft.content.doc);
    refuseTooLarge(doc);
    // This stands outside the guarded part below, so it runs for a repeat as well; only the adding
    // happens once.
    const { written, filing } = await beginningOf(draft, context);

    // A second press, or a repeat after a lost answer, is the same document.
    const request = { requestId: callId ?? draft.id, draft };
    // The request is the call id together with the draft, so a changed draft from the same call
    // makes another document. Only the new id is kept as the answer, and the document is read
    // afresh afterwards.
    const { id } = await once(context, request, async () => {
      // The résumé in work may have changed since the beginning was prepared, and the document
      // would then be filed under the wrong one.
      if ((await resumeInWork(database, ownerKey)) !== filing.resumeId) throw documentIsGone();
      await refuseWithoutRoom(database, filing.resumeId);
      // First the writer's text is filed, then the person's doc is saved over it as a revision.
      // Saving the changed doc at once would lose the difference between the two.
      const added = (await addDocument(database, ownerKey, written, filing, now())) as ResumeDeliverable;
      await saveRevision(database, ownerKey, { ...added, ...withDoc(added.content, doc) });
      return { id: added.id };
    });
    const deliverable = await findResumeDocument(database, ownerKey, id);
    // A repeat can arrive after the document was deleted; the remembered id then leads nowhere.
    if (!deliverable) throw documentIsGone();
    return { deliverable };
  }),
];
