/*
 * Draws a controlled input with its label and hint: the value comes from the caller, and each
 * keystroke goes back through `onChange`. The only state of its own is whether a password is
 * readable.
 */
import { type ReactNode, useId, useState } from "react";
import { Icon } from "../../kit/icons";
import "../access.css";

export interface FieldProps {
  label: string;
  value: string;
  onChange: (value: string) => void;
  type?: "text" | "email" | "password";
  /**
   * This and the next two properties are passed on to the input element as they are.
   */
  name?: string;
  autoComplete?: string;
  autoFocus?: boolean;
  /** A line under the input. */
  hint?: string;
  /** Stands at the label's end. */
  right?: ReactNode;
}

/** A labelled input. A password can be looked at while it is typed. */
export function Field({ label, value, onChange, type = "text", hint, right, ...input }: FieldProps) {
  // Ties the label to the input, and with "-hint" added the hint too. It is unique per instance,
  // so several fields can stand on one page.
  const id = useId();
  // Only the eye button changes this, and only a password has one, so the other types keep the
  // type they were given.
  const [shown, setShown] = useState(false);
  const Eye = shown ? Icon.eyeOff : Icon.eye;
  return (
    <div className="field au-field">
      <div className="au-field-top">
        <label htmlFor={id}>{label}</label>
        {right}
      </div>
      <div className="au-input">
        <input
          id={id}
          className="input"
          type={shown ? "text" : type}
          value={value}
          onChange={(event) => onChange(event.target.value)}
          aria-describedby={hint && `${id}-hint`}
          {...input}
        />
        {type === "password" && (
          <button
            type="button"
            className="au-eye"
            aria-label={shown ? "Hide password" : "Show password"}
            onClick={() => setShown(!shown)}
          >
            <Eye />
          </button>
        )}
      </div>
      {hint && (
        <div className="field-hint" id={`${id}-hint`}>
          {hint}
        </div>
      )}
    </div>
  );
}
