/*
 * Checks how a free answer becomes résumé text. linesInAnswer splits it into sentences and sorts
 * each into one of three outcomes: a finished line, a draft that waits for the person, or nothing.
 * The tables follow these outcomes, first for deeds and then for other purposes. A settled line
 * goes back through the same function by way of withOwnLine, and paperIn is tried by itself on
 * lines that name a course.
 */
import { expect, test } from "vitest";
import type { LinePurpose } from "../contract/answer-line";
import type { LanguageCode } from "../text/language";
import { linesInAnswer, paperIn, withOwnLine } from "./answer-lines";

/**
 * The year is fixed so that relative dates have one result whenever the tests run: "last year"
 * becomes 2025, and the Thai rows count it in the Buddhist calendar, 2025 + 543 = 2568.
 */
const told = (language: LanguageCode, answer: string) => linesInAnswer(answer, "deed", { language, year: 2026 });

// To be a line without anybody's word, a deed must survive uncut, keep no speaker's pronoun after
// rewording, have at least 3 words and at most 240 characters. One changed ending in the rewording
// breaks these rows, since they compare the whole text.
test.each<[LanguageCode, string, string]>([
  ["en", "Yes, I trained six new starters last year.", "Trained six new starters in 2025"],
  ["en", "I've written the menus and driven the van for trips", "Wrote the menus and drove the van for trips"],
  ["en", "I was answering around 70 calls a day.", "Answered around 70 calls a day"],
  ["en", "Every Monday I plan the routes for nine vans.", "Plan the routes for nine vans every Monday"],
  [
    "en",
    "I used to reconcile the bank statements, roughly 200 a month",
    "Reconciled the bank statements, roughly 200 a month",
  ],
  ["de", "Ja, ich hab zwei Azubis eingearbeitet.", "Zwei Azubis eingearbeitet"],
  ["de", "Ich habe das Lager neu geordnet", "Das Lager neu geordnet"],
  ["de", "Im Kindergarten hab ich letztes Jahr 24 Gespräche geführt.", "Im Kindergarten 24 Gespräche geführt (2025)"],
  ["de", "Ich buche die Rechnungen, so 250 im Monat.", "Die Rechnungen buchen, etwa 250 im Monat"],
  ["de", "Ich richte neue Rechner ein", "Neue Rechner einrichten"],
  ["th", "ใช่ค่ะ หนูดูแลลูกค้าประจำ 40 รายค่ะ", "ดูแลลูกค้าประจำ 40 ราย"],
  ["th", "ผมทำรายงานมูลค่า 200 หน้าครับ", "ทำรายงานมูลค่า 200 หน้า"],
  ["th", "เคยทำครัวร้อนที่โรงแรม วันนึงประมาณ 200 จาน", "ทำครัวร้อนที่โรงแรม วันละประมาณ 200 จาน"],
])("%s: “%s” is a line", (language, answer, line) => {
  // The draft is empty because it is only filled when at least one piece waits.
  expect(told(language, answer)).toEqual({ lines: [line], draft: "" });
  // A finished line read again must come out unchanged, or text would drift each time it is
  // processed.
  expect(told(language, line).lines).toEqual([line]);
});

// These have something worth keeping but fail as lines. A sentence from which a part was cut no
// longer equals the whole, so it waits even if the rest reads well. The draft is the mended text
// where that works, else the person's own words. The second check settles a line: withOwnLine
// wraps it as "Yes: “…”", and linesInAnswer returns the quoted part before any rewording, which is
// why "can't" survives.
test.each<[LanguageCode, string, string]>([
  [
    "en",
    "we use Nextcloud, I set up the accounts for 30 people",
    "We use Nextcloud, I set up the accounts for 30 people",
  ],
  ["en", "I ran the desk for six weeks when the manager had her hip done", "Ran the desk for six weeks"],
  ["en", "When Ada is off I run the desk, it's maybe 60 calls", "When Ada is off I run the desk, it's maybe 60 calls"],
  ["en", "we drive out ourselves one night a week so yes", "We drive out ourselves one night a week"],
  [
    "de",
    "Hab das Sommerfest organisiert, da waren 300 Leute da",
    "Hab das Sommerfest organisiert, da waren 300 Leute da",
  ],
  ["de", "Den Schein hab ich 2015 gemacht", "Den Schein hab ich 2015 gemacht"],
  ["th", "โรงงานที่ทำอยู่มี ISO หนูเป็นคนจัดเอกสาร 200 ชุด", "โรงงานที่ทำอยู่มี ISO จัดเอกสาร 200 ชุด"],
  ["de", "Ich mach die Dienstpläne für 14 Leute, das will sonst keiner", "Die Dienstpläne für 14 Leute machen"],
  ["th", "พี่หัวหน้าให้หนูสอนน้องใหม่ 3 คน", "สอนพนักงานใหม่ 3 คน"],
  ["en", "I've not written a plan, but I ring in the changes", "Ring in the changes"],
  ["en", "I made a list, so now we don't mix up orders", "I made a list, so now we don't mix up orders"],
  ["de", "Die Tour hab ich umgestellt, das spart 40 Minuten", "Die Tour hab ich umgestellt, das spart 40 Minuten"],
  ["th", "อรเข้ากะดึกแทนพี่เขา 4 คืน ปิดยอดเอง", "อรเข้ากะดึกแทนพี่เขา 4 คืน ปิดยอด"],
  ["en", "Kept the van clean inside and out. not like a lab", "Kept the van clean inside and out"],
  ["th", "ดูแลหอพัก 3 แห่ง ผมเป็นคนดูหลัก", "ดูแลหอพัก 3 แห่ง ผมเป็นคนดูหลัก"],
  ["th", "หลังจากผมเปลี่ยนรอบหล่อลื่น เครื่องหยุดลดจาก 14 เหลือ 5 ครั้ง", "หลังจากเปลี่ยนรอบหล่อลื่น เครื่องหยุดลดจาก 14 เหลือ 5 ครั้ง"],
  ["th", "ตอนพายุเข้าผมสลับไปใช้ปั๊มสำรองนะครับ", "ตอนพายุเข้าสลับไปใช้ปั๊มสำรอง"],
  ["th", "ปีที่แล้วพี่ขายได้ 112 คัน", "ปี 2568 ขายได้ 112 คัน"],
])("%s: “%s” waits, with a clean draft or in its own words", (language, answer, draft) => {
  expect(told(language, answer)).toEqual({ lines: [], draft });
  // Whatever the person settles on is printed to the letter.
  expect(told(language, withOwnLine("Helped people who can't walk", "deed", language)).lines).toEqual([
    "Helped people who can't walk",
  ]);
});

// Neither a line nor a draft may come of these, so nobody is asked to polish an empty phrase.
// English is passed for every row, the German and Thai answers included.
test.each([
  "Yes",
  "Ja, das klappt ganz gut",
  "ใช้ทุกวันเลยค่ะ",
  "I've done it loads of times",
  "I've never used it, our programmer does that",
  "Den Schein hab ich nicht, das hat mit den Kindern nicht gepasst",
])("“%s” says no more than yes or no", (answer) => expect(told("en", answer)).toEqual({ lines: [], draft: "" }));

// The purpose decides what is cut and what waits. For "deed" and "paper" the denied parts are
// dropped first; "work" keeps the sentence whole in that respect and holds whatever is no line as
// a draft. A paper never becomes a line by itself. "Kassenbuch am Tablet ja." loses its trailing
// "ja" and just reaches the 3 words a deed needs; "Level 1" passes with 2, the least for a paper.
test.each<[LinePurpose, string, string]>([
  ["deed", "No forklift. It's all hand trucks here, I move 60 a day", "It's all hand trucks here, I move 60 a day"],
  [
    "deed",
    "Chef war ich nie. Mache seit 2021 den Dienstplan für 7 Leute.",
    "Mache seit 2021 den Dienstplan für 7 Leute",
  ],
  [
    "deed",
    "The girl I taught went from not reading to finishing a book",
    "The girl I taught went from not reading to finishing a book",
  ],
  ["deed", "I'd open up at six and count the float for 3 tills", "I'd open up at six and count the float for 3 tills"],
  [
    "deed",
    "No, but I'd take 12 kids swimming, and got the boats ready to launch",
    "I'd take 12 kids swimming, and got the boats ready to launch",
  ],
  ["deed", "Kassenbuch am Tablet ja. Excel eher nein, das macht mein Sohn", "Kassenbuch am Tablet"],
  // "Das" stands for the question, and is no article.
  ["deed", "Ja, das mache ich bei uns jede Woche für 30 Kunden", "Das mache ich bei uns jede Woche für 30 Kunden"],
  // Whom or what it is about, only the question knew.
  ["work", "Four dentists and a hygienist", "Four dentists and a hygienist"],
  ["work", "Das alles selber machen", "Das alles selber machen"],
  ["paper", "Yes, Level 1. I don't have Level 2, would do it if you pay", "Level 1"],
  ["paper", "No degree. Took two modules at evening college", "Took two modules at evening college"],
])("a %s that only the person can put as a line waits: %s", (purpose, answer, draft) =>
  expect(linesInAnswer(answer, purpose, { language: "en", year: 2026 })).toEqual({ lines: [], draft }),
);

// After an opening "no" only the first sentence is barred from being a line, as it mostly gives
// the reason. This one is the second, at index 1, and complete, so it goes straight through.
test("a whole line behind a no needs nobody's word", () =>
  expect(told("en", "No forklift. I move the pallets by hand truck, 60 a day").lines).toEqual([
    "Move the pallets by hand truck, 60 a day",
  ]));

test("a course is told from work", () => {
  // The verb and article in front are dropped, and the rest is capitalised as the name, date
  // included.
  expect(paperIn("Did the first aid course in March 2024")).toBe("First aid course in March 2024");
  // In German the verb stands last, so here the article is cut in front and "gemacht" behind.
  expect(paperIn("Den Kurs für Ersthelfer 2023 gemacht")).toBe("Kurs für Ersthelfer 2023");
  // "Taught" is not among the verbs that a paper may open with, so giving a course stays work.
  expect(paperIn("Taught the first aid course to 40 people")).toBeUndefined();
});
