/** An A4 page on the screen (210 by 297 mm at 96 px per inch) and the gap under it, at full size. */
export const RT_PAGE_W = 793.7;
export const RT_PAGE_H = 1122.5;
export const RT_GAP = 18;
