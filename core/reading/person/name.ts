import { emailIn } from "../../text/contact";
import { pattern } from "../../text/pattern";
import { anyOf, atsNorm } from "../../text/plain";
import { isThai } from "../../text/thai";
import { hasTitleWord } from "../../trades/slips";
import { isJobTitle, titleEvidence } from "../../trades/titles";
import { DOCUMENT_TITLE } from "../lines/furniture";
import { wordsFor } from "../patterns/patterns";
import { isPlace } from "../place";
import type { Passage } from "../reading";
import { knownHeading } from "../sections/heading-words";
import { withoutCapitals } from "../words/capitals";
import { isEmployer } from "../words/organisations";
import { type Item, isLabel, namesPerson, STREET } from "./details";
import { isNameInOtherScript } from "./scripts";

interface FoundName {
  text: string;
  items: Item[];
  /** What stands behind it: "Ann Lee, Data Analyst". */
  rest: string;
}

const FIRST_NAME = /^(?:(?:first|given) names?(?:\(s\))?|vorname(?:\(n\)|n)?|ชื่อ)$/i;
const LAST_NAME =
  /^(?:(?:last |family |sur)names?(?:\(s\))?|(?:nach|familien)name(?:\(n\)|n)?|นามสกุล|name|bewerber(?:in)?)$/i;
/** Two to six words, each with a capital where the script has any, but for words like "van" and "de". */
const NAME =
  /^(?!\p{Ll})\p{L}[\p{L}\p{M}'’.-]*(?: (?:(?!\p{Ll})[\p{L}(“"][\p{L}\p{M}'’.)”"-]*|v[ao]n|de[nrls]?|d[aiou]s?|l[ae]|zur?|te[nr]|bint?|binti|ibn|al|el|y|e|med\.|rer\.|nat\.|phil\.)){1,5}$/u;
/** Trades that are surnames as well, behind what is no rank or kind of that trade: "Mark Cook", not "Head Cook". */
const NAMED_LIKE_A_TRADE = pattern("i")`
  ^(?!(?:head|chief|lead|senior|junior|assistant|trainee|apprentice|master|pastry|line|prep|grill|breakfast|school|
  kitchen|hotel|hospital|night|day|landscape|van|truck|lorry|bus|taxi|delivery|hgv|car|house|web|app|
  stellvertretender|gelernter|erster|zweiter) ).+ (?:baker|brewer|builder|butcher|carpenter|chandler|cook|driver|
  farmer|gardener|guard|joiner|painter|porter|warden|welder|bäcker|brauer|förster|gärtner|kaufmann|kellner|koch|
  lehrer|maler|maurer|meister|schlosser|schreiner|tischler)$`;
const TITLE_AROUND = new RegExp(`(?:['’]s )?(?:${DOCUMENT_TITLE.source})(?: (?:of|for|von)\\b)?:?`, "giu");
/** Thai people write it before their names. "นายหน้า" is a broker: joined to the first name it must make no job. */
const THAI_TITLE = /^(?:ว่าที่ ?(?:ร้อยตรี|ร\.ต\.)(?:หญิง)? ?|นางสาว ?|น\.ส\. ?|นาง ?|นาย ?)(?=(\S+) \S)/;
const GREETINGS = anyOf(wordsFor("greetings"));
const INTRODUCES = anyOf(wordsFor("introducesOneself"));
/** "Hello, I'm Ann Lee." Without a comma "Moin" is a first name. */
const GREETING = new RegExp(
  `^(?:(?:${GREETINGS})(?=$|\\s*(?:[^\\p{L}\\s]|${INTRODUCES}))[^\\p{L}]*)?(?:(?:${INTRODUCES})(?:\\s+|(?<=[\\u0e00-\\u0e7f])))?`,
  "iu",
);
const LONGEST_NAME = 80;
/** So much larger than the smallest type of the introduction. */
const LARGE = 1.2;
const LARGEST_TEXT = 12;

export function nameAmong(items: readonly Item[]): FoundName | null {
  const short = items.filter(({ text }) => text.length <= LONGEST_NAME);
  const unlabelled = short.filter(
    ({ label, text }) => !label && !isLabel(text) && !onlyGreets(text) && !NAMES_PAPER.test(text),
  );
  // No list knows every trade that is set larger than its owner's name; the address knows the name.
  const address = userOf(emailIn(items.map(({ text }) => text).join("\n")) ?? "");
  const isAddressed = (name: FoundName | null) => name !== null && standsFor(address, wordsOf(name));
  const largest = largestName(unlabelled, isAddressed);
  // The largest words may be the job; they are a name all the same where nothing else is.
  const isSure = largest && (!isJobTitle(largest.text) || isThaiNamedLikeATrade(largest.text) || isAddressed(largest));
  const sure = isSure ? largest : null;
  const likeliest = likeliestName(unlabelled, items);
  const placeOf = (name: FoundName) => items.findIndex((item) => name.items.includes(item));
  const isAbove = likeliest && largest && placeOf(likeliest) < placeOf(largest);
  const addressed = isAddressed(likeliest) && !isAddressed(largest) ? likeliest : null;
  const known =
    labelledName(short) ??
    titledName(unlabelled) ??
    addressed ??
    sure ??
    (isAbove ? likeliest : (largest ?? likeliest));
  // Of a name in two scripts the first is the one that its owner goes by.
  const first = known && short.slice(0, placeOf(known)).find(({ text }) => isNameInOtherScript(text, known.text));
  // "Ann L." is short for the name that stands in full in the other.
  const full = / \p{Lu}\.$/u.test(known?.text ?? "")
    ? short.find(({ text }) => known && isNameInOtherScript(text, known.text))
    : undefined;
  const other = first ?? full;
  const found = other ? nameOf([other]) : known;
  return found && { ...found, text: found.text.split(" ").length > 1 ? asWritten(found.text) : found.text };
}

/** "Application Form" and "Personal Data Sheet" are written like names, and often larger. */
const NAMES_PAPER = /^(?:\p{L}+ ){1,3}(?:application|biography|data|dossier|form|profile|records?|sheet)$/iu;

/** "ANN LEE" and "ann lee" are how a design sets a name, and nobody signs so. */
const asWritten = (name: string) =>
  name === name.toLowerCase()
    ? name.replace(/(?<![\p{L}\p{M}])\p{Ll}/gu, (letter) => letter.toUpperCase())
    : withoutCapitals(name);

export const greetingIn = (text: string): string => GREETING.exec(text)?.[0] ?? "";

function withoutGreeting(text: string): string {
  const greeting = greetingIn(text);
  return greeting ? text.slice(greeting.length).replace(/[.!]$/, "") : text;
}

/** "Hello,", "I'm Annie.", "I am a baker": none of these has a whole name. */
const onlyGreets = (text: string) =>
  withoutGreeting(text) !== text && !NAME.test(withoutGreeting(text).split(",")[0] ?? "");

/** "Hi there!", "I'm Annie." above the name */
export const saysHello = (text: string): boolean => onlyGreets(text) && /^(?:\p{Lu}\S*)?$/u.test(withoutGreeting(text));

/** "Curriculum vitae of Ann Lee", and her name once more on the cover: they say nothing new. */
export function isNamedAgain(text: string, name: string): boolean {
  const known = name.toLowerCase().split(" ");
  const words =
    text
      .replace(TITLE_AROUND, "")
      .toLowerCase()
      .match(/[\p{L}\p{M}'’.-]+/gu) ?? [];
  const initials = known.map((word) => word.charAt(0)).join("");
  // "Ann B. Lee", "A & L"
  return words.every(
    (word) => known.includes(word) || word.replaceAll(".", "") === initials || /^\p{L}\.?$/u.test(word),
  );
}

function nameOf(items: Item[]): FoundName {
  const written = items.map(({ text }) => withoutGreeting(text)).join(" ");
  const [name = "", ...behind] = written
    .replace(/- /g, "-")
    // Small capitals are set in two sizes, and leave "R ." of an initial.
    .replace(/(?<=\b\p{Lu}) \./gu, ".")
    .replace(TITLE_AROUND, "")
    .replace(/^[\s,:–-]+/, "")
    .split(",");
  // "Ida Holt." is set so, and "Ida Holt Jr." is called so.
  const text = name.trim().replace(/(?<=\p{Ll}{3})\.$/u, "");
  // Two fonts side by side leave no space between the names.
  return {
    text: text.includes(" ") ? text : text.replace(/(?<=\p{Ll}{2})(?=\p{Lu})/u, " "),
    items,
    rest: behind.join(",").trim(),
  };
}

/** "Nachname / Vorname", "Surname, first name" */
const LAST_NAME_FIRST =
  /^(?:(?:nach|familien)?name|(?:last |family |sur)name)n?(?:\(\p{L}+\))? ?[/,–-] ?(?:vor|first|given|other)/iu;

/** "Holt Ida" in such a field is Ida Holt. */
const firstNameFirst = (name: string, label: string) =>
  LAST_NAME_FIRST.test(label)
    ? name.replace(/^(\S+) (.+)$/, (_, last: string, first: string) => `${first} ${withoutCapitals(last)}`)
    : name;

function labelledName(items: readonly Item[]): FoundName | null {
  const [first, last] = [FIRST_NAME, LAST_NAME].map((pattern) => items.find(({ label }) => pattern.test(label)));
  if (first && last) return nameOf([first, last]);
  const whole = items.find(({ label }) => namesPerson(label));
  if (!whole) return null;
  const { text, rest } = nameOf([whole]);
  // "Lee, Ann"; in small capitals it is copied as "L EE, Ann".
  const surname = text.replace(/^(\p{Lu}) (?=\p{Lu}{2})/u, "$1");
  const name =
    rest && !surname.includes(" ")
      ? { text: `${rest} ${withoutCapitals(surname)}`, rest: "" }
      : { text: firstNameFirst(text, whole.label), rest };
  return NAME.test(name.text) ? { ...name, items: [whole] } : null;
}

/** "นางสาวมาลี ทองดี (ลี)" */
export function isTitledName(text: string): boolean {
  const [title, first = ""] = THAI_TITLE.exec(text) ?? [];
  return title !== undefined && text.split(" ").length < 5 && !(title.startsWith("นาย") && isJobTitle(`นาย${first}`));
}

function titledName(items: readonly Item[]): FoundName | null {
  const item = items.find(({ text }) => isTitledName(text));
  return item ? nameOf([item]) : null;
}

/** "AL", "A.L.", "A | L" */
const MONOGRAM = /^(?:\p{Lu}[.&+|/ ]*){1,3}$/u;

/** A name has the largest letters, also where it is set in two sizes or on several lines. */
function largestName(items: readonly Item[], isAddressed: (name: FoundName) => boolean): FoundName | null {
  const smallest = Math.min(LARGEST_TEXT, ...items.map(({ size }) => size));
  const sizes = [...new Set(items.map(({ size }) => size))].filter((size) => size >= smallest * LARGE && size > 0);
  for (const size of sizes.sort((a, b) => b - a).slice(0, 3)) {
    // A monogram is set larger than the name.
    // Some templates print the name on every page.
    const isFirst = ({ text }: Item, at: number) => items.findIndex((item) => item.text === text) === at;
    const large = items.filter((item, at) => item.size === size && !MONOGRAM.test(item.text) && isFirst(item, at));
    const [top] = large;
    if (!top) continue;
    const beside = items.filter(
      (item) =>
        item !== top && item.size >= smallest * LARGE && Math.abs(items.indexOf(item) - items.indexOf(top)) === 1,
    );
    const tries = [
      large.slice(0, 4),
      ...(top.text.endsWith("-") ? [large.slice(0, 2)] : []),
      [top],
      ...beside.map((other) => items.filter((item) => item === top || item === other)),
    ];
    const found = tries.map(nameOf).find((name) => {
      const { text } = name;
      if (name.items.length === 1) return hasNameShape(text);
      // "ann" above "lee"
      const isSmall = text === text.toLowerCase() && name.items.every((item) => !item.text.includes(" "));
      return (
        (isSmall && !isThai(text) && couldBeName(asWritten(text))) ||
        couldBeName(text) ||
        isThaiNamedLikeATrade(text) ||
        (NAME.test(text) && isAddressed(name))
      );
    });
    if (found && (!isJobTitle(found.text) || size === sizes[0])) return found;
  }
  return null;
}

/** Thai people are called by it, and put it behind their names. */
const NICKNAME = / ["“(][\p{L}\p{M}]+["”)]$/u;

/** In the largest type a name may be all in small letters, and two words may also be a trade: "Ann Baker". */
function hasNameShape(written: string): boolean {
  const text = withoutTitle(written).replace(NICKNAME, "");
  const capitalised = text.replace(/(?<!\S)\p{Ll}/gu, (letter) => letter.toUpperCase());
  return NAME.test(capitalised) && !knownHeading(text) && !(isJobTitle(text) && text.split(" ").length > 2);
}

function likeliestName(items: readonly Item[], all: readonly Item[]): FoundName | null {
  const shaped = items
    .map((item, at) => nameOf(items.slice(at, at + (item.text.endsWith("-") ? 2 : 1))))
    .filter(({ text }) => NAME.test(text) || NAME.test(withoutTitle(text)));
  const candidates = shaped.filter(({ text, items: [item] }) => couldBeName(text) && !isPlace(item?.text ?? ""));
  const email = emailIn(all.map(({ text }) => text).join("\n")) ?? "";
  const address = userOf(email);
  const onTwoLines = nameOf(items.slice(0, 2));
  const isOnTwoLines = items.slice(0, 2).every(({ text }) => !text.includes(" ")) && couldBeName(onTwoLines.text);
  return (
    candidates.find((name) => wordsOf(name).some((word) => word.length > 2 && address.includes(word))) ??
    // Baker, Cook and Koch are trades and names; the address tells which.
    shaped.slice(0, 1).find((name) => standsFor(address, wordsOf(name))) ??
    (isOnTwoLines ? onTwoLines : candidates[0]) ??
    shaped.find(({ text }) => NAMED_LIKE_A_TRADE.test(text) || isThaiNamedLikeATrade(text)) ??
    // "Philippa Nunn" on the first line
    shaped.slice(0, 1).find(({ text, items: [item] }) => item === items[0] && !hasTitleWord(text) && !isPlace(text)) ??
    partedLike(email, items[0])
  );
}

/** Thai sets no space inside a title: what stands before "ช่างทอง" and says nothing of work is a first name. */
function isThaiNamedLikeATrade(text: string): boolean {
  const [first = "", ...others] = text.split(" ");
  return isThai(text) && others.length === 1 && titleEvidence(first) === 0 && !isPlace(text);
}

/** "ANNLEE" lost its space with the spaces between its letters; "ann.lee@" or "ann@lee.com" shows where it stood. */
function partedLike(email: string, item: Item | undefined): FoundName | null {
  const [first = "", last = ""] = spelledPlainly(email).split(/[@._-]/);
  if (!item || !last || item.text.toLowerCase() !== first + last) return null;
  return { text: `${item.text.slice(0, first.length)} ${item.text.slice(first.length)}`, items: [item], rest: "" };
}

/** A column that was copied last leaves the name under another column's heading; the person's address still tells it. */
export function nameByAddress(passages: readonly Passage[], email: string): Passage | null {
  const address = userOf(email);
  const found = passages.find(({ text }) => {
    const words = text.length > LONGEST_NAME ? [] : wordsOf({ text });
    return words.length > 1 && (address === words[0] || standsFor(address, words)) && couldBeName(text);
  });
  return found ? { ...found, text: withoutCapitals(found.text) } : null;
}

const userOf = (email: string) => spelledPlainly(email.split("@")[0] ?? "");
const wordsOf = ({ text }: { text: string }) => spelledPlainly(withoutTitle(text)).split(" ");

/** As in an e-mail address: "Jörg Núñez" is "joerg nunez". */
function spelledPlainly(text: string): string {
  return atsNorm(text).replace(/[äöü]/g, "$&e").replaceAll("ß", "ss").normalize("NFD").replace(/\p{M}/gu, "");
}

/** The address holds the last name, with the first or its initial. */
function standsFor(address: string, [first = "", ...others]: readonly string[]): boolean {
  const last = others.at(-1) ?? "";
  // One letter is in most addresses: "Führerschein B" is nobody's name.
  return last.length > 1 && address.includes(last) && (address.startsWith(first.charAt(0)) || address.includes(first));
}

/** "Dipl.-Ing. (FH) Karl Stein": the school is part of his title. */
const ACADEMIC_TITLE = /^(?:(?:(?:Dr|Prof|Dipl|Mag|Ing)\.\S*|\([^)]{1,10}\)) )+/;
const withoutTitle = (name: string) => name.replace(ACADEMIC_TITLE, "");
/** No job is called "… del Carmen", whatever its last word looks like. */
const OF_FAMILIES = / (?:del|dos|van der|bint|ibn) \p{Lu}/u;

function couldBeName(written: string): boolean {
  const text = withoutTitle(written);
  return (
    (NAME.test(written) || NAME.test(text)) &&
    !knownHeading(text) &&
    (OF_FAMILIES.test(text) || !isJobTitle(text)) &&
    !isEmployer(text) &&
    !isPlace(text) &&
    !STREET.test(text)
  );
}
