import { buffer } from "node:stream/consumers";
import type { Context, MiddlewareHandler } from "hono";
import { MEGABYTE } from "../../core/contract/fields";
import type { Settings } from "../settings";
import { giveWay } from "./give-way";
import { Refusal } from "./refusal";
import { networkOf } from "./sender";

/** Enough for any request that brings no file. */
export const USUAL_BODY_BYTES = MEGABYTE;

/** What the requests under way may have brought together; each is in memory some three times while it is answered. */
const MOST_HELD_BYTES = 192 * MEGABYTE;
const MOST_HELD_BY_ONE_NETWORK = 96 * MEGABYTE;
/** Up to this size a request is taken whatever the others hold. */
const ALWAYS_TAKEN_BYTES = 64 * 1_024;

declare module "hono" {
  interface ContextVariableMap {
    intake: { network: string; hold(bytes: number): void };
  }
}

export const tooLarge = () => new Refusal(413, "This is too large to send. Choose a smaller file.");

/** Lets requests in by turns, and counts what their bodies hold until they are answered. */
export function intake(settings: Settings): MiddlewareHandler {
  const heldBy = new Map<string, number>();
  let held = 0;
  function count(network: string, bytes: number): number {
    const sum = (heldBy.get(network) ?? 0) + bytes;
    held += bytes;
    if (sum) heldBy.set(network, sum);
    else heldBy.delete(network);
    return sum;
  }

  return async (c, next) => {
    const network = networkOf(c, settings);
    let own = 0;
    c.set("intake", {
      network,
      hold(bytes) {
        own += bytes;
        const isOver = count(network, bytes) > MOST_HELD_BY_ONE_NETWORK || held > MOST_HELD_BYTES;
        if (isOver && own > ALWAYS_TAKEN_BYTES)
          throw new Refusal(503, "Too much is being sent just now. Try again in a moment.");
      },
    });
    // A body takes its turn when it has arrived.
    if (!["POST", "PUT", "PATCH"].includes(c.req.method)) await giveWay(network);
    await next().finally(() => count(network, -own));
  };
}

/** How large a body may be. A function is asked, with the body's beginning, only when it outgrows the usual size. */
export type Room = number | ((beginning: string) => Promise<number>);

/** The only way to a request's body. It is refused while it arrives; at its end its sender waits for their turn. */
export async function* bodyParts(c: Context, room: Room): AsyncGenerator<Uint8Array> {
  const { network, hold } = c.get("intake");
  let most = typeof room === "number" ? room : undefined;
  if (most && Number(c.req.header("content-length")) > most) throw tooLarge();
  const beginning: Uint8Array[] = [];
  let size = 0;
  for await (const part of arriving(c)) {
    if (!most) beginning.push(part);
    size += part.length;
    if (size > USUAL_BODY_BYTES && typeof room !== "number")
      most ??= await room(Buffer.concat(beginning, USUAL_BODY_BYTES).toString("latin1"));
    if (most && size > most) throw tooLarge();
    hold(part.length);
    yield part;
  }
  await giveWay(network);
}

export const bodyBytes = (c: Context, room: number) => buffer(bodyParts(c, room));

async function* arriving(c: Context): AsyncGenerator<Uint8Array> {
  try {
    // Cancelling would cut the connection before the refusal is through.
    yield* c.req.raw.body?.values({ preventCancel: true }) ?? [];
  } catch {
    throw new Refusal(400, "The upload did not arrive whole. Try again.");
  }
}
