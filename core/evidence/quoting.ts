import type { LanguageCode } from "../contract/language";
import { shortened } from "./words";

/** The person's words in a sentence of ours. */
export const quoted = (text: string, language: LanguageCode, longest?: number): string =>
  language === "de" ? `„${shortened(text, longest)}“` : `“${shortened(text, longest)}”`;

const AND: Record<LanguageCode, string> = { en: "and", de: "und", th: "และ" };

/** "Excel, SAP and SQL" */
export const listed = (items: readonly string[], language: LanguageCode): string =>
  items.length < 2 ? items.join("") : `${items.slice(0, -1).join(", ")} ${AND[language]} ${items.at(-1)}`;
