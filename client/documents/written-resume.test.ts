// @vitest-environment node
import * as pdfjs from "pdfjs-dist/legacy/build/pdf.mjs";
import pdfmake from "pdfmake";
import { beforeAll, expect, test, vi } from "vitest";
import { twoPages } from "../../core/ats/ats.bench";
import { atsCheckResume } from "../../core/ats/check";
import { atsReadPdf } from "../../core/ats/pdf-text";
import type { AtsCheck } from "../../core/contract/ats";
import { confirmedFacts } from "../../core/evidence/testing/facts";
import { writeResume } from "../../core/writing/resume/resume";
import { PEOPLE, TODAY } from "../../core/writing/testing/people";
import { installPdfFonts } from "../templates/testing/pdf-fonts";

// The generator takes a simulated page for a browser, so this test runs without one.
vi.stubGlobal("window", globalThis);
const { buildDocPdf } = await import("../templates/built-in-pdf");

beforeAll(installPdfFonts);

const READY = 85;
/** In these untidy texts the check counts what is none: "Seit 03/2021" as a result, "I build" as a line of work, what follows the skills as skills. */
const MISCOUNTED: Partial<Record<string, string[]>> = {
  "care-german": ["skills"],
  "european-form": ["results"],
  "german-modern": ["results", "skills"],
  "heading-column": ["actions", "results"],
  "right-sidebar": ["results"],
  "thai-labels": ["results"],
};
const RANK = { fail: 0, warn: 1, pass: 2 };

async function checkOfWritten(text: string) {
  const facts = confirmedFacts(text);
  const { doc } = writeResume(facts, { kind: "ats_resume", language: facts.language, today: TODAY }).content;
  const pdf = await atsReadPdf(new Uint8Array(await pdfmake.createPdf(buildDocPdf(doc)).getBuffer()), pdfjs);
  return atsCheckResume(pdf);
}

const rankIn = ({ checks }: AtsCheck, id: string) => RANK[checks.find((check) => check.id === id)?.status ?? "fail"];

test.each([...PEOPLE, ["two pages", twoPages().text]])(
  "%s: the PDF of the ATS résumé scores no lower than what it was written from",
  async (name, text) => {
    const before = atsCheckResume({ text });
    const after = await checkOfWritten(text);

    // What the material has is asked of the material: a writer that lost the address must not be excused by that.
    const hasMaterial =
      ["email", "phone", "dates"].every((id) => rankIn(before, id) === RANK.pass) &&
      rankIn(before, "length") > RANK.fail;
    expect(after.score).toBeGreaterThanOrEqual(hasMaterial ? Math.max(READY, before.score) : before.score);
    // A PDF earns points for its layout that a text cannot, so no single check may be worse either.
    const worse = before.checks.filter(
      ({ id }) => !MISCOUNTED[name]?.includes(id) && rankIn(after, id) < rankIn(before, id),
    );
    expect(worse).toEqual([]);
  },
);

test("hiring software finds the bullets of a role, also under an employer whose name reads like a heading", async () => {
  const after = await checkOfWritten(
    "Ada Example\nExperience\nBuyer | Nimbus Cloud Technologies | 2019 – 2023\n• Cut cost by 12%\n• Led 14 tenders",
  );
  expect(after.stats.quantified).toBe(2);
  expect(after.checks.find(({ id }) => id === "actions")?.detail).toContain("2 are bullets");
});
