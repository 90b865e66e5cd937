import { YES } from "../../../core/evidence/denial";
import { asOwnLine, IN_LETTER, typedIn } from "../../../core/evidence/own-line";
import { isThai } from "../../../core/text/thai";
import { Field } from "../../kit/fields/Field";
import { Segmented } from "../../kit/fields/Segmented";
import { Stack } from "../../kit/page/layout";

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
  const typed = typedIn(value);
  const [yes = ""] = choices;
  const opening = isThai(yes) ? `${yes} ` : `${yes}, `;
  const isYes = typed === yes || typed.startsWith(opening);
  const chosen = isYes ? yes : (choices.find((one) => one === typed) ?? null);
  // What was typed before there was a choice stands behind the yes.
  const more = typed.startsWith(opening) ? typed.slice(opening.length) : chosen ? "" : typed.replace(YES, "");
  const say = (text: string) => onChange(text ? asOwnLine(opening + text, IN_LETTER) : yes);
  return (
    <Stack gap={2}>
      <Segmented
        label={question}
        options={choices.map((one) => ({ value: one, label: <span translate="no">{one}</span> }))}
        value={chosen}
        onChange={(one) => (one === chosen ? onChange("") : one === yes ? say(more) : onChange(one))}
      />
      {isYes && example && (
        <Field
          label="More about it, if you like"
          hint="This will stand in your letter."
          value={more}
          onChange={say}
          placeholder={example}
        />
      )}
    </Stack>
  );
}
