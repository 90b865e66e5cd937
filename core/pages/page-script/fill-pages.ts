import type { Cut, PagedDocument } from "../page-data";
import { fitAcross, isTooWide } from "./fit";
import { drawMonogram } from "./monogram";
import type { Page } from "./page";
import { elementOf, pour } from "./pour";
import { fillSidebar, moveAddresses } from "./sidebar";

export interface Filled {
  pages: Page[];
  cut: Cut | undefined;
}

/** Makes as many copies of the blank page as head and columns need. */
export function fillPages(
  root: HTMLElement,
  blank: HTMLElement,
  content: PagedDocument,
  maxPages: number,
  mostLeftEmpty?: number,
): Filled {
  root.replaceChildren();
  const pages: Page[] = [];

  function addPage(head = ""): Page {
    const element = document.importNode(blank, true);
    const slot = element.querySelector(".rt-head-slot");
    slot?.insertAdjacentHTML("afterend", head);
    slot?.remove();
    root.append(element);
    clearOfBars(element);
    const flow = (column: string) => element.querySelector<HTMLElement>(`${column} > .rt-flow`) ?? element;
    const page = { element, main: flow(".rt-main"), side: flow(".rt-side") };
    pages.push(page);
    return page;
  }
  const pageAt = (index: number) => (index < maxPages ? (pages[index] ?? addPage()) : undefined);

  const first = addPage(content.head);
  const [intro, ...main] = content.head ? ["", ...content.main] : content.main;
  const head = first.element.querySelector<HTMLElement>(".rt-head") ?? elementOf(intro ?? "");
  const sections = [...elementsOf(content.side)].filter((section) => section !== null);
  const side = moveAddresses(sections, first, head?.querySelector(".rt-head-text, .rt-intro-text") ?? null);
  const begin = head?.isConnected ? shortenHead(head, first.element) : [head];
  const inMain = pour(elementsOf(main, begin), (index) => pageAt(index)?.main, mostLeftEmpty);
  // A preview that ends before the text does shows of the sidebar what stands beside it.
  const inSide = inMain ? pour(side, (index) => pages[index]?.side) : fillSidebar(side, pages, pageAt);
  while (pages.length > 1 && isBlank(pages.at(-1))) pages.pop()?.element.remove();
  return { pages, cut: inMain?.cut ?? inSide?.cut ?? (pages.some(isTooNarrow) ? "room" : undefined) };
}

/** Beside a sidebar the running bars lie in the main column's margins: one of several lines needs more room. */
function clearOfBars(page: HTMLElement) {
  const main = page.querySelector<HTMLElement>(".rt-main");
  for (const bar of page.querySelectorAll<HTMLElement>(".rt-run")) {
    if (!main || getComputedStyle(bar).position !== "absolute") return;
    const edge = bar.matches(".rt-run-top") ? "Top" : "Bottom";
    const lacking = bar.offsetHeight - Number.parseFloat(getComputedStyle(main)[`padding${edge}`]);
    const beside = (edge === "Top" && page.querySelector<HTMLElement>(".rt-head")) || main;
    if (lacking > 0) beside.style[`margin${edge}`] = `${lacking}px`;
  }
}

/** One at a time: what lies beyond the last page is never parsed. */
function* elementsOf(pieces: readonly string[], first: readonly (HTMLElement | null)[] = []) {
  yield* first;
  for (const html of pieces) yield elementOf(html);
}

/** Of the first page. */
const TALLEST_HEAD = 2 / 3;

/** A head cannot go on on the next page: one that is too tall hands its texts, the last first, to the main column. */
function shortenHead(head: HTMLElement, page: Element): HTMLElement[] {
  fitAcross(head);
  drawMonogram(head);
  const pieces: HTMLElement[] = [];
  for (const text of [...head.querySelectorAll(".rt-name, .rt-headline, .rt-head-contact")].reverse()) {
    if (head.offsetHeight <= page.clientHeight * TALLEST_HEAD) break;
    const piece = elementOf('<div class="rt-sec rt-from-head"></div>');
    if (!piece) break;
    // Their colours are meant for the head's ground.
    if (text.matches(".rt-name, .rt-headline")) text.className = "rt-text";
    piece.append(text);
    pieces.unshift(piece);
  }
  return pieces;
}

/** Whether text has passed the edge of a column, where it is cut away, or that of its cell, where it runs into the next. */
function isTooNarrow({ element, main, side }: Page): boolean {
  if ([...element.querySelectorAll(".rt-cramped :is(th, td)")].some(isTooWide)) return true;
  return [main, side].some((flow) => {
    const texts = document.createRange();
    texts.selectNodeContents(flow);
    return texts.getBoundingClientRect().right > flow.getBoundingClientRect().right + 1;
  });
}

function isBlank(page: Page | undefined): boolean {
  return ![page?.main, page?.side].some((flow) => flow?.textContent?.trim() || flow?.querySelector("img"));
}
