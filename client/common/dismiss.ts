/**
 * Watches an open menu: a click outside its box or the Escape key closes it, the key with the focus back on the box's
 * own button. Gives back the end of the watch.
 */
export function whenDismissed(box: HTMLElement, close: () => void): () => void {
  const clicked = ({ target }: MouseEvent) => {
    if (!(target instanceof Node && box.contains(target))) close();
  };
  const pressed = ({ key }: KeyboardEvent) => {
    if (key !== "Escape") return;
    close();
    box.querySelector("button")?.focus();
  };
  document.addEventListener("click", clicked);
  document.addEventListener("keydown", pressed);
  return () => {
    document.removeEventListener("click", clicked);
    document.removeEventListener("keydown", pressed);
  };
}
