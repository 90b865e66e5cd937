// The draft as a file. Nothing is stored.
import type { ResumeDraft } from "../../../core/contract/voice";
import { ceApi } from "../../access/ce-api";
import { saveFile } from "../../common/files";
import { messageOf, s } from "../../common/texts";
import { ceB64Bytes } from "../../kit/career/bytes";
import type { ShownDraft } from "../core/call-engine";
import { currentCall } from "../core/call-record";
import { patch, snapshot } from "../core/call-store";
import { zmvEvidenceActive } from "../page/surface";
import { meetingContextPayload } from "../tools/meeting-context";

/** A phone's share sheet reads the file only when the person has chosen where it goes. */
const RELEASE_AFTER_MS = 60_000;

/**
 * Gives a file name of plain letters, digits and hyphens. "Résumé Été!" loses its accents, becomes
 * "Resume-Ete-" and ends as "resume-ete.pdf". A name in a script without Latin letters leaves
 * nothing, so the file is called "resume.pdf".
 */
export function pdfNameOf(name: string): string {
  // NFD splits a letter from its accent, so that removing the marks keeps the letter; otherwise
  // "é" would turn into a hyphen.
  const plain = name.normalize("NFD").replace(/\p{M}/gu, "");
  const stem = plain.replace(/[^A-Za-z0-9]+/g, "-").replace(/^-|-$/g, "");
  return `${stem.toLowerCase() || "resume"}.pdf`;
}

const shownOf = ({ kind, language, title, content: { doc } }: ResumeDraft): ShownDraft => ({
  kind,
  language,
  title,
  doc,
  template: doc.template,
});

/** One column, written on the device. */
async function writeHere({ doc }: ShownDraft, filename: string) {
  // The builder is loaded at the first need. The catch covers the loading alone: an error while
  // the file is written keeps its own message.
  const { ceDownloadDoc } = await import("../../templates/pdf/download").catch((cause) => {
    throw new Error("The ATS PDF builder is unavailable. Your draft is unchanged.", { cause });
  });
  await ceDownloadDoc(doc, filename);
  return { filename, pages: undefined };
}

/** A design is printed by the backend. */
async function print(draft: ShownDraft, named: string) {
  const { callId } = currentCall();
  const reply = await ceApi("ce_voice_resume_pdf", { callId, draft, ...meetingContextPayload() });
  if (!reply.pdf) throw new Error("The PDF service returned no file. The resume draft is unchanged.");
  const filename = reply.filename || named;
  await saveFile(new Blob([ceB64Bytes(reply.pdf)], { type: "application/pdf" }), filename, RELEASE_AFTER_MS);
  return { filename, pages: reply.pages };
}

/**
 * Shared by all callers. It is set before the first await, so a second press cannot slip in
 * between, and cleared in `finally`, so a failure does not block the next try.
 */
let isPreparing = false;

/** Hands the person what the editor shows, or else the draft, as a PDF. */
export async function downloadResumePdf(shown?: ShownDraft) {
  if (!zmvEvidenceActive()) {
    throw new Error("Return to Evidence, ATS check, Matches or the meeting before downloading this resume draft.");
  }
  const { resumeDraft } = snapshot();
  // What the editor passes in goes first, if it holds a document. Otherwise the stored draft is
  // brought into the same shape.
  const draft = shown?.doc ? shown : resumeDraft?.content.doc && shownOf(resumeDraft);
  // Having no draft at all gives an undefined kind, so this one test refuses that case too.
  if (draft?.kind !== "ats_resume" && draft?.kind !== "recruiter_resume") {
    throw new Error("Open an ATS or recruiter resume draft in the media player first.");
  }
  if (isPreparing) throw new Error("The PDF is already being prepared. Wait for that download to finish.");
  isPreparing = true;
  patch({ browserStatus: "Preparing the current resume draft as a PDF…" });
  try {
    const named = pdfNameOf(draft.doc.identity.name || draft.title || "resume");
    // An ATS résumé comes back without a page count, so its status below names none.
    const { filename, pages } = await (draft.kind === "ats_resume" ? writeHere(draft, named) : print(draft, named));
    patch({
      browserStatus: pages
        ? `PDF downloaded (${pages} page${s(pages)}). The saved resume was not changed.`
        : "PDF downloaded. The saved resume was not changed.",
    });
    return { ok: true, downloaded: true, saved: false, filename, pages };
  } catch (failure) {
    // The status is for the screen; the error is thrown on so that the caller learns of it as
    // well.
    patch({ browserStatus: `PDF download failed: ${messageOf(failure, "The draft is unchanged.")}` });
    throw failure;
  } finally {
    isPreparing = false;
  }
}
