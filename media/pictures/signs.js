// The small pictures: signs cut from card and lacquer, few and large parts, for buttons and lists.
import { CORAL, INK, paperOf, put, WHITE } from "./paper.js";
import {
  cut,
  disc,
  microphone,
  pencil,
  printBriefcase,
  printQuestion,
  printTick,
  roundedBox,
  together,
  wire,
} from "./things.js";

const SAND = "#e3c9ab";
/**
 * Parts share this thickness, so a part raised by 0.5 shows its top 0.5 higher while its lower 0.4
 * still reaches into the part beneath, and no gap opens between them.
 */
const THICK = 0.9;

/** One part of a sign. */
const part = (path, color, place = {}, print = undefined) =>
  put(cut(path, { thick: THICK, round: 0.14, color, print }), place);

const box = (width, height, color, place, print) => part(roundedBox(width, height, 0.6), color, place, print);
const round = (radius, color, place, print) => part(disc(radius), color, place, print);
/**
 * The place is spread last, so a `y` of its own would replace 0.5. Without an argument only the
 * height is set, as `models` uses it.
 */
const above = (place) => ({ y: 0.5, ...place });

/** A page with a face, or with lines only. */
const page = (color, place, { face = true, lines = [3, 3, 1.8] } = {}) =>
  box(5.2, 7, color, place, (print) => {
    if (face) print.dot(0, -1.9, 0.62, WHITE).fill("M-1.15 -.35A1.15 1.15 0 0 1 1.15 -.35Z", WHITE);
    // Print is measured from the middle of the part, with y growing downwards. With a face the
    // lines start at 0.45, below the shoulders; without one they start at -2 and have room for
    // five steps of 1.15.
    print.lines(-1.5, face ? 0.45 : -2, lines, { step: 1.15, thick: 0.56, color: WHITE });
  });

/**
 * Points down, towards the viewer. The signs turn it from there: 90 and -90 make the opposed pair
 * in `swap`, and 135 sends it to the upper right in `openout`.
 */
const ARROW = "M-.75 -3.2H.75V.3H2.5L0 3.1L-2.5 .3H-.75Z";
/**
 * An open ring between the radii 3.35 and 1.98, ending in an arrowhead. The disc of 1.25 in
 * `recheck` has to stay smaller than the inner radius to leave a gap around it.
 */
const ROUND_ARROW = "M2.1 -2.6A3.35 3.35 0 1 0 3.3 .6L1.95 .35A1.98 1.98 0 1 1 1.2 -1.55L.1 -.5L3.9 -.2L3.6 -4Z";
const ENVELOPE = (print, color) => print.stroke("M-2.9 -1.7L0 .75L2.9 -1.7", { thick: 0.5, color });
const PUZZLE = "M-3.4 -2H-1.1C-1.6 -3.9 1.6 -3.9 1.1 -2H3.4V.1C5.2 -.4 5.2 2.6 3.4 2.1V4H-3.4Z";

export const SIGNS = {
  // The box reaches from z -1.1 to 3.5 and the lid from -3.25 to -1.15, so the two just about
  // meet. The lid is 0.5 wider on either side.
  archive: () =>
    together(
      box(6.6, 4.6, INK, { z: 1.2 }, (print) => print.bar(-1.3, -0.6, 2.6, { thick: 0.7, color: WHITE })),
      box(7.6, 2.1, CORAL, above({ z: -2.2 })),
    ),
  // The third line has length 0 because its place, -2 + 2 * 1.15 = 0.3, lies under the dark bar,
  // which covers -0.55 to 0.75.
  ats: () => together(page(CORAL, {}, { face: false, lines: [3, 3, 0, 3, 2] }), box(7.8, 1.3, INK, above({ z: 0.1 }))),
  cards: () =>
    together(
      box(4.6, 6, INK, { x: -1.3, z: -0.4, turn: 12 }),
      box(4.6, 6, CORAL, above({ x: 1, z: 0.4, turn: -8 }), (print) => printQuestion(print, 0, -0.1, 1.75, WHITE)),
    ),
  // All three columns stand on one base line at 2.5: 0.3 + 2.2 and -0.6 + 3.1 for the printed
  // ones, half of 5 for the raised coral one between them.
  casestudy: () =>
    together(
      box(7.4, 7, INK, {}, (print) =>
        print.block(-2.5, 0.3, 1.2, 2.2, WHITE, 0.2).block(1.3, -0.6, 1.2, 3.1, WHITE, 0.2),
      ),
      box(1.4, 5, CORAL, above({ z: 0 })),
    ),
  // The halves share the edge at x 0.6. They are turned as one group, so the seam stays closed.
  clean: () =>
    together(
      put(
        together(
          part("M-3.6 -1.5H.6V1.5H-3.6a.6 .6 0 0 1 -.6 -.6V-.9a.6 .6 0 0 1 .6 -.6Z", INK),
          part("M.6 -1.5H3.4a.7 .7 0 0 1 .7 .7V.8a.7 .7 0 0 1 -.7 .7H.6Z", CORAL),
        ),
        { turn: 38, z: -0.6, size: 1.05 },
      ),
      box(6, 0.8, SAND, { x: 0.2, z: 3.6 }),
    ),
  copilot: () =>
    together(
      wire(
        [
          [-3, 0.5, 1],
          [-2.9, 0.5, -1.4],
          [0, 0.5, -3.5],
          [2.9, 0.5, -1.4],
          [3, 0.5, 1],
        ],
        0.5,
        paperOf(INK),
      ),
      box(2, 3.6, CORAL, { x: -2.9, z: 1.5 }),
      box(2, 3.6, CORAL, { x: 2.9, z: 1.5 }),
    ),
  copy: () => together(box(4.8, 6, INK, { x: -1.2, z: -1 }), box(4.8, 6, CORAL, above({ x: 1.2, z: 1 }))),
  coverletter: () => box(7.8, 5.6, CORAL, {}, (print) => ENVELOPE(print, WHITE)),
  // Each strip is first moved up by 2.6 inside its own group and the group is then turned, so the
  // strips fan out around a point near their lower ends instead of around their middles. The
  // rising y keeps them from cutting through each other.
  designs: () =>
    together(
      put(together(box(2.7, 7, SAND, { z: -2.6 })), { z: 3, turn: 36 }),
      put(together(box(2.7, 7, INK, { z: -2.6 })), { z: 3, y: 0.3 }),
      put(together(box(2.7, 7, CORAL, { z: -2.6 })), { z: 3, y: 0.6, turn: -36 }),
    ),
  download: () =>
    together(part(ARROW, CORAL, above({ z: -0.9 })), part("M-3.9 1.6H-2.4V2.9H2.4V1.6H3.9V4.2H-3.9Z", INK)),
  // Tipping lays the pencil down, and 1.95, half its length, brings its middle to the origin. Only
  // then does the outer group turn and enlarge it, so it stays centred.
  edit: () => put(together(put(pencil({ length: 3.9 }), { tip: -90, z: 1.95, y: 0.3 })), { turn: -42, size: 2.5 }),
  evidence: () => round(3.7, CORAL, {}, (print) => printTick(print, 0, 0.1, 3.6)),
  guide: () =>
    together(
      round(3.8, INK, {}, (print) => print.dot(0, 0, 2.9, WHITE)),
      put(part("M0 -2.7L1 0H-1Z", CORAL), above({ turn: -35 })),
      put(part("M0 2.7L1 0H-1Z", INK), above({ turn: -35 })),
    ),
  keep: () => part("M-2.5 -4H2.5V4L0 1.9L-2.5 4Z", CORAL),
  languages: () =>
    together(
      round(3.5, INK, { x: -0.5, z: -0.5 }, (print) =>
        print
          .stroke("M-3.5 0H3.5M0 -3.5V3.5", { thick: 0.42, color: WHITE })
          .stroke("M0 -3.5C-2.3 -1.6 -2.3 1.6 0 3.5C2.3 1.6 2.3 -1.6 0 -3.5", { thick: 0.42, color: WHITE }),
      ),
      box(3.8, 2.8, CORAL, above({ x: 2, z: 2.5 }), (print) =>
        print.stroke("M-.8 .85L0 -.95L.8 .85M-.5 .25H.5", { thick: 0.42, color: WHITE }),
      ),
    ),
  letterresume: () =>
    together(
      page(CORAL, { x: -0.9, z: -0.9 }),
      box(5.4, 3.8, INK, above({ x: 1.2, z: 2 }), (print) =>
        print.stroke("M-2 -1.1L0 .6L2 -1.1", { thick: 0.46, color: WHITE }),
      ),
    ),
  // The corners of the wire lie under the three discs, which hide its ends and its bend. Move a
  // disc and its point together; `smooth: false` keeps the two stretches straight.
  linkedin: () =>
    together(
      wire(
        [
          [-2.7, 0.45, 2],
          [0, 0.45, -2.2],
          [2.7, 0.45, 2],
        ],
        0.36,
        paperOf(INK),
        { smooth: false },
      ),
      round(1.75, CORAL, above({ z: -2.2 })),
      round(1.45, INK, above({ x: -2.7, z: 2.2 })),
      round(1.45, INK, above({ x: 2.7, z: 2.2 })),
    ),
  matches: () =>
    together(
      put(part(PUZZLE, CORAL), { x: -0.6, z: -0.2, size: 0.92 }),
      put(
        round(1.5, INK, {}, (print) => printTick(print, 0, 0, 1.5)),
        { x: 2.4, z: 2.7, y: 0.6 },
      ),
    ),
  // Three bars run each way and are 8 long against a body of 5.8, so 1.1 of each shows as a pin on
  // either side.
  models: () =>
    together(
      ...[-1.7, 0, 1.7].flatMap((at) => [box(8, 0.75, INK, { z: at }), box(0.75, 8, INK, { x: at })]),
      box(5.8, 5.8, INK, above()),
      box(2.8, 2.8, CORAL, { y: 1.1 }),
    ),
  openout: () =>
    together(
      part("M-3.8 -2.6H-.4V-1.2H-2.4V2.4H1.2V.4H2.6V3.8H-3.8Z", INK),
      put(part(ARROW, CORAL), above({ x: 1.2, z: -1.2, turn: 135, size: 0.95 })),
    ),
  package: () => together(box(7.2, 6.6, SAND, {}), part("M-.95 -3.2H.95V3.2H-.95Z", CORAL, { y: 0.2 })),
  practice: () => put(microphone(), { turn: -40, size: 1.5, x: -0.2, z: 0.3 }),
  recheck: () => together(part(ROUND_ARROW, CORAL), put(round(1.25, INK), above({ x: -0.1, z: 0.2 }))),
  recruiter: () =>
    together(
      round(1.9, CORAL, above({ z: -2.2 })),
      part("M-3.7 4C-3.7 .9 -2 .1 0 .1S3.7 .9 3.7 4Z", INK),
      part("M-.65 .4H.65L.95 2.6L0 3.7L-.95 2.6Z", CORAL, { y: 0.2 }),
    ),
  resume: () => page(CORAL),
  // Height grows by 2.3 a step while z falls by half of that, 1.15, so the lower edges stay in
  // line: 2.2 + 1.3, 1.05 + 2.45 and -0.1 + 3.6 all give 3.5.
  rounds: () =>
    together(
      ...[0, 1, 2].map((step) =>
        box(
          2.4,
          2.6 + step * 2.3,
          step === 2 ? CORAL : INK,
          { x: (step - 1) * 2.75, z: 2.2 - step * 1.15 },
          (print) => {
            if (step === 2) printTick(print, 0, -1.9, 1.35);
          },
        ),
      ),
    ),
  swap: () =>
    together(put(part(ARROW, CORAL), { turn: 90, z: -2, x: 0.3 }), put(part(ARROW, INK), { turn: -90, z: 2, x: -0.3 })),
  tailored: () =>
    together(
      page(CORAL, { x: -0.8, z: -0.5 }),
      box(4.6, 3.9, INK, above({ x: 1.6, z: 2 }), (print) =>
        printBriefcase(print, 0, 0.3, { size: 0.95, color: WHITE, ground: INK }),
      ),
    ),
  // The lid ends at z -1.9, where the bin begins. The handle reaches 0.2 into the lid's outline
  // and lies lower, so the lid covers the joint.
  trash: () =>
    together(
      part("M-2.8 -1.9H2.8L2.2 4H-2.2Z", INK, {}, (print) =>
        print.stroke("M-.9 -.4V2.6M.9 -.4V2.6", { thick: 0.5, color: WHITE }),
      ),
      box(7, 1.4, CORAL, above({ z: -2.6 })),
      box(2.6, 1, CORAL, { z: -3.6 }),
    ),
  // The house is raised because it overlaps the tower: its wall ends at x 1.6, and the tower
  // begins at 0.2.
  workmodel: () =>
    together(
      box(3.6, 7.2, INK, { x: 2, z: 0 }, (print) => {
        for (const y of [-2.4, -0.7, 1])
          print.block(-0.95, y, 0.7, 0.9, WHITE, 0.1).block(0.25, y, 0.7, 0.9, WHITE, 0.1);
      }),
      part("M-2.9 3.6V.4L0 -2.2L2.9 .4V3.6Z", CORAL, above({ x: -1.3 }), (print) =>
        print.block(-0.7, 1.4, 1.4, 2.2, WHITE, 0.15),
      ),
    ),
};
