/*
 * Checks how newly matched skills are divided between the résumé and its letter.
 */
import { expect, test } from "vitest";
import { addedSkills } from "./added-skills";

test("what only the letter tells is not said to stand in the resume", () => {
  const coverage = (...matched: string[]) => ({ matched, partial: [], missing: [], total: 4 });
  const report = {
    coverageBefore: coverage("Wound care"),
    coverageAfter: coverage("wound care", "Leitungskurs für Praxen", "Spreadsheets", "Impfberatung"),
  };
  const copy = {
    report,
    resume: "Wundversorgung\nImpfberatung für Reisende",
    letter: "Den Leitungskurs für Praxen beginne ich im Mai.\nImpfberatung mache ich gern.",
  };
  // "wound care" was matched before in other capitals, so it is not new. "Spreadsheets" is in
  // neither text and counts for the résumé.
  expect(addedSkills(copy)).toEqual({
    inResume: ["Spreadsheets", "Impfberatung"],
    inLetter: ["Leitungskurs für Praxen"],
  });
});
