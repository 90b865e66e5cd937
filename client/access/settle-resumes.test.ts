/*
 * Plays the résumé choice through on a device whose anonymous check meets the account ann, with
 * the session code running against a backend double. The device's state lives in localStorage and
 * survives openPage, which loads the modules anew, so opening twice in one test stands for a page
 * that was closed and loaded again. Each test opens the page, calls startResumeChoice and moves
 * the fake clock before it looks at the outcome.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import type { AtsState } from "../../core/contract/ats";
import type { ResumeAnswer } from "../../core/contract/session";
import { backendDouble, sessionOf } from "./testing/backend-double";

/**
 * Hoisted because vi.mock is moved above the module's other code and its factory needs this
 * function. The real reopen would reload the test's page.
 */
const reopen = vi.hoisted(() => vi.fn());
vi.mock("./session/reopen", () => ({ reopen }));

const CHOICE = "/auth/resume-choice";
const anonOwnerKey = "u_thisdevice";
const newCheck = {
  version: 4,
  check: { score: 74 },
  profile: { name: "Ann" },
  rawText: "New text",
  fileName: "new.pdf",
};
const savedCheck = { ...newCheck, rawText: "Saved text", fileName: "saved.pdf" };

const ats = {
  loadState: () => JSON.parse(localStorage.getItem("zm_ats_state_v4") ?? "null"),
  saveState: (state: AtsState) => localStorage.setItem("zm_ats_state_v4", JSON.stringify(state)),
  saveRemote: vi.fn(async () => {}),
  hydrateFromAccount: vi.fn(async () => savedCheck),
};

/** The page after a sign-in on a device that had a check of its own. */
async function openPage() {
  // The gate and the boot promise are module-level: without a reset a second page would inherit
  // the first one's.
  vi.resetModules();
  const { publish } = await import("../common/surface");
  publish({ ZM_ATS: ats } as object);
  const { ZMAuth } = await import("./auth");
  const flow = await import("./settle-resumes");
  await ZMAuth.boot();
  return { auth: ZMAuth, ...flow };
}

/**
 * One second outlasts the 800 ms that wipeLocal may wait for the file database, but not the pause
 * before a failed saveRemote is tried again, so a test can look in between.
 */
const settled = () => vi.advanceTimersByTimeAsync(1_000);

beforeEach(() => {
  vi.useFakeTimers();
  localStorage.clear();
  // A stored "anon" that meets an account makes ownerStep return "ask"; another account's key here
  // would wipe the check instead.
  localStorage.setItem("zm_data_owner", "anon");
  localStorage.setItem("zm_owner", anonOwnerKey);
  localStorage.setItem("zm_ats_state_v4", JSON.stringify(newCheck));
  reopen.mockClear();
  ats.saveRemote.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const backendWith = (choice: (action: unknown) => object | Promise<object>) => {
  const backend = backendDouble({ "/auth/session": sessionOf("ann") });
  backend.replies[CHOICE] = () => choice(backend.last(CHOICE)?.body.action);
  return backend;
};
const conflict = { conflict: true, saved: { fileName: "saved.pdf" } };

test("without a saved resume nobody is asked: requests go on and the account gets the check", async () => {
  const backend = backendWith(() => ({ conflict: false }));
  const { auth, choiceView, startResumeChoice } = await openPage();
  const waiting = auth.headers();
  startResumeChoice();
  await settled();
  expect(await waiting).toEqual({ "x-zm-auth": "token of ann" });
  expect(backend.last(CHOICE)?.body).toMatchObject({ action: "status", localNew: true });
  expect(choiceView.get().step).toBe("closed");
  expect(ats.saveRemote).toHaveBeenCalledOnce();
  expect(auth.pendingResumeChoice()).toBeNull();
});

test("the choice stays open until the account has heard of the device's check", async () => {
  backendWith(() => ({ conflict: false, settled: "keep-both" }));
  const { auth, startResumeChoice } = await openPage();
  // Imported after openPage has reset the modules: a class from an earlier load would be a
  // different one, and an instanceof check in the flow would not recognise it.
  const { Unreachable } = await import("./reach");
  ats.saveRemote.mockRejectedValueOnce(new Unreachable());
  startResumeChoice();
  await settled();
  expect(auth.pendingResumeChoice()).not.toBeNull();
  await vi.advanceTimersByTimeAsync(2_000);
  expect(ats.saveRemote).toHaveBeenCalledTimes(2);
  expect(auth.pendingResumeChoice()).toBeNull();
});

test("a failed question is asked again until there is an answer", async () => {
  let failures = 3;
  // The counter reads 3, 2 and 1 for the failing requests; the fourth finds 0 and gets the
  // conflict, hence four requests in all.
  const backend = backendWith(() => (failures-- > 0 ? { status: 500 } : conflict));
  const { choiceView, startResumeChoice } = await openPage();
  startResumeChoice();
  await vi.advanceTimersByTimeAsync(30_000);
  expect(backend.times(CHOICE)).toBe(4);
  expect(choiceView.get()).toMatchObject({ step: "ask", saved: { fileName: "saved.pdf" }, local: { score: 74 } });
});

test("an answer whose reply was lost holds, whatever is pressed next", async () => {
  let settledAs: unknown;
  backendWith((action) => {
    if (settledAs) return { conflict: false, settled: settledAs };
    if (action === "status") return conflict;
    settledAs = action;
    return { status: 504 };
  });
  const { answerChoice, choiceView, startResumeChoice } = await openPage();
  startResumeChoice();
  await settled();
  await answerChoice("keep-saved");
  expect(choiceView.get()).toMatchObject({ running: null, error: "Something went wrong (504)." });
  // The backend already holds keep-saved and replies with that, so pressing keep-both still ends
  // with the local check gone.
  void answerChoice("keep-both");
  await settled();
  expect(ats.saveRemote, "the discarded resume stays out of the account").not.toHaveBeenCalled();
  expect(ats.loadState()).toBeNull();
});

const outcomes: [ResumeAnswer, { text: string | null; copies: number }][] = [
  ["keep-saved", { text: null, copies: 0 }],
  ["keep-both", { text: "New text", copies: 1 }],
  ["use-new", { text: "New text", copies: 1 }],
];

describe.each(outcomes)("%s", (answer, { text, copies }) => {
  test.each([
    ["at once", false],
    ["after the page was closed on the way", true],
  ])("is carried out %s", async (_when, closed) => {
    const unanswered = new Promise<object>(() => {});
    const backend = backendWith((action) => {
      // The first request is the status question. In the closed run the answer then hangs for
      // good, and the second page learns from its own status question what was settled.
      if (backend.times(CHOICE) === 1) return conflict;
      return closed && action !== "status" ? unanswered : { conflict: false, settled: answer };
    });
    let page = await openPage();
    const early = vi.fn();
    void page.auth.headers().then(early);
    page.startResumeChoice();
    await settled();
    void page.answerChoice(answer);
    await settled();
    if (closed) {
      expect(reopen).not.toHaveBeenCalled();
      page = await openPage();
      page.startResumeChoice();
      await settled();
    }

    const confirm = answer === "use-new" ? "DELETE" : undefined;
    // Index 1 is the person's answer in both runs, right after the first status question. toEqual
    // ignores undefined properties, so a body without confirm matches for the two answers that
    // need none.
    expect(backend.asked.filter(({ what }) => what === CHOICE)[1]?.body).toEqual({
      action: answer,
      anonOwnerKey,
      localNew: true,
      localText: "New text",
      confirm,
    });
    expect(ats.loadState()?.rawText ?? null).toBe(text);
    expect(ats.saveRemote).toHaveBeenCalledTimes(copies);
    expect(localStorage.getItem("zm_route")).toBe("career");
    expect(page.auth.pendingResumeChoice()).toBeNull();
    expect(early, "a request from before the choice could carry discarded work").not.toHaveBeenCalled();
    expect(reopen).toHaveBeenCalledOnce();
  });
});
