// How to reach somebody, and what else they say of themselves under a label.

import { phoneIn } from "../../text/contact";
import { pattern } from "../../text/pattern";
import { anyOf } from "../../text/plain";
import { isThai } from "../../text/thai";
import { isJobTitle } from "../../trades/titles";
import { SAME_EDGE } from "../lines/full-lines";
import { endsInCutLink, joinedTexts } from "../lines/hyphens";
import { type Cell, type Line, lookOf, withText, wordsOf } from "../lines/line";
import { wordsFor } from "../patterns/patterns";
import { isPlace, placeIn } from "../place";
import type { Detail, Passage } from "../reading";
import { smallWordsIn } from "../words/capitals";
import { languageNamed } from "../words/languages";
import { isEmployer } from "../words/organisations";
import { isHandle, isStatement, tellsOfPerson } from "./statements";

/** A piece of the lines that introduce a person: what a separator keeps apart was meant apart. */
export interface Item extends Passage {
  label: string;
  size: number;
  line: Line;
}

/** Thai sets only a space between "married" and "served". */
const THAI_STATEMENT = [
  `(?:${anyOf(wordsFor("ofPerson").filter(isThai))})(?: |$)`,
  "ศาสนา|สัญชาติ|เชื้อชาติ|สถาน(?:ภาพ|ะ)|(?:อายุ|(?:ส่วน)?สูง|(?:น้ำ)?หนัก) ?\\d",
].join("|");
/** "ชื่อ - นามสกุล", "First name / Surname", "Vor- und Nachname": one label for a whole name. */
const BOTH_NAMES =
  "(?:(?:first |given |full )?name|(?:last |family |sur)name|(?:vor|nach|familien)name|vor-|ชื่อ(?:จริง)?) ?(?:[-–—/&,]|and|und|และ) ?(?:(?:last |family |sur|first |given )name|(?:vor|nach|familien)name|(?:นาม)?สกุล)";
const BREAK = new RegExp(
  [
    "\\s*[|·•●▪■◆⋄♦]\\s*|\\s+[-–—]\\s+(?!\\d)|\\s+\\/\\s+(?!\\d)",
    "\\s+(?:[*~¦✦❖★]|\\/\\/)\\s+",
    // "Lindenweg 3 – 4500 Solothurn"
    "\\s+[-–—]\\s+(?=\\d{4,5} \\p{Lu}\\p{Ll})",
    // "Hay NSW 2711 / 0491 …": no area code begins so.
    "(?<=\\p{L} [1-9]\\d{3,4})\\s+\\/\\s+",
    // "0171 … Courriel: ann@example.org": behind a number the next word with a colon names another item.
    "(?<=\\d),? (?=\\p{Lu}[\\p{L}-]+ ?: ?\\S)",
    "(?<=\\S) (?=ชื่อเล่น |ไลน์ ?:? ?[\\w@]|L(?:ine|INE) ?(?:ID|:)|(?:WhatsApp|Telegram|WeChat) ?:)",
    "(?<=\\S) (?=(?:Date of birth|Geburtsdatum):? \\d)",
    // "ชื่อ สมชาย นามสกุล ใจดี"
    "(?<=\\S) (?=นามสกุล )",
    "(?:(?<=[\\p{L}.]) |(?<=\\S), )(?=(?:Tel|Telefon|Mobil|Handy|Ph|Phone|Mobile)\\.?:? ?[+(]?\\d)",
    `(?<=\\S)(?<!เล่น|ทางทหาร|สถานภาพ|:) (?=${THAI_STATEMENT})`,
  ].join("|"),
  "u",
);
/** A picture before an item, or the signs of a layout that plays at being source code: "// Tester", "class Ann Lee {". */
const ORNAMENT = /^(?:(?:[\p{Extended_Pictographic}\u2190-\u2bff]\ufe0f?\s*)+|\/\/ ?|class (?=.{3,60}\{$))| ?\{$/gu;
const PICTURES = /(?<!\S)(?:@|[\u2190-\u2bff]\ufe0f?)(?!\S)/gu;
/** "WF5 8RT", "R3G 0T8": letters and digits mixed so are nothing else. */
const POSTCODE = /^(?:[A-Z]{1,2}\d[A-Z\d]? ?\d[A-Z]{2}|[A-Z]\d[A-Z] ?\d[A-Z]\d|[A-Z]\d[\dW] (?=\D{0,3}\d)[A-Z\d]{4})$/;

/** "หนองขาม ศรีราชา ชลบุรี": among contact details, before a district and its province, any word is a village. */
function isThaiAddress(text: string): boolean {
  const [, ...behind] = text.split(" ");
  return isThai(text) && behind.length > 1 && isPlace(behind.join(" ")) && !isJobTitle(text) && !isEmployer(text);
}

const ADDRESS_LABEL =
  /^(?:location|based in|residence|(?:(?:home|postal|physical|residential|street|present|current|permanent|local|campus|college|school) )?address|home|city|wohnort|standort|anschrift|adresse|ที่อยู่(?:ปัจจุบัน|ตามทะเบียนบ้าน)?)$/i;
const OTHER_LABEL = pattern("i")`
  ^(?:(?:first |last |full |sur|family |given )?names?|bewerber(?:in)?|(?:vor|nach|familien)namen?|vor- und nachname|
  ชื่อ(?:-สกุล|-นามสกุล|เล่น)?|นามสกุล|(?:tele|cell |mobile )?phone|ph|tel\.?|mobile?|mob|cell|fax|telefon|handy|
  e-?mail|mail|web(?:site|seite)?|homepage|linkedin|github|xing|skype|twitter|date of birth|dob|d\.o\.b\.|place of birth|born|
  nationality|citizenship|(?:full )?(?:clean )?(?:driving|driver[’']?s) licen[cs]e|gender|sex|
  (?:marital|civil) status|geb\.(?: am)?|geboren(?: am)?|geburts(?:datum|ort|tag)|(?:expected|desired) salary|
  salary expectations?|gehalts(?:vorstellung|wunsch)|เงินเดือนที่(?:คาดหวัง|ต้องการ)|
  staats(?:angehörigkeit|bürgerschaft)|nationalität|familienstand|zivilstand|heimatort|bürgerort|geschlecht|
  führerschein|führerausweis|fahrausweis|fahrerlaubnis|ใบขับขี่|(?:เบอร์|หมายเลข)?โทร(?:ศัพท์)?(?:มือถือ|ติดต่อ)?\.?|ติดต่อ|มือถือ|อีเมล์?|ไลน์|
  line|(?:line|ไลน์) ?(?:id|ไอดี)|ไอดี ?ไลน์|(?:วัน(?:เดือนปี)?|วัน ?\/? ?เดือน ?\/? ?ปี ?)?(?:ที่)?เกิด|อายุ|เพศ|
  สถาน(?:ภาพ|ะ)|(?:ภาระ|ภาวะ|สถานภาพ|สถานะ)?(?:ทาง)?ทหาร|จำนวนบุตร|ศาสนา|เชื้อชาติ|สัญชาติ|ภูมิลำเนา(?:เดิม)?|(?:ส่วน)?สูง|
  (?:น้ำ)?หนัก|relationship|เกี่ยวข้องเป็น|ความสัมพันธ์)$`;
/** From when somebody can work and what they would like, which is no skill. */
const AVAILABLE =
  /^(?:available(?: from)?|availability|notice period|(?:earliest )?start(?:ing)? date|verfügbar(?: ab)?|verfügbarkeit|eintritt(?:stermin)?|kündigungsfrist|(?:วันที่)?(?:พร้อม|สามารถ)?เริ่มงานได้|สนใจงาน)$/i;
/** The job that somebody is after, which is no detail of theirs. */
export const WANTED_JOB = pattern("i")`
  ^(?:(?:desired|wanted|target|preferred) (?:position|job|role|employment)(?: ?\/ ?occupational field)?|
  (?:position|job|post) (?:applied for|desired|sought|wanted)|
  (?:gewünschte|angestrebte) (?:tätigkeit|position|stelle|
  beschäftigung)(?: ?\/ ?(?:gewünschtes )?(?:berufsfeld|tätigkeitsfeld))?|
  (?:สมัคร)?ตำแหน่ง(?:งาน)?ที่(?:สนใจ|ต้องการ)?(?:สมัคร)?)$`;
const NAMES_LABEL = new RegExp(`^${BOTH_NAMES}$`, "i");
const NAME_LABEL = /name|bewerber|ชื่อ/i;
/** "Father's name", "Nickname" */
const OTHER_NAME = new RegExp(`nick|spitz|เล่น|${anyOf(wordsFor("relatives"))}`, "i");
export const namesPerson = (label: string) => NAME_LABEL.test(label) && !OTHER_NAME.test(label);
/** Forms allow for several, or for a choice: "Surname(s)", "Adresse(n)", "Name (Mr/Ms)". */
const PLURAL = / ?\((?:e?[ns]|[^()/]+(?:\/[^()/]+)+)\)/g;
export const isLabel = (text: string) =>
  [ADDRESS_LABEL, OTHER_LABEL, NAMES_LABEL, WANTED_JOB, AVAILABLE].some((label) =>
    label.test(text.replace(PLURAL, "")),
  );
const nameIn = (text = "") => text.trim().replace(/\s*:$/, "");

/** "**Name** Ann Lee": where a form sets the names of its fields in a type of their own, nothing else need part them. */
export function opensField({ spans: [name, value] }: Pick<Cell, "spans">): boolean {
  return name !== undefined && value !== undefined && name.font !== value.font && isLabel(nameIn(name.text));
}

/** "**Name** Ann Lee **Age** 34" is two fields. */
function fieldsIn(cell: Cell): Cell[] {
  if (!opensField(cell)) return [cell];
  const [first, ...spans] = cell.spans;
  return spans
    .reduce<[name: string, value: string][]>(
      (fields, { font, text }) => {
        const last = fields.at(-1);
        if (font === first?.font && /\p{L}/u.test(text)) fields.push([nameIn(text), ""]);
        else if (last) last[1] += text;
        return fields;
      },
      [[nameIn(first?.text), ""]],
    )
    .map(([name, value]) => withText(cell, `${name}: ${value.replace(/^[\s:]+/, "").trim()}`));
}

const LINK =
  /(?<![\w@.-])(?:https?:\/\/\S+|www\.\S+|[a-z\d-]{3,60}(?:\.[a-z\d-]{1,60}){0,3}\.[a-z]{2,12}\/[\w./-]+|[\w-]{2,60}(?:\.[\w-]{1,60}){0,3}\.(?:com|org|net|io|dev|de|me|co|uk|eu|ch|at|th|info|app|design)(?:\/\S*)?(?![\w@]))/;

/**
 * The rows of a form: a name and its value side by side. Whatever stands in line with a name that is known is one too. A
 * plain text keeps no columns, and takes two of them.
 */
export function formRowsIn(lines: readonly Line[]): Set<Line> {
  const rows = lines.filter(({ cells: [name, ...values] }) => values.length === 1 && name && !/[\d@]/.test(name.text));
  const known = rows.filter(({ cells: [name] }) => isLabel(nameIn(name?.text)));
  const isBelow = (row: Line) => (other: Line) =>
    row.cells.every(({ x, size }, at) => (!size && at > 0) || Math.abs(x - (other.cells[at]?.x ?? 0)) < SAME_EDGE);
  return new Set(known[0]?.cells[0]?.size || known.length > 1 ? rows.filter((row) => known.some(isBelow(row))) : []);
}

/** "สัญชาติ / ศาสนา   ไทย / พุทธ": two names, and their values in the same order. */
const TWO_IN_ONE = /^(\S+) \/ ([^\s:]+)[ :]+(\S+(?: \S+)?) \/ (\S+(?: \S+)?)$/;
function piecesOf(written: string): string[] {
  if (isLabel(written.trim())) return [written];
  const text = written.replace(WHOLE_NAME, "Name: ");
  const [, one = "", other = "", first, second] = TWO_IN_ONE.exec(text) ?? [];
  if (isLabel(one) && isLabel(other)) return [`${one}: ${first}`, `${other}: ${second}`];
  const [trade = "", ...others] = text.split(BREAK);
  // "Translator English – Thai / Japanese – Thai": a language may be called like its country, and is no address.
  const areLanguages = others.length > 1 && isJobTitle(trade) && others.every((part) => languageNamed(part.trim()));
  return areLanguages ? [text] : [trade, ...others];
}
/** Behind such a label stands the name; nothing in the label parts two items. */
const WHOLE_NAME = new RegExp(`^${BOTH_NAMES}(?: ?: ?| )(?=\\p{L})`, "iu");
const isTwoLabels = (text = "") => /^\S+ \/ \S+$/.test(text) && text.split(" / ").every(isLabel);
/** Each value with the two names that stand before it. */
const withTwoLabels = (cells: readonly Cell[]): readonly Cell[] =>
  cells.flatMap((cell, at) => {
    const before = cells[at - 1]?.text;
    if (isTwoLabels(before)) return { ...cell, text: `${before} ${cell.text}` };
    return isTwoLabels(cell.text) && at < cells.length - 1 ? [] : cell;
  });

/** Behind the value's line or box of a form: "16,000   บาท" */
const UNIT = /^(?:บาท(?:\/เดือน)?|ปี|ซม\.?|กก\.?|เซนติเมตร|กิโลกรัม|baht|thb|eur|euro|€|chf|cm|kg|years|jahre)$/i;
/** "บาท (ต่อรองได้)" */
export const isUnit = (piece: string) => UNIT.test(piece.replace(/ \([^()]*\)$/, ""));
/** What a form asks for in the frame that holds none. */
export const PHOTO =
  /^(?:ติด)?(?:รูปถ่าย|ภาพถ่าย)(?: ?\d(?:\.5)? นิ้ว)?$|^(?:ขนาด ?)?\d(?:\.5)? นิ้ว$|^(?:photo|passport photo|foto|lichtbild|passbild)$/i;

const isNamed = ({ text }: Cell) => isLabel(nameIn(text));
const namesAmong = ({ cells }: Line) => cells.filter((_, at) => at % 2 === 0);
/** Where the rows of a form name their further fields. */
const edgesOfNames = (lines: readonly Line[]) => [
  ...new Set(
    lines.flatMap((line) =>
      namesAmong(line)
        .slice(1)
        .filter((name) => name.size && isNamed(name))
        .map(({ x }) => Math.round(x)),
    ),
  ),
];

/**
 * "**Email** ann@example.org **Status** married": a form may have two fields in a row. What stands in line with another
 * row's second name is one too.
 */
function fieldsApart(line: Line, edges: readonly number[]): Line[] {
  const { cells } = line;
  const names = namesAmong(line);
  const [first, value] = cells;
  const isInLine = (name: Cell) => name !== first && edges.some((edge) => Math.abs(edge - name.x) < SAME_EDGE);
  const areSetApart =
    first?.size && names.every((name) => lookOf(name) === lookOf(first)) && lookOf(first) !== lookOf(value);
  if (
    names.length < 2 ||
    cells.length % 2 ||
    !(areSetApart ? names.some(isNamed) : names.every((name) => isNamed(name) || isInLine(name)))
  )
    return [line];
  return names.map((_, at) => ({ ...line, cells: cells.slice(2 * at, 2 * at + 2) }));
}

/** "วัน/เดือน/ปี   19 มิถุนายน 2531" above "เกิด": a narrow column cuts the names of a form too. */
function withNamesWhole(lines: readonly Line[]): Line[] {
  const whole: Line[] = [];
  for (const line of lines) {
    const [above, [rest, ...others]] = [whole.at(-1), line.cells];
    const [name, ...values] = above?.cells ?? [];
    const isBelow = name && rest && !others.length && values.length > 0 && Math.abs(rest.x - name.x) < SAME_EDGE;
    const both = isBelow ? joinedTexts(name.text, rest.text) : "";
    if (above && name && both && !isLabel(name.text) && isLabel(both))
      whole.splice(-1, 1, { ...above, cells: [withText(name, both), ...values], from: [...above.from, ...line.from] });
    else whole.push(line);
  }
  return whole;
}

export function itemsOf(given: readonly Line[]): Item[] {
  const items: Item[] = [];
  const written = withNamesWhole(given);
  const edges = edgesOfNames(written);
  const fields = written.map((line) => fieldsApart(line, edges));
  const lineOf = new Map(fields.flatMap((parts, at) => parts.map((part) => [part, written[at] ?? part] as const)));
  const lines = fields.flat();
  const form = formRowsIn(lines);
  let open: Item | undefined;
  /** Of the form's last row, where a second line of its value would stand. */
  let below: Cell | undefined;
  for (const line of lines) {
    const [name, value] = line.cells;
    const row = items.at(-1);
    if (row && below && name?.size && !value && Math.abs(name.x - below.x) < SAME_EDGE) {
      Object.assign(row, { text: `${row.text}, ${name.text}`, from: [...row.from, ...line.from] });
      continue;
    }
    below = undefined;
    // "ชื่อ-สกุล   สมชาย ใจดี ชื่อเล่น ชาย"
    const hasNickname = namesPerson(name?.text ?? "") && piecesOf(value?.text ?? "").length > 1;
    if (form.has(line) && name && value && !hasNickname) {
      items.push({
        label: nameIn(name.text),
        text: value.text.replace(/^: */, ""),
        size: value.size,
        line: lineOf.get(line) ?? line,
        from: line.from,
      });
      open = undefined;
      if (!namesPerson(name.text)) below = value;
      continue;
    }
    const pair = twoValues(line.cells);
    if (pair) {
      items.push(...pair.map(({ label, text, size }) => ({ label, text, size, line, from: line.from })));
      open = undefined;
      continue;
    }
    const cells = withTwoLabels(line.cells.flatMap(fieldsIn));
    const texts = cells.flatMap(({ text, size }, at) => {
      const isNamed = [cells[at - 1]?.text ?? "", text.split(/ ?:/)[0] ?? ""].some((name) => WANTED_JOB.test(name));
      return (isNamed ? [text] : piecesOf(text)).map((piece) => ({ piece, size }));
    });
    for (const { piece, size } of texts.filter(({ piece }) => /[\p{L}\p{N}]/u.test(piece) && !PHOTO.test(piece))) {
      const [label, text] = labelled(piece.trim().replace(ORNAMENT, ""));
      const item = { label, text, size, line, from: line.from };
      const last = items.at(-1);
      if (last && !label && (isCutAddress(last.text, text) || isCutStatement(last, item)))
        Object.assign(last, { text: last.text + text, from: [...new Set([...last.from, ...line.from])] });
      // "(same on WhatsApp)" in another font, or a little apart from the number
      else if (last?.line === line && IN_BRACKETS.test(piece) && phoneIn(last.text) === last.text)
        last.text += ` ${piece}`;
      else if (last?.label && last.text && isUnit(piece) && (last.line === line || cells.length === 1))
        Object.assign(last, { text: `${last.text} ${piece}`, from: [...new Set([...last.from, ...line.from])] });
      else if (open && !label)
        Object.assign(open, { text, size, line, from: [...new Set([...open.from, ...line.from])] });
      else items.push(item);
      // A copied table may have all its labels first; the name is the one value that cannot be told without.
      if (text) open = undefined;
      else if (!open || !namesPerson(open.label)) open = item;
    }
  }
  return items.map((item) =>
    item.text ? { ...item, text: item.text.replace(/^: /, "") } : { ...item, label: "", text: item.label },
  );
}

/** "ส่วนสูง / น้ำหนัก   168 ซม.   74 กก.": two labels in one cell, and the value of each in its own. */
function twoValues<Cell extends { text: string }>([first, ...values]: readonly Cell[]) {
  const labels = first?.text.split(/ ?\/ ?/) ?? [];
  const [one, other] = values;
  const isPair =
    labels.length === 2 && labels.every(isLabel) && [one, other].every((value) => /^\d/.test(value?.text ?? ""));
  return isPair && one && other ? [one, other].map((value, at) => ({ ...value, label: labels[at] ?? "" })) : undefined;
}

/** "ann.lee" and "@example.com" below it: a narrow column cuts long addresses, and links after a hyphen. */
const isCutAddress = (above: string, below: string) =>
  (endsInCutLink(above) && /^[\w%./-]+(?: \(\w+\))?$/.test(below)) ||
  (/^[\w.+-]+(?:@(?:[\w.-]+\.)?)?$/.test(above) &&
    /^@?[\w.-]+$/.test(below) &&
    (above + below).match(/@/g)?.length === 1 &&
    (below.startsWith("@") || /@$|\.$/.test(above)));

/** "ผ่าน" at the end of a line and "การเกณฑ์ทหารแล้ว" on the next: only together they say something of somebody. */
const isCutStatement = (last: Item, { text, line }: Item) =>
  isThai(last.text) &&
  isThai(text) &&
  last.line !== line &&
  !last.label &&
  !tellsOfPerson(last.text) &&
  !tellsOfPerson(text) &&
  tellsOfPerson(last.text + text);

/** Thai sets no space behind such a word: "ศาสนาพุทธ", "อายุ 42 ปี". */
const THAI_LABEL =
  /^(อาชีพ|ตำแหน่งปัจจุบัน|สังกัด|ศาสนา|สถาน(?:ภาพ|ะ)(?:ทางทหาร|(?!ทางทหาร))|ภา[รว]ะทางทหาร|ทหาร(?= ?ผ่าน)|เชื้อชาติ|สัญชาติ|อายุ|เกิด(?:ที่)?|(?:ส่วน)?สูง(?= ?\d)|(?:น้ำ)?หนัก(?= ?\d)|ส่วนสูง|น้ำหนัก|ภูมิลำเนา|เงินเดือนที่(?:คาดหวัง|ต้องการ)|(?:พร้อม|สามารถ)?เริ่มงานได้|สนใจงาน) ?([^ :/].*)$/;

function labelled(written: string): [label: string, text: string] {
  // "(Nickname: Joe)"
  const [, inside = ""] = /^\(([^()]+)\)$/.exec(written) ?? [];
  const piece = inside && labelled(inside)[0] ? inside : written;
  const [, thai, value] = THAI_LABEL.exec(piece) ?? [];
  if (thai && value) return [thai, value];
  const [, label, text = ""] = /^(\p{L}[\p{L}\p{M} ()./'’-]{0,30}?) ?:(?!\/\/)\s*(.*)$/u.exec(piece) ?? [];
  if (label) return [label, text];
  if (isStatement(piece)) return ["", piece];
  const words = piece.split(" ");
  if (isLabel(piece) || piece.split(/ ?\/ ?/).every(isLabel)) return [piece, ""];
  const length = [3, 2, 1].find((count) => isLabel(words.slice(0, count).join(" ")));
  const rest = words.slice(length).join(" ");
  // "Mobile 0171 …" has a label, "Mobile Developer" and "Web Design, MP4" have none.
  const isValue =
    /(?<!\p{L})\d|[@/]/u.test(rest) ||
    /^(?:nationality|staatsan|geschlecht|familienstand|ชื่อ|นามสกุล|ที่อยู่|ไลน์(?:ไอดี)? |ไอดี|line id |line \S*[_.]\S+$)/i.test(
      piece,
    );
  const isOfSeveral = LICENCE_LABEL.test(piece) && FURTHER_PAPER.test(rest.replace(/\([^()]*\)/g, ""));
  return length && isValue && !isOfSeveral ? [words.slice(0, length).join(" "), rest] : ["", piece];
}
const IN_BRACKETS = /^\([^()]+\)$/;
/** "Führerschein B, Staplerschein, Ersthelfer (2021)": only the first of them is a kind of driving licence. */
const LICENCE_LABEL =
  /^(?:[\p{L}’']+ ){0,3}licen[cs]e|^(?:führerschein|führerausweis|fahrausweis|fahrerlaubnis|ใบขับขี่)/iu;
export const isLicence = (line: Line) => LICENCE_LABEL.test(wordsOf(line));
const FURTHER_PAPER = /(?:[,;/&+]|\s(?:and|und|sowie))\s*\p{Lu}[\p{L}-]{3}/u;

/** Hiring software knows no "ü" in an address, and would make "fer@…" of "nilüfer@…": somebody else's. */
const EMAIL = /(?<![\p{Script=Latin}\w.+-])[\p{Script=Latin}\w.+-]+@[\p{Script=Latin}\w-]+(?:\.[\w-]+)+/u;
/** A birthday has the digits of a telephone number. */
const POST_BOX = /(?:P\. ?O\. ?|PO )Box [\d –-]*\d|Postfach [\d ]*\d/i;
/** What bears a number that calls nobody: "RN licence no. 5811099999", "ID Number 050314 0382 08 1". */
const NUMBERED =
  "licen[cs]e|registration|member(?:ship)?|mitglieds\\S*|lizenz|ใบอนุญาต|ใบประกอบ|ทะเบียน|บัตรประชาชน|\\bid (?:no|num|card)|identity|passport|ausweis|reisepass|ahv|sozialvers|steuer|หนังสือเดินทาง";
const OF_ANOTHER_NUMBER = new RegExp(NUMBERED, "i");
const NUMBER_OF_LICENCE = new RegExp(
  `(?:${NUMBERED})\\S* ?(?:(?:no\\.?|nr\\.?|number|nummer|เลขที่)[ :]*)?\\d[\\d-]{5,}`,
  "i",
);
const DAY = /^\d\d?[./-] ?\d\d?[./-] ?(?:19|20|25)\d\d$/;

const FINDERS: [Detail["kind"], (text: string) => string | null | undefined][] = [
  ["email", (text) => EMAIL.exec(text)?.[0]],
  ["link", (text) => LINK.exec(text)?.[0].replace(/[.,;)]$/, "")],
  [
    "phone",
    (text) => {
      const phone = phoneIn(text.replace(POST_BOX, "").replace(NUMBER_OF_LICENCE, ""));
      return DAY.test(phone ?? "") ? null : phone;
    },
  ],
];
/** What a line among the skills says of the person instead: "Date of birth: …", "Führerschein: B". */
export function personalIn(line: Line): Detail[] {
  const found = itemsOf([line]).map(detailsOf);
  const details = found.flatMap((item) => item.details);
  const isOfForm = ({ kind, label }: Detail) => kind === "other" && isLabel(label);
  const isPersonal = found.every(({ details, rest }) => !rest && details.length > 0);
  return isPersonal && details.some(isOfForm) && details.every((detail) => isOfForm(detail) || !detail.label)
    ? details
    : [];
}

/** "082 555 0171 (mother)", "(mother 082 555 0171)" */
const RELATIVE = `(?:${anyOf(wordsFor("relatives"))})`;
const NUMBER_OF_ANOTHER = new RegExp(
  `[+(]?\\d[\\d ()/-]{5,20}\\d \\(?${RELATIVE}\\)|\\(${RELATIVE}:? ?[+\\d][\\d -]{5,20}\\d\\)`,
  "gi",
);
/** "(WhatsApp)" behind a number, when that is all that is left beside it. */
const REMARKS = /^(?:[\s,;/]*\([^()]*\))+[\s,;/]*$/;
/** "(after 3.30pm please)", "(ab 16 Uhr)", "(ไลน์เบอร์เดียวกัน)" behind a number is how its owner wants to be reached. */
const HOW_TO_CALL = /\((?:[^()\d]{0,30}\d{1,2}[^()]{0,30}|[^()]{1,30}[\s\u0e00-\u0e7f][^()]{1,30})\)/;
const MOST_IN_AN_ITEM = 6;
/** "Email:" is left of a line whose address was taken out. */
const LAST_WORD = /(?:^|\s)\S+$/;
/** "Clinical Nurse Manager 1" is written like a street with its number. */
const isNumberedJob = (text: string) => isJobTitle(/\S+ \d{1,2}$/.exec(text)?.[0] ?? "");
export const STREET =
  /^\d+\w?,? \p{Lu}[\p{L}'’]+(?:,? \p{Lu}| \p{L})|^\p{Lu}[\p{L}. -]+ \d{1,4}(?:\/\d{1,3}){0,2} ?\w?(?:,|$)|ถนน|ซอย|(?:^| )(?:ซ|ถ|ต)\.(?=[\u0e00-\u0e7f])|^(?:\p{Lu}\S* ){0,3}(?:Street|Road|Avenue|Lane|Terrace|Crescent)(?:,? \p{Lu}\S*){0,3}$/u;

/** The details that an item holds, the words that are left of it, and what is nobody's business. */
export function detailsOf({ text, label, from }: Item): { details: Detail[]; rest: string; spare: string } {
  const details: Detail[] = [];
  const ofOthers = text.match(NUMBER_OF_ANOTHER) ?? [];
  let rest = text.replace(NUMBER_OF_ANOTHER, " ");
  for (const [kind, find] of FINDERS) {
    if (kind === "phone" && OF_ANOTHER_NUMBER.test(label)) continue;
    for (let found = find(rest); found && details.length < MOST_IN_AN_ITEM; found = find(rest)) {
      details.push({ kind, label, text: found, from });
      rest = rest.replace(found, " ");
    }
  }
  // "@" and "⚲" are pictures of what stood behind them.
  if (details.length) rest = rest.replace(PICTURES, " ").replace(/ +/g, " ").trim();
  const phone = details.findLast(({ kind }) => kind === "phone");
  const [wish = ""] = (phone && HOW_TO_CALL.exec(rest)) || [];
  if (phone && wish) {
    phone.text += ` ${wish.replace(" )", ")")}`;
    rest = rest.replace(wish, "").trim();
  }
  const [remarks = ""] = (details.length && REMARKS.exec(rest)) || [];
  const spare = [...ofOthers, remarks].filter(Boolean).join(" ");
  if (details.length)
    rest = rest
      .slice(remarks.length)
      .replace(/^[\s,;/()]+$|^[\s,;/]+|(?<![\s,;/])[\s,;/]+$|\s[–—.-]$/g, "")
      .replace(LAST_WORD, (word) => (isLabel(word.replace(/^\s|:$/g, "")) ? "" : word));
  if (!/[\p{L}\p{N}]/u.test(rest)) return { details, rest: "", spare };
  const isShort = rest.length < 120;
  // "Tel. 0171 …, born 1990 in Ulm": the label names the number alone.
  if ((!label || (details.length && !ADDRESS_LABEL.test(label))) && (tellsOfPerson(rest) || (!label && isHandle(rest))))
    return { details: [...details, { kind: "other", label: "", text: rest, from }], rest: "", spare };
  const isAddress =
    ADDRESS_LABEL.test(label.replace(PLURAL, "")) ||
    (!label &&
      isShort &&
      smallWordsIn(rest) < 3 &&
      (isPlace(rest) ||
        POSTCODE.test(rest) ||
        isThaiAddress(rest) ||
        (STREET.test(rest) && !isNumberedJob(rest)) ||
        (/\d/.test(rest) && placeIn(rest) !== "")));
  if (!isAddress && !(label && isShort)) return { details, rest: label ? `${label}: ${rest}` : rest, spare };
  // "Mill Lane 7b" above "26123 Leer"
  const whole = isAddress ? rest.replace(/(\d ?[a-z]?) (?=\d{4,5} \p{Lu})/u, "$1, ") : rest;
  return {
    details: [...details, { kind: isAddress ? "address" : "other", label, text: whole, from }],
    rest: "",
    spare,
  };
}
