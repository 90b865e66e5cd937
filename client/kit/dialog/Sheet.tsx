import type { AriaAttributes, MouseEvent, ReactNode } from "react";
import { createPortal } from "react-dom";
import { IconButton } from "../buttons/IconButton";
import "./sheet.css";
import { useModal } from "./use-modal";

interface SheetProps extends Pick<AriaAttributes, "aria-label" | "aria-labelledby" | "aria-describedby"> {
  /** Of the layer around the card. It may set `--sheet-width`. */
  className: string;
  closeLabel: string;
  onClose: () => void;
  /** What begins with the focus: the close button, or the card itself where pressing should come after reading. */
  firstFocus?: "button" | "self";
  /** For a long read: the card takes the focus, and a press beside it closes nothing. */
  isReading?: boolean;
  children: ReactNode;
}

/** A large modal card that scrolls as a whole and is laid out by its content. Mounted means open. */
export function Sheet({ className, closeLabel, onClose, isReading, firstFocus, children, ...names }: SheetProps) {
  const card = useModal(onClose, isReading ? "self" : firstFocus);
  const pressBeside = (event: MouseEvent) => {
    if (isReading || event.target !== event.currentTarget) return;
    // The press would take the focus from where it is given back.
    event.preventDefault();
    onClose();
  };
  return createPortal(
    // biome-ignore lint/a11y/noStaticElementInteractions: Escape does the same from the keyboard
    <div className={`sheet-layer ${className}`} onMouseDown={pressBeside}>
      <div ref={card} className="sheet-card" role="dialog" aria-modal="true" tabIndex={-1} {...names}>
        <div className="sheet-close">
          <IconButton icon="x" label={closeLabel} data-close="" onClick={onClose} />
        </div>
        {children}
      </div>
    </div>,
    document.body,
  );
}
