import type { PageData } from "../page-data";

interface Page {
  element: Element;
  main: Element;
  side: Element;
}

/** Rounding makes a full column look up to this much too tall. */
const TOLERANCE_PX = 1;

/** Pours the pieces of a résumé into pages and numbers them; gives how many there are. */
export function layOut(data: PageData): number {
  const root = document.getElementById("rt-root");
  const template = document.querySelector<HTMLTemplateElement>("#rt-page-tpl");
  if (!root || !template) return 1;
  root.replaceChildren();
  const pages: Page[] = [];

  function pageAt(index: number): Page {
    const known = pages[index];
    if (known) return known;
    const element = document.importNode(template?.content.firstElementChild ?? document.createElement("section"), true);
    const slot = element.querySelector(".rt-head-slot");
    if (!pages.length) slot?.insertAdjacentHTML("afterend", data.head);
    slot?.remove();
    root?.append(element);
    const flow = (column: string) => element.querySelector(`${column} > .rt-flow`) ?? element;
    const page = { element, main: flow(".rt-main"), side: flow(".rt-side") };
    pages.push(page);
    return page;
  }

  function fill(column: "main" | "side", pieces: readonly string[]) {
    let at = 0;
    for (const html of pieces) {
      const piece = elementOf(html);
      if (!piece) continue;
      if (piece.dataset.rtBreak === "1" && pages[at]?.[column].childElementCount) at += 1;
      if (at >= data.maxPages) return;
      const flow = pageAt(at)[column];
      flow.append(piece);
      if (flow.childElementCount > 1 && flow.scrollHeight > flow.clientHeight + TOLERANCE_PX) {
        piece.remove();
        at += 1;
        if (at >= data.maxPages) return;
        pageAt(at)[column].append(piece);
      }
      if (piece.dataset.rtBreakafter === "1") at += 1;
    }
  }

  pageAt(0);
  fill("main", data.main);
  fill("side", data.side);
  while (pages.length > 1 && isBlank(pages.at(-1))) pages.pop()?.element.remove();
  number(pages, data.pn !== "none");
  return pages.length;
}

function elementOf(html: string): HTMLElement | null {
  const holder = document.createElement("template");
  holder.innerHTML = html;
  const element = holder.content.firstElementChild;
  return element instanceof HTMLElement ? element : null;
}

function isBlank(page: Page | undefined): boolean {
  return ![page?.main, page?.side].some((flow) => flow?.textContent?.trim() || flow?.querySelector("img"));
}

function number(pages: readonly Page[], shown: boolean) {
  const total = pages.length;
  for (const [index, { element }] of pages.entries()) {
    const write = (selector: string, text: string) => {
      for (const field of element.querySelectorAll(selector)) field.textContent = text;
    };
    write(".rt-pn", shown && total > 1 ? `${index + 1} / ${total}` : "");
    write(".rt-pgn", String(index + 1));
    write(".rt-pgt", String(total));
  }
}
