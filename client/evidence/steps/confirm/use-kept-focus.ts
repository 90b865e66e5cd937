import { type FocusEvent, useLayoutEffect, useRef } from "react";

const ITEMS = "[data-zm-evidence-item]";

/**
 * An item that is settled leaves its list and would take the focus with it. The item that moves up takes it over, so
 * the keyboard goes on where it was.
 */
export function useKeptFocus() {
  const ref = useRef<HTMLDivElement>(null);
  const last = useRef<{ element: Element; place: number }>(undefined);
  const items = () => [...(ref.current?.querySelectorAll<HTMLElement>(ITEMS) ?? [])];

  function onFocus({ target }: FocusEvent) {
    last.current = { element: target, place: items().findIndex((item) => item.contains(target)) };
  }

  useLayoutEffect(() => {
    if (!last.current || last.current.element.isConnected || document.activeElement !== document.body) return;
    const { place } = last.current;
    const heir = place < 0 ? undefined : (items()[place] ?? items().at(-1));
    (heir ?? ref.current)?.focus({ preventScroll: true });
    heir?.scrollIntoView({ block: "nearest" });
  });

  return { ref, onFocus, tabIndex: -1 };
}
