import { useEffect, useState } from "react";
import { messageOf } from "../common/texts";

const SAVED_SHOWN_MS = 2_600;

/** Runs the page's changes and tells how the last ones went: "saved" for a moment, a failure until the page is left. */
export function useNews() {
  // Counted, so that the same news twice is news again.
  const [saved, setSaved] = useState({ count: 0, isShown: false });
  const [failure, setFailure] = useState({ count: 0, text: "" });

  useEffect(() => {
    if (!saved.isShown) return;
    const timer = setTimeout(() => setSaved(({ count }) => ({ count, isShown: false })), SAVED_SHOWN_MS);
    return () => clearTimeout(timer);
  }, [saved]);

  const fail = (reason: unknown) =>
    setFailure(({ count }) => ({ count: count + 1, text: messageOf(reason, "That did not work. Try again.") }));
  const save = (change: Promise<unknown>) =>
    change.then(() => setSaved(({ count }) => ({ count: count + 1, isShown: true })), fail);
  return { isSaved: saved.isShown, failure, fail, save };
}

export type News = ReturnType<typeof useNews>;
