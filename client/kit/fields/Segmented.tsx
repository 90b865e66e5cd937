import type { ReactNode } from "react";
import "./segmented.css";

interface SegmentedProps<Value> {
  /** Read out only. */
  label: string;
  /** `name` is read out in place of a label that says too little by itself. */
  options: readonly { value: Value; label: ReactNode; name?: string; disabled?: boolean }[];
  /** Null while it is not known. */
  value: Value | null;
  disabled?: boolean;
  onChange: (value: Value) => void;
}

/** Two to five short ways to see the same thing: an order, a source, a threshold. */
export function Segmented<Value extends string | number>({
  label,
  options,
  value,
  disabled,
  onChange,
}: SegmentedProps<Value>) {
  return (
    <fieldset className="seg" aria-label={label} disabled={disabled}>
      {options.map((option) => (
        <button
          key={option.value}
          type="button"
          aria-label={option.name}
          aria-pressed={option.value === value}
          disabled={option.disabled}
          onClick={() => onChange(option.value)}
        >
          {option.label}
        </button>
      ))}
    </fieldset>
  );
}
