// Finds the English texts of HTML pages, as the translation runtime reads them.
import { JSDOM } from "jsdom";
import { painted } from "./painted-texts.mjs";

/** @import { Source } from "../import-graph.mjs" */
/** @import { Text } from "./painted-texts.mjs" */

const UNREAD = [
  ...painted.neverIn.elements,
  ...painted.neverIn.classes.map((name) => `.${name}`),
  '[translate="no"]',
  '[data-i18n="off"]',
  "meta",
].join();

/**
 * The texts of a page that people read, each with a way to write another in its place.
 * @param {Document} document
 * @returns {Generator<{ node: Node, text: string, write: (text: string) => void }>}
 */
export function* readableTexts(document) {
  const about = document.querySelector('meta[name="description"]');
  if (about) yield attribute(about, "content");
  for (const element of document.querySelectorAll("*")) {
    if (element.closest(UNREAD)) continue;
    for (const name of painted.attributes) if (element.hasAttribute(name)) yield attribute(element, name);
    for (const node of element.childNodes) {
      if (node.nodeType !== node.TEXT_NODE) continue;
      const write = (/** @type {string} */ text) => {
        node.textContent = text;
      };
      yield { node, text: node.textContent ?? "", write };
    }
  }
}

/**
 * @param {Element} element
 * @param {string} name
 */
const attribute = (element, name) => ({
  node: element,
  text: element.getAttribute(name) ?? "",
  write: (/** @type {string} */ text) => element.setAttribute(name, text),
});

/**
 * All texts of pages and parts of pages that are written in English, with their lines.
 * @param {Source[]} files
 * @returns {Text[]}
 */
export function textsOfPages(files) {
  return files.flatMap(({ path, source }) => {
    const page = new JSDOM(source, { includeNodeLocations: true });
    const { document } = page.window;
    if (!/^(?:en)?$/.test(document.documentElement.lang)) return [];
    return [...readableTexts(document)]
      .filter(({ text }) => /[a-z]{2}/.test(text))
      .map(({ node, text }) => ({
        path,
        line: page.nodeLocation(node)?.startLine ?? 1,
        text: text.replace(/\s+/g, " ").trim(),
        painted: true,
      }));
  });
}
