/*
 * Shows résumé lines as tick boxes and keeps no state: the ticks are read from the answer string,
 * and each change writes a whole new one.
 */
import type { LetterPoint } from "../../../core/contract/tailoring";
import { asAnswer, chosenOf } from "../../../core/tailoring/letter/ticked-points";
import { Tick } from "../../kit/fields/Tick";

interface Props {
  question: string;
  points: readonly LetterPoint[];
  value: string;
  onChange: (text: string) => void;
}

/** Lines of the résumé for the letter: a tick takes one in or out. */
export function PointsField({ question, points, value, onChange }: Props) {
  const chosen = chosenOf(points, value);
  const texts = points.map(({ text }) => text);
  // Filters the full list, so the order stays that of the points and lines ticked only by proposal
  // are written down with the first change.
  const choose = (text: string, isIn: boolean) =>
    onChange(asAnswer(texts.filter((one) => (one === text ? isIn : chosen.includes(one)))));
  return (
    <fieldset className="tl-points" aria-label={question} translate="no">
      {texts.map((text) => (
        <Tick key={text} label={text} checked={chosen.includes(text)} onChange={(isIn) => choose(text, isIn)} />
      ))}
    </fieldset>
  );
}
