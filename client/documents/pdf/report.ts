/*
 * Turns a list of plain blocks into a pdfmake document definition. ceReportPdf drops blocks
 * without content, maps the rest to styled nodes and puts the title, subtitle and accent rule in
 * front. reportPages then wraps that content in page size, margins, font and footer, and can do
 * the same for content built elsewhere. No PDF is made here: the result is data, plus the
 * functions that pdfmake calls while it lays out the pages.
 */
import type { Content, CustomTableLayout, Margins, TDocumentDefinitions } from "pdfmake/interfaces";
import type { LanguageCode } from "../../../core/text/language";
import { CE_PDF } from "../../kit/career/vocabulary";
import { wordsIn } from "../words";
import { FONT, flushEnd, keepHeadingsWithContent, NO_CONTENT, type Node, rule, text } from "./nodes";

export type ReportPair = readonly [key: string, value: string | number | null | undefined];

/** A block whose text or list is empty adds nothing. */
export type ReportBlock =
  | { page: true }
  | { h: string }
  | { h2: string }
  | { p: string }
  | { note: string }
  | { ul: readonly string[] }
  | { ol: readonly string[] }
  | { kv: readonly ReportPair[] };

export interface ReportSpec {
  title: string;
  subtitle?: string;
  blocks: readonly ReportBlock[];
  /** Of the footer; English unless named. */
  language?: LanguageCode;
}

export interface Report extends TDocumentDefinitions {
  content: Content[];
}

/**
 * An A4 page is about 595 points wide, and 595 - 2 × 48 leaves 499. Change this together with
 * SIDE_MARGIN, or the accent rule no longer matches the width of the text.
 */
const CONTENT_WIDTH = 499;
const SIDE_MARGIN = 48;
const KEY_WIDTH = 120;

export const TITLE = { fontSize: 22, bold: true, color: CE_PDF.ink };
export const SUBTITLE = { fontSize: 10.5, color: CE_PDF.muted };
export const BODY = { fontSize: 10.5, color: CE_PDF.body, lineHeight: 1.3 };
const SMALL = { fontSize: 9.5, color: CE_PDF.muted };

export const accentRule = (margin: Margins) =>
  rule(CONTENT_WIDTH, { lineWidth: 1.2, lineColor: CE_PDF.accent }, margin);

/** The pages that every report stands on. */
export function reportPages(title: string, content: Content[], language: LanguageCode = "en"): Report {
  const say = wordsIn(language);
  return {
    pageSize: "A4",
    pageMargins: [SIDE_MARGIN, 48, SIDE_MARGIN, 56],
    defaultStyle: { font: FONT },
    info: { title },
    content,
    // A function, because pdfmake knows the number of pages only once the content is laid out.
    footer: (page, pages) =>
      text(`${title} · ${page} ${say("of")} ${pages}`, {
        ...NO_CONTENT,
        fontSize: 8.5,
        color: CE_PDF.muted,
        margin: [SIDE_MARGIN, 18, SIDE_MARGIN, 0],
      }),
  };
}

const PAIR_LINES: CustomTableLayout = {
  hLineWidth: () => 0.5,
  hLineColor: () => CE_PDF.rule,
  vLineWidth: () => 0,
  paddingLeft: () => 0,
  paddingTop: () => 4,
  paddingBottom: () => 4,
};

function pairTable(pairs: readonly ReportPair[]): Node {
  // Null, undefined and an empty string show as a dash. String runs before the || test, so the
  // number 0 becomes "0" and is kept.
  const body = pairs.map(([key, value]) => [
    text(key, SMALL),
    text(String(value ?? "") || "—", { ...BODY, lineHeight: 1 }),
  ]);
  return { table: { widths: [KEY_WIDTH, "*"], body }, layout: PAIR_LINES, marginBottom: 8 };
}

const items = (list: readonly string[]) => list.map((item) => text(item));

function nodeOf(block: ReportBlock): Node {
  const heading = { bold: true, color: CE_PDF.ink };
  if ("page" in block) return { text: "", pageBreak: "before" };
  // headlineLevel changes nothing in the look. pdfmake hands it to the pageBreakBefore function,
  // and among the nodes built here only this heading carries it.
  if ("h" in block) return text(block.h, { ...heading, fontSize: 14.5, margin: [0, 18, 0, 7], headlineLevel: 1 });
  if ("h2" in block) return text(block.h2, { ...heading, fontSize: 11.5, margin: [0, 9, 0, 3] });
  if ("p" in block) return text(block.p, { ...BODY, lineHeight: 1.35, marginBottom: 6 });
  if ("note" in block) return text(block.note, { ...SMALL, lineHeight: 1.3, marginBottom: 6 });
  if ("ul" in block) return { ul: items(block.ul), ...BODY, markerColor: CE_PDF.accent, marginBottom: 6 };
  if ("ol" in block) return { ol: items(block.ol), ...BODY, marginBottom: 6 };
  return pairTable(block.kv);
}

/**
 * The held value is true for a page break, otherwise a string or a list, which counts once its
 * length is above 0. A kv block whose values are all null therefore still counts and prints
 * dashes.
 */
export const hasContent = (block: ReportBlock) => Object.values(block).some((held) => held === true || held.length > 0);

/** A heading with what stands under it, or nothing when nothing does. */
export function under(heading: ReportBlock, ...blocks: ReportBlock[]): ReportBlock[] {
  // With { h: "Skills" } over { ul: [] } nothing is left, so the heading goes too. The heading
  // itself is not tested here.
  const shown = blocks.filter(hasContent);
  return shown.length ? [heading, ...shown] : [];
}

/** The layout that all reports share: a head, then headings, paragraphs, lists and pairs. */
export function ceReportPdf({ title, subtitle, blocks, language }: ReportSpec): Report {
  const content = [
    text(title, { ...TITLE, marginBottom: 2 }),
    ...(subtitle ? [text(subtitle, { ...SUBTITLE, marginBottom: 4 })] : []),
    accentRule([0, 6, 0, 12]),
    ...flushEnd(blocks.filter(hasContent).map(nodeOf)),
  ];
  return { ...reportPages(title, content, language), pageBreakBefore: keepHeadingsWithContent };
}
