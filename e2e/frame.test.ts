/*
 * Opens the app's routes in several screens, languages and states of the network and checks what a
 * visitor sees and what the device remembers. Many tests start on a blank page, so that init
 * scripts and held requests are in place before the app loads for the first time. Requests are
 * held by collecting their routes in an array and are let go with continue(), which makes the
 * order of arrival a matter of the test. The route that the app has settled on is read from
 * localStorage.
 */
import type { Page, Route } from "playwright-core";
import { expect, test } from "vitest";
import { audit } from "./testing/audit";
import { DESKTOP, openBrowser, PHONE } from "./testing/browser";
import { untranslatedTexts } from "./testing/untranslated";

const { visit } = openBrowser();

const ROUTES = [
  "home",
  "jobs",
  "upload",
  "dashboard",
  "career",
  "oneclick",
  "generator",
  "signin",
  "account",
  "admin",
  "meeting",
];

/**
 * Loads the whole page anew for each route, then waits until the fallback has gone and a heading
 * of the app is visible.
 */
async function open(page: Page, route: string) {
  await page.goto(`/zelmora/?route=${route}`);
  // The page's static content has a heading too.
  await page.locator(".seo-app-fallback").waitFor({ state: "detached" });
  await page.locator("h1").first().waitFor();
}

test.each([
  ["phone", PHONE],
  ["desktop", DESKTOP],
])("on a %s every route opens from its address, fits the screen and passes the audit", async (_name, viewport) => {
  const page = await visit("about:blank", { viewport, reducedMotion: "reduce" });
  for (const route of ROUTES) {
    await open(page, route);
    // A soft expectation lets the loop go on, so one run reports the faults of all routes, each
    // under its route's name.
    expect.soft(await audit(page), route).toEqual([]);
  }
});

test.each(["de", "th"])("every painted text of every route has its %s phrase", async (lang) => {
  // The language stands in this first address only. The addresses that open() visits do not name
  // it, so the later routes depend on the device having kept it.
  const page = await visit(`/zelmora/?lang=${lang}`);
  for (const route of ROUTES) {
    await open(page, route);
    expect(await untranslatedTexts(page), route).toEqual([]);
  }
});

/** Runs in the page: notes the heading of every frame. Size observers are the last to run before a frame is painted. */
function noteHeadings(): void {
  // The set keeps each heading once, however many frames show it. It hangs on the window because
  // this function runs in the page and can share no variable with the test.
  const headings = new Set<string>();
  Object.assign(window, { headings });
  // A newly observed element is reported once even if its size has not changed. Disconnecting
  // after each report and observing again in the next frame therefore gives one look per frame.
  const beforePaint = new ResizeObserver(() => {
    const heading = document.querySelector("h1")?.textContent;
    if (heading) headings.add(heading);
    beforePaint.disconnect();
  });
  const everyFrame = () => {
    beforePaint.observe(document.documentElement);
    requestAnimationFrame(everyFrame);
  };
  requestAnimationFrame(everyFrame);
}

test("a German visitor sees no English frame, neither before the dictionary arrives nor when the app takes over", async () => {
  const page = await visit("about:blank", { locale: "de-DE" });
  await page.addInitScript(noteHeadings);
  const headings = () => page.evaluate(() => [...Reflect.get(window, "headings")]);
  const late: Route[] = [];
  // The dictionary's request is stored and left without an answer, so the page has to manage
  // without it until the test lets it go.
  await page.route("**/i18n/de.js*", (route) => void late.push(route));
  // Waiting for the load event, as goto does by default, could hang on the script that is being
  // held back.
  await page.goto("/zelmora/", { waitUntil: "commit" });
  // A size above zero means that at least one frame with a heading has been noted while the
  // dictionary is still on hold.
  await page.waitForFunction(() => Reflect.get(window, "headings").size);
  expect(await page.title()).toContain("Lebenslauf");
  await expect.poll(() => late.length).toBe(1);
  await late[0]?.continue();
  await page.locator(".page h1", { hasText: "Lebenslauf" }).waitFor();
  // One entry is expected for the whole start. A single frame with another heading, before or
  // after the dictionary came, would have added a second.
  expect(await headings()).toEqual([expect.stringContaining("Lebenslauf")]);
});

test("the narrow menu leads to every main route by keyboard alone", async () => {
  const page = await visit("/zelmora/?route=home", { viewport: PHONE });
  for (const [label, route] of [
    ["Jobs", "jobs"],
    ["ATS check", "upload"],
    ["Matches", "dashboard"],
    ["Evidence", "career"],
  ]) {
    await page.getByRole("button", { name: "Open navigation" }).press("Enter");
    await page.locator(".mobile-menu").getByRole("button", { name: label, exact: true }).press("Enter");
    // The stored route changes a moment after the key press, hence the polling. The menu must be
    // gone by then, as its count is taken once without waiting.
    await expect.poll(() => page.evaluate(() => localStorage.getItem("zm_route"))).toBe(route);
    expect(await page.locator(".mobile-menu").count()).toBe(0);
  }
});

test("the language follows the address, the picker and the device's memory", async () => {
  const page = await visit("/zelmora/?lang=th");
  await expect.poll(() => page.locator("html").getAttribute("lang")).toBe("th");
  await page.locator(".zm-lang-btn").click();
  await page.getByRole("option", { name: /Deutsch/ }).click();
  await expect.poll(() => page.locator(".nav-link").nth(3).textContent()).toBe("Nachweise");
  await page.reload();
  // Read once without polling: the language has to be set by the time the reload has finished.
  expect(await page.locator("html").getAttribute("lang")).toBe("de");
  await page.goto("/zelmora/");
  await expect.poll(() => page.locator("html").getAttribute("lang")).toBe("de");
});

/** A page on which nothing is fetched ahead: each screen's code comes when it is asked for. */
async function openWithoutFetchingAhead() {
  const page = await visit("about:blank");
  await page.addInitScript(() => {
    // The callback is dropped and never run, so work that is put off until the browser is idle
    // does not start. This has to be in place before the app's scripts run.
    window.requestIdleCallback = () => 0;
  });
  await page.goto("/zelmora/?route=home");
  await page.locator(".page h1").waitFor();
  return page;
}

const press = (page: Page, route: string) => page.locator(`.nav [data-route="${route}"]`).click();

test("a screen whose code does not arrive says so, and is there when the connection is back", async () => {
  const page = await openWithoutFetchingAhead();
  await page.context().setOffline(true);
  await press(page, "upload");
  await page.getByRole("heading", { name: "This screen could not be shown" }).waitFor();
  await page.context().setOffline(false);
  await page.getByRole("button", { name: "Load again" }).click();
  // The input only has to be in the document, as a file input is often hidden behind a styled
  // button.
  await page.locator(".page input[type=file]").waitFor({ state: "attached" });
});

test("of two screens that are on their way the last one asked for comes, and a reload stays with it", async () => {
  const page = await openWithoutFetchingAhead();
  const late: Route[] = [];
  // Only the first matching request is held, which is the one for the jobs screen. The one for the
  // upload screen, asked for second, passes and overtakes it.
  await page.route(/area-[^/]*\.js$/, (route) => void late.push(route), { times: 1 });
  await press(page, "jobs");
  await press(page, "upload");
  const shown = () => page.evaluate(() => localStorage.getItem("zm_route"));
  await expect.poll(shown).toBe("upload");
  // The jobs code arrives last now. Once the network is quiet it has had its chance to take over
  // the screen, and the route must still be "upload".
  await late[0]?.continue();
  await page.waitForLoadState("networkidle");
  expect(await shown()).toBe("upload");
  await page.reload();
  await page.locator(".page h1").waitFor();
  expect(await shown()).toBe("upload");
});

test("the desktop app's request is kept, whatever screen the address opens on", async () => {
  const request = "d".repeat(20);
  const page = await visit(`/zelmora/?route=jobs&desktop=${request}`);
  await page.locator(".page h1").waitFor();
  // The stored value is searched for the request and not compared with it, so it may hold more
  // than that.
  await expect.poll(() => page.evaluate(() => localStorage.getItem("zm_desktop_req"))).toContain(request);
});
