/*
 * Renders the whole evidence route over a faked backend and follows typed work through a change of
 * evidence and a reset. Both tests start from the same opened screen with two traces of work, one
 * in a field and one in storage, and then count how many are left.
 */
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { backendDouble } from "../../access/testing/backend-double";
import { send } from "../../common/events";
import { local } from "../../common/storage";
import { press } from "../../common/testing/hands";
import { OUT_OF_ORDER } from "../../workspace/testing/records";
import { EvidenceRoute } from "./EvidenceRoute";

afterEach(cleanup);

async function openWithTypedRole() {
  vi.stubGlobal("scrollTo", () => {});
  // Has to be stored before the render, because the route reads its mode while its first state is
  // made.
  local.writeText("zm_ce_mode", "all");
  const backend = backendDouble({
    ce_get_workspace: { cards: [], deliverables: [], evidence: { id: "e1" } },
    ce_resumes: { resumes: [] },
  });
  render(
    <EvidenceRoute
      atsState={null}
      go={() => {}}
      onDataDeleted={async () => {}}
      odalieDetached={false}
      onOdalieDetach={() => {}}
    />,
  );
  fireEvent.change(await screen.findByLabelText(/^Target role/), { target: { value: "Buyer" } });
  local.writeText("zm_quick_cv", "Mara Berg");
  return backend;
}

/**
 * Gives 2 while the typed role and the stored text are both there, and 0 once both are gone.
 */
const leftOver = () => [screen.queryByDisplayValue("Buyer"), local.readText("zm_quick_cv")].filter(Boolean).length;

test("all tools asks as such from its first request, and starts over when another evidence is in work", async () => {
  const backend = await openWithTypedRole();
  expect(backend.last("ce_get_workspace")?.body.mode).toBe("pro");
  act(() => send("zm:evidence-changed", { activeEvidenceId: "e2" }));
  expect(leftOver()).toBe(0);
});

test("a reset clears nothing until the backend has done it", async () => {
  const backend = await openWithTypedRole();
  backend.replies.ce_evidence_reset = OUT_OF_ORDER;
  press("Start this Evidence fresh");
  press("Start Fresh");
  await screen.findByText(OUT_OF_ORDER.error);
  // The refusal stops the reset before the local state is cleared, and the dialog stays open for
  // the second press.
  expect(leftOver()).toBe(2);

  backend.replies.ce_evidence_reset = { evidenceId: "e1" };
  press("Start Fresh");
  await waitFor(() => expect(leftOver()).toBe(0));
  expect(backend.last("ce_evidence_reset")?.body).toMatchObject({ evidenceId: "e1", confirm: "RESET" });
  expect(screen.queryByRole("dialog")).toBeNull();
});
