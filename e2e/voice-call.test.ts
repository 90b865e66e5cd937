import { execFileSync } from "node:child_process";
import { resolve } from "node:path";
import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { recording, spoken } from "../backend/voice/testing/recorded-speech";
import { speechServer } from "../backend/voice/testing/speech-server";
import { browserThatPlays, callOn, openForCall, startCall } from "./testing/calls";
import { startProduct } from "./testing/product";

const ANSWER = "We cut the delivery time by two days";
const YES = "Yes please";
/** The browser plays the recording from the press on, again and again. */
const UNTIL_SHE_HAS_ASKED_MS = 9_000;
const UNTIL_SHE_HAS_READ_BACK_MS = 6_000;

let speech: Awaited<ReturnType<typeof speechServer>>;
let product: Awaited<ReturnType<typeof startProduct>>;
let browser: Awaited<ReturnType<typeof browserThatPlays>>;

beforeAll(async () => {
  const sounds = await spoken([ANSWER, YES]);
  const [answer, yes] = [...sounds.values()];
  speech = await speechServer(sounds);
  product = await startProduct(speech.settings);
  browser = await browserThatPlays(
    recording(UNTIL_SHE_HAS_ASKED_MS, answer ?? 0, UNTIL_SHE_HAS_READ_BACK_MS, yes ?? 0, 20_000),
  );
});
afterAll(async () => {
  await browser?.close();
  await product?.stop();
  speech?.close();
});

const ask = (page: Page, action: string) => page.evaluate((name) => Reflect.get(window, "ceApi")(name), action);

const callProcesses = () =>
  execFileSync("ps", ["-eo", "args"], { encoding: "utf8" })
    .split("\n")
    .filter((line) => line.includes(resolve("dist/server")) && /(?:media|speaking)\.child/.test(line));

test("she greets, asks, hears, reads back, and saves on a yes", async () => {
  const page = await browser.newPage();
  await openForCall(page, product.origin);
  const { agenda } = await ask(page, "ce_voice_brief");
  await startCall(page);
  await expect.poll(async () => (await callOn(page)).loudness).toBeGreaterThan(0.1);
  await expect.poll(async () => (await callOn(page)).turns.join("\n")).toContain(agenda[0].question);

  await expect.poll(async () => (await callOn(page)).saved, { timeout: 90_000 }).toBe(1);
  const { turns, error } = await callOn(page);
  expect(error).toBe("");
  expect(turns.join("\n")).toContain(`person: ${ANSWER}`);
  expect(turns.join("\n")).toContain(`I understood: ${ANSWER}.`);
  expect((await ask(page, "ce_answers")).answers).toMatchObject([{ key: agenda[0].key, answer: `${ANSWER}.` }]);

  await page.evaluate(() => Reflect.get(window, "zmvCall").stop("you ended it"));
  await expect.poll(async () => (await callOn(page)).phase).toBe("ended");
  expect((await ask(page, "ce_voice_brief")).minutesUsedToday).toBeGreaterThan(0);
  await expect.poll(callProcesses).toEqual([]);
});
