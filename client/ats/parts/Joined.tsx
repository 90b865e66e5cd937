import { Children, type ReactNode } from "react";

/** The pieces of one line that are there, each translated by itself. The separators are text: they are copied and read out. */
export function Joined({ by = ", ", children }: { by?: string; children: ReactNode }) {
  const pieces = Children.toArray(children).filter(Boolean);
  return pieces.flatMap((piece, at) => (at ? [by, piece] : [piece]));
}
