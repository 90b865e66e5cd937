import { type Browser, type BrowserContext, type BrowserContextOptions, chromium, type Page } from "playwright-core";
import { afterAll, afterEach, beforeAll, expect, inject } from "vitest";
import { findChromium } from "../../scripts/product.mjs";

/** A busy machine takes its time: this only ends what is stuck. */
const PATIENCE_MS = 120_000;

/** Widths that every screen is looked at. */
export const PHONE = { width: 360, height: 740 };
export const DESKTOP = { width: 1280, height: 800 };

let browser: Browser | undefined;

/** Gives a test file its browser. What a page logs as an error fails the test that opened it. */
export function openBrowser(): { visit: typeof visit } {
  beforeAll(async () => {
    browser = await chromium.launch({ executablePath: findChromium() });
  });
  afterEach(async () => {
    const found = errors.splice(0);
    for (const context of browser?.contexts() ?? []) {
      // A request that is still on its way has nobody to answer.
      for (const routed of [context, ...context.pages()]) await routed.unrouteAll({ behavior: "ignoreErrors" });
      await context.close();
    }
    expect(found, "errors in the page").toEqual([]);
  });
  afterAll(async () => {
    await browser?.close();
  });
  return { visit };
}

const errors: string[] = [];

interface VisitOptions extends BrowserContextOptions {
  /** Lets the film greet; other people begin at once, and then it stays away. */
  film?: boolean;
  /** Lets the guided road greet with its intro; other people have seen it. */
  intro?: boolean;
  /** Has the app ask for the consent to processing; other people have agreed. */
  asksConsent?: boolean;
}

/** Whoever opens a page of this context has begun, and has seen what greets a newcomer, unless told otherwise. */
export async function skipGreetings(
  context: BrowserContext,
  { film, intro, asksConsent }: Pick<VisitOptions, "film" | "intro" | "asksConsent"> = {},
) {
  if (!film) {
    await context.addInitScript(() => {
      document.addEventListener("DOMContentLoaded", () => window.dispatchEvent(new Event("pointerdown")));
    });
  } else {
    // However slow the machine is, the page has only just been painted.
    await context.addInitScript(() => {
      performance.getEntriesByName = () => [];
    });
  }
  const answers = {
    ...(!intro && { zm_evidence_intro_v1: "1" }),
    ...(!asksConsent && { zm_mobile_ai_consent_v1: "yes" }),
  };
  await context.addInitScript((known: Record<string, string>) => {
    // Answered, not stored: data on a device that has no owner yet is wiped, with a reload.
    const { getItem } = Storage.prototype;
    Storage.prototype.getItem = function (key) {
      return known[key] ?? getItem.call(this, key);
    };
  }, answers);
}

/** A new person on a new device opens an address of the app. */
async function visit(path = "/zelmora/", { film, intro, asksConsent, ...options }: VisitOptions = {}): Promise<Page> {
  if (!browser) throw new Error("No browser: call openBrowser() at the top of the file.");
  const context = await browser.newContext({
    viewport: DESKTOP,
    locale: "en-GB",
    baseURL: inject("origin"),
    ...options,
  });
  context.setDefaultTimeout(PATIENCE_MS);
  await skipGreetings(context, { film, intro, asksConsent });
  context.on("weberror", (error) => errors.push(String(error.error())));
  const page = await context.newPage();
  await page.goto(path);
  return page;
}
