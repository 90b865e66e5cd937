import { useState } from "react";
import { ZM_ART, type ZmArtKey } from "../art/zm-art";
import { ZmDialog } from "../dialog/ZmDialog";
import { type EditArtName, ZM_EDIT_ART, ZmEditArt } from "../edit-art/edit-art";

const LONG_TEXT = Array.from(
  { length: 14 },
  (_, check) =>
    `Check ${check + 1}. A system pulls the text out of the file before any person looks at it, and what it cannot place it leaves out.`,
);

type Sample = "question" | "long" | "nested" | "busy";

export function DialogSamples() {
  const [open, setOpen] = useState<Sample>();
  const [inner, setInner] = useState(false);
  const close = () => setOpen(undefined);
  return (
    <div className="gal-flow">
      <button type="button" className="btn" onClick={() => setOpen("question")}>
        A question
      </button>
      <button type="button" className="btn" onClick={() => setOpen("long")}>
        Long text
      </button>
      <button type="button" className="btn" onClick={() => setOpen("nested")}>
        One above another
      </button>
      <button type="button" className="btn" onClick={() => setOpen("busy")}>
        Without a way out
      </button>

      {open === "question" && (
        <ZmDialog
          title="We have made this resume before"
          onClose={close}
          actions={
            <>
              <button type="button" className="btn btn-ghost" onClick={close}>
                Check it as a new resume
              </button>
              <button type="button" className="btn btn-coral" onClick={close}>
                Start an update
              </button>
            </>
          }
        >
          <p>An update changes only the lines holding it back.</p>
          <div className="notice">Your design and everything you confirmed stay as they are.</div>
        </ZmDialog>
      )}
      {open === "long" && (
        <ZmDialog
          wide
          art="match"
          title="How the check reads your resume"
          onClose={close}
          actions={
            <button type="button" className="btn btn-coral" onClick={close}>
              Understood
            </button>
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
            <button type="button" className="btn btn-coral" onClick={() => setInner(true)}>
              Discard them
            </button>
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
            <button type="button" className="btn btn-primary" onClick={() => setInner(false)}>
              Discard
            </button>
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
            <button type="button" className="btn btn-coral" onClick={close}>
              Done
            </button>
          }
        >
          <p>Neither Escape nor a press beside the dialog closes it.</p>
        </ZmDialog>
      )}
    </div>
  );
}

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
