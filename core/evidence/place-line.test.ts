/*
 * Checks what becomes of a typed answer: which job, section or list it joins, which line of the
 * résumé it replaces or extends, and when it is dropped. Most tests send the text through
 * factsWith, which keeps it as an answer to a topic and gathers the facts of a sample résumé with
 * it, and then look the line up with placeOf or count the statements of a job. The sample résumés
 * are shared between tables, and their dates, words and number of points decide the expected
 * results, so a change to one of them can upset tests far below it.
 */
import { expect, test } from "vitest";
import { readResume } from "../reading/read";
import { nameOf, outlineOf } from "./entries";
import { entriesOf, type Facts } from "./facts";
import { factsOfReading } from "./gather";
import { asOwnLine, asOwnLines, ownLinesIn, typedIn } from "./own-line";
import { asTyped } from "./proof";
import type { KeptAnswer, Topic } from "./topics";

/**
 * The first job is current and has two points, so three statements there mean that the answer was
 * added as a line. No job covers 2009 or 2012; only the school does the latter. Ambleside occurs
 * in one job alone, which lets a place name decide.
 */
const COOK = `Ines Wolf
ines@example.org
Experience
Cook, Hotel Lindenhof   2019 – Present
• Rota since 2023
• Cook for 120 guests a day
Shop assistant, Lakes Outdoor, Ambleside   2015 – 2018
• Sold footwear
Volunteering
Youth leader, Mountain Rescue Keswick   2015 – Present
• Lead hikes for 12 teenagers
Certificates
Food Hygiene Level 2 (2024)
Education
Keswick School, 2010 – 2015
• 9 GCSEs including Maths (B) and English (C)`;

/**
 * Asks for something done and not for a paper, hence isHeld is false. It is the topic of factsWith
 * unless a test gives another.
 */
const TASK: Topic = { kind: "demand", asked: "Run a team", names: [], isHeld: false };
/**
 * With a name given, that name is what gets listed, and not the longer wording of the demand.
 */
const LICENCE: Topic = {
  kind: "demand",
  asked: "Valid driver's license and clean record",
  names: ["Driver's license"],
  isHeld: true,
};
/**
 * Without names the title has to come out of the wording: “Valid” and the brackets go, and
 * “Forklift licence” is left.
 */
const PAPER: Topic = { kind: "demand", asked: "Valid forklift licence (company trucks)", names: [], isHeld: true };
/**
 * “Or equivalent” leaves room for another paper, so a diploma in catering counts, while GCSEs or
 * years in kitchens do not.
 */
const DEGREE: Topic = { kind: "demand", asked: "Degree in catering or equivalent", names: [], isHeld: true };
const VACCINATED: Topic = { kind: "demand", asked: "Nachweis über Masernschutz", names: [], isHeld: true };
const THAI_PAPER: Topic = { kind: "demand", asked: "มีใบขับขี่รถยนต์", names: [], isHeld: true };
/**
 * This describes a kind of paper without naming one. A bare “Yes” therefore lists nothing, and
 * only an answer that names the certificate does.
 */
const DESCRIBED: Topic = { kind: "demand", asked: "qualification in bookkeeping", names: [], isHeld: true };
/**
 * What is asked for here is a language, so the answer has to end among the languages, with its
 * wording as the level.
 */
const LANGUAGE: Topic = { kind: "demand", asked: "Some Welsh – half of our guests speak it", names: [], isHeld: true };

/** The facts of somebody who has typed the answer. */
function factsWith(typed: string, topic = TASK, resume = COOK): Facts {
  // Answers that asOwnLine has built pass through here too, so asTyped has to keep the place
  // chosen in them.
  const answer = asTyped(typed, topic);
  const given: KeptAnswer = { key: "q", question: "q", answer, topic, source: "guided", updated_at: "2026-03-02" };
  return factsOfReading(readResume(resume), { answers: [given] });
}

/**
 * Compares whole claims, so a table must give the line as it is stored, with its capital and
 * without its last full stop. “Nowhere” means that the line is kept in further without a job;
 * undefined means that it is in none of the places searched, which is also the result for a skill.
 */
function placeOf(facts: Facts, line: string): string | undefined {
  const entry = entriesOf(facts).find(({ statements }) => statements.some(({ claim }) => claim === line));
  if (entry) return nameOf(entry);
  if (facts.certificates.includes(line)) return "certificates";
  return facts.further.some(({ claim }) => claim === line) ? "nowhere" : undefined;
}

// With no hint a line goes to the current job. A name, a place or a year can point elsewhere: 2016
// lies within 2015 – 2018 and so picks the shop. “Taught the barista course” holds the same word
// as the course that was attended, yet it tells of work and stays with the job.
test.each([
  ["Trained six new starters", "Cook, Hotel Lindenhof"],
  ["Led 20 hikes for Mountain Rescue Keswick", "Youth leader, Mountain Rescue Keswick"],
  ["Fitted 30 pairs of boots a day in 2016", "Shop assistant, Lakes Outdoor"],
  ["Picked apples in 2009", "nowhere"],
  ["Trained two helpers in Ambleside", "Shop assistant, Lakes Outdoor"],
  ["Cleared tables in 2012", "nowhere"],
  ["Barista course 2024 (3 days)", "certificates"],
  ["Taught the barista course to 40 people", "Cook, Hotel Lindenhof"],
  ["Bachelor's degree in nutrition, 2012", "certificates"],
  ["Learned AWS online", "certificates"],
  ["เคยเรียนทำขนมออนไลน์", "certificates"],
  ["คหกรรมศาสตรบัณฑิต", "certificates"],
])("“%s” stands under %s unless its owner says otherwise", (line, place) => {
  expect(placeOf(factsWith(line), line)).toBe(place);
  // A choice of the owner beats each guess above, even for a line that would count as a
  // certificate. With “Letter” the line must show up in none of the places that placeOf searches.
  for (const [chosen, name] of [
    ["Shop assistant, Lakes Outdoor", "Shop assistant, Lakes Outdoor"],
    ["None of these", "nowhere"],
    // As an earlier version kept it.
    ["Yes: Keine davon", "nowhere"],
    ["Letter", undefined],
  ])
    expect(placeOf(factsWith(asOwnLine(line, chosen)), line)).toBe(name);
});

/**
 * Both jobs mention the workshop but only the older one mentions trainees, which makes an answer
 * about trainees doubtful. Each job has exactly one point, and the test about clubs counts on
 * that.
 */
const FITTER = `Ole Brandt
ole@example.org
Berufserfahrung
Monteur, Nordwärme GmbH   2020 – heute
• Wartung von Heizungen, Werkstatt
Monteur, Haustechnik Rehm   2014 – 2019
• Heizungsbau, Betreuung der Auszubildenden in der Werkstatt`;

// A shared word is not enough here. An employer's name settles it, and so does a time: “Jetzt” and
// “Seit 2023” fit only the job that runs from 2020 until today.
test.each([
  // Another job tells of it, and this one may just not say so.
  ["Zwei Azubis in der Werkstatt begleitet", "nowhere"],
  ["Zwei Azubis bis zur Gesellenprüfung begleitet", "nowhere"],
  ["Bei Rehm zwei Azubis begleitet", "Monteur, Haustechnik Rehm"],
  ["Jetzt führe ich ein Team von drei Leuten", "Monteur, Nordwärme GmbH"],
  [
    "Seit 2023 fährt immer ein Azubi bei mir mit, der erste hat die Gesellenprüfung bestanden",
    "Monteur, Nordwärme GmbH",
  ],
])("who guided others may have done so where the resume tells of it, unless they say when: %s", (line, place) => {
  expect(placeOf(factsWith(line, TASK, FITTER), line)).toBe(place);
});

/**
 * The years are of the Buddhist era, 543 ahead: 2566 is 2023, and 2559 – 2562 is 2016 – 2019.
 */
const LENS_FITTER = `กิตติ แสนดี
kitti@example.org
ประสบการณ์ทำงาน
ช่างประกอบแว่น, ร้านนกฮูก   2566 – ปัจจุบัน
• ตัดประกอบเลนส์
พนักงานคุมเครื่อง CNC, บจก. โอคาปี   2559 – 2562
• วัดชิ้นงาน`;

// “เคย” alone speaks of the past and leads to the older job. The same letters inside “คุ้นเคย”
// (familiar with) and “ไม่เคย” (never) must not, even where the line names the CNC machine of that
// older job.
test.each([
  ["เคยคุมเครื่อง CNC มา 3 ปี อ่านแบบได้", "พนักงานคุมเครื่อง CNC, บจก. โอคาปี"],
  ["คุ้นเคยกับการคุมเครื่อง CNC ตัดเลนส์วันละ 30 คู่", "ช่างประกอบแว่น, ร้านนกฮูก"],
  ["ตัดเลนส์วันละ 30 คู่ ไม่เคยส่งงานช้า", "ช่างประกอบแว่น, ร้านนกฮูก"],
])("%s: what somebody says they once did stands under that job", (line, place) => {
  expect(placeOf(factsWith(line, TASK, LENS_FITTER), line)).toBe(place);
});

// The heading expected in the second row is the label “Hobbys” inside the section and not
// “Sonstiges” above it. In the last row the interests name no club, so the line finds no heading.
test.each([
  ["Interests\nFishing. I coach the under 9s at our rowing club.", "Coached nine children at the club", "Interests"],
  [
    "Sonstiges\nEDV: Word, Excel\nHobbys: Freiwillige Feuerwehr, Angeln",
    "Bei der Feuerwehr acht Leute geführt",
    "Hobbys",
  ],
  ["งานอดิเรก\nอาสาสมัครกู้ภัย ตกปลา", "สอนปฐมพยาบาลให้อาสาสมัคร 12 คน", "งานอดิเรก"],
  ["Interests\nFishing", "Coached nine children at the rowing club", undefined],
])("what was done for a club stands where “%s” names it, and under no employer", (named, line, heading) => {
  // The answer holds the line twice, once with 2022. That year falls within the current job and
  // would draw the line there if the club did not count for more.
  const facts = factsWith(`${line}\n${line}, 2022`, TASK, `${FITTER}\n${named}`);
  const below = facts.sections.filter(({ entries }) =>
    entries.some(({ statements }) => statements.some(({ claim }) => claim === line)),
  );
  expect(below.map((section) => section.heading)).toEqual(heading ? [heading] : []);
  // One statement each is what the résumé had, so neither employer has gained a line.
  expect(facts.roles.map(({ statements }) => statements.length)).toEqual([1, 1]);
  // Both lines share one fate: together below the heading, or together left without a place.
  expect(facts.further).toHaveLength(heading ? 0 : 2);
});

// The word for training occurs in each answer, but planning it for 12 trainees or looking after
// students is work in the current job. Only what was done during one's own training belongs below
// that entry.
test.each([
  ["Ausbildung\nAusbildung zum Monteur, Kessel Hartmann   2010 – 2014", "In der Ausbildung Rohre gebogen", true],
  [
    "Ausbildung\nAusbildung zum Monteur, Kessel Hartmann   2010 – 2014",
    "Jetzt Planung der Ausbildung für 12 Azubis",
    false,
  ],
  ["การฝึกงาน\nฝึกงาน, โรงแรมริมน้ำ   2556 – 2557", "ดูแลนักศึกษาช่วงฝึกงานทุกปี ปีละ 5 คน", false],
])("below “%s”, “%s” is of one's own training: %s", (training, line, isOwn) => {
  const place = placeOf(factsWith(line, TASK, `${FITTER}\n${training}`), line);
  if (isOwn) expect(place).toMatch(/^Ausbildung/);
  else expect(place).toBe("Monteur, Nordwärme GmbH");
});

// Some rows must lose less than they seem to. “เจ้า” ends in the letters of the polite “จ้า” and
// stays whole, a line of two sentences keeps its last full stop, and “No accidents” opens with a
// word of denial but is a fact.
test("a line stands as it was typed, but for its yes, blanks, capital and last full stop", () => {
  // One test runs through all rows, so the typed text is handed to expect as a message that tells
  // which row failed.
  for (const [typed, line] of [
    ["Yes, i trained  six new starters. ", "I trained six new starters"],
    ["Yes, and in 2023 I ran the bar", "In 2023 I ran the bar"],
    ["ja: Kasse und Kassenabschluss", "Kasse und Kassenabschluss"],
    ["ใช่ค่ะ ดูแลลูกค้า 40 รายค่ะ", "ดูแลลูกค้า 40 ราย"],
    ["ต่อราคากับผู้ขาย 5 เจ้า", "ต่อราคากับผู้ขาย 5 เจ้า"],
    ["ดูแลลูกค้าและบันทึกในระบบ SAP ค่ะ ปี 2567 ปิดงาน 40 ราย", "ดูแลลูกค้าและบันทึกในระบบ SAP ปี 2567 ปิดงาน 40 ราย"],
    ["จัดทริปใหม่ให้บริษัทสองเส้นทางค่ะ คือทริปทอผ้ากับเดินชิมอาหาร", "จัดทริปใหม่ให้บริษัทสองเส้นทาง คือทริปทอผ้ากับเดินชิมอาหาร"],
    ["Cut waste. Won the “Golden Ladle” of 2024.", "Cut waste. Won the “Golden Ladle” of 2024."],
    ["No accidents in six years of 2019 – 2025", "No accidents in six years of 2019 – 2025"],
  ] as const)
    expect(placeOf(factsWith(typed), line), typed).toBe("Cook, Hotel Lindenhof");
});

test.each([
  "No",
  "No, I have never done that. I know what it is, 20 forms a year",
  "Don't know",
  "I've never led 6 people",
  "Hab ich noch nie gemacht",
  "Davon hab ich keine Ahnung",
  "ยังไม่เคยทำค่ะ",
  "Would love to learn it",
  "Sage every day, I have not used NetSuite",
  "Excel täglich, mit SAP habe ich noch nicht gearbeitet",
  "Yes",
  "I do that every day",
  "Ja, mache ich seit Jahren täglich",
  "ทำทุกวันค่ะ",
  "Yes, clean",
  "Yes, and up to date with everything",
  "Yes, since 2019 at the hotel",
  "Ja, seit 5 Jahren im Lager",
  "มีค่ะ ตั้งแต่ปี 2560",
])("“%s” makes no line and waits for nothing", (answer) => {
  // The whole of the facts is compared with those of the résumé alone, so a stray skill, paper or
  // waiting answer would show as well. Only answers is emptied, since it may differ by the kept
  // answer itself.
  const [before, after] = [factsOfReading(readResume(COOK)), factsWith(answer)];
  expect({ ...after, answers: [] }).toEqual(before);
});

// A year is added to the title when the answer gives one, and “valid until 2028” is kept as a
// term. A restriction or a paper that ran out lists nothing, and neither does an answer that only
// repeats the school and certificate of the résumé.
test.each([
  [PAPER, "Yes", "Forklift licence"],
  [PAPER, "Yes, since 2021", "Forklift licence (2021)"],
  [PAPER, "valid until 2028", "Forklift licence (valid until 2028)"],
  [PAPER, "Counterbalance truck, class B1", "Counterbalance truck, class B1"],
  [PAPER, "Yes, but it ran out", undefined],
  [PAPER, "Yes, and up to date with LOLER", "Forklift licence"],
  [PAPER, "Yes, no points", "Forklift licence"],
  [PAPER, "2022 with the Red Cross, renewed since", "Forklift licence (2022)"],
  [PAPER, "yes i got it at my last job", "Forklift licence"],
  [PAPER, "Yes, I did it with Mountain Rescue in Keswick", undefined],
  [PAPER, "yes but only for small ones", undefined],
  [LICENCE, "Yes, New Mexico, clean record", "Driver's license"],
  [PAPER, "I have a reach truck licence. No accidents", "Reach truck licence"],
  [PAPER, "Keswick School and Food Hygiene Level 2", undefined],
  [DEGREE, "No degree, but a diploma in catering and 9 years in kitchens", "Diploma in catering"],
  [DEGREE, "No degree, but GCSEs in Maths and English and 9 years in kitchens", undefined],
  [DEGREE, "12 years in kitchens", undefined],
  [DESCRIBED, "Yes", undefined],
  [DESCRIBED, "Yes, AAT Certificate in Accounting", "AAT Certificate in Accounting"],
  [VACCINATED, "Ja, ist nachgewiesen", "Nachweis über Masernschutz"],
  [VACCINATED, "Ja, liegt dem Betriebsarzt vor", undefined],
  [THAI_PAPER, "มีค่ะ สอบผ่านแล้ว", "ใบขับขี่รถยนต์"],
  [LANGUAGE, "Yes, fluent", "Welsh (fluent)"],
  [LANGUAGE, "Welsh: first language", "Welsh (first language)"],
  [LANGUAGE, "a bit from school", "Welsh (a bit from school)"],
])("asked for %j, “%s” lists %s", (topic, answer, listed) => {
  const { certificates, languages, waiting } = factsWith(answer, topic);
  // Takes out the food hygiene certificate that the résumé brings along. An expected paper that
  // begins with “Food” would vanish here too.
  const papers = certificates.filter((paper) => !paper.startsWith("Food"));
  expect([...papers, ...languages.map(({ text, level }) => `${text} (${level})`)]).toEqual(listed ? [listed] : []);
  // Even an answer that lists nothing must not wait for its owner to write it as a line.
  expect(waiting).toEqual([]);
});

// An answer that only names tools or languages goes into those lists and leaves no line. Once it
// says what the tool is for, as with the monthly rota, it stays a line of the job.
test.each([
  ["ใช้ VLOOKUP กับ Pivot ได้", ["VLOOKUP", "Pivot"], []],
  ["Kann DATEV und SAP bedienen", ["DATEV", "SAP"], []],
  ["I speak Polish", [], ["Polish"]],
  [asOwnLine("Sourdough", "Skills"), ["Sourdough"], []],
  // Somebody has chosen where it stands.
  [asOwnLine("Excel, SAP", "Cook, Hotel Lindenhof"), [], []],
  ["Excel for the monthly rota", [], []],
])("“%s” puts %j among the skills and %j among the languages", (typed, skills, languages) => {
  const facts = factsWith(typed);
  expect([facts.skills, facts.languages].map((list) => list.map(({ name }) => name))).toEqual([skills, languages]);
  // Two statements are the résumé's own; the third is the answer, present only when nothing went
  // into the lists.
  expect(facts.roles[0]?.statements).toHaveLength(skills.length + languages.length ? 2 : 3);
});

// The same paper may go by another name, as a course and as the licence it leads to, or lack its
// year. The wording of the résumé then stays and the answer adds nothing.
test.each([
  ["Staplerkurs, Ulm, 2019", "Staplerschein (2019)"],
  ["สุขาภิบาลอาหาร (ผู้สัมผัสอาหาร) ปี 2566", "ใบรับรองผู้สัมผัสอาหาร (2566)"],
  ["Food hygiene (food handler), 2023", "Food handler certificate"],
])("who has “%s” gets no second entry for “%s”", (own, told) => {
  const { certificates } = factsWith(told, PAPER, COOK.replace("Food Hygiene Level 2 (2024)", own));
  expect(certificates).toEqual([own]);
});

/**
 * The current job has three points, which later counts rely on. “Domestic” occurs in two titles
 * and “wards” only in the current job, while the last job has no points and can be known by its
 * head alone.
 */
const PORTER = `Tom Reed
tom@example.org
Experience
Domestic supervisor, Heron Hall   2021 – Present
• Order the cleaning supplies
• Show new starters the wards
• Check bathrooms and lifts every day
Night porter, Quayside Clinic   2017 – 2021
• Moved patients and oxygen bottles
• Locked up the dental wing
Domestic, Harbour Home   2014 – 2017`;

// Patients and oxygen bottles together point to the clinic. “Moved” on its own is too little, so
// the stores stay with the current job.
test.each([
  ["Moved 20 patients a night, oxygen bottles too", "Quayside Clinic"],
  ["Two years of nights as a domestic", "Harbour Home"],
  ["I supervise 9 domestics and order for 40 rooms", "Heron Hall"],
  ["Moved the stores to another floor", "Heron Hall"],
])("“%s” belongs to the job that tells of the same: %s", (line, employer) => {
  const { roles } = factsWith(line, TASK, PORTER);
  expect(roles.find(({ statements }) => statements.some(({ claim }) => claim === line))?.organisation).toBe(employer);
});

// A line that replaces another takes over its position: the supplies stood first, so the answer
// stands at 0. A line that is merely added goes to 1, so that the job still opens with the line
// its owner put first.
test.each([
  ["I showed 14 new starters around the wards since 2022", 1, ["Show new starters the wards"]],
  ["Ordered cleaning supplies for 40 rooms, 9 % cheaper", 0, ["Order the cleaning supplies"]],
  // The lifts would be lost.
  ["I check 30 bathrooms every day", 1, undefined],
  ["Planned the summer party", 1, undefined],
])("“%s” stands at %i, behind the line that opens the job, and in place of %s", (line, at, insteadOf) => {
  const statements = factsWith(line, TASK, PORTER).roles[0]?.statements ?? [];
  expect(statements[at]).toMatchObject({ claim: line, ...(insteadOf && { insteadOf }) });
  // Three points with one replaced remain three; a line beside them makes four. The count also
  // catches a replacement in the rows that expect none, where only the claim is compared above.
  expect(statements).toHaveLength(insteadOf ? 3 : 4);
});

// The job that was asked about outweighs likeness, so the patients stay with the supervisor's job.
// Naming another employer in the answer outweighs the question in turn.
test.each([
  ["Moved 20 patients a night", "Domestic supervisor, Heron Hall"],
  ["At Quayside I moved 20 patients a night", "Night porter, Quayside Clinic"],
])("asked about one job, “%s” is of %s", (line, place) => {
  // The mark has to come from a reading of the same résumé, because by it the entry is found again
  // among the facts.
  const [first] = outlineOf(readResume(PORTER)).roles;
  if (!first) throw new Error("No job was read.");
  expect(placeOf(factsWith(line, { kind: "work", entry: first.mark }, PORTER), line)).toBe(place);
});

// biome-ignore format: a table to read
test.each([
  ["Repaired 60 beds at my old job in a hospital", "nowhere"],
  ["Helped with the lambing on my uncle's farm", "nowhere"],
  ["Mit meinem Onkel jeden Herbst Äpfel gepresst", "nowhere"],
  ["Cleared the gutters of the clinic", "nowhere"],
  ["Trained my assistant, who got the job when I left", "nowhere"],
  ["Two thirds of our 2000 guests come by train", "Domestic supervisor, Heron Hall"],
  ["Now I order for 40 rooms and lock up the dental wing", "Domestic supervisor, Heron Hall"],
  ["Read to children as a volunteer", "nowhere"],
])("“%s” is claimed for no job that it may not be of: %s", (line, place) => {
  // “My old job in a hospital” might be one that the résumé leaves out, so it is not given to the
  // clinic. The 2000 guests are a number and no year; read as a year, 2000 would lie before every
  // job. “Now” settles the last but one row, although the dental wing belongs to the older job.
  expect(placeOf(factsWith(line, TASK, PORTER), line)).toBe(place);
});

// An empty place leaves the choice to the wording, which leads the first row to the clinic. The
// blank row makes no line but has to survive in typedIn, or the field would come back one line
// shorter.
test("each line of an answer has a place of its own, and a field gets back what was typed", () => {
  const rows = [
    { text: "Moved 20 patients a night, oxygen bottles too", place: "" },
    { text: "Ran the summer party", place: "Domestic, Harbour Home" },
    { text: "", place: "" },
    { text: "Floor polishers", place: "Skills" },
  ];
  const answer = asOwnLines(rows);
  expect(typedIn(answer)).toBe(rows.map(({ text }) => text).join("\n"));
  const facts = factsWith(answer, { kind: "told", about: "q" }, PORTER);
  expect(rows.slice(0, 2).map(({ text }) => placeOf(facts, text))).toEqual([
    "Night porter, Quayside Clinic",
    "Domestic, Harbour Home",
  ]);
  expect(facts.skills.map(({ name }) => name)).toEqual(["Floor polishers"]);
});

// biome-ignore format: a table to read
test.each([
  ["Ran the night desk\nNever used a hoist but would do the training", ["Ran the night desk"]],
  ["No degree, but a diploma and 12 years on wards", ["A diploma and 12 years on wards"]],
  ["Showed 10 starters the wards but I'm not a trainer", ["Showed 10 starters the wards"]],
  ["Never had an accident", ["Never had an accident"]],
  ["cooked 17 special diets a day. never had a reaction in nine years", ["Cooked 17 special diets a day"]],
  ["- Ran the night desk\n– Cut waste by 4 %", ["Ran the night desk", "Cut waste by 4 %"]],
  ["1. Ran the night desk\n2. Trained porters", ["Ran the night desk", "Trained porters"]],
  ["1. Platz im Verkauf 2023", ["1. Platz im Verkauf 2023"]],
  ["Mit SAP nie gearbeitet, aber täglich mit Navision", ["Täglich mit Navision"]],
  ["Kein einziger Arbeitsunfall", ["Kein einziger Arbeitsunfall"]],
  ["Noch nie geschweißt, würde es aber gerne lernen", []],
  ["Not yet, but I am learning it.", []],
  ["Not yet. I am learning it with an online course at the moment.", []],
  ["Not yet, but I run the till daily", ["I run the till daily"]],
  ["Noch nicht, aber ich arbeite mich gerade ein", []],
  ["ยังไม่เคย แต่กำลังศึกษาอยู่", []],
  ["Learning support for 12 pupils", ["Learning support for 12 pupils"]],
  ["ไม่เคยใช้ SAP แต่ใช้ Express ทุกวัน", ["ใช้ Express ทุกวัน"]],
  ["ดูแลลูกค้าตั้งแต่เช้าถึงเย็น\nยังไม่เคยเป็นหัวหน้า", ["ดูแลลูกค้าตั้งแต่เช้าถึงเย็น"]],
])("of “%s” a résumé may print %j", (typed, lines) => {
  // No résumé takes part here; this is only about which pieces of an answer survive. “Never had an
  // accident” stands when it is all that was said, but a similar sentence behind a deed is
  // dropped. List numbers go, while the “1.” of “1. Platz” belongs to the text. Still learning
  // something does not count as doing it.
  expect(ownLinesIn(asTyped(typed, { kind: "told", about: "q" }))).toEqual(lines);
});

// The wording may differ widely, even a noun for a verb as in “Einarbeitung” and “eingearbeitet”.
// The start in 2018 is missing from the first answer and does not save the older line.
test.each([
  ["Rostered 14 casual porters; open shifts fell from 9 to 2 a week", "Rostered the casual porters from 2018"],
  ["Checked the credit limits for a portfolio of 70 small shops", "Looked after a portfolio of 70 shops"],
  ["Shown about 10 new clerks the ropes", "Showing new clerks round the site"],
  ["6 neue Kollegen eingearbeitet", "Einarbeitung neuer Kollegen im Team"],
  ["Tested the new booking system with two porters", "Helped bring in the new booking system"],
  ["Digitale Hausakte mit der IT aufgebaut, 420 Akten", "Einführung der digitalen Hausakte"],
])("“%s” tells all of “%s”", (line, former) => {
  const { roles } = factsWith(
    line,
    TASK,
    `Tom Reed\nExperience\nOffice clerk, Heron Hall   2017 – Present\n• ${former}\n• Sorted the post`,
  );
  // The replaced point stood first, so the answer has to come before the post, which is left
  // untouched.
  expect(roles[0]?.statements.map(({ claim }) => claim)).toEqual([line, "Sorted the post"]);
});

/**
 * The first point holds three sentences so that one of them can be replaced alone. The skills,
 * courses and last section each hold something that an answer below repeats.
 */
const JANITOR = `Tom Reed
tom@example.org
Experience
Janitor, Heron Hall   2015 – Present
• Repairs and winter service. Pool supervision 4 years. Key handover.
• Explain the recycling rules to tenants and keep the boiler log on a tablet
• Sweep the yard, trim hedges
Skills
Gas boilers, hedges, BoilerTrack
Courses
Chainsaw course (2019), Ladder safety (2021)
Other
Can use the booking system for the hall, no more than that.`;

test.each([
  // One sentence of a line gives way, and the rest of the line stays.
  ["Pool supervision 2016 to 2020, 300 swimmers a day", 4, ["Pool supervision 4 years."]],
  // The line tells more, and what only the answer says stands among the skills.
  ["Keep the boiler log on a tablet, BoilerTrack", 3, undefined],
  // It stands in another section.
  ["Booking system for the hall", 3, undefined],
  ["Chainsaw course 2019, I use it every winter", 3, undefined],
  ["Trained two new janitors", 4, undefined],
] as const)("an answer never stands beside what it retells: “%s”", (line, count, insteadOf) => {
  const [before, after] = [factsOfReading(readResume(JANITOR)), factsWith(line, TASK, JANITOR)];
  expect(after.certificates).toEqual(before.certificates);
  const statements = after.roles[0]?.statements ?? [];
  // Three points are the résumé's own. The pool answer makes four although it replaces something,
  // because only a sentence goes and its line stays.
  expect(statements).toHaveLength(count);
  expect(statements.flatMap((one) => one.insteadOf ?? [])).toEqual(insteadOf ?? []);
  const claims = statements.map(({ claim }) => claim);
  // What is left of the line is joined again without the sentence in the middle.
  if (insteadOf) expect(claims).toContain("Repairs and winter service. Key handover.");
});

// The answer still names the hotel, while the job now carries another organisation. Only readAs
// keeps the head as it was read, and without it the chosen place would match no job.
test("a line stays with its job once the head of that is set right", () => {
  const reading = readResume(COOK);
  const answer = asOwnLine("Boned 40 fish a day", "Cook, Hotel Lindenhof");
  const given: KeptAnswer = {
    key: "q",
    question: "q",
    answer,
    topic: TASK,
    source: "guided",
    updated_at: "2026-03-02",
  };
  const roles = reading.roles.map((role, at) =>
    at ? role : { ...role, organisation: "The Linden Tree", readAs: { ...role } },
  );
  const facts = factsOfReading({ ...reading, roles }, { answers: [given] });
  expect(placeOf(facts, "Boned 40 fish a day")).toBe("Cook, The Linden Tree");
});

// A repeated line leaves the job just as a “No” does. The seven people are new, so that answer is
// attached to the statement about the rota and does not become a line of its own.
test("what the résumé says already is not added, and what says more of a line goes into it", () => {
  const claims = (facts: Facts) => facts.roles[0]?.statements.map(({ claim }) => claim);
  expect(claims(factsWith("Cook for 120 guests a day"))).toEqual(claims(factsWith("No")));
  const { roles } = factsWith("Rota since 2023 for 7 people");
  expect(roles[0]?.statements[0]?.answers).toMatchObject([{ answer: "Rota since 2023 for 7 people" }]);
});

// Replacing the line would lose the waiters, the interns, or breakfast and purchasing, so both
// stand side by side.
test.each([
  ["Train new starters and waiters", "Trained 5 new starters"],
  ["สอนงานน้องใหม่และนักศึกษาฝึกงาน", "สอนงานน้องใหม่มาแล้ว 5 คน"],
  ["Frühstück, Vertretung vom Küchenleiter, Einkauf.", "Vertrete den Küchenleiter sechs Wochen im Jahr"],
])("“%s” says more than the answer does, and stays whole beside it", (line, typed) => {
  const facts = factsWith(typed, TASK, COOK.replace("Cook for 120 guests a day", line));
  const lines = facts.roles[0]?.statements.map(({ claim }) => claim);
  expect(lines).toEqual(expect.arrayContaining([line, typed]));
  // Two points, one of them exchanged for the line under test, and the answer.
  expect(lines).toHaveLength(3);
});

// A line that does not name the skill would no longer show what it was an answer to. The name is
// put in place of “it” or added in brackets, but not where the answer names another tool. “Hardly”
// and its like tell no deed.
test.each([
  ["Yes, I fill in sheets and do simple sums", "Excel", ["I fill in sheets and do simple sums (Excel)"]],
  ["I use it for the rota", "Excel", ["I use Excel for the rota"]],
  ["Google Sheets for the rota", "Excel", ["Google Sheets for the rota"]],
  ["Ja, Bestellungen und Lager", "SAP", ["Bestellungen und Lager (SAP)"]],
  ["ใช่ ทำตารางกะทุกเดือน", "SAP", ["ทำตารางกะทุกเดือน (SAP)"]],
  ["Hardly", "Excel", []],
  ["Kaum", "SAP", []],
  ["พอใช้ได้", "SAP", []],
])("“%s” keeps the name of %s, or is no line", (typed, name, lines) => {
  const before = factsOfReading(readResume(COOK)).roles.flatMap(({ statements }) =>
    statements.map(({ claim }) => claim),
  );
  // Lines without a job are searched too, as the answer may have found none.
  const facts = factsWith(typed, { kind: "skill", name });
  const told = [...facts.roles.flatMap(({ statements }) => statements), ...facts.further].map(({ claim }) => claim);
  expect(told.filter((line) => !before.includes(line))).toEqual(lines);
});

// An added line would usually stand second. Here the second point leans on the first with “it”, so
// the answer has to wait until after both.
test("an answer never comes between a line and the one that goes on from it", () => {
  const told = COOK.replace("• Rota since 2023", "• Meals for two schools\n• A lot of it is early mornings");
  const [cook] = factsWith("Trained six new starters", TASK, told).roles;
  expect(cook?.statements.map(({ claim }) => claim).slice(0, 3)).toEqual([
    "Meals for two schools",
    "A lot of it is early mornings",
    "Trained six new starters",
  ]);
});
