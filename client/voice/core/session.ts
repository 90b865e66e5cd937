/*
 * Brings up a voice call over WebRTC: it takes the microphone, opens a data channel, sends the
 * browser's offer to the backend and applies the answer that comes back. `start` makes the call's
 * record first, and the steps hang their clean-up on it with `whenOver`. After the waits for the
 * offer, the session and the answer, `over` is checked, so a stopped call goes no further. From
 * then on the channel's messages go to `takeMessage`, and a lost connection goes to `drop`.
 */
import type { VOICE_CHANNEL } from "../../../core/contract/voice-channel";
import { ceApi } from "../../access/ce-api";
import { messageOf } from "../../common/texts";
import { forgetSnapshot } from "../page/snapshot";
import { beginCall, type CallRecord, currentCall, teardown } from "./call-record";
import { patch, snapshot, startAfresh } from "./call-store";
import { isRefusedDevice, openDevices, REFUSED_MICROPHONE } from "./devices";
import { finish } from "./end";
import { takeMessage } from "./events";
import { followLevels, type Meter, zmvMeter } from "./levels";
import { zmvTz } from "./times";
import { INTERRUPTED, TOO_LONG, wholeOffer } from "./whole-offer";

const CHANNEL: typeof VOICE_CHANNEL = "oai-events";

const CLOCK_MS = 1_000;

const NOT_STARTED = "The call could not be started.";

/**
 * Sets up the page's one call and publishes what comes of it. A start that a stop has overtaken leaves no trace: each
 * resource belongs to the call's record and is released with it, even when it arrives later.
 */
export async function start({ interviewContextId }: { interviewContextId?: string } = {}): Promise<void> {
  // `connect` sets the connection before its first wait, so a second press finds it and opens
  // nothing.
  if (currentCall().connection) return;
  const call = beginCall(interviewContextId || null);
  forgetSnapshot();
  startAfresh();
  try {
    await connect(call);
  } catch (failure) {
    // A stop aborts `over` and makes the waits throw. That is no failure to show, and by then the
    // page may have a later call.
    if (!call.over.aborted) failStart(call, sentenceOf(failure));
  }
}

function failStart(call: CallRecord, error: string): void {
  patch({ phase: "idle", error });
  teardown(call);
}

function sentenceOf(failure: unknown): string {
  if (isRefusedDevice(failure)) return REFUSED_MICROPHONE;
  return messageOf(failure, NOT_STARTED);
}

async function connect(call: CallRecord): Promise<void> {
  // Neither exists on an address without encryption.
  if (!navigator.mediaDevices || typeof RTCPeerConnection === "undefined") throw new Error(NOT_STARTED);
  const connection = new RTCPeerConnection();
  call.connection = connection;
  call.whenOver(() => connection.close());
  runClock(call);
  const agent = hearAgent(call, connection);

  const microphone = await openDevices({ audio: true }, call.over);
  for (const track of microphone.getAudioTracks()) connection.addTrack(track, microphone);
  const person = zmvMeter(microphone);
  call.whenOver(() => person?.close());

  // The track and the channel must exist before the offer is made, or its SDP would not describe
  // them.
  openChannel(call, connection);
  const sdp = await wholeOffer(connection);
  // Gathering addresses does not watch `over`, so a stop during it is noticed here, before a
  // session is asked for.
  call.over.throwIfAborted();

  const { interviewContextId } = call;
  const fields = { sdp, timeZone: zmvTz(), ...(interviewContextId && { interviewContextId }) };
  const session = await ceApi("ce_voice_session", fields, { signal: call.over });
  call.over.throwIfAborted();
  const { callId = null, greeting, mode = "evidence", agenda = [], agentName = "", adminTestInputEnabled } = session;
  Object.assign(call, { callId, greeting });
  // Only a literal true turns the typed test input on; a missing field counts as off.
  patch({ mode, agenda, agentName, adminTestInputEnabled: adminTestInputEnabled === true, callId });

  await connection.setRemoteDescription({ type: "answer", sdp: session.transport.sdp });
  call.over.throwIfAborted();
  // The microphone keeps running while muted, so the person's level is set to 0 here.
  call.whenOver(followLevels(() => ({ agent: agent.level(), person: call.muted ? 0 : (person?.level() ?? 0) })));
}

/** Counts from the press, so the person sees how long connecting takes. */
function runClock(call: CallRecord): void {
  const clock = setInterval(() => {
    // Taken from the start time and not from counting ticks, so a late timer catches up: 2,400 ms
    // after the press give 2.
    const seconds = Math.round((Date.now() - call.startedAt) / 1_000);
    if (seconds === call.seconds) return;
    call.seconds = seconds;
    patch({ seconds });
  }, CLOCK_MS);
  call.whenOver(() => clearInterval(clock));
}

/** Plays what the other side sends. */
function hearAgent(call: CallRecord, connection: RTCPeerConnection) {
  const audio = new Audio();
  audio.autoplay = true;
  let meter: Meter | null = null;
  call.whenOver(() => {
    // Read only when the call is over, since her track may come much later than this line, or not
    // at all.
    meter?.close();
    audio.srcObject = null;
  });
  connection.addEventListener("track", ({ track }) => {
    // The clean-up has run by then, so a meter made now would never be closed.
    if (call.over.aborted) return;
    const stream = new MediaStream([track]);
    audio.srcObject = stream;
    meter = zmvMeter(stream);
    audio.play().catch(() => {
      if (call.over.aborted) return;
      patch({ error: "Your browser blocked the sound. Allow audio for this page and start again." });
    });
  });
  return { level: () => meter?.level() ?? 0 };
}

function openChannel(call: CallRecord, connection: RTCPeerConnection): void {
  const channel = connection.createDataChannel(CHANNEL);
  call.channel = channel;
  channel.addEventListener("message", ({ data }) => takeMessage(call, data));
  channel.addEventListener("close", () => drop(call));
  connection.addEventListener("connectionstatechange", () => {
    // The channel to a side that has gone without a word stays open.
    if (connection.connectionState === "failed") drop(call);
    if (connection.connectionState === "disconnected") patch({ error: INTERRUPTED });
    // Clears only its own sentence; another error, such as the blocked sound, stays on the screen.
    if (connection.connectionState === "connected" && snapshot().error === INTERRUPTED) patch({ error: "" });
  });
}

function drop(call: CallRecord): void {
  // A channel that closes because the call is over changes nothing.
  if (call.over.aborted) return;
  if (call.ready) finish(call, "the connection dropped");
  else failStart(call, TOO_LONG);
}
