/*
 * Pins down which lines `withoutLack` hands back untouched and which it empties, in English,
 * German and Thai.
 */
import { expect, test } from "vitest";
import { withoutLack } from "./denial";

test.each(["Checked expired stock every week", "ยาหมดอายุลดลงจากเดือนละ 7,000 เหลือไม่ถึง 2,000 บาท", "เช็ควันหมดอายุทุกเช้า"])(
  "what has expired in a store is nothing that its keeper lacks: %s",
  (line) => {
    expect(withoutLack(line)).toBe(line);
  },
);

test.each(["My forklift licence expired in 2022", "Mein Staplerschein ist abgelaufen", "ใบขับขี่หมดอายุแล้ว"])(
  "who had a paper once lacks it: %s",
  (line) => {
    expect(withoutLack(line)).toBe("");
  },
);

test.each([
  ["No critical violations in the last three inspections", true],
  ["Keine Beanstandung seit der Übernahme", true],
  ["Email and a bit of Word, not really spreadsheets", false],
  ["No experience with any of these", false],
  ["Keine Erfahrung mit den letzten beiden", false],
])("what never went wrong is told, and what somebody never did is not: %s", (line, isTold) => {
  // “Email and a bit of Word, not really spreadsheets” comes back empty: without its tail it has
  // six words, within the eight that “a bit of” may stand among.
  expect(withoutLack(line) === line).toBe(isTold);
});
