import { z } from "zod";
import { isPromoLink } from "./promo-link";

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

/** "v1" shows icons and illustrations as drawings, "v2" in the second style. */
export const ICON_SETS = ["v1", "v2"] as const;

/** Which résumé designs are offered: drafts switched on, shipped ones switched off. */
const officialTemplates = z.object({ on: z.array(z.string()), off: z.array(z.string()) });

const promoMedia = z.object({
  id: z.string().regex(/^u-[0-9a-z]{1,10}$/),
  kind: z.enum(["video", "image"]),
  path: z.string().max(300),
  url: z.string().max(600),
  shape: z.enum(["tall", "wide"]),
  label: z.string().max(60),
  kicker: z.string().max(40),
  title: z.string().max(90),
  text: z.string().max(260),
  ctaLabel: z.string().max(40),
  // The editor warns of an odd address but saves; what is stored never leads anywhere else.
  ctaHref: z
    .string()
    .max(300)
    .transform((address) => (isPromoLink(address) ? address : "")),
});

const itemIds = z.array(z.string().max(60)).min(1);

/** What runs beside the job list, in which order and how fast. */
const ads = z.object({
  videos: z.object({ items: itemIds, advance: z.enum(["end", "seconds"]), seconds: z.int().min(10).max(120) }),
  cards: z.object({ items: itemIds, seconds: z.int().min(4).max(60) }),
  media: z.array(promoMedia).default([]),
});

/** The one public record that decides how the app looks for every visitor. */
export const appSettings = z.object({
  buttonSet: z.enum(BUTTON_SET_IDS).optional(),
  // Every reader takes a missing image style as "v2", so the record always names one.
  iconSet: z.enum(ICON_SETS),
  templates: officialTemplates.optional(),
  ads: ads.optional(),
});

export type OfficialTemplates = z.infer<typeof officialTemplates>;
export type PromoMedia = z.infer<typeof promoMedia>;
export type PromoSettings = z.infer<typeof ads>;
export type AppSettings = z.infer<typeof appSettings>;
