/*
 * Reads a small printed résumé from end to end and checks that "Software" inside a job, followed
 * by a further dated job, opens no section of its own.
 */
import { expect, test } from "vitest";
import { readResume } from "../read";
import { printed } from "../testing/printed";

test("what a job lists under a usual heading's word ends neither that job nor the work", () => {
  const { roles, skills } = readResume(
    printed([
      ...[
        "40|Ann Lee",
        "",
        "",
        "40|*WORK EXPERIENCE",
        "",
        "40|*2019 – 2024",
        "40|*Clerk | Okapi Law, Leeds",
        "40|Tasks",
      ],
      ...["40|• Kept the files", "40|Software", "40|• Excel, Clio", "", "40|*2014 – 2019"],
      ...["40|*Typist | Nightjar Court, York", "40|Tasks", "40|• Typed letters", ""],
      ...["", "40|*SKILLS", "", "40|Shorthand"],
    ]),
  );
  // The words below "Software" stay a point of the first job, and the second job is still found.
  expect(roles.map(({ title, lines }) => [title, ...lines.map(({ text }) => text)])).toEqual([
    ["Clerk", "Kept the files", "Excel, Clio"],
    ["Typist", "Typed letters"],
  ]);
  // "Excel, Clio" would turn up here if "Software" had been taken for a heading.
  expect(skills.map(({ text }) => text)).toEqual(["Shorthand"]);
});
