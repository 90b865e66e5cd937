import type { ReactNode } from "react";
import "./parts.css";

interface Props {
  label: string;
  hint?: string | undefined;
  /** The id of the one field that answers it. */
  htmlFor?: string;
  children: ReactNode;
}

/** One question of a step. */
export function WzQ({ label, hint, htmlFor, children }: Props) {
  return (
    <div className="wz-q">
      <h3>{htmlFor ? <label htmlFor={htmlFor}>{label}</label> : label}</h3>
      {hint && <p className="wz-hint">{hint}</p>}
      {children}
    </div>
  );
}
