import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { type BrowserContextOptions, chromium, type Page } from "playwright-core";
import { afterAll, beforeAll } from "vitest";
import { recording } from "../../backend/voice/testing/recorded-speech";
import type { CallEngine } from "../../client/voice/core/call-engine";
import { testResume } from "../../core/evidence/testing/facts";
import { findChromium } from "../../scripts/product.mjs";
import { skipGreetings } from "./browser";
import { startProduct } from "./product";

/** A browser whose microphone plays a WAV file from the press on, again and again. */
export async function browserThatPlays(recording: Buffer) {
  const folder = mkdtempSync(join(tmpdir(), "zelmora-voice-call-"));
  const file = join(folder, "person.wav");
  writeFileSync(file, recording);
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: [
      "--use-fake-device-for-media-stream",
      "--use-fake-ui-for-media-stream",
      `--use-file-for-fake-audio-capture=${file}`,
      // For machines without a network.
      "--allow-loopback-in-peer-connection",
    ],
  });
  return {
    newPage: (options?: BrowserContextOptions) => browser.newPage(options),
    async close(): Promise<void> {
      await browser.close();
      rmSync(folder, { recursive: true, force: true });
    },
  };
}

/** For the walks of one file: a product of their own, and a browser into whose microphone nobody speaks. */
export function silentCaller() {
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
  return {
    newPage: () => browser.newPage(),
    origin: () => product.origin,
    stopProduct: () => product.stop(),
  };
}

/** Opens the app for somebody whose résumé leaves questions open, and who agrees to what a call needs. */
export async function openForCall(page: Page, origin: string): Promise<void> {
  page.on("dialog", (dialog) => dialog.accept());
  await skipGreetings(page.context());
  await page.goto(`${origin}/zelmora/`);
  await page.waitForFunction(() => "ceApi" in window);
  await page.evaluate(
    (cvText) => Reflect.get(window, "ceApi")("ce_diagnose", { cvText, acknowledgeSensitive: true }),
    testResume("software-us"),
  );
}

export async function startCall(page: Page): Promise<void> {
  // Her code comes in idle moments, which a busy machine has few of.
  await page.waitForFunction(() => "zmvCall" in window, undefined, { timeout: 120_000 });
  // Sound plays only after a press.
  await page.mouse.click(2, 2);
  await page.evaluate(async () => {
    const call: CallEngine = Reflect.get(window, "zmvCall");
    // With too much to do a machine connects no call in time. Then one calls again.
    do await call.start();
    while (call.snapshot().error.includes("could not be connected"));
  });
}

/** What the page shows of its call, and how loud she is. */
export const callOn = (page: Page) =>
  page.evaluate(() => {
    const engine: CallEngine = Reflect.get(window, "zmvCall");
    const { phase, saved, error } = engine.snapshot();
    const turns = engine.turns().map(({ who, text }) => `${who}: ${text.trim()}`);
    const loudness = Number(document.documentElement.style.getPropertyValue("--zmv-agent"));
    return { phase, saved, error, turns, loudness };
  });
