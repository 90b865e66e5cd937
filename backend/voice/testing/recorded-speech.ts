// Sentences as sound, and the recognition of the very same sentences after a call has carried them.
import { SAMPLE_RATE, type Sound } from "../media/messages";
import { builtInVoice } from "../speech/built-in-voice";
import { writeWave } from "../speech/wave";

/** The sound of each sentence, spoken by the built-in voice. */
export async function spoken(sentences: readonly string[]): Promise<Map<string, Sound>> {
  const voice = builtInVoice(sentences[0] ?? "");
  const sounds = new Map<string, Sound>();
  for (const sentence of sentences) sounds.set(sentence, await voice.say(sentence, "en"));
  voice.rest();
  return sounds;
}

/** A WAV file of sounds and silences, given in milliseconds. */
export function recording(...parts: (Sound | number)[]): Buffer {
  const sounds = parts.map((part) => (typeof part === "number" ? new Int16Array((SAMPLE_RATE / 1_000) * part) : part));
  return writeWave(Int16Array.from(sounds.flatMap((sound) => [...sound])));
}

const WINDOW = SAMPLE_RATE / 50;
const QUIET = 0.05;
const POINTS = 80;
const SURE = 0.75;

/** The known sentence that a sound is closest to, by its rhythm and its hisses; "" when it is none of them. */
export function recognised(sound: Sound, known: ReadonlyMap<string, Sound>): string {
  const heard = shapeOf(sound);
  const likeness = [...known].map(([sentence, original]) => {
    const shape = shapeOf(original);
    const pace = Math.min(shape.length, heard.length) / Math.max(shape.length, heard.length, 1);
    const alike = (correlation(shape.loudness, heard.loudness) + correlation(shape.hiss, heard.hiss)) / 2;
    return { sentence, alike: alike * Math.sqrt(pace) };
  });
  const best = likeness.toSorted((one, other) => other.alike - one.alike)[0];
  return best && best.alike > SURE ? best.sentence : "";
}

/** How loud and how sharp a sound is from its first word to its last, in as many points for each length. */
function shapeOf(sound: Sound) {
  const windows = Array.from({ length: Math.floor(sound.length / WINDOW) }, (_, at) => {
    const part = sound.subarray(at * WINDOW, (at + 1) * WINDOW);
    const loudness = Math.sqrt(part.reduce((sum, sample) => sum + sample * sample, 0) / WINDOW);
    const hiss = part.reduce((count, sample, index) => count + Number(sample < 0 !== (part[index - 1] ?? 0) < 0), 0);
    return { loudness, hiss };
  });
  const loudest = Math.max(0, ...windows.map(({ loudness }) => loudness));
  const isLoud = ({ loudness }: { loudness: number }) => loudness > loudest * QUIET;
  const words = windows.slice(windows.findIndex(isLoud), windows.findLastIndex(isLoud) + 1);
  const points = Array.from({ length: POINTS }, (_, at) => words[Math.floor((at * words.length) / POINTS)]);
  return {
    length: words.length,
    loudness: points.map((point) => Math.log1p(point?.loudness ?? 0)),
    hiss: points.map((point) => (point && isLoud(point) ? point.hiss : 0)),
  };
}

function correlation(one: readonly number[], other: readonly number[]): number {
  const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
  const [from, to] = [mean(one), mean(other)];
  const product = (left: readonly number[], right: readonly number[], a: number, b: number) =>
    left.reduce((sum, value, at) => sum + (value - a) * ((right[at] ?? 0) - b), 0);
  const size = Math.sqrt(product(one, one, from, from) * product(other, other, to, to));
  return size ? product(one, other, from, to) / size : 0;
}
