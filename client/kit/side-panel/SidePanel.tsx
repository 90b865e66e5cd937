import { type ReactNode, useId } from "react";
import { createPortal } from "react-dom";
import { IconButton } from "../buttons/IconButton";
import { useModal } from "../dialog/use-modal";
import "./side-panel.css";

export interface SidePanelProps {
  /** The screen's edge that it stands at. */
  edge?: "right" | "bottom";
  title: string;
  /** Id of the element that names the panel better than its title. */
  labelledBy?: string;
  closeLabel?: string;
  onClose: () => void;
  /** The host has given it an entry of the history. */
  isPlace?: boolean;
  /** Stay in view at its foot, one below the other. */
  actions?: ReactNode;
  children: ReactNode;
}

/** A modal panel at an edge of the screen: its body scrolls, and the page behind stands still. Mounted means open. */
export function SidePanel(props: SidePanelProps) {
  const { edge = "right", title, labelledBy, closeLabel = "Close", onClose, isPlace, actions, children } = props;
  const titleId = useId();
  const panel = useModal(onClose, "button", isPlace);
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
          <IconButton icon="x" label={closeLabel} data-close="" onClick={onClose} />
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
