/*
 * Checks the icon style against a real document: images are added or changed, the page's own
 * observer rewrites them, and the tests read the resulting addresses. One start serves all tests,
 * so the style and the preview flag carry over from test to test unless they are reset.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { startIconSet } from "./icon-set";

const settings = { iconSet: "v2" };
const request = vi.fn(async (..._request: Parameters<typeof fetch>) => Response.json(settings));

// `fetch` has to be replaced first, because the start sends a refresh at once.
beforeAll(() => {
  window.fetch = request;
  startIconSet();
});
afterAll(() => document.documentElement.remove());
// Ends a preview that the test before has left; otherwise "v1" would still be shown here.
beforeEach(() => {
  window.ZMIconSet?.restore();
  document.body.replaceChildren();
});

/** Puts an image into the page and gives its address after the page's observer has run. */
async function shown(image: HTMLImageElement): Promise<string | null> {
  if (!image.isConnected) document.body.append(image);
  // Observers report in a microtask that was queued by the change above, so one turn of the
  // microtask queue is enough.
  await Promise.resolve();
  return image.getAttribute("src");
}

const imageOf = (src: string) => Object.assign(document.createElement("img"), { src });

test.each([
  ["img/icons/zm-openout-64.webp", "img/icons/v2/zm-openout-64.webp"],
  ["/zelmora/art/zmReady.webp?v=2", "/zelmora/art/v2/zmReady.webp?v=2"],
  ["art/v2/lock.webp", "art/v2/lock.webp"],
  ["art/folder/lock.webp", "art/folder/lock.webp"],
  ["smart/lock.webp", "smart/lock.webp"],
])("%s is shown from %s in the second style, and comes back", async (src, second) => {
  const image = imageOf(src);
  expect(await shown(image)).toBe(second);
  window.ZMIconSet?.preview("v1");
  // A preview restyles before it returns, so there is nothing to wait for. The source
  // "art/v2/lock.webp" comes back as "art/lock.webp", because the remembered base is the drawing.
  expect(image.getAttribute("src")).toBe(src.replace("art/v2/", "art/"));
});

test("a screen that changes an image wins", async () => {
  const image = imageOf("art/lock.webp");
  await shown(image);
  image.src = "art/match.webp";
  expect(await shown(image)).toBe("art/v2/match.webp");
  image.src = "company-logo.png";
  expect(await shown(image)).toBe("company-logo.png");
  expect(image.dataset.zmIconBase).toBeUndefined();
});

test("a fixed sample keeps its style", async () => {
  const image = imageOf("art/lock.webp");
  image.dataset.zmIconFixed = "";
  expect(await shown(image)).toBe("art/lock.webp");
});

test("a preview holds against what the backend says meanwhile", async () => {
  window.ZMIconSet?.preview("v1");
  // `refresh` gives the saved style, "v2", while the page goes on showing the previewed "v1".
  expect(await window.ZMIconSet?.refresh()).toBe("v2");
  expect(document.documentElement.dataset.zmIconSet).toBe("v1");
  window.ZMIconSet?.restore();
  expect(document.documentElement.dataset.zmIconSet).toBe("v2");
});

test("an unknown style is refused before anything is sent", async () => {
  request.mockClear();
  await expect(window.ZMIconSet?.save("v3")).rejects.toThrow("Choose V1 or V2.");
  expect(request).not.toHaveBeenCalled();
});
