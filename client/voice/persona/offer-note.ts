// The app notes on the device whether Odalie is on offer, for pages that cannot ask.
import { isRecord, local } from "../../common/storage";

export const OFFER_NOTE = "zm_odalie_hint";

const COUNTS_FOR_MS = 30 * 86_400_000;

export function isOdalieOffered(): boolean {
  const note = local.readJson(OFFER_NOTE, isRecord);
  const at = Number(note?.at) || 0;
  return note?.enabled === true && at !== 0 && Date.now() - at <= COUNTS_FOR_MS;
}
