/*
 * Checks which sentences may stand in a letter, given the facts they cite. Two tables hold
 * sentences that restsOnFacts must refuse and accept, all against the same job posting. The last
 * test covers several employers, where a sentence can be true in each part and still credit work
 * to the wrong place; there inTheirPlace also filters a sequence of sentences in order.
 */
import { expect, test } from "vitest";
import type { LanguageCode } from "../../text/language";
import { inTheirPlace, restsOnFacts } from "./assignment";

type Row = [fact: string, title: string, sentence: string, language?: LanguageCode];

/**
 * The job is fixed, so that its title and company can turn up in a sentence without being in the
 * fact. Each fact stands under the employer "Kestrel", also where a row has no title.
 */
const rests = ([text, title, sentence, language = "en"]: Row) =>
  restsOnFacts(
    { text: sentence, facts: [0] },
    {
      job: { title: "Registered Midwife", company: "Harbour Clinic", asks: [] },
      facts: [{ text, title, employer: "Kestrel" }],
    },
    language,
  );

// biome-ignore format: a table to read
test.each<Row>([
  ["Kept the files of 900 families in order", "Office Clerk", "I am a midwife and keep the files of 900 families."],
  ["Kept the files of 900 families in order", "Office Clerk", "As a Registered Midwife I keep the files of 900 families."],
  ["Kept the files of 900 families in order", "Office Clerk", "Harbour Clinic keeps its files in order."],
  ["Kept the files of 900 families in order", "Office Clerk", "You are the best clinic in the country."],
  ["Cleaned the nursery", "Cleaner", "I worked as a nurse."],
  ["Fahrten für 40 Schulkinder", "Busfahrer", "Ich bin Erzieher und fahre 40 Schulkinder.", "de"],
  ["Fahrten für 40 Schulkinder", "Busfahrer", "Ich habe Pädagogik studiert.", "de"],
  ["ทำความสะอาดห้องผู้ป่วย 30 ห้อง", "แม่บ้าน", "ดิฉันเป็นพยาบาลและดูแลห้องผู้ป่วย 30 ห้อง", "th"],
  ["จัดตารางเวรให้พนักงาน 5 คน", "พนักงานขาย", "ผมเป็นผู้จัดการที่จัดตารางเวรให้พนักงาน 5 คน", "th"],
  ["Gate duty at the depot", "Security Officer Grade C", "As a gate officer I was on duty at the depot."],
  ["ชงกาแฟวันละ 80 แก้ว", "พนักงานร้านกาแฟ", "ดิฉันเคยเป็นเจ้าของร้านกาแฟและชงกาแฟวันละ 80 แก้ว", "th"],
])("%s (%s) does not bear: %s", (...row) => {
  // One unproven word is enough to refuse a sentence: the 900 families are in the fact, the
  // midwife is only in the posting. "Cleaned the nursery" must not bear "nurse" either, though the
  // words begin alike.
  expect(rests(row)).toBe(false);
});

// biome-ignore format: a table to read
test.each<Row>([
  ["Kept the files of 900 families in order", "Office Clerk", "As an office clerk at Kestrel I keep the files of 900 families in order."],
  ["Guided 20 tours a week", "Museum Assistant", "Every week I guide 20 tours through the museum."],
  ["Cooked for 90 guests a day", "", "I cook for 90 guests a day."],
  ["Fahrten für 40 Schulkinder", "Busfahrerin", "Als Busfahrerin bringe ich 40 Schulkinder zur Schule.", "de"],
  ["Firmware in 38,000 detectors", "Firmware Engineer", "The firmware I own runs in 38,000 detectors."],
])("%s (%s) bears: %s", (...row) => {
  // A change of tense, person or word order is no addition, and the title and employer of a fact
  // may be named like its text.
  expect(rests(row)).toBe(true);
});

test("work stays with its employer", () => {
  const facts = [
    { text: "Mended nets", title: "Net Mender", employer: "Kestrel Nets Ltd" },
    { text: "Trained two weavers", title: "Weaver", employer: "Osprey Mill" },
  ];
  const assignment = { job: { title: "", company: "", asks: [] }, before: "I work at Kestrel Nets.", facts };
  // The two facts have different employers and the sentence names one of them, known by its first
  // two words, "Kestrel Nets". That would move the weavers there, so it is refused although both
  // deeds are true.
  expect(
    restsOnFacts({ text: "At Kestrel Nets I mended nets and trained two weavers.", facts: [0, 1] }, assignment, "en"),
  ).toBe(false);
  const [nets, weavers, again] = [
    { text: "There I mended nets.", facts: [0] },
    { text: "There I trained two weavers.", facts: [1] },
    { text: "At Osprey Mill I trained two weavers.", facts: [1] },
  ];
  // The text before sets the place to Kestrel Nets Ltd, so the first "There" fits. The second
  // would point to the same place with work done at Osprey Mill, and is dropped. The third names
  // its employer itself and stays.
  expect(inTheirPlace([nets, weavers, again], assignment)).toEqual([nets, again]);
});
