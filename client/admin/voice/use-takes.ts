import { useEffect, useRef, useState } from "react";
import { messageOf } from "../../common/texts";
import { type Recording, recordTake, type Take } from "./take";

export type TakeKind = "consent" | "sample";

const LONGEST_MS: Record<TakeKind, number> = { consent: 20_000, sample: 29_000 };

/** The two clips that a voice is made from. One is recorded at a time. */
export function useTakes(onMessage: (text: string) => void) {
  const [takes, setTakes] = useState<Partial<Record<TakeKind, Take>>>({});
  const [recording, setRecording] = useState<TakeKind | null>(null);
  const running = useRef<Recording | null>(null);
  const isOpen = useRef(true);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      running.current?.stop();
    };
  }, []);

  async function record(kind: TakeKind) {
    onMessage("");
    setRecording(kind);
    try {
      const started = await recordTake(LONGEST_MS[kind]);
      running.current = started;
      // The person may have left while the browser asked for the microphone.
      if (!isOpen.current) started.stop();
      const take = await started.take;
      setTakes((kept) => ({ ...kept, [kind]: take }));
    } catch (failure) {
      onMessage(`The microphone is not available: ${messageOf(failure, "unknown reason")}`);
    }
    running.current = null;
    setRecording(null);
  }

  return {
    takes,
    recording,
    /** Starts the take of that kind, or stops it. */
    toggle: (kind: TakeKind) => (recording === kind ? running.current?.stop() : void record(kind)),
    drop: () => setTakes({}),
  };
}
