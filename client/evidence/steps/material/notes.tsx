// What the material step says about its own state.
import type { DesignCaptureState } from "../../../intake/read-file";
import { Button } from "../../../kit/buttons/Button";
import { DesignNote } from "../../../workspace/import/DesignNote";
import { WzTodo } from "../parts/WzTodo";

/**
 * Belongs to the state in which the last check can be reused, so the résumé row is done from the
 * start. The button named in the text must match the one in the step's footer.
 */
export function ReuseTodo({ hasLinkedIn }: { hasLinkedIn: boolean }) {
  return (
    <WzTodo
      items={[
        ["Your resume is saved and already checked", true],
        ["Add your LinkedIn profile if you want it compared", hasLinkedIn, true],
      ]}
    >
      {"Press "}
      <strong>Continue with your last check</strong>
      {". Nothing changed, so there's no new check and no waiting."}
    </WzTodo>
  );
}

interface CheckTodoProps {
  hasResume: boolean;
  hasLinkedIn: boolean;
  /** Undefined while there is no box to tick. */
  isCleaned: boolean | undefined;
}

/**
 * `isCleaned` has three states: undefined leaves the privacy row out, false shows it as open and
 * true as done. The `as const` keeps the row a tuple, like the rows written directly into the
 * list.
 */
export function CheckTodo({ hasResume, hasLinkedIn, isCleaned }: CheckTodoProps) {
  return (
    <WzTodo
      items={[
        ["Add your resume: upload it or paste the text", hasResume],
        ["Upload your LinkedIn export (PDF, DOCX or CSV)", hasLinkedIn, true],
        ...(isCleaned === undefined ? [] : [["Tick the privacy box at the bottom", isCleaned] as const]),
      ]}
    >
      {"Then press "}
      <strong>Check my profile</strong>
      {". The check takes a moment."}
    </WzTodo>
  );
}

/**
 * Looked up by the capture state itself, so a further state needs a text here as well.
 */
const DESIGN_NOTES = {
  working: "Saving your resume's design for the recruiter resume.",
  done: "Your resume's colours and layout are saved. The recruiter resume will use them.",
  failed: "Your resume's design couldn't be read, so the recruiter resume would use a plain one.",
};

interface Props {
  /** The name of the file that is being read. */
  reading: string;
  /**
   * Null means there is no design to report, and the visible note is left out.
   */
  design: DesignCaptureState | null;
  onRetry: () => void;
}

/**
 * The status element stays mounted even when empty, because screen readers announce a change of
 * text more reliably in a live region that already exists. The design note gives way while a file
 * is being read, and only a failed capture offers the retry.
 */
export function DesignStatus({ reading, design, onRetry }: Props) {
  return (
    <>
      {/* The drop zone shows the same. */}
      <span className="sr-only" role="status">
        {reading && `Reading ${reading}. Scans and photos take up to half a minute.`}
      </span>
      {design && !reading && (
        <DesignNote state={design}>
          {DESIGN_NOTES[design]}
          {design === "failed" && (
            <>
              {" "}
              <Button variant="link" onClick={onRetry}>
                Try again
              </Button>
              {" or upload the PDF again."}
            </>
          )}
        </DesignNote>
      )}
    </>
  );
}
