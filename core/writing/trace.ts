// Looks for every fact in the résumés as they stand now, the person's edits included.
import type { DocsTrace, ResumeDeliverable } from "../contract/deliverable";
import { nameOf } from "../evidence/entries";
import { entriesOf, type FactEntry, type Facts, type Statement } from "../evidence/facts";
import { printedDates } from "../evidence/printed-dates";
import { saysAll } from "../evidence/told-already";
import type { LanguageCode } from "../text/language";
import { lettersOf, shortened } from "../text/words";
import { termsIn } from "./lines";
import { contactOf } from "./resume/lists";
import { textsOfDoc } from "./resume/texts";

/**
 * The order of the keys is the order of the groups shown. Each key has to match one in the points
 * of traceOf, because a group without points is dropped silently.
 */
const LABELS = {
  contact: { en: "Contact details", de: "Kontaktdaten", th: "ข้อมูลติดต่อ" },
  timeline: { en: "Roles and their dates", de: "Stationen und Zeitangaben", th: "ตำแหน่งและวันที่" },
  evidence: { en: "Work that you confirmed", de: "Bestätigte Nachweise", th: "งานที่คุณยืนยัน" },
  answers: { en: "Your answers about your work", de: "Antworten zu Ihrer Arbeit", th: "คำตอบเกี่ยวกับงานของคุณ" },
  education: { en: "Education and certificates", de: "Ausbildung und Zertifikate", th: "การศึกษาและใบรับรอง" },
  skills: { en: "Skills", de: "Kenntnisse", th: "ทักษะ" },
} satisfies Record<string, Record<LanguageCode, string>>;

/**
 * Prepares a résumé once, so that all facts can be looked up in it without reading its document
 * again.
 */
function searchable(resume: ResumeDeliverable, skills: readonly string[]) {
  const texts = textsOfDoc(resume.content.doc);
  // Joined into one string, a fact that runs over two neighbouring texts can still match, whereas
  // saysAll below looks at one text at a time.
  const letters = lettersOf(texts.join(" "));
  const skillsShown = new Set(termsIn(texts.join("\n"), skills));
  // "I did my diploma" may stand there without the "I", and a certificate behind its year.
  const has = (fact: string) => letters.includes(lettersOf(fact)) || texts.some((text) => saysAll(text, fact));
  return { ...resume, skillsShown, has };
}

type Searchable = ReturnType<typeof searchable>;
type Point = [label: string, isIn: (resume: Searchable) => boolean];

const plainly = (text: string): Point => [text, ({ has }) => has(text)];

/** As it was written for this résumé, or in the person's own words. */
function holds({ content, has, language }: Searchable, { claim, cardId, languages }: Statement): boolean {
  // A statement without a card id gets no written claims. Without that check it would match every
  // claim that has no id either.
  const written = content.claims.filter((one) => cardId && one.cardId === cardId).map(({ text }) => text);
  // A résumé in a language that the statement is not meant for cannot lose it, so it counts as
  // holding it.
  return !languages.includes(language) || [claim, ...written].some(has);
}

/** A fact counts as found when every résumé that may use it has it. */
export function traceOf(
  facts: Facts,
  resumes: ResumeDeliverable[],
  reader: LanguageCode,
  today: Date,
): DocsTrace["groups"] {
  // Both the employer, or the title where there is none, and the dates must be there. The dates
  // are compared as they are printed in the résumé's own language, so changing only a year already
  // makes the entry count as lost.
  const entry = (one: FactEntry): Point => [
    nameOf(one),
    ({ has, language }) =>
      has(one.organisation || one.title) && has(printedDates(one.period, { own: facts.language, language, today })),
  ];
  const statements = [...entriesOf(facts).flatMap((one) => one.statements), ...facts.further];
  const skills = facts.skills.map(({ name }) => name);
  // An answer is not searched for by its wording: its key must be among the answers that the
  // résumé used, and the statement it belongs to must still be held.
  const points: Record<string, Point[]> = {
    contact: contactOf(facts).map(plainly),
    timeline: facts.roles.filter(nameOf).map(entry),
    evidence: statements.map((statement) => [statement.claim, (resume) => holds(resume, statement)]),
    answers: statements.flatMap((statement) =>
      statement.answers.map(
        ({ key, answer }): Point => [
          answer,
          (resume) => holds(resume, statement) && resume.content.answers.some((used) => used.key === key),
        ],
      ),
    ),
    education: [...facts.education.filter(nameOf).map(entry), ...facts.certificates.map(plainly)],
    skills: skills.map((name) => [name, ({ has, skillsShown }) => skillsShown.has(name) || has(name)]),
  };
  const searched = resumes.map((resume) => searchable(resume, skills));
  return Object.entries(LABELS).flatMap(([id, labels]) => {
    // Only the label is shortened. The check was built from the full text and still searches for
    // all of it.
    const items = (points[id] ?? []).map(([label, isIn]) => ({
      label: shortened(label),
      found: searched.every(isIn),
    }));
    const found = items.filter((item) => item.found).length;
    // With no résumés, every() is true for each item and all facts would count as found, so the
    // group is left out instead. Of four items with one lost, a group reports found 3 and total 4.
    return items.length && searched.length ? { id, label: labels[reader], found, total: items.length, items } : [];
  });
}
