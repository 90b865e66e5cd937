/*
 * Runs short résumé texts through reading and writing, and compares the entry heads on the
 * finished page with what is expected. One table covers the entries of the whole document, a
 * second covers jobs alone and their order, and a last test adds an answer between reading and
 * writing. Two helpers turn each head into one string with bars between its fields, so that a
 * field that slips into its neighbour shows up as a moved bar. All documents are written for the
 * same fixed day.
 */
import { expect, test } from "vitest";
import { outlineOf } from "../../evidence/entries";
import type { Facts } from "../../evidence/facts";
import { factsOfReading } from "../../evidence/gather";
import { withAnswers } from "../../evidence/saved-answers";
import { settled } from "../../evidence/settled";
import { confirmedFacts, testResume } from "../../evidence/testing/facts";
import { readResume } from "../../reading/read";
import { entryHead } from "../../resume/entry-head";
import { TODAY } from "../testing/people";
import { writeResume } from "./resume";

/** Title, employer or school, place and dates of all entries but the job's. */
function headsOf(text: string): string[] {
  // The name and mail address are put in front here, so a case holds only its sections.
  const facts = confirmedFacts(`Ada Example\nada@example.org\n\n${text}`);
  // The document takes the language found in the facts, and no rewording is passed. The German and
  // Thai cases therefore come out in their own words.
  const { doc } = writeResume(facts, { kind: "ats_resume", language: facts.language, today: TODAY }).content;
  // Empty fields still get their bar, so a string has three of them unless the text itself holds
  // one. Sections of another type add nothing to the list.
  return doc.sections.flatMap((section) =>
    section.type === "entries"
      ? section.items.map(({ title, org, location, dates }) => [title, org, location, dates].join("|"))
      : [],
  );
}

// The bars part title, organisation, place and dates. In "Picker||Selby|2010 – 2011" the
// organisation is empty and Selby is the place, while "KWIC 2025|||" keeps its year inside the
// title.
test.each<[what: string, text: string, heads: string[]]>([
  [
    "a list with a line for each, in its order",
    "Education\nLevel 3 Play Work, Selby College, 2021\nLevel 2 Childcare, 2018\nFire warden, every spring\nKWIC 2025\n5 GCSEs, 2004",
    [
      "Level 3 Play Work, Selby College, 2021|||",
      "Level 2 Childcare, 2018|||",
      "Fire warden, every spring|||",
      "KWIC 2025|||",
      "5 GCSEs, 2004|||",
    ],
  ],
  [
    "no certificate that stands beside a heading of its own",
    "Education   Level 3 Play Work, Selby College, 2021\n\nCertificates   Fire warden, 2022",
    ["Level 3 Play Work, Selby College, 2021|||"],
  ],
  [
    "dates in a column of their own",
    "Ausbildung\n09/2001 – 07/2004   Ausbildung zum Glas-, Porzellan- und Keramikmaler, Werkstatt Okapi\n1995 – 2001   Realschule Jena, Abschluss",
    [
      "Ausbildung zum Glas-, Porzellan- und Keramikmaler, Werkstatt Okapi|||09/2001 – 07/2004",
      "Realschule Jena, Abschluss|||1995 – 2001",
    ],
  ],
  [
    "a degree, a school and dates on a line each",
    "Education\nBSc Geology\nLeeds University\n2010 – 2013",
    ["BSc Geology|Leeds University||2010 – 2013"],
  ],
  [
    "two things of which one is dated",
    "Experience\nBaker, Okapi Foods   2018 – 2021\n\nOther\nCook and driver at church. Choir treasurer 2014-2019.",
    ["Baker|Okapi Foods||2018 – 2021", "Cook and driver at church. Choir treasurer 2014-2019.|||"],
  ],
  [
    "remarks below each other",
    "Experience\nBaker, Okapi Foods   2018 – 2021\n\nOther\nTills: Okapi One, Nightjar. Steward at the village fair since 2019.\nReferences on request.",
    [
      "Baker|Okapi Foods||2018 – 2021",
      "Tills: Okapi One, Nightjar. Steward at the village fair since 2019.|||",
      "References on request|||",
    ],
  ],
  [
    "Thai, which has only spaces",
    "การศึกษา\nปวส. การบัญชี วิทยาลัยเทคนิคดอยงาม 2557 - 2559 เกรดเฉลี่ย 2.87",
    ["ปวส. การบัญชี วิทยาลัยเทคนิคดอยงาม 2557 - 2559 เกรดเฉลี่ย 2.87|||"],
  ],
  [
    "a time at home among jobs",
    "Experience\nBaker, Okapi Foods   2018 – 2021\n• Baked bread\n\nAt home with my twins   2012 – 2017\n• Ran a toddler group\n\nPicker, Selby   2010 – 2011\n• Picked apples",
    ["Baker|Okapi Foods||2018 – 2021", "At home with my twins|||2012 – 2017", "Picker||Selby|2010 – 2011"],
  ],
])("a head is printed as its owner set it: %s", (_, text, heads) => {
  // The whole list is compared in order, so an entry that is missing, added or moved fails the
  // case too.
  expect(headsOf(text)).toEqual(heads);
});

/** The heads of the jobs as a page prints them. */
function jobsIn(facts: Facts): string[] {
  const { doc } = writeResume(facts, { kind: "ats_resume", language: facts.language, today: TODAY }).content;
  // Only the experience section counts here, and its items pass through entryHead, which may set
  // several fields on one line: "Porto Cargo, Porto, Portugal" is a single part.
  const jobs = doc.sections.flatMap((section) =>
    section.type === "entries" && section.role === "experience" ? section.items.map(entryHead) : [],
  );
  // The lines below the title are spread, so the number of bars depends on how many there are.
  return jobs.map(({ title, below, dates }) => [title, ...below, dates].join("|"));
}

/**
 * A blank line parts the jobs; one string may hold a head together with its bullets.
 */
const career = (...jobs: string[]) => `Ada Example\nada@example.org\n\nExperience\n${jobs.join("\n\n")}`;
const BAKER = "Baker, Okapi Foods   2021 – Present\n• Baked bread";

// Order is the point of the last two cases. Driver 2001 – 2005 and Porter 2005 – 2009 share only a
// year, so they still turn round to newest first. Cook 2010 – 2018 and Porter 2012 – 2020 overlap,
// so Cook stays above although Porter ended later.
test.each<[what: string, text: string, jobs: string[]]>([
  [
    "without the durations that a network adds to dates",
    testResume("network-export"),
    [
      "Operations Manager|Porto Cargo, Porto, Portugal|April 2019 - Present",
      "Shift Planner|Porto Cargo, Porto, Portugal|February 2014 - March 2019",
      "Warehouse Clerk|Atlantic Fruits, Matosinhos, Portugal|June 2009 - January 2014",
    ],
  ],
  [
    "newest first, where only the present one stood in its place",
    career(
      BAKER,
      "Driver, Rigg Ltd   2001 – 2005",
      "Porter, Selby Hotel   2005 – 2009",
      "Cook, Nightjar Ltd   2010 – 2020",
    ),
    [
      "Baker|Okapi Foods|2021 – Present",
      "Cook|Nightjar Ltd|2010 – 2020",
      "Porter|Selby Hotel|2005 – 2009",
      "Driver|Rigg Ltd|2001 – 2005",
    ],
  ],
  [
    "in their owner's order, where they were held at the same time",
    career(BAKER, "Cook, Nightjar Ltd   2010 – 2018", "Porter, Selby Hotel   2012 – 2020"),
    ["Baker|Okapi Foods|2021 – Present", "Cook|Nightjar Ltd|2010 – 2018", "Porter|Selby Hotel|2012 – 2020"],
  ],
])("jobs are printed %s", (_, text, jobs) => {
  expect(jobsIn(confirmedFacts(text))).toEqual(jobs);
});

test("who is told to have employed somebody stands in the head of that job", () => {
  const reading = readResume(career("Baker   2021 – Present\n• Baked bread", "Cook, Nightjar Ltd   2010 – 2018"));
  // The first job is the one without an employer; its mark ties the answer to that entry.
  const [job] = outlineOf(reading).roles;
  if (!job) throw new Error("no job");
  // The const assertion keeps "missing" and "organisation" as literal types instead of widening
  // them to string.
  const topic = { kind: "missing", entry: job.mark, field: "organisation" } as const;
  const asked = { key: "employer", question: "Who was your employer?", answer: "I worked at Okapi Foods.", topic };
  const answers = withAnswers({ answers: [], topics: {} }, [asked], "guided", TODAY);
  expect(jobsIn(factsOfReading(settled(reading, { corrections: null, answers })))).toEqual([
    "Baker|Okapi Foods|2021 – Present",
    "Cook|Nightjar Ltd|2010 – 2018",
  ]);
});
