/*
 * Takes a dropped or chosen file, sends it through uploadPromo and reports the finished entry to
 * its owner. Both ways in end in take, which drives the local state: running swaps the inviting
 * zone for the one with progress, and error fills the notice below.
 */
import { useState } from "react";
import type { PromoMedia } from "../../../core/contract/app-settings";
import { messageOf } from "../../common/texts";
import { DropZone } from "../../kit/drop-zone/DropZone";
import { useFileChooser } from "../../kit/drop-zone/use-file-chooser";
import { Notice } from "../../kit/notice/Notice";
import { uploadPromo } from "./upload";

/**
 * Applies to the file chooser; a dropped file does not pass through it, and uploadPromo checks the
 * type of either.
 */
const ACCEPT = ".mp4,.webm,.webp,.png,.jpg,.jpeg,video/mp4,video/webm,image/webp,image/png,image/jpeg";
const KINDS = ["MP4", "WebM", "WebP", "PNG", "JPG"];

interface Props {
  onUploaded: (upload: PromoMedia, fileName: string) => void;
  onBusy: (busy: boolean) => void;
}

/** Takes one film or picture after the other. */
export function UploadZone({ onUploaded, onBusy }: Props) {
  // Null means that no upload is under way.
  const [running, setRunning] = useState<{ name: string; percent: number } | null>(null);
  const [error, setError] = useState("");

  async function take(file: File) {
    const { name } = file;
    setError("");
    setRunning({ name, percent: 0 });
    onBusy(true);
    try {
      // The percentage covers sending alone: at 100 the wait goes on for the server's reply and,
      // for a film, for its shape to be read.
      onUploaded(await uploadPromo(file, (percent) => setRunning({ name, percent })), name);
    } catch (failure) {
      setError(messageOf(failure, "The upload failed."));
    }
    // Reached after success and failure alike, because the catch does not rethrow; otherwise the
    // owner would stay busy.
    setRunning(null);
    onBusy(false);
  }

  const { chooser, choose } = useFileChooser({
    accept: ACCEPT,
    label: "Video or picture",
    onFile: (file) => void take(file),
  });
  return (
    <>
      {chooser}
      {running ? (
        <DropZone
          busy
          title={`Uploading ${running.name} · ${running.percent}%`}
          hint="Keep this page open until the upload is finished."
          label={`Uploading ${running.name}`}
          onChoose={choose}
          onFile={take}
        />
      ) : (
        <DropZone
          title="Drop a video or picture here"
          overTitle="Drop to upload"
          hint={
            <>
              or <u>choose a file</u> from your device. Videos up to 50 MB, pictures up to 8 MB.
            </>
          }
          label="Upload a video or picture. Drop a file here, or press Enter to choose one"
          kinds={KINDS}
          onChoose={choose}
          onFile={take}
        />
      )}
      <Notice>{error}</Notice>
    </>
  );
}
