/*
 * Lists waiting answers in one card, each with a form of its own. The answer's key is the React
 * key, so typed text stays with its answer when the list changes. With nothing waiting, the card
 * goes too.
 */
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { Card, Stack } from "../../kit/page/layout";
import { WaitingLine } from "./WaitingLine";

interface Props {
  waiting: readonly WaitingAnswer[];
  onUsed?: () => void;
}

/** What the person has told and no document has. */
export function WaitingLines({ waiting, onUsed }: Props) {
  if (!waiting.length) return null;
  return (
    <Card title="Waiting for your words">
      <p>You told this earlier, and it is not in your resume yet. Make each a line as it shall stand there.</p>
      <Stack as="ul" gap={4}>
        {waiting.map((one) => (
          <li key={one.key}>
            <WaitingLine waiting={one} onUsed={onUsed} />
          </li>
        ))}
      </Stack>
    </Card>
  );
}
