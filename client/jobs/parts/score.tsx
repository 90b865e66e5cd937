/*
 * Gives a match score its word, its colour and a small chip. The colour goes through gradeOf,
 * while the word comes from a list of limits that shares its upper two with the grades.
 */
import { gradeOf, LEAST_SCORE } from "../../../core/ats/grades";
import type { AtsGrade } from "../../../core/contract/ats";
import "../../common/style-variables";

/**
 * The highest limit must stand first, because find takes the first one the score reaches. 69
 * passes only 55 and reads "Stretch"; 54 passes none and reads "Weak".
 */
const WORDS = [
  { from: LEAST_SCORE.ready, word: "Strong Match" },
  { from: LEAST_SCORE.good, word: "Good Match" },
  { from: 55, word: "Stretch" },
];

/** A word for a match score. */
export function ScoreLabel(score: number): string {
  return WORDS.find(({ from }) => score >= from)?.word ?? "Weak";
}

const COLOURS: Readonly<Record<AtsGrade, string>> = {
  ready: "var(--green)",
  good: "var(--teal)",
  needs_work: "var(--amber)",
  at_risk: "var(--ink-3)",
};

/** The colour of a match score, wherever it is shown. */
export const jmColor = (score: number): string => COLOURS[gradeOf(score)];

export function ScoreChip({ score }: { score: number }) {
  return (
    <span className="score-chip" style={{ "--colour": jmColor(score) }}>
      <strong className="num">{score}</strong>
      <span>match</span>
    </span>
  );
}
