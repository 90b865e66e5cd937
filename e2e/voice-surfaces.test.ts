/*
 * Takes calls and bookings with a voice assistant through the pages where they appear, by mouse
 * and by keyboard, in several languages and window sizes. Most tests share one product, its speech
 * server and one browser that plays a recording as the microphone, all started once before them.
 * The booking test uses the pages of openBrowser instead. The last test switches the greeting of
 * the shared product to German, so the first one, which waits for the English greeting, has to run
 * before it.
 */
import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { recording } from "../backend/voice/testing/recorded-speech";
import { speechServer } from "../backend/voice/testing/speech-server";
import { changeSession, existingAccount } from "./testing/accounts";
import { firstAdministrator, openTab } from "./testing/administrator";
import { press, shown } from "./testing/all-tools";
import { audit } from "./testing/audit";
import { DESKTOP, openBrowser, PHONE, skipGreetings } from "./testing/browser";
import { browserThatPlays, callOn, openForCall, startCall } from "./testing/calls";
import { startProduct } from "./testing/product";
import { untranslatedTexts } from "./testing/untranslated";

const TABLET = { width: 768, height: 1_000 };

const { visit } = openBrowser();

let speech: Awaited<ReturnType<typeof speechServer>>;
let product: Awaited<ReturnType<typeof startProduct>>;
let caller: Awaited<ReturnType<typeof browserThatPlays>>;

beforeAll(async () => {
  // The speech server comes first because the product is started with its settings.
  speech = await speechServer(new Map());
  product = await startProduct(speech.settings, ["--admin-link", "chief@example.com"]);
  caller = await browserThatPlays(recording(20_000));
});
// The question marks matter when the start failed halfway: what did start is still closed, and the
// first error is not hidden by a second one. The speech server goes last, after the product that
// uses it.
afterAll(async () => {
  await caller?.close();
  await product?.stop();
  speech?.close();
});

/** Written by the browser's own formats. */
const TIME = /\d\d:\d\d$/;

/** Nothing that keeps somebody from using a part of the page, in none of its languages. */
async function isSound(page: Page, part: string): Promise<void> {
  // Waits for animations that run once, so that nothing is judged half faded in. Those that repeat
  // are passed over, since an endless one would keep this waiting for good.
  await page.waitForFunction(
    () =>
      !document.getAnimations().some((one) => one.effect?.getTiming().iterations === 1 && one.playState === "running"),
  );
  const untranslated = (await untranslatedTexts(page, part)).filter((text) => !TIME.test(text));
  // Both lists are compared with an empty one in a single step, so a failure shows the findings of
  // the audit and the untranslated texts together.
  expect([...(await audit(page, part)), ...untranslated]).toEqual([]);
}

/** Shows Odalie's card to somebody whose résumé has been diagnosed. */
async function toHerCard(page: Page): Promise<void> {
  // The address is built from the page's own origin because callers come from different servers.
  await page.goto(`${new URL(page.url()).origin}/zelmora/?route=career`);
  await page.getByRole("button", { name: /^What we found/ }).click();
  await page.getByRole("dialog").waitFor();
  // The findings open as a dialog over the page, which has to be closed before the card can be
  // used.
  await page.keyboard.press("Escape");
  await page.getByRole("heading", { name: "Odalie's voice review" }).waitFor();
}

test("a call begins on the guided road, goes along to other pages, and ends from there", async () => {
  const page = await caller.newPage();
  await skipGreetings(page.context());
  await page.setViewportSize(DESKTOP);
  await openForCall(page, product.origin);
  await toHerCard(page);
  await press(page, "Talk now");
  await press(page, "Start the call");
  await isSound(page, ".zmd");
  // The button that opened the dialog has the same name, hence the search inside the dialog. The
  // call begins only here, so the dialog could be checked before it.
  await page.getByRole("dialog").getByRole("button", { name: "Start the call" }).click();

  const conversation = page.getByRole("log", { name: "Conversation with Odalie" });
  await conversation.getByText("Hello, I'm Odalie").waitFor();
  const panel = page.locator(".zmv-panel");
  // Muted on this page and unmuted from the bar on the next, which shows that both work on the
  // same running call.
  await panel.getByRole("button", { name: "Mute" }).click();
  await panel.getByRole("button", { name: "Turn the microphone on" }).waitFor();
  await isSound(page, "html");

  await page.locator(".nav").getByRole("button", { name: "Jobs" }).click();
  const bar = page.locator(".zmv-bar");
  await bar.getByText("your microphone is off").waitFor();
  await bar.getByRole("button", { name: "Unmute" }).click();
  await bar.getByText("in the call").waitFor();
  const chat = bar.getByRole("button", { name: "Expand Odalie call", exact: true });
  // Opened by key, so the focus starts on this button; once Escape has closed the sheet, it has to
  // be back there.
  await chat.press("Enter");
  const sheet = page.getByRole("dialog", { name: "Talk to Odalie" });
  await sheet.getByText("Hello, I'm Odalie").waitFor();
  await page.keyboard.press("Escape");
  await sheet.waitFor({ state: "detached" });
  expect(await chat.evaluate((button) => button === document.activeElement)).toBe(true);

  await bar.getByRole("button", { name: "End the call" }).click();
  await bar.waitFor({ state: "detached" });
  // With the bar gone, the sheet is opened by the event to see that the ended call can still be
  // read and started again.
  await page.evaluate(() => window.dispatchEvent(new Event("zm-open-odalie")));
  await sheet.getByText("Call ended").first().waitFor();
  await sheet.getByRole("button", { name: "Talk again" }).waitFor();
});

test("the call bar goes where it is dragged, and is there again on the next visit", async () => {
  const page = await caller.newPage();
  await skipGreetings(page.context());
  await openForCall(page, product.origin);
  const bar = page.locator(".zmv-bar");
  // Loads the page anew each time, so a second use finds nothing that was held only in the page's
  // memory.
  const callFromLink = async () => {
    await page.goto(`${product.origin}/zelmora/?talk=1`);
    await press(page, "Start the call");
    await page.locator(".zmd").getByRole("button", { name: "Start the call" }).click();
    await bar.getByText("in the call").waitFor();
    await page.keyboard.press("Escape");
  };
  // Rounded, because half of an odd width would otherwise leave fractions in the comparison.
  const middle = async () => {
    const box = await bar.boundingBox();
    return box ? [box.x + box.width / 2, box.y + box.height / 2].map(Math.round) : [];
  };
  await callFromLink();
  const [x = 0, y = 0] = await middle();
  const grip = await bar.locator(".zmv-bar-grip").boundingBox();
  await page.mouse.move((grip?.x ?? 0) + 4, (grip?.y ?? 0) + 4);
  await page.mouse.down();
  // The grip was taken 4 pixels inside its corner, so 104 and -196 from that corner are a way of
  // 100 to the right and 200 up. The steps give the page moves in between, as a real drag does.
  await page.mouse.move((grip?.x ?? 0) + 104, (grip?.y ?? 0) - 196, { steps: 4 });
  await page.mouse.up();
  expect(await middle()).toEqual([x + 100, y - 200]);

  await callFromLink();
  expect(await middle()).toEqual([x + 100, y - 200]);
});

test("a meeting is booked by mouse, moved and cancelled by keyboard", async () => {
  const email = "books@example.org";
  await existingAccount(email);
  // The fixed time zone does not depend on the machine. Reduced motion is also what the count of
  // videos below is about.
  const page = await visit("/zelmora/", { reducedMotion: "reduce", timezoneId: "Europe/Berlin" });
  await changeSession(page, email);
  await openForCall(page, new URL(page.url()).origin);
  await toHerCard(page);
  expect(await page.locator(".zmv-home video").count()).toBe(0);

  await press(page, "Book a time");
  const times = page.locator("section.zmv-days");
  const days = times.getByRole("group");
  await days.nth(1).getByRole("button", { name: "10:00" }).click();
  await page.getByRole("dialog", { name: "That's in your diary" }).getByRole("button", { name: "Done" }).click();
  const booked = page.locator(".zmv-booked");
  await booked.getByText(/^10:00, /).waitFor();
  const chip = page.locator(".nav .zmv-meet");
  await chip.getByText(/^Meeting .*10:00$/).waitFor();

  await booked.getByRole("button", { name: "Change" }).press("Enter");
  const later = days.nth(2).getByRole("button", { name: "11:30" });
  await times.waitFor();
  // Goes on by Tab until the time has the focus. A time that cannot be reached by keyboard never
  // ends the loop, and the test runs into its time limit.
  while (!(await later.evaluate((button) => button === document.activeElement))) await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  await page.getByRole("dialog", { name: "That's in your diary" }).waitFor();
  // Pressed without choosing a button, so the dialog itself has to have put the focus where Enter
  // works.
  await page.keyboard.press("Enter");
  await chip.getByText(/^Meeting .*11:30$/).waitFor();

  // Each language is paired with one size instead of trying all combinations. English comes last
  // because the steps after the loop look for English names.
  for (const [language, size] of [
    ["de", PHONE],
    ["th", TABLET],
    ["en", DESKTOP],
  ] as const) {
    await page.setViewportSize(size);
    await page.evaluate((code) => window.ZMI18N?.set(code), language);
    await isSound(page, ".zmv-home");
    // Found by its place, since its name is translated by now.
    await booked.getByRole("button").first().click();
    await times.waitFor();
    await isSound(page, ".zmd");
    await page.keyboard.press("Escape");
  }

  await booked.getByRole("button", { name: "Cancel" }).press("Enter");
  await page.getByRole("button", { name: "Confirm cancellation" }).press("Enter");
  await page.getByRole("button", { name: "Book a time" }).waitFor();
  await chip.waitFor({ state: "detached" });
});

test("she greets everybody in the language that administrators choose", async () => {
  // The administrator gets in by what the product printed at its start, and the base address leads
  // the page to that product.
  const admin = await firstAdministrator(product.printed, (path) => visit(path, { baseURL: product.origin }));
  await admin.goto("/zelmora/?route=admin");
  await openTab(admin, "Voice agent");
  await admin.getByLabel("Greets in").selectOption("de");
  await press(admin, "Save");
  // Revision 1 holds as long as no earlier test saves these settings on the shared product. The
  // caller's page is opened only after this message.
  await shown(admin, "Saved as revision 1. The next call uses it.");

  const page = await caller.newPage();
  await skipGreetings(page.context());
  await openForCall(page, product.origin);
  await startCall(page);
  // The greeting arrives some time after the call has begun, so the first turn is asked for until
  // it is there.
  await expect.poll(async () => (await callOn(page)).turns[0]).toContain("Guten Tag, ich bin Odalie");
  await page.close();
});
