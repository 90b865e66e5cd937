/*
 * Checks that isSameResume wants both enough common content and the same person, first on edited
 * copies of one text, then on PDFs whose columns are read in two ways.
 */
import { readFile } from "node:fs/promises";
import * as reader from "pdfjs-dist/legacy/build/pdf.mjs";
import { expect, test } from "vitest";
import { printOf } from "../reading/print/runs";
import { tidyTextOf } from "../reading/tidy-text";
import { atsReadPdf } from "./pdf-text";
import { isSameResume } from "./same-resume";
import resume from "./testing/mara-lindqvist.txt?raw";
import other from "./testing/resumes/trades.txt?raw";

test("an edited résumé stays the same one, another person's or another career does not", () => {
  const edited = resume.replace("Data Analyst, Harbour Foods", "Senior Data Analyst, Harbour Foods").toUpperCase();
  // Put above another career below, so that case has to fail on its lines and words, whoever the
  // header names.
  const [header = ""] = resume.split("Summary");
  const cases: [text: string, same: boolean][] = [
    [resume, true],
    [edited, true],
    [edited.replace("MARA.LINDQVIST@", "NEW.ADDRESS@"), true],
    [`${header}Experience\n${other.split("EXPERIENCE")[1]}`, false],
    [resume.replace("mara.lindqvist@", "jo.berg@").replace("Mara Lindqvist", "Jo Berg"), false],
    [other, false],
    ["", false],
  ];
  expect(cases.map(([text]) => isSameResume(resume, text))).toEqual(cases.map(([, same]) => same));
  // With no name or address on either side the lines alone decide: one of two is shared, and 1 * 2
  // >= 2 suffices.
  expect(isSameResume("Sold shoes\nSold hats", "Sold shoes\nSold coats")).toBe(true);
});

test.each(["two-column", "two-halves"])("%s.pdf is one résumé, whichever way its columns are read", async (name) => {
  const { text, pageItems } = await atsReadPdf(new Uint8Array(await readFile(`e2e/resumes/${name}.pdf`)), reader);
  // Where the two readings share few whole lines, common words must reach three quarters of the
  // larger set, which the added sentence makes slightly harder.
  const newer = `${tidyTextOf(printOf(pageItems) ?? [])}\nTrained two colleagues in the new planning software`;
  expect(isSameResume(text, newer)).toBe(true);
});
