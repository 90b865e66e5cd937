/*
 * Sections in which one head is harder to read than its neighbours go through readResume, as plain
 * text or as a print with fonts and positions. The odd head has to be read the way the others are
 * written, or be left without an employer if it names none. The reading in one way needs at least
 * two heads alike, making up at least half the section, so taking an entry out can change what a
 * case exercises.
 */
import { expect, test } from "vitest";
import type { PdfTextItem } from "../print/pdf-lines";
import { printOf } from "../print/runs";
import { readResume } from "../read";

/**
 * Notes and body lines are left out here, so a remark such as "ab 2007 Stv. Filialleiterin" is
 * checked only by its absence from the three names.
 */
const headsOf = (resume: Parameters<typeof readResume>[0]) =>
  readResume(resume).roles.map(({ title, organisation, place }) => [title, organisation, place].join(" @ "));

// In the first case "Installer, Nightjar Comfort Systems – Warner Robins, GA" shows the way: title
// first, ", " between the names and " – " before the place.
test.each([
  [
    "a town is called like a trade",
    "Experience",
    `Heating Engineer, Okapi Heating & Air – Macon, GA   05/2021 – Present
Installer, Nightjar Comfort Systems – Warner Robins, GA   08/2018 – 04/2021
Warehouse Associate, Kestrel Distribution – Byron, GA   2016 – 2018`,
    [
      "Heating Engineer @ Okapi Heating & Air @ Macon, GA",
      "Installer @ Nightjar Comfort Systems @ Warner Robins, GA",
      "Warehouse Associate @ Kestrel Distribution @ Byron, GA",
    ],
  ],
  [
    "a later title stands behind the employer",
    "Berufserfahrung",
    `2015 – heute   Pflegehelferin
Alterszentrum Okapi, Ulm
2010 – 2015   Verkäuferin
Bäckerei Eule, Ulm
2003 – 2010   Detailhandelsangestellte
Schuhhaus Kauz, Ulm, ab 2007 Stv. Filialleiterin`,
    [
      "Pflegehelferin @ Alterszentrum Okapi @ Ulm",
      "Verkäuferin @ Bäckerei Eule @ Ulm",
      "Detailhandelsangestellte @ Schuhhaus Kauz @ Ulm",
    ],
  ],
  [
    "the customers of somebody who works for themselves are no employer",
    "Berufserfahrung",
    `2017 – heute   Maler / Vorarbeiter bei Maler Okapi GmbH, Ulm
2012 – 2017   selbstständig als Maler, Ulm
Privatkunden und Hausverwaltungen
2004 – 2011   Maler bei Malerbetrieb Kauz, Ulm
2001 – 2003   Geselle bei Maler Eule, Ulm`,
    [
      "Maler / Vorarbeiter @ Maler Okapi GmbH @ Ulm",
      "selbstständig als Maler, Ulm @  @ ",
      "Maler @ Malerbetrieb Kauz @ Ulm",
      "Geselle @ Maler Eule @ Ulm",
    ],
  ],
  [
    "a time between jobs has no employer",
    "Berufserfahrung",
    `seit 2020   Souschefin
Gasthof Okapi, Ulm
2019 – 2020
Kurzarbeit, danach arbeitssuchend; nebenbei Erntehelferin im Hofladen
2014 – 2019   Köchin
Restaurant Zum Kauz, Ulm`,
    [
      "Souschefin @ Gasthof Okapi @ Ulm",
      "Kurzarbeit, danach arbeitssuchend; nebenbei Erntehelferin im Hofladen @  @ ",
      "Köchin @ Restaurant Zum Kauz @ Ulm",
    ],
  ],
  [
    "nor has the time at home, in the column of employers",
    "ประสบการณ์ทำงาน",
    `ระยะเวลา   สถานที่ทำงาน   ตำแหน่ง
2565 – ปัจจุบัน   Okapi Hotel   Receptionist
2563 – 2565   กลับบ้านที่ จ.ตรัง
2561 – 2563   Nightjar Bungalow   พนักงานต้อนรับ`,
    ["Receptionist @ Okapi Hotel @ ", "กลับบ้านที่ จ.ตรัง @  @ ", "พนักงานต้อนรับ @ Nightjar Bungalow @ "],
  ],
])("most heads show how the odd one is written: %s", (_, heading, jobs, heads) => {
  expect(headsOf(`Ann Lee\n\n${heading}\n${jobs}`)).toEqual(heads);
});

/** Each line in the type that stands in its place; a gap parts the jobs. */
function printed(heading: string, fonts: readonly string[], jobs: readonly (readonly string[])[]) {
  // Every item starts at x 40, so only height, font and size tell the rows apart. In PDF
  // coordinates a smaller y is further down.
  const item = (str: string, y: number, fontName: string, size = 10): PdfTextItem => ({
    ...{ str, fontName, width: str.length * 5 },
    transform: [size, 0, 0, size, 40, y],
  });
  // Rows are 14 apart and jobs 70: four rows stand at 680, 666, 652 and 638, and the next job
  // starts at 610, a gap of 28. A sixth row would land on the next job's first.
  const lines = jobs.flatMap((job, nth) =>
    job.map((text, at) => item(text, 680 - nth * 70 - at * 14, fonts[at] ?? "text")),
  );
  return printOf([[item("Ann Lee", 740, "bold", 20), item(heading, 700, "bold", 13), ...lines]]) ?? [];
}

test("a head has the rows of the others, and their names: a workshop of one's own has no employer", () => {
  // The seamstress has only a place where the others have employer and town, so the comma in her
  // first row must not be taken to part off an employer.
  const resume = printed(
    "Work experience",
    ["bold", "text", "italic"],
    [
      ["Tailor", "Okapi Dry Cleaners, Leeds", "11.2022 – present", "• Shorten trousers and sleeves"],
      ["Cleaner", "Nightjar Primary School, Leeds", "07.2022 – 11.2022", "• Cleaning of classrooms"],
      ["Seamstress, own workshop", "Poltava, Ukraine", "2015 – 03.2022", "• Wedding and evening dresses"],
      ["Sewing machine operator", "Garment factory Kestrel, Poltava", "2007 – 2013", "• Sewing of coats and jackets"],
    ],
  );
  expect(headsOf(resume)).toEqual([
    "Tailor @ Okapi Dry Cleaners @ Leeds",
    "Cleaner @ Nightjar Primary School @ Leeds",
    "Seamstress, own workshop @  @ Poltava, Ukraine",
    "Sewing machine operator @ Garment factory Kestrel @ Poltava",
  ]);
});

test("a head has the rows of the others: the employer stands below a title with its department", () => {
  // Here the dates come first and the title is bold. What follows the comma in "Krankenpfleger,
  // Notaufnahme" is a department, since the employer has a row of its own.
  const resume = printed(
    "Beruflicher Werdegang",
    ["italic", "bold", "text"],
    [
      [
        "seit Februar 2022",
        "Krankenpfleger, Interdisziplinäre Intensivstation",
        "Okapi-Kliniken Ulm",
        "Ich betreue Patienten nach großen Operationen, oft allein.",
      ],
      [
        "2017 – 2021",
        "Krankenpfleger, Notaufnahme",
        "Kreiskrankenhaus Eule, Ulm",
        "Überwachung, Beatmung, Notfallversorgung.",
      ],
      [
        "2010 – 2017",
        "Kfz-Mechatroniker",
        "Autohaus Kauz & Sohn, Ulm",
        "Wartung und Reparatur von Wagen, auch am Abend.",
      ],
    ],
  );
  // "Okapi-Kliniken Ulm" has no comma before the town, so Ulm stays in the name and the place is
  // empty.
  expect(headsOf(resume)).toEqual([
    "Krankenpfleger, Interdisziplinäre Intensivstation @ Okapi-Kliniken Ulm @ ",
    "Krankenpfleger, Notaufnahme @ Kreiskrankenhaus Eule @ Ulm",
    "Kfz-Mechatroniker @ Autohaus Kauz & Sohn @ Ulm",
  ]);
});
