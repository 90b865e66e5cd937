import { useSyncExternalStore } from "react";
import { lastPublished, subscribe } from "./call-store";
import { zmvLevels } from "./levels";
import { zmvCall } from "./zmv-call";

/** The call as a screen shows it; renders again on every change. `levels` changes without. */
export function useVoiceCall() {
  const { state, turns } = useSyncExternalStore(subscribe, lastPublished);
  const { start, stop, toggleMute } = zmvCall;
  return { call: state, turns, levels: zmvLevels, start, stop, toggleMute };
}
