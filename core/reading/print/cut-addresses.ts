// A narrow column cuts what has no space: "ann.lee@exampl" above "e", "08-" above "4555-0133". Half an address reaches nobody.
import type { LineEnd } from "../../contract/print";
import type { Box } from "./boxes";

const SAME_EDGE = 1.5;
/** From baseline to baseline, in multiples of the type size. */
const WIDEST_LEADING = 2;

/** Sets behind an address or a number what the end of its line cut off. */
export function withAddressesWhole(boxes: readonly Box[]): Box[] {
  const whole: Box[] = [];
  let last: Box | undefined;
  for (const box of boxes) {
    const above = whole.at(-1);
    const joined = above && last && isRightBelow(last, box) ? wholeAddress(above.text, box.text, last.lineEnd) : null;
    if (above && joined) {
      const spans = [...above.spans, ...box.spans];
      whole.splice(-1, 1, { ...above, text: joined, spans, lineEnd: box.lineEnd, drawn: box.drawn });
    } else whole.push(box);
    last = box;
  }
  return whole;
}

function isRightBelow(above: Box, box: Box): boolean {
  const [aside, middle] = [box.x - above.x, box.x + box.end - above.x - above.end];
  const leading = (above.y - box.y) / above.size;
  return (
    above.page === box.page &&
    above.cell === box.cell &&
    above.size === box.size &&
    leading > 0.5 &&
    leading < WIDEST_LEADING &&
    (Math.abs(aside) < SAME_EDGE || Math.abs(middle) < 2 * SAME_EDGE)
  );
}

const EMAIL = /^[\w.+-]+@[\w-]+(?:\.[\w-]+)*\.[a-z]{2,}$/i;
/** "ann@example.com", "ann@example.co.th": nothing is missing. */
const WHOLE_EMAIL = /@.+\.(?:com|net|org|[a-z]{2})$/i;
const LINK = /^(?:https?:\/\/|www\.)?[\w-]+(?:\.[\w-]+)+\/\S*$/i;
const PHONE = /(?<![\d/.])[+(]?\d[\d ()-]*$/;
const [FEWEST_DIGITS, MOST_DIGITS] = [9, 13];
/** No address or number is longer; patterns look at no more of a line. */
const LONGEST = 200;

/** Null where the two could be two things. */
function wholeAddress(above: string, below: string, lineEnd: LineEnd | undefined): string | null {
  if (lineEnd === "over" || lineEnd === "space") return null;
  const end = above.slice(-LONGEST);
  const last = end.split(" ").at(-1) ?? "";
  if (last.length + below.length > LONGEST) return null;
  const isCut =
    isCutNumber(end, below) ||
    (/^[\w.@%/?=&+-]+$/.test(below) && (isCutEmail(last, below, lineEnd === "cut") || isCutLink(last, below)));
  return isCut ? above + below : null;
}

function isCutEmail(above: string, below: string, isOneText: boolean): boolean {
  if (!EMAIL.test(above + below)) return false;
  if (isOneText || /[@.+-]$/.test(above) || /^[@.]/.test(below)) return true;
  // "ann@exam" above "ple.com"; but "ann@example.design" above "example.design" are two addresses.
  if (/@[\w-]+$/.test(above)) return true;
  return above.includes("@") && /^[a-z]+$/.test(below) && (!WHOLE_EMAIL.test(above) || WHOLE_EMAIL.test(above + below));
}

/** "linkedin.com/in/ann-" above "lee-1a2b3c" */
const isCutLink = (above: string, below: string): boolean =>
  LINK.test(above) && !/@|^[\w-]+\.[a-z]{2}/i.test(below) && (/[/=_-]$/.test(above) || /\d|-/.test(below));

function isCutNumber(above: string, below: string): boolean {
  const [start = ""] = PHONE.exec(above) ?? [];
  const digits = (start + below).replace(/\D/g, "").length;
  return /^[+(]?0?.*-$/.test(start) && /^\d[\d -]*$/.test(below) && digits >= FEWEST_DIGITS && digits <= MOST_DIGITS;
}
