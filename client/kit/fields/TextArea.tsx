import type { ComponentProps } from "react";
import "../../common/style-variables";
import { FieldFrame, type FieldFrameProps } from "./FieldFrame";

export interface TextAreaProps extends FieldFrameProps, Omit<ComponentProps<"textarea">, "onChange" | "className"> {
  value: string;
  onChange: (text: string) => void;
}

/** Several lines of text. It starts `rows` high and grows with what is written. */
export function TextArea({ id, label, hideLabel, right, hint, error, rows = 3, onChange, ...area }: TextAreaProps) {
  return (
    <FieldFrame {...{ id, label, hideLabel, right, hint, error }}>
      {(control) => (
        <textarea
          {...control}
          rows={rows}
          style={{ "--rows": rows }}
          onChange={({ target }) => onChange(target.value)}
          {...area}
        />
      )}
    </FieldFrame>
  );
}
