/*
 * Holds sentences in English, German and Thai against one person's confirmed facts and checks
 * exactly which phrases are reported as going beyond them. An empty list means that the facts bear
 * the whole sentence out. The findings are compared in order, and the guard gives dates first,
 * then figures, skills, names and credentials, so a new row must list them that way. The later
 * tests swap the facts for a bare source line, or for facts with one answer added.
 */
import { expect, test } from "vitest";
import { confirmedFacts } from "../../evidence/testing/facts";
import type { LanguageCode } from "../../text/language";
import { MARA } from "../testing/people";
import { unsupported, unsupportedBy } from "./guard";

/**
 * The target role and the target term are what she aims at, and no evidence: the table expects
 * both "Senior Data Scientist" and "Kubernetes" to be reported.
 */
const mara = confirmedFacts(MARA, { target: { roles: "Senior Data Scientist" }, targetTerms: ["Kubernetes"] });
const named = (text: string, language: LanguageCode = "en", facts = mara) =>
  unsupported(text, facts, { language }).map(({ kind, written }) => `${kind} ${written}`);

// biome-ignore format: a table to read
test.each<[string, string[], LanguageCode?]>([
  ["At Harbour Foods I cut food waste by 18 percent and trained twenty-five managers in Microsoft Excel.", []],
  ["Data Analyst with Power BI since March 2021, M.Sc. Statistics at the University of Leipzig.", []],
  ["Reduced food waste by 28%", ["figure 28%"]],
  ["Reduced food waste by 140% in 18 stores", ["figure 140%", "figure 18"]],
  ["Saved €60 and tripled sales for twelve clients", ["figure €60", "figure tripled", "figure twelve"]],
  ["Joined in January 2021 and stayed until 2024", ["date January 2021", "date 2024"]],
  ["Built reports at Google", ["employer Google"]],
  ["Senior Data Scientist with a feel for numbers", ["title Senior Data Scientist"]],
  ["Worked as a product manager at Harbour Foods", ["title product manager"]],
  ["Studied at the University of Oxford", ["school University of Oxford"]],
  ["Holds a doctorate", ["certificate doctorate"]],
  ["Ran the forecast on Kubernetes and brought negotiation to it", ["skill Kubernetes", "skill negotiation"]],
  ["Senkung der Lebensmittelabfälle um 18 % bei Harbour Foods, Schulung von fünfundzwanzig Filialleitern", [], "de"],
  ["Senkung der Abfälle um 19 Prozent bei Siemens mit Tableau", ["figure 19 Prozent", "skill Tableau", "employer Siemens"], "de"],
  ["Berichte für die Nordwind GmbH, bei Bedarf auch bei Kunden", ["employer Nordwind GmbH"], "de"],
  ["ลดขยะอาหารได้ร้อยละสิบแปด และสามารถฝึกผู้จัดการ ๒๕ คน ที่ Harbour Foods ตั้งแต่ปี 2564", [], "th"],
  ["ลดขยะอาหารได้ร้อยละสามสิบ ที่ Agoda", ["figure ร้อยละสามสิบ", "employer Agoda"], "th"],
])("%s", (text, found, language) => {
  expect(named(text, language)).toEqual(found);
});

test("an amount is the same in every language, and not in another currency", () => {
  // This line yields 1200000€, 90000, 9% and 4%: "auf" joins the 9 to the 4, so the 9 takes over
  // the percent sign.
  const source = ["Steuerung von 1,2 Mio. Euro Budget für 90.000 Kunden, Ausfälle von 9 auf 4 % gesenkt"];
  const found = (text: string, to: LanguageCode) =>
    unsupportedBy(text, source, { from: "de", to }).map((one) => one.written);
  expect(found("Ran a €1.2M budget for 90,000 customers in Germany, cut outages from 9% to 4%", "en")).toEqual([]);
  expect(found("ดูแลงบ 1.2 ล้านยูโร สำหรับลูกค้า 90,000 ราย", "th")).toEqual([]);
  // Both sums have the value 1200000, but $ and € are two named currencies and never match. 90 is
  // not 90000.
  expect(found("Ran a $1.2M budget for 90 customers", "en")).toEqual(["$1.2M", "90"]);
});

test("an answer is a fact, but not one that says no", () => {
  // The spread makes a new object, which matters because the guard remembers what it read by the
  // identity of the facts.
  const answering = (answer: string) => ({
    ...mara,
    answers: [{ key: "k", question: "Have you used Tableau?", answer, source: "guided" as const, updated_at: "" }],
  });
  expect(named("Charts in Tableau", "en", answering("Yes, Tableau every day"))).toEqual([]);
  // The question and the answer both name Tableau here, so the name alone must not count as proof.
  expect(named("Charts in Tableau", "en", answering("I have never used Tableau"))).toEqual(["skill Tableau"]);
});
