import { anyOf } from "../../wording/rule";

/** Whole words of English and German, "_" for a blank and "*" for the rest of a word; then Thai, which has no blanks. */
export function notion(table: string, thai: string): RegExp {
  const words = anyOf(table).replaceAll("_", " ").replaceAll("*", "\\p{L}{0,24}");
  return new RegExp(`(?<!\\p{L})${words}(?!\\p{L})|${thai}`, "giu");
}
