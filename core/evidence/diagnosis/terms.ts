// The material against what the postings for the target role ask for.

import { occupationOf } from "../../trades/occupations";
import { skillName, skillOf } from "../../trades/skills/vocabulary";
import { shownByTitles, skillsShownIn, skillsTouchedIn, type Term } from "../demand";
import { languageOfReading } from "../gather";
import { listed } from "../quoting";
import type { Finding, Question, Subject } from "./finding";

const MOST_NAMED = 4;
const MOST_LISTED = 200;
/** Seven full pages. */
const LONGEST_SEARCHED = 25_000;

export interface Coverage {
  /** In the person's own word, where their list of skills has one. */
  shown: string[];
  /** Nothing in the material comes near them, and the person's trade does not bring them along. */
  lacking: Term[];
}

export function coverageOf({ reading, jobs, cards, demand, language }: Subject): Coverage {
  // Related work is other work: a receptionist in a surgery draws no blood.
  if (demand.relatedTitle) return { shown: [], lacking: [] };
  const text = [...reading.lines, ...cards.map(({ claim }) => claim)].join("\n").slice(0, LONGEST_SEARCHED);
  const [isShown, isTouched] = [skillsShownIn(text), skillsTouchedIn(text)];
  const titles = jobs.map(({ title }) => title);
  const byTitle = shownByTitles(titles);
  const trade = occupationOf(demand.role);
  const isOwnTrade = titles.some((title) => title.startsWith(demand.role) || (trade && occupationOf(title) === trade));
  // Who is in the trade does its work every day. Only a product or a certificate is something that one may lack.
  const goesWithoutSaying = ({ skill }: Term) =>
    byTitle.has(skill.name) || (isOwnTrade && !skill.isProduct && !skill.isPaper);
  const inList = new Map(reading.skills.slice(0, MOST_LISTED).map(({ text }) => [skillOf(text), text]));
  return {
    shown: demand.terms
      .filter(({ skill }) => isShown(skill))
      .map(({ skill }) => inList.get(skill) ?? skillName(skill, language)),
    lacking: demand.terms.filter((term) => !isShown(term.skill) && !goesWithoutSaying(term) && !isTouched(term.skill)),
  };
}

export const namesOf = (names: readonly string[], { language }: Subject) =>
  listed(names.slice(0, MOST_NAMED), language);

/** Whose postings they are: invented ones say nothing about the market. */
export function postingsOf({ demand, language, quote }: Subject): string {
  const role = quote(demand.role);
  return {
    en: `${demand.areSamples ? "sample postings" : "postings"} for ${role}`,
    de: `${demand.areSamples ? "Beispielanzeigen" : "Anzeigen"} für ${role}`,
    th: `ประกาศงาน${demand.areSamples ? "ตัวอย่าง" : ""} ${role}`,
  }[language];
}

/** One question is asked, about what most of them want. */
export function termFindings(subject: Subject, { lacking }: Coverage): Finding[] {
  const [first] = lacking;
  if (!first) return [];
  const { demand, language } = subject;
  const [postings, all] = [postingsOf(subject), demand.postings];
  const nameOf = ({ skill }: Term) => skillName(skill, language);
  const names = namesOf(lacking.map(nameOf), subject);
  const counted = listed(
    lacking.slice(0, MOST_NAMED).map((term) => `${nameOf(term)} (${term.postings})`),
    language,
  );
  const { ask, ...words } = {
    en: {
      title: `Asked for in ${postings}, and not in your resume`,
      detail: `Of the ${all} that we read in our job list, some ask for ${counted}.`,
      fix: `If you have worked with ${names}, say where. Leave out what you have not.`,
      ask: `${first.postings} of ${all} ${postings} ask for ${nameOf(first)}. ${first.skill.isPaper ? "Do you hold it, and since when?" : "Do you have experience with it, and from where?"}`,
    },
    de: {
      title: `In ${postings} gefragt, in Ihrem Lebenslauf nicht genannt`,
      detail: `Von den ${all}, die wir in unserer Stellenliste gelesen haben, verlangen manche ${counted}.`,
      fix: `Wenn Sie Erfahrung mit ${names} haben, schreiben Sie, woher. Lassen Sie weg, was nicht zutrifft.`,
      ask: `${first.postings} von ${all} ${postings} verlangen ${nameOf(first)}. ${first.skill.isPaper ? "Haben Sie das, und seit wann?" : "Haben Sie damit Erfahrung, und woher?"}`,
    },
    th: {
      title: `${postings} ต้องการ แต่เรซูเม่ของคุณไม่ได้ระบุ`,
      detail: `จาก ${all} ประกาศที่เราอ่านในระบบ บางส่วนต้องการ ${counted}`,
      fix: `หากคุณมีประสบการณ์ด้าน ${names} โปรดระบุว่าจากที่ใด และไม่ต้องใส่สิ่งที่ไม่เคยทำ`,
      ask: `${postings} ${first.postings} จาก ${all} รายการต้องการ ${nameOf(first)} ${first.skill.isPaper ? "คุณมีหรือไม่ ตั้งแต่เมื่อใด" : "คุณมีประสบการณ์ด้านนี้หรือไม่ จากที่ใด"}`,
    },
  }[language];
  const name = skillName(first.skill, languageOfReading(subject.reading));
  const question: Question = { kind: "skill", text: ask, topic: { kind: "skill", name } };
  return [
    {
      severity: demand.areSamples ? "low" : "medium",
      ...words,
      mendedBy: "answer",
      topic: { kind: "skills" },
      questions: [question],
    },
  ];
}
