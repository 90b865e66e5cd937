/*
 * Checks that titleIn leaves the name of the work and drops calls, gender marks and loud capitals.
 */
import { expect, test } from "vitest";
import { titleIn } from "./job-names";

// "Hybrid" meets CONDITIONS, so "(Cork)" behind it goes too; "Scotland" meets none and stays.
test.each([
  ["Lab Supervisor - Hybrid (Cork) | €60,000", "Lab Supervisor"],
  ["Erzieher*in (30-39 Std.)", "Erzieher*in"],
  ["Koch m/w/d gesucht!", "Koch"],
  ["🌟 Wir suchen: Friseurin (w/m/d) 🌟", "Friseurin"],
  ["We're hiring a Sous Chef", "Sous Chef"],
  ["STORE MANAGER", "Store Manager"],
  ["BUSLENKER:IN für Linienverkehr", "Buslenker:in für Linienverkehr"],
  ["รับสมัครช่างไฟฟ้า", "ช่างไฟฟ้า"],
  ["Area Manager - Scotland", "Area Manager - Scotland"],
  ["IT Support Engineer (2nd line)", "IT Support Engineer (2nd line)"],
])("%s is applied for as %s", (written, title) => expect(titleIn(written)).toBe(title));
