/** Whether a media query holds now; false where the browser cannot say. */
export function matches(query: string): boolean {
  return typeof matchMedia === "function" && matchMedia(query).matches;
}

/** The screen is worked with a finger: nothing can be rested on, and there are no keys to hold. */
export const isTouchScreen = () => matches("(pointer: coarse)");

const REDUCED_MOTION = "(prefers-reduced-motion: reduce)";

/** The person asked for less motion, in the system or in their Zelmora preferences. */
export function prefersReducedMotion(): boolean {
  return matches(REDUCED_MOTION) || document.documentElement.classList.contains("zm-reduce-motion");
}

/** Hears when that wish may have changed: the account's arrives with the session, after the page has begun. */
export function followReducedMotion(changed: () => void): () => void {
  const system = typeof matchMedia === "function" ? matchMedia(REDUCED_MOTION) : undefined;
  system?.addEventListener("change", changed);
  const account = new MutationObserver(changed);
  account.observe(document.documentElement, { attributeFilter: ["class"] });
  return () => {
    system?.removeEventListener("change", changed);
    account.disconnect();
  };
}

/** How a script scrolls the page. */
export const smoothly = (): ScrollBehavior => (prefersReducedMotion() ? "auto" : "smooth");
