/*
 * Opens microphone and camera as a trial and keeps outcome, picture and error sentence in one
 * store. Each start ends the run before it, and the abort signal given to openDevices is the only
 * means by which a run is ended.
 */
import { createStore } from "../../common/store";
import { messageOf } from "../../common/texts";
import { isRefusedDevice, openDevices } from "../core/devices";

interface CheckState {
  /** Empty before the first check. */
  outcome: "" | "checking" | "ready" | "failed";
  /** What the camera sees, shown to the person alone. */
  preview: MediaStream | null;
  error: string;
}

/** Tries microphone and camera before the meeting. Both stay open until somebody ends the preview. */
export function deviceCheck() {
  const state = createStore<CheckState>({ outcome: "", preview: null, error: "" });
  let running = new AbortController();

  function endPreview(): void {
    running.abort();
    // A finished outcome survives the end of its preview; "checking" goes back to empty, because
    // the aborted run will report nothing.
    state.update(({ outcome }) => ({ outcome: outcome === "checking" ? "" : outcome, preview: null, error: "" }));
  }

  async function start(): Promise<void> {
    endPreview();
    // Kept apart from the shared variable, which may belong to a later run when this one fails. An
    // aborted run then cannot overwrite the newer state.
    const own = new AbortController();
    running = own;
    state.set({ outcome: "checking", preview: null, error: "" });
    try {
      if (!navigator.mediaDevices) throw new Error("This browser does not provide camera and microphone access.");
      const preview = await openDevices({ audio: true, video: true }, own.signal);
      state.set({ outcome: "ready", preview, error: "" });
    } catch (failure) {
      if (!own.signal.aborted) state.set({ outcome: "failed", preview: null, error: sentenceOf(failure) });
    }
  }

  return { state, start, endPreview };
}

export type DeviceCheck = ReturnType<typeof deviceCheck>;

function sentenceOf(failure: unknown): string {
  if (isRefusedDevice(failure))
    return "Allow camera and microphone access in your browser to run the device check. You can still join with microphone only.";
  return messageOf(failure, "The camera and microphone check failed.");
}
