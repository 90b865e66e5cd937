/*
 * Each root element in the body is paired by position with a document's content, filled with
 * copies of the page template, and then finished page by page. The filling is handed on as a
 * callback, since it may run several times before one result is kept. Ornaments and numbers follow
 * only then, on the pages that stay.
 */
import type { Laid, PageData } from "../page-data";
import { closedUp } from "./close-up";
import { fillPages } from "./fill-pages";
import type { Page } from "./page";

/** Pours the pieces of each document into pages and numbers them. */
export function layOut({ documents, maxPages, spacing, pn }: PageData): Laid {
  const roots = document.querySelectorAll<HTMLElement>("body > .rt");
  const blank = document.querySelector<HTMLTemplateElement>("#rt-page-tpl")?.content.firstElementChild;
  // Without a template nothing is laid out, and one page is reported.
  if (!(blank instanceof HTMLElement)) return { pages: 1 };
  const laid: Laid = { pages: 0 };
  for (const [at, root] of roots.entries()) {
    const content = documents[at];
    if (!content) break;
    const { pages, cut } = closedUp(root, spacing, (mostLeftEmpty) =>
      fillPages(root, blank, content, maxPages, mostLeftEmpty),
    );
    pages.forEach(giveWay);
    number(pages, pn !== "none");
    laid.pages += pages.length;
    // The first document that was cut decides; a later cut does not replace it.
    if (cut) laid.cut ??= cut;
  }
  return laid;
}

/** From the first of some elements to the last. */
function boxAround(elements: Iterable<Element>): DOMRect[] {
  const boxes = [...elements].map((element) => element.getBoundingClientRect());
  const [first, last] = [boxes.at(0), boxes.at(-1)];
  // Gaps between the elements count as covered: a first top at 100 and a last bottom at 700 give
  // one box 600 high, as wide as the first element.
  return first && last ? [new DOMRect(first.x, first.y, first.width, last.bottom - first.y)] : [];
}

function linesOfName(page: Element): DOMRect[] {
  const name = page.querySelector(".rt-name");
  if (!name) return [];
  const letters = document.createRange();
  letters.selectNodeContents(name);
  return [...letters.getClientRects()];
}

/** Ornaments are for empty space: where text has reached one, it goes. At the head only the name's letters count. */
function giveWay({ element, main, side }: Page) {
  const texts = [
    ...linesOfName(element),
    ...[main, side].flatMap((flow) => boxAround(flow.querySelectorAll(":scope > [data-rt-s]"))),
  ];
  for (const ornament of element.querySelectorAll<HTMLElement>('[class*="rt-os-side"], [class*="rt-os-corner"]')) {
    const box = ornament.getBoundingClientRect();
    // Boxes that merely touch do not overlap.
    ornament.hidden = texts.some(
      ({ top, right, bottom, left }) => bottom > box.top && top < box.bottom && right > box.left && left < box.right,
    );
  }
}

function number(pages: readonly Page[], shown: boolean) {
  const total = pages.length;
  for (const [index, { element }] of pages.entries()) {
    const write = (selector: string, text: string) => {
      for (const field of element.querySelectorAll(selector)) field.textContent = text;
    };
    // The second of three pages reads "2 / 3"; a lone page gets an empty text.
    write(".rt-pn", shown && total > 1 ? `${index + 1} / ${total}` : "");
    write(".rt-pgn", String(index + 1));
    write(".rt-pgt", String(total));
  }
}
