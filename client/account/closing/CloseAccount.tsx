/*
 * Explains what closing the account removes and opens the confirmation on request; the deletion
 * itself runs inside that dialog.
 */
import { useState } from "react";
import { Button } from "../../kit/buttons/Button";
import { Card } from "../../kit/page/layout";
import { AcDeleteAccountDialog } from "./AcDeleteAccountDialog";

export function CloseAccount({ email }: { email: string }) {
  // The dialog is mounted only while this is true, so a second opening starts without anything
  // left from the first.
  const [isAsking, setAsking] = useState(false);
  return (
    <Card title="Close this account" className="ac-card">
      <p className="ac-note dim">
        Deletes the account itself and everything behind it: documents, evidence, matches, uploaded files, answers and
        calls. Nothing stays, and neither you nor we can restore any of it.
      </p>
      <Button variant="danger" icon="trash" onClick={() => setAsking(true)}>
        Delete my account
      </Button>
      {isAsking && <AcDeleteAccountDialog email={email} onClose={() => setAsking(false)} />}
    </Card>
  );
}
