/*
 * Turns a résumé into the document description that pdfmake renders. The source is first reduced
 * to what can be drawn; the look then comes from its theme, and a one or two column layout
 * supplies the content, margins, reading order and sidebar band. Headers and footers are measured
 * with the same settings they are later drawn with, so the margins leave them room.
 */
import type { Content, TDocumentDefinitions } from "pdfmake/interfaces";
import type { ResumeDoc } from "../../core/contract/resume";
import { drawableDoc } from "../../core/resume/drawable";
import "./pdf/fonts";
import { oneColumn, twoColumns } from "./pdf/layouts";
import { type Closeness, lookOf, PAGE_HEIGHT, PAGE_WIDTH } from "./pdf/look";
import { runningSpace, runningText } from "./pdf/running";
import { structureOf } from "./pdf/structure";

const LANGUAGES: Readonly<Record<string, string>> = { de: "de-DE", th: "th-TH" };

/** What a running header or footer needs at least, in points. */
const HEADER_SPACE = 58;
const FOOTER_SPACE = 52;

/** A résumé as a description for the PDF generator: the app's own A4 pages, readable by machine and ear. */
export function buildDocPdf(
  source: ResumeDoc,
  { resumeUid, closer }: { resumeUid?: string | undefined; closer?: Closeness | undefined } = {},
): TDocumentDefinitions {
  const doc = drawableDoc(source);
  const { identity, variant, language, header, footer, theme = {} } = doc;
  const look = lookOf(theme, closer);
  // The ATS variant stays in one column whatever layout its theme names.
  const hasSidebar = variant !== "ats" && /^sidebar-(?:left|right)$/.test(theme.layout ?? "");
  const layout = (hasSidebar ? twoColumns : oneColumn)(doc, look);
  const { side, top, bottom } = layout.margins;
  const structure = structureOf(layout.reading);
  const paper = theme.pageBackground;

  const running = { look, isSide: false, width: 0, ink: look.muted, soft: look.muted };
  const place = { column: running, ...layout.running };
  // Used both for the margin and for the drawing; if the two differed, a long header could run
  // into the text. A layout's top of 46 gives way to the least space of 58 once a header is shown.
  const above = { ...place, down: { note: 10, texts: 22 }, least: HEADER_SPACE };
  const below = { ...place, down: { note: 10, texts: 16 }, least: FOOTER_SPACE };
  return {
    pageSize: "A4",
    pageMargins: [
      side,
      Math.max(top, runningSpace(header, identity.name, above)),
      side,
      Math.max(bottom, runningSpace(footer, identity.name, below)),
    ],
    defaultStyle: { font: look.bodyFont, fontSize: look.size, color: look.text, lineHeight: 1.2 * look.leading },
    version: "1.7",
    subset: "PDF/A-3a",
    tagged: true,
    displayTitle: true,
    language: LANGUAGES[language] ?? "en",
    info: {
      title: [identity.name || "Resume", variant === "ats" ? "ATS resume" : "Resume"].join(" - "),
      author: identity.name,
      subject: "Resume",
      creator: "Zelmora",
      ...(resumeUid && { ZelmoraResumeId: resumeUid }),
    },
    content: layout.content,
    header: runningText(header, identity.name, above),
    footer: runningText(footer, identity.name, below),
    // pdfmake calls this while it lays out pages, so structure.begin runs then and not when the
    // description is built.
    background: (): Content => {
      structure.begin();
      const page = { type: "rect" as const, x: 0, y: 0, w: PAGE_WIDTH, h: PAGE_HEIGHT, color: paper };
      // The order is the order of painting: the band has to come after the page colour or it would
      // be covered. White paper needs no rectangle.
      const painted = [...(paper && paper !== "#ffffff" ? [page] : []), ...(layout.band ? [layout.band] : [])];
      return painted.length ? { canvas: painted } : "";
    },
  };
}
