import { watchSize } from "../../common/watch-size";

/** What is read or pressed, as against the ground that it lies on. */
const CONTENT = "a, button, input, select, textarea, label, summary, img, svg, video, canvas, iframe";
/** Close enough to meet every line of text. */
const POINTS = [0, 0.25, 0.5, 0.75, 1];
const PAUSE_MS = 100;
const TRANSPARENT = "rgba(0, 0, 0, 0)";

const hasText = ({ childNodes }: Element) =>
  [...childNodes].some((node) => node.nodeType === Node.TEXT_NODE && node.textContent?.trim());

/** The colour of the ground at a point beneath the button, or null where there is something on it. */
function groundAt(x: number, y: number, button: HTMLElement): string | null {
  const below = document.elementsFromPoint(x, y).find((element) => !button.contains(element));
  if (!below || below.closest(CONTENT) || hasText(below)) return null;
  for (let at: Element | null = below; at; at = at.parentElement) {
    const { backgroundColor } = getComputedStyle(at);
    if (backgroundColor !== TRANSPARENT) return backgroundColor;
  }
  return TRANSPARENT;
}

/** Whether nothing lies where the button floats, not even the edge of a box. */
function isFree(button: HTMLElement): boolean {
  const { offsetLeft, offsetTop, offsetWidth, offsetHeight } = button;
  const ground = (across: number, down: number) =>
    groundAt(offsetLeft + across * offsetWidth, offsetTop + down * offsetHeight, button);
  const first = ground(0, 0);
  return first !== null && POINTS.every((across) => POINTS.every((down) => ground(across, down) === first));
}

/** Has a button that floats over the page step aside wherever it would cover something. Gives back its end. */
export function stepAside(button: HTMLElement): () => void {
  let pause: ReturnType<typeof setTimeout> | undefined;
  const look = () => {
    pause ??= setTimeout(() => {
      pause = undefined;
      button.classList.toggle("aside", !isFree(button));
    }, PAUSE_MS);
  };
  // A change of the page, and the button's own return after a call or a dialog.
  const watches = [document.body, button].map((element) => watchSize(element, look));
  document.addEventListener("scroll", look, { capture: true, passive: true });
  window.addEventListener("resize", look);
  return () => {
    clearTimeout(pause);
    for (const end of watches) end();
    document.removeEventListener("scroll", look, { capture: true });
    window.removeEventListener("resize", look);
  };
}
