// The persona's microphone in three dimensions. Fetched only where it can be drawn.
import {
  CapsuleGeometry,
  Color,
  type ColorRepresentation,
  CylinderGeometry,
  DirectionalLight,
  DoubleSide,
  Group,
  HemisphereLight,
  Mesh,
  MeshBasicMaterial,
  MeshStandardMaterial,
  PerspectiveCamera,
  Scene,
  TorusGeometry,
  WebGLRenderer,
} from "three";
import { type MicState, type Motion, motionAfter, STILL } from "./motion";

/** Sizes in CSS pixels, the camera's view in degrees. */
export interface MountOptions {
  width?: number;
  height?: number;
  fov?: number;
  distance?: number;
  scale?: number;
  /** The drawing is as high as its host; else its height follows its width. */
  fill?: boolean;
  read?: () => Partial<MicState>;
}

const INK = "#121211";
const CORAL = "#e8543f";
const PAPER = "#f6f5f3";
const STEEL = "#8b8983";
const GROUND = "#d8d4cd";

/**
 * A screen with a ratio of 3 is drawn at 2, which is 4 instead of 9 pixels for each CSS pixel.
 */
const PIXEL_RATIO_MAX = 2;
const BAND_PALE = 0.75;
const RINGS_HIGH = 1.05;
/** Outside a call it moves by a few pixels a second. More frames would only keep a device without a graphics card busy. */
const IDLE_FRAME_MS = 90;

type Shape = CapsuleGeometry | CylinderGeometry | TorusGeometry;

function part(shape: Shape, color: ColorRepresentation, roughness: number, metalness: number, high: number) {
  const made = new Mesh(shape, new MeshStandardMaterial({ color, roughness, metalness }));
  made.position.y = high;
  return made;
}

/**
 * A torus is made standing upright; the quarter turn about x lays it flat around the microphone.
 */
const lying = (radius: number, thick: number, segments: number) =>
  new TorusGeometry(radius, thick, 8, segments).rotateX(Math.PI / 2);

function microphone() {
  // Its radius of 0.805 is just above the body's 0.78, or the body would hide it. The tube has no
  // ends, and both its sides are drawn.
  const band = part(new CylinderGeometry(0.805, 0.805, 0.34, 28, 1, true), CORAL, 0.34, 0.1, 1.02);
  band.material.side = DoubleSide;
  const whole = new Group().add(
    part(new CapsuleGeometry(0.78, 1.5, 6, 28), INK, 0.42, 0.28, 0.72),
    band,
    ...[1.44, 1.66, 1.88].map((high) => part(lying(0.79, 0.035, 34), PAPER, 0.6, 0.05, high)),
    part(new TorusGeometry(1.05, 0.075, 10, 40, Math.PI).rotateZ(Math.PI), STEEL, 0.3, 0.7, 0.3),
    part(new CylinderGeometry(0.09, 0.09, 0.85, 14), STEEL, 0.3, 0.7, -1.15),
    part(new CylinderGeometry(0.62, 0.72, 0.18, 30), STEEL, 0.3, 0.7, -1.62),
  );
  return { whole, band: band.material };
}

function soundRing(high: number) {
  // Every ring needs a material of its own, as the two fade separately. Without `transparent` the
  // opacity would have no effect.
  const ring = new Mesh(lying(1.3, 0.045, 46), new MeshBasicMaterial({ color: CORAL, transparent: true, opacity: 0 }));
  ring.position.y = high;
  return ring;
}

function lights() {
  const key = new DirectionalLight("#ffffff", 1.5);
  key.position.set(2.4, 3.4, 4);
  const rim = new DirectionalLight(CORAL, 0.85);
  rim.position.set(-3, -1.2, 2);
  return [new HemisphereLight("#ffffff", GROUND, 1.15), key, rim];
}

/** Draws into a host until it is destroyed; `read` is asked on every frame. */
export function drawMicrophone(host: Element, options: MountOptions) {
  const { width = 168, height = 190, fov = 32, distance = 9.2, scale = 1, fill = false } = options;
  const read = options.read ?? ((): Partial<MicState> => ({}));
  const renderer = new WebGLRenderer({ alpha: true, antialias: true });
  renderer.setPixelRatio(Math.min(PIXEL_RATIO_MAX, window.devicePixelRatio || 1));
  // False keeps three from writing a pixel size into the canvas style, which is set below to
  // follow the host.
  renderer.setSize(width, height, false);
  const canvas = renderer.domElement;
  canvas.style.cssText = `display: block; width: 100%; height: ${fill ? "100%" : "auto"}`;
  canvas.setAttribute("aria-hidden", "true");

  const camera = new PerspectiveCamera(fov, width / height, 0.1, 40);
  camera.position.z = distance;
  const { whole, band } = microphone();
  whole.scale.setScalar(scale);
  // The rings are not part of `whole`, so they neither turn nor tilt with it. For the same reason
  // its scale does not reach them and is applied by hand, here and in `show`.
  const rings = [0, 1].map(() => soundRing(RINGS_HIGH * scale));
  const scene = new Scene().add(...lights(), whole, ...rings);
  const [coral, pale] = [new Color(CORAL), new Color(CORAL).lerp(new Color(PAPER), BAND_PALE)];

  function show(motion: Motion, isMuted: boolean): void {
    whole.rotation.set(0, motion.turn, motion.tilt);
    whole.position.y = motion.rise * scale;
    // Copied, not assigned, so the two prepared colours stay unchanged and can be used on every
    // frame.
    band.color.copy(isMuted ? pale : coral);
    for (const [at, ring] of rings.entries()) {
      const { size, opacity } = motion.rings[at] ?? { size: 1, opacity: 0 };
      ring.scale.set(size * scale, 1, size * scale);
      ring.material.opacity = opacity;
    }
  }

  let motion = STILL;
  // Makes the first frame infinitely late, so it is drawn even outside a call. motionAfter limits
  // the step, so the infinity does not get into the motion.
  let last = Number.NEGATIVE_INFINITY;
  let frame = 0;
  function draw(): void {
    // Booked before the early returns below, or a hidden page or a skipped idle frame would end
    // the loop. `frame` thus holds the request that `destroy` must cancel.
    frame = requestAnimationFrame(draw);
    if (document.hidden) return;
    const now = performance.now();
    const state = read();
    // `last` changes only when something is drawn, so skipped frames add up until 90 ms have
    // passed. During a call no frame is skipped.
    if (!state.live && now - last < IDLE_FRAME_MS) return;
    motion = motionAfter(motion, (now - last) / 1_000, state);
    last = now;
    show(motion, state.muted === true);
    renderer.render(scene, camera);
  }
  host.append(canvas);
  draw();

  return {
    canvas,
    destroy(): void {
      cancelAnimationFrame(frame);
      // Three frees the graphics memory of shapes and materials only when told to; taking the
      // canvas away would not do it. Lights and groups are passed over.
      scene.traverse((object) => {
        if (!(object instanceof Mesh)) return;
        object.geometry.dispose();
        object.material.dispose();
      });
      renderer.dispose();
      canvas.remove();
    },
  };
}
