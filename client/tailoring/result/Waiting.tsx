import { useState } from "react";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { useChosenLanguage } from "../../common/lang";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Card, Stack } from "../../kit/page/layout";
import { firstLine, isWhole, LineFields, type OwnLine } from "../../workspace/answer/LineFields";
import { settleLines } from "../../workspace/answer/settle-lines";
import { useWork } from "../../workspace/parts/use-work";

interface Props {
  waiting: readonly WaitingAnswer[];
  /** They are saved, and the next copy has them. */
  onUsed: () => void;
}

/** What the person has told and the copy leaves out: each line as it would stand, and one press for them all. */
export function Waiting({ waiting, onUsed }: Props) {
  const language = useChosenLanguage();
  /** Null: left out. */
  const [changed, setChanged] = useState<Record<string, OwnLine | null>>({});
  const [error, setError] = useState("");
  const { busy, attempt } = useWork(setError);
  if (!waiting.length) return null;

  const rows = waiting.map((one) => {
    const own = changed[one.key];
    return { waiting: one, line: own === undefined ? firstLine(one.draft, one.places) : own };
  });
  const settled = rows.filter(({ waiting: { places }, line }) => !line || isWhole(line, places));
  const change = (key: string, line: OwnLine | null) => setChanged((before) => ({ ...before, [key]: line }));

  async function use() {
    await settleLines(settled, language);
    onUsed();
  }

  return (
    <Card title="Waiting for your words">
      <p>None of this is in your resume yet. Read each line, change it or leave it out, then put them in.</p>
      <ul className="tl-rows">
        {rows.map(({ waiting: { key, answer, draft, places }, line }) => (
          <li key={key}>
            <Stack gap={2}>
              <p translate="no">{answer}</p>
              {line && <LineFields {...{ line, places }} onChange={(next) => change(key, next)} />}
              <Button
                small
                variant="link"
                disabled={busy}
                onClick={() => change(key, line ? null : firstLine(draft, places))}
              >
                {line ? "Leave it out" : "Use it after all"}
              </Button>
            </Stack>
          </li>
        ))}
      </ul>
      <Button variant="primary" busy={busy} disabled={!settled.length} onClick={() => attempt(use)}>
        Put these lines in my resume
      </Button>
      <Notice>{error}</Notice>
    </Card>
  );
}
