/*
 * Blocks the file of the PDF library, expects a failure that names it, then lifts the block and
 * expects the same call on the same page to succeed, so a failure must not be remembered.
 */
import { expect, test } from "vitest";
import { openBrowser } from "./testing/browser";

const { visit } = openBrowser();

test("a library that could not be fetched comes at the next try, without a reload", async () => {
  const page = await visit();
  await page.waitForFunction(() => "zmLib" in window);
  const load = () =>
    page.evaluate(() =>
      Reflect.get(window, "zmLib")
        .pdfReader()
        .then(
          () => "loaded",
          (failure: Error) => failure.message,
        ),
    );
  const files = /\/pdf\.min-/;
  await page.route(files, (route) => route.abort());
  expect(await load()).toMatch(/^Could not load \/.*\/pdf\.min-/);
  await page.unroute(files);
  expect(await load()).toBe("loaded");
});
