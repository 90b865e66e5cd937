/*
 * Replaces the browser's microphone and peer connection in tests, so that a call can run without
 * hardware or a network. A test calls mediaDouble before the code under test starts a call, then
 * works on the latest connection and its data channel. What the code sends collects in `sent`,
 * while `tell` and `fail` play the other side. Events are dispatched synchronously, so listeners
 * have run by the time these methods return.
 */
import { vi } from "vitest";
import type { ServerEvent } from "../../../core/contract/voice-channel";

class ChannelDouble extends EventTarget {
  readyState = "open";
  readonly sent: { type: string; [field: string]: unknown }[] = [];

  send(text: string): void {
    this.sent.push(JSON.parse(text));
  }

  close(): void {
    this.readyState = "closed";
    this.dispatchEvent(new Event("close"));
  }

  /** A message of Odalie's side. */
  tell(event: ServerEvent): void {
    this.dispatchEvent(new MessageEvent("message", { data: JSON.stringify(event) }));
  }
}

class ConnectionDouble extends EventTarget {
  iceGatheringState = "complete";
  connectionState = "new";
  localDescription = { type: "offer", sdp: "the whole offer" };
  readonly channel = new ChannelDouble();

  createDataChannel = () => this.channel;
  addTrack = vi.fn();
  showCamera = vi.fn(async () => {});
  addTransceiver = () => ({ sender: { replaceTrack: this.showCamera } });
  createOffer = async () => this.localDescription;
  setLocalDescription = async () => {};
  /**
   * The channel opens here because this is the last step of the handshake; a connection closed
   * before then rejects instead.
   */
  setRemoteDescription = async () => {
    if (this.connectionState === "closed") throw new Error("The connection is closed.");
    this.channel.dispatchEvent(new Event("open"));
  };
  close(): void {
    this.connectionState = "closed";
    this.channel.close();
  }
  fail(): void {
    this.connectionState = "failed";
    this.dispatchEvent(new Event("connectionstatechange"));
  }
}

class TrackDouble extends EventTarget {
  isOn = true;
  stop(): void {
    this.isOn = false;
  }
}

/** Stands in for the browser's microphone and connections. */
export function mediaDouble() {
  const connections: ConnectionDouble[] = [];
  const tracks: TrackDouble[] = [];
  const capture = vi.fn(async () => {
    const track = new TrackDouble();
    tracks.push(track);
    return { getTracks: () => [track], getAudioTracks: () => [track] };
  });
  // The subclass records itself on construction, which is how a test reaches a connection that the
  // code under test created.
  vi.stubGlobal(
    "RTCPeerConnection",
    class extends ConnectionDouble {
      constructor() {
        super();
        connections.push(this);
      }
    },
  );
  // Being configurable lets a later mediaDouble call define the property again; without it the
  // second definition would throw.
  Object.defineProperty(navigator, "mediaDevices", { configurable: true, value: { getUserMedia: capture } });
  return {
    capture,
    /** Of the latest call. */
    get connection(): ConnectionDouble {
      const latest = connections.at(-1);
      if (!latest) throw new Error("No call was started.");
      return latest;
    },
    get channel(): ChannelDouble {
      return this.connection.channel;
    },
    isMicrophoneOn: () => tracks.some(({ isOn }) => isOn),
  };
}
