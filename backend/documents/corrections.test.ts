/*
 * Follows corrections made by hand in a tailored copy through the whole backend. One general
 * résumé is made before the copy is edited and one after it. The later one must have the
 * corrections from the start; the earlier one must get them only once they are taken.
 */
import { afterAll, expect, test } from "vitest";
import { atsScreen } from "../../core/ats/screen";
import type { ResumeDeliverable } from "../../core/contract/deliverable";
import { PASTED } from "../../core/tailoring/testing/postings";
import { textsOfDoc } from "../../core/writing/resume/texts";
import { testBackend } from "../testing/backend";
import { signedUp } from "../testing/browser";

const backend = await testBackend();
afterAll(() => backend.services.database.close());

const RESUME = `Kim Roe\nkim@example.com\nExperience\nShift Leader, Nordwind Bakeries   03/2021 – Present
• In charge of the night shift\n• Making sure orders go out on time\nPacker, Feldtakt Snacks   02/2016 – 02/2021\n• Packing nuts
Education\nManton Vale Comprehensive   1996 – 2001\n• GCSEs: Maths D, English C\nCertifications\n• Level 2 Food Safety\n• First Aid at Work`;

test("what was set right by hand in a tailored copy is in all that is written later, and offered to what was there", async () => {
  const browser = await signedUp(backend, "kim@example.com", "a long passphrase 12");
  const { accessToken } = await browser.get("/auth/session");
  const ask = (action: string, fields: object = {}) => browser.ask(action, fields, accessToken);
  await ask("ce_ats_save", { check: atsScreen({ text: RESUME }), rawText: RESUME, source: "upload" });
  await ask("ce_diagnose", { cvText: RESUME });
  const { cards } = await ask("ce_get_workspace");
  for (const { id } of cards) await ask("ce_save_card", { card: { id, confidence: "confirmed" } });
  const make = async (kind: string): Promise<ResumeDeliverable> =>
    (await ask("ce_generate", { kind, language: "en" })).deliverable;
  // Made before the edits, so it holds the old wording that the corrections are later offered for.
  const earlier = await make("ats_resume");

  const { job } = await browser.post("/account/own-jds", { title: PASTED.title, description: PASTED.desc });
  const run = await ask("improve", { jobId: job.id });
  // Four kinds of edit: a line made longer, a certificate changed, a company renamed, and a new
  // item put behind an existing one, which $1 keeps.
  const html = run.html
    .replace("In charge of the night shift", "In charge of the night shift, 26 people")
    .replace("Level 2 Food Safety", "Level 3 Food Safety")
    .replace("Feldtakt Snacks", "Feldtakt Nuts")
    .replace(/(<li>Packing nuts.*?<\/li>)/, "$1<li>Drove the fork lift</li>");
  const { corrected } = await ask("save_generated_html", { generatedCvId: run.generatedCvId, html, baseRevision: 1 });
  expect(corrected.profile.workHistory).toMatchObject([{}, { company: "Feldtakt Nuts" }]);

  // The new company name is left out of this list because it is not among the corrections offered
  // below; the later résumé is checked for it separately.
  const own = ["In charge of the night shift, 26 people", "Drove the fork lift", "Level 3 Food Safety"];
  // The $ matters: "night shift" counts as old only at the end of a line, so "In charge of the
  // night shift, 26 people" passes.
  const isOld = (text: string) => /Level 2|night shift$|Snacks/.test(text);
  const later = textsOfDoc((await make("recruiter_resume")).content.doc);
  expect(later).toEqual(expect.arrayContaining([...own, "Feldtakt Nuts"]));
  expect(later.filter(isOld)).toEqual([]);

  const { corrections } = await ask("ce_corrections");
  // Compared in order, and a correction without a to drops out of the comparison.
  expect(corrections.flatMap(({ to }: { to?: string }) => to ?? [])).toEqual(own);
  expect(await ask("ce_corrections", { take: true })).toMatchObject({ corrections: [] });
  // The same id is opened again, as taking corrections changes the existing document and makes no
  // new one.
  const taken = textsOfDoc((await ask("ce_get_deliverable", { id: earlier.id })).deliverable.content.doc);
  expect(taken).toEqual(expect.arrayContaining(own));
  expect(taken.filter(isOld)).toEqual([]);
  // What is offered is worked out from the documents as they now stand, so nothing is left to
  // offer.
  expect((await ask("ce_corrections")).corrections).toEqual([]);
});
