/*
 * Pins down how interview dates are read from employers' mails in English, German and Thai. The
 * tables go from a single mail, through the wording that takes an interview back, to two mails in
 * a row where the newer one may confirm, move or cancel the older.
 */
import { expect, test } from "vitest";
import { appointmentAfter, appointmentIn, isPutOff } from "./invitation";

/**
 * Late December on purpose: a mail that says "14 January" without a year has to land in 2027, the
 * year after it was received.
 */
const RECEIVED = new Date("2026-12-27T12:00:00Z");

// An empty object means that no single appointment can be told: no exact date, two days on offer,
// or one day with two times, as in "10:00 or 14:00". Room 2.14 must not be taken for a time, nor
// may the year 2027.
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
  ["We invite you on Thursday 14 January 2027 at 9 am.", { day: "2027-01-14", time: "09:00" }],
  ["Please come on 14 January at 9 am in room 2.14 and ask for Ms Li.", { day: "2027-01-14", time: "09:00" }],
  ["Wir laden Sie am 14.01.2027 um 9 Uhr in Raum 2.14 ein.", { day: "2027-01-14", time: "09:00" }],
  ["Could we meet on Tuesday 5 January at 10:00 or Wednesday 6 January at 14:00?", {}],
  ["Wir können Ihnen Dienstag, den 5. Januar, um 10 Uhr und Mittwoch, den 6. Januar, um 14 Uhr anbieten.", {}],
  ["Could you come on 14 January at 10:00 or 14:00?", {}],
])("%s", (mail, appointment) => {
  expect(appointmentIn(mail, RECEIVED)).toEqual(appointment);
});

// Only the employer's own postponing counts. "If you need to reschedule" offers the reader a
// possibility and leaves the appointment standing.
test.each([
  ["We have to postpone the interview. A new date will follow.", true],
  ["Leider müssen wir das Gespräch am Donnerstag verschieben.", true],
  ["Das Gespräch am 14. Januar fällt leider aus. Wir melden uns.", true],
  ["ขอเลื่อนนัดสัมภาษณ์ออกไปก่อน แล้วจะแจ้งวันใหม่ค่ะ", true],
  ["Please bring your certificates. If you need to reschedule, call us.", false],
  ["Falls Sie den Termin verschieben müssen, rufen Sie uns an.", false],
])("whether an earlier appointment no longer holds: %s", (mail, isOff) => {
  expect(isPutOff(mail)).toBe(isOff);
});

// The older mail says 14 January at 9. Postponing while naming that same time leaves nothing;
// postponing while naming 11 gives 11:00; repeating 9 without postponing keeps 09:00.
test.each([
  ["Leider müssen wir das Gespräch am 14. Januar um 9 Uhr verschieben.", {}],
  [
    "Wir müssen das Gespräch verschieben: Kommen Sie bitte am 14. Januar um 11 Uhr.",
    { day: "2027-01-14", time: "11:00" },
  ],
  ["Wir freuen uns auf Sie am 14. Januar um 9 Uhr.", { day: "2027-01-14", time: "09:00" }],
])("what holds of an interview on 14 January at 9 after another mail: %s", (excerpt, appointment) => {
  // Newest first, the order that `appointmentAfter` expects; swapped, the invitation would count
  // as the latest word.
  const mails = [excerpt, "Wir laden Sie am 14.01.2027 um 9 Uhr in Raum 2.14 ein."].map((text) => ({
    excerpt: text,
    receivedAt: RECEIVED.toISOString(),
  }));
  expect(appointmentAfter(mails)).toEqual(appointment);
});
