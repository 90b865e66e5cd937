import { hash } from "node:crypto";
import { DAY_MS } from "../../core/day";
import { earlierReply, rememberReply } from "../store/answered-requests";
import { inOwnersTurn } from "../store/owner-keys";
import type { Circumstances } from "./action";

type Asking = Pick<Circumstances, "services" | "action"> & { ownerKey: string };
type Repeatable = { requestId: string };

const requestOf = ({ ownerKey, action }: Asking, { requestId, ...fields }: Repeatable) => ({
  ownerKey,
  requestId,
  asked: hash("sha256", JSON.stringify([action, fields])),
});

/** Whether `once` has an answer to this request already: to be asked before slow work is done for it. */
export async function isAnswered(asking: Asking, fields: Repeatable): Promise<boolean> {
  const { database, now } = asking.services;
  return (await earlierReply(database, requestOf(asking, fields), now())) !== undefined;
}

/**
 * Work that is done once however often its request arrives, also twice at the same moment or at two processes: a repeat
 * gets the first reply. It is a repeat only when the fields are equal too, so that a corrected form is never answered
 * with the result of the one before. What throws is not remembered.
 *
 * `work` is one transaction in its owner's turn, so nothing slow belongs inside.
 */
export function once<Reply extends object>(
  asking: Asking,
  fields: Repeatable,
  work: () => Promise<Reply>,
  rememberedMs = DAY_MS,
): Promise<Reply> {
  const { database, now } = asking.services;
  const request = requestOf(asking, fields);
  return inOwnersTurn(database, asking.ownerKey, async () => {
    const earlier = await earlierReply<Reply>(database, request, now());
    if (earlier) return earlier;
    const reply = await work();
    await rememberReply(database, request, reply, new Date(now().getTime() + rememberedMs));
    return reply;
  });
}
