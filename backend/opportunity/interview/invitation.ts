// When somebody is to be there, by the employer's own mail.

import { isCertain, readWhen } from "../../../core/agent/when";
import type { ThreadReply } from "../../../core/contract/case-mail";
import type { CaseInterview, OpportunityCase } from "../../../core/contract/opportunity";
import { storiesAbout } from "../../../core/opportunity/interview/brief";
import { endIn, hasBeenThere, isClosed, wasInvited } from "../../../core/opportunity/status";
import type { LanguageCode } from "../../../core/text/language";
import { dateIn } from "../../../core/text/local-dates";
import { pattern } from "../../../core/text/pattern";
import { sentencesIn } from "../../../core/text/words";
import { languageOfText } from "../../../core/text/written-language";
import type { Owner } from "../../ats/resume-in-work";
import { currentDocuments } from "../../documents/current";
import type { Sender } from "../../http/sender";
import { eventsOfCase } from "../../store/opportunities";
import { shownReplies } from "../mail/shown-replies";
import { trueCards } from "../public-evidence";

/** A mail names no time zone, and means the one of its reader. */
const THEIR_OWN = "UTC";
const HOUR = 60;

/** "12.01.2027"; "Mittwoch, den 10.02." says the day too, and "um 9.10." the time. */
const IN_DIGITS =
  /\b(\d{1,2})([./])(\d{1,2})\2(?:\d{4}|\d{2})\b|(?<=(?:\b(?:am|den|vom)|tag,?|woch,?) )(\d{1,2})\.(\d{1,2})\.(?!\d)/g;

/** "12.01.2027" as it is said: "12. Januar". Of "05/01/2027" an English mail may mean either, so it stays. */
const asSaid = (mail: string, language: LanguageCode) =>
  mail.replace(IN_DIGITS, (written, ...[day, mark, month, dayAlone, monthAlone]: string[]) => {
    const [dayNumber, monthNumber] = [day ?? dayAlone, month ?? monthAlone].map(Number);
    const isUnsure = language === "en" && mark === "/" && Number(dayNumber) <= 12;
    if (!monthNumber || monthNumber > 12 || isUnsure) return written;
    const then = Date.UTC(2000, monthNumber - 1, dayNumber);
    return dateIn(language, then, { day: "numeric", month: "long", timeZone: "UTC" });
  });

/** "Room 2.14" and "January 2027" look like times. */
const NO_TIMES =
  /(?<!\p{L})(?:rooms?|suite|floor|\p{L}*(?:raum|zimmer|saal)|ห้อง\p{L}*)\s?\p{L}?\d+(?:[.:]\d+)*|(?<=\p{L}[.,]? )(?<!(?:at|um) )20\d\d(?!\d)/giu;

const OR = /\s(?:or|oder)\s|หรือ/i;
const AND_OR = /\s(?:and|or|und|oder)\s|และ|หรือ/i;

/** The employer takes an interview back, or moves it. That a person may do so stands in many an invitation. */
const PUT_OFF = pattern("i")`
  \b(?:we|i) (?:(?:will|'ll) )?(?:have|need|had) to (?:postpone|reschedule|cancel|move)\b|
  \b(?:is|are|was|been) (?:postponed|rescheduled|cancelled|canceled|put back)\b|
  \b(?:wir müssen|müssen wir|ich muss|muss ich)\b(?:[^.!?]|(?<=\d)\.){0,80}\b(?:verschieben|verlegen|absagen)\b|
  \b(?:verschoben|verlegt|abgesagt)\b|\bfällt\b(?:[^.!?]|(?<=\d)\.){0,60}\baus\b|\bentfällt\b|
  (?:ขอ|ต้อง)(?:เลื่อน|ยกเลิก)`;
export const isPutOff = (mail: string) => PUT_OFF.test(mail);

type Appointment = Pick<CaseInterview, "day" | "time">;

/** The one day with one time that a mail names. Where it offers several, nobody knows yet which it will be. */
export function appointmentIn(mail: string, received: Date): Appointment {
  const language = languageOfText(mail);
  const read = (text: string) => readWhen(text, language, THEIR_OWN, received);
  const sentences = asSaid(mail, language)
    .replace(NO_TIMES, "")
    .split("\n")
    .flatMap((line) => sentencesIn(line))
    .filter((sentence) => isCertain(read(sentence)));
  const days = new Set(sentences.flatMap((sentence) => sentence.split(AND_OR).flatMap((part) => read(part).days)));
  const isChoice = sentences.some(
    (sentence) => sentence.split(OR).filter((part) => read(part).spans.length).length > 1,
  );
  const first = sentences[0] && read(sentences[0]);
  if (!first || days.size > 1 || isChoice) return {};
  const [[minutes = 0] = []] = first.spans;
  const [day = ""] = first.days;
  const time = [Math.floor(minutes / HOUR), minutes % HOUR].map((part) => String(part).padStart(2, "0")).join(":");
  return { day, time };
}

/** What holds after these mails on an interview, the newest first. Whoever puts one off may name only the time that is off. */
export function appointmentAfter(mails: readonly Pick<ThreadReply, "excerpt" | "receivedAt">[]): Appointment {
  const [told = {}, before] = mails.slice(0, 2).map((mail) => appointmentIn(mail.excerpt, new Date(mail.receivedAt)));
  const isOff = isPutOff(mails[0]?.excerpt ?? "") && told.day === before?.day && told.time === before?.time;
  return isOff ? {} : told;
}

async function ownStories(asking: Owner & { sender: Sender }, opportunity: OpportunityCase) {
  const { resumeId, cards } = await trueCards(asking, opportunity);
  return resumeId ? storiesAbout(cards, await currentDocuments(asking, resumeId, ["interview_stories"])) : [];
}

/** Nothing while nobody has invited them. */
export async function interviewOf(
  asking: Owner & { sender: Sender },
  opportunity: OpportunityCase,
): Promise<CaseInterview | undefined> {
  const { services } = asking;
  const { id, status } = opportunity;
  const events = await eventsOfCase(services.database, id);
  if (!wasInvited(events)) return undefined;
  const replies = await shownReplies(services, id);
  const mails = replies.filter(({ classification, excerpt }) => classification === "INTERVIEW" || isPutOff(excerpt));
  const [mail, appointment] = [mails[0], appointmentAfter(mails)];
  const today = services.now().toISOString().slice(0, 10);
  // A refusal may have come before the day.
  const end = isClosed(status) ? endIn(events)?.created_at.slice(0, 10) : undefined;
  const hasPassed = appointment.day !== undefined && appointment.day < (end ?? today);
  return {
    isOver: hasPassed || (isClosed(status) && hasBeenThere(events)),
    ...appointment,
    ...(mail && { invitation: mail.excerpt }),
    stories: status === "INTERVIEW" ? await ownStories(asking, opportunity) : [],
  };
}
