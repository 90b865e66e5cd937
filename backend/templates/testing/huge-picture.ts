import { crc32, deflateSync } from "node:zlib";

const SIDE = 20_000;

function chunk(name: string, content: Buffer): Buffer {
  const whole = Buffer.concat([Buffer.alloc(4), Buffer.from(name), content, Buffer.alloc(4)]);
  whole.writeUInt32BE(content.length);
  whole.writeUInt32BE(crc32(whole.subarray(4, -4)), whole.length - 4);
  return whole;
}

/** A black PNG of 50 KB as a data address. A browser needs 1.6 GB to hold it. */
export function hugePicture(): string {
  // Width, height, and one bit a dot.
  const head = Buffer.alloc(13);
  head.writeUInt32BE(SIDE, 0);
  head.writeUInt32BE(SIDE, 4);
  head[8] = 1;
  const rows = deflateSync(Buffer.alloc((SIDE / 8 + 1) * SIDE));
  const parts = [Buffer.from("\x89PNG\r\n\x1a\n", "latin1"), chunk("IHDR", head), chunk("IDAT", rows)];
  return `data:image/png;base64,${Buffer.concat([...parts, chunk("IEND", Buffer.alloc(0))]).toString("base64")}`;
}
