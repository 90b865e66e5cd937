/*
 * Lays out the finished résumé with its tools, build notes, preview and a download card, and puts
 * the ready dialog or the editor over it. What lies on top is decided by `written.over`: the
 * buttons call `builder.open` with the name of a layer, or null to close it, and the view renders
 * what comes back in its props. So the dialog and the editor are never up together, and the
 * dialog's edit button swaps one for the other.
 */
import { useLayoutEffect, useRef } from "react";
import { useFetched } from "../../common/surface";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Card, Row, Stack } from "../../kit/page/layout";
import { PageHeader } from "../../kit/page/Page";
import type { Builder } from "../screen/builder";
import { useZmCountdown } from "../screen/countdown";
import { CooldownLine } from "../screen/parts";
import type { BuilderState, Written } from "../screen/state";
import { BuildNotes } from "./BuildNotes";
import { ZmBuilderPreview } from "./previews";
import "./ready.css";
import { ZmResumeReadyDialog } from "./ZmResumeReadyDialog";

interface Props {
  builder: Builder;
  state: BuilderState;
  written: Written;
}

export function ReadyView({ builder, state, written }: Props) {
  const { resume, over, notes } = written;
  const { open } = builder;
  // Both values show the same editor, opened on different tabs. Closing its template picker goes
  // from `designs` to `editor`, which leaves this true and the editor mounted.
  const isEditing = over === "editor" || over === "designs";
  // Until the component is there, nothing is laid over the page and the edit button shows as busy.
  const CeDocEditor = useFetched("CeDocEditor", isEditing);
  const editButton = useRef<HTMLButtonElement>(null);

  // The editor may have been opened from a dialog whose button is gone.
  const wasEditing = useRef(false);
  // Runs after the closed editor has left the page and before the browser paints. The focus moves
  // only if it has fallen to the body, so an element that already got it back keeps it.
  useLayoutEffect(() => {
    if (wasEditing.current && !isEditing && document.activeElement === document.body) editButton.current?.focus();
    // Updated after the check, which needs the value of the previous run.
    wasEditing.current = isEditing;
  }, [isEditing]);

  return (
    <>
      <PageHeader
        title="This resume is yours"
        badge={<span className="pill green">Edit and redesign</span>}
        lead="Download it whenever you like. It stays in your account."
      />
      <Notice>{state.error}</Notice>
      <div className="zmb-ready">
        <Stack gap={4}>
          <Row gap={2} className="zmb-tools">
            <Button variant="primary" icon="download" onClick={() => open("dialog")}>
              Download options
            </Button>
            <Button ref={editButton} icon="pencil" busy={isEditing && !CeDocEditor} onClick={() => open("editor")}>
              Edit every word
            </Button>
            {resume.kind === "recruiter_resume" && (
              <Button icon="layers" onClick={() => open("designs")}>
                Try the designs
              </Button>
            )}
            <Button variant="ghost" onClick={builder.startAgain}>
              Start again
            </Button>
          </Row>
          {notes.length > 0 && (
            <Card title="What your file did not say">
              <BuildNotes notes={notes} />
            </Card>
          )}
          <ZmBuilderPreview doc={resume.content.doc} title={resume.title} />
        </Stack>
        <SideCard coolUntil={state.coolUntil} onDownload={() => open("dialog")} />
      </div>
      {over === "dialog" && (
        <ZmResumeReadyDialog
          del={resume}
          notes={notes}
          busy={written.busy ?? ""}
          err={written.error}
          note={written.done}
          onClose={() => open(null)}
          onDownload={builder.download}
          onKeep={builder.keepSeparate}
          onEdit={() => open("editor")}
        />
      )}
      {isEditing && CeDocEditor && (
        <CeDocEditor
          del={resume}
          initialTab={over === "designs" ? "design" : "content"}
          openTemplatePicker={over === "designs"}
          onTemplatePickerClose={() => open("editor")}
          onSaved={builder.saved}
          onClose={() => open(null)}
        />
      )}
    </>
  );
}

/**
 * Its button opens the dialog, where the download itself is started. With the countdown's hook in
 * here, its updates render this card again and not the preview.
 */
function SideCard({ coolUntil, onDownload }: { coolUntil: string | null; onDownload: () => void }) {
  return (
    <Card className="zmb-side">
      <Button variant="coral" icon="download" wide onClick={onDownload}>
        Download
      </Button>
      <CooldownLine seconds={useZmCountdown(coolUntil)} />
    </Card>
  );
}
