/*
 * Runs the three readers of an advert's addresses on short made-up adverts in German and English.
 * The tables pair each text with what should be found, and their rows without a result matter as
 * much: two different streets, or a date and a wage with numbers like a postcode, must give no
 * address.
 */
import { expect, test } from "vitest";
import { addressIn, seatIn, withPostcode } from "./address";

// biome-ignore format: a table to read
test.each([
  ["Adler GmbH, Frau Eva Holt, Auf der Hütte 9, 57290 Altenburg", ["Auf der Hütte 9", "57290 Altenburg"]],
  ["Bewerbungen an: Schulverband Lindau, Schulstraße 2, 31028 Gronau, bis 15. Januar", ["Schulstraße 2", "31028 Gronau"]],
  ["Optik Adler, Neuer Platz 6, 04600 Altenburg. Fragen beantwortet Frau Holt.", ["Neuer Platz 6", "04600 Altenburg"]],
  ["Adler GmbH, Marktstr. 6, 9000 St. Gallen", ["Marktstr. 6", "9000 St. Gallen"]],
  ["Gemeinde Elbach\nAm Alten Markt 3a\n5020 Salzburg", ["Am Alten Markt 3a", "5020 Salzburg"]],
  ["Post it to Alder Ltd, 12 Mill Lane, Leeds LS1 4AB.", ["12 Mill Lane", "Leeds LS1 4AB"]],
  ["Drop it off at 900 Causeway Rd, Sandusky, OH 44870", ["900 Causeway Rd", "Sandusky, OH 44870"]],
  ["Unsere Häuser: Gartenweg 1, 31028 Gronau und Talweg 9, 31061 Alfeld", undefined],
  ["Ab 1. März 2027, 38 Stunden, 2500 Euro", undefined],
  ["Team von 12, 40 Filialen\n31028 Gronau", undefined],
])("a letter goes to the address that an advert names: %s", (advert, address) => {
  // Without an address `found` is undefined and so is the compared value, which matches the rows
  // that expect undefined.
  const found = addressIn(advert);
  expect(found && [found.street, found.town]).toEqual(address);
});

test("a town has its postcode where the advert has one for it", () => {
  expect(withPostcode("Altenburg", "Praxis Adler\n04600 Altenburg, Bewerbung nach Altenburg")).toBe("04600 Altenburg");
  // "2027" has four digits like a postcode, but "März" stands before it and no comma, line start
  // or "in", so the town stays bare.
  expect(withPostcode("Altenburg", "Ab März 2027 Altenburg")).toBe("Altenburg");
});

// biome-ignore format: a table to read
test.each([
  ["Linz / Wels\nWir sind ein Familienbetrieb mit 74 Leuten und Sitz in Asten.", "Asten"],
  ["Der Firmensitz ist in Bad Ischl, gearbeitet wird in Linz.", "Bad Ischl"],
  ["Eine Gruppe mit Sitz in Österreich und Häusern in Linz", ""],
  ["Unser Sitz ist in Zug.", "Zug"],
  ["Mit Sitz in Linz und Wels", ""],
])("an employer's seat is where the advert says so: %s", (advert, seat) => {
  expect(seatIn(advert)).toBe(seat);
});
