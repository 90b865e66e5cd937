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
 * @param {Document} document
 * @returns {Generator<[Node, string]>}
 */
function* readableTexts(document) {
  for (const element of document.querySelectorAll("*")) {
    if (element.closest(UNREAD)) continue;
    for (const name of painted.attributes) yield [element, element.getAttribute(name) ?? ""];
    for (const node of element.childNodes) if (node.nodeType === node.TEXT_NODE) yield [node, node.textContent ?? ""];
  }
}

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
      .filter(([, text]) => /[a-z]{2}/.test(text))
      .map(([node, text]) => ({
        path,
        line: page.nodeLocation(node)?.startLine ?? 1,
        text: text.replace(/\s+/g, " ").trim(),
        painted: true,
      }));
  });
}
