import { buffer } from "node:stream/consumers";
import type { Context } from "hono";
import { MEGABYTE } from "../../core/contract/fields";
import { giveWay } from "./give-way";
import { Refusal } from "./refusal";

/** Enough for any request that brings no file. */
export const USUAL_BODY_BYTES = MEGABYTE;

export const tooLarge = () => new Refusal(413, "This is too large to send. Choose a smaller file.");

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

/**
 * Lets the rest of a refused body pass, keeping none of it. For a connection that ends with the reply: a proxy that is
 * cut off while it sends shows its own error page instead of our sentence.
 */
export async function skipBody(c: Context): Promise<void> {
  // Whoever has hung up needs no reply.
  await c.req.raw.body?.pipeTo(new WritableStream()).catch(() => {});
}

async function* arriving(c: Context): AsyncGenerator<Uint8Array> {
  try {
    // Cancelling would cut the connection before the refusal is through.
    yield* c.req.raw.body?.values({ preventCancel: true }) ?? [];
  } catch {
    throw new Refusal(400, "The upload did not arrive whole. Try again.");
  }
}
