/*
 * Runs checkFile and followState against a doubled backend and reads the outcome from the
 * quickCheck store. One test refuses consent, the other lets the analysis fail and then feeds in
 * newer states.
 */
import { afterEach, expect, test, vi } from "vitest";
import { backendDouble, NOBODY } from "../../access/testing/backend-double";
import { requiresProcessingConsent } from "../../head/phone/consent";
import { ZM_ATS } from "../pipeline/zm-ats";
import { stateOf } from "../testing/backend-double";
import { checkFile, followState, quickCheck } from "./quick-check-run";
import "./result-area";

// Only globals and localStorage are put back; the stores and variables of the module live on into
// the next test.
afterEach(() => {
  vi.unstubAllGlobals();
  localStorage.clear();
});

function resume(name: string): File {
  // Twenty times five words and the name make 101 words, enough to pass the check for too little
  // text.
  const text = `${name} ${"buyer of steel and paper ".repeat(20)}`;
  // The files of this test's browser cannot be read.
  return Object.assign(new File([text], `${name}.txt`), { text: async () => text });
}

test("who does not agree keeps the score on the device, and nothing of the résumé leaves it", async () => {
  const backend = backendDouble({ "/auth/session": NOBODY, ce_ats_version: { version: "v2" } });
  const refused: string[] = [];
  const beforeProcessing = async (action: string) => {
    if (!requiresProcessingConsent(action)) return;
    refused.push(action);
    throw new Error("Processing cancelled. Your request was not sent.");
  };
  vi.stubGlobal("ZMMobile", { beforeProcessing });
  followState(null);
  await checkFile(resume("eve"), () => {});
  // Keeping the file and analysing it wait for the same promise, so one question serves both.
  expect(refused, "asked once").toHaveLength(1);
  expect(quickCheck.get()).toMatchObject({
    phase: "done",
    restored: true,
    analysis: { failure: expect.stringContaining("cancelled") },
  });
  // The word stands in every text made by resume, so any request carrying the text would contain
  // it.
  expect(JSON.stringify(backend.asked)).not.toContain("steel");
  expect(localStorage.getItem("zm_check_here")).toContain("eve.txt");
});

test("a check stays on the start page while its person looks around, until there is news or it is deleted", async () => {
  backendDouble({
    "/auth/session": NOBODY,
    ce_ats_version: { version: "v2" },
    parse_text: { status: 503, error: "Come back later." },
  });
  followState(null);
  await checkFile(resume("ann"), () => {});
  // The same state as before is no news, so the finished check stays.
  followState(null);
  expect(quickCheck.get()).toMatchObject({
    phase: "done",
    fileName: "ann.txt",
    analysis: { failure: "Come back later." },
  });

  const news = stateOf({ fileName: "bob.pdf" });
  // Another state object is news and replaces the check, even though that one was made on this
  // page.
  followState(news);
  expect(quickCheck.get()).toMatchObject({ phase: "done", fileName: "bob.pdf", restored: true });

  await checkFile(resume("ann"), () => {});
  await ZM_ATS.clearState();
  // The state followed last was the news above, so null counts as a change and empties the page.
  followState(null);
  expect(quickCheck.get()).toMatchObject({ phase: "idle", check: null });
});
