import { type ReactNode, useId } from "react";
import "./progress.css";

interface ProgressProps {
  /** Without one the bar runs: the work's length is not known. */
  value?: number;
  max?: number;
  /** Stands above the bar and names it. A bar without one only repeats the text around it, and is not read out. */
  label?: ReactNode;
  /** The value in words, at the label's end: "3 of 5". */
  figure?: string;
  /** For a bar that judges, such as a score. */
  color?: string;
}

/** How far something is: work that runs, or points out of the possible ones. */
export function Progress({ value, max = 100, label, figure, color }: ProgressProps) {
  const labelId = useId();
  const width = value === undefined ? undefined : `${(100 * Math.min(value, max)) / (max || 1)}%`;
  const fill = <span className={width ? undefined : "running"} style={{ width, background: color }} />;
  if (!label) {
    return (
      <span className="bar" aria-hidden="true">
        {fill}
      </span>
    );
  }
  return (
    <div className="progress">
      <span id={labelId}>{label}</span>
      <span className="num">{figure}</span>
      <span
        className="bar"
        role="progressbar"
        aria-labelledby={labelId}
        aria-valuenow={value}
        aria-valuemax={max}
        aria-valuetext={figure}
      >
        {fill}
      </span>
    </div>
  );
}
