import { expect, test } from "vitest";
import { conditionsIn, statedMarks } from "./conditions";

test.each([
  ["hca nights", ["@@nights"], "hca"],
  ["Kellnerin am Wochenende Teilzeit", ["@@part-time", "@@weekends"], "Kellnerin"],
  ["พนักงานเสิร์ฟ พาร์ทไทม์", ["@@part-time"], "พนักงานเสิร์ฟ"],
  ["night watchman", ["@@nights"], "watchman"],
  ["morning star ltd", ["@@mornings"], "star ltd"],
  ["Schreiner 80%", ["@@part-time"], "Schreiner"],
  ["Bürokraft 20 Stunden", ["@@part-time"], "Bürokraft"],
  ["nurse", [], "nurse"],
])("%j asks for %j", (typed, marks, rest) => {
  const found = conditionsIn(typed);
  expect({ ...found, rest: found.rest.replace(/\s+/g, " ").trim() }).toEqual({ marks, rest });
});

test.each([
  ["You work nights, four on and four off.", ["@@nights"]],
  ["Two shifts, Monday to Saturday, with no night work.", []],
  ["Nachtdienste und Sonntage gibt es hier nicht.", []],
  ["Parents may stay the night.", []],
  ["เข้ากะดึกได้", ["@@nights"]],
])("%j states %j", (description, marks) => {
  const [, ...stated] = statedMarks({ title: "Nurse", type: "", description });
  expect(stated).toEqual(marks);
});
