import { useState } from "react";

interface Edited<Value> {
  /** As the backend keeps it; null until it is loaded. */
  saved: Value | null;
  draft: Value | null;
}

/** A record that is changed on screen and saved as a whole. What is changed while a save runs survives its reply. */
export function useDraft<Value extends object>() {
  const [edited, setEdited] = useState<Edited<Value>>({ saved: null, draft: null });
  const [steps] = useState(() => ({
    edit: (change: (current: Value) => Value) =>
      setEdited(({ saved, draft }) => ({ saved, draft: draft && change(draft) })),
    /** Takes over what the backend keeps now. `sent` is the draft that it answers; null when it was only read. */
    keep: (stored: Value, sent: Value | null) =>
      setEdited(({ draft }) => ({ saved: stored, draft: draft === sent ? stored : draft })),
  }));
  return { ...edited, ...steps };
}
