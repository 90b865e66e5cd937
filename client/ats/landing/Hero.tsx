import { type DragEvent, type KeyboardEvent, type ReactNode, useState } from "react";
import { CeSpin } from "../../kit/career/widgets";
import type { HeroNote } from "./quick-check";

interface DropBarInputs {
  /** The file being read, or nothing. */
  reading: string;
  onChoose: () => void;
  onFile: (file: File) => void;
}

export function DropBar({ reading, onChoose, onFile }: DropBarInputs) {
  const [over, setOver] = useState(false);

  const drop = (event: DragEvent) => {
    event.preventDefault();
    setOver(false);
    const [file] = event.dataTransfer.files;
    if (file) onFile(file);
  };
  const press = (event: KeyboardEvent) => {
    if (event.key !== "Enter" && event.key !== " ") return;
    event.preventDefault();
    onChoose();
  };

  return (
    // biome-ignore lint/a11y/useSemanticElements: a button cannot hold the button face and take a dropped file in every browser
    <div
      className={`jl-drop ${over ? "over" : ""}`}
      role="button"
      tabIndex={0}
      aria-label="Choose your resume file for the check"
      onClick={onChoose}
      onKeyDown={press}
      onDragOver={(event) => {
        event.preventDefault();
        setOver(true);
      }}
      onDragLeave={() => setOver(false)}
      onDrop={drop}
    >
      {reading ? (
        <>
          <CeSpin />
          <div>
            <strong>
              Checking <span translate="no">{reading}</span>
            </strong>
            <span className="dim">Reading it the way an application system does</span>
          </div>
        </>
      ) : (
        <>
          <div>
            <strong>Drop your resume here</strong>
            <span className="dim">PDF with selectable text or TXT, up to 5 MB</span>
          </div>
          <span className="btn btn-coral" aria-hidden="true">
            Check my resume
          </span>
        </>
      )}
    </div>
  );
}

const TRUST = ["Free, no account, no card", "Same file, same score", "English and German resumes"];

interface HeroInputs {
  notes: readonly HeroNote[];
  /** The notes speak of a résumé instead of the product. */
  found: boolean;
  error: string;
  film: ReactNode;
  children: ReactNode;
}

export function Hero({ notes, found, error, film, children }: HeroInputs) {
  return (
    <section className="jl-hero">
      {film}
      <div className="wrap">
        <div>
          <h1>See your resume the way hiring software sees it</h1>
          <p className="lead">
            Drop it in. In seconds you get your ATS score, how a system reads your experience and which jobs already
            fit. Then Zelmora turns it into documents built only from facts you confirm.
          </p>
          {children}
          {error && (
            <p className="notice error" role="alert">
              {error}
            </p>
          )}
          <ul className="jl-trust">
            {TRUST.map((line) => (
              <li key={line}>{line}</li>
            ))}
          </ul>
        </div>
        <ul className="jl-notes" aria-label={found ? "What the check found" : "What Zelmora does"}>
          {notes.map(({ title, text }, at) => (
            <li className="card" key={title}>
              <i aria-hidden="true">{at + 1}</i>
              <div>
                <strong>{title}</strong>
                <span className="dim">{text}</span>
              </div>
            </li>
          ))}
        </ul>
      </div>
    </section>
  );
}
