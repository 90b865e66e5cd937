/*
 * Checks which job an answer is filed under. roleIn tries named clues first, then training, then
 * years, and gives an entry only when a single one fits; otherwise the result is undefined.
 */
import { expect, test } from "vitest";
import { roleIn } from "./answer-role";

const year = (y: number) => ({ y, m: null, present: false }) as const;
const NOW = { y: null, m: null, present: true } as const;
/**
 * Without `to` the job is still held, and its period has no upper bound.
 */
const role = (title: string, organisation: string, place: string, from: number, to?: number) => ({
  title,
  organisation,
  place,
  period: { written: "", start: year(from), end: to ? year(to) : NOW },
});
/**
 * Neighbouring jobs share their boundary years, so 2014 or 2019 alone would fit two of them. 2015
 * and 2018 both lie only within 2014 to 2019, the roofer's time.
 */
const ROLES = [
  role("Caretaker", "Hillview School", "Leeds", 2019),
  role("Roofer", "Marsden & Daughters Ltd", "York", 2014, 2019),
  role("Apprentice roofer", "Dale Roofing", "Ripon", 2011, 2014),
  { ...role("Carer", "Ottermere Infirmary", "Skipton", 2008, 2010), notes: ["(Ward 4B)"] },
  role("Pflegefachkraft", "Ambulanter Pflegedienst Lerche", "Celle", 2005, 2008),
];

test.each([
  ["Did the flat roofs at Marsdens", "Roofer"],
  ["Looked after the boiler in Leeds", "Caretaker"],
  ["As a caretaker I cleared the snow", "Caretaker"],
  ["Laid 40 roofs between 2015 and 2018", "Roofer"],
  ["Helped with slates in my apprenticeship", "Apprentice roofer"],
  ["Cleared the snow every winter", undefined],
  ["In der Lehre bei ca. 20 Dächern geholfen", "Apprentice roofer"],
  ["On the 4B we wash 30 patients a day", "Carer"],
  ["Verbände wickle ich vom Pflegedienst her", "Pflegefachkraft"],
])("“%s” belongs to %s", (answer, title) => expect(roleIn(answer, ROLES)?.title).toBe(title));

test("with one job there is nothing to choose, but training is none of it", () => {
  expect(roleIn("Cleared the snow", ROLES.slice(0, 1))?.title).toBe("Caretaker");
  // The training branch returns before the fallback to a sole job is reached.
  expect(roleIn("In der Lehre auf dem Friedhof geholfen", ROLES.slice(0, 1))).toBeUndefined();
});
