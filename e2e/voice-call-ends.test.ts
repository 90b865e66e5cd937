import { afterAll, beforeAll, expect, test } from "vitest";
import { recording } from "../backend/voice/testing/recorded-speech";
import { browserThatPlays, callOn, openForCall, startCall } from "./testing/calls";
import { startProduct } from "./testing/product";
import { answer, standInForTheSenses } from "./testing/senses";

let product: Awaited<ReturnType<typeof startProduct>>;
let browser: Awaited<ReturnType<typeof browserThatPlays>>;

beforeAll(async () => {
  product = await startProduct();
  browser = await browserThatPlays(recording(10_000));
});
afterAll(async () => {
  await browser?.close();
  await product?.stop();
});

test("a call by the browser's own ears saves an answer, and ends with the page or with the backend", async () => {
  const page = await browser.newPage();
  const reports: { reason: string; savedCount: number }[] = [];
  page.on("request", (request) => {
    if (request.postData()?.includes("ce_voice_end")) reports.push(request.postDataJSON());
  });
  await page.addInitScript(standInForTheSenses);
  await openForCall(page, product.origin);
  await startCall(page);
  await answer(page, "?", "We were seven people and I led them");
  await answer(page, "Shall I save that?", "Yes");
  await expect.poll(async () => (await callOn(page)).saved).toBe(1);

  await page.reload();
  await expect.poll(() => reports).toMatchObject([{ reason: "the page was left", savedCount: 1 }]);

  await startCall(page);
  await expect.poll(async () => (await callOn(page)).phase).toBe("live");
  await product.stop();
  await expect.poll(async () => (await callOn(page)).phase, { timeout: 60_000 }).toBe("ended");
  expect(await page.evaluate(() => window.senses.microphones.map(({ readyState }) => readyState))).toEqual(["ended"]);
  expect(reports).toHaveLength(2);
});
