/*
 * Shows the engine's status text for ten seconds after a draft was saved. The event is only the
 * signal: the text is read from the engine's snapshot at that moment, and an empty one shows
 * nothing.
 */
import { useEffect, useState } from "react";
import { createPortal } from "react-dom";
import { listen } from "../../common/events";
import { IconButton } from "../../kit/buttons/IconButton";
import { Notice } from "../../kit/notice/Notice";
import { zmvCall } from "../core/zmv-call";
import "./saved-notice.css";

const SHOWN_MS = 10_000;

/** Says on every screen that the draft was saved: the editor in which the person approved it has closed. */
export function SavedNotice() {
  const [outcome, setOutcome] = useState("");
  useEffect(() => listen("zm:odalie-deliverable-saved", () => setOutcome(zmvCall.snapshot().screenStatus)), []);
  useEffect(() => {
    if (!outcome) return;
    const timer = setTimeout(() => setOutcome(""), SHOWN_MS);
    // Closing the notice by hand, or a new text, ends the old timer, so it cannot cut the next
    // notice short.
    return () => clearTimeout(timer);
  }, [outcome]);
  if (!outcome) return null;
  return createPortal(
    <div className="zmv-saved">
      <Notice kind="good" action={<IconButton small icon="x" label="Close" onClick={() => setOutcome("")} />}>
        {outcome}
      </Notice>
    </div>,
    document.body,
  );
}
