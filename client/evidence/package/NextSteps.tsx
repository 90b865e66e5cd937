import type { Go } from "../../common/screens";
import { whenPublished } from "../../common/surface";
import { Button } from "../../kit/buttons/Button";
import { Card, Row } from "../../kit/page/layout";
import { type SetError, useWork } from "../../workspace/parts/use-work";

const downloadPackage = async () => (await whenPublished("ceDownloadPackage"))();

/** What a finished package is good for, and all of it to take along. */
export function NextSteps({ hasLinkedIn, go, setError }: { hasLinkedIn: boolean; go: Go; setError: SetError }) {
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
