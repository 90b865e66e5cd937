/*
 * Holds answers in English, German and Thai against the judgement whether they claim what was
 * asked for. The tables first fix a plain true or false, then which names an answer proves for one
 * skill, and last which it proves of several names in a demand. A doubtful answer has to come out
 * as false or as an empty list. The rows are independent and share no state.
 */
import { expect, test } from "vitest";
import { affirms, provenAmong, provenBy } from "./affirms";

// Negative words deny nothing here when they concern something else: "no downtime", "no worries",
// or a "nobody" inside a quoted line. No "yes" is needed either, as "3 years at Acme" shows.
test.each([
  "Yes",
  "Yes, at Brightline, with no downtime in two years.",
  "I used it daily for our machine learning jobs.",
  "3 years at Acme",
  "Ja, seit 2019 im Klinikum.",
  "Habe ich bei Nordlicht eingesetzt.",
  "ใช่ค่ะ",
  "เคยใช้ที่บริษัทเดิม 2 ปี",
  "Yes, no worries, every second job",
  "I use it every night, and we never had a failure",
  "ใช้ทุกวัน ไม่เคยค้าง",
  "Yes: “Moved 12 services that nobody could rebuild”",
])("a yes: %s", (answer) => expect(affirms(answer, "Terraform")).toBe(true));

// Naming the thing is not enough, and neither is a "yes" that goes on to a wish or hearsay. "It"
// has to mean the thing asked: experience told of another tool leaves the answer false.
test.each([
  "",
  "No",
  "Not yet",
  "I would like to learn it.",
  "Yes, I'd love to learn that",
  "Yes, I have heard of it but never used it",
  "I am currently learning Terraform",
  "I only used Pulumi",
  "My colleague used it",
  "We never used it",
  "When I worked there I never used Terraform",
  "ที่บริษัทไม่ได้ใช้ Terraform",
  "The other team handled it",
  "What is Terraform?",
  "Terraform",
  "I won 14 new accounts between 2018 and 2021",
  "Bei Feldtakt 14 neue Kunden gewonnen",
  "I trained one of the new drivers",
  "Ich habe den Fuhrpark betreut",
  "We use Ansible, I set up the servers",
  "I know Ansible well, I've built two platforms in it",
  "Yes, at [employer] I used it",
  "Noch nicht",
  "Das würde ich gern lernen.",
  "Ja, möchte ich mir aneignen",
  "Leider fehlt mir das seit Jahren",
  "ยังไม่เคยใช้",
  "อยากเรียนรู้การใช้งาน",
  "ใช่ พร้อมที่จะเรียนรู้",
])("no yes: %s", (answer) => expect(affirms(answer, "Terraform")).toBe(false));

// What comes back are proven names, not an echo of the question: the answer may put a related name
// in its place, or prove half of an either-or, so "Vue or Svelte" yields just Vue. Some demands
// stay unproven even by a clear yes.
test.each([
  ["ใบขับขี่รถยนต์", "ขับรถยนต์ได้ มีใบขับขี่รถยนต์", ["ใบขับขี่รถยนต์"]],
  ["Driving licence", "I've got a full driving licence", ["Driving licence"]],
  ["SharePoint", "We use Microsoft 365, I create the users", ["Microsoft 365"]],
  ["SharePoint", "Hab ich, jeden Tag", ["SharePoint"]],
  ["SAP", "Only Excel", []],
  ["No criminal record", "Yes, I have no criminal record.", []],
  ["Medical fitness", "Yes", []],
  ["Mitarbeiterführung", "Wasserwacht: Einsatzleiter bin ich, seit 2008", []],
  ["Excel", "Ja: „Wartungsprotokoll am Tablet“", []],
  ["Excel", "Yes: “Keep the stock lists in Excel”", ["Excel"]],
  ["Playwright", "Yes: “Tried Playwright at weekends”", []],
  ["Playwright", "I tried it at weekends", []],
  ["Vue or Svelte", "Built two shops with Vue, never used Svelte", ["Vue"]],
])("asked for %s, “%s” proves %j", (skill, answer, proven) => expect(provenBy(answer, skill)).toEqual(proven));

// A bare yes proves a name that was asked alone, but neither of two, because it doesn't tell which
// was meant.
test.each([
  [["welding"], "Welding, no. I can hold the torch and tack a bracket, that's it", []],
  [["welding"], "Yes: “Tack brackets in place”", []],
  [["practice software"], "Yes: “Use Sunix practice software”", []],
  [["Outlook", "Excel"], "Kassenbuch am Tablet ja. Excel eher nein, das macht mein Sohn", []],
  [["Outlook", "Excel"], "Ja, jeden Tag", []],
  [["Excel", "SAP"], "Yes, SAP for the stock. Excel a little", ["SAP"]],
  [["Driving licence"], "Yes, since 2014", ["Driving licence"]],
])("of %j in a demand, “%s” proves only %j", (names, answer, proven) =>
  expect(provenAmong(answer, names)).toEqual(proven),
);
