import { useEffect, useEffectEvent, useMemo, useRef, useState } from "react";
import { listen } from "../common/events";
import { messageOf } from "../common/texts";

export interface Requests {
  busy: boolean;
  /** The last failure, as a sentence; "" while there is none. */
  error: string;
  /**
   * Sends a request and hands its reply on. What comes back after `drop`, or after the component has gone, is handed to
   * nobody. Never fails towards its caller.
   */
  request: <Reply>(send: () => Promise<Reply>, receive?: (reply: Reply) => unknown) => Promise<void>;
  /** Whatever is on its way does not matter any more. */
  drop: () => void;
}

/** The requests of one panel or dialog: whether one runs, and what went wrong; `otherwise` is for a fault without words. */
export function useRequests(otherwise = "That did not work. Try again."): Requests {
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState("");
  const generation = useRef(0);
  const { request, drop } = useMemo(() => {
    const drop = () => {
      generation.current++;
      setBusy(false);
      setError("");
    };
    const request: Requests["request"] = async (send, receive) => {
      const begun = generation.current;
      const matters = () => generation.current === begun;
      setBusy(true);
      setError("");
      try {
        const reply = await send();
        if (matters()) await receive?.(reply);
      } catch (failure) {
        if (matters()) setError(messageOf(failure, otherwise));
      }
      if (matters()) setBusy(false);
    };
    return { request, drop };
  }, [otherwise]);
  useEffect(() => drop, [drop]);
  return { busy, error, request, drop };
}

/** A closed case keeps its panels as they were: `readAgain` runs when it is opened again, not the first time. */
export function useReturn(readAgain: () => unknown): void {
  const returned = useEffectEvent(readAgain);
  const wasOpen = useRef(false);
  useEffect(() => {
    if (wasOpen.current) returned();
    wasOpen.current = true;
  }, []);
}

/** What a panel offers of somebody's evidence is read again once they have changed it, be it in another panel. */
export function useEvidenceChange(readAgain: () => unknown): void {
  const changed = useEffectEvent(readAgain);
  useEffect(() => listen("zm:evidence-updated", () => void changed()), []);
}

/**
 * The id of a request that may come again because its answer got lost: the same until `done`, or until it asks for
 * something else. The backend answers a repeat with the first result.
 */
export function useRequestId() {
  const kept = useRef({ asked: "", id: "" });
  return useMemo(
    () => ({
      for(fields: object): string {
        const asked = JSON.stringify(fields);
        if (!kept.current.id || kept.current.asked !== asked) kept.current = { asked, id: crypto.randomUUID() };
        return kept.current.id;
      },
      done() {
        kept.current = { asked: "", id: "" };
      },
    }),
    [],
  );
}

/** The same, but held until `done` whatever the request asks for by then. */
export function useHeldId() {
  const held = useRef("");
  return useMemo(
    () => ({
      get(): string {
        held.current ||= crypto.randomUUID();
        return held.current;
      },
      done() {
        held.current = "";
      },
    }),
    [],
  );
}
