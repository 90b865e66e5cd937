// What is missing or doubtful in the head of a role: title, employer, dates.

import { opensWithDeed } from "../../ats/deeds";
import { mayBeEmployer } from "../../ats/main-job";
import { atsFormatDate } from "../../text/dates";
import type { LanguageCode } from "../../text/language";
import { isJobTitle } from "../../trades/titles";
import { timelineOf } from "../career";
import { writtenField } from "../contradictions";
import { hasNoEmployer } from "../doubted-names";
import { headOf, type MarkedEntry, nameOf } from "../entries";
import type { HeadField, Topic } from "../topics";
import type { Finding, Question, Subject } from "./finding";

/** What somebody did for some months long ago needs no title and no employer. */
const YEARS_ASKED = 15;

/**
 * Compares years alone: in 2025 a role that ended in 2009 is long ago and one that ended in 2010
 * is not. A role without a period counts as ending at infinity, so missing dates never hide it
 * from the questions.
 */
const isLongAgo = ({ period }: MarkedEntry, today: Date) =>
  (period?.end.y ?? Number.POSITIVE_INFINITY) < today.getFullYear() - YEARS_ASKED;

/**
 * The first role is looked at whatever its age, later ones only while they are not long ago. A
 * role with a title or an employer is checked field by field. One with neither gets the single
 * finding of nameless(), so it is not asked twice for what one line can answer.
 */
export const headFindings = (subject: Subject): Finding[] =>
  subject.jobs
    .filter((role, at) => at === 0 || !isLongAgo(role, subject.today))
    .flatMap((role) =>
      role.title || role.organisation
        ? [...missingFields(role, subject), ...datesReversed(role, subject)]
        : nameless(role, subject),
    );

/**
 * Asked in two places: nameless() puts in the dates or the first line, doubtQuestions() the head
 * whose only name may be either. `known` comes in already quoted.
 */
const NAMELESS: Record<LanguageCode, (known: string) => string> = {
  en: (known) => `Which job belongs to ${known}? Write it as “title, employer”.`,
  de: (known) => `Welche Station gehört zu ${known}? Schreiben Sie „Bezeichnung, Arbeitgeber“.`,
  th: (known) => `${known} คืองานใด โปรดเขียนในรูปแบบ “ตำแหน่ง, นายจ้าง”`,
};

function nameless(role: MarkedEntry, { language, quote }: Subject): Finding {
  // The dates as they were written identify the role best here, as it has no name. Without a
  // period its first line stands in, and without lines an empty text.
  const known = quote(role.period?.written ?? role.lines[0]?.text ?? "");
  // The sentences are built in all three languages and one set is picked at the end by `language`.
  // A new LanguageCode needs its entry here and in each table of this kind.
  const words = {
    en: {
      title: `The job beside ${known} is hard to read`,
      detail: `We could not tell title and employer beside ${known}, and an application system may not either.`,
      fix: `Put title, employer and ${known} on one line.`,
    },
    de: {
      title: `Die Station neben ${known} ist schwer zu lesen`,
      detail: `Neben ${known} konnten wir Bezeichnung und Arbeitgeber nicht erkennen; einem Bewerbungssystem kann es ebenso gehen.`,
      fix: `Setzen Sie Bezeichnung, Arbeitgeber und ${known} in eine Zeile.`,
    },
    th: {
      title: `ชื่องานข้าง ${known} อ่านได้ยาก`,
      detail: `เราแยกชื่อตำแหน่งกับนายจ้างข้าง ${known} ไม่ออก ระบบรับสมัครก็อาจอ่านไม่ออกเช่นกัน`,
      fix: `ใส่ชื่อตำแหน่ง นายจ้าง และ ${known} ไว้ในบรรทัดเดียวกัน`,
    },
  }[language];
  const topic: Topic = { kind: "nameless", entry: role.mark };
  const questions: Question[] = [{ kind: "frame", text: NAMELESS[language](known), topic }];
  return { severity: "high", ...words, mendedBy: "answer", topic, questions };
}

/** "Wachszieherin, ab 2017 Leiterin Atelier": a name that no list of trades has may open the first line under the employer. */
const mayHaveTitle = ({ title, organisation, lines: [first] }: MarkedEntry) =>
  !title &&
  organisation !== "" &&
  first !== undefined &&
  /^\p{Lu}|^[\u0e00-\u0e7f]/u.test(first.text) &&
  !opensWithDeed(first.text);

/** What is lacking stays in doubt until the owner has said that it is right so. Who works for themselves has no employer. */
export const missingFieldsOf = (role: MarkedEntry): HeadField[] =>
  (["period", "organisation", "title"] as const).filter(
    (field) =>
      role.doubts.includes(field) && !(field === "organisation" && (hasNoEmployer(role.title) || mayBeEmployer(role))),
  );

/**
 * `ask` becomes the text of the question, while the other three are spread into the finding.
 * Callers have to split it off first, or it would end up in the finding too.
 */
type MissingWords = (role: string) => { title: string; detail: string; fix: string; ask: string };

/**
 * Looked up by field and then by language. The `role` put into the sentences is already quoted.
 * datesReversed() borrows the `ask` of `period`, and doubtQuestions() that of `title`, so a change
 * to those wordings shows up there as well.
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
      detail: `Wir haben neben ${role} keinen Arbeitgeber gefunden; einem Bewerbungssystem kann es ebenso gehen.`,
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
      detail: `Recruiter suchen nach Berufsbezeichnungen, und neben ${role} haben wir keine gefunden.`,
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
 * Gives one finding for each field still in doubt, in the order period, organisation, title. A
 * title that may stand in the first line is left out here and asked by doubtQuestions() instead,
 * so the same gap is not both a severe finding and a mere doubt.
 */
function missingFields(role: MarkedEntry, { twinOf, language, quote }: Subject): Finding[] {
  const twin = twinOf(role);
  // `||` and not `??`, because an empty head must give way to the first line too.
  const name = quote(headOf(role) || (role.lines[0]?.text ?? ""));
  // With an employer, no title and a first line like "Wachszieherin, ab 2017 Leiterin Atelier",
  // the title is not reported as missing, provided the line is not taken for a deed. A first line
  // that begins with a small Latin letter leaves the finding in place.
  const missing = missingFieldsOf(role).filter((field) => field !== "title" || !mayHaveTitle(role));
  return missing.map((field) => {
    const { ask, ...words } = MISSING[field][language](name);
    // `onLinkedIn` is there only if the role has a twin. Without one the key itself is absent, not
    // set to undefined.
    const topic: Topic = {
      kind: "missing",
      entry: role.mark,
      field,
      ...(twin && { onLinkedIn: writtenField(twin, field) }),
    };
    return { severity: "high", ...words, mendedBy: "answer", topic, questions: [{ kind: "frame", text: ask, topic }] };
  });
}

/**
 * Reports a role whose end lies before its start, say from 2020 to 2018. It compares the bounds
 * that timelineOf() works out and not the written text, which is only quoted back.
 */
function datesReversed(role: MarkedEntry, { language, quote, today }: Subject): Finding[] {
  // The role goes in alone, so its own entry is the only one to look for. `time` may be undefined,
  // and the next line allows for that.
  const [time] = timelineOf([role], today).roles;
  // The period has to be tested before its end is read. A job that still runs cannot end too
  // early, and equal bounds pass: a job within a single month is not reversed.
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
  // The same topic as for dates that are missing altogether, so an answer about the period settles
  // either case. The topic alone does not tell the two apart.
  const topic: Topic = { kind: "missing", entry: role.mark, field: "period" };
  return [
    {
      severity: "high",
      ...words,
      mendedBy: "answer",
      topic,
      questions: [{ kind: "frame", text: MISSING.period[language](name).ask, topic }],
    },
  ];
}

/** Its only name may be either. */
const isNameless = (role: MarkedEntry) =>
  !role.organisation && role.doubts.includes("organisation") && mayBeEmployer(role) && !hasNoEmployer(role.title);

/** Under no heading, a known job title still tells that it was work, but for one with a single date: that may be a course. */
export const doubtsWork = ({ doubts, title, period }: MarkedEntry) =>
  doubts.includes("section") &&
  (!isJobTitle(title) || (period !== null && atsFormatDate(period.start) === atsFormatDate(period.end)));

/** Nothing is wrong with the résumé here: it is we who are not sure. */
export function doubtQuestions(role: MarkedEntry, { language, quote }: Subject): Question[] {
  const head = quote(headOf(role));
  // Stops here with one question. As long as nobody knows whether the only name is title or
  // employer, asking for the title or whether it was a job would make little sense.
  if (isNameless(role))
    return [{ kind: "doubt", text: NAMELESS[language](head), topic: { kind: "nameless", entry: role.mark } }];
  // The counterpart to the filter in missingFields(): it takes up just the titles that were held
  // back there. Once the title is no longer among the role's doubts, the text stays empty, which
  // means that nothing is asked.
  const titleAsked =
    mayHaveTitle(role) && missingFieldsOf(role).includes("title") ? MISSING.title[language](head).ask : "";
  const ask = {
    en: `Was ${head} a job? Yes or no is enough.`,
    de: `War ${head} eine berufliche Station? Ja oder nein genügt.`,
    th: `${head} เป็นงานที่คุณเคยทำใช่หรือไม่ ตอบเพียงใช่หรือไม่ใช่ก็พอ`,
  }[language];
  // Gives none, one or two questions, the title before the question whether it was a job. `as
  // const` keeps each `kind` a literal, so that the spread arrays still fit Question.
  return [
    ...(titleAsked
      ? [{ kind: "doubt", text: titleAsked, topic: { kind: "missing", entry: role.mark, field: "title" } } as const]
      : []),
    ...(doubtsWork(role) ? [{ kind: "doubt", text: ask, topic: { kind: "section", entry: role.mark } } as const] : []),
  ];
}
