// An invitation as calendar programs read it (iCalendar, RFC 5545).

interface CalendarEvent {
  /** The same for a meeting however often it is moved. */
  uid: string;
  /** Higher with each change. */
  sequence: number;
  starts: Date;
  ends: Date;
  title: string;
  description: string;
  link: string;
  organiser: { name: string; email: string };
  attendee: string;
  isCancelled: boolean;
  writtenAt: Date;
}

const LONGEST_LINE_BYTES = 75;
const REMINDER = "-PT15M";

const time = (at: Date) => at.toISOString().replace(/[-:]|\.\d+/g, "");
const text = (value: string) => value.replace(/[\\;,]/g, "\\$&").replace(/\r?\n/g, "\\n");
/** A value in quotes has no way to hold a quote. */
const quoted = (value: string) => `"${value.replace(/["\r\n]/g, "")}"`;

/** A long line goes on behind a line break and a blank; no character is cut in two. */
function folded(line: string): string {
  const lines = [""];
  for (const character of line) {
    const last = lines.at(-1) ?? "";
    if (Buffer.byteLength(last + character) > LONGEST_LINE_BYTES) lines.push(` ${character}`);
    else lines[lines.length - 1] = last + character;
  }
  return lines.join("\r\n");
}

export function calendarFile(event: CalendarEvent): string {
  const { organiser, isCancelled } = event;
  const lines = [
    "BEGIN:VCALENDAR",
    "VERSION:2.0",
    "PRODID:-//Zelmora//Meetings//EN",
    `METHOD:${isCancelled ? "CANCEL" : "REQUEST"}`,
    "BEGIN:VEVENT",
    `UID:${event.uid}`,
    `SEQUENCE:${event.sequence}`,
    `DTSTAMP:${time(event.writtenAt)}`,
    `DTSTART:${time(event.starts)}`,
    `DTEND:${time(event.ends)}`,
    `SUMMARY:${text(event.title)}`,
    `DESCRIPTION:${text(event.description)}`,
    `LOCATION:${text(event.link)}`,
    `URL:${event.link}`,
    `ORGANIZER;CN=${quoted(organiser.name)}:mailto:${organiser.email}`,
    `ATTENDEE;ROLE=REQ-PARTICIPANT;PARTSTAT=NEEDS-ACTION:mailto:${event.attendee}`,
    `STATUS:${isCancelled ? "CANCELLED" : "CONFIRMED"}`,
    ...(isCancelled
      ? []
      : ["BEGIN:VALARM", "ACTION:DISPLAY", `DESCRIPTION:${text(event.title)}`, `TRIGGER:${REMINDER}`, "END:VALARM"]),
    "END:VEVENT",
    "END:VCALENDAR",
  ];
  return lines.map((line) => `${folded(line)}\r\n`).join("");
}

/** How a mail has to announce the file. */
export const methodOf = (file: string) => (file.includes("\r\nMETHOD:CANCEL\r\n") ? "CANCEL" : "REQUEST");
