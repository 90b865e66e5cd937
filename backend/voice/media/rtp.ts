// The packets of a call's tracks, which come and go raw.

const HEADER_BYTES = 12;
const VERSION = 0x80;
const MARKER = 0x80;
const TYPE = 0x7f;
/** The clock of Opus runs at 48 kHz whatever is encoded, that of pictures at 90 kHz. */
export const TICKS_PER_MS = { sound: 48, picture: 90 };

interface Packet {
  sequence: number;
  payload: Uint8Array;
}

/** Null for control packets, other payloads and whatever is no packet at all. */
export function readPacket(bytes: Buffer, payloadType: number): Packet | null {
  if (bytes.length < HEADER_BYTES) return null;
  const [flags = 0, type = 0] = bytes;
  if (flags >> 6 !== 2 || (type & TYPE) !== payloadType) return null;
  let start = HEADER_BYTES + 4 * (flags & 0x0f);
  if (flags & 0x10) {
    if (bytes.length < start + 4) return null;
    start += 4 + 4 * bytes.readUInt16BE(start + 2);
  }
  const padding = flags & 0x20 ? (bytes.at(-1) ?? 0) : 0;
  if (start >= bytes.length - padding) return null;
  return { sequence: bytes.readUInt16BE(2), payload: bytes.subarray(start, bytes.length - padding) };
}

/** Sequence numbers start again after 65,535. */
export function isNewer(sequence: number, than: number): boolean {
  const ahead = (sequence - than) & 0xffff;
  return ahead > 0 && ahead < 0x8000;
}

/** The number by which a stream's packets are known. */
export const newSource = () => 1 + Math.floor(Math.random() * 0x7fffffff);

/** Writes the packets of one stream. Marked are the first of a talk and the last of a picture. */
export function packetWriter(payloadType: number, source: number) {
  let sequence = Math.floor(Math.random() * 0x8000);
  return (payload: Uint8Array, timestamp: number, isMarked: boolean): Buffer => {
    const packet = Buffer.alloc(HEADER_BYTES + payload.length);
    packet[0] = VERSION;
    packet[1] = payloadType | (isMarked ? MARKER : 0);
    packet.writeUInt16BE(sequence, 2);
    packet.writeUInt32BE(timestamp >>> 0, 4);
    packet.writeUInt32BE(source, 8);
    packet.set(payload, HEADER_BYTES);
    sequence = (sequence + 1) & 0xffff;
    return packet;
  };
}
