import { z } from "zod";
import { BUTTON_SET_IDS, ICON_SETS } from "./looks";
import { CARD_SECONDS, PROMO_TEXTS, VIDEO_SECONDS } from "./promo";
import { isPromoLink } from "./promo-link";

const MOST_ITEMS = 200;
const itemIds = z.array(z.string().max(60)).max(MOST_ITEMS);

/** Which résumé designs are offered: drafts switched on, shipped ones switched off. */
const officialTemplates = z.object({ on: itemIds, off: itemIds });

const seconds = ({ least, most }: { least: number; most: number }) => z.int().min(least).max(most);

const promoMedia = z.object({
  id: z
    .string()
    .max(12)
    .regex(/^u-[0-9a-z]{1,10}$/),
  kind: z.enum(["video", "image"]),
  path: z.string().max(300),
  url: z.string().max(600),
  shape: z.enum(["tall", "wide"]),
  label: z.string().max(PROMO_TEXTS.label),
  kicker: z.string().max(PROMO_TEXTS.kicker),
  title: z.string().max(PROMO_TEXTS.title),
  text: z.string().max(PROMO_TEXTS.text),
  ctaLabel: z.string().max(PROMO_TEXTS.ctaLabel),
  // The editor warns of an odd address but saves; what is stored never leads anywhere else.
  ctaHref: z
    .string()
    .max(PROMO_TEXTS.ctaHref)
    .transform((address) => (isPromoLink(address) ? address : "")),
});

/** What runs beside the job list, in which order and how fast. */
const ads = z.object({
  videos: z.object({ items: itemIds.min(1), advance: z.enum(["end", "seconds"]), seconds: seconds(VIDEO_SECONDS) }),
  cards: z.object({ items: itemIds.min(1), seconds: seconds(CARD_SECONDS) }),
  media: z.array(promoMedia).max(MOST_ITEMS).default([]),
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
