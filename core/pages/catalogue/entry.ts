import type { DesignInput, DesignTokens } from "../../contract/design";

/** A built-in design as the catalogue writes it: the tokens in groups, one line each. */
export interface DesignEntry extends Omit<DesignInput, "name" | "source" | "tokens"> {
  id: string;
  /** One sentence on the design's card. */
  description: string;
  /** Name, headings, text. */
  fonts: readonly [
    name: DesignTokens["fontName"],
    heading: DesignTokens["fontHeading"],
    body: DesignTokens["fontBody"],
  ];
  sizes: Pick<DesignTokens, "sizeBody" | "sizeName" | "sizeHeading" | "leading">;
  space: Pick<DesignTokens, "marginX" | "marginY" | "gap" | "radius">;
  inks: Pick<DesignTokens, "ink" | "muted" | "nameInk" | "headingInk" | "dateInk">;
  accents: Pick<DesignTokens, "accent" | "accent2" | "rule" | "markerInk" | "bulletInk"> &
    Partial<Pick<DesignTokens, "labelBg">>;
  side?: Pick<DesignTokens, "sideBg" | "sideInk" | "sideMuted" | "sideHeading" | "sideWidth">;
  band?: Pick<DesignTokens, "bandBg" | "bandInk">;
}

export function designFrom({ fonts, sizes, space, inks, accents, side, band, ...design }: DesignEntry): DesignInput {
  const [fontName, fontHeading, fontBody] = fonts;
  return {
    ...design,
    name: design.id.charAt(0).toUpperCase() + design.id.slice(1),
    source: "builtin",
    tokens: {
      page: "#ffffff",
      ...inks,
      ...accents,
      ...side,
      ...band,
      fontName,
      fontHeading,
      fontBody,
      ...sizes,
      ...space,
    },
  };
}

/** The space between two jobs; a job that goes on in the next piece still reads as one. */
export const RT_ENTRY_GAP_CSS = `
.rt-flow .rt-sec + .rt-sec.rt-cont.rt-type-entries{margin-top:calc(var(--rt-gap) * -.55)}
.rt-flow .rt-sec + .rt-sec.rt-cont.rt-type-entries:has(.rt-entry-cont){margin-top:calc(var(--rt-gap) * -1.2)}`;
