/*
 * Runs one small diagnosis through agendaOf and then agendaCounts, with a contradiction, an open
 * question, an answered one and an ignored one.
 */
import { expect, test } from "vitest";
import { agendaCounts, agendaOf } from "./agenda";

const [PHONE, LINE, OTHER] = ["Which phone number?", "By how much?", "What came of it?"];
/**
 * "as const" keeps the severity a literal but makes the list readonly, which is why the test
 * copies it into a new array.
 */
const diagnosis = {
  createdAt: "",
  fingerprint: "",
  executive: { strongestAssets: [], biggestRisks: [], nextActions: [] },
  priorityIssues: [],
  contradictions: [{ severity: "high", between: "Nordwind", detail: "2019 or 2020" }] as const,
  missingEvidence: [PHONE, LINE, OTHER],
  linkedinGaps: [],
  profile: { roles: [] },
};
const given = { source: "guided", updated_at: "" } as const;

test("each question says what its answer is worth on the check, and an answered one what was said", () => {
  const agenda = agendaOf({
    diagnosis: { ...diagnosis, contradictions: [...diagnosis.contradictions] },
    answers: [
      { ...given, key: LINE, question: LINE, answer: "By 18%" },
      { ...given, key: OTHER, question: OTHER, answer: "", decision: "ignored" },
    ],
    topics: {
      [PHONE]: { kind: "contact", field: "phone" },
      [LINE]: { kind: "line", cardId: "1" },
      [OTHER]: { kind: "line", cardId: "2" },
    },
    checks: [
      { id: "phone", weight: 10, status: "fail" },
      { id: "results", weight: 20, status: "warn" },
      { id: "skills", weight: 70, status: "pass" },
    ],
    language: "de",
  });
  // The weights add up to 100. The failed phone check loses all its 10 points; "results" at warn
  // loses half of 20, and a quarter of that is 2.5, although only two questions share it.
  expect(agenda).toEqual([
    { key: "Nordwind: 2019 or 2020", question: "Was ist richtig? Nordwind", why: "2019 or 2020", done: false },
    { key: PHONE, question: PHONE, done: false, points: 10 },
    { key: LINE, question: LINE, done: true, answer: "By 18%", points: 2.5 },
    { key: OTHER, question: OTHER, done: true, decision: "ignored", points: 2.5 },
  ]);
  // The contradiction is open but has no points, so it adds 0.
  expect(agendaCounts(agenda)).toEqual({ open: 2, done: 2, points: 10 });
});
