/*
 * Keeps a set of design values in React state and spreads each change. One call merges the edits
 * into the state, then tells the host, then fires "tweakchange" on the window; both listeners get
 * just the edited keys, not the whole set.
 */
import { useCallback, useState } from "react";
import { publish } from "../../common/surface";
import { tellHost } from "./host";

interface SetTweak<Values> {
  <Key extends keyof Values>(key: Key, value: Values[Key]): void;
  (edits: Partial<Values>): void;
}

/** Design values that last as long as the page; a design host hears every change. */
export function useTweaks<Values extends object>(defaults: Values): [Values, SetTweak<Values>] {
  const [values, setValues] = useState(defaults);
  const setTweak = useCallback((first: keyof Values | Partial<Values>, value?: unknown) => {
    // Both call forms end as one object: ("size", 2) becomes { size: 2 }.
    const edits = typeof first === "object" ? first : { [first]: value };
    // Merging into the current state lets several calls before one render add up.
    setValues((current) => ({ ...current, ...edits }));
    tellHost({ type: "__edit_mode_set_keys", edits });
    window.dispatchEvent(new CustomEvent("tweakchange", { detail: edits }));
  }, []);
  return [values, setTweak];
}

declare module "../../common/surface" {
  interface Surface {
    useTweaks: typeof useTweaks;
  }
}
publish({ useTweaks });
