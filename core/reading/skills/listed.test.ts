/*
 * Checks which skills come out of whole résumés, from the text to the final list. The two tables
 * put short texts, with ⏎ between their lines, below a name, and the first adds a "Skills"
 * heading. The last two tests pass printed pieces with sizes and places instead, because there the
 * type and the distance of lines decide.
 */
import { expect, test } from "vitest";
import { readWhole } from "../testing/read-whole";

// In "Python ●●●●○" each full dot parts items and the open one is deleted, so the four pieces
// behind the name are empty and fall away. The Thai list loses its last item because that opens
// with a denial.
test.each([
  ["Programming Languages⏎Python⏎Go⏎Frameworks⏎React", ["Python", "Go", "React"]],
  ["Cloud & DevOps⏎AWS, Docker⏎Publications⏎A paper on fish, 2019", ["AWS", "Docker"]],
  ["Stock counts⏎Shop displays, Allergens", ["Stock counts", "Shop displays", "Allergens"]],
  ["Technical: Python, SQL; Soft skills: Teamwork", ["Python", "SQL", "Teamwork"]],
  ["Proficient in Python, SQL and Excel, Health and safety, etc.", ["Python", "SQL", "Excel", "Health and safety"]],
  ["MS Office (Excel sehr gut), Abacus (gut)", ["MS Office (Excel sehr gut)", "Abacus"]],
  ["Python ●●●●○⏎Excel ★★★☆☆", ["Python", "Excel"]],
  [
    "• Surveying   • Cost estimating⏎• Drainage   • Tendering",
    ["Surveying", "Cost estimating", "Drainage", "Tendering"],
  ],
  [
    "Understanding   Speaking   Writing⏎Listening, Public speaking⏎Driving licence: A, B",
    ["Listening", "Public speaking"],
  ],
  ["• Teamwork: I have played in many teams", ["Teamwork"]],
  ["Web Development, HTML, MP4", ["Web Development", "HTML", "MP4"]],
  ["Proficient in Windows and Mac OS, Sage", ["Windows", "Mac OS", "Sage"]],
  ["Sicherer Umgang mit Microsoft Office (Word, Excel)", ["Microsoft Office", "Word", "Excel"]],
  ["เชื่อมไฟฟ้า, ขยัน, ไม่สูบบุหรี่", ["เชื่อมไฟฟ้า", "ขยัน"]],
  ["Phonics⏎Paediatric first aid (renewed March 2024)", ["Phonics", "Paediatric first aid"]],
  ["EDV   Excel, SAP⏎Führerschein   B, BE⏎Familienstand: ledig⏎Hobbys   Chor", ["Excel", "SAP"]],
])("the skills in %s", (text, skills) => {
  expect(readWhole(`Ann Lee⏎Skills⏎${text}`).skills.map(({ text }) => text)).toEqual(skills);
});

test.each([
  ["COMPUTERS⏎Word, Excel", ["Word", "Excel"]],
  ["Sonstiges⏎EDV: Excel, SAP⏎Führerschein: B⏎Hobbys: Lesen", ["Excel", "SAP"]],
  ["Experience⏎Developer, Okapi Ltd   2018 – 2020⏎• Built the till⏎• Techs: Go, SQL", ["Go", "SQL"]],
])("skills that stand elsewhere: %s", (text, skills) => {
  expect(readWhole(`Ann Lee⏎${text}`).skills.map(({ text }) => text)).toEqual(skills);
});

// "no smoking" is denied, so its whole line is kept as a passage, while "Excel" leaves nothing
// over to tell.
test("what somebody does not do is told on the line where it stands, with all that is on it", () => {
  const { sections } = readWhole("Ann Lee⏎Skills⏎Forklift, night shifts, no smoking⏎Excel");
  expect(sections.flatMap(({ lines }) => lines).map(({ text }) => text)).toEqual([
    "Forklift, night shifts, no smoking",
  ]);
});

// Looks are weighed by items, not letters: three at size 10 outnumber two at 13, so 10 is the
// list's.
test("a label in larger type is no skill, though it is longer than all of them", () => {
  const lines = [
    ["Ann Lee", 24],
    ["Skills", 18],
    ["Distributed Systems", 13],
    ["Go", 10],
    ["SQL", 10],
    ["Cloud Infrastructure", 13],
    ["AWS", 10],
  ] as const;
  const print = lines.map(([text, size], at) => ({ text, size, page: 0, x: 40, y: 700 - at * 24, width: 90, font: 0 }));
  // "SQL" has its group although "Go" stands between, since a label holds until the next one.
  expect(readWhole(print).skills.map(({ group, text }) => `${group}: ${text}`)).toEqual([
    "Distributed Systems: Go",
    "Distributed Systems: SQL",
    "Cloud Infrastructure: AWS",
  ]);
});

test("an item that a narrow column cut is one item, whatever the size of the name above; a signature is none", () => {
  const lines = [
    ["Ann Lee", 24, 190, 30],
    ["Teaching assistant for small groups", 11, 175, 20],
    ["Skills", 14, 40, 30],
    ["Small-group reading and maths", 10, 135, 20],
    ["Nonviolent Crisis", 10, 80, 20],
    ["Intervention for schools", 10, 105, 12],
    ["Visual schedules and first/then", 10, 138, 20],
    ["boards", 10, 30, 12],
    ["Signed Ann Lee", 10, 70, 60],
  ] as const;
  // The last number of a row is its drop from the line above: "Nonviolent Crisis" comes to 580 and
  // its rest to 568, while a new item starts 20 lower.
  let y = 700;
  const print = lines.map(([text, size, width, below]) => {
    y -= below;
    return { text, size, page: 0, x: 40, y, width, font: 0 };
  });
  expect(readWhole(print).skills.map(({ text }) => text)).toEqual([
    "Small-group reading and maths",
    "Nonviolent Crisis Intervention for schools",
    "Visual schedules and first/then boards",
  ]);
});
