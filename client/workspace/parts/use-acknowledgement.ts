import { useState } from "react";
import type { NeedsAcknowledgement } from "../../../core/contract/workspace";

const asksFirst = (reply: object): reply is NeedsAcknowledgement => "needsAcknowledgement" in reply;

/**
 * For actions that stop at material which looks confidential. `heldBack(reply)` says whether this one did and keeps its
 * findings for `CeSensitiveWarning`, from which the same request is sent again with `acknowledgeSensitive`.
 */
export function useAcknowledgement() {
  const [warnings, setWarnings] = useState<string[] | null>(null);

  function heldBack(reply: object): reply is NeedsAcknowledgement {
    setWarnings(asksFirst(reply) ? reply.warnings : null);
    return asksFirst(reply);
  }
  return { warnings, heldBack, dismiss: () => setWarnings(null) };
}
