import type { Go } from "../../common/screens";
import { whenPublished } from "../../common/surface";
import { s } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Card, Row } from "../../kit/page/layout";
import { type SetError, useWork } from "../../workspace/parts/use-work";

const downloadPackage = async () => (await whenPublished("ceDownloadPackage"))();

interface Props {
  hasLinkedIn: boolean;
  /** How many texts of the package a language model worded. */
  worded: number;
  go: Go;
  setError: SetError;
}

/** What a finished package is good for, and all of it to take along. */
export function NextSteps({ hasLinkedIn, worded, go, setError }: Props) {
  const { busy, attempt } = useWork(setError);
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
          Applying for a specific job? Open it in Jobs and choose “Tailor my resume for this job”. It uses the same
          evidence you marked true.
        </li>
      </ul>
      <Notice kind="warn">
        {worded > 0 &&
          `A language model worded ${worded} text${s(worded)} of this package. Check before you send anything: each document shows its own, and the ZIP has a list of all.`}
      </Notice>
      <Row gap={2}>
        <Button icon="briefcase" onClick={() => go("jobs")}>
          Browse jobs
        </Button>
        <Button variant="coral" icon="download" busy={busy} onClick={() => attempt(downloadPackage)}>
          Download my package (ZIP)
        </Button>
      </Row>
    </Card>
  );
}
