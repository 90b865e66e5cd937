/*
 * Builds a table of named SVG pictures, each with a background colour, from a few shape helpers,
 * and offers them as a component and as a pair for a dialog's picture column. The drawings are
 * made once, when the module loads, and hold only class names for their motions; `ZmEditArt` adds
 * the style sheet that moves them. Lookups by name go through `pictureOf`, which gives an unknown
 * name the "rewrite" picture. Loading the module also publishes the table and both functions.
 */
import type { ReactNode } from "react";
import { publish } from "../../common/surface";
import ZM_EDIT_ART_CSS from "./edit-art.css?inline";

/*
 * Small moving pictures of what an editing step does, on a 120 by 120 grid. The classes of the moving parts are the
 * motions in edit-art.css.
 */
const EA_INK = "#1c1b19";
const EA_CORAL = "#e8543f";
const EA_LINE = "#d3d6db";
const HIGHLIGHTED = "#f3c6bb";
const PALE_BLUE = "#b7c3ea";
const YELLOW = "#f4cd68";

/**
 * Spread first and then overridden, as in `{...coral} strokeWidth="5"`: in JSX the later attribute
 * wins. `as const` keeps "round" a literal type, as the line cap and join attributes require.
 */
const ink = {
  fill: "none",
  stroke: EA_INK,
  strokeWidth: 2.5,
  strokeLinecap: "round",
  strokeLinejoin: "round",
} as const;
const coral = { ...ink, stroke: EA_CORAL } as const;

/**
 * The position serves as the key, because bars are often made in a `map`; two bars in one list
 * must not share the same x and y. The radius is half the height, which makes the ends round.
 */
const bar = (x: number, y: number, width: number, fill = EA_LINE) => (
  <rect key={`${x} ${y}`} x={x} y={y} width={width} height="5" rx="2.5" fill={fill} />
);

/** A page with text bars; an index left out of `lines` leaves a gap, `hi` is the tinted one. */
export function eaPage(x: number, y: number, w: number, h: number, lines: readonly number[] = [0, 1, 2, 3], hi = -1) {
  return (
    <g>
      <rect x={x} y={y} width={w} height={h} rx="5" fill="#fff" stroke={EA_INK} strokeWidth="2.5" />
      {lines.map((k) => bar(x + 10, y + 14 + 13 * k, w - (k % 2 ? 30 : 20), k === hi ? HIGHLIGHTED : EA_LINE))}
    </g>
  );
}

/**
 * x and y are the centre of the circle. Text is placed by its baseline, so 3.5 more brings the
 * digit to the middle. The motion class sits on the group, which keeps circle and digit together.
 */
const badge = (x: number, y: number, number: string, motion: string) => (
  <g className={motion}>
    <circle cx={x} cy={y} r="8" fill={EA_CORAL} />
    <text x={x} y={y + 3.5} textAnchor="middle" fontSize="10" fontWeight="700" fill="#fff">
      {number}
    </text>
  </g>
);

/**
 * x and y are the centre. The path starts at the top tip and runs clockwise through the right,
 * bottom and left tips; each curve bends in to a fifth of `size` from the centre. For (92, 28) and
 * size 14 it goes from (92, 14) to (106, 28), pulled towards (94.8, 25.2).
 */
const sparkle = (x: number, y: number, size: number, fill: string, motion: string) => (
  <path
    className={motion}
    d={`M${x} ${y - size}q${size * 0.2} ${size * 0.8} ${size} ${size}q${size * -0.8} ${size * 0.2} ${-size} ${size}q${size * -0.2} ${size * -0.8} ${-size} ${-size}q${size * 0.8} ${size * -0.2} ${size} ${-size}Z`}
    fill={fill}
  />
);

/**
 * The viewBox fixes the grid whatever size the picture is shown at. Screen readers skip it, so
 * what it tells must also stand in text nearby.
 */
const drawing = (shapes: ReactNode) => (
  <svg className="ea" viewBox="0 0 120 120" aria-hidden="true">
    {shapes}
  </svg>
);

export const ZM_EDIT_ART = {
  rewrite: {
    bg: "#fdebe5",
    svg: drawing(
      <>
        {eaPage(20, 16, 80, 88, [0, 1, 3, 4])}
        <path className="ea-write" d="M31 58.5h54" {...coral} strokeWidth="5" />
        <g className="ea-pen">
          <path d="m31 58 3-10 20-20 7 7-20 20Z" fill={YELLOW} />
          <path d="m54 28 4-4a4 4 0 0 1 6 0l1 1a4 4 0 0 1 0 6l-4 4Z" fill={EA_CORAL} />
          <path d="m31 58 3-10 24-24a4 4 0 0 1 6 0l1 1a4 4 0 0 1 0 6L41 55ZM54 28l7 7" {...ink} strokeWidth="2" />
        </g>
      </>,
    ),
  },
  select: {
    bg: "#fff4d8",
    svg: drawing(
      <>
        {eaPage(20, 16, 80, 88, [0, 1, 2, 3, 4])}
        <rect className="ea-sweep" x="28" y="39" width="56" height="13" rx="2" fill={EA_CORAL} opacity="0.35" />
        <path d="M84 36v19M81 36h6m-6 19h6" {...ink} strokeWidth="2" />
      </>,
    ),
  },
  mark: {
    bg: "#fdebe5",
    svg: drawing(
      <>
        {eaPage(22, 16, 80, 88, [0, 1, 2, 3, 4])}
        <rect x="28" y="26" width="68" height="13" rx="4" {...coral} strokeWidth="2" />
        <rect x="28" y="65" width="68" height="13" rx="4" {...coral} strokeWidth="2" />
        {badge(28, 32.5, "1", "ea-pop1")}
        {badge(28, 71.5, "2", "ea-pop2")}
      </>,
    ),
  },
  toolbox: {
    bg: "#eaeefa",
    svg: drawing(
      <>
        <rect x="24" y="24" width="72" height="72" rx="10" fill="#fff" stroke={EA_INK} strokeWidth="2.5" />
        <rect className="ea-glow" x="34" y="34" width="23" height="23" rx="5" fill={EA_CORAL} />
        <rect className="ea-glow2" x="63" y="34" width="23" height="23" rx="5" fill={PALE_BLUE} />
        <rect className="ea-glow3" x="34" y="63" width="23" height="23" rx="5" fill={PALE_BLUE} />
        <rect x="63" y="63" width="23" height="23" rx="5" fill={EA_LINE} />
      </>,
    ),
  },
  space: {
    bg: "#e6f4ee",
    svg: drawing(
      <>
        <g className="ea-up">{eaPage(22, 9, 76, 41, [0, 1])}</g>
        <g className="ea-down">{eaPage(22, 70, 76, 41, [0, 1])}</g>
        <path d="M60 53v14m-4-10 4-4 4 4m-8 6 4 4 4-4" {...coral} />
      </>,
    ),
  },
  compare: {
    bg: "#fdebe5",
    svg: drawing(
      <>
        <g opacity="0.45">{eaPage(16, 26, 62, 80)}</g>
        <g className="ea-slide">
          {eaPage(40, 14, 62, 80, undefined, 1)}
          <circle cx="100" cy="18" r="10" fill={EA_CORAL} />
          <path d="m95.5 18 3.5 3.5 6-7" {...ink} stroke="#fff" />
        </g>
      </>,
    ),
  },
  review: {
    bg: "#eef1ea",
    svg: drawing(
      <>
        <rect x="16" y="18" width="88" height="84" rx="8" fill="#fff" stroke={EA_INK} strokeWidth="2.5" />
        {[28, 52, 76].map((y, row) => (
          <g key={y}>
            <rect
              x="26"
              y={y}
              width="16"
              height="16"
              rx="4"
              fill={row < 2 ? EA_CORAL : "#fff"}
              stroke={row < 2 ? EA_CORAL : EA_LINE}
              strokeWidth="2"
            />
            {bar(52, y + 5.5, 42 - row * 6)}
          </g>
        ))}
        <path className="ea-tick" d="m30 36 3 3 6-7" {...ink} stroke="#fff" />
        <path className="ea-tick t2" d="m30 60 3 3 6-7" {...ink} stroke="#fff" />
      </>,
    ),
  },
  evidence: {
    bg: "#eaeefa",
    svg: drawing(
      <>
        <rect x="18" y="30" width="72" height="66" rx="6" fill="#fff" />
        <path d="M24 30h60a6 6 0 0 1 6 6v12H18V36a6 6 0 0 1 6-6Z" fill={PALE_BLUE} />
        <rect x="18" y="30" width="72" height="66" rx="6" {...ink} />
        {bar(28, 58, 50)}
        {bar(28, 70, 40)}
        {bar(28, 82, 22, EA_CORAL)}
        {sparkle(92, 28, 14, EA_CORAL, "ea-twinkle")}
        {sparkle(101, 62, 9, YELLOW, "ea-twinkle t2")}
      </>,
    ),
  },
  thinking: {
    bg: "#f2f0ed",
    svg: drawing(
      <>
        {eaPage(24, 12, 72, 60, [0, 1, 2])}
        <circle className="ea-dot" cx="42" cy="96" r="5.5" fill={EA_INK} />
        <circle className="ea-dot d2" cx="60" cy="96" r="5.5" fill={EA_CORAL} />
        <circle className="ea-dot d3" cx="78" cy="96" r="5.5" fill={EA_INK} />
      </>,
    ),
  },
  remove: {
    bg: "#fbe9e6",
    svg: drawing(
      <>
        {eaPage(12, 12, 64, 88, [0, 3, 4])}
        <path d="M80 80h28l-3 26a3 3 0 0 1-3 3H86a3 3 0 0 1-3-3Z" fill="#fff" stroke={EA_INK} strokeWidth="2.5" />
        <path d="M90 87v14m8-14v14" {...coral} />
        <path className="ea-lid" d="M77 76h34m-22-1v-3a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v3" {...ink} />
        <g className="ea-lift">
          <rect x="30" y="34" width="50" height="26" rx="5" fill={HIGHLIGHTED} stroke={EA_CORAL} strokeWidth="2" />
          {bar(37, 40, 34, "#fff")}
          {bar(37, 49, 24, "#fff")}
        </g>
      </>,
    ),
  },
  leave: {
    bg: "#fff4d8",
    svg: drawing(
      <>
        {eaPage(16, 18, 64, 84, [0, 1, 2, 3, 4])}
        <circle className="ea-pulse" cx="80" cy="18" r="7" fill={EA_CORAL} />
        <path className="ea-out" d="M70 62h30m-9-9 9 9-9 9" {...ink} strokeWidth="3.5" />
      </>,
    ),
  },
  templates: {
    bg: "#eaeefa",
    svg: drawing(
      <>
        <g opacity="0.45" transform="rotate(-8 46 62)">
          {eaPage(14, 22, 62, 82)}
        </g>
        <rect x="40" y="16" width="64" height="88" rx="5" fill="#fff" />
        <path className="ea-hue" d="M45 16h54a5 5 0 0 1 5 5v19H40V21a5 5 0 0 1 5-5Z" fill={PALE_BLUE} />
        <rect x="40" y="16" width="64" height="88" rx="5" {...ink} />
        <circle cx="55" cy="40" r="8" fill="#fff" stroke={EA_INK} strokeWidth="2" />
        {[56, 68, 80, 92].map((y, row) => bar(50, y, row % 2 ? 34 : 44))}
      </>,
    ),
  },
} satisfies Record<string, { bg: string; svg: ReactNode }>;

/**
 * The names can be read from the table because `satisfies` checks the entries without widening
 * their keys; a `Record<string, …>` annotation would admit every string here.
 */
export type EditArtName = keyof typeof ZM_EDIT_ART;

/**
 * `Object.hasOwn` rather than `in`, because a name such as "toString" is found on the prototype
 * and would give something without `svg` or `bg`.
 */
const pictureOf = (name: string) => ZM_EDIT_ART[Object.hasOwn(ZM_EDIT_ART, name) ? (name as EditArtName) : "rewrite"];

/** The picture of a name with its motions; a name without one shows "rewrite". */
export function ZmEditArt({ name }: { name: EditArtName | (string & {}) }) {
  // The style sheet comes along with the drawing, so the motions need no import by the host. The
  // bare `svg` from the table stands still unless these rules are already on the page.
  return (
    <>
      <style>{ZM_EDIT_ART_CSS}</style>
      {pictureOf(name).svg}
    </>
  );
}

/** The same for the picture column of a dialog. */
export function zmEditAnim(name: EditArtName | (string & {})): { bg: string; svg: ReactNode } {
  // Background and drawing resolve the name in the same way, so an unknown one still gets a
  // matching pair. The result fits the `anim` property of `ZmDialog`, which shows it only when no
  // `media` is given.
  return { bg: pictureOf(name).bg, svg: <ZmEditArt name={name} /> };
}

/**
 * This adds types only and creates nothing at run time; its names must be kept in step with the
 * `publish` call below.
 */
declare module "../../common/surface" {
  interface Surface {
    ZM_EDIT_ART: typeof ZM_EDIT_ART;
    ZmEditArt: typeof ZmEditArt;
    zmEditAnim: typeof zmEditAnim;
  }
}
publish({ ZM_EDIT_ART, ZmEditArt, zmEditAnim });
