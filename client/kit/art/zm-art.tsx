/*
 * Builds the small SVG pictures once, when the module loads, and publishes them as one table. Each
 * picture pairs a background colour with a finished drawing, put together from sheets, text bars,
 * bands, pencils and raw paths. Positions are coordinates of the whole grid, even for what lies
 * inside a sheet, so moving a sheet means moving its contents by the same amount. Nothing sets a
 * depth: what is written later covers what is written earlier, which makes the order of the shapes
 * part of the picture.
 */
import type { ReactNode } from "react";
import { publish } from "../../common/surface";

/*
 * The drawings of the dialogs' picture column, on a 200 by 200 grid: ink outlines, white pages, text as rounded bars,
 * coral for what matters.
 */
const ZM_INK = "#1c1b19";
const ZM_LINE = "#c9ccd1";
/**
 * The floating background has its own constant with this same value; changing one does not change
 * the other.
 */
const ZM_ACCENT = "#e8543f";
/**
 * The fill of `Lines` when none is given, so a change here reaches every plain text bar. It is
 * also the unfilled rest of the ring in `tailor`.
 */
const WARM_LINE = "#d8d4cd";
const CORAL_TINT = "#f6b7ab";
/**
 * Colours the filled part of the ring in `tailor`. Its radius is 23, so it is 2π · 23 ≈ 144.5
 * round, and a dash of 127 covers about 88 percent, the number written in the middle. The gap of
 * 145 is longer than the whole ring, so no second dash begins. A circle's stroke starts at the
 * right, hence the turn by -90 degrees to start at the top. Change number and dash together.
 */
const GREEN = "#1f8a5b";
/**
 * In `match` this colour, `GREEN` and `ZM_LINE` also serve as the React keys of the three rows, so
 * the three must stay different from one another.
 */
const YELLOW = "#f4cd68";
const PALE_BLUE = "#cfdcf5";
/**
 * Shared by the sheets and the bands, so that a band follows the rounding of the sheet it is
 * printed on. It must not exceed the width of the narrowest left band, 11 in `zmWelcome`, or that
 * band's path would run backwards along its top edge.
 */
const CORNER = 7;

/**
 * Spread into a shape to give it the ink outline. Attributes written after the spread win, which
 * is how single shapes get a thicker or coral stroke; written before it they would be lost. With
 * no fill, an outline hides nothing beneath it, so a shape that has to cover something is drawn
 * twice, first filled and then outlined. `as const` keeps "round" a literal, as the SVG attribute
 * types demand.
 */
const outlined = {
  fill: "none",
  stroke: ZM_INK,
  strokeWidth: 2.5,
  strokeLinecap: "round",
  strokeLinejoin: "round",
} as const;

/** A white sheet; what is printed on it lies under its outline. */
function Sheet(props: { x: number; y: number; width: number; height: number; turn?: number; children?: ReactNode }) {
  // The children are not clipped to the sheet. Whatever touches its edge has to round its own
  // corners, as the bands do, and the outline drawn last covers the seam.
  const { x, y, width, height, turn, children } = props;
  // One box for both rectangles, so that the fill and the outline cannot drift apart.
  const box = { x, y, width, height, rx: CORNER };
  // Turns the sheet about its own centre, in degrees, clockwise when positive, and the children
  // turn with it. The small sheet of `zmWelcome` at 98, 134, sized 66 by 40, turns about 131, 154.
  // Without a turn, or with 0, there is no transform at all.
  return (
    <g transform={turn ? `rotate(${turn} ${x + width / 2} ${y + height / 2})` : undefined}>
      <rect {...box} fill="#fff" />
      {children}
      <rect {...box} {...outlined} />
    </g>
  );
}

/** Text: one rounded bar a line, each with its length. */
function Lines(props: { x: number; y: number; lengths: number[]; step?: number; thick?: number; fill?: string }) {
  // `step` runs from the top of one bar to the top of the next, not between them: with the
  // defaults of 12 and 5 the gap is 7. A step no larger than `thick` would make the bars touch.
  const { x, y, lengths, step = 12, thick = 5, fill = WARM_LINE } = props;
  // Starting at y 62 with a step of 15, four lengths give bars at 62, 77, 92 and 107. A radius of
  // half the thickness makes the ends full half circles. An empty list draws nothing.
  return lengths.map((length, line) => (
    <rect
      // biome-ignore lint/suspicious/noArrayIndexKey: the lines of a drawing never change
      key={line}
      x={x}
      y={y + line * step}
      width={length}
      height={thick}
      rx={thick / 2}
      fill={fill}
    />
  ));
}

/** A coloured band along the top of a sheet, and one down its left side. */
const topBand = (x: number, y: number, width: number, height: number) =>
  `M${x + CORNER} ${y}h${width - 2 * CORNER}a${CORNER} ${CORNER} 0 0 1 ${CORNER} ${CORNER}v${height - CORNER}h${-width}v${CORNER - height}a${CORNER} ${CORNER} 0 0 1 ${CORNER} ${-CORNER}Z`;
/**
 * The path runs clockwise from just right of the upper left corner and rounds only the two left
 * corners; the right edge stays straight, as it lies inside the sheet. For 82, 26, 11, 122 it
 * starts at 89, 26, goes 4 right, 122 down and 4 back, rounds to 82, 141, climbs 108 to 82, 33 and
 * rounds to the start. Position and height must be those of the sheet, and the height at least
 * twice `CORNER`.
 */
const leftBand = (x: number, y: number, width: number, height: number) =>
  `M${x + CORNER} ${y}h${width - CORNER}v${height}h${CORNER - width}a${CORNER} ${CORNER} 0 0 1 ${-CORNER} ${-CORNER}v${2 * CORNER - height}a${CORNER} ${CORNER} 0 0 1 ${CORNER} ${-CORNER}Z`;

/** A pencil standing on its tip, the tip at 0, 0. */
function Pencil({ x, y, turn, fill }: { x: number; y: number; turn: number; fill: string }) {
  // SVG applies the rotation first and the move second, so the pencil turns about its tip and the
  // tip lands exactly on x, y. The body reaches upwards to -61 and is 12 wide; a positive turn
  // leans it to the right. The coloured shape comes first, the white point covers its lower end,
  // and the outline with its two cross lines lies on top.
  return (
    <g transform={`translate(${x} ${y}) rotate(${turn})`}>
      <path d="M0 0-6-13v-45a3 3 0 0 1 3-3h6a3 3 0 0 1 3 3v45Z" fill={fill} />
      <path d="M0 0-6-13h12Z" fill="#fff" />
      <path d="M0 0-6-13v-45a3 3 0 0 1 3-3h6a3 3 0 0 1 3 3v45ZM-6-13H6M-6-51H6" {...outlined} />
    </g>
  );
}

/**
 * The view box carries the grid, so a drawing scales to whatever size its container gives it.
 * Screen readers skip it, including the number written in `tailor`, so any meaning has to be given
 * in text beside it. No shape has an id, so one drawing can appear several times on a page without
 * clashes.
 */
const drawing = (shapes: ReactNode) => (
  <svg viewBox="0 0 200 200" aria-hidden="true">
    {shapes}
  </svg>
);

/**
 * Two drawings compute their positions. In `match`, row 2 puts its sheet at y 28 + 2 · 42 = 112
 * and its bar is 58 - 2 · 8 = 42 long. In `review`, twelve days fall into four columns and three
 * rows: day 6 is column 2, row 1, so it sits at 98, 102, in coral. The badge there has a stroke in
 * the picture's own background colour, which makes it look cut out; change both together.
 * `satisfies` checks every entry but keeps the exact names as keys.
 */
export const ZM_ART = {
  zmWelcome: {
    bg: "#eef1ea",
    svg: drawing(
      <>
        <path d="M16 178h26v-24h24v-24h24" {...outlined} strokeWidth="4" />
        <Sheet x={82} y={26} width={92} height={122}>
          <path d={leftBand(82, 26, 11, 122)} fill={ZM_ACCENT} />
          <Lines x={105} y={44} lengths={[40]} thick={6} fill={ZM_INK} />
          <Lines x={105} y={62} lengths={[56, 50, 56, 38]} step={15} />
        </Sheet>
        <Sheet x={98} y={134} width={66} height={40} turn={-8}>
          <circle cx="113" cy="154" r="7" fill={PALE_BLUE} />
          <Lines x={126} y={147} lengths={[28, 20]} step={10} fill={ZM_LINE} />
        </Sheet>
      </>,
    ),
  },
  zmReading: {
    bg: "#eaeefa",
    svg: drawing(
      <>
        <Sheet x={58} y={24} width={84} height={124}>
          <Lines x={72} y={44} lengths={[36]} thick={6} fill={ZM_INK} />
          <Lines x={72} y={62} lengths={[56, 48, 56]} step={14} />
        </Sheet>
        <path d="M28 116h20l8 22h88l8-22h20v50a10 10 0 0 1-10 10H38a10 10 0 0 1-10-10Z" fill="#fff" />
        <path d="M28 116h20l8 22h88l8-22h20v50a10 10 0 0 1-10 10H38a10 10 0 0 1-10-10Z" {...outlined} />
        <path d="M40 116h120" stroke={ZM_ACCENT} strokeWidth="6" strokeLinecap="round" />
      </>,
    ),
  },
  zmReady: {
    bg: "#f6efe9",
    svg: drawing(
      <>
        <path d="M72 130v48M128 130v48M58 178h28M114 178h28" {...outlined} strokeWidth="4" />
        <path d="M34 106c4 62 128 62 132 0" fill="none" stroke={ZM_ACCENT} strokeWidth="8" strokeLinecap="round" />
        <Sheet x={54} y={18} width={92} height={120}>
          <Lines x={70} y={36} lengths={[42]} thick={6} fill={ZM_INK} />
          <Lines x={70} y={56} lengths={[60, 52, 60, 40]} step={16} />
        </Sheet>
        <circle cx="34" cy="100" r="9" fill={ZM_LINE} stroke={ZM_INK} strokeWidth="2.5" />
        <circle cx="166" cy="100" r="9" fill={ZM_LINE} stroke={ZM_INK} strokeWidth="2.5" />
      </>,
    ),
  },
  zmEditing: {
    bg: "#eef1ea",
    svg: drawing(
      <>
        <Sheet x={36} y={34} width={104} height={136}>
          <Lines x={52} y={56} lengths={[46, 62]} step={20} />
          <Lines x={52} y={96} lengths={[74]} thick={6} fill={CORAL_TINT} />
          <Lines x={52} y={116} lengths={[62, 50]} step={20} />
        </Sheet>
        <Pencil x={122} y={88} turn={38} fill={ZM_ACCENT} />
      </>,
    ),
  },
  templates: {
    bg: "#eaeefa",
    svg: drawing(
      <>
        <Sheet x={30} y={42} width={80} height={112} turn={-11}>
          <path d={topBand(30, 42, 80, 24)} fill={PALE_BLUE} />
          <Lines x={42} y={78} lengths={[54, 46]} />
        </Sheet>
        <Sheet x={92} y={40} width={80} height={112} turn={9}>
          <path d={leftBand(92, 40, 24, 112)} fill={PALE_BLUE} />
          <Lines x={126} y={58} lengths={[34, 28]} />
        </Sheet>
        <Sheet x={56} y={32} width={88} height={132}>
          <circle cx="74" cy="54" r="9" fill={ZM_ACCENT} />
          <Lines x={90} y={47} lengths={[40]} thick={6} fill={ZM_INK} />
          <Lines x={90} y={58} lengths={[28]} thick={4} fill={ZM_LINE} />
          <Lines x={68} y={84} lengths={[64, 56, 64]} />
          <Lines x={68} y={128} lengths={[24]} thick={6} fill={CORAL_TINT} />
          <Lines x={98} y={128} lengths={[30]} thick={6} fill={CORAL_TINT} />
        </Sheet>
        <Pencil x={136} y={180} turn={40} fill={YELLOW} />
      </>,
    ),
  },
  tailor: {
    bg: "#fdebe5",
    svg: drawing(
      <>
        <Sheet x={14} y={32} width={68} height={92}>
          <Lines x={25} y={48} lengths={[28]} thick={6} fill={ZM_INK} />
          <Lines x={25} y={64} lengths={[46, 40, 46]} />
        </Sheet>
        <path d="M90 78h18m-7-7 7 7-7 7" {...outlined} stroke={ZM_ACCENT} strokeWidth="4.5" />
        <Sheet x={118} y={32} width={68} height={92}>
          <Lines x={129} y={48} lengths={[28]} thick={6} fill={ZM_INK} />
          <Lines x={129} y={66} lengths={[46, 38]} step={13} thick={6} fill={CORAL_TINT} />
        </Sheet>
        <circle cx="152" cy="146" r="30" fill="#fff" stroke={ZM_INK} strokeWidth="2.5" />
        <g fill="none" strokeWidth="6" strokeLinecap="round" transform="rotate(-90 152 146)">
          <circle cx="152" cy="146" r="23" stroke={WARM_LINE} />
          <circle cx="152" cy="146" r="23" stroke={GREEN} strokeDasharray="127 145" />
        </g>
        <text x="152" y="152" textAnchor="middle" fontSize="17" fontWeight="700" fill={ZM_INK}>
          88
        </text>
      </>,
    ),
  },
  match: {
    bg: "#e6f3ec",
    svg: drawing(
      <>
        {[GREEN, YELLOW, ZM_LINE].map((pill, row) => (
          <Sheet key={pill} x={22} y={28 + row * 42} width={146} height={34}>
            <Lines x={36} y={42 + row * 42} lengths={[58 - row * 8]} thick={6} />
            <rect x="128" y={39 + row * 42} width="28" height="12" rx="6" fill={pill} />
          </Sheet>
        ))}
        <path d="m146 150 26 28" {...outlined} strokeWidth="9" />
        <circle cx="124" cy="126" r="33" fill="#fff" stroke={ZM_INK} strokeWidth="4" />
        <path d="m109 127 11 11 20-23" {...outlined} stroke={ZM_ACCENT} strokeWidth="7" />
      </>,
    ),
  },
  review: {
    bg: "#fff2d8",
    svg: drawing(
      <>
        <Sheet x={28} y={38} width={132} height={122}>
          <path d={topBand(28, 38, 132, 26)} fill={YELLOW} />
          <path d="M28 64h132" {...outlined} />
          {Array.from({ length: 12 }, (_, day) => (
            <rect
              // biome-ignore lint/suspicious/noArrayIndexKey: the days of a drawing never change
              key={day}
              x={42 + (day % 4) * 28}
              y={76 + Math.floor(day / 4) * 26}
              width="20"
              height="16"
              rx="4"
              fill={day === 6 ? ZM_ACCENT : "#ece8e0"}
            />
          ))}
        </Sheet>
        <path d="M62 28v20M126 28v20" {...outlined} strokeWidth="6" />
        <circle cx="152" cy="150" r="27" fill="#fff" stroke={ZM_INK} strokeWidth="2.5" />
        <circle cx="152" cy="143" r="8" fill={ZM_INK} />
        <path d="M136 166c2-10 8-13 16-13s14 3 16 13c-9 8-23 8-32 0Z" fill={ZM_INK} />
        <circle cx="175" cy="170" r="12" fill={GREEN} stroke="#fff2d8" strokeWidth="3" />
        <path d="m170 170 4 4 7-8" {...outlined} stroke="#fff" strokeWidth="3" />
      </>,
    ),
  },
  rewrite: {
    bg: "#f1efe9",
    svg: drawing(
      <>
        <Sheet x={20} y={30} width={104} height={140}>
          <Lines x={36} y={50} lengths={[46]} thick={6} fill={ZM_INK} />
          <Lines x={36} y={70} lengths={[70]} />
          <Lines x={36} y={96} lengths={[66]} thick={6} fill={CORAL_TINT} />
          <rect x="30" y="88" width="84" height="22" rx="5" {...outlined} strokeWidth="2" strokeDasharray="5 5" />
          <Lines x={36} y={124} lengths={[70, 48]} step={16} />
        </Sheet>
        <Sheet x={110} y={92} width={74} height={24}>
          <Lines x={121} y={102} lengths={[46]} />
        </Sheet>
        <Sheet x={110} y={124} width={74} height={24}>
          <Lines x={121} y={134} lengths={[38]} />
        </Sheet>
        <g transform="rotate(-7 147 70)">
          <rect x="108" y="56" width="78" height="28" rx={CORNER} fill={ZM_ACCENT} />
          <Lines x={121} y={67} lengths={[50]} thick={6} fill="#fff" />
          <rect x="108" y="56" width="78" height="28" rx={CORNER} {...outlined} />
        </g>
      </>,
    ),
  },
  reset: {
    bg: "#e9f1ec",
    svg: drawing(
      <>
        <g opacity="0.45">
          <Sheet x={30} y={36} width={86} height={118} turn={-14}>
            <Lines x={44} y={56} lengths={[58, 48, 58, 40]} step={16} fill="#a9a69f" />
          </Sheet>
        </g>
        <Sheet x={70} y={34} width={92} height={126}>
          <Lines x={86} y={58} lengths={[56, 40]} step={16} fill="#ece8e0" />
        </Sheet>
        <circle cx="152" cy="152" r="29" fill="#fff" stroke={ZM_INK} strokeWidth="2.5" />
        <path d="M166 152a14 14 0 1 1-4-9.8l4 3.7m0-8v8h-8" {...outlined} stroke={ZM_ACCENT} strokeWidth="4.5" />
      </>,
    ),
  },
  account: {
    bg: "#eef0fb",
    svg: drawing(
      <>
        <Sheet x={30} y={36} width={126} height={118}>
          <path d={topBand(30, 36, 126, 34)} fill={PALE_BLUE} />
          <circle cx="66" cy="78" r="22" fill="#fff" />
          <circle cx="66" cy="71" r="10" fill={ZM_ACCENT} />
          <path d="M48 98c1-11 8-15 18-15s17 4 18 15Z" fill={ZM_ACCENT} />
          <Lines x={96} y={84} lengths={[44]} thick={6} fill={ZM_INK} />
          <Lines x={46} y={114} lengths={[92, 64]} step={14} />
        </Sheet>
        <circle cx="150" cy="150" r="28" fill="#fff" stroke={ZM_INK} strokeWidth="2.5" />
        <circle cx="141" cy="150" r="7.5" {...outlined} strokeWidth="4.5" />
        <path d="M149 150h19v7m-8-7v5" {...outlined} strokeWidth="4.5" />
      </>,
    ),
  },
  voice: {
    bg: "#e7eff0",
    svg: drawing(
      <>
        <Sheet x={18} y={32} width={108} height={132}>
          <Lines x={34} y={50} lengths={[52]} thick={6} fill={ZM_INK} />
          <circle cx="41" cy="81" r="7" fill={ZM_LINE} />
          <circle cx="41" cy="109" r="7" fill={ZM_LINE} />
          <circle cx="41" cy="137" r="7" fill={ZM_ACCENT} />
          <Lines x={56} y={78} lengths={[52, 44]} step={28} thick={6} />
          <Lines x={56} y={134} lengths={[48]} thick={6} fill={CORAL_TINT} />
        </Sheet>
        <rect x="132" y="46" width="34" height="60" rx="17" fill="#fff" stroke={ZM_INK} strokeWidth="2.5" />
        <path d="M121 88a28 28 0 0 0 56 0M149 116v20m-14 0h28" {...outlined} strokeWidth="4" />
        <Lines x={132} y={150} lengths={[34]} thick={6} fill={ZM_ACCENT} />
        <Lines x={140} y={162} lengths={[18]} thick={6} fill={ZM_ACCENT} />
      </>,
    ),
  },
} satisfies Record<string, { bg: string; svg: ReactNode }>;

/**
 * Derived from the table, so a new drawing joins the type by itself and a removed one turns its
 * remaining typed uses into compile errors.
 */
export type ZmArtKey = keyof typeof ZM_ART;

/**
 * Merges the name into the shared `Surface` interface. The type is taken from the table, so it
 * needs no upkeep when drawings change.
 */
declare module "../../common/surface" {
  interface Surface {
    ZM_ART: typeof ZM_ART;
  }
}
// Runs as a side effect of importing this module, so the drawings are published only once
// something has imported it. It has to follow the table, which does not exist before its own line
// has run.
publish({ ZM_ART });
