import type { ProveResult } from "./prove";
import "./result.css";

/** Why a version stays that reads worse than the one before. */
export const WHY_LOWER =
  "The score fell, and this version stays: the earlier one said things that you no longer confirm. Being true comes before the score.";

export const fellForTruth = ({ before, after, withdrawn }: ProveResult) => after < before && withdrawn.length > 0;

/** The same, with the lines that went. */
export function Withdrawn({ lines }: { lines: readonly string[] }) {
  return (
    <>
      <p>{WHY_LOWER}</p>
      <ul className="wz-recheck-edits withdrawn" translate="no">
        {[...new Set(lines)].map((line) => (
          <li key={line}>
            <del>{line}</del>
          </li>
        ))}
      </ul>
    </>
  );
}
