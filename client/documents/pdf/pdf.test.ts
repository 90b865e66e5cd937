// @vitest-environment node
import { getDocument } from "pdfjs-dist/legacy/build/pdf.mjs";
import pdfmake from "pdfmake";
import type { TDocumentDefinitions } from "pdfmake/interfaces";
import { beforeAll, expect, test, vi } from "vitest";
import type { PackageAnalysis } from "../../../core/contract/package";
import type { CvRecord } from "../../../core/contract/resume";
import { installPdfFonts } from "../../templates/testing/pdf-fonts";
import { documentOf, PACK, resumeContent, STORY } from "../testing/documents";

// The generator takes a simulated page for a browser, so these tests run without one.
vi.stubGlobal("window", globalThis);
/**
 * Loaded dynamically because static imports are evaluated before the body of the module, and so
 * before the stub above is in place.
 */
const { ceAnalysisPdf } = await import("./analysis");
const { buildCoverPage } = await import("./cover-page");
const { buildCvPdfDoc } = await import("./cv");
const { ceDeliverablePdf } = await import("./deliverable");
const { letterPages } = await import("./letter");
const { ceLinkedinPdf } = await import("./linkedin");
const { ceReportPdf } = await import("./report");

beforeAll(installPdfFonts);

/** The text of each page of the written file, without white space: the reader puts that where it likes. */
async function pagesOf(definition: TDocumentDefinitions): Promise<string[]> {
  // Writes a real file and reads it back, so the tests see what was printed and not merely what
  // the definition asked for.
  const data = new Uint8Array(await pdfmake.createPdf(definition).getBuffer());
  const file = await getDocument({ data, verbosity: 0 }).promise;
  // Pages are read side by side, but Promise.all returns them in page order. The library counts
  // pages from 1, hence the added one.
  const pages = Array.from({ length: file.numPages }, async (_, at) => {
    const { items } = await (await file.getPage(at + 1)).getTextContent();
    // Some items mark structure and carry no text; they count as empty.
    return tight(items.map((item) => ("str" in item ? item.str : "")).join(""));
  });
  return Promise.all(pages);
}

const tight = (text: string) => text.replace(/\s/g, "");
const lines = (count: number) => Array.from({ length: count }, (_, at) => `Line ${at + 1}.`);
/**
 * Location and dates are empty, so the page shows just the title, the company and the bullets.
 */
const role = (bullets: string[]) => ({ title: "Baker", company: "Kornhaus", location: "", dates: "", bullets });

test("a report prints a zero, marks a missing value and leaves out what is empty", async () => {
  const blocks = [
    { p: "" },
    { ul: [] },
    { kv: [] },
    {
      kv: [
        ["Found", 0],
        ["Lost", null],
      ],
    },
    { p: "20 → 35" },
  ] as const;
  // The whole page is compared, which also proves that the three empty blocks print nothing. The
  // zero must survive although it is falsy, null becomes a dash, and the arrow is spelt out. The
  // end is the footer with the page count.
  expect(await pagesOf(ceReportPdf({ title: "Report", blocks }))).toEqual([
    tight("Report Found 0 Lost — 20 -> 35 Report · 1 of 1"),
  ]);
});

test("a letter's page holds its writer and the letter alone, in whatever language it is", async () => {
  const letter = "Sehr geehrte Frau Kolb,\n\nich bewerbe mich.\n\nMit freundlichen Grüßen\nMara Lind";
  const writer = { name: "Mara Lind", contact: "mara@example.org | Lindenweg 4, Grimma" };
  // The contact is split at the bar but not at the comma, so the address stays in one piece. The
  // title goes into the file's properties and must not show on the page.
  expect(await pagesOf(letterPages(letter, "Planerin · Kornhaus", writer))).toEqual([
    tight(`Mara Lind mara@example.org Lindenweg 4, Grimma ${letter}`),
  ]);
});

test("a heading is never the last thing on its page, and a full page is not followed by an empty one", async () => {
  // The counts fill the first page to its foot.
  const report = (count: number) =>
    pagesOf(
      ceReportPdf({ title: "R", blocks: [...lines(count).map((p) => ({ p })), { h: "Heading" }, { p: "Below" }] }),
    );
  // With 28 lines, the heading and the text below it still fit on the first page, and no second
  // page may follow. One more line leaves no room for that text, so the heading has to move along
  // with it.
  expect(await report(28)).toHaveLength(1);
  expect((await report(29))[1]).toMatch(/^HeadingBelow/);
  // The same rule for a résumé: after 38 highlights the heading of the next section must open page
  // two together with the role and its first bullet.
  const cv = buildCvPdfDoc({ highlights: lines(38), experience: [role(lines(4))] });
  expect((await pagesOf(cv))[1]).toMatch(/^EXPERIENCEBakerKornhaus.*Line1/);
});

test("a role and a letter's end that are taller than a page lose no line", async () => {
  // Ninety bullets and two lines for title and company exceed the 32 lines that may be kept
  // together, so the role must be allowed to break.
  const cv: CvRecord = { name: "Mara", experience: [role(lines(90))] };
  expect((await pagesOf(buildCvPdfDoc(cv))).join("")).toContain(tight(lines(90).join("")));
  // The letter has only three lines, so all of it is closing. Its first line has 7499 characters
  // once trimmed, estimated at 108 printed lines, which is why the closing must give up staying on
  // one page.
  const letter = buildCoverPage(`${"Word ".repeat(1500)}\nRegards\nMara`, null, cv, { title: "Baker", company: "" });
  expect((await pagesOf({ content: letter })).join("")).toContain(`Re:Baker${"Word".repeat(1500)}RegardsMara`);
});

test("Thai in an English document reaches the file: names, pairs, letter and footer", async () => {
  const thai = "สมชาย";
  const cv = { ...resumeContent(`Somchai ${thai}`).cv, education: [{ title: thai, org: `Uni ${thai}`, dates: "" }] };
  const plain = buildCvPdfDoc(cv);
  const cover = buildCoverPage(thai, null, cv, { title: thai, company: "" });
  const report = ceDeliverablePdf(documentOf("work_model", { text: `In ${thai}`, omitted: [] }, { title: thai }));
  const times = async (definition: TDocumentDefinitions) => (await pagesOf(definition)).join("").split(thai).length - 1;
  // Three places each: name, degree and school in the résumé; name, subject and letter text on the
  // cover page; title, statement and footer in the report. A lower number means that one of them
  // lost its Thai letters.
  expect([await times(plain), await times({ content: cover }), await times(report)]).toEqual([3, 3, 3]);
});

test("interview cards stand one a page, in the document's language, and end with what is still open", async () => {
  const quality = {
    legal: { status: "pass", note: "Fine." },
    naturalVoice: { status: "warn", note: "Stiff." },
  } as const;
  const blocked = [{ where: "result", text: "40%", reason: "Not confirmed." }];
  // The passed check "legal" must not add its note "Fine.", while the warning and the blocked item
  // must both appear at the end. The blocked item is told by its reason, not by its text "40%".
  const cards = documentOf("interview_stories", { stories: [STORY, STORY] }, { language: "de", quality, blocked });
  const [first, second, ...more] = await pagesOf(ceDeliverablePdf(cards));
  expect(first).toContain(tight("Interviewkarten 2 Fragen"));
  expect(first).toContain(tight("Mögliche Nachfragen Who helped? · What failed?"));
  expect(first).not.toContain("Ergebnis");
  expect(second).toMatch(/^2\.How/);
  expect(second).toContain(tight("Prüfhinweise Stiff. Ausgelassen: Not confirmed. Interviewkarten · 2 von 2"));
  // The notes fit below the second card, so no third page may appear.
  expect(more).toEqual([]);
});

test("a LinkedIn pack has no empty section, and the audit's findings only with the audit", async () => {
  // The same pack is written twice: through the deliverable, where it comes without an audit, and
  // then as an audit alone, where the findings must show up.
  const [alone = ""] = await pagesOf(ceDeliverablePdf(documentOf("linkedin_pack", PACK)));
  expect(alone).toContain(
    tight("Head baker in Leeds Experience updates Head baker at Kornhaus Led five bakers. How to make"),
  );
  expect(alone).not.toMatch(/disagree|Sources/);
  expect((await pagesOf(ceLinkedinPdf({ audit: PACK })))[0]).toContain(
    tight("disagree Dates at Kornhaus 2019 against 2020."),
  );
});

test("the analysis tells each document's checks and changes, and skips a document without either", () => {
  // An empty original stands for a text that is new, so the expected note holds only "Why:" and no
  // "Was:".
  const changes = [{ original: "", new: "Led five bakers", reason: "From an answer", source: "" }];
  const checks: PackageAnalysis["checks"] = [
    { title: "Empty", quality: {}, changes: [] },
    { title: "Resume", quality: { naturalVoice: { status: "warn", note: "Stiff." } }, changes },
  ];
  // Compares the blocks without writing a file. The document titled "Empty" must leave no heading,
  // and without a diagnosis or a brief nothing comes before the checks.
  expect(ceAnalysisPdf({ checks }).blocks).toEqual([
    { h: "Checks: Resume" },
    { kv: [["Natural voice", "Check — Stiff."]] },
    { h2: "What changed and why" },
    { p: "Led five bakers" },
    { note: "Why: From an answer" },
  ]);
});

test("a document that lacks most of what it should hold is written all the same", async () => {
  // The round trip through JSON imitates a record that was saved and loaded, and its untyped
  // result lets incomplete contents through the type check.
  const sent = (record: object) => JSON.parse(JSON.stringify(record));
  const job = { title: "Baker", url: "www.kornhaus.example" };
  const rounds = [
    {
      round: 3,
      picks: [
        { job, match: {} },
        { job, match: { score: 0 } },
      ],
    },
  ];
  // Job matches stand last on purpose: the expectations below pick them with at(-1).
  const contents = { linkedin_pack: {}, interview_stories: { stories: [{}] }, case_study: {}, job_matches: { rounds } };
  const written = await Promise.all(
    Object.entries(contents).map(([kind, content]) =>
      pagesOf(ceDeliverablePdf(sent({ kind, title: "Mine", language: "en", content }))),
    ),
  );
  // Missing values must not reach the page as words. A match without a score reads "Not scored"
  // while a score of 0 is printed, and an address without a scheme is left out.
  expect(written.join()).not.toMatch(/undefined|null|NaN/);
  expect(written.at(-1)?.join("")).toMatch(/Round03-Jobsearch.*Notscored.*0%/);
  expect(written.at(-1)?.join("")).not.toContain("www.");
});
