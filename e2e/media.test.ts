/*
 * Exercises the media viewer, the intro film and the tailoring dialog inside the viewer, and
 * checks the media files on disk. The viewer tests open the same gallery of fifty pictures through
 * the global ZMMedia object and read the title and the zoom percentage to learn what a key, the
 * mouse or a touch did. The film tests cover when it plays, what ends it and when it must stay
 * away.
 */
import { readdirSync, statSync } from "node:fs";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { audit } from "./testing/audit";
import { DESKTOP, openBrowser, PHONE } from "./testing/browser";

const { visit } = openBrowser();

const PICTURES = ["ats", "match", "evidence", "tailor", "templates", "shelf", "lock", "review", "rewrite", "voice"];

/** Opens a gallery of fifty pictures of the product; one of them does not exist. */
async function openGallery(page: Page): Promise<void> {
  await page.waitForFunction(() => "ZMMedia" in window);
  await page.evaluate((names) => {
    // Index 2 is the picture that does not exist, shown as "Picture 3". The ten names repeat, so
    // index 10 shows the same file as index 0.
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
  // A picture that fails to load must end the busy state too, or the viewer would seem to load for
  // ever.
  await expect.poll(() => page.locator(".zmm-view.busy").count()).toBe(0);
  await page.getByRole("button", { name: "Next" }).click();
  expect(await shownTitle(page)).toBe("Picture 4");

  // Neither a press on the picture nor a release beside it may take the keys or keep hold of the picture.
  const picture = page.locator(".zmm-view img");
  await picture.hover();
  await page.mouse.down();
  await page.mouse.move(DESKTOP.width / 2, 20);
  await page.mouse.up();
  await picture.hover();
  await page.mouse.wheel(0, -400);
  await expect
    .poll(async () => Number.parseInt((await page.locator(".zmm-percent").textContent()) ?? "", 10))
    .toBeGreaterThan(150);
  // With no button held, moving the mouse must leave the zoomed picture where it is; a changed
  // style would mean that it is still being dragged.
  const zoomed = await picture.getAttribute("style");
  await page.mouse.move(900, 500);
  expect(await picture.getAttribute("style")).toBe(zoomed);
  await page.keyboard.press("0");
  expect(await page.locator(".zmm-percent").textContent()).toBe("100%");
  expect(await audit(page, ".zmm")).toEqual([]);

  await page.keyboard.press("Escape");
  await expect.poll(() => page.locator(".zmm").isVisible()).toBe(false);
});

test("two fingers zoom and turn no page; one swipes to the next picture", async () => {
  const page = await visit("/zelmora/?route=home", { viewport: PHONE, hasTouch: true, isMobile: true });
  await openGallery(page);
  const fingers = await page.context().newCDPSession(page);
  /** Each step says where the fingers are. The gesture brings its own clock: a busy machine must not slow it. */
  const gesture = async (...steps: number[][]) => {
    const began = Date.now() / 1_000;
    // The empty list added at the end lifts all fingers. Two steps therefore give touchStart,
    // touchMove and touchEnd, stamped 0, 20 and 40 milliseconds after the beginning.
    for (const [at, places] of [...steps, []].entries()) {
      await fingers.send("Input.dispatchTouchEvent", {
        type: at === 0 ? "touchStart" : places.length ? "touchMove" : "touchEnd",
        touchPoints: places.map((x, id) => ({ id, x, y: 250 })),
        timestamp: began + at * 0.02,
      });
    }
  };
  const percent = () => page.locator(".zmm-percent").textContent();

  // The fingers go from 40 to 160 pixels apart, four times the distance, hence 400%.
  await gesture([160, 200], [100, 260]);
  await expect.poll(percent).toBe("400%");
  // From 220 to 20 pixels apart would shrink 400% to about 36%, but the zoom stops at 100%.
  await gesture([70, 290], [170, 190]);
  await expect.poll(percent).toBe("100%");
  // One finger moves 160 pixels to the left. Arriving at the second picture also proves that the
  // two pinches before turned no page.
  await gesture([300], [200], [140]);
  await expect.poll(() => shownTitle(page)).toBe("Picture 2");
});

async function staysWithoutFilm(page: Page): Promise<void> {
  await page.waitForFunction(() => "ZmIntro" in window && "CE_INTRO" in window);
  // An absence gives no event to wait for. Once both scripts are there, the film gets a second and
  // a half in which it could still start.
  await page.waitForTimeout(1_500);
  expect(await page.locator(".zmin").count()).toBe(0);
}

test("the film greets and is skipped at once; it stays away from people who want less motion", async () => {
  const page = await visit("/zelmora/", { film: true });
  await page.getByRole("button", { name: "Skip intro" }).click();
  await expect.poll(() => page.getByRole("dialog").count()).toBe(0);

  const still = await visit("/zelmora/", { film: true, reducedMotion: "reduce" });
  await staysWithoutFilm(still);
});

test("the film ends for whoever presses something on the page, and never covers one that is being read", async () => {
  const page = await visit("/zelmora/", { film: true });
  await page.locator(".zmin").waitFor();
  // The event is sent straight to the heading, because a real click would land on whatever covers
  // it.
  await page.locator("h1").dispatchEvent("pointerdown");
  await expect.poll(() => page.locator(".zmin").count()).toBe(0);

  const read = await visit("about:blank", { film: true });
  // The replacement has to be there before the page's own scripts run, hence the blank page first.
  // Every entry asked for by name then seems to lie a minute back, as on a page somebody has been
  // reading for a while.
  await read.addInitScript(() => {
    performance.getEntriesByName = () => [{ startTime: -60_000 } as PerformanceEntry];
  });
  await read.goto("/zelmora/");
  await staysWithoutFilm(read);
});

test("every picture exists in both styles, every film has its poster, and the first two films stay small", () => {
  const path = (name: string) => new URL(`../client/public/${name}`, import.meta.url);
  const named = (folder: string, ending: string) =>
    readdirSync(path(folder))
      .filter((file) => file.endsWith(ending))
      .map((file) => file.slice(0, -ending.length));
  // The image style is switched by rewriting addresses, without asking whether the file is there.
  for (const folder of ["art", "img/icons"]) expect(named(`${folder}/v2`, ".webp")).toEqual(named(folder, ".webp"));
  // This holds in one direction: each mp4 needs a poster, while a picture without a film is
  // allowed.
  expect(named("video", ".webp")).toEqual(expect.arrayContaining(named("video", ".mp4")));

  const MOST_BYTES = { "hero-loop.webm": 900_000, "hero-loop.mp4": 900_000, "intro-45s.mp4": 4_000_000 };
  for (const [film, most] of Object.entries(MOST_BYTES)) {
    expect(statSync(path(`video/zelmora-${film}`)).size, film).toBeLessThanOrEqual(most);
  }
});

test.each([DESKTOP, PHONE])(
  "tailoring in the viewer leaves its bar free: full screen can be reached at $width",
  async (viewport) => {
    const page = await visit("/zelmora/?route=jobs", { viewport, reducedMotion: "reduce" });
    await page.waitForFunction(() => "ZMMedia" in window);
    await page.evaluate(() => {
      const detail = { id: "any", title: "Nurse", company: "Clinic", mediaPlayer: true };
      window.dispatchEvent(new CustomEvent("zm:tailor", { detail }));
    });
    const dialog = page.locator(".zmm-mount .zmd");
    await dialog.waitFor();
    const [region, card] = [await page.locator(".zmm-mount").boundingBox(), await dialog.boundingBox()];
    // If the region has no box, NaN makes the comparison fail instead of letting it pass by
    // accident.
    expect(card?.y).toBeGreaterThanOrEqual(region?.y ?? Number.NaN);
    expect((card?.y ?? 0) + (card?.height ?? 0)).toBeLessThanOrEqual(viewport.height);
    await page.getByRole("button", { name: "Expand workspace to full screen" }).click();
    await page.getByRole("button", { name: "Leave full screen" }).waitFor();
    expect(await dialog.isVisible()).toBe(true);
  },
);
