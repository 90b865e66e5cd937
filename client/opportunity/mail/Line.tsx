import type { ReactNode } from "react";

/** A name and what stands behind it: an address, a subject, a digest. */
export const Line = ({ name, children }: { name: string; children: ReactNode }) => (
  <p className="oc-line">
    <span className="dim">{name}</span> <span translate="no">{children}</span>
  </p>
);
