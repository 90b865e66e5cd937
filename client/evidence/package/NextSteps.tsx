/*
 * Renders fixed advice that three values adjust: a LinkedIn text adds an item, a tailored résumé
 * changes the question, and the count of worded texts fills the warning. The one action leads to
 * the jobs screen through `go`.
 */
import type { Go } from "../../common/screens";
import { s } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Card } from "../../kit/page/layout";

interface Props {
  hasLinkedIn: boolean;
  /**
   * Changes the wording of the question only; the advice below it stays the same.
   */
  hasTailored: boolean;
  /** How many texts of the package a language model worded. */
  worded: number;
  go: Go;
}

/** What a finished package is good for. */
export function NextSteps({ hasLinkedIn, hasTailored, worded, go }: Props) {
  // The Notice is placed whatever the count. With `worded` at 0 its child is `false`, which React
  // renders as nothing, so the warning is left out rather than speaking of 0 texts.
  return (
    <Card className="wz-box">
      <h3>What to do next</h3>
      <ul className="wz-next">
        {hasLinkedIn && (
          <li>
            Copy the LinkedIn text into your profile yourself. The LinkedIn updates include step-by-step instructions.
          </li>
        )}
        <li>
          <span>{hasTailored ? "Applying for another job too?" : "Applying for a specific job?"}</span>{" "}
          <span>
            Open it in Jobs and choose “Tailor my resume for this job”. It uses the same evidence you marked true.
          </span>
        </li>
      </ul>
      <Notice kind="warn">
        {worded > 0 &&
          `A language model worded ${worded} text${s(worded)} of this package. Check before you send anything: each document shows its own, and the ZIP has a list of all.`}
      </Notice>
      <Button icon="briefcase" onClick={() => go("jobs")}>
        Browse jobs
      </Button>
    </Card>
  );
}
