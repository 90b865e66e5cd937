/*
 * Shows one line with a mark for the state that the design capture is in, announced to screen
 * readers as a status.
 */
import type { ReactNode } from "react";
import type { DesignCaptureState } from "../../intake/read-file";
import { Icon } from "../../kit/icons";
import { Alert } from "../../kit/notice/marks";
import { Spinner } from "../../kit/progress/Spinner";
import "./import.css";

/**
 * Looked up by state without a fallback, so a new `DesignCaptureState` needs an entry here.
 */
const NOTES = {
  working: { Mark: Spinner, text: "Saving your resume's design for the recruiter PDF." },
  done: { Mark: Icon.check, text: "Your resume's colours and layout are saved. The recruiter PDF will use them." },
  failed: {
    Mark: Alert,
    text: "Your resume's design couldn't be read, so the recruiter PDF will use a standard design.",
  },
};

/** How far the capture of the résumé's own design is; children say it in other words. */
export function DesignNote({ state, children }: { state: DesignCaptureState; children?: ReactNode }) {
  // The state also serves as a class name, so renaming one affects its styling too.
  const { Mark, text } = NOTES[state];
  return (
    <p className={`ce-design-note ${state}`} role="status">
      <Mark />
      <span>{children ?? text}</span>
    </p>
  );
}
