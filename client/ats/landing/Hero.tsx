import type { ReactNode } from "react";
import { useFileDrop } from "../../intake/use-file-drop";
import { CeSpin } from "../../kit/career/widgets";
import { Fault } from "../parts/Fault";
import type { HeroNote } from "./hero-notes";

interface DropBarProps {
  /** The file being read, or nothing. */
  reading: string;
  onChoose: () => void;
  onFile: (file: File) => void;
}

export function DropBar({ reading, onChoose, onFile }: DropBarProps) {
  const { over, target } = useFileDrop(onFile);
  return (
    <button
      type="button"
      className={`jl-drop ${over ? "over" : ""}`}
      aria-label="Choose your resume file for the check"
      onClick={onChoose}
      {...target}
    >
      {reading ? (
        <>
          <CeSpin />
          <span>
            <strong>
              Checking <span translate="no">{reading}</span>
            </strong>
            <span className="dim">Reading it the way an application system does</span>
          </span>
        </>
      ) : (
        <>
          <span>
            <strong>Drop your resume here</strong>
            <span className="dim">PDF with selectable text or TXT, up to 5 MB</span>
          </span>
          <span className="btn btn-coral">Check my resume</span>
        </>
      )}
    </button>
  );
}

const TRUST = ["Free, no account, no card", "Same file, same score", "English and German resumes"];

interface HeroProps {
  notes: readonly HeroNote[];
  /** What the notes tell. */
  label: string;
  error: string;
  film: ReactNode;
  children: ReactNode;
}

export function Hero({ notes, label, error, film, children }: HeroProps) {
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
          {error && <Fault>{error}</Fault>}
          <ul className="jl-trust">
            {TRUST.map((line) => (
              <li key={line}>{line}</li>
            ))}
          </ul>
        </div>
        <ul className="jl-notes" aria-label={label}>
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
