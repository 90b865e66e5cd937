const PARTS = ["word/document.xml", "word/header1.xml", "word/footer1.xml"];

const ENTITIES: Readonly<Record<string, string>> = { lt: "<", gt: ">", amp: "&", quot: '"', apos: "'" };

/** The text of a Word document's markup, a line for every paragraph, break and tab. */
export function wordText(markup: string): string {
  return markup
    .replace(/<w:(?:p|br|tab)(?:\s[^>]*)?\/?>|<\/w:p>/g, "\n")
    .replace(/<[^>]*>/g, "")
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
  try {
    archive = unzipSync(bytes, { filter: ({ name }) => PARTS.includes(name) });
  } catch {
    // No archive at all: it holds no document either.
  }
  const parts = PARTS.flatMap((name) => archive[name] ?? []);
  if (!parts.length) {
    throw new Error("That DOCX had no readable document inside it. Save it again, or export a PDF.");
  }
  return { text: wordText(parts.map((part) => strFromU8(part)).join("\n")), method: "docx" };
}
