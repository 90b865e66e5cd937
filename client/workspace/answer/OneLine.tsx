import { useState } from "react";
import { Button } from "../../kit/buttons/Button";
import { TextArea } from "../../kit/fields/TextArea";
import { Row, Stack } from "../../kit/page/layout";

interface Props {
  /** How the line could read. */
  draft: string;
  onLine: (line: string) => void;
  busy?: boolean;
}

/** For an answer that still reads as people talk: its line, to be finished and settled with one press. */
export function OneLine({ draft, onLine, busy = false }: Props) {
  const [typed, setTyped] = useState({ draft, text: draft });
  const text = typed.draft === draft ? typed.text : draft;
  return (
    <Stack gap={2} className="ce-one-line">
      <TextArea
        label="Say it as one line for your resume"
        rows={1}
        value={text}
        onChange={(changed) => setTyped({ draft, text: changed })}
      />
      <Row>
        <Button small busy={busy} disabled={!text.trim()} onClick={() => onLine(text)}>
          Use this line
        </Button>
      </Row>
    </Stack>
  );
}
