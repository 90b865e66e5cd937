// What is wider than its column is made to fit, in the way that suits it.

export function fitAcross(inside: Element): void {
  const name = inside.querySelector<HTMLElement>(".rt-name");
  if (name) fitName(name);
  for (const details of inside.querySelectorAll<HTMLElement>(".rt-icons, .rt-lines, .rt-pairs")) fitAddresses(details);
  for (const table of inside.querySelectorAll<HTMLElement>(".rt-table")) {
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
}

const CONTACT_VALUES = ".rt-ic > span, .rt-lines > div, .rt-pair-value";
const SMALLEST_CONTACT = 0.75;

/** Half an e-mail address is none to a system that reads the page: contact details are set smaller until it fits. */
function fitAddresses(details: HTMLElement) {
  const addresses = [...details.querySelectorAll<HTMLElement>(CONTACT_VALUES)].filter(isEmail);
  // In a head an address widens its own box, and that passes the edge.
  const sticksOut = (address: Element) =>
    isTooWide(address) || address.getBoundingClientRect().right > details.getBoundingClientRect().right + 1;
  for (const address of addresses) address.style.whiteSpace = "nowrap";
  for (let scale = 0.95; addresses.some(sticksOut); scale -= 0.05) {
    if (scale < SMALLEST_CONTACT - 0.05) {
      details.style.fontSize = "";
      for (const address of addresses.filter(sticksOut)) {
        address.style.whiteSpace = "";
        letBreak(address);
      }
      return;
    }
    details.style.fontSize = `${scale}em`;
  }
}

function isEmail({ textContent }: Element): boolean {
  return /^[^\s@]+@\S+$/.test(textContent);
}

export function letAddressesBreak(inside: Element): void {
  for (const contact of inside.querySelectorAll(CONTACT_VALUES)) if (!isEmail(contact)) letBreak(contact);
}

/** An address that is too long for its line breaks where people read a pause, not before its last letter. */
function letBreak({ firstChild: text }: Element) {
  if (!(text instanceof Text) || /\s/.test(text.data)) return;
  const parts = document.createDocumentFragment();
  for (const part of text.data.split(/(?<=[@/])/)) parts.append(part, document.createElement("wbr"));
  parts.lastChild?.remove();
  text.replaceWith(parts);
}
