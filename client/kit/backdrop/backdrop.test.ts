/*
 * Runs the real backdrop against a stubbed WebGL context and a mocked scene, so that drawing shows
 * only as calls to `draw`. Fake timers drive the idle wait and the animation frames.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { published } from "../../common/surface";
import { startBackdrop } from "./backdrop";

/**
 * Hoisted because `vi.mock` is moved above the imports, where an ordinary constant would not exist
 * yet.
 */
const scene = vi.hoisted(() => ({ resize: vi.fn(), draw: vi.fn(), dispose: vi.fn() }));
vi.mock("./scene", () => ({ drawScene: () => scene }));

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  vi.stubGlobal("WebGL2RenderingContext", class {});
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  document.documentElement.className = "";
});

async function startOn(renderer: string): Promise<void> {
  const context = { getExtension: () => null, getParameter: () => renderer };
  Object.assign(HTMLCanvasElement.prototype, { getContext: () => context });
  startBackdrop();
  // Long enough for the wait used where `requestIdleCallback` is absent.
  await vi.advanceTimersByTimeAsync(1_200);
  await vi.dynamicImportSettled();
}

function moves(): boolean {
  // Forgets earlier frames, so only those of the next 100 ms count.
  scene.draw.mockClear();
  vi.advanceTimersByTime(100);
  return scene.draw.mock.calls.length > 0;
}

const shown = () => document.querySelector(".zm-backdrop") !== null;

test("without a graphics card it stays off", async () => {
  await startOn("ANGLE (Google, Vulkan 1.3.0 (SwiftShader Device (Subzero)), SwiftShader driver)");
  expect([shown(), moves()]).toEqual([false, false]);
});

test("it moves while nobody holds it, and leaves for good when less motion is wanted", async () => {
  await startOn("Mesa Intel(R) Xe Graphics");
  const movesAfter = (hold: boolean) => {
    published("zmBackdrop")?.hold(hold);
    return moves();
  };
  // The holds go 1, 2, 1, 0, 0, 1: a release too many does not go below zero, so the last hold
  // counts at once.
  expect([true, true, false, false, false, true].map(movesAfter)).toEqual([false, false, false, true, true, false]);
  expect(shown()).toBe(true);

  document.documentElement.classList.add("zm-reduce-motion");
  await vi.advanceTimersByTimeAsync(0);
  document.documentElement.classList.remove("zm-reduce-motion");
  expect([shown(), movesAfter(false)]).toEqual([false, false]);
  expect(scene.dispose).toHaveBeenCalledTimes(1);
});
