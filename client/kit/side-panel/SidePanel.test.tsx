/*
 * Drives the side panel through a small host that opens it from a button and can put a dialog
 * above it. The tests act by focus and key events and then read the focused element, the body's
 * style and the accessibility roles. Host keeps both open states, so closing is proved by what its
 * callbacks unmount.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test } from "vitest";
import { Button } from "../buttons/Button";
import { ZmDialog } from "../dialog/ZmDialog";
import { Disclosure } from "../disclosure/Disclosure";
import { SidePanel } from "./SidePanel";

afterEach(cleanup);

function Host() {
  const [open, setOpen] = useState(false);
  const [asking, setAsking] = useState(false);
  return (
    <>
      <Button onClick={() => setOpen(true)}>Open</Button>
      {open && (
        <SidePanel
          title="Job"
          onClose={() => setOpen(false)}
          actions={<Button onClick={() => setAsking(true)}>Apply</Button>}
        >
          <Disclosure title="Skills">SQL</Disclosure>
          {asking && <ZmDialog title="Applied?" onClose={() => setAsking(false)} />}
        </SidePanel>
      )}
    </>
  );
}

const button = (name: string) => screen.getByRole("button", { name });
/**
 * Sends the key to whatever has the focus, as a browser would. The result is false once a handler
 * has prevented the default.
 */
const press = (key: string, shiftKey = false) =>
  fireEvent.keyDown(document.activeElement ?? document.body, { key, shiftKey });
/**
 * A fired click does not move the focus, so it is set first; otherwise the panel would have no
 * opener to give it back to.
 */
function use(name: string) {
  button(name).focus();
  fireEvent.click(button(name));
}

test("the focus goes in, stays in and comes back; meanwhile the page stands still", () => {
  render(<Host />);
  use("Open");
  expect(document.activeElement).toBe(button("Close"));
  expect(document.body.style.overflow).toBe("hidden");
  press("Tab", true);
  expect(document.activeElement).toBe(button("Apply"));
  press("Tab");
  expect(document.activeElement).toBe(button("Close"));
  // From the middle the browser moves on by itself.
  screen.getByText("Skills").closest("summary")?.focus();
  // True means that no handler prevented the default, so the step is left to the browser. The test
  // environment does not move the focus on Tab itself, so this is all that can be checked.
  expect(press("Tab")).toBe(true);
  press("Escape");
  expect(document.activeElement).toBe(button("Open"));
  expect(document.body.style.overflow).toBe("");
});

test("a dialog above it has the keys, also when nothing has the focus", () => {
  render(<Host />);
  use("Open");
  use("Apply");
  fireEvent.keyDown(document.body, { key: "Escape" });
  // The query by role alone throws when two dialogs are found, so this also proves that just the
  // upper one was closed.
  expect(screen.getByRole("dialog")).toBe(screen.getByRole("dialog", { name: "Job" }));
  expect(document.activeElement).toBe(button("Apply"));
});
