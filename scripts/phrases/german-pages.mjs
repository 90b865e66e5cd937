import { JSDOM } from "jsdom";
import { phrasesOf, readProduct, SEPARATOR } from "../dictionaries.mjs";
import { readableTexts } from "./page-texts.mjs";

/** @type {import("../dictionaries.mjs").Phrases | undefined} */
let known;

/** @param {string} english */
function germanOf(english) {
  known ??= phrasesOf("pages", readProduct());
  const phrases = known;
  const text = english.replace(/\s+/g, " ").trim();
  const whole = phrases[text]?.[0];
  if (whole) return whole;
  // "Resume templates | Zelmora": each part has its phrase.
  const parts = text.split(SEPARATOR).map((part) => phrases[part]?.[0]);
  if (parts.length > 1 && parts.every(Boolean)) return parts.join(SEPARATOR.exec(text)?.[0] ?? " ");
  throw new Error(`A page has no German phrase for: ${text}`);
}

/**
 * The German version of a static page.
 * @param {string} html as it was built
 * @param {string} name
 * @param {string[]} names the pages that have such a version
 */
export function inGerman(html, name, names) {
  const page = new JSDOM(html);
  const { document } = page.window;
  for (const { text, write } of readableTexts(document)) {
    if (/[a-z]{2}/.test(text)) write(text.replace(text.trim(), () => germanOf(text)));
  }
  document.documentElement.lang = "de";
  for (const link of document.querySelectorAll("a[href^='/zelmora/']")) {
    const address = new URL(link.getAttribute("href") ?? "", "http://localhost");
    const [, , target = ""] = address.pathname.split("/");
    if (link.getAttribute("hreflang") === "de") {
      link.replaceWith(
        JSDOM.fragment(`<a href="/zelmora/${name}/?lang=en" lang="en" hreflang="en" translate="no">English</a>`),
      );
      continue;
    }
    if (names.includes(target)) address.pathname = `/zelmora/${target}/de/`;
    else address.searchParams.set("lang", "de");
    link.setAttribute("href", address.pathname + address.search);
  }
  return page.serialize();
}
