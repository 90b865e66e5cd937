/*
 * Takes a booked meeting from the mailed invitation through talking, recording and booking to the
 * download, and then tries the same invitation with other accounts. The page is instrumented
 * before it loads, so that the tests can ask which devices are live, whether camera pictures
 * arrive at the other end and what the recording really contains. The tests depend on their order:
 * the first one books and fills `invitation`, which the later two open. Product and browser are
 * shared by all of them.
 */
import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { recording } from "../backend/voice/testing/recorded-speech";
import { testResume } from "../core/evidence/testing/facts";
import { existingAccount, mailedLink, PASSWORD, signIn } from "./testing/accounts";
import { firstAdministrator } from "./testing/administrator";
import { press, shown } from "./testing/all-tools";
import { faultsIn } from "./testing/audit";
import { DESKTOP, PHONE, skipGreetings } from "./testing/browser";
import { browserThatPlays } from "./testing/calls";
import { saved } from "./testing/downloads";
import { startProduct } from "./testing/product";

const PERSON = "ann@example.com";
const MINUTE_MS = 60_000;

let product: Awaited<ReturnType<typeof startProduct>>;
let browser: Awaited<ReturnType<typeof browserThatPlays>>;
/** Leads into the meeting that the person has booked. */
let invitation = "";

beforeAll(async () => {
  // The option makes the product print a link for the first administrator, which the last test
  // looks for in `product.printed`.
  product = await startProduct({}, ["--admin-link", "chief@example.com"]);
  // The person says nothing, so that every sound is Odalie's.
  browser = await browserThatPlays(recording(1_000));
  await existingAccount(PERSON, "Ann Walker", product.origin);
});
afterAll(async () => {
  await browser?.close();
  await product?.stop();
});

/** A new person on a device that remembers its connections, and what was opened of its microphone and camera. */
async function open(path: string): Promise<Page> {
  const page = await browser.newPage({ baseURL: product.origin, viewport: DESKTOP, locale: "en-GB" });
  await page.addInitScript(() => {
    const opened: MediaStreamTrack[] = [];
    Reflect.set(window, "openedTracks", opened);
    // The name after `extends` is read before the assignment, so the class builds on the browser's
    // own connection and not on itself. Each new connection replaces the one noted before.
    window.RTCPeerConnection = class extends RTCPeerConnection {
      constructor() {
        super();
        Reflect.set(window, "latestConnection", this);
      }
    };
    const capture = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    navigator.mediaDevices.getUserMedia = async (wanted) => {
      const stream = await capture(wanted);
      // Tracks are kept here even after the page has dropped them, so one that was forgotten
      // without being stopped still shows as live.
      opened.push(...stream.getTracks());
      return stream;
    };
  });
  await skipGreetings(page.context());
  await page.goto(path);
  return page;
}

const devicesOn = (page: Page) =>
  page.evaluate(() => {
    const opened: MediaStreamTrack[] = Reflect.get(window, "openedTracks");
    return opened.filter(({ readyState }) => readyState === "live").map(({ kind }) => kind);
  });

/** How many times the room has confirmed that pictures of the camera arrive. */
const confirmedPictures = (page: Page) =>
  page.evaluate(async () => {
    const connection: RTCPeerConnection = Reflect.get(window, "latestConnection");
    // These entries are made from the reports that the receiver sends back. They prove that
    // pictures arrived, where the outgoing counters would only prove that they were sent.
    const receipts = [...(await connection.getStats()).values()].filter(({ type }) => type === "remote-inbound-rtp");
    // Without a video entry, as before the camera is on, the count is 0.
    return receipts.find(({ kind }) => kind === "video")?.roundTripTimeMeasurements ?? 0;
  });

async function ask(page: Page, action: string, fields = {}) {
  // The function appears only once the app's code has run, and callers may come here right after a
  // navigation.
  await page.waitForFunction(() => "ceApi" in window);
  return page.evaluate(([name, sent]) => Reflect.get(window, "ceApi")(name, sent), [action, fields] as const);
}

async function say(page: Page, text: string): Promise<void> {
  await page.getByLabel("Message Odalie").fill(text);
  await page.keyboard.press("Enter");
}

const said = (page: Page) => page.getByRole("log").innerText();

/** What somebody sees and hears who opens the recording. */
const playedRecording = (page: Page) =>
  page.getByRole("link", { name: "Download recording" }).evaluate(async (link) => {
    const href = link.getAttribute("href") ?? "";
    const film = Object.assign(document.createElement("video"), { src: href, muted: true });
    await film.play();
    // Playback is followed frame by frame for half a second, so that the canvas gets a picture
    // from within the film.
    while (film.currentTime < 0.5) await new Promise(requestAnimationFrame);
    const canvas = new OffscreenCanvas(film.videoWidth, film.videoHeight).getContext("2d");
    canvas?.drawImage(film, 0, 0);
    // The red of the note behind Odalie, which only her live picture has there.
    const [red = 0, green = 0] = canvas?.getImageData(994, 513, 1, 1).data ?? [];
    // The sound is decoded from the whole file, independently of the muted player, and so gives a
    // second measure of the length.
    const sound = await new AudioContext().decodeAudioData(await (await fetch(href)).arrayBuffer());
    // Samples swing around 0, so the size without the sign counts: -0.4 is as loud as 0.4.
    const loudest = sound.getChannelData(0).reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
    return { width: film.videoWidth, seconds: film.duration, recorded: sound.duration, loudest, redness: red - green };
  });

test("whoever booked a meeting joins it from the invitation, talks, lets Odalie book another, and takes the recording along", async () => {
  const page = await open("/zelmora/");
  page.on("dialog", (question) => question.accept());
  await signIn(page, PERSON);
  await ask(page, "ce_diagnose", { cvText: testResume("software-us"), acknowledgeSensitive: true });
  // From one minute from now to 31 minutes from now: a half-hour meeting that is about to begin.
  const [start, end] = [1, 31].map((minutes) => new Date(Date.now() + minutes * MINUTE_MS).toISOString());
  await ask(page, "ce_voice_book", { start, end, uid: "outside", timeZone: "Europe/Berlin" });
  invitation = await mailedLink(PERSON, product.origin);

  // The invitation carries its secret after the `#`, and a change there alone does not load a page
  // again. Going by way of an empty page makes sure of a full load.
  await page.goto("about:blank");
  await page.goto(invitation);
  await shown(page, "Meeting verified");
  // The invitation is taken out of the address once it has been read, so it does not stay in what
  // a person may copy or share.
  expect(page.url()).not.toContain("invite");
  await press(page, "Check camera and microphone");
  await shown(page, "Camera and microphone are available.");
  await press(page, "Join with microphone");
  await shown(page, "In the meeting");
  // The check before had opened the camera too. By now it must have been released, with only the
  // microphone live.
  expect(await devicesOn(page)).toEqual(["audio"]);
  await expect.poll(() => said(page)).toContain("Hello, I'm Odalie.");

  // Calling her again brings no second one.
  const { invite } = Object.fromEntries(new URLSearchParams(new URL(invitation).hash.slice(1)));
  await page.evaluate(async (sent) => {
    const headers = { "Content-Type": "application/json", ...(await window.ZMAuth?.headers("")) };
    // Three more starts with the same invitation. Their effect is checked further down, where her
    // greeting may stand in the log just once.
    for (let times = 0; times < 3; times++) {
      await fetch("/zm-meet/start", { method: "POST", headers, body: JSON.stringify({ invite: sent }) });
    }
  }, invite);

  const live = page.getByLabel("Odalie's live video");
  await expect.poll(() => live.evaluate((video) => (video as HTMLVideoElement).videoWidth)).toBe(768);
  // The count starts from 0, so the rise after the next step can only come from the camera.
  expect(await confirmedPictures(page)).toBe(0);
  await press(page, "Turn camera on");
  await expect.poll(() => confirmedPictures(page)).toBeGreaterThan(0);
  await press(page, "Record meeting");
  await say(page, "Book a meeting tomorrow at 10");
  await press(page, "Confirm and book");
  await shown(page, /^Booked your Odalie meeting for/);
  // The one booked at the beginning and the one that Odalie has just made.
  expect((await ask(page, "ce_voice_booking_list")).bookings).toHaveLength(2);
  expect((await said(page)).match(/Hello, I'm Odalie/g)).toHaveLength(1);
  expect(await faultsIn(page, "main")).toEqual([]);

  await press(page, "Stop meeting");
  await shown(page, "Meeting ended");
  await expect.poll(async () => (await ask(page, "ce_voice_brief")).minutesUsedToday).toBeGreaterThan(0);
  // Read at once and not polled: when the page says that the meeting has ended, microphone and
  // camera must be off.
  expect(await devicesOn(page)).toEqual([]);
  await press(page, "Back to Evidence");
  await shown(page, "Download your local recording before leaving this page.");
  const played = await playedRecording(page);
  expect(played.width).toBe(1_280);
  // With 0 digits the ratio may be off by less than 0.5. A film of 30 seconds with 28 seconds of
  // sound gives 1.07 and passes; a file that states no length plays with an infinite duration and
  // fails.
  expect(played.seconds / played.recorded).toBeCloseTo(1, 0);
  expect(played.loudest).toBeGreaterThan(0.1);
  // Red minus green at one point of the picture. A black or grey frame gives about 0, so this
  // tells her live picture from an empty one.
  expect(played.redness).toBeGreaterThan(100);
  const file = await saved(page, () => page.getByRole("link", { name: "Download recording" }).click());
  expect(file.length).toBeGreaterThan(10_000);

  await press(page, "Return to meeting");
  await press(page, "Join with microphone");
  await shown(page, "In the meeting");

  // The editor covers the page; what the meeting needs of the person comes along.
  await say(page, "Make a new ATS resume");
  // From here on the controls are looked up inside this layer, so that those of the covered page
  // cannot be hit by mistake.
  const over = page.locator(".zm-meeting-over");
  await over.getByLabel("Message Odalie").fill("Book a meeting on Friday at 11");
  await page.keyboard.press("Enter");
  await over.getByRole("button", { name: "No, keep it" }).waitFor();
  await over.getByRole("button", { name: "No, keep it" }).click();
  await over.getByRole("button", { name: "Stop meeting" }).click();
  await over.waitFor({ state: "hidden" });
  await press(page, "Close");
  await press(page, "Return to meeting");
  await press(page, "Join with microphone");
  await shown(page, "In the meeting");
  // Leaves in the middle of a meeting without stopping it; changing the route has to release the
  // devices by itself.
  await page.locator(".nav-link", { hasText: "Jobs" }).click();
  await page.locator("main[data-route=jobs]").waitFor();
  expect(await devicesOn(page)).toEqual([]);
});

test("whoever is signed in with another account signs in with theirs and is at their meeting", async () => {
  const other = "bob@example.com";
  await existingAccount(other, "Bob Miller", product.origin);
  const page = await open("/zelmora/");
  await signIn(page, other);
  await page.goto("about:blank");
  // Filled by the first test. Run alone, this test would have no invitation to open.
  await page.goto(invitation);
  await press(page, "Switch Zelmora account");
  await page.getByLabel("Email").fill(PERSON);
  await page.getByLabel("Password", { exact: true }).fill(PASSWORD);
  await page.getByRole("button", { name: "Sign in", exact: true }).last().click();
  await shown(page, "Meeting verified");
});

test("another account stays outside; an administrator tries the room without a booking", async () => {
  const page = await firstAdministrator(product.printed, open);
  await page.goto("about:blank");
  await page.goto(invitation);
  await page.getByRole("button", { name: "Switch Zelmora account" }).waitFor();
  await press(page, "Join with microphone");
  await shown(page, "This meeting belongs to another Zelmora account. Switch to the one that booked it.");
  // The refusal came after the attempt to join, so whatever was opened for it must be closed
  // again.
  expect(await devicesOn(page)).toEqual([]);

  const { testTicket } = await ask(page, "ce_voice_meeting_test_ticket");
  // What the page stores outlives a navigation. The entry is removed so that the refused
  // invitation plays no part in the visit with the test ticket.
  await page.evaluate(() => localStorage.removeItem("zm_meeting_invite"));
  await page.goto("about:blank");
  // Encoded, because a "+" or "&" in the ticket would otherwise be read as part of the fragment's
  // own syntax.
  await page.goto(`/zelmora/?route=meeting#test=${encodeURIComponent(testTicket)}`);
  await shown(page, "ADMIN TEST · NOT TRACKED");
  await press(page, "Join with microphone");
  await shown(page, "In the meeting");
  expect(new URL(page.url()).hash).toBe("");
  await expect.poll(() => said(page)).toContain("Hello, I'm Odalie.");

  await page.setViewportSize(PHONE);
  for (const language of ["de", "th"]) {
    await page.evaluate((code) => window.ZMI18N?.set(code), language);
    // The phrases of a language may still be loading after `set`. Without this wait the page could
    // be examined in the language before.
    await page.evaluate(() => window.ZMI18N?.whenReady());
    expect(await faultsIn(page, "main")).toEqual([]);
  }
});
