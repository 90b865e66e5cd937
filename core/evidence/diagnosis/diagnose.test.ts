import { expect, test } from "vitest";
import { atsScreen } from "../../ats/screen";
import { wzFindingKey } from "../clarifications";
import { filledUp } from "../linkedin/profile";
import { testResume } from "../testing/facts";
import { BUYER, diagnosed } from "../testing/material";
import { measuredIssues } from "./measured";

const titlesOf = (text: string) => diagnosed(text).diagnosis.priorityIssues.map(({ title }) => title);

test("five diagnoses each quote their own résumé and share no finding or question", () => {
  const resumes = [
    ["software-us", "en"],
    ["shop-uk", "en"],
    ["student", "en"],
    ["care-german", "de"],
    ["thai-common", "th"],
  ] as const;
  const said = resumes.flatMap(([name, language]) => {
    const text = testResume(name);
    const { priorityIssues, missingEvidence } = diagnosed(text, { language }).diagnosis;
    expect(priorityIssues.length, name).toBeGreaterThan(0);
    expect(new Set(priorityIssues.map(({ title }) => wzFindingKey(title))).size, name).toBe(priorityIssues.length);
    for (const { detail } of priorityIssues) expect(text).toContain(/[“„]([^”“…,]+)/.exec(detail)?.[1]);
    return [...priorityIssues.map(({ detail }) => detail), ...missingEvidence];
  });
  expect(new Set(said).size).toBe(said.length);
});

test("a gap is named unless study or time off fills it", () => {
  const withGap = BUYER.replace("01/2018 - 02/2021", "01/2018 - 06/2019");
  expect(titlesOf(withGap)).toContain("A gap from 06/2019 to 03/2021");
  for (const filled of [
    withGap.replace("2014 - 2017", "2019 - 2021"),
    withGap.replace("Buyer, Harbour", "Parental leave    07/2019 - 02/2021\n\nBuyer, Harbour"),
  ])
    expect(titlesOf(filled).join()).not.toMatch(/gap|Parental/);
});

test("the first five questions begin with the frame and are not all of one kind", () => {
  const { diagnosis, topics } = diagnosed(BUYER.replace("    01/2018 - 02/2021", ""), { wanted: ["Excel", "Tableau"] });
  const kinds = diagnosis.missingEvidence.slice(0, 5).map((question) => topics[question]?.kind);
  expect(kinds).toEqual(["missing", "line", "skill", "line", "line"]);
  expect(diagnosis.profile.roles[1]).toMatchObject({ dates: "", uncertain: "dates" });
  expect(diagnosis.executive.strongestAssets).toContain("You show Excel, which postings for “Buyer” ask for.");
});

test("nobody is asked to which job a line of their header belongs", () => {
  const { diagnosis } = diagnosed(BUYER.replace("1234\n", "1234\n@adaberg\nLeather & Last\n"));
  expect(diagnosis.missingEvidence.join()).not.toMatch(/Leather & Last/);
  expect(diagnosis.priorityIssues.at(-1)?.detail).toMatch(/leave it out: “Leather & Last”\.$/);
});

test("a term is not missing when it shares its ending with the next word", () => {
  const asked = (text: string) => diagnosed(text, { wanted: ["Month-end closing"] }).diagnosis.missingEvidence.join();
  expect(asked(BUYER)).toContain("Month-end closing");
  expect(asked(BUYER.replace("the weekly stock report", "Monats- und Jahresabschlüsse"))).not.toContain("Month-end");
});

test("only real differences to the profile are contradictions", () => {
  const experience = [
    { title: "Senior buyer", company: "Nordlicht", dates: "2021 - Present" },
    { title: "Buyer", company: "Harbour Leather", dates: "Jun 2017 - Feb 2021", description: "Bought hides" },
  ];
  const { contradictions, linkedinGaps, executive } = diagnosed(BUYER, {
    linkedin: filledUp({ experience, skills: ["Microsoft Excel"] }),
  }).diagnosis;
  expect(contradictions).toEqual([
    {
      severity: "high",
      between: "Dates (Buyer, Harbour Leather Ltd)",
      detail: "Resume: 01/2018 - 02/2021 · LinkedIn: Jun 2017 - Feb 2021",
    },
  ]);
  expect(executive.biggestRisks[0]).toBe("Resume and LinkedIn disagree: Dates (Buyer, Harbour Leather Ltd)");
  expect(linkedinGaps.slice(0, 2)).toEqual([
    "Described in the resume only: “Senior Buyer, Nordlicht Shoes GmbH”",
    "Skills that are not on the profile: “SAP”",
  ]);
});

test("what the check measured is told in the asked language", () => {
  const { checks } = atsScreen({ text: "Ada Berg\nI am a motivated and passionate team player", version: "v1" });
  const failed = checks.filter(({ status }) => status !== "pass");
  const issues = measuredIssues(checks, "th");
  expect(issues).toHaveLength(failed.length);
  for (const { title, fix } of issues)
    expect([title, fix]).toEqual(Array(2).fill(expect.stringMatching(/\p{Script=Thai}/u)));
});
