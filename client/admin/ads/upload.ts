import type { PromoMedia } from "../../../core/contract/app-settings";
import { isPromoType, MOST_PROMO_BYTES, PROMO_TEXTS, promoKindOf } from "../../../core/contract/promo";
import { ceApi } from "../../access/ce-api";
import { base36Id } from "../../common/random";
import { parseRecord } from "../../common/storage";

/** Sends a film or a picture and gives its entry in the rotation, still without texts. */
export async function uploadPromo(file: File, onPercent: (percent: number) => void): Promise<PromoMedia> {
  const { type, size, name } = file;
  if (!isPromoType(type)) throw new Error("Upload an MP4 or WebM video, or a WebP, PNG or JPG picture.");
  const kind = promoKindOf(type);
  if (size > MOST_PROMO_BYTES[kind])
    throw new Error(
      kind === "video"
        ? "Videos can be up to 50 MB. Shorten or compress it, then try again."
        : "Pictures can be up to 8 MB.",
    );

  const slot = await ceApi("ce_ads_upload", { contentType: type, size });
  await put(slot.uploadUrl, file, onPercent);
  const title = titleOf(name);
  return {
    id: `u-${base36Id(10)}`,
    kind: slot.kind,
    path: slot.path,
    url: slot.publicUrl,
    shape: slot.kind === "video" ? await shapeOf(slot.publicUrl) : "tall",
    label: title,
    title,
    kicker: "",
    text: "",
    ctaLabel: "",
    ctaHref: "",
  };
}

/** The file's name in words, without its ending. */
export function titleOf(fileName: string): string {
  return fileName
    .replace(/\.[^.]*$/, "")
    .replace(/[-_]+/g, " ")
    .slice(0, PROMO_TEXTS.label);
}

/** The old kind of request, because the new one tells nothing of how far an upload is. */
function put(address: string, file: File, onPercent: (percent: number) => void): Promise<void> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open("PUT", address);
    request.setRequestHeader("Content-Type", file.type);
    request.upload.onprogress = ({ lengthComputable, loaded, total }) => {
      if (lengthComputable) onPercent(Math.round((loaded / total) * 100));
    };
    request.onload = () => {
      if (request.status >= 200 && request.status < 300) return resolve();
      const { error } = parseRecord(request.responseText);
      reject(new Error(typeof error === "string" ? error : "The upload was refused. Try again."));
    };
    request.onerror = () => reject(new Error("The upload was interrupted. Check your connection and try again."));
    request.send(file);
  });
}

/** Whether a film lies or stands. One that the browser cannot read counts as standing. */
function shapeOf(address: string): Promise<PromoMedia["shape"]> {
  return new Promise((resolve) => {
    const film = document.createElement("video");
    film.muted = true;
    film.preload = "metadata";
    film.onloadedmetadata = () => resolve(film.videoWidth > film.videoHeight ? "wide" : "tall");
    film.onerror = () => resolve("tall");
    film.src = address;
  });
}
