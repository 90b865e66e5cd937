import { useEffect, useState } from "react";
import type { PromoSettings } from "../../../core/contract/app-settings";
import { ceApi } from "../../access/ce-api";
import { rotationsOf, ZM_AD_DEFAULT } from "./catalogue";

/** One question for the whole page, however many rails it shows. */
let asked: Promise<PromoSettings> | undefined;

function storedSettings(): Promise<PromoSettings> {
  asked ??= ceApi("ce_app_settings").then(
    ({ ads }) => ads ?? ZM_AD_DEFAULT,
    () => ZM_AD_DEFAULT,
  );
  return asked;
}

/** The next rail reads the settings again. */
export function zmAdsReset(): void {
  asked = undefined;
}

/** The rotations of the given settings, else of the stored ones. */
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
  return rotationsOf(given ?? stored, window.ZMMobile?.native ?? false);
}
