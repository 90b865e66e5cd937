import type { FontId } from "./fonts";

/** The allowed values of every choice a design makes. The first is the default unless the normaliser says otherwise. */
export const RT_ENUMS = {
  layout: ["single", "sidebar-left", "sidebar-right"],
  header: ["plain", "band", "split", "centered"],
  sectionStyle: ["stacked", "label-column"],
  nameCase: ["none", "upper"],
  align3: ["left", "center", "right"],
  align2: ["left", "center"],
  headline: ["plain", "label", "pill", "italic", "caps", "strong"],
  headingCase: ["none", "upper", "smallcaps"],
  marker: ["none", "block", "bar", "underline", "overline", "line-after", "dot", "pill", "highlight", "bracket"],
  bodyAlign: ["left", "justify"],
  dates: ["right", "below", "rail", "left"],
  org: ["plain", "italic", "accent"],
  bullets: ["disc", "dash", "square", "arrow", "none"],
  skills: ["bars", "dots", "tags", "list", "inline"],
  contact: ["pairs", "icons", "lines", "inline"],
  shape: ["circle", "square", "rounded", "arch", "hex", "none"],
  frame: ["none", "ring", "offset", "bar"],
  photoPos: ["auto", "side", "header"],
  photoSide: ["auto", "left", "right"],
  nameBar: ["none", "above", "below"],
  inlineLabels: ["plain", "bold"],
  running: ["none", "plain", "rule"],
  pageNumbers: ["none", "footer", "side-corner"],
} as const;

export const RT_COLOR_TOKENS = [
  "page",
  "ink",
  "muted",
  "accent",
  "accent2",
  "rule",
  "sideBg",
  "sideInk",
  "sideMuted",
  "sideHeading",
  "bandBg",
  "bandInk",
  "nameInk",
  "headingInk",
  "dateInk",
  "markerInk",
  "bulletInk",
  "labelBg",
] as const;

/** Colours that follow from others and are never read from a design. */
export const COMPUTED_COLOR_TOKENS = ["onAccent", "onLabel", "onMarker"] as const;

export const RT_ORNAMENTS = [
  "dots",
  "grid",
  "wave",
  "blob",
  "rings",
  "sprig",
  "stripes",
  "contour",
  "constellation",
  "brackets",
  "arch",
  "triangles",
  "plus",
  "squiggle",
  "leaf-corner",
  "aurora",
] as const;

export const RT_SLOTS = [
  "page",
  "corner-tl",
  "corner-tr",
  "corner-bl",
  "corner-br",
  "band",
  "header",
  "side-top",
  "side-bottom",
  "divider",
] as const;

type Choice<Key extends keyof typeof RT_ENUMS> = (typeof RT_ENUMS)[Key][number];
export type ColorToken = (typeof RT_COLOR_TOKENS)[number];
type ComputedColorToken = (typeof COMPUTED_COLOR_TOKENS)[number];
type DesignSource = "builtin" | "generated" | "original";

/** Colours as "#rrggbb", type in points, margins, gap and radius in millimetres, the sidebar in percent of the page. */
export interface DesignTokens extends Record<ColorToken | ComputedColorToken, string> {
  fontBody: FontId;
  fontHeading: FontId;
  fontName: FontId;
  sizeBody: number;
  sizeName: number;
  sizeHeading: number;
  /** 0 lets the headline follow the body size. */
  sizeHeadline: number;
  leading: number;
  marginX: number;
  marginY: number;
  sideWidth: number;
  gap: number;
  radius: number;
}

export interface Ornament {
  id: (typeof RT_ORNAMENTS)[number];
  slot: (typeof RT_SLOTS)[number];
  color: ColorToken;
  opacity: number;
  /** Millimetres. */
  size: number;
}

/** A résumé design, complete and clean: what `rtNormalize` returns and everything downstream trusts. */
export interface TemplateSpec {
  v: 1;
  id: string;
  name: string;
  description: string;
  source: DesignSource;
  /** The backend's row of a saved generated design. */
  rowId?: string | number;
  layout: Choice<"layout">;
  header: Choice<"header">;
  sectionStyle: Choice<"sectionStyle">;
  tokens: DesignTokens;
  nameType: {
    weight: number;
    case: Choice<"nameCase">;
    /** 2 sets the last word of the name on a line of its own. */
    lines: number;
    align: Choice<"align3">;
    tracking: number;
    bar: Choice<"nameBar">;
  };
  headline: Choice<"headline">;
  inlineLabels: Choice<"inlineLabels">;
  heading: {
    weight: number;
    case: Choice<"headingCase">;
    align: Choice<"align2">;
    tracking: number;
    marker: Choice<"marker">;
  };
  body: { align: Choice<"bodyAlign"> };
  entry: { dates: Choice<"dates">; org: Choice<"org"> };
  bullets: Choice<"bullets">;
  skills: Choice<"skills">;
  contact: Choice<"contact">;
  photo: {
    shape: Choice<"shape">;
    frame: Choice<"frame">;
    /** Width in millimetres. */
    size: number;
    position: Choice<"photoPos">;
    side: Choice<"photoSide">;
  };
  ornaments: Ornament[];
  pageNumbers: Choice<"pageNumbers">;
  running: { top: Choice<"running">; bottom: Choice<"running"> };
  /** The design's own style rules, sanitised. */
  css: string;
}

/** What a design may look like before `rtNormalize`: every field optional, every value still to be judged. */
export type DesignInput = {
  [Key in keyof TemplateSpec]?: TemplateSpec[Key] extends string | number | unknown[] | undefined
    ? TemplateSpec[Key]
    : Partial<TemplateSpec[Key]>;
};
