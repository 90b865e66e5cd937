import { type ReactNode, useEffect, useRef } from "react";
import { cycleFocus, rememberFocus } from "../../common/focus";
import { Icon } from "../../kit/icons";

/** The filters on narrow screens: they apply at once, closing only shows the list again. */
export function FilterSheet({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const sheet = useRef<HTMLDialogElement>(null);

  useEffect(() => {
    const restoreFocus = rememberFocus();
    sheet.current?.querySelector("button")?.focus();
    return restoreFocus;
  }, []);

  return (
    <>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: the close button and Escape do the same from the keyboard */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: as above */}
      <div className="drawer-back" onClick={onClose} />
      <dialog
        ref={sheet}
        open
        className="filter-sheet"
        aria-modal="true"
        aria-label="Filters"
        onKeyDown={(event) => {
          if (event.key === "Escape") onClose();
          else
            cycleFocus(event.nativeEvent, [
              ...event.currentTarget.querySelectorAll<HTMLElement>("button:enabled, input, summary"),
            ]);
        }}
      >
        <header>
          <h2>Filters</h2>
          <button type="button" className="drawer-close" data-close aria-label="Close filters" onClick={onClose}>
            <Icon.x width="18" />
          </button>
        </header>
        {children}
      </dialog>
    </>
  );
}
