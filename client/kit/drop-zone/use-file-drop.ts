import { type DragEvent, useEffect, useState } from "react";

/** A file that misses its place would be opened by the browser instead of the page; while mounted, it is ignored. */
export function useIgnoreStrayFiles(): void {
  useEffect(() => {
    const ignore = (event: globalThis.DragEvent) => {
      if (event.dataTransfer?.types.includes("Files")) event.preventDefault();
    };
    const events = ["dragover", "drop"] as const;
    for (const name of events) window.addEventListener(name, ignore);
    return () => {
      for (const name of events) window.removeEventListener(name, ignore);
    };
  }, []);
}

/** Lets an element take a dropped file; `over` says that one is held above it. A locked one takes none. */
export function useFileDrop(onFile: (file: File) => void, locked = false) {
  const [over, setOver] = useState(false);
  useIgnoreStrayFiles();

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
