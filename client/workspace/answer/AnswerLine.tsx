import { useEffect, useState } from "react";
import type { LinePurpose } from "../../../core/contract/answer-line";
import { linesInAnswer, withOwnLine } from "../../../core/evidence/answer-lines";
import { languageOf } from "../../../core/wording/tidy";
import { useChosenLanguage } from "../../common/lang";
import { OneLine } from "./OneLine";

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
  onAnswer: (text: string) => void;
}

/** Under an answer: the line that stands in the résumé for it, or the draft of one. */
export function AnswerLine({ answer, becomes, onAnswer }: Props) {
  const language = useChosenLanguage();
  const settled = useSettled(answer);
  // What a licence is called, the posting may say already.
  if (settled !== answer || becomes === "paper") return null;
  const { lines, draft } = linesInAnswer(answer, becomes, { language, year: new Date().getFullYear() });
  if (draft) {
    return (
      <OneLine draft={draft} onLine={(line) => onAnswer(withOwnLine(line, becomes, languageOf(line, language)))} />
    );
  }
  // An addition goes into a line that is not known here.
  if (!lines.length || becomes === "addition") return null;
  return (
    <p className="ce-ai-note">
      <span>In your resume:</span> <span translate="no">{lines.join(" · ")}</span>
    </p>
  );
}
