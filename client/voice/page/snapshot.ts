/*
 * Turns the surface that the agent works in into a size-limited description, and keeps a record
 * that ties the names given out to live elements. An inspection finds the surface, gathers visible
 * controls and scroll areas, names them, replaces the record, and then reads text and selection.
 * The record is a single module variable: a new inspection or forgetSnapshot makes earlier names
 * useless, and zmvTargetForAction reads it through currentSnapshot. Names are also written onto
 * the elements, which the selection relies on.
 */
import { singleSpaced } from "../../../core/text/spacing";
import { documentIn, isDropDown, isLink, isTextField } from "./elements";
import { overflowOf, pageScroller, scrollsWithPage, zmvTopRect, zmvVisible } from "./geometry";
import { shownText, zmvControlName } from "./names";
import { type MarkedText, markedIn, readableValue, zmvSelectionFor } from "./selection";
import { zmvEvidenceSurface } from "./surface";
import { isEditableResume, tailoredFramesIn } from "./tailored-frame";
import { SNAPSHOT_NOTE } from "./tasks";

const VALID_MS = 180_000;

// A snapshot goes into a request to a model, so everything in it is bounded.
const MOST_CONTROLS = 100;
const MOST_SCROLL_AREAS = 30;
const MOST_OPTIONS = 30;
const LONGEST_PAGE_TEXT = 7_000;
const LONGEST_OPTION = 100;
const LONGEST_AREA_NAME = 100;
const LONGEST_TITLE = 180;
const LONGEST_TEXT = 240;
const LONGEST_VALUE = 260;
const LONGEST_SELECTED = 500;

const CONTROLS =
  'button, a, input, select, textarea, [role="button"], [role="tab"], [role="option"], [contenteditable="true"], [data-zm-evidence-item]';

/** In whole pixels of the app's page. */
interface Bounds {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** One control as the agent reads it. */
interface ControlRow {
  id: string;
  role: string;
  name: string;
  disabled: boolean;
  itemType?: "evidence";
  evidenceId?: string;
  type?: string;
  checked?: boolean;
  value?: string;
  selectedText?: string;
  options?: { label: string; value: string; selected: boolean }[];
  bounds: Bounds;
  text?: string;
}

interface ScrollAreaRow {
  id: string;
  name: string;
  vertical: boolean;
  horizontal: boolean;
  scrollTop: number;
  scrollLeft: number;
  maxScrollTop: number;
  maxScrollLeft: number;
  bounds: Bounds;
}

/** The page as text: what the agent knows of it, and by which names she can act on it. */
export type PageSnapshot = {
  snapshotId: string;
  page: string;
  controls: ControlRow[];
  scrollAreas: ScrollAreaRow[];
  selection: MarkedText | null;
  note: string;
};

/**
 * What stays behind for later actions. The root shows whether the surface is still the same one,
 * and nodes leads from a given name to its element. A target still counts at the very moment of
 * expiresAt and stops after it.
 */
interface Snapshot {
  id: string;
  root: Element;
  nodes: Map<string, Element>;
  expiresAt: number;
}

let zmvBrowserSnapshot: Snapshot | null = null;
/**
 * Grows with each inspection and is not reset by forgetSnapshot, so an old id cannot match a later
 * snapshot while the page stays loaded.
 */
let zmvBrowserSnapshotNumber = 0;

/** The snapshot whose targets can be named now. */
export const currentSnapshot = () => zmvBrowserSnapshot;

/** After an action, and at the start of a call, the old targets count for nothing. */
export function forgetSnapshot(): void {
  zmvBrowserSnapshot = null;
}

/** Reads the surface and makes its controls the ones that the agent can name. */
export function zmvInspectEvidenceBrowser(): PageSnapshot {
  // Throws when there is no allowed surface. Nothing has been changed by then, so the former
  // snapshot stays in force.
  const surface = zmvEvidenceSurface();
  zmvBrowserSnapshotNumber += 1;
  const id = `zmv-${zmvBrowserSnapshotNumber}`;
  const pages = pagesIn(surface);

  const nodes = new Map<string, Element>();
  // The first control of snapshot 3 becomes "zmv-3-c1", its first scroll area "zmv-3-s1". An
  // element that is both gets two entries in nodes, while its attribute keeps the later, "s" name;
  // either one leads to it.
  const listed = (element: Element, letter: "c" | "s", at: number) => {
    const target = `${id}-${letter}${at + 1}`;
    nodes.set(target, element);
    element.setAttribute("data-zmv-browser-target", target);
    return target;
  };
  const controls = controlsOf(surface, pages).map((element, at) => controlRow(listed(element, "c", at), element));
  const scrollAreas = scrollAreasOf(surface, pages).map((element, at) =>
    areaRow(listed(element, "s", at), element, surface),
  );

  zmvBrowserSnapshot = { id, root: surface, nodes, expiresAt: Date.now() + VALID_MS };
  // The selection must be read after the naming above, since it takes its targetId from the
  // attribute that listed() writes.
  return {
    snapshotId: id,
    page: pageText(surface),
    controls,
    scrollAreas,
    selection: zmvSelectionFor(surface),
    note: SNAPSHOT_NOTE,
  };
}

/** The tailored résumés that can be seen inside the surface. */
const pagesIn = (surface: Element) =>
  tailoredFramesIn(surface)
    .filter(zmvVisible)
    .flatMap((frame) => documentIn(frame) ?? []);

/** All that can be read on the surface now. */
export function pageText(surface: Element): string {
  // Text inside a frame is not part of the surface's own tree, so the résumé bodies are added.
  // They come last and share the one limit, so they are the first to be cut.
  const texts = [surface, ...pagesIn(surface).map(({ body }) => body)].map(shownText);
  return singleSpaced(texts.join(" ")).slice(0, LONGEST_PAGE_TEXT);
}

function controlsOf(surface: Element, pages: Document[]): Element[] {
  // querySelectorAll returns descendants only, so a body that is itself the editable field has to
  // be added by hand.
  const inPages = pages.flatMap(({ body }) => [
    ...body.querySelectorAll(CONTROLS),
    ...(isEditableResume(body) ? [body] : []),
  ]);
  // Hidden controls are dropped before the cut, so they use up none of the 100 places. Controls of
  // the surface come before those in résumés.
  return [...surface.querySelectorAll(CONTROLS), ...inPages].filter(zmvVisible).slice(0, MOST_CONTROLS);
}

/** The element that really scrolls for one that is listed. */
const scrolledBy = (element: Element, surface: Element) =>
  element === surface && scrollsWithPage(surface) ? pageScroller() : element;

/**
 * The surface leads the list, so it gets a place even when many areas inside it scroll.
 */
function scrollAreasOf(surface: Element, pages: Document[]): Element[] {
  const all = [
    surface,
    ...surface.querySelectorAll("*"),
    ...pages.flatMap((page) => [...page.querySelectorAll("html, body, body *")]),
  ];
  const areas: Element[] = [];
  for (const element of all) {
    // Overflow is measured on whatever really scrolls, which may be the page, but visibility on
    // the listed element.
    const { vertical, horizontal } = overflowOf(scrolledBy(element, surface));
    if ((vertical || horizontal) && zmvVisible(element)) areas.push(element);
    // Ends the walk as well as the list, which spares measuring the rest of a large page.
    if (areas.length === MOST_SCROLL_AREAS) break;
  }
  return areas;
}

/**
 * The four numbers are rounded separately: left 10.4 and width 20.4 give 10 and 20, although the
 * right edge lies at 30.8.
 */
function boundsOf(element: Element): Bounds {
  const { left, top, width, height } = zmvTopRect(element);
  return { x: Math.round(left), y: Math.round(top), width: Math.round(width), height: Math.round(height) };
}

function controlRow(id: string, element: Element): ControlRow {
  const evidenceId = element.getAttribute("data-zm-evidence-item");
  // An empty attribute still makes the element a card; only a missing one gives null.
  const isItem = evidenceId !== null;
  const title = isItem && element.getAttribute("data-zm-evidence-title")?.slice(0, LONGEST_TITLE);
  const kind = isItem ? "article" : isLink(element) ? "link" : element.tagName.toLowerCase();
  return {
    id,
    role: element.getAttribute("role") || kind,
    name: title || zmvControlName(element),
    disabled: element.matches(":disabled"),
    ...(isItem && { itemType: "evidence", evidenceId }),
    ...contentOf(element),
    bounds: boundsOf(element),
  };
}

/**
 * Drop-downs report their options, fields their value, and everything else its shown text.
 */
function contentOf(element: Element): Partial<ControlRow> {
  if (isDropDown(element)) {
    const options = [...element.options].slice(0, MOST_OPTIONS).map(({ label, text, value, selected }) => ({
      label: (label || text).trim().slice(0, LONGEST_OPTION),
      value: value.slice(0, LONGEST_OPTION),
      selected,
    }));
    // The value comes from the element itself, so a choice beyond the 30th option is still
    // reported although it is missing from options.
    return { type: element.type, value: element.value.slice(0, LONGEST_VALUE), options };
  }
  if (isTextField(element)) {
    const isTick = element.matches('[type="checkbox"], [type="radio"]');
    const selectedText = markedIn(element).slice(0, LONGEST_SELECTED);
    // For a private field, readableValue gives undefined and markedIn gives "", so the row holds
    // neither value nor selectedText once it is turned into JSON.
    return {
      type: element.type,
      ...(isTick && { checked: element.matches(":checked") }),
      value: readableValue(element)?.slice(0, LONGEST_VALUE),
      ...(selectedText && { selectedText }),
    };
  }
  const text = shownText(element).slice(0, LONGEST_TEXT);
  return text ? { text } : {};
}

/**
 * Positions and limits come from what really scrolls, the bounds from the listed element. A
 * scrollHeight of 900 with a clientHeight of 600 gives a maxScrollTop of 300.
 */
function areaRow(id: string, element: Element, surface: Element): ScrollAreaRow {
  const scrolled = scrolledBy(element, surface);
  return {
    id,
    name: scrolled === element ? zmvControlName(element).slice(0, LONGEST_AREA_NAME) : "Zelmora page",
    ...overflowOf(scrolled),
    scrollTop: Math.round(scrolled.scrollTop),
    scrollLeft: Math.round(scrolled.scrollLeft),
    maxScrollTop: Math.max(0, scrolled.scrollHeight - scrolled.clientHeight),
    maxScrollLeft: Math.max(0, scrolled.scrollWidth - scrolled.clientWidth),
    bounds: boundsOf(element),
  };
}
