import type { DeliverableSummary } from "../../../core/contract/deliverable";
import { useFetched } from "../../common/surface";
import { noteSummarySeen, WZ_SESSION } from "../run/generation";
import { type GenerationRun, isUnderWay } from "../run/tasks";

interface Props {
  run: GenerationRun | null;
  dels: readonly DeliverableSummary[];
  onOpenFirst: () => void;
}

/** Says once what a run of this page load has changed, when it has ended. */
export function RunSummary({ run, dels, onOpenFirst }: Props) {
  const isOwn = run?.session === WZ_SESSION;
  const Dialog = useFetched("CeDocsSummary", isOwn);
  const written = dels.filter(({ id }) => run?.tasks.some(({ delId }) => delId === id));
  if (!isOwn || run.wasSeen || run.tasks.some(isUnderWay) || !written.length || !Dialog) return null;

  function open() {
    noteSummarySeen();
    onOpenFirst();
  }
  return <Dialog dels={written} onClose={noteSummarySeen} onOpen={open} />;
}
