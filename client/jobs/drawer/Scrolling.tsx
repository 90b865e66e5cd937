import type { ReactNode } from "react";
import { createPortal } from "react-dom";

/** Where the drawer's body takes what else its foot would hold; null where there is room for all of it at the foot. */
export interface Overflow {
  overflow: HTMLElement | null;
}

/** Of the foot, but on a phone it scrolls with the posting, which would have half the screen otherwise. */
export const Scrolling = ({ overflow, children }: Overflow & { children: ReactNode }) =>
  overflow ? createPortal(children, overflow) : children;
