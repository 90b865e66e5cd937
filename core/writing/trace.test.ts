/*
 * Sends a small German résumé and one guided answer through the real steps, from confirmed facts
 * to a written résumé to its trace, then takes a word out of the result to see that the trace
 * reports exactly that loss.
 */
import { expect, test } from "vitest";
import type { ResumeDeliverable } from "../contract/deliverable";
import { confirmedFacts } from "../evidence/testing/facts";
import { writeResume } from "./resume/resume";
import { TODAY } from "./testing/people";
import { traceOf } from "./trace";

const TEXT = `Ida Example
Berufserfahrung
Pflegefachfrau, Klinik Nord   2019 – heute
• Pflege auf der Inneren
Weiterbildung
2018            Wundexpertin ICW
2022            EKG-Grundkurs`;

test("a fact is found where it stands in another order or without its speaker, and missed where it is gone", () => {
  const told = { key: "k", question: "k", source: "guided", updated_at: TODAY.toISOString() } as const;
  const answer = "“I did my ILM Level 3 in Leadership and Management in 2021”";
  const facts = confirmedFacts(TEXT, { answers: [{ ...told, answer, topic: { kind: "deeds" } }] });
  const written = writeResume(facts, { kind: "ats_resume", language: "de", today: TODAY }) as ResumeDeliverable;
  const lost = (resume: ResumeDeliverable) =>
    traceOf(facts, [resume], "de", TODAY).flatMap(({ items }) =>
      items.flatMap(({ label, found }) => (found ? [] : label)),
    );
  expect(lost(written)).toEqual([]);

  // Works on the serialised copy, so the word goes from every text at once and the résumé checked
  // above stays whole.
  const without = JSON.parse(JSON.stringify(written).replaceAll("Wundexpertin", ""));
  expect(lost(without)).toEqual([expect.stringContaining("Wundexpertin")]);
});
