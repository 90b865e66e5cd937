/*
 * Checks the decision and reason of followupTiming case by case. Each row changes one thing in a
 * correspondence that is otherwise ready for a follow-up after seven days, and sets the day on
 * which it is asked.
 */
import { expect, test } from "vitest";
import type { FollowupEvaluation } from "../contract/case-mail";
import { DAY_MS } from "../day";
import { type Correspondence, followupTiming } from "./follow-up";

const SENT = new Date("2026-03-02T09:00:00Z");
/**
 * Fractions work too: day(6.999) is about 86 seconds short of the full week.
 */
const day = (days: number) => new Date(SENT.getTime() + days * DAY_MS);

/**
 * Passes every check of followupTiming once the week is over, so what a row changes is what
 * decides its result.
 */
const WEEK_OF_SILENCE: Correspondence = {
  preference: { enabled: true, max_followups: 1 },
  lastSentAt: SENT,
  followupsSent: 0,
  isUncertain: false,
  replies: [],
  answerBy: undefined,
  vacancy: { status: "OPEN_OBSERVED", isFresh: true },
};

// A date from the employer counts only if it is later than the week: day 12 moves the due time,
// day 2 leaves it at day 7. In the last row the limit of 0 is reached as well, but the paused
// suggestions are looked at first, so the order of the checks matters here.
test.each<[string, Partial<Correspondence>, number, FollowupEvaluation["decision"], string]>([
  ["after a week without an answer it is due", {}, 7, "FOLLOW_UP_DUE", "OPEN_NO_REPLY"],
  ["a moment earlier it is not", {}, 6.999, "WAIT", "TOO_EARLY"],
  ["the date that the employer named counts", { answerBy: day(12) }, 11.9, "WAIT", "EMPLOYER_REPLY_DATE"],
  ["and lets it be due once it has passed", { answerBy: day(12) }, 12, "FOLLOW_UP_DUE", "OPEN_NO_REPLY"],
  ["an earlier date does not shorten the week", { answerBy: day(2) }, 3, "WAIT", "TOO_EARLY"],
  [
    "a machine's answer does not count",
    { replies: ["AUTO_REPLY", "OUT_OF_OFFICE"] },
    8,
    "FOLLOW_UP_DUE",
    "OPEN_NO_REPLY",
  ],
  ["a person's does", { replies: ["AUTO_REPLY", "UNKNOWN"] }, 8, "MANUAL_REVIEW", "REPLY_NEEDS_PERSONAL_RESPONSE"],
  [
    "nor is anybody written to who asked for silence",
    { replies: ["OPT_OUT"] },
    8,
    "DO_NOT_FOLLOW_UP",
    "ASKED_NOT_TO_CONTACT",
  ],
  ["the person's limit holds", { followupsSent: 1 }, 8, "DO_NOT_FOLLOW_UP", "LIMIT_REACHED"],
  ["an e-mail of uncertain fate comes first", { isUncertain: true }, 8, "MANUAL_REVIEW", "DELIVERY_UNKNOWN"],
  [
    "an old vacancy check says nothing",
    { vacancy: { status: "OPEN_OBSERVED", isFresh: false } },
    8,
    "MANUAL_REVIEW",
    "VACANCY_CHECK_REQUIRED",
  ],
  [
    "a posting that has gone ends it",
    { vacancy: { status: "CLOSED_OBSERVED", isFresh: true } },
    8,
    "DO_NOT_FOLLOW_UP",
    "POSTING_NO_LONGER_PUBLISHED",
  ],
  [
    "nothing is suggested while suggestions are off",
    { preference: { enabled: false, max_followups: 0 } },
    8,
    "MANUAL_REVIEW",
    "SUGGESTIONS_PAUSED",
  ],
])("%s", (_, changes, days, decision, reason) => {
  // A changed field replaces the whole value, so a row has to give preference and vacancy
  // complete. toMatchObject lets dueAt be present without being compared.
  expect(followupTiming({ ...WEEK_OF_SILENCE, ...changes }, day(days))).toMatchObject({ decision, reason });
});
