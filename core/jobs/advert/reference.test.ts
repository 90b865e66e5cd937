/*
 * Runs referenceIn over English, German and Thai adverts, expecting the employer's number, or ""
 * where the only number is the board's own or none is given.
 */
import { expect, test } from "vitest";
import { referenceIn } from "./reference";

// Order matters in "quoting FPA-MON-26.\nJob ID 48213": the number to quote is tried before
// labelled ones. "20418" is dropped for being digits only beside a part of the page's own, while
// "WZB-26-07" has letters and stays.
test.each([
  ["Send your CV to jobs@alder.example, quoting ref. PO/SM/26-41.", "PO/SM/26-41"],
  ["Bewerbung unter Angabe der Kennziffer 2027-03", "2027-03"],
  ["Email your resume, quoting FPA-MON-26.\nJob ID 48213 | Apply now", "FPA-MON-26"],
  ["Survey Technologist\nCompetition #: 2026-311", "2026-311"],
  ["JOB POSTING #2027-04 (internal / external)", "2027-04"],
  ["Leeds | Full-time | Req. 26-0418\nApply quoting the requisition number.", "26-0418"],
  ["Leeds | Full-time | TL-0418\nApply quoting the number above.", "TL-0418"],
  ["Museumspädagogin\nChiffre 2027-118", "2027-118"],
  ["ประกาศรับสมัครงานเลขที่ 12/2570", "12/2570"],
  ["Job ID 20418 | Posted 6 days ago | Report job", ""],
  ["Inserat drucken\nInserat-Nr. 4471-B", ""],
  ["Online seit 18.12.2026 | Referenznummer: WZB-26-07 | Stelle merken", "WZB-26-07"],
  ["Contact us for references 24-hour help", ""],
])("the number by which an employer knows the post: %s", (advert, reference) => {
  // The whole string must match, so a sentence's full stop taken along with the number fails.
  expect(referenceIn(advert)).toBe(reference);
});
