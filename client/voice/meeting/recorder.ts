// Records the meeting on the person's device: nothing of it is sent anywhere.
import { saveFile } from "../../common/files";
import { sayNow } from "../../common/lang";
import { createStore } from "../../common/store";
import { messageOf } from "../../common/texts";
import { stopTracks } from "../core/devices";
import { drawFrame, FRAME } from "./recording-frame";
import { withLength } from "./recording-length";

const FRAMES_A_SECOND = 24;
const CHUNK_MS = 1_000;
const RATES = { videoBitsPerSecond: 2_000_000, audioBitsPerSecond: 128_000 };
/**
 * In order of preference: the first that the browser supports is taken. If it supports none, the
 * recorder is made without options and chooses its own format and rates.
 */
const TYPES = ["video/webm;codecs=vp9,opus", "video/webm;codecs=vp8,opus", "video/webm"];

export interface RecordingState {
  isRecording: boolean;
  /** The finished file, until the next recording begins. */
  file: { address: string; name: string; blob: Blob } | null;
  isDownloaded: boolean;
  error: string;
}

/** What the pictures are taken from. */
export interface Stage {
  odalie(): HTMLVideoElement | HTMLImageElement | null;
  person(): HTMLVideoElement | null;
}

/** One running recording. */
interface Take {
  recorder: MediaRecorder;
  mix(stream: MediaStream): void;
}

const fileName = (type: string) =>
  `zelmora-odalie-meeting-${new Date().toISOString().slice(0, 10)}.${type.includes("mp4") ? "mp4" : "webm"}`;

export function meetingRecorder() {
  const state = createStore<RecordingState>({ isRecording: false, file: null, isDownloaded: false, error: "" });
  const patch = (fields: Partial<RecordingState>) => state.update((current) => ({ ...current, ...fields }));
  let take: Take | null = null;
  /** The page has gone: a file that is finished now has no other way to the person. */
  let isPageGone = false;

  async function keep(chunks: Blob[], type: string, ms: number): Promise<void> {
    const blob = await withLength(new Blob(chunks, { type }), ms);
    // A recording that ended before any data came leaves no file and no error.
    if (!blob.size) return;
    if (isPageGone) return void saveFile(blob, fileName(type));
    patch({ file: { address: URL.createObjectURL(blob), name: fileName(type), blob } });
  }

  // An object URL keeps its blob in memory until it is revoked, so the address goes together with
  // the file.
  function forgetFile(): void {
    const { file } = state.get();
    if (file) URL.revokeObjectURL(file.address);
    patch({ file: null, isDownloaded: false });
  }

  // Opens everything a recording needs and returns it running, or throws with all of it undone.
  // Each resource puts its undoing into `releases` right after it is opened, so a failure at any
  // later step finds it there.
  function begin(stage: Stage, sounds: readonly MediaStream[]): Take {
    if (typeof MediaRecorder === "undefined" || !HTMLCanvasElement.prototype.captureStream)
      throw new Error(
        "This browser cannot record a mixed video meeting. Use a recent Chrome, Edge, or Firefox browser.",
      );
    if (typeof AudioContext === "undefined") throw new Error("This browser does not support audio recording.");
    /** Undone when the recorder has stopped or could not start. */
    const releases: (() => void)[] = [];
    const release = () => {
      // `splice(0)` empties the list while handing it over, so a second call would undo nothing
      // twice.
      for (const undo of releases.splice(0)) undo();
    };
    try {
      const canvas = Object.assign(document.createElement("canvas"), FRAME);
      const context = canvas.getContext("2d");
      if (!context) throw new Error("The recording canvas could not be started.");
      const pictures = canvas.captureStream(FRAMES_A_SECOND);
      releases.push(() => stopTracks(pictures));

      const audio = new AudioContext();
      releases.push(() => void audio.close().catch(() => {}));
      void audio.resume();
      // The recorder gets this one mixed track. Voices can therefore join while it runs, whereas
      // adding a track to the recorded stream itself would make it fail.
      const mixed = audio.createMediaStreamDestination();
      const known = new Set<string>();
      const mix = (stream: MediaStream) => {
        for (const track of stream.getAudioTracks()) {
          // The same track may be offered again; connected twice, it would be heard louder than
          // the others.
          if (known.has(track.id)) continue;
          known.add(track.id);
          audio.createMediaStreamSource(new MediaStream([track])).connect(mixed);
        }
      };
      for (const sound of sounds) mix(sound);

      const type = TYPES.find((known) => MediaRecorder.isTypeSupported(known));
      const both = new MediaStream([...pictures.getTracks(), ...mixed.stream.getTracks()]);
      const recorder = new MediaRecorder(both, type ? { mimeType: type, ...RATES } : undefined);
      const chunks: Blob[] = [];
      recorder.addEventListener("dataavailable", ({ data }) => {
        if (data.size) chunks.push(data);
      });
      const since = performance.now();
      recorder.addEventListener("stop", async () => {
        // Measured before the file is put together, so that work does not count. It ends up as the
        // duration written into the file, in milliseconds.
        const length = performance.now() - since;
        release();
        take = null;
        await keep(chunks, recorder.mimeType || "video/webm", length);
        patch({ isRecording: false });
      });

      const captions = { meeting: sayNow("Odalie · Zelmora meeting", {}), cameraOff: sayNow("Camera off", {}) };
      let frame = 0;
      const draw = () => {
        drawFrame(context, { odalie: stage.odalie(), person: stage.person(), captions });
        frame = requestAnimationFrame(draw);
      };
      // Reads `frame` only when it runs, and so cancels the latest request, not the one known
      // here.
      releases.push(() => cancelAnimationFrame(frame));
      // The first picture is drawn before the recorder starts, so the recording does not open on
      // an empty canvas.
      draw();
      // With an interval, data arrives in pieces about every second instead of in one block at the
      // end.
      recorder.start(CHUNK_MS);
      return { recorder, mix };
    } catch (failure) {
      release();
      throw failure;
    }
  }

  const recorder = {
    state,

    start(stage: Stage, sounds: readonly MediaStream[]): void {
      // `take` is emptied only when the recorder's "stop" event arrives, so a start right after a
      // stop can still be ignored.
      if (take) return;
      patch({ error: "" });
      try {
        take = begin(stage, sounds);
        // Only after `begin` has succeeded: a start that fails leaves the previous file available.
        forgetFile();
        patch({ isRecording: true });
      } catch (failure) {
        const otherwise = "The recording could not be started. Check browser permissions and try again.";
        patch({ error: messageOf(failure, otherwise) });
      }
    },

    /** A voice that has come since. */
    mix: (stream: MediaStream) => take?.mix(stream),

    /** The file is there a moment later. */
    stop(): void {
      // The recorder's state changes at once on `stop`, while `take` lasts until the event. A
      // second call in between does nothing.
      if (take?.recorder.state === "recording") take.recorder.stop();
    },

    downloaded: () => patch({ isDownloaded: true }),

    /** The page goes, whoever sent it away. A recording that nobody has downloaded is saved now. */
    leavePage(): void {
      // Must be set before the stop: the "stop" event comes later, and `keep` then reads this flag
      // to save the file directly instead of offering an address on a page that is gone.
      isPageGone = true;
      recorder.stop();
      const { file, isDownloaded } = state.get();
      if (file && !isDownloaded) void saveFile(file.blob, file.name);
      forgetFile();
    },
  };
  return recorder;
}

export type MeetingRecorder = ReturnType<typeof meetingRecorder>;
