/*
 * Whole plain-text résumés go through readResume, and the roles and schools that come out are
 * compared, so the reading of repeated questions is tested together with the steps before and
 * after it.
 */
import { expect, test } from "vitest";
import { readResume } from "../read";

test("whoever answers the same questions for each job needs no heading, and may call them anything", () => {
  // "my day" and "my days" differ on purpose: the first record serves as the model, and
  // withQuestionsAlike gives the second its wording.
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
  // "school" is no question of the first job, so withoutEnd cuts the last record there and the
  // line is left for education.
  expect(education).toHaveLength(1);
});

test("a form may ask in whole sentences and number its jobs, and schools stand below a heading with their licences", () => {
  // Two jobs are the fewest that work: withoutNumbers drops "Job #1" and "Job #2" because both
  // become "Job ##", and a question must come twice to open records.
  const job = (employer: string, post: string, from: string, to: string, deed: string) =>
    `Where did you work? ${employer}\nWhat were you there? ${post}\nStarted: ${from}\nLeft: ${to}\nWhat did you do?\n${deed}\n`;
  const { roles, education } = readResume(`Name: Ann Lee

MY JOBS

Job #1
${job("Okapi Bread, Leeds", "Baker", "03/2019", "still there", "Rolls for nine shops")}
Job #2
${job("Nightjar Inn, Hull", "Waiter", "05/2015", "02/2019", "Breakfast and weddings")}
SCHOOLS AND LICENCES

High School Diploma, Valley High School, 2014`);
  // "still there" has to come out as "present", and the towns must not stay in the employers'
  // names.
  expect(
    roles.map(({ title, organisation, period, lines }) => [
      ...[title, organisation, period?.written],
      ...lines.map(({ text }) => text),
    ]),
  ).toEqual([
    ["Baker", "Okapi Bread", "03/2019 – present", "Rolls for nine shops"],
    ["Waiter", "Nightjar Inn", "05/2015 – 02/2019", "Breakfast and weddings"],
  ]);
  expect(education.map(({ organisation }) => organisation)).toEqual(["Valley High School"]);
});
