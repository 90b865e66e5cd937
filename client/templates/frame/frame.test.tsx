/*
 * Tests the frame and the printing by playing the part of the page: `tell` sends the messages that
 * a page document would send, with its id and window. Time is faked, so redraw delays and printing
 * timeouts pass at once. `show` renders a frame, gathers its swap events and hands back a way to
 * change its props.
 */
import { act, cleanup, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { rtSampleDoc } from "../../../core/pages/catalogue/sample-document";
import { CeTemplateFrame, type CeTemplateFrameProps } from "./CeTemplateFrame";
import { ceTemplatePrint } from "./print";

beforeEach(() => vi.useFakeTimers());
afterEach(() => {
  // Unmounts while the fake clock is still in place, so that timers are cleared by the clock that
  // made them.
  cleanup();
  vi.useRealTimers();
});

/**
 * The async form also lets promises settle between the timers.
 */
const after = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));
const frames = () => [...document.querySelectorAll("iframe")];
/**
 * The id is random, so it is read from the data in the page's own html.
 */
const idOf = ({ srcdoc }: HTMLIFrameElement) => /"id":"(\w+)"/.exec(srcdoc)?.[1];

/** The page in a frame tells the app something. */
function tell(frame: HTMLIFrameElement | undefined, message: object, rt = frame && idOf(frame)) {
  // The component finds the layer that speaks by this window, so the right id alone is not enough.
  const source = frame?.contentWindow ?? null;
  act(() => void window.dispatchEvent(new MessageEvent("message", { data: { rt, ...message }, source })));
}

const named = (name: string) => ({ ...rtSampleDoc("short"), identity: { name, headline: "" } });
const shownNames = () => frames().map(({ srcdoc }) => /<title>(.*)<\/title>/.exec(srcdoc)?.[1]);
const live = () => frames().filter((frame) => frame.dataset.rtLive === "1");

function show(props: Partial<CeTemplateFrameProps> = {}) {
  const frame = (more: Partial<CeTemplateFrameProps>) => (
    <CeTemplateFrame doc={named("One")} template={null} width={793.7} {...props} {...more} />
  );
  const { rerender, container } = render(frame({}));
  const wrapper = container.querySelector<HTMLElement>(".rt-frame");
  const swaps: unknown[] = [];
  wrapper?.addEventListener("rt-swap", (event) => event instanceof CustomEvent && swaps.push(event.detail.win));
  return { wrapper, swaps, change: (more: Partial<CeTemplateFrameProps>) => rerender(frame(more)) };
}

test("a burst of edits builds one new page, and the old one stays until the new one is painted", async () => {
  const onPages = vi.fn();
  const { swaps, change } = show({ onPages });
  tell(frames()[0], { type: "ready", pages: 2 });
  for (const name of ["Two", "Three", "Four"]) {
    change({ doc: named(name) });
    await after(50);
  }
  expect(shownNames()).toEqual(["One"]);
  // The last change came at 100 ms and 150 have passed; these 90 make the 140 ms of waiting full.
  await after(90);
  expect(shownNames()).toEqual(["One", "Four"]);
  const [old, next] = frames();
  expect(live()).toEqual([old]);

  tell(next, { type: "ready", pages: 3 });
  // "ready" gives the new page count but does not swap; only "painted" does.
  expect(live()).toEqual([old]);
  tell(next, { type: "painted" });
  expect(frames()).toEqual([next]);
  // This frame has left the document. Its id still matches, but no layer has its window, so the 9
  // is missing from the calls below.
  tell(old, { type: "ready", pages: 9 });
  tell(next, { type: "ready", pages: 4 });
  // The swap event is sent from a timeout of zero, so the clock has to move once.
  await after(0);
  expect(swaps).toEqual([next?.contentWindow]);
  expect(onPages.mock.calls).toEqual([[2], [3], [4]]);
});

test("only the page on show locates, and never a thumbnail", async () => {
  const onLocate = vi.fn();
  const { change } = show({ onLocate });
  tell(frames()[0], { type: "ready", pages: 1 });
  change({ doc: named("Two") });
  await after(140);
  const [shown, next] = frames();
  // Neither page is painted yet, so the first one counts as the one on show and this click is
  // dropped.
  tell(next, { type: "locate", s: 1 });
  // The right window with a foreign id is ignored as well.
  tell(shown, { type: "locate", s: 2 }, "rtother");
  tell(shown, { type: "locate", s: 3 });
  expect(onLocate.mock.calls).toEqual([[expect.objectContaining({ s: 3 })]]);
  expect(shown?.srcdoc).toContain('"locate":true');
  // Clears the first frame away, so that `frames()[0]` is the thumbnail.
  cleanup();
  show({ onLocate, thumb: true });
  expect(frames()[0]?.srcdoc).toContain('"locate":false');
});

test("the wrapper is as tall as its pages, and a page has no more rights than it needs", () => {
  const { wrapper } = show({ width: 396.85, maxPages: 2, title: "Mara" });
  const frame = screen.getByTitle("Mara");
  expect(frame.getAttribute("sandbox")).toBe("allow-scripts allow-modals");
  tell(frames()[0], { type: "ready", pages: 5 });
  expect(wrapper?.dataset.rtScale).toBe("0.5");
  // Five pages are capped at two, and two at half scale are as tall as one page with its gap,
  // rounded up.
  expect(wrapper?.style.height).toBe("1141px");
});

test("a preview that stops before the end says so for as long as it does; a thumbnail need not", () => {
  show();
  tell(frames()[0], { type: "ready", pages: 8, cut: "limit" });
  expect(screen.getByRole("status").textContent).toContain("ends after page 8");
  // The same count without `cut` is enough to take the notice away.
  tell(frames()[0], { type: "ready", pages: 8 });
  expect(screen.queryByRole("status")).toBeNull();
  cleanup();
  show({ thumb: true, maxPages: 1 });
  tell(frames()[0], { type: "ready", pages: 1, cut: "limit" });
  expect(screen.queryByRole("status")).toBeNull();
});

test("pages that lack something are not printed", async () => {
  // Not awaited yet: the promise settles only once the page has answered, and the frame is already
  // there to speak for.
  const printing = ceTemplatePrint(named("One"));
  const asked = vi.spyOn(frames()[0]?.contentWindow ?? window, "postMessage");
  tell(frames()[0], { type: "ready", pages: 300, cut: "limit" });
  await expect(printing).rejects.toThrow("longer than 300 pages");
  // Gives a late print request the time to show itself, and the frame the time to be removed.
  await after(1_000);
  expect(asked).not.toHaveBeenCalled();
  expect(frames()).toEqual([]);
});

test("printing asks once, however often the page lays itself out, and leaves nothing behind", async () => {
  const printed = vi.fn();
  void ceTemplatePrint(named("One")).then(printed);
  const [frame] = frames();
  const asked = vi.spyOn(frame?.contentWindow ?? window, "postMessage");
  tell(frame, { type: "ready", pages: 1 });
  // A second layout must not open a second print dialog.
  tell(frame, { type: "ready", pages: 2 });
  // A sandboxed page has an opaque origin that no address can name, hence the "*".
  expect(asked.mock.calls).toEqual([[{ rt: frame && idOf(frame), type: "print" }, "*"]]);
  await after(1_000);
  // Asking is not the end: the promise stays open until the page reports "afterprint".
  expect(printed).not.toHaveBeenCalled();
  tell(frame, { type: "afterprint" });
  await after(1_000);
  expect(printed).toHaveBeenCalledOnce();
  expect(frames()).toEqual([]);
});

test("a page that never answers ends the printing after three minutes", async () => {
  const printed = vi.fn();
  void ceTemplatePrint(named("One")).then(printed);
  // One second past the limit. The promise then resolves, it does not reject, and the frame is
  // gone.
  await after(181_000);
  expect(printed).toHaveBeenCalledOnce();
  expect(frames()).toEqual([]);
});
