import { expect, test } from "vitest";
import { conditionsIn, statedMarks } from "./conditions";

test.each([
  ["hca nights", ["@@nights"], "hca"],
  ["Köchin ohne Wochenendarbeit", ["not @@weekends"], "Köchin"],
  ["พยาบาล ไม่เข้าเวรดึก", ["not @@nights"], "พยาบาล"],
  ["electrician no experience needed", ["@@beginners"], "electrician"],
  ["Elektriker Lehrstelle", ["@@beginners", "@@learners"], "Elektriker"],
  ["Kellnerin am Wochenende Teilzeit", ["@@part-time", "@@weekends"], "Kellnerin"],
  ["พนักงานเสิร์ฟ พาร์ทไทม์", ["@@part-time"], "พนักงานเสิร์ฟ"],
  ["night watchman", ["@@nights"], "watchman"],
  ["morning star ltd", ["@@mornings"], "star ltd"],
  ["Schreiner 80%", ["@@part-time"], "Schreiner"],
  ["Bürokraft 20 Stunden", ["@@part-time"], "Bürokraft"],
  ["nurse", [], "nurse"],
  ["nurse no weekends or nights", ["not @@nights", "not @@weekends"], "nurse"],
  ["Lager Montag bis Freitag", ["not @@weekends"], "Lager"],
  ["driver days only", ["not @@nights"], "driver"],
  ["homeoffice ohne telefonieren", ["not @@phone", "@@remote"], ""],
  ["call centre", [], "call centre"],
])("%j asks for %j", (typed, marks, rest) => {
  const { conditions, rest: found } = conditionsIn(typed);
  expect(conditions.map(({ mark, isRefused }) => (isRefused ? `not ${mark}` : mark))).toEqual(marks);
  expect(found.replace(/\s+/g, " ").trim()).toBe(rest);
});

test.each([
  ["You work nights, four on and four off.", ["@@nights"]],
  ["Two shifts, Monday to Saturday, with no night work.", ["@@nights-denied", "@@shifts"]],
  ["No nights, weekends or shifts.", ["@@nights-denied", "@@weekends-denied", "@@shifts-denied"]],
  ["Nachtdienste und Sonntage gibt es hier nicht.", ["@@nights-denied"]],
  ["Parents may stay the night.", []],
  ["เข้ากะดึกได้", ["@@nights", "@@shifts"]],
  ["Monday to Friday, weekends off.", ["@@weekends-denied"]],
])("%j states %j", (description, marks) => {
  const [, ...stated] = statedMarks({
    title: "Nurse",
    type: "",
    seniority: "Mid",
    remote: false,
    skills: [],
    description,
  });
  expect(stated).toEqual(marks);
});
