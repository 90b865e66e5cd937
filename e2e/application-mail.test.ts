import { readFile } from "node:fs/promises";
import type { Page } from "playwright-core";
import { expect, inject, test } from "vitest";
import { PASTED } from "../core/tailoring/testing/postings";
import { makeAccount } from "./testing/accounts";
import { faultsIn } from "./testing/audit";
import { openBrowser, PHONE } from "./testing/browser";
import { saved, textOf } from "./testing/downloads";

const { visit } = openBrowser();

const EMPLOYER = "jobs@employer.example";
const { title, company, desc: description } = PASTED;
const POSTING = { url: "https://employer.example/jobs/1", title, company, description, images: [] };
const PANEL = ".oc-case > .tab-panel:not([hidden])";

/** Somebody with a tailored résumé whose evidence may be shared, on the list of their documents. */
async function withTailoredResume(page: Page): Promise<void> {
  await page.waitForFunction(() => "ceApi" in window && "ZMCV" in window);
  await page.evaluate(
    async ([cvText, posting]) => {
      const ceApi = Reflect.get(window, "ceApi");
      await ceApi("ce_diagnose", { cvText, acknowledgeSensitive: true });
      for (const { id } of (await ceApi("ce_get_workspace")).cards)
        await ceApi("ce_save_card", { card: { id, confidence: "confirmed", approved_for_public_use: true } });
      const capture = { method: "POST", headers: { "content-type": "application/json" }, body: posting };
      const { job } = await (await fetch("/zm-auth/account/own-jds", capture)).json();
      await Reflect.get(window, "ZMCV").api("improve", { jobId: job.id });
      localStorage.setItem("zm_ce_mode", "all");
      localStorage.setItem("zm_ce_tab", "outputs");
    },
    [await readFile("core/ats/testing/resumes/software-us.txt", "utf8"), JSON.stringify(POSTING)] as const,
  );
  await page.goto("/zelmora/?route=career");
}

test("somebody sends an application from their own mailbox and sees the employer's answer", async () => {
  const page = await visit();
  page.on("dialog", (dialog) => dialog.accept());
  const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true }).first();
  const tab = (name: string) => page.getByRole("tab", { name }).click();
  await makeAccount(page, "applies@example.com");
  await withTailoredResume(page);
  await button(/Tailored resume/).click();
  await button("Case").click();
  await button("Create opportunity case").click();
  await tab("Vacancy");
  await button("Check vacancy").click();
  await tab("Fit review");
  await button("Run fit review").click();
  await page.getByText("Go ahead and prepare").first().waitFor();

  await tab("Prepare & send");
  await page.getByText("Cover letter document workflow").click();
  await button("Write cover letter").click();
  await page.getByText("Create a package version").click();
  await page.getByLabel("Outreach draft").fill("Hello,\n\nplease find my application attached.");
  await page.getByLabel(/billing service/).check();
  await button("Create package version").click();
  await page.getByLabel(/^I reviewed the complete package/).check();
  await page.getByLabel(/^I approve these exact materials/).check();
  expect(await faultsIn(page, PANEL)).toEqual([]);
  await button("Accept package").click();

  await button("Review email actions").click();
  // Closing the window without an answer changes nothing.
  for (const answer of ["Cancel", "Allow"]) {
    const opened = page.context().waitForEvent("page");
    await button("Connect Outlook").click();
    const signIn = await opened;
    await signIn.getByText("stands in for Microsoft").waitFor();
    const closed = signIn.waitForEvent("close");
    await signIn.getByRole("button", { name: answer }).click();
    await closed;
    await button("Refresh email connection status").click();
    await page.getByText(answer === "Allow" ? /Outlook · CONNECTED/ : "No sending email account").waitFor();
  }
  const readable = page.context().waitForEvent("page");
  await button("Enable reply monitoring").click();
  await (await readable).getByRole("button", { name: "Allow" }).click();
  await button("Refresh email connection status").click();
  await button("Pause reply monitoring").waitFor();

  await page.getByLabel("Recipient email").fill(EMPLOYER);
  await button("Save email preview").click();
  await page.getByText("Exact email and attachments").click();
  const letter = await saved(page, () =>
    page.getByRole("button", { name: "Download exact attachment" }).last().click(),
  );
  expect(await textOf(letter)).toContain("Dear Hiring Team");
  await page.getByLabel("I checked this recipient address.").check();
  await page.getByLabel("I reviewed this exact message and every attachment.").check();
  await button("Approve email action").click();
  await button("Send this approved email once").click();
  await page.getByText(/^Outlook accepted the message/).waitFor();
  await page.setViewportSize(PHONE);
  expect(await faultsIn(page, PANEL)).toEqual([]);

  const outbox = await page.context().newPage();
  await outbox.goto("/outbox");
  const mail = outbox.locator("article", { hasText: EMPLOYER });
  const attachment = await outbox.request.get(
    `${inject("origin")}${await mail.getByRole("link", { name: /Cover_letter/ }).getAttribute("href")}`,
  );
  expect(Buffer.compare(await attachment.body(), letter)).toBe(0);
  await mail.getByText(`Answer as ${EMPLOYER}`).click();
  await mail.getByLabel("Your answer").fill("We would like to invite you to an interview.");
  await mail.getByRole("button", { name: "Send the answer" }).click();
  await outbox.getByRole("heading", { name: /^Re: / }).waitFor();

  await button("Check Zelmora replies").click();
  await page.getByText("INTERVIEW (HIGH)").waitFor();
  await page.getByText("Reply received").first().waitFor();
  expect(await faultsIn(page, PANEL)).toEqual([]);
});
