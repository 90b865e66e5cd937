const HOLD_MS = 450;
/** A finger that moves further means to scroll. */
const WOBBLE_PX = 12;

/** A finger that stays on the page: what the right button is to a mouse. Not every phone reports it by itself. */
export function onLongPress(held: (press: PointerEvent) => void): void {
  let press: PointerEvent | null = null;
  let timer = 0;
  let wasHeld = false;
  const letGo = () => clearTimeout(timer);

  document.addEventListener("pointerdown", (event) => {
    letGo();
    wasHeld = false;
    press = event.pointerType === "touch" && event.isPrimary ? event : null;
    // The phone would select a word, and lay its own menu over ours.
    document.documentElement.style.setProperty("-webkit-user-select", press ? "none" : "");
    if (!press) return;
    timer = window.setTimeout(() => {
      wasHeld = true;
      held(event);
    }, HOLD_MS);
  });
  document.addEventListener("pointermove", ({ screenX, screenY }) => {
    if (press && Math.hypot(screenX - press.screenX, screenY - press.screenY) > WOBBLE_PX) letGo();
  });
  document.addEventListener("pointerup", letGo);
  document.addEventListener("pointercancel", letGo);
  // Lifting the finger is no tap.
  document.addEventListener("touchend", (event) => wasHeld && event.cancelable && event.preventDefault());
}
