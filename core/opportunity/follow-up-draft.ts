/*
 * Writes the subjects and bodies of the e-mails for a case: the one that carries the application
 * and the one that asks about it later. The language comes from the document saved in the case,
 * and picks a template from a table with an entry for each LanguageCode. Both bodies are a
 * greeting, one paragraph and a closing, with blank lines between them; only the application's
 * takes its greeting from a letter and ends with the applicant's name.
 */
import type { OpportunityCase } from "../contract/opportunity";
import { languageOfDoc } from "../tailoring/document";
import { titleIn } from "../tailoring/job-names";
import type { LanguageCode } from "../text/language";

/**
 * Counts the "Re: " too, which leaves 196 characters for the earlier subject.
 */
const LONGEST_SUBJECT = 200;

/**
 * followupSubject strips a leading "Application:", so a change of the English word has to be made
 * there as well.
 */
const APPLICATION: Record<LanguageCode, string> = { en: "Application", de: "Bewerbung", th: "สมัครงาน" };

/** The first e-mail's subject, in the language of the application. */
export const applicationSubject = ({ role_title, artifact_snapshot }: OpportunityCase) =>
  `${APPLICATION[languageOfDoc(artifact_snapshot.content.doc)]}: ${role_title}`.trim();

/** A follow-up's subject, from that of the e-mail it follows. */
export const followupSubject = (subject: string) =>
  `Re: ${subject.replace(/^Application:\s*/i, "")}`.slice(0, LONGEST_SUBJECT);

/**
 * The role may be empty. English then says "this role", while German and Thai drop the whole
 * phrase, because role && … yields the empty string.
 */
const DRAFTS: Record<LanguageCode, (role: string) => string[]> = {
  en: (role) => [
    "Hello,",
    `I’m following up on my application for ${role || "this role"}. I remain interested in the opportunity and would welcome any update when convenient.`,
    "Thank you",
  ],
  // The paragraph begins in lower case, since in German it carries on after the comma of the
  // greeting.
  de: (role) => [
    "Guten Tag,",
    `ich möchte mich nach dem Stand meiner Bewerbung${role && ` um die Stelle „${role}“`} erkundigen. Die Stelle interessiert mich weiterhin, und ich freue mich über eine kurze Rückmeldung.`,
    "Vielen Dank und freundliche Grüße",
  ],
  th: (role) => [
    "เรียน ผู้เกี่ยวข้อง",
    `ขอติดตามผลการสมัครงาน${role && `ตำแหน่ง ${role}`} และยังคงสนใจตำแหน่งนี้ หากมีความคืบหน้า รบกวนแจ้งให้ทราบเมื่อสะดวก`,
    "ขอแสดงความนับถือ",
  ],
};

/** A polite question without a claim, in the language of the application. */
export const followupDraft = ({ role_title, artifact_snapshot }: OpportunityCase) =>
  DRAFTS[languageOfDoc(artifact_snapshot.content.doc)](titleIn(role_title)).join("\n\n");

/**
 * The m flag lets a greeting start any line, so a company name above it does no harm, and the dot
 * stops at the line's end. The lookahead refuses a longer word: "Hi Ida" greets, "Hiring" does
 * not.
 */
const GREETING = /^(?:dear|hello|hi|good|sehr geehrte[rs]?|guten|hallo|liebe[rs]?|เรียน)(?![\p{Ll}\p{M}]).*/imu;

/**
 * An empty greeting means that none was found, and the default of the language steps in. hasLetter
 * decides whether a cover letter is mentioned beside the resume.
 */
const SHORT_FORMS: Record<LanguageCode, (greeting: string, role: string, hasLetter: boolean) => string[]> = {
  en: (greeting, role, hasLetter) => [
    greeting || "Hello,",
    `Please find attached my application${role && ` for the position of ${role}`}, with my resume${hasLetter ? " and cover letter" : ""}. I look forward to your answer.`,
    "Kind regards",
  ],
  de: (greeting, role, hasLetter) => [
    greeting || "Guten Tag,",
    `im Anhang finden Sie meine Bewerbung${role && ` um die Stelle „${role}“`} mit ${hasLetter ? "Lebenslauf und Anschreiben" : "meinem Lebenslauf"}. Ich freue mich auf Ihre Antwort.`,
    "Mit freundlichen Grüßen",
  ],
  // The blank after the role belongs to the optional part, so that without a role no gap is left
  // in the sentence.
  th: (greeting, role, hasLetter) => [
    greeting || "เรียน ผู้เกี่ยวข้อง",
    `ขอส่งใบสมัครงาน${role && `ตำแหน่ง ${role} `}พร้อมแนบเรซูเม่${hasLetter ? "และจดหมายสมัครงาน" : ""}มากับอีเมลนี้ ยินดีให้ข้อมูลเพิ่มเติม`,
    "ขอแสดงความนับถือ",
  ],
};

/** The e-mail that carries the letter, where there is one: it greets whom that greets, and leaves the rest to it. */
export function applicationDraft({ role_title, artifact_snapshot }: OpportunityCase, letter: string): string {
  const { doc } = artifact_snapshot.content;
  const [greeting = ""] = GREETING.exec(letter) ?? [];
  // An empty letter matches no greeting and is not mentioned as attached. The final trim removes
  // the line break that an empty name would leave.
  return `${SHORT_FORMS[languageOfDoc(doc)](greeting.trim(), titleIn(role_title), letter !== "").join("\n\n")}\n${doc.identity.name}`.trim();
}
