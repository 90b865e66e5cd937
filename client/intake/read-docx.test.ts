/*
 * Checks how Word markup becomes plain text, and how the reader copes with archives that unpack to
 * far more than they weigh. The archives are built in memory with the document part alone, so each
 * case decides exactly what the unpacking yields.
 */
import { strToU8, zipSync } from "fflate";
import { expect, test } from "vitest";
import { ceReadDocx, wordText } from "./read-docx";

test("a Word document gives its lines, and its entities once", () => {
  const markup =
    '<w:p><w:pPr><w:b/></w:pPr><w:r><w:t>Anna   Schmidt</w:t></w:r></w:p><w:p w:rsid="1"><w:t>Buyer</w:t><w:tab/><w:t>R&amp;amp;D &amp;lt; 3</w:t></w:p>';
  expect(wordText(markup)).toBe("Anna Schmidt\n\nBuyer\nR&amp;D &lt; 3");
  const item = '<w:p><w:pPr><w:pStyle w:val="ListBullet"/><w:numPr><w:numId w:val="1"/></w:numPr></w:pPr>';
  // Style and numbering each leave a bullet, and the two collapse into one. The second item has no
  // text, so its bullet goes.
  expect(wordText(`<w:p>Buyer</w:p>${item}Won</w:p>${item}</w:p>`)).toBe("Buyer\n\n• Won");
});

const docxOf = (markup: string) => {
  const bytes = zipSync({ "word/document.xml": new Uint8Array(strToU8(markup)) });
  return Object.assign(new File([], "resume.docx"), { arrayBuffer: async () => bytes.buffer });
};

test.each(["<", "<w:p "])("a small file that unpacks to a long run of %j is read at once", async (unit) => {
  const file = docxOf(unit.repeat(100_000));
  const before = process.cpuUsage();
  await ceReadDocx(file);
  // cpuUsage counts in microseconds, so the limit is one second of processor time.
  expect(process.cpuUsage(before).user / 1_000).toBeLessThan(1_000);
});

test("a file that unpacks to more than any résumé is refused", async () => {
  // Spaces pack to very little, so it is the unpacked limit of 8,000,000 bytes that refuses these
  // nine million.
  await expect(ceReadDocx(docxOf(" ".repeat(9_000_000)))).rejects.toThrow("too long");
});
