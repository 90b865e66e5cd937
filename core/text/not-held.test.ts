/*
 * Checks that a text counts as a paper not held only when it names a paper and also says it is
 * missing, pending or lapsed.
 */
import { expect, test } from "vitest";
import { namesPaperNotHeld } from "./not-held";

test.each([
  "Crane licence - studying, exam not taken yet",
  "First aid certificate, expired",
  "Applied for the forklift licence",
  "Jagdschein, Prüfung noch nicht abgelegt",
  "ใบขับขี่รถบรรทุก กำลังเรียน",
])("not held: %s", (paper) => expect(namesPaperNotHeld(paper)).toBe(true));

// "Planned" alone is not enough, since a harvest is no paper.
test.each([
  "Crane licence, renewed 2024",
  "Planned the harvest of three farms",
  "Jagdschein seit 2012",
  "Certificate IV in Training and Assessment, 2018",
  "สอบใบขับขี่ผ่านปี 2560",
  "ใบรับรองช่างไฟฟ้ากำลัง ปี 2560",
])("held, or no paper: %s", (text) => expect(namesPaperNotHeld(text)).toBe(false));
