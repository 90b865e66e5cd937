import { type RefObject, useEffect, useEffectEvent } from "react";
import { cycleFocus, rememberFocus } from "../../common/focus";
import { useLayer } from "../../common/use-layer";
import { focusableIn } from "../../kit/focusable";

/** These have an undo of their own. */
const TEXT_CONTROLS =
  'input:not([type="checkbox"], [type="range"], [type="color"]), textarea, select, [contenteditable="true"]';

interface EditorKeys {
  /** A dialog above the editor has the keys. */
  isCovered: boolean;
  /** Whether Tab stays inside; in the media viewer it also reaches the viewer's controls. */
  holdsFocus: boolean;
  close(): void;
  undo(): void;
  redo(): void;
}

/** Escape and Back, undo, redo and the Tab circle; the focus enters the editor and afterwards goes back to where it was. */
export function useEditorKeys(overlay: RefObject<HTMLElement | null>, keys: EditorKeys): void {
  useLayer(overlay, keys.close);
  const pressed = useEffectEvent((event: KeyboardEvent) => {
    const from = event.target instanceof Element ? event.target : null;
    if (keys.isCovered || event.isComposing || from?.closest(".zmd-back")) return;
    if (event.key === "Escape") {
      event.stopPropagation();
      keys.close();
    }
    if (keys.holdsFocus && event.key === "Tab" && overlay.current) {
      const stops = focusableIn(overlay.current);
      // From an element that is no stop itself, such as the assistant's card, Tab goes on in the page's order.
      const isInside = from !== overlay.current && overlay.current.contains(from);
      if (!isInside || stops.some((stop) => stop === from)) cycleFocus(event, stops);
    }
    if (!(event.ctrlKey || event.metaKey) || event.altKey || from?.closest(TEXT_CONTROLS)) return;
    const key = event.key.toLowerCase();
    if (key !== "z" && key !== "y") return;
    event.preventDefault();
    if (key === "z" && !event.shiftKey) keys.undo();
    else keys.redo();
  });

  useEffect(() => {
    const restoreFocus = rememberFocus();
    if (!overlay.current?.contains(document.activeElement)) overlay.current?.focus({ preventScroll: true });
    // Below the document, where the media viewer would close on Escape without asking about unsaved changes.
    const root = document.documentElement;
    const listener = (event: KeyboardEvent) => pressed(event);
    root.addEventListener("keydown", listener);
    return () => {
      root.removeEventListener("keydown", listener);
      // The media viewer around it may have given the focus back already.
      if (document.activeElement === document.body) restoreFocus();
    };
  }, [overlay]);
}
