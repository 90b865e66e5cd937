/*
 * Draws 34 jittered grid points and faint lines between them with three.js, on a transparent
 * canvas inside the given element. The resting places are rolled once per call; each frame writes
 * swayed copies of them into the one position buffer that dots and lines read. A resize observer
 * keeps the drawing size and the camera's aspect in step with the element, and the returned
 * function ends the loop, the observer and the GPU resources.
 */
import {
  BufferAttribute,
  BufferGeometry,
  Group,
  LineBasicMaterial,
  LineSegments,
  PerspectiveCamera,
  Points,
  PointsMaterial,
  Scene,
  WebGLRenderer,
} from "three";

const POINTS = 34;
const COLUMNS = 7;
/** Each point but the last is joined to the one this many places on. */
const JOINED_TO = 5;
const CAMERA = { fieldOfView: 40, near: 0.1, far: 100, distance: 4.2 };
const PIXEL_RATIO_MAX = 1.75;
const LEAST_SIDE_PX = 220;

const upTo = (most: number) => (Math.random() * 2 - 1) * most;

/**
 * Index 0 lands in column 0, row 0, near x -1.44 and y 0.84; index 33 in column 5, row 4, near x
 * 0.96 and y -0.84. The last row is one point short of 7.
 */
const placeOf = (at: number) => ({
  x: ((at % COLUMNS) - 3) * 0.48 + upTo(0.065),
  y: (Math.floor(at / COLUMNS) - 2) * -0.42 + upTo(0.08),
  z: upTo(0.08),
});

/** Draws a slowly swaying net of points into a layer, until the function that it gives is called. */
export function showScanPoints(layer: HTMLElement): () => void {
  const renderer = new WebGLRenderer({ alpha: true, antialias: true });
  renderer.setPixelRatio(Math.min(window.devicePixelRatio || 1, PIXEL_RATIO_MAX));
  layer.append(renderer.domElement);
  const camera = new PerspectiveCamera(CAMERA.fieldOfView, 1, CAMERA.near, CAMERA.far);
  camera.position.z = CAMERA.distance;

  const places = Array.from({ length: POINTS }, (_, at) => placeOf(at));
  // Dots and lines share it, so the lines follow their dots.
  const positions = new BufferAttribute(new Float32Array(POINTS * 3), 3);
  // Index pairs, one per line. `at` runs from 0 to 32, so 28 joins 33, and 29 wraps round to 0.
  const joints = places.slice(1).flatMap((_, at) => [at, (at + JOINED_TO) % POINTS]);
  const dots = new Points(
    new BufferGeometry().setAttribute("position", positions),
    new PointsMaterial({ color: "#e8543f", size: 0.055, transparent: true, opacity: 0.86 }),
  );
  const lines = new LineSegments(
    new BufferGeometry().setAttribute("position", positions).setIndex(joints),
    new LineBasicMaterial({ color: "#121211", transparent: true, opacity: 0.16 }),
  );
  const net = new Group().add(dots, lines);
  const scene = new Scene().add(net);

  const sizes = new ResizeObserver(() => {
    const width = Math.max(layer.clientWidth, LEAST_SIDE_PX);
    const height = Math.max(layer.clientHeight, LEAST_SIDE_PX);
    // `false` leaves the canvas's CSS size alone; only its drawing buffer changes.
    renderer.setSize(width, height, false);
    camera.aspect = width / height;
    // three.js takes up a changed aspect only with this call.
    camera.updateProjectionMatrix();
  });
  sizes.observe(layer);

  renderer.setAnimationLoop((ms) => {
    for (const [at, { x, y, z }] of places.entries()) {
      // Offsets are added to the resting place, not to the last frame's, so the sway never drifts.
      // The share of `at` in the phase keeps neighbours out of step.
      positions.setXYZ(at, x, y + Math.sin(0.0018 * ms + 0.7 * at) * 0.045, z + Math.cos(0.0014 * ms + at) * 0.05);
    }
    // Without this flag three.js would not upload the changed array, and the net would stand
    // still.
    positions.needsUpdate = true;
    net.rotation.z = Math.sin(0.00045 * ms) * 0.035;
    renderer.render(scene, camera);
  });

  return () => {
    // The loop ends first, so that no frame draws with what is disposed of below.
    renderer.setAnimationLoop(null);
    sizes.disconnect();
    renderer.domElement.remove();
    for (const held of [renderer, dots.geometry, dots.material, lines.geometry, lines.material]) held.dispose();
  };
}
