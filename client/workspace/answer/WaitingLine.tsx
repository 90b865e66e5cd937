/*
 * Shows one told answer in an editable field and saves it either as a line for documents or as
 * left out. Both buttons run through `attempt` and end in `save`, whose success replaces the form
 * with a status sentence. Errors from that work are shown below the buttons.
 */
import { useState } from "react";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { isFindingKey } from "../../../core/evidence/clarifications";
import { asOwnLines, rowsIn, typedIn } from "../../../core/evidence/own-line";
import { isNo } from "../../../core/evidence/topics";
import { ceApi } from "../../access/ce-api";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import { useWork } from "../parts/use-work";
import { LineField } from "./LineField";

interface Props {
  waiting: WaitingAnswer;
  onUsed?: (() => void) | undefined;
}

/** What somebody has told in talk. Their own words stand in the field until they are a line. */
export function WaitingLine({ waiting: { key, question, answer, purpose }, onUsed }: Props) {
  const [line, setLine] = useState(answer);
  const [settled, setSettled] = useState<"used" | "leftOut">();
  const [error, setError] = useState("");
  const { busy, attempt } = useWork(setError);

  // `settled` changes only after the request has succeeded, so a refused save leaves the form and
  // its text in place. Leaving out passes the original `answer`, not the edited `line`.
  async function save(told: string, decision?: "provided" | "ignored") {
    const source = isFindingKey(key) ? "finding" : "guided";
    await ceApi("ce_answers_save", { answers: [{ key, question, answer: told, decision }], source });
    setSettled(decision === "ignored" ? "leftOut" : "used");
  }

  async function use() {
    const text = typedIn(line);
    // A plain no is sent as typed and never quoted. Other text becomes own lines; when `rowsIn`
    // finds no rows, the whole text counts as one row without a place.
    await save(
      isNo(text) ? text : asOwnLines(rowsIn(line).length ? rowsIn(line) : [{ text, place: "" }]),
      isFindingKey(key) ? "provided" : undefined,
    );
    // Reached only after a successful save, and not when the answer is left out.
    onUsed?.();
  }

  if (settled === "used") return <p role="status">Saved. The next version of this document has it.</p>;
  if (settled === "leftOut") return <p role="status">Left out of your documents.</p>;
  return (
    <Stack gap={2}>
      <strong translate="no">{question}</strong>
      <LineField
        question={question}
        ariaLabel={<span translate="no">{question}</span>}
        value={line}
        onChange={setLine}
        becomes={purpose}
      />
      <Row>
        <Button small busy={busy} disabled={!typedIn(line).trim()} onClick={() => attempt(use)}>
          Use this line
        </Button>
        <Button small variant="link" disabled={busy} onClick={() => attempt(() => save(answer, "ignored"))}>
          Leave it out
        </Button>
      </Row>
      <Notice>{error}</Notice>
    </Stack>
  );
}
