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
    fitName(element);
    fitAddress(element);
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
      fitName(piece);
      fitAddress(piece);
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
  pages.forEach(giveWay);
  number(pages, data.pn !== "none");
  return pages.length;
}

const NAME_LINES = 2;
const SMALLEST_NAME = 0.42;

/** A long name is set smaller until it stands in two lines without a word broken. */
function fitName(inside: Element) {
  const name = inside.querySelector<HTMLElement>(".rt-name");
  if (!name) return;
  const { fontSize, lineHeight } = getComputedStyle(name);
  const lines = Number.parseFloat(lineHeight) / Number.parseFloat(fontSize);
  for (let scale = 1; scale >= SMALLEST_NAME; scale -= 0.05) {
    const size = Number.parseFloat(fontSize) * scale;
    if (scale < 1) name.style.fontSize = `${size}px`;
    const tooTall = name.offsetHeight > (NAME_LINES + 0.5) * size * lines;
    if (!tooTall && name.scrollWidth <= name.clientWidth) return;
  }
}

const CONTACT_VALUES = ".rt-ic > span, .rt-lines > div, .rt-pair-value";
const SMALLEST_CONTACT = 0.75;

/** Half an e-mail address is none to a system that reads the page: contact details are set smaller until it fits. */
function fitAddress(inside: Element) {
  for (const address of inside.querySelectorAll<HTMLElement>(CONTACT_VALUES)) {
    const details = address.closest<HTMLElement>(".rt-icons, .rt-lines, .rt-pairs");
    if (!details || !isEmail(address)) continue;
    address.style.whiteSpace = "nowrap";
    for (let scale = 1; address.scrollWidth > address.clientWidth; scale -= 0.05) {
      details.style.fontSize = `${scale}em`;
      if (scale >= SMALLEST_CONTACT) continue;
      details.style.fontSize = "";
      address.style.whiteSpace = "";
      letBreak(address);
      break;
    }
  }
}

function isEmail({ textContent }: Element): boolean {
  return /^\S+@\S+$/.test(textContent ?? "");
}

function elementOf(html: string): HTMLElement | null {
  const holder = document.createElement("template");
  holder.innerHTML = html;
  const element = holder.content.firstElementChild;
  if (!(element instanceof HTMLElement)) return null;
  for (const contact of element.querySelectorAll(CONTACT_VALUES)) if (!isEmail(contact)) letBreak(contact);
  return element;
}

/** An address that is too long for its line breaks where people read a pause, not before its last letter. */
function letBreak({ firstChild: text }: Element) {
  if (!(text instanceof Text) || /\s/.test(text.data)) return;
  const parts = text.data.split(/(?<=[@/])/);
  text.replaceWith(...parts.flatMap((part, index) => (index ? [document.createElement("wbr"), part] : [part])));
}

function isBlank(page: Page | undefined): boolean {
  return ![page?.main, page?.side].some((flow) => flow?.textContent?.trim() || flow?.querySelector("img"));
}

/** From the first of some elements to the last. */
function boxAround(elements: Iterable<Element>): DOMRect[] {
  const boxes = [...elements].map((element) => element.getBoundingClientRect());
  const [first, last] = [boxes.at(0), boxes.at(-1)];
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
    write(".rt-pn", shown && total > 1 ? `${index + 1} / ${total}` : "");
    write(".rt-pgn", String(index + 1));
    write(".rt-pgt", String(total));
  }
}
