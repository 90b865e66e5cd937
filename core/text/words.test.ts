/*
 * Checks that sentencesIn breaks where a sentence ends and not behind an abbreviation, in English,
 * German and Thai.
 */
import { expect, test } from "vitest";
import { sentencesIn } from "./words";

test.each([
  "Kept the books. | Left when Mr. Quillfeather sold up. | Then Dr. Osei took over.",
  "Buses to St. Alban's and Ft. Marlow, incl. Sundays. | Night shifts too.",
  "Montage bei Fa. Ottenbeck, ca. 20 Std. Schicht, z. B. Fenster. | Danach Lager Nr. B, inkl. Versand.",
  "Ausbildung bis zum 2. Lehrjahr, Führerausweis Kat. B/BE. | Arbeiten aller Art. | Kundendienst.",
  "ขับรถส่งของให้ บจก. ABC และ หจก. Tiny Fish",
  "Answer: No. | I never did that in 2019. | They did!",
])("a stop behind an abbreviation ends no sentence: %s", (text) => {
  // Each " | " marks an expected break; taking out " |" leaves one blank there, as in running
  // text.
  expect(sentencesIn(text.replaceAll(" |", "")).join(" | ")).toBe(text);
});
