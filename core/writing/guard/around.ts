// What stands around a date or a figure belongs to it: "since 2014" is not "until 2014", "12 tests a week" are not 12 weeks,
// and what was done for 5 customers was not done to them. It stays the same in any order of the words.
import { MONTHS } from "../../text/calendar";
import { isThai } from "../../text/thai";
import { isSmallWord } from "../../text/words";
import { wordsOf as listOf } from "../../wording/rule";
import { inFigures } from "./figures";
import { DAYS, UNITS_OF_TIME } from "./named/times";
import { beginningOf, wordsOf } from "./named/words";

interface Qualifier {
  words: ReadonlySet<string>;
  thai?: RegExp;
  of: "date" | "count";
  /** What a wording may not do with it. */
  never: readonly ("gain" | "lose")[];
  /** What says as much anywhere in the other text, or right before the figure. */
  told?: RegExp;
}

const words = (table: string): ReadonlySet<string> => new Set(listOf(table));

const QUALIFIERS: readonly Qualifier[] = [
  {
    words: words("since from starting beginning seit ab"),
    thai: /ตั้งแต่|เริ่ม/,
    of: "date",
    never: ["gain", "lose"],
    told: /\d ?[-–]|start|beg[aiu]n|now|today|present|current|join|heute|aktuell|\b(?:since|from|to|seit|ab|bis) (?:\p{L}+ )?\d|ปัจจุบัน|ตั้งแต่|ถึง|มา/iu,
  },
  {
    words: words("until till before bis vor"),
    thai: /ถึง|ก่อน/,
    of: "date",
    never: ["gain", "lose"],
    told: /\d ?[-–]|left|\b(?:until|till|to|before|bis|vor) (?:\p{L}+ )?\d|ถึง|ก่อน/iu,
  },
  {
    words: words("after nach"),
    thai: /หลัง/,
    of: "date",
    never: ["gain"],
    told: /since|after|later|seit|\bab\b|nach|หลัง/i,
  },
  { words: words("but except außer"), thai: /ยกเว้น/, of: "count", never: ["gain"] },
  { words: words("bis"), of: "count", never: ["lose"], told: /up to|bis|maximal|höchstens|ถึง|ไม่เกิน/i },
  { words: words("for with on für mit auf"), of: "count", never: ["lose"] },
];
const QUALIFYING = new Set(QUALIFIERS.flatMap((one) => [...one.words]));
/** These may stand between a qualifier and its date or figure. */
const BETWEEN =
  words(`as many about around roughly nearly almost approximately some only just up over more than least most ca circa etwa rund knapp fast nur
  mehr als zu early mid late end anfang mitte ende spring summer autumn winter sommer herbst the a an of its each every year jahr jahre`);
const LONGEST_IN_THAI = 14;

const DATE_NAMES = new Map(
  [...MONTHS, ...DAYS].flatMap((names, at) => names.flatMap((name) => (name.length > 2 ? [[name, at] as const] : []))),
);
const ANY_NAME = [...DATE_NAMES.keys()].sort((one, other) => other.length - one.length).join("|");
/** "May" and "Monday" have a capital. */
const capital = (names: string) => names.replace(/(?<=^|\|)\p{Ll}/gu, (letter) => letter.toUpperCase());
const ANCHOR = new RegExp(
  `(?<![\\p{L}\\d])(?<number>\\d(?:[\\d.]*\\d)?(?:[%×€$£฿¤]|CHF)?)|(?<![\\p{L}\\p{M}])(?<name>${capital(ANY_NAME).replaceAll(".", "\\.")})(?=s?(?!\\p{Ll}))`,
  "gu",
);
const YEAR = /^(?:(?:19|20)\d\d|25[4-7]\d)$/;
/** "09/2028" */
const MONTH_OF_YEAR = /(?<!\d)\d{1,2}[./](?=(?:19|20)\d\d)/g;
const CLAUSE_END = /[,;:!?()•–—\n]|\.(?= |$)/;
const SENTENCE_END = /[;!?\n]|\.(?= |$)/;
const PIECE_END = /[,;:!?()•–—\n]|\.(?= |$)| (?:and|und) |และ/;
/** Up to the second figure of "5 to 8". */
const RANGE = /\d\S* ?(?:[-–/]|(?:to|until|till|bis|auf|and|or|und|oder|ถึง)(?!\p{L})) ?(?:\p{L}+ )?$/u;

/** "Across 3 shifts" are still on them. */
const PREPOSITION =
  /(?<!\p{L})(?:across|among|at|between|by|from|in|of|over|to|an|bei|in|von|zu|zwischen)(?: \p{L}+)? $/iu;

interface Anchor {
  key: string;
  written: string;
  isDate: boolean;
  endsRange: boolean;
  qualifiers: readonly Qualifier[];
  hasPreposition: boolean;
  /** What is said right behind it. */
  after: string;
  /** What is said of it. */
  around: (end: RegExp) => string;
}

function qualifiersOf(before: string, isDate: boolean): Qualifier[] {
  const last = before.trimEnd().toLowerCase().split(/\s+/).reverse();
  const end = last.findIndex((word) => !QUALIFYING.has(word) && !BETWEEN.has(word) && !DATE_NAMES.has(word));
  const said = end < 0 ? last : last.slice(0, end);
  return QUALIFIERS.filter(
    ({ words, thai, of }) =>
      (of === "date") === isDate &&
      (said.some((word) => words.has(word)) || thai?.test(before.slice(-LONGEST_IN_THAI)) === true),
  );
}

/** No line and no summary has more, and each is held against all others. */
const MOST_ANCHORS = 40;

function anchorsIn(text: string): Anchor[] {
  const plain = inFigures(text.replace(MONTH_OF_YEAR, ""));
  return [...plain.matchAll(ANCHOR)]
    .slice(0, MOST_ANCHORS)
    .map(({ 0: written, index, groups: { number, name = "" } = {} }) => {
      const [before, after] = [plain.slice(0, index), plain.slice(index + written.length)];
      const isDate = !number || YEAR.test(number);
      return {
        key: number ?? `name ${DATE_NAMES.get(name.toLowerCase())}`,
        written,
        isDate,
        endsRange: RANGE.test(before),
        qualifiers: qualifiersOf(before, isDate),
        hasPreposition: !isDate && (isThai(text) || PREPOSITION.test(before)),
        after,
        around: (end) => `${before.split(end).at(-1)}${written}${after.split(end)[0]}`,
      };
    });
}

/** Those whose qualifiers are others than in the original. */
function isRequalified(anchor: Anchor, own: readonly Anchor[], text: string, original: string): boolean {
  if (anchor.endsRange || own.some(({ endsRange }) => endsRange)) return false;
  const known = new Set(tellingIn(original));
  return QUALIFIERS.some((one) => {
    if ((one.of === "date") !== anchor.isDate) return false;
    const had = own.filter(({ qualifiers }) => qualifiers.includes(one)).length;
    if (anchor.qualifiers.includes(one)) return one.never.includes("gain") && !had && !one.told?.test(original);
    // "Trips for 40 children" may become "drove 40 children", but not "40 children".
    const hasOwnVerb = !anchor.isDate && tellingIn(anchor.around(PIECE_END)).some((word) => !known.has(word));
    const isTime = UNITS_OF_TIME.some(([said]) => anchor.after.slice(0, LONGEST_UNIT).search(said) === 1);
    // "Siebenköpfig", "20-seitig"
    const isSaid =
      isTime || /^-?\p{L}/u.test(anchor.after) || one.told?.test(text) || anchor.hasPreposition || hasOwnVerb;
    return one.never.includes("lose") && had === own.length && !isSaid;
  });
}

const LONGEST_UNIT = 14;
const MOST_COUNTED = 3;

const isTelling = (word: string) =>
  !isSmallWord(word) &&
  !QUALIFYING.has(word.toLowerCase()) &&
  !/^\d/.test(word) &&
  !DATE_NAMES.has(word.toLowerCase()) &&
  !UNITS_OF_TIME.some(([, held]) => held.test(word));
const tellingIn = (text: string) => wordsOf(text.replaceAll("-", " ")).filter(isTelling).map(beginningOf);

const RANGE_END = /^ ?(?:[-–/]|to|or|bis|oder) ?\d+/;
/** "9 people" may be "9 colleagues", and "40 Stück" are whatever they are. */
const ANYTHING = /^(?:people|persons?|staff|pieces?|items|units|stück|leuten?|personen|mann)$/i;

/** "About 40 each day" counts what was named before. */
const HOW_OFTEN = /^(?:each|every|per|pro|je|jede[mnrs]?|\p{L}+lich|(?:dai|week|month|year|hour)ly)$/iu;

/** What a figure counts: "12 brown cows". Thai sets no spaces, so there it cannot be seen. */
function countedBy({ after, isDate }: Anchor): string[] {
  const [piece = ""] = after.replace(RANGE_END, "").split(PIECE_END);
  if (isDate || isThai(piece) || UNITS_OF_TIME.some(([said]) => piece.search(said) === 1)) return [];
  const words = piece
    .trim()
    .split(/[\s-]+/)
    .slice(0, MOST_COUNTED);
  const end = words.findIndex((word) => isSmallWord(word) || ANYTHING.test(word) || HOW_OFTEN.test(word));
  return tellingIn((end < 0 ? words : words.slice(0, end)).join(" "));
}

/** Those that count something else, or stand beside words of which the original says something else. */
function isMisplaced(anchor: Anchor, own: readonly Anchor[], text: string, original: string): boolean {
  const [known, all] = [new Set(tellingIn(original)), new Set(tellingIn(text))];
  const isKnown = (word: string) => known.has(word);
  const [counted, things] = [countedBy(anchor), own.flatMap(countedBy)];
  // What the original has nowhere stands for another word.
  const [piece = ""] = anchor.after.toLowerCase().split(PIECE_END);
  // "45 Kunden aus dem Tourismus" are "45 Tourismuskunden".
  const isSame = counted.some((word) => things.includes(word)) || things.some((thing) => piece.includes(thing));
  if (things.length && counted.some(isKnown) && !isSame) return true;
  const said = counted.some(isKnown) && !isSame ? counted : tellingIn(anchor.around(PIECE_END)).filter(isKnown);
  const nearIn = (end: RegExp) => own.flatMap((one) => tellingIn(one.around(end))).filter((word) => all.has(word));
  const isOfClause = things.length > 0 || anchor.isDate || unitBehind(anchor) !== undefined;
  const inClause = isOfClause ? nearIn(CLAUSE_END) : [];
  const near = inClause.length ? inClause : nearIn(SENTENCE_END);
  return said.length > 0 && near.length > 0 && !said.some((word) => near.includes(word));
}

/** "12 weeks", and in an original also "12h" */
const unitBehind = ({ after }: Anchor) =>
  UNITS_OF_TIME.find(([said]) => after.slice(0, LONGEST_UNIT).search(said) === 1);
const hasUnit = (unit: (typeof UNITS_OF_TIME)[number], { after }: Anchor) =>
  after.slice(0, LONGEST_UNIT / 2).search(unit[1]) >= 0;

export interface Kind {
  /** Then the words around are others. */
  isTranslation?: boolean;
}

/** The dates and figures of a text of which it says something else than the original. */
export function changedAround(text: string, original: string, { isTranslation = false }: Kind = {}): string[] {
  const told = anchorsIn(original);
  return anchorsIn(text).flatMap((anchor) => {
    const own = told.filter(({ key }) => key === anchor.key);
    if (!own.length) return [];
    const unit = unitBehind(anchor);
    const isOther =
      isRequalified(anchor, own, text, original) ||
      (!isTranslation && isMisplaced(anchor, own, text, original)) ||
      (unit !== undefined && !told.some((one) => hasUnit(unit, one)));
    return isOther ? anchor.around(PIECE_END).trim() : [];
  });
}

const NAME = /\p{Lu}[\p{L}'’&-]*(?: (?:of |& )?\p{Lu}[\p{L}'’&-]*)+/gu;
const WORKS = /work|employ|\bjob|arbeit|angestellt|tätig|ทำงาน/iu;
/** "Kept bees at Kestrel Farm", "Gardener, Kestrel Farm" */
const AT_WORK = /(?:^|[,:–-] ?|(?<!\p{L})(?:at|bei|joined)(?: the)? |ที่ ?)$/u;

/** Names that a text has from its original and gives to other work, or makes employers. */
export function movedNames(text: string, original: string): string[] {
  if (isThai(text)) return [];
  const lines = original.split("\n");
  const known = new Set(tellingIn(original));
  return [...new Set(original.match(NAME) ?? [])].flatMap((name) => {
    const at = text.indexOf(name);
    if (at < 0) return [];
    const own = lines.filter((line) => line.includes(name));
    const piece = `${text.slice(0, at).split(PIECE_END).at(-1)}; ${text.slice(at + name.length).split(PIECE_END)[0]}`;
    const isEmployer = own.some((line) => WORKS.test(line) || AT_WORK.test(line.slice(0, line.indexOf(name))));
    const said = tellingIn(piece).filter((word) => known.has(word));
    const near = new Set(own.flatMap(tellingIn));
    const isMoved = said.length > 0 && !said.some((word) => near.has(word));
    return isMoved || (WORKS.test(piece) && !isEmployer) ? name : [];
  });
}
