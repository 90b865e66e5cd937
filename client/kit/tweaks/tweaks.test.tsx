/*
 * Checks the tweak helpers, the radio control and the panel's exchange with an embedding window.
 * The pure helpers are called directly with numbers and colours. The control and the panel are
 * rendered and judged by the text and labels on the page. In the host tests a mock stands in for
 * the parent window: messages dispatched on the window play what the host says, and the mock's
 * last call shows what it was told.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, describe, expect, test, vi } from "vitest";
import { TweakRadio } from "./controls";
import { TweaksPanel } from "./TweaksPanel";
import { insideWindow, isLight, scrubbed, segmentAt } from "./tweak-values";
import { useTweaks } from "./use-tweaks";

// The stubbed parent has to go as well, or the test for a page of its own would still find a host.
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

test("a dragged number keeps to its steps and bounds", () => {
  expect(scrubbed(1, 7, 0.1, {})).toBe(1.7);
  // Seven steps of 0.1 from 1 lead to 1.7, which the upper bound cuts to 1.5.
  expect(scrubbed(1, 7, 0.1, { max: 1.5 })).toBe(1.5);
  expect(scrubbed(56, -100, 2, { min: 40 })).toBe(40);
});

test("the segment under the pointer, also beside the track", () => {
  // Each of the two segments is 102 wide, so 101 falls in the first and 103 in the second.
  // Positions beside the track count for the nearest end.
  expect([-5, 2, 101, 103, 400].map((x) => segmentAt(x, 204, 2))).toEqual([0, 0, 0, 1, 1]);
});

test("the tick is dark on light colours", () => {
  const light = { "#ffffff": true, "#111111": false, "#fff": true, "#e8543f": false, white: true, "#ff": false };
  // The colour is passed as the message, so that a failure names the entry that broke.
  for (const [colour, expected] of Object.entries(light)) expect(isLight(colour), colour).toBe(expected);
});

test("the panel never leaves the window", () => {
  const panel = new DOMRect(0, 0, 280, 400);
  // The left-hand limit is 1000 - 280 - 16 = 704, and a negative bottom rises to the margin of 16.
  expect(insideWindow({ right: 900, bottom: -40 }, panel, 1000, 800)).toEqual({ right: 704, bottom: 16 });
  // The panel is larger than this window. The limit would be 200 - 280 - 16 = -96, and the margin
  // of 16 wins over it.
  expect(insideWindow({ right: 200, bottom: 200 }, panel, 200, 300)).toEqual({ right: 16, bottom: 16 });
});

test("long or many choices become a list that keeps the kind of the value", () => {
  const onChange = vi.fn();
  const { rerender } = render(
    <TweakRadio label="Corners" value="sharp" options={["rounded", "sharp"]} onChange={onChange} />,
  );
  expect(screen.getByText("sharp").getAttribute("aria-pressed")).toBe("true");

  rerender(<TweakRadio label="Columns" value={1} options={[1, 2, 3, 4]} onChange={onChange} />);
  // A DOM value is text, so the control has to find the option 3 behind "3" again.
  fireEvent.change(screen.getByLabelText("Columns"), { target: { value: "3" } });
  expect(onChange).toHaveBeenCalledWith(3);
});

function Page() {
  const [values, setTweak] = useTweaks({ size: 1 });
  return (
    <TweaksPanel>
      <button type="button" onClick={() => setTweak("size", values.size + 1)}>
        {`Size ${values.size}`}
      </button>
    </TweaksPanel>
  );
}

describe("with a design host", () => {
  const host = { postMessage: vi.fn() };
  const hear = (type: string, source: unknown = host) =>
    act(() => {
      const message = new MessageEvent("message", { data: { type }, origin: "https://design.example" });
      // The constructor takes only real windows, ports or workers as a source, so the mock is put
      // on afterwards.
      Object.defineProperty(message, "source", { value: source });
      window.dispatchEvent(message);
    });

  test("the panel opens for the parent window only, which then hears every change", () => {
    vi.stubGlobal("parent", host);
    render(<Page />);
    // No message has come in yet, so there is no origin to address; later messages go to the
    // origin that the host wrote from.
    expect(host.postMessage).toHaveBeenLastCalledWith({ type: "__edit_mode_available" }, "*");

    hear("__activate_edit_mode", { postMessage: vi.fn() });
    expect(screen.queryByText("Size 1")).toBeNull();

    hear("__activate_edit_mode");
    fireEvent.click(screen.getByText("Size 1"));
    expect(screen.getByText("Size 2")).toBeTruthy();
    expect(host.postMessage).toHaveBeenLastCalledWith(
      { type: "__edit_mode_set_keys", edits: { size: 2 } },
      "https://design.example",
    );

    fireEvent.click(screen.getByLabelText("Close tweaks"));
    expect(screen.queryByText("Size 2")).toBeNull();
    expect(host.postMessage).toHaveBeenLastCalledWith({ type: "__edit_mode_dismissed" }, "https://design.example");
  });

  test("a page of its own never shows the panel", () => {
    render(<Page />);
    // Without the stub the parent is the window itself, so this source does equal the parent and
    // the panel must still stay shut.
    hear("__activate_edit_mode", window);
    expect(screen.queryByText("Size 1")).toBeNull();
  });
});
