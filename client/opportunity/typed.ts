import { type SetStateAction, useCallback, useState } from "react";
import { createStore, useStore } from "../common/store";

/** By case and field. Another account has no way to these cases. */
const typed = createStore<Readonly<Record<string, unknown>>>({});

/** Like `useState`, for what somebody types into a case: it is still there when the case is opened again, from wherever. */
export function useTyped<Value>(caseId: string, field: string, initial: () => Value) {
  const key = `${caseId} ${field}`;
  const [first] = useState(initial);
  const all = useStore(typed);
  const valueIn = useCallback((kept: typeof all) => (key in kept ? (kept[key] as Value) : first), [key, first]);
  const set = useCallback(
    (next: SetStateAction<Value>) =>
      typed.update((kept) => ({ ...kept, [key]: next instanceof Function ? next(valueIn(kept)) : next })),
    [key, valueIn],
  );
  return [valueIn(all), set] as const;
}
