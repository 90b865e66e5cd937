/*
 * Maps the colours a wish may name to shades that a design can be drawn in. Each hue has a pattern
 * that finds its words in a hint and two or more shades to choose from. The patterns overlap, so a
 * match alone does not settle the hue: "Weinrot" fits both wine and red, and the Thai for
 * blue-green fits teal, green and blue. Word boundaries keep out chance hits, as with "red" in
 * "centred" and "reduced".
 */
import type { LanguageCode } from "../../text/language";

/**
 * With one hue a design takes main and partner from the same shade. A second hue replaces the
 * partner: gold lends its own partner, any other hue its main colour mixed 15 percent towards
 * white, so Cobalt's #1f54a8 becomes #416eb5. Both colours must be a hash and six hex digits,
 * since the mixing reads them by position.
 */
export interface Shade {
  name: Record<LanguageCode, string>;
  /** Dark enough for text on white paper. */
  main: string;
  /** Goes with it in lines and marks. */
  partner: string;
}

/**
 * All five arguments are strings, so the compiler does not notice a swap: names in English, German
 * and Thai, then main, then partner. The English name also goes into a design's id, whatever the
 * language.
 */
const shade = (en: string, de: string, th: string, main: string, partner: string): Shade => ({
  name: { en, de, th },
  main,
  partner,
});

/** The colours that a wish may name, in English, German and Thai. */
export const HUES = {
  blue: {
    words: /blue|blau|azur|cobalt|kobalt|\bsky|ocean|ozean|น้ำเงิน|ฟ้า/,
    shades: [
      shade("Cobalt", "Kobalt", "โคบอลต์", "#1f54a8", "#d9962b"),
      shade("Harbour", "Hafen", "ท่าเรือ", "#25618f", "#4fa3c7"),
      shade("Cornflower", "Kornblume", "ดอกอัญชัน", "#3a5cb0", "#8aa4de"),
    ],
  },
  navy: {
    words: /navy|marine|midnight|mitternacht|indigo|กรมท่า|คราม/,
    shades: [
      shade("Navy", "Marine", "กรมท่า", "#1b3563", "#b8924a"),
      shade("Indigo", "Indigo", "คราม", "#30377d", "#7f8ad6"),
    ],
  },
  teal: {
    words: /\bteal|turquoise|türkis|petrol|aqua|cyan|เขียวน้ำทะเล|เขียวอมฟ้า|เทอร์ควอยซ์/,
    shades: [
      shade("Lagoon", "Lagune", "ลากูน", "#0f6e74", "#e08a5b"),
      shade("Petrol", "Petrol", "น้ำทะเล", "#14586a", "#4db3b0"),
    ],
  },
  green: {
    words: /green|grün|gruen|forest|wald|emerald|smaragd|olive|oliv|\bsage\b|salbei|\bmint|natur|เขียว|ธรรมชาติ/,
    shades: [
      shade("Fern", "Farn", "เฟิร์น", "#2c6b45", "#b7953f"),
      shade("Sage", "Salbei", "เสจ", "#4a6b58", "#9db8a0"),
      shade("Jade", "Jade", "หยก", "#14704f", "#5dbb95"),
    ],
  },
  red: {
    words: /\bred\b|crimson|scarlet|rot(?:e[mnrs]?)?\b|แดง/,
    shades: [
      shade("Carmine", "Karmin", "แดงชาด", "#b0242f", "#3b3f47"),
      shade("Brick", "Ziegel", "อิฐ", "#a63a2c", "#d9a066"),
    ],
  },
  wine: {
    words: /burgund|bordeaux|\bwine|maroon|weinrot|เลือดหมู|ไวน์/,
    shades: [
      shade("Bordeaux", "Bordeaux", "บอร์โด", "#7a1f35", "#b8924a"),
      shade("Garnet", "Granat", "โกเมน", "#86283a", "#cf8f8f"),
    ],
  },
  orange: {
    words: /orange|terra[ck]otta|\brust\b|copper|kupfer|coral|korall|ส้ม|ทองแดง/,
    shades: [
      shade("Copper", "Kupfer", "ทองแดง", "#b04e17", "#e9a25f"),
      shade("Terracotta", "Terrakotta", "ดินเผา", "#b14d2e", "#e3a380"),
    ],
  },
  gold: {
    words: /gold|yellow|gelb|ochre|ocker|mustard|senf|amber|bernstein|ทอง|เหลือง/,
    shades: [
      shade("Amber", "Bernstein", "อำพัน", "#33302a", "#d9a21b"),
      shade("Brass", "Messing", "ทองเหลือง", "#80600f", "#d4ab45"),
    ],
  },
  brown: {
    words: /brown|braun|beige|\bsand\b|earth|erd(?:ig|t[oö]n|farb)|น้ำตาล|เบจ/,
    shades: [
      shade("Walnut", "Walnuss", "วอลนัต", "#6a4630", "#c49a6c"),
      shade("Umber", "Umbra", "ไม้สัก", "#5f4b38", "#b9a17c"),
    ],
  },
  purple: {
    words: /purple|violet|lila|lavend|\bplum|pflaum|ม่วง/,
    shades: [
      shade("Plum", "Pflaume", "พลัม", "#62337a", "#c08bc9"),
      shade("Iris", "Iris", "ไอริส", "#54449e", "#a598dd"),
    ],
  },
  pink: {
    words: /pink|\bros[aeé]|magenta|berry|beere|ชมพู/,
    shades: [
      shade("Peony", "Päonie", "โบตั๋น", "#ab2f63", "#e79bb5"),
      shade("Dusk Rose", "Altrosa", "กุหลาบ", "#9a4a60", "#dba7b0"),
    ],
  },
  grey: {
    words: /gr[ae]y\b|grau|slate|schiefer|silver|silber|anthra[cz]it|charcoal|เทา/,
    shades: [
      shade("Graphite", "Graphit", "แกรไฟต์", "#3d454f", "#8f9aa6"),
      shade("Basalt", "Basalt", "หินชนวน", "#454a4d", "#9aa1a3"),
    ],
  },
  black: {
    words: /black|schwarz|monochrom|ดำ/,
    shades: [shade("Ink", "Tusche", "หมึก", "#1c1c1c", "#777777"), shade("Onyx", "Onyx", "นิล", "#242424", "#8a8a8a")],
  },
} satisfies Record<string, { words: RegExp; shades: Shade[] }>;

/**
 * Moods list their hues by this type, so they cannot name one that has no shades here.
 */
export type Hue = keyof typeof HUES;
