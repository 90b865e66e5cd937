const FOCUSABLE = 'button, input, select, textarea, summary, iframe, [href], [contenteditable="true"], [tabindex]';
const PASSED_OVER = ':disabled, [tabindex="-1"]';

/** A group of radio buttons is one stop, at its chosen one. */
function isBesideChosen(element: HTMLElement, all: readonly HTMLElement[]): boolean {
  if (!element.matches('[type="radio"][name]:not(:checked)')) return false;
  return all.some((other) => other.matches(":checked") && other.getAttribute("name") === element.getAttribute("name"));
}

/** What Tab can reach inside an element, in document order; hidden parts are left out. */
export function focusableIn(root: HTMLElement): HTMLElement[] {
  const usable = [...root.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (element) => !element.matches(PASSED_OVER) && (element.checkVisibility?.() ?? true),
  );
  return usable.filter((element) => !isBesideChosen(element, usable));
}
