/*
 * Shows a drafted line for editing and hands its text and place to the host when the button is
 * pressed. Edits are held here together with the draft they were made on.
 */
import { useState } from "react";
import { Button } from "../../kit/buttons/Button";
import { Row, Stack } from "../../kit/page/layout";
import { type Drafted, firstLine, isWhole, LineFields } from "./LineFields";

interface Props extends Drafted {
  onLine: (line: string, place: string) => void;
  onLeaveOut?: () => void;
  busy?: boolean;
}

/** For an answer that still reads as people talk: its line, to be finished and settled with one press. */
export function OneLine({ draft, places, likely, onLine, onLeaveOut, busy = false }: Props) {
  const first = firstLine({ draft, places, likely });
  // The draft is stored beside the line to tell whose edits these are.
  const [typed, setTyped] = useState({ draft, line: first });
  // When another draft comes in, the two differ and the line starts afresh, with no effect needed
  // to reset the state.
  const line = typed.draft === draft ? typed.line : first;
  return (
    <Stack gap={2} className="ce-one-line">
      <LineFields line={line} places={places} onChange={(changed) => setTyped({ draft, line: changed })} />
      <Row>
        <Button small busy={busy} disabled={!isWhole(line, places)} onClick={() => onLine(line.text, line.place)}>
          Use this line
        </Button>
        {onLeaveOut && (
          <Button small variant="link" disabled={busy} onClick={onLeaveOut}>
            Leave it out
          </Button>
        )}
      </Row>
    </Stack>
  );
}
