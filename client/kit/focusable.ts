const FOCUSABLE = 'button, input, select, textarea, summary, iframe, [href], [contenteditable="true"], [tabindex]';
const PASSED_OVER = ':disabled, [tabindex="-1"]';

/** What Tab can reach inside an element, in document order; hidden parts are left out. */
export function focusableIn(root: HTMLElement): HTMLElement[] {
  return [...root.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (element) => !element.matches(PASSED_OVER) && (element.checkVisibility?.() ?? true),
  );
}
