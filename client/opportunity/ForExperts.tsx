import type { ReactNode } from "react";
import { Disclosure } from "../kit/disclosure/Disclosure";

/** Digests and the like: they prove something to an expert, and are in everybody else's way. */
export const ForExperts = ({ children }: { children: ReactNode }) => (
  <Disclosure look="inline" title="Technical details">
    {children}
  </Disclosure>
);
