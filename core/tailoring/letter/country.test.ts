/*
 * Checks how the country of a post is told from its place and its advert, and what that does to a
 * finished German letter. The table calls `countryIn` alone. The two tests below it run a plain
 * résumé through `materialFor`, `tailored` and `writeLetter`, and look at the printed lines.
 */
import { expect, test } from "vitest";
import { TODAY } from "../../writing/testing/people";
import { materialFor, tailored } from "../testing/material";
import { jobOf } from "../testing/postings";
import { countryIn } from "./country";
import { writeLetter } from "./letter";

// "AR" is a Swiss canton as well as Arkansas. The comma in "Little Rock, AR" keeps it from the
// canton rule, so the lookup of the place decides. The two "Ottenau" rows stay empty because one
// "ß" or "€" outweighs Swiss spelling.
test.each([
  ["Ossett, West Yorkshire", "Salary: £24,790", "United Kingdom"],
  ["Landquart GR", "Pensum: 80%", "Switzerland"],
  ["Little Rock, AR", "", "United States"],
  ["", "Sheriff's Office - Canyon City, CO 81212", "United States"],
  ["Region Ostschweiz", "", "Switzerland"],
  ["Winnipeg, Manitoba", "", "Canada"],
  ["Moncton, NB", "", "Canada"],
  ["Ottenegg", "Eine grosszügige Anlage", "Switzerland"],
  ["Ottenau", "Eine großzügige Anlage", ""],
  ["Ottenau", "Eine grosszügige Anlage, ab 3.200 € im Monat", ""],
  ["Upper Combe", "", ""],
])("the country of a post is told by its place or by what it pays: %s", (location, desc, country) => {
  expect(countryIn({ country: "", location, desc })).toBe(country);
});

test("a Swiss letter has Swiss spelling", () => {
  const tiler = `Urs Ammann\nBerufserfahrung\nPlattenleger / Vorarbeiter (seit 2020), Kestrel AG   2017 – heute\n• Bäder in Neubau und Umbau`;
  const job = { ...jobOf("Plattenleger", "Alder AG", "Ihre Aufgaben\n- Bäder bauen"), location: "Landquart GR" };
  const { opening, body, closing } = writeLetter({ doc: tailored(materialFor(tiler, job)).doc, job, today: TODAY });
  // Greeting and farewell are joined in, since an "ß" or a „ could stand in any of the three
  // parts.
  const text = [...opening, ...body, ...closing].join("\n");
  expect(text).toContain("«Plattenleger»");
  expect(text).toContain("• Plattenleger / Vorarbeiter (seit 2020), Kestrel AG (2017 – heute)");
  expect(text).not.toMatch(/[ß„]/);
});

test("of a post the letter tells the names and the time, and nothing of leave", () => {
  const postOf = (head: string, firm: string, dates: string) => {
    const resume = `Eva Roth\n\nBerufserfahrung\n${head}\n${firm}\n${dates}\n• Gäste am Tisch bedient und die Kasse abgerechnet`;
    const job = jobOf("Oberkellnerin", "Alder Hotel", "Ihre Aufgaben\n- Gäste bedienen");
    return writeLetter({ doc: tailored(materialFor(resume, job)).doc, job, today: TODAY }).body[0]?.split("\n")[1];
  };
  // The leave stands once behind the dates and once behind the firm. Its own span, 01/2023 –
  // 01/2024, must not replace 06/2021 – heute in either.
  for (const [firm, dates] of [
    ["Gasthof Kestrel", "06/2021 – heute (Elternzeit 01/2023 – 01/2024)"],
    ["Gasthof Kestrel (Elternzeit 01/2023 – 01/2024)", "06/2021 – heute"],
  ] as const)
    expect(postOf("Kellnerin", firm, dates)).toBe("• Kellnerin, Gasthof Kestrel (06/2021 – heute)");
});
