import { type ChangeEvent, type ReactElement, useRef } from "react";
import { zmLib } from "../common/libraries";

/** The device's file chooser: an unseen element to render, and the way to open it. */
export function useFileChooser(
  accept: string,
  onFile: (file: File) => void,
): { chooser: ReactElement; choose: () => void } {
  const input = useRef<HTMLInputElement>(null);
  const choose = () => {
    // Loads while the person looks for the file; reading it tells of a failure.
    zmLib.pdfReader().catch(() => {});
    input.current?.click();
  };
  const chosen = ({ currentTarget }: ChangeEvent<HTMLInputElement>) => {
    const [file] = currentTarget.files ?? [];
    // Emptied, so that the same file can be chosen again.
    currentTarget.value = "";
    if (file) onFile(file);
  };
  const chooser = <input ref={input} type="file" hidden accept={accept} aria-label="Resume file" onChange={chosen} />;
  return { chooser, choose };
}
