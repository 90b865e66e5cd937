import { type KeyboardEvent, useEffect, useRef, useState } from "react";
import { arrowFocus } from "../common/focus";
import { useLang } from "../common/lang";
import { Icon } from "./icons";

/** The language picker of the app. Static pages build the same one without React; both take their look from there. */
export function LangPicker({ compact = false }: { compact?: boolean }) {
  const current = useLang();
  const [open, setOpen] = useState(false);
  const box = useRef<HTMLDivElement>(null);
  const button = useRef<HTMLButtonElement>(null);

  useEffect(() => {
    if (!open) return;
    const closeOutside = ({ target }: MouseEvent) => {
      if (!(target instanceof Node && box.current?.contains(target))) setOpen(false);
    };
    const closeByKey = ({ key }: globalThis.KeyboardEvent) => {
      if (key !== "Escape") return;
      setOpen(false);
      button.current?.focus();
    };
    document.addEventListener("click", closeOutside);
    document.addEventListener("keydown", closeByKey);
    return () => {
      document.removeEventListener("click", closeOutside);
      document.removeEventListener("keydown", closeByKey);
    };
  }, [open]);

  const runtime = window.ZMI18N;
  if (!runtime) return null;

  const stepThrough = (event: KeyboardEvent<HTMLDivElement>) =>
    arrowFocus(event.nativeEvent, [...event.currentTarget.querySelectorAll<HTMLElement>('[role="option"]')]);

  return (
    <div ref={box} className={`zm-lang ${open ? "open" : ""}`} data-i18n="off" translate="no" onKeyDown={stepThrough}>
      <button
        ref={button}
        type="button"
        className="zm-lang-btn"
        aria-haspopup="listbox"
        aria-expanded={open}
        aria-label="Language · Sprache · ภาษา"
        onClick={(event) => {
          event.stopPropagation();
          setOpen(!open);
        }}
      >
        <Icon.globe width={15} height={15} />
        {!compact && <span className="zm-lang-code">{current.toUpperCase()}</span>}
        <Icon.chevD className="zm-lang-caret" width={11} height={11} />
      </button>
      <div className="zm-lang-pop" role="listbox" aria-label="Language">
        {runtime.order.map((code) => (
          <button
            key={code}
            type="button"
            className="zm-lang-opt"
            role="option"
            lang={code}
            aria-selected={code === current}
            onClick={() => {
              setOpen(false);
              runtime.set(code);
            }}
          >
            <span className="zm-lang-native">{runtime.langs[code].native}</span>
            <span className="zm-lang-en">{runtime.langs[code].label}</span>
            <Icon.check className="zm-lang-tick" width={14} height={14} />
          </button>
        ))}
      </div>
    </div>
  );
}
