import type { Page } from "playwright-core";
import { isGermanPage } from "../../client/head/language/languages";
import { lookup, type PhraseTable } from "../../client/head/language/lookup";
import { attributes } from "../../client/head/language/painted.json";
import { NEVER_PAINTED } from "../../client/head/language/painting";
import { phrasesOf, readProduct } from "../../scripts/dictionaries.mjs";
import { needsPhrase } from "../../scripts/phrases/painted-texts.mjs";

type Bundle = "app" | "pages";

const tables = new Map<string, PhraseTable>();

function tableOf(bundle: Bundle, language: "de" | "th"): PhraseTable {
  const known = tables.get(bundle + language);
  if (known) return known;
  const phrases: Record<string, [german: string, thai: string]> = phrasesOf(bundle, readProduct());
  const table: PhraseTable = { phrases: new Map() };
  for (const [english, [german, thai]] of Object.entries(phrases)) {
    table.phrases.set(english, language === "de" ? german : thai);
  }
  tables.set(bundle + language, table);
  return table;
}

const MONTHS = new RegExp(
  ["en-GB", "de-DE"]
    .flatMap((locale) => (["long", "short"] as const).map((month) => new Intl.DateTimeFormat(locale, { month })))
    .flatMap((format) => Array.from({ length: 12 }, (_, month) => format.format(new Date(2000, month))))
    .join("|"),
  "g",
);

/** Dates are written by the browser's own formats. */
const withoutMonths = (text: string) => (/\d/.test(text) ? text.replace(MONTHS, "") : text);

/** What the page paints, as it stood there in English before the runtime translated it. */
function englishTexts(page: Page, within: string) {
  return page.evaluate(
    ([neverPainted, labels, part]) => {
      const runtime = window.ZMI18N;
      if (!runtime) throw new Error("The page has no translation runtime.");
      const { lang } = runtime;
      runtime.set("en");
      const texts = [{ text: document.title, isLabel: false }];
      for (const element of document.querySelectorAll(`${part} *`)) {
        if (element.closest(neverPainted)) continue;
        for (const name of labels) texts.push({ text: element.getAttribute(name) ?? "", isLabel: true });
        for (const node of element.childNodes) {
          if (node instanceof Text) texts.push({ text: node.data, isLabel: false });
        }
      }
      runtime.set(lang);
      const bundle: Bundle = document.querySelector('script[data-bundle="pages"]') ? "pages" : "app";
      return { lang, bundle, texts };
    },
    [NEVER_PAINTED, attributes, within] as const,
  );
}

/**
 * The painted texts of the page that stay English in its language; on an English page those that would in German or
 * Thai. What people and models wrote is left out by the markers that keep the runtime away from it.
 */
export async function untranslatedTexts(page: Page, within = "body"): Promise<string[]> {
  if (isGermanPage(new URL(page.url()).pathname)) return [];
  const { lang, bundle, texts } = await englishTexts(page, within);
  const languages = lang === "en" ? (["de", "th"] as const) : [lang];
  const missing = texts
    .filter(({ text }) => needsPhrase(withoutMonths(text)))
    .filter(({ text, isLabel }) =>
      languages.some((code) => lookup(tableOf(bundle, code), text, isLabel) === undefined),
    );
  return [...new Set(missing.map(({ text }) => text.trim()))];
}

/** Runs in the page: tells what stands in each frame. Sizes are observed after all other work, right before the paint. */
function reportEveryFrame(neverPainted: string) {
  const told = new Set<string>();
  const probe = document.createElement("div");
  new ResizeObserver(() => {
    const nodes = document.createTreeWalker(document.body ?? probe, NodeFilter.SHOW_TEXT);
    while (nodes.nextNode()) {
      const { textContent: text, parentElement } = nodes.currentNode;
      if (!text || told.has(text) || parentElement?.closest(neverPainted)) continue;
      told.add(text);
      console.debug(`painted:${text}`);
    }
  }).observe(probe);
  let width = 0;
  requestAnimationFrame(function nextFrame() {
    document.documentElement?.append(probe);
    probe.style.cssText = `position:fixed;width:${1 + (width++ % 2)}px`;
    requestAnimationFrame(nextFrame);
  });
}

/** From the page's next address on: gives every text that stood in English, be it for one frame, and has a phrase. */
export async function watchForEnglish(page: Page): Promise<() => Promise<string[]>> {
  const painted = new Set<string>();
  page.on("console", (message) => {
    if (message.text().startsWith("painted:")) painted.add(message.text().slice("painted:".length));
  });
  await page.addInitScript(reportEveryFrame, NEVER_PAINTED);
  const differs = (text: string, code: "de" | "th") => (lookup(tableOf("app", code), text) ?? text) !== text;
  return async () => {
    await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));
    return [...painted].filter((text) => differs(text, "de") && differs(text, "th"));
  };
}
