import { readFileSync } from "node:fs";
import { createCanvas, loadImage } from "@napi-rs/canvas";
import type { Page } from "playwright-core";
import { RT_BUILTIN } from "../../../core/pages/catalogue/catalogue";
import { rtSampleDoc } from "../../../core/pages/catalogue/sample-document";
import { giveResume, openEditor } from "../testing/in-browser";

const KEYS = " and night shifts";
const MATERIAL = "core/ats/testing/resumes/software-us.txt";

export interface EditorTimes {
  /** From a key to the painted field, and to the painted page: the slowest but one of the keys. */
  fieldMs: number;
  pageMs: number;
  /** Pictures that reached the screen meanwhile with a part of the page missing. */
  flickers: number;
}

/** Typing into a résumé of three pages, with every section of the form open. */
export async function editorTimes(page: Page): Promise<EditorTimes> {
  page.on("dialog", (question) => question.accept());
  const doc = { ...rtSampleDoc("long"), template: RT_BUILTIN[0] ?? null };
  for (const section of doc.sections) {
    if (section.type === "entries" && section.role === "experience") section.items.push(...section.items);
  }
  await giveResume(page, readFileSync(MATERIAL, "utf8"), doc);
  await openEditor(page);
  await page.locator(".de-status", { hasText: "3 pages" }).waitFor();
  while (await page.locator(".de-sum").count()) await page.locator(".de-sum").first().click();
  await page.getByLabel("Bullet 1", { exact: true }).first().press("Control+End");
  // What the app still loads when it is idle is no part of this.
  await page.waitForTimeout(3_000);

  const times: { fieldMs: number; pageMs: number }[] = [];
  for (const key of KEYS) times.push(await press(page, key));
  const slow = (what: keyof (typeof times)[number]) =>
    times.map((time) => time[what]).sort((a, b) => b - a)[1] ?? Number.NaN;

  // Apart from the times, since filming slows the browser down.
  const flickers = await flickersWhile(page, async () => {
    for (const key of KEYS) await press(page, key);
  });
  await page.close();
  return { fieldMs: slow("fieldMs"), pageMs: slow("pageMs"), flickers };
}

async function press(page: Page, key: string) {
  const watch = await page.evaluateHandle(watchNextKey);
  await page.keyboard.type(key);
  return watch.evaluate(({ took }) => took);
}

/** Runs in the page. */
function watchNextKey() {
  const live = () => document.querySelector(".de-main iframe[data-rt-live]");
  const painted = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
  const before = live();
  const pressed = new Promise<Event>((resolve) => addEventListener("keydown", resolve, { once: true }));
  const typed = new Promise((resolve) => addEventListener("input", resolve, { once: true }));
  const took = Promise.all([pressed, typed]).then(async ([{ timeStamp }]) => {
    await painted();
    const fieldMs = performance.now() - timeStamp;
    while (live() === before) await painted();
    return { fieldMs, pageMs: performance.now() - timeStamp };
  });
  return { took };
}

/** A typed letter changes how much ink a page shows by far less than this. */
const LEAST_INK_SHARE = 0.9;
/** Between neighbouring pixels. Text is a little softer in its first picture, and is there all the same. */
const LEAST_EDGE = 16;

async function flickersWhile(page: Page, typing: () => Promise<void>): Promise<number> {
  const pane = await page.locator(".de-main").boundingBox();
  if (!pane) throw new Error("The editor shows no pages.");
  const devtools = await page.context().newCDPSession(page);
  const pictures: string[] = [];
  devtools.on("Page.screencastFrame", ({ data, sessionId }) => {
    pictures.push(data);
    // The last one may come after the filming has ended.
    devtools.send("Page.screencastFrameAck", { sessionId }).catch(() => {});
  });
  await devtools.send("Page.startScreencast", { format: "jpeg" });
  await typing();
  await devtools.send("Page.stopScreencast");
  if (pictures.length < KEYS.length) throw new Error("The screen was not filmed.");

  const context = createCanvas(pane.width, pane.height).getContext("2d");
  const inks: number[] = [];
  for (const picture of pictures) {
    context.drawImage(await loadImage(Buffer.from(picture, "base64")), -pane.x, -pane.y);
    const { data } = context.getImageData(0, 0, pane.width, pane.height);
    // Edges between light and dark: a sidebar without its text has none.
    let edges = 0;
    for (let at = 4; at < data.length; at += 4)
      if (Math.abs((data[at] ?? 0) - (data[at - 4] ?? 0)) > LEAST_EDGE) edges++;
    inks.push(edges);
  }
  const most = Math.max(...inks);
  return inks.filter((ink) => ink < LEAST_INK_SHARE * most).length;
}
