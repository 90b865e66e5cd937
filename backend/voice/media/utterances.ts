// Cuts what a person says into utterances, by their pauses. Whoever speaks far more quietly is somebody else.
import { FRAME_MS, type Sound } from "./messages";

/** A click is shorter. */
const SPEECH_MS = 160;
/** So long a sound is somebody who wants to speak, not an "mhm" or a cough. */
const INTERRUPTION_MS = 400;
/** People breathe and think between sentences. */
const PAUSE_MS = 700;
/** The detector notices a soft beginning late, and the voice of somebody quiet later still. */
const BEFORE_MS = 300;
const REMEMBERED_MS = 1_000;
/** Whoever speaks longer is heard in pieces: from now on a shorter pause will do, in the end none. */
const LONG_MS = 12_000;
const LONGEST_MS = 25_000;

/** A television or a second voice is more than that below the person at the microphone; the ends of their own words are not. */
const OTHERS_DB = 18;
/** Before anybody has spoken: most browsers make a voice somewhat louder than that. */
const USUAL_DB = -30;
/** How fast we follow somebody who speaks up. */
const RISE = 0.2;
/** Somebody who speaks more quietly, and somebody who was left out so far: they may have moved away from the microphone. */
const OWN_FALL_DB_A_SECOND = 3;
const OTHERS_FALL_DB_A_SECOND = 0.25;

const framesOf = (milliseconds: number) => milliseconds / FRAME_MS;
const eachFrame = (aSecond: number) => (aSecond * FRAME_MS) / 1_000;

interface Listener {
  /** With false the utterance comes empty: only that there was one counts. */
  keepsSound: boolean;
  /** Somebody is speaking, and means it. */
  began(): void;
  ended(sound: Sound): void;
}

interface Frame {
  sound: Sound;
  loudness: number;
}

export function utterances({ keepsSound, began, ended }: Listener) {
  let frames: Frame[] = [];
  let length = 0;
  let voiced = 0;
  let silent = 0;
  /** Of the person's voice, in decibels below the loudest sound there is. */
  let usual = USUAL_DB;

  const isSpeaking = () => length > 0;
  const isLoud = ({ loudness }: Frame) => loudness > usual - OTHERS_DB;

  function reset(): void {
    frames = [];
    length = voiced = silent = 0;
  }

  function isPerson(frame: Frame): boolean {
    const { loudness } = frame;
    if (loudness > usual) usual += (loudness - usual) * RISE;
    else usual -= eachFrame(isLoud(frame) ? OWN_FALL_DB_A_SECOND : OTHERS_FALL_DB_A_SECOND);
    return isLoud(frame);
  }

  /** Without what others said before the person did. */
  function whole(): Sound {
    const first = frames.findIndex(isLoud);
    return joined(frames.slice(Math.max(0, first - framesOf(BEFORE_MS))).map(({ sound }) => sound));
  }

  return {
    reset,
    isSpeaking,
    take(sound: Sound, hasVoice: boolean): void {
      const frame = { sound, loudness: loudnessOf(sound) };
      const isVoice = hasVoice && isPerson(frame);
      if (keepsSound) frames.push(frame);
      if (isVoice) voiced += 1;
      if (!isSpeaking()) {
        frames = frames.slice(-framesOf(REMEMBERED_MS));
        // A gap of a frame within a syllable is no silence.
        if (!isVoice) voiced = Math.max(0, voiced - 1);
        if (voiced < framesOf(SPEECH_MS)) return;
      }
      length += 1;
      if (isVoice && voiced === framesOf(INTERRUPTION_MS)) began();
      silent = isVoice ? 0 : silent + 1;
      const left = (framesOf(LONGEST_MS) - length) / framesOf(LONGEST_MS - LONG_MS);
      if (silent < framesOf(PAUSE_MS) * Math.min(1, left)) return;
      const utterance = whole();
      reset();
      ended(utterance);
    },
  };
}

function loudnessOf(sound: Sound): number {
  const power = sound.reduce((sum, sample) => sum + sample * sample, 0) / sound.length;
  return 10 * Math.log10(power / 2 ** 30 || Number.MIN_VALUE);
}

function joined(sounds: readonly Sound[]): Sound {
  const whole = new Int16Array(sounds.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const sound of sounds) {
    whole.set(sound, at);
    at += sound.length;
  }
  return whole;
}
