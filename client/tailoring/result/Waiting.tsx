import { useState } from "react";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { useWaitingLines } from "../../workspace/answer/use-waiting-lines";
import { WaitingLines } from "../../workspace/answer/WaitingLines";
import { useWork } from "../../workspace/parts/use-work";

interface Props {
  waiting: readonly WaitingAnswer[];
  /** They are saved, and the next copy has them. */
  onUsed: () => void;
}

/** What the copy leaves out of the person's answers, and one press for all of it. */
export function Waiting({ waiting, onUsed }: Props) {
  const lines = useWaitingLines(waiting);
  const [error, setError] = useState("");
  const { busy, attempt } = useWork(setError);
  if (!waiting.length) return null;

  async function use() {
    await lines.settle();
    onUsed();
  }

  return (
    <WaitingLines lines={lines} disabled={busy}>
      {!lines.isWhole && <p>Choose a place for each line, or leave it out.</p>}
      <Button variant="coral" busy={busy} disabled={!lines.isWhole} onClick={() => attempt(use)}>
        Put these lines in my resume
      </Button>
      <Notice>{error}</Notice>
    </WaitingLines>
  );
}
