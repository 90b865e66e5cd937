/** What keeps the page behind it from use, the topmost last. A dialog that is only kept for later does not count. */
export const openLayers = () => [
  ...document.querySelectorAll('[aria-modal="true"]:not([hidden], [style*="display: none"] *)'),
];

/** Keeps Tab inside a list of elements: from the last to the first and back. Says whether it moved the focus. */
export function cycleFocus(event: KeyboardEvent, elements: readonly HTMLElement[]): boolean {
  const first = elements[0];
  const last = elements.at(-1);
  if (event.key !== "Tab" || !first || !last) return false;
  const at = elements.indexOf(document.activeElement as HTMLElement);
  const leaving = event.shiftKey ? at <= 0 : at === -1 || at === elements.length - 1;
  if (!leaving) return false;
  event.preventDefault();
  (event.shiftKey ? last : first).focus();
  return true;
}

/** Moves the focus through a list with the up and down keys, around its ends. */
export function arrowFocus(event: KeyboardEvent, elements: readonly HTMLElement[]): void {
  const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
  if (!step || !elements.length) return;
  event.preventDefault();
  const at = elements.findIndex((element) => element.matches(":focus"));
  elements.at(at === -1 && step === -1 ? -1 : (at + step) % elements.length)?.focus();
}

/** Remembers what has the focus; the returned function gives it back, where the page stands, if the element is still there. */
export function rememberFocus(): () => void {
  const before = document.activeElement;
  return () => {
    if (before instanceof HTMLElement && before.isConnected) before.focus({ preventScroll: true });
  };
}
