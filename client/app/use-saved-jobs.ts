import { useCallback, useEffect, useState } from "react";
import { listen } from "../common/events";
import { isTextList, local } from "../common/storage";
import { toggled } from "../common/toggled";
import { useKept } from "./kept";

const KEY = "zm_saved";

const read = () => local.readJson(KEY, isTextList) ?? [];

/** The ids of the saved jobs, and the way to save or unsave one. */
export function useSavedJobs(): [saved: readonly string[], toggle: (id: string) => void] {
  const [saved, setSaved] = useState(read);
  useKept(KEY, JSON.stringify(saved));

  // Saved jobs belong to one evidence: another one starts without them. Another tab may save some too.
  useEffect(() => {
    const readAgain = () => setSaved(read());
    const changed = ({ key }: StorageEvent) => {
      if (key === KEY) readAgain();
    };
    const stopListening = listen("zm:evidence-cleared", readAgain);
    window.addEventListener("storage", changed);
    return () => {
      stopListening();
      window.removeEventListener("storage", changed);
    };
  }, []);

  // Stays the same function, so that a long list redraws one card and not all.
  const toggle = useCallback((id: string) => setSaved((ids) => toggled(ids, id)), []);
  return [saved, toggle];
}
