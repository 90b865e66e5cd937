import { type DragEvent, useEffect, useState } from "react";

/** Takes files anywhere on the page: one that misses its place would be opened by the browser instead of the page. */
function keepPage(event: globalThis.DragEvent): void {
  if (event.dataTransfer?.types.includes("Files")) event.preventDefault();
}

/** Lets an element take a dropped file; `over` says that one is held above it. */
export function useFileDrop(onFile: (file: File) => void) {
  const [over, setOver] = useState(false);

  useEffect(() => {
    const events = ["dragover", "drop"] as const;
    for (const name of events) window.addEventListener(name, keepPage);
    return () => {
      for (const name of events) window.removeEventListener(name, keepPage);
    };
  }, []);

  const onDragLeave = ({ currentTarget, relatedTarget }: DragEvent) => {
    if (!(relatedTarget instanceof Node && currentTarget.contains(relatedTarget))) setOver(false);
  };
  const onDrop = ({ dataTransfer }: DragEvent) => {
    setOver(false);
    const [file] = dataTransfer.files;
    if (file) onFile(file);
  };
  return { over, target: { onDragEnter: () => setOver(true), onDragLeave, onDrop } };
}
