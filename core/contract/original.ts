/** Where a portrait stands on a page of the original. */
export interface PhotoBox {
  /** Counted from 1. */
  page?: number;
  /** Left, top, right and bottom edge as fractions of the page. */
  box: readonly [number, number, number, number];
  /** "square", "circle" or anything else for rounded corners. */
  shape: string;
}
