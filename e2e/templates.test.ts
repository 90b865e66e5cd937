// How a résumé leaves: what the pages show is what the backend prints, and what the device writes can be read.
import { readFile } from "node:fs/promises";
import { getDocument } from "pdfjs-dist/legacy/build/pdf.mjs";
import type { Frame, Page } from "playwright-core";
import { expect, inject, test } from "vitest";
import { atsCheckResume } from "../core/ats/check";
import { atsReadPdf } from "../core/ats/pdf-text";
import { atsProfileFromText } from "../core/ats/profile/profile";
import type { TemplateSpec } from "../core/contract/design";
import type { ResumeDoc } from "../core/contract/resume";
import { RT_CATALOG } from "../core/pages/catalogue/catalogue";
import { rtSampleDoc } from "../core/pages/catalogue/sample-document";
import { rtBuildHtml } from "../core/pages/page-document";
import { printOf } from "../core/reading/print/runs";
import { readResume } from "../core/reading/read";
import { unaccountedIn } from "../core/reading/testing/accounting";
import { faultsInReading } from "../core/reading/testing/round-trip";
import { openBrowser } from "./testing/browser";
import { longCareer, section, tooMuchOfEverything, wordsMissing } from "./testing/long-resumes";
import { laidOut } from "./testing/resume-pages";

const { visit } = openBrowser();

/** A piece of text on one line, and where the line lies on its page in pixels. */
interface Line {
  /**
   * Counted from 0, for screen and PDF alike; `movedLines` adds 1 for its report.
   */
  page: number;
  text: string;
  /**
   * On the screen, the upper edge of the line's first sign; in a PDF, the baseline, which then
   * stands in `bottom` too.
   */
  top: number;
  bottom: number;
}

/** The lines of every text on the pages in a frame. */
function linesOnScreen(frame: Frame): Promise<Line[]> {
  return frame.evaluate(() => {
    const lines: { page: number; text: string; top: number; bottom: number }[] = [];
    for (const [page, sheet] of [...document.querySelectorAll(".rt-page")].entries()) {
      // Heights are taken from the sheet's own upper edge, so they do not depend on how the pages
      // are stacked in the frame.
      const above = sheet.getBoundingClientRect().top;
      const texts = document.createTreeWalker(sheet, NodeFilter.SHOW_TEXT);
      while (texts.nextNode()) {
        const node = texts.currentNode;
        let line: { page: number; text: string; top: number; bottom: number } | undefined;
        // Each visible sign is measured by itself, since a text node does not tell where it wraps.
        // The `u` flag keeps a character outside the basic plane whole; its length is then 2,
        // which `setEnd` needs.
        for (const { index, 0: sign } of (node.textContent ?? "").matchAll(/\S/gu)) {
          const range = document.createRange();
          range.setStart(node, index);
          range.setEnd(node, index + sign.length);
          const [box] = range.getClientRects();
          // No box or no width means that the sign is not drawn on its own: hidden text, for
          // example.
          if (!box?.width) continue;
          // More than 2 pixels away from the line's first sign begins a new line. `line` starts
          // anew with each text node, so words of different nodes are separate entries even side
          // by side.
          if (!line || Math.abs(line.top - (box.top - above)) > 2) {
            line = { page, text: "", top: box.top - above, bottom: box.bottom - above };
            lines.push(line);
          }
          line.text += sign;
        }
      }
    }
    return lines;
  });
}

const PIXELS_PER_POINT = 96 / 72;

/** Everything that stands on one line of a PDF's page, from left to right. */
async function linesInPdf(pdf: string): Promise<Line[]> {
  const file = await getDocument({ data: new Uint8Array(Buffer.from(pdf, "base64")), verbosity: 0 }).promise;
  const lines: Line[] = [];
  for (let page = 0; page < file.numPages; page++) {
    const sheet = await file.getPage(page + 1);
    const { height } = sheet.getViewport({ scale: 1 });
    const { items } = await sheet.getTextContent();
    const texts = items.flatMap((item) => ("str" in item ? [item] : []));
    for (const { str, transform } of texts.sort((one, other) => one.transform[4] - other.transform[4])) {
      // PDF heights grow upwards from the lower edge, screen heights downwards. On a page 842
      // points high, y = 692 gives (842 − 692) × 4/3 = 200 pixels.
      const baseline = (height - transform[5]) * PIXELS_PER_POINT;
      // Columns side by side can fall into the same line here, which is why `movedLines` looks for
      // a text within a line and not for an equal one.
      const known = lines.find((line) => line.page === page && Math.abs(line.top - baseline) < 1);
      if (known) known.text += str;
      else lines.push({ page, text: str, top: baseline, bottom: baseline });
    }
  }
  return lines;
}

/** Fonts may spell letters together, and designs write in capitals. */
const letters = (text: string) => text.normalize("NFKC").toLowerCase().replace(/\s/g, "");

/** The lines on the screen that are not on the same page and the same height of the PDF. */
function movedLines(screen: readonly Line[], pdf: readonly Line[]): string[] {
  // The baseline must lie between the edges of the screen's line, with 1 pixel to spare below: for
  // top 100 and bottom 118, 110 and 118.5 pass, 119 does not.
  const isPrinted = ({ page, text, top, bottom }: Line) =>
    pdf.some(
      (line) =>
        line.page === page && line.top > top && line.top < bottom + 1 && letters(line.text).includes(letters(text)),
    );
  return screen.filter((line) => !isPrinted(line)).map(({ page, text }) => `page ${page + 1}: ${text}`);
}

/**
 * Sends document and design as plain data to the backend, which answers with the PDF in base64 and
 * its number of pages. The design's id goes into the failure message, as many designs are printed
 * in one test.
 */
async function printed(design: TemplateSpec, doc = rtSampleDoc()): Promise<{ pdf: string; pages: number }> {
  const body = { action: "ce_resume_pdf", ownerKey: "u_0123456789abcdef", doc, template: design };
  const reply = await fetch(`${inject("origin")}/functions/v1/merkavo-cv`, {
    method: "POST",
    // One that stood idle between two designs may close as it is used again.
    headers: { "content-type": "application/json", connection: "close" },
    body: JSON.stringify(body),
  });
  expect(reply.status, design.id).toBe(200);
  return reply.json();
}

const readAsSystemsDo = (pdf: string) => atsReadPdf(Buffer.from(pdf, "base64"), { getDocument });

/**
 * Only single-column designs are held to it: there 90 passes and 89 is a fault.
 */
const LEAST_SCORE = 90;

/** What our own check holds against the sample in a design. Columns cost points whatever a design does. */
async function faultsInCheck({ layout }: TemplateSpec, pdf: string): Promise<string[]> {
  const read = await readAsSystemsDo(pdf);
  const { score } = atsCheckResume(read);
  const print = printOf(read.pageItems) ?? [];
  const { location, email } = atsProfileFromText(print);
  return [
    ...(layout === "single" && score < LEAST_SCORE ? [`scores ${score}`] : []),
    ...(location === "Bristol, United Kingdom" ? [] : [`the place is "${location}"`]),
    ...(email === "mara.ellison@example.com" ? [] : [`the address is "${email}"`]),
    ...(read.pages === 2 ? [] : [`has ${read.pages} pages`]),
    ...faultsInReading(rtSampleDoc(), print),
  ];
}

/**
 * Two checks in turn: first whether words are missing from the file, and only if none are, whether
 * our reader leaves text unaccounted for. An empty list means that both hold.
 */
async function wordsLost(design: TemplateSpec, doc: ResumeDoc): Promise<string[]> {
  const { pageItems } = await readAsSystemsDo((await printed(design, doc)).pdf);
  const lost = wordsMissing(
    doc,
    pageItems
      .flat()
      .map(({ str }) => str)
      .join(""),
  );
  return lost.length
    ? [`loses ${lost.length} words, from "${lost[0]}" on`]
    : unaccountedIn(readResume(printOf(pageItems) ?? []));
}

/** Firefox, and every viewer built on its PDF reader, paints a gradient of this kind pink. */
const UNKNOWN_GRADIENT = "/ShadingType 1";

/** How many designs are looked at side by side. */
const AT_ONCE = 4;

test("every design prints what it shows, on two pages that our check can read, and every word of a long career", async () => {
  // A shared queue: each `compare` takes the next design as soon as it is done with one. `pop`
  // runs without a pause, so no design is taken twice.
  const waiting = [...RT_CATALOG];
  const faults: Record<string, string[]> = {};

  async function compare() {
    const page = await visit("/zelmora/privacy-and-data/");
    for (let design = waiting.pop(); design; design = waiting.pop()) {
      // Started without waiting, so the backend prints while the browser lays the same document
      // out; the result is collected further down.
      const paper = printed(design);
      const html = rtBuildHtml(rtSampleDoc(), design);
      await page.evaluate((srcdoc) => {
        const frame = document.createElement("iframe");
        frame.setAttribute("sandbox", "allow-scripts allow-modals");
        Object.assign(frame, { srcdoc, width: 794, height: 3_000 });
        document.body.replaceChildren(frame);
      }, html);
      const frame = await (await page.waitForSelector("iframe")).contentFrame();
      if (!frame) throw new Error("The frame has no page.");
      await laidOut(frame);
      const screen = await linesOnScreen(frame);
      const { pdf, pages } = await paper;
      const moved = movedLines(screen, await linesInPdf(pdf));
      const found = [...moved, ...(await faultsInCheck(design, pdf)), ...(await wordsLost(design, longCareer()))];
      if (Buffer.from(pdf, "base64").includes(UNKNOWN_GRADIENT))
        found.push("has a gradient that Firefox does not know");
      // Pages count from 0, hence the 1. A wrong number of pages alone is entered with an empty
      // list, which still makes `faults` differ from `{}`.
      if (found.length || pages !== 1 + Math.max(...screen.map((line) => line.page))) faults[design.id] = found;
    }
  }
  await Promise.all(Array.from({ length: AT_ONCE }, compare));
  expect(faults).toEqual({});
}, 900_000);

test("a name in capitals and a Thai one are found as they are written, and initials in the place of a photo are no text", async () => {
  const design = RT_CATALOG.find(({ id }) => id === "chronicle");
  if (!design) throw new Error("There is no such design.");
  const doc = rtSampleDoc("short", false);
  // The ß is what makes this hard: capitals usually turn it into SS, and lower case does not bring
  // it back. The file has to hold the letter itself.
  doc.identity = { name: "Jörg Weißenböck", headline: "ร้านน้ำชาลำพูน" };
  const { pdf } = await printed({ ...design, nameType: { ...design.nameType, case: "upper" } }, doc);
  const text = (await readAsSystemsDo(pdf)).pageItems.flat().map(({ str }) => str);
  expect(text.join(" ").toLowerCase()).toContain("jörg weißenböck");
  expect(text.join("")).toContain(doc.identity.headline);
  // `text` is a list, so this asks whether a piece is exactly "JW".
  expect(text).not.toContain("JW");
});

test.each([
  ["main", "regent"],
  ["main", "atrium"],
  ["side", "granite"],
] as const)("every type of section goes on from page to page in the %s column of %s", async (column, id) => {
  const design = RT_CATALOG.find((known) => known.id === id);
  // If the id is unknown, `design &&` yields undefined, which is not equal to an empty list, so
  // the test fails instead of passing unchecked.
  expect(design && (await wordsLost(design, tooMuchOfEverything(column)))).toEqual([]);
});

/** The app once it has loaded what it needs for résumés. */
async function withTemplates(): Promise<Page> {
  // The moving backdrop would keep the browser from being idle.
  const page = await visit("/zelmora/?route=upload", { reducedMotion: "reduce" });
  // The tests below call functions by their names on the window, so none may begin before they are
  // there.
  await page.waitForFunction(() => "ceAnalyzeSource" in window);
  return page;
}

/** What stands on the window under a public name, called with plain values. */
function call(page: Page, name: string, ...values: unknown[]): Promise<unknown> {
  // `evaluate` passes a single argument, so name and values travel as one array and are taken
  // apart again in the page.
  return page.evaluate(([name, ...values]) => Reflect.get(window, String(name))(...values), [name, ...values]);
}

test("the device writes its own PDF, with letters of every kind from the own origin", async () => {
  const page = await withTemplates();
  const doc = rtSampleDoc("short", false);
  doc.variant = "ats";
  doc.theme = { bodyFont: "serif" };
  doc.identity.headline = "ผู้จัดการน้ำ Łódź";
  const [download] = await Promise.all([page.waitForEvent("download"), call(page, "ceDownloadDoc", doc, "mara.pdf")]);
  expect(download.suggestedFilename()).toBe("mara.pdf");
  const file = await getDocument({ data: new Uint8Array(await readFile(await download.path())), verbosity: 0 }).promise;
  expect(await file.getMarkInfo()).toMatchObject({ Marked: true });
  const { items } = await (await file.getPage(1)).getTextContent();
  const text = items.map((item) => ("str" in item ? item.str : "")).join("");
  expect(text).toContain("ผู้จัดการน้ำ Łódź");
});

test("printing opens the dialog once, with the pages laid out in their fonts, and leaves no frame behind", async () => {
  const page = await withTemplates();
  // Without a screen no dialog opens: the page says what it would print.
  await page.addInitScript(() => {
    // Init scripts run in frames too, so this also replaces the `print` of a frame made for
    // printing. `afterprint` is sent by hand, as a closed dialog would.
    window.print = () => {
      const printed = { pages: document.querySelectorAll(".rt-page").length, fonts: document.fonts.status };
      parent.postMessage({ printed }, "*");
      window.dispatchEvent(new Event("afterprint"));
    };
  });
  // The font comes 300 ms late, so printing that did not wait for it would not report "loaded".
  await page.route("**/noto-sans-thai/files/*", (route) => setTimeout(() => route.continue(), 300));
  const doc = rtSampleDoc();
  doc.identity.name = "ศิริพร วัฒนกุล";
  // More pages than a preview shows.
  doc.sections.push(...Array.from({ length: 8 }, () => section({ items: ["Annex"], breakBefore: true })));
  const printed = await page.evaluate(async (doc) => {
    const dialogs: unknown[] = [];
    // Listening has to begin before the print starts; messages without `printed` are passed over.
    window.addEventListener("message", ({ data }) => data.printed && dialogs.push(data.printed));
    await Reflect.get(window, "ceTemplatePrint")(doc);
    // If a frame is left behind, this never ends and the test runs into its timeout.
    while (document.querySelector("iframe")) await new Promise(requestAnimationFrame);
    return dialogs;
  }, doc);
  // The sample fills 2 pages and each of the 8 annexes begins a new one, which makes 10. One entry
  // in the list means one dialog.
  expect(printed).toEqual([{ pages: 10, fonts: "loaded" }]);
});

test("an uploaded original shows its pages again, and the design that was read from them", async () => {
  const page = await withTemplates();
  const bytes = [...(await readFile("e2e/resumes/two-column.pdf"))];
  const result = await page.evaluate(async (bytes) => {
    const piece = (name: string) => Reflect.get(window, name);
    const notes: string[] = [];
    const file = new File([new Uint8Array(bytes)], "two-column.pdf");
    const digest = "c".repeat(64);
    const reply = await piece("ceAnalyzeSource")(file, true, digest, "", (note: string) => notes.push(note));
    const { source } = await piece("ceApi")("ce_source_get", { sourceId: reply?.sourceId });
    const { sources } = await piece("ceApi")("ce_sources");
    const picture = new Image();
    picture.src = source.pageUrls[0];
    await picture.decode();
    return { notes, sources, width: picture.naturalWidth };
  }, bytes);
  // Lists must match in length here, so exactly these two notes and a single source are expected.
  expect(result).toMatchObject({ notes: ["working", "done"], sources: [{ hasDesign: true }], width: 1240 });
});

test("the portrait of an uploaded PDF is found where it stands, and sent once", async () => {
  const page = await withTemplates();
  const sheet = await page.context().newPage();
  await sheet.setContent(`<style>@page { size: A4; margin: 0 }</style><h1>Erika Beispiel</h1>
    <img style="position: absolute; left: 21mm; top: 29.7mm; width: 42mm; height: 42mm; border-radius: 50%">`);
  await sheet.locator("img").evaluate(async (photo: HTMLImageElement) => {
    const canvas = document.createElement("canvas");
    Object.assign(canvas, { width: 200, height: 200 });
    const dots = new ImageData(200, 200);
    // No two dots alike, as in a photograph.
    for (const at of dots.data.keys()) dots.data[at] = at % 4 === 3 ? 255 : (at * at) % 211;
    canvas.getContext("2d")?.putImageData(dots, 0, 0);
    photo.src = canvas.toDataURL();
    await photo.decode();
  });
  const bytes = [...(await sheet.pdf({ preferCSSPageSize: true }))];
  const { photoBox, again } = await page.evaluate(async (bytes) => {
    // Both calls send the same bytes under the same digest: the first is answered with the place
    // of the photo, the second with the word that it is already there.
    const capture = () =>
      Reflect.get(window, "ceAnalyzeSource")(new File([new Uint8Array(bytes)], "cv.pdf"), true, "d".repeat(64), "");
    const { photoBox } = await capture();
    return { photoBox, again: await capture() };
  }, bytes);
  expect(photoBox).toMatchObject({ page: 1, shape: "circle" });
  // Shares of an A4 page, 210 by 297 mm: left 21/210 = 10 %, top 29.7/297 = 10 %, right 63/210 =
  // 30 %, bottom 71.7/297 = 24.1 %, rounded to 24.
  expect(photoBox.box.map((edge: number) => Math.round(edge * 100))).toEqual([10, 10, 30, 24]);
  expect(again).toMatchObject({ hasPhoto: true });
});

test("a portrait is cut to the frame of its shape", async () => {
  const page = await withTemplates();
  const sizes = await page.evaluate(async () => {
    const canvas = document.createElement("canvas");
    Object.assign(canvas, { width: 2000, height: 2400 });
    const context = canvas.getContext("2d");
    // The whole picture is opaque, so a clear corner can come only from the cut.
    context?.fillRect(0, 0, 2000, 2400);
    const crop = Reflect.get(window, "ceCropPhoto");
    const shape = Reflect.get(window, "ceShapePhoto");
    const photo = canvas.toDataURL();
    const cuts = [
      crop(canvas, [0.25, 0.25, 0.75, 0.75], "circle"),
      crop(canvas, [0, 0, 1, 1], "square"),
      await shape(photo, "circle"),
      await shape(photo, "square"),
    ];
    const told = cuts.map(async (address: string) => {
      const picture = new Image();
      picture.src = address;
      await picture.decode();
      const corner = document.createElement("canvas").getContext("2d");
      corner?.drawImage(picture, 0, 0);
      const isClear = corner?.getImageData(0, 0, 1, 1).data[3] === 0;
      // "data:image/" is 11 characters long, so the next three are "png" or "jpe".
      return `${picture.naturalWidth} × ${picture.naturalHeight} ${address.slice(11, 14)} ${isClear ? "clear" : "full"}`;
    });
    // A strip of 0.005 × 2000 = 10 pixels is too narrow for a portrait, and the answer is null
    // instead of a picture.
    return [crop(canvas, [0, 0, 0.005, 1], "square"), ...(await Promise.all(told))];
  });
  expect(sizes).toEqual([
    null,
    "350 × 420 png clear",
    "350 × 420 jpe full",
    "480 × 480 png clear",
    "480 × 600 jpe full",
  ]);
});
