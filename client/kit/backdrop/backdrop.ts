/*
 * Draws slowly floating things on a canvas behind the page. The start waits for the page to load
 * and then for an idle moment; only then is the context tested and the scene module loaded. One
 * animation loop moves the things, fades them in and follows the scroll position, and it rests
 * while anyone holds it or the page is hidden. Once stopped, it does not start again.
 */
import { followReducedMotion, matches, prefersReducedMotion } from "../../common/media";
import { publish } from "../../common/surface";
import { type Bounds, boundsOf, easeScroll, float, floatingThings, frameStep } from "./motion";

export interface Backdrop {
  /** Holds the scene still, or releases one hold; it moves while nobody holds it. */
  hold(on: boolean): void;
}

const IDLE_WITHIN_MS = 4_000;
const WITHOUT_IDLE_MS = 1_200;
const FADE_IN_PER_SECOND = 0.35;
const CAMERA_PER_SCROLLED_PX = -0.012;

const unwanted = () => prefersReducedMotion() || matches("(max-width: 720px)");

/** Puts a quiet moving background behind the page, once it has loaded and has nothing better to do. */
export function startBackdrop(): void {
  if (unwanted() || typeof WebGL2RenderingContext === "undefined") return;
  // Texture only: whatever fails leaves the page as it is.
  const build = () => void buildBackdrop().catch(() => {});
  const wait = () => {
    if ("requestIdleCallback" in window) requestIdleCallback(build, { timeout: IDLE_WITHIN_MS });
    else setTimeout(build, WITHOUT_IDLE_MS);
  };
  if (document.readyState === "complete") wait();
  else window.addEventListener("load", wait, { once: true });
}

/** Without a graphics card every frame would cost the processor that the page needs. Not every browser says so itself. */
function drawnByProcessor(context: WebGL2RenderingContext): boolean {
  const names = context.getExtension("WEBGL_debug_renderer_info");
  const renderer = String(context.getParameter(names ? names.UNMASKED_RENDERER_WEBGL : context.RENDERER));
  return /swiftshader|llvmpipe|softpipe|software|basic render/i.test(renderer);
}

async function buildBackdrop(): Promise<void> {
  const canvas = document.createElement("canvas");
  canvas.className = "zm-backdrop";
  canvas.ariaHidden = "true";
  const context = canvas.getContext("webgl2", {
    alpha: true,
    antialias: true,
    powerPreference: "low-power",
    failIfMajorPerformanceCaveat: true,
  });
  if (!context || drawnByProcessor(context)) return;

  const { drawScene } = await import("./scene");
  // Asked again, because the wish or the window width may have changed while the module was
  // loading.
  if (unwanted()) return;
  const things = floatingThings();
  const scene = drawScene(context, things);
  document.body.prepend(canvas);

  const watch = new AbortController();
  const { signal } = watch;
  let bounds: Bounds;
  // A count, not a flag: several holders can overlap, and the scene moves again only when the last
  // one lets go.
  let holds = 0;
  let pending: number | undefined;
  let last: number | undefined;
  let share = 0;
  let scroll = window.scrollY;

  const frame = (now: number) => {
    // Asked for first, so that `pending` already names the next frame and `pause` can cancel it.
    pending = requestAnimationFrame(frame);
    const step = frameStep(now, last);
    last = now;
    // At 0.35 a second the fade takes just under three seconds of running time; pauses do not
    // count.
    share = Math.min(1, share + (FADE_IN_PER_SECOND * step) / 1_000);
    scroll = easeScroll(scroll, window.scrollY, step);
    for (const thing of things) float(thing, step / 1_000, bounds);
    scene.draw(share, scroll * CAMERA_PER_SCROLLED_PX);
  };
  const pause = () => {
    if (pending !== undefined) cancelAnimationFrame(pending);
    pending = undefined;
    // Without this, the first frame after a pause would count the time spent resting, up to the
    // longest step.
    last = undefined;
  };
  const runOrPause = () => {
    // `??=` keeps a second call from starting a second loop beside the running one.
    if (signal.aborted || holds > 0 || document.hidden) pause();
    else pending ??= requestAnimationFrame(frame);
  };
  const resize = () => {
    bounds = boundsOf(window.innerWidth, window.innerHeight);
    scene.resize(window.innerWidth, window.innerHeight);
  };
  const stop = () => {
    // Aborting comes first: it removes the listeners and makes `runOrPause` refuse to run, so a
    // later `hold(false)` on the published object cannot revive the loop.
    watch.abort();
    endMotionWatch();
    pause();
    scene.dispose();
    canvas.remove();
  };
  const endMotionWatch = followReducedMotion(() => unwanted() && stop());

  // Sets `bounds`, which the first frame needs.
  resize();
  window.addEventListener("resize", () => (unwanted() ? stop() : resize()), { signal });
  document.addEventListener("visibilitychange", runOrPause, { signal });
  canvas.addEventListener(
    "webglcontextlost",
    (event) => {
      event.preventDefault();
      stop();
    },
    { signal },
  );
  publish({
    zmBackdrop: {
      hold(on) {
        holds = Math.max(0, holds + (on ? 1 : -1));
        runOrPause();
      },
    },
  });
  runOrPause();
}

declare module "../../common/surface" {
  interface Surface {
    zmBackdrop: Backdrop;
  }
}
