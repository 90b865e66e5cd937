import { whenOver } from "./when-over";

export function stopTracks(stream: MediaStream | null): void {
  for (const track of stream?.getTracks() ?? []) track.stop();
}

/** Opens microphone or camera for as long as a piece of work takes; one that arrives too late is switched off at once. */
export async function openDevices(wanted: MediaStreamConstraints, over: AbortSignal): Promise<MediaStream> {
  const stream = await navigator.mediaDevices.getUserMedia(wanted);
  whenOver(over, () => stopTracks(stream));
  over.throwIfAborted();
  return stream;
}

/** The person or the browser said no. */
export const isRefusedDevice = (failure: unknown) => failure instanceof Error && failure.name === "NotAllowedError";

export const REFUSED_MICROPHONE = "Zelmora needs your microphone for this. Allow it in your browser and start again.";
