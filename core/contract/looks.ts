/** The ids of the 21 treatments that the app's buttons can wear. */
export const BUTTON_SET_IDS = [
  "base",
  "flat",
  "underline",
  "inset",
  "brackets",
  "slab",
  "pill",
  "fillup",
  "split",
  "notch",
  "keyline",
  "rule",
  "tab",
  "stamp",
  "soft",
  "sharp",
  "dot",
  "edge",
  "lift",
  "sidebar",
  "mark",
] as const;
export type ButtonSetId = (typeof BUTTON_SET_IDS)[number];

/** "v1" shows icons and illustrations as drawings, "v2" in the second style. */
export const ICON_SETS = ["v1", "v2"] as const;
