// A browser writes a WebM file while it records, so the file does not say how long it is, and players show no length.

/** A segment of open size that begins with its description. */
const SEGMENT_INFO = "\x18\x53\x80\x67\x01\xff\xff\xff\xff\xff\xff\xff\x15\x49\xa9\x66";
/** It follows the first few bytes of the file. */
const HEAD_BYTES = 256;
/** A size of one byte has its highest bit set, and ends below the value that stands for an unknown size. */
const ONE_BYTE = 0x80;
const LARGEST_SIZE = 0x7e;

/** The element "Duration": its id, its size, and milliseconds as a number of eight bytes. */
function durationOf(ms: number): Uint8Array<ArrayBuffer> {
  const element = new DataView(new ArrayBuffer(11));
  element.setUint16(0, 0x4489);
  element.setUint8(2, ONE_BYTE + 8);
  element.setFloat64(3, ms);
  return new Uint8Array(element.buffer);
}

/** The same film with its length written into it; a file of another build stays as it is. */
export async function withLength(film: Blob, ms: number): Promise<Blob> {
  const head = new Uint8Array(await film.slice(0, HEAD_BYTES).arrayBuffer());
  const found = String.fromCharCode(...head).indexOf(SEGMENT_INFO);
  const sizeAt = found + SEGMENT_INFO.length;
  const duration = durationOf(ms);
  const size = (head[sizeAt] ?? 0) - ONE_BYTE + duration.length;
  if (found < 0 || size < duration.length || size > LARGEST_SIZE) return film;
  const newSize = new Uint8Array([ONE_BYTE + size]);
  return new Blob([film.slice(0, sizeAt), newSize, duration, film.slice(sizeAt + 1)], { type: film.type });
}
