import type { Blocked } from "../../contract/deliverable";
import type { Facts } from "../../evidence/facts";
import { unsupported } from "../guard/guard";

/** Whether a text says no more than the facts. */
export type Guard = (where: string, text: string) => boolean;

/** `blocked` collects what did not pass. */
export function guardOf(facts: Facts, alsoTrue: readonly string[]): { passes: Guard; blocked: Blocked[] } {
  const blocked: Blocked[] = [];
  const passes: Guard = (where, text) => {
    const found = unsupported(text, facts, { alsoTrue });
    if (found.length) blocked.push({ where, text, reason: found.map(({ written }) => written).join(", ") });
    return !found.length;
  };
  return { passes, blocked };
}
