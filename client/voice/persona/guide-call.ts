// A short call without tools: she explains the page, and can do nothing else.
import type { GuidedPage } from "../../../core/agent/guide";
import type { ActionFields, ActionName, ActionReply } from "../../../core/contract/actions/all";
import type { ServerEvent, VOICE_CHANNEL } from "../../../core/contract/voice-channel";
import { anonKey, OWNER_KEY } from "../../access/session/owner-key";
import { settings } from "../../common/settings";
import { local } from "../../common/storage";
import { postJson } from "../../head/post-json";
import { browserEars } from "../core/browser-ears";
import { openDevices } from "../core/devices";
import { whenOver } from "../core/when-over";
import { offerWithin } from "../core/whole-offer";

const CHANNEL: typeof VOICE_CHANNEL = "oai-events";
const GATHERING_MS = 4_000;
const SECONDS_A_DAY = 120;

export const FAILED = "That did not work.";

/** A browser that keeps no key has none; the backend then counts by network. */
function ownerKey(): string {
  const key = anonKey();
  return local.readText(OWNER_KEY) === key ? key : "";
}

export async function askBackend<Name extends ActionName>(action: Name, fields: ActionFields<Name>) {
  const body = { ownerKey: ownerKey(), action, ...fields };
  const { reply, refusal } = await postJson<ActionReply<Name>>(settings.workspaceFunction, body);
  if (refusal) throw new Error(refusal.error || "That did not work. Try again in a moment.");
  return reply;
}

interface GuideEvents {
  /** This browser does not recognise speech, so she talks without listening. */
  deaf(): void;
  /** She has hung up. */
  closed(): void;
}

/** Seconds that may still be talked today, of how many a day. */
export interface Granted {
  left: number;
  total: number;
}

/** Connects. Everything is released when the call is over. */
export async function callGuide(page: GuidedPage, over: AbortSignal, events: GuideEvents): Promise<Granted> {
  // Neither exists on an address without encryption.
  if (!navigator.mediaDevices || typeof RTCPeerConnection === "undefined") throw new Error(FAILED);
  const connection = new RTCPeerConnection();
  whenOver(over, () => connection.close());
  playVoice(connection, over);
  const microphone = await openDevices({ audio: true }, over);
  for (const track of microphone.getAudioTracks()) connection.addTrack(track, microphone);
  openChannel(connection, over, events);

  const { sdp } = await offerWithin(GATHERING_MS, connection);
  over.throwIfAborted();
  const uiLang = window.ZMI18N?.lang ?? "en";
  const { transport, secondsLeft, secondsPerDay } = await askBackend("ce_guide_session", { sdp, uiLang, page });
  over.throwIfAborted();
  await connection.setRemoteDescription({ type: "answer", sdp: transport?.sdp ?? "" });
  return { left: Math.max(0, Number(secondsLeft) || 0), total: Math.max(1, Number(secondsPerDay) || SECONDS_A_DAY) };
}

function playVoice(connection: RTCPeerConnection, over: AbortSignal): void {
  const audio = new Audio();
  audio.autoplay = true;
  connection.addEventListener("track", ({ streams: [voice] }) => {
    audio.srcObject = voice ?? null;
    audio.play().catch(() => {}); // the visitor reads the page instead
  });
  whenOver(over, () => {
    audio.pause();
    audio.srcObject = null;
  });
}

/** She hears through the browser's own speech recognition where no speech server listens. */
function openChannel(connection: RTCPeerConnection, over: AbortSignal, { deaf, closed }: GuideEvents): void {
  const channel = connection.createDataChannel(CHANNEL);
  let ears: ReturnType<typeof browserEars> | undefined;
  whenOver(over, () => ears?.stop());
  channel.addEventListener("close", () => over.aborted || closed());
  channel.addEventListener("message", ({ data }) => {
    if (over.aborted) return;
    const event: ServerEvent = JSON.parse(data);
    if (event.type === "session.closed") closed();
    if (event.type !== "session.recognition") return;
    // When the browser gives up, it says so in a message too.
    ears ??= browserEars(
      (heard) => {
        if (heard.type === "session.recognition.available" && !heard.available) deaf();
        if (channel.readyState === "open") channel.send(JSON.stringify(heard));
      },
      () => {},
    );
    ears.follow(event.listening, event.language);
  });
}
