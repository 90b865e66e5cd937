import { arrowFocus } from "./focus";

const ITEMS = '[role="menuitem"], [role="option"]';

/**
 * Follows an open menu: the up and down keys step through its items, a click outside its box or the Escape key closes
 * it, the key with the focus back on the box's own button. Gives back the end of the watch.
 */
export function followOpenMenu(box: HTMLElement, close: () => void): () => void {
  const clicked = ({ target }: MouseEvent) => {
    if (!(target instanceof Node && box.contains(target))) close();
  };
  const pressed = (event: KeyboardEvent) => {
    if (event.key === "Escape") {
      close();
      box.querySelector("button")?.focus();
    } else if (event.target instanceof Node && box.contains(event.target)) {
      arrowFocus(event, [...box.querySelectorAll<HTMLElement>(ITEMS)]);
    }
  };
  document.addEventListener("click", clicked);
  document.addEventListener("keydown", pressed);
  return () => {
    document.removeEventListener("click", clicked);
    document.removeEventListener("keydown", pressed);
  };
}
