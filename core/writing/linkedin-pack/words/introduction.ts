// The few words of our own in what the person pastes.
import type { LanguageCode } from "../../../contract/language";
import { articleFor } from "../../wording/english/words";

export interface IntroductionWords {
  years(count: number): string;
  openTo(role: string): string;
  worksAs(title: string): string;
  workedAs(title: string): string;
  /** Each of the employers comes with its preposition. */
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

export const INTRODUCTION: Record<LanguageCode, IntroductionWords> = {
  en: {
    years: (count) => `${count} years of work experience`,
    openTo: (role) => `Open to ${role} roles`,
    worksAs: (title) => `I work as ${asA(title)}`,
    workedAs: (title) => `Most recently I worked as ${asA(title)}`,
    workedAt: (employers) => `I have also worked ${employers}`,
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
    years: (count) => `${count} Jahre Berufserfahrung`,
    openTo: (role) => `Offen für Stellen als ${role}`,
    worksAs: (title) => `Ich arbeite als ${title}`,
    workedAs: (title) => `Zuletzt war ich ${title}`,
    workedAt: (employers) => `Außerdem habe ich ${employers} gearbeitet`,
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
    years: (count) => `ประสบการณ์ทำงาน ${count} ปี`,
    openTo: (role) => `เปิดรับงานตำแหน่ง ${role}`,
    worksAs: (title) => `ปัจจุบันทำงานในตำแหน่ง ${title}`,
    workedAs: (title) => `ล่าสุดทำงานในตำแหน่ง ${title}`,
    workedAt: (employers) => `และเคยทำงาน${employers}`,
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
