import { useSyncExternalStore } from "react";
import type { LanguageCode } from "./window";

/** The interface language; the component renders again when the person switches it. */
export function useLang(): LanguageCode {
  return useSyncExternalStore(
    (listener) => window.ZMI18N?.onChange(listener) ?? (() => {}),
    () => window.ZMI18N?.lang ?? "en",
  );
}
