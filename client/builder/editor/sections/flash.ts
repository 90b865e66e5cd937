import { type RefObject, useEffect } from "react";
import { smoothly } from "../../../common/media";
import type { FocusRequest } from "./field-keys";

const FLASH_MS = 3_200;
/** Lets the tab, the drawer and the section open first. */
const OPENING_MS = 60;

const endings = new WeakMap<Element, number>();

/** Draws the eye, and the keyboard, to one input. */
export function deFlash(input: HTMLElement | null | undefined): void {
  if (!input) return;
  input.scrollIntoView({ block: "center", behavior: smoothly() });
  input.focus({ preventScroll: true });
  input.classList.remove("de-flash");
  // Reading the layout lets the removal take effect, which starts the animation again.
  input.getBoundingClientRect();
  input.classList.add("de-flash");
  clearTimeout(endings.get(input));
  endings.set(
    input,
    window.setTimeout(() => input.classList.remove("de-flash"), FLASH_MS),
  );
}

/** Flashes the input that is asked for within a box, else the box's first. */
export function useFlash(box: RefObject<HTMLElement | null>, request: FocusRequest | null): void {
  useEffect(() => {
    if (!request) return;
    const timer = setTimeout(() => {
      const inputs = [...(box.current?.querySelectorAll<HTMLElement>("[data-de]") ?? [])];
      deFlash(inputs.find((input) => input.dataset.de === request.key) ?? inputs[0]);
    }, OPENING_MS);
    return () => clearTimeout(timer);
  }, [box, request]);
}
