import { datesIn } from "../dates";
import { type Line, lookOf, withText, wordsOf } from "../lines/line";
import { BULLET } from "../lines/marks";
import type { Passage } from "../reading";
import { isEmployer } from "../words/organisations";

const ABOUT_THE_ONE_ABOVE =
  /^(?:issued|issuer|credential|expires|valid (?:to|till|until|through|from)|licen[sc]e (?:no|number)|ausgestellt|gültig|https?:|www\.|by |สมาคม|สถาบัน|ออกให้|หมดอายุ)/iu;
export const isAboutPaperAbove = (text: string): boolean => ABOUT_THE_ONE_ABOVE.test(text);
const CERTIFICATE = /certif|zertif|licen[sc]e|diploma|course|kurs|schein|training|\baward/i;

/** So much wider is the space between two certificates than between the lines of one, in empty lines. */
const BLOCK_GAP = 0.2;

/** One passage a certificate, with who gave it and when, on however many lines that stands. */
export function certificatesIn(written: readonly Line[]): Passage[] {
  const lines = written.flatMap(atBullets);
  const [first] = lines;
  if (!first) return [];
  const styleOf = (line: Line) => `${line.mark ? "•" : ""}${lookOf(line.cells[0])}`;
  const hasDate = (line: Line) => datesIn(wordsOf(line)).length > 0;
  const isDateAlone = (line: Line) => datesIn(wordsOf(line)).some(({ at, end }) => end - at > wordsOf(line).length - 3);
  const gaps = lines.slice(1).map(({ gap }) => gap);
  const [closest, widest] = [Math.min(...gaps), Math.max(...gaps)];
  const hasStyles = lines.some((line) => styleOf(line) !== styleOf(first));
  const isApart = (line: Line, above: Line | undefined) => line.gap > closest + BLOCK_GAP || line.page !== above?.page;
  // An empty line may also part the certificates from what follows them. Where each has its own block, the blocks are alike.
  const starts = lines.flatMap((line, at) => (at === 0 || isApart(line, lines[at - 1]) ? at : []));
  const blocks = starts.map((start, nth) => lines.slice(start, starts[nth + 1]));
  const areAlike =
    blocks.every((block) => block.length === blocks[0]?.length) || blocks.every((block) => block.some(hasDate));
  const areSpaced = widest - closest > BLOCK_GAP && areAlike;
  const areDated = areSpaced && blocks.every((block) => block.some(hasDate));
  // Every second or third line dated: each certificate has so many.
  const dated = lines.flatMap((line, at) => (hasDate(line) ? at : []));
  const length = [2, 3].find(
    (step) =>
      dated.length > 1 && dated.length * step === lines.length && new Set(dated.map((at) => at % step)).size === 1,
  );

  const begins = (line: Line, above: Line, at: number): boolean => {
    if (line.cells.some(({ field }) => field) || (line.mark && line.mark === above.mark)) return true;
    // In a table a row begins with its date, and what stands on below it belongs to its second cell.
    if (first.cells[1] && line.cells[0]?.size) return line.cells.length > 1;
    if (areDated) return isApart(line, above);
    if (isDateAlone(first)) return isDateAlone(line);
    if (isDateAlone(line)) return false;
    if (hasStyles) return styleOf(line) === styleOf(first);
    if (ABOUT_THE_ONE_ABOVE.test(wordsOf(line))) return false;
    if (areSpaced && !lines.some(isDateAlone)) return isApart(line, above);
    if (length && !line.mark) return at % length === 0;
    const text = wordsOf(line);
    if (hasDate(above) && hasDate(line)) return true;
    return isDateAlone(above) || CERTIFICATE.test(text) || text.includes(",") || !isEmployer(text);
  };
  const certificates: { parts: string[]; from: number[] }[] = [];
  lines.forEach((line, at) => {
    const [last, above] = [certificates.at(-1), lines[at - 1]];
    const parts = dateLast(line.cells.map((cell) => cell.text));
    if (!last || !above || begins(line, above, at)) certificates.push({ parts, from: [...line.from] });
    else {
      last.parts.push(...parts);
      last.from.push(...line.from);
    }
  });
  return certificates.map(({ parts, from }) => ({ text: dateLast(parts).join(", "), from }));
}

const DATE_ALONE = /^(?:\d{1,2}[./-])?(?:19|20|25)\d\d(?: ?[-–] ?(?:\d{1,2}[./-])?(?:19|20|25)\d\d)?(?: ?\([^()]+\))?$/;

/** Beside or below its year stands the course: "2016", "2016 (renewed 2026)". */
const dateLast = ([first = "", ...others]: string[]) =>
  others.length && DATE_ALONE.test(first) ? [...others, first] : [first, ...others];

const BETWEEN = new RegExp(`${BULLET}| · `);

/** "BLS, ACLS • CMSRN, 2021": what a bullet parts within a line are several. */
function atBullets(line: Line): Line[] {
  if (!line.cells.some(({ text }) => BETWEEN.test(text))) return [line];
  const parts: Line["cells"][] = [[]];
  for (const cell of line.cells) {
    for (const [at, text] of cell.text.split(BETWEEN).entries()) {
      if (at) parts.push([]);
      if (text.trim()) parts.at(-1)?.push(withText(cell, text.trim()));
    }
  }
  return parts.filter(({ length }) => length).map((cells, at) => ({ ...line, cells, gap: at ? 0 : line.gap }));
}

/** Under "Awards & Certifications" only their words tell the two apart. */
export const namesCertificate = (text: string) => /certifi|zertifi|licen[sc]e/i.test(text);
