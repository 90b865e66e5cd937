/*
 * Draws a checkbox inside its label, with the hint or error from `useFieldTexts` below it.
 * `checked` comes from the caller, so a press reports the new state and the box follows when that
 * state is passed back.
 */
import type { ComponentProps } from "react";
import { type FieldTexts, useFieldTexts } from "./FieldFrame";
import "./tick.css";

export interface TickProps extends FieldTexts, Omit<ComponentProps<"input">, "onChange" | "className" | "type"> {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** A tick box: a yes that counts when its form is sent. */
export function Tick({ label, hint, error, onChange, ...input }: TickProps) {
  const { control, message } = useFieldTexts({ hint, error });
  return (
    <div className="tick">
      <label>
        <input
          type="checkbox"
          className="tick-box"
          onChange={({ target }) => onChange(target.checked)}
          {...control}
          {...input}
        />
        <span>{label}</span>
      </label>
      {message}
    </div>
  );
}
