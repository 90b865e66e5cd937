import { useState } from "react";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { useChosenLanguage } from "../../common/lang";
import { firstLine, isWhole, type OwnLine } from "./LineFields";
import { settleLines } from "./settle-lines";

/** Answers that wait for a line, each with the line as it stands on screen: the draft until the person changes it. */
export function useWaitingLines(waiting: readonly WaitingAnswer[]) {
  const language = useChosenLanguage();
  const [changed, setChanged] = useState<Record<string, OwnLine | null>>({});
  const rows = waiting.map((one) => {
    const own = changed[one.key];
    return { waiting: one, line: own === undefined ? firstLine(one.draft, one.places) : own };
  });
  return {
    rows,
    /** Null leaves it out. */
    change: (key: string, line: OwnLine | null) => setChanged((before) => ({ ...before, [key]: line })),
    isWhole: rows.every(({ waiting: { places }, line }) => !line || isWhole(line, places)),
    settle: () => settleLines(rows, language),
  };
}
