/*
 * Draws floating sheets and rings with three.js on a canvas whose WebGL2 context the caller
 * already holds. Staging reads each thing's shape, size and colour once, while every `draw` reads
 * position, rotation and opacity again, so moving a thing means changing the same object between
 * frames. All materials start at opacity 0 and get their real one from `draw`. `resize` has to run
 * before the first frame, as the camera starts with an aspect of 1.
 */
import {
  DoubleSide,
  EdgesGeometry,
  Group,
  LineBasicMaterial,
  LineSegments,
  Mesh,
  MeshBasicMaterial,
  PerspectiveCamera,
  PlaneGeometry,
  RingGeometry,
  Scene,
  WebGLRenderer,
} from "three";
import { CAMERA, type Floating } from "./motion";

const FILL_SHARE = 0.45;
const RING_WIDTH = 0.22;
const RING_SEGMENTS = 64;
const PIXEL_RATIO_MAX = 1.5;

/** One thing on the stage; `show` gives it its place and its share of its full opacity. */
function stage(thing: Floating) {
  const flat = { color: thing.colour, transparent: true, opacity: 0 };
  // Without depth, a fill never hides what lies behind it.
  const fill = new MeshBasicMaterial({ ...flat, side: DoubleSide, depthWrite: false });
  // A sheet of size 2 is 2 wide and about 2.83 high. For a ring, the size is the inner radius:
  // size 2 reaches from 2 to 2.22.
  const shape =
    thing.shape === "sheet"
      ? new PlaneGeometry(thing.size, thing.size * Math.SQRT2)
      : new RingGeometry(thing.size, thing.size + RING_WIDTH, RING_SEGMENTS);
  const object = new Group().add(new Mesh(shape, fill));
  // Dropping a geometry or material does not free its GPU resources in three.js, so all of them
  // are collected here for `dispose`.
  const disposables: { dispose(): void }[] = [shape, fill];

  let outline: LineBasicMaterial | undefined;
  if (thing.shape === "sheet") {
    outline = new LineBasicMaterial(flat);
    const edges = new EdgesGeometry(shape);
    object.add(new LineSegments(edges, outline));
    disposables.push(edges, outline);
  }

  return {
    object,
    show(share: number) {
      object.position.copy(thing.position);
      object.rotation.set(thing.rotation.x, thing.rotation.y, thing.rotation.z);
      // At opacity 0.8 and share 0.5, a sheet's edges get 0.4 and its fill 0.18. A ring has no
      // outline, so its fill takes the whole 0.4.
      fill.opacity = thing.opacity * share * (outline ? FILL_SHARE : 1);
      if (outline) outline.opacity = thing.opacity * share;
    },
    dispose() {
      for (const one of disposables) one.dispose();
    },
  };
}

interface DrawnScene {
  resize(width: number, height: number): void;
  /** Draws one frame: everything at `share` of its opacity, seen from `cameraHeight`. */
  draw(share: number, cameraHeight: number): void;
  dispose(): void;
}

export function drawScene(context: WebGL2RenderingContext, things: readonly Floating[]): DrawnScene {
  const canvas = context.canvas as HTMLCanvasElement;
  const renderer = new WebGLRenderer({ canvas, context, alpha: true });
  renderer.setClearAlpha(0);
  const camera = new PerspectiveCamera(CAMERA.viewDegrees, 1, CAMERA.near, CAMERA.far);
  camera.position.z = CAMERA.distance;
  const scene = new Scene();
  const staged = things.map(stage);
  for (const { object } of staged) scene.add(object);

  return {
    resize(width, height) {
      // The cap saves work on dense screens: a ratio of 3 is drawn at 1.5, a quarter of the
      // pixels.
      renderer.setPixelRatio(Math.min(window.devicePixelRatio || 1, PIXEL_RATIO_MAX));
      // With `false`, three.js leaves the canvas's CSS size to the page.
      renderer.setSize(width, height, false);
      camera.aspect = width / height;
      // A new aspect has no effect until the projection matrix is rebuilt.
      camera.updateProjectionMatrix();
    },
    draw(share, cameraHeight) {
      for (const one of staged) one.show(share);
      camera.position.y = cameraHeight;
      renderer.render(scene, camera);
    },
    dispose() {
      for (const one of staged) one.dispose();
      renderer.dispose();
    },
  };
}
