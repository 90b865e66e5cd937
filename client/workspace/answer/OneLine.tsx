import { useState } from "react";
import { isNoneOfThese } from "../../../core/evidence/answer-lines";
import { Button } from "../../kit/buttons/Button";
import { Select } from "../../kit/fields/Select";
import { TextArea } from "../../kit/fields/TextArea";
import { Row, Stack } from "../../kit/page/layout";

interface Props {
  /** How the line could read. */
  draft: string;
  /** The entries of the résumé that it may belong to. A single one is known, and not asked for. */
  places?: readonly string[] | undefined;
  onLine: (line: string, place: string) => void;
  onLeaveOut?: () => void;
  busy?: boolean;
}

/** For an answer that still reads as people talk: its line, to be finished and settled with one press. */
export function OneLine({ draft, places = [], onLine, onLeaveOut, busy = false }: Props) {
  const [typed, setTyped] = useState({ draft, text: draft });
  const [chosen, setPlace] = useState("");
  const isAsked = places.length > 1;
  const place = isAsked ? chosen : (places[0] ?? "");
  const text = typed.draft === draft ? typed.text : draft;
  return (
    <Stack gap={2} className="ce-one-line">
      <TextArea
        label="Say it as one line for your resume"
        rows={1}
        value={text}
        onChange={(changed) => setTyped({ draft, text: changed })}
      />
      {!isAsked && place && <p className="ce-ai-note">{`Goes under ${place}`}</p>}
      {isAsked && (
        <Select
          label="Where does it belong?"
          value={place}
          onChange={setPlace}
          options={[
            { value: "", label: "Choose a place" },
            ...places.map((name) =>
              isNoneOfThese(name)
                ? { value: name, label: "None of these" }
                : { value: name, label: name, isName: true },
            ),
          ]}
        />
      )}
      <Row>
        <Button small busy={busy} disabled={!text.trim() || (isAsked && !place)} onClick={() => onLine(text, place)}>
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
