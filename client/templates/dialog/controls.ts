/*
 * Describes the customise panel as data: which controls there are, in which section and order,
 * which field of the design each one sets, and when it is of use. A path such as "tokens.gap"
 * names the field, and the dialog's tests read and write designs through the same paths. The
 * conditions look at the design, the résumé and the page count together, so a control can come and
 * go while the person edits. The small functions below build the entries, and CONTROL_SECTIONS
 * lists them.
 */
import type { ColorToken, TemplateSpec } from "../../../core/contract/design";
import type { ResumeDoc } from "../../../core/contract/resume";
import { takesSkillStyle } from "../../../core/pages/html/skill-style";
import { RT_OPTIONS } from "./options";
import { shownSkillStyle } from "./skill-styles";

/** One control of the customise panel. */
export type Control = { label: string; path: string; isShown?: Shown | undefined } & (
  | { kind: "list"; options: readonly { value: string | number; label: string }[]; shownAs?: ShownAs | undefined }
  | { kind: "slider"; min: number; max: number; step: number; unit: string }
  | { kind: "font" | "colour" }
);
/** Whether the control would change anything on the pages of this résumé. */
type Shown = (design: TemplateSpec, doc: ResumeDoc, pages: number) => boolean;
/** The choice that a value comes to on the pages of this résumé. */
type ShownAs = (value: unknown, design: TemplateSpec, doc: ResumeDoc) => string;
/**
 * A tuple keeps the table below short: [22, 42, 1, "%"] runs from 22 to 42 in steps of 1.
 */
type Range = readonly [min: number, max: number, step: number, unit?: string];

/**
 * Tests for "not single", so left and right sidebars both count, as would any layout added later.
 */
const hasSidebar: Shown = ({ layout }) => layout !== "single";
const hasOneColumn: Shown = ({ layout }) => layout === "single";
/**
 * Asks the code of the page renderer, so that the panel and the pages cannot disagree.
 */
const hasStyledSkills: Shown = (design, doc) => takesSkillStyle(doc, design);
/** Thai letters have no capitals. */
const hasCapitals = (text: string) => text.toUpperCase() !== text.toLowerCase();
/**
 * A text has capitals if its upper and lower case differ: "Ann" gives "ANN" and "ann", while a
 * name in Thai letters gives the same text twice, and the control for its case is left out.
 */
const hasNameInCapitals: Shown = (_, { identity }) => hasCapitals(identity.name);
/**
 * One title with capitals is enough; without sections the answer is false.
 */
const hasHeadingInCapitals: Shown = (_, { sections }) => sections.some(({ title }) => hasCapitals(title));
/**
 * A headline of spaces alone counts as none.
 */
const hasHeadline: Shown = (_, { identity }) => identity.headline.trim() !== "";
const hasSeveralPages: Shown = (_, __, pages) => pages > 1;
const hasPhoto: Shown = (_, { identity }) => Boolean(identity.photo);
/**
 * Needs a photo in the résumé and a design that shows it. "Shape" itself must depend on hasPhoto
 * alone: with this condition, choosing "No photo" would hide the very list that brings the photo
 * back.
 */
const showsPhoto: Shown = (design, ...on) => design.photo.shape !== "none" && hasPhoto(design, ...on);
const hasColouredHeader: Shown = ({ header }) => header === "band" || header === "split";

/**
 * The path is also the key into RT_OPTIONS, so a list without options does not compile. shownAs is
 * for a field whose stored value may come out as another choice on the pages, as with skills.
 */
function list(label: string, path: keyof typeof RT_OPTIONS, isShown?: Shown, shownAs?: ShownAs): Control {
  return { kind: "list", label, path, options: RT_OPTIONS[path], isShown, shownAs };
}

/** Its range is the one that the normaliser holds the field to. */
function slider(label: string, path: string, [min, max, step, unit = ""]: Range, isShown?: Shown): Control {
  // Unlike in list, the path is a plain string here, so the compiler does not notice a misspelt
  // one.
  return { kind: "slider", label, path, min, max, step, unit, isShown };
}

/**
 * The token becomes a path under tokens: "accent2" gives "tokens.accent2".
 */
function colour(label: string, token: ColorToken, isShown?: Shown): Control {
  return { kind: "colour", label, path: `tokens.${token}`, isShown };
}

const font = (label: string, path: string): Control => ({ kind: "font", label, path });

/**
 * Ranges and options must stay within what the normaliser accepts. A test sets every list value,
 * and the minimum, the first step and the maximum of every slider, and expects each back
 * unchanged. For "Spacing" these are 1.5, 2 and 9.
 */
export const CONTROL_SECTIONS: readonly { title: string; controls: readonly Control[] }[] = [
  {
    title: "Layout",
    controls: [
      list("Columns", "layout"),
      list("Header", "header"),
      list("Headings", "sectionStyle", hasOneColumn),
      slider("Sidebar width", "tokens.sideWidth", [22, 42, 1, "%"], hasSidebar),
      slider("Side margin", "tokens.marginX", [9, 26, 1, " mm"]),
      slider("Spacing", "tokens.gap", [1.5, 9, 0.5, " mm"]),
    ],
  },
  {
    title: "Colours",
    controls: [
      colour("Accent", "accent"),
      colour("Second accent", "accent2"),
      colour("Text", "ink"),
      colour("Secondary", "muted"),
      colour("Page", "page"),
      colour("Headings", "headingInk"),
      colour("Name", "nameInk"),
      colour("Markers", "markerInk"),
      colour("Sidebar", "sideBg", hasSidebar),
      colour("Sidebar text", "sideInk", hasSidebar),
      colour("Sidebar headings", "sideHeading", hasSidebar),
      colour("Header", "bandBg", hasColouredHeader),
      colour("Header text", "bandInk", hasColouredHeader),
    ],
  },
  {
    title: "Type",
    controls: [
      font("Name font", "tokens.fontName"),
      font("Heading font", "tokens.fontHeading"),
      font("Text font", "tokens.fontBody"),
      slider("Text size", "tokens.sizeBody", [8.5, 11.5, 0.1, " pt"]),
      slider("Name size", "tokens.sizeName", [18, 60, 1, " pt"]),
      slider("Heading size", "tokens.sizeHeading", [9, 22, 0.5, " pt"]),
      slider("Line height", "tokens.leading", [1.2, 1.75, 0.01]),
      slider("Name weight", "nameType.weight", [300, 900, 100]),
      list("Name lines", "nameType.lines"),
      list("Name alignment", "nameType.align"),
      list("Name case", "nameType.case", hasNameInCapitals),
      list("Headline", "headline", hasHeadline),
      list("Text alignment", "body.align"),
    ],
  },
  {
    title: "Details",
    controls: [
      list("Heading marker", "heading.marker"),
      list("Heading case", "heading.case", hasHeadingInCapitals),
      list("Heading alignment", "heading.align"),
      slider("Heading weight", "heading.weight", [400, 900, 100]),
      list("Dates", "entry.dates"),
      list("Employer", "entry.org"),
      list("Bullets", "bullets"),
      list("Skills", "skills", hasStyledSkills, shownSkillStyle),
      list("Contact", "contact"),
      list("Page numbers", "pageNumbers", hasSeveralPages),
    ],
  },
  {
    title: "Photo",
    controls: [
      list("Shape", "photo.shape", hasPhoto),
      list("Frame", "photo.frame", showsPhoto),
      list("Position", "photo.position", (...on) => hasSidebar(...on) && showsPhoto(...on)),
      slider("Size", "photo.size", [22, 52, 1, " mm"], showsPhoto),
    ],
  },
];
