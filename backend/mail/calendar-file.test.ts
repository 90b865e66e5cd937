/*
 * Checks the calendar text by its bytes and its unfolded lines, since long lines are folded on the
 * way out. One event goes through calendarFile as a request and as a cancellation, and methodOf
 * then reads the method back out of both texts.
 */
import { expect, test } from "vitest";
import { calendarFile, methodOf } from "./calendar-file";

/**
 * Thai letters take three bytes each in UTF-8, so the title outgrows a line that its character
 * count would fit. With its 43 x's the URL line has 101 bytes, so plain ASCII is folded too.
 */
const EVENT = {
  uid: "b1@zelmora",
  sequence: 2,
  starts: new Date("2026-03-04T09:30:00Z"),
  ends: new Date("2026-03-04T10:00:00Z"),
  title: "Odalie, 30 min; พูดคุยเกี่ยวกับประวัติการทำงานและเรซูเม่ของคุณ",
  description: "First line\nSecond line",
  link: `https://zelmora.example/zelmora/?route=meeting#invite=${"x".repeat(43)}`,
  organiser: { name: 'Zelmora "Team"', email: "hello@zelmora.example" },
  attendee: "ada@example.com",
  isCancelled: false,
  writtenAt: new Date("2026-03-02T09:00:00Z"),
};

test("every line fits, and is whole again when it is unfolded", () => {
  const file = calendarFile(EVENT);
  const lines = file.split("\r\n");
  expect(Math.max(...lines.map((line) => Buffer.byteLength(line)))).toBeLessThanOrEqual(75);
  expect(file.replace(/\r\n /g, "").split("\r\n")).toEqual(
    expect.arrayContaining([
      "METHOD:REQUEST",
      "DTSTART:20260304T093000Z",
      "DTEND:20260304T100000Z",
      "SUMMARY:Odalie\\, 30 min\\; พูดคุยเกี่ยวกับประวัติการทำงานและเรซูเม่ของคุณ",
      "DESCRIPTION:First line\\nSecond line",
      `URL:${EVENT.link}`,
      'ORGANIZER;CN="Zelmora Team":mailto:hello@zelmora.example',
    ]),
  );
  const cancelled = calendarFile({ ...EVENT, isCancelled: true });
  expect(cancelled).toMatch(/METHOD:CANCEL[\s\S]*STATUS:CANCELLED\r\nEND:VEVENT/);
  // Calendars take the meeting out only when the mail says the same as its file.
  expect([file, cancelled].map(methodOf)).toEqual(["REQUEST", "CANCEL"]);
});
