/*
 * Follows ceDownloadPdf down each of its ways: the PDF made by the backend, the one written in the
 * browser, the print dialog, and the failure. The browser's generator is out of reach unless a
 * test provides it, so a result that does not need it shows that it came another way.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { backendDouble } from "../access/testing/backend-double";
import { saveFile } from "../common/files";
import { zmLib } from "../common/libraries";
import { ceDownloadPdf } from "./download-pdf";
import { documentOf, resumeContent } from "./testing/documents";

// Replaces the saving of files with mocks, which also lets the last test check that nothing was
// saved.
vi.mock("../common/files");

const coverLetter = { text: "Dear team,\n\nHello." };
let backend: ReturnType<typeof backendDouble>;

beforeEach(() => {
  backend = backendDouble({ ce_resume_pdf: { pdf: btoa("%PDF"), pages: 2, filename: "Mara.pdf" } });
  vi.spyOn(zmLib, "pdfWriter").mockRejectedValue(new Error("The PDF generator did not start."));
});
afterEach(() => {
  vi.resetAllMocks();
  vi.unstubAllGlobals();
});

test("a designed résumé is printed from what is stored; with its letter the joined document is sent", async () => {
  const del = documentOf("tailored_resume", resumeContent(), { coverLetter });
  expect(await ceDownloadPdf(del)).toMatchObject({ downloaded: true, pages: 2 });
  // Without a letter the id is enough, as the backend has the document.
  expect(backend.last("ce_resume_pdf")?.body).not.toHaveProperty("doc");

  await ceDownloadPdf(del, { withLetter: true });
  // The letter exists joined to the resume just for this file, so the document has to be sent
  // along. Its text is split at the blank line into two items, and breakAfter puts the resume on a
  // new page.
  expect(backend.last("ce_resume_pdf")?.body).toMatchObject({
    doc: { sections: [{ items: ["Dear team,", "Hello."], breakAfter: true }, { id: "work" }] },
    template: {},
  });
});

test("a plain résumé is written with the id by which the check knows it again", async () => {
  // An empty file is enough, since the test looks at what the generator was given.
  const createPdf = vi.fn(() => ({ getBuffer: async () => new Uint8Array() }));
  vi.spyOn(zmLib, "pdfWriter").mockResolvedValue(Object.assign({}, { createPdf }) as never);
  const resumeUid = "0b0f6f0e-1111-4222-8333-444455556666";
  await ceDownloadPdf(documentOf("ats_resume", { ...resumeContent(), resumeUid }));
  expect(createPdf).toHaveBeenCalledWith(
    expect.objectContaining({ info: expect.objectContaining({ ZelmoraResumeId: resumeUid }) }),
  );
});

test("without the generator a plain résumé goes to the print dialog, where no script of it runs, and a report fails", async () => {
  expect(await ceDownloadPdf(documentOf("ats_resume", resumeContent()))).toEqual({ printed: true });
  const frame = document.querySelector("iframe");
  expect(frame?.srcdoc).toContain("Mara Ellison");
  // There is no allow-scripts, so scripts in the printed page do not run. Without allow-modals the
  // browser would block the print dialog.
  expect(frame?.getAttribute("sandbox")).toBe("allow-same-origin allow-modals");

  // A document that is not a resume has no way round the generator, so the error reaches the
  // caller.
  await expect(ceDownloadPdf(documentOf("work_model", { text: "Leeds", omitted: [] }))).rejects.toThrow(
    "did not start",
  );
  expect(saveFile).not.toHaveBeenCalled();
});
