// The script of every page document. It never changes the résumé: the page is a picture, and edits happen in the app.
import type { PageData, PageReport } from "../page-data";
import { startAssist } from "./assist";
import { layOut } from "./layout";
import { flash, markedElement, partOf } from "./places";

const FIRST_LAYOUT_AT_MS = 5_000;
const LAYOUT_AGAIN_AFTER_MS = 60;
/** The browser begins the third frame once the first is on the screen. */
const FRAMES_TO_PAINT = 3;
/** A page that is scrolled out of sight, or in a hidden tab, is given no frames. */
const LONGEST_PAINTING_MS = 250;

const data: PageData = JSON.parse(document.getElementById("rt-data")?.textContent ?? "{}");
const post = (report: PageReport) => parent.postMessage({ rt: data.id, ...report }, "*");

let laidOut = false;
let pending = 0;
let isPainted = false;

function painted() {
  if (!isPainted) post({ type: "painted" });
  isPainted = true;
}

function paintedAfter(frames: number) {
  if (frames) requestAnimationFrame(() => paintedAfter(frames - 1));
  else painted();
}

function layout() {
  // A busy browser may run scripts before anything has a size; measured then, all of the résumé fits on one page.
  if (!document.body.getClientRects().length) return layoutSoon();
  laidOut = true;
  const laid = layOut(data);
  Object.assign(document.documentElement.dataset, { rtReady: laid.pages, rtCut: laid.cut ?? "" });
  post({ type: "ready", ...laid });
  paintedAfter(FRAMES_TO_PAINT);
  setTimeout(painted, LONGEST_PAINTING_MS);
}

function layoutSoon() {
  clearTimeout(pending);
  pending = window.setTimeout(layout, LAYOUT_AGAIN_AFTER_MS);
}

function settled() {
  if (laidOut) layoutSoon();
  else layout();
  // Text may be the first to ask for a further part of a font, and then measures differently.
  document.fonts.addEventListener("loadingdone", layoutSoon);
}

function picture(address: string): Promise<unknown> {
  const image = new Image();
  image.src = address;
  return image.decode();
}

Promise.allSettled([...data.fonts.map((font) => document.fonts.load(font)), ...data.images.map(picture)])
  .then(() => document.fonts.ready)
  .then(settled, settled);
setTimeout(() => laidOut || layout(), FIRST_LAYOUT_AT_MS);

/** The first layout may only have asked for a font, the Thai one above all: paper gets the pages measured with it. */
async function printPages() {
  await document.fonts.ready;
  clearTimeout(pending);
  layout();
  if (!document.documentElement.dataset.rtCut) window.print();
}

window.addEventListener("message", ({ data: request }) => {
  if (request?.rt === data.id && request.type === "print") void printPages();
});
window.addEventListener("afterprint", () => post({ type: "afterprint" }));

if (data.assist) startAssist(post);
if (data.locate) {
  document.addEventListener("click", (event) => {
    const part = partOf(event.target);
    if (!part) return;
    event.preventDefault();
    const hit = markedElement(event.target) ?? (event.target instanceof Element && event.target.closest("[data-rt-s]"));
    if (hit) flash(hit);
    post({ type: "locate", ...part });
  });
}
