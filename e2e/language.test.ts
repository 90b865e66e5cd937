import { expect, test } from "vitest";
import { openBrowser } from "./testing/browser";

const { visit } = openBrowser();

test("from the page written in German English is one choice away, also for somebody who reads English already", async () => {
  const page = await visit("/zelmora/?lang=en");
  await page.goto("/zelmora/de/");
  expect(await page.locator(".zm-lang-code").textContent()).toBe("EN");
  await page.locator(".zm-lang-btn").click();
  await page.getByRole("option", { name: "English" }).click();
  await page.waitForURL((address) => address.pathname === "/zelmora/");
  await expect.poll(() => page.locator("html").getAttribute("lang")).toBe("en");
});

test("only a page in Thai asks for Thai letters, and gets them from the own origin", async () => {
  const page = await visit("/zelmora/", { locale: "de-DE" });
  const fonts: string[] = [];
  page.on("response", (response) => {
    if (response.url().includes("thai-font")) fonts.push(`${response.status()} ${new URL(response.url()).pathname}`);
  });
  await page.reload({ waitUntil: "networkidle" });
  expect(fonts).toEqual([]);
  await page.goto("/zelmora/?lang=th", { waitUntil: "networkidle" });
  expect(fonts).toEqual(["200 /zelmora/thai-font.css", "200 /zelmora/thai-font.woff2"]);
});
