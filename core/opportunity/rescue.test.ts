/*
 * Checks the advice of `rescueOf` case by case. Each row of the table changes a few facts of one
 * shared application and names the recommendation and reason that must follow.
 */
import { expect, test } from "vitest";
import type { RescueReason } from "../contract/rescue-choices";
import { rescueOf, type SentApplication } from "./rescue";

/**
 * Sent 20 days before `today`, by a direct and confirmed channel, with no reply: unchanged it
 * yields FOLLOW_UP, so a row's result comes from what the row changes.
 */
const application: SentApplication = {
  intake: {
    appliedOn: "2026-02-10",
    channel: "EMAIL",
    contactConfirmed: true,
    communicationScope: false,
    priorCommunication: "NONE",
    note: "",
  },
  vacancy: "OPEN_OBSERVED",
  caseStatus: undefined,
  replies: [],
  alternatives: [],
  today: new Date("2026-03-02T09:00:00Z"),
};

type Intake = Partial<SentApplication["intake"]>;

// A row gives recommendation, reason, changes to the intake, then changes to the rest. The Bangkok
// row dates the application four hours ahead of `today`, within the 14 hours allowed; 2026-04-01
// is far beyond them.
test.each<[string, RescueReason, Intake, Partial<SentApplication>?]>([
  ["FOLLOW_UP", "OPEN_NO_REPLY", {}],
  ["FOLLOW_UP", "NO_REPLY_VACANCY_UNVERIFIED", {}, { vacancy: "UNKNOWN" }],
  ["WAIT", "TOO_EARLY", { appliedOn: "2026-02-27" }],
  ["CLOSED", "LONG_SILENCE", { appliedOn: "2025-11-01" }],
  ["CLARIFY", "APPLICATION_DATE_UNKNOWN", { appliedOn: "" }],
  ["CLARIFY", "APPLICATION_DATE_UNKNOWN", { appliedOn: "2026-04-01" }],
  // In Bangkok it is Tuesday already.
  ["WAIT", "TOO_EARLY", { appliedOn: "2026-03-03" }, { today: new Date("2026-03-02T20:00:00Z") }],
  ["CLARIFY", "NO_CONFIRMED_CONTACT_ROUTE", { contactConfirmed: false }],
  ["DO_NOT_CONTACT", "ASKED_NOT_TO_CONTACT", { communicationScope: true, priorCommunication: "ASKED_NOT_TO_CONTACT" }],
  [
    "ALTERNATIVE_ROLE",
    "POSTING_NO_LONGER_PUBLISHED",
    {},
    { vacancy: "CLOSED_OBSERVED", alternatives: [{ jobId: "1", title: "Baker" }] },
  ],
  ["MANUAL_REVIEW", "UNCONFIRMED_REJECTION", {}, { replies: [{ classification: "NEGATIVE", isConfirmed: false }] }],
  ["CLOSED", "EMPLOYER_DECLINED", {}, { replies: [{ classification: "NEGATIVE", isConfirmed: true }] }],
  ["CLARIFY", "CONTACT_ROUTE_BOUNCED", {}, { replies: [{ classification: "BOUNCE", isConfirmed: false }] }],
  [
    "CLOSED",
    "CASE_CLOSED",
    {},
    { caseStatus: "CLOSED", replies: [{ classification: "INTERVIEW", isConfirmed: false }] },
  ],
  // Answers that the form has hidden again do not count.
  ["FOLLOW_UP", "OPEN_NO_REPLY", { priorCommunication: "REJECTION" }],
  ["CLARIFY", "NO_CONFIRMED_CONTACT_ROUTE", { channel: "JOB_BOARD" }],
])("%s, because %s", (recommendation, reason, intake, more = {}) => {
  // The intake is merged on its own and last, so a row that changes one answer keeps the other
  // answers.
  const result = rescueOf({ ...application, ...more, intake: { ...application.intake, ...intake } });
  // Compares these two fields alone; `dueAt` and `alternatives` may hold anything.
  expect(result).toMatchObject({ recommendation, reason });
});
