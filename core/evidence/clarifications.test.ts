import { expect, test } from "vitest";
import { clarificationsOf, wzFindingKey, wzParseClar } from "./clarifications";

test("a finding's key keeps German and Thai letters", () => {
  expect(["Missing KPIs (2023) — sales!", "Lücke im Résumé", "ไม่มีวันที่"].map(wzFindingKey)).toEqual([
    "finding:missing kpis 2023 sales",
    "finding:lücke im r sum",
    "finding:ไม่มีวันที่",
  ]);
});

test("an answer of two paragraphs comes back whole, and what is no block is passed over", () => {
  const text = clarificationsOf([
    { question: "Why?", answer: "First.\r\n\r\nSecond." },
    { question: "Open?", answer: " " },
  ]);
  expect(wzParseClar(`${text}\n\n\nQ: Broken\nA:no blank`)).toEqual({ "Why?": "First.\nSecond." });
});
