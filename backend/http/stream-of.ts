import { giveWay } from "./give-way";

/** A long reply, made piece by piece as the receiver takes it; however fast that is, others are answered in between. */
export function streamOf(pieces: AsyncIterator<Uint8Array | string>, network: string): ReadableStream<Uint8Array> {
  return new ReadableStream({
    async pull(stream) {
      await giveWay(network);
      const { done, value } = await pieces.next();
      if (done) stream.close();
      else stream.enqueue(typeof value === "string" ? Buffer.from(value) : value);
    },
  });
}
