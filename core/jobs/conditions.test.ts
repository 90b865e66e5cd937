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
])("%j asks for %j", (typed, marks, rest) => {
  const { conditions, rest: found } = conditionsIn(typed);
  expect(conditions.map(({ mark, isRefused }) => (isRefused ? `not ${mark}` : mark))).toEqual(marks);
  expect(found.replace(/\s+/g, " ").trim()).toBe(rest);
});

test.each([
  ["You work nights, four on and four off.", ["@@nights"]],
  ["Two shifts, Monday to Saturday, with no night work.", ["@@nights-denied"]],
  ["Nachtdienste und Sonntage gibt es hier nicht.", ["@@nights-denied"]],
  ["Parents may stay the night.", []],
  ["เข้ากะดึกได้", ["@@nights"]],
])("%j states %j", (description, marks) => {
  const [, ...stated] = statedMarks({ title: "Nurse", type: "", seniority: "Mid", remote: false, description });
  expect(stated).toEqual(marks);
});
