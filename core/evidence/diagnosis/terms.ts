// The material against what the postings for the target role ask for.
import { skillName, skillsShownIn, type Term } from "../demand";
import { languageOfReading } from "../gather";
import { listed } from "../quoting";
import type { Finding, Question, Subject } from "./finding";

const MOST_NAMED = 4;
const MOST_ASKED = 3;
/** Seven full pages. */
const LONGEST_SEARCHED = 25_000;

export interface Coverage {
  shown: Term[];
  /** Of those, what stands in a list and in no line. */
  onlyListed: Term[];
  lacking: Term[];
}

export function coverageOf({ reading, cards, demand }: Subject): Coverage {
  const told = cards
    .flatMap(({ claim, technology }) => [claim, ...technology])
    .join("\n")
    .slice(0, LONGEST_SEARCHED);
  const inLines = skillsShownIn(told);
  const inResume = skillsShownIn(reading.lines.join("\n").slice(0, LONGEST_SEARCHED));
  const inList = skillsShownIn(
    reading.skills
      .map(({ text }) => text)
      .join(", ")
      .slice(0, LONGEST_SEARCHED),
  );
  const shown = demand.terms.filter(({ skill }) => inLines(skill) || inResume(skill));
  return {
    shown,
    onlyListed: shown.filter(({ skill }) => inList(skill) && !inLines(skill)),
    lacking: demand.terms.filter((term) => !shown.includes(term)),
  };
}

export const namesOf = (terms: readonly Term[], { language }: Subject) =>
  listed(
    terms.slice(0, MOST_NAMED).map(({ skill }) => skillName(skill, language)),
    language,
  );

export const termFindings = (subject: Subject, coverage: Coverage): Finding[] => [
  ...lackingTerms(subject, coverage),
  ...onlyListedTerms(subject, coverage),
];

function lackingTerms(subject: Subject, { shown, lacking }: Coverage): Finding[] {
  if (!lacking.length) return [];
  const { demand, language, quote } = subject;
  const [role, names, all] = [quote(demand.role), namesOf(lacking, subject), demand.postings];
  const counted = lacking
    .slice(0, MOST_NAMED)
    .map(({ skill, postings }) => `${skillName(skill, language)} (${postings})`)
    .join(", ");
  const { ask, ...words } = {
    en: {
      title: `Terms that postings for ${role} ask for are missing`,
      detail: `Of ${all} postings in our feed, this many ask for what your material does not name: ${counted}.`,
      fix: `If you have worked with ${names}, say where. Leave out what you have not.`,
      ask: (name: string) =>
        `Postings for ${role} often ask for ${name}. Do you have experience with it, and from where?`,
    },
    de: {
      title: `Begriffe aus den Anzeigen für ${role} fehlen`,
      detail: `Von ${all} Anzeigen in unserer Stellenliste verlangen so viele, was Ihre Unterlagen nicht nennen: ${counted}.`,
      fix: `Wenn Sie Erfahrung mit ${names} haben, sagen Sie, woher. Lassen Sie weg, was nicht zutrifft.`,
      ask: (name: string) => `Anzeigen für ${role} verlangen oft ${name}. Haben Sie damit Erfahrung, und woher?`,
    },
    th: {
      title: `ขาดคำที่ประกาศงาน ${role} ต้องการ`,
      detail: `จากประกาศงาน ${all} รายการในระบบ จำนวนที่ต้องการสิ่งที่ข้อมูลของคุณไม่ได้ระบุคือ ${counted}`,
      fix: `หากคุณมีประสบการณ์ด้าน ${names} โปรดระบุว่าจากที่ใด และไม่ต้องใส่สิ่งที่ไม่เคยทำ`,
      ask: (name: string) => `ประกาศงาน ${role} มักต้องการ ${name} คุณมีประสบการณ์ด้านนี้หรือไม่ และจากที่ใด`,
    },
  }[language];
  const own = languageOfReading(subject.reading);
  const questions = lacking.slice(0, MOST_ASKED).map(
    ({ skill }): Question => ({
      kind: "skill",
      text: ask(skillName(skill, language)),
      topic: { kind: "skill", name: skillName(skill, own) },
    }),
  );
  return [{ severity: lacking.length > 2 * shown.length ? "high" : "medium", ...words, questions }];
}

function onlyListedTerms(subject: Subject, { onlyListed }: Coverage): Finding[] {
  const [role] = subject.jobs;
  if (!onlyListed.length || !role) return [];
  const names = namesOf(onlyListed, subject);
  const words = {
    en: {
      title: "Wanted skills that stand only in your list",
      detail: `You list ${names}, but no line about your work shows you using ${onlyListed.length === 1 ? "it" : "them"}.`,
      fix: `Name ${names} in the lines of the jobs where that is true.`,
    },
    de: {
      title: "Gefragte Kenntnisse, die nur in Ihrer Liste stehen",
      detail: `Sie nennen ${names}, aber keine Zeile zu Ihrer Arbeit zeigt den Einsatz.`,
      fix: `Nennen Sie ${names} in den Zeilen der Stationen, für die das zutrifft.`,
    },
    th: {
      title: "ทักษะที่เป็นที่ต้องการแต่มีอยู่เพียงในรายการ",
      detail: `คุณระบุ ${names} แต่ไม่มีบรรทัดใดในประวัติงานที่แสดงว่าคุณได้ใช้`,
      fix: `ระบุ ${names} ในบรรทัดของตำแหน่งที่คุณได้ใช้จริง`,
    },
  }[subject.language];
  return [{ severity: "low", ...words }];
}
