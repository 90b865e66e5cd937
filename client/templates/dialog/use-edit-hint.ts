import { useEffect, useEffectEvent } from "react";
import { session } from "../../common/storage";

const SHOWN_KEY = "zm_tpl_hint";
const AFTER_MS = 60_000;

/** Whoever browses for a minute is told of the editor: once a tab, and never in the middle of typing. */
export function useEditHint(canEdit: boolean, onDue: () => void): void {
  const show = useEffectEvent(onDue);
  useEffect(() => {
    if (!canEdit || session.readText(SHOWN_KEY) === "1") return;
    const timer = setTimeout(() => {
      if (document.activeElement?.matches("input, textarea")) return;
      session.writeText(SHOWN_KEY, "1");
      show();
    }, AFTER_MS);
    return () => clearTimeout(timer);
  }, [canEdit]);
}
