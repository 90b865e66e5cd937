/*
 * Renders the whole screen against a scripted backend. The tests cover how steps are judged, what
 * a save does to typing that goes on meanwhile, and whether unsaved text survives a change of tab.
 * `open` sets the replies, and `send` plays the voice agent.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { backendDouble, heldReply } from "../../access/testing/backend-double";
import { send } from "../../common/events";
import { cardOf, DIAGNOSIS, OUT_OF_ORDER } from "../testing/records";
import { CareerScreen } from "./CareerScreen";

afterEach(() => {
  // The open tab and the typed drafts are kept in storage, so without clearing it a test would
  // start from what the one before left.
  cleanup();
  localStorage.clear();
  sessionStorage.clear();
});

function open(replies: Parameters<typeof backendDouble>[0]) {
  vi.stubGlobal("scrollTo", () => {});
  const backend = backendDouble(replies);
  render(<CareerScreen atsState={null} go={() => {}} onDataDeleted={async () => {}} />);
  return backend;
}

const statuses = () => [...document.querySelectorAll(".ce-stop .step-text > span")].map((word) => word.textContent);
const roles = () => screen.findByLabelText(/^Target role/);

test("unconfirmed cards and a LinkedIn pack finish no step, and the voice agent finds the tab that it asks for", async () => {
  const workspace = { target: { roles: "Buyer" }, diagnosis: DIAGNOSIS };
  open({
    ce_get_workspace: {
      workspace,
      cards: [cardOf("a")],
      deliverables: [{ kind: "linkedin_pack" }],
      evidence: { id: "e" },
    },
  });
  await screen.findByRole("button", { name: "Go to Evidence vault" });
  // Roles and a diagnosis finish the first two steps. The only card is unconfirmed, so the vault
  // comes next, and the pack alone leaves Deliverables, the sixth, at “To do”.
  expect(statuses()).toEqual(["Done", "Done", "Next", "Optional", "To do", "To do", "Optional"]);

  act(() => send("zm:career-tab", { tab: "outputs" }));
  // No tab has this id, so the request is ignored and Deliverables stays open.
  act(() => send("zm:career-tab", { tab: "settings" }));
  expect(document.querySelector(".ce-wrap .ce-stop.cur")?.textContent).toContain("Deliverables");
});

test("after a failed load the target can be saved, and what is typed meanwhile stays unsaved", async () => {
  const held = heldReply();
  // Holding the reply back lets the second edit fall between the request and its answer.
  const backend = open({ ce_get_workspace: OUT_OF_ORDER, ce_save_target: held.reply });
  await screen.findByText(OUT_OF_ORDER.error);
  fireEvent.change(await roles(), { target: { value: "Buyer" } });
  fireEvent.click(screen.getByRole("button", { name: "Save target" }));
  fireEvent.change(await roles(), { target: { value: "Buyer, Planner" } });
  await act(async () => held.send({}));
  await screen.findByRole("button", { name: "Go to Import & diagnose" });
  screen.getByText("Unsaved changes");
  // An empty text would clear what is stored.
  expect(Object.values(backend.last("ce_save_target")?.body.target ?? [""])).not.toContain("");
});

test("what is typed and not saved yet is there after a look at another tab", async () => {
  open({
    ce_get_workspace: { workspace: { target: { roles: "Buyer" } }, cards: [], deliverables: [] },
    ce_sources: {},
  });
  fireEvent.change(await roles(), { target: { value: "Planner" } });
  act(() => send("zm:career-tab", { tab: "import" }));
  fireEvent.change(await screen.findByLabelText("Notes (optional)"), { target: { value: "Ran the stocktake" } });
  // Going back mounts the form anew, so “Planner” can only come from the kept draft.
  act(() => send("zm:career-tab", { tab: "target" }));
  await screen.findByDisplayValue("Planner");
  screen.getByText("Unsaved changes");
  act(() => send("zm:career-tab", { tab: "import" }));
  await screen.findByDisplayValue("Ran the stocktake");
});
