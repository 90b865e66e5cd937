import { expect, inject, test } from "vitest";
import { ask } from "../client/builder/testing/in-browser";
import { makeAccount } from "./testing/accounts";
import { faultsIn } from "./testing/audit";
import { openBrowser, PHONE } from "./testing/browser";
import { withTailoredResume } from "./testing/cases";
import { saved, textOf } from "./testing/downloads";

const { visit } = openBrowser();

const EMPLOYER = "jobs@employer.example";
/**
 * Matches the tab that is open at the moment of use, so one constant serves the walk through all
 * the tabs.
 */
const PANEL = ".oc-case > .tab-panel:not([hidden])";

test("somebody sends an application from their own mailbox and sees the employer's answer", async () => {
  const page = await visit();
  page.on("dialog", (dialog) => dialog.accept());
  // Text must match the whole name, while a pattern may match a part of it. Of several matches the
  // first is taken.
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
  // The outcome of the fit check must be on the page before the walk goes on to the preparation.
  await page.getByText("Go ahead and prepare").first().waitFor();

  await tab("Prepare & send");
  await button("Write cover letter").click();
  await page.getByLabel("Outreach draft").fill("Hello,\n\nplease find my application attached.");
  await page
    .locator(PANEL)
    .getByLabel(/billing service/)
    .check();
  await button("Create package version").click();
  // Both statements are ticked before the package is accepted: one says that it was read, the
  // other that exactly these materials are approved.
  await page.getByLabel(/^I reviewed the complete package/).check();
  await page.getByLabel(/^I approve these exact materials/).check();
  expect(await faultsIn(page, PANEL)).toEqual([]);
  await button("Accept package").click();

  await page.getByText("Next: apply on the employer’s page.").waitFor();
  await page.getByRole("link", { name: "Open the application page" }).waitFor();
  // Closing the window without an answer changes nothing.
  for (const answer of ["Cancel", "Allow"]) {
    // The wait starts before the click, because the new window is announced once, and an
    // announcement made before anybody waits would be lost.
    const opened = page.context().waitForEvent("page");
    await button("Connect Outlook").click();
    const signIn = await opened;
    await signIn.getByText("stands in for Microsoft").waitFor();
    // The page looks by itself how the window has ended; until then its buttons wait.
    const looked = page.waitForResponse((reply) =>
      Boolean(reply.request().postData()?.includes('"ce_opportunity_actions"')),
    );
    // Also begun before the click, since the window closes itself in answer to it.
    const closed = signIn.waitForEvent("close");
    await signIn.getByRole("button", { name: answer }).click();
    await closed;
    // The reply counts only when its body has arrived in full, not when its first bytes do.
    await (await looked).finished();
    // Requires the button to be enabled, not just present: in the second round a click on "Connect
    // Outlook" would otherwise meet a page that is still busy.
    await button("Refresh email connection status").and(page.locator(":enabled")).waitFor();
    await page.getByText(answer === "Allow" ? /Outlook · Connected/ : "No sending email account").waitFor();
  }
  // Reading replies asks for a permission of its own, in another window, after the one for sending
  // was given.
  const readable = page.context().waitForEvent("page");
  await button("Enable reply monitoring").click();
  await (await readable).getByRole("button", { name: "Allow" }).click();
  await button("Pause reply monitoring").waitFor();

  await page.getByLabel("Recipient email").fill(EMPLOYER);
  await button("Save email preview").click();
  await page.getByText("Exact email and attachments").click();
  // Takes the last attachment, which the next line recognises as the cover letter by its
  // salutation. The bytes are kept for the comparison in the outbox.
  const letter = await saved(page, () =>
    page.getByRole("button", { name: "Download exact attachment" }).last().click(),
  );
  expect(await textOf(letter)).toContain("Dear Hiring Team");
  // The address and the message with its attachments are confirmed one by one before the approval,
  // and sending is a further step after that.
  await page.getByLabel("I checked this recipient address.").check();
  await page.getByLabel("I reviewed this exact message and every attachment.").check();
  await button("Approve email action").click();
  await button("Send this approved email once").click();
  await page.getByText(/^Outlook accepted the message/).waitFor();
  await page.setViewportSize(PHONE);
  expect(await faultsIn(page, PANEL)).toEqual([]);

  const outbox = await page.context().newPage();
  await outbox.goto("/outbox");
  // Found by the employer's address, so a message to anybody else would not be taken for this one.
  const mail = outbox.locator("article", { hasText: EMPLOYER });
  const attachment = await outbox.request.get(
    `${inject("origin")}${await mail.getByRole("link", { name: /Cover_letter/ }).getAttribute("href")}`,
  );
  // A result of 0 means equal byte for byte: the employer receives the very file that was shown
  // before the approval.
  expect(Buffer.compare(await attachment.body(), letter)).toBe(0);
  // Answers in the outbox, waits until the text stands there, and only then lets the app look for
  // replies. Without that wait the app could look too early and find nothing.
  const answer = async (text: string) => {
    await mail.getByText(`Answer as ${EMPLOYER}`).click();
    await mail.getByLabel("Your answer").fill(text);
    await mail.getByRole("button", { name: "Send the answer" }).click();
    await outbox.getByText(text).waitFor();
    await button("Check Zelmora replies").click();
  };
  await answer("We would like to invite you to an interview.");
  await page.getByText("Interview invitation (certain)").waitFor();
  await page.getByText("You are invited.").waitFor();
  expect(await faultsIn(page, PANEL)).toEqual([]);

  // The date by which the employer wanted to answer stays with the case.
  await button("Add reply date").click();
  await page.getByLabel("Reply expected by").fill("2099-03-04");
  await page.getByLabel(/^The employer stated this date/).check();
  expect(await faultsIn(page, PANEL)).toEqual([]);
  await button("Save reply date").click();
  // Accepts the day before or after the month, with or without a comma, since the way a date is
  // written depends on the language settings of the browser.
  await page.getByText(/reply by (?:Mar 4|4 Mar), 2099|reply by 4 Mar 2099/).waitFor();

  await answer("We are sorry, but we have decided not to proceed with your application.");
  await page.locator(PANEL).getByText("This case is closed").waitFor();
  await page.getByText("Rejection (certain)").waitFor();
  // Counting does not wait, so the notes about the closed case and the rejection come first. Then
  // no button may be left that would carry the application further.
  expect(
    await page
      .locator(PANEL)
      .getByRole("button", { name: /campaign|preview|package|suggestions/i })
      .count(),
  ).toBe(0);
  expect(await faultsIn(page, PANEL)).toEqual([]);

  // The menu leads back to the only case there is.
  await page.keyboard.press("Escape");
  // The dialog is closed first and the case is opened again from the menu, which shows that its
  // end was stored and not just displayed.
  await button("Account menu").click();
  await page.getByRole("menuitem", { name: "Your applications" }).click();
  await page.getByRole("region", { name: "Next step" }).getByText("This case is closed").waitFor();

  // The job counts as applied for, without another word.
  await page.keyboard.press("Escape");
  // Once the job counts as applied for, the offer to rescue it goes away. The wait gives the page
  // time to notice.
  await button("Rescue").waitFor({ state: "detached" });
  const { opportunities } = await ask(page, "ce_opportunity_list", {});
  const { applications } = await ask(page, "ce_rescue_list", { jobId: opportunities[0]?.job_id ?? "" });
  // The array has one element, so exactly one application must exist for the job. Its day is
  // compared in UTC, as toISOString gives it.
  expect(applications).toMatchObject([{ applied_on: expect.stringContaining(new Date().toISOString().slice(0, 10)) }]);
});
