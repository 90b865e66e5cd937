// What is missing or doubtful in the frame of a résumé: who, where, when.
import type { LanguageCode } from "../../contract/language";
import { isJobTitle, SELF_EMPLOYED } from "../../reading/words/job-titles";
import { timelineOf } from "../career";
import { writtenField } from "../contradictions";
import { headOf, isClaim, type MarkedEntry, nameOf } from "../entries";
import type { HeadField, Topic } from "../topics";
import { shortened } from "../words";
import type { Finding, Question, Subject } from "./finding";

/**
 * Findings on the whole résumé frame those on each job. For one role, a missing period and
 * reversed dates cannot both appear, since `datesReversed` needs a period to compare.
 */
export function frameFindings(subject: Subject): Finding[] {
  return [
    ...noName(subject),
    ...noRoles(subject),
    ...subject.jobs.flatMap((role) => [...missingFields(role, subject), ...datesReversed(role, subject)]),
    ...unplacedLines(subject),
    ...gaps(subject),
  ];
}

/** Nothing is wrong with the résumé here: it is we who are not sure, or the check names the fault already. */
export function frameQuestions(subject: Subject): Question[] {
  // These questions come without a finding, so they have no severity, title or fix. Those about
  // contact details stand before those about single jobs.
  return [...contactQuestions(subject), ...subject.jobs.flatMap((role) => doubtQuestions(role, subject))];
}

function noName({ reading, language, quote }: Subject): Finding[] {
  if (reading.person.name) return [];
  // The first line shows the person what was read where a name was expected. A text without lines
  // falls back to an empty string, so the quote still gets a string.
  const first = quote(reading.lines[0] ?? "");
  // `ask` is split off because a finding has no such field: the rest is spread into the finding,
  // and `ask` becomes the text of its question.
  const { ask, ...words } = {
    en: {
      title: "We could not find your name",
      detail: `The text begins with ${first}.`,
      fix: "Put your name alone on the first line.",
      ask: "What is your full name?",
    },
    de: {
      title: "Wir haben Ihren Namen nicht gefunden",
      detail: `Der Text beginnt mit ${first}.`,
      fix: "Setzen Sie Ihren Namen allein in die erste Zeile.",
      ask: "Wie lautet Ihr vollständiger Name?",
    },
    th: {
      title: "เราไม่พบชื่อของคุณ",
      detail: `ข้อความเริ่มต้นด้วย ${first}`,
      fix: "ใส่ชื่อของคุณไว้ในบรรทัดแรกเพียงอย่างเดียว",
      ask: "ชื่อและนามสกุลของคุณคืออะไร",
    },
  }[language];
  // Finding and question share one topic, so an answer to either is about the same field.
  const topic: Topic = { kind: "contact", field: "name" };
  return [{ severity: "critical", ...words, topic, questions: [{ kind: "frame", text: ask, topic }] }];
}

const CONTACT_QUESTIONS: Record<LanguageCode, Record<"email" | "phone", string>> = {
  en: {
    email: "At which email address can employers reach you?",
    phone: "On which phone number can employers reach you?",
  },
  de: {
    email: "Unter welcher E-Mail-Adresse erreichen Arbeitgeber Sie?",
    phone: "Unter welcher Telefonnummer erreichen Arbeitgeber Sie?",
  },
  th: { email: "นายจ้างติดต่อคุณได้ทางอีเมลใด", phone: "นายจ้างติดต่อคุณได้ที่หมายเลขโทรศัพท์ใด" },
};

/**
 * A field is asked for when no contact detail of its kind was read. A missing email is a "frame"
 * question, the first kind in `QUESTION_ORDER`, while a missing phone number is a "detail", the
 * last. A résumé with an email but no phone number therefore gives one question of low rank.
 */
function contactQuestions({ reading, language }: Subject): Question[] {
  return (["email", "phone"] as const)
    .filter((field) => !reading.person.details.some(({ kind }) => kind === field))
    .map((field) => ({
      kind: field === "email" ? "frame" : "detail",
      text: CONTACT_QUESTIONS[language][field],
      topic: { kind: "contact", field },
    }));
}

/**
 * Judged by the roles that were read and not by `subject.jobs`, which leaves out time off. A
 * résumé whose roles are all time off gets no finding here.
 */
function noRoles({ reading, language, quote }: Subject): Finding[] {
  if (reading.roles.length) return [];
  // Four headings at most are quoted, to show that the text was read. With no headings the string
  // is empty, and `detail` switches to a sentence that does without them.
  const headings = reading.headings
    .slice(0, 4)
    .map(({ text }) => quote(text))
    .join(", ");
  const { ask, ...words } = {
    en: {
      title: "We found no work history",
      detail: headings
        ? `We read ${headings}, but no job with a title, an employer and dates.`
        : "No line names a job with a title, an employer and dates.",
      fix: "List your jobs under the heading “Experience”. Internships and side jobs count.",
      ask: "Which jobs have you had? One a line, like “Cashier, Corner Shop, 2021 – 2023”.",
    },
    de: {
      title: "Wir haben keine Berufserfahrung gefunden",
      detail: headings
        ? `Wir haben ${headings} gelesen, aber keine Station mit Bezeichnung, Arbeitgeber und Zeitangaben.`
        : "Keine Zeile nennt eine Station mit Bezeichnung, Arbeitgeber und Zeitangaben.",
      fix: "Nennen Sie Ihre Stationen unter der Überschrift „Berufserfahrung“. Praktika und Nebenjobs zählen mit.",
      ask: "Wo haben Sie bisher gearbeitet? Eine Station je Zeile, etwa „Kassierer, Eckladen GmbH, 2021 – 2023“.",
    },
    th: {
      title: "เราไม่พบประวัติการทำงาน",
      detail: headings
        ? `เราอ่านพบ ${headings} แต่ไม่พบงานที่มีชื่อตำแหน่ง นายจ้าง และวันที่`
        : "ไม่มีบรรทัดใดระบุงานพร้อมชื่อตำแหน่ง นายจ้าง และวันที่",
      fix: "ระบุงานของคุณใต้หัวข้อ “ประสบการณ์ทำงาน” การฝึกงานและงานพิเศษก็นับ",
      ask: "คุณเคยทำงานอะไรมาบ้าง โปรดเขียนบรรทัดละหนึ่งงาน เช่น “พนักงานขาย, บริษัท ตัวอย่าง จำกัด, 2021 – 2023”",
    },
  }[language];
  // There is no entry to point to, so the topic stands for the work history as a whole.
  const topic: Topic = { kind: "roles" };
  return [{ severity: "critical", ...words, topic, questions: [{ kind: "frame", text: ask, topic }] }];
}

/**
 * An empty value counts as missing, just like an absent one. The order of the fields is also the
 * order of the findings made from them.
 */
export function missingFieldsOf(role: MarkedEntry): HeadField[] {
  // Self-employed people have no employer to name. A role with such a title and with neither dates
  // nor employer lacks only the period.
  const needs = (field: HeadField) => field !== "organisation" || !SELF_EMPLOYED.test(role.title);
  return (["period", "organisation", "title"] as const).filter((field) => !role[field] && needs(field));
}

/**
 * `role` is expected to be quoted already: the texts put it into their sentences as it is, without
 * marks of their own.
 */
type MissingWords = (role: string) => { title: string; detail: string; fix: string; ask: string };

/**
 * Looked up by field first and by language second. The `ask` of `period` has a second user,
 * `datesReversed`, so its wording must also fit a role that has dates, but wrong ones.
 */
const MISSING: Record<HeadField, Record<LanguageCode, MissingWords>> = {
  period: {
    en: (role) => ({
      title: `No dates for ${role}`,
      detail: `Without dates, ${role} adds nothing to your years of experience.`,
      fix: `Add the month and year in which ${role} began and ended.`,
      ask: `From when to when was ${role}? Month and year are enough.`,
    }),
    de: (role) => ({
      title: `Keine Zeitangaben bei ${role}`,
      detail: `Ohne Zeitangaben zählt ${role} nicht zu Ihren Berufsjahren.`,
      fix: `Ergänzen Sie bei ${role} Monat und Jahr von Beginn und Ende.`,
      ask: `Von wann bis wann dauerte ${role}? Monat und Jahr genügen.`,
    }),
    th: (role) => ({
      title: `ไม่มีวันที่ของ ${role}`,
      detail: `เมื่อไม่มีวันที่ ${role} จะไม่ถูกนับเป็นอายุงานของคุณ`,
      fix: `เพิ่มเดือนและปีที่เริ่มและสิ้นสุดของ ${role}`,
      ask: `คุณทำงาน ${role} ตั้งแต่เมื่อใดถึงเมื่อใด ระบุเดือนและปีก็พอ`,
    }),
  },
  organisation: {
    en: (role) => ({
      title: `No employer for ${role}`,
      detail: `We found no company beside ${role}, and an application system may not either.`,
      fix: `Name the employer on the same line as ${role}.`,
      ask: `Who was your employer for ${role}? The name is enough.`,
    }),
    de: (role) => ({
      title: `Kein Arbeitgeber bei ${role}`,
      detail: `Wir haben neben ${role} keine Firma gefunden; einem Bewerbungssystem kann es ebenso gehen.`,
      fix: `Nennen Sie den Arbeitgeber in derselben Zeile wie ${role}.`,
      ask: `Wer war Ihr Arbeitgeber bei ${role}? Der Name genügt.`,
    }),
    th: (role) => ({
      title: `ไม่มีชื่อนายจ้างของ ${role}`,
      detail: `เราไม่พบชื่อบริษัทข้าง ${role} ระบบรับสมัครก็อาจไม่พบเช่นกัน`,
      fix: `ระบุชื่อนายจ้างในบรรทัดเดียวกับ ${role}`,
      ask: `นายจ้างของคุณในงาน ${role} คือใคร ระบุเพียงชื่อก็พอ`,
    }),
  },
  title: {
    en: (role) => ({
      title: `No job title for ${role}`,
      detail: `Recruiters search by title, and we found none beside ${role}.`,
      fix: `Put your job title in front of ${role}.`,
      ask: `What was your job title at ${role}?`,
    }),
    de: (role) => ({
      title: `Keine Berufsbezeichnung bei ${role}`,
      detail: `Personaler suchen nach Berufsbezeichnungen, und neben ${role} haben wir keine gefunden.`,
      fix: `Setzen Sie Ihre Berufsbezeichnung vor ${role}.`,
      ask: `Wie lautete Ihre Berufsbezeichnung bei ${role}?`,
    }),
    th: (role) => ({
      title: `ไม่มีชื่อตำแหน่งของ ${role}`,
      detail: `ผู้สรรหาค้นหาจากชื่อตำแหน่ง แต่เราไม่พบชื่อตำแหน่งข้าง ${role}`,
      fix: `ใส่ชื่อตำแหน่งของคุณไว้หน้า ${role}`,
      ask: `ชื่อตำแหน่งของคุณที่ ${role} คืออะไร`,
    }),
  },
};

/**
 * Makes one finding for each missing field, so a role with only a title gives two: one for the
 * dates and one for the employer.
 */
function missingFields(role: MarkedEntry, { twinOf, language, quote }: Subject): Finding[] {
  const twin = twinOf(role);
  // With no head to name the role by, its first line is quoted instead, so that the person can
  // still recognise which entry is meant. A role without lines leaves an empty name.
  const name = quote(headOf(role) || (role.lines[0]?.text ?? ""));
  return missingFieldsOf(role).map((field) => {
    const { ask, ...words } = MISSING[field][language](name);
    // What the profile says of the field goes along only when the role has a twin there. Without
    // one the key is absent, which differs from a twin that has nothing to say.
    const topic: Topic = {
      kind: "missing",
      entry: role.mark,
      field,
      ...(twin && { onLinkedIn: writtenField(twin, field) }),
    };
    return { severity: "high", ...words, topic, questions: [{ kind: "frame", text: ask, topic }] };
  });
}

/**
 * Reports a role only if its start lies after its end. A role from May 2021 to March 2020 is
 * reported; one that begins and ends in the same month is not.
 */
function datesReversed(role: MarkedEntry, { language, quote, today }: Subject): Finding[] {
  // The timeline is built from this role alone, so its first item, if there is one, belongs to
  // this role. There may be none, hence the test for `time` below. A role that still goes on has
  // no written end to compare and is skipped.
  const [time] = timelineOf([role], today).roles;
  if (!role.period || role.period.end.present || !time || time.from <= time.to) return [];
  const [name, dates] = [quote(nameOf(role)), quote(role.period.written)];
  const words = {
    en: {
      title: `${name} ends before it begins`,
      detail: `Its dates read ${dates}.`,
      fix: `Correct the dates ${dates}.`,
    },
    de: {
      title: `${name} endet vor dem Beginn`,
      detail: `Die Zeitangaben lauten ${dates}.`,
      fix: `Berichtigen Sie die Zeitangaben ${dates}.`,
    },
    th: { title: `${name} สิ้นสุดก่อนวันเริ่มต้น`, detail: `วันที่ระบุไว้ว่า ${dates}`, fix: `แก้ไขวันที่ ${dates}` },
  }[language];
  // The same kind of topic as for missing dates: in both cases the answer is a new period for this
  // entry, and the question below is worded alike.
  const topic: Topic = { kind: "missing", entry: role.mark, field: "period" };
  return [
    {
      severity: "high",
      ...words,
      topic,
      questions: [{ kind: "frame", text: MISSING.period[language](name).ask, topic }],
    },
  ];
}

/**
 * Both names must be there, because the question offers them as two choices. With one of them
 * empty there would be nothing to choose between, and the missing field is reported by
 * `missingFields` instead.
 */
export const doubtsNames = ({ doubts, title, organisation }: MarkedEntry) =>
  doubts.includes("names") && Boolean(title && organisation);

/** Under no heading, a known job title still tells that it was work. */
export const doubtsWork = ({ doubts, title }: MarkedEntry) => doubts.includes("section") && !isJobTitle(title);

/**
 * Asks at most two things about a role: which of its two names is the employer, and whether it was
 * a job at all.
 */
function doubtQuestions(role: MarkedEntry, { language, quote }: Subject): Question[] {
  const [title, organisation, head] = [quote(role.title), quote(role.organisation), quote(headOf(role))];
  const ask = {
    en: {
      names: `Which is the employer: ${organisation} or ${title}?`,
      section: `Was ${head} a job? Yes or no is enough.`,
    },
    de: {
      names: `Was ist der Arbeitgeber: ${organisation} oder ${title}?`,
      section: `War ${head} eine berufliche Station? Ja oder nein genügt.`,
    },
    th: {
      names: `ชื่อใดคือนายจ้าง ${organisation} หรือ ${title}`,
      section: `${head} เป็นงานที่คุณเคยทำใช่หรือไม่ ตอบเพียงใช่หรือไม่ใช่ก็พอ`,
    },
  }[language];
  // The words "names" and "section" do double duty: they pick the text from `ask` and become the
  // kind of the topic. A new doubt therefore needs the same word in both places.
  const kinds = [...(doubtsNames(role) ? ["names" as const] : []), ...(doubtsWork(role) ? ["section" as const] : [])];
  return kinds.map((kind) => ({ kind: "doubt", text: ask[kind], topic: { kind, entry: role.mark } }));
}

/**
 * Lines beyond this number are neither quoted nor asked about.
 */
const MOST_UNPLACED_ASKED = 8;

/**
 * Picks the lines worth asking about, with one finding for all of them and one question for each.
 */
function unplacedLines({ reading, cards, language, quote }: Subject): Finding[] {
  // Drops scraps such as "12/2020" or "A4" but keeps "SAP". Thai needs its own range because its
  // vowel signs and tone marks are not letters to `\p{L}`: "ที่" is one letter and two marks, so
  // only the second half of the pattern matches it.
  const texts = reading.unplaced.map(({ text }) => text).filter((text) => /\p{L}{3}|[\u0e00-\u0e7f]{3}/u.test(text));
  // A line counts as carded only if a card's excerpt equals it exactly. Cards that were removed
  // are not in the subject, so they do not count.
  const carded = new Set(cards.map(({ source_excerpt }) => source_excerpt));
  // A single claim among the lines is enough to raise the severity from low to medium.
  const claims = texts.filter((text) => carded.has(text));
  // Claims with a card come first, so the cut to eight drops other lines before them. Of the rest
  // only lines that are no claims join, so one that looks like a claim but has no card is passed
  // over. The set is needed because a carded line can also fail `isClaim` and would then appear
  // twice.
  const lines = [...new Set([...claims, ...texts.filter((text) => !isClaim(text))])].slice(0, MOST_UNPLACED_ASKED);
  if (!lines.length) return [];
  const [first = "", ...others] = lines.map(quote);
  // Three lines at most are quoted in the detail, though up to eight may be asked about.
  const some = [first, ...others.slice(0, 2)].join(", ");
  const { ask, ...words } = {
    en: {
      title: "Text that belongs to no job or section",
      detail: `We could not tell where this belongs: ${some}.`,
      fix: `Put ${first} directly under the job or heading it belongs to.`,
      // A function here, unlike the other texts, because the question is put once for each line.
      ask: (line: string) => `Which job or school does ${line} belong to? Name the employer, or leave this empty.`,
    },
    de: {
      title: "Text, der zu keiner Station und keinem Abschnitt gehört",
      detail: `Wir konnten nicht erkennen, wohin das gehört: ${some}.`,
      fix: `Setzen Sie ${first} direkt unter die passende Station oder Überschrift.`,
      ask: (line: string) =>
        `Zu welcher Station gehört ${line}? Nennen Sie Arbeitgeber oder Schule, oder lassen Sie das Feld leer.`,
    },
    th: {
      title: "ข้อความที่ไม่อยู่ในตำแหน่งหรือหัวข้อใด",
      detail: `เราระบุไม่ได้ว่าข้อความนี้อยู่ส่วนใด: ${some}`,
      fix: `ย้าย ${first} ไปไว้ใต้ตำแหน่งหรือหัวข้อที่ถูกต้อง`,
      ask: (line: string) => `${line} เป็นของงานหรือสถานศึกษาใด โปรดระบุชื่อนายจ้าง หรือเว้นว่างไว้`,
    },
  }[language];
  // The topic keeps the line as it was read and only the question shows it quoted, so the topic
  // still matches the text of the résumé. A carded line ranks as "unplaced", well before the
  // "detail" of any other line.
  const questions = lines.map(
    (text): Question => ({
      kind: carded.has(text) ? "unplaced" : "detail",
      text: ask(quote(text)),
      topic: { kind: "unplaced", text },
    }),
  );
  return [{ severity: claims.length ? "medium" : "low", ...words, questions }];
}

/** A shorter break needs no word, and nobody asks about one of long ago. */
const GAP_MONTHS = 9;
const GAPS_MATTER_YEARS = 10;

/** Study, parental leave and volunteering fill a gap. A role without dates may, so then none is claimed. */
function gaps({ outline, jobs, language, quote, today }: Subject): Finding[] {
  // One undated job is enough to claim no gap at all, as it could lie in any of them.
  if (jobs.some(({ period }) => !period)) return [];
  // The gaps refer to entries by their position in this list, so it must not be reordered or
  // filtered after the timeline is built. The set removes an entry that stands under both work and
  // education, while keeping the order.
  const entries = [...new Set([...outline.work, ...outline.education])];
  return timelineOf(entries, today, GAP_MONTHS).gaps.flatMap(({ after, before, months }) => {
    const [earlier, later] = [entries[after.i], entries[before.i]];
    // Counted in calendar years from the start of the later entry, not from the gap's own start.
    // In 2025 a gap that ended in 2015 still counts and one that ended in 2014 does not. A start
    // without a year counts as year 0 and is never recent.
    const isRecent = today.getFullYear() - (before.start.y ?? 0) <= GAPS_MATTER_YEARS;
    // Only a gap that follows a job is reported. One between a degree and the first job is passed
    // over, because the earlier entry is not among `jobs`.
    if (!earlier || !later || !isRecent || !jobs.includes(earlier)) return [];
    // Only the later name is shortened. The earlier one is also used in the fix and the question,
    // where it has to identify the job.
    const [from, to, one, next] = [
      after.endText,
      before.startText,
      quote(nameOf(earlier)),
      quote(shortened(nameOf(later))),
    ];
    const { ask, ...words } = {
      en: {
        title: `A gap from ${from} to ${to}`,
        detail: `About ${months} months lie between ${one} and ${next}.`,
        fix: `Say in one line what you did after ${one}: study, family, travel, looking for work.`,
        ask: `What did you do between ${from} and ${to}, after ${one}?`,
      },
      de: {
        title: `Eine Lücke von ${from} bis ${to}`,
        detail: `Zwischen ${one} und ${next} liegen rund ${months} Monate.`,
        fix: `Sagen Sie in einer Zeile, was nach ${one} kam: Weiterbildung, Familie, Reise, Arbeitssuche.`,
        ask: `Was haben Sie zwischen ${from} und ${to} gemacht, nach ${one}?`,
      },
      th: {
        title: `ช่วงว่างตั้งแต่ ${from} ถึง ${to}`,
        detail: `ระหว่าง ${one} กับ ${next} ห่างกันประมาณ ${months} เดือน`,
        fix: `เขียนหนึ่งบรรทัดว่าคุณทำอะไรหลังจาก ${one} เช่น เรียนต่อ ดูแลครอบครัว เดินทาง หรือหางาน`,
        ask: `คุณทำอะไรระหว่าง ${from} ถึง ${to} หลังจาก ${one}`,
      },
    }[language];
    return { severity: "medium", ...words, questions: [{ kind: "gap", text: ask }] } satisfies Finding;
  });
}
