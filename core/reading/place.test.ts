/*
 * Gives examples of the rules for places: what passes as a place by itself, what is refused, where
 * a name ends and its place begins, and which town an address yields.
 */
import { expect, test } from "vitest";
import { isPlace, placeIn, splitPlace } from "./place";

test.each([
  "New Zealand, Otago",
  ...["Hexham", "Hexham, Northumberland", "Reading, Berkshire", "Ballina, Co. Mayo", "Boise, Idaho", "Winnipeg, MB"],
  ...["Kempten", "Kempten (Allgäu)", "Neustadt a. d. Weinstraße", "Berlin-Mitte", "Sankt Pölten", "Lueneburg"],
  ...["ลำปาง", "อ.เมือง จ.ลำปาง", "อำเภอเมือง จังหวัดน่าน", "บ้านบึง ชลบุรี", "ประเทศกาตาร์", "Wattwil SG"],
])("%s is a place", (text) => {
  expect(isPlace(text)).toBe(true);
});

// "Reading" passes above with Berkshire behind it, so the missing region makes the difference
// here.
test.each([
  ...["Reading", "Nice", "Sandwich", "Florence", "Miguel Hidalgo", "Toyota", "Sales", "Kestrel Foods"],
  ...["Verkauf", "Koch", "พนักงาน"],
])("%s alone is no place", (text) => {
  expect(isPlace(text)).toBe(false);
});

// An empty place leaves the whole text as the name: " in " is tried as a cut, but "Reading" behind
// it is no place.
test.each([
  ["Kestrel, Hexham, Northumberland", "Kestrel", "Hexham, Northumberland"],
  ["Klinikum Ulm, Ulm", "Klinikum Ulm", "Ulm"],
  ["โรงพยาบาลแพร่ อ.เมือง จ.แพร่", "โรงพยาบาลแพร่", "อ.เมือง จ.แพร่"],
  ["บริษัท นกฮูก จำกัด อมตะซิตี้ ชลบุรี", "บริษัท นกฮูก จำกัด", "อมตะซิตี้ ชลบุรี"],
  ["ร้านดินสอสี เชียงใหม่", "ร้านดินสอสี", "เชียงใหม่"],
  ["โรงแรม เชียงใหม่", "โรงแรม เชียงใหม่", ""],
  ["Sales in Reading", "Sales in Reading", ""],
])("the place behind the name in %s", (text, name, place) => {
  expect(splitPlace(text)).toEqual([name, place]);
});

test("who lives in a part of a town lives in that town", () => {
  // Parts are searched from the end, so Cork is met before Blackpool.
  expect(placeIn("Apt 6, Tanyard Court, Blackpool, Cork")).toBe("Cork");
});
