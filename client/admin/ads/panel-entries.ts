import type { PromoItem, PromoVideo, zmAdCatalogue } from "../../jobs/promo/catalogue";
import { artPath } from "../../kit/art/use-zm-art";
import { filmAddress } from "../../kit/players/film-address";
import type { PanelName } from "./rotation";

/** One line of a panel's list. */
export interface PanelEntry {
  id: string;
  label: string;
  /** An administrator's, whose words stay as they are. */
  isUploaded: boolean;
  /** Of a film. */
  shape?: string;
  detail: string;
  /** An uploaded film has no still picture, so it shows itself. */
  thumbnail: { film: string } | { picture: string };
}

const SHAPES: Record<PromoVideo["shape"], string> = { wide: "Landscape", pano: "Panorama", tall: "Portrait" };

/** Everything that each panel can show. */
export function panelEntries({ videos, cards }: ReturnType<typeof zmAdCatalogue>): Record<PanelName, PanelEntry[]> {
  return {
    videos: Object.entries(videos).map(([id, video]) => ({
      ...named(id, video),
      shape: SHAPES[video.shape],
      detail: video.kicker,
      thumbnail: video.src ? { film: video.src } : { picture: filmAddress(id, undefined, "webp") },
    })),
    cards: Object.entries(cards).map(([id, card]) => ({
      ...named(id, card),
      detail: card.title,
      thumbnail: { picture: "img" in card.picture ? card.picture.img : artPath(card.picture.art) },
    })),
  };
}

const named = (id: string, { label, uploaded }: PromoItem) => ({ id, label, isUploaded: uploaded === true });
