// The pictures of a meeting: Odalie's go to the browser, and those of the person's camera end here.
import { type PeerConnection, RtcpReceivingSession, Video } from "node-datachannel";
import type { Picture } from "./film";
import { FRAME_MS } from "./messages";
import type { OfferedTrack } from "./offer";
import { newSource, packetWriter, TICKS_PER_MS } from "./rtp";

/** As the films were made. */
export const PICTURE_MS = 80;
const FRAMES_A_PICTURE = PICTURE_MS / FRAME_MS;
/** Nobody looks at the camera's pictures, so they may be poor. */
const MOST_CAMERA_KBIT = 200;

/** To be made before the offer is set. */
export function pictureTrack(connection: PeerConnection, { mid, payloadType }: OfferedTrack) {
  const source = newSource();
  const video = new Video(mid, "SendRecv");
  video.addVP8Codec(payloadType);
  // A stream apart from the voice: a browser holds back the sound of a stream until its picture is there.
  video.addSSRC(source, "odalie", "odalie-picture", "picture");
  video.setBitrate(MOST_CAMERA_KBIT);
  const track = connection.addTrack(video);
  track.setMediaHandler(new RtcpReceivingSession());
  // Unread packets would be kept.
  track.onMessage(() => {});

  const write = packetWriter(payloadType, source);
  /** Loaded when she is first to be seen: a call begins without them. */
  let films: Record<"listening" | "speaking", readonly Picture[]> | undefined;
  let film: readonly Picture[] = [];
  let shown = 0;
  let startedAt = Number.NEGATIVE_INFINITY;
  let waiting: Buffer[] = [];
  let pace = 0;

  function nextPicture(frame: number, wanted: readonly Picture[]): void {
    const at = shown % wanted.length;
    if (wanted[at]?.isWhole) film = wanted;
    const payloads = film[at]?.payloads ?? [];
    const timestamp = frame * FRAME_MS * TICKS_PER_MS.picture;
    waiting = payloads.map((payload, part) => write(payload, timestamp, part === payloads.length - 1));
    pace = Math.ceil(waiting.length / FRAMES_A_PICTURE);
    startedAt = frame;
    shown += 1;
  }

  return {
    /** Odalie can be seen from now on. */
    async appear(): Promise<void> {
      ({ films } = await import("./film"));
    },
    /** Called every `FRAME_MS`. A large picture goes out bit by bit: the sound of all calls shares this clock. */
    tick(frame: number, isTalking: boolean): void {
      if (!films || !track.isOpen()) return;
      if (waiting.length === 0 && frame >= startedAt + FRAMES_A_PICTURE)
        nextPicture(frame, isTalking ? films.speaking : films.listening);
      for (const packet of waiting.splice(0, pace)) track.sendMessageBinary(packet);
    },
  };
}
