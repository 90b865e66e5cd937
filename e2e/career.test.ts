/*
 * Corrects a misread résumé and follows the corrections into the job scores, the written documents
 * and a second upload of the same file. The PDF is printed from HTML by the browser and uploaded
 * from memory, while the results are read mostly from the page's own state. The order carries the
 * proof: the first upload has to show the mistake, the confirmation replaces it, and the state is
 * cleared before the second upload.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { openStep, press, shown } from "./testing/all-tools";
import { faultsIn } from "./testing/audit";
import { openBrowser, PHONE } from "./testing/browser";

const { visit } = openBrowser();

/** A ward and its town look like a job and its employer; a promotion is told in one line of the work. No town. */
const RESUME = `<h1>Dana Whitlock</h1><p>dana.whitlock@example.org · +44 20 7946 0011</p>
<h2>Profile</h2><p>Eleven years on surgical wards, with a calm hand in busy nights and a liking for clear records.</p>
<h2>Experience</h2>
<h3>Northgate, Harrow<br>March 2016 – Present</h3><ul>
<li>Leads a team of nine nurses on a surgical ward of 28 beds</li>
<li>Cut medication errors by 30% with a second check at handover</li>
<li>Staff nurse until 2019: cared for eight patients a shift</li>
<li>Kept the wound records of 40 patients a week</li></ul>
<h3>Care Assistant, Elm House<br>May 2013 – February 2016</h3><ul>
<li>Washed, fed and accompanied twelve residents a day</li></ul>
<h2>Education</h2><h3>Diploma in Nursing, Leeds College<br>2013</h3>
<h2>Skills</h2><p>Wound care, infusion pumps, medication, patient records, training</p>`;

/**
 * Prints in a tab of its own, so the page under test is not disturbed, and returns the bytes for
 * the upload.
 */
async function printed(page: Page, html: string): Promise<Buffer> {
  const sheet = await page.context().newPage();
  await sheet.setContent(html);
  const pdf = await sheet.pdf({ format: "A4" });
  await sheet.close();
  return pdf;
}

/**
 * The expression is a string because it runs in the page, where ZM_ATS exists. It fails without a
 * loaded state, so call it only after a résumé was read. A job comes out as "Ward Sister,
 * Northgate Hospital".
 */
const headsIn = (page: Page) =>
  page.evaluate<string[]>("ZM_ATS.loadState().profile.workHistory.map(({ title, company }) => title + ', ' + company)");

test("an employer, a promotion and a town are set right on a phone, and everything follows", async () => {
  const page = await visit("/zelmora/", { viewport: PHONE, reducedMotion: "reduce" });
  page.on("dialog", (question) => question.accept());
  const file = { name: "dana.pdf", mimeType: "application/pdf", buffer: await printed(page, RESUME) };
  const scoredJobs = () => page.evaluate("ZM_ATS.loadState()?.jobsSnapshot.map(({ title }) => title).join()");
  // A matching error counts as an end too. True therefore means that the matching is over, not
  // that it found jobs.
  const isScored = () =>
    page.evaluate("Boolean(ZM_ATS.loadState()?.jobsSnapshot.length || ZM_ATS.loadState()?.matchError)");
  const check = async () => {
    await page.getByLabel("Resume file", { exact: true }).setInputFiles(file);
    await page.locator(".jl-board").waitFor();
    // The board alone does not tell that the matching is over, so the state is asked until it
    // does.
    await expect.poll(isScored).toBeTruthy();
  };
  await check();
  expect(await headsIn(page)).toEqual(["Northgate, Harrow", "Care Assistant, Elm House"]);
  // Without this the later wait for "Nurse" would prove nothing, as the word could have been there
  // from the start.
  expect(await scoredJobs()).not.toContain("Nurse");
  await page.evaluate("ceApi('ce_diagnose', ZM_ATS.flowCheck())");
  await page.evaluate(() => window.ZMAppNavigate?.("career"));
  await press(page, "All tools");
  await openStep(page, "Evidence vault");

  // After the split two sets of fields have the same labels: 0 is the first part, 1 the second.
  const field = (label: string, at = 0) => page.getByLabel(label, { exact: true }).nth(at);
  await page.getByRole("button", { name: /^Northgate/ }).click();
  await field("Job title").fill("Ward Sister");
  await field("Employer").fill("Northgate Hospital");
  // The employer is corrected before the split. The second part's employer is never filled in, yet
  // it is expected below as "Northgate Hospital", so the split has to carry it over.
  await press(page, "Split in two");
  await field("Dates").fill("since June 2019");
  await field("Job title", 1).fill("Staff Nurse");
  // The two periods divide "March 2016 – Present" without a gap: the earlier post ends in May 2019
  // and the later one begins in June.
  await field("Dates", 1).fill("3/2016 - 5/2019");
  await page.getByRole("checkbox", { name: /^Staff nurse until/ }).check();
  await page.getByRole("button", { name: /^Dana Whitlock/ }).click();
  await field("Town").fill("Wembley Park");
  expect(await faultsIn(page, "main")).toEqual([]);
  await press(page, "All correct");
  await shown(page, "Your jobs, studies and contact details are confirmed.");

  // Waits for the second match, so at least two articles must name the earlier post.
  await page.getByRole("article").filter({ hasText: "Staff Nurse, Northgate Hospital" }).nth(1).waitFor();
  const right = ["Ward Sister, Northgate Hospital", "Staff Nurse, Northgate Hospital", "Care Assistant, Elm House"];
  expect(await headsIn(page)).toEqual(right);
  await page.evaluate(() => window.ZMAppNavigate?.("dashboard"));
  await shown(page, "Ward Sister");
  // The scores follow the correction with a delay, so they are polled instead of read once.
  await expect.poll(scoredJobs).toContain("Nurse");
  await page.locator(".jm-row h3", { hasText: "Nurse" }).first().waitFor();

  // The letter needs the id of the résumé written just before it, so the calls run one after the
  // other. Both texts are joined, and a phrase may stand in either.
  const written = await page.evaluate<string>(`(async () => {
    const [{ id: jobId }] = ZM_ATS.loadState().jobsSnapshot;
    const { generatedCvId, html } = await ZMCV.api("improve", { jobId });
    const { coverLetter } = await ZMCV.api("cover_letter", { jobId, generatedCvId });
    return html + coverLetter;
  })()`);
  for (const text of ["Wembley Park", "Staff Nurse", "Ward Sister, Northgate Hospital (since June 2019)"])
    expect(written).toContain(text);

  // With the state gone, the same bytes are uploaded again. The right headings must then appear
  // without anybody correcting them a second time.
  await page.evaluate("ZM_ATS.clearState()");
  await page.evaluate(() => window.ZMAppNavigate?.("home"));
  await check();
  expect(await headsIn(page)).toEqual(right);
});
