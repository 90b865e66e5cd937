import type { ReactNode } from "react";
import "./with-index.css";

interface WithIndexProps {
  /** Says what is listed: "Admin sections". */
  label: string;
  /** Links or buttons of the "ghost" variant; the chosen one is "primary" and carries `aria-current`. */
  index: ReactNode;
  /** One element. */
  children: ReactNode;
}

/** A screen of several parts with their list, which stays in view: a strip above them, or a column where there is room. */
export function WithIndex({ label, index, children }: WithIndexProps) {
  return (
    <div className="with-index">
      <nav aria-label={label}>{index}</nav>
      {children}
    </div>
  );
}
