/*
 * Tries the vocabulary in its two uses, looking up a single term and finding skills in running
 * text. The later tables go on from the mentions found: which skills are close to them, and which
 * are sure despite a name with other meanings. All run against the real table, so a changed row
 * can break an expectation here.
 */
import { expect, test } from "vitest";
import { closeTo } from "./kin";
import { mentionsIn, skillOf, skillsNamedIn } from "./vocabulary";

test.each([
  ["Wundversorgung", "Wound care"],
  ["การบริหารยา", "Medication administration"],
  ["K8s", "Kubernetes"],
  ["Monatsabschlüsse", "Month-end closing"],
  ["excel", "Microsoft Excel"],
  ["sword swallowing", undefined],
])("the term %s names the skill %s", (term, name) => {
  expect(skillOf(term)?.name).toBe(name);
});

// An address gives way to a comma before the search, so the "java" at its end names nothing. "Fork
// lift" joined has just the eight letters that a word written apart needs.
test.each([
  ["Languages: Go, Python, R", ["Go", "Python", "R"]],
  ["We go to market, react quickly and excel at it", []],
  ["Führerschein B, Staplerschein nein", ["Category B driving licence"]],
  ["Dolmetschen für Studierende (Maschinenbau und Soziale Arbeit)", ["Interpreting"]],
  ["Tätig als Ansprechpartner, safe to send", []],
  ["Certified in ALS and builds on .NET", ["Advanced life support", ".NET"]],
  ["Write to ann@example.net or see example.net/java", []],
  ["Moved the data warehouse", ["Data warehousing"]],
  ["Publications", []],
  ["Fork lift and book keeping", ["Forklift driving", "Bookkeeping"]],
  ["Lagerhelfer (Zeitarbeit)", []],
  ["Builds services in React and Node.js", ["React", "Node.js"]],
  [
    "Erfahrung mit DATEV, Kreditoren und der Erstellung von Monatsabschlüssen",
    ["DATEV", "Accounts payable", "Month-end closing"],
  ],
  ["มีประสบการณ์ปิดบัญชีและใช้ MS Excel ได้ดี", ["Microsoft Excel", "Closing the books"]],
  ["แต่งหน้าเค้กพื้นฐานได้", ["Cake decorating"]],
])("in “%s” it finds %j", (text, names) => {
  // Order counts. Thai names are searched for after all lines have been read for the others, so
  // Excel comes before the closing of the books, though the text has them the other way round.
  expect(skillsNamedIn(text).map((skill) => skill.name)).toEqual(names);
});

test.each([
  ["Salesforce", ["CRM"]],
  ["CRM", []],
  ["Jest", ["Unit testing", "Software testing"]],
  ["DGUV V3", ["Electrical testing", "DIN VDE 0100"]],
  ["DIN VDE 0100", ["DGUV V3"]],
])("%s is close to %j: a tool to its trade, but no trade to a tool", (text, names) => {
  // Further neighbours may turn up beside those listed. An empty list would therefore match
  // anything, which is why it gets a check of its own below.
  const close = [...closeTo(mentionsIn(text)).keys()].map((skill) => skill.name);
  expect(close).toEqual(expect.arrayContaining(names));
  if (!names.length) expect(close).toEqual([]);
});

test.each([
  ["Spring splits, supering and honey", []],
  ["Ruby, emerald and sapphire setting", []],
  ["Rust removal before painting", []],
  ["Excel in customer service", ["Customer service"]],
  ["Word of mouth brought half of the orders in", []],
  ["Spring, Java", ["Spring", "Java"]],
  ["- Spring", ["Spring"]],
  ["Kept the rotas in Excel", ["Microsoft Excel"]],
])("“%s” surely names %j: a shared name needs something of its field beside it", (text, names) => {
  // A sure mention has no isDoubtful at all, so the test is for its absence and not for false.
  const sure = mentionsIn(text).filter(({ isDoubtful }) => !isDoubtful);
  expect(sure.map(({ skill }) => skill.name)).toEqual(names);
});
