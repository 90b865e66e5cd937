/*
 * Presses the copy button twice, with a clipboard that refuses the first write and accepts the
 * second.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { CeCopy } from "./widgets";

afterEach(cleanup);

test("only a text that is on the clipboard counts as copied", async () => {
  // The order matters: the rejection serves the first press, the success the second.
  const writeText = vi.fn().mockRejectedValueOnce(new Error("blocked")).mockResolvedValueOnce(undefined);
  vi.stubGlobal("navigator", { clipboard: { writeText } });
  render(<CeCopy text="Buyer" />);
  fireEvent.click(screen.getByText("Copy"));
  await vi.waitFor(() => expect(writeText).toHaveBeenCalledOnce());
  expect(screen.queryByText("Copied")).toBeNull();
  fireEvent.click(screen.getByText("Copy"));
  await screen.findByText("Copied");
  // Puts the real `navigator` back for whatever runs next.
  vi.unstubAllGlobals();
});
