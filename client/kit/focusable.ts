const FOCUSABLE =
  ':is(button, input, select, textarea):not(:disabled), [href], iframe, [contenteditable="true"], [tabindex]:not([tabindex="-1"])';

/** What Tab can reach inside an element, in document order; hidden parts are left out. */
export function focusableIn(root: HTMLElement): HTMLElement[] {
  return [...root.querySelectorAll<HTMLElement>(FOCUSABLE)].filter((element) => element.checkVisibility?.() ?? true);
}
