/*
 * Drives both players through a media element whose `load`, `pause` and `play` are mocks, while
 * events such as `playing` are fired by hand. Fake timers let the start limit, the stall watch and
 * the fade pass without waiting. Mocks, root class, inline storage and mounted players are reset
 * around each test, as the players reach beyond their own markup.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { publish } from "../../common/surface";
import { ZmIntro } from "./ZmIntro";
import { ZmVideo } from "./ZmVideo";

// jsdom plays nothing: a test says what the element does.
let refuse = false;
const load = vi.fn();
/**
 * The first film in the document: with both players mounted that is the clip, as it was rendered
 * first.
 */
const film = () => document.querySelector("video") as HTMLVideoElement;

/**
 * Lays own properties over the prototype's getters. "Not paused" with a position that never moves
 * is what a stall looks like; writable, so that the position can be set later.
 */
function isPlaying(position: number) {
  for (const [name, value] of Object.entries({ paused: false, currentTime: position })) {
    Object.defineProperty(film(), name, { value, writable: true, configurable: true });
  }
}

beforeEach(() => {
  vi.useFakeTimers();
  refuse = false;
  load.mockClear();
  Object.assign(HTMLMediaElement.prototype, {
    load,
    pause: vi.fn(),
    play: vi.fn(() => (refuse ? Promise.reject(new DOMException("", "NotAllowedError")) : Promise.resolve())),
  });
});

afterEach(() => {
  cleanup();
  vi.useRealTimers();
  document.documentElement.className = "";
  localStorage.clear();
});

const preferLessMotion = () => document.documentElement.classList.add("zm-reduce-motion");
/**
 * The asynchronous advance also lets promises settle, so `seconds(0)` is enough for a refused
 * start to reach the screen.
 */
const seconds = (count: number) => act(() => vi.advanceTimersByTimeAsync(count * 1_000));

test("a clip's addresses carry its version; a poster can be left out", () => {
  const { rerender } = render(<ZmVideo id="tour" version="3" />);
  expect([film().getAttribute("src"), film().poster]).toEqual([
    "video/tour.mp4?v=3",
    "http://localhost/zelmora/video/tour.webp?v=3",
  ]);
  rerender(<ZmVideo src="/own.mp4" poster={null} silent />);
  // An absent `poster` attribute reads as an empty string.
  expect([film().getAttribute("src"), film().poster]).toEqual(["/own.mp4", ""]);
  expect(screen.queryByLabelText("Turn sound on")).toBeNull();
});

test("a clip that may not start, or should not, waits for a press", async () => {
  refuse = true;
  render(<ZmVideo id="tour" />);
  await seconds(0);
  refuse = false;
  fireEvent.click(screen.getByLabelText("Play the video"));
  expect(screen.queryByLabelText("Play the video")).toBeNull();
  cleanup();

  preferLessMotion();
  render(<ZmVideo id="tour" />);
  expect(screen.getByLabelText("Play the video")).toBeTruthy();
  // Turning the sound on counts as a press to play, even with less motion wanted.
  fireEvent.click(screen.getByLabelText("Turn sound on"));
  expect(screen.queryByLabelText("Play the video")).toBeNull();
  expect(film().muted).toBe(false);
});

test("a wish for less motion that arrives late stops what has begun", async () => {
  render(<ZmVideo id="tour" />);
  render(<ZmIntro id="intro" onDone={() => {}} />);
  const films = [...document.querySelectorAll("video")];
  for (const one of films) fireEvent.playing(one);
  preferLessMotion();
  await seconds(0);
  // Both films share the prototype's mock, so its contexts tell which elements were paused.
  expect(vi.mocked(film().pause).mock.contexts).toEqual(expect.arrayContaining(films));
  expect(screen.getByLabelText("Play the video")).toBeTruthy();
  expect(screen.getByLabelText("Play the introduction")).toBeTruthy();
});

test("stalled playback is taken up at the same place, three times at most", async () => {
  render(<ZmVideo id="tour" />);
  // Forgets the calls made while mounting, so that the recovery's reloads are counted alone.
  load.mockClear();
  isPlaying(8);
  await seconds(1);
  expect(load).not.toHaveBeenCalled();
  await seconds(3);
  expect(load).toHaveBeenCalledTimes(1);

  // Acts out a reload, which begins at 0 again; once the metadata are there the player must return
  // to 8.
  film().currentTime = 0;
  fireEvent(film(), new Event("loadedmetadata"));
  expect(film().currentTime).toBe(8);

  // The stall goes on for 30 more seconds, yet two further reloads are the last.
  await seconds(30);
  expect(load).toHaveBeenCalledTimes(3);
});

test("only what a clip held of the backdrop is released", () => {
  const hold = vi.fn();
  render(<ZmVideo id="tour" />);
  fireEvent.playing(film());
  // The backdrop arrives after the clip has begun, so the first start found nothing to hold and
  // the pause must release nothing.
  publish({ zmBackdrop: { hold } });
  fireEvent.pause(film());
  expect(hold).not.toHaveBeenCalled();
  fireEvent.playing(film());
  // A second `playing` while the hold is on adds no call; unmounting then releases it once.
  fireEvent.playing(film());
  cleanup();
  expect(hold.mock.calls).toEqual([[true], [false]]);
});

test("the first film can be left only when it is stuck", async () => {
  const onDone = vi.fn();
  render(<ZmIntro id="intro" firstTime onDone={onDone} />);
  fireEvent.playing(film());
  // Beyond the limit of 2.5 seconds, which `playing` has called off.
  await seconds(3);
  fireEvent.keyDown(window, { key: "Escape" });
  expect(screen.queryByText("Skip intro")).toBeNull();
  // Longer than the fade of 420 ms, so an Escape wrongly obeyed would have reached `onDone` by
  // now.
  await seconds(1);
  expect(onDone).not.toHaveBeenCalled();
  cleanup();

  render(<ZmIntro id="intro" firstTime onDone={onDone} />);
  // No `playing` this time: the limit strikes, and the skip button appears and takes the focus.
  await seconds(2.5);
  expect(document.activeElement).toBe(screen.getByText("Skip intro"));
  fireEvent.keyDown(window, { key: "Escape" });
  await seconds(1);
  expect(onDone).toHaveBeenCalledTimes(1);
});

test("the film ends once and gives the page back", async () => {
  const onDone = vi.fn();
  // A value other than the empty default shows that the old one is put back and not just cleared.
  document.documentElement.style.overflow = "clip";
  const { unmount } = render(<ZmIntro id="intro" onDone={onDone} />);
  expect(document.documentElement.style.overflow).toBe("hidden");
  fireEvent.click(screen.getByText("Skip intro"));
  // The film ends during the fade after the skip; this second call of `finish` must do nothing.
  fireEvent.ended(film());
  await seconds(1);
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(localStorage.getItem("zm_intro_seen")).toBe("1");
  unmount();
  expect(document.documentElement.style.overflow).toBe("clip");
});
