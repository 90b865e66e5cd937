import type { Chance } from "../../chance";
import type { DesignInput, TemplateSpec } from "../../contract/design";
import type { LanguageCode } from "../../text/language";
import { RT_ENTRY_GAP_CSS } from "../catalogue/entry";
import { rtMix } from "../colour";
import { designOf } from "../normalize";
import { descriptionOf } from "./description";
import { HUES, type Shade } from "./hues";
import { MOODS, type Mood, TYPEFACES, type Typefaces, type TypeKind } from "./moods";
import { paletteOf } from "./palette";
import { huesLeftOpen, readWish, type Wish } from "./wish";

/** A narrow wish leaves few designs; after this many draws one that resembles an earlier one will do. */
const MOST_DRAWS = 24;

const SPACING = {
  compact: { sizeBody: 9.1, leading: 1.36, marginX: 14, marginY: 12, gap: 3.5 },
  usual: { sizeBody: 9.6, leading: 1.46, marginX: 17, marginY: 15, gap: 5 },
  airy: { sizeBody: 9.8, leading: 1.56, marginX: 20, marginY: 18, gap: 6 },
};

/** The few decisions from which everything else in a design follows. */
interface Outline extends Pick<TemplateSpec, "layout" | "header"> {
  mood: Mood;
  shade: Shade;
  type: TypeKind;
  marker: TemplateSpec["heading"]["marker"];
  isDark: boolean;
}

function shadeFor(wish: Wish, mood: Mood, chance: Chance): Shade {
  const [hue = chance.one(huesLeftOpen(wish, mood.hues)), second] = wish.hues;
  const shade = chance.one(HUES[hue].shades);
  if (!second) return shade;
  const other = chance.one(HUES[second].shades);
  // Yellow is never dark enough for text, so its shades carry it as their partner.
  return { ...shade, partner: second === "gold" ? other.partner : rtMix(other.main, "#ffffff", 0.15) };
}

function outlineFor(wish: Wish, chance: Chance): Outline {
  const mood = wish.mood ?? chance.one<Mood>(Object.values(MOODS));
  // A centred name and a timeline want the page's whole width.
  const layouts = wish.header === "centered" || wish.hasTimeline ? (["single"] as const) : mood.layouts;
  const layout =
    wish.layout === "sidebar"
      ? chance.one(["sidebar-left", "sidebar-right"] as const)
      : (wish.layout ?? chance.one(layouts));
  const fitting = mood.headers.filter(
    (header) => header !== wish.unwantedHeader && (layout === "single" || header === "plain" || header === "band"),
  );
  const headers = fitting.length ? fitting : (["plain"] as const);
  const needsDarkSurface = wish.tone === "dark" && layout === "single" && !wish.mood && wish.unwantedHeader !== "band";
  // Beside a band the sidebar would be light.
  const wantsDarkSidebar = wish.tone === "dark" && wish.layout !== undefined && layout !== "single";
  const header = wish.header ?? (wantsDarkSidebar ? "plain" : needsDarkSurface ? "band" : chance.one(headers));
  // A tinted band would run into a tinted sidebar.
  const darkShare = header === "band" && layout !== "single" ? 1 : mood.darkShare;
  const isDark = wish.tone ? wish.tone === "dark" : chance.happens(darkShare);
  // A highlighter's stroke would wash out the pale headings of a dark sidebar.
  const markers = mood.markers.filter((marker) => marker !== "highlight" || !isDark || layout === "single");
  return {
    mood,
    layout,
    header,
    isDark,
    shade: shadeFor(wish, mood, chance),
    marker: chance.one(markers),
    type: wish.type ?? chance.one(mood.types),
  };
}

function lettering({ mood, type, header, layout, marker }: Outline, chance: Chance) {
  const [fontName, fontHeading, fontBody, sizeName] = chance.one<Typefaces>(TYPEFACES[type]);
  const isSoft = marker === "highlight" || marker === "pill";
  const inCapitals = type === "condensed" || marker === "none" || (!isSoft && chance.happens(0.6));
  const sizeHeading = inCapitals || marker === "pill" ? 10.5 : 12.5;
  return {
    tokens: { fontName, fontHeading, fontBody, sizeName, sizeHeading: sizeHeading + (type === "condensed" ? 1.5 : 0) },
    nameType: {
      weight: mood.nameWeight,
      case: type === "condensed" ? "upper" : "none",
      align: header === "centered" ? "center" : "left",
      tracking: type === "condensed" ? 0.015 : -0.012,
      bar: header === "plain" && layout !== "single" ? chance.one(["none", "below"] as const) : "none",
    },
    headline: chance.one(mood.headlines),
    heading: { marker, weight: 600, case: inCapitals ? "upper" : "none", tracking: inCapitals ? 0.08 : 0 },
  } satisfies DesignInput;
}

function arrangement({ mood, type, layout, header, marker }: Outline, wish: Wish, chance: Chance) {
  const hasSidebar = layout !== "single";
  const isBookish = type === "serif" || type === "mixed";
  const mayIndent = !hasSidebar && header === "plain" && !wish.hasTimeline && !wish.density && marker !== "line-after";
  const shape = wish.photoShape ?? chance.one(mood.shapes);
  return {
    sectionStyle: mayIndent && chance.happens(0.35) ? "label-column" : "stacked",
    entry: {
      dates: wish.hasTimeline ? "rail" : "right",
      org: isBookish ? "italic" : chance.one(["plain", "accent"] as const),
    },
    bullets: chance.one(mood.radius > 1 ? (["disc"] as const) : (["disc", "dash", "square"] as const)),
    skills: isBookish ? (hasSidebar ? "list" : "inline") : "tags",
    contact: !hasSidebar && isBookish ? "inline" : "icons",
    photo: {
      shape: wish.hasPhoto ? shape : "none",
      frame: shape === "circle" ? chance.one(["none", "ring"] as const) : "none",
      size: header === "centered" ? 25 : hasSidebar || header === "split" ? 34 : 29,
      position: hasSidebar && header === "plain" ? "side" : "header",
    },
    ornaments: chance
      .some(mood.ornaments, hasSidebar && chance.happens(0.6) ? 1 : 0)
      .map((id) => ({ id, slot: "side-bottom", color: "sideHeading", opacity: 0.14, size: id === "wave" ? 18 : 40 })),
    pageNumbers: hasSidebar ? "side-corner" : "footer",
  } satisfies DesignInput;
}

function drawDesign(wish: Wish, language: LanguageCode, chance: Chance): TemplateSpec {
  const outline = outlineFor(wish, chance);
  const { mood, shade, layout, header, marker, isDark } = outline;
  const { tokens: type, ...letters } = lettering(outline, chance);
  // One dark surface a page.
  const colours = paletteOf(shade, { isBandDark: isDark, isSideDark: isDark && header === "plain" });
  const spacing = SPACING[wish.density ?? "usual"];
  const secondName = chance.one(mood.names);
  return designOf({
    id: `${shade.name.en} ${secondName}`,
    name: `${shade.name[language]} ${secondName}`,
    description: descriptionOf(outline, language),
    source: "generated",
    layout,
    header,
    ...letters,
    ...arrangement(outline, wish, chance),
    tokens: {
      ...colours,
      ...type,
      ...spacing,
      ...(layout !== "single" && { marginX: spacing.marginX - 3, sideWidth: chance.whole(32, 35) }),
      // A band stands in the margin three times: above its text, below it, and above the body.
      ...(header === "band" && { nameInk: colours.bandInk, marginY: spacing.marginY - 3 }),
      ...(marker === "highlight" && { markerInk: rtMix(shade.partner, "#ffffff", 0.55) }),
      ...(marker === "pill" && { markerInk: rtMix(shade.partner, "#ffffff", 0.4) }),
      radius: mood.radius,
    },
    css: RT_ENTRY_GAP_CSS,
  } satisfies DesignInput);
}

/** What tells two designs apart at a glance. */
const lookOf = ({ layout, header, tokens, heading }: TemplateSpec) =>
  [layout, header, tokens.accent, tokens.fontName, heading.marker].join();

function freeName(name: string, taken: ReadonlySet<string>): string {
  let free = name;
  for (let number = 2; taken.has(free); number++) free = `${name} ${number}`;
  return free;
}

/**
 * A design of its own for a wish in a few words. What they ask for is kept; the rest is drawn from what goes together,
 * so that it looks like none of the person's earlier designs and bears a name that none of them has.
 */
export function composeDesign(
  hint: string,
  { language, chance, earlier }: { language: LanguageCode; chance: Chance; earlier: readonly TemplateSpec[] },
): TemplateSpec {
  const wish = readWish(hint);
  const looks = new Set(earlier.map(lookOf));
  const names = new Set(earlier.map(({ name }) => name));
  const drawn = Array.from({ length: MOST_DRAWS }, () => drawDesign(wish, language, chance));
  const unseen = drawn.filter((design) => !looks.has(lookOf(design)));
  const design = unseen.find(({ name }) => !names.has(name)) ?? unseen[0] ?? chance.one(drawn);
  return { ...design, name: freeName(design.name, names) };
}
