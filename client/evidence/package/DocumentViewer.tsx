/*
 * Shows the open document in one of three ways: nothing while there is none, a tab when there is
 * room but the stage is hidden, otherwise the full view. It also keeps the open copy in step with
 * the list: a higher revision there makes it fetch the document again.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { Deliverable, DeliverableSummary } from "../../../core/contract/deliverable";
import type { EvidenceCard } from "../../../core/contract/workspace";
import { ceApi } from "../../access/ce-api";
import { classNames } from "../../common/class-names";
import { useFetched } from "../../common/surface";
import { CE_KIND_LABEL } from "../../kit/career/vocabulary";
import { Icon } from "../../kit/icons";
import type { Viewer } from "./use-viewer";

interface Props {
  viewer: Viewer;
  dels: readonly DeliverableSummary[];
  cards: readonly EvidenceCard[];
  /** The open document was edited. */
  onEdited: () => void;
}

/** The open document, or the tab that brings it back while the stage is hidden. */
export function DocumentViewer({ viewer, dels, cards, onEdited }: Props) {
  const { shown, hasRoom, isStaged, setHidden } = viewer;
  // Falsy until it has been fetched; the box below then stands empty but already holds the `ref`.
  const CeDeliverableView = useFetched("CeDeliverableView");
  const [isWide, setWide] = useState(false);

  // A re-check or a rewrite has changed the document under the viewer.
  const listedRevision = dels.find(({ id }) => id === shown?.del.id)?.revision;
  // An effect event, so it reads the current `shown` without the effect running for each change of
  // it. A listed 4 against a shown 3 fetches; 3 against 3, or a list that is behind the viewer,
  // does nothing. If the fetch fails, the viewer closes rather than go on showing the old text.
  const catchUp = useEffectEvent(async (revision: number) => {
    if (!shown || shown.del.revision >= revision) return;
    const reply = await ceApi("ce_get_deliverable", { id: shown.del.id }).catch(() => null);
    if (reply) viewer.replace(reply.deliverable);
    else viewer.close();
  });
  useEffect(() => {
    if (listedRevision) void catchUp(listedRevision);
  }, [listedRevision]);

  if (!shown) return null;
  // Without room there is no tab: the document shows although it is not staged, and its close
  // button closes it instead of hiding it.
  if (hasRoom && !isStaged) {
    const label = CE_KIND_LABEL[shown.del.kind];
    return (
      <button
        type="button"
        className="wz-stage-tab"
        title="Show the preview"
        aria-label={`Show the preview of your ${label.toLowerCase()}`}
        onClick={() => setHidden(false)}
      >
        <Icon.eye />
        <span>{label}</span>
      </button>
    );
  }

  function onUpdated(del: Deliverable) {
    // Replaced before the parent hears of it: the viewer then holds the new revision when the list
    // catches up, and no second fetch follows.
    viewer.replace(del);
    onEdited();
  }

  return (
    <div className={classNames("wz-viewer", isStaged && "staged", isWide && "wide")} ref={viewer.box} tabIndex={-1}>
      {CeDeliverableView && (
        <CeDeliverableView
          del={shown.del}
          face={shown.face}
          cards={cards}
          stage={isStaged}
          panelWide={isWide}
          onResizePanel={isStaged ? () => setWide(!isWide) : undefined}
          onClose={isStaged ? () => setHidden(true) : viewer.close}
          onUpdated={onUpdated}
        />
      )}
    </div>
  );
}
