// What no résumé can do without: a name, a way to reach the person, a job.
import { missedPeriods } from "../../ats/main-job";
import { emailIn, phoneIn } from "../../text/contact";
import type { LanguageCode } from "../../text/language";
import type { Topic } from "../topics";
import type { Finding, Question, Subject } from "./finding";
import { writtenRanges } from "./gaps";

/**
 * Any name that was read ends the check, however odd it looks. Otherwise the first line of the
 * text is quoted, so that the reader sees what stood where a name was expected. A text without
 * lines gives an empty quote.
 */
export function noName({ reading, language, quote }: Subject): Finding[] {
  if (reading.person.name) return [];
  const first = quote(reading.lines[0] ?? "");
  const words = {
    en: {
      title: "We are not sure of your name",
      detail: `The text begins with ${first}.`,
      fix: "Put your name alone on the first line.",
    },
    de: {
      title: "Wir sind bei Ihrem Namen nicht sicher",
      detail: `Der Text beginnt mit ${first}.`,
      fix: "Setzen Sie Ihren Namen allein in die erste Zeile.",
    },
    th: {
      title: "เราไม่แน่ใจว่าชื่อของคุณคืออะไร",
      detail: `ข้อความเริ่มต้นด้วย ${first}`,
      fix: "ใส่ชื่อของคุณไว้ในบรรทัดแรกเพียงอย่างเดียว",
    },
  }[language];
  const topic: Topic = { kind: "contact", field: "name" };
  // The table is declared further down. That works because it is read only when the function is
  // called, by which time the module has loaded; at the top level this line would throw.
  const text = CONTACT_QUESTIONS[language].name;
  return [{ severity: "critical", ...words, mendedBy: "answer", topic, questions: [{ kind: "frame", text, topic }] }];
}

/**
 * Shared by noName(), noEmail() and phoneQuestion(), so each contact field has one wording per
 * language, whether it comes with a finding or as a question alone.
 */
export const CONTACT_QUESTIONS: Record<LanguageCode, Record<"name" | "email" | "phone", string>> = {
  en: {
    name: "What is your full name?",
    email: "At which email address can employers reach you?",
    phone: "On which phone number can employers reach you?",
  },
  de: {
    name: "Wie lautet Ihr vollständiger Name?",
    email: "Unter welcher E-Mail-Adresse erreichen Arbeitgeber Sie?",
    phone: "Unter welcher Telefonnummer erreichen Arbeitgeber Sie?",
  },
  th: {
    name: "ชื่อและนามสกุลของคุณคืออะไร",
    email: "นายจ้างติดต่อคุณได้ทางอีเมลใด",
    phone: "นายจ้างติดต่อคุณได้ที่หมายเลขโทรศัพท์ใด",
  },
};

/**
 * The keys are the kinds of contact detail that lacks() accepts. A further kind needs its search
 * function here.
 */
const ANYWHERE = { email: emailIn, phone: phoneIn };

/**
 * Both places must come up empty: the details read for the person, and then the whole text. An
 * address in a footer that was not recognised as a detail is therefore not reported as missing.
 * The line breaks keep the end of one line from growing together with the start of the next.
 */
const lacks = ({ reading }: Subject, field: "email" | "phone") =>
  !reading.person.details.some(({ kind }) => kind === field) && !ANYWHERE[field](reading.lines.join("\n"));

export function noEmail(subject: Subject): Finding[] {
  if (!lacks(subject, "email")) return [];
  const words = {
    en: {
      title: "No e-mail address",
      detail: "We found none in your resume, so nobody can answer an application.",
      fix: "Add the address at which employers reach you.",
    },
    de: {
      title: "Keine E-Mail-Adresse",
      detail: "Wir haben in Ihrem Lebenslauf keine gefunden; so kann niemand auf eine Bewerbung antworten.",
      fix: "Ergänzen Sie die Adresse, unter der Arbeitgeber Sie erreichen.",
    },
    th: {
      title: "ไม่มีอีเมล",
      detail: "เราไม่พบอีเมลในเรซูเม่ นายจ้างจึงตอบกลับใบสมัครไม่ได้",
      fix: "เพิ่มอีเมลที่นายจ้างติดต่อคุณได้",
    },
  }[subject.language];
  const topic: Topic = { kind: "contact", field: "email" };
  const text = CONTACT_QUESTIONS[subject.language].email;
  return [{ severity: "high", ...words, mendedBy: "answer", topic, questions: [{ kind: "frame", text, topic }] }];
}

/**
 * A missing phone number is no finding, unlike a missing e-mail address. It only adds a question.
 */
export const phoneQuestion = (subject: Subject): Question[] =>
  lacks(subject, "phone")
    ? [{ kind: "detail", text: CONTACT_QUESTIONS[subject.language].phone, topic: { kind: "contact", field: "phone" } }]
    : [];

/**
 * Speaks up only if not a single role was read. It then tells two cases apart: dates that seem to
 * belong to some job, or no trace of work at all.
 */
export function noRoles({ reading, language, quote }: Subject): Finding[] {
  if (reading.roles.length) return [];
  // Entries without a period put undefined into the set. That does no harm, as it is only asked
  // for written texts.
  const ofSchool = new Set(reading.education.map(({ period }) => period?.written));
  // Periods are compared as they are written: if "2015 – 2018" stands beside a school, each range
  // written just so is left out. What remains may be the dates of a job.
  const told = writtenRanges(reading).flatMap(({ period }) => (ofSchool.has(period.written) ? [] : period));
  // Only the first period is named, and those from missedPeriods() go before the other ranges in
  // the text.
  const [period] = [...missedPeriods(reading), ...told];
  const missed = period && quote(period.written);
  // Four headings at most. Without headings this is an empty string, which counts as false below
  // and leads to the sentence that mentions none.
  const headings = reading.headings
    .slice(0, 4)
    .map(({ text }) => quote(text))
    .join(", ");
  // A period decides first: with "2019 – 2021" left over, the title says that the jobs could not
  // be read, and the detail names these dates. Without one the title says that no work history was
  // found, and the detail quotes the headings if there are any.
  const { ask, ...words } = {
    en: {
      title: missed ? "We could not read your jobs" : "We found no work history",
      detail: missed
        ? `We could not tell which job ${missed} belongs to.`
        : headings
          ? `We read ${headings}, but no job with a title, an employer and dates.`
          : "No line names a job with a title, an employer and dates.",
      fix: "List your jobs under the heading “Experience”. Internships and side jobs count.",
      ask: "Which jobs have you had? One a line, like “Cashier, Corner Shop, 2021 – 2023”.",
    },
    de: {
      title: missed ? "Wir konnten Ihre Stationen nicht lesen" : "Wir haben keine Berufserfahrung gefunden",
      detail: missed
        ? `Wir konnten nicht erkennen, zu welcher Station ${missed} gehört.`
        : headings
          ? `Wir haben ${headings} gelesen, aber keine Station mit Bezeichnung, Arbeitgeber und Zeitangaben.`
          : "Keine Zeile nennt eine Station mit Bezeichnung, Arbeitgeber und Zeitangaben.",
      fix: "Nennen Sie Ihre Stationen unter der Überschrift „Berufserfahrung“. Praktika und Nebenjobs zählen mit.",
      ask: "Wo haben Sie bisher gearbeitet? Eine Station je Zeile, etwa „Kassierer, Eckladen GmbH, 2021 – 2023“.",
    },
    th: {
      title: missed ? "เราอ่านประวัติการทำงานของคุณไม่ออก" : "เราไม่พบประวัติการทำงาน",
      detail: missed
        ? `เราระบุไม่ได้ว่า ${missed} เป็นของงานใด`
        : headings
          ? `เราอ่านพบ ${headings} แต่ไม่พบงานที่มีชื่อตำแหน่ง นายจ้าง และวันที่`
          : "ไม่มีบรรทัดใดระบุงานพร้อมชื่อตำแหน่ง นายจ้าง และวันที่",
      fix: "ระบุงานของคุณใต้หัวข้อ “ประสบการณ์ทำงาน” การฝึกงานและงานพาร์ตไทม์ก็นับด้วย",
      ask: "คุณเคยทำงานอะไรมาบ้าง โปรดเขียนบรรทัดละหนึ่งงาน เช่น “พนักงานขาย, บริษัท ตัวอย่าง จำกัด, 2021 – 2023”",
    },
  }[language];
  // Names no entry, since there is none to point to. A single question asks for all jobs at once,
  // one a line.
  const topic: Topic = { kind: "roles" };
  return [
    { severity: "critical", ...words, mendedBy: "answer", topic, questions: [{ kind: "frame", text: ask, topic }] },
  ];
}
