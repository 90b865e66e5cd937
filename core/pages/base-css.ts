/// <reference path="./css/text.d.ts" />
import extras from "./css/extras.css?raw";
import header from "./css/header.css?raw";
import page from "./css/page.css?raw";
import sections from "./css/sections.css?raw";

/** The style sheet of every page document; a design's own rules follow it. */
export const RT_BASE_CSS = [page, header, sections, extras].join("\n");
