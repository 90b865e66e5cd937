import { type ChangeEvent, type ReactElement, useRef } from "react";
import { useIgnoreStrayFiles } from "./use-file-drop";

interface FileChooserOptions {
  /** Endings and types, as the `accept` attribute takes them. */
  accept: string;
  label: string;
  id?: string;
  onFile: (file: File) => void;
}

export interface FileChooser {
  /** An unseen element, to be rendered once. */
  chooser: ReactElement;
  choose: () => void;
}

/** The device's file chooser. It is apart from the drop zone because buttons open it too. */
export function useFileChooser({ accept, label, id, onFile }: FileChooserOptions): FileChooser {
  const input = useRef<HTMLInputElement>(null);
  // Also while the screen shows its result in place of the drop zone.
  useIgnoreStrayFiles();
  const chosen = ({ currentTarget }: ChangeEvent<HTMLInputElement>) => {
    const [file] = currentTarget.files ?? [];
    // Emptied, so that the same file can be chosen again.
    currentTarget.value = "";
    if (file) onFile(file);
  };
  return {
    chooser: <input ref={input} id={id} type="file" hidden accept={accept} aria-label={label} onChange={chosen} />,
    choose: () => input.current?.click(),
  };
}
