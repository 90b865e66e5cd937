// Tools that bring a résumé onto the screen as the draft.
import type { Deliverable, DeliverableKind } from "../../../core/contract/deliverable";
import type { ResumeDraft } from "../../../core/contract/voice";
import { ceApi } from "../../access/ce-api";
import { isLanguage, wzLangs } from "../../evidence/steps/target";
import { meetingContextPayload } from "../tools/meeting-context";
import { refusal, type Tools, textIn, toldBoth, toldOdalie } from "../tools/tool";
import { placeDraft } from "./draft";
import { EDITOR_AND_TEMPLATES, verifyResumeWorkspace } from "./player";

/**
 * The one test for which kinds the editor takes. It guards the kind that a tool is given, the
 * entry picked from the list and the document that is fetched, so a further kind must pass here
 * before it can get through anywhere.
 */
const isDraftKind = (kind: string): kind is ResumeDraft["kind"] => kind === "ats_resume" || kind === "recruiter_resume";

/**
 * The right kind alone is not enough to open a document, so its content is looked at too. `in`
 * comes first because the content of another kind may have no `doc`, and a `doc` that is null is
 * turned away as well.
 */
const isDraft = (document: Deliverable<DeliverableKind>): document is ResumeDraft =>
  isDraftKind(document.kind) && "doc" in document.content && Boolean(document.content.doc);

/**
 * Sections that do not hold jobs add an empty list and so count for nothing. Two jobs with 3 and 4
 * lines beside another section with 5 give 7; a résumé without jobs gives 0.
 */
const linesUnderJobs = ({ content }: ResumeDraft): number =>
  content.doc.sections
    .flatMap((section) => (section.type === "entries" && section.role === "experience" ? section.items : []))
    .reduce((lines, entry) => lines + entry.lines.length, 0);

/**
 * Asks the backend anew at each call, so open_resume_document tests an ID against the list of that
 * moment and not against the one that Odalie was given earlier.
 */
const versions = () => ceApi("ce_voice_resume_versions", meetingContextPayload());

// not translated: for Odalie
function noteOn(current: number): string {
  if (!current) return "There is no saved resume yet. Offer to prepare one.";
  if (current === 1)
    return "There is one current saved resume. Open recommendedDocumentId for an unqualified open/show/edit request; the saved source remains unchanged.";
  return "There are several current saved resumes. Ask the person which title or kind they mean before opening one. Do not generate a new resume for an open/show/edit request.";
}

export const openingTools = {
  async list_resume_documents() {
    const { documents, current: named, recommendedDocumentId } = await versions();
    // A list from the backend holds even when it is empty, since `??` gives way only to null or
    // undefined. Without one, each version not marked as historical counts as current.
    const current = named ?? documents.filter(({ historical }) => !historical);
    // With one current version A, `only` is A and `others` is empty, so A's ID stands in when the
    // backend recommends none. With no version or with two, that fallback is null, and noteOn has
    // Odalie offer a new one or ask.
    const [only, ...others] = current;
    const isOne = only !== undefined && !others.length;
    return {
      ok: true,
      resumes: documents,
      current,
      count: documents.length,
      currentCount: current.length,
      recommendedDocumentId: recommendedDocumentId ?? (isOne ? only.id : null),
      ...toldOdalie(noteOn(current.length)),
    };
  },

  async open_resume_document(args) {
    const documentId = textIn(args, "documentId");
    if (!documentId) return refusal("Choose a document ID from list_resume_documents first.");
    // A listed document of another kind counts as not found. Historical versions do pass, and the
    // reply says so in historicalVersion.
    const listed = (await versions()).documents.find(({ id, kind }) => id === documentId && isDraftKind(kind));
    if (!listed) {
      return refusal(
        "That resume version is not in the active Evidence workspace. List the current resume versions again before opening one.",
      );
    }
    const { deliverable } = await ceApi("ce_get_deliverable", { id: documentId });
    if (!isDraft(deliverable)) return refusal("The saved resume could not be opened in the editor.");
    placeDraft(deliverable, "Saved resume editor");
    // Throws unless the editor can be measured on the screen, so the reply below claims visibility
    // only after this check. It has to follow placeDraft, which supplies what is measured.
    const workspace = await verifyResumeWorkspace();
    const { title, kind, language } = deliverable;
    return {
      ok: true,
      opened: true,
      verifiedVisible: true,
      workspace,
      title,
      kind,
      language,
      historicalVersion: listed.historical,
      savedSourceUnchanged: true,
      presentedInMediaPlayer: true,
      ...toldBoth(
        "This saved resume version is visibly open as a separate temporary draft. Restore original returns to the exact opened version. Saving an approved edit creates a new document version; the source remains unchanged.",
      ),
    };
  },

  async prepare_resume_preview(args) {
    const kind = textIn(args, "kind");
    if (!isDraftKind(kind)) return refusal("Choose an ATS or recruiter resume.");
    const { workspace: evidence, cards, deliverables } = await ceApi("ce_get_workspace");
    const [usual] = wzLangs(evidence?.target);
    const language = isLanguage(args.language) ? args.language : usual;
    const reply = await ceApi("ce_generate", { kind, language, previewOnly: true, ...meetingContextPayload() });
    // Tested before placeDraft, so a reply that is not marked as a preview, or that has no usable
    // document, does not reach the screen.
    if (!reply.previewOnly || !reply.deliverable || !isDraft(reply.deliverable)) {
      return refusal("The resume preview was not returned safely.");
    }
    // Kind and language must both match: a current ATS résumé in another language leaves
    // replacesExisting false and the previous title empty.
    const replaced = deliverables.find(
      (saved) => saved.kind === kind && saved.language === language && !saved.superseded_at,
    );
    const replacesExisting = replaced !== undefined;
    const draft = { ...reply.deliverable, replacesExisting, previousDocumentTitle: replaced?.title ?? "" };
    placeDraft(draft, EDITOR_AND_TEMPLATES);
    const workspace = await verifyResumeWorkspace();
    return {
      ok: true,
      previewReady: true,
      verifiedVisible: true,
      workspace,
      title: draft.title,
      kind,
      language,
      quality: draft.quality,
      linesUnderJobs: linesUnderJobs(draft),
      linesToConfirm: cards.filter(({ confidence }) => confidence !== "confirmed").length,
      answersWaiting: draft.content.waiting?.length ?? 0,
      replacesExisting,
      presentedInMediaPlayer: true,
      ...toldBoth(
        "The existing full resume editor and media preview are visibly open for this temporary draft. Nothing has been saved.",
      ),
    };
  },
} satisfies Tools;
