/*
 * Holds reworded lines against their originals and checks which changes of meaning are reported
 * around dates, figures and names. One table has rewordings that must be caught, the other has
 * rewordings that must pass, so loosening or tightening a rule shows up in one of them. Rows give
 * the original first, while the checks take the new text first.
 */
import { expect, test } from "vitest";
import { changedAround, movedNames } from "./around";

const changed = (text: string, original: string) => [...changedAround(text, original), ...movedNames(text, original)];

// biome-ignore format: a table to read
test.each([
  ["Beekeeper at the abbey since 2018", "Beekeeper at the abbey until 2018"],
  ["Netze und Taue, ab 2016 stellvertretende Hafenleitung", "Netze und Taue, bis 2016 stellvertretende Hafenleitung"],
  ["Netze und Taue, ab 2016 stellvertretende Hafenleitung", "Stellvertretende Hafenleitung, Netze und Taue ab 2016"],
  ["ดูแลรังผึ้งตั้งแต่ปี 2562", "ดูแลรังผึ้งถึงปี 2562"],
  ["Ran the choir on Thursday evenings", "Ran the choir until Thursday"],
  ["Prüfung von 6 bis 9 Booten in der Woche", "Prüfung von Booten, 6 bis 9 Wochen"],
  ["Sails and ropes for 7 to 9 regattas a year", "Sails, ropes and 7 to 9 regattas a year"],
  ["Record catches and landings, about 40 a day\nPainted hulls and masts", "Painted about 40 masts a day"],
  ["Knitted blankets for Linnet Bird Rescue", "Worked for Linnet Bird Rescue, knitting blankets"],
  ["Mended nets\nKnitted blankets for Linnet Bird Rescue", "Mended nets for Linnet Bird Rescue"],
])("%s is not: %s", (original, text) => {
  // One finding from either check is enough: "Worked for Linnet Bird Rescue" has no figure, so
  // only the name check can catch it.
  expect(changed(text, original)).not.toEqual([]);
});

// biome-ignore format: a table to read
test.each([
  ["Beekeeper at the abbey since 2018", "Has kept bees at the abbey since 2018"],
  ["Netze und Taue, ab 2016 stellvertretende Hafenleitung", "Stellvertretende Hafenleitung ab 2016, Netze und Taue"],
  ["Record catches and landings, about 40 a day", "Record about 40 catches and landings a day"],
  ["Fahrten für 30 Chormitglieder", "30 Chormitglieder gefahren"],
  ["Looked after four boats on two rivers", "Care of four boats across two rivers"],
  ["Sail with a crew of five people", "Sail in a crew of five colleagues"],
  ["Mended nets at Linnet Boat Yard", "Worked at Linnet Boat Yard, mending nets"],
])("%s may be said as: %s", (original, text) => {
  // Here both checks must stay silent: "across two rivers" may lose its "on" because another
  // preposition stands before the figure.
  expect(changed(text, original)).toEqual([]);
});

// The 1,000 figures would mean a huge number of comparisons if only the first 40 on each side were
// not kept. CPU time, given in microseconds, leaves out waiting on a busy machine.
test("a text of nothing but figures is soon read", () => {
  const text = "for 5 to 7 ".repeat(500);
  const before = process.cpuUsage();
  changed(text, `${text}x`);
  expect(process.cpuUsage(before).user / 1_000).toBeLessThan(2_000);
});
