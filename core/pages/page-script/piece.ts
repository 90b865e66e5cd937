// A piece of a column as one run of places, a letter or a picture each, out of which any part can be drawn.

/** Where a node's content lies in its piece. */
interface Span {
  node: Node;
  start: number;
  end: number;
  inner: Span[];
}

export interface Piece {
  length: number;
  /** What lies between two places, inside copies of the elements around it: every part names its field. */
  part(from: number, to: number): HTMLElement;
  /** The last place up to this one where a reader expects a page to end: after an item, or well inside a long one. */
  goodBreak(place: number): number;
  /** The last place up to this one that lies between two words, or two letters of an endless one. */
  anyBreak(place: number): number;
  /** How many letters of an item are left after a place inside it. */
  restOfItem(place: number): number;
}

/** Lines, tags, pairs, rows, name and headline; an entry is an item only when it has no lines. */
const ITEM = "[data-rt-i],[data-rt-l],[data-rt-f]";
/** An item of up to this many letters stays whole, and a longer one keeps half as many under its heading. */
const SHORT_ITEM = 400;
/** How far around a place words are looked for. */
const LONGEST_WORD = 60;

/** What the first part of a divided element carries, and what the later ones do. */
const UNFINISHED = "rt-unfinished";
const RESUMED = "rt-resumed";
export const DIVIDED = `.${UNFINISHED},.${RESUMED}`;

export function pieceOf(source: HTMLElement): Piece {
  const items: Span[] = [];
  const texts: Span[] = [];

  function spanOf(node: Node, start: number): Span {
    const span: Span = { node, start, end: start, inner: [] };
    const itemsBefore = items.length;
    for (let child = node instanceof HTMLElement ? node.firstChild : null; child; child = child.nextSibling) {
      const inner = spanOf(child, span.end);
      span.inner.push(inner);
      span.end = inner.end;
    }
    if (!span.inner.length) span.end += node instanceof Text ? node.length : 1;
    if (node instanceof Text) texts.push(span);
    if (node instanceof Element && items.length === itemsBefore && node.matches(ITEM)) items.push(span);
    return span;
  }
  const whole = spanOf(source, 0);

  function anyBreak(place: number): number {
    const text = texts[firstEndingAfter(texts, place)];
    if (!text || text.start >= place || !(text.node instanceof Text)) return place;
    return text.start + wordStart(text.node, place - text.start);
  }

  return {
    length: whole.end,
    part(from, to) {
      const part = copyOf(source, whole, from, to);
      if (from) part.classList.add("rt-cont");
      for (const entry of part.querySelectorAll(`.rt-entry.${RESUMED}`)) entry.classList.add("rt-entry-cont");
      return part;
    },
    goodBreak(place) {
      if (place >= whole.end) return whole.end;
      // What follows the last item belongs to it.
      const at = Math.min(firstEndingAfter(items, place), items.length - 1);
      const item = items[at];
      const isWellInside = item && item.end - item.start > SHORT_ITEM && place - item.start > SHORT_ITEM / 2;
      return isWellInside ? anyBreak(place) : (items[at - 1]?.end ?? 0);
    },
    anyBreak,
    restOfItem(place) {
      const item = items[firstEndingAfter(items, place)];
      return item && item.start < place ? item.end - place : 0;
    },
  };
}

/** An index into spans that lie in order; their count when none ends after the place. */
function firstEndingAfter(spans: readonly Span[], place: number): number {
  let [low, high] = [0, spans.length];
  while (low < high) {
    const middle = (low + high) >> 1;
    if ((spans[middle]?.end ?? 0) > place) high = middle;
    else low = middle + 1;
  }
  return low;
}

/** Thai writes no spaces between its words; the browser knows them. */
function wordStart(text: Text, offset: number): number {
  const from = Math.max(0, offset - LONGEST_WORD);
  const around = text.substringData(from, offset - from + LONGEST_WORD);
  const inside = offset - from;
  const afterSpace = around.slice(0, inside).search(/\S*$/);
  const isThai = /[\u0e00-\u0e7f]/.test(around.slice(afterSpace, inside));
  if (!isThai && (afterSpace || !from)) return from + afterSpace;
  if (!("Segmenter" in Intl)) return from + around.slice(0, inside + 1).search(/\P{M}\p{M}*$/u);
  const granularity = isThai ? "word" : "grapheme";
  return from + (new Intl.Segmenter("th", { granularity }).segment(around).containing(inside)?.index ?? inside);
}

function copyOf(element: HTMLElement, { start, end, inner }: Span, from: number, to: number): HTMLElement {
  const copy = document.importNode(element, false);
  copy.classList.toggle(RESUMED, start < from);
  copy.classList.toggle(UNFINISHED, end > to);
  // A row keeps all its cells, so that each text stays in its column.
  const isRow = element instanceof HTMLTableRowElement;
  for (let at = isRow ? 0 : firstEndingAfter(inner, from); at < inner.length; at++) {
    const span = inner[at];
    if (!span || (span.start >= to && !isRow)) break;
    copy.append(partOf(span, from, to));
  }
  const heads = element instanceof HTMLTableElement && inner[0]?.node === element.tHead && inner[0];
  if (heads && heads.end <= from && heads.end - heads.start <= SHORT_ITEM) copy.prepend(heads.node.cloneNode(true));
  return copy;
}

function partOf(span: Span, from: number, to: number): Node | string {
  const { node, start, end } = span;
  if (start >= from && end <= to) return node.cloneNode(true);
  if (node instanceof HTMLElement) return copyOf(node, span, from, to);
  const first = Math.max(0, from - start);
  return node instanceof Text ? node.substringData(first, to - start - first) : "";
}
