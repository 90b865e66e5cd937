/*
 * Drives `ceApi` against a backend double and checks both directions: what a request carries
 * (headers, owner key, evidence id) and what its reply changes on the device (the evidence in
 * work, the stored keys, the events sent). State outlives a single call in three places,
 * localStorage, the window's evidence id and the phone bridge, so it is reset before each test.
 * The closing block is only compiled: it holds the type errors that the cast at the top would
 * otherwise hide.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { ACTIONS } from "../../core/contract/actions/all";
import { listen } from "../common/events";
import { ZMAuth } from "./auth";
import { CE_EVIDENCE_ACTIONS, ceApi as typedApi } from "./ce-api";
import { ZMCV } from "./cv-api";
import { ceCheckPackage, ceEvidenceId, ceSetEvidenceId } from "./evidence-state";
import { backendDouble, heldReply, NOBODY, sessionOf } from "./testing/backend-double";

/** As a script from outside calls it: with any name and any fields. */
const ceApi = typedApi as (action: string, fields?: object) => Promise<unknown>;

beforeEach(() => {
  localStorage.clear();
  // The id in work lives on the window, not in localStorage, so clearing the storage alone would
  // let one test's evidence reach the next.
  ceSetEvidenceId(null);
  window.ZMMobile = undefined;
});

/**
 * Nobody is signed in by default. The given replies are spread last, so a test can also replace
 * the session's answer.
 */
const backendWith = (replies: Parameters<typeof backendDouble>[0] = {}) =>
  backendDouble({ "/auth/session": NOBODY, ...replies });

test("a request that waited for the session belongs to the account", async () => {
  const session = heldReply();
  const backend = backendWith({ "/auth/session": session.reply });
  // The call starts while the session's answer is still held back. The owner key and the token
  // must therefore be read after the wait; read at the time of the call, they could not name the
  // account.
  const answer = ceApi("ce_get_workspace");
  session.send(sessionOf("ann"));
  await answer;
  const sent = backend.last("ce_get_workspace");
  expect(sent?.headers.get("x-zm-auth")).toBe("token of ann");
  expect(sent?.body).toMatchObject({ ownerKey: "u_accountann", mode: "guided", uiLang: "en" });
  await ZMAuth.finishResumeChoice(true);
});

describe("the evidence in work", () => {
  // Each row follows `ceAdoptEvidence`. From "A" to "B" the id differs and is not "primary", so
  // the keys are cleared. From "primary" to "A" they stay, because the first evidence only gets
  // its real id; `ce_resume_new` clears them even then, as its evidence is fresh. A null
  // `activeId` means "primary", while a missing one changes nothing.
  test.each([
    // remembered, action, reply → in work, device keys of the evidence
    ["primary", "ce_get_workspace", { evidence: { id: "A" } }, "A", "kept"],
    ["A", "ce_get_workspace", { evidence: { id: "B" } }, "B", "cleared"],
    ["A", "ce_get_workspace", {}, null, "kept"],
    ["primary", "ce_resume_new", { activeId: "B" }, "B", "cleared"],
    ["primary", "ce_resume_keep", { activeId: null }, "primary", "kept"],
    ["A", "ce_resume_keep", {}, null, "kept"],
    ["A", "ce_diagnose", { startedNewResume: true, activeResumeId: "B" }, "B", "cleared"],
    ["A", "ce_diagnose", { activeResumeId: "B" }, null, "kept"],
  ])("%s remembered, %s answers %j: %s, keys %s", async (remembered, action, reply, inWork, keys) => {
    localStorage.setItem("zm_evidence_id", remembered);
    localStorage.setItem("zm_jobpicks", "[]");
    backendWith({ [action]: reply });
    await ceApi(action);
    // Null stands for a reply that named no evidence: the id remembered in localStorage is not by
    // itself the one in work.
    expect(ceEvidenceId()).toBe(inWork);
    // One key stands in for the whole list that `ceClearEvidenceState` removes.
    expect(localStorage.getItem("zm_jobpicks")).toBe(keys === "kept" ? "[]" : null);
  });

  test("goes with the actions on it, unless the caller names another", async () => {
    const backend = backendWith();
    ceSetEvidenceId("A");
    await ceApi("ce_package");
    expect(backend.last("ce_package")?.body.evidenceId).toBe("A");
    // The caller's own id has to win. `ceApi` spreads the id in work last, so it must not look it
    // up at all when the fields already name one.
    await ceApi("ce_package", { evidenceId: "B", mode: "add" });
    expect(backend.last("ce_package")?.body).toMatchObject({ evidenceId: "B", mode: "add" });
    // `ce_export` is not in `CE_EVIDENCE_ACTIONS`, so it goes out without an id although "A" is
    // still in work.
    await ceApi("ce_export");
    expect(backend.last("ce_export")?.body).not.toHaveProperty("evidenceId");
  });

  test("is named for exactly the actions that the backend holds to it", () => {
    // Works both ways for each action in the table: one with the right "evidence" must be listed,
    // one with another right must not. The name as second argument tells which action failed.
    for (const [name, { right }] of Object.entries(ACTIONS))
      expect(CE_EVIDENCE_ACTIONS.includes(name), name).toBe(right === "evidence");
  });

  test("is told apart from another one's answer and package", async () => {
    const changed = vi.fn();
    const stop = listen("zm:evidence-changed", changed);
    const refusal = {
      status: 409,
      error: "Another resume is in work.",
      code: "evidence_mismatch",
      activeEvidenceId: "B",
    };
    backendWith({ ce_answers: refusal });
    ceSetEvidenceId("A");
    // The error takes its message from the refusal's `error` and carries the whole refusal as
    // `data`, so callers can still read the code and the other id.
    await expect(ceApi("ce_answers")).rejects.toMatchObject({ message: refusal.error, status: 409, data: refusal });
    expect(() => ceCheckPackage({ evidenceId: "B" })).toThrow("nothing was mixed");
    // Both paths report the same thing: the first entry comes from the refused request, the second
    // from the package check. Each sends the event before it throws.
    expect(changed.mock.calls).toEqual([[{ activeEvidenceId: "B" }], [{ activeEvidenceId: "B" }]]);
    stop();
  });
});

test("a request for acknowledgement is an answer, and nothing counts as diagnosed", async () => {
  const updated = vi.fn();
  const stop = listen("zm:evidence-updated", updated);
  const reply = { status: 409, needsAcknowledgement: true, warnings: ["A passport number"] };
  backendWith({ ce_diagnose: reply });
  // Status 409 alone would be a failure; with `needsAcknowledgement` the promise resolves with the
  // reply. `ceApi` returns it before it adopts an evidence or sends `zm:evidence-updated`.
  expect(await ceApi("ce_diagnose")).toEqual(reply);
  expect(updated).not.toHaveBeenCalled();
  stop();
});

test("without the person's consent nothing leaves the device", async () => {
  const backend = backendWith();
  const beforeProcessing = () => Promise.reject(new Error("Processing cancelled. Your request was not sent."));
  vi.stubGlobal("ZMMobile", { beforeProcessing });
  // With an entry slide stored, a diagnosis that got past the consent would write
  // `zm_evidence_started`. Without this line the last expectation would hold in any case and prove
  // nothing.
  localStorage.setItem("zm_evidence_entry", "resume_view");
  await expect(ceApi("ce_diagnose")).rejects.toThrow("Processing cancelled");
  expect(backend.asked).toEqual([]);
  expect(localStorage.getItem("zm_evidence_started")).toBeNull();
});

// Never run: the type check fails when one of these compiles.
void (async () => [
  // @ts-expect-error a misspelt action
  typedApi("ce_ats_svae"),
  // @ts-expect-error a misspelt field
  typedApi("ce_source_get", { sourceID: "A" }),
  // @ts-expect-error a field of another type
  typedApi("ce_resume_open", { id: 1 }),
  // @ts-expect-error the fields are left out
  typedApi("ce_resume_open"),
  // @ts-expect-error a field for an action that has none
  typedApi("ce_resumes", { id: "A" }),
  // @ts-expect-error a field that the reply does not have
  (await typedApi("ce_resumes")).shelf,
  // @ts-expect-error the tailoring client knows the same tables
  ZMCV.api("get_application", { jobID: "1" }),
]);
