/*
 * Checks what a case tells its owner: the next step, the progress so far, the flags on its tabs
 * and the history of its vacancy checks. Most tests build a bare case with standing, add only the
 * events, checks or reviews that matter, and hand the result to nextStepOf, progressOf or flagsOf.
 * The last one calls withOlderChecks directly on two stretches of history.
 */
import { expect, test } from "vitest";
import type { FitDecision, OpportunityCaseDetail, VacancyTimelineEntry } from "../contract/opportunity";
import { flagsOf, nextStepOf, progressOf, standingOf, toneOfTab } from "./guide";
import { withOlderChecks } from "./history";

const observation = { status: "OPEN_OBSERVED", checkedAt: "", reason: "" } as const;
/**
 * The review points to the check by the id "seen". A test that swaps the observations breaks this
 * link on purpose, so the two ids must stay equal here.
 */
const reviewed = (decision: FitDecision): Partial<OpportunityCaseDetail> => ({
  observations: [{ id: "seen", observation }],
  reviews: [
    {
      id: "r",
      observation_id: "seen",
      status: "SUCCEEDED",
      result: { decision, eligibility: { checks: [] }, requirements: [], unknowns: [], warnings: [] },
    },
  ],
});

/**
 * Whatever is in more comes last and replaces the empty lists whole; nothing is merged. jobId
 * matters only to the test of a posting that somebody brought along.
 */
function standing(
  status: OpportunityCaseDetail["opportunity"]["status"],
  more: Partial<OpportunityCaseDetail> = {},
  jobId = "",
) {
  const opportunity: OpportunityCaseDetail["opportunity"] = {
    id: "",
    artifact_id: "",
    job_id: jobId,
    generated_cv_id: "",
    status,
    role_title: "",
    company_name: "",
    created_at: "",
    entry_hash: "",
    job_snapshot: { location: "", description: "" },
    artifact_snapshot: {
      title: "",
      content: {
        doc: { variant: "", language: "", identity: { name: "", headline: "" }, sections: [], template: null },
      },
    },
    evidence_snapshot: { evidence: [] },
  };
  return standingOf({ opportunity, events: [], observations: [], reviews: [], relatedListings: [], ...more });
}

// The title is both the expected value and the name of the test. The two interviews that are over
// differ in their events: once INTERVIEW_HELD is recorded, the question gives way to waiting. In
// the last row the end of the case outweighs a review that says PREPARE.
test.each([
  ["Check the vacancy", standing("NEW")],
  ["Prepare your application", standing("REVIEWED", reviewed("PREPARE"))],
  ["Resolve the open questions", standing("REVIEWED", reviewed("SKIP"))],
  ["Approve and send", standing("PREPARED")],
  ["Prepare for the interview", standing("INTERVIEW", { interview: { isOver: false, stories: [] } })],
  ["How did it go?", standing("INTERVIEW", { interview: { isOver: true, stories: [] } })],
  [
    "Wait to hear from them",
    standing("INTERVIEW", {
      interview: { isOver: true, stories: [] },
      events: ["REPLY_INVITES", "INTERVIEW_HELD"].map((event_type) => ({ event_type, created_at: "" })),
    }),
  ],
  ["This case is closed", standing("CANCELLED", reviewed("PREPARE"))],
])("next: %s", (title, of) => {
  expect(nextStepOf(of).title).toBe(title);
});

test("a package may be ready although nobody has checked the vacancy", () => {
  const open = progressOf(standing("PREPARED")).filter(({ done }) => !done);
  // The list holds the steps still open, in their order. A prepared package does not count the
  // earlier check and review as done.
  expect(open.map(({ id }) => id)).toEqual(["checked", "reviewed", "sent", "interview"]);
});

test("after its end a case calls done what was done, and nothing else", () => {
  // flatMap keeps the id of a finished step and drops the others, as an empty array adds nothing.
  const doneIn = (...types: string[]) => {
    const events = types.map((event_type) => ({ event_type, created_at: "" }));
    return progressOf(standing("SKIPPED", { events })).flatMap(({ id, done }) => (done ? id : []));
  };
  expect(doneIn("PACKAGE_PREPARED", "ENDED_WITHDRAWN")).toEqual(["saved", "ready"]);
  // Declining the package takes "ready" back, although the event that prepared it is still in the
  // list.
  expect(doneIn("PACKAGE_PREPARED", "PACKAGE_DECLINED", "ENDED_WITHDRAWN")).toEqual(["saved"]);
});

test("nobody has to check a posting that they brought themselves", () => {
  // The id "own-1" is all that sets this case apart from the first row of the table above, which
  // asks for a vacancy check.
  const own = standing("NEW", {}, "own-1");
  expect(nextStepOf(own).title).toBe("Run the fit review");
  expect(flagsOf(own)).toEqual([]);
  expect(progressOf(own).map(({ id }) => id)).not.toContain("checked");
});

test("a tab shows the gravest of its flags, and a newer check makes a review old", () => {
  const closed = { id: "later", observation: { ...observation, status: "CLOSED_OBSERVED", changed: true } } as const;
  // The new list replaces the one from reviewed, so the review still refers to "seen" while the
  // only check present is "later". The closed posting gives the vacancy tab its "stop", the
  // outdated review gives "warn", and a tab without flags has no tone.
  const flags = flagsOf(standing("REVIEWED", { ...reviewed("PREPARE"), observations: [closed] }));
  expect([toneOfTab(flags, "vacancy"), toneOfTab(flags, "review"), toneOfTab(flags, "record")]).toEqual([
    "stop",
    "warn",
    undefined,
  ]);
});

test("older checks join the history, each compared with what came before it", () => {
  const check = (id: string, status: VacancyTimelineEntry["status"], more: Partial<VacancyTimelineEntry> = {}) => ({
    id,
    status,
    recordedAt: "",
    reason: "",
    sourceUrl: "https://example.com",
    ...more,
  });
  // Both stretches run from the newest to the oldest and overlap in check 3, which may appear only
  // once in the result.
  const { timeline, historyTruncated } = withOlderChecks(
    {
      timeline: [check("4", "OPEN_OBSERVED", { contentHash: "b" }), check("3", "SOURCE_UNAVAILABLE")],
      historyTruncated: true,
    },
    {
      timeline: [
        check("3", "SOURCE_UNAVAILABLE"),
        check("2", "CLOSED_OBSERVED"),
        check("1", "OPEN_OBSERVED", { contentHash: "a" }),
      ],
      hasMore: false,
    },
  );
  expect(timeline.map(({ id }) => id)).toEqual(["4", "3", "2", "1"]);
  // Check 4 is open again after check 2 found the posting closed. Checks 3 and 2 carry no hash, so
  // the content is compared with that of check 1: "b" against "a" is a change.
  expect(timeline[0]).toMatchObject({ publishedAgain: true, changedSincePrevious: true });
  // The oldest check has nothing before it, so the answer stays undefined and not false.
  expect(timeline[3]?.changedSincePrevious).toBeUndefined();
  // It was true before; the older stretch reports that no more follow.
  expect(historyTruncated).toBe(false);
});
