import type { PromoMedia, PromoSettings } from "../../../core/contract/app-settings";
import { ZM_AD_DEFAULT } from "../../jobs/promo/catalogue";

export type PanelName = "videos" | "cards";

const panelOf = ({ kind }: Pick<PromoMedia, "kind">): PanelName => (kind === "video" ? "videos" : "cards");

export function withItems(ads: PromoSettings, panel: PanelName, items: string[]): PromoSettings {
  return { ...ads, [panel]: { ...ads[panel], items } };
}

/** The item swapped with its neighbour; past either end nothing moves. */
export function moved(items: readonly string[], id: string, by: 1 | -1): string[] {
  const from = items.indexOf(id);
  const neighbour = items[from + by];
  if (from < 0 || neighbour === undefined) return [...items];
  return items.with(from, neighbour).with(from + by, id);
}

/** A new upload runs last in its panel. */
export function withUpload(ads: PromoSettings, upload: PromoMedia): PromoSettings {
  const panel = panelOf(upload);
  return withItems({ ...ads, media: [...ads.media, upload] }, panel, [...ads[panel].items, upload.id]);
}

/** A panel is never left without anything to show. */
export function withoutUpload(ads: PromoSettings, upload: PromoMedia): PromoSettings {
  const panel = panelOf(upload);
  const left = ads[panel].items.filter((id) => id !== upload.id);
  const media = ads.media.filter(({ id }) => id !== upload.id);
  return withItems({ ...ads, media }, panel, left.length ? left : ZM_AD_DEFAULT[panel].items.slice(0, 1));
}

/** The files of the first settings that the others no longer hold. */
export function filesDropped(before: PromoSettings, after: PromoSettings): string[] {
  const kept = new Set(after.media.map(({ path }) => path));
  return before.media.map(({ path }) => path).filter((path) => !kept.has(path));
}

/** Whether both say the same, whatever the order of their fields. */
export function isSame(one: PromoSettings, other: PromoSettings): boolean {
  return inOrder(one) === inOrder(other);
}

const inOrder = (settings: PromoSettings) =>
  JSON.stringify(settings, (_, value) =>
    typeof value === "object" && !Array.isArray(value) ? Object.fromEntries(Object.entries(value).sort()) : value,
  );
