// The room of a meeting: Odalie and the person, over one connection of their own.
import type {
  AgentState,
  ClientEvent,
  MeetingActionReply,
  RoomAnswer,
  RoomIdentity,
  ServerEvent,
  VOICE_CHANNEL,
} from "../../../core/contract/voice-channel";
import { settings } from "../../common/settings";
import { parseRecord } from "../../common/storage";
import { browserEars } from "../core/browser-ears";
import { showWaiting } from "../core/waiting-answer";
import { whenOver } from "../core/when-over";
import { INTERRUPTED, wholeOffer } from "../core/whole-offer";
import { postToMeeting } from "./access";
import type { TextStream } from "./transcript";

const CHANNEL: typeof VOICE_CHANNEL = "oai-events";

/** What happens in the room. */
export interface RoomListener {
  /** Null when she has left. */
  agent(state: AgentState | null): void;
  /** Her picture has begun to arrive; null when none comes any more. */
  picture(picture: MediaStream | null): void;
  /** She asks the page to do something. */
  action(request: string): void;
  transcription(reader: TextStream, identity: RoomIdentity): void;
  /** Something does not work as it should: a sentence for the person, empty once it works again. */
  trouble(sentence: string): void;
  /** The connection has gone, and nobody here ended it. */
  lost(): void;
}

export interface Room {
  /** Odalie's voice. */
  sound: MediaStream;
  /** Types to her. Throws when the room cannot be reached, as `answer` does. */
  say(text: string): void;
  answer(reply: MeetingActionReply): void;
  /** She neither hears nor recognises anything while the microphone is off. */
  mute(isMuted: boolean): void;
  /** Another microphone takes the place of one that was unplugged. */
  speakThrough(microphone: MediaStream): Promise<void>;
  /** What the person's camera sees goes to the room, until it is null. */
  showCamera(camera: MediaStream | null): Promise<void>;
}

/** Nobody looks at the person's picture, so it costs their line little. */
const SENT_CAMERA: RTCRtpEncodingParameters = { maxBitrate: 150_000, maxFramerate: 10, scaleResolutionDownBy: 2 };

interface Entry {
  serverUrl: string;
  token: string;
  microphone: MediaStream;
  /** The room is left when this aborts. */
  over: AbortSignal;
}

export async function enterRoom({ serverUrl, token, microphone, over }: Entry, on: RoomListener): Promise<Room> {
  const connection = new RTCPeerConnection();
  const channel = connection.createDataChannel(CHANNEL);
  const sound = new MediaStream();
  const senders = microphone.getAudioTracks().map((track) => connection.addTrack(track, microphone));
  // Room for pictures both ways from the start: a camera that is switched on later needs no second agreement.
  const pictures = connection.addTransceiver("video", { sendEncodings: [SENT_CAMERA] });

  const send = (event: ClientEvent) => channel.send(JSON.stringify(event));
  const sendIfOpen = (event: ClientEvent) => {
    if (channel.readyState === "open") send(event);
  };
  const lost = () => {
    if (!over.aborted) on.lost();
  };
  whenOver(over, () => {
    sendIfOpen({ type: "session.close" });
    connection.close();
    showWaiting(null, sendIfOpen);
  });

  let ears: ReturnType<typeof browserEars> | undefined;
  const earsOfBrowser = () => {
    const deaf = "This browser's speech recognition does not answer, so Odalie cannot hear you. Type to her instead.";
    const opened = browserEars(sendIfOpen, () => on.trouble(deaf));
    whenOver(over, opened.stop);
    return opened;
  };

  function take(event: Partial<ServerEvent>): void {
    switch (event.type) {
      case "room.participant":
        on.agent(event.attributes?.["lk.agent.state"] ?? null);
        break;
      case "room.message":
        takeMessage(event);
        break;
      case "session.recognition":
        ears ??= earsOfBrowser();
        ears.follow(event.listening === true, event.language ?? "en");
        break;
      case "session.answer":
        showWaiting(event.waiting ?? null, sendIfOpen);
        break;
      case "error":
        on.trouble(event.error?.message || "Something went wrong in the call.");
        break;
      case "session.closed":
        lost();
    }
  }

  function takeMessage(message: Partial<Extract<ServerEvent, { type: "room.message" }>>): void {
    const { text = "" } = message;
    if (message.topic === "zm.odalie.action") on.action(text);
    if (message.topic !== "lk.transcription" || !message.from) return;
    on.transcription({ info: { attributes: message.attributes }, readAll: async () => text }, message.from);
  }

  connection.addEventListener("track", ({ track }) => {
    if (track.kind === "audio") return sound.addTrack(track);
    const picture = new MediaStream([track]);
    track.addEventListener("unmute", () => over.aborted || on.picture(picture));
    track.addEventListener("mute", () => over.aborted || on.picture(null));
  });
  channel.addEventListener("message", ({ data }) => {
    if (!over.aborted) take(parseRecord(String(data)));
  });
  channel.addEventListener("close", lost);
  let isInterrupted = false;
  connection.addEventListener("connectionstatechange", () => {
    const { connectionState } = connection;
    // The channel to a side that has gone without a word stays open.
    if (connectionState === "failed") lost();
    if (isInterrupted && connectionState === "connected") on.trouble("");
    isInterrupted = connectionState === "disconnected";
    if (isInterrupted) on.trouble(INTERRUPTED);
  });
  const opened = new Promise<void>((resolve, reject) => {
    channel.addEventListener("open", () => resolve());
    whenOver(over, () => reject(over.reason));
  });
  // It may end before anybody waits for it.
  opened.catch(() => {});

  const sdp = await wholeOffer(connection);
  over.throwIfAborted();
  const address = new URL(serverUrl, settings.webOrigin).href;
  const refused = "Odalie could not join the meeting.";
  const answer = await postToMeeting<RoomAnswer>(address, { token, sdp }, { headers: {}, over }, refused);
  await connection.setRemoteDescription({ type: "answer", sdp: answer.sdp });
  await opened;

  return {
    sound,
    say: (text) => send({ type: "room.message", topic: "lk.chat", text }),
    answer: (reply) => send({ type: "room.message", topic: "zm.odalie.action.result", text: JSON.stringify(reply) }),
    mute: (isMuted) => sendIfOpen({ type: `session.input_audio.${isMuted ? "mute" : "unmute"}` }),
    async speakThrough(replacement) {
      await Promise.all(senders.map((sender) => sender.replaceTrack(replacement.getAudioTracks()[0] ?? null)));
    },
    showCamera: (camera) => pictures.sender.replaceTrack(camera?.getVideoTracks()[0] ?? null),
  };
}
