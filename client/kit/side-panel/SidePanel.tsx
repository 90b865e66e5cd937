import { type ReactNode, useEffect, useEffectEvent, useId, useRef } from "react";
import { createPortal } from "react-dom";
import { cycleFocus, rememberFocus } from "../../common/focus";
import { IconButton } from "../buttons/IconButton";
import { focusableIn } from "../focusable";
import "./side-panel.css";

export interface SidePanelProps {
  /** The screen's edge that it stands at. */
  edge?: "right" | "bottom";
  title: string;
  /** Id of the element that names the panel better than its title. */
  labelledBy?: string;
  closeLabel?: string;
  onClose: () => void;
  /** Stay in view at its foot, one below the other. */
  actions?: ReactNode;
  children: ReactNode;
}

/** A modal panel at an edge of the screen: its body scrolls, and the page behind stands still. Mounted means open. */
export function SidePanel(props: SidePanelProps) {
  const { edge = "right", title, labelledBy, closeLabel = "Close", onClose, actions, children } = props;
  const titleId = useId();
  const panel = useModalKeys(onClose);
  // Inside the app's root it would lie under the page's footer.
  return createPortal(
    <>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: Escape and the close button do the same from the keyboard */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: as above */}
      <div className="side-panel-back" onClick={onClose} />
      <div
        ref={panel}
        className={`side-panel ${edge}`}
        role="dialog"
        aria-modal="true"
        aria-labelledby={labelledBy ?? titleId}
      >
        <div className="side-panel-head">
          <span className="upper dim" id={titleId}>
            {title}
          </span>
          <IconButton icon="x" label={closeLabel} onClick={onClose} />
        </div>
        {/* biome-ignore lint/a11y/noNoninteractiveTabindex: it scrolls, so the keyboard must reach it */}
        <div className="side-panel-body" tabIndex={0}>
          {children}
        </div>
        {actions && <div className="side-panel-foot">{actions}</div>}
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
    panel.current?.querySelector("button")?.focus();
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
