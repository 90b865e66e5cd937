// The narrator: Festival's free voice "slt", made a little calmer, livelier and warmer than it comes.
import { execFileSync } from "node:child_process";
import { writeFileSync } from "node:fs";

const VOICE = "(voice_cmu_us_slt_arctic_hts)";
/** Speech rate, clearness of the vowels, width and height of the melody, as the synthesiser takes them. */
const MANNER = `(set! hts_engine_params (append hts_engine_params '(("-r" 0.9) ("-b" 0.3) ("-jf" 1.2) ("-fm" -1.0))))`;
const WORDS = [
  '("resume" nil (((r eh z) 1) ((ax) 0) ((m ey) 1)))',
  '("zelmora" nil (((z eh l) 0) ((m ao r) 1) ((ax) 0)))',
  '("murmuro" nil (((m er) 0) ((m uh r) 1) ((ow) 0)))',
  '("practise" nil (((p r ae k) 1) ((t ax s) 0)))',
].map((word) => `(lex.add.entry '${word})`);

const WARMTH = [
  ["highpass", "75"],
  ["equalizer", "190", "0.9q", "2.2"],
  ["equalizer", "2900", "1.1q", "-2.4"],
  ["equalizer", "7200", "0.7q", "2.5"],
  ["compand", "0.008,0.16", "6:-60,-42,-24,-15,0,-5", "0", "-90", "0.1"],
  ["reverb", "9", "60", "22", "100", "8"],
].flat();

/** Writes one sentence as a sound file. */
export function speak(sentence, file) {
  const [text, raw] = [`${file}.txt`, `${file}.raw.wav`];
  writeFileSync(text, sentence);
  const manner = [VOICE, MANNER, ...WORDS].flatMap((command) => ["-eval", command]);
  execFileSync("text2wave", [...manner, text, "-o", raw]);
  execFileSync("sox", ["-G", raw, "-r", "48000", "-c", "2", file, "silence", "1", "0.02", "0.3%", ...WARMTH]);
}
