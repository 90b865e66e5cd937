/*
 * Checks how skills are added, joined and seeded: blanks are tidied, doubles are found in other
 * letters too, and the seed is cut at its limit.
 */
import { expect, test } from "vitest";
import { joined, seededSkills, withSkill } from "./skill-list";

test("a skill is added once, with single blanks", () => {
  const skills = [{ label: "SQL", source: "existing" }];
  expect(withSkill(skills, "  Data   analysis ", "manual").at(-1)).toEqual({
    label: "Data analysis",
    source: "manual",
  });
  // Compared by identity, since callers take the same array to mean that nothing changed.
  expect(withSkill(skills, "sql", "manual")).toBe(skills);
  expect(withSkill(skills, "   ", "manual")).toBe(skills);
  expect(
    joined(skills, [
      { label: "sql", source: "manual" },
      { label: "Excel", source: "manual" },
    ]),
  ).toHaveLength(2);
  expect(seededSkills(Array.from({ length: 35 }, (_, at) => `s${at}`))).toHaveLength(30);
});
