import { MONTH_NUMBERS } from "../../text/calendar";
import { emailIn } from "../../text/contact";
import { anyOf } from "../../text/plain";
import { wordsFor } from "../patterns/patterns";
import { isPlace } from "../place";
import { groupsOf, type Line, wordsOf } from "./line";

const PAGE = `(?:${anyOf(wordsFor("pages"))})`;
const OF_PAGES = `(?:/|${anyOf(wordsFor("ofPages"))})`;
const PAGE_NUMBER = new RegExp(
  `^(?:[-–] ?)?(?:${PAGE} ?\\d{1,2}(?: ?${OF_PAGES} ?\\d{1,2})?|\\d ?${OF_PAGES} ?\\d)(?: ?[-–])?$`,
  "i",
);
const PAGE_OF_PAGES = new RegExp(`\\b${PAGE} \\d{1,2} ?${OF_PAGES} ?\\d{1,2}$`, "i");
const PAGE_OF_FOOT = new RegExp(`^${PAGE} \\d{1,2}\\b`, "i");
const BARE_NUMBER = /^(?:[-–] ?)?\d{1,2}(?: ?[-–])?$/;
export const DOCUMENT_TITLE = new RegExp(`${anyOf(wordsFor("documentTitles"))}|\\bcv\\b`, "iu");
const ONLY_TITLE = new RegExp(`^(?:${DOCUMENT_TITLE.source}):?$`, "iu");
const SIGNED_ON = anyOf(wordsFor("signedOn"));
/** "Dortmund, den 02.12.2024", "Dortmund, den ______": where German résumés are signed. */
const SIGNATURE = new RegExp(
  `^\\p{Lu}[\\p{L} ()-]{1,30}, ?(?:(?:${SIGNED_ON}) )?(?:[._]{4,}|\\d{1,2}\\. ?(?:\\d{1,2}\\.|\\p{L}+) ?(?:\\d{2}){1,2}(?: \\p{L}[\\p{L} .-]*)?)$`,
  "u",
);
/** "Place: Pune", "Date:", "Date 3 May 2026" */
const SIGNATURE_LABELS = anyOf(wordsFor("signatureLabels"));
const OF_SIGNATURE = new RegExp(
  `^\\(?(?:${SIGNATURE_LABELS})\\)?\\s?(?::|$|[._]{4}|\\d{1,2}[ ./]\\S{1,15}[ ./]\\d{4}$)`,
  "i",
);
const SIGNED = new RegExp(`^(?:${SIGNATURE_LABELS})\\s`, "i");
const SIGNATURE_LABEL = new RegExp(`^(?:${SIGNATURE_LABELS})[\\s:]+|\\s(?:${SIGNATURE_LABELS})$`, "gi");
/** "Ulm, Mai 2024", "Ulm, im Mai" */
const PLACE_AND_MONTH = new RegExp(`^(\\p{Lu}[\\p{L} ()-]{1,30}), (?:(?:${SIGNED_ON}) )?(\\p{L}+)(?: \\d{4})?$`, "u");
const REMARK = new RegExp(`^(?:${anyOf(wordsFor("updated"))})\\W.{0,20}\\d{4}|\\(cont(?:inued|'d|\\.)\\)$`, "i");
const DECLARATION = new RegExp(`^(?:${anyOf(wordsFor("declares"))})`, "i");
const LINES_AT_EDGE = 2;
const LINES_OF_SIGNATURE = 3;
const LINES_OF_INTRODUCTION = 5;

/** The lines that belong to the page and not to the résumé: numbers, running heads and feet, rules, the title. */
export function furnitureIn(lines: readonly Line[]): Set<Line> {
  const pages = [...groupsOf(lines, ({ page }) => page).values()];
  const heads = pages.flatMap((page) => page.slice(0, LINES_AT_EDGE));
  const feet = pages.flatMap((page) => page.slice(LINES_AT_EDGE).slice(-LINES_AT_EDGE));
  const outermost = pages.flatMap((page, at) => (at ? [page[0], page.at(-1)] : [page.at(-1)]));
  return new Set([
    ...lines.filter(isFurnitureAnywhere),
    // "I hereby declare that all of this is true to the best of my" and "knowledge" below it.
    ...lines.filter((line, at) => /^\p{Ll}/u.test(wordsOf(line)) && declares(lines[at - 1])),
    ...outermost.filter((line) => line !== undefined).filter((line) => isRunningLine(line, pages.length)),
    // On the first page a running head is what introduces the person.
    ...repeated(heads).filter(({ page }) => page !== lines[0]?.page),
    ...repeated(feet),
    ...pages.flatMap(letterfootOf),
    ...signatureIn(lines),
  ]);
}

function isSigned(line: Line): boolean {
  const text = wordsOf(line);
  const [, place = "", month = ""] = PLACE_AND_MONTH.exec(text) ?? [];
  const isLabelled = [text, line.cells[0]?.text ?? ""].some((one) => OF_SIGNATURE.test(one));
  return SIGNATURE.test(text) || isLabelled || (MONTH_NUMBERS.has(month.toLowerCase()) && isPlace(place));
}

/** "H.-J. Adler" */
const INITIALS = /^(?:\p{Lu}\.[ -]?){1,3}(?=\p{Lu}\p{L}+$)/u;
/** "Signed Ann Lee   Applicant   Date 3 May 2026" */
const nameSignedIn = (line: Line) =>
  (SIGNED.test(line.cells[0]?.text ?? "") ? wordsOf({ cells: line.cells.slice(0, 1) }) : wordsOf(line))
    .replace(SIGNATURE_LABEL, "")
    .replace(/[.…_]{2,}/g, "")
    .replace(/^\(\s*|\s*\)$/g, "");

/** Place and date at the very end, and the person's name again below them. */
function signatureIn(lines: readonly Line[]): Line[] {
  const last = lines.slice(-LINES_OF_SIGNATURE);
  const top = lines.slice(0, -LINES_OF_SIGNATURE).slice(0, LINES_OF_INTRODUCTION).map(wordsOf);
  /** "Signed Ann Lee", or "(Ann Lee)" set apart, with the name that the résumé begins with. */
  const isNameAgain = (line: Line) => {
    const name = nameSignedIn(line);
    const surname = name.replace(INITIALS, "");
    const isSame = (text: string) =>
      text.includes(name) || (surname !== name && text.startsWith(name.charAt(0)) && text.endsWith(` ${surname}`));
    const isApart = line.gap >= 1 || SIGNED.test(wordsOf(line)) || declares(lines[lines.indexOf(line) - 1]);
    return isApart && /^\D+ \D+$/.test(name) && top.some(isSame);
  };
  const at = last.findIndex((line) => isSigned(line) || isNameAgain(line));
  if (at < 0) return [];
  /** "A. Lee" signs for Ann Lee. */
  const isNamedAbove = (line: Line) => {
    const name = nameSignedIn(line).replace(INITIALS, "");
    // "First name Ann   Last name Lee"
    return lines.some((above) => above !== line && name.split(" ").every((word) => wordsOf(above).includes(word)));
  };
  return [...last.slice(at, at + 1), ...last.slice(at + 1).filter((line) => isSigned(line) || isNamedAbove(line))];
}

const LINES_OF_LETTERFOOT = 3;

/** How to reach the person, or which page this is, set far below the text. */
function letterfootOf(page: readonly Line[]): Line[] {
  const last = page.slice(LINES_OF_LETTERFOOT).slice(-LINES_OF_LETTERFOOT);
  const top = last.findLastIndex(({ gap }) => gap >= 3);
  return top >= 0 &&
    last
      .slice(top)
      .map(wordsOf)
      .some((text) => emailIn(text) || PAGE_OF_FOOT.test(text))
    ? last.slice(top)
    : [];
}

const declares = (line: Line | undefined) => line !== undefined && DECLARATION.test(wordsOf(line));

/** "Curriculum vitae" may have "Last updated: May 2026" at its right. */
const isFurnitureAnywhere = (line: Line): boolean =>
  isFurniture(wordsOf(line)) || line.cells.every(({ text }) => isFurniture(text));

function isFurniture(text: string): boolean {
  if (!/[\p{L}\p{N}]/u.test(text)) return text.length > 1;
  return [PAGE_NUMBER, PAGE_OF_PAGES, ONLY_TITLE, REMARK, DECLARATION].some((pattern) => pattern.test(text));
}

function isRunningLine(line: Line, pages: number): boolean {
  const isNumber = (text: string) =>
    (PAGE_NUMBER.test(text) || BARE_NUMBER.test(text)) && Number(/\d+/.exec(text)?.[0]) === line.page + 1;
  const isTitled = line.cells.some(({ text }) => text.length < 60 && DOCUMENT_TITLE.test(text));
  const isApart = line.gap >= 1 || pages > 1;
  const isNumbered = line.cells.some(({ text }) => isNumber(text));
  return isApart ? isNumbered || isTitled : isNumbered && isTitled;
}

/** Lines that come again on another page, with nothing but a page number changed. */
function repeated(lines: readonly Line[]): Line[] {
  const alike = groupsOf(lines, (line) => wordsOf(line).replace(/(?<![\d/.])\d{1,2}(?![\d.]|\/\d{4})/g, "#"));
  return [...alike.values()].filter((group) => group.some(({ page }) => page !== group[0]?.page)).flat();
}
