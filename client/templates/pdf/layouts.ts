/*
 * Turns a résumé and its look into a page description, either in one column or with a sidebar.
 * Both ways drop hidden sections, work out the width of each column first and then let `filled`
 * build the sections for that width. Layout and reading order are kept apart but share the same
 * piece objects, because roles are stored per object and a copy would have none. Decoration such
 * as lines and the band appears only in the layout.
 */
import type { CanvasRect, Content, ContentColumns } from "pdfmake/interfaces";
import type { ResumeDoc, ResumeSection } from "../../../core/contract/resume";
import { isContactDetails } from "../../../core/pages/html/contact";
import { columnIn, isShown } from "../../../core/resume/sections";
import { writtenSection } from "../../../core/resume/written-section";
import { besidePhoto, nameLines, photoOf } from "./head";
import { type Column, type Look, PAGE_HEIGHT, PAGE_WIDTH, textOf } from "./look";
import { lineAcross, sectionOf } from "./sections";
import { as } from "./structure";

/** A résumé on its pages. All lengths are points. */
interface Layout {
  content: Content;
  /** The same pieces in the order in which they are read. */
  reading: Content[];
  margins: { side: number; top: number; bottom: number };
  /** How far from the page's edges the running header and footer stay. */
  running: { left: number; right: number };
  /** Painted on every page behind the sidebar. */
  band?: CanvasRect;
}

interface FilledColumn {
  stack: Content[];
  reading: Content[];
}

/**
 * A table counts as filled with column titles alone; other sections need at least one item.
 */
const isFilled = (section: ResumeSection) =>
  section.type === "table" ? section.columns.length + section.rows.length > 0 : section.items.length > 0;

/** A column's sections under what stands at its top. */
function filled(column: Column, top: Content[], sections: readonly ResumeSection[], isAts = false): FilledColumn {
  // An empty line of the editor prints nothing, and a section of empty lines no heading, as on the page.
  const written = sections.map(writtenSection).filter(isFilled);
  // Only a section with nothing above it goes without the gap on top, so both the index and the
  // top pieces matter.
  const placed = written.map((section, index) => sectionOf(section, column, !index && !top.length, isAts));
  return {
    stack: [...top, ...placed.map(({ layout }) => layout)],
    reading: [...top, ...placed.map(({ reading }) => reading)],
  };
}

/** What the contact sections say, in one line. */
function contactLine(sections: readonly ResumeSection[]): string {
  // Items may be plain strings or records with a `value`; labels are left out, and so are blank
  // values and those that are not strings.
  return sections
    .filter(isContactDetails)
    .flatMap(({ items }): readonly unknown[] => items)
    .map((item) => (typeof item === "object" && item !== null && "value" in item ? item.value : item))
    .filter((text) => typeof text === "string" && text.trim())
    .join("   |   ");
}

const HEAD_PHOTO = { width: 92, height: 115, gap: 16 };

export function oneColumn({ identity, sections, theme, variant }: ResumeDoc, look: Look): Layout {
  const isAts = variant === "ats";
  // Without a margin of the person's own, the column is 595.28 - 2 * 48 = 499.28 points wide.
  const side = look.margin ?? 48;
  const column: Column = { look, isSide: false, width: PAGE_WIDTH - 2 * side, ink: look.text, soft: look.muted };
  const visible = sections.filter(isShown);

  const head = nameLines(identity, column);
  const contact = contactLine(visible);
  const style = { size: 0.92, color: look.muted, alignment: look.nameAlign, marginTop: 5 };
  if (contact) head.push(as("P", textOf(column, contact, style)));
  const photo = isAts || theme?.photoPosition === "none" ? undefined : photoOf(identity, HEAD_PHOTO);
  const top = photo ? [besidePhoto(column, head, photo, HEAD_PHOTO)] : head;

  // The contact details already stand in the line under the name and would otherwise be printed
  // twice.
  const rest = visible.filter((section) => !isContactDetails(section));
  // The top is passed as empty because the line across comes between head and sections. That line
  // brings its own space, so the first section needs no gap.
  const { stack, reading } = filled(column, [], rest, isAts);
  return {
    content: [...top, lineAcross(column, 1.4, [0, 10, 0, 10]), ...stack],
    reading: [...top, ...reading],
    margins: { side, top: look.margin ?? 46, bottom: look.margin ?? 44 },
    running: { left: side, right: look.margin ?? 40 },
  };
}

const DEFAULT_SIDEBAR_SHARE = 0.32;
const SIDEBAR_PADDING = { left: 22, right: 18 };
/** Between the sidebar and the texts beside it. */
const INNER_PADDING = 26;
const MAIN_PHOTO = { width: 84, height: 105, gap: 14 };
const WIDEST_SIDE_PHOTO = 130;

export function twoColumns({ identity, sections, theme = {} }: ResumeDoc, look: Look): Layout {
  const isLeft = theme.layout === "sidebar-left";
  // A share of 0 counts as not set. The default gives round(595.28 * 0.32) = 190 points, of which
  // the padding leaves 150 for the sidebar's texts.
  const width = Math.round(PAGE_WIDTH * (theme.sidebarWidth || DEFAULT_SIDEBAR_SHARE));
  const outer = look.margin ?? 36;
  const sideInk = theme.sidebarText ?? "#f3f4f6";
  const sideWidth = width - SIDEBAR_PADDING.left - SIDEBAR_PADDING.right;
  const side: Column = { look, isSide: true, width: sideWidth, ink: sideInk, soft: sideInk };
  // With the default sidebar and margin this is 595.28 - 190 - 26 - 36 = 343.28 points. It must
  // match the margins given to the main stack below, since rows and lines are measured by it.
  const mainWidth = PAGE_WIDTH - width - INNER_PADDING - outer;
  const main: Column = { look, isSide: false, width: mainWidth, ink: look.text, soft: look.muted };

  const photoAt = (place: string, box: { width: number; height: number }) =>
    theme.photoPosition === place ? photoOf(identity, box) : undefined;
  // A default sidebar of 150 points gets a photo box of 130 by 162.5; a narrower one limits the
  // photo to its own text width.
  const sidePhotoWidth = Math.min(sideWidth, WIDEST_SIDE_PHOTO);
  const sidePhoto = photoAt("sidebar", { width: sidePhotoWidth, height: 1.25 * sidePhotoWidth });
  const mainPhoto = photoAt("header", MAIN_PHOTO);
  const name = nameLines(identity, theme.nameInSidebar ? side : main);
  const sideTop = [
    ...(sidePhoto ? [{ stack: [sidePhoto], marginBottom: 12 }] : []),
    ...(theme.nameInSidebar ? [{ stack: name, marginBottom: 8 }] : []),
  ];
  const mainTop = theme.nameInSidebar
    ? []
    : [{ stack: mainPhoto ? [besidePhoto(main, name, mainPhoto, MAIN_PHOTO)] : name, marginBottom: 10 }];

  const visible = sections.filter(isShown);
  const columnOf = columnIn(sections);
  const inSide = filled(
    side,
    sideTop,
    visible.filter((section) => columnOf(section) === "side"),
  );
  const inMain = filled(
    main,
    mainTop,
    visible.filter((section) => columnOf(section) === "main"),
  );
  // The generator refuses a column with nothing in it.
  const stackOf = ({ stack }: FilledColumn): Content[] => (stack.length ? stack : [" "]);
  // The two widths fill the whole page, which is why the page's side margins are 0 and the
  // paddings are margins of the stacks. The sidebar comes first here and the order is turned round
  // for a sidebar at the right; the inner padding faces the sidebar either way.
  const columns: ContentColumns["columns"] = [
    { width, stack: stackOf(inSide), margin: [SIDEBAR_PADDING.left, 0, SIDEBAR_PADDING.right, 0] },
    {
      width: PAGE_WIDTH - width,
      stack: stackOf(inMain),
      margin: isLeft ? [INNER_PADDING, 0, outer, 0] : [outer, 0, INNER_PADDING, 0],
    },
  ];
  // The column with the name is read first, on whichever side it stands. The band has the
  // sidebar's width and position, so the three must change together.
  return {
    content: { columns: isLeft ? columns : columns.reverse() },
    reading: theme.nameInSidebar ? [...inSide.reading, ...inMain.reading] : [...inMain.reading, ...inSide.reading],
    margins: { side: 0, top: outer, bottom: outer },
    running: { left: isLeft ? width + INNER_PADDING : 48, right: isLeft ? 40 : width + INNER_PADDING },
    band: {
      type: "rect",
      x: isLeft ? 0 : PAGE_WIDTH - width,
      y: 0,
      w: width,
      h: PAGE_HEIGHT,
      color: theme.sidebarBackground ?? "#1f2937",
    },
  };
}
