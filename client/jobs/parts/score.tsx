import { LEAST_SCORE } from "../../../core/ats/grades";

const WORDS = [
  { from: LEAST_SCORE.ready, word: "Strong Match" },
  { from: LEAST_SCORE.good, word: "Good Match" },
  { from: 55, word: "Stretch" },
];

/** A word for a match score. */
export function ScoreLabel(score: number): string {
  return WORDS.find(({ from }) => score >= from)?.word ?? "Weak";
}

export function ScoreChip({ score }: { score: number }) {
  return (
    <span className="score-chip">
      <strong className="num">{score}</strong>
      <span>match</span>
    </span>
  );
}
