/*
 * Runs made-up postings, in which English, German and Thai lines are mixed, through tasksAsked and
 * demandsOf and pins which lines survive.
 */
import { expect, test } from "vitest";
import { demandsOf, tasksAsked } from "./demands";

test("what a board writes around a posting is no work", () => {
  const desc = `Full job description
Your tasks:
- Hybrid / on the road
- Location: on site
- Requisition ID: 418826
- Here's how the job details align with your profile
- Für Fragen erreichen Sie Frau Holt unter 0561 5550 112
- มะลิมีเดียเป็นเอเจนซีที่ดูแลแบรนด์อาหารกว่า 20 แบรนด์
- Inspect damaged roofs (you'll earn 5% on each)
- ดูแลลูกค้าที่เป็นร้านอาหาร
- Hybrid vehicles: service and repair them`;
  // The bracketed pay remark is cut off before the line is judged. "Hybrid vehicles:" stays
  // because NO_WORK drops "Hybrid" only before one last word or before a slash, comma or dash.
  expect(tasksAsked({ desc })).toEqual([
    "Inspect damaged roofs",
    "ดูแลลูกค้าที่เป็นร้านอาหาร",
    "Hybrid vehicles: service and repair them",
  ]);
});

test("what the post comes with is asked of nobody", () => {
  const desc = `About you
- Commencing Term 2, 2027
- Salary according to experience
- Vergütung nach Tarif
- Eintritt per 1. April
- เงินเดือนตามวุฒิ
- Experience with a payroll system`;
  expect(demandsOf({ desc }).map(({ text }) => text)).toEqual(["Experience with a payroll system"]);
});
