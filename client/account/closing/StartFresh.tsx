/*
 * Offers to empty the person's own work while keeping the account. The card only opens ResetDialog
 * and hands it resetOwnWork; the dialog runs that and calls onDone once the result has been seen.
 */
import { useState } from "react";
import type { Go } from "../../common/screens";
import { Button } from "../../kit/buttons/Button";
import { Card } from "../../kit/page/layout";
import { ResetDialog } from "../reset/ResetDialog";
import { resetOwnWork } from "../reset/reset-own-work";

export function StartFresh({ go }: { go: Go }) {
  const [isAsking, setAsking] = useState(false);
  return (
    <Card title="Start fresh" className="ac-card">
      <p className="ac-note dim">
        Deletes everything you made here: documents, evidence, matches and uploaded files. Your account stays. This
        cannot be undone.
      </p>
      <Button icon="trash" onClick={() => setAsking(true)}>
        Delete everything and start fresh
      </Button>
      {isAsking && (
        <ResetDialog
          title="Start fresh?"
          who="your"
          onReset={resetOwnWork}
          onClose={() => setAsking(false)}
          onDone={() => {
            // Unmounts the dialog as well as navigating, so closing it doesn't depend on the
            // screen change.
            setAsking(false);
            go("home");
          }}
        />
      )}
    </Card>
  );
}
