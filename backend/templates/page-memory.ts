import { readFile } from "node:fs/promises";
import type { Browser } from "playwright-core";

/** A résumé with a portrait takes 150. A small picture file can unpack to gigabytes. */
const MOST_MEGABYTES = 1_024;
const LOOK_EVERY_MS = 200;

/** By it a browser can be ended that no longer listens. */
export async function processOf(browser: Browser): Promise<number | undefined> {
  const session = await browser.newBrowserCDPSession();
  const { processInfo } = await session.send("SystemInfo.getProcessInfo");
  return processInfo.find(({ type }) => type === "browser")?.id;
}

/** For as long as the browser runs, ends the process of any page that holds too much. Its print then fails. */
export async function limitPageMemory(browser: Browser): Promise<void> {
  const session = await browser.newBrowserCDPSession();
  async function look(): Promise<void> {
    const { processInfo } = await session.send("SystemInfo.getProcessInfo");
    for (const { id } of processInfo.filter(({ type }) => type === "renderer")) {
      const [, kilobytes] = /VmRSS:\s*(\d+)/.exec(await readFile(`/proc/${id}/status`, "utf8")) ?? [];
      if (Number(kilobytes) / 1_024 > MOST_MEGABYTES) process.kill(id, "SIGKILL");
    }
  }
  // Only Linux tells, and a page may have ended meanwhile.
  const looking = setInterval(() => look().catch(() => {}), LOOK_EVERY_MS).unref();
  browser.once("disconnected", () => clearInterval(looking));
}
