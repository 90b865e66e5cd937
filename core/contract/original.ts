/** Left, top, right and bottom edge as fractions of the page. */
export type PageBox = readonly [left: number, top: number, right: number, bottom: number];

/** Where a portrait stands on a page of the original. */
export interface PhotoBox {
  /** Counted from 1. */
  page?: number;
  box: PageBox;
  /** "square", "circle" or anything else for rounded corners. */
  shape: string;
}

/** A picture that is set into a page, as the device sees it. */
export interface PictureOnPage {
  box: PageBox;
  /** Share of its dots that have the colour of the dot before them. */
  evenness: number;
  /** How many of 4,096 colours it has. */
  colours: number;
  /** Whether it reaches into its corners, or only to the middle of its lower edge, or stands free on the paper. */
  edge: "filled" | "round" | "free";
}
