import { type DragEvent, useEffect, useState } from "react";

/** Takes files anywhere on the page: one that misses its place would be opened by the browser instead of the page. */
function keepPage(event: globalThis.DragEvent): void {
  if (event.dataTransfer?.types.includes("Files")) event.preventDefault();
}

/** Lets an element take a dropped file; `over` says that one is held above it. A locked one takes none. */
export function useFileDrop(onFile: (file: File) => void, locked = false) {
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
    if (file && !locked) onFile(file);
  };
  const onDragOver = ({ dataTransfer }: DragEvent) => {
    if (locked) dataTransfer.dropEffect = "none";
  };
  return { over: over && !locked, target: { onDragEnter: () => setOver(true), onDragOver, onDragLeave, onDrop } };
}
