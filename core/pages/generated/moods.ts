/*
 * Holds the choices from which designs are drawn: sets of fonts by kind of type, and moods that
 * bundle hues, types, layouts, headers and smaller details. A wish may settle the mood; otherwise
 * one of MOODS is drawn, and what the wish leaves open comes from that mood's lists. Its type then
 * leads to a row of TYPEFACES, which is taken whole. The lists are not binding: an explicit wish
 * overrides them, and some entries are dropped when they do not suit the layout or a dark surface.
 */
import type { Ornament, TemplateSpec } from "../../contract/design";
import type { FontId } from "../../contract/fonts";
import type { Hue } from "./hues";

/** Fonts that go together, and the name's size in points that suits its font. */
export type Typefaces = readonly [name: FontId, heading: FontId, body: FontId, sizeName: number];

/**
 * The first three places of a row are all font ids, so the compiler does not notice a swap of
 * name, heading and body. The size belongs to the name font: the narrow Barlow Condensed gets 42
 * points, the wide JetBrains Mono 27. Designs are told apart by their name font among other
 * things, so a row that differs only in its body font adds no new look.
 */
export const TYPEFACES = {
  sans: [
    ["inter", "inter", "inter", 31],
    ["manrope", "manrope", "manrope", 32],
    ["dm-sans", "dm-sans", "dm-sans", 33],
    ["outfit", "outfit", "source-sans-3", 35],
    ["work-sans", "work-sans", "lato", 31],
  ],
  serif: [
    ["source-serif-4", "source-serif-4", "source-serif-4", 33],
    ["libre-baskerville", "libre-baskerville", "source-serif-4", 28],
    ["literata", "literata", "literata", 30],
    ["playfair-display", "spectral", "spectral", 34],
  ],
  mixed: [
    ["playfair-display", "lato", "lato", 35],
    ["cormorant-garamond", "manrope", "manrope", 40],
    ["fraunces", "fraunces", "dm-sans", 33],
    ["eb-garamond", "source-sans-3", "source-sans-3", 38],
  ],
  round: [
    ["poppins", "poppins", "nunito-sans", 31],
    ["rubik", "rubik", "nunito-sans", 32],
    ["bricolage-grotesque", "bricolage-grotesque", "dm-sans", 35],
  ],
  condensed: [
    ["oswald", "oswald", "source-sans-3", 37],
    ["barlow-condensed", "barlow", "barlow", 42],
  ],
  mono: [
    ["space-grotesk", "ibm-plex-mono", "ibm-plex-sans", 33],
    ["jetbrains-mono", "jetbrains-mono", "inter", 27],
    ["ibm-plex-sans", "ibm-plex-mono", "ibm-plex-sans", 32],
  ],
} satisfies Record<string, Typefaces[]>;

/**
 * Each kind also needs its words in the description's table, which is keyed by this type.
 */
export type TypeKind = keyof typeof TYPEFACES;

/** A character that a design may have. Whatever is drawn from its lists goes together. */
export interface Mood {
  /**
   * Patterns of different moods can meet in one word, so some exclude each other: the Thai word
   * for plain does not count for minimal when it runs on into the one for elegant.
   */
  words: RegExp;
  /** The second word of a design's name; the same in every language. */
  names: readonly string[];
  /**
   * Drawn from only when the wish names no hue, and then less the hues it rules out.
   */
  hues: readonly Hue[];
  /**
   * The choice reaches beyond the fonts: condensed sets name and headings in capitals and adds 1.5
   * points to the headings, while serif and mixed put organisations in italics.
   */
  types: readonly TypeKind[];
  /**
   * Passed over when the wish names a layout, and replaced by a single column for a centred name
   * or a timeline. A wish for just a sidebar draws left or right, even if the mood lists one side
   * only.
   */
  layouts: readonly TemplateSpec["layout"][];
  /**
   * Beside a sidebar only plain and band remain of these, and an unwanted header is dropped as
   * well. If nothing is left, plain is used: bold lists only the band, so "bold, no band" gets a
   * plain header.
   */
  headers: readonly TemplateSpec["header"][];
  /**
   * Needs an entry besides highlight, which is struck out beside a dark sidebar. Friendly still
   * has pill and dot then; a mood with highlight alone would leave nothing to draw from.
   */
  markers: readonly TemplateSpec["heading"]["marker"][];
  headlines: readonly TemplateSpec["headline"][];
  /**
   * Used when the wish names no shape. Without a photo the shape is set to none, whatever was
   * drawn.
   */
  shapes: readonly TemplateSpec["photo"]["shape"][];
  /** For the foot of a sidebar. */
  ornaments: readonly Ornament["id"][];
  /**
   * Applies to the name alone; section headings have weight 600 in every mood.
   */
  nameWeight: number;
  /** Millimetres. */
  radius: number;
  /** How often its band or sidebar is dark instead of tinted. */
  darkShare: number;
}

/**
 * The radius also decides the bullets: above 1, as in calm, modern and friendly, they are discs,
 * while the other moods draw a disc, dash or square. The dark share counts only when the wish sets
 * no tone, and a band beside a sidebar replaces it with 1. So calm, with a share of 0, still gets
 * a dark band there.
 */
export const MOODS = {
  calm: {
    words: /calm|quiet|\bsoft|gentle|subtle|serene|ruhig|sanft|dezent|zurückhaltend|สงบ|สบายตา|นุ่มนวล|สุภาพ/,
    names: ["Adagio", "Largo", "Haiku"],
    hues: ["green", "teal", "blue", "brown"],
    types: ["sans", "mixed"],
    layouts: ["single", "sidebar-left", "sidebar-right"],
    headers: ["plain", "centered", "band"],
    markers: ["line-after", "underline", "dot"],
    headlines: ["plain", "caps"],
    shapes: ["circle", "rounded"],
    ornaments: ["sprig", "contour"],
    nameWeight: 500,
    radius: 3,
    darkShare: 0,
  },
  minimal: {
    words: /minimal|simple|plain|clean|\bats\b|schlicht|einfach|\bklar|reduziert|เรียบ(?!หรู)|มินิมอล|สะอาด/,
    names: ["Linea", "Pura", "Basis"],
    hues: ["grey", "black", "navy", "blue"],
    types: ["sans"],
    layouts: ["single"],
    headers: ["plain"],
    markers: ["none", "overline", "line-after"],
    headlines: ["plain", "caps"],
    shapes: ["circle", "square"],
    ornaments: [],
    nameWeight: 600,
    radius: 0,
    darkShare: 0,
  },
  classic: {
    words:
      /classic|tradition|\bformal|serious|conservative|\blaw|legal|bank|financ|academic|klassisch|seriös|konservativ|finanz|jurist|คลาสสิ[กค]|ทางการ|วิชาการ|การเงิน/,
    names: ["Antiqua", "Folio", "Forum"],
    hues: ["navy", "wine", "black", "green"],
    types: ["serif"],
    layouts: ["single"],
    headers: ["centered", "plain"],
    markers: ["underline", "line-after"],
    headlines: ["italic", "caps"],
    shapes: ["square", "circle"],
    ornaments: [],
    nameWeight: 600,
    radius: 0,
    darkShare: 0.3,
  },
  elegant: {
    words: /elegan|refined|luxur|premium|executive|sophisticated|edel|edle|stilvoll|หรู|สง่า|ผู้บริหาร/,
    names: ["Sonata", "Salon", "Aria"],
    hues: ["navy", "wine", "gold", "green", "purple"],
    types: ["mixed"],
    layouts: ["single", "sidebar-left", "sidebar-right"],
    headers: ["centered", "plain", "band"],
    markers: ["line-after", "underline"],
    headlines: ["italic", "caps"],
    shapes: ["arch", "circle"],
    ornaments: ["sprig"],
    nameWeight: 500,
    radius: 0,
    darkShare: 0.8,
  },
  modern: {
    words: /modern|fresh|contemporary|profession|business|corporate|frisch|zeitgemäß|ทันสมัย|โมเดิร์น|มืออาชีพ/,
    names: ["Studio", "Metro", "Nova"],
    hues: ["blue", "teal", "navy", "purple", "green"],
    types: ["sans"],
    layouts: ["single", "sidebar-left", "sidebar-right"],
    headers: ["plain", "band", "split"],
    markers: ["bar", "line-after", "block"],
    headlines: ["plain", "strong", "caps"],
    shapes: ["circle", "rounded"],
    ornaments: ["dots"],
    nameWeight: 700,
    radius: 2,
    darkShare: 0.6,
  },
  bold: {
    words: /\bbold|strong|striking|confident|\bloud|mutig|kräftig|stark|auffällig|markant|โดดเด่น|มั่นใจ|สะดุดตา/,
    names: ["Forte", "Signal", "Tempo"],
    hues: ["red", "orange", "black", "blue", "gold"],
    types: ["condensed", "sans"],
    layouts: ["single", "sidebar-left"],
    headers: ["band"],
    markers: ["block", "bar", "underline"],
    headlines: ["strong", "caps"],
    shapes: ["square", "circle"],
    ornaments: ["triangles"],
    nameWeight: 800,
    radius: 0,
    darkShare: 1,
  },
  friendly: {
    words:
      /creativ|playful|friendly|warm|cheerful|colou?rful|kreativ|verspielt|freundlich|bunt|สร้างสรรค์|สดใส|อบอุ่น|เป็นมิตร|น่ารัก/,
    names: ["Allegro", "Viva", "Fiesta"],
    hues: ["orange", "pink", "purple", "gold"],
    types: ["round"],
    layouts: ["single", "sidebar-left", "sidebar-right"],
    headers: ["plain", "band", "split"],
    markers: ["highlight", "pill", "dot"],
    headlines: ["plain", "strong"],
    shapes: ["circle", "arch", "rounded"],
    ornaments: ["wave", "dots"],
    nameWeight: 700,
    radius: 5,
    darkShare: 0.4,
  },
  technical: {
    words: /tech|engineer|develop|software|\bdata\b|ingenieur|entwickl|informati[kc]|เทคนิค|เทคโนโลยี|วิศวกร|โปรแกรมเมอร์/,
    names: ["Matrix", "Pixel", "Delta"],
    hues: ["teal", "blue", "grey", "navy"],
    types: ["mono"],
    layouts: ["single", "sidebar-right"],
    headers: ["plain", "band"],
    markers: ["bracket", "bar", "line-after"],
    headlines: ["caps", "plain"],
    shapes: ["hex", "square"],
    ornaments: ["constellation"],
    nameWeight: 600,
    radius: 1,
    darkShare: 0.7,
  },
} satisfies Record<string, Mood>;
