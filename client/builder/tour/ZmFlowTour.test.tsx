/*
 * Runs the tour on fake timers through two stages, to show that a later stage takes over the
 * dialog while one already seen neither replaces it nor restarts its time.
 */
import { act, render, screen } from "@testing-library/react";
import { expect, onTestFinished, test, vi } from "vitest";
import { ZmFlowTour } from "./ZmFlowTour";

test("each stage is explained once, and closes three minutes after it opened whatever came since", () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { rerender } = render(<ZmFlowTour stage="welcome" />);
  act(() => vi.advanceTimersByTime(100_000));
  rerender(<ZmFlowTour stage="reading" />);
  act(() => vi.advanceTimersByTime(100_000));
  rerender(<ZmFlowTour stage="welcome" />);
  expect(screen.queryByRole("dialog", { name: "Reading your file" })).not.toBeNull();
  // "reading" opened at 100 s; now it is 280 s, exactly its 180 s later.
  act(() => vi.advanceTimersByTime(80_000));
  rerender(<ZmFlowTour stage="reading" />);
  expect(screen.queryByRole("dialog")).toBeNull();
});
