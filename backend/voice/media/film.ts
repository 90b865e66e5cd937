// Odalie's picture: films that were encoded once, so that a meeting costs no more than sending them.
import listening from "./films/odalie-listening.ivf?url&inline";
import speaking from "./films/odalie-speaking.ivf?url&inline";

const FILE_HEADER_BYTES = 32;
const PICTURE_HEADER_BYTES = 12;
/** With its header a packet then fits any line. */
const MOST_PAYLOAD_BYTES = 1_100;
/** Says before each piece of a VP8 picture whether it is the first. */
const BEGINS = Buffer.from([0x10]);
const GOES_ON = Buffer.from([0]);

export interface Picture {
  /** It needs none of the pictures before it: here one film can take over from another. */
  isWhole: boolean;
  payloads: readonly Buffer[];
}

/** The pictures of a VP8 film in an IVF file, ready to be sent. */
function readFilm(address: string): readonly Picture[] {
  const file = Buffer.from(address.slice(address.indexOf(",") + 1), "base64");
  const pictures: Picture[] = [];
  for (let at = FILE_HEADER_BYTES; at < file.length; ) {
    const start = at + PICTURE_HEADER_BYTES;
    at = start + file.readUInt32LE(at);
    pictures.push(pictureOf(file.subarray(start, at)));
  }
  return pictures;
}

function pictureOf(bytes: Buffer): Picture {
  const payloads: Buffer[] = [];
  for (let at = 0; at < bytes.length; at += MOST_PAYLOAD_BYTES)
    payloads.push(Buffer.concat([at ? GOES_ON : BEGINS, bytes.subarray(at, at + MOST_PAYLOAD_BYTES)]));
  return { isWhole: ((bytes[0] ?? 1) & 1) === 0, payloads };
}

/** Equally long, and she moves alike in both. */
export const films = { listening: readFilm(listening), speaking: readFilm(speaking) };
