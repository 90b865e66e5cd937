// Cuts what a person says into utterances, by their pauses.
import { FRAME_MS, type Sound } from "./messages";

/** A click is shorter. */
const SPEECH_MS = 160;
/** So long a sound is somebody who wants to speak, not an "mhm" or a cough. */
const INTERRUPTION_MS = 400;
/** People breathe and think between sentences. */
const PAUSE_MS = 700;
/** The detector notices a soft beginning late. */
const BEFORE_MS = 300;
/** Whoever speaks longer is heard in pieces. */
const LONGEST_MS = 90_000;

const framesOf = (milliseconds: number) => milliseconds / FRAME_MS;

interface Listener {
  /** With false the utterance comes empty: only that there was one counts. */
  keepsSound: boolean;
  /** Somebody is speaking, and means it. */
  began(): void;
  ended(sound: Sound): void;
}

export function utterances({ keepsSound, began, ended }: Listener) {
  let frames: Sound[] = [];
  let length = 0;
  let voiced = 0;
  let silent = 0;

  const isSpeaking = () => length > 0;

  function reset(): void {
    frames = [];
    length = voiced = silent = 0;
  }

  return {
    reset,
    take(frame: Sound, isVoice: boolean): void {
      if (keepsSound) frames.push(frame);
      if (isVoice) voiced += 1;
      if (!isSpeaking()) {
        frames = frames.slice(-framesOf(BEFORE_MS));
        // A gap of a frame within a syllable is no silence.
        if (!isVoice) voiced = Math.max(0, voiced - 1);
        if (voiced < framesOf(SPEECH_MS)) return;
      }
      length += 1;
      if (isVoice && voiced === framesOf(INTERRUPTION_MS)) began();
      silent = isVoice ? 0 : silent + 1;
      if (silent < framesOf(PAUSE_MS) && length < framesOf(LONGEST_MS)) return;
      const sound = joined(frames);
      reset();
      ended(sound);
    },
  };
}

function joined(frames: readonly Sound[]): Sound {
  const sound = new Int16Array(frames.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const frame of frames) {
    sound.set(frame, at);
    at += frame.length;
  }
  return sound;
}
