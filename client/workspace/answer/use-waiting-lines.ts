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
    return { waiting: one, line: own === undefined ? firstLine(one) : own };
  });
  const placeless = rows.filter(({ waiting: { places }, line }) => line?.text.trim() && !isWhole(line, places));
  return {
    rows,
    /** How many others could stand where this line does, and have no place yet. */
    alsoAt: (place: string) =>
      place ? placeless.filter(({ waiting: { places } }) => places?.includes(place)).length : 0,
    putAllAt: (place: string) =>
      setChanged((before) => ({
        ...before,
        ...Object.fromEntries(
          placeless.flatMap(({ waiting: { key, places }, line }) =>
            line && places?.includes(place) ? [[key, { ...line, place }]] : [],
          ),
        ),
      })),
    /** Null leaves it out. */
    change: (key: string, line: OwnLine | null) => setChanged((before) => ({ ...before, [key]: line })),
    isWhole: rows.every(({ waiting: { places }, line }) => !line || isWhole(line, places)),
    settle: () => settleLines(rows, language),
  };
}
