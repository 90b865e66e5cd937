// The things that lie on the table, each built lying or standing at 0, 0, 0.
import * as THREE from "three";
import { SVGLoader } from "three/addons/loaders/SVGLoader.js";
import { numbers } from "./numbers.js";
import { CORAL, INK, paperOf, printed, put, shaded, sheet, WHITE } from "./paper.js";

export const together = (...things) => new THREE.Group().add(...things);

/** Lacquer, metal and glass mirror the room. */
const LINE = "#cfc9be";

/**
 * The strength is only noted here in `userData.mirrors`. `Studio` reads it before a photograph and
 * sets the reflections of the room and their intensity from it, so a material without this note,
 * such as `WOOD`, gets none.
 */
const mirroring = (strength, look) => {
  const material = new THREE.MeshPhysicalMaterial(look);
  material.userData.mirrors = strength;
  return material;
};
export const lacquer = (color) => mirroring(0.35, { color, roughness: 0.42, clearcoat: 0.5, clearcoatRoughness: 0.25 });
const BRASS = () => mirroring(1, { color: "#d3a052", roughness: 0.3, metalness: 1 });
export const STEEL = () => mirroring(1, { color: "#c9c9c6", roughness: 0.28, metalness: 1 });
export const WOOD = () => new THREE.MeshLambertMaterial({ color: "#c99763" });
/**
 * `drawInInk` hides meshes whose material is transparent, so a lens shows in photographs but not
 * in drawings. Without `depthWrite` the glass does not keep things behind it from being drawn.
 */
const GLASS = () =>
  mirroring(0.5, { color: "#ffffff", roughness: 0.05, transparent: true, opacity: 0.07, depthWrite: false });

const mesh = (geometry, material) => shaded(new THREE.Mesh(geometry, material));

/**
 * A shape cut from thick card or lacquer, lying on the table; the path runs x to the right and y towards the camera.
 * What `print` draws has its zero where the path has it. The rounded lower edge is sunk, so no light creeps under it.
 */
export function cut(path, { thick = 0.2, round = 0.04, color = WHITE, material = paperOf(color), print } = {}) {
  // The path goes into the markup as it is, so it must be plain path data without quotes.
  const { paths } = new SVGLoader().parse(`<svg xmlns="http://www.w3.org/2000/svg"><path d="${path}"/></svg>`);
  const shapes = paths.flatMap((one) => one.toShapes());
  // The bevel comes on top of the depth at both ends. With the usual 0.2 and 0.04 the body runs
  // from -0.04 to 0.2 before it is turned, and from 0.2 down to -0.04 afterwards. The negative
  // offset keeps the widest outline exactly on the path; without it the shape would grow by
  // `round` on each side.
  const geometry = new THREE.ExtrudeGeometry(shapes, {
    depth: thick - round,
    bevelThickness: round,
    bevelSize: round,
    bevelOffset: -round,
    bevelSegments: 3,
    curveSegments: 20,
  });
  // Printing reads x and y as the path has them, so it must come before the shape is turned flat.
  if (print) printOn(geometry, material, color, print);
  geometry.rotateX(Math.PI / 2).translate(0, thick - round, 0);
  return mesh(geometry, material);
}

/**
 * Stretches one printed page over the bounding box of the shape. Points on the side walls share x
 * and y with the outline, so the walls take the colour found at the edge of the page.
 */
function printOn(geometry, material, color, print) {
  geometry.computeBoundingBox();
  const { min, max } = geometry.boundingBox;
  const [width, height] = [max.x - min.x, max.y - min.y];
  const { position, uv } = geometry.attributes;
  for (let at = 0; at < position.count; at++)
    uv.setXY(at, (position.getX(at) - min.x) / width, 1 - (position.getY(at) - min.y) / height);
  // A material's colour multiplies its map, and `color` already goes to the page, so the material
  // turns white. This changes the given material itself: one shared with another shape would
  // change there too.
  material.color.set("#ffffff");
  material.map = printed(width, height, color, (page) => {
    // The page starts at its corner, the path often at its middle. For a disc of radius 0.62 the
    // pen moves by 0.62 both ways, and a tick drawn at 0, 0 lands in the centre.
    page.pen.translate(-min.x, -min.y);
    print(page);
  });
}

/**
 * A path around 0, 0. The corner may be at most half the shorter side, or the straight pieces
 * would run backwards. A box of 4.3 by 3.5 with corner 0.7 has a straight upper edge from -1.45 to
 * 1.45.
 */
export const roundedBox = (width, depth, corner) => {
  const [x, y, r] = [width / 2, depth / 2, corner];
  return `M${-x + r} ${-y}H${x - r}A${r} ${r} 0 0 1 ${x} ${-y + r}V${y - r}A${r} ${r} 0 0 1 ${x - r} ${y}H${-x + r}A${r} ${r} 0 0 1 ${-x} ${y - r}V${-y + r}A${r} ${r} 0 0 1 ${-x + r} ${-y}Z`;
};

/**
 * Two half circles, because SVG leaves out an arc that ends where it starts.
 */
export const disc = (radius) =>
  `M${-radius} 0A${radius} ${radius} 0 1 1 ${radius} 0A${radius} ${radius} 0 1 1 ${-radius} 0Z`;

/** A line of round section through points. */
export function wire(points, radius, material, { closed = false, smooth = true } = {}) {
  const corners = points.map((point) => new THREE.Vector3(...point));
  const path = smooth
    ? new THREE.CatmullRomCurve3(corners, closed, "centripetal")
    : corners.slice(1).reduce((line, to, at) => {
        // The list skips the first corner, so `at` is the index of the corner before `to`: three
        // corners give the pieces 0 to 1 and 1 to 2.
        line.add(new THREE.LineCurve3(corners[at], to));
        return line;
      }, new THREE.CurvePath());
  return mesh(new THREE.TubeGeometry(path, 160, radius, 14, closed), material);
}

/**
 * Spins a profile of radius and height, listed from bottom to top, around the upright axis. An end
 * that does not reach radius 0 stays open, and few segments give flat sides: the pencil has 6.
 */
const turned = (profile, material, segments = 48) =>
  mesh(
    new THREE.LatheGeometry(
      profile.map(([radius, height]) => new THREE.Vector2(radius, height)),
      segments,
    ),
    material,
  );

/**
 * Tips an upright thing over so that its top points towards the camera, and lifts it by `radius`.
 * The outer group stays at zero, so a caller can set its position without undoing the lift.
 */
const lying = (object, radius) => {
  const inner = new THREE.Group().add(object);
  object.rotation.x = Math.PI / 2;
  inner.position.y = radius;
  return new THREE.Group().add(inner);
};

/** A round seal that says "confirmed". */
export const seal = (radius = 0.62, color = CORAL) =>
  cut(disc(radius), { thick: 0.16, color, print: (page) => printTick(page, 0, 0, radius * 0.92) });

/** A fact on a slip of its own, with or without its seal. */
export function fact({ width = 4.4, color = WHITE, confirmed = true } = {}) {
  const [strong, weak] = color === WHITE ? [INK, LINE] : [WHITE, "#ffcfc4"];
  // Where the bars begin, from the left edge. The seal has its middle at 0.76 and a radius of
  // 0.46, so it ends at 1.22 and leaves a small gap before 1.4.
  const text = confirmed ? 1.4 : 0.5;
  const slip = sheet({
    width,
    height: 1.25,
    thick: 0.1,
    color,
    print: (page) =>
      page
        .bar(text, 0.32, width - text - 0.6, { thick: 0.24, color: strong })
        .bar(text, 0.74, width - text - 1.3, { thick: 0.18, color: weak }),
  });
  return confirmed ? together(slip, put(seal(0.46), { x: -width / 2 + 0.76, y: 0.08 })) : slip;
}

/** A pencil; its tip is at 0, 0, 0 and it leans away from there. */
export function pencil({ color = CORAL, length = 6 } = {}) {
  // All parts are turned around one upright axis with the tip at height 0; `writing` adds the
  // lean. Heights at the far end count back from `length`, which must be more than 1.75 or the
  // body has no height left.
  const radius = 0.27;
  const body = turned(
    [
      [radius, 1.0],
      [radius, length - 0.75],
    ],
    lacquer(color),
    6,
  );
  // Neighbouring parts overlap a little, 1.02 against 1.0 here and 0.31 against 0.3 at the lead,
  // so no gap opens between them.
  const cone = turned(
    [
      [0.085, 0.3],
      [radius, 1.02],
    ],
    new THREE.MeshLambertMaterial({ color: "#e8c393" }),
    24,
  );
  const lead = turned(
    [
      [0.008, 0],
      [0.09, 0.31],
    ],
    paperOf(INK),
    24,
  );
  const ferrule = turned(
    [
      [radius + 0.01, length - 0.75],
      [radius + 0.01, length - 0.35],
    ],
    BRASS(),
    32,
  );
  const rubber = turned(
    [
      [radius, length - 0.35],
      [radius, length - 0.08],
      [radius - 0.08, length],
      [0, length],
    ],
    paperOf("#e9b7a9"),
    32,
  );
  return together(body, cone, lead, ferrule, rubber);
}

/** A pencil in the act of writing: tip on the paper, held by nobody. */
export const writing = (place, options) => {
  const tool = pencil(options);
  tool.rotation.set(0, 0, 0);
  const lean = new THREE.Group().add(tool);
  // The turn is around the tip, which therefore stays on the paper. A pencil of length 6 ends
  // about 5.3 to the right and 2.8 up. The lean has a group of its own, so `place` acts on the
  // outer one and leaves it alone.
  lean.rotation.set(0, 0, -62 * (Math.PI / 180));
  return put(new THREE.Group().add(lean), place);
};

export function magnifier() {
  const rim = mesh(new THREE.TorusGeometry(1.75, 0.17, 20, 72).rotateX(Math.PI / 2), BRASS());
  const lens = new THREE.Mesh(new THREE.CylinderGeometry(1.7, 1.7, 0.06, 64), GLASS());
  const grip = lying(
    turned(
      [
        [0, 0],
        [0.2, 0.02],
        [0.3, 0.3],
        [0.32, 1.6],
        [0.27, 2.9],
        [0, 3],
      ],
      lacquer(INK),
    ),
    0,
  );
  // The grip begins at 2.2, inside the neck, which runs from 1.8 to 2.5 and starts within the rim.
  grip.position.z = 2.2;
  const neck = lying(
    turned(
      [
        [0.13, 0],
        [0.13, 0.7],
      ],
      BRASS(),
    ),
    0,
  );
  neck.position.z = 1.8;
  return together(rim, lens, grip, neck);
}

export function padlock(color = CORAL) {
  const body = cut(roundedBox(4.3, 3.5, 0.7), { thick: 1.25, round: 0.22, material: lacquer(color) });
  // The keyhole is not cut out but laid on: two dark pieces reach 1.28, just above the body's top
  // at 1.25.
  const hole = together(
    put(cut(disc(0.42), { thick: 0.05, round: 0.01, material: paperOf(INK) }), { y: 1.23, z: -0.15 }),
    put(cut("M-.2 0H.2L.3 1.05H-.3Z", { thick: 0.05, round: 0.01, material: paperOf(INK) }), { y: 1.23 }),
  );
  // Both open ends of the tube are hidden in the body, whose far edge lies at z -1.75.
  const bow = wire(
    [
      [-1.25, 0.62, -1.5],
      [-1.25, 0.62, -2.7],
      [-0.9, 0.62, -3.75],
      [0, 0.62, -4.2],
      [0.9, 0.62, -3.75],
      [1.25, 0.62, -2.7],
      [1.25, 0.62, -1.5],
    ],
    0.31,
    STEEL(),
  );
  return together(body, hole, bow);
}

export function key() {
  const bow = mesh(new THREE.TorusGeometry(0.78, 0.2, 18, 60).rotateX(Math.PI / 2), BRASS());
  const shaft = lying(
    turned(
      [
        [0.17, 0],
        [0.17, 3],
        [0, 3.05],
      ],
      BRASS(),
    ),
    0,
  );
  shaft.position.z = 0.85;
  // Shifted by half its width, so each tooth starts at the middle of the shaft and sticks out to
  // the right only.
  const bit = (z, width) => put(mesh(new THREE.BoxGeometry(width, 0.22, 0.34), BRASS()), { x: width / 2, z });
  // The lift of 0.22 clears the bow's tube, which reaches 0.2 below its axis. The outer group
  // leaves the position free for the caller.
  return together(put(together(bow, shaft, bit(3.05, 0.85), bit(3.6, 0.65)), { y: 0.22 }));
}

/** A rubber stamp standing on its face. */
export const stamp = () =>
  together(
    put(cut(disc(1.02), { thick: 0.28, round: 0.04, material: paperOf(INK) }), {}),
    put(
      turned(
        [
          [0, 0],
          [0.98, 0],
          [1.02, 0.4],
          [0.5, 0.85],
          [0.33, 1.35],
          [0.4, 1.85],
          [0.68, 2.3],
          [0.66, 2.75],
          [0.4, 3.05],
          [0, 3.12],
        ],
        lacquer("#c8935c"),
        64,
      ),
      { y: 0.28 },
    ),
  );

/** A person, as board games have them. */
export const pawn = () =>
  turned(
    [
      [0, 0],
      [0.8, 0],
      [0.82, 0.22],
      [0.62, 0.42],
      [0.36, 1.1],
      [0.27, 1.75],
      [0.5, 1.86],
      ...Array.from({ length: 15 }, (_, at) => {
        // The head is an arc of 15 points from -1.1 to a quarter turn: it starts with radius 0.28
        // at height 1.85, inside the collar, and closes with radius 0 at 3.02. `Math.max` keeps
        // rounding from making that last radius negative.
        const turn = -1.1 + (at / 14) * (Math.PI / 2 + 1.1);
        return [Math.max(0, Math.cos(turn) * 0.62), 2.4 + Math.sin(turn) * 0.62];
      }),
    ],
    lacquer(CORAL),
  );

/** A push button in its ring. */
export const pushButton = (outline, { material = lacquer(CORAL) } = {}) => {
  const ring = cut(outline, { thick: 0.34, round: 0.08, color: "#f6f0e6" });
  // Widens the ring around 0, 0, so the outline must be centred there for an even border: radius 1
  // becomes 1.14. The height stays 0.34, and the button, set at 0.28, sits slightly sunk in it.
  ring.scale.set(1.14, 1, 1.14);
  return together(ring, put(cut(outline, { thick: 0.62, round: 0.16, material }), { y: 0.28 }));
};

/** The arrow of a mouse, its tip at 0, 0. */
export const pointer = () =>
  cut("M0 0L0 3.5L.86 2.72L1.48 4.1L2.2 3.78L1.6 2.44L2.72 2.4Z", { thick: 0.3, round: 0.06, material: lacquer(INK) });

/** A microphone lying on the table, its head away from the camera. */
export function microphone() {
  const grip = turned(
    [
      [0, 0],
      [0.36, 0.02],
      [0.42, 0.2],
      [0.6, 3.3],
      [0.72, 3.5],
    ],
    lacquer(INK),
  );
  const ring = turned(
    [
      [0.74, 3.46],
      [0.84, 3.52],
      [0.84, 3.86],
      [0.74, 3.92],
    ],
    lacquer(CORAL),
  );
  const dome = Array.from({ length: 25 }, (_, at) => {
    const turn = -0.62 + (at / 24) * (Math.PI / 2 + 0.62);
    return [Math.max(0, Math.cos(turn) * 1.08), 4.6 + Math.sin(turn) * 1.08];
  });
  const head = turned(dome, STEEL());
  // Hoops lie on the ball of the head like circles of latitude: at 0.45 the radius is 0.97, 0.47
  // above the ball's middle.
  const wires = [-0.45, 0, 0.45].map((turn) => {
    const hoop = mesh(
      new THREE.TorusGeometry(Math.cos(turn) * 1.08, 0.05, 10, 60).rotateX(Math.PI / 2),
      paperOf("#8e8b84"),
    );
    hoop.position.y = 4.6 + Math.sin(turn) * 1.08;
    return hoop;
  });
  const whole = together(grip, ring, head, ...wires);
  // Built upright, then tipped so that the head points away. The extra group below keeps this turn
  // apart from what `put` does.
  whole.rotation.x = -Math.PI / 2;
  return together(put(together(whole), { y: 1.0, z: 2.8, tip: 4 }));
}

export function glasses() {
  const frame = () => lacquer(INK);
  const eye = (x) => {
    const rim = mesh(new THREE.TorusGeometry(1.3, 0.15, 16, 64), frame());
    const lens = new THREE.Mesh(new THREE.CylinderGeometry(1.25, 1.25, 0.04, 48).rotateX(Math.PI / 2), GLASS());
    return put(together(rim, lens), { x });
  };
  // The rims leave a gap from -0.35 to 0.35; the bridge ends at 0.42, inside their tubes.
  const bridge = wire(
    [
      [-0.42, 0.25, 0],
      [0, 0.5, 0],
      [0.42, 0.25, 0],
    ],
    0.13,
    frame(),
  );
  const temple = (side) =>
    wire(
      [
        [side * 2.95, 0.3, 0],
        [side * 3.1, 0.3, -0.4],
        [side * 3.05, 0.2, -3.2],
        [side * 2.95, -0.5, -4.2],
      ],
      0.13,
      frame(),
    );
  return together(eye(-1.65), eye(1.65), bridge, temple(-1), temple(1));
}

/** A fold-back clip as it sits on the upper edge of a stack. */
export const binderClip = () =>
  together(
    cut("M-1.5 -.5H1.5L1.25 .75H-1.25Z", { thick: 0.7, round: 0.1, material: lacquer(INK) }),
    put(
      wire(
        [
          [-0.55, 0, 0.5],
          [-0.62, 0.1, 1.5],
          [0, 0.14, 2.05],
          [0.62, 0.1, 1.5],
          [0.55, 0, 0.5],
        ],
        0.085,
        STEEL(),
      ),
      { y: 0.62 },
    ),
  );

/** A sheet crushed into a ball. */
export function crumpled(radius = 1.3) {
  const geometry = new THREE.IcosahedronGeometry(radius, 5);
  const random = numbers(5);
  // Each fold is a plane with a direction and a distance from the centre, between 0.72 and 0.98 of
  // the radius.
  const folds = Array.from({ length: 46 }, () => ({
    towards: new THREE.Vector3(random() - 0.5, random() - 0.5, random() - 0.5).normalize(),
    depth: 0.72 + random() * 0.26,
  }));
  const point = new THREE.Vector3();
  const { position } = geometry.attributes;
  // Corners of neighbouring triangles are stored separately. The new place depends on the
  // direction alone, so they move together and the surface does not tear.
  for (let at = 0; at < position.count; at++) {
    point.fromBufferAttribute(position, at).normalize();
    // Each fold cuts a flat facet off the ball.
    const far = Math.min(...folds.map(({ towards, depth }) => depth / Math.max(0.2, towards.dot(point))), 1.08);
    // `far` is where the ray from the centre meets the nearest fold. At depth 0.8 that is 0.8
    // straight on and 1.0 where the dot product is 0.8; at 0.5 it would be 1.6, so the limit of
    // 1.08 holds. Folds facing away divide by 0.2, give at least 3.6 and so never count.
    point.multiplyScalar(radius * far);
    position.setXYZ(at, point.x, point.y, point.z);
  }
  geometry.computeVertexNormals();
  const ball = mesh(geometry, paperOf("#fffdf9", { flatShading: true }));
  ball.position.y = radius * 0.86;
  return together(ball);
}

const CASE = "M-1.5 -.75a.3 .3 0 0 1 .3 -.3H1.2a.3 .3 0 0 1 .3 .3V.85a.3 .3 0 0 1 -.3 .3H-1.2a.3 .3 0 0 1 -.3 -.3Z";

/**
 * Moves first and scales second, so x and y are in the page's units while `size` scales the
 * drawing and its line widths. Restoring the pen keeps the next sign from starting at the moved
 * zero.
 */
const drawnAt = (page, x, y, size, draw) => {
  page.pen.save();
  page.pen.translate(x, y);
  page.pen.scale(size, size);
  draw();
  page.pen.restore();
  return page;
};

/** The sign of a job: a briefcase. */
export const printBriefcase = (page, x, y, { size = 1, color = INK, ground = WHITE } = {}) =>
  drawnAt(page, x, y, size, () =>
    page
      .stroke("M-.55 -1.05V-1.35a.25 .25 0 0 1 .25 -.25H.3a.25 .25 0 0 1 .25 .25V-1.05", { thick: 0.24, color })
      .fill(CASE, color)
      .stroke("M-1.5 0C-.6 .36 .6 .36 1.5 0", { thick: 0.14, color: ground })
      .block(-0.22, 0.02, 0.44, 0.46, ground, 0.1),
  );

export const printTick = (page, x, y, size = 1, color = WHITE) =>
  drawnAt(page, x, y, size, () => page.stroke("M-.5 .04L-.12 .4L.52 -.36", { thick: 0.26, color }));

export const printQuestion = (page, x, y, size = 1, color = INK) =>
  drawnAt(page, x, y, size, () =>
    page
      .stroke("M-.42 -.42C-.42 -1.12 .48 -1.1 .48 -.46C.48 .02 0 .02 0 .46", { thick: 0.27, color })
      .dot(0, 0.98, 0.17, color),
  );
