/*
 * Lays out the top of the start page: the film, the promise, the drop bar and a numbered list of
 * notes. Neither component keeps state; the caller passes the file being read, the notes and any
 * error, and places DropBar inside Hero as its children.
 */
import type { ReactNode } from "react";
import { DropZone } from "../../kit/drop-zone/DropZone";
import { Notice } from "../../kit/notice/Notice";
import type { HeroNote } from "./hero-notes";

interface DropBarProps {
  /** The file being read, or nothing. */
  reading: string;
  /**
   * Asks for the file chooser, while onFile below receives a file directly.
   */
  onChoose: () => void;
  onFile: (file: File) => void;
}

export function DropBar({ reading, onChoose, onFile }: DropBarProps) {
  // The file name sits in its own span so that translation leaves it alone while the word before
  // it can change.
  const title = reading ? (
    <>
      Checking <span translate="no">{reading}</span>
    </>
  ) : (
    "Drop your resume here"
  );
  // The one string `reading` drives title, hint and busy state together, so an empty string must
  // mean that no file is being read.
  return (
    <DropZone
      className="jl-drop"
      label="Choose your resume file for the check"
      title={title}
      hint={reading ? "Reading it the way an application system does" : "PDF with selectable text or TXT, up to 5 MB"}
      action="Check my resume"
      busy={reading !== ""}
      interruptible
      onChoose={onChoose}
      onFile={onFile}
    />
  );
}

/**
 * Each line is also its React key, so no two may be the same.
 */
const TRUST = ["Free check, no account, no card", "Same file, same score", "English, German and Thai resumes"];

interface HeroProps {
  notes: readonly HeroNote[];
  /** What the notes tell. */
  label: string;
  error: string;
  film: ReactNode;
  children: ReactNode;
}

export function Hero({ notes, label, error, film, children }: HeroProps) {
  // Notes are keyed by title, which must differ within one list. Their visible numbers start at 1
  // and are hidden from screen readers.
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
          <Notice reveal>{error}</Notice>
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
