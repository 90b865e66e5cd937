/*
 * Checks that Thai words torn by a stray space are joined, while separate words keep theirs.
 */
import { expect, test } from "vitest";
import { withWholeLetters } from "./letters";

// In "พื้นที่ อ.เมือง" only the full stop after "อ" keeps the space.
test.each([
  ["ผู้ป่ วย", "ผู้ป่วย"],
  ["ดูแลน้ อง", "ดูแลน้อง"],
  ["บุฟเฟ่ ต์", "บุฟเฟ่ต์"],
  ["ภาษาญี่ปุ่ น", "ภาษาญี่ปุ่น"],
  ["พื้นที่ อ.เมือง", "พื้นที่ อ.เมือง"],
  ["ปั จจุบัน", "ปัจจุบัน"],
  ["แม่ ครัว", "แม่ ครัว"],
  ["งานใหม่ ได้", "งานใหม่ ได้"],
  ["พี่ น้อง", "พี่ น้อง"],
  ["ใกล้ บ้าน", "ใกล้ บ้าน"],
])("%s is %s: only within a word a space is none", (written, whole) => {
  expect(withWholeLetters(written)).toBe(whole);
});
