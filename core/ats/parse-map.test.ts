/*
 * Whole résumé texts go through the parse map, the role reader, the screen and the profile, and
 * the statuses, figures and sentences that come out are compared. Many tests read one field of the
 * map through a shared helper, since the fields are told apart by id. One complete résumé,
 * imported as raw text, serves as the sound case and, with a line taken out, as a faulty one.
 * Several details are compared word for word, so a new wording in the map has to be followed here.
 */
import { expect, test } from "vitest";
import { atsParseMap } from "./parse-map";
import { atsProfileFromText } from "./profile/profile";
import { atsRolesFromText } from "./roles";
import { atsScreen } from "./screen";
import resume from "./testing/mara-lindqvist.txt?raw";

/**
 * Without a third argument the layout stays undefined. An empty list is truthy and still gives a
 * layout, one that has nothing in its header or footer.
 */
const field = (text: string, id: string, headerFooterLines?: string[]) =>
  atsParseMap({ text, layout: headerFooterLines && { headerFooterLines } }).fields.find((field) => field.id === id);

test("roles are paired with the dates beside or below them", () => {
  const roles = atsRolesFromText(
    [
      "Experience",
      "Data Analyst, Harbour Foods  03/2021 – Present",
      "Senior Buyer at Harbour Foods",
      "06/2018 – 02/2021 · Leipzig",
    ].join("\n"),
  );
  // Dates are handed back as the text writes them, "Present" included, and the town behind the
  // second range ends up in neither title nor employer.
  expect(roles).toEqual([
    { title: "Data Analyst", org: "Harbour Foods", start: "03/2021", end: "Present" },
    { title: "Senior Buyer", org: "Harbour Foods", start: "06/2018", end: "02/2021" },
  ]);
});

test("every field of a sound résumé is read, none of an empty one", () => {
  const map = atsParseMap({ text: resume });
  // Comparing the filtered list with an empty one makes a failure print the fields that fell
  // short, with their details.
  expect(map.fields.filter(({ status }) => status !== "read")).toEqual([]);
  expect(map.summary).toBe("12 of 12 fields come out of this file the way you meant them.");

  const empty = atsParseMap({ text: "" });
  // The set folds equal statuses into one, so a single field with another status would break this.
  expect(new Set(empty.fields.map(({ status }) => status))).toEqual(new Set(["missing"]));
  expect(empty.summary).toBe("0 of 12 fields come out of this file the way you meant them.");
});

test("each field says what stands in its way", () => {
  // The details are whole sentences and must match exactly. In the last two rows the work is the
  // same, 24 and 19 months with January to May 2020 open between them. The course closes that gap
  // but is not counted as work: 43 months are told as about 3 years, where five more would have
  // made 48, or 4 years.
  const cases: [text: string, id: string, status: string, detail: string][] = [
    ["Anna-Lena Schmidt\nSkills", "name", "read", 'A name-like line was found: "Anna-Lena Schmidt".'],
    ["Curriculum Vitae\nPERSÖNLICHE DATEN\nJonas Weber", "name", "read", 'A name-like line was found: "Jonas Weber".'],
    ["Leipzig   Buyer\nLeipzig\tBuyer\nJonas Weber", "name", "read", 'A name-like line was found: "Jonas Weber".'],
    [
      "Experience\nBuyer, Harbour Foods  03/2021 – 02/2022",
      "roles",
      "read",
      "1 role has a title, employer and date range in the extracted text.",
    ],
    ["สมชาย ใจดี\nทักษะ", "name", "read", 'A name-like line was found: "สมชาย ใจดี".'],
    [
      "Anna Schmidt, Analyst\nSkills",
      "name",
      "partial",
      "The opening text has no unambiguous name-like line; a parser may file the wrong text as the name.",
    ],
    ["Golf ball diver\nTerry Marsh\nSkills", "name", "read", 'A name-like line was found: "Terry Marsh".'],
    [
      "Terry Marsh\nI grew up by a pond, 1975 - 1993, and moved away.",
      "timeline",
      "partial",
      "Dates were found, but this check could not tell which role each belongs to.",
    ],
    [
      "Languages: Hindi, Marathi",
      "languages",
      "read",
      "1 line found under a recognized language heading; proficiency levels are not verified by this check.",
    ],
    ["2019 - 2021", "phone", "missing", "No phone number in the text."],
    ["Wohnort: Jena\nSkills", "location", "read", 'An explicitly labelled location was found: "Jena".'],
    ["Berlin, Germany", "location", "read", 'A location was found: "Berlin, Germany".'],
    [
      "Experience\nBuyer, Harbour Foods 01/2018 – 12/2019\nClerk, Kestrel 06/2020 – 12/2021",
      "timeline",
      "partial",
      "2 roles placed: 1 gap (5 months after Buyer). Confirm whether these dates and transitions are accurate; gaps and overlaps can be intentional.",
    ],
    [
      "Experience\nBuyer, Harbour Foods 01/2018 – 12/2019\nClerk, Kestrel 06/2020 – 12/2021\nEducation\n12/2019 – 06/2020 Course in trade",
      "timeline",
      "read",
      "2 roles placed end to end, about 3 years, no gaps or overlaps.",
    ],
  ];
  // Only status and detail are compared, so the advice of a field may change freely. The first row
  // that fails ends the loop.
  for (const [text, id, status, detail] of cases) expect(field(text, id)).toMatchObject({ status, detail });
  expect(field("Experience\nBuyer, Harbour Foods 01/2018 – 12/2019", "dates")?.status).toBe("read");
});

test("certificates under another heading are not called missing", () => {
  const certificates = (...lines: string[]) =>
    field(["Orla Finch", "Education", ...lines].join("\n"), "certifications");
  // Whether such a certificate is read or partly read is left open here; it only must not be
  // called missing.
  expect(certificates("Marsh College, 2005", "Bell hanging certificate, 2009")?.status).not.toBe("missing");
  expect(certificates("Marsh College, 2005", "Full driving licence")?.status).toBe("missing");
});

test("two jobs at a time, a time off and a duty give no figure that the page refutes", () => {
  // The second job has no employer, so the roles are counted without being called complete.
  // January 2012 to December 2022 makes 11 years: the job that runs beside it adds nothing, and
  // the year of leave would have made it 12.
  const text = [
    "Orla Finch",
    "Bell tuner",
    "Employment",
    "Bell tuner (2 days), Marsh College",
    "September 2018 – December 2022",
    "• Tune 3 handbell sets",
    "• Regulation and voicing",
    "Self-employed bell tuner",
    "January 2012 – December 2022",
    "• Church bells since 2014",
    "Parental leave",
    "January 2011 – December 2011",
    "Education",
    "Marsh College, 2005",
  ].join("\n");
  const told = ["roles", "timeline"].map((id) => field(text, id)?.detail);
  // Of the timeline only the beginning is fixed; the names and months of the overlap may be worded
  // otherwise.
  expect(told).toEqual(["2 roles found in the extracted text.", expect.stringMatching(/^2 roles placed: 1 overlap /)]);
  expect(atsScreen({ text }).stats).toMatchObject({ quantified: 1 });
  expect(atsProfileFromText(text)).toMatchObject({ years: 11 });
});

test("contact details that stand only in the header band are partly read", () => {
  const text = "mara@example.org\nSkills\nCall +49 151 1234 5678";
  expect(field(text, "email", ["mara@example.org"])?.detail).toBe(
    "Found mara@example.org, but only in the page header or footer, which many systems drop.",
  );
  // The number stands in the body, yet it is partly read too: one flag for the header band serves
  // both email and phone.
  expect(field(text, "phone", ["mara@example.org"])?.status).toBe("partial");
  expect(field(text, "email", [])?.status).toBe("read");
});

test("an address that a narrow column broke is found, and partly read", () => {
  // The break falls before the "@", so the joined address is nowhere in the raw text as such.
  const text = "Mara Ott\nmara.ott\n@example.org\nSkills\nSQL";
  expect(field(text, "email")).toMatchObject({
    status: "partial",
    detail: "Found mara.ott@example.org, but broken over two lines, which many systems cannot put together.",
  });
  // The screen asks only whether there is an address, and is content where the map is not.
  expect(atsScreen({ text }).checks.find(({ id }) => id === "email")?.status).toBe("pass");
});

test("version 2 adds the map and holds the score down when nobody can be answered", () => {
  // With the m flag the pattern takes out just the line that begins with "Email".
  const text = resume.replace(/^Email.*$/m, "");
  // The version is compared with its case: "V2" gives the first engine, whose result carries no
  // version at all.
  const first = atsScreen({ text, version: "V2" });
  expect(first).toMatchObject({ engine: "zm-ats-core/1", score: 92, grade: "ready" });
  expect(first).not.toHaveProperty("version");
  // The same text that scored 92 above is held at 60 here, which also lowers its grade.
  expect(atsScreen({ text, version: "v2" })).toMatchObject({
    engine: "zm-ats-core/2",
    version: "v2",
    score: 60,
    grade: "needs_work",
    parseMap: { total: 12 },
  });
  expect(atsScreen({ text: resume, version: "v2" }).score).toBe(100);
  expect(atsScreen({ text: "", version: "v2" })).toMatchObject({ score: 10, grade: "at_risk" });
});

test.each([
  [
    "Ida Fenn\nKite maker\n7 Tanglewood, Inverlarkie, Argyll · 07700 900123 · ida@example.com",
    "7 Tanglewood, Inverlarkie, Argyll",
  ],
  ["Ida Fenn\nKite maker\nTe Larkawa, Waikato. Ph 021 555 0123. ida@example.com", "Te Larkawa, Waikato"],
  ["Ida Fenn\nKite maker\nida@example.com, 07700 900123", "No explicit location"],
])("a place that no list has is known beside the telephone number: %s", (text, place) => {
  // A job below the contact lines gives the reader a body, so that they stand as the head of a
  // résumé.
  const { fields } = atsParseMap({ text: `${text}\n\nWork\nKite maker, Fenn Kites, 2015 - 2020\nSewed kites` });
  // Read and partial word their sentences differently, so only the place itself is looked for.
  expect(fields.find(({ id }) => id === "location")?.detail).toContain(place);
});

test("a trade that no list has is no name where the address tells whose it is", () => {
  // The trade stands where a name is expected, and the name comes last, next to an address that
  // holds the same surname.
  const text = `Orrery Winder (Gearist)

Work
2015 - today Fenn Orreries, Leeds
Orrery Winder
- Wound orreries

Personal
Ida Fennimore
i.fennimore@example.com`;
  expect(field(text, "name")?.detail).toContain("Ida Fennimore");
});
