// The pictures as things on a table. The square in the middle, about 9 by 9, is always seen.
import { CORAL, INK, paperOf, put, sheet, WHITE } from "./paper.js";
import {
  binderClip,
  crumpled,
  cut,
  disc,
  fact,
  glasses,
  key,
  lacquer,
  magnifier,
  microphone,
  padlock,
  pawn,
  pencil,
  pointer,
  printBriefcase,
  printQuestion,
  printTick,
  pushButton,
  roundedBox,
  STEEL,
  seal,
  stamp,
  together,
  WOOD,
  wire,
  writing,
} from "./things.js";

const LINE = "#cfc9be";
const PALE_CORAL = "#fbd9d0";

/**
 * Passed as `bend` to replace `lifted` where other pieces are laid closely on the sheet, since a
 * rising corner could come up through them.
 */
const flat = () => 0;
/** Paper that has lain in a bag: the lower right corner does not lie quite flat. */
const lifted = (u, v) => 0.25 * (Math.max(0, u + 0.2) * Math.max(0, 0.2 - v)) ** 2;

/** A résumé as every picture shows it: face, name, lines. `more` prints on top. */
export const resume = ({ width = 5.6, height = 7.4, lines = [4.4, 4, 4.4, 3.2], more = () => {}, ...look } = {}) =>
  sheet({
    width,
    height,
    bend: lifted,
    ...look,
    // `print` comes after `look`, so a caller can change the bend or colour but not the print;
    // extra print has to go through `more`. The page is measured from its upper left corner,
    // unlike shapes made with `cut`, which print in the coordinates of their own outline.
    print: (page) => {
      page
        .face(1.35, 1.35, 0.8)
        .bar(2.5, 0.9, width - 3.3, { thick: 0.4, color: INK })
        .bar(2.5, 1.6, (width - 3.3) * 0.62);
      // Line lengths are written for a width of 5.6, where this factor is 1 and the margins are
      // 0.6 on both sides. At width 6 it is about 1.09, and 4.4 becomes 4.8. What `more` prints is
      // not scaled, so callers give those lengths for the real width.
      const widest = (width - 1.2) / 4.4;
      page.lines(
        0.6,
        2.8,
        lines.map((length) => length * widest),
        { step: 0.62 },
      );
      // Runs last, so it covers what is already there. The four default lines start at 2.8 and
      // follow each other by 0.62, which puts the next free one at about 5.3, where many callers
      // go on.
      more(page);
    },
  });

export const job = ({ width = 4, height = 4.4, color = WHITE, ...look } = {}) => {
  // Dark marks on white, white and pale ones on any other colour. The test compares with the
  // constant itself, so a white written in another way would get white marks on white.
  const [mark, line] = color === WHITE ? [INK, LINE] : [WHITE, PALE_CORAL];
  return sheet({
    width,
    height,
    color,
    thick: 0.12,
    ...look,
    print: (page) => {
      // Everything is a share of the sheet's size, so the card can be made in any format: a width
      // of 4 gives a case of size 0.87. `ground` has to be the sheet's own colour.
      printBriefcase(page, width / 2, height * 0.42, { size: width / 4.6, color: mark, ground: color });
      page.bar(width * 0.22, height * 0.77, width * 0.56, { thick: 0.24, color: line });
    },
  });
};

/**
 * The keys are the picture names and also become the file names, so renaming one changes which
 * file is written. Each value is a function that builds its things anew for every drawing.
 */
export const STILL_LIFES = {
  account: () =>
    together(
      put(
        sheet({
          width: 7.6,
          height: 5.4,
          thick: 0.16,
          corner: 0.5,
          print: (page) =>
            page
              .block(0, 0, 7.6, 0.95, CORAL)
              .face(2.05, 3.1, 1.4)
              .bar(4, 2.05, 2.8, { thick: 0.46, color: INK })
              .lines(4, 3, [2.4, 1.8], { step: 0.6, thick: 0.24 }),
        }),
        { z: -0.5 },
      ),
      put(key(), { x: 0.4, z: 0.5, y: 0.16, turn: 40, size: 1.15 }),
    ),

  /** Above the reader the text has become fields; below it still is what it was. */
  ats: () => {
    // x and z give the middle of the field. The small ones, 2.45 wide at 1.37 to either side, end
    // at 2.595, in line with the edge of the wide one at 2.6.
    const field = (x, z, width, print) =>
      put(sheet({ width, height: 1.05, thick: 0.2, corner: 0.24, print }), { x, z, y: 0.12 });
    const small = (page) => page.dot(0.55, 0.52, 0.24, CORAL).bar(1.05, 0.4, 1.05, { thick: 0.24, color: INK });
    return together(
      sheet({
        width: 6.2,
        height: 8.4,
        // The sheet's upper edge is at z -4.2, so the beam starts at z 0.4, hidden under the
        // reader, and fades to white 1.6 further down. The gradient has to span the same 4.6 to
        // 6.2 as the block it fills. The text is printed afterwards and so stays readable on it.
        print: (page) => {
          const beam = page.pen.createLinearGradient(0, 4.6, 0, 6.2);
          beam.addColorStop(0, "#f4a596");
          beam.addColorStop(1, WHITE);
          page.block(0, 4.6, 6.2, 1.6, beam);
          page.lines(0.6, 5.75, [5, 4.4, 5, 3.8], { step: 0.62, color: "#a9a298" });
        },
      }),
      field(0, -3.35, 5.2, (page) => page.face(0.6, 0.52, 0.38).bar(1.25, 0.36, 2.9, { thick: 0.32, color: INK })),
      field(-1.37, -2.05, 2.45, small),
      field(1.37, -2.05, 2.45, small),
      field(-1.37, -0.75, 2.45, small),
      field(1.37, -0.75, 2.45, small),
      put(cut(roundedBox(8.2, 0.85, 0.42), { thick: 0.5, round: 0.14, material: lacquer(INK) }), { z: 0.75, y: 0.55 }),
      put(cut(roundedBox(6.4, 0.16, 0.08), { thick: 0.1, color: CORAL }), { z: 0.9, y: 1.03 }),
      ...[-3.7, 3.7].map((x) =>
        put(cut(roundedBox(0.8, 0.85, 0.4), { thick: 0.75, round: 0.1, material: lacquer(INK) }), { x, z: 0.75 }),
      ),
    );
  },

  // The wide button has a corner of 1.35, half its depth of 2.7, which makes its ends full half
  // circles. The pointer is raised to 0.95 to stand on top of it.
  buttons: () =>
    together(
      put(pushButton(roundedBox(2.9, 2.6, 0.6), { material: lacquer("#fffaf2") }), { x: -1.9, z: -2.4 }),
      put(pushButton(disc(1.38), { material: lacquer(INK) }), { x: 1.95, z: -2.4 }),
      put(pushButton(roundedBox(6.7, 2.7, 1.35)), { z: 1.2 }),
      put(pointer(), { x: 1.1, z: 1.1, y: 0.95, size: 0.9 }),
    ),

  "evidence-gaps": () =>
    together(
      resume({
        width: 6,
        lines: [],
        bend: flat,
        // The empty place is as wide as a fact, 4.8, and its middle at 4.825 down the page is z
        // 1.125, about halfway between the facts at -0.35 and 2.75. Fill and dashes use the same
        // outline, and the dashes come second so the fill does not cover them.
        more: (page) => {
          page.fill("M.6 4.15h4.8v1.35h-4.8Z", "#ece7de");
          page.stroke("M.6 4.15h4.8v1.35h-4.8Z", { thick: 0.1, dash: [0.26, 0.24] });
          printQuestion(page, 3, 4.73, 0.5);
        },
      }),
      put(fact({ width: 4.8 }), { z: -0.35, y: 0.06 }),
      put(fact({ width: 4.8 }), { z: 2.75, y: 0.06 }),
      put(fact({ width: 3.6, color: CORAL, confirmed: false }), { x: 3.1, z: 0.1, y: 0.5, turn: 16, tip: -3 }),
    ),

  "evidence-jobs": () =>
    together(
      put(job({ width: 4, height: 4.3 }), { x: -2.35, z: -1.9, turn: 5 }),
      put(job({ width: 4, height: 4.3 }), { x: 2.35, z: -1.9, turn: -5 }),
      put(fact({ width: 5 }), { z: 2.9, size: 1.4 }),
      ...[-2.3, 2.3].flatMap((x) => [
        wire(
          [
            [-2.4, 0.5, 2.8],
            [x * 0.6 - 0.9, 1, 1.2],
            [x, 0.55, -0.1],
          ],
          0.1,
          paperOf(CORAL),
        ),
        put(cut(disc(0.3), { thick: 0.5, round: 0.14, material: lacquer(CORAL) }), { x, z: -0.1, y: 0.12 }),
      ]),
    ),

  "evidence-preview": () =>
    together(
      resume({ width: 6, more: (page) => page.lines(0.6, 5.3, [4.8, 4.2, 4.8], { step: 0.62 }) }),
      put(glasses(), { x: 0.3, z: 2.3, y: 1.15, turn: -14, tip: -58, size: 0.95 }),
    ),

  "evidence-resume": () =>
    together(
      put(resume({ width: 6, lines: [], bend: flat }), { x: -0.5 }),
      put(fact({ width: 4.8 }), { x: -0.5, z: -0.4, y: 0.06 }),
      put(fact({ width: 4.8 }), { x: -0.5, z: 1.1, y: 0.06 }),
      put(fact({ width: 4.8 }), { x: 1.7, z: 2.75, y: 0.55, turn: 13, tip: -3 }),
    ),

  "evidence-tools": () =>
    together(
      put(
        sheet({
          width: 1.7,
          height: 8.2,
          thick: 0.14,
          corner: 0.14,
          color: "#fbf6ee",
          print: (page) => {
            // Every third mark is long, beginning with the first, because `mark % 3` is then 0 and
            // counts as false. The last of the 19 starts at 0.45 + 18 * 0.4 = 7.65, which leaves
            // the same margin at the bottom of the 8.2 as at the top.
            for (let mark = 0; mark < 19; mark++) page.block(0, 0.45 + mark * 0.4, mark % 3 ? 0.45 : 0.85, 0.09, INK);
          },
        }),
        { x: -3, turn: 4 },
      ),
      put(pencil({ length: 7.6 }), { x: -0.6, z: 3.9, y: 0.27, tip: -90, turn: -4 }),
      put(stamp(), { x: 2.4, z: -1.5, size: 1.2 }),
      put(seal(1.15), { x: 2.4, z: 2.3 }),
    ),

  evidence: () =>
    together(
      put(
        resume({
          width: 6,
          lines: [],
          // With `lines` empty, the rows have the page below the name to themselves, starting at
          // 2.95, 4.35 and 5.75. Dot and tick share a centre, so the dot has to be printed first.
          // The upper bars shorten from 3.2 to 2.8 and 2.4.
          more: (page) => {
            for (const row of [0, 1, 2]) {
              const y = 2.95 + row * 1.4;
              page.dot(1.2, y + 0.35, 0.56, CORAL);
              printTick(page, 1.2, y + 0.35, 0.56);
              page.bar(2.1, y, 3.2 - row * 0.4, { thick: 0.26, color: INK }).bar(2.1, y + 0.5, 2.5);
            }
          },
        }),
        { x: -0.9, turn: 4 },
      ),
      put(stamp(), { x: 3, z: 1.7, size: 1.1 }),
    ),

  generator: () =>
    put(
      together(
        put(
          resume({
            width: 5.2,
            height: 6,
            lines: [4.4, 4, 4.4],
            // v grows towards the top of the page, so only the upper part rises and the rest stays
            // flat. The top edge lies at z -1.4, behind the machine's front at -0.8, and the curve
            // lifts it towards the slot.
            bend: (_, v) => 1.3 * Math.max(0, v + 0.1) ** 2,
            more: (page) => page.bar(0.6, 4.9, 2, { thick: 0.34, color: CORAL }),
          }),
          { z: 1.6 },
        ),
        put(cut(roundedBox(7.6, 2.6, 0.8), { thick: 2.3, round: 0.3, material: lacquer("#fffaf2") }), { z: -2.1 }),
        put(cut(roundedBox(5.8, 0.3, 0.12), { thick: 0.3, round: 0.02, color: INK }), { z: -0.82, y: 1.25 }),
        put(cut(disc(0.5), { thick: 0.34, round: 0.12, material: lacquer(CORAL) }), { x: 2.6, z: -2.2, y: 2.26 }),
      ),
      { size: 0.88, z: -0.3 },
    ),

  // The pen is placed at x 0.8 and z 1.75, which on this page is 3.9 across and 5.45 down, just
  // past the end of the coral bar at 3.8. Changing the bar or the sheet's size means moving the
  // pen too.
  zmEditing: () =>
    together(
      resume({ width: 6.2, more: (page) => page.bar(0.6, 5.3, 3.2, { thick: 0.36, color: CORAL }).bar(0.6, 6.1, 2.4) }),
      writing({ x: 0.8, z: 1.75, y: 0.07, turn: 38 }, { length: 6.4 }),
    ),

  // Each sheet lies 0.06 higher than the one below. At the same height their surfaces would fall
  // together and it would be undecided which one shows.
  zmKeeping: () =>
    together(
      put(sheet({ width: 6, height: 7.4, color: PALE_CORAL }), { turn: -7, x: 0.2 }),
      put(sheet({ width: 6, height: 7.4 }), { turn: 4, y: 0.06 }),
      put(resume({ width: 6, more: (page) => page.lines(0.6, 5.3, [4.8, 4.2, 3], { step: 0.62 }) }), { y: 0.12 }),
      put(binderClip(), { x: 1, z: -3.55, y: 0.1, size: 1.1 }),
    ),

  zmReading: () =>
    together(
      resume({ width: 6.2, more: (page) => page.lines(0.6, 5.3, [4.8, 4.2, 4.8], { step: 0.62 }) }),
      put(
        together(
          magnifier(),
          put(
            cut(disc(1.68), {
              thick: 0.04,
              round: 0.01,
              // What is seen through the glass is a printed disc, with the same kind of lines
              // drawn larger. Its turn of -40 undoes the 40 of the group around it, so the
              // enlarged text stays level with the page while the handle slants. Change both
              // angles together.
              print: (page) =>
                page
                  .lines(-1.4, -0.95, [2.8, 2.9], { step: 1.4, thick: 0.4 })
                  .bar(-1.3, -0.25, 2.1, { thick: 0.46, color: CORAL }),
            }),
            { y: -0.1, turn: -40 },
          ),
        ),
        { x: 0.3, z: -0.3, y: 0.8, turn: 40, size: 1.02 },
      ),
    ),

  zmReady: () => {
    // The points alternate between the radii 1.42 and 1.62, which makes 36 teeth: the first is
    // "1.420 0.000", the next, 5 degrees on, "1.614 0.141". The number of points has to be even,
    // or two inner points would meet where the outline closes.
    const pleats = Array.from({ length: 72 }, (_, at) => {
      const radius = at % 2 ? 1.62 : 1.42;
      const turn = (at / 72) * 2 * Math.PI;
      return `${(Math.cos(turn) * radius).toFixed(3)} ${(Math.sin(turn) * radius).toFixed(3)}`;
    });
    // The strip begins at the origin, so turning it swings its lower end out while the upper end
    // stays under the middle of the rosette. At 3.1 long it shows well beyond the outer radius of
    // 1.62.
    const ribbon = (turn) =>
      put(cut("M-.5 0H.5V3.1L0 2.6L-.5 3.1Z", { thick: 0.1, color: "#c8402d" }), { turn, y: 0.1 });
    // The rosette is built up from below: ribbons at 0.1, pleats from 0.2 to 0.44, and the white
    // disc at 0.42, sunk in slightly so that no gap shows.
    return together(
      resume({ width: 6.2, height: 8, more: (page) => page.lines(0.6, 5.3, [4.8, 4.2], { step: 0.62 }) }),
      put(
        together(
          ribbon(16),
          ribbon(-16),
          put(cut(`M${pleats.join("L")}Z`, { thick: 0.24, color: CORAL }), { y: 0.2 }),
          put(cut(disc(1.05), { thick: 0.14, print: (page) => printTick(page, 0, 0, 1.15, INK) }), { y: 0.42 }),
        ),
        { x: 2.2, z: 1.4 },
      ),
    );
  },

  /** A few steps lead to the finished résumé. */
  zmWelcome: () =>
    put(
      together(
        ...[0, 1, 2].map((step) =>
          put(cut(roundedBox(2.1, 3.2, 0.16), { thick: 0.75 * (step + 1), round: 0.08 }), {
            x: -4.3 + step * 2.1,
            z: 1.1,
          }),
        ),
        put(cut(roundedBox(4.6, 4.6, 0.16), { thick: 3, round: 0.08 }), { x: 3.15, z: 0.4 }),
        put(resume({ height: 7 }), { x: 3.15, z: -0.2, y: 3.6, tip: 14, size: 0.72 }),
        put(pawn(), { x: -4.25, z: 1.2, y: 0.74, size: 1.05 }),
      ),
      { size: 0.76, x: -0.1, z: 1.3 },
    ),

  lock: () => together(resume({ width: 6.8, height: 8.4 }), put(padlock(), { x: 0.1, z: 1.5, y: 0.1, size: 1.08 })),

  /** One cut through the card: what bulges out of the résumé is missing in the job. */
  match: () => {
    const bulge = "C.0 -.3 .35 -.5 .55 -.66C1.5 -1.25 1.5 1.25 .55 .66C.35 .5 0 .3 0 .62";
    // The same curve as `bulge` with its points in reverse order, because the left piece follows
    // the cut downwards and the right piece follows it upwards. A change to one has to be made in
    // the other, or the pieces no longer fit. Both pieces also get the same turn, which keeps the
    // gap between them even.
    const notch = "C0 .3 .35 .5 .55 .66C1.5 1.25 1.5 -1.25 .55 -.66C.35 -.5 0 -.3 0 -.62";
    return together(
      put(
        cut(`M-4 -3.3H0V-.62${bulge}V3.3H-4Z`, {
          thick: 0.36,
          round: 0.07,
          print: (page) =>
            page
              .face(-2.9, -2.1, 0.72)
              .bar(-1.9, -2.3, 1.4, { thick: 0.36, color: INK })
              .lines(-3.5, -0.7, [2.7, 2.3, 2.7, 1.9], { step: 0.72, thick: 0.24 }),
        }),
        { x: -0.1, turn: 2 },
      ),
      put(
        cut(`M0 -3.3H4V3.3H0V.62${notch}Z`, {
          thick: 0.36,
          round: 0.07,
          color: CORAL,
          // The cut reaches about 1.26 into this piece, so the lines start at 1.55 to stay on the
          // card.
          print: (page) => {
            printBriefcase(page, 2.45, -1.5, { size: 0.78, color: WHITE, ground: CORAL });
            page.lines(1.55, 1.35, [1.9, 1.3], { step: 0.72, thick: 0.24, color: PALE_CORAL });
          },
        }),
        { x: 0.1, turn: 2 },
      ),
    );
  },

  // The side sheets lie at 0 and 0.06 and the middle one at 0.2, so it covers both. The button
  // hides the lower end of the middle sheet.
  oneclick: () =>
    together(
      put(resume({ height: 7 }), { x: -2.4, z: -2, turn: 14, size: 0.8 }),
      put(resume({ height: 7 }), { x: 2.4, z: -2, turn: -14, y: 0.06, size: 0.8 }),
      put(resume({ height: 7 }), { z: -2.3, y: 0.2, size: 0.8 }),
      put(pushButton(disc(1.9)), { z: 1.3, y: 0.25 }),
      put(pointer(), { x: 0.35, z: 1.1, y: 1.15, size: 0.8 }),
    ),

  /** Nothing is left but a clean sheet. */
  "reset-zero": () =>
    together(
      put(sheet({ width: 6, height: 7.8, bend: lifted }), { x: -0.7, turn: 4 }),
      put(crumpled(1.5), { x: 3, z: 2 }),
      put(cut(roundedBox(2.6, 1.3, 0.3), { thick: 0.7, round: 0.16, material: lacquer(CORAL) }), {
        x: -1.6,
        z: 1.9,
        y: 0.1,
        turn: 24,
      }),
    ),

  reset: () => {
    const arrow =
      "M1.55 -1.75A2.35 2.35 0 1 0 2.32 .42L1.55 .28A1.57 1.57 0 1 1 1.03 -1.17L.38 -.5L2.75 -.28L2.5 -2.7Z";
    return together(
      put(
        sheet({
          width: 5.6,
          height: 7.4,
          color: "#d9d3c8",
          print: (page) => page.lines(0.6, 0.9, [4.4, 3.8, 4.4, 3.2], { step: 0.8, color: "#b5aea2" }),
        }),
        { x: -1.4, z: -0.2, turn: 13 },
      ),
      put(sheet({ width: 5.6, height: 7.4, bend: lifted }), { x: 0.6, y: 0.1, turn: -3 }),
      put(cut(arrow, { thick: 0.34, round: 0.08, material: lacquer(CORAL) }), { x: 0.7, z: 0.4, y: 0.18 }),
    );
  },

  review: () => {
    // Four columns and three rows of upper left corners, counted row by row. Index 6, the coral
    // day, is column 2 of row 1, both counted from 0: x 0.75 + 2 * 1.5 = 3.75, y 2.25 + 1.35 =
    // 3.6. The last cell ends at 6.3 and 5.9, inside the sheet of 7 by 6.6.
    const days = Array.from({ length: 12 }, (_, at) => [0.75 + (at % 4) * 1.5, 2.25 + Math.floor(at / 4) * 1.35]);
    return together(
      put(
        sheet({
          width: 7,
          height: 6.6,
          thick: 0.24,
          corner: 0.4,
          print: (page) => {
            page.block(0, 0, 7, 1.5, INK);
            for (const [at, [x, y]] of days.entries()) page.block(x, y, 1.05, 0.95, at === 6 ? CORAL : "#e6e0d6", 0.2);
          },
        }),
        { x: -0.2 },
      ),
      ...[-2, 1.6].map((x) =>
        wire(
          [
            [x, 0.1, -2.3],
            [x, 0.75, -2.75],
            [x, 0.75, -3.3],
            [x, 0.05, -3.75],
          ],
          0.14,
          STEEL(),
        ),
      ),
      put(cut(disc(1.45), { thick: 0.3, round: 0.06, print: (page) => page.face(0, 0, 1.2) }), {
        x: 2.7,
        z: 2.3,
        y: 0.24,
      }),
      put(seal(0.66, INK), { x: 3.7, z: 3.2, y: 0.52 }),
    );
  },

  /** One line is taken out and a better one put in its place. */
  rewrite: () =>
    together(
      put(
        resume({
          width: 6,
          height: 8,
          lines: [4.4, 4],
          bend: flat,
          // The grey place from 4.15 to 5.5 has its middle at z 0.825, and the new line is laid
          // over it at z 0.85. Only two lines are printed above, the second at 3.42, so neither
          // runs into it.
          more: (page) => page.block(0.5, 4.15, 5, 1.35, "#ece7de", 0.15).lines(0.6, 6, [4.8, 4.2, 3], { step: 0.62 }),
        }),
        { x: -0.6 },
      ),
      put(fact({ width: 5.2, color: CORAL, confirmed: false }), { x: -0.3, z: 0.85, y: 0.4, turn: 5, tip: -2 }),
      put(
        sheet({
          width: 4.2,
          height: 1.1,
          thick: 0.06,
          color: "#dcd6cb",
          // The square lifts both ends of the strip alike and leaves the middle down, so it looks
          // curled after being taken out.
          bend: (u) => 0.25 * u * u,
          print: (page) => page.lines(0.4, 0.28, [3.2, 2.4], { step: 0.38, color: "#b5aea2" }),
        }),
        { x: 2.3, z: 3, turn: -22, y: 0.3 },
      ),
    ),

  /** A box with a place for each résumé. */
  shelf: () => {
    const tabs = [CORAL, "#b9b2a6", INK];
    const card = (at) => {
      const left = -2.9 + at * 2;
      // Each tab is 1.8 wide and starts 2 after the one before, at -2.9, -0.9 and 1.1. The third
      // ends at 2.9, exactly the card's right edge; a wider tab or a fourth one would run past it
      // and spoil the outline.
      const outline = `M-2.9 -2.2H${left}V-2.7a.3 .3 0 0 1 .3 -.3H${left + 1.5}a.3 .3 0 0 1 .3 .3V-2.2H2.9V2.2H-2.9Z`;
      return cut(outline, {
        thick: 0.14,
        print: (page) => {
          // The colour begins 0.1 outside the tab at the left, right and top, so no pale rim is
          // left, and it stops at -2.2, where the card itself begins.
          page.block(left - 0.1, -3.1, 2, 0.9, tabs[at]);
          // Card 0, the front one, counts as false here and keeps the usual colours of the face.
          // The others get a grey ground and their tab's colour.
          page.face(-2, -1.2, 0.66, at ? { ground: "#e4ded3", color: tabs[at] } : {});
          page
            .bar(-1, -1.55, 2.8, { thick: 0.36, color: INK })
            .bar(-1, -0.95, 1.9)
            .lines(-2.5, 0, [5, 4.4, 5], { step: 0.6 });
        },
      });
    };
    const wall = (width, depth, place) =>
      put(cut(roundedBox(width, depth, 0.1), { thick: 1.3, round: 0.05, material: WOOD() }), place);
    // Card 0 stands in front at z 1.2 and each further one 1.75 behind it. The side walls sit at z
    // -0.1, midway between the front wall at 3.4 and the back wall at -3.6.
    return put(
      together(
        ...[2, 1, 0].map((at) => put(card(at), { z: 1.2 - at * 1.75, y: 1.25, tip: 38 })),
        wall(7, 0.35, { z: 3.4 }),
        wall(7, 0.35, { z: -3.6 }),
        wall(0.35, 7.3, { x: -3.4, z: -0.1 }),
        wall(0.35, 7.3, { x: 3.4, z: -0.1 }),
      ),
      { size: 0.88, z: 0.7 },
    );
  },

  /** A better piece is sewn into the résumé, to the job's measure. */
  tailor: () => {
    // Nine stitches, from -2.35 to 2.29, within the patch's half width of 2.55. They are counted
    // from the middle of the patch, so its x of -0.8 is added again where the wires are made. Each
    // one runs from z 1.92 to 2.16 and so crosses the patch's lower edge at 2.05. Moving the patch
    // means moving these too.
    const stitches = Array.from({ length: 9 }, (_, at) => [-2.35 + at * 0.58, 1.42]);
    const patch = together(
      sheet({
        width: 5.1,
        height: 2.1,
        thick: 0.1,
        color: CORAL,
        corner: 0.15,
        print: (page) => page.lines(0.6, 0.55, [3.8, 3, 3.5], { step: 0.42, thick: 0.22, color: WHITE }),
      }),
    );
    // The long thread takes up where the last stitch ends, near x 1.5, and finishes at 2.65, 1.45,
    // right by the end of the steel needle. The needle's first point and the thread's last have to
    // move together.
    return together(
      put(job({ width: 3.6, height: 3.8 }), { x: 3, z: -2.7, turn: -9 }),
      put(
        resume({
          width: 6,
          height: 8,
          lines: [4.4, 3.8],
          bend: flat,
          more: (page) => page.lines(0.6, 6.7, [4.8, 3.6], { step: 0.62 }),
        }),
        { x: -0.8, y: 0.12, turn: 2 },
      ),
      put(patch, { x: -0.8, z: 1, y: 0.16, turn: 2 }),
      ...stitches.flatMap(([x, z]) => [
        wire(
          [
            [x - 0.8 - 0.16, 0.24, z + 0.5],
            [x - 0.8, 0.34, z + 0.62],
            [x - 0.8 + 0.16, 0.24, z + 0.74],
          ],
          0.06,
          paperOf(INK),
        ),
      ]),
      wire(
        [
          [1.5, 0.3, 2.1],
          [2.4, 0.2, 3],
          [3.6, 0.12, 2.6],
          [3.1, 0.3, 1.9],
          [2.65, 0.35, 1.45],
        ],
        0.07,
        paperOf(INK),
      ),
      wire(
        [
          [2.6, 0.35, 1.5],
          [4.6, 0.35, -0.9],
        ],
        0.13,
        STEEL(),
      ),
    );
  },

  // The two templates show different layouts, a band across the full 5.2 and a column from 3.5 to
  // 5.2. Their opposite turns leave those parts visible on either side of the résumé, which lies
  // highest at 0.35.
  templates: () =>
    together(
      put(
        sheet({
          width: 5.2,
          height: 7,
          print: (page) => page.block(0, 0, 5.2, 1.9, CORAL).lines(0.6, 2.6, [4, 3.5, 4, 3], { step: 0.62 }),
        }),
        { x: -2.5, z: -0.3, turn: 13 },
      ),
      put(
        sheet({
          width: 5.2,
          height: 7,
          print: (page) => page.block(3.5, 0, 1.7, 7, INK).lines(0.5, 0.8, [2.4, 2, 2.4, 1.7], { step: 0.62 }),
        }),
        { x: 2.5, y: 0.08, z: -0.4, turn: -12 },
      ),
      put(resume({ more: (page) => page.bar(0.6, 5.5, 1.7, { thick: 0.3, color: CORAL }).bar(0.6, 6.2, 3.4) }), {
        y: 0.35,
        z: 0.4,
      }),
    ),

  voice: () =>
    together(
      put(resume({ width: 5.6, more: (page) => page.lines(0.6, 5.3, [4.4, 3.6], { step: 0.62 }) }), {
        x: -1.6,
        turn: 5,
      }),
      put(
        together(
          microphone(),
          ...[2.1, 2.9].map((radius) => {
            // The angles are turned into radians for the sine and cosine below. Both arcs share
            // the centre at z -1.8: with radius 2.1 the middle point lies at z -3.9 and the outer
            // ones at x 1.23 to either side and z -3.5. They belong to the microphone's group and
            // turn with it.
            const arc = [-36, -18, 0, 18, 36].map((turn) => (turn * Math.PI) / 180);
            return wire(
              arc.map((turn) => [Math.sin(turn) * radius, 0.5, -1.8 - Math.cos(turn) * radius]),
              0.14,
              paperOf(CORAL),
            );
          }),
        ),
        { x: 1.5, z: 1.1, turn: -24, y: 0.1, size: 0.95 },
      ),
    ),

  murmuro: () => {
    // The outline runs clockwise, so its lower edge is drawn from right to left and the tail's
    // points must come in that order too. A positive `tail` puts it at the right, from 2.1 to 0.7,
    // any other at the left, from -0.7 to -2.1. Both tips reach 1.2 below the edge.
    const bubble = (tail) =>
      `M-2.6 -2.1H2.6A.7 .7 0 0 1 3.3 -1.4V1.2A.7 .7 0 0 1 2.6 1.9${tail > 0 ? "H2.1L2.5 3.1L.7 1.9" : "H-.7L-2.5 3.1L-2.1 1.9"}H-2.6A.7 .7 0 0 1 -3.3 1.2V-1.4A.7 .7 0 0 1 -2.6 -2.1Z`;
    // The coral bubble lies at 0.32, just above the other's thickness of 0.3, so it rests on it
    // where they overlap.
    return together(
      put(cut(bubble(-1), { thick: 0.3, round: 0.07, print: (page) => printQuestion(page, 0, -0.25, 1.15) }), {
        x: -1.2,
        z: -2.3,
        size: 0.95,
      }),
      put(
        cut(bubble(1), {
          thick: 0.3,
          round: 0.07,
          color: CORAL,
          print: (page) => page.lines(-2.4, -1.15, [4.6, 3.8, 4.3], { step: 0.85, thick: 0.34, color: WHITE }),
        }),
        { x: 1.2, z: 1.3, y: 0.32, size: 0.95 },
      ),
    );
  },
};
