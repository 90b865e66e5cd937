// Where one line goes on with the text of the line above. Each rule sees one sign; the first that says something decides.
import { startsWithAction } from "../../text/deeds";
import { anyOf } from "../../text/plain";
import { isThai } from "../../text/thai";
import { isSmallWord } from "../../text/words";
import { datesIn, isSince } from "../dates";
import { PATTERNS, wordsFor } from "../patterns/patterns";
import { tellsOfPerson } from "../person/statements";
import { beginsDeed, DEED_AS_NOUN } from "../words/deeds";
import { type HasRoom, type IsFull, roomIn, SAME_EDGE } from "./full-lines";
import { joinedTexts, lacksObject, leadsOnInThai } from "./hyphens";
import { type Cell, type Line, lookOf } from "./line";
import { CHARACTER_WIDTH } from "./plain";
import { giveReason } from "./reasons";
import { SAME_GAP, type Spacing, spacingOf, startsSmall } from "./spacing";

const MOST_LINES_OF_A_POINT = 30;
const LONG_LINE = 70;
/** In letters: no item of a list is so long. */
const LONG_SENTENCE = 50;

interface Section extends Partial<Pick<Break, "hasWords" | "isRun" | "textFrom">> {
  alike?: readonly (readonly Line[])[];
  /** As far as the lines of the whole document reach. */
  hasRoomOnPage?: HasRoom;
  /** What stands on lines of its own more than once. */
  repeated?: ReadonlySet<string>;
}

/** Of the longest line's width: shorter lines end a paragraph. */
const FULL_IN_TEXT = 0.8;

/** In letters' heights; what begins further right is centred. */
const WIDEST_INDENT = 5;

function isIndented(first: Line | undefined, below: Line | undefined): boolean {
  const [cell, next, ...beside] = [first?.cells[0], ...(below?.cells ?? [])];
  const indent = cell && next ? cell.x - next.x : 0;
  return next !== undefined && !beside.length && indent > next.size && indent < WIDEST_INDENT * next.size;
}

/** Joins the lines that a page's width cut: one line for each point that the person made. */
export function joinWrapped(
  lines: readonly Line[],
  isFull: IsFull,
  {
    alike = [],
    hasWords = true,
    isRun = false,
    textFrom = Number.POSITIVE_INFINITY,
    hasRoomOnPage = () => false,
    repeated = new Set(),
  }: Section = {},
): Line[] {
  const points: Line[][] = [];
  const widest = Math.max(0, ...lines.flatMap(({ cells }) => cells.map(({ x, end }) => end - x)));
  const spacing = spacingOf(lines, isFull, alike);
  const hasRoom = roomIn(lines);
  const hasIndents = lines.filter((line, at) => isIndented(line, lines[at + 1])).length > 1;
  for (const [at, line] of lines.entries()) {
    const point = points.at(-1);
    const seen =
      point && point.length < MOST_LINES_OF_A_POINT
        ? breakAt(point, line, lines[at + 1], isFull, {
            spacing,
            hasWords,
            isRun,
            textFrom,
            widest,
            hasIndents,
            hasRoom,
            hasRoomOnPage,
            repeated,
          })
        : null;
    const { answer, rule } = seen ? decided(seen) : PARTED;
    giveReason(line.from, answer, rule);
    if (point && seen && answer) point.push({ ...line, isUnsure: THIN_RULES.has(rule) && couldBeginPoint(seen) });
    else points.push([line]);
  }
  return points.map((point) => point.reduce(joined));
}

const DEED = /^(?:\p{Lu}\p{Ll}{2,}ed|Brought|Cut|Ran|Wrote|Kept|Made|Took|Gave|Set|Taught|Sold|Oversaw) [\p{Ll}\d]/u;
/** Capital letters begin these at the head of a point only. */
const DUTY = new RegExp(`^(?:${anyOf(wordsFor("duties"))}) `);
/** One sentence has no two nouns in a row: "… im Labor", "Senkung der …". */
const NOUN_AT_END = /(?:\p{Lu}\p{Ll}{1,40}|[\d%])$/u;
const SENTENCE_END = /[.!?:]["”’)]?$/;
/** "for two" and "small firms"; "one" ends a name as well. */
const COUNTS = anyOf(PATTERNS.flatMap(({ numbers }) => numbers.slice(1)));
/** A text that ends so goes on. */
export const OPEN_END = new RegExp(
  `(?:[,&/(]|\\p{L}-|[\\s,](?:St|Dr|${anyOf(wordsFor("abbreviations"))})\\.|(?<!\\d)\\d{1,2}-|\\s(?:${anyOf(wordsFor("endsNoLine"))}|${COUNTS}|(?:${anyOf(wordsFor("roughly"))}) \\d[\\d.,]*))$`,
  "u",
);

/** "… and cellar work. My own idea:" */
const LABEL_AT_END = /\p{L}[.!?] \p{Lu}[^.:!?]{2,40}:$/u;

const RUN_ON = /^[|·•] ?\p{L}/u;

/** The file says that the page's width ended it. */
const isCutBefore = ({ lineEnd, drawn }: Cell, next: Cell) =>
  (lineEnd === "cut" || lineEnd === "space") && next.drawn !== undefined && next.drawn - 1 === drawn;

/** Thai needs no space where a line is cut, and has no small letters that would show it: a new point has its bullet. */
const couldBeCutInThai = ({ lineEnd, drawn, text }: Cell, next: Cell) =>
  lineEnd === "tight" &&
  next.drawn !== undefined &&
  next.drawn - 1 === drawn &&
  isThai(text.slice(-1)) &&
  isThai(next.text.slice(0, 1));

/** The cell that a line would go on with: the one it stands under. */
function cellAbove({ cells }: Line, next: Cell): Cell | undefined {
  const [before, last] = cells.slice(-2);
  // Only a word's space parts the dates from a text that goes on under them.
  const isNear = before && last && last.x - before.end < last.size;
  if (isNear && (OPEN_END.test(last.text) || (isCutBefore(last, next) && !/^\d{4}/.test(next.text)))) return last;
  // "2010   Diploma in cooking, Okapi College," above "grade 2.7", at the edge of the dates: the file says that it goes on.
  const isAtEdge = before && next.size > 0 && Math.abs(next.x - (cells[0]?.x ?? 0)) < SAME_EDGE;
  if (isAtEdge && last && isCutBefore(last, next) && !hasDates(next)) return last;
  // "Excel   | First Aid   | Forklift" above "licence": one text, however far apart its items stand.
  if (last && RUN_ON.test(last.text) && !RUN_ON.test(next.text)) return last;
  if (next.size || next.x > 0)
    return cells.findLast(({ x }) => x <= next.x + 3 * (next.size || CHARACTER_WIDTH)) ?? cells[0];
  return cells.toSorted((one, other) => other.text.length - one.text.length)[0];
}

/** In empty lines: two lines of one text hardly stand further apart. */
const SMALL_GAP = 0.3;

/** The place between two lines, and what can be seen there. */
interface Break {
  point: readonly Line[];
  above: Line;
  line: Line;
  /** The one after that. */
  below: Line | undefined;
  /** The text before the break and the text after it. */
  cell: Cell;
  next: Cell;
  isMarked: boolean;
  isSmall: boolean;
  isEnded: boolean;
  isOpen: boolean;
  isCut: boolean;
  /** The next word would have fitted behind the text above. */
  isRoomy: boolean;
  /** The next word would have fitted as far as the document's other lines reach. */
  hasRoom: boolean;
  /** The next line begins right below the first words behind the bullet. */
  hangs: boolean;
  spacing: Spacing;
  /** Single words are items here. */
  hasWords: boolean;
  /** Hobbies are mostly told in one run. */
  isRun: boolean;
  /** So long a line is one of a text here, and none of a list. */
  textFrom: number;
  /** Its paragraphs begin further right than they go on. */
  hasIndents: boolean;
  /** The width of the longest line. */
  widest: number;
  /** What stands on lines of its own more than once. */
  repeated: ReadonlySet<string>;
}

const beginsWithRange = (cell: Cell | undefined) =>
  datesIn(cell?.text ?? "").some(({ at, isRange }) => at === 0 && isRange);
/** "She cared for her mother" above "2011 – 2015." */
const isEndedByYears = ({ text }: Cell, next: Cell) =>
  /\p{Ll}$/u.test(text) && text.includes(". ") && /^\d[\d –-]+\d{4}\.$/.test(next.text);
const hasDates = ({ text }: Cell) => datesIn(text).length > 0;

/** "(bitte erst nach Absprache)" or "– 071 555 0118", and below it "Dr Monika Adler, Okapi AG" */
const isNextPerson = (above: string, next: string) =>
  /\)$|\d[\d ]{6,15}\d$/.test(above) &&
  /^(?:\p{Lu}\p{Ll}{1,3}\.? )?\p{Lu}\p{Ll}+ (?:\p{Lu}\. )?\p{Lu}[\p{L}'’-]+, /u.test(next);

function breakAt(
  point: readonly Line[],
  line: Line,
  below: Line | undefined,
  isFull: IsFull,
  {
    hasRoom,
    hasRoomOnPage,
    ...of
  }: Pick<Break, "spacing" | "hasWords" | "isRun" | "textFrom" | "widest" | "hasIndents" | "repeated"> & {
    hasRoom: HasRoom;
    hasRoomOnPage: HasRoom;
  },
): Break | null {
  const [above, next] = [point.at(-1), line.cells[0]];
  const cell = above && next && cellAbove(above, next);
  if (!above || !next || !cell || line.mark || isNextPerson(cell.text, next.text)) return null;
  // Where a page has more columns further down they are counted anew.
  const isSameEdge = startsSmall(next.text) && Math.abs(next.x - cell.x) < SAME_EDGE;
  if (line.column !== above.column && !isSameEdge) return null;
  const isMarked = Boolean(point[0]?.mark);
  // "Potting on" and "ส่งของ" end in small words too: only a sign shows that so short a line goes on, if it had room for more.
  const isShort = next.size > 0 && cell.text.length < SHORTEST_OPEN && hasRoomOnPage(above, cell, next);
  const isOpen =
    (OPEN_END.test(cell.text) && !(isShort && /\p{L}{2}$/u.test(cell.text))) ||
    LABEL_AT_END.test(cell.text) ||
    (!isShort && (leadsOnInThai(cell.text) || lacksObject(cell.text))) ||
    isEndedByYears(cell, next);
  const isBelow = next.size
    ? next.x >= cell.x - next.size / 2
    : next.x > 0 && Math.abs(next.x - cell.x) <= CHARACTER_WIDTH;
  return {
    ...{ point, above, line, below, cell, next, isMarked, isOpen, ...of },
    isSmall: startsSmall(next.text),
    isEnded: SENTENCE_END.test(cell.text) && !isOpen,
    isCut: isFull(above, cell, next) || (cell !== above.cells.at(-1) && isOpen),
    isRoomy: hasRoom(above, cell, next),
    hasRoom: hasRoomOnPage(above, cell, next),
    hangs: isMarked && isBelow && above.cells.length === 1,
  };
}

/** "Abschluss: Staatsexamen" */
const LABELLED = /^(?:\p{Lu}[\p{L}-]{2,25}: |[\u0e00-\u0e7f]{3,25} ?: ?)\S/u;
const WEB_ADDRESS = /^(?:https?:\/\/|www\.)\S+$/;

/** "Tel. 0171 …", "โทร. 08…", "E-mail: ann@…" */
const NUMBER_WITH_LABEL = new RegExp(
  `^(?:${anyOf(wordsFor("contactLabels"))})\\.?:? {0,2}(?:[+(]?\\d[\\d ()/-]{6}|\\S{1,60}@)`,
  "i",
);

/** "… | Email: ann@example.org", "… | 0171 …", "… | linkedin.com/in/ann": nothing goes on behind a whole address or number. */
const ENDS_IN_WAY = new RegExp(
  [
    "\\S@[\\w-]{1,60}(?:\\.[\\w-]{1,60}){0,3}\\.[a-z]{2,12}$",
    "[a-z\\d]\\.[a-z]{2,12}/[\\w./-]{1,60}(?<!-)$",
    `(?:[|·•,]|(?:^|\\s)(?:${anyOf(wordsFor("contactLabels"))})\\.?:?) {0,2}[+(]?\\d[\\d ()/-]{6,20}$`,
  ].join("|"),
  "i",
);

/** "Home by the Sea (Okapi" above "Care Ltd), Leer" */
const closesBracket = (above: string, below: string) => /\([^()]*$/.test(above) && /^[^()]*\)/.test(below);

/** Whether the text goes on, or nothing where the rule has no say. */
type Rule = (seen: Break) => boolean | undefined;

const whether = (holds: boolean, answer: boolean) => (holds ? answer : undefined);

const BEGINS_WITH_AND = new RegExp(`^(?:${anyOf(wordsFor("and"))})(?:\\s|[\u0e00-\u0e7f])`);

const LEGAL_FORM_FIRST = new RegExp(`^(?:${anyOf(wordsFor("legalForms"))})(?:\\.?,|\\.?$| & Co| \\()`);

/** "(clarinet)" alone is no item of its own. */
const WORD_IN_BRACKETS = /^\([\p{L}\p{M}]+\)$/u;

/** Where the widths of words are known, they come before all that words could mean. */
const MEASURED: Record<string, Rule> = {
  // Some type a space behind their last word too, or end lines within one text.
  "cut by the page's width": ({ line, cell, next, hasRoom, hangs }) =>
    whether(
      (isCutBefore(cell, next) || (hangs && couldBeCutInThai(cell, next))) &&
        !hasRoom &&
        line.gap < 1 &&
        cell.size === next.size,
      true,
    ),
  // Some end each line themselves, as on a typewriter.
  "ended by its owner": ({ cell: { lineEnd }, next, isOpen, isSmall, isCut }) =>
    whether(
      lineEnd === "over" &&
        !(isCut && (isOpen || (isSmall && !tellsOfPerson(next.text)))) &&
        !WORD_IN_BRACKETS.test(next.text),
      false,
    ),
  // Letters and books indent the first line of a paragraph: whatever the next one begins with, it goes on.
  "below an indented line": ({ point: [first], line, cell, next, isMarked, hasIndents, widest }) => {
    const isLong = cell.text.length >= LONG_SENTENCE && cell.end - next.x >= FULL_IN_TEXT * widest;
    const isText = hasIndents && isIndented(first, line) && !isMarked && line.gap < 1;
    return whether(isText && isLong && lookOf(cell) === lookOf(next), true);
  },
  // "…, Okapi Großhandel" above "GmbH, Leer"
  "a legal form alone": ({ line, cell, next }) =>
    whether(line.gap < 1 && LEGAL_FORM_FIRST.test(next.text) && /[\p{L}\p{M})]$|& Co\.$/u.test(cell.text), true),
  // Only its owner can have ended a line behind which the next word had room, unless it is one of a long sentence: a browser
  // may cut that earlier, so that no word stands alone on the last line.
  "room for the next word": ({ cell, next, isRoomy, isOpen, isSmall, hangs }) => {
    const mayBeCutEarlier = hangs || (isSmall && cell.text.length > LONG_SENTENCE && !isSince(next.text));
    return whether(isRoomy && !isOpen && !mayBeCutEarlier && !BEGINS_WITH_AND.test(next.text), false);
  },
};

const ANYWHERE: Record<string, Rule> = {
  "cells of their own": ({ line, isSmall }) =>
    whether(line.cells.length > 1 && (!isSmall || line.cells.some(hasDates)), false),
  "a web address": ({ cell }) => whether(WEB_ADDRESS.test(cell.text), false),
  "another way to reach somebody": ({ next }) =>
    whether(
      NUMBER_WITH_LABEL.test(next.text) ||
        (/^\S{0,30}@\S+\.|^\+?[\d(][\d\s()/-]{7,}$/.test(next.text) && !/^@/.test(next.text) && !hasDates(next)),
      false,
    ),
  "a way to reach somebody above": ({ cell, next }) =>
    whether(/^\p{Lu}/u.test(next.text) && ENDS_IN_WAY.test(cell.text.slice(-LONG_LINE)), false),
  // "Chess, brass band" and "(clarinet), baking", or "(clarinet)" alone
  "brackets within a list": ({ line, cell, next, isEnded }) =>
    whether(line.gap < 1 && !isEnded && cell.text.includes(",") && /^\([^()]+\)(?:, |$)/.test(next.text), true),
  "an open bracket": ({ line, cell, next }) => whether(line.gap < 1 && closesBracket(cell.text, next.text), true),
  "a gap": ({ point: [first], line, cell, next, isMarked, isSmall, isOpen, isEnded, isCut, spacing }) => {
    // Thai has no small letters that would show it, but a text stands further from what is above than its own lines do.
    const isOfThaiText = isCut && isThai(next.text) && line.gap < Math.min(1, first?.gap ?? 0) - SAME_GAP;
    // "What people brought in" is over where an empty line follows.
    const isMidSentence =
      (isSmall || isOfThaiText || (isOpen && next.size > 0)) &&
      !isEnded &&
      (isMarked ||
        (next.size > 0 &&
          (cell.text.length >= 50 || (isSmall && isCut && line.gap < SMALL_GAP && !startsSmall(cell.text)))));
    // Where points have bullets, a new one would have shown its own.
    const leading = spacing.leading + (isMarked ? 4 : 1) * SAME_GAP;
    return whether(line.gap > (isMidSentence ? 1.5 : next.size ? leading : 0), false);
  },
  // "since 2019" begins small, but behind an empty line, or below dates that stand first too, it opens the next entry.
  "dates of the next entry": ({ point: [first], line, next, isOpen }) => {
    const isApart = line.gap >= 1 || beginsWithRange(first?.cells[0]);
    return whether(!isOpen && isApart && beginsWithRange(next), false);
  },
  "dates at the start": ({ next, isSmall, isOpen, hangs }) => {
    const [date] = isSmall || isOpen ? [] : datesIn(next.text);
    // "• Renewed the front of a house with 64" above "flats (2021 – 2023)", which stands below the text of the point
    if (hangs && date && date.at > 0) return undefined;
    return whether(Boolean(date && (next.size ? date.isRange && date.at === 0 : date.isRange || date.at === 0)), false);
  },
  "names with dates": ({ cell, next, isSmall, isOpen, isCut, hangs }) => {
    const date = isOpen || next.text.length > LONG_LINE ? undefined : datesIn(next.text).at(-1);
    // Some languages write their months small. "since 2019" below a full line is the rest of a point.
    // So it is behind a small word, with which no name ends: "Nursing Council, registered".
    const isRest = isCut && (hangs || (isSince(next.text) && /\s\p{Ll}+$/u.test(cell.text)));
    const couldBegin = !isSmall || (date?.at === 0 && !isRest);
    const isBelowText = hangs && date !== undefined && date.at > 0;
    const isOfHead = date?.isRange === true && date.end >= next.text.length - 1 && couldBegin && !isBelowText;
    return whether(isOfHead, false);
  },
  "names with dates above": ({ cell, isSmall, isOpen, isCut, hangs }) => {
    const isClosed = /[\d\p{L}][)\]]$/u.test(cell.text);
    const isLong = cell.text.length > LONG_LINE && !isClosed;
    // Some begin every line small; only a full one goes on so.
    if ((isSmall && isCut) || isOpen || (hangs && !isClosed) || isLong) return undefined;
    const date = datesIn(cell.text).at(-1);
    const isAtEnd = date?.isRange === true && date.end >= cell.text.length - 1;
    if (hangs) return whether(isAtEnd && !isSmall, false);
    return whether(isAtEnd || (!isCut && beginsWithRange(cell)), false);
  },
  // "Okapi Diploma (2024)   • First Aid (2021)   • Site" above "Safety Card (2022)": a new item would have its sign.
  "an item of a run": ({ above, line, cell, isCut, isMarked, isEnded }) =>
    whether(isCut && !isMarked && !isEnded && line.gap < 1 && above.cells.length > 1 && RUN_ON.test(cell.text), true),
  "a label below": ({ next, isMarked, isSmall, isOpen }) =>
    whether(!isSmall && (/^[^:]{3,40}:$/.test(next.text) || (!isMarked && !isOpen && LABELLED.test(next.text))), false),
  "a new deed": ({ cell, next, isMarked, isSmall, isOpen, isEnded }) => {
    const { text } = next;
    const isDeed =
      startsWithAction(text) ||
      beginsDeed(text) ||
      DEED.test(text) ||
      DUTY.test(text) ||
      (DEED_AS_NOUN.test(text) && NOUN_AT_END.test(cell.text));
    return whether(!isSmall && !isOpen && !isMarked && !isEnded && isDeed, false);
  },
  "a capital letter": ({ cell, next, isMarked, isOpen, isEnded, spacing: { hasFullStops, hasCapitalNouns } }) => {
    // German writes nouns large in mid-sentence too, but no "Beim".
    const [first = ""] = next.text.split(" ", 1);
    const begins = hasCapitalNouns ? /^\p{Lu}/u.test(first) && isSmallWord(first) : NEW_WORD.test(next.text);
    const isNew = begins && SMALL_WORD_AT_END.test(cell.text.slice(-LONG_LINE));
    return whether(isNew && !isMarked && !isOpen && !isEnded && !hasFullStops(cell), false);
  },
};

/** Where only names have capital letters, such a word behind a small one begins a new point. */
const NEW_WORD = /^\p{Lu}\p{Ll}+ (?:\p{Ll}|\d)/u;
const SMALL_WORD_AT_END = /(?:^|\s)(?:\p{Ll}[\p{L}’'-]*|\d[\d.,%]*)$/u;

/** "Extension", "กัด 2567", "2021", but no "CPR" */
const LAST_WORD = /^(?:(?:\p{Lu}?\p{Ll}+|[\u0e00-\u0e7f]+)(?: (?:19|20|25)\d\d)?|(?:19|20|25)\d\d)$/u;

/** "Reading, rock", but no "Football (Leeds, 2nd team)" */
const COMMA_BEFORE_LAST = /, [^()]*$/;

/** A shorter line is an item of a list, which may fill a narrow column by chance. */
const SHORTEST_CUT = 32;
/** A comma at its end may be a habit in a list of short items. */
const SHORTEST_OPEN = 24;

const IN_PRINT: Record<string, Rule> = {
  // Under a bullet the text hangs; what begins further left is something else.
  "further left": ({ above, cell, next, isMarked, isSmall, isOpen }) => {
    const isBesideDates = isOpen && cell !== above.cells[0];
    // Some wrap a point below its bullet. Thai has no small letters that would show it.
    const room = !isMarked ? SAME_EDGE : isThai(next.text) ? next.size / 2 : next.size;
    return whether(next.x < cell.x - room && !isSmall && !isBesideDates, false);
  },
  // Of somebody's own portrait every line goes on but the last.
  "a line of a text": ({ line, cell, next, isMarked, isEnded, textFrom, widest, spacing }) =>
    whether(
      cell.text.length >= textFrom &&
        !isMarked &&
        !isEnded &&
        lookOf(cell) === lookOf(next) &&
        Math.abs(cell.x - next.x) < SAME_EDGE &&
        line.gap <= spacing.leading + SAME_GAP &&
        cell.end - cell.x >= FULL_IN_TEXT * widest,
      true,
    ),
  // A list may stand further in than the names above it.
  "further in": ({ cell, next, isMarked, isSmall, isOpen }) =>
    whether(next.x > cell.x + 0.8 * next.size && !isMarked && !isSmall && !isOpen, false),
  // Typesetters that stretch letters to fill a line make a font of each width.
  "another font": ({ cell, next, isSmall, isOpen, isCut, hasRoom, hangs }) =>
    whether(
      !cell.spans.some(({ font, lastFont }) => [font, lastFont].includes(next.spans[0]?.font)),
      isCut && !hasRoom && (isSmall || isOpen || hangs),
    ),
  "a full line": ({ isSmall, isOpen, isCut, hangs }) => whether(isCut && (hangs || isSmall || isOpen), true),
  "an open end": ({ cell, isSmall, isOpen, isCut, hangs }) =>
    whether(
      !isCut && isOpen && (isSmall || hangs || /\p{L}$/u.test(cell.text) || cell.text.length >= SHORTEST_OPEN),
      true,
    ),
  // Where short lines stand as close as those of one text, closeness says nothing, unless commas part the items.
  "a cut item": ({ line, cell, isCut, isEnded, isRun, spacing }) => {
    const { isSpaced, areItems, leading, isTight, isEven } = spacing;
    const isClose = line.gap <= leading + SAME_GAP && !isTight && !isEven && isSpaced(cell);
    return whether(
      isCut && !isEnded && isClose && (!areItems(cell) || (isRun && COMMA_BEFORE_LAST.test(cell.text))),
      true,
    );
  },
  // "Nurse, Interdisciplinary" and "Intensive Care Unit" in one bold type, above an employer in another
  "a cut heading": ({ line, below, cell, next, isCut, isMarked, isEnded }) => {
    // On top of the next column stands something else.
    const [look, after] = [lookOf(next), below?.column === line.column ? below.cells[0] : undefined];
    const isAlone = line.gap < 1 && lookOf(cell) === look && after !== undefined && lookOf(after) !== look;
    return whether(isCut && isAlone && !isMarked && !isEnded, true);
  },
  // "Yes, Ukraine Permission" and "Extension": one short word that had no room is the rest of its item.
  "the rest of an item": ({ cell, next, isCut, isMarked, isEnded, hasWords }) =>
    whether(
      !hasWords &&
        isCut &&
        !isMarked &&
        !isEnded &&
        LAST_WORD.test(next.text) &&
        2 * next.text.length <= cell.text.length &&
        !tellsOfPerson(next.text),
      true,
    ),
  "an item of a list": ({ point, cell, next, spacing }) =>
    whether(
      cell.text.length < SHORTEST_CUT && (point.length === 1 || (spacing.areItems(cell) && /^\p{L}/u.test(next.text))),
      false,
    ),
  "a small letter": ({ point, isSmall, isEnded }) =>
    whether(isSmall && !isEnded, !startsSmall(point[0]?.cells.at(-1)?.text ?? "")),
  "dates beside": ({ above }) =>
    whether(above.cells.length > 1 && above.cells.some((one) => one.text.length < 30 && hasDates(one)), false),
  "a full stop": ({ above, line, cell, isEnded, isCut, spacing: { isSpaced, isTight } }) =>
    whether(isEnded, isCut && line.page === above.page && isSpaced(cell) && !isTight && !cell.text.endsWith(":")),
  // Browsers end a line early so that no word stands alone on the last one.
  prose: ({ above, line, cell, next, isCut, hasRoom, isMarked, hangs, spacing: { hasFullStops, isSpaced } }) => {
    const isProse = /(?: \p{Ll}.*){3}|^[\u0e00-\u0e7f]{30}/u.test(cell.text.slice(0, 200));
    const isUnder = (hangs || !isMarked) && Math.abs(next.x - cell.x) < next.size && lookOf(cell) === lookOf(next);
    // Thai parts what somebody did by spaces: two points in one read well, half a sentence does not.
    const isThaiText = cell.text.length > LONG_LINE && isThai(cell.text.slice(-1)) && isThai(next.text);
    const goesOn = hasFullStops(cell) || isThaiText || (isSpaced(cell) && line.page === above.page);
    // Thai has neither capital letters nor full stops: that a line is short is the one sign of its end.
    const isShortThai = hasRoom && isThai(cell.text.slice(-1)) && isThai(next.text);
    return isCut || (isProse && isUnder && goesOn && !isShortThai);
  },
};

const IN_TEXT: Record<string, Rule> = {
  "below a bullet's text": ({ hangs }) => whether(hangs, true),
  "a small letter": ({ cell, isMarked, isSmall, isEnded, isOpen, isCut }) => {
    const isLong = cell.text.length >= 40 || isOpen;
    return whether(isSmall, isMarked ? !isEnded || isCut : !isEnded && !cell.text.endsWith(";") && isLong);
  },
  "an open end": ({ cell, isOpen }) => whether(isOpen, cell.text.length >= 30),
  "a label": ({ next }) => whether(/^[^:]{2,30}:(?: |$)/.test(next.text), false),
  "a full line": ({ cell, next, isMarked, isEnded, isCut }) => {
    if (!isMarked) return isCut && !isEnded;
    const endsSentence = SENTENCE_END.test(next.text);
    return isEnded ? isCut && endsSentence : isCut || (cell.text.length >= LONG_LINE && endsSentence);
  },
};

const PRINT_RULES = Object.entries({ ...MEASURED, ...ANYWHERE, ...IN_PRINT });
const TEXT_RULES = Object.entries({ ...ANYWHERE, ...IN_TEXT });

interface Decision {
  /** Whether the text goes on. */
  answer: boolean;
  /** The name of the rule that said so. */
  rule: string;
}

const PARTED: Decision = { answer: false, rule: "" };

function decided(seen: Break): Decision {
  for (const [rule, says] of seen.next.size ? PRINT_RULES : TEXT_RULES) {
    const answer = says(seen);
    if (answer !== undefined) return { answer, rule };
  }
  return PARTED;
}

/** They go by the width of the page, which a point can fill by chance. */
const THIN_RULES: ReadonlySet<string> = new Set(["prose", "a full line"]);

/** A capital letter begins the next point, or a name; in German a noun too, but hardly behind another noun. */
function couldBeginPoint({ cell, next, isMarked, isSmall, isOpen, spacing }: Break): boolean {
  const isName = spacing.hasCapitalNouns && !/\p{Lu}\p{Ll}{1,40}$/u.test(cell.text.slice(-LONG_LINE));
  return !isMarked && !isSmall && !isOpen && !isName && /^\p{Lu}/u.test(next.text);
}

function joined(point: Line, line: Line): Line {
  const [next] = line.cells;
  const cell = next && cellAbove(point, next);
  const whole = { ...point, from: [...point.from, ...line.from], isUnsure: point.isUnsure || line.isUnsure };
  if (!next || !cell) return whole;
  const below = line.cells.map(({ text }) => text).join(" ");
  const both = joinedTexts(cell.text, below, cell.lineEnd);
  const space = both.endsWith(` ${below}`) ? " " : "";
  const [last, [opening, ...later]] = [cell.spans.at(-1), next.spans];
  const isSameFont = last && [last.font, last.lastFont].includes(opening?.font);
  const spans =
    last && opening && (isSameFont || /[,-]\s*$/.test(last.text) || closesBracket(cell.text, next.text))
      ? [
          ...cell.spans.slice(0, -1),
          { ...last, text: joinedTexts(last.text.trimEnd(), opening.text, cell.lineEnd) },
          ...later,
        ]
      : [...cell.spans.slice(0, -1), ...(last ? [{ ...last, text: last.text + space }] : []), ...next.spans];
  const { lineEnd, drawn } = line.cells.at(-1) ?? next;
  const text = { ...cell, text: both, spans, lineEnd, drawn };
  return { ...whole, cells: point.cells.map((one) => (one === cell ? text : one)) };
}
