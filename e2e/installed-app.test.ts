/*
 * Runs the web app inside an imitation of the phone shell and checks what it hands over to the
 * phone. installShell() puts the plugins on the window before the app's scripts start, and
 * whatever the app asks of them is written to a list that the tests read back. It has to be
 * registered on a blank page, ahead of the first visit to the app.
 */
import { expect, test } from "vitest";
import { openBrowser, PHONE } from "./testing/browser";

const { visit } = openBrowser();

/** Runs in the page before its scripts: what the phone shell puts there, remembering what reaches the phone. */
function installShell(launchUrl?: string): void {
  const listeners = new Map<string, (event: object) => void>();
  const reached: string[] = [];
  const done = async () => {};
  const Plugins = {
    App: {
      addListener: (name: string, listener: (event: object) => void) => listeners.set(name, listener),
      getLaunchUrl: async () => launchUrl && { url: launchUrl },
      minimizeApp: async () => reached.push("minimised"),
    },
    Browser: { open: async ({ url }: { url: string }) => reached.push(new URL(url).pathname), close: done },
    Filesystem: { rmdir: done },
    ZelmoraSession: { get: async () => ({}), set: done },
  };
  Object.assign(window, {
    Capacitor: { isNativePlatform: () => true, getPlatform: () => "android", Plugins },
    phone: { reached, press: () => listeners.get("backButton")?.({ canGoBack: false }) },
  });
}

test("in German too, the back button closes the viewer, and after that it leaves the app", async () => {
  const page = await visit("about:blank", { viewport: PHONE, locale: "de-DE" });
  await page.addInitScript(installShell);
  await page.goto("/zelmora/");
  await page.waitForFunction(() => "ZMMedia" in window);
  await page.evaluate(() => Reflect.get(window, "ZMMedia").open([{ src: "/zelmora/icon.svg", title: "Icon" }]));
  const viewer = page.locator(".zmm");
  await viewer.waitFor();

  const pressBack = () => page.evaluate(() => Reflect.get(window, "phone").press());
  const reached = () => page.evaluate(() => Reflect.get(window, "phone").reached);
  await pressBack();
  await viewer.waitFor({ state: "hidden" });
  // The first press is used up by the viewer, so nothing has reached the phone yet. Only the
  // second press minimises the app.
  expect(await reached()).toEqual([]);
  await pressBack();
  expect(await reached()).toEqual(["minimised"]);
});

test("a page that is not the app opens beside it", async () => {
  const page = await visit("about:blank", { viewport: PHONE });
  await page.addInitScript(installShell);
  await page.goto("/zelmora/");
  await page.getByRole("link", { name: "Privacy and data" }).last().click();
  // Just the path is noted, which keeps the port of the server under test out of the comparison.
  expect(await page.evaluate(() => Reflect.get(window, "phone").reached)).toEqual(["/zelmora/privacy-and-data/"]);
  expect(new URL(page.url()).pathname).toBe("/zelmora/");
});

test("the link that started the app is opened once", async () => {
  const page = await visit("about:blank", { viewport: PHONE });
  // The init script runs again on each page load, so the shell goes on naming the same launch
  // address after the app has followed it.
  await page.addInitScript(installShell, "app.zelmora.client://app/open?auth=signin");
  const opened: string[] = [];
  page.on("request", (request) => request.isNavigationRequest() && opened.push(new URL(request.url()).pathname));
  await page.goto("/zelmora/");
  await page.locator("[data-mobile-email-link]").waitFor();
  // A link that was followed again would bring a third navigation. Waiting for a quiet network
  // gives it time to show up in the list.
  await page.waitForLoadState("networkidle");
  expect(opened).toEqual(["/zelmora/", "/zelmora/index.html"]);
});
