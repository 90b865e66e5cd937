// A head's line in pieces, each with what its words suggest.

import { anyOf } from "../../text/plain";
import { isJobTitle, TIME_OFF } from "../../trades/titles";
import type { Cell, Span } from "../lines/line";
import { PATTERNS } from "../patterns/patterns";
import { isPlace } from "../place";
import { isDegree, isEmployer } from "../words/organisations";

export interface Piece {
  text: string;
  look: string;
  /** What the text itself calls it: "Position: …", "… at …". */
  label: "title" | "organisation" | "place" | null;
  /** Its words are those of a job or a degree, of an employer or a school, of a place. */
  title: boolean;
  organisation: boolean;
  place: boolean;
}

const LABELS: [NonNullable<Piece["label"]>, RegExp][] = [
  [
    "title",
    /^(?:(?:job )?title|position(?: held)?|role|designation|occupation(?: or position held)?|degree|(?:title of |acquired )?qualifications?(?: awarded)?|tätigkeit|funktion|beruf oder funktion|abschluss|bezeichnung der erworbenen(?: qualifikation)?|(?:erworbene )?qualifikation|ตำแหน่ง|วุฒิ(?:การศึกษา)?)(?::\s*|$)|^als /i,
  ],
  [
    "organisation",
    /^(?:(?:name and address of )?employer|company|organi[sz]ation|institut(?:ion|e)|(?:aus)?bildungseinrichtung|name and type of organi[sz]ation.{0,40}|firma|unternehmen|(?:name und adresse des )?arbeitgebers?|name und art der .{0,50}einrichtung|สถานที่ทำงาน)(?::\s*|$)|^บริษัท:\s*|^(?:at(?: the)?|bei(?: der)?|an der|@)(?: |$)/i,
  ],
  ["place", /^(?:location|ort|standort)(?::\s*|$)/i],
];

const REMARK =
  /^\(?(?:(?:full|part)[- ]?time|permanent|contract|temporary|vollzeit|teilzeit|(?:un)?befristet|(?:(?:(?:overall|cumulative|class|final) )?(?:c?gpa|grade|rank)|(?:gesamt|abschluss|durchschnitts)?note|eqf|isced|(?:expected|anticipated) graduation|voraussichtlicher abschluss)\b.*|[\d.]+ gpa|เกรดเฉลี่ย.*)\)?$|^\(.*\)$|^(?:https?:|www\.)|^\P{L}*$/iu;

/** What a head says beside its names: terms of the work, a grade, an address. */
export const isRemark = (text: string) => REMARK.test(text);

const BREAK =
  /\s*[|·•]\s*|\s[–—-]+\s|—|(?:;\s+|(?<=\p{L}{4}|\))(?<!Stellv|Gebr|GEBR|Geschw|[Dd]ipl|[Gg]epr|Kaufm|Techn|Wiss|Asst|Assoc|Prof|Dept|Univ)\.\s+(?=\p{Lu}))(?![^(]{0,60}\))|(?<!(?:Universi|School|College|Institut)[^,|]{0,30})\s(?=(?:at|bei|an der|@)\s)|\s+(?=บริษัท|ห้างหุ้นส่วน|โรงพยาบาล|มหาวิทยาลัย|วิทยาลัย|สถาบัน|โรงเรียน|ธนาคาร|โรงแรม|ร้าน)/u;
/** What begins a description behind the names. */
const SENTENCE = /(?:(?<!\S)\p{Ll}\S*\s.*?){5}|^[\u0e00-\u0e7f ]{60}/u;
const LONGEST_PIECE = 110;

/** Thai sets a blank between "company" and its name, which a justified line stretches into a gap. */
const OPENS_NAME = new RegExp(`(?:^|[\\s,])(?:${anyOf(PATTERNS.flatMap((words) => words.opensOrganisation))})\\s*$`);

function withNamesWhole(cells: readonly Cell[]): Cell[] {
  return cells.reduce<Cell[]>((whole, cell) => {
    const last = whole.at(-1);
    if (!last || !OPENS_NAME.test(last.text)) whole.push(cell);
    else {
      const text = `${last.text} ${cell.text}`;
      whole[whole.length - 1] = { ...last, text, spans: last.spans.slice(0, 1).map((span) => ({ ...span, text })) };
    }
    return whole;
  }, []);
}

export function piecesOf(given: readonly Cell[]): { pieces: Piece[]; rest: string } {
  const cells = withNamesWhole(given);
  const pieces: Piece[] = [];
  let label: Piece["label"] = null;
  for (const [at, cell] of cells.entries()) {
    let read = 0;
    for (const { text: written, font } of partsOf(cell)) {
      read = Math.max(read, cell.text.indexOf(written, read));
      const [named, pattern] = LABELS.find(([, words]) => words.test(written)) ?? [];
      const text = pattern ? written.replace(pattern, "") : written;
      label = named ?? label;
      if (!/[\p{L}\p{N}]/u.test(text)) continue;
      const isSentence = text.length > LONGEST_PIECE || (SENTENCE.test(text) && !pieceOf(text, "").title);
      if (isSentence || pieces.length > MOST_PIECES) {
        const later = cells.slice(at + 1).map((other) => other.text);
        return { pieces, rest: [cell.text.slice(read), ...later].join(" ") };
      }
      pieces.push({ ...pieceOf(text, cell.size ? `${cell.size}/${font}` : ""), label });
      label = null;
    }
  }
  return { pieces, rest: "" };
}

const MOST_PIECES = 8;

function partsOf({ spans, text }: Cell): { text: string; font: number }[] {
  // In a long text other fonts stress words; they part nothing.
  // Thai fonts often lack Latin letters, which then come in another.
  const hasTwoScripts = /[\u0e00-\u0e7f]/.test(text) && /[a-z]/i.test(text);
  const parts = spans.length > 5 || hasTwoScripts ? [{ text, font: spans[0]?.font ?? 0 }] : withNamesOpen(spans);
  return parts.flatMap((span) =>
    ` ${span.text} `
      .split(BREAK)
      .flatMap(apartAtSlash)
      .map((part) => ({ text: trimmed(part), font: span.font }))
      .filter((part) => part.text),
  );
}

/** "Master of Commerce" is one name, though only its first word may be bold. */
function withNamesOpen(spans: readonly Span[]): Span[] {
  return spans.reduce<Span[]>((parts, span) => {
    const last = parts.at(-1);
    if (last && (OPENS_NAME.test(last.text) || /^\s*(?:of|in|for|and|&|und|für|der|des) /.test(span.text)))
      parts[parts.length - 1] = { ...last, text: last.text + span.text };
    else parts.push(span);
    return parts;
  }, []);
}

/** "Buyer / Harbour Foods" is a job and its employer, "Designer / Developer" one job. */
function apartAtSlash(text: string): string[] {
  const parts = text.split(/\s\/\s/);
  return text.length > LONGEST_PIECE || parts.every((part) => isJobTitle(part.trim())) ? [text] : parts;
}

const KEEPS_ITS_DOT = /(?:\b(?:inc|ltd|corp|co|univ|jr|sr)|\.\s?\p{L}{1,3})\.$/iu;

function trimmed(part: string): string {
  const text = part.replace(/^[\s:,;.–—-]+/, "").replace(/(?<![\s,;–—-])[\s,;–—-]+$/, "");
  return text.endsWith(".") && text.length < LONGEST_PIECE && !KEEPS_ITS_DOT.test(text) ? text.slice(0, -1) : text;
}

const TOWN_IN_STATE = /^[^,]+, (?:MA|BA)$/;

export function pieceOf(text: string, look: string): Piece {
  // Massachusetts is no Master of Arts.
  const isInState = TOWN_IN_STATE.test(text) && isPlace(text);
  const title = !isInState && (isJobTitle(text) || TIME_OFF.test(text) || isDegree(text));
  const organisation = isEmployer(text);
  return { text, look, label: null, title, organisation, place: !title && !organisation && isPlace(text) };
}
