/*
 * Offers two buttons, one that empties the current evidence after a confirmation and one that
 * starts another at once. Both run their requests through `useWork`, share one error text and lock
 * each other while busy. Local state is cleared only after the backend has agreed, then the other
 * screens are told by events, and last the parent is told through `onChanged`.
 */
import { useState } from "react";
import { ceApi } from "../../access/ce-api";
import { ceClearEvidenceState, ceEvidenceId } from "../../access/evidence-state";
import { send } from "../../common/events";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Icon } from "../../kit/icons";
import { Notice } from "../../kit/notice/Notice";
import { Spinner } from "../../kit/progress/Spinner";
import { useWork } from "../../workspace/parts/use-work";

async function resetEvidence(): Promise<void> {
  const evidenceId = ceEvidenceId();
  // Without an id there is nothing to name in the request. The thrown text ends up in the dialog's
  // notice.
  if (!evidenceId) throw new Error("This Evidence is still loading. Try again in a moment.");
  await ceApi("ce_evidence_reset", { evidenceId, confirm: "RESET" });
  // Stands after the awaited reset, so a refusal throws past it and leaves the person's work as it
  // was.
  ceClearEvidenceState();
  await ceApi("ce_evidence_start", { intent: "open" });
  send("zm:evidence-updated");
}

/** Gives whether another one was begun: one that is still empty is taken again. */
async function startEvidence(): Promise<boolean> {
  const { action } = await ceApi("ce_evidence_start", { intent: "new" });
  // Nothing new was made, so the local state is kept and no event goes out.
  if (action !== "created") return false;
  ceClearEvidenceState();
  send("zm:resumes");
  send("zm:evidence-updated");
  return true;
}

/** Empties the evidence in work, or starts another one beside it. */
export function WzEvidenceControls({ onChanged }: { onChanged: () => void }) {
  const [asking, setAsking] = useState(false);
  const [hasBegun, setHasBegun] = useState(false);
  const [error, setError] = useState("");
  const resetting = useWork(setError);
  const starting = useWork(setError);
  // One flag for both actions, so a reset and a start cannot overlap.
  const busy = resetting.busy || starting.busy;

  function close() {
    // While a request is running the dialog cannot be closed, so its outcome still has a place to
    // show. Clearing the error also closes the failure dialog, which is open only as long as there
    // is a text.
    if (busy) return;
    setAsking(false);
    setError("");
  }

  async function reset() {
    // After a failure the dialog stays open with the error in it, ready for another try.
    if (!(await resetting.attempt(resetEvidence))) return;
    setAsking(false);
    onChanged();
  }

  async function start() {
    // `attempt` tells whether the work went through, not whether a new evidence was created, so
    // that answer goes straight into `hasBegun`. The parent is therefore told in both cases.
    const isDone = await starting.attempt(async () => setHasBegun(await startEvidence()));
    if (isDone) onChanged();
  }

  const key = (label: string) => ({
    className: "zm-b",
    "aria-label": label,
    "data-tip": label,
    "data-tip-side": "start",
    disabled: busy,
  });
  return (
    <>
      <button type="button" {...key("Start this Evidence fresh")} onClick={() => setAsking(true)}>
        <Icon.refresh />
      </button>
      <button type="button" {...key("Start new Evidence")} onClick={start}>
        {starting.busy ? <Spinner size={14} /> : <Icon.plus />}
      </button>
      {asking && (
        <ZmDialog
          art="reset"
          title="Start This Evidence Fresh?"
          onClose={close}
          actions={
            <>
              <Button disabled={busy} onClick={close}>
                Cancel
              </Button>
              <Button variant="danger" busy={busy} onClick={reset}>
                Start Fresh
              </Button>
            </>
          }
        >
          <p>
            This clears Evidence Points 01–05 for this Evidence only. Your generated resumes, your other Evidences and
            your packages stay unchanged.
          </p>
          <Notice>{error}</Notice>
        </ZmDialog>
      )}
      {hasBegun && (
        <ZmDialog
          art="shelf"
          title="You begin a new application"
          onClose={() => setHasBegun(false)}
          actions={
            <Button variant="coral" onClick={() => setHasBegun(false)}>
              Continue
            </Button>
          }
        >
          <p>
            The last one is saved with its resume, your answers and its documents. To go back to it, press “Open your
            resumes” at the top.
          </p>
        </ZmDialog>
      )}
      {error && !asking && (
        <ZmDialog
          art="reset"
          title="The Evidence could not be started"
          onClose={close}
          actions={<Button onClick={close}>Close</Button>}
        >
          <Notice>{error}</Notice>
        </ZmDialog>
      )}
    </>
  );
}
