/*
 * Draws a drop zone with recording callbacks and checks when it takes a press or a file, and how
 * its title follows a file held above it. `draw` lets a case override the props and returns the
 * callbacks with the zone's button.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { DropZone, type DropZoneProps } from "./DropZone";

afterEach(cleanup);

const first = new File(["Ann"], "first.txt");
const dragged = { dataTransfer: { types: ["Files"], files: [first, new File(["Bob"], "second.txt")] } };

function draw(props: Partial<DropZoneProps> = {}) {
  const host = { onFile: vi.fn(), onChoose: vi.fn() };
  render(<DropZone title="Drop it here" overTitle="Let go" hint="Up to 8 MB" {...host} {...props} />);
  return { ...host, zone: screen.getByRole("button") };
}

test.each([
  ["an idle zone takes", {}, 1],
  ["a busy zone refuses", { busy: true }, 0],
  ["a busy zone that may be interrupted takes", { busy: true, interruptible: true }, 1],
])("%s a press and the first dropped file, which the browser never opens", (_, props, times) => {
  const { zone, onFile, onChoose } = draw(props);
  fireEvent.click(zone);
  // False means the default was prevented. That must hold for the busy zone too, or the browser
  // would open the refused file.
  const leftToBrowser = fireEvent.drop(zone, dragged);
  expect(leftToBrowser).toBe(false);
  expect(onChoose).toHaveBeenCalledTimes(times);
  expect(onFile.mock.calls.map(([file]) => file.name)).toEqual(Array(times).fill(first.name));
});

test("it answers a file held above it until that really leaves", () => {
  const { zone } = draw();
  const leaveFor = (relatedTarget: Element) =>
    fireEvent(zone, new MouseEvent("dragleave", { bubbles: true, relatedTarget }));
  fireEvent.dragEnter(zone, dragged);
  // The pointer moves onto the hint inside the zone, which also fires dragleave; only a
  // `relatedTarget` outside the zone ends the hover.
  leaveFor(screen.getByText("Up to 8 MB"));
  expect(zone.textContent).toContain("Let go");
  leaveFor(document.body);
  expect(zone.textContent).toContain("Drop it here");
});
