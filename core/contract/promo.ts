const MEGABYTE = 1_048_576;

/** The longest texts of an uploaded promotion. */
export const PROMO_TEXTS = { label: 60, kicker: 40, title: 90, text: 260, ctaLabel: 40, ctaHref: 300 } as const;

/** How long one promotion may stand before the next, in seconds. */
export const VIDEO_SECONDS = { least: 10, most: 120 } as const;
export const CARD_SECONDS = { least: 4, most: 60 } as const;

export const PROMO_TYPES = ["video/mp4", "video/webm", "image/webp", "image/png", "image/jpeg"] as const;
export type PromoType = (typeof PROMO_TYPES)[number];

export const MOST_PROMO_BYTES = { video: 50 * MEGABYTE, image: 8 * MEGABYTE } as const;
type PromoKind = keyof typeof MOST_PROMO_BYTES;

export const isPromoType = (type: string): type is PromoType => PROMO_TYPES.some((one) => one === type);

export const promoKindOf = (type: PromoType): PromoKind => (type.startsWith("video/") ? "video" : "image");

/** Where an administrator's file goes, and where everybody finds it afterwards. */
export interface PromoSlot {
  /** Takes the bytes once, with a PUT. */
  uploadUrl: string;
  publicUrl: string;
  path: string;
  kind: PromoKind;
}
