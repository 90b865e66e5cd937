const VERDICTS = {
  up: { tone: "up", icon: "thumbUp", word: "reads better" },
  flat: { tone: "flat", icon: null, word: "reads the same" },
  dip: { tone: "dip", icon: "thumbDown", word: "reads slightly worse" },
  down: { tone: "down", icon: "thumbDown", word: "reads much worse" },
} as const;

/** A drop of more than this share of the score is no dip. */
const MOST_OF_A_DIP = 0.2;

export function wzVerdict(before: number, after: number) {
  if (after >= before) return after > before ? VERDICTS.up : VERDICTS.flat;
  return (before - after) / before > MOST_OF_A_DIP ? VERDICTS.down : VERDICTS.dip;
}
