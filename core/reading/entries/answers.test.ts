import { expect, test } from "vitest";
import { readResume } from "../read";

test("whoever answers the same questions for each job needs no heading, and may call them anything", () => {
  const { roles, education } = readResume(`hello, I am Ann Lee, Leeds

work: baker
boss: Okapi Bread
time: 2019 till now
my day: rolls and sourdough for nine shops
cleaning the ovens

work: waiter
boss: Nightjar Inn
time: 2015 to 2019 (it closed)
my days: breakfast and weddings

school: Valley High School, 2014`);
  expect(
    roles.map(({ title, organisation, lines }) => [title, organisation, ...lines.map(({ text }) => text)]),
  ).toEqual([
    ["baker", "Okapi Bread", "rolls and sourdough for nine shops", "cleaning the ovens"],
    ["waiter", "Nightjar Inn", "breakfast and weddings"],
  ]);
  expect(education).toHaveLength(1);
});
