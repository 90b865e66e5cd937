/*
 * Brings a signed-in account to an advanced state by calling the app's own API inside the page, so
 * that a test can begin at the screen it is about. The first function turns a résumé text into
 * approved cards and a version tailored to one job, then loads the career page. The second goes on
 * from there to an opportunity that is rechecked, reviewed, packaged and accepted. Later calls use
 * ids that earlier ones returned, so the order of the calls matters.
 */
import { readFile } from "node:fs/promises";
import type { Page } from "playwright-core";
import { ask } from "../../client/builder/testing/in-browser";

const APPLICATION_PAGE = "https://employer.example/jobs/1";

/** Somebody signed in gets a tailored résumé whose evidence may be shared, and sees the list of their documents. */
export async function withTailoredResume(page: Page): Promise<{ jobId: string }> {
  await page.waitForFunction(() => "ceApi" in window && "ZMCV" in window);
  const jobId = await page.evaluate(
    async (cvText) => {
      const ceApi = Reflect.get(window, "ceApi");
      await ceApi("ce_diagnose", { cvText, acknowledgeSensitive: true });
      for (const { id } of (await ceApi("ce_get_workspace")).cards)
        await ceApi("ce_save_card", { card: { id, confidence: "confirmed", approved_for_public_use: true } });
      // Of the feed, since a posting that somebody pastes cannot be verified.
      const { jobs } = await (
        await fetch("/functions/v1/merkavo-jobs?q=software%20engineer%20platform&country=United%20States")
      ).json();
      // With no job in the feed this throws, as there is no first entry to read an id from.
      await Reflect.get(window, "ZMCV").api("improve", { jobId: jobs[0].id });
      // Both choices are stored before the navigation below, so the newly loaded page finds them.
      localStorage.setItem("zm_ce_mode", "all");
      localStorage.setItem("zm_ce_tab", "outputs");
      return jobs[0].id;
    },
    await readFile("core/ats/testing/resumes/software-us.txt", "utf8"),
  );
  await page.goto(new URL("/zelmora/?route=career", page.url()).href);
  return { jobId };
}

/** The same with a case whose application package is accepted; gives the employer's name. */
export async function withAcceptedPackage(page: Page): Promise<string> {
  const { jobId } = await withTailoredResume(page);
  // The navigation that ended withTailoredResume began a new document, so the globals have to
  // appear again.
  await page.waitForFunction(() => "ceApi" in window && "ZMCV" in window);
  const { deliverables } = await ask(page, "ce_get_workspace", {});
  const artifactId = deliverables.find(({ kind }) => kind === "tailored_resume")?.id ?? "";
  const { opportunity } = await ask(page, "ce_opportunity_create", { artifactId, confirm: true });
  const { id, generated_cv_id: generatedCvId } = opportunity;
  // Both ids travel in one object because evaluate passes a single argument into the page.
  await page.evaluate((letter) => Reflect.get(window, "ZMCV").api("cover_letter", letter), { jobId, generatedCvId });
  await ask(page, "ce_opportunity_recheck", { id, requestId: crypto.randomUUID() });
  await ask(page, "ce_opportunity_review", { id, requestId: crypto.randomUUID(), confirm: true });
  const { reviews } = await ask(page, "ce_opportunity_get", { id });
  await ask(page, "ce_opportunity_prepare", {
    id,
    reviewId: reviews[0]?.id,
    applicationUrl: APPLICATION_PAGE,
    outreach: "Hello",
    evidenceIds: [],
    confirm: true,
    requestId: crypto.randomUUID(),
  });
  // Read after the preparing call, since the decision has to name the package by its id and its
  // payload hash.
  const [newest] = (await ask(page, "ce_opportunity_packages", { id })).packages;
  await ask(page, "ce_opportunity_package_decide", {
    id,
    packageId: newest?.id ?? "",
    payloadHash: newest?.payload_hash ?? "",
    accept: true,
    confirm: true,
    claimsConfirmed: true,
    sharingConfirmed: true,
  });
  return opportunity.company_name;
}
