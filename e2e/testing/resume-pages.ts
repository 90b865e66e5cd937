import type { Frame } from "playwright-core";

/** Waits until the pages in a frame stand for good: a late font lays them out once more, by a timer of their own. */
export async function laidOut(frame: Frame): Promise<void> {
  await frame.waitForSelector("html[data-rt-ready]");
  await frame.evaluate(() => document.fonts.ready.then(() => new Promise((done) => setTimeout(done, 100))));
}
