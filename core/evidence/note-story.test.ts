import { expect, test } from "vitest";
import { readResume } from "../reading/read";
import { outlineOf } from "./entries";
import { jobNoted } from "./note-place";
import { storyOfNote } from "./note-story";

// biome-ignore format: a table to read
test.each<[note: string, employer: string, context: string, deed: string, result: string]>([
  ["3) Feldtakt – ovens broke every week. i moved the cleaning to sundays w/ 2 others. since then 1 repair in a year", "Feldtakt Foods",
    "Ovens broke every week.", "I moved the cleaning to sundays with 2 others.", "Since then 1 repair in a year."],
  ["Returns were a mess, 40 parcels a day. We were drowning. Built a shelf by postcode and had the drivers sort. Lost none since", "",
    "Returns were a mess, 40 parcels a day. We were drowning.", "Built a shelf by postcode and had the drivers sort.", "Lost none since."],
  ["I taught the late shift to read the log. They like it", "", "", "I taught the late shift to read the log. They like it.", ""],
  ["Umzug Lager Brehme. Regale standen falsch. Hab alles nach Gewicht sortiert. Danach 12 Fehler statt 50 im Monat 😀", "Brehme GmbH",
    "Umzug Lager. Regale standen falsch.", "Hab alles nach Gewicht sortiert.", "Danach 12 Fehler statt 50 im Monat."],
  ["Complaints from 30 a month to 4.", "", "Complaints from 30 a month to 4.", "", ""],
  ["๒. ลูกค้ารอนานมาก เราเลยทำบัตรคิว ลดลงเหลือ 5 นาที 555", "", "ลูกค้ารอนานมาก", "ทำบัตรคิว", "ลดลงเหลือ 5 นาที"],
])("a note is told in its own order, and only what came of a deed stands apart: %s", (note, employer, context, deed, result) => {
  expect(storyOfNote(note, employer)).toEqual({ context, deed, result });
});

test.each([
  "Nights are hard on everybody here",
  "How? I just asked them",
  "Der neue Kran, da war ich nur dabei, 20 Tonnen in 3 Tagen",
])("what is no story of its owner's is none: %s", (note) => expect(storyOfNote(note)).toBeUndefined());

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
  expect(jobNoted(note, JOBS)?.title).toBe(title);
});
