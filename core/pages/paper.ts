/** An A4 page on the screen (210 by 297 mm at 96 px per inch) and the gap under it, at full size. */
export const PAGE_WIDTH_PX = 793.7;
export const PAGE_HEIGHT_PX = 1122.5;
export const PAGE_GAP_PX = 18;
