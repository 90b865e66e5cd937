import { useEffect, useState } from "react";
import type { LinePurpose } from "../../../core/contract/answer-line";
import { linesInAnswer } from "../../../core/evidence/answer-lines";
import { useChosenLanguage } from "../../common/lang";

const PAUSE_MS = 700;

/** The text once nothing was typed for a moment. */
function useSettled(text: string): string {
  const [settled, setSettled] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text]);
  return settled;
}

interface Props {
  answer: string;
  becomes: LinePurpose;
}

/** Under an answer: the line that it gives. One that still has to be put into words waits until documents are written. */
export function AnswerLine({ answer, becomes }: Props) {
  const language = useChosenLanguage();
  const settled = useSettled(answer);
  // What a licence is called, the posting may say already. An addition goes into a line that is not known here.
  if (settled !== answer || becomes === "paper" || becomes === "addition") return null;
  const { lines, draft } = linesInAnswer(answer, becomes, { language, year: new Date().getFullYear() });
  if (draft || !lines.length) return null;
  return (
    <p className="ce-ai-note">
      <span>For your resume:</span> <span translate="no">{lines.join(" · ")}</span>
    </p>
  );
}
