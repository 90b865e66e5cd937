import { expect, test } from "vitest";
import { TODAY } from "../../writing/testing/people";
import { materialFor, tailored } from "../testing/material";
import { jobOf } from "../testing/postings";
import { countryIn } from "./country";
import { writeLetter } from "./letter";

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

test("a Swiss letter has Swiss spelling, and says what somebody has risen to", () => {
  const tiler = `Urs Ammann\nBerufserfahrung\nPlattenleger / Vorarbeiter (seit 2020), Kestrel AG   2017 – heute\n• Bäder in Neubau und Umbau`;
  const job = { ...jobOf("Plattenleger", "Alder AG", "Ihre Aufgaben\n- Bäder bauen"), location: "Landquart GR" };
  const { opening, closing } = writeLetter({ doc: tailored(materialFor(tiler, job)).doc, job, today: TODAY });
  const text = [...opening, ...closing].join("\n");
  expect(text).toContain("«Plattenleger»");
  expect(text).toMatch(/zurzeit arbeite ich als Plattenleger und Vorarbeiter bei/);
  expect(text).not.toMatch(/[ß„]/);
});

test("whoever has another post by now is introduced by it, and time off behind the dates is no post", () => {
  const introduced = (head: string, firm: string, dates: string) => {
    const resume = `Eva Roth\n\nBerufserfahrung\n${head}\n${firm}\n${dates}\n• Gäste am Tisch bedient und die Kasse abgerechnet`;
    const job = jobOf("Oberkellnerin", "Alder Hotel", "Ihre Aufgaben\n- Gäste bedienen");
    return writeLetter({ doc: tailored(materialFor(resume, job)).doc, job, today: TODAY }).opening.at(-1);
  };
  expect(introduced("Kellnerin, seit März 2024 Oberkellnerin", "Gasthof Kestrel", "06/2021 – heute")).toMatch(
    /^zurzeit arbeite ich als Oberkellnerin /,
  );
  for (const [firm, dates] of [
    ["Gasthof Kestrel", "06/2021 – heute (Elternzeit 01/2023 – 01/2024)"],
    ["Gasthof Kestrel, Linz (Elternzeit 01/2023 – 01/2024)", "06/2021 – heute"],
  ] as const)
    expect(introduced("Kellnerin", firm, dates)).toMatch(/^zurzeit arbeite ich als Kellnerin im Gasthof Kestrel/);
});
