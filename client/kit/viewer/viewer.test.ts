/*
 * Drives the viewer as a page would, with clicks, keys and media events, and reads the result from
 * the elements under `.zmm`. The viewer is built once and shared by the tests, so each test must
 * leave it closed and its timers finished. Time is faked, which lets the fade and the workspace's
 * deadline be stepped through exactly. The zoom, swipe and clock functions are pure and are called
 * directly.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { clock } from "./playback";
import { ZMMedia } from "./viewer";
import { held, swipeStep, zoomedAbout } from "./zoom";

beforeEach(() => {
  // The faked time covers `Date` as well, which the workspace uses to work out what is left of its
  // deadline.
  vi.useFakeTimers();
  // `play` has to give a promise, as it does in a browser; the test DOM plays nothing itself.
  Object.assign(HTMLMediaElement.prototype, { load: vi.fn(), pause: vi.fn(), play: () => Promise.resolve() });
  Element.prototype.scrollIntoView = () => {};
});

afterEach(() => {
  // The order matters: closing starts the fade's timer, and running the timers hides the viewer
  // while they are still the fake ones. Otherwise the next test could begin with a half closed
  // viewer.
  ZMMedia.close();
  vi.runAllTimers();
  vi.useRealTimers();
  // The viewer adds its root to the body only when it is built, so removing it here would leave
  // the later tests without one. The children are copied first because the live collection shrinks
  // during the loop.
  for (const child of [...document.body.children]) if (!child.matches(".zmm")) child.remove();
});

const root = () => document.querySelector<HTMLElement>(".zmm");
const text = (selector: string) => root()?.querySelector(selector)?.textContent;
const button = (label: string) => root()?.querySelector<HTMLButtonElement>(`[aria-label="${label}"]`);
/**
 * Gives what `dispatchEvent` gives: false when a handler prevented the default, true when the key
 * was left alone. The default target is looked up afresh at each call.
 */
const press = (key: string, from: Element | null | undefined = button("Close media player")) =>
  from?.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true, cancelable: true }));

function page(markup: string): void {
  const main = document.createElement("main");
  main.innerHTML = markup;
  document.body.append(main);
}

/**
 * The event is handed back so that a test can see whether the viewer took the click.
 */
const click = (selector: string, init: MouseEventInit = {}) => {
  const event = new MouseEvent("click", { bubbles: true, cancelable: true, ...init });
  document.querySelector(selector)?.dispatchEvent(event);
  return event;
};

describe("zoom", () => {
  const image = { width: 400, height: 300 };
  const view = { width: 500, height: 400 };

  test("scale and edges stay in their ranges", () => {
    expect(held({ scale: 0.4, x: 50, y: 50 }, image, view)).toEqual({ scale: 1, x: 0, y: 0 });
    // At scale 2 the image is 800 by 600 in a view of 500 by 400. Half of what sticks out is 150
    // across and 100 down, and the shift stops there.
    expect(held({ scale: 2, x: 900, y: -900 }, image, view)).toEqual({ scale: 2, x: 150, y: -100 });
    expect(held({ scale: 20, x: 0, y: 0 }, image, view).scale).toBe(8);
  });

  test("the point under the pointer stays where it is", () => {
    const point = { x: 100, y: -40 };
    const from = { scale: 2, x: 30, y: 10 };
    // Growth is 3 / 2 = 1.5, so x becomes 100 - 70 × 1.5 = -5 and y becomes -40 + 50 × 1.5 = 35.
    // Both before and after, the pointer is over the image's point (35, -25).
    const to = zoomedAbout(from, 3, point);
    const onImage = (zoom: typeof from) => [(point.x - zoom.x) / zoom.scale, (point.y - zoom.y) / zoom.scale];
    expect(onImage(to)).toEqual(onImage(from));
  });

  test("only a quick level swipe turns the page", () => {
    // The last three cases fail one condition each: too slanted, too slow, and too short, since
    // exactly 60 pixels is not yet enough. A move to the left gives 1, the next item.
    const cases: [x: number, y: number, ms: number, step: number][] = [
      [-80, 0, 300, 1],
      [80, 60, 300, -1],
      [80, 75, 300, 0],
      [80, 0, 800, 0],
      [60, 0, 300, 0],
    ];
    for (const [x, y, ms, step] of cases) expect(swipeStep({ x, y }, ms), `${x} ${y} ${ms}`).toBe(step);
  });
});

test("times read as a clock", () => {
  // 3,725 seconds are 1 hour, 2 minutes and 5 seconds. A media element's duration is NaN until its
  // metadata has come, so that has to read as zero too.
  expect([5, 65, 3_725, Number.NaN, -3].map(clock)).toEqual(["0:05", "1:05", "1:02:05", "0:00", "0:00"]);
});

test("a gallery opens at the clicked picture and goes round", () => {
  page(`
    <a id="a" data-media data-group="tour" href="a.png"><img src="a.png" alt="First"></a>
    <a id="other" data-media href="x.png">Other</a>
    <a id="b" data-media data-group="tour" href="b.png">Second</a>`);
  expect(click("#b").defaultPrevented).toBe(true);
  // The link without the group stands between the two and is not counted. From the last picture
  // the next step leads to the first.
  expect([text(".zmm-title"), text(".zmm-counter")]).toEqual(["Second", "2 of 2"]);
  press("ArrowRight");
  expect([text(".zmm-title"), text(".zmm-counter")]).toEqual(["First", "1 of 2"]);
});

test("clicks that mean something else are left alone", () => {
  page(`<a id="a" data-media href="a.png">A</a>`);
  expect(click("#a", { ctrlKey: true }).defaultPrevented).toBe(false);
  expect(document.documentElement.classList.contains("zmm-on")).toBe(false);
});

test("a chain plays through its parts and ends at its end", () => {
  // The film's address has its ending in capitals, with a query and a fragment behind it, and must
  // still be recognised as a video.
  page(`<ol data-media-chain>
    <li data-group-title="Intro"><a id="film" data-media data-group="1" href="FILM.MP4?v=2#t=3">Film</a></li>
    <li data-group-title="Step 2">
      <a data-media data-group="2" href="a.png">A</a><a data-media data-group="2" href="b.png">B</a>
    </li></ol>`);
  click("#film");
  expect([text(".zmm-kind"), text(".zmm-counter")]).toEqual(["Video", "Intro"]);
  expect(button("Previous")?.hidden).toBe(true);
  root()?.querySelector("video")?.dispatchEvent(new Event("ended"));
  expect(text(".zmm-counter")).toBe("Step 2 · 1 of 2");
  expect(root()?.querySelectorAll(".zmm-thumb")).toHaveLength(2);
  // The first press reaches the last picture. The second must change nothing, because a chain does
  // not go round.
  press("ArrowRight");
  press("ArrowRight");
  expect(text(".zmm-counter")).toBe("Step 2 · 2 of 2");
  expect(button("Next")?.hidden).toBe(true);
});

test("a document fills its width unless its address already says how to show it; script is no address", () => {
  const frame = () => root()?.querySelector("iframe")?.getAttribute("src");
  ZMMedia.open([{ type: "pdf", src: "cv.pdf" }]);
  expect(frame()).toBe("cv.pdf#view=FitH");
  ZMMedia.open([{ type: "pdf", src: "cv.pdf#page=2" }]);
  expect(frame()).toBe("cv.pdf#page=2");
  // Browsers drop a line break inside an address, so a check of the plain text alone would miss
  // the script scheme here.
  ZMMedia.open([{ type: "pdf", src: "java\nscript:alert(1)" }]);
  expect(frame()).toBe("");
});

test("closing gives back the focus and the page, and hides after the fade", () => {
  page(`<a id="a" data-media href="a.png">A</a>`);
  const closed = vi.fn();
  document.addEventListener("zm-media-close", closed, { once: true });
  click("#a");
  expect(document.activeElement).toBe(button("Close media player"));
  press("Escape");
  expect(closed).toHaveBeenCalledTimes(1);
  expect(document.activeElement?.id).toBe("a");
  expect(document.documentElement.classList.contains("zmm-on")).toBe(false);
  // Focus and page are given back at once, but the root stays until the fade's 200 milliseconds
  // are over.
  expect(root()?.hidden).toBe(false);
  vi.advanceTimersByTime(200);
  expect(root()?.hidden).toBe(true);
});

test("a film that does not load is not waited for", () => {
  ZMMedia.open([{ type: "video", src: "gone.mp4", webm: "gone.webm" }]);
  root()?.querySelector("video")?.dispatchEvent(new Event("waiting"));
  // The film has two sources. After the first error the other may still load, so the spinner
  // stays; only the error of the last one ends the wait.
  const waits = [...document.querySelectorAll("source")].map((source) => {
    source.dispatchEvent(new Event("error"));
    return Boolean(root()?.querySelector(".busy"));
  });
  expect(waits).toEqual([true, false]);
});

test("every film starts at normal speed", () => {
  const film = { type: "video", src: "a.mp4" };
  ZMMedia.open([film, film]);
  const speed = () => root()?.querySelector<HTMLButtonElement>(".zmm-speed");
  speed()?.click();
  expect(speed()?.textContent).toBe("1.25×");
  press("ArrowRight");
  expect([speed()?.textContent, speed()?.title]).toEqual(["1×", "Playback speed, 1 times"]);
});

describe("workspace", () => {
  // The async form lets promise callbacks and mutation observers run between the timers; the
  // workspace learns through an observer what was drawn.
  const seconds = (count: number) => vi.advanceTimersByTimeAsync(count * 1_000);
  const waiting = () => root()?.querySelector<HTMLElement>(".zmm-wait");

  test("says what opens, and after six seconds that nothing came", async () => {
    ZMMedia.openWorkspace({ title: "Resume editor and templates" });
    expect(waiting()?.textContent).toContain("Opening resume editor and templates");
    await seconds(4);
    // Opening again without a close keeps the first deadline, so 4 and 2 seconds together reach
    // the six.
    ZMMedia.openWorkspace({ title: "Resume editor and templates" });
    await seconds(2);
    expect(waiting()?.textContent).toContain("Nothing opened here");
    waiting()?.querySelector("button")?.click();
    await seconds(1);
    expect(ZMMedia.workspaceMount()).toBeUndefined();
  });

  test("keeps what is drawn in it over a close, and waits afresh when it is taken away", async () => {
    const mount = ZMMedia.openWorkspace();
    const screen = document.createElement("section");
    mount?.append(screen);
    await seconds(7);
    expect(waiting()?.hidden).toBe(true);

    ZMMedia.close();
    // The root is not hidden until the fade ends, so the region can still be had right after the
    // close.
    expect(ZMMedia.workspaceMount()).toBe(mount);
    await seconds(1);
    expect(ZMMedia.openWorkspace()).toBe(mount);
    expect(waiting()?.hidden).toBe(true);

    screen.remove();
    // Taking the screen away starts a new wait of six seconds: after five it still says opening,
    // after one more it gives up.
    await seconds(5);
    expect(waiting()?.textContent).toContain("Opening zelmora workspace");
    await seconds(1);
    expect(waiting()?.textContent).toContain("Nothing opened here");
  });

  test("opened again under another title, it leaves the focus where somebody works", () => {
    const field = document.createElement("input");
    ZMMedia.openWorkspace({ title: "Resume editor" })?.append(field);
    field.focus();
    ZMMedia.openWorkspace({ title: "Resume templates" });
    expect(document.activeElement).toBe(field);
    expect(text(".zmm-title")).toBe("Resume templates");
  });

  test("leaves the keys to the screen drawn in it; another item brings a new region", async () => {
    const mount = ZMMedia.openWorkspace();
    const field = document.createElement("input");
    mount?.append(field);
    // True means that no handler of the viewer prevented the key typed into the field.
    expect(press("f", field)).toBe(true);
    ZMMedia.open([{ src: "a.png" }]);
    // The picture replaces the region in the view. A region that has left the view is not used
    // again, so the next opening makes a new one.
    expect(ZMMedia.workspaceMount()).toBeUndefined();
    expect(ZMMedia.openWorkspace()).not.toBe(mount);
  });
});
