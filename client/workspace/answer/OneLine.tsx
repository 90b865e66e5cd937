import { useState } from "react";
import { Button } from "../../kit/buttons/Button";
import { Select } from "../../kit/fields/Select";
import { TextArea } from "../../kit/fields/TextArea";
import { Row, Stack } from "../../kit/page/layout";

interface Props {
  /** How the line could read. */
  draft: string;
  /** The jobs that it may belong to, when that is to be asked. */
  places?: readonly string[] | undefined;
  onLine: (line: string, place: string) => void;
  busy?: boolean;
}

/** For an answer that still reads as people talk: its line, to be finished and settled with one press. */
export function OneLine({ draft, places = [], onLine, busy = false }: Props) {
  const [typed, setTyped] = useState({ draft, text: draft });
  const [place, setPlace] = useState("");
  const text = typed.draft === draft ? typed.text : draft;
  return (
    <Stack gap={2} className="ce-one-line">
      <TextArea
        label="Say it as one line for your resume"
        rows={1}
        value={text}
        onChange={(changed) => setTyped({ draft, text: changed })}
      />
      {places.length > 0 && (
        <Select
          label="Which job was it in?"
          value={place}
          onChange={setPlace}
          options={[
            { value: "", label: "Choose a job" },
            ...places.map((name) => ({ value: name, label: name, isName: true })),
          ]}
        />
      )}
      <Row>
        <Button
          small
          busy={busy}
          disabled={!text.trim() || (places.length > 0 && !place)}
          onClick={() => onLine(text, place)}
        >
          Use this line
        </Button>
      </Row>
    </Stack>
  );
}
