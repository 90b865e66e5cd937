import { useEffect, useEffectEvent, useRef } from "react";
import { cycleFocus, openLayers, rememberFocus } from "../../common/focus";
import { useLayer } from "../../common/use-layer";
import { focusableIn } from "../focusable";

/** Whether the keyboard belongs to something else: a dialog that lies above, or one beside that has the focus. */
function isCovered(panel: Element, target: EventTarget | null): boolean {
  const around = target instanceof Element ? target.closest('[role="dialog"]') : null;
  return openLayers().at(-1) !== panel || (around ?? panel) !== panel;
}

/** Counted, because layers that close together do so in any order. */
const held = { layers: 0, overflow: "" };

function holdPageStill(): () => void {
  const { style } = document.body;
  if (held.layers++ === 0) held.overflow = style.overflow;
  style.overflow = "hidden";
  return () => {
    if (--held.layers === 0) style.overflow = held.overflow;
  };
}

/** Makes an element modal: first focus, Escape and Back, the Tab circle, and a page that stands still. */
export function useModal(onEscape: () => void, firstFocus: "button" | "self" = "button", isPlace = false) {
  const panel = useRef<HTMLDivElement>(null);
  useLayer(panel, onEscape, { isPlace });
  const pressed = useEffectEvent((event: KeyboardEvent) => {
    const element = panel.current;
    if (!element || isCovered(element, event.target)) return;
    if (event.key === "Escape") onEscape();
    else cycleFocus(event, focusableIn(element));
  });

  useEffect(() => {
    const restoreFocus = rememberFocus();
    const releasePage = holdPageStill();
    (firstFocus === "self" ? panel.current : panel.current?.querySelector("button"))?.focus();
    const listener = (event: KeyboardEvent) => pressed(event);
    document.addEventListener("keydown", listener);
    return () => {
      document.removeEventListener("keydown", listener);
      releasePage();
      restoreFocus();
    };
  }, [firstFocus]);
  return panel;
}
