/*
 * Table-driven checks of how free text is matched to skills and how postings are picked for a
 * role. The first two tables look a skill up by name and hand it to a matcher built from the text,
 * strict in one and lenient in the other; the last runs `demandOf` over one shared list.
 */
import { expect, test } from "vitest";
import { skillOf } from "../trades/skills/vocabulary";
import { demandOf, skillsShownIn, skillsTouchedIn } from "./demand";

test.each([
  ["Wundmanagement auf Station", "Wound care", true],
  ["Kreditorenbuchhalterin bei Nordlicht", "Accounts payable", true],
  ["Erstellung der Monats- und Jahresabschlüsse", "Month-end closing", true],
  ["Führerschein Klasse B", "Category C driving licence", false],
  ["Built the pipelines in Jenkins", "CI/CD", false],
])("whether “%s” shows %s: %j", (text, name, isShown) => {
  const skill = skillOf(name);
  // A name that the vocabulary lacks gives undefined, which fails the rows that expect false as
  // well.
  expect(skill && skillsShownIn(text)(skill)).toBe(isShown);
});

test.each([
  ["Picked and packed 180 orders a shift", "Order picking", true],
  ["Forklift licence", "Forklift driving", true],
  ["Picked and packed 180 orders a shift", "Customs clearance", false],
])("whether “%s” comes near %s: %j", (text, name, isTouched) => {
  const skill = skillOf(name);
  expect(skill && skillsTouchedIn(text)(skill)).toBe(isTouched);
});

const posting = (title: string, skill: string) => ({ title, skills: [skill] });
const FOUND = [
  ...["HGV Driver", "HGV Driver, Regional", "Lkw-Fahrer"].map((title) => posting(title, "HGV driving")),
  ...["Teacher, English", "Lead Teacher (English)", "Englischlehrer"].map((title) => posting(title, "Grammar")),
  ...["Teacher, Physics", "Physiklehrerin", "Physics Teacher"].map((title) => posting(title, "Laboratory safety")),
  ...["Project Manager", "Sales Manager", "Hotel Manager"].map((title) => posting(title, "Budgeting")),
];

// “Physics Teacher” shares both stems with two titles only, below the three needed, so all three
// physics postings count and the first lends its title.
test.each([
  ["Truck driver", 3, "HGV Driver"],
  ["Tram Driver", 0, undefined],
  ["Physics Teacher", 3, "Teacher, Physics"],
  ["Yoga Teacher", 0, undefined],
  ["Manager", 0, undefined],
])("the demand for “%s” rests on %j postings for that very work", (role, postings, relatedTitle) => {
  expect(demandOf(role, FOUND)).toMatchObject({ postings, ...(relatedTitle && { relatedTitle }) });
});
