/*
 * Shows or hides the talk on two events, so that other screens need no reference to it.
 */
import { useEffect, useState } from "react";
import { listen } from "../../common/events";
import { Sheet } from "../../kit/dialog/Sheet";
import "./odalie-sheet.css";
import { VoiceAgentPanel } from "./panel/VoiceAgentPanel";

/** The talk with Odalie above whatever screen is showing. Closing it ends no call. */
export function OdalieSheet() {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => listen("zm-open-odalie", () => setOpen(true)), []);
  useEffect(() => listen("zm-odalie-aside", () => setOpen(false)), []);
  // This exit stays below the effects: the listener that opens the sheet has to be there while it
  // is closed.
  if (!isOpen) return null;
  const close = () => setOpen(false);
  return (
    <Sheet className="zmv-sheet" aria-label="Talk to Odalie" closeLabel="Close" firstFocus="self" onClose={close}>
      <VoiceAgentPanel onDone={close} />
    </Sheet>
  );
}
