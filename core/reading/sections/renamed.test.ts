/*
 * Runs readResume over small résumés and checks where lines end up when their heading is unusual
 * or says something else: among the roles, in the education or nowhere in either. The first three
 * tests put one section into a fixed résumé through withSection; the last two lay out a page of
 * their own with printed. Order counts in the expected lists, which follow the page from top to
 * bottom.
 */
import { expect, test } from "vitest";
import { readResume } from "../read";
import { printed } from "../testing/printed";

/**
 * The clerk's job above the tested section leads each expected list of roles. As a heading for
 * work is already there, the rule for résumés without one can't be what makes jobs of the section.
 */
const withSection = (heading: string, lines: string) =>
  readResume(`Ann Lee

Work Experience
2021 – now   Clerk, City of Leeds

${heading}
${lines}

Education
2015 – 2019   BA History, University of Leeds`);

test.each([
  ...["Early career", "Other roles", "Summer jobs", "Part-time work", "Freelance work", "Jobs I have had"],
  ...["Frühere Tätigkeiten", "Festanstellung", "Ferienjobs", "Jobs neben dem Studium"],
  ...["Side jobs", "Internships and part-time work", "Aushilfstätigkeiten und Ferienjobs", "Nebenjobs", "งานพิเศษ"],
])("a second heading for work: %s", (heading) => {
  const { roles } = withSection(heading, "2018 – 2020   Waiter, Okapi Inn\n2016 – 2018   Tutor, Nightjar School");
  expect(roles.map(({ title, organisation }) => `${title} @ ${organisation}`)).toEqual([
    "Clerk @ City of Leeds",
    "Waiter @ Okapi Inn",
    "Tutor @ Nightjar School",
  ]);
});

test("jobs beside the career may stand where others name their hobbies", () => {
  // The heading is the same both times, so the lines alone decide: a dated job with an employer
  // counts, hobbies do not.
  const rolesIn = (lines: string) => withSection("Nebenbei", lines).roles.map(({ title }) => title);
  expect(rolesIn("2016 – 2018   Waiter, Okapi Inn, Hull")).toEqual(["Clerk", "Waiter"]);
  expect(rolesIn("Chess, long walks")).toEqual(["Clerk"]);
});

test("the projects of a freelancer are jobs, which their owner is asked about; those of an amateur are none", () => {
  const jobs = "2022 – now   Scrum Master, Okapi Bank, Leeds\n2020 – 2022   Business Analyst, Nightjar Water, York";
  // Puts the doubts of each role right behind its title, so "section" in a list belongs to the job
  // before it.
  const rolesIn = (heading: string, lines: string) =>
    withSection(heading, lines).roles.flatMap(({ title, doubts }) => [title, ...doubts]);
  expect(rolesIn("Projects", jobs)).toEqual(["Clerk", "Scrum Master", "section", "Business Analyst", "section"]);
  expect(rolesIn("Project experience", jobs)).toEqual(["Clerk", "Scrum Master", "Business Analyst"]);
  expect(rolesIn("Projects", "2022   Tide tables for kayakers\n2020   Bird box with a camera")).toEqual(["Clerk"]);
});

test("schools are no jobs, whatever heading they stand under", () => {
  const { roles, education } = readResume(
    printed([
      ...[
        "50|*Lea Ott",
        "",
        "50|*Arbeit",
        "50|Köchin, Gasthof Okapi, 2018 – 2021",
        "50|Kellnerin, Gasthof Reiher, 2014 – 2018",
      ],
      ...[
        "50|Mittlere Reife, Realschule Leer, 2013",
        "",
        "50|*Das habe ich im Kopf",
        "50|Abitur, Abendgymnasium Leer, 2016 – 2018",
      ],
      ...["", "50|*Neben dem Studium", "50|Verkäuferin, Nachtschwalbe GmbH, 2011 – 2013"],
    ]),
  );
  // "Mittlere Reife" stands straight below two jobs under "Arbeit" and must still not become a
  // third role.
  expect(roles.map(({ title }) => title)).toEqual(["Köchin", "Kellnerin", "Verkäuferin"]);
  expect(education.map(({ title }) => title)).toEqual(["Mittlere Reife", "Abitur"]);
});

test("signs around a heading are no part of it", () => {
  const { headings, roles } = readResume(
    printed([
      ...["50|*Lea Ott", "", "50|*• work •", "50|Cook, Okapi Inn, 2019 – 2021", "50|• Grill", ""],
      ...["50|*• training •", "50|Diploma in Cooking, Leeds College, 2018"],
    ]),
  );
  // Signs on both sides are stripped from a heading, while "• Grill", with one in front, stays a
  // point of the job above it.
  expect(headings.map(({ text }) => text)).toEqual(["work", "training"]);
  expect(roles.flatMap(({ lines }) => lines.map(({ text }) => text))).toEqual(["Grill"]);
});
