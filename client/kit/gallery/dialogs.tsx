/*
 * Shows the dialogs at work and the two collections of drawings. Buttons choose which sample
 * dialog is open, and the dialogs report back through their actions or `onClose`. The drawings are
 * listed from the records that hold them, so a new entry there appears here by itself.
 */
import { useState } from "react";
import { ZM_ART, type ZmArtKey } from "../art/zm-art";
import { Button } from "../buttons/Button";
import { ZmDialog } from "../dialog/ZmDialog";
import { type EditArtName, ZM_EDIT_ART, ZmEditArt } from "../edit-art/edit-art";
import { Notice } from "../notice/Notice";

/**
 * Fourteen paragraphs to fill a long dialog. The number, counted from 1, makes each one different,
 * which matters because the text is also its React key.
 */
const LONG_TEXT = Array.from(
  { length: 14 },
  (_, check) =>
    `Check ${check + 1}. A system pulls the text out of the file before any person looks at it, and what it cannot place it leaves out.`,
);

/**
 * The samples that the buttons open. The dialog above "nested" is not among them, as it has to be
 * open at the same time.
 */
type Sample = "question" | "long" | "nested" | "busy";

/**
 * The "busy" sample is given no `onClose`, so its own action is what ends it; the others hand the
 * same `close` to the dialog and to their actions.
 */
export function DialogSamples() {
  // One value for all samples, so two of them cannot be open together; undefined means none is.
  const [open, setOpen] = useState<Sample>();
  // Kept apart from `open`: "Discard them" sets it while `open` stays "nested", so both dialogs
  // are drawn. Closing the inner one clears this alone and leaves the outer one standing.
  const [inner, setInner] = useState(false);
  const close = () => setOpen(undefined);
  return (
    <div className="gal-flow">
      <Button onClick={() => setOpen("question")}>A question</Button>
      <Button onClick={() => setOpen("long")}>Long text</Button>
      <Button onClick={() => setOpen("nested")}>One above another</Button>
      <Button onClick={() => setOpen("busy")}>Without a way out</Button>

      {open === "question" && (
        <ZmDialog
          title="We have made this resume before"
          onClose={close}
          actions={
            <>
              <Button variant="ghost" onClick={close}>
                Check it as a new resume
              </Button>
              <Button variant="coral" onClick={close}>
                Start an update
              </Button>
            </>
          }
        >
          <p>An update changes only the lines holding it back.</p>
          <Notice kind="info">Your design and everything you confirmed stay as they are.</Notice>
        </ZmDialog>
      )}
      {open === "long" && (
        <ZmDialog
          wide
          art="match"
          title="How the check reads your resume"
          onClose={close}
          actions={
            <Button variant="coral" onClick={close}>
              Understood
            </Button>
          }
        >
          {LONG_TEXT.map((paragraph) => (
            <p key={paragraph}>{paragraph}</p>
          ))}
        </ZmDialog>
      )}
      {open === "nested" && (
        <ZmDialog
          art="tailor"
          title="Review the changes"
          onClose={close}
          actions={
            <Button variant="coral" onClick={() => setInner(true)}>
              Discard them
            </Button>
          }
        >
          <p>Seven lines were rewritten for this posting.</p>
        </ZmDialog>
      )}
      {inner && (
        <ZmDialog
          art="reset"
          title="Discard the changes?"
          onClose={() => setInner(false)}
          actions={
            <Button variant="danger" onClick={() => setInner(false)}>
              Discard
            </Button>
          }
        >
          <p>Escape closes only this one.</p>
        </ZmDialog>
      )}
      {open === "busy" && (
        <ZmDialog
          art="review"
          title="Saving your resume"
          actions={
            <Button variant="coral" onClick={close}>
              Done
            </Button>
          }
        >
          <p>Neither Escape nor a press beside the dialog closes it.</p>
        </ZmDialog>
      )}
    </div>
  );
}

/**
 * Puts the drawing from each entry straight into the page, on the entry's own background.
 * `Object.keys` is typed as plain strings, so the cast gives the names back their type for the
 * lookup.
 */
export function DrawingSamples() {
  return (
    <div className="gal-drawings">
      {(Object.keys(ZM_ART) as ZmArtKey[]).map((name) => (
        <figure key={name} style={{ background: ZM_ART[name].bg }}>
          {ZM_ART[name].svg}
          <figcaption className="mono">{name}</figcaption>
        </figure>
      ))}
    </div>
  );
}

/**
 * Here the drawing comes from the `ZmEditArt` component by its name, and the record is read just
 * for the names and backgrounds.
 */
export function EditArtSamples() {
  return (
    <div className="gal-drawings">
      {(Object.keys(ZM_EDIT_ART) as EditArtName[]).map((name) => (
        <figure key={name} style={{ background: ZM_EDIT_ART[name].bg }}>
          <ZmEditArt name={name} />
          <figcaption className="mono">{name}</figcaption>
        </figure>
      ))}
    </div>
  );
}
