import type { TemplateSpec } from "../../contract/design";
import type { ResumeSection } from "../../contract/resume";
import { LETTER_ID } from "../../resume/cover-letter";
import { columnIn } from "../../resume/sections";
import { rtEsc } from "../../text/html";
import { inCapitals } from "./in-capitals";
import { unitsOf } from "./units";

/** A section and its position in the whole document, by which the page names it. */
export interface PlacedSection {
  section: ResumeSection;
  index: number;
}

/** Which sections stand in which column, in print order. */
export function columnsOf(sections: readonly ResumeSection[], design: TemplateSpec) {
  const visible = sections
    .map((section, index) => ({ section, index }))
    .filter(({ section }) => section.visible !== false);
  if (design.layout !== "single") {
    const columnOf = columnIn(sections);
    const inSidebar = ({ section }: PlacedSection) => columnOf(section) === "side";
    return { main: visible.filter((placed) => !inSidebar(placed)), side: visible.filter(inSidebar) };
  }
  return { main: design.source === "original" ? visible : inReadingOrder(visible), side: [] };
}

/** Untitled sections belong to the name above them; then the summary, the rest and what a sidebar would hold. */
function inReadingOrder(visible: readonly PlacedSection[]): PlacedSection[] {
  const main = visible.filter(({ section }) => section.column !== "side");
  const firstTitled = main.findIndex(({ section }) => section.title.trim());
  const lead = main.slice(0, firstTitled < 0 ? main.length : firstTitled);
  const rest = main.slice(lead.length);
  return [
    ...lead,
    ...rest.filter(({ section }) => section.role === "summary"),
    ...rest.filter(({ section }) => section.role !== "summary"),
    ...visible.filter(({ section }) => section.column === "side"),
  ];
}

/** A short section of the narrow column never breaks across pages. */
function joinedInSidebar(section: ResumeSection, units: string[]): string[] {
  return section.type !== "entries" && units.length >= 2 && units.length <= 4 ? [units.join("")] : units;
}

export function sectionChunks({ section, index }: PlacedSection, design: TemplateSpec, inSidebar: boolean): string[] {
  const found = unitsOf(section, design, inSidebar).filter(Boolean);
  const units = inSidebar ? joinedInSidebar(section, found) : found;
  const title = design.heading.case === "upper" ? inCapitals(section.title) : section.title;
  const heading = title.trim()
    ? `<h2 class="rt-h" data-rt-k="title"><span class="rt-h-t">${rtEsc(title)}</span></h2>`
    : emptyHeading(design);
  const letter = section.id === LETTER_ID ? " rt-letter" : "";
  return units.map((unit, part) => {
    const classes = `rt-sec rt-role-${rtEsc(section.role)} rt-type-${section.type}${letter}${part ? " rt-cont" : ""}`;
    const starts = section.breakBefore && !part ? ' data-rt-break="1"' : "";
    const ends = section.breakAfter && part === units.length - 1 ? ' data-rt-breakafter="1"' : "";
    return `<div class="${classes}"${starts}${ends} data-rt-s="${index}">${
      part ? emptyHeading(design) : heading
    }<div class="rt-sec-body">${unit}</div></div>`;
  });
}

/** Keeps the label column beside a piece without a heading. */
function emptyHeading(design: TemplateSpec): string {
  return design.sectionStyle === "label-column" ? '<div class="rt-h rt-h-empty" aria-hidden="true"></div>' : "";
}
