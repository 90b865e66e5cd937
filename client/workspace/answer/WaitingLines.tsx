import type { ReactNode } from "react";
import { lettersOf } from "../../../core/text/words";
import { Button } from "../../kit/buttons/Button";
import { Card, Stack } from "../../kit/page/layout";
import { firstLine, LineFields } from "./LineFields";
import type { useWaitingLines } from "./use-waiting-lines";

interface Props {
  lines: ReturnType<typeof useWaitingLines>;
  disabled?: boolean;
  /** What becomes of them, and the button for it. */
  children?: ReactNode;
}

/** What the person has told and no document has: each answer as the line that it would be. */
export function WaitingLines({ lines: { rows, change, alsoAt, putAllAt }, disabled = false, children }: Props) {
  return (
    <Card title="Waiting for your words">
      <p>These lines are not in your resume yet. Change one or leave it out; the rest goes in as it stands.</p>
      <Stack as="ul" gap={4}>
        {rows.map(({ waiting, waiting: { key, answer, draft, places }, line }) => (
          <li key={key}>
            <Stack gap={2}>
              {/* Mostly the line is what they said, and need not be read twice. */}
              {!(line && lettersOf(answer).includes(lettersOf(draft))) && <p translate="no">{answer}</p>}
              {line && <LineFields {...{ line, places }} onChange={(next) => change(key, next)} />}
              {line && alsoAt(line.place) > 0 && (
                <Button small disabled={disabled} onClick={() => putAllAt(line.place)}>
                  The other lines belong there too
                </Button>
              )}
              <Button
                small
                variant="link"
                disabled={disabled}
                onClick={() => change(key, line ? null : firstLine(waiting))}
              >
                {line ? "Leave it out" : "Use it after all"}
              </Button>
            </Stack>
          </li>
        ))}
      </Stack>
      {children}
    </Card>
  );
}
