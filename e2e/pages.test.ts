/*
 * Drives the pages under /zelmora/ in a browser and looks at them from outside. One list of names
 * feeds two parameterised tests, so a name added there is checked at two viewports and in two
 * languages. The other tests each follow one behaviour: the German version without a script, the
 * keyboard in the menu, and the motion of the designs. Faults are gathered into lists and compared
 * with an empty one, so a failure prints the offending addresses or texts.
 */
import { describe, expect, test } from "vitest";
import { audit } from "./testing/audit";
import { DESKTOP, openBrowser, PHONE } from "./testing/browser";
import { untranslatedTexts } from "./testing/untranslated";

const { visit } = openBrowser();

const PAGES = [
  "product",
  "ats-check",
  "jobs-list",
  "linkedin-updates",
  "templates",
  "android",
  "iphone",
  "for-language-models",
  "job-matching",
  "tailored-resume",
  "one-click-resume",
  "resume-generator",
  "mobile-apps",
  "murmuro",
  "privacy-and-data",
  "proof",
  "not-found",
];

describe.each([
  ["phone", PHONE],
  ["desktop", DESKTOP],
])("on a %s", (_name, viewport) => {
  test.each(PAGES)("the page %s fits the screen, passes the audit and leads only to pages that exist", async (name) => {
    const page = await visit(`/zelmora/${name}/`, { viewport, reducedMotion: "reduce" });
    expect(await audit(page)).toEqual([]);

    // getAttribute gives the address as written, so the request below resolves a relative one
    // against the base URL, not against the page it stands on.
    const addresses = await page
      .locator("a[href], img[src]")
      .evaluateAll((elements) => elements.map((each) => each.getAttribute("href") ?? each.getAttribute("src") ?? ""));
    // Promise.all keeps the order of its input, so answers[2] is the status of addresses[2]; the
    // filter below relies on that.
    const answers = await Promise.all(addresses.map(async (address) => (await page.request.get(address)).status()));
    expect(addresses.filter((_address, at) => answers[at] !== 200)).toEqual([]);
  });
});

test.each(["de", "th"])("every text of the pages has its %s phrase", async (lang) => {
  // Only this first address names the language. The later ones carry none, so the choice has to
  // outlast each navigation, and the loop must stay in this one page.
  const page = await visit(`/zelmora/job-matching/?lang=${lang}`);
  for (const name of PAGES) {
    await page.goto(`/zelmora/${name}/`);
    expect(await untranslatedTexts(page), name).toEqual([]);
  }
});

test("each page has its German version, readable without a script, whose links stay German", async () => {
  const page = await visit("/zelmora/job-matching/", { javaScriptEnabled: false });
  await page.getByRole("link", { name: "Deutsch" }).click();
  await page.getByRole("heading", { level: 1, name: "Ein Wert, den Sie nachprüfen können" }).waitFor();
  expect(new URL(page.url()).pathname).toBe("/zelmora/job-matching/de/");
  await page.goto("/zelmora/de/");
  const addresses = await page
    .locator("a[href]")
    .evaluateAll((links) => links.map((link) => link.getAttribute("href")));
  const answers = await Promise.all(addresses.map(async (address) => (await page.request.get(address ?? "")).status()));
  expect(addresses.filter((_address, at) => answers[at] !== 200)).toEqual([]);
  // A link counts as German when it ends in /de/ or carries lang=de. The one exception is the link
  // to English, which must appear exactly once.
  expect(addresses.filter((address) => !/\/de\/$|lang=de/.test(address ?? ""))).toEqual(["/zelmora/product/?lang=en"]);
});

test("Escape closes the menu of pages and gives the focus back to it", async () => {
  const page = await visit("/zelmora/job-matching/");
  const menu = page.locator(".nav-cat");
  await menu.locator("summary").press("Enter");
  // Enter leaves the focus on the summary. Without this step it would still be there after Escape,
  // and the last expectation would prove nothing.
  await menu.getByRole("link", { name: "Tailored resumes" }).focus();
  await page.keyboard.press("Escape");
  expect(await menu.getAttribute("open")).toBeNull();
  expect(await page.evaluate(() => document.activeElement?.tagName)).toBe("SUMMARY");
});

test("the designs turn towards the pointer and scroll by the arrows; with reduced motion they only jump", async () => {
  const turnOf = (page: Awaited<ReturnType<typeof visit>>) =>
    page.locator("[data-hstack]").evaluate((stack) => getComputedStyle(stack).getPropertyValue("--px"));
  const still = await visit("/zelmora/one-click-resume/", { reducedMotion: "reduce" });
  await still.mouse.move(900, 200);
  await still.getByRole("button", { name: "Next designs" }).click();
  await expect.poll(() => still.locator("[data-tsl-rail]").evaluate((rail) => rail.scrollLeft)).toBeGreaterThan(0);
  // The pointer moved before the click, so by the time the scroll shows, the page has had its
  // chance to react to it.
  expect(await turnOf(still)).toBe("");

  const moving = await visit("/zelmora/one-click-resume/");
  await moving.mouse.move(900, 200);
  // The turn arrives some time after the move, hence the poll. It needs two decimals and the unit:
  // -3.25deg passes, 3deg does not.
  await expect.poll(() => turnOf(moving)).toMatch(/^-?\d+\.\d\ddeg$/);
});
