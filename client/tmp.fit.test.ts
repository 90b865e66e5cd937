// @vitest-environment node
import { readFileSync, writeFileSync } from "node:fs";
import { getDocument } from "pdfjs-dist/legacy/build/pdf.mjs";
import pdfmake from "pdfmake";
import { beforeAll, test, vi } from "vitest";
import { atsReadPdf } from "../core/ats/pdf-text";
import { confirmedFacts } from "../core/evidence/testing/facts";
import { printOf } from "../core/reading/print/runs";
import { readToKeep } from "../core/reading/tidy-text";
import { writeResume } from "../core/writing/resume/resume";
import { installPdfFonts } from "./templates/testing/pdf-fonts";

// Must run before the two imports below, which are dynamic for that reason: static ones would be
// evaluated first, in a Node environment that has no window.
vi.stubGlobal("window", globalThis);
const { docPdfBytes } = await import("./templates/pdf/doc-bytes");
const { buildDocPdf } = await import("./templates/built-in-pdf");
beforeAll(installPdfFonts);
/**
 * Reads a copy, since pdf.js may take over the buffer it is given and leave the caller's array
 * empty.
 */
const pagesOf = async (b: Uint8Array) =>
  (await getDocument({ data: new Uint8Array(b), verbosity: 0 }).promise).numPages;
test("x", { timeout: 600000 }, async () => {
  for (const dir of (process.env.PEOPLE ?? "").split(",")) {
    const read = await atsReadPdf(new Uint8Array(readFileSync(`${dir}/resume.pdf`)), { getDocument } as never);
    // Falls back to the plain text of the PDF where printOf gives nothing, and again below where
    // there is no tidy text.
    const { tidyText } = readToKeep(printOf(read.pageItems) ?? read.text);
    const facts = confirmedFacts(tidyText ?? read.text);
    // The date is fixed so that runs on different days write the same document.
    const { doc } = writeResume(facts, {
      kind: "ats_resume",
      language: facts.language,
      today: new Date("2026-12-28"),
    }).content;
    const a = performance.now();
    const plain = await pdfmake.createPdf(buildDocPdf(doc)).getBuffer();
    const b = performance.now();
    const fit = await docPdfBytes(pdfmake as never, doc);
    const c = performance.now();
    // The last two parts of the folder name the file: "/data/a/one" gives "/tmp/fit.a-one.pdf".
    writeFileSync(`/tmp/fit.${dir.split("/").slice(-2).join("-")}.pdf`, fit);
    console.log(dir, await pagesOf(plain), "->", await pagesOf(fit), Math.round(b - a), Math.round(c - b));
  }
});
