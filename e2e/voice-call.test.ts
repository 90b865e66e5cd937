import { execFileSync } from "node:child_process";
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { type Browser, chromium, type Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { recording, spoken } from "../backend/voice/testing/recorded-speech";
import { speechServer } from "../backend/voice/testing/speech-server";
import type { CallEngine } from "../client/voice/core/call-engine";
import { testResume } from "../core/evidence/testing/facts";
import { findChromium } from "../scripts/product.mjs";
import { startProduct } from "./testing/product";

const ANSWER = "We cut the delivery time by two days";
const YES = "Yes please";
/** The browser plays the recording from the press on, again and again. */
const UNTIL_SHE_HAS_ASKED_MS = 9_000;
const UNTIL_SHE_HAS_READ_BACK_MS = 6_000;

const folder = mkdtempSync(join(tmpdir(), "zelmora-voice-call-"));
let speech: Awaited<ReturnType<typeof speechServer>>;
let product: Awaited<ReturnType<typeof startProduct>>;
let browser: Browser;

beforeAll(async () => {
  const sounds = await spoken([ANSWER, YES]);
  const [answer, yes] = [...sounds.values()];
  const person = recording(UNTIL_SHE_HAS_ASKED_MS, answer ?? 0, UNTIL_SHE_HAS_READ_BACK_MS, yes ?? 0, 20_000);
  writeFileSync(join(folder, "person.wav"), person);
  speech = await speechServer(sounds);
  product = await startProduct(speech.settings);
  browser = await chromium.launch({
    executablePath: findChromium(),
    args: [
      "--use-fake-device-for-media-stream",
      "--use-fake-ui-for-media-stream",
      `--use-file-for-fake-audio-capture=${join(folder, "person.wav")}`,
      // For machines without a network.
      "--allow-loopback-in-peer-connection",
    ],
  });
});
afterAll(async () => {
  await browser?.close();
  await product?.stop();
  speech?.close();
  rmSync(folder, { recursive: true, force: true });
});

/** Somebody whose résumé leaves questions open. */
async function openApp(): Promise<Page> {
  const page = await browser.newPage();
  page.on("dialog", (dialog) => dialog.accept());
  await page.goto(`${product.origin}/zelmora/`);
  await page.waitForFunction(() => "ceApi" in window);
  await page.evaluate(
    (cvText) => Reflect.get(window, "ceApi")("ce_diagnose", { cvText, acknowledgeSensitive: true }),
    testResume("software-us"),
  );
  await page.waitForFunction(() => "zmvCall" in window);
  return page;
}

const ask = (page: Page, action: string) => page.evaluate((name) => Reflect.get(window, "ceApi")(name), action);

/** What the page shows of its call, and how loud she is. */
const call = (page: Page) =>
  page.evaluate(() => {
    const engine: CallEngine = Reflect.get(window, "zmvCall");
    const { phase, saved, error } = engine.snapshot();
    const turns = engine.turns().map(({ who, text }) => `${who}: ${text.trim()}`);
    const loudness = Number(document.documentElement.style.getPropertyValue("--zmv-agent"));
    return { phase, saved, error, turns, loudness };
  });

const callProcesses = () =>
  execFileSync("ps", ["-eo", "args"], { encoding: "utf8" })
    .split("\n")
    .filter((line) => line.includes(resolve("dist/server")) && /(?:media|speaking)\.child/.test(line));

test("she greets, asks, hears, reads back, and saves on a yes", async () => {
  const page = await openApp();
  const { agenda } = await ask(page, "ce_voice_brief");
  await page.mouse.click(2, 2);
  await page.evaluate(() => void Reflect.get(window, "zmvCall").start());
  await expect.poll(async () => (await call(page)).loudness).toBeGreaterThan(0.1);
  await expect.poll(async () => (await call(page)).turns.join("\n")).toContain(agenda[0].question);

  await expect.poll(async () => (await call(page)).saved, { timeout: 90_000 }).toBe(1);
  const { turns, error } = await call(page);
  expect(error).toBe("");
  expect(turns.join("\n")).toContain(`person: ${ANSWER}`);
  expect(turns.join("\n")).toContain(`I understood: ${ANSWER}.`);
  expect((await ask(page, "ce_answers")).answers).toMatchObject([{ key: agenda[0].key, answer: `${ANSWER}.` }]);

  await page.evaluate(() => Reflect.get(window, "zmvCall").stop("you ended it"));
  await expect.poll(async () => (await call(page)).phase).toBe("ended");
  expect((await ask(page, "ce_voice_brief")).minutesUsedToday).toBeGreaterThan(0);
  await expect.poll(callProcesses).toEqual([]);
});
