// One call's connection to the browser: its sound both ways and its channel.
import { Decoder, Encoder } from "@evan/opus";
import { Audio, type DataChannel, PeerConnection } from "node-datachannel";
import { LONGEST_MESSAGE_BYTES, VOICE_CHANNEL } from "../../../core/contract/voice-channel";
import { tooFast } from "../too-fast";
import { type ConnectionListener, FRAME_MS, FRAME_SAMPLES, SAMPLE_RATE, type Sound } from "./messages";
import { readOffer } from "./offer";
import { pictureTrack } from "./pictures";
import { isNewer, newSource, packetWriter, readPacket, TICKS_PER_MS } from "./rtp";
import { utterances } from "./utterances";
import type { VoiceDetector } from "./voice-detection";

/** Far more than any page sends; whoever goes beyond is cut off. */
const MOST_MESSAGES_A_SECOND = 60;

/**
 * A lost connection is not given time to recover: each of these ends the call.
 */
const ENDED = ["closed", "disconnected", "failed"];

/** A microphone that was taken away sends nothing, and nobody speaks any more. */
const GONE_FRAMES = 1_000 / FRAME_MS;
const SILENCE: Sound = new Int16Array(FRAME_SAMPLES);

interface Piece {
  id: number;
  sound: Sound;
  /**
   * The sample at which the next frame starts; 0 means that nothing of it was sent yet.
   */
  at: number;
}

export type Peer = NonNullable<Awaited<ReturnType<typeof openPeer>>>;

/** Null when the offer cannot be used. */
export async function openPeer(sdp: string, newDetector: () => VoiceDetector, listener: ConnectionListener) {
  const offer = readOffer(sdp);
  if (!offer) return null;
  // Made only for a usable offer, because from here on it is `close` that frees it.
  const detector = newDetector();

  const connection = new PeerConnection("odalie", {
    iceServers: [],
    disableAutoNegotiation: true,
    maxMessageSize: LONGEST_MESSAGE_BYTES,
  });
  const { payloadType } = offer.audio;
  const source = newSource();
  const audio = new Audio(offer.audio.mid, "SendRecv");
  audio.addOpusCodec(payloadType);
  audio.addSSRC(source, "odalie", "odalie", "voice");
  const track = connection.addTrack(audio);
  const pictures = offer.video && pictureTrack(connection, offer.video);

  let channel: DataChannel | undefined;
  let isClosed = false;
  let isListening = true;

  // Reached from state changes, the channel, a flood, a failed send and the caller, so the flag
  // keeps the detector from being freed twice and `closed` from being told twice.
  function close(): void {
    if (isClosed) return;
    isClosed = true;
    detector.free();
    // The library must not be told to close from within its own notice.
    setImmediate(() => connection.close());
    listener.closed();
  }

  /** The library throws when the other side has gone between our look and our word. */
  function tell(work: () => void): void {
    try {
      work();
    } catch {
      close();
    }
  }

  const ears = utterances({ keepsSound: listener.wantsSound, began: listener.voice, ended: listener.heard });
  const decoder = new Decoder({ channels: 1, sample_rate: SAMPLE_RATE });
  let latest: number | undefined;
  let framesWithoutSound = 0;
  track.onMessage((bytes) => {
    const packet = readPacket(bytes, payloadType);
    if (!packet || isClosed || !isListening) return;
    // Late and repeated packets count here as well: they still show that the microphone is there.
    framesWithoutSound = 0;
    if (latest !== undefined && !isNewer(packet.sequence, latest)) return;
    latest = packet.sequence;
    // The detector takes no more than 30 ms at once, so a packet of 60 ms, 960 samples, is judged
    // as three frames of 320.
    for (const frame of framesOf(decoded(decoder, packet.payload))) ears.take(frame, detector.isVoice(frame));
  });

  connection.onStateChange((state) => {
    if (ENDED.includes(state)) close();
  });
  const isFlood = tooFast(MOST_MESSAGES_A_SECOND);
  connection.onDataChannel((opened) => {
    if (channel || opened.getLabel() !== VOICE_CHANNEL) return opened.close();
    channel = opened;
    opened.onMessage((text) => {
      // Comes before the look at the type, so that binary messages count too.
      if (isFlood()) return close();
      if (typeof text === "string" && !isClosed) listener.message(text);
    });
    opened.onClosed(close);
    listener.opened();
  });

  const encoder = new Encoder({ channels: 1, sample_rate: SAMPLE_RATE, application: "voip" });
  const write = packetWriter(payloadType, source);
  let pieces: Piece[] = [];
  let isTalking = false;

  function speak(frame: number): void {
    const [piece] = pieces;
    if (!piece || isClosed || !track.isOpen()) {
      // Told once, on the first tick that finds nothing to play, whether the last piece ran out or
      // was hushed.
      if (isTalking && !isClosed) listener.quiet();
      isTalking = false;
      return;
    }
    // She does not begin while somebody speaks.
    if (!isTalking && ears.isSpeaking()) return;
    if (piece.at === 0) listener.playing(piece.id);
    // The end of a piece is filled up with zeros: of 700 samples the third frame holds 60 and 260
    // zeros. Even an empty piece gets one silent frame, and so its `playing`.
    const sound = new Int16Array(FRAME_SAMPLES);
    sound.set(piece.sound.subarray(piece.at, piece.at + FRAME_SAMPLES));
    // The time comes from the clock's frame and not from a count of packets, so pauses stay in it:
    // frame 50 is at 1,000 ms. The last argument is true for the first packet after a silence.
    const packet = write(encoder.encode(sound), frame * FRAME_MS * TICKS_PER_MS.sound, !isTalking);
    tell(() => track.sendMessageBinary(packet));
    isTalking = true;
    piece.at += FRAME_SAMPLES;
    if (piece.at >= piece.sound.length) pieces.shift();
  }

  const peer = {
    send(text: string): void {
      // Text is dropped without notice while the channel is not open.
      tell(() => channel?.isOpen() && channel.sendMessage(text));
    },
    play(id: number, sound: Sound): void {
      pieces.push({ id, sound, at: 0 });
    },
    hush(): void {
      // `quiet` follows with the next tick, unless a new piece is queued before it: then she
      // counts as talking on.
      pieces = [];
    },
    listen(listening: boolean): void {
      isListening = listening;
      ears.reset();
    },
    appear: () => void pictures?.appear(),
    /** Sends what is due now; called every `FRAME_MS`. */
    tick(frame: number): void {
      // From the 51st tick without a packet, silence is fed in until the utterance ends. Otherwise
      // `isSpeaking` could stay true, and `speak` would hold her back for good.
      if (++framesWithoutSound > GONE_FRAMES && ears.isSpeaking()) ears.take(SILENCE, false);
      speak(frame);
      // After `speak`, so that the picture gets this tick's `isTalking`; sending the sound may
      // also have closed the call.
      if (!isClosed) tell(() => pictures?.tick(frame, isTalking));
    },
    close,
  };

  try {
    // Listens before the descriptions are set, because setting them starts the gathering. The
    // answer waits for its end, as it has to contain our candidates.
    const answer = new Promise<string>((resolve) => {
      connection.onGatheringStateChange((state) => {
        if (state === "complete") resolve(connection.localDescription()?.sdp ?? "");
      });
    });
    connection.setRemoteDescription(offer.sdp, "offer");
    connection.setLocalDescription("answer");
    return { ...peer, answer: await answer };
  } catch {
    // Frees the detector, and tells the listener `closed` although the caller gets null.
    close();
    return null;
  }
}

/** A stranger's packet may be anything; the decoder throws at what is no Opus. */
function decoded(decoder: Decoder, payload: Uint8Array): Sound {
  try {
    const bytes = decoder.decode(payload);
    // Copied, because the decoder's bytes may start at an odd offset in a larger buffer, where no
    // Int16Array can begin.
    return new Int16Array(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.byteLength));
  } catch {
    return new Int16Array();
  }
}

function* framesOf(sound: Sound): Iterable<Sound> {
  // A rest shorter than a frame is dropped: 1,000 samples give three frames, and 40 are lost.
  for (let at = 0; at + FRAME_SAMPLES <= sound.length; at += FRAME_SAMPLES)
    yield sound.subarray(at, at + FRAME_SAMPLES);
}
