/*
 * Follows a reading through the backend: from an uploaded print to the profile and the written
 * résumé, through the daily tidying and a reset, and back from a stored file when no reading was
 * kept. The tests share one backend, but each uses owner keys of its own, so their readings do not
 * mix.
 */
import { readFileSync } from "node:fs";
import { afterAll, beforeAll, expect, test } from "vitest";
import { atsScreen } from "../../core/ats/screen";
import type { AtsProfile } from "../../core/contract/ats";
import type { Print } from "../../core/contract/print";
import type { EntryItem, ResumeSection } from "../../core/contract/resume";
import { addPart, beginFile, deleteFile, finishFile } from "../store/files";
import { tidyUp } from "../store/housekeeping";
import { askingAs, type TestBackend, testBackend } from "../testing/backend";

const DAY_MS = 86_400_000;

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

/** Lines whose runs take turns in two fonts, as where employers and the ends of dates are set in bold. */
const PAGE = [
  ["Ann Cook"],
  ["ann@example.org"],
  ["EXPERIENCE"],
  ["Certified Accountant,", "Gilmore Financial,", "Oct. 2021 –", "Current"],
  ["• Meets with clients to discuss their accounting needs"],
  ["Junior Accountant,", "Harrison Money Management,", "May 2019 –", "Oct. 2021"],
  ["• Prepared the monthly statements of forty clients"],
];
/**
 * Goes by line: the name is set in 22, the address in 9 and the heading in 12. Every later line
 * falls back to 9.
 */
const SIZES = [22, 9, 12];

/**
 * Lays the page out as runs with positions. Each line stands 14 below the one before, and fonts 0
 * and 1 alternate within it. "Certified Accountant," has 21 characters, so it is 84 wide, and the
 * next run starts at 40 + 84 + 3 = 127.
 */
const print: Print = PAGE.flatMap((texts, line) => {
  let x = 40;
  return texts.map((text, font) => {
    const run = {
      text,
      page: 0,
      x,
      y: 780 - line * 14,
      width: text.length * 4,
      size: SIZES[line] ?? 9,
      font: font % 2,
    };
    x += run.width + 3;
    return run;
  });
});
/**
 * Upload and later requests have to send exactly this string, because a reading is looked up by
 * the digest of its text.
 */
const rawText = PAGE.map((texts) => texts.join(" ")).join("\n");

const HEADS = [
  "Certified Accountant | Gilmore Financial | 10/2021 – Present",
  "Junior Accountant | Harrison Money Management | 05/2019 – 10/2021",
];

async function uploaded(ownerKey: string): Promise<AtsProfile> {
  const body = JSON.stringify({ mode: "parse_text", ownerKey, rawText, print, fileName: "ann.pdf" });
  const headers = { "content-type": "application/json" };
  const reply = await backend.app.request("/functions/v1/merkavo-ats", { method: "POST", headers, body });
  return (await reply.json()).profile;
}

/**
 * Selects a constant for each row, so the tests can only tell how many readings an owner has.
 */
const readingsOf = (ownerKey: string) =>
  backend.services.database.query("select 1 from readings where owner_key = $1", [ownerKey]);

test("the jobs in a written résumé are those that the profile showed", async () => {
  const ownerKey = "u_readings1";
  const ask = askingAs(backend, ownerKey);
  const profile = await uploaded(ownerKey);
  expect(profile.workHistory.map((job) => `${job.title} | ${job.company} | ${job.startDate} – ${job.endDate}`)).toEqual(
    HEADS,
  );

  await ask("ce_ats_save", { check: atsScreen({ text: rawText }), profile, rawText, source: "upload" });
  await ask("ce_diagnose", { cvText: rawText });
  for (const { id } of (await ask("ce_get_workspace")).cards)
    await ask("ce_save_card", { card: { id, confidence: "confirmed" } });
  const { deliverable } = await ask("ce_generate", { kind: "ats_resume", language: "en" });
  const jobs: EntryItem[] = deliverable.content.doc.sections.find(
    ({ role }: ResumeSection) => role === "experience",
  ).items;
  // The same two jobs as in the profile, but with the dates as they were printed: "Oct. 2021 –
  // Current" here, where the profile has "10/2021 – Present".
  expect(jobs.map(({ title, org, dates }) => `${title} | ${org} | ${dates}`)).toEqual([
    "Certified Accountant | Gilmore Financial | Oct. 2021 – Current",
    "Junior Accountant | Harrison Money Management | May 2019 – Oct. 2021",
  ]);
  // One bullet stands under each job on the page, so a bullet that was lost or put under the wrong
  // job shows here.
  expect(jobs.map(({ lines }) => lines.length)).toEqual([1, 1]);
});

test("a reading stays as long as a résumé with its text, and goes with it", async () => {
  const [ownerKey, passing] = ["u_readings2", "u_readings3"];
  const ask = askingAs(backend, ownerKey);
  await uploaded(passing);
  await uploaded(ownerKey);
  const check = atsScreen({ text: rawText });
  await ask("ce_ats_save", { check, profile: null, rawText, source: "upload" });
  // Both owners uploaded the same text, but only one saved a résumé with it. Tidying as if two
  // days had passed removes the reading of the other.
  await tidyUp(backend.services.database, new Date(backend.clock.now.getTime() + 2 * DAY_MS));
  expect([await readingsOf(ownerKey), await readingsOf(passing)]).toMatchObject([{ length: 1 }, { length: 0 }]);

  await ask("ce_evidence_reset", { confirm: "RESET" });
  expect(await readingsOf(ownerKey)).toEqual([]);
});

test("work from before readings were kept is read once more, from its file while that is there", async () => {
  const { database, now } = backend.services;
  const [ownerKey, sha256] = ["u_readings4", "f".repeat(64)];
  const ask = askingAs(backend, ownerKey);
  // The text of its columns side by side, as a simple extractor gives it.
  const mixed =
    "Lena Hartmann lena@example.org\nSkills Experience\nSAP Buyer 2019 – 2021 Okapi GmbH\nExcel Bought shoes";
  // Nothing was uploaded for parsing under this key, so no reading comes from there. The digest
  // given here is the one that the file below is finished with.
  await ask("ce_ats_save", { check: atsScreen({ text: mixed }), rawText: mixed, source: "upload", fileSha256: sha256 });
  const file = { ownerKey, filename: "cv.pdf", mime: "application/pdf", kind: "resume", bytes: 1 } as const;
  const id = await beginFile(database, file, now());
  await addPart(database, id, 0, readFileSync(new URL("../../e2e/resumes/two-column.pdf", import.meta.url)));
  await finishFile(database, id, { ...file, sha256 }, now());

  const { career } = await ask("ce_career");
  // More than one role has to be found, which shows that the two columns were told apart.
  expect(career.roles.length).toBeGreaterThan(1);
  await deleteFile(database, ownerKey, id);
  // With the file gone, the same career can only come from the reading that the first request
  // kept. Reading the mixed text again would be a different source.
  expect((await ask("ce_career")).career).toEqual(career);
});
