import type { Load } from "../../core/contract/actions/table";
import { MEGABYTE } from "../../core/contract/fields";
import { type Limit, rateLimit } from "../http/rate-limits";
import { USUAL_BODY_BYTES } from "../http/request-body";
import type { Sender } from "../http/sender";
import type { Services } from "../services";

/** What each `load` of an action's row means. Files come as text, which makes them a third larger. */
const LOADS: Record<Load, { bodyBytes: number; limits?: [ofOwner: Limit, ofNetwork: Limit] }> = {
  pictures: { bodyBytes: 16 * MEGABYTE },
  recognition: { bodyBytes: 17 * MEGABYTE, limits: ["recognitions", "recognitionsFrom"] },
  print: { bodyBytes: 10 * MEGABYTE, limits: ["prints", "printsFrom"] },
};

export const bodyBytesOf = (load: Load | undefined) => (load ? LOADS[load].bodyBytes : USUAL_BODY_BYTES);

/** Counts the request, and refuses one too many. */
export async function takeLoad(services: Services, load: Load | undefined, sender: Sender): Promise<void> {
  const limits = load && LOADS[load].limits;
  if (!limits) return;
  // The owner first: whom that refuses uses up nothing of their colleagues'.
  await rateLimit(services, limits[0], sender.ownerKey ?? sender.network);
  await rateLimit(services, limits[1], sender.network);
}
