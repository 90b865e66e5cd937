/*
 * Drives one caller through two calls with a scripted recognition: a reload cuts off the first,
 * and stopping the product ends the second. Both endings are checked through the reports that the
 * page itself sends, which are copied into sessionStorage because that outlives the reload.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { callOn, openForCall, silentCaller, startCall } from "./testing/calls";
import { answer, standInForTheSenses } from "./testing/senses";

const caller = silentCaller();

/** In the page. Playwright does not see what a page sends while it goes away. */
function keepReports(): void {
  const { fetch } = window;
  window.fetch = (address, request) => {
    const body = String(request?.body);
    // One JSON body per line. It is stored before the request goes out, so a report counts even
    // when the product can no longer take it.
    if (body.includes("ce_voice_end")) sessionStorage.reports = `${sessionStorage.reports ?? ""}${body}\n`;
    return fetch(address, request);
  };
}

const reportsOn = async (page: Page) => {
  const reports = await page.evaluate(() => String(sessionStorage.reports ?? ""));
  return reports
    .split("\n")
    .filter(Boolean)
    .map((report) => JSON.parse(report));
};

test("a call by the browser's own ears saves an answer, and ends with the page or with the backend", async () => {
  const page = await caller.newPage();
  await page.addInitScript(keepReports);
  await page.addInitScript(standInForTheSenses);
  await openForCall(page, caller.origin());
  await startCall(page);
  await answer(page, "?", "We were seven people and I led them");
  await answer(page, "Shall I save that?", "Yes");
  await expect.poll(async () => (await callOn(page)).saved).toBe(1);

  await page.reload();
  await expect.poll(() => reportsOn(page)).toMatchObject([{ reason: "the page was left", savedCount: 1 }]);

  await startCall(page);
  await expect.poll(async () => (await callOn(page)).phase).toBe("live");
  await caller.stopProduct();
  await expect.poll(async () => (await callOn(page)).phase, { timeout: 60_000 }).toBe("ended");
  // The reload gave the page a new `senses`, so this list holds the second call's microphone
  // alone.
  expect(await page.evaluate(() => window.senses.microphones.map(({ readyState }) => readyState))).toEqual(["ended"]);
  expect(await reportsOn(page)).toHaveLength(2);
});
