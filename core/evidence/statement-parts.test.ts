/*
 * Checks how `partsOf` takes one statement of a résumé apart into what was done, what came of it,
 * the figures that measure the change, the size of the work, and the role, context and technology.
 * Rows in English, German and Thai set figures that tell of a change beside figures that do not,
 * such as years, an altitude, the number of a standard, a paragraph of law or weekly hours. The
 * statement itself is the name of its test.
 */
import { expect, test } from "vitest";
import { partsOf } from "./statement-parts";

// biome-ignore format: one row a statement
test.each([
  ["Cut AWS cost by 31% by moving nightly jobs to spot machines", { result: "Cut AWS cost by 31%", metric: "31%", actions: ["moving nightly jobs to spot machines"], technology: ["AWS"] }],
  ["Introduced a checklist that shortened the stay from 3.1 to 2.6 days.", { actions: ["Introduced a checklist"], result: "shortened the stay from 3.1 to 2.6 days", metric: "from 3.1 to 2.6 days", scale: "" }],
  ["Brought food cost down from 36% to 29% by buying whole fish", { result: "Brought food cost down from 36% to 29%" }],
  ["Brought rework down from 8% to 3%, mainly by checking moulds", { result: "Brought rework down from 8% to 3%" }],
  ["Making patterns, cutting, fittings", { result: "" }],
  ["Gap repair on fell farms, up to 450 m above sea level", { result: "" }],
  ["The concert hall wrote: Rosalind saved our festival", { result: "The concert hall wrote: Rosalind saved our festival" }],
  ["Wrote a guide, which clearly reduced the calls", { actions: ["Wrote a guide"], result: "clearly reduced the calls" }],
  ["Started a newsletter, open rate up from 21% to 38%", { actions: ["Started a newsletter"], result: "open rate up from 21% to 38%" }],
  ["Neue Rampe eingeführt, Wartezeit um 40 % gesenkt", { actions: ["Neue Rampe eingeführt"], result: "Wartezeit um 40 % gesenkt" }],
  ["Visits rose from 40 to 60 a day after I moved the hours", { actions: ["I moved the hours"], result: "Visits rose from 40 to 60 a day" }],
  ["The pump started 40 times a day. I reduced the pressure.", { actions: ["The pump started 40 times a day. I reduced the pressure"], result: "" }],
  ["Complaints fell by a third", { result: "Complaints fell by a third" }],
  ["Triaged up to 40 emergency referrals a shift", { scale: "40 emergency referrals a shift", result: "", metric: "" }],
  ["Led a team of nine nurses, because the ward had grown", { role: "Led a team of nine nurses", scale: "team of nine nurses", context: "because the ward had grown" }],
  ["Ran ISO 9001 audits from 2019 to 2021 and answered within 48 hours", { scale: "", metric: "" }],
  ["Owned 45 enterprise and mid-market accounts with budgets exceeding $2M", { scale: "45 enterprise and mid-market accounts", result: "" }],
  ["Mentored two customer success associates for six months", { scale: "two customer success associates" }],
  ["Migrated 300 EC2 instances with two other engineers", { scale: "300 EC2 instances" }],
  ["Auswertung von 40 qualitativen Interviews", { scale: "40 qualitativen Interviews" }],
  ["จัดทำแบบแสดงรายการภาษีมูลค่าเพิ่ม", { result: "" }],
  ["ลดเวลาปิดบัญชีจาก 10 วันเหลือ 5 วัน", { metric: "จาก 10 วันเหลือ 5 วัน" }],
  ["Designed the billing service", { technology: [], result: "" }],
  ["Einführung der E-Rechnung. Die Durchlaufzeit sank von elf auf drei Tage.", { result: "Die Durchlaufzeit sank von elf auf drei Tage", metric: "von elf auf drei Tage" }],
  ["Started shift report; falls went from 11 to 4 a year", { actions: ["Started shift report"], result: "falls went from 11 to 4 a year", metric: "from 11 to 4" }],
  ["Scrap on line 4: 6% → 3.5%", { result: "Scrap on line 4: 6% → 3.5%", metric: "6% → 3.5%" }],
  ["Beratung von Angehörigen nach § 37, Teilzeit 50 %", { result: "", metric: "", scale: "" }],
  ["Begleitung von Kindern, 28 Std./Woche", { metric: "", scale: "" }],
  ["Cared for 5-6 patients a shift", { scale: "5-6 patients a shift" }],
  ["Lagerkosten um 20 % gesenkt", { result: "Lagerkosten um 20 % gesenkt", metric: "20 %" }],
  ["รับชำระเงินวันละ 120 ห้องประสานงานกับบริษัทนำเที่ยว", { scale: "120 ห้อง", result: "" }],
  ["เพิ่มคะแนนความพึงพอใจจาก 8.1 เป็น 9.0 ภายในสองปี", { metric: "จาก 8.1 เป็น 9.0" }],
])("%s", (statement, parts) => {
  // Only the parts that a row names are compared, so a part left out of a row is unchecked, while
  // an empty string demands that nothing was found. Lists must match in length too. "Ran ISO 9001
  // audits from 2019 to 2021" has the same "from … to" as "from 3.1 to 2.6 days", yet its metric
  // must be empty, because years are no change. "Up to 40 emergency referrals a shift" is a scale
  // and neither result nor metric.
  expect(partsOf(statement)).toMatchObject(parts);
});
