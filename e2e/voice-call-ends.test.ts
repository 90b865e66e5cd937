import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { recording } from "../backend/voice/testing/recorded-speech";
import { browserThatPlays, callOn, openForCall, startCall } from "./testing/calls";
import { startProduct } from "./testing/product";

/** In the page: its microphones, and the browser's recognition with what the test has it hear. */
interface Senses {
  microphones: MediaStreamTrack[];
  hear: ((text: string) => void) | null;
}
declare global {
  interface Window {
    senses: Senses;
  }
}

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

/** Chromium has no recognition of its own without its maker's servers. */
function standInForTheSenses(): void {
  const senses: Senses = { microphones: [], hear: null };
  window.senses = senses;
  const capture = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
  navigator.mediaDevices.getUserMedia = async (constraints) => {
    const stream = await capture(constraints);
    senses.microphones.push(...stream.getTracks());
    return stream;
  };
  class Recognition {
    onresult: ((event: object) => void) | null = null;
    onend: (() => void) | null = null;
    start() {
      senses.hear = (transcript) =>
        this.onresult?.({ resultIndex: 0, results: [{ isFinal: true, 0: { transcript } }] });
    }
    abort() {
      senses.hear = null;
      setTimeout(() => this.onend?.());
    }
  }
  Object.assign(window, { SpeechRecognition: Recognition });
}

/** Says something as soon as she listens after these words of hers. */
async function answer(page: Page, words: string, text: string): Promise<void> {
  await expect.poll(async () => (await callOn(page)).turns.at(-1)).toContain(words);
  await page.waitForFunction(() => window.senses.hear);
  await page.evaluate((said) => window.senses.hear?.(said), text);
}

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
