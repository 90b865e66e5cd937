/*
 * Checks that personal details are told apart from work, by asking isPersonal about single texts
 * and by following short lines below a name through readResume and factsOfReading into the
 * person's details. The samples mix English, German and Thai.
 */
import { expect, test } from "vitest";
import { readResume } from "../reading/read";
import { factsOfReading } from "./gather";
import { isPersonal } from "./personal";

test("what somebody is is told from what they did", () => {
  const personal = [
    "geb. 04.07.1981 in Stettin, verheiratet, 2 Kinder",
    "DOB 3/9/1971",
    "Married, 3 kids",
    "Born in Leeds on 3 May 1980",
    "Familienstand: ledig",
    `5'6" / 132 lbs`,
    "สถานภาพ โสด",
    "แต่งงานแล้ว มีลูก 2 คน น้ำหนัก 62 กก.",
    "เกิดวันที่ 12 มีนาคม 2535 อายุ 33 ปี สถานภาพ โสด",
    "Lindenweg 8, 99084 Erfurt",
    "14 Mill Lane, Dudley DY2 7QT",
  ];
  // Near misses: “Geburten” opens with “geb” but a letter follows, and “24 Street Food” has no
  // capitalised name between its number and “Street”.
  const work = [
    "Cared for 3 children aged 2 to 5",
    "2 Kinder mit Autismus begleitet",
    "Single point of contact for 40 shops",
    "Married up two databases",
    "Geburten begleitet, 120 im Jahr",
    "ดูแลเด็กอายุ 2-3 ปี",
    "24 Street Food Festival stalls run",
    "Set up home delivery in two weeks in spring 2020",
    "Bei der Meisterschaft der Lehrlinge im Land Platz 2",
  ];
  // Filtering first makes a failure print the very texts that were judged wrongly.
  expect(personal.filter((text) => !isPersonal(text))).toEqual([]);
  expect(work.filter(isPersonal)).toEqual([]);
});

test.each([
  ["Class 1 licence", "Available immediately", "Non-smoker"],
  ["Nichtraucherin", "Sofort verfügbar", "Schichtbereit"],
  ["ไม่สูบบุหรี่", "มีใบขับขี่"],
])("what stands in short below a name is told among the personal details: %s", (...lines) => {
  const reading = readResume(
    `Ann Lee\nann@lee.example\n${lines.join("\n")}\n\nExperience\nBuyer, Okapi Ltd, Leeds   2018 – 2021`,
  );
  expect(factsOfReading(reading).person.details.map(({ text }) => text)).toEqual(expect.arrayContaining(lines));
});

// Only one of the two parts is a status. isPersonal would say no, as it wants all parts or several
// that make up more than half; tellsStatus is content with one.
test("a year of birth below a name tells what stands beside it", () => {
  const reading = readResume(
    "Ann Lee\nann@lee.example\nSchweizerin, Jahrgang 1985\n\nBerufserfahrung\nEinkäuferin, Okapi AG, Bern   2018 – heute\n• Einkauf von Schuhen für alle Filialen",
  );
  expect(factsOfReading(reading).person.details.map(({ text }) => text)).toContain("Schweizerin, Jahrgang 1985");
});
