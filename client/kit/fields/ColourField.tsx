/*
 * Shows the browser's colour input inside the shared frame and hands each picked colour to the
 * caller as text; the value itself stays with the caller.
 */
import "./colour-field.css";
import { FieldFrame, type FieldFrameProps } from "./FieldFrame";

interface ColourFieldProps extends FieldFrameProps {
  /** As "#rrggbb". */
  value: string;
  onChange: (colour: string) => void;
}

/** A colour, from the device's own picker. */
export function ColourField({ value, onChange, ...frame }: ColourFieldProps) {
  return (
    <FieldFrame {...frame}>
      {(control) => <input {...control} type="color" value={value} onChange={({ target }) => onChange(target.value)} />}
    </FieldFrame>
  );
}
