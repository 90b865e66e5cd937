/*
 * Renders dialogs into the test document and checks focus, keys, closing and the picture column by
 * what the DOM then shows. The global `Image` is replaced by a class that records its instances in
 * `probes`, so no picture loads by itself; a test calls `onload` when one is to arrive. The list
 * and the class are set up anew before each test, and the dialogs are unmounted after it.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ZmDialog } from "./ZmDialog";

/** Pictures that the dialog probes; a test decides when one arrives. */
let probes: { src: string; onload?: () => void }[] = [];

beforeEach(() => {
  probes = [];
  vi.stubGlobal(
    "Image",
    class {
      src = "";
      constructor() {
        probes.push(this);
      }
    },
  );
});

afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

/**
 * Searched in the whole document, because the dialog renders through a portal into the body. With
 * several dialogs it finds just the first.
 */
const backdrop = () => document.querySelector(".zmd-back") as HTMLElement;
const focused = () => document.activeElement?.textContent;

/** A page whose one button opens the question. */
function Page() {
  const [open, setOpen] = useState(false);
  return (
    <>
      <button type="button" onClick={() => setOpen(true)}>
        Delete
      </button>
      {open && (
        <ZmDialog
          title="Delete it?"
          onClose={() => setOpen(false)}
          actions={
            <>
              <button type="button">Keep</button>
              <button type="button" className="btn btn-coral">
                Really delete
              </button>
            </>
          }
        />
      )}
    </>
  );
}

test("opening focuses the main action and closing gives the focus back", () => {
  render(<Page />);
  const opener = screen.getByText("Delete");
  // `fireEvent.click` does not move the focus, so the opener gets it by hand before the dialog
  // mounts and remembers where it was.
  opener.focus();
  fireEvent.click(opener);

  expect(screen.getByRole("dialog", { name: "Delete it?" })).toBeTruthy();
  // "Keep" stands first in the row, yet `FIRST_FOCUS` looks for an enabled coral button before it
  // takes another.
  expect(focused()).toBe("Really delete");

  fireEvent.keyDown(screen.getByText("Keep"), { key: "Escape" });
  expect(screen.queryByRole("dialog")).toBeNull();
  expect(document.activeElement).toBe(opener);
});

test("Escape closes the top dialog also when nothing has the focus any more", () => {
  const [closeLower, closeUpper] = [vi.fn(), vi.fn()];
  render(<ZmDialog title="Lower" onClose={closeLower} />);
  render(<ZmDialog title="Upper" onClose={closeUpper} />);
  // Sent to the body, the key passes neither card's own listener. Both document listeners hear it,
  // but only the one whose card is last in `openLayers()` acts, hence the counts 0 and 1.
  fireEvent.keyDown(document.body, { key: "Escape" });
  expect([closeLower.mock.calls.length, closeUpper.mock.calls.length]).toEqual([0, 1]);
});

test("Tab stays inside and passes over disabled controls", () => {
  render(
    <ZmDialog
      title="Fields"
      actions={
        <>
          <button type="button">Last</button>
          <button type="button" disabled>
            Off
          </button>
        </>
      }
    >
      <input aria-label="First" />
    </ZmDialog>,
  );
  expect(focused()).toBe("Last");
  // `fireEvent` returns false when the default was prevented, so the dialog moved the focus
  // itself. "Off" is disabled, which makes "Last" the end of the circle.
  expect(fireEvent.keyDown(screen.getByText("Last"), { key: "Tab" })).toBe(false);
  expect(document.activeElement).toBe(screen.getByLabelText("First"));
  expect(fireEvent.keyDown(screen.getByLabelText("First"), { key: "Tab", shiftKey: true })).toBe(false);
  expect(focused()).toBe("Last");
});

test("only a press that starts on the backdrop closes", () => {
  const onClose = vi.fn();
  render(
    <ZmDialog title="Form" onClose={onClose}>
      <p>Text</p>
    </ZmDialog>,
  );
  // A drag out of the card, as when selecting text. The press bubbles up from the paragraph, so
  // target and currentTarget differ at the backdrop, and the later click there does not count.
  fireEvent.mouseDown(screen.getByText("Text"));
  fireEvent.mouseUp(backdrop());
  fireEvent.click(backdrop());
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.mouseDown(backdrop());
  expect(onClose).toHaveBeenCalledTimes(1);
});

test("without a way out nothing closes, and Escape still reaches nothing around the dialog", () => {
  const outside = vi.fn();
  // Bubbling reaches the window last, so this would hear an Escape that the card let through. The
  // card stops the event before it calls `close`, even with no `onClose` to run.
  window.addEventListener("keydown", outside);
  render(<ZmDialog title="Saving" actions={<button type="button">Wait</button>} />);
  fireEvent.mouseDown(backdrop());
  fireEvent.keyDown(screen.getByText("Wait"), { key: "Escape" });
  window.removeEventListener("keydown", outside);
  expect(screen.getByRole("dialog")).toBeTruthy();
  expect(screen.queryByLabelText("Close")).toBeNull();
  expect(outside).not.toHaveBeenCalled();
});

test("keys and presses of a dialog inside another one leave the outer one alone", () => {
  const closed: string[] = [];
  render(
    <ZmDialog title="Outer" onClose={() => closed.push("outer")}>
      <ZmDialog title="Inner" onClose={() => closed.push("inner")} actions={<button type="button">Fine</button>} />
    </ZmDialog>,
  );
  // Escape is heard natively and follows the DOM, where the two overlays are siblings. The press
  // below goes through React, which also hands it to the outer backdrop's handler; there the
  // target is the inner backdrop, so nothing closes.
  fireEvent.keyDown(screen.getByText("Fine"), { key: "Escape" });
  const innerBackdrop = screen.getByRole("dialog", { name: "Inner" }).parentElement;
  if (innerBackdrop) fireEvent.mouseDown(innerBackdrop);
  expect(closed).toEqual(["inner", "inner"]);
});

test("the drawing shows until its own picture has loaded", () => {
  const { rerender } = render(<ZmDialog title="One" art="account" />);
  rerender(<ZmDialog title="One" art="reset" />);
  expect(probes.map((probe) => probe.src)).toEqual(["art/account.webp", "art/reset.webp"]);

  // The picture of the former `art` arrives late and must not replace the drawing, since the
  // column now waits for the second one.
  act(() => probes[0]?.onload?.());
  expect(document.querySelector(".zmd-art svg")).toBeTruthy();

  act(() => probes[1]?.onload?.());
  expect(document.querySelector(".zmd-art.drawn img")?.getAttribute("src")).toBe("art/reset.webp");
});

test("media takes the picture column and asks for no picture; unknown drawings show the designs", () => {
  render(<ZmDialog title="Film" media={<b>Reel</b>} anim={{ bg: "red", svg: <svg aria-hidden="true" /> }} />);
  expect(document.querySelector(".zmd-art.media")?.textContent).toBe("Reel");
  expect(probes).toHaveLength(0);
  cleanup();
  render(<ZmDialog title="Shelf" art="shelf" />);
  expect(probes[0]?.src).toBe("art/templates.webp");
});

test("Tab does not slip out backwards through a choice whose first option is not the chosen one", () => {
  render(
    <ZmDialog title="Which one?" actions={<button type="button">Go on</button>}>
      <input type="radio" name="kind" />
      <input type="radio" name="kind" defaultChecked />
    </ZmDialog>,
  );
  const chosen = screen.getByRole("radio", { checked: true });
  // A group of radio buttons has one Tab stop, the chosen option. If the circle began at the
  // unchosen first one, Shift+Tab on the chosen one would not count as the edge and would leave
  // the dialog.
  fireEvent.keyDown(screen.getByRole("button"), { key: "Tab" });
  expect(document.activeElement).toBe(chosen);
  fireEvent.keyDown(chosen, { key: "Tab", shiftKey: true });
  expect(focused()).toBe("Go on");
});
