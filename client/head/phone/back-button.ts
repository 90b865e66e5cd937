import type { PhoneShell } from "./phone-shell";

/** Every dialog marks its own close button: a label is painted in the person's language, and others say "Close" too. */
const CLOSE_CONTROL = "[data-close]";

function isShowing(element: Element): boolean {
  for (let at: Element | null = element; at; at = at.parentElement) {
    if (getComputedStyle(at).display === "none") return false;
  }
  return getComputedStyle(element).visibility !== "hidden";
}

/** The stacking levels around an element, the outermost first. */
function levels(element: Element): number[] {
  const around = element.parentElement ? levels(element.parentElement) : [];
  const own = Number.parseInt(getComputedStyle(element).zIndex, 10);
  return own ? [...around, own] : around;
}

/** Whether `a` lies over `b`; of two on the same level the later one in the page does. */
function isAbove(a: Element, b: Element): boolean {
  const [over, under] = [levels(a), levels(b)];
  for (let i = 0; i < Math.max(over.length, under.length); i++) {
    const difference = (over[i] ?? 0) - (under[i] ?? 0);
    if (difference) return difference > 0;
  }
  return Boolean(b.compareDocumentPosition(a) & Node.DOCUMENT_POSITION_FOLLOWING);
}

/** The phone's back button closes the dialog on top; without one it goes back, and from the first page out of the app. */
export function followBackButton(shell: PhoneShell): void {
  shell.App.addListener("backButton", ({ canGoBack }) => {
    const showing = [...document.querySelectorAll("[role=dialog]")].filter(isShowing);
    const top = showing.reduce<Element | undefined>(
      (best, one) => (best && isAbove(best, one) ? best : one),
      undefined,
    );
    const close = top?.querySelector<HTMLElement>(CLOSE_CONTROL);
    if (close) close.click();
    else if (canGoBack) history.back();
    else void shell.App.minimizeApp();
  });
}
