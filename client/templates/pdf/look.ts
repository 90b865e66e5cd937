import type { ContentText } from "pdfmake/interfaces";
import type { ResumeTheme } from "../../../core/contract/resume";
import { pageSettings } from "../../../core/pages/page-settings";
import { printedRuns } from "./runs";

export const PAGE_WIDTH = 595.28;
export const PAGE_HEIGHT = 841.89;
const POINTS_PER_MM = 72 / 25.4;

const DEFAULT_SIZE = 10;
const DEFAULT_SECTION_GAP = 12;
/** What the editor shows for a résumé without a setting of its own; the elements' own line heights belong to it. */
const DEFAULT_LINE_HEIGHT = 1.3;

/** How a whole document looks. All lengths are points. */
export interface Look {
  size: number;
  headingFont: string;
  bodyFont: string;
  /** Undefined is the generator's black. */
  text: string | undefined;
  muted: string | undefined;
  accent: string | undefined;
  /** Lines and the filled part of a level. */
  rule: string;
  upperHeadings: boolean;
  headingRule: boolean;
  nameAlign: "left" | "center";
  sectionGap: number;
  /** Line heights of all texts grow and shrink by this. */
  leading: number;
  /** As does the space around entries and lines. */
  air: number;
  /** The person's own page margin. */
  margin: number | undefined;
}

/** How much more closely a résumé is set than its look says, as factors. */
export interface Closeness {
  air: number;
  leading: number;
  size: number;
}

const AS_DESIGNED: Closeness = { air: 1, leading: 1, size: 1 };

const fontOf = (kind: unknown) => (kind === "serif" ? "NotoSerif" : "Roboto");

export function lookOf(theme: ResumeTheme, closer = AS_DESIGNED): Look {
  const { marginX, gap, leading } = pageSettings(theme);
  return {
    size: (Number(theme.fontSize) || DEFAULT_SIZE) * closer.size,
    headingFont: fontOf(theme.headingFont),
    bodyFont: fontOf(theme.bodyFont),
    text: theme.text,
    muted: theme.muted,
    accent: theme.accent,
    rule: theme.accent ?? "#111111",
    upperHeadings: Boolean(theme.headingUppercase),
    headingRule: theme.headingRule !== "none",
    nameAlign: theme.nameAlign === "center" ? "center" : "left",
    sectionGap: (gap === undefined ? DEFAULT_SECTION_GAP : gap * POINTS_PER_MM) * closer.air,
    leading: ((leading ?? DEFAULT_LINE_HEIGHT) / DEFAULT_LINE_HEIGHT) * closer.leading,
    air: closer.air,
    margin: marginX === undefined ? undefined : marginX * POINTS_PER_MM,
  };
}

/** One column of the page: everything inside it is written in its colours. */
export interface Column {
  look: Look;
  isSide: boolean;
  width: number;
  ink: string | undefined;
  soft: string | undefined;
}

type TextStyle = Omit<ContentText, "text" | "fontSize" | "lineHeight"> & {
  /** Among columns. Always a number: a column left to the generator grows with its longest word, and off the page. */
  width?: number;
  /** Factor of the document's size. */
  size?: number;
  lineHeight?: number;
  isHeading?: boolean;
};

const DEFAULT_TEXT_LINE_HEIGHT = 1.2;

export function textOf({ look, ink }: Column, text: string, style: TextStyle = {}): ContentText {
  const { size = 1, lineHeight = DEFAULT_TEXT_LINE_HEIGHT, isHeading = false, ...rest } = style;
  return {
    color: ink,
    ...rest,
    text: printedRuns(text, isHeading ? look.headingFont : look.bodyFont),
    fontSize: size * look.size,
    lineHeight: lineHeight * look.leading,
  };
}

/** Of the type size; few texts are wider. */
const WIDE_LETTER = 0.7;

/** The room that a text needs on one line, generously: the generator measures only once everything is described. */
export function roomFor(text: string, size: number, look: Look): number {
  return text.length * size * look.size * WIDE_LETTER;
}
