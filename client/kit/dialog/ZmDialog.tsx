import { type MouseEvent, type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { createPortal } from "react-dom";
import { cycleFocus, openLayers, rememberFocus } from "../../common/focus";
import { base36Id } from "../../common/random";
import { publish } from "../../common/surface";
import { useLayer } from "../../common/use-layer";
import { artPath, useZmArt } from "../art/use-zm-art";
import { ZM_ART, type ZmArtKey } from "../art/zm-art";
import { focusableIn } from "../focusable";
import ZM_DIALOG_CSS from "./dialog.css?inline";

export { ZM_DIALOG_CSS };

interface ZmDialogProps {
  /** The heading, and the dialog's accessible name. */
  title: ReactNode;
  children?: ReactNode;
  /** The action row. Its "btn-coral" button gets the first focus. */
  actions?: ReactNode;
  /** Without it the dialog cannot be closed: no button, no Escape, no Back, no press beside it. */
  onClose?: (() => void) | undefined;
  /** The drawing in the picture column; a name without one shows "templates". */
  art?: ZmArtKey | (string & {}) | undefined;
  /** Content of the picture column in place of the drawing. */
  media?: ReactNode;
  /** An animated picture and its background in place of the drawing. */
  anim?: { bg: string; svg: ReactNode } | undefined;
  wide?: boolean;
  className?: string;
  portalTarget?: Element | null | undefined;
  /** Names the overlay for the voice agent's page tools. */
  surface?: string | undefined;
  closeLabel?: string | undefined;
  /** The host has given it an entry of the history. */
  isPlace?: boolean | undefined;
}

/** The one modal dialog. Mounted means open: the host renders it to open it and stops to close it. */
export function ZmDialog(props: ZmDialogProps) {
  const { title, children, actions, onClose, wide, className, portalTarget, surface, closeLabel = "Close" } = props;
  const [titleId] = useState(() => `zmd${base36Id(6)}-t`);
  const card = useDialogKeys(onClose, props.isPlace);
  const classes = ["zmd", wide && "wide", props.media && "has-media", className].filter(Boolean).join(" ");

  // The press decides: one that starts inside the card and ends beside it must not lose what was typed.
  const pressBeside = (event: MouseEvent) => {
    if (event.target === event.currentTarget) onClose?.();
  };

  return createPortal(
    // biome-ignore lint/a11y/noStaticElementInteractions: Escape does the same from the keyboard
    <div className="zmd-back" data-zmv-surface={surface} onMouseDown={pressBeside}>
      <style>{ZM_DIALOG_CSS}</style>
      {/* It takes the focus of a press on its text, so that Escape and the Tab circle go on working. */}
      <div ref={card} className={classes} role="dialog" aria-modal="true" aria-labelledby={titleId} tabIndex={-1}>
        <PictureColumn {...props} />
        <div className="zmd-body">
          <h2 className="zmd-title" id={titleId}>
            {title}
          </h2>
          {children && <div className="zmd-text">{children}</div>}
          {actions && <div className="zmd-actions">{actions}</div>}
        </div>
        {onClose && (
          <button type="button" className="zmd-x" data-close="" aria-label={closeLabel} onClick={() => onClose()}>
            ×
          </button>
        )}
      </div>
    </div>,
    portalTarget ?? document.body,
  );
}

function PictureColumn({ media, anim, art = "templates" }: ZmDialogProps) {
  const key = Object.hasOwn(ZM_ART, art) ? (art as ZmArtKey) : "templates";
  const drawn = useZmArt(media || anim ? "" : key);
  if (media) return <div className="zmd-art media">{media}</div>;
  if (anim) {
    return (
      <div className="zmd-art anim" style={{ background: anim.bg }} aria-hidden="true">
        {anim.svg}
      </div>
    );
  }
  if (drawn) {
    return (
      <div className="zmd-art drawn" aria-hidden="true">
        <img src={artPath(key)} alt="" loading="lazy" decoding="async" />
      </div>
    );
  }
  return (
    <div className="zmd-art" style={{ background: ZM_ART[key].bg }} aria-hidden="true">
      {ZM_ART[key].svg}
    </div>
  );
}

const FIRST_FOCUS = [".zmd-actions button.btn-coral:enabled", ".zmd-actions button:enabled", "button:enabled"];

/** First focus, Escape and Back, and the Tab circle of the card this reference is given to. */
function useDialogKeys(onClose: (() => void) | undefined, isPlace?: boolean) {
  const card = useRef<HTMLDivElement>(null);
  const close = useEffectEvent(() => onClose?.());
  useLayer(card, () => onClose?.(), { isPlace });

  useEffect(() => {
    const element = card.current;
    if (!element) return;
    const restoreFocus = rememberFocus();
    const first = FIRST_FOCUS.map((selector) => element.querySelector<HTMLElement>(selector)).find(Boolean);
    first?.focus({ preventScroll: true });

    // A native listener, because the framework hands events of a nested dialog on to the components around it.
    const pressed = (event: KeyboardEvent) => {
      if (event.key === "Escape") {
        event.stopPropagation();
        close();
      } else if (event.key === "Tab") {
        cycleFocus(event, focusableIn(element));
      }
    };
    // A button that its own press has disabled or taken away leaves the focus on the page.
    const pressedNowhere = (event: KeyboardEvent) => {
      if (event.target === document.body && openLayers().at(-1) === element) pressed(event);
    };
    element.addEventListener("keydown", pressed);
    document.addEventListener("keydown", pressedNowhere);
    return () => {
      element.removeEventListener("keydown", pressed);
      document.removeEventListener("keydown", pressedNowhere);
      restoreFocus();
    };
  }, []);
  return card;
}

declare module "../../common/surface" {
  interface Surface {
    ZmDialog: typeof ZmDialog;
  }
}
publish({ ZmDialog });
