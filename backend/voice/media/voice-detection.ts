/*
 * Loads the WebAssembly detector once and hands out a maker of detectors, each with its own state,
 * to be freed by whoever asked for it.
 */
import loadDetector from "@echogarden/fvad-wasm";
import { FRAME_SAMPLES, SAMPLE_RATE } from "./messages";

/** Lets a fan and a keyboard pass for silence. */
const STRICT = 3;

export interface VoiceDetector {
  isVoice(frame: Int16Array): boolean;
  free(): void;
}

export async function voiceDetection(): Promise<() => VoiceDetector> {
  const library = await loadDetector();
  // Shared by all detectors: each call fills it and reads it without waiting in between.
  const room = library._malloc(FRAME_SAMPLES * Int16Array.BYTES_PER_ELEMENT);
  return () => {
    const detector = library._fvad_new();
    library._fvad_set_mode(detector, STRICT);
    library._fvad_set_sample_rate(detector, SAMPLE_RATE);
    return {
      isVoice(frame) {
        // `HEAP16` counts in samples, `room` in bytes.
        library.HEAP16.set(frame, room / Int16Array.BYTES_PER_ELEMENT);
        return library._fvad_process(detector, room, frame.length) === 1;
      },
      free: () => library._fvad_free(detector),
    };
  };
}
