/*
 * The list of marked passages lives in a closure, and the highlighting on the page is redrawn from
 * it at each change. Toggling, clearing and restoring go through one setter, so list and numbers
 * agree. Toggling and clearing post nothing; the caller asks for a report.
 */
import type { MarkedPassage, PageReport } from "../page-data";
import { elementAt, pathOf, rectOf, textOf, withOtherParts } from "./places";

const MOST_PASSAGES = 6;

interface Passage extends MarkedPassage {
  element: Element;
}

/** The passages that the person marked to work on together, in the order they were marked. */
export function markedPassages(post: (report: PageReport) => void) {
  let passages: Passage[] = [];

  function set(next: Passage[]) {
    passages = next;
    for (const element of document.querySelectorAll(".rt-pick")) {
      element.classList.remove("rt-pick");
      element.removeAttribute("data-rt-n");
    }
    for (const [index, { element }] of passages.entries()) {
      for (const part of withOtherParts(element)) {
        part.classList.add("rt-pick");
        part.setAttribute("data-rt-n", String(index + 1));
      }
    }
  }

  function passageOf(element: Element | undefined): Passage[] {
    const path = element && pathOf(element);
    return element && path ? [{ path, text: textOf(element), element }] : [];
  }

  // The elements are left out: a DOM node cannot be posted to another window.
  const items = () => passages.map(({ path, text }) => ({ path, text }));

  return {
    count: () => passages.length,

    /** Marks or unmarks; false for what has no text of its own. */
    toggle(element: Element | undefined): boolean {
      const [passage] = passageOf(element);
      if (!passage) return false;
      const others = passages.filter(({ path }) => path !== passage.path);
      const isNew = others.length === passages.length;
      // With six marked, a seventh leaves the list as it is, and the answer is still true.
      // Unmarking the second of three makes the third number 2.
      set(isNew && others.length < MOST_PASSAGES ? [...others, passage] : others);
      return true;
    },

    clear(): boolean {
      const any = passages.length > 0;
      if (any) set([]);
      return any;
    },

    restore(paths: readonly string[]) {
      // Paths are looked up anew, and one that leads to no element is dropped.
      set(paths.flatMap((path) => passageOf(elementAt(path))));
      if (passages.length) post({ type: "assist-picked", items: items() });
    },

    report() {
      const last = passages.at(-1);
      const rect = last ? rectOf(last.element) : null;
      // The point lies at the last passage's lower edge: y 120 and h 30 give 150.
      post({ type: "assist-multi", items: items(), rect, px: rect?.x ?? 0, py: rect ? rect.y + rect.h : 0 });
    },
  };
}
