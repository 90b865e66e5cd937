/*
 * Renders two scores side by side with the tone, thumb and word that wzVerdict derives from them.
 * The outer element is one labelled image, so its aria-label has to carry both scores and the
 * word.
 */
import { Icon } from "../../kit/icons";
import "./scores.css";
import { wzVerdict } from "./verdict";

interface Props {
  before: number;
  after: number;
  /** In place of the verdict's own. */
  word?: string | undefined;
}

/** Two scores, large, with their verdict. */
export function VerdictBar({ before, after, word: given }: Props) {
  const verdict = wzVerdict(before, after);
  // An equal score has a null icon, so Thumb is null and no thumb is drawn.
  const [Thumb, word] = [verdict.icon && Icon[verdict.icon], given ?? verdict.word];
  const score = (label: string, value: number) => (
    <span className="wz-verdict-score">
      <small>{label}</small>
      <strong className="num">{value}</strong>
    </span>
  );
  return (
    <div
      className={`wz-verdict ${verdict.tone}`}
      role="img"
      aria-label={`Before ${before} of 100, now ${after} of 100: ${word}`}
    >
      {score("Before", before)}
      <Icon.arrowR />
      {score("Now", after)}
      <span className="wz-verdict-word">
        {Thumb && <Thumb />}
        {word}
      </span>
    </div>
  );
}
