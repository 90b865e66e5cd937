/*
 * Calls the product with real sound in both directions: a recording plays as the microphone, and a
 * speech server that knows the two spoken phrases is wired in through the product's settings. The
 * first test follows one answer from the microphone through the saved note to the résumé and the
 * guided steps. The second runs several calls at once and checks which of them a flood of messages
 * and a killed process may end. Product, speech server and browser are shared, so the tests run
 * against the same data folder.
 */
import { execFileSync } from "node:child_process";
import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { recording, spoken } from "../backend/voice/testing/recorded-speech";
import { speechServer } from "../backend/voice/testing/speech-server";
import { shown } from "./testing/all-tools";
import { skipGreetings } from "./testing/browser";
import { browserThatPlays, callOn, openForCall, startCall } from "./testing/calls";
import { startProduct } from "./testing/product";

const ANSWER = "I cut the delivery time by two days";
const YES = "Yes please";
/** However busy the machine is, she has read back by then. */
const UNTIL_SHE_HAS_READ_BACK_MS = 12_000;

let speech: Awaited<ReturnType<typeof speechServer>>;
let product: Awaited<ReturnType<typeof startProduct>>;
let browser: Awaited<ReturnType<typeof browserThatPlays>>;

beforeAll(async () => {
  const sounds = await spoken([ANSWER, YES]);
  // Taken by position: the sounds have to come in the order in which the phrases were given, or
  // the yes would be played first.
  const [answer, yes] = [...sounds.values()];
  speech = await speechServer(sounds);
  product = await startProduct(speech.settings);
  // Both replies lie in one recording: a pause, the answer, 12 seconds for her to read it back,
  // then the yes and a long silence. A yes that came too early would not be an answer to her
  // question.
  browser = await browserThatPlays(recording(1_000, answer ?? 0, UNTIL_SHE_HAS_READ_BACK_MS, yes ?? 0, 30_000));
});
afterAll(async () => {
  // When the setup fails halfway, the later variables are still unset; the optional calls then
  // close just what was started.
  await browser?.close();
  await product?.stop();
  speech?.close();
});

const ask = (page: Page, action: string, fields?: object) =>
  page.evaluate(([name, sent]) => Reflect.get(window, "ceApi")(name, sent), [action, fields] as const);

/** The processes that carry the sound of this product's calls. */
const callProcesses = () =>
  execFileSync("ps", ["-eo", "pid,ppid,args"], { encoding: "utf8" })
    .split("\n")
    .map((line) => /^\s*(\d+)\s+(\d+) .*\b(media|speaking)\.child/.exec(line) ?? [])
    .flatMap(([, pid, parent, name]) => (Number(parent) === product.pid ? { pid: Number(pid), name } : []));

/** In the page: the microphone stays silent until `speakUp`, and plays the recording from then on. */
function waitWithSpeaking(): void {
  // Bound and kept before the replacement below, so that `speakUp` can still open the real
  // capture.
  const capture = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
  const addTrack = RTCPeerConnection.prototype.addTrack;
  let sender: RTCRtpSender | undefined;
  // Remembers the sender of the page's track. With it the track can be exchanged in the middle of
  // a call, without negotiating the connection again.
  RTCPeerConnection.prototype.addTrack = function (...given) {
    sender = addTrack.apply(this, given);
    return sender;
  };
  // A destination node that nothing is connected to gives a live track of pure silence, so the
  // call starts normally while the recording has not begun.
  navigator.mediaDevices.getUserMedia = async () => new AudioContext().createMediaStreamDestination().stream;
  const speakUp = async () => {
    // As it is: the browser would first have to find out how loud it is.
    const plain = { autoGainControl: false, echoCancellation: false, noiseSuppression: false };
    const [microphone] = (await capture({ audio: plain })).getTracks();
    await sender?.replaceTrack(microphone ?? null);
  };
  Object.assign(window, { speakUp });
}

test("she greets, asks, hears, reads back, and saves on a yes", async () => {
  const page = await browser.newPage();
  await skipGreetings(page.context());
  await page.addInitScript(waitWithSpeaking);
  await openForCall(page, product.origin);
  // Read before the call, so that the question she is expected to ask first is known from the
  // backend and not from her own words.
  const { agenda } = await ask(page, "ce_voice_brief");
  await startCall(page);
  await expect.poll(async () => (await callOn(page)).loudness).toBeGreaterThan(0.1);
  await expect.poll(async () => (await callOn(page)).turns.join("\n")).toContain(agenda[0].question);
  // The recording runs by the clock and waits for nobody, so it starts only once her question
  // stands among the turns.
  await page.evaluate(() => Reflect.get(window, "speakUp")());

  // The recording plays in real time, its 12 second gap included, hence the long timeout.
  await expect.poll(async () => (await callOn(page)).saved, { timeout: 90_000 }).toBe(1);
  const { turns, error } = await callOn(page);
  expect(error).toBe("");
  expect(turns.join("\n")).toContain(`person: ${ANSWER}`);
  expect(turns.join("\n")).toContain(`I understood: ${ANSWER}.`);
  // It tells of something else than she asked, so it is a note of its own.
  expect((await ask(page, "ce_answers")).answers).toMatchObject([{ answer: `${ANSWER}.` }]);

  await page.evaluate(() => Reflect.get(window, "zmvCall").stop("you ended it"));
  await expect.poll(async () => (await callOn(page)).phase).toBe("ended");
  await expect.poll(async () => (await ask(page, "ce_voice_brief")).minutesUsedToday).toBeGreaterThan(0);
  // Polled, since the processes may take a moment to go after the call has ended in the page.
  await expect.poll(callProcesses).toEqual([]);

  // What she heard is known everywhere: the guided steps show it, and the next résumé asks which job it belongs to.
  const { cards }: { cards: { id: string }[] } = await ask(page, "ce_get_workspace");
  for (const { id } of cards) await ask(page, "ce_save_card", { card: { id, confidence: "confirmed" } });
  const { deliverable } = await ask(page, "ce_generate", { kind: "ats_resume", language: "en" });
  // The pronoun is cut off and case ignored: the pattern is "cut the delivery time by two days",
  // which also fits a résumé line that begins with "Cut".
  expect(JSON.stringify(deliverable.content.waiting)).toMatch(new RegExp(ANSWER.replace("I ", ""), "i"));
  await page.goto(`${product.origin}/zelmora/?route=career`);
  await page.getByRole("button", { name: /^What we found/ }).click();
  await page.getByRole("dialog").waitFor();
  await page.keyboard.press("Escape");
  await page.getByText("Review 1 saved answer").click();
  await shown(page, `${ANSWER}.`);
});

test("a flood of messages ends its own call, and a crash no call that comes after it", async () => {
  const callers = await Promise.all([1, 2, 3].map(() => browser.newPage()));
  const phaseOf = async (page: Page | undefined) => page && (await callOn(page)).phase;
  // The first caller floods, the second is in a call all the while, and the third has its page
  // open but calls only after the crash.
  const [stranger, other, late] = callers;
  for (const page of callers) {
    // Puts the call's data channel on `window`, so that the test can send on it directly, past the
    // page's own code.
    await page.addInitScript(() => {
      const open = RTCPeerConnection.prototype.createDataChannel;
      RTCPeerConnection.prototype.createDataChannel = function (...given) {
        const channel = open.apply(this, given);
        Object.assign(window, { channel });
        return channel;
      };
    });
    await openForCall(page, product.origin);
    if (page === late) continue;
    await startCall(page);
    await expect.poll(() => phaseOf(page)).toBe("live");
  }
  await stranger?.evaluate(() => {
    const channel: RTCDataChannel = Reflect.get(window, "channel");
    // In turn: no JSON at all, JSON that is no object, a nesting 100,000 levels deep that never
    // closes, and nine objects in a row, which do not parse as one.
    for (const odd of ["hello", "null", "[".repeat(100_000), "{}".repeat(9)]) channel.send(odd);
    for (let count = 0; count < 200; count++) channel.send('{"type":"session.input_text","text":"Undo"}');
  });
  await expect.poll(() => phaseOf(stranger)).toBe("ended");
  // Read without polling: by the time the flooded call is over, its neighbour must still be live.
  expect(await phaseOf(other)).toBe("live");

  // SIGKILL cannot be caught, so the process gets no chance to say goodbye. The list holds
  // children of this product only, so other products on the machine keep theirs.
  for (const { pid, name } of callProcesses()) if (name === "media") process.kill(pid, "SIGKILL");
  await expect.poll(async () => other && (await callOn(other)).error).toContain("interrupted");
  if (late) await startCall(late);
  // Being live would not be enough here: loudness shows that sound arrives again after the crash.
  await expect.poll(async () => late && (await callOn(late)).loudness).toBeGreaterThan(0.1);
});
