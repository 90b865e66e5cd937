import { joined } from "../../core/text/joined";

export { oneOrMany, s } from "../../core/text/plural";

/** The sentence of a failure that a person can read, or the given one. */
export function messageOf(failure: unknown, otherwise: string): string {
  return failure instanceof Error && failure.message ? failure.message : otherwise;
}

/** Facts in a row: "Berlin · remote". What is empty leaves no gap. */
export const dotted = (...parts: (string | false | null | undefined)[]) => joined(parts, " · ");

/** Up to two capital letters that stand for a person; "?" when there is nothing to take them from. */
export function initialsOf(name: string): string {
  const parts = name.split(/[\s@._-]+/).flatMap((part) => part.match(/\p{L}/u) ?? []);
  const letters = parts.slice(0, 2);
  return letters.join("").toUpperCase() || "?";
}

export const kilobytes = (bytes: number) => Math.max(1, Math.round(bytes / 1_024));
