import { expect, test } from "vitest";
import { appointmentIn } from "./invitation";

const RECEIVED = new Date("2026-12-27T12:00:00Z");

test.each([
  [
    "Dear Ms Okafor,\nWe would like to meet you on Thursday 14 January 2027 at 10.30 am at our bakery, 5 Mill Lane. Please bring your certificates.\nKind regards",
    { day: "2027-01-14", time: "10:30" },
  ],
  ["Hi Tom, can you come in for a chat next week? Call me on 01632 960 114.", {}],
  ["We can offer Monday 4 January at 9am. Or Tuesday 5 January at 2pm.", {}],
  [
    "Guten Tag Herr Brandt,\nwir laden Sie zu einem Gespräch am 12.01.2027 um 14:00 Uhr in die Werkstatt ein, Hafenstraße 3.\nBitte melden Sie sich am Empfang.",
    { day: "2027-01-12", time: "14:00" },
  ],
  ["Wir freuen uns, Sie am Montag, den 18. Januar, um 9 Uhr kennenzulernen.", { day: "2027-01-18", time: "09:00" }],
  ["Please come on Thursday 28 January at 10.40am.", { day: "2027-01-28", time: "10:40" }],
  ["Can you make Friday 15 January at 2.30pm?", { day: "2027-01-15", time: "14:30" }],
  ["Wir erwarten Sie am Mittwoch, den 10.02. um 9.15 Uhr.", { day: "2027-02-10", time: "09:15" }],
  ["Wir erwarten Sie am Montag, 15.02., um 13 Uhr.", { day: "2027-02-15", time: "13:00" }],
  ["Your interview is on 14/01/2027 at 3pm.", { day: "2027-01-14", time: "15:00" }],
  ["ขอเชิญคุณมาสัมภาษณ์งานวันที่ 15 มกราคม เวลา 13.00 น. ที่สำนักงานใหญ่", { day: "2027-01-15", time: "13:00" }],
])("%s", (mail, appointment) => {
  expect(appointmentIn(mail, RECEIVED)).toEqual(appointment);
});
