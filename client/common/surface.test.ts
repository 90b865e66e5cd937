/*
 * Checks how pieces reach code that waits for them: chunks are offered with or without names, then
 * a piece is awaited and the test looks at which loads ran. Each test imports the module afresh,
 * because offers and published pieces live at module level and would otherwise carry over.
 */
import { beforeEach, expect, test, vi } from "vitest";

declare module "./surface" {
  interface Surface {
    testPiece: string;
  }
}

let surface: typeof import("./surface");
beforeEach(async () => {
  vi.resetModules();
  surface = await import("./surface");
});

const arrives = async () => surface.publish({ testPiece: "here" });

test("waiting for a piece fetches its chunk and no other", async () => {
  const other = vi.fn(async () => {});
  surface.offer(other, ["JobsScreen"]);
  surface.offer(arrives, ["testPiece"]);
  expect(await surface.whenPublished("testPiece")).toBe("here");
  expect(other).not.toHaveBeenCalled();
});

test("a piece that nobody offered is found all the same, whatever other chunks do", async () => {
  surface.offer(() => Promise.reject(new TypeError("Failed to fetch")), []);
  surface.offer(arrives, []);
  expect(await surface.whenPublished("testPiece")).toBe("here");
});

test("a chunk that did not arrive ends in a sentence and is asked for again", async () => {
  // Only the first load rejects; the second wait finds nothing published, so it runs the same load
  // again.
  surface.offer(vi.fn(arrives).mockRejectedValueOnce(new TypeError("Failed to fetch")), ["testPiece"]);
  await expect(surface.whenPublished("testPiece")).rejects.toThrow("could not be loaded");
  expect(await surface.whenPublished("testPiece")).toBe("here");
});
