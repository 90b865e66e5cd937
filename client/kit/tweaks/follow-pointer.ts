/** Hands on every move of the pointer in the window until the button is released. */
export function followPointer(moved: (event: PointerEvent) => void, released?: () => void): void {
  const watch = new AbortController();
  const end = () => {
    watch.abort();
    released?.();
  };
  window.addEventListener("pointermove", moved, { signal: watch.signal });
  window.addEventListener("pointerup", end, { signal: watch.signal });
  window.addEventListener("pointercancel", end, { signal: watch.signal });
}
