import type { LanguageCode } from "../../common/window";
import type { OwnFiles } from "./own-files";

/** A dictionary that neither comes nor fails holds nothing up for longer than this: English is better than nothing. */
const LONGEST_WAIT_MS = 15_000;

interface Dictionaries {
  /** Whether the whole dictionary of a language is here; single phrases may come earlier. */
  has(code: LanguageCode): boolean;
  /** Asks for a dictionary unless it is here or on its way. Resolves when it has come or cannot be had. */
  fetch(code: LanguageCode): Promise<void>;
  /** Asks, while the head is parsed, for what the page needs before its own scripts run. */
  fetchFirst(code: LanguageCode): void;
  arrived(code: LanguageCode): void;
}

/** The generated files of phrases. Each is a script that registers its own. */
export function createDictionaries(files: OwnFiles): Dictionaries {
  const complete = new Set<LanguageCode>(["en"]);
  const requests = new Map<LanguageCode, Promise<void>>();
  const isApp = files.bundle === "app";
  const addressOf = (code: LanguageCode) => files.address(`i18n/${code}${isApp ? "" : ".pages"}.js`);

  const request = (code: LanguageCode) =>
    new Promise<void>((resolve) => {
      const script = document.createElement("script");
      script.src = addressOf(code);
      script.onload = () => resolve();
      script.onerror = () => {
        requests.delete(code);
        resolve();
      };
      setTimeout(resolve, LONGEST_WAIT_MS);
      document.head.append(script);
    });

  return {
    has: (code) => complete.has(code),
    async fetch(code) {
      if (complete.has(code)) return;
      if (!requests.has(code)) requests.set(code, request(code));
      await requests.get(code);
    },
    fetchFirst(code) {
      if (complete.has(code)) return;
      // At the parser's place it runs before every script of the page. The app needs only the phrases of its start
      // page, and goes on being parsed; a static page waits for its small dictionary.
      const address = isApp ? files.address(`i18n/${code}.start.js`) : addressOf(code);
      document.write(`<script src="${address}"${isApp ? " defer" : ""}></script>`);
    },
    arrived(code) {
      complete.add(code);
    },
  };
}
