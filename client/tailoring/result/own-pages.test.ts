// @vitest-environment node
import { readFile } from "node:fs/promises";
import * as reader from "pdfjs-dist/legacy/build/pdf.mjs";
import { expect, test } from "vitest";
import { withLetterBefore } from "./own-pages";

const fileNamed = async (name: string) => new Uint8Array(await readFile(`e2e/resumes/${name}.pdf`));

/** Of each page what is written, drawn and linked there. */
async function pagesOf(data: Uint8Array) {
  // The reader may take over the buffer it gets, so it works on a slice; LETTER is read again in
  // each case.
  const file = await reader.getDocument({ data: data.slice(), verbosity: 0 }).promise;
  const pages = Array.from({ length: file.numPages }, async (_, at) => {
    const page = await file.getPage(at + 1);
    const { items } = await page.getTextContent();
    const { fnArray } = await page.getOperatorList();
    // An annotation without a url leaves undefined in the list, so the number of annotations is
    // compared as well.
    const links = (await page.getAnnotations()).map(({ url }) => url);
    return { texts: items.map((item) => ("str" in item ? item.str : "")), drawn: fnArray, links };
  });
  return Promise.all(pages);
}

const LETTER = await fileNamed("german");

test.each(["two-column", "thai", "thai-browser", "academic", "scan"])(
  "behind a letter the pages of %s.pdf are what they were",
  async (name) => {
    const own = await fileNamed(name);
    const joined = await withLetterBefore(own.slice(), LETTER.slice(), reader);
    // The order counts: first the pages of the letter, then those of the file, with none lost or
    // added between them.
    expect(await pagesOf(joined)).toEqual([...(await pagesOf(LETTER)), ...(await pagesOf(own))]);
  },
);

// One file cannot be opened as it is, the other breaks off after 900 bytes.
test.each([
  ["is locked", await fileNamed("locked")],
  ["is damaged", (await fileNamed("thai")).slice(0, 900)],
])("a file that %s leads to the new resume", async (_, own) => {
  // A string given to toThrow need only be part of the message.
  await expect(withLetterBefore(own, LETTER.slice(), reader)).rejects.toThrow("Use the new resume instead.");
});
