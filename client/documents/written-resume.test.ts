// @vitest-environment node
import * as pdfjs from "pdfjs-dist/legacy/build/pdf.mjs";
import pdfmake from "pdfmake";
import { beforeAll, expect, test, vi } from "vitest";
import { twoPages } from "../../core/ats/ats.bench";
import { atsCheckResume } from "../../core/ats/check";
import { atsReadPdf } from "../../core/ats/pdf-text";
import { confirmedFacts } from "../../core/evidence/testing/facts";
import { writeResume } from "../../core/writing/resume/resume";
import { PEOPLE, TODAY } from "../../core/writing/testing/people";
import { installPdfFonts } from "../templates/testing/pdf-fonts";

// The generator takes a simulated page for a browser, so this test runs without one.
vi.stubGlobal("window", globalThis);
const { buildDocPdf } = await import("../templates/built-in-pdf");

beforeAll(installPdfFonts);

const READY = 85;
/** In an untidy text these count what is none: "Seit 03/2021" as a result, the signature as skills. */
const MISCOUNTING = ["results", "skills"];
const RANK = { fail: 0, warn: 1, pass: 2 };

test.each([...PEOPLE, ["two pages", twoPages().text]])(
  "%s: the PDF of the ATS résumé scores no lower than what it was written from",
  async (_, text) => {
    const facts = confirmedFacts(text);
    const { doc } = writeResume(facts, { kind: "ats_resume", language: facts.language, today: TODAY }).content;
    const pdf = await atsReadPdf(new Uint8Array(await pdfmake.createPdf(buildDocPdf(doc)).getBuffer()), pdfjs);
    const before = atsCheckResume({ text });
    const after = atsCheckResume(pdf);
    const rank = (id: string) => RANK[after.checks.find((check) => check.id === id)?.status ?? "fail"];

    const hasMaterial = ["email", "phone", "dates"].every((id) => rank(id) === RANK.pass) && rank("length") > RANK.fail;
    expect(after.score).toBeGreaterThanOrEqual(hasMaterial ? Math.max(READY, before.score) : before.score);
    // A PDF earns points for its layout that a text cannot, so no single check may be worse either.
    expect(before.checks.filter(({ id, status }) => !MISCOUNTING.includes(id) && rank(id) < RANK[status])).toEqual([]);
  },
);
