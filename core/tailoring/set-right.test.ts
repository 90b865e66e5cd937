/*
 * Checks that what somebody changes by hand in a tailored copy finds its way back into their
 * record. One sample résumé is read and written as a document, the JSON text of that document is
 * altered, and setRightBy gets both versions. Its corrections are then put into the owner's word,
 * from which the next document is written and searched. Later tests hand such a word on to a
 * second edit, or use it to see which heads are still in doubt and whether the career counts as
 * confirmed.
 */
import { expect, test } from "vitest";
import { NOTHING_SAID, type OwnersWord } from "../evidence/corrections";
import { factsOfReading } from "../evidence/gather";
import { careerOf, correctionsIn } from "../evidence/own-career";
import { settled } from "../evidence/settled";
import { readResume } from "../reading/read";
import { writeResume } from "../writing/resume/resume";
import { plainTextOf } from "./document";
import { doubtfulIn, isCareerConfirmed } from "./doubtful";
import { setRightBy } from "./set-right";

const today = new Date("2026-12-28");

const RESUME = `Jon Baker
jon@example.org · 07700 900123 · 12 Mill Lane, Leeds LS1 4AB
Marital status: married

Summary
Glazier who likes old houses and their windows.

Experience
Glazier, Hartwell Windows, Leeds    03/2019 - Present
• Fits windows with a team of 3 on site
• Quotes and measures for costumers
Packer, Nordwind Bakeries, York    2012 - 2018
• I packed bread for 40 shops
Glazier, Okapi Glazing, Hull    2014 - 2018

Projects
Greenhouse, Mill Lane School    2021
• Built a greenhouse with pupils

Education
NVQ Level 2 Glazing, Leeds College    2011

Languages
English (native), Polish

Certificates
• First Aid at Work`;

const reading = readResume(RESUME);
const written = (word: OwnersWord) =>
  writeResume(factsOfReading(settled(reading, word)), { kind: "ats_resume", language: "en", today });

/** What the next document says once these words were changed in a copy. */
function after(changes: [string, string][], word = NOTHING_SAID) {
  const { content, change_log } = written(word);
  // Works on the JSON text, so a change can aim at one field by its key, as '"title":"Packer"'
  // does, while a bare phrase is replaced wherever it stands.
  const changed = changes.reduce((json, [from, to]) => {
    // Without this a phrase that the writer words differently would change nothing, and a test
    // that expects undefined would pass for the wrong reason.
    if (!json.includes(from)) throw new Error(`“${from}” is not in ${json}`);
    return json.replaceAll(from, to);
  }, JSON.stringify(content.doc));
  const edit = { before: content.doc, after: JSON.parse(changed), changes: change_log };
  const made = setRightBy(edit, { reading, word, today });
  // When nothing was taken over, the word stays as it was and the text below is that of the
  // unchanged record.
  const now = made ? { ...word, corrections: made.corrections } : word;
  return { made, word: now, text: plainTextOf(written(now).content.doc) };
}

/**
 * Gives back those that are still in the text, so an empty list means that all of them are gone.
 */
const lacks = (text: string, ...gone: string[]) => gone.filter((one) => text.includes(one));

test.each<[what: string, changes: [string, string][], now: string[]]>([
  ["an employer", [["Hartwell Windows", "Hartwell Glass"]], ["Hartwell Glass, Leeds"]],
  ["a job title", [['"title":"Packer"', '"title":"Oven Hand"']], ["Oven Hand\nNordwind Bakeries"]],
  ["dates", [["2012 - 2018", "03/2013 – 2018"]], ["03/2013 – 2018"]],
  ["a place", [['"location":"York"', '"location":"Hull"']], ["Nordwind Bakeries, Hull"]],
  ["the head of a project", [["Mill Lane School", "Oak School"]], ["Greenhouse, Oak School\n2021"]],
  ["a school", [["Leeds College", "Leeds City College"]], ["NVQ Level 2 Glazing, Leeds City College\n2011"]],
  ["the name", [["Jon Baker", "John Baker"]], ["John Baker"]],
  ["the headline", [['"headline":""', '"headline":"Master glazier"']], ["Master glazier"]],
  ["a number", [["07700 900123", "07700 900456"]], ["07700 900456"]],
  ["an address", [["12 Mill Lane, Leeds LS1 4AB", "4 High Street, York YO1 7HU"]], ["| 4 High Street, York YO1 7HU\n"]],
  ["a personal detail", [["married", "divorced"]], ["Marital status: divorced"]],
  [
    "words of a line",
    [
      ["3 on site", "5 on site"],
      ["costumers", "customers"],
    ],
    ["team of 5 on site", "for customers"],
  ],
  ["a line that we had tidied", [["40 shops", "60 shops"]], ["Packed bread for 60 shops"]],
  ["a language", [["Polish", "Polish, Welsh"]], ["English (native), Polish, Welsh"]],
  ["a new line", [['"Packed bread for', '"Drove the fork lift","Packed bread for']], ["Drove the fork lift"]],
])("%s that is set right in a copy stands in the next document", (_, changes, now) => {
  const { text } = after(changes);
  for (const one of now) expect(text).toContain(one);
});

test("a line that was written anew for one job, and a summary that names it, stay in that copy", () => {
  // The two wordings of the duty share no words, which puts them below LEAST_KEPT, the half that a
  // line must keep to count as corrected.
  const { made } = after([
    ["Quotes and measures for costumers", "Would bring his own van to Kirk & Sons"],
    ["Glazier who likes old houses and their windows.", "Glazier who wants to join Kirk & Sons."],
  ]);
  expect(made).toBeUndefined();
});

test("what was said elsewhere since then is not overwritten, and a text can be set right again and taken back", () => {
  const first = after([["team of 3", "team of 5"]]);
  // Starts from the document that the first correction led to, so "team of 5" is what stands there
  // now.
  const second = after([["team of 5", "team of 6"]], first.word);
  expect(second.text).toContain("team of 6");
  // 3 to 5 and 5 to 6 end as one text rather than a chain of two.
  expect(second.made?.corrections.texts).toHaveLength(1);
  const back = after([["team of 6", "team of 3"]], second.word);
  expect(lacks(back.text, "team of 5", "team of 6")).toEqual([]);
});

test("only a head that may be misread is asked about, and once", () => {
  const doubted = readResume(
    RESUME.replace("Glazier, Hartwell Windows, Leeds", "Glazier (Windows, Hartwell, Doors)").replace(
      "Packer, Nordwind Bakeries, York",
      "Marlfield Pottery, Longton, Selector",
    ),
  );
  // Not by way of written(), which is bound to the undisturbed reading.
  const doc = writeResume(factsOfReading(doubted), { kind: "ats_resume", language: "en", today }).content.doc;
  const known = { reading: doubted, word: NOTHING_SAID, today };
  const [first, ...others] = doubtfulIn(doc, known);
  if (!first) throw new Error(`Nothing is in doubt in ${plainTextOf(doc)}`);
  // Before and after are the same document, so the confirmed head is the only news. It becomes
  // itself, with its doubts emptied.
  const made = setRightBy({ before: doc, after: doc, changes: [], confirmed: first.head }, known);
  const word = { ...NOTHING_SAID, corrections: made?.corrections ?? null };
  expect(doubtfulIn(doc, { ...known, word })).toEqual(others);
  // The résumé as it was first read raises no question at all.
  expect(doubtfulIn(written(NOTHING_SAID).content.doc, { ...known, reading })).toEqual([]);
});

test("a duty under two employers changes under none but the one in the copy", () => {
  const twice = readResume(RESUME.replace("I packed bread for 40 shops", "Fits windows with a team of 3 on site"));
  const { content, change_log } = writeResume(factsOfReading(twice), { kind: "ats_resume", language: "en", today });
  // A plain replace changes the first of the two equal lines only. setRightBy still finds the old
  // wording under two entries and takes neither.
  const changed = JSON.parse(JSON.stringify(content.doc).replace("team of 3", "team of 5"));
  const edit = { before: content.doc, after: changed, changes: change_log };
  expect(setRightBy(edit, { reading: twice, word: NOTHING_SAID, today })).toBeUndefined();
});

test("a career is confirmed once its owner has said that all of it is right", () => {
  const reader = { language: "en", today } as const;
  const known = { reading, word: NOTHING_SAID, today };
  expect(isCareerConfirmed(known)).toBe(false);
  const corrections = correctionsIn(
    { ...careerOf(reading, NOTHING_SAID, reader), isSettled: true },
    reading,
    NOTHING_SAID,
    reader,
  );
  // Also narrows the type, so that the corrections can be used as an owner's word below.
  if ("unreadable" in corrections) throw new Error("The dates are readable");
  expect(isCareerConfirmed({ ...known, word: { corrections, answers: [] } })).toBe(true);
});
