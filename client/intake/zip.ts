interface ZipLimits {
  mostBytes: number;
  /** A file may lie about its unpacked size. What is beyond it is not kept, but it takes its time. */
  mostPackedBytes: number;
}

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
  let [packed, unpacked] = [0, 0];
  const isTooLarge = () => packed > mostPackedBytes || unpacked > mostBytes;
  try {
    const archive = unzipSync(bytes, {
      filter({ name, compression, size, originalSize }) {
        if (!isWanted(name)) return false;
        packed += compression ? size : 0;
        unpacked += Math.max(size, originalSize);
        return !isTooLarge();
      },
    });
    if (isTooLarge()) return "oversized";
    return new Map(Object.entries(archive).map(([path, content]) => [path, strFromU8(content)]));
  } catch {
    return "unreadable";
  }
}
