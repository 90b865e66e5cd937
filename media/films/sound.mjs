// The sound of a film: music, and over it the narrator's sentences at their times.
import { execFileSync, spawnSync } from "node:child_process";
import { writeMusic } from "./music.mjs";
import { speak } from "./voice.mjs";

/** Loudness in LUFS: what streaming services ask of speech; music alone stays well below. */
const SPEECH = -16;
const MUSIC_ONLY = -24;
/** The music steps back while somebody speaks. */
const STEP_BACK = "sidechaincompress=threshold=0.02:ratio=5:attack=60:release=900";

/** `says`: the second at which each sentence of the text begins. */
export function record({ text = "", says = [], seconds, file }) {
  const music = `${file}.music.wav`;
  writeMusic(seconds, music);
  const sentences = text.split(/(?<=[.!?])\s+/).filter(Boolean);
  if (sentences.length !== says.length) throw new Error(`${sentences.length} sentences, but ${says.length} times.`);
  const voices = sentences.map((sentence, at) => {
    const voice = `${file}.${at}.wav`;
    speak(sentence, voice);
    return voice;
  });
  const placed = voices.map((_, at) => `[${at + 1}]adelay=${Math.round(says[at] * 1_000)}:all=1[v${at}]`);
  const narration = `${voices.map((_, at) => `[v${at}]`).join("")}amix=${voices.length}:normalize=0,apad,asplit[voice][key]`;
  const mix = `[0]volume=0.4[bed];[bed][key]${STEP_BACK}[low];[low][voice]amix=2:normalize=0:duration=first`;
  const graph = voices.length ? [...placed, narration, mix].join(";") : "[0]anull";
  const inputs = [music, ...voices].flatMap((input) => ["-i", input]);
  const mixed = `${file}.mix.wav`;
  ffmpeg(...inputs, "-filter_complex", graph, "-ar", "48000", "-t", String(seconds), mixed);
  const louder = (voices.length ? SPEECH : MUSIC_ONLY) - loudnessOf(mixed);
  ffmpeg("-i", mixed, "-af", `volume=${louder}dB,alimiter=limit=0.8:level=0`, file);
}

const ffmpeg = (...args) => execFileSync("ffmpeg", ["-y", "-v", "error", ...args]);

function loudnessOf(file) {
  const { stderr } = spawnSync("ffmpeg", ["-i", file, "-af", "ebur128", "-f", "null", "-"], { encoding: "utf8" });
  return Number(stderr.match(/I:\s+(-?[\d.]+) LUFS\s+Threshold/)?.[1]);
}
