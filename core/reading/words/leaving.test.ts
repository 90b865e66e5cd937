/*
 * Runs single lines of a résumé, in English, German and Thai, through withoutLeaving and compares
 * the text that stays.
 */
import { expect, test } from "vitest";
import { withoutLeaving } from "./leaving";

// A row with undefined expects its line back unchanged, since the default then fills in the line
// itself. An empty string does not trigger the default: it means that nothing stays.
test.each([
  ["Laid off in 2020", ""],
  ["The plant closed in 2009.", ""],
  ["Laid off in spring 2020, called back first", "Laid off in spring 2020, called back first"],
  ["Vertrag ausgelaufen", ""],
  ["Betriebsbedingt gekündigt, nach zwei Monaten wieder eingestellt", undefined],
  ["ออกเพราะร้านปิด", ""],
  ["Kept the books, did the payroll. Left when Mr. Quillfeather retired.", "Kept the books, did the payroll"],
  ["Ran the till. Left after Dr. Osei moved. Trained two others.", "Ran the till. Trained two others."],
  ["Last salary: GBP 24,000", ""],
  ["Pay 300 supplier invoices a week", undefined],
  ["Lager (Betrieb geschlossen), Versand", "Lager, Versand"],
  ["Drehen und Fräsen. Stelle aufgehoben wegen Umzug der Fa. Ottenbeck.", "Drehen und Fräsen"],
  ["Sorted parcels, laid off with everybody else, and came second in a chess cup", undefined],
])("why a job ended is no news of the person, but to be wanted again is: %s", (line, kept = line) => {
  expect(withoutLeaving(line)).toBe(kept);
});
