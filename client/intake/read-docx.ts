import { zippedTexts } from "./zip";

const PARTS = ["word/document.xml", "word/header1.xml", "word/footer1.xml"];

/** The markup of a long résumé has half a megabyte, and a tenth of that packed. */
const LIMITS = { mostBytes: 8_000_000, mostPackedBytes: 500_000 };

const ENTITIES: Readonly<Record<string, string>> = { lt: "<", gt: ">", amp: "&", quot: '"', apos: "'" };

/** What makes a paragraph an item of a list. Word draws its bullet; the text has none. */
const LIST_ITEM = /<w:(?:numPr|pStyle w:val="List(?:Bullet|Number)\d?"\/)>/g;

/** The text of a Word document's markup, a line for every paragraph, break and tab. */
export function wordText(markup: string): string {
  return markup
    .replace(/<w:(?:p|br|tab)(?:\s[^<>]*)?\/?>|<\/w:p>/g, "\n")
    .replace(LIST_ITEM, "•")
    .replace(/<[^<>]*>/g, "")
    .replace(/^•+(?=(.?))/gm, (_, text) => (text ? "• " : ""))
    .replace(/&(lt|gt|amp|quot|apos);/g, (_, name) => ENTITIES[name] ?? "")
    .replace(/[^\S\n]+/g, " ")
    .replace(/\n{3,}/g, "\n\n")
    .trim();
}

/** Reads a Word file on the device. */
export async function ceReadDocx(file: File): Promise<{ text: string; method: "docx" }> {
  const archive = await zippedTexts(file, (path) => PARTS.includes(path), LIMITS);
  if (archive === "oversized") throw new Error("That DOCX is too long to read. Export a PDF, or paste its text.");
  const parts = archive === "unreadable" ? [] : PARTS.flatMap((name) => archive.get(name) ?? []);
  if (!parts.length) {
    throw new Error("That DOCX had no readable document inside it. Save it again, or export a PDF.");
  }
  return { text: wordText(parts.join("\n")), method: "docx" };
}
