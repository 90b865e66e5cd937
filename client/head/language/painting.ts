import { unbroken } from "../../common/unbroken";
import { lookup, type PhraseTable } from "./lookup";
import { neverIn, attributes as PAINTED_ATTRIBUTES } from "./painted.json";

/**
 * What a person or a model wrote is never painted, nor is anything that is no readable text. Most such places carry
 * `translate="no"`; the classes are a safety net for documents and previews. The title has a step of its own.
 */
export const NEVER_PAINTED = [
  "head",
  ...neverIn.elements,
  ...neverIn.classes.map((name) => `.${name}`),
  '[translate="no"]',
  '[data-i18n="off"]',
  '[contenteditable]:not([contenteditable="false"])',
].join();

const LONGEST_TEXT = 2_000;
const READABLE = /[A-Za-z\u0e00-\u0e7f]/;

/** What stands in the page and the English it was translated from. */
interface Painted {
  source: string;
  shown: string;
}

interface Painter {
  /** Paints the whole page at once. */
  repaint(): void;
  /** Asks for the whole page before the next frame. */
  schedule(): void;
  /** Follows every change of the page from now on. */
  observe(): void;
  /** The English that a text node or an element's attribute was translated from. */
  sourceOf(node: Node, attribute?: string): string;
}

/**
 * Keeps every readable text of the page in the language of the current phrases. While these are missing the page
 * keeps what it shows; their arrival repaints it.
 */
export function createPainter(currentPhrases: () => PhraseTable | undefined): Painter {
  const memory = new WeakMap<Node, Record<string, Painted>>();

  function sourceAt(node: Node, place: string, current: string): string {
    const before = memory.get(node)?.[place];
    // Anything else than what was painted here is new English from the app.
    return before?.shown === current ? before.source : current;
  }

  function paint(node: Node, place: string, current: string, write: (text: string) => void): void {
    const phrases = currentPhrases();
    if (!current || !phrases) return;
    const source = sourceAt(node, place, current);
    const translation = lookup(phrases, source, place !== "text") ?? source;
    const shown = node instanceof Text ? unbroken(translation) : translation;
    if (shown !== current) write(shown);
    if (memory.get(node)?.[place] || shown !== source)
      memory.set(node, { ...memory.get(node), [place]: { source, shown } });
  }

  function paintText(node: Text): void {
    if (node.data.length > LONGEST_TEXT || !READABLE.test(node.data)) return;
    paint(node, "text", node.data, (text) => {
      node.data = text;
    });
  }

  function paintElement(element: Element): void {
    for (const name of PAINTED_ATTRIBUTES) {
      paint(element, name, element.getAttribute(name) ?? "", (text) => element.setAttribute(name, text));
    }
    if (element instanceof HTMLInputElement && /^(?:submit|button|reset)$/.test(element.type)) {
      paint(element, "value", element.value, (text) => {
        element.value = text;
      });
    }
  }

  function paintTitle(): void {
    const title = document.querySelector("title");
    if (!title) return;
    paint(title, "text", title.text, (text) => {
      title.text = text;
    });
  }

  function walk(root: Node): void {
    const element = root instanceof Element ? root : root.parentElement;
    if (element?.closest(NEVER_PAINTED)) return;
    const nodes = document.createTreeWalker(root, NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT, (node) =>
      node instanceof Element && node.matches(NEVER_PAINTED) ? NodeFilter.FILTER_REJECT : NodeFilter.FILTER_ACCEPT,
    );
    for (let node: Node | null = root; node; node = nodes.nextNode()) {
      if (node instanceof Element) paintElement(node);
      else if (node instanceof Text) paintText(node);
    }
  }

  function repaint(): void {
    if (document.body) walk(document.body);
    paintTitle();
  }

  let waiting = new Set<Node>();
  let queued = false;

  function paintWaiting(): void {
    const nodes = waiting;
    waiting = new Set();
    // What stands below a waiting node is painted with it.
    for (const node of nodes) if (!node.parentNode || !nodes.has(node.parentNode)) walk(node);
    paintTitle();
  }

  function queue(): void {
    if (queued) return;
    queued = true;
    requestAnimationFrame(() => {
      queued = false;
      paintWaiting();
    });
  }

  let observing = false;

  return {
    repaint,
    sourceOf: (node, attribute) =>
      attribute && node instanceof Element
        ? sourceAt(node, attribute, node.getAttribute(attribute) ?? "")
        : sourceAt(node, "text", node.nodeValue ?? ""),
    schedule() {
      // A page that was never shown in another language holds nothing to paint.
      if (!observing) return;
      waiting.add(document.body);
      queue();
    },
    observe() {
      if (observing) return;
      observing = true;
      const observer = new MutationObserver((records) => {
        for (const { type, target, addedNodes } of records) {
          for (const node of type === "childList" ? addedNodes : [target]) waiting.add(node);
        }
        if (!waiting.size) return;
        // What is new does not wait for a frame: it would be laid out twice, and shown in English if a frame added it.
        // Nor does a page that is still arriving, which the browser may paint at any moment.
        if (document.readyState === "loading" || records.some(({ addedNodes }) => addedNodes.length)) {
          paintWaiting();
          // What was just painted needs no second look.
          observer.takeRecords();
        } else queue();
      });
      observer.observe(document.documentElement, {
        subtree: true,
        childList: true,
        characterData: true,
        attributeFilter: PAINTED_ATTRIBUTES,
      });
    },
  };
}
