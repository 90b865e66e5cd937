// A head's line in pieces, each with what its words suggest.

import { anyOf } from "../../text/plain";
import { remembering } from "../../text/remembering";
import { isThai } from "../../text/thai";
import { isJobTitle, TIME_OFF } from "../../trades/titles";
import { type Cell, lookOf, type Span } from "../lines/line";
import { PATTERNS, wordsFor } from "../patterns/patterns";
import { isPlace, splitPlace } from "../place";
import { knownHeading } from "../sections/heading-words";
import { saysWhyItEnded } from "../words/leaving";
import { isDegree, isEmployer, isFirmOfATrade } from "../words/organisations";
import { isTermOfWork, PLACEMENT, termsBehindTitle } from "../words/terms";
import { headsColumn, POINTS_LABEL } from "./labels";

export interface Piece {
  text: string;
  look: string;
  /** What the text itself calls it: "Position: …", "… at …". */
  label: "title" | "organisation" | "place" | "remark" | null;
  /** Its words are those of a job or a degree, of an employer or a school, of a place. */
  title: boolean;
  organisation: boolean;
  place: boolean;
}

type Label = "title" | "organisation" | "place";

/** Whatever the languages call it, and the colon behind it, which Thai often leaves out. */
function labelled(label: Label): string {
  const names = PATTERNS.flatMap(({ labels }) => labels[label]);
  const thai = anyOf(names.filter(isThai));
  const all = anyOf(names).replaceAll("…", ".{0,50}");
  return `^(?:${all})(?:\\s?:\\s*|$)${thai && `|^(?:${thai}) `}`;
}
const OPENS_ORGANISATION = anyOf(wordsFor("opensOrganisation"));
export const OPENS_EMPLOYER = anyOf(wordsFor("opensEmployer"));
/** "same company", or whatever somebody calls their employer: "same council", "gleiche Klinik" */
const SAME_AS = `(?:${anyOf(wordsFor("opensSame"))}) [\\p{L}-]+`;
const SAME = `${anyOf(wordsFor("sameEmployer"))}|${SAME_AS}`;

const LABELS: [Label, RegExp][] = [
  ["title", new RegExp(`${labelled("title")}|^(?:${anyOf(wordsFor("opensTitle"))}) `, "i")],
  [
    "organisation",
    new RegExp(
      `${labelled("organisation")}|^(?:${OPENS_ORGANISATION})\\s?(?::\\s*|$)|^(?:${OPENS_EMPLOYER})(?: |$)`,
      "i",
    ),
  ],
  ["place", new RegExp(labelled("place"), "i")],
];

/** What "Position" or "Employer" names, as the head of a column or before its value. */
export const labelNamed = (text: string): Label | undefined =>
  LABELS.find(([, words]) => text.replace(words, "") === "")?.[0];

/** "Employer / position" names what stands first in its column and what below it. */
export function namesInTurn(text: string): [Label, Label] | undefined {
  const [first, second, ...others] = text.split(/\s*\/\s*/).map(labelNamed);
  return first && second && first !== second && !others.length ? [first, second] : undefined;
}

const [THAI_AND, AND] = [true, false].map((isOfThai) =>
  anyOf(wordsFor("and").filter((word) => isThai(word) === isOfThai)),
);
const BETWEEN_FIELDS = new RegExp(`\\s*/\\s*|\\s+(?:${AND})\\s+|\\s*(?:${THAI_AND})\\s*`, "i");

/** "Position / duties", "ตำแหน่งและหน้าที่" */
export function namesTitleAndPoints(text: string): boolean {
  const parts = text.split(BETWEEN_FIELDS);
  return parts.some((part) => POINTS_LABEL.test(part)) && parts.some((part) => labelNamed(part) === "title");
}
const isFieldName = (text: string) => headsColumn(text) || labelNamed(text) !== undefined;

const TERM = `(?:${anyOf(wordsFor("terms"))})|(?:${anyOf(wordsFor("grades"))})(?![\\p{L}\\p{M}]).*|[\\d.]+ gpa`;
/** "Hours per week: 40" */
const COUNTED = "\\p{L}[^:(]{1,25}:\\s?\\d.*";
const NUMBER = `(?:\\d+|${anyOf(wordsFor("numbers"))})`;
/** "8 Monate", "six months" */
export const DURATION = `${NUMBER} (?:${anyOf(wordsFor("timeUnits"))})`;
/** "three nights a week" */
const HOW_OFTEN = `${NUMBER} \\p{L}+ (?:${anyOf(wordsFor("each"))})`;
const REMARK = new RegExp(
  `^\\(?(?:${TERM}|${DURATION}|${HOW_OFTEN})\\)?$|^${COUNTED}$|^\\(.*\\)$|^(?:https?:|www\\.)|^\\P{L}*$`,
  "iu",
);

const LONGEST_PIECE = 110;

/** "Too hot"; "Not Just Shoes" is a name. */
const JUDGES = new RegExp(`^(?:${anyOf(wordsFor("opensRemark"))}) (?!.*\\p{Lu})`, "u");
const judges = (text: string) => JUDGES.test(text.replace(/^\p{Lu}/u, (letter) => letter.toLowerCase()));

/** What a head says beside its names: terms of the work, a grade, an address, why it ended. */
export const isRemark = (text: string) =>
  saysWhyItEnded(text) ||
  judges(text) ||
  isTermOfWork(text) ||
  (REMARK.test(text) && !isDegree(text) && !isSameEmployer(text));

/** A full stop between two names, and none that shortens a word: "Dr. med. dent. R. Adler" has one behind each. */
const STOP = `(?<=\\p{L}{4}|\\))(?<!${anyOf(wordsFor("abbreviations"))}|\\p{L}\\. \\p{Ll}{2,5})\\.\\s+(?=(?:\\d+ )?\\p{Lu}|\\d+-\\p{L})`;
const BREAK = new RegExp(
  [
    // "Import - Export Officer" is one title.
    "(?<!\\s)\\s*[|·•]\\s*|(?:(?<![Ii]mport)\\s[–—-]+\\s|\\s[–—-]+\\s(?![Ee]xport)|—)(?![^()]{0,90}\\))",
    // "(weekends only), Okapi Ltd"
    "(?<=(?:^|[|·•])\\s*\\([^()]{1,60}\\)),\\s+",
    `(?:;\\s+|${STOP})(?![^(]{0,60}\\))`,
    `(?<!(?:Universi|School|College|Institut)[^,|]{0,30})\\s(?=(?:${OPENS_EMPLOYER})\\s)(?!at (?:[Ww]ork|[Hh]eight|[Ss]ea|[Hh]ome|school|college|uni(?:versity)?)(?!\\p{L}))(?![^(]{0,60}\\))`,
    `\\s+(?=${OPENS_ORGANISATION})`,
    // "Night Porter (same hotel)"
    `\\s+(?=(?:\\((?:${SAME})\\)|(?:${anyOf(wordsFor("sameEmployer"))}))\\s*$)`,
  ].join("|"),
  "u",
);
/** What begins a description behind the names. */
const SENTENCE = /(?:(?<!\S)\p{Ll}\S*\s.*?){5}|^[\u0e00-\u0e7f ]{60}/u;

/** "Okapi Ltd, Leeds (contracts at two schools and a hall)" is a name with a remark, however long that is. */
export const IN_BRACKETS = / \([^()]*\)$/;

/** "บริษัท … จำกัด", and where it is: longer than a name in other scripts. */
const BEGINS_WITH_NAME = new RegExp(`^(?:${OPENS_ORGANISATION}) `);

/** Thai sets a blank between "company" and its name, which a justified line stretches into a gap. */
export const OPENS_NAME = new RegExp(`(?:^|[\\s,])(?:${OPENS_ORGANISATION})\\s*$`);

function withNamesWhole(cells: readonly Cell[]): Cell[] {
  return cells.reduce<Cell[]>((whole, cell) => {
    const last = whole.at(-1);
    if (!last || isFieldName(cell.text) || !OPENS_NAME.test(last.text)) whole.push(cell);
    else {
      const text = `${last.text} ${cell.text}`;
      whole[whole.length - 1] = { ...last, text, spans: last.spans.slice(0, 1).map((span) => ({ ...span, text })) };
    }
    return whole;
  }, []);
}

/** "Year   Work" */
const headsTable = (cells: readonly Cell[]): boolean =>
  cells.length > 1 &&
  cells.some(({ text }) => isFieldName(text)) &&
  cells.every(({ text }) => isFieldName(text) || knownHeading(text) !== null);

export function piecesOf(given: readonly Cell[]): { pieces: Piece[]; rest: string } {
  if (headsTable(given)) return { pieces: [], rest: "" };
  const cells = withNamesWhole(given);
  const pieces: Piece[] = [];
  let label: Piece["label"] = null;
  for (const [at, cell] of cells.entries()) {
    const isNoName = cell.field === "other" || cell.field === "dates";
    const named = isNoName ? "remark" : LABELS.find(([field]) => field === cell.field)?.[0];
    if (named) {
      const piece = pieceOf(trimmed(cell.text), lookOf(cell));
      // In the employers' column "CBTIS 411, Ciudad Juárez" is one, however much it looks like an address.
      const isAlone = !cells.some((other) => other !== cell && other.field === cell.field);
      pieces.push({ ...piece, place: piece.place && !(isAlone && named === "organisation"), label: named });
      continue;
    }
    let read = 0;
    for (const { text: written, font } of partsOf(cell)) {
      read = Math.max(read, cell.text.indexOf(written, read));
      // "At home with my children" names no employer.
      const [named, pattern] = (!TIME_OFF.test(written) && LABELS.find(([, words]) => words.test(written))) || [];
      const text = pattern ? written.replace(pattern, "") : withoutLink(written);
      label = named ?? label;
      if (!/[\p{L}\p{N}]/u.test(text)) continue;
      const isSentence =
        text.length > LONGEST_PIECE ||
        (SENTENCE.test(text.replace(IN_BRACKETS, "")) && !pieceOf(text, "").title && !BEGINS_WITH_NAME.test(text));
      if (isSentence || pieces.length > MOST_PIECES) {
        const later = cells.slice(at + 1).map((other) => other.text);
        return { pieces, rest: [cell.text.slice(read), ...later].join(" ") };
      }
      pieces.push({ ...pieceOf(text, cell.size ? `${cell.size}/${font}` : ""), label });
      label = null;
    }
  }
  return { pieces: withUnitsWhole(pieces, cells), rest: "" };
}

/** "สาขาการบัญชี" in a type of its own is what the degree before it was taken in, and no unit of the school behind. */
const SUBJECT = new RegExp(`^(?:${anyOf(wordsFor("branches").filter(isThai))})`);

/** "Trainee | ศูนย์คอมพิวเตอร์ โรงพยาบาล…": behind a sign, only a space parts a unit from the house that it belongs to. */
function withUnitsWhole(pieces: readonly Piece[], cells: readonly Cell[]): Piece[] {
  return pieces.reduce<Piece[]>((whole, piece) => {
    const isClose = (text: string) => cells.some((cell) => cell.text.includes(text));
    const before = whole.at(-1);
    const text = `${before?.text} ${piece.text}`;
    const isUnit =
      whole.length > 1 &&
      before &&
      isThai(before.text) &&
      !before.title &&
      !before.organisation &&
      !before.place &&
      !before.label;
    if (isUnit && piece.organisation && isClose(text)) whole[whole.length - 1] = { ...piece, text };
    else if (before?.title && SUBJECT.test(piece.text) && !piece.organisation && isClose(text))
      whole[whole.length - 1] = { ...before, text };
    else whole.push(piece);
    return whole;
  }, []);
}

const MOST_PIECES = 8;

const LINK = new RegExp(`^(?:${anyOf(wordsFor("opensNextTitle"))}),? `, "i");

/** "Before that Social Worker" */
function withoutLink(text: string): string {
  const title = text.replace(LINK, "");
  const [first = ""] = title.split(", ");
  return isJobTitle(first) ? title : text;
}

const brokenUp = remembering((text): readonly string[] => text.split(BREAK));

function partsOf({ spans, text }: Cell): { text: string; font: number }[] {
  // In a long text other fonts stress words; they part nothing.
  // Thai fonts often lack Latin letters, which then come in another.
  const hasTwoScripts = /[\u0e00-\u0e7f]/.test(text) && /[a-z]/i.test(text);
  const parts = spans.length > 5 || hasTwoScripts ? [{ text, font: spans[0]?.font ?? 0 }] : withNamesOpen(spans);
  return parts.flatMap((span) =>
    withNamesAtPlaces(withThaiNamesWhole(brokenUp(` ${span.text} `), span.text))
      // "**Butcher / second on counter**, Okapi Foods": another type begins the employer, or a dash did.
      .flatMap((part, _, all) =>
        parts.length > 1 || all.some((other) => other !== part && isEmployer(other)) ? part : apartAtSlash(part),
      )
      .flatMap(titleApart)
      .map((part) => ({ text: trimmed(part), font: span.font }))
      .filter((part) => part.text),
  );
}

/** "วรินทร์ คลินิก" is a clinic that is called so; before "ผู้ช่วย คลินิก …" stands what somebody was there. */
const ENDS_THAI_NAME = new RegExp(`^ ?(?:${anyOf(wordsFor("buildings").filter(isThai))})`);
function withThaiNamesWhole(parts: readonly string[], text: string): string[] {
  const whole: string[] = [];
  for (const part of parts) {
    const last = whole.at(-1)?.trim() ?? "";
    const both = `${last} ${part.trim()}`;
    const isName = isThai(last) && ![isJobTitle, isDegree, isEmployer, isPlace].some((is) => is(last));
    if (isName && ENDS_THAI_NAME.test(part) && text.includes(both)) whole[whole.length - 1] = both;
    else whole.push(part);
  }
  return whole;
}

const AT = new RegExp(`^ *(?:${OPENS_EMPLOYER}) `);

/** "Theater an der Neiße" is one name, "Nurse at the theatre" two. */
function withNamesAtPlaces(parts: readonly string[]): string[] {
  const whole: string[] = [];
  for (const part of parts) {
    const last = whole.at(-1) ?? "";
    const isOfName = AT.test(part) && isEmployer(last) && !isJobTitle(last) && !isEmployer(part);
    if (isOfName) whole[whole.length - 1] = `${last} ${part}`;
    else whole.push(part);
  }
  return whole;
}

/** "สำนักงานบัญชี" is an accountant's office, and no accountant. */
export const OPENS_WITH_ORGANISATION = new RegExp(`^(?:${OPENS_ORGANISATION})`);

/** "หจก. นกฮูก ช่างแอร์": Thai sets only a space between an employer and the job there. */
function titleApart(text: string): string[] {
  const words = text.trim().split(" ");
  if (words.length < 3 || !OPENS_WITH_ORGANISATION.test(text.trim())) return [text];
  const at = words.findIndex((word, at) => at > 1 && isThai(word) && isJobTitle(word) && !isPlace(word));
  const [employer, title] = [words.slice(0, at).join(" "), words.slice(at).join(" ")];
  return at > 0 && !isEmployer(title) && !/\([^()]*$/.test(employer) ? [employer, title] : [text];
}

const LINKS_NAME = new RegExp(`^\\s*(?:${anyOf(wordsFor("linksName"))}) `);

/** "**Miner** below ground, Okapi Ltd" */
const REST_OF_NAME = new RegExp(`^ *(?!(?:${OPENS_EMPLOYER}) )\\p{Ll}[^,(|·–]{2,30}(?=, )`, "u");

const WORKS_FOR = new RegExp(`^ *(?:${anyOf(wordsFor("worksFor"))}) (?=\\p{Lu})`, "u");

/** "**Driver** for Okapi Cold Store, Leeds"; "**Teacher** for Maths, Okapi School" goes on with the title. */
function employerServed(text: string): string | undefined {
  const name = text.replace(WORKS_FOR, "");
  const [employer, place] = splitPlace(name);
  const isNamed = isEmployer(employer) || (place !== "" && !isRemark(employer.replace(IN_BRACKETS, "")));
  return name !== text && !employer.includes(", ") && isNamed ? name : undefined;
}

/** "**Card cutter** (apprentice to 1992)", "**Porter** (50–80%)": what begins small or with a figure is no employer. */
const SAID_OF_NAME = new RegExp(`^ ?\\((?!${DURATION}\\))[\\p{Ll}\\d][^()]*\\)`, "u");

/** "Master of Commerce" is one name, though only its first word may be bold. */
function withNamesOpen(spans: readonly Span[]): Span[] {
  return spans.reduce<Span[]>((parts, span) => {
    const last = parts.at(-1);
    const employer = last && isJobTitle(last.text.trim()) ? employerServed(span.text) : undefined;
    if (employer) parts.push({ ...span, text: employer });
    // "Project: *Stones in rivers*"
    else if (last && (OPENS_NAME.test(last.text) || LINKS_NAME.test(span.text) || /\. \p{L}+: *$/u.test(last.text)))
      parts[parts.length - 1] = { ...last, text: last.text + span.text };
    else {
      const isName = last !== undefined && !isPlace(last.text.trim());
      const terms = isName ? termsBehindTitle(span.text) || (SAID_OF_NAME.exec(span.text)?.[0] ?? "") : "";
      const [rest = ""] = (last && REST_OF_NAME.exec(span.text)) ?? [];
      const more = terms || (isRemark(rest.trim()) ? "" : rest);
      const space = more.startsWith("(") && !last?.text.endsWith(" ") ? " " : "";
      if (last && more) parts[parts.length - 1] = { ...last, text: last.text + space + more };
      parts.push({ ...span, text: span.text.slice(more.length) });
    }
    return parts;
  }, []);
}

/** "Set-up" is no employer, nor is "acting foreman" or "Driver 8-ton lorry"; "Machine Minder, Okapi Foods, Leeds" has one behind it. */
function goesOn(text: string): boolean {
  const [first = ""] = text.split(", ");
  const [word = ""] = text.split(" ");
  return (
    /^\p{Ll}|^\S+$/u.test(text) || (!isEmployer(first) && (isJobTitle(word) || splitPlace(text)[0].includes(", ")))
  );
}

/** "Buyer / Harbour Foods" is a job and its employer; "Designer / Developer" and "Shepherd / Alpine summer" are one name. */
function apartAtSlash(text: string): string[] {
  const parts = text.split(/\s\/\s(?![^(]{0,60}\))/);
  const [first = "", ...later] = parts.map((part) => part.trim());
  const isWork = (part: string) => isJobTitle(part) || isDegree(part);
  const areApart = isWork(first)
    ? !later.some((part) => isJobTitle(part) || goesOn(part))
    : isEmployer(first) && later.every(isWork);
  return areApart ? parts : [text];
}

/** In Thai only a shortened word has one: "ปวช." */
const KEEPS_ITS_DOT = /(?:\b(?:inc|ltd|corp|co|univ|jr|sr)|\.\s?\p{L}{1,3}|[\u0e01-\u0e4e])\.$/iu;

function trimmed(part: string): string {
  const text = part.replace(/^[\s:,;.–—-]+/, "").replace(/(?<![\s,;–—-])[\s,;–—-]+$/, "");
  return text.endsWith(".") && text.length < LONGEST_PIECE && !KEEPS_ITS_DOT.test(text) ? text.slice(0, -1) : text;
}

const SAME_EMPLOYER = new RegExp(`^\\(?(?:${SAME})\\)?$`, "iu");

/** "Same company": the one of the entry above. "Same role" names none. */
export function isSameEmployer(text: string): boolean {
  if (!SAME_EMPLOYER.test(text)) return false;
  const named = text.replace(/\)$/, "").split(" ").at(-1) ?? "";
  return labelNamed(named) !== "title" && !headsColumn(named);
}

const TOWN_IN_STATE = /^[^,]+, (?:MA|BA)$/;

/** "หัวหน้าคลัง (ตั้งแต่ ม.ค. 2564) เดิม เจ้าหน้าที่คลัง" */
const OTHER_TITLE = new RegExp(`(?: \\([^()]*\\))?,? (?:${anyOf(wordsFor("opensNextTitle"))}) .*$`, "i");
export const opensWithTitle = (text: string): boolean =>
  OTHER_TITLE.test(text) && isJobTitle(text.replace(OTHER_TITLE, ""));

export function pieceOf(text: string, look: string): Piece {
  // Massachusetts is no Master of Arts.
  const isInState = TOWN_IN_STATE.test(text) && isPlace(text);
  const isNamed = OPENS_WITH_ORGANISATION.test(text) || (isFirmOfATrade(text) && !opensWithTitle(text));
  const title =
    !isInState &&
    !isNamed &&
    (isJobTitle(text) ||
      opensWithTitle(text) ||
      [TIME_OFF, PLACEMENT].some((words) => words.test(text)) ||
      isDegree(text));
  const organisation = isEmployer(text) || isSameEmployer(text);
  return { text, look, label: null, title, organisation, place: !title && !organisation && isPlace(text) };
}
