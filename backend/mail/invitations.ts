// The mails about a meeting with Odalie, each with its calendar file.
import { dateIn } from "../../core/text/local-dates";
import type { MailRow } from "../store/mails";
import { calendarFile } from "./calendar-file";
import type { LetterLanguage } from "./letters";

export interface Invitation {
  /** Of the meeting. */
  id: string;
  /**
   * Goes into the calendar file, where a higher number marks the later state of the same meeting.
   * A move or a cancellation needs a higher one than the mail before it.
   */
  sequence: number;
  starts: Date;
  ends: Date;
  /**
   * An IANA name such as Asia/Bangkok. It shapes the written time in subject and body, while the
   * calendar file holds the same moment in UTC: 16:30 in Bangkok is 093000Z there.
   */
  timeZone: string;
  email: string;
  link: string;
  agentName: string;
}

/**
 * In the calendar file "booked" and "moved" are both a REQUEST, told apart by sequence and times.
 * Only "cancelled" turns it into a CANCEL.
 */
export type Occasion = "booked" | "moved" | "cancelled";

/**
 * Functions instead of patterns let each language put the name and the time where its grammar
 * wants them. The records over Occasion make a missing wording a type error.
 */
interface Texts {
  title: (agent: string) => string;
  subject: Record<Occasion, (agent: string, when: string) => string>;
  opening: Record<Occasion, (agent: string, when: string) => string>;
  room: string;
  signIn: string;
}

const TEXTS: Record<LetterLanguage, Texts> = {
  en: {
    title: (agent) => `Meeting with ${agent}`,
    subject: {
      booked: (agent, when) => `Your meeting with ${agent}: ${when}`,
      moved: (agent, when) => `New time for your meeting with ${agent}: ${when}`,
      cancelled: (agent, when) => `Cancelled: your meeting with ${agent}, ${when}`,
    },
    opening: {
      booked: (agent, when) => `Your meeting with ${agent} is booked for ${when}.`,
      // True only while a moved booking keeps its invite token, because the link is built from it.
      // The German and Thai texts promise the same.
      moved: (agent, when) => `Your meeting with ${agent} has moved to ${when}. The link stays the same.`,
      cancelled: (agent, when) => `Your meeting with ${agent} on ${when} is cancelled.`,
    },
    room: "Open your private meeting room at that time:",
    signIn: "You sign in first, to the Zelmora account that booked the meeting.",
  },
  de: {
    title: (agent) => `Termin mit ${agent}`,
    subject: {
      booked: (agent, when) => `Ihr Termin mit ${agent}: ${when}`,
      moved: (agent, when) => `Neue Zeit für Ihren Termin mit ${agent}: ${when}`,
      cancelled: (agent, when) => `Abgesagt: Ihr Termin mit ${agent}, ${when}`,
    },
    opening: {
      booked: (agent, when) => `Ihr Termin mit ${agent} ist gebucht: ${when}.`,
      moved: (agent, when) => `Ihr Termin mit ${agent} ist verschoben. Neue Zeit: ${when}. Der Link bleibt derselbe.`,
      cancelled: (agent, when) => `Ihr Termin mit ${agent} ist abgesagt: ${when}.`,
    },
    room: "Öffnen Sie zu dieser Zeit Ihren privaten Raum:",
    signIn: "Melden Sie sich zuerst mit dem Zelmora-Konto an, mit dem der Termin gebucht wurde.",
  },
  th: {
    title: (agent) => `การประชุมกับ ${agent}`,
    subject: {
      booked: (agent, when) => `การประชุมของคุณกับ ${agent}: ${when}`,
      moved: (agent, when) => `เวลาใหม่ของการประชุมกับ ${agent}: ${when}`,
      cancelled: (agent, when) => `ยกเลิกแล้ว: การประชุมของคุณกับ ${agent} ${when}`,
    },
    opening: {
      booked: (agent, when) => `จองการประชุมกับ ${agent} แล้ว: ${when}`,
      moved: (agent, when) => `เลื่อนการประชุมกับ ${agent} เป็น${when} ลิงก์ยังคงเดิม`,
      cancelled: (agent, when) => `ยกเลิกการประชุมกับ ${agent} แล้ว: ${when}`,
    },
    room: "เปิดห้องประชุมส่วนตัวของคุณเมื่อถึงเวลา:",
    signIn: "คุณต้องเข้าสู่ระบบก่อน ด้วยบัญชี Zelmora ที่ใช้จองการประชุม",
  },
};

/** "Wednesday, 4 March 2026, 16:30 (Asia/Bangkok)" */
const written = (at: Date, timeZone: string, language: LetterLanguage) =>
  `${dateIn(language, at, { timeZone, dateStyle: "full", timeStyle: "short" })} (${timeZone})`;

export function invitationMail(
  occasion: Occasion,
  meeting: Invitation,
  { language, mailFrom, now }: { language: LetterLanguage; mailFrom: string; now: Date },
): Pick<MailRow, "recipient" | "subject" | "body" | "calendar"> {
  const { agentName, link, email } = meeting;
  const { title, subject, opening, room, signIn } = TEXTS[language];
  const when = written(meeting.starts, meeting.timeZone, language);
  const isCancelled = occasion === "cancelled";
  // A cancelled meeting gets the opening sentence alone, with no link to a room. Otherwise four
  // paragraphs stand apart by blank lines, and the same text becomes the description in the
  // calendar file.
  const body = [opening[occasion](agentName, when), ...(isCancelled ? [] : [room, link, signIn])].join("\n\n");
  // "Team <a@b>" gives the name "Team" and the address "a@b". A bare address does not match, so
  // the name falls back to "Zelmora" and the whole setting is the address.
  const [, name = "Zelmora", address = mailFrom] = /^(.*?)\s*<(.+)>$/.exec(mailFrom) ?? [];
  // The uid comes from the meeting's id alone, so a later mail changes the calendar entry instead
  // of adding a second one. Sequence, times and link reach the file through the spread.
  return {
    recipient: email,
    subject: subject[occasion](agentName, when),
    body,
    calendar: calendarFile({
      ...meeting,
      uid: `${meeting.id}@zelmora`,
      title: title(agentName),
      description: body,
      organiser: { name, email: address },
      attendee: email,
      isCancelled,
      writtenAt: now,
    }),
  };
}
