/*
 * Draws the providers' marks as inline SVG and pairs them with their provider names in an ordered
 * list. The list holds the components themselves, not rendered elements, so whoever walks it
 * decides where a mark is drawn. Both marks are hidden from screen readers, so the control around
 * them needs a text of its own.
 */
import type { ReactNode } from "react";
import type { Provider } from "../../../core/contract/session";

export function AuGoogleMark() {
  return (
    <svg viewBox="0 0 24 24" width="18" height="18" aria-hidden="true">
      <path
        fill="#4285f4"
        d="M23 12.26c0-.82-.07-1.6-.2-2.36H12v4.47h6.17a5.28 5.28 0 0 1-2.28 3.46v2.9h3.7c2.16-2 3.41-4.94 3.41-8.47Z"
      />
      <path
        fill="#34a853"
        d="M12 23.5c3.1 0 5.69-1.03 7.59-2.77l-3.7-2.9c-1.03.7-2.34 1.1-3.89 1.1-2.98 0-5.51-2.02-6.42-4.74H1.76v2.99A11.5 11.5 0 0 0 12 23.5Z"
      />
      <path fill="#fbbc05" d="M5.58 14.19a6.9 6.9 0 0 1 0-4.38V6.82H1.76a11.5 11.5 0 0 0 0 10.36l3.82-2.99Z" />
      <path
        fill="#ea4335"
        d="M12 5.07c1.68 0 3.2.58 4.38 1.72l3.29-3.29A11.5 11.5 0 0 0 1.76 6.82l3.82 2.99C6.5 7.09 9.02 5.07 12 5.07Z"
      />
    </svg>
  );
}

export function AuFacebookMark() {
  // The circle has to come first: SVG paints in document order, and the white letter would vanish
  // beneath it.
  return (
    <svg viewBox="0 0 24 24" width="18" height="18" aria-hidden="true">
      <circle cx="12" cy="12" r="12" fill="#0866ff" />
      <path
        fill="#fff"
        d="M16.67 15.47 17.2 12h-3.33V9.75c0-.95.47-1.88 1.96-1.88h1.51V4.92S15.97 4.7 14.66 4.7c-2.74 0-4.53 1.66-4.53 4.67V12H7.08v3.47h3.05v8.39a12.2 12.2 0 0 0 3.74 0v-8.39h2.8Z"
      />
    </svg>
  );
}

/** In the order in which they are offered. */
export const AU_PROVIDER_MARKS = [
  ["google", AuGoogleMark],
  ["facebook", AuFacebookMark],
] as const satisfies [Provider, () => ReactNode][];
