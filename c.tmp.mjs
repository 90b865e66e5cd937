/*
 * Prints the text items on a PDF's first page that lie within three items of a match, with their
 * index, position, width and font; the path and pattern are the arguments.
 */
import { readFileSync } from "node:fs";

const pdfjs = await import(process.cwd() + "/node_modules/pdfjs-dist/legacy/build/pdf.mjs");
const d = await pdfjs.getDocument({ data: new Uint8Array(readFileSync(process.argv[2])), verbosity: 0 }).promise;
const p = await d.getPage(1);
const c = await p.getTextContent();
const re = new RegExp(process.argv[3]);
c.items.forEach((i, n) => {
  if (c.items.slice(Math.max(0, n - 3), n + 4).some((x) => re.test(x.str)))
    console.log(
      n,
      JSON.stringify(i.str),
      i.transform.map((x) => +x.toFixed(1)).join(),
      "w",
      +i.width.toFixed(1),
      i.fontName,
      i.hasEOL,
    );
});
