import type { AtsCheck, AtsCheckItem } from "../../../core/contract/ats";
import { Card } from "../../kit/page/layout";

/** The finding that a file holds pictures of text. Every other finding then speaks of a text that is not there. */
export function scanFinding(check: AtsCheck | null): AtsCheckItem | undefined {
  return check?.checks.find(({ id, status }) => id === "text_layer" && status === "fail");
}

export function ScanVerdict({ finding: { detail, fix } }: { finding: AtsCheckItem }) {
  return (
    <Card title="This file looks like a scan">
      <p>{detail}</p>
      <p>
        <b>What to do:</b> <span>{fix}</span>
      </p>
      <p className="dim">
        The other checks need that text. Your profile and job matches come from what Zelmora could recognise in the
        file.
      </p>
    </Card>
  );
}
