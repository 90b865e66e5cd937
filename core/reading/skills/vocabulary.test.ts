/*
 * Checks the vocabulary from three sides: a term that stands alone, names inside running text, and
 * the trade that a tool found there adds. Names stand for the skills in the comparison, since the
 * English name is what identifies one.
 */
import { expect, test } from "vitest";
import { withTrades } from "./trades";
import { skillOf, skillsNamedIn } from "./vocabulary";

test.each([
  ["Wundversorgung", "Wound care"],
  ["การบริหารยา", "Medication administration"],
  ["K8s", "Kubernetes"],
  ["Monatsabschlüsse", "Month-end closing"],
  ["excel", "Microsoft Excel"],
  ["beekeeping", undefined],
])("the term %s names the skill %s", (term, name) => {
  expect(skillOf(term)?.name).toBe(name);
});

// Between commas or after a colon "Go" is a term of its own and is looked up whole. In "We go to
// market" it is one ordinary word among others and does not count. Thai names are added after the
// rest, so Excel comes first though it stands later in the text.
test.each([
  ["Languages: Go, Python, R", ["Go", "Python", "R"]],
  ["We go to market, react quickly and excel at it", []],
  ["Tätig als Ansprechpartner, safe to send", []],
  ["Certified in ALS and builds on .NET", ["Advanced life support", ".NET"]],
  ["Write to ann@example.net or see example.net/java", []],
  ["Moved the data warehouse", ["Data warehousing"]],
  ["Publications", []],
  ["Builds services in React and Node.js", ["React", "Node.js"]],
  [
    "Erfahrung mit DATEV, Kreditoren und der Erstellung von Monatsabschlüssen",
    ["DATEV", "Accounts payable", "Month-end closing"],
  ],
  ["มีประสบการณ์ปิดบัญชีและใช้ MS Excel ได้ดี", ["Microsoft Excel", "Month-end closing"]],
])("in “%s” it finds %j", (text, names) => {
  expect(skillsNamedIn(text).map((skill) => skill.name)).toEqual(names);
});

test.each([
  ["Salesforce", ["Salesforce", "CRM"]],
  ["CRM", ["CRM"]],
  ["SQL, spreadsheets", ["SQL", "Spreadsheets"]],
  ["Snowflake", ["Snowflake"]],
])("a tool shows its trade, but no trade a tool: %s", (text, names) => {
  expect([...withTrades(skillsNamedIn(text))].map((skill) => skill.name)).toEqual(names);
});
