import { isThai } from "../../text/thai";
import { isJobTitle, titleEvidence } from "../../trades/titles";
import { roomIn, SAME_EDGE } from "../lines/full-lines";
import { DOCUMENT_TITLE } from "../lines/furniture";
import { joinedTexts } from "../lines/hyphens";
import { type Line, lookOf, passageOf, wordsOf } from "../lines/line";
import { couldBeTown, placeIn } from "../place";
import type { Detail, Passage, Person } from "../reading";
import { knownHeading } from "../sections/heading-words";
import { headingWithoutCapitals, smallWordsIn, titleWithoutCapitals } from "../words/capitals";
import { isCountry } from "../words/places";
import { detailsOf, type Item, isLabel, itemsOf, PHOTO, WANTED_JOB } from "./details";
import { greetingIn, isNamedAgain, nameAmong, saysHello } from "./name";
import { isNameInOtherScript } from "./scripts";
import { isStatement } from "./statements";

interface Introduction {
  person: Person;
  /** Sentences under the name: a summary without a heading. */
  summary: Passage[];
  unplaced: Passage[];
  /** What says the name or the town once more, and how to reach somebody else. */
  furniture: Passage[];
}

const HEADLINE_LABEL =
  /^(?:(?:(?:current|present) )?position|occupation|profession|beruf|อาชีพ|ตำแหน่งที่ทำ(?:อยู่)?|ตำแหน่งปัจจุบัน)$/i;
const LONGEST_HEADLINE = 110;
/** "Blaster (licence under section 20, valid to 04/2029)" */
const PERMIT = / \([^()]*\d{4}[^()]*\)$/;
/** A conscript was a soldier for a while, and "Seafarer bio-data" names the document. */
const NO_HEADLINE = new RegExp(`${DOCUMENT_TITLE.source}|เกณฑ์ทหาร|wehrdienst`, "iu");
/** Too short to tell by its small words, and a summary all the same: "Brewer with six years in export." */
const SELF_PORTRAIT = /^.{3,60} (?:with|mit) (?:.{0,20} (?:years|Jahren)|experience|Erfahrung) .{10}/;
const NICKNAME = /^\([\p{L}\p{M}]{2,15}\)$/u;
const SUMMARY_LABEL = /^(?:(?:Career )?Objective|Summary|Profile?|Kurzprofil|Berufsziel):? +(?=\p{Lu}\p{Ll})/u;

function isProse(line: Line): boolean {
  // "0491 570 156 (leave a message, I am often in the field)"
  const text = wordsOf(line).replace(/(?<=^[+\d][\d ()/-]{6,20}) \([^()]*\)$/, "");
  if (/[@|]|\d{5}/.test(text) || isStatement(text)) return false;
  return (
    smallWordsIn(text) > 6 || SELF_PORTRAIT.test(text) || /^(?!.*\d{4})[\u0e00-\u0e7f][\u0e00-\u0e7f\w ]{69}/.test(text)
  );
}

/** The line says how to reach somebody and nothing else. */
export function isDetails(line: Line): boolean {
  const found = isProse(line) ? [] : itemsOf([line]).map(detailsOf);
  return found.length > 0 && found.every(({ details, rest }) => !rest && details.some(({ kind }) => kind !== "other"));
}

const isRightBelow = ({ line }: Item, above: Detail, lines: readonly Line[]) =>
  lines[lines.indexOf(line) - 1]?.from.some((at) => above.from.includes(at)) === true;

/** "in Halle" right below "geboren am 02.11.1992" */
const isBirthplace = (item: Item, above: Detail, lines: readonly Line[]) =>
  /^in \p{Lu}/u.test(item.text) && /\d{4}$/.test(above.text) && isRightBelow(item, above, lines);

/** "20110" right below "อ.ศรีราชา จ.ชลบุรี", which filled its column */
const isPostcode = (item: Item, above: Detail, lines: readonly Line[]) =>
  above.kind === "address" && /^\d{5}$/.test(item.text) && /\D$/.test(above.text) && isRightBelow(item, above, lines);

/** "ANGABEN ZUR PERSON" beside the address heads what follows, and names none of it. */
const withoutHeading = (line: Line): Line => {
  const [label, ...values] = line.cells;
  return label && values.length && knownHeading(label.text) === "contact" && !isLabel(label.text)
    ? { ...line, cells: values }
    : line;
};

/** What the items around the name hold: details, words that are left, and what is nobody's business. */
function sortedItems(items: readonly Item[], name: ReturnType<typeof nameAmong>, lines: readonly Line[]) {
  const details: Detail[] = [];
  const left: Item[] = [];
  const furniture: Passage[] = [];
  const last = name?.items.at(-1);
  for (const item of name?.items ?? [])
    if (greetingIn(item.text)) furniture.push(passage(greetingIn(item.text).trim(), [item]));
  for (const item of items) {
    if (name?.items.includes(item) && !(item === last && name.rest)) continue;
    const found = detailsOf(item === last ? { ...item, label: "", text: name?.rest ?? "" } : item);
    const above = details.at(-1);
    const goesOn =
      above &&
      !found.details.length &&
      (above.kind === "other" ? isBirthplace(item, above, lines) : isPostcode(item, above, lines));
    if (goesOn) {
      above.text += ` ${found.rest}`;
      above.from = [...above.from, ...item.from];
      continue;
    }
    details.push(...found.details);
    if (found.rest) left.push({ ...item, text: found.rest });
    if (found.spare) furniture.push(passage(found.spare, [item]));
  }
  const whole = withHeadlinesWhole(left, last);
  const cutHeadline = headlineCutIn(whole, lines);
  if (cutHeadline) whole.splice(whole.indexOf(cutHeadline[0]), 2, wholeOf(cutHeadline));
  return { details: details.map((detail) => asOrigin(detail, details, lines)), left: whole, furniture };
}

/** "Austria" among the date of birth and the children is where somebody comes from. */
function asOrigin(detail: Detail, details: readonly Detail[], lines: readonly Line[]): Detail {
  if (detail.kind !== "address" || detail.label || !isCountry(detail.text)) return detail;
  const at = lines.findIndex(({ from }) => detail.from.some((one) => from.includes(one)));
  const others = details.filter(({ kind, text }) => kind === "address" && text !== detail.text);
  const isBeside = ({ from }: Detail) =>
    from.some((one) => [at, at - 1].some((near) => lines[near]?.from.includes(one)));
  return others.length && !others.some(isBeside) ? { ...detail, kind: "other" } : detail;
}

/** "Leeds" under the name, and "62 Mill Lane, Leeds LS1 4AB" among the contact details */
const isSaidAgain = (one: Detail, details: readonly Detail[]) =>
  one.kind === "address" &&
  !one.label &&
  details.some((other) => other !== one && other.kind === "address" && holdsWhole(other.text, one.text));

/** The trade below the name, or the item that names it. */
function headlineAmong(items: readonly Item[], name: Item | undefined, lines: readonly Line[]): Item | undefined {
  // Below a name stand mottos and "married, two children" as often as a trade that no list knows.
  const underName = (item: Item) =>
    name && titleEvidence(item.text) > 0 && item.size > 0 && lines.indexOf(item.line) === lines.indexOf(name.line) + 1;
  return (
    items.find(({ text }) => text.split(/ [/–—-] /).some(isJobTitle) && !NO_HEADLINE.test(text)) ??
    items.find(underName)
  );
}

/** Reads the lines that introduce a person. */
export function introductionIn(written: readonly Line[]): Introduction {
  const lines = written.map(withoutHeading);
  const items = itemsOf(lines.filter((line) => !isProse(line)));
  const name = nameAmong(items);
  const last = name?.items.at(-1);
  const { details: told, left, furniture } = sortedItems(items, name, lines);
  const inOtherScript = left.find(({ text }) => name && isNameInOtherScript(text, name.text));
  const short = left.filter((item) => item !== inOtherScript && item.text.length <= LONGEST_HEADLINE);
  const headline = headlineAmong(short, last, lines);
  const title = told.find(({ label }) => HEADLINE_LABEL.test(label)) ?? headline;
  const wanted = told.filter((detail) => WANTED_JOB.test(detail.label));
  const place = placeAmong(
    told,
    short.filter((item) => item !== headline),
  );
  const saidAgain = told.filter((one) => isSaidAgain(one, told));
  const details = told.filter((detail) => !saidAgain.includes(detail));
  const surroundings = {
    details,
    place,
    lines,
    name: last && name ? { ...last, text: name.text } : undefined,
    headline,
  };
  const ofAddress = linesOfAddress(left, surroundings);
  for (const item of ofAddress) {
    const below = details.findIndex(({ from }) => (from[0] ?? 0) > (item.from[0] ?? 0));
    const address = { kind: "address" as const, label: "", ...passage(item.text, [item]) };
    details.splice(below < 0 ? details.length : below, 0, address);
  }
  const others = left.filter((item) => item !== headline && !ofAddress.includes(item));
  if (inOtherScript) {
    const nickname = others.slice(others.indexOf(inOtherScript) + 1).find(({ text }) => NICKNAME.test(text));
    const parts = nickname ? [inOtherScript, nickname] : [inOtherScript];
    details.unshift({ kind: "other", label: "", ...passage(parts.map(({ text }) => text).join(" "), parts) });
    others.splice(0, others.length, ...others.filter((item) => !parts.includes(item)));
  }
  const isKnown = ({ text }: Item) =>
    (place !== null && text.startsWith(place.text) && withTown(text) === place.text) ||
    (name !== null && (isNamedAgain(text, name.text) || saysHello(text)));
  const used = new Set(items.flatMap(({ from }) => from));
  const unused = lines.filter((line) => !isProse(line) && !line.from.some((at) => used.has(at))).map(passageOf);
  return {
    person: {
      name: name && passage(name.text, name.items),
      headline: title
        ? passage(titleWithoutCapitals(title === headline ? title.text : title.text.replace(PERMIT, "")), [title])
        : null,
      place,
      details: details.filter((detail) => !wanted.includes(detail)),
    },
    summary: [
      ...lines.filter(isProse).map(withoutSummaryLabel),
      ...wanted
        .filter((detail) => detail !== title)
        .map(({ label, text, from }) => ({ text: `${headingWithoutCapitals(label)}: ${text}`, from })),
    ],
    unplaced: [
      ...others.filter((item) => !isKnown(item)).map((item) => passage(item.text, [item])),
      ...unused.filter(({ text }) => !PHOTO.test(text)),
    ],
    furniture: [
      ...furniture,
      ...saidAgain.map(({ text, from }) => ({ text, from })),
      ...others.filter(isKnown).map((item) => passage(item.text, [item])),
      ...unused.filter(({ text }) => PHOTO.test(text)),
    ],
  };
}

const withoutSummaryLabel = (line: Line): Passage => {
  const { text, from } = passageOf(line);
  return { text: text.replace(SUMMARY_LABEL, ""), from };
};

const POSTCODE_BEHIND = /^(?:[ ,]+[A-Z\d][A-Z\d ]{3,9})?$/;

/** One address ends in the other, but for its postcode. */
function holdsWhole(address: string, part: string): boolean {
  const at = ` ${address}`.lastIndexOf(` ${part}`);
  return at > 0 && POSTCODE_BEHIND.test(address.slice(at + part.length));
}

interface Surroundings {
  details: readonly Detail[];
  place: Passage | null;
  lines: readonly Line[];
  name: Item | undefined;
  headline: Item | undefined;
}

const LONGEST_LINE_OF_ADDRESS = 45;
/** Lines of one address stand this close, in empty lines. */
const ADDRESS_GAP = 0.6;

/**
 * "The Old Bakery", "c/o Brandl", "คอนโดริมคลอง ห้อง 512": nobody knows every house, but what stands right above a street or a
 * town is one. Right below the name it may be a trade or a motto, unless it has a number.
 */
function linesOfAddress(items: readonly Item[], { details, place, lines, name, headline }: Surroundings): Item[] {
  const found: Item[] = [];
  const belongs = (line: Line | undefined) =>
    line !== undefined &&
    (found.some((item) => item.line === line) ||
      details.some(
        ({ kind, label, from }) => kind === "address" && !label && from.some((at) => line.from.includes(at)),
      ));
  for (const item of items.toReversed()) {
    const { text, label, line } = item;
    const at = lines.indexOf(line);
    const below = lines[at + 1];
    const isHouse =
      belongs(below) &&
      below?.column === line.column &&
      below.gap < ADDRESS_GAP &&
      (/\d/.test(text) || lines[at - 1] !== name?.line || name?.line.column !== line.column) &&
      wordsOf(line) === text;
    // "Knockmore, Gort, Co. Galway", "อ่อนนุช กรุงเทพฯ"
    const village = place && text.endsWith(place.text) ? text.slice(0, -place.text.length).trim() : "";
    const isVillage = isThai(village)
      ? !village.includes(" ")
      : village.endsWith(",") && couldBeTown(village.slice(0, -1));
    const isOther =
      item === headline ||
      label ||
      text.length > LONGEST_LINE_OF_ADDRESS ||
      smallWordsIn(text) > 2 ||
      (name && isNamedAgain(text, name.text));
    if (!isOther && (isHouse || isVillage) && titleEvidence(isVillage ? village : text) === 0) found.push(item);
  }
  return found;
}

const SLASH = " / ";
const SIGNS = [SLASH, " – ", " - ", " — "];
const BEHIND_TRADE = [" | ", " · ", " • "];

/** "Tailor / Costume Maker", "Import – Export Clerk": such signs part ways to reach somebody, but no headline. */
function withHeadlinesWhole(given: readonly Item[], name: Item | undefined): Item[] {
  // "Bread • Cakes • Baker" right below the name, with nothing else in its line
  const [first] = given;
  const ofLine = given.filter(({ line }) => line === first?.line);
  const isWhole =
    first &&
    first.line.from[0] === (name?.line.from.at(-1) ?? 0) + 1 &&
    ofLine.some(({ text }) => isJobTitle(text)) &&
    ofLine.every(({ text }) => !/\d/.test(text) && !placeIn(text)) &&
    BEHIND_TRADE.some((sign) => ofLine.map(({ text }) => text).join(sign) === wordsOf(first.line));
  const items = isWhole ? [{ ...first, text: wordsOf(first.line) }, ...given.slice(ofLine.length)] : given;
  return items.reduce<Item[]>((whole, item) => {
    const last = whole.at(-1);
    // "Cook | Thai kitchen": other signs part a trade from what it is practised in, and from where.
    const isField = last && isJobTitle(last.text) && !/[\d,]/.test(item.text) && !placeIn(item.text);
    const text = (isField ? [...SIGNS, ...BEHIND_TRADE] : SIGNS)
      .map((sign) => `${last?.text}${sign}${item.text}`)
      .find((one) => wordsOf(item.line).includes(one));
    if (last?.line === item.line && text) whole[whole.length - 1] = { ...last, text };
    else whole.push(item);
    return whole;
  }, []);
}

/** "Certified Veterinary" above "Technician": two lines in a type that nothing else here has, where a narrow column had no room for one. */
function headlineCutIn(items: readonly Item[], lines: readonly Line[]): [Item, Item] | undefined {
  const hasRoom = roomIn(lines);
  const isAlone = ({ line, text }: Item) => line.cells.length === 1 && wordsOf(line) === text && !/\d/.test(text);
  for (const [at, above] of items.entries()) {
    const below = items[at + 1];
    const [cell, next] = [above.line.cells[0], below?.line.cells[0]];
    if (!below || !cell?.size || !next || ![above, below].every(isAlone)) continue;
    const alike = lines.filter(({ cells }) => cells.some((one) => lookOf(one) === lookOf(cell)));
    const areAlike = alike.length === 2 && alike[0] === above.line && alike[1] === below.line;
    const isBelow = below.line.column === above.line.column && Math.abs(next.x - cell.x) < SAME_EDGE;
    if (!areAlike || !isBelow || below.line.gap >= ADDRESS_GAP || hasRoom(above.line, cell, next)) continue;
    if (!isJobTitle(above.text) && isJobTitle(`${above.text} ${below.text}`)) return [above, below];
  }
  return undefined;
}

const wholeOf = ([above, below]: [Item, Item]): Item => ({
  ...above,
  text: joinedTexts(above.text, below.text),
  from: [...above.from, ...below.from],
});

function passage(text: string, sources: readonly Passage[]): Passage {
  return { text, from: sources.flatMap(({ from }) => from) };
}

/** "Secunda, Mpumalanga": no list has every town, and a region may be known as one. */
function withTown(text: string): string {
  const place = placeIn(text);
  const isOneWord = /^\p{Lu}[\p{Ll}\p{M}-]+, [^,]+$/u.test(text) && !isJobTitle(text);
  return place && isOneWord && text.endsWith(`, ${place}`) ? text : place;
}

const MOST_LINES_OF_AN_ADDRESS = 6;

/** An address is read as a whole first: its town may have a line to itself and be known only by its neighbours. */
function placeAmong(details: readonly Detail[], others: readonly Passage[]): Passage | null {
  const addresses = details.filter(({ kind }) => kind === "address");
  const lineOf = ({ from }: Passage) => from[0] ?? 0;
  const below = [...addresses, ...others]
    .filter((part) => addresses[0] && lineOf(part) >= lineOf(addresses[0]))
    .sort((one, other) => lineOf(one) - lineOf(other));
  const places = [addresses, ...[...addresses, ...others].map((part) => [part]), below]
    .map((parts) => parts.slice(0, MOST_LINES_OF_AN_ADDRESS))
    .map((parts) => passage(withTown(parts.map(({ text }) => text).join(", ")), parts));
  const stated = addresses.find(({ label, text }) => (label && couldBeTown(text)) || isCountry(text));
  return places.find(({ text }) => text) ?? (stated ? passage(stated.text, [stated]) : null);
}
