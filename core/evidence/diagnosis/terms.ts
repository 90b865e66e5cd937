// The material against what the postings for the target role ask for.

import { oneOrMany } from "../../text/plural";
import { closeTo } from "../../trades/skills/kin";
import { mentionsIn, skillName, skillOf } from "../../trades/skills/vocabulary";
import { shownByTitles, skillsShownIn, type Term } from "../demand";
import { languageOfReading } from "../gather";
import { listed } from "../quoting";
import type { Finding, Question, Subject } from "./finding";

const MOST_NAMED = 4;
const MOST_ASKED = 2;
const MOST_LISTED = 200;
/** Seven full pages. */
const LONGEST_SEARCHED = 25_000;

const OF = { en: "of", de: "von", th: "จาก" };

export interface Coverage {
  /** In the person's own word, where their list of skills has one. */
  shown: string[];
  /** Of those, what stands in the list and in no line. */
  onlyListed: string[];
  /** Not shown, but the material names something close `to` it. */
  close: { term: Term; to: string }[];
  lacking: Term[];
}

export function coverageOf({ reading, jobs, cards, demand, language }: Subject): Coverage {
  const searched = (lines: readonly string[]) => skillsShownIn(lines.join("\n").slice(0, LONGEST_SEARCHED));
  const inLines = searched(cards.flatMap(({ claim, technology }) => [claim, ...technology]));
  const inResume = searched(reading.lines);
  const goesWithoutSaying = shownByTitles(jobs.map(({ title }) => title));
  const inList = new Map(reading.skills.slice(0, MOST_LISTED).map(({ text }) => [skillOf(text), text]));
  const shown = demand.terms.filter(({ skill }) => inLines(skill) || inResume(skill));
  const unshown = demand.terms.filter((term) => !shown.includes(term) && !goesWithoutSaying.has(term.skill.name));
  const closeSkills = closeTo(mentionsIn(reading.lines.join("\n").slice(0, LONGEST_SEARCHED)));
  const close = unshown.flatMap((term) => {
    const to = closeSkills.get(term.skill);
    return to ? { term, to } : [];
  });
  return {
    shown: shown.map(({ skill }) => inList.get(skill) ?? skillName(skill, language)),
    onlyListed: shown.flatMap(({ skill }) =>
      inLines(skill) || goesWithoutSaying.has(skill.name) ? [] : (inList.get(skill) ?? []),
    ),
    close,
    lacking: unshown.filter((term) => !close.some((one) => one.term === term)),
  };
}

export const namesOf = (names: readonly string[], { language }: Subject) =>
  listed(names.slice(0, MOST_NAMED), language);

export const termFindings = (subject: Subject, coverage: Coverage): Finding[] => [
  ...lackingTerms(subject, coverage),
  ...closeTerms(subject, coverage),
  ...onlyListedTerms(subject, coverage),
];

function lackingTerms(subject: Subject, { shown, lacking }: Coverage): Finding[] {
  if (!lacking.length) return [];
  const { demand, language, quote } = subject;
  const [role, names, all] = [
    quote(demand.role),
    namesOf(
      lacking.map(({ skill }) => skillName(skill, language)),
      subject,
    ),
    demand.postings,
  ];
  const counted = lacking
    .slice(0, MOST_NAMED)
    .map(({ skill, postings }) => `${skillName(skill, language)} (${postings} ${OF[language]} ${all})`)
    .join(", ");
  const related = demand.relatedTitle && quote(demand.relatedTitle);
  const { ask, ...words } = {
    en: {
      title: `Terms that postings for ${role} ask for are missing`,
      detail: `${demand.areSamples ? "The sample postings" : "Postings"} in our feed ask for what your material does not name: ${counted}.${related ? ` Few bear your exact title, so we read related ones such as ${related}.` : ""}`,
      fix: `If you have worked with ${names}, say where. Leave out what you have not.`,
      ask: (name: string) =>
        `Postings for ${role} often ask for ${name}. If you have experience with it, where did you get it?`,
    },
    de: {
      title: `Begriffe aus den Anzeigen für ${role} fehlen`,
      detail: `${demand.areSamples ? "Die Beispielanzeigen" : "Anzeigen"} in unserer Stellenliste verlangen, was Ihre Unterlagen nicht nennen: ${counted}.${related ? ` Kaum eine trägt genau diesen Titel; gelesen haben wir verwandte wie ${related}.` : ""}`,
      fix: `Wenn Sie Erfahrung mit ${names} haben, sagen Sie, woher. Lassen Sie weg, was nicht zutrifft.`,
      ask: (name: string) => `Anzeigen für ${role} verlangen oft ${name}. Wenn Sie damit Erfahrung haben: woher?`,
    },
    th: {
      title: `ขาดคำที่ประกาศงาน ${role} ต้องการ`,
      detail: `ประกาศงาน${demand.areSamples ? "ตัวอย่าง" : ""}ในระบบต้องการสิ่งที่ข้อมูลของคุณไม่ได้ระบุ ได้แก่ ${counted}${related ? ` มีประกาศน้อยที่ใช้ชื่อตำแหน่งนี้ เราจึงอ่านประกาศที่ใกล้เคียง เช่น ${related}` : ""}`,
      fix: `หากคุณมีประสบการณ์ด้าน ${names} โปรดระบุว่าจากที่ใด และไม่ต้องใส่สิ่งที่ไม่เคยทำ`,
      ask: (name: string) => `ประกาศงาน ${role} มักต้องการ ${name} หากคุณมีประสบการณ์ด้านนี้ ได้มาจากที่ใด`,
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
  const topic = { kind: "other", about: `terms lacking for ${demand.role}` } as const;
  return [{ severity: shown.length ? "medium" : "high", ...words, topic, questions }];
}

function closeTerms({ demand, language, quote }: Subject, { close }: Coverage): Finding[] {
  if (!close.length) return [];
  const role = quote(demand.role);
  const pairs = close
    .slice(0, MOST_NAMED)
    .map(({ term, to }) => `${skillName(term.skill, language)} (${to})`)
    .join(", ");
  const words = {
    en: {
      title: `Postings for ${role} ask for skills that are close to yours`,
      detail: `You name something close, but not the skill itself: ${pairs}.`,
      fix: "Where you have the skill they ask for as well, name it in their words.",
    },
    de: {
      title: `Anzeigen für ${role} verlangen Kenntnisse, die Ihren nahekommen`,
      detail: `Sie nennen Verwandtes, aber nicht die Kenntnis selbst: ${pairs}.`,
      fix: "Wenn Sie auch das Gefragte können, nennen Sie es mit dem Wort der Anzeigen.",
    },
    th: {
      title: `ประกาศงาน ${role} ต้องการทักษะที่ใกล้เคียงกับของคุณ`,
      detail: `คุณระบุสิ่งที่ใกล้เคียง แต่ยังไม่ใช่ทักษะนั้นโดยตรง: ${pairs}`,
      fix: "หากคุณมีทักษะที่ประกาศต้องการด้วย โปรดระบุด้วยคำเดียวกับในประกาศ",
    },
  }[language];
  return [{ severity: "low", ...words, topic: { kind: "other", about: `terms close for ${demand.role}` } }];
}

function onlyListedTerms(subject: Subject, { onlyListed }: Coverage): Finding[] {
  if (!onlyListed.length || !subject.jobs.length) return [];
  const names = namesOf(onlyListed, subject);
  const words = {
    en: {
      title: "Wanted skills that stand only in your list",
      detail: `You list ${names}, but no line about your work shows you using ${oneOrMany(onlyListed.length, "it", "them")}.`,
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
  return [{ severity: "low", ...words, topic: { kind: "other", about: "terms only listed" } }];
}
