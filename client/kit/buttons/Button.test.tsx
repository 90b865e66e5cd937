/*
 * Follows one press on a submit button through its form, first busy and then idle, with a single
 * spy as both click and submit handler.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { Button } from "./Button";

afterEach(cleanup);

test("a busy button can hold the focus, and its press reaches neither its handler nor its form", () => {
  // Cancelling the submit keeps jsdom from attempting a form submission, which it does not
  // implement.
  const heard = vi.fn((event) => event.type === "submit" && event.preventDefault());
  const form = (busy: boolean) => (
    <form onSubmit={heard}>
      <Button type="submit" busy={busy} disabled={busy} onClick={heard}>
        Save
      </Button>
    </form>
  );
  const { rerender } = render(form(true));
  const button = screen.getByRole("button", { busy: true });
  button.focus();
  fireEvent.click(button);
  expect(document.activeElement).toBe(button);
  expect(heard).not.toHaveBeenCalled();

  rerender(form(false));
  fireEvent.click(button);
  // One call is the click, the other the submit that follows it.
  expect(heard).toHaveBeenCalledTimes(2);
});
