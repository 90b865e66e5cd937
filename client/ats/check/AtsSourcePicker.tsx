/*
 * Offers the resumes the account already holds as cards and reports the chosen one. Only the key
 * of the choice is kept as state; the option itself is looked up again on each render.
 */
import { useState } from "react";
import type { AtsSources } from "../../../core/contract/ats";
import { Button } from "../../kit/buttons/Button";
import { type Choice, ChoiceCards } from "../../kit/fields/ChoiceCards";
import { Row, Stack } from "../../kit/page/layout";
import { type AtsSourceOption, sourceOptions } from "./grades";

interface PickerProps {
  sources: AtsSources;
  busy: boolean;
  onCheck: (option: AtsSourceOption) => void;
  onUpload: () => void;
}

function choiceOf({ key, title, name, what }: AtsSourceOption): Choice<string> {
  // An option with an empty name shows only what is checked, without a leading dash.
  const text = (
    <>
      {name && <span translate="no">{`${name} — `}</span>}
      <span>{what}</span>
    </>
  );
  return { value: key, icon: "file", title, text };
}

/** The résumés that can be checked without uploading them again. */
export function AtsSourcePicker({ sources, busy, onCheck, onUpload }: PickerProps) {
  // Empty until someone picks a card, which lets the first option stand as the default.
  const [key, setKey] = useState("");
  const options = sourceOptions(sources);
  // If the picked option disappears from the sources, the choice falls back to the first one. With
  // no options there is nothing to choose, and the picker renders nothing.
  const chosen = options.find((option) => option.key === key) ?? options[0];
  if (!chosen) return null;
  return (
    <Stack>
      <ChoiceCards
        hideLabel
        label="Resume to check"
        options={options.map(choiceOf)}
        value={chosen.key}
        onChoose={setKey}
        disabled={busy}
      />
      <Row gap={4}>
        <Button variant="coral" disabled={busy} onClick={() => onCheck(chosen)}>
          Check this resume
        </Button>
        <Button variant="link" disabled={busy} onClick={onUpload}>
          Upload a different PDF
        </Button>
      </Row>
    </Stack>
  );
}
