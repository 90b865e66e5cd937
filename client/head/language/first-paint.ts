import { isRecord } from "../../common/storage";
import type { LanguageCode } from "../../common/window";

const isPhrases = (value: unknown): value is Record<string, string> =>
  isRecord(value) && Object.values(value).every((translation) => typeof translation === "string");

/**
 * The app page shows readable content before the app and its dictionary arrive. The phrases for it stand in the page,
 * right before that content; they are registered as soon as the parser has read them.
 */
export function whenFirstPhrasesArrive(
  code: LanguageCode,
  register: (code: LanguageCode, phrases: Record<string, string>) => void,
): void {
  const observer = new MutationObserver(() => {
    const element = document.getElementById("seo-first-paint");
    // Something after it means that it has arrived whole.
    if (!element?.nextSibling) return;
    observer.disconnect();
    const tables: unknown = JSON.parse(element.textContent ?? "");
    const phrases = isRecord(tables) ? tables[code] : undefined;
    if (isPhrases(phrases)) register(code, phrases);
  });
  observer.observe(document.documentElement, { childList: true, subtree: true });
  document.addEventListener("DOMContentLoaded", () => observer.disconnect());
}
