import { fileToBase64 } from "../../common/files";

const WEBM = "audio/webm";

/** A recorded clip. */
export interface Take {
  /** As a data address. */
  audio: string;
  bytes: number;
}

export interface Recording {
  stop: () => void;
  /** There when the recording was stopped, or ended by itself; the microphone is free by then. */
  take: Promise<Take>;
}

/** Opens the microphone and records until it is stopped, `longestMs` at most. */
export async function recordTake(longestMs: number): Promise<Recording> {
  const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
  const release = () => {
    for (const track of stream.getTracks()) track.stop();
  };
  try {
    const recorder = new MediaRecorder(stream, MediaRecorder.isTypeSupported(WEBM) ? { mimeType: WEBM } : {});
    const pieces: Blob[] = [];
    recorder.addEventListener("dataavailable", ({ data }) => data.size > 0 && pieces.push(data));
    const ended = new Promise((resolve) => recorder.addEventListener("stop", resolve, { once: true }));
    const stop = () => {
      if (recorder.state !== "inactive") recorder.stop();
    };
    recorder.start();
    const timer = setTimeout(stop, longestMs);
    const take = ended.then(async () => {
      clearTimeout(timer);
      release();
      const clip = new Blob(pieces);
      const [type = WEBM] = recorder.mimeType.split(";");
      const base64 = await fileToBase64(clip, "The recording could not be read.");
      return { audio: `data:${type || WEBM};base64,${base64}`, bytes: clip.size };
    });
    return { stop, take };
  } catch (failure) {
    release();
    throw failure;
  }
}
