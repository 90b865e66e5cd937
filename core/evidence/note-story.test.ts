/*
 * Checks two readings of a short note: storyOfNote, which parts it into context, deed and result,
 * and jobNoted, which finds the job it belongs to. The first table holds notes that can be told as
 * they stand. The second spoils a note in one way per row, often around a sentence that the first
 * table accepts, and expects no story at all. The last table runs against one shared outline of
 * jobs.
 */
import { expect, test } from "vitest";
import { readResume } from "../reading/read";
import { outlineOf } from "./entries";
import { jobNoted } from "./note-place";
import { storyOfNote } from "./note-story";

// biome-ignore format: a table to read
test.each<[note: string, context: string, deed: string, result: string]>([
  ["The ovens were cold every week. I moved the cleaning to Sundays. Since then we had 1 repair in a year.",
    "The ovens were cold every week.", "I moved the cleaning to Sundays.", "Since then we had 1 repair in a year."],
  ["I taught the late shift to read the log.", "", "I taught the late shift to read the log.", ""],
  ["When I came, nobody used the tablets. I sat with each of them for a shift. We went live on the same day.",
    "When I came, nobody used the tablets.", "I sat with each of them for a shift. We went live on the same day.", ""],
  ["Wir haben 31 Stürze gehabt. Ich habe eine Runde um fünf vorgeschlagen. Im Jahr darauf waren es 19.",
    "Wir haben 31 Stürze gehabt.", "Ich habe eine Runde um fünf vorgeschlagen.", "Im Jahr darauf waren es 19."],
  ["Die Regale standen falsch. Ich habe alles nach Gewicht sortiert. Danach waren es 12 Fehler statt 50 im Monat.",
    "Die Regale standen falsch.", "Ich habe alles nach Gewicht sortiert.", "Danach waren es 12 Fehler statt 50 im Monat."],
])("a note in whole sentences is told in its own order: %s", (note, context, deed, result) => {
  // The sentences have to come back word for word, with an empty string for a part that the note
  // lacks. A deed may span two sentences, as with the tablets.
  expect(storyOfNote(note)).toEqual({ context, deed, result });
});

// biome-ignore format: a table to read
test.each([
  ["a list number", "3) I moved the cleaning to Sundays."],
  ["a label", "Feldtakt – I moved the cleaning to Sundays."],
  ["a heading", "The waste thing. I moved the cleaning to Sundays."],
  ["a lost I", "Took me four months to get the vets to do it. I moved the cleaning to Sundays."],
  ["a small letter", "i moved the cleaning to Sundays."],
  ["half a bracket", "I moved the cleaning (and the ovens to Sundays."],
  ["chat", "Ich hab alles nach Gewicht sortiert."],
  ["a doubt", "I moved the cleaning to Sundays, I think."],
  ["a colleague", "I moved the cleaning to Sundays, Declan was the worst."],
  ["a duty", "I attend a lot of meetings."],
  ["Thai among friends", "เราเลยทำบัตรคิว ลดลงเหลือ 5 นาที 555"],
])("a note with %s is left to its owner", (_, note) => expect(storyOfNote(note)).toBeUndefined());

/**
 * Kelbrook stands here twice, so its name alone cannot settle the post: 2017 falls within 2015 to
 * 2019 and picks the Driver, and without a year the first one listed is taken.
 */
const JOBS = outlineOf(
  readResume(`Noor Haddad
Experience
Shift Leader, Kelbrook Cold Store Ltd, 2020 - Present
- Run the night shift
Driver, Kelbrook Cold Store Ltd, 2015 - 2019
- Loaded 9 vans a day
Packer, Green Harbour Foods, 2012 - 2014
- Packed fish`),
).roles;

// biome-ignore format: a table to read
test.each([
  ["kelbrook - doors froze shut", "Shift Leader"],
  ["Kelbrook 2017, doors froze shut", "Driver"],
  ["at green harbour we had no labels", "Packer"],
  ["The harbour was closed and the store was cold", undefined],
  ["Moved the racks from Kelbrook to Green Harbour", "Packer"],
  ["Kelbrook and Green Harbour both did it", undefined],
])("a note belongs to the one employer that it names: %s", (note, title) => {
  // "from Kelbrook" is cut out before names are sought, which leaves Green Harbour. "Harbour" or
  // "store" alone names nobody, and two different employers give undefined.
  expect(jobNoted(note, JOBS)?.title).toBe(title);
});
