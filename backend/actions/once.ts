import { hash } from "node:crypto";
import { DAY_MS } from "../../core/day";
import { earlierReply, rememberReply } from "../store/answered-requests";
import { inOwnersTurn } from "../store/owner-keys";
import type { Circumstances } from "./action";

/**
 * Work that is done once however often its request arrives, also twice at the same moment or at two processes: a repeat
 * gets the first reply. It is a repeat only when the fields are equal too, so that a corrected form is never answered
 * with the result of the one before. What throws is not remembered.
 *
 * `work` is one transaction in its owner's turn, so nothing slow belongs inside.
 */
export function once<Reply extends object>(
  { services, ownerKey, action }: Pick<Circumstances, "services" | "action"> & { ownerKey: string },
  { requestId, ...fields }: { requestId: string },
  work: () => Promise<Reply>,
  rememberedMs = DAY_MS,
): Promise<Reply> {
  const { database, now } = services;
  const request = { ownerKey, requestId, asked: hash("sha256", JSON.stringify([action, fields])) };
  return inOwnersTurn(database, ownerKey, async () => {
    const earlier = await earlierReply<Reply>(database, request, now());
    if (earlier) return earlier;
    const reply = await work();
    await rememberReply(database, request, reply, new Date(now().getTime() + rememberedMs));
    return reply;
  });
}
