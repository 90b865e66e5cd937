import type { TemplateSpec } from "../../contract/design";
import { HUES, type Hue } from "./hues";
import { MOODS, type Mood, type TypeKind } from "./moods";

/** What a few words ask of a design. What they leave open is missing. */
export interface Wish {
  /** In the order in which they were named. */
  hues: Hue[];
  unwantedHues: Hue[];
  mood: Mood | undefined;
  layout: TemplateSpec["layout"] | "sidebar" | undefined;
  header: TemplateSpec["header"] | undefined;
  unwantedHeader: TemplateSpec["header"] | undefined;
  type: TypeKind | undefined;
  tone: "dark" | "light" | undefined;
  density: "compact" | "airy" | undefined;
  hasTimeline: boolean;
  hasPhoto: boolean;
  photoShape: TemplateSpec["photo"]["shape"] | undefined;
}

type Table<Value> = readonly (readonly [value: Value, words: RegExp])[];

const LAYOUTS: Table<"single" | "sidebar"> = [
  ["single", /(?:one|single|1)[ -]?col|einspaltig|eine[r]? spalte|คอลัมน์เดียว|(?:หนึ่ง|1 ?)คอลัมน์/],
  [
    "sidebar",
    /side ?bar|(?:two|2)[ -]?col|zweispaltig|(?:zwei|2) spalten|seiten(?:leiste|spalte)|แถบ(?:ด้าน)?ข้าง|(?:สอง|2 ?)คอลัมน์/,
  ],
];
const SIDES: Table<TemplateSpec["layout"]> = [
  ["sidebar-left", /\bleft|\blink(?:s|e[rn]?)\b|ซ้าย/],
  ["sidebar-right", /\bright|\brecht(?:s|e[rn]?)\b|ขวา/],
];
const HEADERS: Table<TemplateSpec["header"]> = [
  ["band", /band\b|banner|colou?r(?:ed)? header|kopfleiste|แถบหัว|แถบสี/],
  ["centered", /\bcent(?:er|re)|zentriert|mittig|กึ่งกลาง|ตรงกลาง/],
];
const TYPES: Table<TypeKind> = [
  ["sans", /\bsans\b(?:[ -]serif)?|serifenlos|grotesk/],
  ["serif", /serif|garamond|มีเชิง/],
  ["mono", /\bmono(?:space\w*)?\b|typewriter|schreibmaschine|พิมพ์ดีด/],
  ["condensed", /condensed|narrow (?:font|type)|schmale schrift|ตัวแคบ/],
  ["round", /\bround|\brund|โค้งมน/],
];
const PHOTO_SHAPES: Table<TemplateSpec["photo"]["shape"]> = [
  ["circle", /\bround (?:photo|picture)|circular|\brundes? (?:foto|bild)|kreisrund|รูป(?:วง)?กลม/],
  ["square", /\bsquare|quadratisch|\beckiges? (?:foto|bild)|สี่เหลี่ยม/],
];
const TONES: Table<Wish["tone"]> = [
  ["dark", /\bdark|\bdeep|white (?:text|letters)|dunkel|dunkle|weiße[rmn]? (?:schrift|text)|เข้ม/],
  ["light", /\blight|\bpale\b|pastel|\bhell|อ่อน|สว่าง|พาสเทล/],
];
const DENSITIES: Table<Wish["density"]> = [
  ["compact", /[ck]ompa[ck]t|dense|one[ -]page|\bdicht|eine[r]? seite\b|กระชับ|หน้าเดียว/],
  ["airy", /\bairy|spacious|white ?space|luftig|großzügig|weißraum|โปร่ง|โล่ง/],
];
const TIMELINE = /timeline|zeitleiste|zeitstrahl|ไทม์ไลน์|เส้นเวลา/;
const PHOTO = /photo|picture|foto|bild|รูป(?!แบบ)/;
const COLOUR = /colou?r|farb|bunt|สี/;

/** A no and the word that it is about. Thai sets no spaces, so there the no reaches to the next one. */
const REFUSED =
  /\b(?:no|not|without|ohne|nicht|kein(?:e[mnrs]?)?) (?:(?:a|an|any|too|so|in|zu|header|colou?r(?:ed)?) )*[\p{L}-]+|ไม่[\u0e00-\u0e7f]+/gu;

/** The values whose words stand in a text, in its order. Of words that overlap, the first and longest counts. */
function named<Value>(table: Table<Value>, text: string): Value[] {
  const found = table.flatMap(([value, words]) => {
    const match = words.exec(text);
    return match ? [{ value, from: match.index, to: match.index + match[0].length }] : [];
  });
  found.sort((one, other) => one.from - other.from || other.to - one.to);
  return found.filter(({ from }, at) => found.slice(0, at).every(({ to }) => to <= from)).map(({ value }) => value);
}

const isHue = (key: string): key is Hue => key in HUES;
const HUE_WORDS: Table<Hue> = Object.keys(HUES)
  .filter(isHue)
  .map((hue) => [hue, HUES[hue].words]);
const MOOD_WORDS: Table<Mood> = Object.values(MOODS).map((mood) => [mood, mood.words]);

/** Reads a wish in English, German or Thai, also in a mixture of them. */
export function readWish(hint: string): Wish {
  const text = hint.normalize("NFC").toLowerCase().replace(/\s+/g, " ");
  const refused = (text.match(REFUSED) ?? []).join(", ");
  const wanted = text.replace(REFUSED, ",");
  const first = <Value>(table: Table<Value>, within = wanted) => named(table, within).at(0);

  const columns = first(LAYOUTS) ?? (first(LAYOUTS, refused) === "sidebar" ? "single" : undefined);
  const [hues, unwantedHues] = [named(HUE_WORDS, wanted), named(HUE_WORDS, refused)];
  const unwantedHeader = first(HEADERS, refused);
  // "No colours" leaves black; "no blue" and "no colour band" leave all the others.
  if (!hues.length && !unwantedHues.length && !unwantedHeader && COLOUR.test(refused)) hues.push("black");
  const photoShape = first(PHOTO_SHAPES);
  return {
    // "Navy blue" is one colour.
    hues: hues.includes("navy") ? hues.filter((hue) => hue !== "blue") : hues,
    unwantedHues,
    mood: first(MOOD_WORDS),
    layout: columns === "sidebar" ? (first(SIDES) ?? columns) : columns,
    header: first(HEADERS),
    unwantedHeader,
    // A round photo says nothing of the letters.
    type:
      first(photoShape ? TYPES.filter(([type]) => type !== "round") : TYPES) ??
      (first(TYPES, refused) === "serif" ? "sans" : undefined),
    tone: first(TONES) ?? (first(TONES, refused) === "dark" ? "light" : undefined),
    density: first(DENSITIES),
    hasTimeline: TIMELINE.test(wanted),
    hasPhoto: !PHOTO.test(refused),
    photoShape,
  };
}

/** The colours that may stand in a design for which none was named. */
export function huesLeftOpen({ unwantedHues }: Wish, preferred: readonly Hue[]): readonly Hue[] {
  const lists = [preferred, HUE_WORDS.map(([hue]) => hue)].map((hues) =>
    hues.filter((hue) => !unwantedHues.includes(hue)),
  );
  return lists.find(({ length }) => length) ?? preferred;
}
