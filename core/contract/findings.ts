export type Severity = "critical" | "high" | "medium" | "low";

/** Two sources that tell the same thing differently. */
export interface Contradiction {
  severity: Severity;
  between: string;
  detail: string;
}
