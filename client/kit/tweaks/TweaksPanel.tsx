/*
 * Shows a draggable panel while the framing host has edit mode on. Messages from the host set the
 * open state, and closing by hand reports back to it. The place is kept as distances from the
 * window's right and bottom edges, and both dragging and resizing pass it through the same limit
 * before it is stored.
 */
import { type PointerEvent, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import { publish } from "../../common/surface";
import { watchSize } from "../../common/watch-size";
import { followPointer } from "./follow-pointer";
import { followEditMode, tellHost } from "./host";
import { insideWindow, PANEL_MARGIN_PX, type PanelPlace } from "./tweak-values";
import "./tweaks.css";

/** The floating panel of design controls: there only while a design host that frames the page has its edit mode on. */
export function TweaksPanel({ title = "Tweaks", children }: { title?: string; children?: ReactNode }) {
  const [open, setOpen] = useState(false);
  const panel = useRef<HTMLElement>(null);
  const [place, setPlace] = useState<PanelPlace>({ right: PANEL_MARGIN_PX, bottom: PANEL_MARGIN_PX });

  useEffect(() => followEditMode(setOpen), []);

  // Needs the mounted element for its size; without one the place stays as it was.
  const moveTo = (next: PanelPlace) => {
    const size = panel.current?.getBoundingClientRect();
    if (size) setPlace(insideWindow(next, size, window.innerWidth, window.innerHeight));
  };

  // Runs only while open, since there is nothing to measure before. The updater form matters: this
  // callback lives as long as the panel is open and would otherwise work from the place at
  // opening.
  useLayoutEffect(() => {
    if (!open) return;
    const keepInside = () => {
      const size = panel.current?.getBoundingClientRect();
      if (size) setPlace((now) => insideWindow(now, size, window.innerWidth, window.innerHeight));
    };
    return watchSize(document.documentElement, keepInside);
  }, [open]);

  // Distances shrink as the pointer goes right or down, hence the minus: from 16, a move of 30 px
  // to the left gives 16 - (-30) = 46. The place at the press and the whole travel are used, so
  // moves do not add up twice.
  const drag = (press: PointerEvent) => {
    // A press on the close button must stay a click and not begin a drag.
    if (press.target instanceof Element && press.target.closest("button")) return;
    press.preventDefault();
    followPointer((move) => {
      moveTo({
        right: place.right - (move.clientX - press.clientX),
        bottom: place.bottom - (move.clientY - press.clientY),
      });
    });
  };

  const dismiss = () => {
    setOpen(false);
    tellHost({ type: "__edit_mode_dismissed" });
  };

  // Stands after all hooks, whose order must not change between renders. The component stays
  // mounted, so the panel reopens where it was left.
  if (!open) return null;
  return (
    <section ref={panel} className="twk" aria-label={title} style={{ ...place }} data-omelette-chrome="">
      <header className="twk-head" onPointerDown={drag}>
        <strong>{title}</strong>
        <button type="button" aria-label="Close tweaks" onClick={dismiss}>
          ✕
        </button>
      </header>
      <div className="twk-body">{children}</div>
    </section>
  );
}

declare module "../../common/surface" {
  interface Surface {
    TweaksPanel: typeof TweaksPanel;
  }
}
publish({ TweaksPanel });
