// Odalie, drawn with a pen and few colours. Her head's middle is at 0, 0; `pose` moves her.
import { fill, group, hatch, INK, inked, line, part, stroke, within } from "./ink.js";

const SKIN = "#f4d3bd";
const SKIN_SHADE = "#e5b297";
const CORAL = "#e8543f";
const CORAL_DEEP = "#b93d2c";
const BLUSH = "#ec8a76";
const PAPER = "#fffdf8";
const WOOL = "#dcc6a4";
const HAIR = "#2b211d";
const HAIR_LIGHT = "#6b4a3b";

/**
 * Closed shape for the skin alone. face() fills it and then draws its own open line, so a change
 * to the cheeks or chin has to be made in both paths.
 */
const FACE =
  "M-96 -66C-104 -18 -100 34 -84 72C-68 108 -34 138 0 140C34 138 68 108 84 72C100 34 104 -18 96 -66C84 -128 -84 -128 -96 -66Z";
const NECK = "M-38 96C-36 146 -40 176 -64 196C-30 236 30 236 64 196C40 176 36 146 38 96Z";

const hairBehind = () => {
  const shape =
    "M-2 -178C-88 -182 -140 -120 -138 -40C-137 26 -166 66 -160 124C-157 160 -176 176 -190 180C-160 200 -112 204 -78 186C-40 194 40 194 70 182C98 198 142 194 166 166C150 164 146 146 148 124C152 74 130 30 134 -36C138 -118 88 -176 -2 -178Z";
  return group(
    inked(shape, HAIR, { thick: 7, waver: 2.8 }),
    line("M-122 56C-142 100 -128 150 -150 178", { color: HAIR_LIGHT, thick: 5 }),
    line("M-104 84C-116 120 -108 156 -122 184", { color: HAIR_LIGHT, thick: 4 }),
    line("M122 50C138 96 126 136 136 162", { color: HAIR_LIGHT, thick: 5 }),
    line("M104 92C112 122 106 150 98 176", { color: HAIR_LIGHT, thick: 4 }),
  );
};

const hairBefore = () => {
  // Parted at her left and swept across the forehead; the other side is tucked behind the ear.
  const sweep =
    "M40 -144C2 -92 -60 -74 -88 -24C-98 -2 -98 30 -108 62C-116 86 -124 92 -134 96C-128 60 -140 -56 -114 -106C-88 -160 -20 -184 40 -144Z";
  const side = "M34 -146C58 -118 82 -84 90 -44C94 -24 98 -14 106 -2C122 -6 130 -66 114 -108C98 -148 64 -168 34 -146Z";
  // The tucked side goes down first, so the sweep covers its upper end where the two meet at the
  // parting.
  return group(
    inked(side, HAIR, { thick: 5, waver: 1.8 }),
    inked(sweep, HAIR, { thick: 5, waver: 2 }),
    line("M20 -142C-20 -104 -78 -86 -100 -28C-106 -8 -106 20 -112 44", { color: HAIR_LIGHT, thick: 5 }),
    line("M-10 -152C-52 -128 -96 -98 -114 -40", { color: HAIR_LIGHT, thick: 4 }),
    line("M50 -140C80 -114 98 -78 108 -30", { color: HAIR_LIGHT, thick: 4 }),
  );
};

/**
 * The skin is a closed shape but the pen line stays open, which leaves no ink between ear and
 * cheek. odalie() paints the face afterwards, over the inner edge.
 */
const ear = () =>
  group(
    part("path", { d: "M92 -8C106 -20 122 -8 118 14C116 32 108 44 96 42Z", fill: SKIN }),
    line("M94 -8C108 -20 122 -8 118 14C116 32 108 44 96 42", { thick: 5 }),
    line("M101 4C110 0 111 14 103 24", { thick: 3, color: "#8a4f3a" }),
    part("circle", { cx: 104, cy: 53, r: 7, fill: CORAL, stroke: INK, "stroke-width": 3 }),
  );

const body = () => {
  const jumper = "M-66 190C-90 220 -96 300 -92 560L92 560C96 300 90 220 66 190C44 238 -44 238 -66 190Z";
  const collar = "M-68 178C-80 188 -80 204 -70 216C-40 252 40 252 70 216C80 204 80 188 68 178C44 224 -44 224 -68 178Z";
  const left = "M-62 190C-122 206 -172 222 -198 260C-230 310 -240 430 -246 560L-64 560C-52 430 -60 300 -84 214Z";
  const right = "M62 190C122 206 172 222 198 260C230 310 240 430 246 560L64 560C52 430 60 300 84 214Z";
  // Painted from the inside out: jumper and its shade, the two woollen halves, then the collar
  // over their upper edges. The ribs follow the collar's sag: at x = 54 one starts at y 208.9, at
  // x = -9 at 221.5, each leaning slightly outwards.
  return group(
    fill(jumper, CORAL),
    hatch(jumper, { from: [76, 246], to: [-40, 262], count: 13, lean: 24, color: CORAL_DEEP, thick: 3.4, seed: 9 }),
    hatch(jumper, { from: [86, 300], to: [86, 560], count: 15, lean: 30, color: CORAL_DEEP, thick: 3.4, seed: 11 }),
    inked(left, WOOL, { aside: 3, thick: 7.5, waver: 2.6 }),
    inked(right, WOOL, { aside: 3, thick: 7.5, waver: 2.6 }),
    hatch(left, { from: [-60, 220], to: [-40, 560], count: 20, lean: 26, thick: 2.8, seed: 5 }),
    hatch(right, { from: [236, 290], to: [262, 560], count: 24, lean: 58, thick: 3.2, seed: 7 }),
    line("M-160 406C-150 452 -152 504 -160 560", { thick: 5.5 }),
    line("M158 400C148 452 150 504 158 560", { thick: 5.5 }),
    line("M-157 396C-146 378 -138 370 -124 364", { thick: 4.5 }),
    inked(collar, CORAL, { thick: 6 }),
    ...[-52, -31, -9, 13, 35, 54].map((x) =>
      line(`M${x} ${224 - Math.abs(x) * 0.28}l${x * 0.07} 15`, { thick: 3, color: CORAL_DEEP }),
    ),
  );
};

/** One eye, looking ahead. `side` is -1 for the left of the picture. */
function eye(side) {
  // The inner corner lies towards the nose: for side -1 the corners are at 21 and -23, measured
  // from the eye's own middle.
  const [inner, outer] = [side * -21, side * 23];
  const open = (lid) => `M${inner} 4C${inner * 0.5} ${lid} ${outer * 0.4} ${lid - 2} ${outer} -2`;
  // Continues from the outer corner, where open() stops, back to the inner one, so it is only
  // valid appended to that path.
  const below = `C${outer * 0.5} 13 ${inner * 0.5} 14 ${inner} 4Z`;
  const ball = part("path", { fill: PAPER });
  const iris = group(
    part("circle", { r: 11.5, fill: "#5d3a28" }),
    part("circle", { r: 5.6, fill: INK }),
    part("circle", { cx: -3.6, cy: -4.4, r: 3.1, fill: PAPER }),
  );
  // The clip holds an empty path that pose() fills. The side in the id keeps the two eyes from
  // sharing one clip.
  const clip = part("clipPath", { id: `eye${side}` }, part("path"));
  const seen = part("g", { "clip-path": `url(#eye${side})` }, ball, iris);
  const lash = part("path", { fill: INK });
  const fold = part("path", { fill: SKIN_SHADE });
  const under = line(`M${inner * 0.4} 13C${outer * 0.2} 14.5 ${outer * 0.6} 12 ${outer * 0.86} 6`, {
    thick: 2,
    color: SKIN_SHADE,
  });
  return {
    element: part("g", { transform: `translate(${side * 43} 2) scale(1.1)` }, clip, seen, under, fold, lash),
    pose({ blink, gaze: [x, y] }) {
      // The upper lid's control point goes from -19 when open to 14 when shut, where it all but
      // meets the lower lid's 13 and 14.
      const lid = -19 + blink * 33;
      const shape = open(lid) + below;
      ball.setAttribute("d", shape);
      // White and clip take the same shape, so a falling lid covers the iris instead of squashing
      // it, and a sideways gaze cannot push it out of the eye.
      clip.firstChild.setAttribute("d", shape);
      iris.setAttribute("transform", `translate(${x * 6} ${-2.5 + y * 4})`);
      const wing = `${open(lid)}l${side * 5} -4`;
      // The seed is fixed because stroke() otherwise takes the path's text length, which changes
      // with the digits in it; the lash would then waver differently from one pose to the next.
      lash.setAttribute("d", stroke(wing, { thick: 6.2, waver: 0.4, thin: 0.3, seed: 4 }));
      const crease = -28 + blink * 14;
      fold.setAttribute(
        "d",
        stroke(`M${inner * 0.7} -9C${inner * 0.2} ${crease} ${outer * 0.5} ${crease} ${outer} -11`, {
          thick: 2.4,
          waver: 0.3,
          seed: 5,
        }),
      );
    },
  };
}

function mouth() {
  const element = group();
  return {
    element,
    pose({ smile, speech = 0 }) {
      const up = 4 + smile * 9;
      const wide = 31 + smile * 6 - speech * 7;
      // Downwards is positive, so a smile lifts the corners and lowers the middle: from 82 and 90
      // at smile 0 to 77.5 and 94.5 at smile 1.
      const corner = 84 - up * 0.5;
      const middle = 88 + up * 0.5;
      const lips = `M${-wide} ${corner}C${-wide * 0.4} ${middle} ${wide * 0.4} ${middle} ${wide} ${corner}`;
      // Runs back along the very curve of `lips`, so the upper lip's lower edge lies exactly on
      // the mouth line.
      const back = `C${wide * 0.4} ${middle} ${-wide * 0.4} ${middle} ${-wide} ${corner}Z`;
      const below = (y) => `${lips}C${wide * 0.5} ${y} ${-wide * 0.5} ${y} ${-wide} ${corner}Z`;
      const jaw = speech * 26;
      // Redrawn whole for each pose, from lower lip to mouth line. With no speech the dark opening
      // is left out; at full speech its control points and the lower lip's both drop by 26, so the
      // lip keeps its thickness.
      element.replaceChildren(
        fill(below(101 + up + jaw), "#e08b7b"),
        ...(jaw ? [fill(below(middle + jaw), "#6d2a24")] : []),
        fill(`M${-wide} ${corner}C-18 78 -8 75 0 79C8 75 18 78 ${wide} ${corner}${back}`, "#cf6f5f"),
        line(lips, { color: "#7c3529", thick: 4.2, waver: 0.4, thin: 0.5, seed: 8 }),
      );
    },
  };
}

const mirrored = (draw) => group(draw(-1), draw(1));

const brows = () =>
  mirrored((side) =>
    line(`M${side * 68} -32C${side * 56} -43 ${side * 36} -44 ${side * 22} -36`, {
      thick: 6.5,
      color: HAIR,
      thin: 0.35,
    }),
  );

const cheeks = () =>
  mirrored((side) => part("ellipse", { cx: side * 60, cy: 46, rx: 20, ry: 13, fill: BLUSH, opacity: 0.26 }));

/**
 * The shadow under the chin is drawn wider than the neck and cut to it. The pen follows only the
 * sides, leaving the ends open beneath head and jumper.
 */
const throat = () =>
  group(
    fill(NECK, SKIN),
    within(NECK, fill("M-60 90H60V140C30 178 -30 178 -60 140Z", SKIN_SHADE)),
    mirrored((side) => line(`M${side * 38} 120C${side * 36} 150 ${side * 42} 176 ${side * 66} 194`, { thick: 5 })),
  );

const face = () =>
  group(
    fill(FACE, SKIN),
    line("M-98 -40C-104 0 -98 40 -84 72C-68 108 -34 138 0 140C34 138 68 108 84 72C98 40 104 0 98 -40", {
      thick: 6,
      thin: 0.6,
    }),
  );

/**
 * Builds the drawing once; afterwards pose() shifts groups and redraws only eyes and mouth. Those
 * have no shape until the first pose(), so call it before showing the element.
 */
export function odalie() {
  const moving = [eye(-1), eye(1), mouth()];
  const forehead = brows();
  const nose = line("M5 8C8 24 14 34 12 42C8 50 -4 50 -10 46", { thick: 3.6, color: "#8a4f3a" });
  const features = group(cheeks(), ...moving.map(({ element }) => element), forehead, nose);
  const [behind, neck, chest, before] = [hairBehind(), throat(), body(), hairBefore()];
  const head = group(ear(), face(), features, before);
  // Replaces the whole transform, so each pose counts from rest and nothing adds up between calls.
  const move = (what, how) => what.setAttribute("transform", how);

  return {
    element: group(behind, neck, chest, head),
    /**
     * `breath`, `blink`, `smile`, `speech` and `brow` from 0 to 1, `turn`, `nod` and `gaze` from -1 to 1, `tilt` in
     * degrees.
     */
    pose({ breath, turn, nod, tilt, blink, smile, speech, gaze, brow }) {
      const rise = -breath * 4;
      // The head tilts about a point just below the chin, at 0, 150. A full breath lifts the chest
      // by 4, the neck by 3.4 and the head by 2.8.
      const lean = `translate(${turn * 3} ${rise * 0.7 + nod * 3}) rotate(${tilt} 0 150)`;
      move(chest, `translate(0 ${rise}) scale(${1 + breath * 0.006} 1)`);
      move(neck, `translate(${turn} ${rise * 0.85})`);
      move(head, lean);
      // What is nearer moves further: so a flat drawing turns its head.
      move(behind, `${lean} translate(${-turn * 4} 0)`);
      move(before, `translate(${turn * 2} ${nod})`);
      // Features and front hair lie inside the head and add to its shift. At turn 1 without tilt
      // the head moves 3, the front hair 5, the features 12 and the hair behind -1.
      move(features, `translate(${turn * 9} ${nod * 7})`);
      move(forehead, `translate(0 ${blink * 1.5 - brow * 5})`);
      // Eyes and mouth each pick what they need from the same values. Inside this loop `part`
      // hides the imported function of that name.
      for (const part of moving) part.pose({ blink, smile, speech, gaze });
    },
  };
}

/** Her hand as it holds something at its edge: what lies behind that thing, and the thumb before it. */
export function handAt(x, y) {
  const sleeve = "M168 180C148 100 108 14 44 -28L4 32C38 68 58 110 64 180Z";
  const palm = "M56 -18C32 -46 0 -54 -26 -46C-52 -36 -50 -6 -40 10C-26 32 2 40 18 32Z";
  const thumb = "M22 -30C-8 -42 -40 -48 -62 -41C-78 -35 -76 -15 -60 -13C-40 -11 -20 -10 0 4";
  const at = (...content) => part("g", { transform: `translate(${x} ${y})` }, ...content);
  // The sleeve is painted over the palm to cover the wrist. Both groups share one shift, so thumb
  // and palm stay aligned although they are placed separately.
  return [
    at(inked(palm, SKIN, { thick: 5.5 }), inked(sleeve, WOOL, { aside: 3, thick: 7 })),
    at(inked(thumb, SKIN, { thick: 5 })),
  ];
}
