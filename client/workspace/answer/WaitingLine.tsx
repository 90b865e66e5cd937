import { useState } from "react";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { withOwnLine } from "../../../core/evidence/answer-lines";
import { isFindingKey } from "../../../core/evidence/clarifications";
import { languageOf } from "../../../core/wording/tidy";
import { ceApi } from "../../access/ce-api";
import { useChosenLanguage } from "../../common/lang";
import { Stack } from "../../kit/page/layout";
import { useWork } from "../parts/use-work";
import { OneLine } from "./OneLine";

interface Props {
  waiting: WaitingAnswer;
  onSaved?: () => void;
}

/** An answer that a document leaves out, and the line that would bring it in. */
export function WaitingLine({ waiting, onSaved }: Props) {
  const { key, question, answer, purpose, draft, places } = waiting;
  const language = useChosenLanguage();
  const [settled, setSettled] = useState<"used" | "leftOut">();
  const [error, setError] = useState("");
  const { busy, attempt } = useWork(setError);

  async function save(now: string, decision?: "provided" | "ignored") {
    const source = isFindingKey(key) ? "finding" : "guided";
    await ceApi("ce_answers_save", { answers: [{ key, question, answer: now, decision }], source });
    setSettled(decision === "ignored" ? "leftOut" : "used");
    onSaved?.();
  }

  const use = (line: string, place: string) =>
    save(withOwnLine(line, purpose, languageOf(line, language), place), isFindingKey(key) ? "provided" : undefined);

  return (
    <Stack gap={2}>
      <p translate="no">{answer}</p>
      {settled === "used" && <p role="status">Saved. The next version of this document has it.</p>}
      {settled === "leftOut" && <p role="status">Left out of your documents.</p>}
      {!settled && (
        <OneLine
          {...{ draft, places, busy }}
          onLine={(line, place) => attempt(() => use(line, place))}
          onLeaveOut={() => attempt(() => save(answer, "ignored"))}
        />
      )}
      {error && <p role="alert">{error}</p>}
    </Stack>
  );
}
