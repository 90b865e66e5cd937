/*
 * Turns a design into the two strings through which a page's style sheets read it. Whatever is a
 * measure, a font or a colour becomes a custom property in rtVars; whatever is a choice by name
 * becomes a class in rootClasses. Both build a list first and join it at the end, so a new setting
 * is one more line in the right list.
 */
import { clamp } from "../../clamp";
import { COMPUTED_COLOR_TOKENS, RT_COLOR_TOKENS, type TemplateSpec } from "../../contract/design";
import { rtSnap, rtStack } from "../../contract/fonts";
import { rtKebab } from "../../text/html";

/** Entry titles follow the headings' weight, but never lighter or heavier than this. */
const TITLE_WEIGHTS = [500, 700] as const;

/** A design's numbers and colours as variables of the page. */
export function rtVars({ tokens, nameType, heading, body, photo, headline }: TemplateSpec): string {
  // A heading weight of 400 gives titles of 500, and one of 900 gives titles of 700.
  const titleWeight = clamp(heading.weight, ...TITLE_WEIGHTS);
  // A headline size of 0 means that none was chosen. The browser then derives it from the body
  // size: at 9.8 a strong headline is 9.8 * 1.45 = 14.21pt.
  const headlineSize =
    tokens.sizeHeadline > 0
      ? `${tokens.sizeHeadline}pt`
      : `calc(var(--rt-size-body)*${headline === "strong" ? 1.45 : 1.28}pt)`;
  // The body size goes out without a unit because the headline's calc() multiplies it by a pt
  // length, and CSS cannot multiply two lengths.
  const variables: readonly (readonly [name: string, value: string | number])[] = [
    ["f-body", rtStack(tokens.fontBody)],
    ["f-heading", rtStack(tokens.fontHeading)],
    ["f-name", rtStack(tokens.fontName)],
    ["size-body", tokens.sizeBody],
    ["size-name", tokens.sizeName],
    ["size-heading", tokens.sizeHeading],
    ["leading", tokens.leading],
    ["mx", `${tokens.marginX}mm`],
    ["my", `${tokens.marginY}mm`],
    ["side-w", `${tokens.sideWidth}%`],
    ["gap", `${tokens.gap}mm`],
    ["radius", tokens.radius],
    ["photo", photo.size],
    ["name-w", rtSnap(tokens.fontName, nameType.weight)],
    ["name-track", nameType.tracking],
    ["name-align", nameType.align],
    ["heading-w", rtSnap(tokens.fontHeading, heading.weight)],
    ["heading-track", heading.tracking],
    ["heading-align", heading.align],
    ["heading-caps", heading.case === "smallcaps" ? "all-small-caps" : "normal"],
    ["title-w", rtSnap(tokens.fontHeading, titleWeight)],
    ["body-align", body.align],
    ["hl-size", headlineSize],
    ...[...RT_COLOR_TOKENS, ...COMPUTED_COLOR_TOKENS].map((token) => [rtKebab(token), tokens[token]] as const),
  ];
  // No semicolon follows the last variable, so whoever appends a declaration has to put one first.
  return variables.map(([name, value]) => `--rt-${name}:${value}`).join(";");
}

/** A design's choices as classes, on which the style sheets select. */
export function rootClasses(design: TemplateSpec, shown: { top: boolean; bottom: boolean; locate: boolean }): string {
  const { nameType, heading, entry, photo } = design;
  // Flags that are off stand in the list as false and are filtered out before joining. A name bar
  // of "none" gets no class at all, while a heading marker of "none" does get one, rt-hm-none.
  return [
    "rt",
    `rt-l-${design.layout}`,
    `rt-h-${design.header}`,
    `rt-ss-${design.sectionStyle}`,
    `rt-hm-${heading.marker}`,
    `rt-hc-${heading.align}`,
    `rt-hl-${design.headline}`,
    `rt-dt-${entry.dates}`,
    `rt-og-${entry.org}`,
    `rt-bl-${design.bullets}`,
    `rt-sk-${design.skills}`,
    `rt-ct-${design.contact}`,
    `rt-pg-${design.pageNumbers}`,
    `rt-name-${nameType.align}`,
    `rt-ps-${photo.side}`,
    nameType.bar !== "none" && `rt-nb-${nameType.bar}`,
    shown.top && "rt-rt-on",
    shown.bottom && "rt-rb-on",
    shown.locate && "rt-locate",
  ]
    .filter(Boolean)
    .join(" ");
}
