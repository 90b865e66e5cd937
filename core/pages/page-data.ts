import type { DocPath, PagePart } from "../resume/doc-path";

export interface PagedDocument {
  /** Each piece is the HTML of one element. */
  main: string[];
  side: string[];
  /** The head of the first page; empty when it is the first piece of the main column. */
  head: string;
}

/** What the builder hands to the script inside a page document. */
export interface PageData {
  id: string;
  /** A résumé, or its letter and then the résumé. Each begins a page. */
  documents: PagedDocument[];
  pn: "none" | "footer" | "side-corner";
  maxPages: number;
  /** The design's, which may close up to save a page; nothing when the person has set their own. */
  spacing: Spacing | null;
  /** Font descriptors and picture addresses to wait for before anything is measured. */
  fonts: string[];
  images: string[];
  locate: boolean;
  assist: boolean;
}

export interface Spacing {
  /** In millimetres. */
  gap: number;
  marginX: number;
  marginY: number;
  leading: number;
  /** Of the text, in points. */
  size: number;
}

/** Why pages do not hold the whole résumé: it needs more than are allowed, or a text has no room even on an empty one. */
export type Cut = "limit" | "room";

/** What a layout came to. */
export interface Laid {
  pages: number;
  cut?: Cut;
}

/** A rectangle in the page document's own viewport, in whole pixels. */
export interface PageRect {
  x: number;
  y: number;
  w: number;
  h: number;
}

export interface MarkedPassage {
  path: DocPath;
  text: string;
}

/** Where the app puts its panel: a rectangle on the page and a point beside it. */
interface Place {
  rect: PageRect;
  px: number;
  py: number;
}

/** What a page tells the app. */
export type PageReport =
  | ({ type: "ready" } & Laid)
  /** Its pages are on the screen: what was shown before them can go. */
  | { type: "painted" }
  | ({ type: "locate" } & PagePart)
  | { type: "afterprint" }
  | ({ type: "assist-hover"; text: string } & Place & PagePart)
  | ({ type: "assist-gap"; s: number | null; onPage: boolean } & Place)
  | ({ type: "assist-select"; text: string } & Place & PagePart)
  | { type: "assist-multi"; items: MarkedPassage[]; rect: PageRect | null; px: number; py: number }
  | ({ type: "assist-menu"; text: string; onText: boolean; marked: boolean; picked: number } & Place &
      Partial<PagePart>)
  | { type: "assist-key"; key: "z" | "y" | "Escape"; shift: boolean }
  | { type: "assist-ctrl"; on: boolean }
  | { type: "assist-picked"; items: MarkedPassage[] }
  | { type: "assist-hide" };

/** Every message carries the id of its frame. */
export type RtFrameMessage = PageReport & { rt: string };

/** What the app tells a page. */
export type PageRequest =
  | { type: "print"; rt: string }
  | { type: "assist-restore"; paths: readonly string[]; flash: readonly string[] }
  | { type: "assist-mark"; path: string }
  /** The toolbox for a text, as the right button would open it. */
  | { type: "assist-open"; path: string }
  | { type: "assist-clear" };
