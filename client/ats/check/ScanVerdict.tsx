/*
 * Shows the scan finding as a card with its detail and its remedy, and explains why the lists of
 * other checks are absent from the result.
 */
import type { AtsCheckItem } from "../../../core/contract/ats";
import { Card } from "../../kit/page/layout";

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
