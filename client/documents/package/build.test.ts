/*
 * Runs buildPackage with the digest, the device's kept file and the PDF writers replaced, and
 * checks which files come out and what the contents list or name as missing. The tests go through
 * built, which lays their parts over an empty package. Unless a test says otherwise, the backend
 * refuses both printing calls and the device holds no file. Printed PDFs are empty, so names tell
 * what was made, while the Markdown texts are the real ones and are read back.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { ApplicationPackage } from "../../../core/contract/package";
import { ZMAuth } from "../../access/auth";
import { backendDouble } from "../../access/testing/backend-double";
import { ceKeptFile } from "../../intake/kept-file";
import { completePackage } from "../complete";
import { documentOf, EMPTY_PACKAGE, PACK, resumeContent, tailoredCopy } from "../testing/documents";
import { buildPackage } from "./build";

vi.mock("../../intake/kept-file");
// Whatever the device holds gets this one digest, so an original matches the kept file only when
// its sha256 is the same string.
vi.mock("../../intake/digest", () => ({ digestIfPossible: async () => "on the device" }));
vi.mock("../pdf/write", () => ({ pdfBytes: async () => new Uint8Array() }));
vi.mock("../../templates/pdf/doc-bytes", () => ({ docPdfBytes: async () => new Uint8Array() }));

beforeEach(() => {
  // The error text comes back in the skipped lines, where the test of failed printing looks for
  // it.
  const refusal = { status: 503, error: "No printer" };
  backendDouble({ ce_resume_pdf: refusal, ce_tailored_pdf: refusal });
  vi.mocked(ceKeptFile).mockResolvedValue(null);
});
// This takes back what was set with vi.stubGlobal; spies and module mocks are not touched by it.
afterEach(() => {
  vi.unstubAllGlobals();
});

/**
 * The null stands for no checked résumé. The parts given replace whole fields of the empty
 * package, they are not merged into them.
 */
async function built(described: Partial<ApplicationPackage>) {
  const { entries, inside, skipped } = await buildPackage({ ...EMPTY_PACKAGE, ...described }, null);
  // A name that is not in the archive reads as "", just like an empty file, so an empty result
  // alone does not prove that the file is there.
  const read = (name: string) => new TextDecoder().decode(entries.find((entry) => entry.name === name)?.bytes);
  // The manifest and the contents are written for every package, so names leaves them out and
  // shows only what the described parts led to.
  return {
    names: entries.map(({ name }) => name).filter((name) => !/^(manifest|contents)\./.test(name)),
    inside,
    skipped,
    read,
  };
}

test("a package with nothing in it says so", async () => {
  const { names, read } = await built({});
  expect(names).toEqual([]);
  // The section for what is missing has no items and falls out whole, so the closing sentence
  // follows the list directly.
  expect(read("contents.md")).toContain("## Inside\n- Nothing yet.\n\nEverything is kept");
});

test("what a service leaves out is named as unknown or not at all", async () => {
  // The trip through JSON gives an untyped record, as an answer over the network would be;
  // completePackage has to fill in the rest before anything is built.
  const described = { tailored: [{ id: "copy", cv: { name: "Mara" }, changes: { skillsAfter: 3 } }], matchRounds: [] };
  const { names, read } = await built(completePackage(JSON.parse(JSON.stringify(described))));
  expect(names.slice(0, 2)).toEqual(["tailored/company_role/resume.pdf", "tailored/company_role/what-changed.md"]);
  // Of the numbers only skillsAfter is known, so dashes stand around the 3. The match has no value
  // after tailoring, which leaves its text empty and its cell a single dash.
  expect(read("tailored/overview.md")).toContain("| — | — | — | — → 3 of — | — |");
  expect(names.map(read).join()).not.toMatch(/undefined|null|Estimated match with/);
});

test("no two files share a name, and a Thai résumé is a PDF as well", async () => {
  const ats = documentOf("ats_resume", resumeContent());
  const thai = documentOf("ats_resume", resumeContent("สมชาย"), { language: "th" });
  // The same résumé twice needs a number on the second name, while the Thai one is set apart by
  // its language. The companies differ only in upper and lower case, which must count as the same
  // folder name.
  const { names, inside } = await built({
    documents: [ats, ats, thai],
    tailored: [tailoredCopy(), tailoredCopy({ company: "NORDLICHT", coverLetter: "Hello" })],
  });
  expect(names).toEqual([
    "resume/ats-resume.pdf",
    "text/ats-resume.md",
    "resume/ats-resume-2.pdf",
    "text/ats-resume-2.md",
    "resume/ats-resume-th.pdf",
    "text/ats-resume-th.md",
    "tailored/Nordlicht_Planner/resume.pdf",
    "tailored/Nordlicht_Planner/what-changed.md",
    "tailored/NORDLICHT_Planner-2/resume.pdf",
    "tailored/NORDLICHT_Planner-2/what-changed.md",
    "tailored/NORDLICHT_Planner-2/cover-letter.pdf",
    "tailored/overview.md",
  ]);
  expect(inside).toContain("ATS resume (TH)");
});

/**
 * What is expected when the file itself is not found: one picture for each page, named after the
 * original, and the text.
 */
const AS_PICTURES = ["mine_pdf-page-1.jpg", "original-resume.txt"];

// Each row gives the name of the file on the device, the digest of the original and the files
// expected. A path ending in ".." leaves no name, so the original's own "mine.pdf" steps in.
// "elsewhere" fits neither the device nor the account, and without a digest nothing is looked up.
test.each([
  ["a name that leads out of the folder", "../../start.bat", "on the device", ["start.bat"]],
  ["a name that is none", "C:\\cv\\..", "on the device", ["mine.pdf"]],
  ["an upload of the account", "kept.pdf", "on the account", ["uploaded.pdf"]],
  ["another file than those kept", "kept.pdf", "elsewhere", AS_PICTURES],
  ["a pasted text", "kept.pdf", undefined, AS_PICTURES],
])("the original is the very file, in its folder: %s", async (_what, name, sha256, expected) => {
  const bytes = { arrayBuffer: async () => new ArrayBuffer(4) };
  const upload = {
    id: "1",
    kind: "resume",
    bytes: 4,
    filename: "newer.pdf",
    sha256: "newer",
    keptSince: null,
  } as const;
  // The file that does not match comes first, so taking simply the first or newest one would fail
  // the row about the account.
  const files = [upload, { ...upload, filename: "uploaded.pdf", sha256: "on the account" }];
  vi.spyOn(ZMAuth, "signedIn").mockReturnValue(true);
  vi.spyOn(ZMAuth, "listFiles").mockResolvedValue({ files });
  vi.spyOn(ZMAuth, "fileBlob").mockResolvedValue(Object.assign(new Blob(), bytes));
  vi.mocked(ceKeptFile).mockResolvedValue(Object.assign(new File([], name), bytes));

  const original = { sha256, filename: "mine.pdf", pages: ["data:image/jpeg;base64,AAAA"], text: "Mara" };
  const { names, inside } = await built({ original });
  expect(names).toEqual(expected.map((file) => `resume/original/${file}`));
  // Either way the contents list the original once: where there are pictures, the text beside them
  // is added without a label.
  expect(inside).toHaveLength(1);
});

test("with a letter lies the résumé that goes out with it", async () => {
  const own = { arrayBuffer: async () => new TextEncoder().encode("as I made it").buffer };
  vi.mocked(ceKeptFile).mockResolvedValue(Object.assign(new File([], "mine.pdf"), own));
  // The first copy was not edited, so the person's own PDF takes the name resume.pdf and the
  // tailored one moves to new-resume.pdf. The edited copy for Okapi goes out itself and keeps the
  // plain name.
  const { names, read } = await built({
    original: { sha256: "on the device", filename: "mine.pdf", pages: [] },
    tailored: [tailoredCopy({ coverLetter: "Hello" }), tailoredCopy({ company: "Okapi", isEdited: true })],
  });
  expect(names).toEqual(
    expect.arrayContaining(["tailored/Nordlicht_Planner/new-resume.pdf", "tailored/Okapi_Planner/resume.pdf"]),
  );
  expect(read("tailored/Nordlicht_Planner/resume.pdf")).toBe("as I made it");
  expect(read("tailored/Okapi_Planner/resume.pdf")).toBe("");
});

test("a résumé that cannot be printed is named as missing, and its texts are still there", async () => {
  // Both résumés here are of the sort that the backend prints, a recruiter résumé and a designed
  // copy, so both run into the refusal.
  const { names, skipped, read } = await built({
    documents: [documentOf("recruiter_resume", resumeContent())],
    tailored: [tailoredCopy({ designed: true, company: "", jobTitle: "" })],
  });
  expect(names).toEqual(["text/recruiter-resume.md", "tailored/company_role/what-changed.md", "tailored/overview.md"]);
  expect(skipped).toEqual([
    "Recruiter resume: the PDF could not be made (No printer). Download it from the app.",
    "Tailored resume: role: could not be written out (No printer).",
  ]);
  expect(read("contents.md")).toContain(`## Could not be added this time\n- ${skipped[0]}`);
});

test("a bar in a title shifts no cell, a zero is printed, and a structured letter stands in the note", async () => {
  const coverLetter = { greeting: "Dear team,", paragraphs: ["One.", "", "Two."], closing: "Mara" };
  const { read } = await built({ tailored: [tailoredCopy({ jobTitle: "Planner | Remote", coverLetter })] });
  // The bar in the title is escaped, and a 0 before tailoring is printed as a number instead of a
  // dash.
  expect(read("tailored/overview.md")).toMatch(
    /^\| Planner \\\| Remote \| Nordlicht \| [^|]+ \| 0 → 3 of 5 \| 0 → 20 of 100 \|$/m,
  );
  expect(read("tailored/Nordlicht_Planner_Remote/what-changed.md")).toMatch(
    /## Cover letter\n\nDear team,\n\nOne\.\n\nTwo\.\n\nMara$/,
  );
});

test("the LinkedIn analysis comes only without the pack's own document", async () => {
  const linkedin = { audit: PACK, pack: PACK };
  expect((await built({ linkedin })).names).toEqual(["linkedin-analysis.pdf"]);
  // A document of the kind linkedin_pack takes the place of the analysis, though the same audit
  // and pack are still given.
  const { names } = await built({ linkedin, documents: [documentOf("linkedin_pack", PACK)] });
  expect(names).toEqual(["documents/Mara_Ellison-linkedin_pack.pdf", "text/Mara_Ellison-linkedin_pack.md"]);
});

test("what a language model worded is listed with the person's own words", async () => {
  const change = { original: "did hedges", reason: "", source: "Your evidence", approvalRequired: true };
  const worded = { ...change, new: "Trimmed hedges", plain: "did hedges" };
  // This change has no plain text beside the new one, unlike the change before it, and must stay
  // out of the list.
  const own = { ...change, new: "Sowed lawns" };
  const sentence = { text: "I planted 300 roses.", facts: ["300 roses"] };
  const { inside, read } = await built({
    documents: [documentOf("ats_resume", resumeContent(), { change_log: [worded, own] })],
    tailored: [tailoredCopy({ coverLetter: sentence.text, worded: [sentence] })],
  });
  expect(inside).toContain("What a language model worded: read this first");
  const list = read("text/worded-by-a-language-model.md");
  expect(list).toContain("**Trimmed hedges**\n- did hedges");
  expect(list).toContain("**I planted 300 roses.**\n- 300 roses");
  expect(list).not.toContain("Sowed lawns");
});
