import { arrowFocus } from "./focus";
import { addLayer } from "./layers";

const ITEMS = '[role="menuitem"], [role="option"]';

/**
 * Follows an open menu: the up and down keys step through its items, a click outside its box, Escape and Back close
 * it, the last two with the focus back on the box's own button. Gives back the end of the watch.
 */
export function followOpenMenu(box: HTMLElement, close: () => void): () => void {
  const backToButton = () => {
    close();
    box.querySelector("button")?.focus();
  };
  const clicked = ({ target }: MouseEvent) => {
    if (!(target instanceof Node && box.contains(target))) close();
  };
  const pressed = (event: KeyboardEvent) => {
    if (event.key === "Escape") backToButton();
    else if (event.target instanceof Node && box.contains(event.target)) {
      arrowFocus(event, [...box.querySelectorAll<HTMLElement>(ITEMS)]);
    }
  };
  const removeLayer = addLayer(box, backToButton);
  document.addEventListener("click", clicked);
  document.addEventListener("keydown", pressed);
  return () => {
    removeLayer();
    document.removeEventListener("click", clicked);
    document.removeEventListener("keydown", pressed);
  };
}
