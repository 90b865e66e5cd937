/*
 * Lets somebody finish one résumé line: its wording, and the entry it goes under when several are
 * possible. The line itself lives with the caller, which starts it with firstLine, takes changes
 * through onChange and asks isWhole whether it can be used. Only whether the select is open is
 * kept here.
 */
import { useState } from "react";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { isNoneOfThese } from "../../../core/evidence/answer-lines";
import { Button } from "../../kit/buttons/Button";
import { Select } from "../../kit/fields/Select";
import { TextArea } from "../../kit/fields/TextArea";

export type Drafted = Pick<WaitingAnswer, "draft" | "places" | "likely">;

/** A line for the résumé, and the entry that it goes under. */
export interface OwnLine {
  text: string;
  /**
   * Empty while several places are possible and none is likely or chosen.
   */
  place: string;
}

/** With a single place it is known, and nobody is asked. Where only one fits, it is chosen until they say otherwise. */
export const firstLine = ({ draft, places = [], likely = "" }: Drafted): OwnLine => ({
  text: draft,
  place: places.length === 1 ? (places[0] ?? "") : likely,
});

/**
 * Text of blanks alone is not enough. A place is demanded from two places upward: with "Adler" and
 * "Rigg" an empty place fails, with "Adler" alone it passes.
 */
export const isWhole = ({ text, place }: OwnLine, places: readonly string[] = []) =>
  text.trim() !== "" && (places.length < 2 || place !== "");

interface Props {
  line: OwnLine;
  places?: readonly string[] | undefined;
  onChange: (line: OwnLine) => void;
}

export function LineFields({ line, places = [], onChange }: Props) {
  // Decided at the first render only, so the select stays open after a choice and the choice can
  // still be changed.
  const [isAsked, setAsked] = useState(places.length > 1 && !line.place);
  return (
    <>
      <TextArea
        label="Say it as one line for your resume"
        rows={1}
        value={line.text}
        onChange={(text) => onChange({ ...line, text })}
      />
      {!isAsked && line.place && (
        <p className="ce-ai-note">
          <span>{`Goes under ${line.place}`}</span>
          {places.length > 1 && (
            <Button variant="link" onClick={() => setAsked(true)}>
              Put it elsewhere
            </Button>
          )}
        </p>
      )}
      {isAsked && (
        <Select
          label="Where does it belong?"
          value={line.place}
          onChange={(place) => onChange({ ...line, place })}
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
    </>
  );
}
