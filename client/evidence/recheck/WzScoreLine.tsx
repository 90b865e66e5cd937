/*
 * Shows one score as a sentence, or two as a comparison coloured and worded by wzVerdict.
 */
import { Icon } from "../../kit/icons";
import "./scores.css";
import { wzVerdict } from "./verdict";

/** A résumé's score in its row, and how that compares with the one before. */
export function WzScoreLine({ before, now }: { before?: number | undefined; now: number }) {
  // Only undefined means that there is no earlier score; a 0 is still compared. From 80, a fall to
  // 64 reads slightly worse, to 63 much worse.
  if (before === undefined) {
    return (
      <span>
        {"An ATS check scores this version "}
        <strong>{`${now} of 100`}</strong>.
      </span>
    );
  }
  const { tone, icon, word } = wzVerdict(before, now);
  const Thumb = icon && Icon[icon];
  return (
    <span className={`wz-score-line ${tone}`}>
      {"ATS check "}
      <strong className="num">{before}</strong> → <strong className="num">{now}</strong>{" "}
      <span className="wz-verdict-word">
        {Thumb && <Thumb />}
        {word}
      </span>
    </span>
  );
}
