/*
 * Whole resumes written as plain strings go through readResume, and the fields of the entries it
 * finds are compared. The inputs hold wording that misleads: commas that look like those between
 * names, dates inside remarks, a season behind the dates. Several set an ordinary entry beside the
 * awkward one, because the heads of a section are weighed together.
 */
import { expect, test } from "vitest";
import { readResume } from "../read";

/**
 * Title, organisation and place keep their separators even when empty, so "Elternzeit @  @ " has
 * neither employer nor place. A stray note or body line would show up as extra text and break the
 * comparison.
 */
const headsOf = (heading: string, jobs: string) =>
  readResume(`Ann Lee\n\n${heading}\n${jobs}`).roles.map(({ title, organisation, place, notes, lines }) => [
    [title, organisation, place, ...notes].join(" @ "),
    ...lines.map(({ text }) => text),
  ]);

test("the only line below a head says what was done there, however much it looks like names", () => {
  // "Urkunden, Vorbereitung von Eheschließungen" has a comma like a title with its employer, yet
  // must come back as a body line.
  expect(
    headsOf(
      "Berufserfahrung",
      `2012 – 2017   Standesbeamtin, Stadt Eulenau
Urkunden, Vorbereitung von Eheschließungen
2009 – 2012   Elternzeit
2001 – 2009   Angestellte, Gemeinde Kauzbach
An- und Ummeldungen, Schalterdienst`,
    ),
  ).toEqual([
    ["Standesbeamtin @ Stadt Eulenau @ ", "Urkunden, Vorbereitung von Eheschließungen"],
    ["Elternzeit @  @ "],
    ["Angestellte @ Gemeinde Kauzbach @ ", "An- und Ummeldungen, Schalterdienst"],
  ]);
});

test("a doctor's degrees are shortened one behind the other, and end no name", () => {
  expect(
    headsOf("Berufserfahrung", "2012 – 2017   Dentalassistentin\nZahnarztpraxis Dr. med. dent. R. Adler, Chur"),
  ).toEqual([["Dentalassistentin @ Zahnarztpraxis Dr. med. dent. R. Adler @ Chur"]]);
});

test("a season or a share of the time says when somebody worked, and employs nobody", () => {
  const { roles } = readResume(`Ann Lee

Berufserfahrung
Dez. 2021 – heute, Wintersaison
Patrouilleur
Bergbahnen Okapi AG, Klosters

Mai 2016 – Okt. 2021
Zimmermann
Holzbau Kauz AG, Küblis, 80 %`);
  // Notes are spread before the period, so a season or percentage left among them would shift the
  // period and fail.
  expect(
    roles.map(({ title, organisation, place, notes, period }) => [
      title,
      organisation,
      place,
      ...notes,
      period?.written,
    ]),
  ).toEqual([
    ["Patrouilleur", "Bergbahnen Okapi AG", "Klosters", "Dez. 2021 – heute, Wintersaison"],
    ["Zimmermann", "Holzbau Kauz AG", "Küblis", "Mai 2016 – Okt. 2021, 80 %"],
  ]);
});

test("dates in square brackets are those of an entry, and dates in a point below its title open none", () => {
  const { roles, education } = readResume(`Ann Lee

BERUFSERFAHRUNG

[ 01/10/2018 – Aktuell ]
Krankenpflegerin, Innere Medizin
Krankenhaus Okapi
• Wundversorgung, Infusionen
• seit 2021 Praxisanleiterin für Auszubildende

[ 15/03/2013 – 30/09/2018 ]
Pflegefachkraft
Seniorenheim Kauz
• Pflege von Bewohnern

AUSBILDUNG

[ 09/2010 – 02/2013 ]
Ausbildung Krankenpflege (2500 Stunden)
Pflegeschule Eule, Ulm`);
  // The point "seit 2021 Praxisanleiterin" holds both a date and a job; two lines in the first
  // role show that it stayed there.
  expect(roles.map(({ title, period, lines }) => [period?.written, title, lines.length])).toEqual([
    ["01/10/2018 – Aktuell", "Krankenpflegerin, Innere Medizin", 2],
    ["15/03/2013 – 30/09/2018", "Pflegefachkraft", 1],
  ]);
  const [course] = education;
  // The course may come as a set of parts or as title and organisation; either shape has to give
  // the same two texts.
  expect(course?.asSet?.parts.map(({ text }) => text) ?? [course?.title, course?.organisation]).toEqual([
    "Ausbildung Krankenpflege (2500 Stunden)",
    "Pflegeschule Eule, Ulm",
  ]);
});

test("who stays with an employer has its name, and a journey keeps its country", () => {
  // "ebenda" points to the entry above, so Lagerleiter takes over both its employer and Guben. The
  // journey that follows must inherit neither.
  const heads = headsOf(
    "Berufserfahrung",
    `2012 – 2017   Lagerist, Baustoffhandel Okapi GmbH, Guben
2017 – 2020   Lagerleiter ebenda
4 Mitarbeiter, Inventur, Tourenplanung
2020 – 2021   Weltreise und Sprachaufenthalt in Neuseeland
2021 – heute   Disponent, Spedition Kauz GmbH, Forst`,
  );
  expect(heads).toEqual([
    ["Lagerist @ Baustoffhandel Okapi GmbH @ Guben"],
    ["Lagerleiter @ Baustoffhandel Okapi GmbH @ Guben", "4 Mitarbeiter, Inventur, Tourenplanung"],
    ["Weltreise und Sprachaufenthalt in Neuseeland @  @ "],
    ["Disponent @ Spedition Kauz GmbH @ Forst"],
  ]);
});

test("days without a year of their own are dates", () => {
  // "10.11." is day and month, so the start month is 11, and the year stands only at the end.
  const { roles } = readResume("Ann Lee\n\nPraktika\n10.11. – 21.11.2025   Praktikantin, Tischlerei Okapi GmbH, Ulm");
  expect(roles.map(({ period }) => [period?.written, period?.start.m])).toEqual([["10.11. – 21.11.2025", 11]]);
});

test.each([
  [
    "Okapi Buses Ltd, Leeds   2017 – present\nDriver (mentor since 2023)",
    "Driver (mentor since 2023)",
    "2017 – present",
  ],
  [
    "Driver (mentor since 2023)\nOkapi Buses Ltd, Leeds   2017 – present",
    "Driver (mentor since 2023)",
    "2017 – present",
  ],
  ["Okapi Buses Ltd, Leeds   2017 – present\nDriver (0.8 since 2022)", "Driver (0.8 since 2022)", "2017 – present"],
  ["Okapi Buses Ltd, Leeds   2017 – present\nDriver, mentor since 2023", "Driver, mentor since 2023", "2017 – present"],
  ["Köchin (Ausbilderin seit 2023), Hotel Kauz, Ulm, 2017 – heute", "Köchin (Ausbilderin seit 2023)", "2017 – heute"],
  ["Hotel Kauz, Ulm   2017 – heute\nKöchin (seit 2023 Ausbilderin)", "Köchin (seit 2023 Ausbilderin)", "2017 – heute"],
  [
    "Okapi Water Ltd, Leeds   May 2018 – present\nOperator II (since 2021), Operator I (2018–2021)",
    "Operator II (since 2021), Operator I (2018–2021)",
    "May 2018 – present",
  ],
  [
    "Operator II (since 2021), Operator I (2018–2021), Okapi Water Ltd, Leeds",
    "Operator II (since 2021), Operator I (2018–2021)",
    "since 2018",
  ],
])("what began later in a job is no date of it: %s", (head, title, dates) => {
  // The waiter's job is the same for each row, a plainly dated neighbour that must come out
  // unchanged.
  const { roles } = readResume(
    `Ann Lee\n\nExperience\n${head}\n• Menus\n\nHotel Adler, Leeds   2012 – 2016\nWaiter\n• Bar`,
  );
  expect(roles.map((role) => [role.title, role.period?.written])).toEqual([
    [title, dates],
    ["Waiter", "2012 – 2016"],
  ]);
});
