/*
 * Opens and closes the workspace twice and checks that a component drawn through the hook's mount
 * is on the page only in between.
 */
import { act, cleanup, render, screen } from "@testing-library/react";
import { createPortal } from "react-dom";
import { afterEach, expect, test, vi } from "vitest";
import { useWorkspaceMount } from "./use-workspace-mount";
import { ZMMedia } from "./viewer";

afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

function Editor() {
  const mount = useWorkspaceMount();
  return mount ? createPortal(<p>Editor</p>, mount) : null;
}

test("a screen is drawn while the surface is there, also the second time", () => {
  vi.useFakeTimers();
  render(<Editor />);
  for (let time = 0; time < 2; time++) {
    expect(screen.queryByText("Editor")).toBeNull();
    act(() => void ZMMedia.openWorkspace());
    // Finding the viewer's root above the text proves that the portal leads into the viewer, not
    // into the test's own container.
    expect(screen.getByText("Editor").closest(".zmm")).toBeTruthy();
    act(() => {
      ZMMedia.close();
      // Runs whatever closing has put on a timer, so that the next round starts from a finished
      // close.
      vi.advanceTimersByTime(1_000);
    });
  }
});
