/*
 * Opens the draft of a call in the shared editor and passes on to the call engine what is done
 * there. The outer component decides from the call state whether an editor is there at all, while
 * the saved notice beside it stays mounted when the editor goes. The draft and the counts of steps
 * come in from the call state; only the text of the last failure is held here.
 */
import { useEffect, useState } from "react";
import type { ResumeDraft } from "../../../core/contract/voice";
import { useFetched } from "../../common/surface";
import { messageOf } from "../../common/texts";
import type { ShownDraft } from "../core/call-engine";
import type { CallState } from "../core/call-state";
import { useVoiceCall } from "../core/use-voice-call";
import { zmvCall } from "../core/zmv-call";
import "./draft-editor.css";
import { OdalieDraftEmpty } from "./OdalieDraftEmpty";
import { SavedNotice } from "./SavedNotice";

/** The résumé that a call works on, open in the media viewer for both. The engine keeps its history. */
export function OdalieDraftEditor() {
  const { call } = useVoiceCall();
  const { resumeDraft, resumePlayerOpen } = call;
  return (
    <>
      {resumePlayerOpen && resumeDraft && <OpenDraft call={call} draft={resumeDraft} />}
      <SavedNotice />
    </>
  );
}

function OpenDraft({ call, draft }: { call: CallState; draft: ResumeDraft }) {
  const CeDocEditor = useFetched("CeDocEditor");
  const [error, setError] = useState("");

  useEffect(() => {
    const closed = () => {
      // The state is read when the event comes, not taken from a render: this listener is bound
      // once and would otherwise keep an old value. A player that is already closed is not hidden
      // a second time.
      if (zmvCall.snapshot().resumePlayerOpen) zmvCall.hideResumePlayer();
    };
    document.addEventListener("zm-media-close", closed);
    return () => document.removeEventListener("zm-media-close", closed);
  }, []);

  // Saving and rewriting share one message. A new attempt clears it first, so an old failure does
  // not stand beside work that is still running.
  const attempt = (work: Promise<unknown>, otherwise: string) => {
    setError("");
    work.catch((failure) => setError(messageOf(failure, otherwise)));
  };

  // Both exits must stay below the hooks, since React needs the same hooks in the same order on
  // each render.
  if (!draft.content.doc) return <OdalieDraftEmpty />;
  if (!CeDocEditor) return null;
  return (
    <CeDocEditor
      del={draft}
      draftMode
      mediaPlayer
      undoCount={call.resumeUndo.length}
      redoCount={call.resumeRedo.length}
      onUndo={() => quietly(zmvCall.undoResumeChange())}
      onRedo={() => quietly(zmvCall.redoResumeChange())}
      onRestoreOriginal={() => quietly(zmvCall.restoreOriginalResume())}
      restoreOriginalAvailable={call.resumeOriginal !== null}
      approvalRequested={call.approvalRequested}
      onRequestSave={zmvCall.requestResumeSave}
      onApproveSave={() => attempt(zmvCall.approveResumeDraft(), "The resume could not be saved.")}
      onRewriteSection={(index) => attempt(zmvCall.rewriteResumeSection(index), "The section could not be rewritten.")}
      rewritingSection={call.rewritingSection}
      externalError={error}
      onDraftChange={({ content }) => zmvCall.updateDraft({ ...draft, content })}
      onDownloadPdf={({ title = draft.title, doc, template }) =>
        download({ kind: draft.kind, language: draft.language, title, doc, template })
      }
      initialTab={call.resumeTemplatePickerOpen ? "design" : "content"}
      openTemplatePicker={call.resumeTemplatePickerOpen}
      onTemplatePickerClose={zmvCall.closeTemplatePicker}
      onClose={zmvCall.closeResumePlayer}
    />
  );
}

/** Where there is nothing to go back to, nothing happens. */
const quietly = (work: Promise<unknown>) => void work.catch(() => {});

/** The editor reports a failure that it is thrown. */
async function download(shown: ShownDraft): Promise<{ pages?: number }> {
  const { ok, error, pages } = await zmvCall.downloadResumePdf(shown);
  // Only an explicit false throws, so a result without ok passes as a success.
  if (ok === false) throw new Error(error || "The PDF could not be created.");
  return typeof pages === "number" ? { pages } : {};
}
