import { startTransition, useEffect, useState } from "react";

/**
 * Turns true once the frame has been shown in which `isDue` first held. What waits for it is drawn in a frame of its
 * own, so that a slow phone shows the most wanted part first and answers in between.
 */
export function useAfterPaint(isDue = true): boolean {
  const [isPainted, setPainted] = useState(false);

  useEffect(() => {
    if (!isDue) return;
    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => startTransition(() => setPainted(true)));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [isDue]);

  return isPainted;
}
