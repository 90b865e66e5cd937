import type { Browser } from "playwright-core";

export interface TemplateTimes {
  /** From a document of three pages to its pages on the screen, in the slowest design. */
  pagesMs: number;
  /** The first PDF of two pages after the libraries have come. */
  pdfMs: number;
  /** The longest task while a gallery of 56 live pages is scrolled through. */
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
  const galleryTaskMs = await page.evaluate(longestTaskOfGallery);
  await page.close();
  return { pagesMs, pdfMs, galleryTaskMs };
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
  const published = (name: string) => Reflect.get(window, name);
  const doc = published("rtSampleDoc")("short");
  const gallery = document.createElement("div");
  gallery.style.cssText =
    "position:fixed;inset:0;overflow:auto;display:grid;grid-template-columns:repeat(4,1fr);gap:10px;background:#fff";
  const designs = new Map<Element, unknown>();
  for (const design of published("RT_BUILTIN")) {
    const card = gallery.appendChild(document.createElement("div"));
    card.style.cssText = "aspect-ratio:210/297;overflow:hidden";
    designs.set(card, design);
  }
  document.body.append(gallery);

  let longest = 0;
  const tasks = new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) longest = Math.max(longest, duration);
  });
  tasks.observe({ type: "longtask" });
  // Cards are live near the visible area only, and come to life one at a time.
  const waiting = new Set<Element>();
  const near = new IntersectionObserver(
    (changes) => {
      for (const { target, isIntersecting } of changes) {
        if (isIntersecting) waiting.add(target);
        else if (!waiting.delete(target)) target.replaceChildren();
      }
    },
    { root: gallery, rootMargin: "900px" },
  );
  const drawNext = () => {
    const [card] = waiting;
    if (!card) return;
    waiting.delete(card);
    const frame = card.appendChild(document.createElement("iframe"));
    frame.setAttribute("sandbox", "allow-scripts");
    frame.style.cssText = `width:794px;height:1123px;border:0;transform-origin:0 0;transform:scale(${card.clientWidth / 794})`;
    frame.srcdoc = published("rtBuildHtml")(doc, designs.get(card), { thumb: true, maxPages: 1 });
  };
  for (const card of designs.keys()) near.observe(card);
  while (gallery.scrollTop + gallery.clientHeight < gallery.scrollHeight - 1) {
    gallery.scrollTop += 20;
    await new Promise(requestAnimationFrame);
    drawNext();
  }
  await new Promise((resolve) => setTimeout(resolve, 1_000));
  near.disconnect();
  gallery.remove();
  return longest;
}
