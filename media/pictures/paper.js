// Sheets of paper and card, and what is printed on them.
import * as THREE from "three";

export const INK = "#1c1b19";
export const CORAL = "#e8543f";
export const WHITE = "#fffdf9";
const LINE = "#cfc9be";
/**
 * Sharpness of the print: a sheet of 6 by 7.8 gets a canvas of 900 by 1170.
 */
const PIXELS_PER_UNIT = 150;

const RAD = Math.PI / 180;

/**
 * A new material at each call, so `sheet` can give its upper side a print without changing edge or
 * bottom.
 */
export function paperOf(color, more = {}) {
  return new THREE.MeshLambertMaterial({ color, ...more });
}

/**
 * A sheet with rounded corners, lying flat, its middle at 0, 0. `bend` lifts it at a place given from −1 to 1,
 * `print` draws on its upper side with a pen whose units are those of the scene, from the sheet's top left corner.
 */
export function sheet({ width, height, corner = 0.22, thick = 0.05, color = WHITE, bend = () => 0, print }) {
  // `rim` finds the border points by these same counts.
  const [columns, rows] = [40, 52];
  const place = (u, v) => {
    let [x, y] = [u * (width / 2), v * (height / 2)];
    const [overX, overY] = [Math.abs(x) - (width / 2 - corner), Math.abs(y) - (height / 2 - corner)];
    if (overX > 0 && overY > 0) {
      // The square corner is drawn onto its arc.
      const far = Math.max(overX, overY);
      // Never 0, as both parts are above 0 here. A tip at 0.22, 0.22 moves to about 0.156, 0.156,
      // which is 0.22 from the arc's centre.
      const length = Math.hypot(overX, overY);
      x = Math.sign(x) * (width / 2 - corner + (overX * far) / length);
      y = Math.sign(y) * (height / 2 - corner + (overY * far) / length);
    }
    return [x, y];
  };
  const side = (under) => {
    const geometry = new THREE.PlaneGeometry(width, height, columns, rows);
    const points = geometry.attributes.position;
    for (let at = 0; at < points.count; at++) {
      const [u, v] = [points.getX(at) / (width / 2), points.getY(at) / (height / 2)];
      const [x, y] = place(u, v);
      points.setXYZ(at, x, y, bend(u, v) + (under ? 0 : thick));
      // Taken from the moved point, so the print is cut off at the round corners and not squeezed
      // into them.
      geometry.attributes.uv.setXY(at, x / width + 0.5, y / height + 0.5);
    }
    // Only after the points have moved: before, the light would fall as on a flat plane.
    geometry.computeVertexNormals();
    return geometry;
  };
  const top = side(false);
  const material = paperOf(color);
  if (print) {
    material.map = printed(width, height, color, print);
    // The map is multiplied by this colour, and the print already has the paper's colour as its
    // ground; without white it would be tinted twice.
    material.color.set("#ffffff");
  }
  const edge = new THREE.Mesh(rim(top, columns, rows, thick), paperOf(color, { side: THREE.DoubleSide }));
  const bottom = new THREE.Mesh(side(true), paperOf(color, { side: THREE.DoubleSide }));
  const group = new THREE.Group().add(new THREE.Mesh(top, material), edge, bottom);
  for (const part of group.children) part.userData.outline = group.uuid;
  group.rotation.x = -Math.PI / 2;
  // `put` overwrites the rotation of what it gets. The outer group takes that, and the inner one
  // keeps the sheet lying flat.
  return shaded(new THREE.Group().add(group));
}

/** The narrow side of a sheet, all the way round. */
function rim(top, columns, rows, thick) {
  // Points are numbered row by row, `columns + 1` in each. The walk ends on point 0 again, which
  // closes the rim: 185 entries for 184 points.
  const ring = [];
  for (let x = 0; x <= columns; x++) ring.push(x);
  for (let y = 1; y <= rows; y++) ring.push(y * (columns + 1) + columns);
  for (let x = columns - 1; x >= 0; x--) ring.push(rows * (columns + 1) + x);
  for (let y = rows - 1; y >= 0; y--) ring.push(y * (columns + 1));
  const points = top.attributes.position;
  const corners = ring.flatMap((at) => {
    const [x, y, z] = [points.getX(at), points.getY(at), points.getZ(at)];
    return [x, y, z, x, y, z - thick];
  });
  // Two triangles between neighbouring pairs of upper and lower points: the first are 0, 1, 2 and
  // 2, 1, 3.
  const faces = ring.slice(1).flatMap((_, at) => [at * 2, at * 2 + 1, at * 2 + 2, at * 2 + 2, at * 2 + 1, at * 2 + 3]);
  const geometry = new THREE.BufferGeometry();
  geometry.setAttribute("position", new THREE.Float32BufferAttribute(corners, 3));
  geometry.setAttribute("uv", new THREE.Float32BufferAttribute(new Float32Array((corners.length / 3) * 2), 2));
  geometry.setIndex(faces);
  geometry.computeVertexNormals();
  return geometry;
}

export function printed(width, height, color, print) {
  const canvas = new OffscreenCanvas(width * PIXELS_PER_UNIT, height * PIXELS_PER_UNIT);
  const pen = canvas.getContext("2d");
  pen.scale(PIXELS_PER_UNIT, PIXELS_PER_UNIT);
  pen.fillStyle = color;
  pen.fillRect(0, 0, width, height);
  print(new Print(pen));
  const texture = new THREE.CanvasTexture(canvas);
  // Canvas colours are sRGB; unmarked they would be read as linear and come out too pale.
  texture.colorSpace = THREE.SRGBColorSpace;
  texture.anisotropy = 8;
  return texture;
}

/** The few marks that pages of this world carry. */
class Print {
  constructor(pen) {
    this.pen = pen;
  }
  bar(x, y, length, { thick = 0.2, color = LINE } = {}) {
    this.pen.fillStyle = color;
    this.pen.beginPath();
    this.pen.roundRect(x, y, length, thick, thick / 2);
    this.pen.fill();
    return this;
  }
  lines(x, y, lengths, { step = 0.5, ...look } = {}) {
    // A length of 0 leaves its row empty, but the rows after it keep their places.
    for (const [row, length] of lengths.entries()) if (length) this.bar(x, y + row * step, length, look);
    return this;
  }
  block(x, y, width, height, color, corner = 0) {
    this.pen.fillStyle = color;
    this.pen.beginPath();
    this.pen.roundRect(x, y, width, height, corner);
    this.pen.fill();
    return this;
  }
  dot(x, y, radius, color) {
    this.pen.fillStyle = color;
    this.pen.beginPath();
    // 7 is more than a full turn of about 6.28, so the circle closes.
    this.pen.arc(x, y, radius, 0, 7);
    this.pen.fill();
    return this;
  }
  /** A face: head and shoulders in a round frame. */
  face(x, y, radius, { ground = "#f3d9d0", color = CORAL } = {}) {
    const { pen } = this;
    // A clip can only be widened again by `restore`; without the pair all later marks would stay
    // inside this circle.
    pen.save();
    pen.beginPath();
    pen.arc(x, y, radius, 0, 7);
    pen.clip();
    this.block(x - radius, y - radius, radius * 2, radius * 2, ground);
    this.dot(x, y - radius * 0.2, radius * 0.38, color);
    // The shoulders begin 0.28 of the radius below the middle and the head ends at 0.18, so a gap
    // stays between them; the clip cuts off the rest.
    this.dot(x, y + radius * 1.02, radius * 0.74, color);
    pen.restore();
    return this;
  }
  stroke(path, { thick = 0.16, color = INK, dash = [] } = {}) {
    Object.assign(this.pen, { lineWidth: thick, strokeStyle: color, lineCap: "round", lineJoin: "round" });
    // Set each time, as the pen would otherwise keep the dashes of the stroke before.
    this.pen.setLineDash(dash);
    this.pen.stroke(new Path2D(path));
    return this;
  }
  fill(path, color) {
    this.pen.fillStyle = color;
    this.pen.fill(new Path2D(path));
    return this;
  }
}

/**
 * Reaches only the meshes already inside; what is added later needs its own call.
 */
export function shaded(object) {
  object.traverse((part) => {
    if (part.isMesh) part.castShadow = part.receiveShadow = true;
  });
  return object;
}

/** Puts a thing on the table: `turn` about the upright axis, `tip` towards the camera, both in degrees. */
export function put(object, { x = 0, y = 0, z = 0, turn = 0, tip = 0, roll = 0, size = 1 } = {}) {
  // Changes the object itself, and values left out go back to their defaults: a second `put`
  // replaces the first.
  object.position.set(x, y, z);
  // In this order roll comes first, then tip, then turn, so `turn` stays about the table's upright
  // axis however far a thing is tipped.
  object.rotation.set(tip * RAD, turn * RAD, roll * RAD, "YXZ");
  object.scale.setScalar(size);
  return object;
}
