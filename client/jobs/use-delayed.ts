import { useEffect, useEffectEvent } from "react";

/** Passes a typed text on once the typing has paused. */
export function useDelayed(text: string, ms: number, pass: (text: string) => void): void {
  const passNow = useEffectEvent(pass);
  useEffect(() => {
    const timer = setTimeout(() => passNow(text), ms);
    return () => clearTimeout(timer);
  }, [text, ms]);
}
