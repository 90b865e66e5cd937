const PARTS = ["word/document.xml", "word/header1.xml", "word/footer1.xml"];

/** The markup of a long résumé has half a megabyte, and a tenth of that packed. */
const MOST_BYTES = 8_000_000;
/** A file may lie about its unpacked size. What is beyond it is not kept, but it takes its time. */
const MOST_PACKED_BYTES = 500_000;

const ENTITIES: Readonly<Record<string, string>> = { lt: "<", gt: ">", amp: "&", quot: '"', apos: "'" };

/** The text of a Word document's markup, a line for every paragraph, break and tab. */
export function wordText(markup: string): string {
  return markup
    .replace(/<w:(?:p|br|tab)(?:\s[^<>]*)?\/?>|<\/w:p>/g, "\n")
    .replace(/<[^<>]*>/g, "")
    .replace(/&(lt|gt|amp|quot|apos);/g, (_, name) => ENTITIES[name] ?? "")
    .replace(/[^\S\n]+/g, " ")
    .replace(/\n{3,}/g, "\n\n")
    .trim();
}

/** Reads a Word file on the device. */
export async function ceReadDocx(file: File): Promise<{ text: string; method: "docx" }> {
  const { strFromU8, unzipSync } = await import("fflate").catch((cause) => {
    throw new Error("The file reader couldn't load. Check your connection and try again.", { cause });
  });
  const bytes = new Uint8Array(await file.arrayBuffer());
  let archive: Record<string, Uint8Array> = {};
  let [packed, unpacked] = [0, 0];
  const isTooLong = () => packed > MOST_PACKED_BYTES || unpacked > MOST_BYTES;
  try {
    archive = unzipSync(bytes, {
      filter({ name, compression, size, originalSize }) {
        if (!PARTS.includes(name)) return false;
        packed += compression ? size : 0;
        unpacked += Math.max(size, originalSize);
        return !isTooLong();
      },
    });
  } catch {
    // No archive at all: it holds no document either.
  }
  if (isTooLong()) throw new Error("That DOCX is too long to read. Export a PDF, or paste its text.");
  const parts = PARTS.flatMap((name) => archive[name] ?? []);
  if (!parts.length) {
    throw new Error("That DOCX had no readable document inside it. Save it again, or export a PDF.");
  }
  return { text: wordText(parts.map((part) => strFromU8(part)).join("\n")), method: "docx" };
}
