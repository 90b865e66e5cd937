import type { ComponentProps } from "react";
import { sayNow, useLang } from "../../common/lang";
import "../../common/style-variables";
import { FieldFrame, type FieldFrameProps } from "./FieldFrame";

interface TextAreaProps extends FieldFrameProps, Omit<ComponentProps<"textarea">, "onChange" | "className"> {
  value: string;
  onChange: (text: string) => void;
}

/** Several lines of text. It starts `rows` high and grows with what is written. */
export function TextArea({ id, label, hideLabel, right, hint, error, rows = 3, onChange, ...area }: TextAreaProps) {
  // The translation of the page keeps out of text areas, their placeholders included.
  useLang();
  const placeholder = area.placeholder && sayNow(area.placeholder, {});
  return (
    <FieldFrame {...{ id, label, hideLabel, right, hint, error }}>
      {(control) => (
        <>
          <textarea
            {...control}
            rows={rows}
            style={{ "--rows": rows }}
            onChange={({ target }) => onChange(target.value)}
            {...area}
            placeholder={placeholder}
          />
          <div className="input field-lines" data-text={area.value || placeholder} aria-hidden="true" />
        </>
      )}
    </FieldFrame>
  );
}
