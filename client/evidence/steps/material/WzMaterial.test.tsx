/*
 * Checks which résumé the material step opens on, what it sends to be checked, and what survives a
 * failure or a return. Each rendering test goes through `open`, which sets default replies on a
 * backend double; a test then swaps single replies before it presses a button. Unmounting with
 * `cleanup` and opening again stands for leaving the step and coming back, so anything found
 * afterwards was kept outside the component.
 */
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import type { AtsState } from "../../../../core/contract/ats";
import type { Workspace } from "../../../../core/contract/workspace";
import { ceClearEvidenceState } from "../../../access/evidence-state";
import { backendDouble, heldReply } from "../../../access/testing/backend-double";
import { keepHere } from "../../../ats/landing/checked-here";
import { ZM_ATS } from "../../../ats/pipeline/zm-ats";
import { checkAt } from "../../../ats/testing/backend-double";
import { press, type } from "../../../common/testing/hands";
import { DIAGNOSIS, OUT_OF_ORDER } from "../../../workspace/testing/records";
import { checkedResume, chooseFile, RESUME } from "../testing/steps";
import { firstSource } from "./source";
import { WzMaterial } from "./WzMaterial";

afterEach(cleanup);

/**
 * The reply for a résumé that belongs to the evidence already in work. The last test answers with
 * `startedNewResume: true` instead.
 */
const SAME = { startedNewResume: false, activeId: "r1" };
/**
 * Has both a diagnosis and a saved text, which is what lets the step offer the last check as long
 * as nothing is added.
 */
const CHECKED: Workspace = { target: {}, source_text: RESUME, diagnosis: DIAGNOSIS };

/**
 * `onChecked` has to return a promise, because the step drops its draft in a `then` on it.
 */
function open(ws: Workspace | undefined, atsState: AtsState | null = null) {
  const backend = backendDouble({ ce_sources: { sources: [] }, ce_diagnose: SAME });
  const [onChecked, setError] = [vi.fn(async () => {}), vi.fn()];
  render(<WzMaterial onSkip={() => {}} onBack={() => {}} {...{ ws, atsState, onChecked, setError }} />);
  return { backend, onChecked, setError };
}

/** Only notes have a box to tick. */
const tick = () => fireEvent.click(screen.getByRole("checkbox"));

// With equal texts the ATS check is shown, whatever its date here. With unlike texts the later one
// wins: the saved text beats a check of 1 March and loses to one of 9 March. With neither, the
// step starts on an empty drop zone.
test("the step opens on the résumé that was brought last", () => {
  const checkedAt = (updatedAt: string) => ({ ...checkedResume({}), updatedAt });
  const replaced = { ...CHECKED, source_text: `${RESUME}, and of twenty later` };
  expect(firstSource(CHECKED, checkedAt("2026-03-01T00:00:00Z"))).toBe("ats");
  expect(firstSource(replaced, checkedAt("2026-03-01T00:00:00Z"))).toBe("saved");
  expect(firstSource(replaced, checkedAt("2026-03-09T00:00:00Z"))).toBe("ats");
  expect(firstSource(undefined, null)).toBe("new");
});

test("a résumé that was checked on this device only is at hand, also once an evidence has begun", () => {
  keepHere({ check: checkAt("2026-03-01T00:00:00Z"), text: RESUME, fileName: "mine.pdf" });
  ceClearEvidenceState();
  open(undefined);
  screen.getByText("mine.pdf");
  expect(ZM_ATS.flowCheck(), "its score is not that of bare text").toMatchObject({ atsCheck: { score: 70 } });
  // What was kept lives outside the component, so `cleanup` does not remove it and the next tests
  // would find it.
  keepHere(null);
});

test("checking the same résumé again stays forced through a warning", async () => {
  const { backend, onChecked } = open(CHECKED);
  // Refuses until the request carries the acknowledgement. The second request must therefore still
  // have `force`, which was set by "Check again" and not by the warning's button.
  backend.replies.ce_diagnose = ({ acknowledgeSensitive }) =>
    acknowledgeSensitive ? SAME : { status: 409, needsAcknowledgement: true, warnings: ["a password"] };
  press("Check again");
  fireEvent.click(await screen.findByRole("button", { name: "I've checked it — continue" }));
  await waitFor(() => expect(onChecked).toHaveBeenCalledOnce());
  expect(backend.last("ce_diagnose")?.body).toMatchObject({ cvText: "", force: true, acknowledgeSensitive: true });
});

test("a note asks for a new check, and one that fails brings everything back", async () => {
  const { backend, setError } = open(CHECKED);
  // Holds the reply back, so that the test can look at the page while the check is still running.
  const held = heldReply();
  backend.replies.ce_diagnose = held.reply;
  expect(screen.queryByRole("checkbox")).toBeNull();
  type(screen.getByLabelText("Notes"), "Won the safety award");
  tick();
  press("Check my profile");
  screen.getByRole("heading", { name: "Reading your resume." });
  // Role queries pass over hidden elements, so this proves that the step's buttons are out of
  // reach, although they are still mounted.
  expect(screen.queryByRole("button")).toBeNull();

  await act(async () => held.send(OUT_OF_ORDER));
  // The box is still ticked because the step was hidden and not unmounted; a fresh mount would
  // start with it empty.
  await screen.findByRole("checkbox", { checked: true });
  expect(setError).toHaveBeenLastCalledWith(OUT_OF_ORDER.error);
  screen.getByDisplayValue("Won the safety award");
});

test("notes and a replaced résumé come back, until a check has taken them", async () => {
  const { backend } = open(CHECKED);
  backend.replies.ce_resume_prepare = SAME;
  type(screen.getByLabelText("Notes"), "Won the safety award");
  press("Replace");
  chooseFile("Resume file", "newer.txt", `${RESUME}, and of twenty later`);
  await screen.findByText("newer.txt");
  cleanup();

  const again = open(CHECKED);
  again.backend.replies.ce_resume_prepare = SAME;
  // The notes come back from the draft, but the tick does not and has to be given again.
  tick();
  press("Check my profile");
  await waitFor(() => expect(again.onChecked).toHaveBeenCalled());
  expect(again.backend.last("ce_diagnose")?.body).toMatchObject({
    notes: "Won the safety award",
    fileName: "newer.txt",
  });
  // Waits for the step to be visible again after its check, before it is unmounted.
  await screen.findByRole("checkbox");
  cleanup();

  // With the draft gone, the step opens on the saved résumé without notes, and so offers the last
  // check once more.
  open(CHECKED);
  screen.getByRole("button", { name: "Continue with your last check" });
});

test("the last check is not offered for another person's résumé", async () => {
  const { backend } = open(CHECKED, checkedResume({}));
  // Answers the preparation of the chosen file, so the step learns of the new résumé before any
  // check is pressed.
  backend.replies.ce_resume_prepare = { startedNewResume: true, activeId: "r2" };
  press("Replace");
  screen.getByRole("button", { name: "Keep last check" });
  chooseFile("Resume file", "jon.txt", RESUME.replace("Mara", "Jon"));
  await screen.findByText("jon.txt");
  expect(screen.queryByRole("button", { name: "Keep last check" })).toBeNull();
});
