/*
 * Covers the two ways in which a visitor meets Odalie outside a call of the app. The first group
 * talks to the guide of the landing pages over a real connection, with wrappers in the page that
 * collect her words, the connections and the microphones, so that each ending can be checked for
 * what it leaves open. The remaining tests steer the floating badge by writing the hint that the
 * app keeps in localStorage. They use the browser shared through `openBrowser`, while the guide
 * has one of its own that plays a recording.
 */
import type { Page } from "playwright-core";
import { afterAll, beforeAll, describe, expect, inject, test } from "vitest";
import { recording } from "../backend/voice/testing/recorded-speech";
import { faultsIn } from "./testing/audit";
import { DESKTOP, openBrowser, PHONE } from "./testing/browser";
import { browserThatPlays } from "./testing/calls";
import { standInForTheSenses } from "./testing/senses";

const { visit } = openBrowser();

describe("the guide of the landing pages", () => {
  let browser: Awaited<ReturnType<typeof browserThatPlays>>;
  beforeAll(async () => {
    // Nothing is spoken in the recording; questions reach the page through `senses.hear`.
    browser = await browserThatPlays(recording(10_000));
  });
  afterAll(() => browser?.close());

  /** In the page: its connections, and what she says on their channel. */
  function followCalls(): void {
    const calls = { said: "", connections: [] as RTCPeerConnection[] };
    Object.assign(window, { calls });
    const open = RTCPeerConnection.prototype.createDataChannel;
    RTCPeerConnection.prototype.createDataChannel = function (...given) {
      // `this` is the connection that the page opens the channel on, which is how the test gets
      // hold of it.
      calls.connections.push(this);
      const channel = open.apply(this, given);
      channel.addEventListener("message", ({ data }) => {
        // Her words come in pieces, so they are joined in the order of arrival. Messages without a
        // `delta` add nothing.
        calls.said += JSON.parse(data).delta ?? "";
      });
      return channel;
    };
  }

  const said = (page: Page) => page.evaluate(() => Reflect.get(window, "calls").said);

  const loudness = (page: Page) =>
    page.evaluate(async () => {
      // Only the first connection is measured. Before there is one, the report is an empty map and
      // the result 0, so the caller can simply poll.
      const [connection]: RTCPeerConnection[] = Reflect.get(window, "calls").connections;
      const report = [...((await connection?.getStats()) ?? new Map()).values()];
      // The energy is a running total since the start of the stream. It grows with sound and stays
      // where it is in silence, so a poll cannot miss a short word.
      return report.find(({ type }) => type === "inbound-rtp")?.totalAudioEnergy ?? 0;
    });

  // Live microphone tracks and unclosed connections in one list. Only its being empty means
  // something to the tests, as such objects do not leave the page in a usable form.
  const stillOpen = (page: Page) =>
    page.evaluate(() => [
      ...window.senses.microphones.filter(({ readyState }) => readyState === "live"),
      ...Reflect.get(window, "calls").connections.filter(
        ({ connectionState }: RTCPeerConnection) => connectionState !== "closed",
      ),
    ]);

  async function openGuide(name: string): Promise<Page> {
    const page = await browser.newPage();
    // Both scripts have to be added before the address is opened, so that the page's own code
    // already finds the wrapped functions.
    await page.addInitScript(standInForTheSenses);
    await page.addInitScript(followCalls);
    await page.goto(`${inject("origin")}/zelmora/${name}`);
    return page;
  }

  test("she speaks, answers a question about the page, and lets go of the microphone when the visitor ends it", async () => {
    const page = await openGuide("resume-generator/?lang=de");
    await page.getByRole("button", { name: "Odalie fragen" }).press("Enter");
    await page.getByText("Odalie hört zu").waitFor();
    expect(await faultsIn(page, ".zmg")).toEqual([]);
    await expect.poll(() => loudness(page)).toBeGreaterThan(0.001);
    // `hear` is null until the page starts to listen, and a question put before that would be
    // lost.
    await page.waitForFunction(() => window.senses.hear, undefined, { timeout: 30_000 });
    await page.evaluate(() => window.senses.hear?.("What is this page for?"));
    await expect.poll(() => said(page)).toContain("On this page you write your resume yourself.");

    // The focus has followed the person from the button that has gone.
    await page.keyboard.press("Enter");
    // Enter goes to whatever has the focus. It ends the call only if the focus moved on to the
    // control that took the place of the first button.
    await expect.poll(() => stillOpen(page)).toEqual([]);
    expect(await page.evaluate(() => document.activeElement?.textContent)).toContain("Odalie fragen");
  });

  test("it ends by itself when the day's seconds are used up, and says so", async () => {
    const page = await openGuide("one-click-resume/");
    await page.route("**/merkavo-cv", async (route) => {
      const response = await route.fetch();
      const reply = await response.json();
      // The real backend answers, and only a reply with a `transport` has its remaining time cut
      // to 2 seconds. The call itself is therefore genuine and just very short.
      await route.fulfill({ response, json: reply.transport ? { ...reply, secondsLeft: 2 } : reply });
    });
    await page.getByRole("button", { name: "Ask Odalie" }).click();
    await page.getByText("That is it for today").waitFor();
    // Not polled: once the page says that the time is up, everything must already be closed.
    expect(await stillOpen(page)).toEqual([]);
    await page.getByRole("button", { name: "Close" }).click();
    await page.getByRole("button", { name: "Ask Odalie" }).waitFor();
  });

  test("a refusal is told without its markup, and the visitor can try again", async () => {
    const page = await openGuide("one-click-resume/");
    await page.route("**/merkavo-cv", (route) => route.fulfill({ status: 403, json: { error: "Not <b>now</b>" } }));
    const ask = page.getByRole("button", { name: "Ask Odalie" });
    await ask.click();
    // Only the angle brackets are taken out, so "Not <b>now</b>" is shown as "Not bnow/b" and no
    // element comes of it.
    await page.getByText("Not bnow/b").waitFor();
    expect(await stillOpen(page)).toEqual([]);
    expect(await ask.isVisible()).toBe(true);
  });
});

const DAY_MS = 86_400_000;

/** Notes, as the app of another tab does, whether Odalie is on offer. */
const note = (page: Page, enabled: boolean, daysAgo = 0) =>
  page.evaluate(
    ([isOn, at]) => {
      localStorage.setItem("zm_data_owner", "anon");
      localStorage.setItem("zm_odalie_hint", JSON.stringify({ enabled: isOn, open: 2, at }));
      // Browsers send `storage` events to the other documents of an origin, not to the one that
      // wrote. The event is therefore sent by hand, as if another tab had made the change.
      window.dispatchEvent(new StorageEvent("storage", { key: "zm_odalie_hint" }));
    },
    [enabled, Date.now() - daysAgo * DAY_MS] as const,
  );

/**
 * Both conditions must hold for the same element, so another button with this name is not taken
 * for the badge.
 */
const badgeOn = (page: Page) =>
  page.getByRole("button", { name: "Talk to Odalie", exact: true }).and(page.locator(".zmm-badge"));

test("the badge shows to people whom the app has offered Odalie, and leads them to her", async () => {
  const page = await visit("/zelmora/one-click-resume/");
  const badge = badgeOn(page);
  await page.getByRole("button", { name: "Ask Odalie" }).waitFor();
  // Whether it is enabled, the age of the hint in days, and the number of badges expected. An
  // offer 29 days old still counts and one of 31 days does not, and a fresh refusal removes the
  // badge. The last row leaves a valid hint behind for the reload below.
  for (const [enabled, daysAgo, shown] of [
    [true, 31, 0],
    [true, 29, 1],
    [false, 0, 0],
    [true, 0, 1],
  ] as const) {
    await note(page, enabled, daysAgo);
    expect(await badge.count(), `${enabled}, ${daysAgo} days ago`).toBe(shown);
  }
  // No event is sent after the reload, so the badge has to come from the stored hint alone.
  await page.reload();
  await badge.locator("canvas").waitFor();
  expect(await page.getByRole("button", { name: "Ask Odalie" }).count()).toBe(0);

  await badge.click();
  await page.getByRole("dialog", { name: "Talk to Odalie" }).waitFor();
});

test("in the app the badge steps aside for a call and for the meeting", async () => {
  const page = await visit("/zelmora/?route=meeting");
  await page.waitForFunction(() => "ZMOdalieMic" in window);
  await note(page, true);
  const badge = badgeOn(page);
  expect(await badge.count()).toBe(0);
  // Leaving the meeting inside the app, without a new page load, is enough to bring the badge.
  await page.evaluate(() => window.ZMAppNavigate?.("jobs"));
  await badge.locator("canvas").waitFor();
  const callIs = (live: boolean) =>
    page.evaluate((detail) => window.dispatchEvent(new CustomEvent("zm-odalie-call", { detail })), { live });
  // A mark on this very element. Had the badge been built anew after the call, the attribute would
  // be null at the end and not "".
  await badge.evaluate((element) => element.setAttribute("data-same", ""));
  await callIs(true);
  expect(await badge.isVisible()).toBe(false);
  await callIs(false);
  expect(await badge.getAttribute("data-same")).toBe("");
});

test("on a phone the badge leaves the corner to whatever is to be read there", async () => {
  const page = await visit("/zelmora/job-matching/", { viewport: PHONE, reducedMotion: "reduce" });
  await note(page, true);
  const rightEdgeIs = (side: "inside" | "outside") =>
    page.waitForFunction((wanted) => {
      // A badge that is missing altogether counts as 0 and so as outside. That is why the test
      // waits for "inside" first.
      const right = document.querySelector(".zmm-badge")?.getBoundingClientRect().right ?? 0;
      return wanted === (right > 0 ? "inside" : "outside");
    }, side);
  await page.evaluate(() => window.scrollTo(0, document.body.scrollHeight));
  await rightEdgeIs("inside");
  await page.evaluate(() => {
    const line = Object.assign(document.createElement("p"), { textContent: "To be read" });
    line.style.cssText = "position: fixed; bottom: 20px; left: 20px";
    document.body.append(line);
    // Adding a fixed line scrolls nothing, so the event that makes the badge look at its corner
    // again is sent by hand.
    document.dispatchEvent(new Event("scroll"));
  });
  await rightEdgeIs("outside");
});

// Name, viewport and the side length of the badge in pixels. The 60 also stands for the desktop
// further down, where the label is expected to be visible.
test.each([
  ["phone", PHONE, 52],
  ["desktop", DESKTOP, 60],
])(
  "with less motion the badge on a %s is a flat sign, and nothing is fetched to draw it",
  async (_name, viewport, size) => {
    const page = await visit("/zelmora/job-matching/?lang=de", { viewport, reducedMotion: "reduce" });
    await note(page, true);
    const badge = page.locator(".zmm-badge");
    await badge.focus();
    expect(await badge.boundingBox()).toMatchObject({ width: size, height: size });
    expect(await badge.locator("canvas").count()).toBe(0);
    expect(await badge.locator(".zmm-badge-label").isVisible()).toBe(size === 60);
    // The resource timings list what the page has fetched so far, so a drawing library loaded
    // without being used would show up too.
    const fetched = await page.evaluate(() => performance.getEntriesByType("resource").map(({ name }) => name));
    expect(fetched.filter((name) => name.includes("three"))).toEqual([]);
    expect(await faultsIn(page, ".zmm-badge")).toEqual([]);
  },
);
