import { useEffect, useState } from "react";
import type { AppSettings, PromoSettings } from "../../../core/contract/app-settings";
import { ceApi } from "../../access/ce-api";
import { ZM_AD_DEFAULT, zmAdCatalogue } from "./catalogue";

/** One question for the whole page, however many rails it shows. */
let asked: Promise<PromoSettings> | undefined;

function storedSettings(): Promise<PromoSettings> {
  asked ??= ceApi<AppSettings>("ce_app_settings").then(
    ({ ads }) => ads ?? ZM_AD_DEFAULT,
    () => ZM_AD_DEFAULT,
  );
  return asked;
}

/** The next rail reads the settings again. */
export function zmAdsReset(): void {
  asked = undefined;
}

/** The rotation with the items that really exist: the given one, else the stored one. */
export function useJobsAds(given?: PromoSettings) {
  const [stored, setStored] = useState(ZM_AD_DEFAULT);
  useEffect(() => {
    if (given) return;
    let here = true;
    void storedSettings().then((settings) => here && setStored(settings));
    return () => {
      here = false;
    };
  }, [given]);
  const { videos, cards, media } = given ?? stored;
  const lib = zmAdCatalogue(media);
  return {
    lib,
    videos: { ...videos, items: videos.items.filter((id) => Object.hasOwn(lib.videos, id)) },
    cards: { ...cards, items: cards.items.filter((id) => Object.hasOwn(lib.cards, id)) },
  };
}
