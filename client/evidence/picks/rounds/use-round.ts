/*
 * Ties the rounds to a component: it shows the device's entry at once, then asks for the last
 * round when sign-in is settled, and makes one if there is none.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useAuth } from "../../../access/auth";
import { useStore } from "../../../common/store";
import { entryKey, wzPicksStore } from "./picks-store";
import { lastRound, type Outcome, round, roundPhase } from "./round";
import type { PickTarget } from "./target";

/** The last round for a target, made when there is none yet, and the way to the next one. */
export function useRound(target: PickTarget) {
  const { ready } = useAuth();
  const key = entryKey(target);
  const phase = useStore(roundPhase);
  const [outcome, setOutcome] = useState<Outcome | undefined>(() => wzPicksStore(key));
  // Undefined before the effect runs and after its cleanup, so an outcome that arrives for another
  // target or a closed panel is dropped.
  const shownKey = useRef<string>(undefined);

  async function next() {
    const made = await round(key, target);
    if (shownKey.current === key) setOutcome(made);
  }

  const showLast = useEffectEvent(async () => {
    const last = await lastRound(key, target);
    if (shownKey.current !== key) return;
    if (last) setOutcome(last);
    else await next();
  });
  useEffect(() => {
    if (!ready) return;
    shownKey.current = key;
    void showLast();
    return () => {
      shownKey.current = undefined;
    };
  }, [key, ready]);

  return { outcome, phase, next };
}
