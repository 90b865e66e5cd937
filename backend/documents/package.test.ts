import { expect, onTestFinished, test } from "vitest";
import { testResume } from "../../core/evidence/testing/facts";
import type { Written } from "../../core/writing/written";
import { addDocument } from "../store/documents";
import { testBackend } from "../testing/backend";
import { browserOf } from "../testing/browser";

const statement = (text: string): Written => ({
  kind: "work_model",
  title: text,
  language: "en",
  content: { text, omitted: [] },
  quality: {},
  evidence_ids: [],
  blocked: [],
  change_log: [],
});

/**
 * The page's bytes are just the file name, so the expected data URL can be built from the name
 * alone.
 */
const upload = (filename: string, digit: string) => ({
  fileSha256: digit.repeat(64),
  filename,
  transcript: "",
  pages: [{ jpegBase64: btoa(filename), width: 1, height: 1 }],
  colorGrid: Array(16).fill(Array(12).fill("#ffffff").join(" ")),
});

test("a package holds the current documents and the original of the evidence in work, and nothing of another", async () => {
  const backend = await testBackend();
  const { database, now } = backend.services;
  onTestFinished(() => database.close());
  const ownerKey = "u_somebodyspackage";
  const ask = (action: string, fields = {}) => browserOf(backend).ask(action, { ownerKey, ...fields });
  const keep = (text: string, resumeId: string) =>
    addDocument(database, ownerKey, statement(text), { resumeId }, now());
  expect(await ask("ce_package")).toMatchObject({ status: 404 });

  // This document belongs to the first résumé. The second diagnosis then puts another résumé in
  // work, and the document must drop out.
  const other = await ask("ce_diagnose", { cvText: testResume("shop-uk"), fileName: "shop.pdf" });
  await keep("Of another evidence", other.activeResumeId);
  const { activeResumeId } = await ask("ce_diagnose", { cvText: testResume("software-us"), fileName: "new.pdf" });
  await ask("ce_source_pages", upload("new.pdf", "a"));
  // A second later, so that the wrong file is also the newer one.
  backend.clock.now = new Date(now().getTime() + 1_000);
  await ask("ce_source_pages", upload("never-read.pdf", "b"));
  // Both have the same kind and language, so the second supersedes the first. It still counts as
  // revision 1.
  await keep("Superseded", activeResumeId);
  await keep("Current", activeResumeId);

  const described = await ask("ce_package");
  expect(described).toMatchObject({
    evidenceId: activeResumeId,
    original: { sha256: "a".repeat(64), pages: [`data:image/jpeg;base64,${btoa("new.pdf")}`] },
    documents: [{ title: "Current" }],
    manifest: { documents: [{ title: "Current", revision: 1 }] },
  });
  expect(described.analysis.diagnosis.diagnosis.strongestAssets).not.toEqual([]);
});
