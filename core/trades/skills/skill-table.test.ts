/*
 * Checks the skill table through the lookup that the program itself uses. Every spelling must lead
 * back to the skill it was listed for, pairs of synonyms must meet in one skill, and pairs that
 * are merely close must stay two. Skills are compared as objects, which works because SKILLS is
 * built once and skillOf hands out those same objects.
 */
import { expect, test } from "vitest";
import { SKILLS, skillOf } from "./vocabulary";

// Two rows that share a spelling fail here: of a Latin one the later row takes the key, of a Thai
// one the earlier keeps it, so the other row's name goes astray.
test("every name leads to its own skill, and none to two", () => {
  const astray = SKILLS.flatMap((skill) =>
    skill.spellings.filter((name) => skillOf(name) !== skill).map((name) => `${name}: ${skill.name}`),
  );
  expect(astray).toEqual([]);
});

test.each([
  ["Wound care", "Wundversorgung"],
  ["Wundmanagement", "การดูแลแผล"],
  ["Electrical installation", "Elektroinstallation"],
  ["DGUV V3", "DGUV Vorschrift 3"],
  ["Forklift licence", "Staplerschein"],
  ["HGV Class 1", "Führerschein Klasse CE"],
  ["Meisterbrief", "Master craftsman certificate"],
  ["Internal audit", "Interne Revision"],
  ["Auditing", "Wirtschaftsprüfung"],
  ["Accounts payable", "บัญชีเจ้าหนี้"],
  ["Payroll", "Lohn- und Gehaltsabrechnung"],
  ["Employment law", "กฎหมายแรงงาน"],
  ["Rota planning", "Dienstplanung"],
  ["GDPR", "DSGVO"],
  ["HTML", "HTML5"],
  ["Kubernetes", "K8s"],
])("%s and %s are one skill", (one, other) => {
  // Two unknown names would both give undefined and pass as one skill.
  expect(skillOf(one)).toBeDefined();
  expect(skillOf(one)).toBe(skillOf(other));
});

/** Each would be a false claim under the other's name. */
test.each([
  ["DGUV V3", "DIN VDE 0100"],
  ["BS 7671", "18th Edition"],
  ["BS 7671", "DIN VDE 0100"],
  ["Electrical installation", "Control panel building"],
  ["Jenkins", "CI/CD"],
  ["HTML5", "HTML and CSS"],
  ["Internal audit", "Wirtschaftsprüfung"],
  ["Basic life support", "Advanced life support"],
  ["First aid", "First aid certificate"],
  ["Forklift driving", "Forklift licence"],
  ["Führerschein Klasse B", "Führerschein Klasse C"],
  ["Führerschein Klasse C", "Führerschein Klasse CE"],
  ["Gesellenbrief", "Meisterbrief"],
  ["Grundpflege", "Behandlungspflege"],
  ["Unterrichtung nach § 34a GewO", "Sachkundeprüfung § 34a"],
  ["Food safety", "HACCP"],
  ["Bookkeeping", "Annual financial statements"],
  ["Controlling", "Cost control"],
  ["GDPR", "PDPA"],
  ["Six Sigma Green Belt", "Six Sigma Black Belt"],
  ["IT support", "System administration"],
  ["Scrum", "Certified Scrum Master"],
  ["MySQL", "MariaDB"],
  ["Translation", "Interpreting"],
  ["Joinery", "Carpentry"],
])("%s is not %s", (one, other) => {
  // An unknown name would differ from any skill, so a misspelt pair would pass without this.
  expect([skillOf(one), skillOf(other)]).not.toContain(undefined);
  expect(skillOf(one)).not.toBe(skillOf(other));
});
