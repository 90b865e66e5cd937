/*
 * Checks joinedTexts with no line end given, so the words alone decide whether two Thai halves
 * meet with a space or without.
 */
import { expect, test } from "vitest";
import { joinedTexts } from "./hyphens";

// Only the hyphen at the cut goes, "sound-" and "proof" giving "soundproof"; the one in "light-"
// stays.
test.each([
  ["งานซักรีด ดูแลห้องพัก จัดโต๊ะประชุม อาหาร", "เช้า รับโทรศัพท์", "งานซักรีด ดูแลห้องพัก จัดโต๊ะประชุม อาหารเช้า รับโทรศัพท์"],
  ["ล้างรถ เติมลมยาง เช็คน้ำมัน ขัดสีรถ", "เปลี่ยนแบตเตอรี่", "ล้างรถ เติมลมยาง เช็คน้ำมัน ขัดสีรถ เปลี่ยนแบตเตอรี่"],
  ["9 หมู่ 2 ต.บ้านนา อ.เมือง", "จ.นครนายก", "9 หมู่ 2 ต.บ้านนา อ.เมือง จ.นครนายก"],
  ["ดูแลลูกค้าทั่ว", "ประเทศ", "ดูแลลูกค้าทั่วประเทศ"],
  ["light- and sound-", "proof doors", "light- and soundproof doors"],
])("a text cut behind “%s” is whole again", (above, below, whole) => {
  expect(joinedTexts(above, below)).toBe(whole);
});
