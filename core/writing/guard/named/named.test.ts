/*
 * Holds newlyNamed to pairs of an original and its wording: a name put in must be reported, and a
 * mere rewording must give an empty list. No dictionary is passed, so isOrdinary is undefined and
 * capitals, neighbouring words and word lists decide.
 */
import { expect, test } from "vitest";
import type { LanguageCode } from "../../../text/language";
import { newlyNamed } from "./named";

type Row = [language: LanguageCode, original: string, wording: string];

// biome-ignore format: a table to read
test.each<Row>([
  ["en", "Mended nets for a boat yard", "Mended nets for Osprey"],
  ["de", "Netze für eine Werft geflickt", "Netze für Edeka geflickt"],
])("whoever was not named is new, in %s: %s – %s", (language, original, wording) => {
  expect(newlyNamed(wording, [original], language)).not.toEqual([]);
});

// biome-ignore format: a table to read
test.each<Row>([
  ["en", "Found wrong weights on the labels of the catch", "Identified incorrect weights on catch labels"],
  ["en", "Answered the phone and wrote down who wants fish", "Took calls and recorded fish orders"],
  ["en", "Survey of the hull", "Carried out the hull survey"],
  ["de", "Manchmal auch Netze geflickt", "Gelegentliches Flicken von Netzen"],
  ["de", "Boote geputzt und den Müll rausgebracht", "Reinigung von Booten und Müllentsorgung"],
  ["de", "40 Kunden aus dem Hafen betreut", "Betreuung von 40 Hafenkunden"],
])("other words for the same are none, in %s: %s – %s", (language, original, wording) => {
  // "Müllentsorgung" passes because hasKin compares beginnings: its first four letters, "mull"
  // without the dots, are those of "Müll".
  expect(newlyNamed(wording, [original], language)).toEqual([]);
});
