import { useEffect, useState } from "react";

/** The picture of a name, in the sketch style; the image-style switch rewrites it to the photo while that is on. */
export const artPath = (name: string) => `art/${name}.webp`;

/** Whether a drawing's picture has loaded. An empty key asks for none. */
export function useZmArt(key: string): boolean {
  const [loaded, setLoaded] = useState("");
  useEffect(() => {
    setLoaded("");
    if (!key) return;
    let current = true;
    const probe = new Image();
    probe.onload = () => {
      if (current) setLoaded(key);
    };
    probe.src = artPath(key);
    return () => {
      current = false;
    };
  }, [key]);
  return key !== "" && loaded === key;
}
