import type { ReactNode } from "react";
import "../common/style-variables";

interface Props {
  /** Where the figure stood. */
  before?: number | undefined;
  value: number;
  colour?: string;
  /** Its unit. */
  children: ReactNode;
}

/** A large number, with the one it came from. */
export function Figure({ before, value, colour, children }: Props) {
  return (
    <p className="tl-figure num" style={{ "--colour": colour }}>
      {before !== undefined && <span className="tl-before">{`${before} → `}</span>}
      <strong>{value}</strong> <span>{children}</span>
    </p>
  );
}
