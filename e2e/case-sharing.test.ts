/*
 * Takes an accepted application package through two ways of passing it on: an interview brief that
 * is exported and practised in a call, and a proof pack read through a private link. Both tests
 * use the one page, product and browser that the setup starts, and therefore the same case. The
 * first test also leaves that page at phone size for the second. What leaves the page is checked
 * in the exported file and in the requests of the reader's page.
 */
import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { recording } from "../backend/voice/testing/recorded-speech";
import { speechServer } from "../backend/voice/testing/speech-server";
import { signUp } from "../client/builder/testing/in-browser";
import { audit, faultsIn } from "./testing/audit";
import { PHONE, skipGreetings } from "./testing/browser";
import { browserThatPlays, callOn } from "./testing/calls";
import { withAcceptedPackage } from "./testing/cases";
import { saved } from "./testing/downloads";
import { startProduct } from "./testing/product";

/**
 * Only the panel on show counts. Both tests tick a statement about the billing service, each in
 * its own tab, and must not meet the other one.
 */
const PANEL = ".oc-case > .tab-panel:not([hidden])";

let speech: Awaited<ReturnType<typeof speechServer>>;
let product: Awaited<ReturnType<typeof startProduct>>;
let browser: Awaited<ReturnType<typeof browserThatPlays>>;
let page: Page;
let employer: string;

const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true }).first();

/** Somebody with an accepted package, at their case. */
beforeAll(async () => {
  // The speech server comes first because the product is started with its settings.
  speech = await speechServer(new Map());
  product = await startProduct(speech.settings);
  browser = await browserThatPlays(recording(1_000));
  page = await browser.newPage();
  page.on("dialog", (dialog) => dialog.accept());
  await skipGreetings(page.context());
  await signUp(page, product.origin);
  employer = await withAcceptedPackage(page);
  await button(/Tailored resume/).click();
  await button("Case").click();
  await button("Open saved case").click();
}, 120_000);
// If the setup fails halfway, the later variables are still undefined. The optional calls let the
// rest be shut down all the same, in the reverse order of starting.
afterAll(async () => {
  await browser?.close();
  await product?.stop();
  speech?.close();
});

test("a frozen brief is saved as a file, and Odalie practises from it", async () => {
  await page.getByRole("tab", { name: "Interview" }).click();
  await button("Review interview handoff").click();
  await page.getByLabel("Interview stage").selectOption("HIRING_MANAGER");
  await page
    .locator(PANEL)
    .getByLabel(/billing service/)
    .check();
  for (const tick of [/^I confirm I received/, /^I reviewed these exact/]) await page.getByLabel(tick).check();
  expect(await faultsIn(page, PANEL)).toEqual([]);
  await button("Freeze interview context").click();
  await page.getByText(/^Interview context .* is frozen/).waitFor();
  await page.setViewportSize(PHONE);
  expect(await faultsIn(page, PANEL)).toEqual([]);

  const file = await saved(page, () => button("Log local export for Odalie").click());
  // Only the named fields are compared, so the file may hold more. It must name the company from
  // the setup and state that nothing was transmitted.
  expect(JSON.parse(Buffer.from(file).toString())).toMatchObject({
    payload: { stage: "HIRING_MANAGER", posting: { companyName: employer } },
    exportRequest: { target: "ODALIE", delivery: "LOCAL_FILE_ONLY", transmitted: false },
  });

  await button("Prepare with Odalie").click();
  // The question is spoken in a live call that first has to be set up, hence the longer wait.
  await expect
    .poll(async () => (await callOn(page)).turns.join("\n"), { timeout: 30_000 })
    .toContain("What would you do in your first three months");
  expect(await audit(page, ".zmv-sheet")).toEqual([]);
  // The call is ended through the page's own object, which the window's type does not declare. The
  // phase is polled because the end need not be immediate.
  await page.evaluate(() => Reflect.get(window, "zmvCall").stop("you ended it"));
  await expect.poll(async () => (await callOn(page)).phase).toBe("ended");
  await page.getByText("Call ended. Nothing was saved").first().waitFor();
  await page.locator(".zmv-sheet").getByRole("button", { name: "Close" }).click();
});

test("a proof pack is read by whoever has its link, until the person revokes it", async () => {
  await page.getByRole("tab", { name: "Proof pack" }).click();
  await page
    .locator(PANEL)
    .getByLabel(/billing service/)
    .check();
  await page.getByLabel("I chose these statements").check();
  await button("Create proof pack version").click();
  await page.getByLabel(/^I checked every statement/).check();
  await page.getByLabel(/^I understand anyone/).check();
  expect(await faultsIn(page, PANEL)).toEqual([]);
  await button("Approve this version").click();
  await page.getByLabel(/^Create a private link/).check();
  await button("Create share link").click();
  const address = await page.getByLabel(/^Copy this link now/).inputValue();
  expect(await faultsIn(page, PANEL)).toEqual([]);

  // In this test the name means the reader's page and hides the company name of the outer
  // variable.
  const employer = await browser.newPage();
  const asked: unknown[] = [];
  // Attached before the first visit, so that the opening request is recorded too. Requests without
  // a body give null and are passed over.
  employer.on("request", (request) => {
    const body = request.postDataJSON();
    // Every page asks for the look that the administrators have chosen.
    if (body && body.action !== "ce_app_settings") asked.push(body);
  });
  await employer.goto(address);
  await employer.getByText(/billing service/).waitFor();
  expect(await faultsIn(employer, "html")).toEqual([]);
  await employer.setViewportSize(PHONE);
  expect(await faultsIn(employer, "html")).toEqual([]);
  // The token is what follows the "#" in the address, and slice(1) drops that sign. A browser does
  // not send this part when it loads a page, so the page has to pass it on itself.
  expect(asked).toEqual([{ action: "proof_pack_view", token: new URL(address).hash.slice(1) }]);

  await button("Revoke").click();
  await page.getByText("Revoked").waitFor();
  await employer.reload();
  await employer.getByRole("heading", { name: "This proof pack is no longer available" }).waitFor();
  // One more letter makes the token a wrong one, which gets a different message from a revoked
  // pack.
  await employer.goto(`${address}x`);
  await employer.getByRole("heading", { name: "This link does not work" }).waitFor();
  // The first visit and the reload make two requests. The altered link must be turned away without
  // a third.
  expect(asked).toHaveLength(2);
});
