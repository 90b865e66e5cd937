/*
 * Renders the whole wizard against a backend double and judges it by what a person would see: the
 * step marked current, the ticks, the notices and the requests that were asked. Most tests go
 * through openAt, which puts a step into storage, serves a given workspace and waits until the
 * page has loaded. The PDF check is replaced for the whole module, so a test that depends on its
 * outcome sets one itself. Media queries and scrolling are stubbed before each test, and the
 * module-wide run is dropped, so that no test sees the run of another.
 */
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { AtsState } from "../../../core/contract/ats";
import type { CareerWorkspace } from "../../../core/contract/workspace";
import { ZMAuth } from "../../access/auth";
import { backendDouble } from "../../access/testing/backend-double";
import { local } from "../../common/storage";
import { press } from "../../common/testing/hands";
import { cardOf, DIAGNOSIS, OUT_OF_ORDER } from "../../workspace/testing/records";
import { wzCheckDoc, wzCheckGenerated } from "../recheck/check";
import { dropRun } from "../run/generation";
import { checkedResume, RESUME } from "../steps/testing/steps";
import { listed, written } from "../testing/documents";
import { CareerWizard } from "./CareerWizard";

// Vitest lifts this call above the imports, so the wizard already receives these doubles when it
// is loaded. The upload score is a plain function and not a vi.fn, so vi.resetAllMocks leaves its
// 70 alone.
vi.mock("../recheck/check", () => ({
  wzPrepareChecks() {},
  wzCheckDoc: vi.fn(),
  wzCheckGenerated: vi.fn(),
  wzUploadScore: () => 70,
}));

const EMPTY: CareerWorkspace = { cards: [], deliverables: [], evidence: { id: "e1" } };
/**
 * A role and nothing else: reachableStep stops at the material, step 1.
 */
const WITH_GOAL = { ...EMPTY, workspace: { target: { roles: "Buyer", language: "en" }, source_text: "" } };
/**
 * The diagnosis alone makes every step reachable, the package included. The confirmed card is what
 * the later steps have to show.
 */
const CHECKED = {
  ...EMPTY,
  workspace: { ...WITH_GOAL.workspace, diagnosis: DIAGNOSIS },
  cards: [cardOf("c1", { confidence: "confirmed" })],
};

/**
 * Read each time matchMedia is called, so a test has to set it before it opens the wizard.
 */
let isWide = false;
beforeEach(() => {
  isWide = false;
  dropRun();
  vi.resetAllMocks();
  vi.stubGlobal("scrollTo", () => {});
  vi.stubGlobal("matchMedia", () => ({ matches: isWide, addEventListener() {}, removeEventListener() {} }));
  Element.prototype.scrollIntoView = () => {};
});
afterEach(() => {
  // Unmounting comes before the real clock returns, so that effects cancel their timers on the
  // clock that started them.
  cleanup();
  vi.useRealTimers();
});

/**
 * Storage is written before the render because useWizard reads the kept step as its initial state.
 * The given replies are spread last and so win over the standard ones.
 */
async function openAt(step: string, work: object, replies = {}, atsState: AtsState | null = null) {
  local.writeText("zm_wiz_step", step);
  local.writeText("zm_evidence_intro_v1", "1");
  const backend = backendDouble({ ce_get_workspace: work, ce_waiting_answers: { waiting: [] }, ...replies });
  const nothing = async () => {};
  const handlers = { go: nothing, onAdvanced: nothing, onDataDeleted: nothing, onOdalieDetach: nothing };
  render(<CareerWizard atsState={atsState} odalieDetached={false} {...handlers} />);
  // The heading exists only once the spinner is gone, and CareerWizard then focuses it. Its focus
  // therefore shows that the work has loaded, or has failed to.
  await waitFor(() => expect(document.activeElement?.className).toBe("wz-h"));
  return backend;
}

const currentStep = () => screen.getByRole("button", { current: "step" }).querySelector("strong")?.textContent;

// 2.5 is no integer and 7 lies beyond the package at 5, so keptStep falls back to the goal for
// both. With only a role, step 5 is lowered to min(5, 1) = 1. A workspace that cannot be loaded
// lowers nothing, so 3 stays.
test.each([
  ["3", CHECKED, "Is this true?"],
  ["2.5", CHECKED, "Your goal"],
  ["7", CHECKED, "Your goal"],
  ["5", WITH_GOAL, "Your material"],
  ["5", EMPTY, "Your goal"],
  ["3", OUT_OF_ORDER, "Is this true?"],
])("the kept step %s opens no further than the work reaches, and stays kept (%#)", async (kept, work, shown) => {
  await openAt(kept, work);
  // Lowering the step after loading sets state only. The stored value changes when the person
  // moves, so a later visit can still open where they had been.
  expect([currentStep(), local.readText("zm_wiz_step")]).toEqual([shown, kept]);
});

test("another evidence than the device's starts at the goal", async () => {
  // The workspace carries the evidence e1 and would allow step 3, so it is the differing id that
  // leads back to the goal.
  local.writeText("zm_evidence_id", "earlier");
  await openAt("3", CHECKED);
  expect(currentStep()).toBe("Your goal");
});

test.each([
  ["a version of the checked résumé", `${RESUME}, and of twenty later`, "Supervisor"],
  ["somebody else's résumé", "Jon Dahl\nNurse\nRan the night ward at St Olav's hospital", ""],
])("the goal is taken from the check only for its own résumé: %s", async (_, source_text, role) => {
  // The stored target is empty, so a role in the field can come only from the check.
  await openAt(
    "0",
    { ...EMPTY, workspace: { target: {}, source_text } },
    {},
    checkedResume({ headline: "Supervisor" }),
  );
  expect(screen.getByLabelText<HTMLInputElement>("Target role").value).toBe(role);
});

test("steps that the guide led past are not ticked", async () => {
  await openAt("0", WITH_GOAL);
  fireEvent.click(screen.getByText("How Evidence works"));
  press("Choose your documents");
  const ticked = [...document.querySelectorAll(".stepper .done strong")].map(({ textContent }) => textContent);
  // The guide jumps to step 4 although the work reaches only step 1. The steps between have no
  // summary, so the rail leaves them without a tick.
  expect([currentStep(), ticked]).toEqual(["Your documents", ["Your goal"]]);
});

test("a choice that waited for the sign-in is left to the tab that the person looks at", async () => {
  const payload = { sel: ["ats_resume"], langs: ["en"], caseCard: "" };
  local.writeJson("zm_wiz_auth_package", {
    kind: "create_package_after_auth",
    payload,
    expiresAt: Date.now() + 60_000,
  });
  const signedIn = vi.spyOn(ZMAuth, "signedIn").mockReturnValue(true);
  // While the tab counts as hidden, useWizard does not even look for the kept choice.
  const hidden = vi.spyOn(document, "hidden", "get").mockReturnValue(true);
  await openAt("4", CHECKED, { ce_save_target: OUT_OF_ORDER });
  // Lets pending effects and promises run, so that a choice taken too early would be gone by the
  // next line.
  await act(async () => {});
  expect(local.readText("zm_wiz_auth_package")).not.toBeNull();
  hidden.mockRestore();
  // Restoring the property tells nobody, so the event has to be sent by hand.
  fireEvent(document, new Event("visibilitychange"));
  // Saving the target is set to fail, and this notice comes from onNotBegun: it proves that the
  // creation was started after all.
  await screen.findByText(/^Your preferences could not be saved/);
  signedIn.mockRestore();
});

test("a résumé that the voice agent saved leads to the package; any other document does not", async () => {
  // A promise that never settles keeps the check of the new résumé pending for the whole test.
  vi.mocked(wzCheckGenerated).mockReturnValue(new Promise(() => {}));
  await openAt("3", CHECKED);
  const tell = (detail: object) => fireEvent(window, new CustomEvent("zm:odalie-deliverable-saved", { detail }));
  tell(written("t", { kind: "tailored_resume" }));
  expect(currentStep()).toBe("Is this true?");
  tell(written("a"));
  // The same document is announced twice, and must still be listed once.
  tell(written("a"));
  expect(screen.getAllByRole("button", { name: "Open ATS resume (English)" })).toHaveLength(1);
});

test("each version that has no score of its own is checked once, also when that fails", async () => {
  // Its score belongs to revision 2 while the document is at 3, so it counts as having none.
  const changed = listed("changed", { revision: 3, atsRevision: 2, atsScore: 80 });
  const scored = listed("scored", { language: "de", atsRevision: 1, atsScore: 62 });
  vi.mocked(wzCheckGenerated).mockRejectedValue(new Error("No printer."));
  await openAt("5", { ...CHECKED, deliverables: [changed, scored] });
  expect((await screen.findByText(/^PDF check unavailable/)).title).toBe("No printer.");
  screen.getByText(/^Your source upload scored 70\./);
  // The exact list also rules out a second attempt after the rejection.
  expect(vi.mocked(wzCheckGenerated).mock.calls.map(([{ id }]) => id)).toEqual(["changed"]);
});

test("the main language's résumés are rewritten; when the second fails, the page still learns of the first", async () => {
  const score = { atsRevision: 1, atsScore: 80 };
  // The list order is r before a, yet the requests below must come as a, then r. The Thai one is
  // left out because the main language is English.
  const deliverables = [
    listed("thai", { language: "th", ...score }),
    listed("r", { kind: "recruiter_resume", ...score }),
    listed("a", score),
  ];
  vi.mocked(wzCheckDoc, { partial: true }).mockResolvedValue({ score: 80 });
  const ce_doc_rewrite = ({ id }: { id: string }) => (id === "a" ? { rewritten: true, still: [] } : OUT_OF_ORDER);
  const backend = await openAt("5", { ...CHECKED, deliverables }, { ce_doc_rewrite });
  press("Rewrite both resumes");
  await screen.findByText(OUT_OF_ORDER.error);
  // The last request must be for the workspace: the reload has to happen although the second
  // rewrite failed.
  await waitFor(() => expect(backend.asked.at(-1)?.what).toBe("ce_get_workspace"));
  expect(backend.asked.filter(({ what }) => what === "ce_doc_rewrite").map(({ body }) => body.id)).toEqual(["a", "r"]);
  expect(screen.queryByRole("dialog")).toBeNull();
});

test("the stage opens by itself and hides after five idle minutes, but not under an open editor", async () => {
  isWide = true;
  // The fake clock also moves along with real time; otherwise waitFor and the findBy queries could
  // hang.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const deliverables = [listed("a", { atsRevision: 1, atsScore: 80 })];
  await openAt("5", { ...CHECKED, deliverables }, { ce_get_deliverable: { deliverable: written("a") } });
  const stage = () => document.querySelector(".wz-viewer.staged");
  const wait = (minutes: number) => act(() => vi.advanceTimersByTime(minutes * 60_000));
  await waitFor(() => expect(stage()).not.toBeNull());

  // Four idle minutes, then the wheel starts the count anew, so four more stay below five. The
  // next four make eight since the wheel, and only the open dialog keeps the stage. Once that is
  // gone, five minutes hide it.
  wait(4);
  fireEvent.wheel(stage() ?? document);
  wait(4);
  const editor = render(<div role="dialog" aria-modal="true" />);
  wait(4);
  expect(stage()).not.toBeNull();
  editor.unmount();
  wait(5);
  expect(stage()).toBeNull();
  press("Show the preview of your ats resume");
  expect(stage()).not.toBeNull();
});
