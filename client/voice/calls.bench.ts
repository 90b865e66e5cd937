import type { Browser } from "playwright-core";

export interface CallTimes {
  /** From the press to her first sound. */
  firstSoundMs: number;
  /** From a finished sentence to the sound of her answer. */
  answerMs: number;
  /** What somebody else's request waits at most while twenty people call. */
  waitMs: number;
}

const CALLS = 5;
const CALLS_AT_ONCE = 20;
const COLD_AFTER_MS = 3_500;
const ASK_EVERY_MS = 50;

/** How fast Odalie is with her own voice, in the running product. */
export async function callTimes(browser: Browser, origin: string): Promise<CallTimes> {
  const page = await browser.newPage();
  // A small page of the product's own address; the press lets it play sound.
  await page.goto(`${origin}/zelmora/privacy-and-data/`);
  await page.mouse.click(1, 1);
  const times = [];
  for (let at = 0; at < CALLS; at++) {
    times.push(await page.evaluate(callOdalie, `u_caller${at}`));
    // Until the processes of a call have ended: each of these is the first.
    await page.waitForTimeout(COLD_AFTER_MS);
  }
  const median = (values: number[]) => values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0;

  const keys = Array.from({ length: CALLS_AT_ONCE }, (_, at) => `u_together${at}`);
  let areCalling = true;
  const calls = page.evaluate(callTogether, { keys, call: callOdalie.toString() }).finally(() => {
    areCalling = false;
  });
  let waitMs = 0;
  while (areCalling) {
    const start = performance.now();
    await fetch(`${origin}/functions/v1/merkavo-cv`, {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify({ action: "ce_voice_brief", ownerKey: "u_somebodyElse" }),
    });
    waitMs = Math.max(waitMs, performance.now() - start);
    await new Promise((wait) => setTimeout(wait, ASK_EVERY_MS));
  }
  await calls;
  await page.close();
  return {
    firstSoundMs: median(times.map(({ firstSoundMs }) => firstSoundMs)),
    answerMs: median(times.map(({ answerMs }) => answerMs)),
    waitMs,
  };
}

// The functions below run in the page and see nothing of this file.

function callTogether({ keys, call }: { keys: string[]; call: string }) {
  const callAs: typeof callOdalie = new Function(`return ${call}`)();
  return Promise.all(keys.map((key) => callAs(key)));
}

/** A whole call with a silent microphone: the greeting, one sentence, its answer, the end. */
async function callOdalie(ownerKey: string): Promise<Pick<CallTimes, "firstSoundMs" | "answerMs">> {
  const ask = async (action: string, fields: object) => {
    const answer = await fetch("/functions/v1/merkavo-cv", {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify({ action, ownerKey, ...fields }),
    });
    return answer.json();
  };
  const start = performance.now();
  const audio = new AudioContext();
  const connection = new RTCPeerConnection();
  for (const track of audio.createMediaStreamDestination().stream.getTracks()) connection.addTrack(track);

  const analyser = audio.createAnalyser();
  const samples = new Uint8Array(analyser.frequencyBinCount);
  const player = new Audio();
  player.muted = true;
  connection.addEventListener("track", ({ track }) => {
    const stream = new MediaStream([track]);
    // Without a player the browser decodes nothing.
    player.srcObject = stream;
    void player.play();
    audio.createMediaStreamSource(stream).connect(analyser);
  });
  const sound = () =>
    new Promise<number>((heard) => {
      const look = setInterval(() => {
        analyser.getByteTimeDomainData(samples);
        if (!samples.some((sample) => Math.abs(sample - 128) > 4)) return;
        clearInterval(look);
        heard(performance.now());
      }, 5);
    });

  const channel = connection.createDataChannel("oai-events");
  const send = (event: object) => channel.send(JSON.stringify(event));
  let finished = () => {};
  const greeted = new Promise<void>((resolve) => {
    finished = resolve;
  });
  channel.addEventListener("message", ({ data }) => {
    const event = JSON.parse(data);
    if (event.type === "session.recognition") {
      if (event.listening) finished();
      else send({ type: "session.recognition.available", available: true });
    }
    if (event.type === "session.started") send({ type: "response.create" });
  });

  await connection.setLocalDescription(await connection.createOffer());
  while (connection.iceGatheringState !== "complete") await new Promise((wait) => setTimeout(wait, 5));
  const { transport, callId } = await ask("ce_voice_session", { sdp: connection.localDescription?.sdp });
  await connection.setRemoteDescription({ type: "answer", sdp: transport.sdp });
  const firstSound = await sound();

  await greeted;
  await new Promise((wait) => setTimeout(wait, 500));
  const said = performance.now();
  send({ type: "session.input_text", text: "What can you do for me?" });
  const answer = await sound();

  send({ type: "session.close" });
  await ask("ce_voice_end", { callId, seconds: 1, reason: "measured", savedCount: 0, transcript: [] });
  connection.close();
  await audio.close();
  return { firstSoundMs: firstSound - start, answerMs: answer - said };
}
