import type { Print, Run } from "../../contract/print";
import { datesIn } from "../dates";
import { NO_LETTER, withoutSpacing, withWholeLetters } from "../lines/letters";
import { type Cell, commonest, groupsOf, type Span } from "../lines/line";
import { BULLET } from "../lines/marks";
import { hasTicks } from "../lines/ticked";
import { knownHeading } from "../sections/heading-words";
import { withValuesApart } from "./gutters";

/** A cell where it stands. */
export interface Box extends Cell {
  page: number;
  y: number;
  /** Its place in the order in which the file draws: mostly the order in which somebody wrote. */
  drawn: number;
  /** Of a table with borders. */
  cell?: number | undefined;
  /** How far the table reaches that it is a cell of. */
  table?: { x: number; end: number };
}

/** Gaps, in multiples of the type size. */
const WORD_GAP = 0.13;
const CELL_GAP = 0.85;
/** Justified lines stretch their spaces, and a bullet stands off its text. */
const STRETCHED_GAP = 1.3;
const BULLET_GAP = 3;
/** Enough where the size changes, or where many runs begin at one edge. */
const NARROW_GAP = 0.5;
const FEWEST_AT_EDGE = 5;
const HALF_A_LINE = 0.6;
/** From baseline to baseline, in multiples of the type size. */
const LEADING = 1.5;

/** Joins the runs that were drawn one after the other without a gap between them. */
export function boxesOf(written: Print): Box[] {
  const { runs: print, isValue } = withValuesApart(written);
  const groups: Run[][] = [];
  const starts = groupsOf(print, ({ x }) => Math.round(x));
  const cells = groupsOf(print.filter(standsApart), ({ x }) => x);
  const besideLabels = valuesBesideLabels(print);
  const isAtEdge = ({ x, y, page }: Run) =>
    (starts.get(Math.round(x))?.length ?? 0) >= FEWEST_AT_EDGE ||
    (cells.get(x)?.length ?? 0) > 1 ||
    besideLabels.has(`${page} ${x} ${y}`);
  const runs = withStretchedWhole(withHyphensInPlace(withSignsInOrder(print)))
    .map(withDatesApart)
    .map(onItsBaseline);
  for (const run of withoutIcons(withHeadingsBelow(runs))) {
    const group = groups.at(-1);
    const last = group?.at(-1);
    if (
      group &&
      last &&
      !isValue(run) &&
      (goesOn(last, run, group.length === 1, isAtEdge(run)) || countsOn(group, run))
    )
      group.push(run);
    else if (!last || !isOverprint(last, run)) groups.push([run]);
  }
  return withoutHidden(groups.flatMap(boxOf));
}

/** A word without any width, alone on its line, is left of something that the page does not show. */
function withoutHidden(boxes: readonly Box[]): Box[] {
  const isHidden = (box: Box) =>
    box.end <= box.x &&
    /\p{L}/u.test(box.text) &&
    boxes.every((other) => other === box || other.page !== box.page || Math.abs(other.y - box.y) > 1);
  return boxes.some(({ x, end }) => end > x) ? boxes.filter((box) => !isHidden(box)) : [...boxes];
}

/** It begins a line, or stands behind a gap that no space between words has. */
function standsApart(run: Run, at: number, print: Print): boolean {
  const before = print[at - 1];
  return before === undefined || before.y !== run.y || gapBetween(before, run) > NARROW_GAP;
}

/** Labels that are set to the right end in line, though they begin anywhere: where the texts beside them begin. */
function valuesBesideLabels(print: Print): Set<string> {
  const labels = print.flatMap((label, at) => {
    const [value, before] = [print[at + 1], print[at - 1]];
    const isBeside = value?.page === label.page && value.y === label.y && gapBetween(label, value) > NARROW_GAP;
    const isFirst = !before || before.y !== label.y || gapBetween(before, label) > STRETCHED_GAP;
    return isBeside && isFirst && /\p{L}$/u.test(label.text) ? [{ label, value }] : [];
  });
  const inLine = groupsOf(labels, ({ label }) => Math.round(label.x + label.width));
  const ofLabels = [...inLine.values()].filter((alike) =>
    alike.some(({ label, value }) =>
      alike.some((other) => Math.abs(other.label.x - label.x) > 1 && Math.abs(other.value.x - value.x) < 1),
    ),
  );
  return new Set(ofLabels.flat().map(({ value: { page, x, y } }) => `${page} ${x} ${y}`));
}

/** "Jira      Service      Management,": the few words of a justified line stand far, but all equally far apart. */
function withStretchedWhole(print: Print): Print {
  const whole: Run[] = [];
  for (let at = 0; at < print.length; at++) {
    const run = print[at] as Run;
    const gap = print[at + 1] ? gapBetween(run, print[at + 1] as Run) : 0;
    let end = at;
    while (gap > CELL_GAP && isStretched(print[end], print[end + 1], gap)) end++;
    const last = print[end];
    const isBelow = ({ page, x, y, size }: Run) =>
      page === run.page && Math.abs(x - run.x) < 1 && run.y > y && run.y - y < LEADING * size;
    if (last && end - at > 1 && /\p{L},$/u.test(last.text) && print.some(isBelow)) {
      const text = print.slice(at, end + 1).map((word) => word.text);
      whole.push({ ...run, text: text.join(" "), width: last.x + last.width - run.x });
      at = end;
    } else whole.push(run);
  }
  return whole;
}

const isStretched = (one: Run | undefined, next: Run | undefined, gap: number) =>
  one !== undefined &&
  next?.page === one.page &&
  next.y === one.y &&
  next.font === one.font &&
  [one, next].every(({ text }) => !/\s/.test(text.trim())) &&
  Math.abs(gapBetween(one, next) - gap) < 0.03;

/** "Okapi Ltd and others2009 – 2014": the tab between them had no room left, and its file gives none. */
const withDatesApart = (run: Run): Run => ({
  ...run,
  text: run.text.replace(/(?<=\p{Ll}{3})(?=(?:19|20|25)\d\d ?[-–—] ?\S)/u, " "),
});

/** Fonts without the low quotation mark of German draw a high one further down. */
function onItsBaseline(run: Run, at: number, print: Print): Run {
  const next = print[at + 1];
  const isLowered = run.text === "”" && next && next.y - run.y > 0.3 * run.size && next.y - run.y < run.size;
  return isLowered ? { ...run, text: "„", y: next.y } : run;
}

/** Typesetting programs run a heading on behind the text above it when a blank line is forgotten. */
function withHeadingsBelow(print: Print): Print {
  const lookOf = ({ font, size }: Run) => `${font} ${size}`;
  const isOfHeadings = ([, alike]: readonly [string, readonly Run[]]) =>
    alike.filter(({ text }) => knownHeading(text.trim())).length > alike.length / 3;
  const looks = new Set([...groupsOf(print, lookOf)].filter(isOfHeadings).map(([look]) => look));
  let lineStart = 0;
  return print.map((run, at) => {
    const before = print[at - 1];
    if (before?.page !== run.page || before.y !== run.y) lineStart = run.x;
    const isRunOn =
      before?.page === run.page &&
      before.y === run.y &&
      /[\p{L}\d]{2}[.)]?$/u.test(before.text) &&
      run.size - before.size > 1 &&
      looks.has(lookOf(run)) &&
      gapBetween(before, run) < STRETCHED_GAP;
    return isRunOn ? { ...run, x: lineStart, y: run.y - run.size * HALF_A_LINE } : run;
  });
}

/** Writer draws the dash of "2563 - 2565" before its years, where Thai is set in a font of its own. */
function withSignsInOrder(print: Print): Print {
  const runs = [...print];
  for (let at = 0; at < runs.length - 1; at++) {
    const [sign, next] = [runs[at], runs[at + 1]] as [Run, Run];
    const isBefore = next.page === sign.page && next.y === sign.y && next.x + next.width <= sign.x;
    if (isBefore && sign.x - next.x - next.width < sign.size && /^[-–—/]$/.test(sign.text.trim()))
      runs.splice(at, 2, next, sign);
  }
  return runs;
}

/** What a font lacks comes from another: a hyphen is then drawn by itself, over the space that it left in its word. */
function withHyphensInPlace(print: Print): Print {
  const hyphens = print.filter(({ text }) => /^[-‐‑]$/.test(text.trim()));
  if (!hyphens.length) return print;
  const rows = groupsOf(print, ({ page, y }) => `${page} ${y}`);
  const filled = new Map<Run, string>();
  const placed = new Set<Run>();
  for (const hyphen of hyphens) {
    const around = rows
      .get(`${hyphen.page} ${hyphen.y}`)
      ?.find(({ text, x, width }) => text.length > 2 && x < hyphen.x && hyphen.x + hyphen.width < x + width);
    if (!around) continue;
    const text = filled.get(around) ?? around.text;
    const near = ((hyphen.x - around.x) / around.width) * text.length;
    const spaces = [...text.matchAll(/(?<=[\p{L}\d]) (?=[\p{L}\d])/gu)].map(({ index }) => index);
    const [at] = spaces.sort((one, other) => Math.abs(one - near) - Math.abs(other - near));
    if (at === undefined) continue;
    filled.set(around, `${text.slice(0, at)}-${text.slice(at + 1)}`);
    placed.add(hyphen);
  }
  return print.flatMap((run) => (placed.has(run) ? [] : { ...run, text: filled.get(run) ?? run.text }));
}

const gapBetween = (one: Run, next: Run) => (next.x - one.x - one.width) / Math.max(one.size, next.size, 1);

/** No Thai word begins with such a sign, and none ends with the vowels that are written before their consonant. */
const areOneWord = (one: Run, next: Run) =>
  /[\u0e40-\u0e44]$/.test(one.text) || /^[\u0e30-\u0e3a\u0e45\u0e47-\u0e4e]/.test(next.text);

/** "L E O N O R E   W A C H S M U T H": what parts the letters parts the words even more. */
const areSetWide = (one: Run, next: Run) =>
  one.font === next.font &&
  one.size === next.size &&
  [one, next].every(
    ({ text, width, size }) => text.length > 2 && /^\p{Lu}+$/u.test(text) && width > 0.85 * size * text.length,
  );

function isOverprint(one: Run, next: Run): boolean {
  return one.text === next.text && one.page === next.page && Math.hypot(one.x - next.x, one.y - next.y) < 1;
}

/** In a typewriter's font a space is as wide as a letter, and words begin at the same places line after line. */
function areOneSpaceApart(one: Run, next: Run): boolean {
  const space = next.x - one.x - one.width;
  return [one, next].every(({ text, width }) => Math.abs(width / text.length - space) < 0.02 * space);
}

/** Some fonts lose the dash between them. */
function areEndsOfRange(one: Run, next: Run): boolean {
  return (
    /\d{4}$/.test(one.text) &&
    datesIn(`${one.text.slice(-20)} ${next.text.slice(0, 20)}`).some(({ isRange }) => isRange)
  );
}

/** "1. Driver  2. Clerk": a wider space parts what is counted on one line. */
function countsOn(group: readonly Run[], run: Run): boolean {
  const [, number] = /^([2-9])[.)]/.exec(run.text) ?? [];
  const [last] = group.slice(-1);
  if (!number || !last || last.page !== run.page || last.y !== run.y || gapBetween(last, run) > STRETCHED_GAP)
    return false;
  const text = group.map((one) => one.text).join("");
  return /^1[.)]/.test(text) && [`${Number(number) - 1}.`, `${Number(number) - 1})`].some((one) => text.includes(one));
}

function goesOn(last: Run, run: Run, isFirst: boolean, isAtEdge: boolean): boolean {
  if (last.cell !== run.cell) return false;
  if (last.page !== run.page || Math.abs(last.y - run.y) > 0.5 * Math.max(last.size, run.size)) return false;
  const gap = gapBetween(last, run);
  if (gap < -1 || isOverprint(last, run) || run.text === BULLET_OF_ICON) return false;
  if (isFirst && /^[^\p{L}\p{N}]$/u.test(last.text)) return gap < BULLET_GAP;
  if (areOneWord(last, run) || areSetWide(last, run)) return gap < STRETCHED_GAP;
  if (areOneSpaceApart(last, run) || (gap < CELL_GAP && !isAtEdge && areEndsOfRange(last, run))) return true;
  // A table without padding lets the heading in its margin touch the text; "EDV-K" and "ENNTNISSE" are small capitals.
  const isSmallCapitals = last.font === run.font && /^\p{Lu}+$/u.test(run.text) && Math.abs(gap) < WORD_GAP;
  const couldBeText = last.size - run.size > 1 && /^[\p{Lu}\d]/u.test(run.text) && !isSmallCapitals;
  if (isFirst && couldBeText && knownHeading(last.text)) return false;
  if (isAtEdge || Math.abs(last.size - run.size) > 1) return gap < NARROW_GAP;
  const isInSentence = last.font === run.font && (/^\p{Ll}/u.test(run.text) || /[,.;]$/.test(last.text));
  return gap < (isInSentence ? STRETCHED_GAP : CELL_GAP);
}

/** Stands for an icon until its box is made: it begins a box, and only at the start of a line does it stay. */
const BULLET_OF_ICON = "\uE000";

/** An icon is a sign without a letter, or a lone one from a font in which nothing else is written. */
function withoutIcons(print: Print): Run[] {
  const isSign = ({ text }: Run) => [...text.trim()].length === 1;
  const fonts = [...groupsOf(print, ({ font }) => font)];
  const iconFonts = new Set(fonts.filter(([, runs]) => runs.every(isSign)).map(([font]) => font));
  const isForm = hasTicks(print.map(({ text }) => text));
  const touches = (one?: Run, next?: Run) =>
    one && next && Math.abs(one.y - next.y) < one.size && Math.abs(gapBetween(one, next) + 0.4) < 0.4 + WORD_GAP;
  return print.map((run, at) => {
    const text = withWholeLetters(run.text).replace(NO_LETTER, "").trim();
    const isLone = iconFonts.has(run.font) && !touches(print[at - 1], run) && !touches(run, print[at + 1]);
    const isBox = isForm && /[☐☑☒]/.test(text);
    const isIcon = !text || (isLone && !isBox && !/[-–—−|/&+·•,:@~→\d]/.test(text));
    return { ...run, text: isIcon ? BULLET_OF_ICON : withoutSpacing(text) };
  });
}

function boxOf(runs: readonly Run[], drawn: number): Box | [] {
  const [first] = runs;
  const main = commonest(
    runs,
    (run) => run,
    ({ text }) => text.length,
  );
  if (!first || !main) return [];
  const spans = spansOf(runs);
  const text = withoutSpacing(withWholeLetters(spans.map((span) => span.text).join("")));
  const end = Math.max(...runs.map(({ x, width }) => x + width));
  const size = Math.max(1, Math.round(main.size * 2) / 2);
  const lineEnd = runs.at(-1)?.lineEnd;
  return { text, x: first.x, end, size, spans, lineEnd, page: first.page, y: main.y, drawn, cell: first.cell };
}

const THAI = /[\u0e00-\u0e7f]/;

/** Of signs above or below a letter some files lose the width, which then looks like a narrow space. */
const TWO_SIGNS = /[\u0e31\u0e34-\u0e39\u0e48-\u0e4c]{2}$/;
const GAP_BEHIND_SIGNS = 0.2;

/** Behind the small raised letters of "7th" the space is small too. */
const spaceOf = (one: Run, next: Run) =>
  ((TWO_SIGNS.test(one.text) && THAI.test(next.text)) || (/\u0e4c$/.test(one.text) && next.text === "-")
    ? GAP_BEHIND_SIGNS
    : WORD_GAP) * Math.max(1, Math.min(one.size, next.size));

/** Another font begins another span only between words: accents, signs and other scripts come from a font of their own. */
function spansOf(runs: readonly Run[]): Span[] {
  const spans: Span[] = [];
  // A sign above a letter has no width and may stand further left than the letter ends.
  let end = 0;
  // What is asked of the last span: a long line would be read again for each of its runs.
  let [ending, hasLetter] = ["", false];
  runs.forEach((run, at) => {
    const before = runs[at - 1];
    const last = spans.at(-1);
    const isApart = before && !areOneWord(before, run) && run.x - end > spaceOf(before, run);
    end = Math.max(end, run.x + run.width);
    const space = isApart ? " " : "";
    const text = run.text === BULLET_OF_ICON ? `${BULLET} ` : run.text;
    if (last && !ending.endsWith(" ")) {
      last.text += space;
      ending += space;
    }
    if (last && !hasLetter) last.font = run.font;
    const isOtherScript = before && THAI.test(before.text) !== THAI.test(run.text);
    if (last && (last.font === run.font || isOtherScript || !/[\s,:]$/.test(ending))) {
      last.text += text;
      if (/\p{L}{2}/u.test(text)) last.lastFont = run.font;
    } else {
      spans.push({ text, font: run.font });
      hasLetter = false;
    }
    ending = text || ending;
    hasLetter ||= /\p{L}/u.test(text);
  });
  return spans.map((span) => ({ ...span, text: withWholeLetters(span.text) }));
}

/** What becomes of some boxes; null takes one out. */
export type Changes = Map<Box, Box | null>;

export const withChanges = (boxes: readonly Box[], changes: Changes): Box[] =>
  boxes.flatMap((box) => (changes.has(box) ? (changes.get(box) ?? []) : box));

/** Boxes on one baseline, page by page from top to bottom and each row from left to right. */
export function rowsOf(boxes: readonly Box[]): Box[][] {
  const rows: Box[][] = [];
  for (const box of boxes.toSorted((a, b) => a.page - b.page || b.y - a.y)) {
    const row = rows.at(-1);
    if (row?.[0] && areBeside(row[0], box)) row.push(box);
    else rows.push([box]);
  }
  return rows.map((row) => row.sort((a, b) => a.x - b.x));
}

function areBeside(one: Box, other: Box): boolean {
  return one.page === other.page && Math.abs(one.y - other.y) <= 0.5 * Math.min(one.size, other.size);
}
