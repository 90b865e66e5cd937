/*
 * Builds a ZIP archive in memory: a local header and the content for each entry, then the
 * directory of all entries, then the end record. One pass fills files and directory together, in
 * the same order. Times are written as zero, so equal entries give equal bytes.
 */
import { ceCrc32 } from "../../kit/career/bytes";

export interface ZipEntry {
  /** The path inside the archive, with "/" between folders. */
  name: string;
  bytes: Uint8Array<ArrayBuffer>;
}

const LOCAL_HEADER = 0x04034b50;
const CENTRAL_HEADER = 0x02014b50;
const END_RECORD = 0x06054b50;
const VERSION = 20;
const NAME_IS_UTF8 = 0x0800;
const STORED = 0;

/** Numbers as the format writes them: the lowest byte first. */
const u16 = (value: number) => [value & 0xff, (value >>> 8) & 0xff];
/**
 * 0x04034b50 becomes the bytes 50 4b 03 04.
 */
const u32 = (value: number) => [...u16(value), ...u16(value >>> 16)];
const record = (...fields: number[][]) => Uint8Array.from(fields.flat());
const sizeOf = (blocks: readonly Uint8Array[]) => blocks.reduce((sum, block) => sum + block.length, 0);

/** An archive without compression: the PDFs and pictures in it are compressed already. */
export function ceZip(entries: readonly ZipEntry[]): Blob {
  const files: Uint8Array<ArrayBuffer>[] = [];
  const directory: Uint8Array<ArrayBuffer>[] = [];
  for (const { name, bytes } of entries) {
    // Lengths count UTF-8 bytes, not characters: "é" takes 2.
    const path = [...new TextEncoder().encode(name)];
    const timeAndDate = u32(0);
    const extraLength = u16(0);
    const commentLengthDiskAndAttributes = [...u16(0), ...u16(0), ...u16(0), ...u32(0)];
    // Both headers share these fields in this order. The length stands twice because stored
    // content has the same size packed and unpacked.
    const described = [
      ...[VERSION, NAME_IS_UTF8, STORED].map(u16),
      timeAndDate,
      ...[ceCrc32(bytes), bytes.length, bytes.length].map(u32),
      u16(path.length),
      extraLength,
    ];
    // Taken before the push below, so that it points to the start of this entry's local header.
    const offset = u32(sizeOf(files));
    directory.push(
      record(u32(CENTRAL_HEADER), u16(VERSION), ...described, commentLengthDiskAndAttributes, offset, path),
    );
    files.push(record(u32(LOCAL_HEADER), ...described, path), bytes);
  }
  const disks = u32(0);
  // The field has 16 bits, which limits an archive to 65,535 entries.
  const count = u16(entries.length);
  const commentLength = u16(0);
  const end = record(u32(END_RECORD), disks, count, count, u32(sizeOf(directory)), u32(sizeOf(files)), commentLength);
  return new Blob([...files, ...directory, end], { type: "application/zip" });
}
