/*
 * Checks what skillsInAnswer takes from an answer: the items of a list, known names in running
 * text, and nothing from a clause that denies.
 */
import { expect, test } from "vitest";
import { skillsInAnswer } from "./list-answers";

test.each([
  ["Excel, route planning, SAP and Jira.", ["Excel", "Route planning", "SAP", "Jira"]],
  ["I use Excel and SQL, but I have never used Kubernetes", ["Excel", "SQL"]],
  ["In my last job my manager showed me how reports are made in Tableau", ["Tableau"]],
  ["Ich nutze DATEV und SAP. Kein Python.", ["DATEV", "SAP"]],
  ["I don't know", []],
])("the skills of “%s”", (answer, skills) => {
  expect(skillsInAnswer(answer)).toEqual(skills);
});
