// A quiet bed under the films: a few felt-soft piano notes over long chords, written for Zelmora, note by note.
import { execFileSync } from "node:child_process";
import { writeFileSync } from "node:fs";

const RATE = 48_000;
const BEAT_S = 0.95;
const BEATS_A_CHORD = 4;
/** Notes as distances in half tones from the A below middle C; the first two are held, the others played in turn. */
const CHORDS = [
  [-16, -9, 0, 3, 7, 10],
  [-19, -12, -4, 0, 3, 7],
  [-11, -4, 5, 8, 12, 15],
  [-21, -14, -2, 5, 7, 10],
];
const ORDER = [0, 2, 1, 3];

const pitch = (halfTones) => 220 * 2 ** (halfTones / 12);

/** Adds a struck string: the higher its partials, the sooner they are gone. */
function strike(sound, at, halfTones, loud, ringing) {
  const frequency = pitch(halfTones);
  const first = Math.round(at * RATE);
  const length = Math.min(sound.length - first, Math.round(ringing * 3 * RATE));
  for (let sample = 0; sample < length; sample++) {
    const time = sample / RATE;
    let value = 0;
    for (let partial = 1; partial <= 4; partial++)
      value +=
        (Math.sin(2 * Math.PI * frequency * partial * time) * Math.exp((-time * partial) / ringing)) / partial ** 2.4;
    sound[first + sample] += value * loud * Math.min(1, time / 0.012);
  }
}

export function writeMusic(seconds, file) {
  const sound = new Float32Array(Math.ceil(seconds * RATE));
  const chordLength = BEAT_S * BEATS_A_CHORD;
  for (let at = 0.2, turn = 0; at < seconds - 1.5; at += chordLength, turn++) {
    const [low, fifth, ...notes] = CHORDS[turn % CHORDS.length];
    strike(sound, at, low, 0.2, 2.6);
    strike(sound, at + 0.03, fifth, 0.12, 2.4);
    for (const [beat, note] of ORDER.entries()) {
      const when = at + beat * BEAT_S;
      // The last chord is left to ring.
      if (when < seconds - 3.5) strike(sound, when, notes[note], 0.1 - 0.015 * (beat % 2), 1.5);
    }
  }
  const raw = `${file}.f32`;
  writeFileSync(raw, Buffer.from(sound.buffer));
  const format = ["-t", "raw", "-e", "floating-point", "-b", "32", "-r", String(RATE), "-c", "1"];
  const room = ["lowpass", "3400", "reverb", "55", "50", "90", "100", "20", "fade", "t", "0.4", String(seconds), "2.6"];
  execFileSync("sox", ["-G", ...format, raw, "-c", "2", file, ...room]);
}
