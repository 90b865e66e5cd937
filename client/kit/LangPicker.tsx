/*
 * Shows the current language on a button and lists the others to switch to. The list comes from
 * the runtime on `window.ZMI18N`, and a choice goes back there through `set`; the label follows
 * from `useLang`, not from state kept here. The options stay in the document while closed: only
 * the class and `aria-expanded` change.
 */
import { useEffect, useRef, useState } from "react";
import { useLang } from "../common/lang";
import { followOpenMenu } from "../common/open-menu";
import type { LanguageCode } from "../common/window";
import { Icon } from "./icons";

/** The language picker of the app. Static pages build the same one without React; both take their look from there. */
export function LangPicker({ compact = false }: { compact?: boolean }) {
  const current = useLang();
  const [open, setOpen] = useState(false);
  const box = useRef<HTMLDivElement>(null);
  // Follows the menu only while it is open; what `followOpenMenu` returns is the effect's cleanup,
  // run on closing and on unmounting.
  useEffect(() => (open && box.current ? followOpenMenu(box.current, () => setOpen(false)) : undefined), [open]);

  // Must stay below the hooks, which have to run in the same order on every render.
  const runtime = window.ZMI18N;
  if (!runtime) return null;
  const choose = (code: LanguageCode) => {
    setOpen(false);
    // The first button in the box is the one that opens the list, so focus returns there and not
    // to a hidden option.
    box.current?.querySelector("button")?.focus();
    runtime.set(code);
  };

  return (
    <div ref={box} className={`zm-lang ${open ? "open" : ""}`} data-i18n="off" translate="no">
      <button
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
            onClick={() => choose(code)}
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
