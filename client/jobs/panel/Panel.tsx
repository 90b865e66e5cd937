import { type ReactNode, useEffect, useEffectEvent, useId, useRef } from "react";
import { createPortal } from "react-dom";
import { cycleFocus, rememberFocus } from "../../common/focus";
import { focusableIn } from "../../kit/focusable";
import { Icon } from "../../kit/icons";
import "../parts/quiet-button.css";
import "./panel.css";

interface PanelProps {
  /** The screen's edge that the panel stands at. */
  edge: "right" | "bottom";
  title: string;
  /** Id of the element that names the panel better than its title. */
  labelledBy?: string;
  closeLabel: string;
  onClose: () => void;
  foot: ReactNode;
  children: ReactNode;
}

/** A modal panel at an edge of the screen: its head and foot stay, its body scrolls, and the page behind stands still. */
export function Panel({ edge, title, labelledBy, closeLabel, onClose, foot, children }: PanelProps) {
  const titleId = useId();
  const panel = useModalKeys(onClose);
  // Inside the app's root it would lie under the page's footer.
  return createPortal(
    <>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: Escape and the close button do the same from the keyboard */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: as above */}
      <div className="panel-back" onClick={onClose} />
      <div
        ref={panel}
        className={`panel ${edge}`}
        role="dialog"
        aria-modal="true"
        aria-labelledby={labelledBy ?? titleId}
      >
        <div className="panel-head">
          <span className="upper dim" id={titleId}>
            {title}
          </span>
          <button type="button" className="quiet-button" data-close aria-label={closeLabel} onClick={onClose}>
            <Icon.x />
          </button>
        </div>
        {/* biome-ignore lint/a11y/noNoninteractiveTabindex: it scrolls, so the keyboard must reach it */}
        <div className="panel-body" tabIndex={0}>
          {children}
        </div>
        <div className="panel-foot">{foot}</div>
      </div>
    </>,
    document.body,
  );
}

/** Whether the keyboard belongs to something else: a dialog that lies above, or one beside that has the focus. */
function isCovered(panel: Element, target: EventTarget | null): boolean {
  const onTop = [...document.querySelectorAll('[aria-modal="true"]:not([hidden])')].at(-1);
  const around = target instanceof Element ? target.closest('[role="dialog"]') : null;
  return onTop !== panel || (around ?? panel) !== panel;
}

function useModalKeys(onEscape: () => void) {
  const panel = useRef<HTMLDivElement>(null);
  const pressed = useEffectEvent((event: KeyboardEvent) => {
    const element = panel.current;
    if (!element || isCovered(element, event.target)) return;
    if (event.key === "Escape") onEscape();
    else cycleFocus(event, focusableIn(element));
  });

  useEffect(() => {
    const restoreFocus = rememberFocus();
    const { overflow } = document.body.style;
    document.body.style.overflow = "hidden";
    panel.current?.querySelector<HTMLElement>("[data-close]")?.focus();
    const listener = (event: KeyboardEvent) => pressed(event);
    document.addEventListener("keydown", listener);
    return () => {
      document.removeEventListener("keydown", listener);
      document.body.style.overflow = overflow;
      restoreFocus();
    };
  }, []);
  return panel;
}
