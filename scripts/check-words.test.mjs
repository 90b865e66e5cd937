/*
 * Runs wordFaults on small sources held in memory and compares the complete list of faults.
 */
import { expect, test } from "vitest";
import { wordFaults } from "./check-words.mjs";

test("a rule's German and Thai words are named; comments, letters and other folders are free", () => {
  // "Position" stands in both pattern files, so it does not count as German and passes in rule.ts.
  // "für" is in neither; its umlaut between letters gives it away.
  const faults = wordFaults([
    { path: "core/reading/patterns/de.ts", source: 'export const de = { and: ["und"], labels: ["Position"] };' },
    { path: "core/reading/patterns/en.ts", source: 'export const en = { labels: ["Position"] };' },
    {
      path: "core/reading/entries/rule.ts",
      source:
        'const A = /^(?:and|und) \\d/;\n// "und" และ\nconst B = `|für`;\nconst C = ["Position", "และ", "[a-zäöü]"];',
    },
    { path: "core/reading/lines/letters.ts", source: 'const SHIFTED = "ญัํ";' },
    { path: "core/reading/skills/listed.ts", source: "const A = /und/;" },
  ]);
  expect(faults).toEqual([
    "core/reading/entries/rule.ts:1 holds words of a language: und",
    "core/reading/entries/rule.ts:3 holds words of a language: für",
    "core/reading/entries/rule.ts:4 holds words of a language: และ",
  ]);
});
