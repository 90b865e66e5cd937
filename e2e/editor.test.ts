/*
 * Edits one résumé in two tabs of the same browser, with the mouse at desktop size and by keyboard
 * and touch at phone size. The phone tab opens before the desktop tab saves, so its later save
 * meets a newer version and has to settle the conflict. Between the steps the test compares the
 * lines drawn in the page's frame, the fields and the downloaded PDF. The steps build on each
 * other: each tab relies on what the other saved last.
 */
import { readFileSync } from "node:fs";
import { getDocument } from "pdfjs-dist/legacy/build/pdf.mjs";
import type { Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import { giveResume, openEditor, pagesIn } from "../client/builder/testing/in-browser";
import { smallResume } from "../client/builder/testing/resume";
import { faultsIn } from "./testing/audit";
import { openBrowser, PHONE } from "./testing/browser";

const { visit } = openBrowser();

const MATERIAL = readFileSync(new URL("resumes/plain.txt", import.meta.url), "utf8");
/**
 * The order matters: an index here is also the index of the printed line, of its mark and of its
 * rewrite in STRONG.
 */
const WEAK = [
  "Responsible for planning the routes",
  "I was responsible for training the drivers",
  "Responsible for checking the vans",
];
const STRONG = ["Planned the routes", "Trained the drivers", "Checked the vans"];

const editor = (page: Page) => page.locator(".de-overlay");
/**
 * The tools may stand in the editor or in a dialog beside it, so both are searched and the last
 * match is taken.
 */
const button = (page: Page, name: string) =>
  page.locator(".de-overlay, .zmd").getByRole("button", { name, exact: true }).last();
/**
 * The labels count from one, so index 0 is "Bullet 1".
 */
const bullet = (page: Page, index: number) => editor(page).getByLabel(`Bullet ${index + 1}`, { exact: true });
const status = (page: Page, text: string) => page.locator(".de-status").getByText(text, { exact: true }).waitFor();
/**
 * Returns a function because expect.poll calls it again and again. A frame that cannot be read at
 * that moment counts as having no lines.
 */
const printedLines = (page: Page) => () =>
  pagesIn(page)
    .locator("[data-rt-l]")
    .allTextContents()
    .catch(() => []);

/** Where a bullet of the page is on the screen. The frame is scaled, which a locator's own click does not know. */
async function pointOf(page: Page, index: number): Promise<[number, number]> {
  // The box is measured inside the frame, in its unscaled coordinates. It is turned into plain
  // data because it has to leave the browser.
  const line = await pagesIn(page)
    .locator("[data-rt-l]")
    .nth(index)
    .evaluate((element) => element.getBoundingClientRect().toJSON());
  return page.locator(".de-main .rt-frame").evaluate((frame, { x, y, height }): [number, number] => {
    // With a frame at left 100 and top 50, a scale of 0.5, and a line at x 40, y 200 and height
    // 20, the point is 100 + 70 × 0.5 = 135 across and 50 + 210 × 0.5 = 155 down. The 30 added to
    // x puts it inside the line instead of on its edge.
    const [{ left, top }, scale] = [frame.getBoundingClientRect(), Number(frame.dataset.rtScale)];
    return [left + (x + 30) * scale, top + (y + height / 2) * scale];
  }, line);
}

/** The text of the PDF that the editor hands over, and how far from the edge it begins in millimetres. */
async function download(page: Page) {
  // The wait has to start together with the key press, or a quick download could be over before
  // anybody listens.
  const [file] = await Promise.all([page.waitForEvent("download"), button(page, "Download PDF").press("Enter")]);
  const pdf = await getDocument({ data: new Uint8Array(readFileSync(await file.path())), verbosity: 0 }).promise;
  const { items } = await (await pdf.getPage(1)).getTextContent();
  // Blank pieces are left out, as they could begin further left than any visible text.
  const texts = items.flatMap((item) => ("str" in item && item.str.trim() ? [item] : []));
  // The fifth number of the transform is the horizontal position in points, 72 to the inch. Text
  // that begins at 79.4 points gives 79.4 × 25.4 / 72 = 28.01, rounded to 28 millimetres.
  const margin = (Math.min(...texts.map(({ transform }) => transform[4])) * 25.4) / 72;
  return { text: texts.map(({ str }) => str).join(" "), margin: Math.round(margin) };
}

const hasFocus = (control: Locator) => control.evaluate((element) => element === document.activeElement);

/** Presses Tab until a button has the focus, then Enter. */
async function tabTo(page: Page, name: string): Promise<void> {
  const target = button(page, name);
  await target.waitFor();
  // The focus is looked at before each Tab, so a button that already has it gets Enter at once.
  // The limit turns a button out of reach into an error instead of an endless loop.
  for (let presses = 0; presses < 20; presses++) {
    if (await hasFocus(target)) return page.keyboard.press("Enter");
    await page.keyboard.press("Tab");
  }
  throw new Error(`Tab does not reach "${name}".`);
}

test("a résumé is edited with the mouse in one tab and by keyboard and finger on a phone in another, and no word is lost", async () => {
  const desk = await visit("/zelmora/", { reducedMotion: "reduce" });
  let mayLeave = false;
  // Covers both tabs. Confirmations are accepted, but a warning before leaving is dismissed until
  // mayLeave is set, which keeps the page and its unsaved words.
  desk
    .context()
    .on("dialog", (question) => (mayLeave || question.type() === "confirm" ? question.accept() : question.dismiss()));
  const doc = smallResume();
  for (const section of doc.sections) if (section.type === "entries") for (const job of section.items) job.lines = WEAK;
  await giveResume(desk, MATERIAL, doc);
  await openEditor(desk);
  // The same context means the same storage. This tab loads the résumé now, before the desktop tab
  // changes it, and so holds an old version later.
  const phone = await desk.context().newPage();
  await phone.setViewportSize(PHONE);
  await phone.goto(desk.url());
  await openEditor(phone);

  // Three passages are marked, rewritten together, taken back together and brought back.
  await desk.keyboard.down("Control");
  // Control stays down for all the clicks. Each turn waits for its own mark in the list, so no
  // click comes before the last one has counted.
  for (const index of WEAK.keys()) {
    await desk.mouse.click(...(await pointOf(desk, index)));
    await desk.locator(".za-marks li").nth(index).waitFor();
    await desk.locator(".za-card.ghost").waitFor();
  }
  await desk.keyboard.up("Control");
  await button(desk, "Rewrite").click();
  await desk.getByRole("heading", { name: "Review 3 rewrites" }).waitFor();
  expect(await faultsIn(desk, ".zmd")).toEqual([]);
  await button(desk, "Apply 3 changes").click();
  await expect.poll(printedLines(desk)).toEqual(STRONG);
  // One undo must bring back all three lines, so the rewrites count as a single step. The "Redo
  // (1)" below says the same.
  await desk.keyboard.press("Control+z");
  await expect.poll(printedLines(desk)).toEqual(WEAK);
  await button(desk, "Redo (1)").click();
  await expect.poll(printedLines(desk)).toEqual(STRONG);
  await button(desk, "Clear").click();

  // The margin is moved on the page.
  const [edge] = await pointOf(desk, 0);
  await desk.mouse.click(...(await pointOf(desk, 0)), { button: "right" });
  await button(desk, "Spacing and margins").click();
  await desk.getByLabel("Page margin").press("End");
  // The frame may be unreadable while it is redrawn. The 0 given then can never pass the limit, so
  // the poll simply goes on.
  await expect.poll(async () => (await pointOf(desk, 0).catch(() => [0]))[0]).toBeGreaterThan(edge + 20);
  expect(await faultsIn(desk, ".de-overlay")).toEqual([]);
  await desk.keyboard.press("Escape");

  // Neither a network that is gone nor a reload takes what was typed.
  await editor(desk).getByLabel("Headline").fill("Head of dispatch");
  await desk.context().setOffline(true);
  await button(desk, "Save changes").click();
  await editor(desk).getByRole("alert").getByText("could not be reached").waitFor();
  await desk.context().setOffline(false);
  // The reload is started by a timer, so that evaluate can return before the page is held up by
  // the question. Here that question is dismissed.
  const [asked] = await Promise.all([
    desk.waitForEvent("dialog"),
    desk.evaluate(() => void setTimeout(() => location.reload())),
  ]);
  expect(asked.type()).toBe("beforeunload");
  await button(desk, "Save changes").click();
  await status(desk, "Saved");
  const printed = await download(desk);
  for (const words of [...STRONG, "Head of dispatch"]) expect(printed.text).toContain(words);
  // The slider was moved to its end, and the printed text must begin where that setting puts it.
  expect(printed.margin).toBe(28);

  // A finger holds a line for its tools, and once one is marked a tap marks the next.
  const screen = await phone.context().newCDPSession(phone);
  // With a locator the finger stays down until the locator appears, which makes it a long press.
  // Without one the touch is lifted at once and is a tap.
  const touch = async (index: number, until?: Locator) => {
    const [x, y] = await pointOf(phone, index);
    const down = screen.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: [{ x, y }] });
    await until?.waitFor();
    // Without waiting for an answer a tap is short, however busy the machine is.
    await Promise.all([down, screen.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] })]);
  };
  await phone.keyboard.press("Escape");
  await touch(2, button(phone, "Mark it"));
  await button(phone, "Mark it").press("Enter");
  await phone.getByText("1 passage marked").waitFor();
  await touch(0);
  await phone.getByText("2 passages marked").waitFor();
  await button(phone, "Clear").press("Enter");

  // The other tab still shows the old text. Its marks are set from the fields.
  await button(phone, "Open editing panel").press("Enter");
  await editor(phone).getByLabel("Headline").fill("Fleet lead");
  expect(await faultsIn(phone, ".de-overlay")).toEqual([]);
  await pagesIn(phone).getByText("Fleet lead").waitFor();
  for (const index of WEAK.keys()) {
    // From the second bullet on, Escape must first give the focus back to the bullet marked
    // before. Otherwise somebody on the keyboard would lose their place.
    if (index) {
      await phone.keyboard.press("Escape");
      await expect.poll(() => hasFocus(bullet(phone, index - 1))).toBe(true);
    }
    await bullet(phone, index).press("Alt+Enter");
    await tabTo(phone, "Mark it");
    await phone.locator(".za-marks li").nth(index).waitFor();
  }
  // The button to apply exists only after the rewriting. The helper waits for it to appear before
  // it starts to press Tab.
  await tabTo(phone, "Rewrite");
  await tabTo(phone, "Apply 3 changes");
  await expect.poll(printedLines(phone)).toEqual(STRONG);
  await phone.keyboard.press("Control+z");
  await expect.poll(printedLines(phone)).toEqual(WEAK);
  await phone.keyboard.press("Control+y");

  await button(phone, "Save changes").press("Enter");
  // The desktop tab has saved since this tab loaded, so the save is not simply carried out and the
  // other version is offered.
  await tabTo(phone, "Show the other version");
  await pagesIn(phone).getByText("Head of dispatch").waitFor();
  // Undo leaves the other version and returns to this tab's text. The second save then goes
  // through.
  await phone.keyboard.press("Control+z");
  await button(phone, "Save changes").press("Enter");
  await status(phone, "Saved");
  // Saving must not drop the focus, or the next key press would start from somewhere else.
  expect(await hasFocus(button(phone, "Save changes"))).toBe(true);
  const { text } = await download(phone);
  for (const words of [...STRONG, "Fleet lead"]) expect(text).toContain(words);

  await desk.reload();
  await openEditor(desk);
  // The desktop tab now loads what the phone saved last, not its own earlier headline.
  expect(await editor(desk).getByLabel("Headline").inputValue()).toBe("Fleet lead");

  // Whoever reloads all the same finds the words again, and the saved ones behind them.
  await editor(desk).getByLabel("Headline").fill("Head of fleet");
  // From here on the warning before leaving is accepted, so the reload really happens with unsaved
  // words.
  mayLeave = true;
  await desk.reload();
  await openEditor(desk);
  expect(await editor(desk).getByLabel("Headline").inputValue()).toBe("Head of fleet");
  // The unsaved headline came back as one step on top of the saved résumé, so a single undo
  // reaches the saved one.
  await button(desk, "Undo (1)").click();
  expect(await editor(desk).getByLabel("Headline").inputValue()).toBe("Fleet lead");
});
