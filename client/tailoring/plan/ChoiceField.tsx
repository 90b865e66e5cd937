import { lineWith, yesWith } from "../../../core/tailoring/line-of-yes";
import { Segmented } from "../../kit/fields/Segmented";
import { TextArea } from "../../kit/fields/TextArea";
import { Stack } from "../../kit/page/layout";
import { choiceIn } from "./choice";

interface Props {
  question: string;
  /** First a yes, last a no. */
  choices: readonly string[];
  /** The letter's line for a yes; "" where a word says it all. */
  example: string;
  value: string;
  onChange: (text: string) => void;
}

/** Whether somebody has what is asked for: of free text nobody could say for certain. */
export function ChoiceField({ question, choices, example, value, onChange }: Props) {
  const [yes = ""] = choices;
  const { chosen, more } = choiceIn(value, choices);
  const isYes = chosen === yes;
  const say = (text: string) => onChange(yesWith(yes, text));
  return (
    <Stack gap={2}>
      {/* The question and its answers come in the reader's language. */}
      <div translate="no">
        <Segmented
          label={question}
          options={choices.map((one) => ({ value: one, label: one }))}
          value={chosen}
          onChange={(one) =>
            one === chosen
              ? onChange("")
              : one === yes
                ? say(chosen ? example : lineWith(example, more))
                : onChange(one)
          }
        />
      </div>
      {!isYes && more && (
        <p className="tl-note" translate="no">
          {more}
        </p>
      )}
      {isYes && example && (
        <TextArea
          rows={1}
          label="In your letter"
          hint="Change the line as you like. It stands there word for word."
          placeholder={example}
          value={more}
          onChange={say}
        />
      )}
    </Stack>
  );
}
