export interface ZipLimits {
  mostBytes: number;
  /** A file may lie about its unpacked size. What is beyond it is not kept, but it takes its time. */
  mostPackedBytes: number;
}

/** An archive may also claim billions of entries that it does not have. */
const MOST_ENTRIES = 20_000;

/** The wanted entries of a ZIP archive as texts by their paths, in the archive's order. */
export async function zippedTexts(
  file: Blob,
  isWanted: (path: string) => boolean,
  { mostBytes, mostPackedBytes }: ZipLimits,
): Promise<Map<string, string> | "unreadable" | "oversized"> {
  const { strFromU8, unzipSync } = await import("fflate").catch((cause) => {
    throw new Error("The file reader couldn't load. Check your connection and try again.", { cause });
  });
  const bytes = new Uint8Array(await file.arrayBuffer());
  let [entries, packed, unpacked] = [0, 0, 0];
  const isTooLarge = () => entries > MOST_ENTRIES || packed > mostPackedBytes || unpacked > mostBytes;
  try {
    const archive = unzipSync(bytes, {
      filter({ name, compression, size, originalSize }) {
        const wanted = isWanted(name);
        entries++;
        if (wanted) {
          packed += compression ? size : 0;
          unpacked += Math.max(size, originalSize);
        }
        if (isTooLarge()) throw new RangeError();
        return wanted;
      },
    });
    return new Map(Object.entries(archive).map(([path, content]) => [path, strFromU8(content)]));
  } catch {
    return isTooLarge() ? "oversized" : "unreadable";
  }
}
