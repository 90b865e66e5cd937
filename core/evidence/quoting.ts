/*
 * Sets a person's words or a list of items into running text, with the quotation marks, separators
 * and "and" of the given language.
 */
import type { LanguageCode } from "../text/language";
import { isThai, thaiJoin } from "../text/thai";
import { shortened } from "../text/words";

/** The person's words in a sentence of ours. */
export const quoted = (text: string, language: LanguageCode, longest?: number): string =>
  language === "de" ? `„${shortened(text, longest)}“` : `“${shortened(text, longest)}”`;

/** "Excel, SAP and SQL" */
export function listed(items: readonly string[], language: LanguageCode): string {
  // The copy leaves the caller's array in its order; an empty list gives "".
  const [last = "", ...before] = items.toReversed();
  if (!before.length) return last;
  const first = before.reverse();
  if (language !== "th") return `${first.join(", ")} ${language === "de" ? "und" : "and"} ${last}`;
  // One Thai item before the last is enough for spaces instead of commas.
  return `${first.join(first.some(isThai) ? " " : ", ")} ${thaiJoin("และ", last)}`;
}
