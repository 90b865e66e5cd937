/*
 * Checks two rules of `briefOf` on a small buyer's career: years of work are told only once, and a
 * figure counts even when it came from an answer. The résumé text goes through `confirmedFacts`,
 * so its lines count as confirmed.
 */
import { expect, test } from "vitest";
import { briefOf } from "./brief";
import { confirmedFacts } from "./testing/facts";

/**
 * Fixed, because the job that runs to "Present" would otherwise add years as time passes.
 */
const TODAY = new Date("2026-03-02T09:00:00Z");
const BUYER = [
  "Experience",
  "Senior Buyer | Kestrel | 2022 – Present",
  "• Bought fabrics",
  "Buyer | Okapi | 2016 – 2021",
  "Buyer | Heron | 2012 – 2015",
];
const career = (...lines: string[]) => confirmedFacts(["Ada Example", "ada@example.org", ...lines].join("\n"));

test.each([
  ["one job follows on another, though only their years are known", [], "13 years of work"],
  ["the person counts them", ["Summary", "Buyer of fabrics with 12½ years in the trade.", ""], "Most recently"],
])("years of work are told once, where %s", (_, summary, opening) => {
  const { primaryValueProposition } = briefOf(career(...summary, ...BUYER), [], "en", TODAY);
  expect(primaryValueProposition.startsWith(opening)).toBe(true);
});

test("a figure that the person added by an answer is one", () => {
  const facts = career(...BUYER);
  // A function, so that the second call builds the brief anew from the changed facts.
  const concerns = () => briefOf(facts, [], "en", TODAY).potentialConcerns.join();
  expect(concerns()).toContain("measures a result");
  const [line] = facts.roles.flatMap(({ statements }) => statements);
  if (!line) throw new Error("The line is gone.");
  // Without a card the line cannot become evidence, yet its digits must still silence the concern.
  facts.roles[0]?.statements.push({ ...line, cardId: null, source: "User answer", claim: "Late orders: 11 → 4" });
  expect(concerns()).not.toContain("measures a result");
});
