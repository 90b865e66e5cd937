/*
 * Renders the component that `useFetched` gives under the name `OdalieCard`, passing on navigation
 * and the detached state, and renders nothing while there is none. The declaration merges that
 * name and its props into the shared `Surface` type.
 */
import type { ComponentType } from "react";
import type { Go } from "../../../common/screens";
import { useFetched } from "../../../common/surface";
import type { AgentProps } from "../props";

declare module "../../../common/surface" {
  interface Surface {
    OdalieCard: ComponentType<{ go: Go; detached?: boolean; onDetach?: (detached: boolean) => void }>;
  }
}

/** The voice agent's card, where there is a voice agent. */
export function AgentCard({ go, odalieDetached, onOdalieDetach }: AgentProps) {
  const OdalieCard = useFetched("OdalieCard");
  return OdalieCard ? <OdalieCard go={go} detached={odalieDetached} onDetach={onOdalieDetach} /> : null;
}
