import { fileURLToPath } from "node:url";
import type { Browser, Page } from "playwright-core";
import { build } from "vite";

export interface TemplateTimes {
  /** From a document of three pages to its pages on the screen, in the slowest design. */
  pagesMs: number;
  /** The first PDF of two pages after the libraries have come. */
  pdfMs: number;
  /** The longest task while the template dialog opens and its densest gallery is scrolled through. */
  galleryTaskMs: number;
}

/** The speed of résumé pages and PDFs in the running product. */
export async function templateTimes(browser: Browser, origin: string): Promise<TemplateTimes> {
  // The moving backdrop is no part of this.
  const page = await browser.newPage({ viewport: { width: 1280, height: 800 }, reducedMotion: "reduce" });
  await page.goto(`${origin}/zelmora/`);
  await page.waitForFunction(() => "ceAnalyzeSource" in window);
  // Neither is what the app still loads when it is idle.
  await page.waitForTimeout(3_000);
  const pagesMs = await page.evaluate(slowestDesign);
  const pdfMs = await page.evaluate(firstPdf);
  await addDialog(page);
  const galleryTaskMs = await page.evaluate(longestTaskOfGallery);
  await page.close();
  return { pagesMs, pdfMs, galleryTaskMs };
}

/** Gives the page `openTemplateDialog`, built as the product is. */
async function addDialog(page: Page): Promise<void> {
  const entry = fileURLToPath(new URL("./testing/open-dialog.tsx", import.meta.url));
  const built = await build({
    configFile: false,
    logLevel: "error",
    base: "/zelmora/",
    define: { "process.env.NODE_ENV": '"production"' },
    oxc: { jsx: { development: false } },
    build: { write: false, lib: { entry, formats: ["iife"], name: "dialog" } },
  });
  for (const file of [built].flat().flatMap((result) => ("output" in result ? result.output : []))) {
    if (file.type === "chunk") await page.evaluate(file.code);
    else await page.addStyleTag({ content: String(file.source) });
  }
}

// The functions below run in the page: they see its published pieces and nothing of this file.

async function slowestDesign(): Promise<number> {
  const published = (name: string) => Reflect.get(window, name);
  const doc = published("rtSampleDoc")("long");
  for (const { id, items } of doc.sections) if (id === "experience") items.push(...items);
  const frame = document.createElement("iframe");
  frame.setAttribute("sandbox", "allow-scripts");
  frame.style.cssText = "position:fixed;inset:0;width:794px;height:3400px;border:0";
  document.body.append(frame);

  const draw = (design: unknown) =>
    new Promise<number>((resolve) => {
      const start = performance.now();
      const listen = ({ data }: MessageEvent) => {
        if (data?.rt !== "bench" || data.type !== "ready") return;
        window.removeEventListener("message", listen);
        resolve(performance.now() - start);
      };
      window.addEventListener("message", listen);
      frame.srcdoc = published("rtBuildHtml")(doc, design, { id: "bench" });
    });
  // Round after round, so that a busy moment of the machine meets one drawing of a design and not all of them.
  const times = new Map<unknown, number[]>();
  for (let round = 0; round < 4; round++) {
    for (const design of published("RT_CATALOG")) times.set(design, [...(times.get(design) ?? []), await draw(design)]);
  }
  frame.remove();
  // The first round brings the fonts.
  return Math.max(...[...times.values()].map(([, ...later]) => later.sort((one, other) => one - other)[1] ?? 0));
}

async function firstPdf(): Promise<number> {
  const published = (name: string) => Reflect.get(window, name);
  const writer = await published("zmLib").pdfWriter();
  const start = performance.now();
  await writer.createPdf(published("buildDocPdf")({ ...published("rtSampleDoc")("long"), variant: "ats" })).getBuffer();
  return performance.now() - start;
}

async function longestTaskOfGallery(): Promise<number> {
  const pause = () => new Promise((resolve) => setTimeout(resolve, 1_000));
  localStorage.setItem("zm_tpl_cols", "4");
  await pause();
  let longest = 0;
  const tasks = new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) longest = Math.max(longest, duration);
  });
  tasks.observe({ type: "longtask" });

  Reflect.get(window, "openTemplateDialog")();
  await pause();
  const gallery = document.querySelector(".rtd-gallery");
  if (!gallery) throw new Error("The template dialog did not open.");
  while (gallery.scrollTop + gallery.clientHeight < gallery.scrollHeight - 1) {
    gallery.scrollTop += 20;
    await new Promise(requestAnimationFrame);
  }
  while (!gallery.querySelector(".rtd-cards:last-child > :last-child iframe")) await pause();
  await pause();
  return longest;
}
