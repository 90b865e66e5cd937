/*
 * Explains the check in a dialog of fixed text with one worked example. It keeps no state and runs
 * no check: the parent decides when it is shown, and the button to the matches appears only if the
 * parent passes a handler for it.
 */
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { ZmExample } from "../../kit/notes/ZmExample";
import { Stack } from "../../kit/page/layout";

/**
 * Each text continues the sentence that its bold term begins, and the term is also the list key,
 * so it must be unique. The limits 85 and 50 are plain words here and do not follow the scoring
 * code.
 */
const POINTS = [
  {
    term: "The score",
    text: "is how much of your resume a system reads correctly. 85 and up is ready; below 50, parts of it are likely lost.",
  },
  {
    term: "Fix first",
    text: "are problems that make a system misread or miss something, such as two columns or contact details in the page header.",
  },
  {
    term: "Worth improving",
    text: "still works, but costs you in searches and with the recruiter who reads it next.",
  },
  {
    term: "Job matches",
    text: "check each job's required terms against your resume. Add a missing term only where it is true.",
  },
];

/** What the check tells, and what it does not. */
export function AtsExplainDialog({
  onClose,
  onMatches,
}: {
  onClose: () => void;
  /**
   * The explicit undefined lets a parent hand on its own optional handler, also under
   * exactOptionalPropertyTypes.
   */
  onMatches?: (() => void) | undefined;
}) {
  // Asks the parent to close before the matches open. The optional call is needed because the
  // check around the button does not narrow the type in here.
  const openMatches = () => {
    onClose();
    onMatches?.();
  };
  return (
    <ZmDialog
      art="match"
      title="What the ATS check tells you"
      onClose={onClose}
      actions={
        <>
          <Button onClick={onClose}>Close</Button>
          {onMatches && (
            <Button variant="coral" icon="target" onClick={openMatches}>
              View job matches
            </Button>
          )}
        </>
      }
    >
      <p>
        Most employers put your resume through an applicant tracking system (ATS) before a person reads it. The system
        pulls out the text, files it under its headings, and searches it for the words in the job ad. This check reads
        your file the same way.
      </p>
      <Stack as="ul" gap={3}>
        {POINTS.map(({ term, text }) => (
          <li key={term}>
            <strong>{term}</strong> <span>{text}</span>
          </li>
        ))}
      </Stack>
      <ZmExample
        title="Example"
        rows={[
          ["Heading “Toolbox”", "not filed as skills"],
          ["Heading “Skills”", "filed and searchable"],
        ]}
      />
      <p>Changed something? Check the resume again — the score history shows what moved.</p>
    </ZmDialog>
  );
}
