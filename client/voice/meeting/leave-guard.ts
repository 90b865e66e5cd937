import type { RecordingState } from "./recorder";

/** Why the person should stay: a recording lives in this page only. Empty when nothing holds them. */
export function reasonToStay({ isRecording, file, isDownloaded }: RecordingState): string {
  if (isRecording) return "The local recording was stopped. Download it here before leaving this page.";
  return file && !isDownloaded ? "Download your local recording before leaving this page." : "";
}
