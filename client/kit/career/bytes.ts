/*
 * Helpers for raw bytes: a CRC-32 checksum worked out by table, base64 decoding, and saving
 * content as a file.
 */
import { saveFile } from "../../common/files";

/**
 * The eight shifts for each byte value are done once at load, so a checksum needs one lookup per
 * byte.
 */
const CRC_TABLE = Uint32Array.from({ length: 256 }, (_, byte) => {
  let value = byte;
  for (let bit = 0; bit < 8; bit++) value = value & 1 ? (value >>> 1) ^ 0xedb88320 : value >>> 1;
  return value;
});

/** CRC-32 as ZIP archives use it. */
export function ceCrc32(bytes: Uint8Array): number {
  let value = 0xffffffff;
  for (const byte of bytes) value = (CRC_TABLE[(value ^ byte) & 0xff] ?? 0) ^ (value >>> 8);
  // XOR yields a signed number in JavaScript; `>>> 0` makes it unsigned, so 0xcbf43926 does not
  // come out negative.
  return (value ^ 0xffffffff) >>> 0;
}

export function ceB64Bytes(base64: string | null | undefined): Uint8Array<ArrayBuffer> {
  return Uint8Array.from(atob(base64 ?? ""), (character) => character.charCodeAt(0));
}

export function ceDownload(filename: string, content: BlobPart, mime: string): void {
  void saveFile(new Blob([content], { type: mime }), filename);
}
