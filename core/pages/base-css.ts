/// <reference path="./css/text.d.ts" />
import header from "./css/header.css?raw";
import marks from "./css/marks.css?raw";
import ornaments from "./css/ornaments.css?raw";
import page from "./css/page.css?raw";
import sections from "./css/sections.css?raw";
import thai from "./css/thai.css?raw";

/**
 * The style sheet of every page document. A design's own rules follow it, and because the look lies in a layer they
 * win whatever their selector.
 */
export const RT_BASE_CSS = `@page{size:A4;margin:0}
@layer look{
${page}${header}${sections}${ornaments}}
${thai}${marks}`;
