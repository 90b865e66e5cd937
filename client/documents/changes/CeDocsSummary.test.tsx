/*
 * Renders the dialog against a backend double and reads its text as a person would see it. The
 * first test counts the calls to the trace, the second follows one reply through the timed reveal.
 * Fake timers let the second stop one millisecond before a step and go on from there.
 */
import { act, cleanup, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { backendDouble } from "../../access/testing/backend-double";
import { summaryOf } from "../kinds";
import { documentOf, resumeContent } from "../testing/documents";
import { CeDocsSummary } from "./CeDocsSummary";

afterEach(() => {
  cleanup();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test("without a resume among them, no fact is looked for in the text", () => {
  // The reply is prepared even though it must not be asked for: the kind "work_model" does not end
  // in "_resume", so the trace is not rendered and the count of calls stays 0.
  const backend = backendDouble({ ce_docs_trace: { groups: [], scores: [] } });
  render(<CeDocsSummary dels={[documentOf("work_model", { text: "Leeds", omitted: [] })]} onClose={() => {}} />);
  expect([backend.times("ce_docs_trace"), screen.queryByText(/of your facts/)]).toEqual([0, null]);
});

test("the summary names the document that a check flagged, and the trace never takes back a group it has shown", async () => {
  const missing = ["A", "B", "C"].map((label) => ({ label, found: false }));
  // Three groups without points count as full at 0 of 0. The third has 17 of 20, and its three
  // missing items are one more than a row names.
  const groups = [0, 0, 20, 0].map((total, at) => ({
    id: `${at}`,
    label: `Group ${at}`,
    total,
    found: total && 17,
    items: total ? missing : [],
  }));
  backendDouble({
    ce_docs_trace: { groups, scores: [{ kind: "ats_resume", before: 0, now: 91 }, { kind: "recruiter_resume" }] },
  });
  const change_log = [{ original: "", new: "Led", reason: "", source: "", approvalRequired: true }];
  const voiced = (title: string, status: "pass" | "warn", note: string) =>
    documentOf("ats_resume", resumeContent(), {
      id: title,
      title,
      change_log,
      quality: { naturalVoice: { status, note } },
    });

  // Has to come before the render, because the timers of the reveal are set in an effect.
  vi.useFakeTimers();
  render(
    <CeDocsSummary
      dels={[voiced("First", "pass", "Fine."), summaryOf(voiced("Second", "warn", "Stiff."))]}
      onClose={() => {}}
    />,
  );
  const dialog = screen.getByRole("dialog", { name: "What changed, and what still needs you" });
  expect(dialog.textContent).toContain("We rewrote 2 lines across 2 documents.");
  expect(dialog.textContent).toContain("Natural voice: Stiff. (Second)");

  const after = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
  // Lets the reply arrive, so that the delays count from here.
  await after(0);
  await after(3_399);
  expect(dialog.textContent).toContain("Group 2Checking…Group 3Waiting");
  // The last group is due at 700 + 3 × 900 = 3400 ms, the longer one before it at 700 + 2 × 1800 =
  // 4300 ms. The first step reaches 3400 and shows both; the second passes 4300, where the late
  // timer must not lower the count from 4 to 3.
  for (const ms of [1, 1_000]) {
    await after(ms);
    expect(dialog.textContent).toContain("17 of 20 of your facts found in the text");
    expect(dialog.textContent).toContain("Not found in the text: A; B and 1 more");
    expect(dialog.textContent).toContain("Your ATS scoresATS resume: 0 → 91 of 100Summary");
  }
});
