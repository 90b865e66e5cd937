import { expect, test } from "vitest";
import { readResume } from "../read";

const headsOf = (heading: string, jobs: string) =>
  readResume(`Ann Lee\n\n${heading}\n${jobs}`).roles.map(({ title, organisation, place, notes, lines }) => [
    [title, organisation, place, ...notes].join(" @ "),
    ...lines.map(({ text }) => text),
  ]);

test("the only line below a head says what was done there, however much it looks like names", () => {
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

test("a season says when somebody worked, and employs nobody", () => {
  expect(
    headsOf(
      "Berufserfahrung",
      `Dez. 2021 – heute, Wintersaison
Patrouilleur
Bergbahnen Okapi AG, Klosters

Mai 2016 – Okt. 2021, Sommersaison
Zimmermann
Holzbau Kauz AG, Küblis`,
    ),
  ).toEqual([
    ["Patrouilleur @ Bergbahnen Okapi AG @ Klosters @ Wintersaison"],
    ["Zimmermann @ Holzbau Kauz AG @ Küblis @ Sommersaison"],
  ]);
});
