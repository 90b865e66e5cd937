/*
 * Sends whole résumés through `diagnosed` and reads findings, questions, assets and contradictions
 * off the result. Many cases alter the shared BUYER text, which as it stands gives neither finding
 * nor question, so what turns up comes from the alteration. `String.replace` returns the text
 * unchanged when it finds nothing, so the wording searched for has to match BUYER letter for
 * letter. A profile, earlier answers and wanted skills go in as options, and `topics` leads from a
 * question or a finding's key to what it is about.
 */
import { expect, test } from "vitest";
import { atsScreen } from "../../ats/screen";
import { wzFindingKey } from "../clarifications";
import { filledUp } from "../linkedin/profile";
import { testResume } from "../testing/facts";
import { BUYER, diagnosed } from "../testing/material";
import type { KeptAnswer } from "../topics";
import { measuredIssues } from "./measured";

const titlesOf = (text: string) => diagnosed(text).diagnosis.priorityIssues.map(({ title }) => title);

test("diagnoses quote their own résumé and share no finding or question", () => {
  const resumes = [
    ["shop-uk", "en"],
    ["functional", "en"],
    ["german-months", "de"],
  ] as const;
  const said = resumes.flatMap(([name, language]) => {
    const text = testResume(name);
    const { priorityIssues, missingEvidence } = diagnosed(text, { language }).diagnosis;
    // An empty list would let the loop over the fixes pass without checking one.
    expect(priorityIssues.length, name).toBeGreaterThan(0);
    // Titles are compared by their key, since that is what an answer to a finding is kept under.
    expect(new Set(priorityIssues.map(({ title }) => wzFindingKey(title))).size, name).toBe(priorityIssues.length);
    // The quotation is read up to a closing mark, an ellipsis or a comma, so a shortened one is
    // still held against the résumé. A fix that quotes nothing fails here.
    for (const { fix } of priorityIssues) expect(text).toContain(/[“„]([^”“…,]+)/.exec(fix)?.[1]);
    return [...priorityIssues.map(({ fix }) => fix), ...missingEvidence];
  });
  // The set spans all three résumés: two people may not get the same advice or question word for
  // word either.
  expect(new Set(said).size).toBe(said.length);
});

test("nothing is found or asked where the résumé has said it", () => {
  const told = diagnosed(BUYER).diagnosis;
  expect([told.priorityIssues, told.missingEvidence]).toEqual([[], []]);

  // Taking out the 18% leaves this job without a figure. That one change has to give exactly one
  // finding and two questions.
  const bare = BUYER.replace("Cut freight cost by 18% by bundling orders", "Booked the freight");
  const { priorityIssues, missingEvidence } = diagnosed(bare).diagnosis;
  expect(priorityIssues.map(({ title }) => title)).toEqual(["No figure under “Senior Buyer, Nordlicht Shoes GmbH”"]);
  expect(missingEvidence).toEqual([
    "“Booked the freight” (Nordlicht Shoes GmbH): how many or how often, roughly?",
    "What did you achieve at “Nordlicht Shoes GmbH” that your resume does not say yet?",
  ]);
});

test("a line that is to be mended is not praised as one that stays", () => {
  // The line has a number in it, so it could pass for a concrete asset too. Being listed as an
  // issue has to keep it from being praised.
  const weak = "Was responsible for a team of 12 buyers";
  const { executive, priorityIssues } = diagnosed(
    BUYER.replace("Cut freight cost by 18% by bundling orders", weak),
  ).diagnosis;
  expect(JSON.stringify(priorityIssues)).toContain(weak);
  expect(JSON.stringify(executive.strongestAssets)).not.toContain(weak);
});

test("what somebody is, is neither a card nor a question, and who works for themselves has no employer", () => {
  const { diagnosis, cards } = diagnosed(
    BUYER.replace("1234\n", "1234\nBorn 04/07/1981 in Leeds, married, 2 children\n").replace(
      "Senior Buyer, Nordlicht Shoes GmbH",
      "Self employed buyer",
    ),
  );
  // Issues, questions and cards are searched as one string, so a birth year or a missing employer
  // may not surface in whichever field.
  expect(JSON.stringify([diagnosis, cards])).not.toMatch(/1981|married|No employer|Who was your employer/);
});

test("a gap is named unless study or time off fills it", () => {
  // The earlier job now ends in 06/2019 while the next still begins in 03/2021.
  const withGap = BUYER.replace("01/2018 - 02/2021", "01/2018 - 06/2019");
  expect(titlesOf(withGap)).toContain("A gap from 06/2019 to 03/2021");
  // Study moved to 2019 - 2021 spans the gap in whole years, and the leave from 07/2019 to 02/2021
  // fills just the months between the two jobs.
  for (const filled of [
    withGap.replace("2014 - 2017", "2019 - 2021"),
    withGap.replace("Buyer, Harbour", "Parental leave    07/2019 - 02/2021\n\nBuyer, Harbour"),
  ])
    expect(titlesOf(filled).join()).not.toMatch(/gap|Parental/);
});

test("what is surely no employer is not called one, and an unknown name alone may be the employer", () => {
  const same = BUYER.replace("Buyer, Harbour Leather Ltd", "Buyer, ditto");
  expect(JSON.stringify(diagnosed(same).diagnosis)).not.toMatch(/ditto/);

  // With title and employer both replaced by one unknown name, it is open which of them is
  // lacking. The doubt becomes a question about the job, not a finding about the employer.
  const { priorityIssues, missingEvidence } = diagnosed(
    BUYER.replace("Senior Buyer, Nordlicht Shoes GmbH", "Quillmoor Sandling"),
  ).diagnosis;
  expect(priorityIssues.map(({ title }) => title).join()).not.toMatch(/No employer/);
  expect(missingEvidence.join()).toMatch(/Which job belongs to “Quillmoor Sandling/);
});

test("questions begin with the frame; of the trade's own work only a product may be lacking", () => {
  const { diagnosis, topics } = diagnosed(BUYER.replace("    01/2018 - 02/2021", ""), {
    wanted: ["Excel", "Negotiation", "Tableau"],
  });
  const kinds = diagnosis.missingEvidence.map((question) => topics[question]);
  // An array has to match in length as well, so a third question, such as one about Negotiation,
  // would fail. The missing dates come before the skill.
  expect(kinds).toMatchObject([{ kind: "missing" }, { kind: "skill", name: "Tableau" }]);
  expect(diagnosis.missingEvidence[1]).toMatch(/^5 of 5 postings for “Buyer” ask for Tableau\./);
  expect(diagnosis.profile.roles[1]).toMatchObject({ dates: "", uncertain: "dates" });
  expect(diagnosis.executive.strongestAssets).toContain("You show Excel, which postings for “Buyer” ask for.");
});

test("nobody is asked to which job a line of their header belongs", () => {
  const { diagnosis } = diagnosed(BUYER.replace("1234\n", "1234\n@adaberg\nLeather & Last\n"));
  expect(diagnosis.missingEvidence.join()).not.toMatch(/Leather & Last/);
  // What to do with the stray line is told in the last finding, behind those that matter more.
  expect(diagnosis.priorityIssues.at(-1)?.detail).toMatch(/leave it out: “Leather & Last”\.$/);
});

test("only real differences to the profile are contradictions", () => {
  // Shorter company names, another capital and a bare 2021 for 03/2021 are no contradictions. The
  // start of the second job is: Jun 2017 against 01/2018. Only that job has a description here,
  // which leaves the senior one described in the resume only.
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

// The first row has the same title as one compound and the same dates. The second begins eleven
// months earlier, so the dates clash; the third names another trade, so the title does.
test.each([
  ["Exportsachbearbeiterin", "Oct 2018 – Apr 2021", []],
  ["Sachbearbeiterin Export", "Nov 2017 – Apr 2021", ["10/2018 – 04/2021"]],
  ["Köchin (Export)", "Oct 2018 – Apr 2021", ["Sachbearbeiterin Export"]],
])("beside a Sachbearbeiterin Export since 10/2018, “%s, %s” contradicts in %j", (title, dates, expected) => {
  const text = "Mia Lenz\nBerufserfahrung\nSachbearbeiterin Export, Seefracht GmbH, 10/2018 – 04/2021\n- Zollpapiere";
  const linkedin = filledUp({ experience: [{ title, company: "Seefracht GmbH", dates }] });
  const { contradictions } = diagnosed(text, { linkedin }).diagnosis;
  // Only the résumé's side of the detail is read, which tells whether dates or title were
  // compared.
  expect(contradictions.map(({ detail }) => /Resume: (.*?) ·/.exec(detail)?.[1])).toEqual(expected);
});

test("who has typed what neither side had is not asked whether it is right", () => {
  const linkedin = filledUp({ experience: [{ title: "Cook", company: "Hotel Rigg", dates: "2018 – Present" }] });
  const resume = (dates: string) => `Mia Lenz\nExperience\nCook, Hotel Rigg, ${dates}\n• Grill`;
  const asked = diagnosed(resume("2019 – 2023"), { linkedin });
  // The topic is taken from a real run, so the answer is tied to the conflict just as it was
  // asked.
  const [key = "", topic] = Object.entries(asked.topics).find(([, { kind }]) => kind === "conflict") ?? [];
  const answer = { key, question: key, answer: "2019 – 2024", source: "guided" as const, updated_at: "", topic };
  const contradictionsWith = (answers: KeptAnswer[]) =>
    diagnosed(resume("2019 – 2024"), { linkedin, answers }).diagnosis.contradictions;
  // The profile still says 2018 – Present, so the corrected résumé alone goes on disagreeing with
  // it. Only the kept answer settles the matter.
  expect(contradictionsWith([])).toHaveLength(1);
  expect(contradictionsWith([answer])).toEqual([]);
});

test("a figure that was given where its lack was found is not asked for once more", () => {
  const bare = BUYER.replace("Cut freight cost by 18% by bundling orders", "Booked the freight");
  const { diagnosis, topics } = diagnosed(bare);
  // This answer was given at the finding, so it is kept under the finding's key and has no
  // question text. The question about the same line has to be dropped all the same.
  const key = wzFindingKey(diagnosis.priorityIssues[0]?.title);
  const told = {
    key,
    question: "",
    answer: "60 a month",
    source: "finding" as const,
    updated_at: "",
    topic: topics[key],
  };
  expect(diagnosed(bare, { answers: [told] }).diagnosis.missingEvidence.join()).not.toContain("Booked the freight");
});

// The profile splits one stay into two posts, and their joint span is what counts. Jun 2014 to
// Present equals the résumé's dates, so nothing is offered; a first post from Jan 2012 makes it
// 01/2012 – Present. Where the résumé has no dates, the joint span is offered, and an employer
// written in Thai changes nothing.
test.each([
  ["Head Cook, Hotel Rigg, 06/2014 – Present", "Jun 2014 - Dec 2018", []],
  ["Head Cook, โรงแรมริก, 06/2014 – Present", "Jun 2014 - Dec 2018", []],
  ["Head Cook, Hotel Rigg, 06/2014 – Present", "Jan 2012 - Dec 2018", ["01/2012 – Present"]],
  ["Head Cook, Hotel Rigg", "Jun 2014 - Dec 2018", ["06/2014 – Present"]],
])("beside “%s” no post of several there stands for all, the first of %s: %j", (head, first, expected) => {
  const experience = [
    { title: "Cook", company: "Hotel Rigg", dates: first },
    { title: "Head Cook", company: "Hotel Rigg", dates: "Jan 2019 - Present" },
  ];
  const { topics } = diagnosed(`Mia Lenz\nExperience\n${head}\n• Grill`, { linkedin: filledUp({ experience }) });
  // Topics without `onLinkedIn` add nothing, and the set folds an offer that several topics
  // repeat.
  const offered = Object.values(topics).flatMap((topic) => ("onLinkedIn" in topic && topic.onLinkedIn) || []);
  expect([...new Set(offered)]).toEqual(expected);
});

test("several winters in one kitchen may be one entry of the profile", () => {
  // The winters run from 12/2022 to 04/2023 and from 12/2023 to 04/2024. The profile's single
  // entry has their outer ends, though the summer between them was not worked.
  const text =
    "Mia Lenz\nExperience\nCook, Hotel Rigg, 12/2023 – 04/2024\n• Grill\n\nCook, Hotel Rigg, 12/2022 – 04/2023\n• Sauces";
  const linkedin = filledUp({ experience: [{ title: "Cook", company: "Hotel Rigg", dates: "Dec 2022 – Apr 2024" }] });
  const { contradictions, linkedinGaps } = diagnosed(text, { linkedin }).diagnosis;
  expect(contradictions).toEqual([]);
  expect(linkedinGaps.join()).not.toContain("not on the profile");
});

test("an apprenticeship that stands among the jobs of a profile is not missing there", () => {
  const text = BUYER.replace(/BA Business.*/, "Apprenticeship as a saddler, Tannery & Sons    2014 - 2017");
  const gapsAt = (company: string) => {
    // Title and years stay the same in both calls, so the employer alone decides whether the
    // apprenticeship is found. Its end, 2016 against 2017, does not stand in the way.
    const experience = [{ title: "Apprentice Saddler", company, dates: "2014 - 2016" }];
    return diagnosed(text, { linkedin: filledUp({ experience }) }).diagnosis.linkedinGaps.join();
  };
  expect(gapsAt("Tannery & Sons")).not.toContain("Education");
  expect(gapsAt("Hotel Rigg")).toContain("Education");
});

test("of the check it takes what is wrong with the file, told in the asked language", () => {
  const { checks } = atsScreen({ text: "Ada Berg\nI am a motivated and passionate team player", version: "v1" });
  const [issue, ...others] = measuredIssues(checks, "de");
  // The worn phrases in the text bring no second issue from here; the missing headings are all
  // that is taken over.
  expect(others).toEqual([]);
  expect(issue).toMatchObject({
    title: "Übliche Abschnittsüberschriften",
    detail: expect.stringMatching(/^Keine Überschrift gefunden für: Berufserfahrung, Ausbildung, Kenntnisse\./),
    mendedBy: "writer",
  });
});

test("what the summary, a title or loose dates tell is not asked again", () => {
  const said = (text: string) => JSON.stringify(diagnosed(text).diagnosis);
  const withGap = BUYER.replace("01/2018 - 02/2021", "01/2018 - 06/2019");
  // The gap from 06/2019 is still there, but the summary explains it. The children may not be
  // quoted anywhere in the diagnosis either.
  expect(
    said(withGap.replace("Buyer for shoes", "Returning to work after raising two children. Buyer for shoes")),
  ).not.toMatch(/gap|two children/);
  expect(said(BUYER.replace("Buyer, Harbour Leather Ltd", "Buyer at Harbour Leather Ltd"))).not.toContain(
    "employer for",
  );
});

test("an asset is called concrete for its figure, and years are those after learning the trade", () => {
  const { strongestAssets } = diagnosed(`Ellis Moor
ellis@example.org | 07700 900 123

Experience
Steeplejack, Pennine High Works Ltd    2018 - Present
- Selection for two supermarket chimneys
- Repointed 14 chimneys a year

Apprentice, then steeplejack, Horrocks Ltd    2010 - 2018
- Ladders and lime`).diagnosis.executive;
  // “Two supermarket chimneys” has its number in words and is not listed as concrete; “14 chimneys
  // a year” is. The whole list is compared, so the order counts too.
  expect(strongestAssets).toEqual([
    "Concrete, with a figure: “Repointed 14 chimneys a year” (Pennine High Works Ltd)",
    "15 years of work experience, most recently “Steeplejack, Pennine High Works Ltd”.",
  ]);
});

test("a title that may open the first line under an employer is asked for, not called missing", () => {
  const jobs = (line: string) => `Vera Odermatt
vera@example.org | 079 555 01 38

Stationen
Kerzenzieherei Melchtal AG    2009 – heute
${line}`;
  const said = (line: string) => {
    const { priorityIssues, missingEvidence } = diagnosed(jobs(line), { language: "de" }).diagnosis;
    // The pair tells whether a missing title is a finding and whether it is asked about.
    return [priorityIssues.some(({ title }) => /^Keine Berufsb/.test(title)), /Berufsbez/.test(missingEvidence.join())];
  };
  const inWords =
    "Wachszieherin, ab 2017 Leiterin Atelier mit vier Mitarbeiterinnen. 1'300 Osterkerzen\npro Jahr für Pfarreien";
  // A line that opens with “Wachszieherin” may hold the title, so it is only asked for. A bullet
  // that tells a deed cannot be one, and there the finding comes on top of the question.
  expect(said(inWords)).toEqual([false, true]);
  expect(said("- 1300 Osterkerzen pro Jahr gezogen")).toEqual([true, true]);
});
