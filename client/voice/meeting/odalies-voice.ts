// Odalie's voice on this device, and the wait for her first word.
import { isRefusedDevice } from "../core/devices";
import { whenOver } from "../core/when-over";
import { isAwaited, type Presence, withChange } from "./presence";
import type { MeetingStore } from "./state";
import { isOver, type Stay } from "./stay";

export const GREETING_TIMEOUT_MS = 45_000;

export function odaliesVoice(store: MeetingStore) {
  const audio = new Audio();
  let greetingWait: ReturnType<typeof setTimeout> | undefined;

  /** Notes what has changed about Odalie, and waits for her first word while one is to be expected. */
  function follow(change: Partial<Presence>): void {
    const presence = withChange(store.get().presence, change);
    store.set({ presence });
    if (store.get().phase === "joined" && isAwaited(presence)) {
      greetingWait ??= setTimeout(() => follow({ trouble: "timeout" }), GREETING_TIMEOUT_MS);
    } else stopWaiting();
  }

  function stopWaiting(): void {
    clearTimeout(greetingWait);
    greetingWait = undefined;
  }

  function play(stay: Stay, sound: MediaStream): void {
    audio.srcObject = sound;
    whenOver(stay.over.signal, () => {
      audio.srcObject = null;
    });
    audio.play().then(
      () => isOver(stay) || follow({ playback: "playing" }),
      () => isOver(stay) || follow({ playback: "blocked" }),
    );
  }

  /** The press is the gesture that the browser waits for. */
  async function enable(stay: Stay): Promise<void> {
    store.set({ soundError: "" });
    try {
      await audio.play();
      if (!isOver(stay)) follow({ playback: "playing" });
    } catch (failure) {
      if (isOver(stay)) return;
      const soundError = isRefusedDevice(failure)
        ? "The browser still has audio playback blocked. Check your browser's sound settings and try again."
        : "Audio could not be enabled. Check your browser's sound settings and try again.";
      store.set({ soundError });
    }
  }

  return { audio, follow, stopWaiting, play, enable };
}

export type OdaliesVoice = ReturnType<typeof odaliesVoice>;
