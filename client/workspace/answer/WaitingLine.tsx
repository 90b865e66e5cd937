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
  const [isSaved, setSaved] = useState(false);
  const [error, setError] = useState("");
  const { busy, attempt } = useWork(setError);

  async function save(line: string, place: string) {
    const given = { key, question, answer: withOwnLine(line, purpose, languageOf(line, language), place) };
    const isFinding = isFindingKey(key);
    await ceApi("ce_answers_save", {
      answers: [isFinding ? { ...given, decision: "provided" } : given],
      source: isFinding ? "finding" : "guided",
    });
    setSaved(true);
    onSaved?.();
  }

  return (
    <Stack gap={2}>
      <p translate="no">{answer}</p>
      {isSaved ? (
        <p role="status">Saved. The next version of this document has it.</p>
      ) : (
        <OneLine {...{ draft, places, busy }} onLine={(line, place) => attempt(() => save(line, place))} />
      )}
      {error && <p role="alert">{error}</p>}
    </Stack>
  );
}
