import { useCallback, useEffect, useRef, useState } from "react";
import type { VoiceSchedule } from "../../../../core/contract/voice";
import { useAuth } from "../../../access/auth";
import { ceApi } from "../../../access/ce-api";
import { listen } from "../../../common/events";
import { useLangSwitch } from "../../../common/lang";

const NEXT_TRY_MS = 1_200;

interface Known {
  /** Of the last load that succeeded. */
  schedule: VoiceSchedule | null;
  hasFailed: boolean;
}

/** Where the voice review stands, read again when that may have changed. Undefined until the first answer. */
export function useSchedule() {
  const { ready, account } = useAuth();
  const whoIsHere = ready ? (account?.id ?? "anon") : "";
  const [known, setKnown] = useState<Known>();
  /** The load whose answer counts; none once the card has gone. */
  const latest = useRef<object | null>(null);
  const nextTry = useRef<ReturnType<typeof setTimeout>>(undefined);

  const load = useCallback((retries: number) => {
    clearTimeout(nextTry.current);
    const own = {};
    latest.current = own;
    ceApi("ce_voice_scheduler").then(
      (schedule) => latest.current === own && setKnown({ schedule, hasFailed: false }),
      () => {
        if (latest.current !== own) return;
        if (retries) nextTry.current = setTimeout(() => load(retries - 1), NEXT_TRY_MS);
        else setKnown((before) => ({ schedule: before?.schedule ?? null, hasFailed: true }));
      },
    );
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another person has another review
  useEffect(() => load(1), [load, whoIsHere]);
  useEffect(() => {
    const events = ["zm:resumes", "zm:voice-settings", "zm:evidence-updated"] as const;
    const stops = events.map((event) => listen(event, () => load(0)));
    return () => {
      for (const stop of stops) stop();
      clearTimeout(nextTry.current);
      latest.current = null;
    };
  }, [load]);

  useLangSwitch(() => load(0));
  return { known, load };
}
