/*
 * Runs a whole plain-text résumé through `readResume`, so the labels are tested by the roles that
 * come out and not by calling the label code directly.
 */
import { expect, test } from "vitest";
import { readResume } from "../read";

test("what somebody calls the parts of a job's points is no job, and a secondment among them is none either", () => {
  const { roles } = readResume(`Ann Lee
Work experience

Nurse
Okapi Hospital, 2019 – 2024
Day to day
- Cared for 12 patients a shift
Secondment, 2021 – 2022: Project Lead, Nightjar Clinic
- Planned a new ward
What I am proud of
- Trained three newcomers

Care Assistant
Quokka Care Home, 2015 – 2019
Day to day
- Helped with meals
What I am proud of
- Never missed a shift`);
  // Nurse keeps 4 lines: three points and the secondment's own line, without the two labels. Care
  // Assistant keeps its 2 points.
  expect(roles.map(({ title, organisation, lines }) => [title, organisation, lines.length])).toEqual([
    ["Nurse", "Okapi Hospital", 4],
    ["Care Assistant", "Quokka Care Home", 2],
  ]);
});
