import type { Ornament } from "../contract/design";
import type { ResumeDoc } from "../contract/resume";
import { documentsIn } from "../resume/cover-letter";
import { drawableDoc } from "../resume/drawable";
import { rtEsc } from "../text/html";
import { RT_BUILTIN } from "./catalogue/catalogue";
import { rtChunks } from "./html/chunks";
import { PAGE_FONTS, rtFontCss } from "./html/font-faces";
import { ornamentsHtml } from "./html/header";
import { rootClasses, rtVars } from "./html/page-style";
import { rtMarkChanged } from "./html/rewritten";
import { runningBar } from "./html/running-bars";
import { withNumbersWhole } from "./html/whole-numbers";
import { designOf, rtNormalize } from "./normalize";
import type { PageData } from "./page-data";
import { RT_RUNTIME, RT_RUNTIME_SHA256 } from "./page-script.generated";
import { pageSettings, withPageSettings } from "./page-settings";
import { RT_BASE_CSS } from "./page-style.generated";

const MAX_PAGES = 8;

/** Drawn on every page; the other slots belong to the head. */
const PAGE_SLOTS: readonly Ornament["slot"][] = [
  "page",
  "corner-tl",
  "corner-tr",
  "corner-bl",
  "corner-br",
  "side-top",
  "side-bottom",
];

export interface PageOptions {
  /** Comes back with every message of the page. */
  id?: string;
  maxPages?: number;
  /** White pages without desk, gaps or shadows: for small pictures and for paper. */
  thumb?: boolean;
  title?: string;
  /** Clicks report the text they hit. */
  locate?: boolean;
  /** The page reports resting, selecting and marking. */
  assist?: boolean;
  /** Reworded lines to tint. */
  changed?: readonly string[];
  /** Where the font packages are served. */
  fonts?: string;
}

/** The person's own settings lie over the design. An ATS résumé's text colour is for its PDF alone. */
function wornDesign(doc: ResumeDoc, spec: unknown) {
  const design = rtNormalize(spec) ?? RT_BUILTIN[0] ?? designOf({});
  const { ink, ...spacing } = pageSettings(doc.theme);
  return withPageSettings(design, doc.variant === "ats" || !ink ? spacing : { ...spacing, ink });
}

/**
 * Nothing but the page's own script runs, and nothing but its fonts and built-in pictures loads. The frame has no origin
 * of its own, so Firefox needs the schemes named.
 */
function contentPolicy(fonts: string): string {
  const fontSource = fonts.startsWith("/") ? `http://*:*${fonts}/ https://*:*${fonts}/` : `${fonts}/`;
  return `default-src 'none';script-src 'sha256-${RT_RUNTIME_SHA256}';style-src 'unsafe-inline';img-src data:;font-src ${fontSource}`;
}

/** A résumé in a design as one HTML document that lays itself out in A4 pages. */
export function rtBuildHtml(source: ResumeDoc | null | undefined, spec: unknown, options: PageOptions = {}): string {
  const doc = drawableDoc(source);
  const design = wornDesign(doc, spec);
  const id = options.id || "rt";
  const fonts = options.fonts || PAGE_FONTS;
  const contents = documentsIn(doc).map((one) => rtChunks(one, design));
  const tinted = (html: string) => withNumbersWhole(rtMarkChanged(html, options.changed));
  const { css, loads } = rtFontCss(design, fonts);
  const [top, bottom] = [runningBar(doc, design, "top"), runningBar(doc, design, "bottom")];
  const own = pageSettings(doc.theme);
  const { gap, marginX, marginY, leading, sizeBody: size } = design.tokens;
  const data: PageData = {
    id,
    documents: contents.map(({ main, side, head }) => ({
      main: main.map(tinted),
      side: side.map(tinted),
      head: tinted(head),
    })),
    pn: design.pageNumbers,
    maxPages: options.maxPages || MAX_PAGES,
    spacing: "gap" in own || "leading" in own || "marginX" in own ? null : { gap, marginX, marginY, leading, size },
    fonts: loads,
    images: [...new Set(contents.flatMap(({ images }) => images))],
    locate: Boolean(options.locate),
    assist: Boolean(options.assist),
  };
  const classes = rootClasses(design, { top: Boolean(top), bottom: Boolean(bottom), locate: data.locate });
  const language = ["de", "th"].includes(doc.language) ? doc.language : "en";
  return `<!DOCTYPE html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${contentPolicy(fonts)}">
<title>${rtEsc(options.title || doc.identity.name || "Resume")}</title>
<style>
${css}
${RT_BASE_CSS}
${design.css}
</style>
</head>
<body class="${options.thumb ? "rt-thumb" : ""}">
${contents.map(() => `<div class="${classes}" style="${rtEsc(rtVars(design))}"></div>`).join("")}
<template id="rt-page-tpl"><section class="rt-page"><div class="rt-orns">${ornamentsHtml(design, PAGE_SLOTS)}</div>${top}<div class="rt-head-slot"></div><div class="rt-body"><div class="rt-main"><div class="rt-flow"></div></div><aside class="rt-side"><div class="rt-flow"></div></aside></div>${bottom}<span class="rt-pn"></span></section></template>
<script type="application/json" id="rt-data">${JSON.stringify(data).replaceAll("<", "\\u003c")}</script>
<script>${RT_RUNTIME}</script>
</body>
</html>`;
}
