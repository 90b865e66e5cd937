/*
 * Builds a complete design from any record, whatever is absent or malformed in it. designOf reads
 * field by field: choices must be in their list, numbers are held to a range, and what does not
 * fit is replaced singly instead of failing the whole. tokensOf does the same for fonts, sizes and
 * colours, and also shifts text colours until they stand out from their background. rtNormalize is
 * the entrance for values that may not be records at all.
 */
import {
  type DesignTokens,
  type Ornament,
  RT_COLOR_TOKENS,
  RT_ENUMS,
  RT_ORNAMENTS,
  RT_SLOTS,
  type TemplateSpec,
} from "../contract/design";
import { FONT_IDS } from "../contract/fonts";
import { fieldsOf, rtHex, rtNum, rtPick, rtText } from "../contract/values";
import { rtEnsure, rtMix, rtReadableOn } from "./colour";
import { rtSanitizeCss } from "./sanitize-css";

const MAX_ORNAMENTS = 3;

/** The contrast texts need against what they stand on. */
const BODY_CONTRAST = 4.5;
/**
 * For muted text, on the page and in the sidebar.
 */
const QUIET_CONTRAST = 3.2;
/**
 * For the name, the headings and the dates.
 */
const LARGE_CONTRAST = 3;

function idOf(value: unknown): string {
  // Lower case comes first, or capitals would be replaced by hyphens. "My Design!!" becomes
  // "my-design-" and then "my-design".
  const id = rtText(value, 48)
    .toLowerCase()
    .replace(/[^a-z\d-]+/g, "-")
    .replace(/^-|-$/g, "");
  return id || "template";
}

/** The order matters: later colours are derived from and judged against those already repaired. */
function tokensOf(value: unknown, header: TemplateSpec["header"]): DesignTokens {
  const input = fieldsOf(value);
  const page = rtHex(input.page, "#ffffff");
  const accent = rtHex(input.accent, "#2f5d8a");
  // From here on a colour that is not given follows the accent, so a design that sets only the
  // accent has band, labels and markers to match. Backgrounds are fixed before any ink, because
  // inks are fitted to them and never the other way round.
  const accent2 = rtHex(input.accent2, accent);
  const sideBg = rtHex(input.sideBg, "#f1f3f5");
  const bandBg = rtHex(input.bandBg, accent);
  const labelBg = rtHex(input.labelBg, accent);
  const markerInk = rtHex(input.markerInk, accent);
  const fontBody = rtPick(input.fontBody, FONT_IDS, "source-sans-3");
  const fontHeading = rtPick(input.fontHeading, FONT_IDS, fontBody);

  // Takes the given colour, or the derived one if it is no valid colour, and fits either to its
  // background. Defaults need this as well, since they may derive from colours the design did set.
  const readable = (given: unknown, derived: string, on: string, minimum: number) =>
    rtEnsure(rtHex(given, derived), on, minimum);
  const ink = readable(input.ink, "#1f2328", page, BODY_CONTRAST);
  // The default lies 35 percent of the way from ink to page: from #1f2328 on white, red goes from
  // 31 to 109, which gives #6d7073.
  const muted = readable(input.muted, rtMix(ink, page, 0.35), page, QUIET_CONTRAST);
  // A dark sidebar starts from a near-white, a light one from the page's ink. That ink was fitted
  // to the page only and is therefore judged again here.
  const sideInk = readable(input.sideInk, rtReadableOn(sideBg) === "#ffffff" ? "#f3f4f6" : ink, sideBg, BODY_CONTRAST);
  const sideMuted = readable(input.sideMuted, rtMix(sideInk, sideBg, 0.3), sideBg, QUIET_CONTRAST);
  const sideHeading = readable(input.sideHeading, sideInk, sideBg, LARGE_CONTRAST);
  const bandInk = readable(input.bandInk, rtReadableOn(bandBg), bandBg, BODY_CONTRAST);
  // In a band header the name stands on the band, so both its default colour and the background it
  // is judged against change.
  const [nameDefault, nameOn] = header === "band" ? [bandInk, bandBg] : [ink, page];

  // The colours on accent, label and marker are computed from these alone, and given values for
  // them are ignored. The headline size is read twice: first from 0 up, to see whether one is
  // wanted, then from 8 up. So 5 becomes 8, while -3 becomes 0, which leaves the size to be
  // derived from the body text. The six decimals of the first reading keep a tiny positive size
  // from being rounded to 0.
  return {
    page,
    ink,
    muted,
    accent,
    accent2,
    rule: rtHex(input.rule, "#dcdfe3"),
    sideBg,
    sideInk,
    sideMuted,
    sideHeading,
    bandBg,
    bandInk,
    nameInk: readable(input.nameInk, nameDefault, nameOn, LARGE_CONTRAST),
    headingInk: readable(input.headingInk, ink, page, LARGE_CONTRAST),
    dateInk: readable(input.dateInk, muted, page, LARGE_CONTRAST),
    markerInk,
    bulletInk: rtHex(input.bulletInk, accent2),
    labelBg,
    onAccent: rtReadableOn(accent),
    onLabel: rtReadableOn(labelBg),
    onMarker: rtReadableOn(markerInk),
    fontBody,
    fontHeading,
    fontName: rtPick(input.fontName, FONT_IDS, fontHeading),
    sizeBody: rtNum(input.sizeBody, 9.8, 8.5, 11.5),
    sizeName: rtNum(input.sizeName, 30, 18, 60, 1),
    sizeHeading: rtNum(input.sizeHeading, 12.5, 9, 22),
    sizeHeadline: rtNum(input.sizeHeadline, 0, 0, 24, 6) > 0 ? rtNum(input.sizeHeadline, 0, 8, 24) : 0,
    leading: rtNum(input.leading, 1.42, 1.2, 1.75),
    marginX: rtNum(input.marginX, 16, 9, 26, 1),
    marginY: rtNum(input.marginY, 14, 9, 24, 1),
    sideWidth: rtNum(input.sideWidth, 32, 22, 42, 1),
    gap: rtNum(input.gap, 4.5, 1.5, 9, 1),
    radius: rtNum(input.radius, 1, 0, 8, 1),
  };
}

/**
 * The colour is the name of a token and not a hex value, so an ornament takes on whatever that
 * token has become after repair.
 */
function ornamentOf(value: unknown): Ornament {
  const input = fieldsOf(value);
  return {
    id: rtPick(input.id, RT_ORNAMENTS, "dots"),
    slot: rtPick(input.slot, RT_SLOTS, "corner-tr"),
    color: rtPick(input.color, RT_COLOR_TOKENS, "accent"),
    opacity: rtNum(input.opacity, 0.5, 0.04, 1),
    size: rtNum(input.size, 40, 8, 210, 0),
  };
}

/** Any record as a complete, clean and readable design; null for what is no record. */
export function rtNormalize(design: unknown): TemplateSpec | null {
  // Arrays pass this check too and come out as the default design, because none of the expected
  // fields is found in them.
  return typeof design === "object" && design !== null ? designOf(design) : null;
}

/**
 * Always returns a full design; a caller that may hold null or a plain value has to go through
 * rtNormalize.
 */
export function designOf(record: object): TemplateSpec {
  const input = fieldsOf(record);
  // A group that is absent reads as one without fields, so each setting in it gets its own
  // default.
  const [nameType, heading, body, entry, photo, running] = [
    fieldsOf(input.nameType),
    fieldsOf(input.heading),
    fieldsOf(input.body),
    fieldsOf(input.entry),
    fieldsOf(input.photo),
    fieldsOf(input.running),
  ];
  // Layout and header are settled before the rest, since the section style depends on the layout
  // and the colour of the name on the header.
  const layout = rtPick(input.layout, RT_ENUMS.layout, "single");
  const header = rtPick(input.header, RT_ENUMS.header, "plain");
  // The only field without a default: when it is missing, empty, 0 or of another type, the result
  // does not have the key at all.
  const { rowId } = input;
  // Only the fields listed here reach the result. A new field of the design has to be added here
  // as well, or it is lost on the way through. A label column is kept in the single layout only;
  // beside a sidebar it becomes "stacked".
  return {
    v: 1,
    id: idOf(input.id),
    name: rtText(input.name, 40) || "Template",
    description: rtText(input.description, 160),
    source: rtPick(input.source, ["builtin", "generated", "original"], "builtin"),
    ...((typeof rowId === "string" || typeof rowId === "number") && rowId ? { rowId } : {}),
    layout,
    header,
    sectionStyle: layout === "single" ? rtPick(input.sectionStyle, RT_ENUMS.sectionStyle, "stacked") : "stacked",
    tokens: tokensOf(input.tokens, header),
    nameType: {
      weight: rtNum(nameType.weight, 700, 300, 900, 0),
      case: rtPick(nameType.case, RT_ENUMS.nameCase, "none"),
      lines: rtNum(nameType.lines, 1, 1, 2, 0),
      align: rtPick(nameType.align, RT_ENUMS.align3, "left"),
      tracking: rtNum(nameType.tracking, 0, -0.05, 0.3, 3),
      bar: rtPick(nameType.bar, RT_ENUMS.nameBar, "none"),
    },
    headline: rtPick(input.headline, RT_ENUMS.headline, "plain"),
    inlineLabels: rtPick(input.inlineLabels, RT_ENUMS.inlineLabels, "plain"),
    heading: {
      weight: rtNum(heading.weight, 600, 400, 900, 0),
      case: rtPick(heading.case, RT_ENUMS.headingCase, "none"),
      align: rtPick(heading.align, RT_ENUMS.align2, "left"),
      tracking: rtNum(heading.tracking, 0, -0.02, 0.25, 3),
      marker: rtPick(heading.marker, RT_ENUMS.marker, "none"),
    },
    body: { align: rtPick(body.align, RT_ENUMS.bodyAlign, "left") },
    entry: { dates: rtPick(entry.dates, RT_ENUMS.dates, "right"), org: rtPick(entry.org, RT_ENUMS.org, "plain") },
    bullets: rtPick(input.bullets, RT_ENUMS.bullets, "disc"),
    skills: rtPick(input.skills, RT_ENUMS.skills, "tags"),
    contact: rtPick(input.contact, RT_ENUMS.contact, "lines"),
    photo: {
      shape: rtPick(photo.shape, RT_ENUMS.shape, "circle"),
      frame: rtPick(photo.frame, RT_ENUMS.frame, "none"),
      size: rtNum(photo.size, 34, 22, 52, 1),
      position: rtPick(photo.position, RT_ENUMS.photoPos, "auto"),
      side: rtPick(photo.side, RT_ENUMS.photoSide, "auto"),
    },
    ornaments: Array.isArray(input.ornaments) ? input.ornaments.slice(0, MAX_ORNAMENTS).map(ornamentOf) : [],
    pageNumbers: rtPick(input.pageNumbers, RT_ENUMS.pageNumbers, "none"),
    running: {
      top: rtPick(running.top, RT_ENUMS.running, "none"),
      bottom: rtPick(running.bottom, RT_ENUMS.running, "none"),
    },
    css: rtSanitizeCss(input.css),
  };
}
