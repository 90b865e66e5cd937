/*
 * Shows a link to a summary of what the latest run wrote, once that run has ended and if it
 * belongs to this page load.
 */
import { useState } from "react";
import type { DeliverableSummary } from "../../../core/contract/deliverable";
import { useFetched } from "../../common/surface";
import { Button } from "../../kit/buttons/Button";
import { WZ_SESSION } from "../run/generation";
import { type GenerationRun, isUnderWay } from "../run/tasks";

interface Props {
  run: GenerationRun | null;
  dels: readonly DeliverableSummary[];
  onOpenFirst: () => void;
}

/** What a run of this page load has changed, for whoever wants to know. */
export function RunSummary({ run, dels, onOpenFirst }: Props) {
  const [isOpen, setOpen] = useState(false);
  const Dialog = useFetched("CeDocsSummary", isOpen);
  // Without a run nothing matches, so the list is empty.
  const written = dels.filter(({ id }) => run?.tasks.some(({ delId }) => delId === id));
  // The first test also catches a missing run, which makes run.tasks safe to read after it.
  if (run?.session !== WZ_SESSION || run.tasks.some(isUnderWay) || !written.length) return null;

  function openFirst() {
    // The summary closes first, so that it does not lie over the document that opens.
    setOpen(false);
    onOpenFirst();
  }
  return (
    <>
      <Button variant="link" onClick={() => setOpen(true)}>
        What changed in your documents
      </Button>
      {isOpen && Dialog && <Dialog dels={written} onClose={() => setOpen(false)} onOpen={openFirst} />}
    </>
  );
}
