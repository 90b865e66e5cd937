import { AxeBuilder } from "@axe-core/playwright";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { DESKTOP, openBrowser, PHONE } from "./browser";

const { visit } = openBrowser();

const PICTURES = ["ats", "match", "evidence", "tailor", "templates", "shelf", "lock", "review", "rewrite", "voice"];

/** Opens a gallery of fifty pictures of the product; one of them does not exist. */
async function openGallery(page: Page): Promise<void> {
  await page.waitForFunction(() => "ZMMedia" in window);
  await page.evaluate((names) => {
    const list = Array.from({ length: 50 }, (_, at) => ({
      src: at === 2 ? "art/missing.webp" : `art/${names[at % names.length]}.webp`,
      title: `Picture ${at + 1}`,
    }));
    (window as unknown as { ZMMedia: { open(items: object[]): void } }).ZMMedia.open(list);
  }, PICTURES);
  await page.getByRole("dialog", { name: "Media player" }).waitFor();
}

const shownTitle = (page: Page) => page.locator(".zmm-title").textContent();

test("fifty pictures by keyboard and mouse, one of them missing", async () => {
  const page = await visit("/zelmora/?route=home", { viewport: DESKTOP, reducedMotion: "reduce" });
  await openGallery(page);
  await page.keyboard.press("ArrowRight");
  await page.keyboard.press("ArrowRight");
  expect(await shownTitle(page)).toBe("Picture 3");
  await expect.poll(() => page.locator(".zmm-view.busy").count()).toBe(0);
  await page.getByRole("button", { name: "Next" }).click();
  expect(await shownTitle(page)).toBe("Picture 4");

  await page.locator(".zmm-view img").hover();
  await page.mouse.wheel(0, -400);
  await expect
    .poll(async () => Number.parseInt((await page.locator(".zmm-percent").textContent()) ?? "", 10))
    .toBeGreaterThan(150);
  await page.keyboard.press("0");
  expect(await page.locator(".zmm-percent").textContent()).toBe("100%");
  const { violations } = await new AxeBuilder({ page }).include(".zmm").analyze();
  expect(violations.map(({ id, nodes }) => `${id}: ${nodes[0]?.html}`)).toEqual([]);

  await page.keyboard.press("Escape");
  await expect.poll(() => page.locator(".zmm").isVisible()).toBe(false);
});

test("a finger swipes to the next picture", async () => {
  const page = await visit("/zelmora/?route=home", { viewport: PHONE, hasTouch: true, isMobile: true });
  await openGallery(page);
  const fingers = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", x?: number) =>
    fingers.send("Input.dispatchTouchEvent", { type, touchPoints: x === undefined ? [] : [{ x, y: 300 }] });
  await touch("touchStart", 300);
  for (const x of [260, 200, 140]) await touch("touchMove", x);
  await touch("touchEnd");
  await expect.poll(() => shownTitle(page)).toBe("Picture 2");
});

test("the film greets and is skipped at once; it stays still for people who want less motion", async () => {
  const page = await visit("/zelmora/", { film: true });
  await page.getByRole("button", { name: "Skip intro" }).click();
  await expect.poll(() => page.getByRole("dialog").count()).toBe(0);

  const still = await visit("/zelmora/", { film: true, reducedMotion: "reduce" });
  await still.getByRole("button", { name: "Play the introduction" }).waitFor();
  expect(await still.locator(".zmin video").evaluate((film: HTMLVideoElement) => film.paused)).toBe(true);
});
