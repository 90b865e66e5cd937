/*
 * Describes, in types alone, the documents' tab and its entry on the shared surface, so that
 * callers can be checked against its props without importing the component. The entry is merged
 * into Surface; no value is published here.
 */
import type { ComponentType, Dispatch, SetStateAction } from "react";
import type { DeliverableSummary } from "../../core/contract/deliverable";
import type { EvidenceCard, Workspace } from "../../core/contract/workspace";
import type { Go } from "../common/screens";
import type { SetError } from "./parts/use-work";
import type { TabId } from "./screen/steps";

export interface OutputsTabProps {
  ws: Workspace | undefined;
  cards: readonly EvidenceCard[];
  setCards: Dispatch<SetStateAction<EvidenceCard[]>>;
  dels: DeliverableSummary[];
  setDels: Dispatch<SetStateAction<DeliverableSummary[]>>;
  setError: SetError;
  /**
   * Moves between the workspace's tabs, while appGo has the type used for the app's screens.
   */
  go: (tab: TabId) => void;
  appGo: Go;
}

// What the workspace shows of the documents, which are built on it.
declare module "../common/surface" {
  interface Surface {
    CeOutputsTab: ComponentType<OutputsTabProps>;
  }
}
