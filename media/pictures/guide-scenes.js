// The pictures of the evidence walkthrough: wide, with the right third left free for what is written over them.
import { CORAL, INK, paperOf, put, sheet, WHITE } from "./paper.js";
import { job, resume } from "./still-lifes.js";
import {
  cut,
  disc,
  fact,
  lacquer,
  magnifier,
  microphone,
  pawn,
  printQuestion,
  printTick,
  roundedBox,
  seal,
  together,
  wire,
  writing,
} from "./things.js";

/**
 * The same grey as the one paper.js keeps to itself; change both together, or titles and default
 * bars drift apart.
 */
const LINE = "#cfc9be";
/**
 * Passed as `bend`, it keeps a page level, so that things laid on it at one height, such as the
 * three seals at 0.05, neither sink in nor float.
 */
const flat = () => 0;
/**
 * Three more rows, at 5.3, 5.92 and 6.54. The longest ends at 0.6 + 4.8 = 5.4, which leaves a page
 * 6 wide the same margin on both sides.
 */
const full = (page) => page.lines(0.6, 5.3, [4.8, 4.2, 4.8], { step: 0.62 });

/** An advertisement of a job: its sign, a title and what is asked for. */
const advertisement = (more = () => {}) =>
  sheet({
    width: 6.2,
    height: 8,
    print: (page) => {
      page
        .block(0, 0, 6.2, 1.9, INK)
        .bar(0.6, 0.6, 3.4, { thick: 0.42, color: WHITE })
        .bar(0.6, 1.25, 2.2, { color: LINE });
      page.lines(0.6, 2.7, [5, 4.4, 5, 3.6, 5, 4.6, 3], { step: 0.72 });
      // Runs last, so its marks lie over the print. The rows start at 2.7 and follow every 0.72:
      // the third covers 4.14 to 4.34, and the coral bar of "target-role" at 4.5 underlines it
      // before the next begins at 4.86.
      more(page);
    },
  });

/**
 * Each point has y 0, so the clip lies flat. The wire goes up the left side, round the far end,
 * down the right and back inside. Its 0, 0 is on the left side, not in the middle, so `turn`
 * swings it about that side.
 */
const clip = (place) =>
  put(
    wire(
      [
        [0, 0, 1.3],
        [0, 0, -0.9],
        [0.35, 0, -1.35],
        [0.7, 0, -0.9],
        [0.7, 0, 1.1],
        [0.42, 0, 1.45],
        [0.16, 0, 1.1],
        [0.16, 0, -0.4],
      ],
      0.07,
      lacquer(CORAL),
    ),
    place,
  );

/**
 * Each entry is a function: loading the module builds nothing, and each call makes new objects.
 * Things that overlap need a `y` of their own, or their surfaces cut through each other.
 */
export const GUIDE_SCENES = {
  "target-role": () =>
    together(
      advertisement((page) => page.bar(0.6, 4.5, 3.3, { thick: 0.14, color: CORAL })),
      writing({ x: 0.8, z: 0.6, y: 0.07, turn: 36 }, { length: 6 }),
    ),

  "target-market": () =>
    together(
      sheet({
        width: 9,
        height: 7,
        // Folds of a map: the height is 0 at u = −2/3, 0 and 2/3 and 0.16 at ±1/3 and ±1. The
        // absolute value makes the valleys sharp creases instead of waves.
        bend: (u) => 0.16 * Math.abs(Math.sin(u * Math.PI * 1.5)),
        print: (page) => {
          const land = "#e9dfcd";
          page.block(0, 0, 9, 7, "#f4f6f5");
          page.fill(
            "M1 6.2C.4 4.9 1.4 4.4 2.2 4.3 2.3 3.4 3 3.2 3.7 3 4.2 2.2 4.9 2.5 5.6 2.2 6.6 1.7 7.4 2.4 8.2 2.2 8.9 3.6 8 4.6 7.4 5 6.9 6.3 6.3 5.2 5.6 5.2 5.7 6.3 4.9 6 4.4 5.1 3.5 5 3 6.4 1 6.2Z",
            land,
          );
          page
            .fill("M3.9 1.9C3.7 1 4.5 .4 5.2 .5 5.5 1.1 4.8 1.4 4.7 2 4.4 2.3 4 2.2 3.9 1.9Z", land)
            .fill("M1.7 3.2C1.6 2.5 2.2 1.9 2.6 2.2 2.8 2.8 2.3 3.5 1.7 3.2Z", land);
          // The route ends at 5, 3.7 from the corner, which is 0.5, 0.2 from the middle of a sheet
          // 9 by 7: there the pin stands, so move both together. Round caps add 0.05 to each end
          // of a dash, so 0.22 looks like 0.32 and the gap of 0.24 like 0.14.
          page.stroke("M2.1 2.8C3.2 1.9 4 3.2 5 3.7", { thick: 0.1, color: INK, dash: [0.22, 0.24] });
        },
      }),
      put(cut(disc(0.12), { thick: 1.2, round: 0.02, color: "#b9b2a6" }), { x: 0.55, z: 0.2, y: 0.1 }),
      put(cut(disc(0.6), { thick: 0.9, round: 0.42, material: lacquer(CORAL) }), { x: 0.55, z: 0.2, y: 1.1 }),
    ),

  "material-resume": () =>
    together(
      put(cut(roundedBox(8.4, 5.8, 0.5), { thick: 0.4, round: 0.14, material: lacquer("#b9b6b0") }), {
        x: -2.3,
        z: -2.2,
        turn: 8,
      }),
      put(sheet({ width: 6, height: 7.8, print: (page) => page.lines(0.6, 0.9, [4.8, 4.2, 4.8, 4], { step: 0.62 }) }), {
        x: 1.5,
        z: 0.5,
        y: 0.4,
        turn: -9,
      }),
      put(resume({ width: 6, height: 7.8, more: full }), { x: 0.4, z: 0.7, y: 0.5, turn: -2 }),
    ),

  "material-profile": () =>
    together(
      put(resume({ width: 6, more: full }), { x: -2, turn: 4 }),
      put(
        cut(roundedBox(3.4, 6.8, 0.6), {
          thick: 0.34,
          color: INK,
          // Here 0, 0 is the middle of the shape, not a corner as on a sheet. The white screen of
          // 2.9 by 6.3 leaves a rim of 0.25 all round on 3.4 by 6.8.
          print: (page) =>
            page
              .block(-1.45, -3.15, 2.9, 6.3, WHITE, 0.4)
              .block(-1.45, -3.15, 2.9, 1.5, CORAL, 0.4)
              .face(0, -1.5, 0.8)
              .bar(-0.8, -0.35, 1.6, { thick: 0.28, color: INK })
              .lines(-1.05, 0.5, [2.1, 1.7, 2.1], { step: 0.55 }),
        }),
        { x: 3, z: 0.3, turn: -7 },
      ),
    ),

  "analysis-read": () =>
    together(
      resume({ width: 6.2, height: 8, more: full }),
      put(magnifier(), { x: 0.3, z: -0.2, y: 0.9, turn: 38, size: 1.1 }),
    ),

  "analysis-findings": () =>
    together(
      resume({
        width: 6.2,
        height: 8,
        more: (page) => {
          full(page);
          page.stroke("M.4 3.55C.2 2.5 5.8 2.5 5.7 3.5S.6 4.5 .4 3.55Z", { thick: 0.12, color: CORAL });
          // The underline at 5.72 fits between the rows of `full` that end at 5.5 and begin at
          // 5.92. The last stroke is only 0.02 long: its round caps make it the dot of an
          // exclamation mark.
          page.stroke("M.6 5.72H4.9M5.35 5.2V6.1M5.35 6.5V6.52", { thick: 0.14, color: CORAL });
        },
      }),
      writing({ x: 1.9, z: 1.75, y: 0.07, turn: 24 }, { length: 5.8 }),
    ),

  "verify-confirm": () =>
    together(
      resume({
        width: 6.4,
        height: 8.2,
        lines: [],
        bend: flat,
        // Four pairs of a dark and a pale row, 1.3 apart like the seals. On a page 8.2 high the
        // first seal, at z −0.65, lies 3.45 from the top, amid the first pair (3.1 to 3.8). The
        // fourth pair has none: its seal still lies at the page's edge.
        more: (page) =>
          page
            .lines(0.6, 3.1, [3.9, 3.4, 3.9, 2.9], { step: 1.3, thick: 0.26, color: INK })
            .lines(0.6, 3.6, [3.2, 3.6, 2.8, 3.3], { step: 1.3 }),
      }),
      ...[0, 1, 2].map((row) => put(seal(0.52), { x: 2.35, z: -0.65 + row * 1.3, y: 0.05 })),
      put(seal(0.52), { x: 3.6, z: 3.3, y: 0.25, tip: -8 }),
    ),

  "verify-answer": () =>
    together(
      put(
        cut(
          "M-3.1 -2.3H3.1A.8 .8 0 0 1 3.9 -1.5V1.3A.8 .8 0 0 1 3.1 2.1H-.4L-2.5 3.6L-2.2 2.1H-3.1A.8 .8 0 0 1 -3.9 1.3V-1.5A.8 .8 0 0 1 -3.1 -2.3Z",
          {
            thick: 0.32,
            round: 0.07,
            print: (page) => printQuestion(page, 0, -0.25, 1.25),
          },
        ),
        { x: -1.3, z: -1.3 },
      ),
      put(microphone(), { x: 2.2, z: 1.9, turn: 30 }),
    ),

  "package-documents": () =>
    together(
      put(cut(roundedBox(7, 8.4, 0.3), { thick: 0.14, color: CORAL }), { turn: 5 }),
      put(sheet({ width: 6, height: 7.6 }), { x: 0.3, y: 0.16, turn: 1 }),
      put(resume({ width: 6, height: 7.6, more: full }), { y: 0.24, turn: 5 }),
      put(fact({ width: 3.6 }), { x: 4.3, z: 0.6, turn: -8 }),
      put(fact({ width: 3.6 }), { x: 4.4, z: 2.3, turn: 4, y: 0.05 }),
    ),

  "package-score": () => {
    // Angles are radians, clockwise from the far side as seen from above: 0 gives z −1.35, a
    // quarter turn x 1.35.
    const ring = (color, from, to, y) =>
      wire(
        Array.from({ length: 24 }, (_, at) => {
          // 24 points have 23 steps between them, so the last one falls exactly on `to`.
          const turn = from + ((to - from) * at) / 23;
          return [Math.sin(turn) * 1.35, y, -Math.cos(turn) * 1.35];
        }),
        0.22,
        paperOf(color),
      );
    // Both rings have one radius; the green one lies 0.08 higher and so hides the pale one up to
    // 5.6, about 89% of the circle.
    return together(
      resume({ width: 6.2, height: 8, more: full }),
      put(
        together(
          cut(disc(2.1), { thick: 0.24, print: (page) => printTick(page, 0, 0, 1.1, INK) }),
          ring("#e6e0d6", 0, 6.2, 0.26),
          ring("#1c7a50", 0, 5.6, 0.34),
        ),
        { x: 2.4, z: 1.6, y: 0.2 },
      ),
    );
  },

  "tailor-match": () =>
    together(
      put(job({ width: 5, height: 6.6 }), { x: 2.3, z: -0.5, turn: -6 }),
      put(resume({ width: 5.4, height: 7.2, bend: flat }), { x: -2, y: 0.14, turn: 3 }),
      clip({ x: 0.3, z: -2.6, y: 0.4, turn: 78, size: 1.25 }),
    ),

  "tailor-interview": () => {
    // Replacing the material, rather than recolouring it, leaves the other pawn as it is. This
    // needs `pawn` to give a single mesh: on a group it would do nothing.
    const other = pawn();
    other.material = lacquer(INK);
    return together(
      cut(disc(4.2), { thick: 0.3, round: 0.1, color: "#e6c9a6" }),
      put(resume({ bend: flat }), { y: 0.3, z: 0.2, turn: 4, size: 0.5 }),
      put(pawn(), { x: -2.7, z: 0.2, y: 0.3, size: 1.35 }),
      put(other, { x: 2.7, z: 0.2, y: 0.3, size: 1.35 }),
    );
  },
};
