// The few words of our own in what the person pastes.
import type { LanguageCode } from "../../../contract/language";
import { articleFor } from "../../wording/english/words";

export interface IntroductionWords {
  at(title: string, employer: string): string;
  years(count: number): string;
  openTo(role: string): string;
  worksAs(title: string, employer: string): string;
  workedAs(title: string, employer: string): string;
  workedAt(employers: string): string;
  hasYears(count: number): string;
  seeks(role: string): string;
  results: string;
  duties: string;
  skills: string;
  education: string;
  certificates: string;
  languages: string;
}

const withArticle = (title: string) => [articleFor(title.split(" ")[0] ?? ""), title].filter(Boolean).join(" ");
/** "Head of Sales" takes no article. */
const asA = (title: string) => (/^(?:head|chief|vp|vice|director of)\b/i.test(title) ? title : withArticle(title));
const behind = (word: string, name: string) => (name ? ` ${word} ${name}` : "");
/** "Ltd." ends its sentence by itself. */
const sentence = (text: string) => (text.endsWith(".") ? text : `${text}.`);

export const INTRODUCTION: Record<LanguageCode, IntroductionWords> = {
  en: {
    at: (title, employer) => title + behind("at", employer),
    years: (count) => `${count} years of work experience`,
    openTo: (role) => `Open to ${role} roles`,
    worksAs: (title, employer) => sentence(`I work as ${asA(title)}${behind("at", employer)}`),
    workedAs: (title, employer) => sentence(`Most recently I worked as ${asA(title)}${behind("at", employer)}`),
    workedAt: (employers) => sentence(`I have also worked at ${employers}`),
    hasYears: (count) => `Altogether I bring ${count} years of work experience.`,
    seeks: (role) => `I am open to ${role} roles.`,
    results: "Some results of my work:",
    duties: "Some of my work:",
    skills: "Key skills:",
    education: "Education:",
    certificates: "Certificates:",
    languages: "Languages:",
  },
  de: {
    at: (title, employer) => title + behind("bei", employer),
    years: (count) => `${count} Jahre Berufserfahrung`,
    openTo: (role) => `Offen für Stellen als ${role}`,
    worksAs: (title, employer) => sentence(`Ich arbeite als ${title}${behind("bei", employer)}`),
    workedAs: (title, employer) => sentence(`Zuletzt war ich als ${title}${behind("bei", employer)} tätig`),
    workedAt: (employers) => sentence(`Weitere Stationen: ${employers}`),
    hasYears: (count) => `Insgesamt bringe ich ${count} Jahre Berufserfahrung mit.`,
    seeks: (role) => `Ich bin offen für Stellen als ${role}.`,
    results: "Einige Ergebnisse meiner Arbeit:",
    duties: "Aus meiner Arbeit:",
    skills: "Schwerpunkte:",
    education: "Ausbildung:",
    certificates: "Zertifikate:",
    languages: "Sprachen:",
  },
  th: {
    at: (title, employer) => title + behind("ที่", employer),
    years: (count) => `ประสบการณ์ทำงาน ${count} ปี`,
    openTo: (role) => `เปิดรับงานตำแหน่ง ${role}`,
    worksAs: (title, employer) => `ปัจจุบันทำงานในตำแหน่ง ${title}${behind("ที่", employer)}`,
    workedAs: (title, employer) => `ล่าสุดทำงานในตำแหน่ง ${title}${behind("ที่", employer)}`,
    workedAt: (employers) => `และเคยทำงานที่ ${employers}`,
    hasYears: (count) => `รวมประสบการณ์ทำงาน ${count} ปี`,
    seeks: (role) => `เปิดรับงานตำแหน่ง ${role}`,
    results: "ตัวอย่างผลงาน:",
    duties: "ตัวอย่างงานที่ทำ:",
    skills: "ทักษะหลัก:",
    education: "การศึกษา:",
    certificates: "ใบรับรอง:",
    languages: "ภาษา:",
  },
};
