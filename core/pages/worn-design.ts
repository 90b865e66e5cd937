/*
 * Decides which design a résumé is drawn with and which one counts as its original. A stored
 * template is normalized first; where that gives nothing, the older theme is translated into a
 * full design. Both lookups share this translation, so a résumé without any template still gets a
 * design.
 */
import type { TemplateSpec } from "../contract/design";
import type { ResumeDoc, ResumeTheme } from "../contract/resume";
import { fieldsOf, rtNum } from "../contract/values";
import { designOf, rtNormalize } from "./normalize";

/**
 * Also the base for the name and heading sizes, which are multiples of it: 26 and 12.5 when the
 * theme gives no size.
 */
const DEFAULT_FONT_SIZE = 10;
const DEFAULT_SIDEBAR_SHARE = 0.32;

/** The design that stands for the older page look. */
export function rtFromTheme(theme: ResumeTheme | null | undefined): TemplateSpec {
  // The theme may be missing or incomplete. Fields without a value are handed on as they are, and
  // designOf settles them.
  const look = fieldsOf(theme);
  // Zero stands for "no size given", so a missing size and a stored 0 both end at the default.
  const size = rtNum(look.fontSize, 0, 0, 100) || DEFAULT_FONT_SIZE;
  // Older themes know only serif or not, and one heading font serves the name as well.
  const heading = look.headingFont === "serif" ? "source-serif-4" : "source-sans-3";
  return designOf({
    id: "original",
    name: "Your original design",
    source: "original",
    description: "Read from the resume you uploaded.",
    layout: look.layout,
    header: "plain",
    tokens: {
      page: look.pageBackground,
      ink: look.text,
      muted: look.muted,
      accent: look.accent,
      sideBg: look.sidebarBackground,
      sideInk: look.sidebarText,
      fontName: heading,
      fontHeading: heading,
      fontBody: look.bodyFont === "serif" ? "source-serif-4" : "source-sans-3",
      sizeBody: size,
      sizeName: 2.6 * size,
      sizeHeading: 1.25 * size,
      sideWidth: 100 * (rtNum(look.sidebarWidth, 0, 0, 1) || DEFAULT_SIDEBAR_SHARE),
    },
    nameType: { weight: 700, align: look.nameAlign },
    heading: {
      weight: 600,
      case: look.headingUppercase ? "upper" : "none",
      marker: look.headingRule === "underline" ? "underline" : "none",
    },
    photo: {
      shape: look.photoPosition === "none" ? "none" : look.photoShape,
      position: look.photoPosition === "sidebar" ? "side" : "header",
    },
    skills: "tags",
    contact: "pairs",
    bullets: "disc",
  });
}

type Worn = Pick<ResumeDoc, "template" | "templateOriginal" | "theme">;

/** The design a résumé wears; never none. */
export function rtTemplateOf(doc: Partial<Worn> | null | undefined): TemplateSpec {
  // A template that cannot be normalized is treated like a missing one, so the theme is the last
  // resort even when it is missing itself.
  return rtNormalize(doc?.template) ?? rtFromTheme(doc?.theme);
}

/** The design read from the person's uploaded original, if there is one. */
export function rtOriginalOf(doc: Partial<Worn> | null | undefined): TemplateSpec | null {
  // The order matters: a separately kept original wins over the worn template, and the theme is
  // asked last.
  const kept = rtNormalize(doc?.templateOriginal);
  // The source is overwritten because the kept design may carry another one, such as "generated".
  if (kept) return { ...kept, source: "original" };
  const worn = rtNormalize(doc?.template);
  if (worn?.source === "original") return worn;
  // Beside a design, the theme only holds spacing and colours that were set by hand.
  return doc?.theme && !worn ? rtFromTheme(doc.theme) : null;
}
