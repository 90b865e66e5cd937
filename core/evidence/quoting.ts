import type { LanguageCode } from "../contract/language";
import { shortened } from "./words";

/** The person's words in a sentence of ours. */
export const quoted = (text: string, language: LanguageCode, longest?: number): string =>
  language === "de" ? `„${shortened(text, longest)}“` : `“${shortened(text, longest)}”`;

/** "Excel, SAP and SQL" */
export const listed = (items: readonly string[], language: LanguageCode): string =>
  new Intl.ListFormat(language === "en" ? "en-GB" : language).format(items);
