import { zmLib } from "../common/libraries";
import { type FileChooser, useFileChooser } from "../kit/drop-zone/use-file-chooser";

/** The file chooser for a résumé that will be read on this device. */
export function useResumeChooser(accept: string, onFile: (file: File) => void): FileChooser {
  const { chooser, choose } = useFileChooser({ accept, label: "Resume file", onFile });
  return {
    chooser,
    choose() {
      // Loads while the person looks for the file; reading it tells of a failure.
      zmLib.pdfReader().catch(() => {});
      choose();
    },
  };
}
