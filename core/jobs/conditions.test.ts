import { expect, test } from "vitest";
import { conditionsIn, statedMarks } from "./conditions";

test.each([
  ["hca nights", ["@@nights"], "hca"],
  ["Köchin ohne Wochenendarbeit", ["not @@weekends"], "Köchin"],
  ["คนขับรถ ไม่วิ่งทางไกล", ["not @@away"], "คนขับรถ"],
  ["พยาบาล ไม่เข้าเวรดึก", ["not @@nights", "not @@away"], "พยาบาล"],
  ["electrician no experience needed", ["@@beginners"], "electrician"],
  ["Elektriker Lehrstelle", ["@@learners"], "Elektriker"],
  ["Lagerhelfer ohne Ausbildung", ["@@beginners", "@@untrained"], "Lagerhelfer"],
  ["lorry driver home every night", ["not @@nights", "not @@away"], "lorry driver"],
  ["truck driver local", ["not @@away"], "truck driver"],
  ["regional sales manager", [], "regional sales manager"],
  ["long distance lorry driver", [], "long distance lorry driver"],
  ["Kellnerin am Wochenende Teilzeit", ["@@part-time", "@@weekends"], "Kellnerin"],
  ["พนักงานเสิร์ฟ พาร์ทไทม์", ["@@part-time"], "พนักงานเสิร์ฟ"],
  ["night watchman", ["@@nights"], "watchman"],
  ["morning star ltd", ["@@mornings"], "star ltd"],
  ["Putzhilfe Minijob", ["@@part-time", "@@minijob"], "Putzhilfe"],
  ["Putzhilfe kein Minijob", ["not @@minijob"], "Putzhilfe"],
  ["Schreiner 80%", ["@@part-time"], "Schreiner"],
  ["Bürokraft 20 Stunden", ["@@part-time"], "Bürokraft"],
  ["nanny live in", ["@@lodging"], "nanny"],
  ["Kellner mit Zimmer", ["@@lodging"], "Kellner"],
  ["แม่บ้าน ไม่พักประจำ", ["not @@live-in"], "แม่บ้าน"],
  ["พี่เลี้ยงเด็กไปกลับ", ["not @@live-in"], "พี่เลี้ยงเด็ก"],
  ["Nebenjob am Wochenende", ["@@part-time", "@@weekends"], ""],
  ["Küchenhilfe ohne Deutschkenntnisse", ["@@in-english"], "Küchenhilfe"],
  ["nurse", [], "nurse"],
  ["nurse no weekends or nights", ["not @@nights", "not @@away", "not @@weekends"], "nurse"],
  ["Lager Montag bis Freitag", ["not @@weekends"], "Lager"],
  ["driver days only", ["not @@nights", "not @@away"], "driver"],
  ["homeoffice ohne telefonieren", ["not @@phone", "@@remote"], ""],
  ["call centre", [], "call centre"],
])("%j asks for %j", (typed, marks, rest) => {
  const { conditions, rest: found } = conditionsIn(typed);
  expect(conditions.map(({ mark, isRefused }) => (isRefused ? `not ${mark}` : mark))).toEqual(marks);
  // `conditionsIn` puts a space where it takes words out, so the gaps are closed before comparing.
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
  ["Refrigerated goods over long distances; two nights out a week.", ["@@away"]],
  ["Team nights out, สอนทางไกล", []],
  ["You sleep in your own bed every night.", ["@@nights-denied", "@@away-denied"]],
  ["At least 2 years in a hospital", ["@@beginners-denied"]],
  ["Abgeschlossene Ausbildung als Pflegefachfrau", ["@@untrained-denied"]],
  ["Ausbildung als Koch oder Quereinstieg", []],
])("%j states %j", (description, marks) => {
  // Title, type, seniority and `remote` grant nothing here, so each mark compared comes from the
  // description.
  const marked = statedMarks({
    title: "Nurse",
    type: "",
    seniority: "Mid",
    remote: false,
    skills: [],
    description,
  });
  // Its language comes first, and last whether it is an apprenticeship.
  expect(marked.slice(1, -1)).toEqual(marks);
});
