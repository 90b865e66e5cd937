import type { ServerResponse } from "node:http";
import type { MiddlewareHandler } from "hono";
import { MEGABYTE } from "../../core/contract/fields";
import type { Services } from "../services";
import { inTurns } from "./give-way";
import { addressOf } from "./local-visit";
import { Refusal } from "./refusal";
import { skipBody } from "./request-body";
import { networkOfAddress } from "./sender";

/** What the requests under way may have brought together; each is in memory some three times while it is answered. */
const MOST_HELD_BYTES = 192 * MEGABYTE;
const MOST_HELD_BY_ONE_NETWORK = 96 * MEGABYTE;
/** So that others cannot shut a network out, it may hold this much whatever they hold. */
const GRANTED_TO_A_NETWORK = 4 * MEGABYTE;
/** A reply that has not left by then counts as held. */
const UNREAD_AFTER_MS = 1_000;
/** Up to this size a request is taken whatever the others hold. */
const ALWAYS_TAKEN_BYTES = 64 * 1_024;

declare module "hono" {
  interface ContextVariableMap {
    intake: { network: string; hold(bytes: number): void };
  }
}

/** Lets requests in by turns, and counts what their bodies and their unread replies hold. */
export function intake({ settings, database }: Services): MiddlewareHandler {
  const heldBy = new Map<string, number>();
  let held = 0;
  function count(network: string, bytes: number): void {
    const sum = (heldBy.get(network) ?? 0) + bytes;
    held += bytes;
    if (sum) heldBy.set(network, sum);
    else heldBy.delete(network);
  }
  const isTooMuch = (network: string, own: number) =>
    own > ALWAYS_TAKEN_BYTES &&
    (heldBy.get(network) ?? 0) > (held > MOST_HELD_BYTES ? GRANTED_TO_A_NETWORK : MOST_HELD_BY_ONE_NETWORK);

  /** Whoever asks for large replies and reads none would keep them all in memory. */
  function holdUnread(network: string, outgoing: ServerResponse): void {
    let unread = 0;
    const looking = setTimeout(() => {
      unread = outgoing.writableLength;
      count(network, unread);
      if (isTooMuch(network, unread)) outgoing.destroy();
    }, UNREAD_AFTER_MS);
    outgoing.once("close", () => {
      clearTimeout(looking);
      count(network, -unread);
    });
  }

  return async (c, next) => {
    const network = networkOfAddress(addressOf(c, settings));
    let own = 0;
    c.set("intake", {
      network,
      hold(bytes) {
        own += bytes;
        count(network, bytes);
        if (isTooMuch(network, own)) throw new Refusal(503, "Too much is being sent just now. Try again in a moment.");
      },
    });
    await inTurns(network, database, next).finally(() => count(network, -own));
    if (c.env?.outgoing?.shouldKeepAlive === false) await skipBody(c);
    // Tests ask without a connection.
    if (c.env?.outgoing?.destroyed === false) holdUnread(network, c.env.outgoing);
  };
}
