import { LONGEST_ANSWER } from "../../../core/contract/workspace";
import { completed } from "../../../core/tailoring/letter/gap";
import { Field } from "../../kit/fields/Field";

interface Props {
  sentence: string;
  value: string;
  onChange: (text: string) => void;
}

/** A sentence of the letter whose gap the person fills, and below it how it will stand there. */
export function GapField({ sentence, value, onChange }: Props) {
  const printed = completed(sentence, value);
  const hint = printed ? (
    <>
      <span>In your letter:</span> <span translate="no">{printed}</span>
    </>
  ) : (
    "This will appear in your letter."
  );
  return (
    <Field
      label={<span translate="no">{sentence}</span>}
      autoCapitalize="none"
      maxLength={LONGEST_ANSWER}
      {...{ value, onChange, hint }}
    />
  );
}
