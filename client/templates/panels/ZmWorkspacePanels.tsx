import { useEffect, useEffectEvent, useRef } from "react";
import { rememberFocus } from "../../common/focus";
import { matches } from "../../common/media";
import { Button } from "../../kit/buttons/Button";
import { focusableIn } from "../../kit/focusable";
import ZM_WORKSPACE_CSS from "./workspace.css?inline";

export { ZM_WORKSPACE_CSS };

/** Where the style sheet turns the side panels into sheets. */
export const PANELS_ARE_SHEETS = "(max-width: 900px)";

export type WorkspacePanel = "left" | "right" | null;

interface ZmWorkspacePanelsProps {
  /** The host shows the same on its body as `data-mobile-panel`, with "none" for null. */
  panel: WorkspacePanel;
  setPanel: (next: WorkspacePanel) => void;
  leftId: string;
  rightId: string;
  rightLabel?: string;
  hasLeft?: boolean;
}

/**
 * On a phone the panels beside a résumé page slide over it, each opened by a tab at its edge. Stands in the host's
 * body after the panels, and brings its style sheet along.
 */
export function ZmWorkspacePanels(props: ZmWorkspacePanelsProps) {
  const { panel, setPanel, leftId, rightId, rightLabel = "Edit", hasLeft = true } = props;
  useSheetKeys(panel && { left: leftId, right: rightId }[panel], () => setPanel(null));

  const tab = (side: "left" | "right", id: string) => ({
    variant: "primary" as const,
    className: `zm-panel-badge ${side}`,
    "aria-controls": id,
    "aria-expanded": panel === side,
    onClick: () => setPanel(panel === side ? null : side),
  });
  return (
    <>
      <style>{ZM_WORKSPACE_CSS}</style>
      {panel && <div className="zm-panel-shade" aria-hidden="true" onClick={() => setPanel(null)} />}
      {hasLeft && (
        <Button
          {...tab("left", leftId)}
          aria-label={panel === "left" ? "Close templates panel" : "Open templates panel"}
        >
          Templates
        </Button>
      )}
      <Button {...tab("right", rightId)} aria-label={panel === "right" ? "Close editing panel" : "Open editing panel"}>
        {rightLabel}
      </Button>
    </>
  );
}

/** The focus goes into an opened sheet and comes back when it closes. Escape closes the sheet, and nothing behind it. */
function useSheetKeys(openId: string | null, onEscape: () => void): void {
  const restoreFocus = useRef<() => void>(undefined);
  const close = useEffectEvent(onEscape);

  useEffect(() => {
    if (!matches(PANELS_ARE_SHEETS)) return;
    if (!openId) {
      restoreFocus.current?.();
      restoreFocus.current = undefined;
      return;
    }
    restoreFocus.current = rememberFocus();
    const sheet = document.getElementById(openId);
    if (sheet) focusableIn(sheet)[0]?.focus({ preventScroll: true });

    const pressed = (event: KeyboardEvent) => {
      if (event.key !== "Escape") return;
      event.preventDefault();
      event.stopImmediatePropagation();
      close();
    };
    window.addEventListener("keydown", pressed, true);
    return () => window.removeEventListener("keydown", pressed, true);
  }, [openId]);
}
