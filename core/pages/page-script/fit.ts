// What is wider than its column is made to fit, in the way that suits it.

/** In one go: what is changed between two measurements has the browser lay the page out again. */
export function fitAcross(...pieces: readonly Element[]): void {
  const all = (selector: string) => pieces.flatMap((piece) => [...piece.querySelectorAll<HTMLElement>(selector)]);
  all(".rt-name").forEach(fitName);
  all(".rt-icons, .rt-lines, .rt-pairs").forEach(fitAddresses);
  fitWords(all(FEW_WORDS));
  for (const table of all(".rt-table")) {
    if (table.parentElement && isTooWide(table.parentElement)) table.classList.add("rt-cramped");
  }
}

export const isTooWide = (element: Element) => element.scrollWidth > element.clientWidth;

const NAME_LINES = 2;
const SMALLEST_NAME = 0.42;

/** A long name is set smaller until it stands in two lines without a word broken. */
function fitName(name: HTMLElement) {
  const { fontSize, lineHeight } = getComputedStyle(name);
  const lines = Number.parseFloat(lineHeight) / Number.parseFloat(fontSize);
  for (let scale = 1; scale >= SMALLEST_NAME; scale -= 0.05) {
    const size = Number.parseFloat(fontSize) * scale;
    if (scale < 1) name.style.fontSize = `${size}px`;
    const tooTall = name.offsetHeight > (NAME_LINES + 0.5) * size * lines;
    if (!tooTall && !isTooWide(name)) return;
  }
  name.style.overflowWrap = "anywhere";
  for (const word of name.querySelectorAll("span")) word.style.whiteSpace = "normal";
}

/** Where a narrow column holds headings and single words; `sections.css` lets none of them break. */
const FEW_WORDS =
  ".rt-side :is(.rt-h, .rt-entry-title, .rt-list-plain, .rt-tags, .rt-bars, .rt-dotrows), .rt-ss-label-column .rt-h";
const SMALLEST_WORDS = 0.8;

/** A heading's text can reach into the room that is kept free around it. */
const areTooWide = (words: HTMLElement) => [words, ...words.querySelectorAll(":scope > .rt-h-t")].some(isTooWide);

/** A long word is set smaller, with those around it, rather than lose its last letter to the next line. */
function fitWords(texts: readonly HTMLElement[]) {
  let wide = texts.filter(areTooWide);
  const sizes = new Map(wide.map((words) => [words, Number.parseFloat(getComputedStyle(words).fontSize)]));
  for (let scale = 0.95; wide.length && scale >= SMALLEST_WORDS - 0.01; scale -= 0.05) {
    for (const words of wide) words.style.fontSize = `${(sizes.get(words) ?? 0) * scale}px`;
    wide = wide.filter(areTooWide);
  }
  for (const words of wide) Object.assign(words.style, { fontSize: "", overflowWrap: "anywhere" });
}

const CONTACT_VALUES = ".rt-ic > span, .rt-lines > div, .rt-pair-value";
/** Of all details together, and of one address among them. */
const SMALLEST_CONTACT = 0.8;
const SMALLEST_ADDRESS = 0.8;
/** Smaller letters cannot be read on paper. In points. */
const SMALLEST_LETTERS = 7;
const PIXELS_PER_POINT = 96 / 72;

const scaled = (scale: number) => `max(${scale}em, ${SMALLEST_LETTERS}pt)`;

/** The items of e-mail addresses that are too long for their column even in the smallest letters that can be read. */
export function lackingAddresses(details: HTMLElement): HTMLElement[] {
  return [...details.querySelectorAll<HTMLElement>(CONTACT_VALUES)].filter(isEmail).flatMap((value) => {
    value.style.whiteSpace = "nowrap";
    const smallest = (SMALLEST_LETTERS * PIXELS_PER_POINT) / Number.parseFloat(getComputedStyle(value).fontSize);
    const isLacking = value.scrollWidth * Math.min(1, smallest) > value.clientWidth;
    value.style.whiteSpace = "";
    const item = value.closest<HTMLElement>("[data-rt-i]");
    return isLacking && item ? [item] : [];
  });
}

/**
 * Half an e-mail address is none to a system that reads the page, and an address that breaks at its hyphen loses it:
 * each stays whole, if need be in smaller letters. One that is still too long breaks where people read a pause.
 */
function fitAddresses(details: HTMLElement) {
  const values = [...details.querySelectorAll<HTMLElement>(CONTACT_VALUES)].filter(isAddress);
  let parts = values.flatMap((value) => inParts(value, isEmail(value) ? /$^/ : /(?<=\/)/));
  if (!parts.some(lacking)) return;
  if (details.matches(".rt-head-contact > .rt-pairs")) spread(details, parts);
  if (isFitted()) return;
  parts = values.flatMap((value) => inParts(value, /(?<=[@/])/));
  if (isFitted()) return;
  for (const part of parts.filter(lacking)) part.classList.replace("rt-whole", "rt-endless");

  function isFitted(): boolean {
    for (let scale = 1; scale >= SMALLEST_CONTACT - 0.01; scale -= 0.05) {
      details.style.fontSize = scaled(scale);
      if (!parts.some(lacking)) return true;
    }
    for (const part of parts.filter(lacking)) part.style.fontSize = scaled(SMALLEST_ADDRESS);
    return !parts.some(lacking);
  }

  /** In a head a long text widens its own box, and that passes the edge. */
  function lacking(part: HTMLElement): boolean {
    const [own = 0, ...around] = [part, part.parentElement, details].map((box) => box?.getBoundingClientRect().right);
    return around.some((right = own) => own > right + 1);
  }
}

/** In a head the pairs stand in columns: a long address takes two of them. */
function spread(pairs: HTMLElement, parts: readonly HTMLElement[]) {
  const columns = getComputedStyle(pairs).gridTemplateColumns.split(" ").length;
  if (columns < 2) return;
  for (const part of parts) {
    const pair = part.closest<HTMLElement>(".rt-pair");
    if (pair && part.offsetWidth > pair.clientWidth) pair.style.gridColumn = "span 2";
  }
}

const isAddress = ({ textContent }: Element) => /^\S*(?:[@/]|\.[a-z]{2})\S*$/i.test(textContent);
const isEmail = ({ textContent }: Element) => /^[^\s@]+@\S+$/.test(textContent);

/** Between its parts an address may go on in the next line. */
function inParts(address: HTMLElement, between: RegExp): HTMLElement[] {
  const parts = address.textContent.split(between).map((text) => {
    const part = document.createElement("span");
    part.className = "rt-whole";
    part.textContent = text;
    return part;
  });
  address.replaceChildren(...parts.flatMap((part, at) => (at ? [document.createElement("wbr"), part] : [part])));
  return parts;
}
