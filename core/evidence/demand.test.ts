import { expect, test } from "vitest";
import { skillOf } from "../trades/skills/vocabulary";
import { skillsShownIn } from "./demand";

test.each([
  ["Wundmanagement auf Station", "Wound care", true],
  ["Kreditorenbuchhalterin bei Nordlicht", "Accounts payable", true],
  ["Erstellung der Monats- und Jahresabschlüsse", "Month-end closing", true],
  ["Führerschein Klasse B", "Category C driving licence", false],
  ["Built the pipelines in Jenkins", "CI/CD", false],
])("whether “%s” shows %s: %j", (text, name, isShown) => {
  const skill = skillOf(name);
  expect(skill && skillsShownIn(text)(skill)).toBe(isShown);
});
