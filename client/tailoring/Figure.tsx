import type { ReactNode } from "react";
import "../common/style-variables";

interface Props {
  /** Where the figure stood. */
  before?: number | undefined;
  value: number | undefined;
  colour?: string;
  /** Its unit. */
  children: ReactNode;
}

/** A large number, with the one it came from. */
export function Figure({ before, value, colour, children }: Props) {
  return (
    <p className="tl-figure num" style={{ "--colour": colour }}>
      {before !== undefined && value !== undefined && <span className="tl-before">{`${before} → `}</span>}
      <strong>{value ?? before ?? "—"}</strong> <span>{children}</span>
    </p>
  );
}
