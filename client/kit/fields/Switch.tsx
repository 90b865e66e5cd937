/*
 * Draws a checkbox announced as a switch, with its label around it and its hint or error below.
 * The state stays with the caller; a press reports the wanted one through `onChange`.
 */
import { useFieldTexts } from "./FieldFrame";
import "./switch.css";
import type { TickProps } from "./Tick";

type SwitchProps = TickProps;

/** A setting that takes effect at once. */
export function Switch({ label, hint, error, onChange, ...input }: SwitchProps) {
  const { control, message } = useFieldTexts({ hint, error });
  return (
    <div className="switch">
      <label>
        <span className="field-label">{label}</span>
        <input
          type="checkbox"
          role="switch"
          aria-checked={input.checked}
          onChange={({ target }) => onChange(target.checked)}
          {...control}
          {...input}
        />
      </label>
      {message}
    </div>
  );
}
