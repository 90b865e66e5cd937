import type { ComponentProps } from "react";
import { LONGEST_ANSWER } from "../../../core/contract/workspace";
import { TextArea } from "../../kit/fields/TextArea";
import type { CeAiField } from "./CeAiField";

/** The field for what nobody can draft: whether somebody has a certificate, or why they want a job. */
export function PlainField(props: ComponentProps<typeof CeAiField>) {
  const { question = "", ariaLabel, id, value, placeholder, rows = 2, onChange } = props;
  return (
    <TextArea
      {...{ id, value, placeholder, rows, onChange }}
      label={ariaLabel ?? question}
      hideLabel
      maxLength={LONGEST_ANSWER}
    />
  );
}
