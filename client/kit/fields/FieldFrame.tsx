import { type ReactNode, useId } from "react";
import { Alert } from "../notice/marks";
import "./field.css";

/** What every control says around itself. */
export interface FieldTexts {
  label: ReactNode;
  /** A line of help below. */
  hint?: ReactNode;
  /** What is wrong, as a sentence. It marks the control, takes the hint's place and is read out when it appears. */
  error?: string;
}

/** Ties a control to its texts: `control` is spread on it, `message` stands below it. */
export function useFieldTexts({ hint, error }: Omit<FieldTexts, "label">) {
  const id = useId();
  const control = { "aria-describedby": error || hint ? id : undefined, "aria-invalid": error ? true : undefined };
  const message = error ? (
    // A new element, or a screen reader would miss that the hint has become an alert.
    <p key="error" id={id} className="field-error" role="alert">
      <Alert />
      <span>{error}</span>
    </p>
  ) : (
    hint && (
      <p id={id} className="field-hint">
        {hint}
      </p>
    )
  );
  return { control, message };
}

export interface FieldFrameProps extends FieldTexts {
  id?: string;
  /** The label is read out only, where the place says what the field is. */
  hideLabel?: boolean;
  /** Stands at the label's end. */
  right?: ReactNode;
}

type Control = ReturnType<typeof useFieldTexts>["control"] & { id: string; className: string };

/** Label above, help or error below. A new kind of field draws its control with what it is handed. */
export function FieldFrame(props: FieldFrameProps & { children: (control: Control) => ReactNode }) {
  const ownId = useId();
  const { id = ownId, label, hideLabel, right, children } = props;
  const { control, message } = useFieldTexts(props);
  return (
    <div className="field">
      <label className={hideLabel ? "sr-only" : "field-label"} htmlFor={id}>
        {label}
      </label>
      <div className="field-control">{children({ ...control, id, className: "input" })}</div>
      {/* After the control, so that Tab goes from field to field first. */}
      {right && <div className="field-right">{right}</div>}
      {message}
    </div>
  );
}
