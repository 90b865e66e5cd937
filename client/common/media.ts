/** Whether a media query holds now; false where the browser cannot say. */
export function matches(query: string): boolean {
  return typeof matchMedia === "function" && matchMedia(query).matches;
}

export const REDUCED_MOTION = "(prefers-reduced-motion: reduce)";

/** The person asked for less motion, in the system or in their Zelmora preferences. */
export function prefersReducedMotion(): boolean {
  return matches(REDUCED_MOTION) || document.documentElement.classList.contains("zm-reduce-motion");
}

/** How a script scrolls the page. */
export const smoothly = (): ScrollBehavior => (prefersReducedMotion() ? "auto" : "smooth");
