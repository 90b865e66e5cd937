import { useState } from "react";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { useChosenLanguage } from "../../common/lang";
import { Stack } from "../../kit/page/layout";
import { useWork } from "../parts/use-work";
import type { OwnLine } from "./LineFields";
import { OneLine } from "./OneLine";
import { settleLines } from "./settle-lines";

interface Props {
  waiting: WaitingAnswer;
}

/** An answer that a document leaves out, and the line that would bring it in. */
export function WaitingLine({ waiting }: Props) {
  const { answer, draft, places, likely } = waiting;
  const language = useChosenLanguage();
  const [settled, setSettled] = useState<"used" | "leftOut">();
  const [error, setError] = useState("");
  const { busy, attempt } = useWork(setError);

  async function settle(line: OwnLine | null) {
    await settleLines([{ waiting, line }], language);
    setSettled(line ? "used" : "leftOut");
  }

  return (
    <Stack gap={2}>
      <p translate="no">{answer}</p>
      {settled === "used" && <p role="status">Saved. The next version of this document has it.</p>}
      {settled === "leftOut" && <p role="status">Left out of your documents.</p>}
      {!settled && (
        <OneLine
          {...{ draft, places, likely, busy }}
          onLine={(text, place) => attempt(() => settle({ text, place }))}
          onLeaveOut={() => attempt(() => settle(null))}
        />
      )}
      {error && <p role="alert">{error}</p>}
    </Stack>
  );
}
