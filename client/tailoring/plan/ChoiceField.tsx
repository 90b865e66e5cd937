import { Field } from "../../kit/fields/Field";
import { Segmented } from "../../kit/fields/Segmented";
import { Stack } from "../../kit/page/layout";
import { choiceIn, yesWith } from "./choice";

interface Props {
  question: string;
  /** First a yes, last a no. */
  choices: readonly string[];
  /** What could stand behind the yes; "" where a word says it all. */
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
          onChange={(one) => (one === chosen ? onChange("") : one === yes ? say(chosen ? "" : more) : onChange(one))}
        />
      </div>
      {!isYes && more && (
        <p className="tl-note" translate="no">
          {more}
        </p>
      )}
      {isYes && example && (
        <Field
          label="More about it, if you like"
          hint="This will appear in your letter."
          value={more}
          onChange={say}
          placeholder={example}
        />
      )}
    </Stack>
  );
}
