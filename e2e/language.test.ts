/*
 * Runs the app in a browser and checks which language a visitor sees while the German and Thai
 * dictionaries are on their way, late or unobtainable. Where the timing matters, a test opens a
 * blank page first, so that both the recorder of English text and the hold on dictionary requests
 * are in place before the app asks for anything. The test then acts while the request is pending,
 * releases it through letThrough, and at the end reads what the recorder has collected.
 */
import { fileURLToPath } from "node:url";
import type { Page, Route } from "playwright-core";
import { expect, test } from "vitest";
import { openBrowser } from "./testing/browser";
import { watchForEnglish } from "./testing/untranslated";

const { visit } = openBrowser();

test("from the page written in German English is one choice away, also for somebody who reads English already", async () => {
  // This first visit settles on English, so the button on the German page reads EN although the
  // page itself is German. Choosing English there must still lead to the other address.
  const page = await visit("/zelmora/?lang=en");
  await page.goto("/zelmora/de/");
  expect(await page.locator(".zm-lang-code").textContent()).toBe("EN");
  await page.locator(".zm-lang-btn").click();
  await page.getByRole("option", { name: "English" }).click();
  await page.waitForURL((address) => address.pathname === "/zelmora/");
  await expect.poll(() => page.locator("html").getAttribute("lang")).toBe("en");
});

test("Thai letters are fetched by the first text that needs them, in whichever language", async () => {
  const page = await visit("/zelmora/");
  const thaiFonts = () =>
    page.evaluate(
      () => [...document.fonts].filter((font) => /Thai/.test(font.family) && font.status === "loaded").length,
    );
  // A count of zero means something only once the network has gone quiet; earlier, a font fetched
  // for no reason could still be under way.
  await page.waitForLoadState("networkidle");
  expect(await thaiFonts()).toBe(0);
  // No language is asked for here: the Thai letters come from the search text alone.
  await page.goto("/zelmora/?route=jobs&q=พนักงาน");
  await expect.poll(thaiFonts).toBeGreaterThan(0);
});

/** A device whose dictionaries stay on their way until the test lets them come. */
async function onSlowNetwork(path: string, options?: Parameters<typeof visit>[1]) {
  const page = await visit("about:blank", options);
  const english = await watchForEnglish(page);
  const held: Route[] = [];
  // A route that is neither continued nor aborted stays pending, so keeping it in the list is what
  // delays the dictionary.
  await page.route(/i18n\/(de|th)\.js/, (route) => void held.push(route));
  await page.goto(path, { waitUntil: "domcontentloaded" });
  const letThrough = async (holdMs = 700) => {
    // Exactly one request may be waiting. Taking it out of the list below lets the same function
    // serve the next load, as after a second goto or a change of language.
    await expect.poll(() => held.length).toBe(1);
    // Time for whatever does not wait to show itself.
    await page.waitForTimeout(holdMs);
    await held.pop()?.continue();
  };
  return { page, english, letThrough };
}

const openRoute = (page: Page, route: string) => page.evaluate((wanted) => window.ZMAppNavigate?.(wanted), route);

test("the start page works before the dictionary is there; a result, new or kept, waits for it", async () => {
  const { page, english, letThrough } = await onSlowNetwork("/zelmora/", { locale: "de-DE" });
  page.on("dialog", (question) => question.accept());
  await page.locator(".jl-drop").waitFor();
  await page.locator("input[type=file]").setInputFiles(fileURLToPath(new URL("resumes/plain.txt", import.meta.url)));
  await page.locator(".jl-scan").waitFor();
  // The scan is already on screen, so the longer hold gives a finished result the chance to appear
  // too early and be recorded.
  await letThrough(1_800);
  await page.locator(".jl-headline").waitFor();

  // The second load finds the result of the first one kept, and its dictionary request is held
  // anew.
  await page.goto("/zelmora/?route=home", { waitUntil: "domcontentloaded" });
  await letThrough();
  await page.locator(".jl-headline").waitFor();
  expect(await english()).toEqual([]);
});

test.each([
  ["the film", "/zelmora/?lang=th", ".zmin"],
  ["a link to another screen", "/zelmora/?lang=th&route=upload", "input[type=file]"],
  ["the sign-in", "/zelmora/?lang=de&auth=signin", ".auth-screen"],
])("%s never shows in English first", async (_, path, shown) => {
  const { page, english, letThrough } = await onSlowNetwork(path, { film: shown === ".zmin" });
  await letThrough();
  // Attached is enough, since a file input can be in the page without being visible.
  await page.locator(shown).waitFor({ state: "attached" });
  expect(await english()).toEqual([]);
});

test("a switch from German to Thai passes through no English", async () => {
  const { page, english, letThrough } = await onSlowNetwork("/zelmora/?lang=de&route=jobs");
  // German is only the starting point here, so its dictionary is released without a pause.
  await letThrough(0);
  await page.locator(".job-card").first().waitFor();
  await page.evaluate(() => window.ZMI18N?.set("th"));
  // The Thai dictionary is still held during this click and the change of screen, the moments in
  // which English could slip in.
  await page.locator(".job-card h2").first().click();
  await openRoute(page, "upload");
  await letThrough();
  await page.locator("h1", { hasText: "ตรวจ" }).waitFor();
  expect(await english()).toEqual([]);
});

test("without its dictionary the app opens all the same, in English where it must", async () => {
  const page = await visit("about:blank");
  const english = await watchForEnglish(page);
  await page.route(/i18n\/de\.js/, (route) => route.abort());
  await page.goto("/zelmora/?lang=de&route=jobs");
  await page.getByRole("heading", { name: "Open roles" }).waitFor();
  expect(await english()).toContain("Open roles");
});
