/*
 * Draws a miniature page for each kind of resume, hidden from assistive technology. Both share the
 * sheet, a heading bar and seven text lines; the recruiter kind adds a coloured side column with a
 * round portrait.
 */
import type { BuiltKind } from "../../../core/contract/builder";

/** Lines of text from `top` down, every second one shorter. */
const lines = (count: number, left: number, top: number, width: number) =>
  Array.from({ length: count }, (_, at) => `M${left} ${top + 5 * at}h${at % 2 ? 0.7 * width : width}`).join("");

export function ZmKindArt({ kind }: { kind: BuiltKind }) {
  // Left edge and width of the text. The side column ends at 16, so the recruiter text starts at
  // 21 and ends at 38; the plain page runs from 8 to 36, both inside the 44 wide sheet.
  const [left, width] = kind === "ats_resume" ? [8, 28] : [21, 17];
  return (
    <svg width="44" height="56" viewBox="0 0 44 56" strokeLinecap="round" strokeWidth="2" aria-hidden="true">
      <rect x="0.5" y="0.5" width="43" height="55" rx="4" fill="var(--card)" stroke="var(--line-2)" strokeWidth="1" />
      {kind === "recruiter_resume" && (
        <>
          <path d="M4.5 1H16v54H4.5A3.5 3.5 0 0 1 1 51.5v-47A3.5 3.5 0 0 1 4.5 1z" fill="var(--coral-soft-2)" />
          <circle cx="8.5" cy="11" r="4.5" fill="var(--coral)" />
          <path d={lines(4, 5, 23, 7)} stroke="var(--card)" />
        </>
      )}
      <path d={`M${left + 1} 10h${0.6 * width}`} stroke="var(--ink)" strokeWidth="4" />
      <path d={lines(7, left, 18, width)} stroke="var(--line-2)" />
    </svg>
  );
}
