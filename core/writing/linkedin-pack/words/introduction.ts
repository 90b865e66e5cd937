// The few words of our own in what the person pastes.
import type { LanguageCode } from "../../../text/language";
import { withArticle } from "../../summary/english";

interface IntroductionWords {
  years(count: number): string;
  openTo(role: string): string;
  worksAs(title: string): string;
  workedAs(title: string): string;
  hasYears(count: number): string;
  seeks(role: string): string;
  further: string;
  skills: string;
  certificates: string;
  languages: string;
}

export const INTRODUCTION: Record<LanguageCode, IntroductionWords> = {
  en: {
    years: (count) => `${count} years of experience`,
    openTo: (role) => `Open to ${role} roles`,
    worksAs: (title) => `I work as ${withArticle(title)}`,
    workedAs: (title) => `Most recently I worked as ${withArticle(title)}`,
    hasYears: (count) => `I have ${count} years of experience in this field.`,
    seeks: (role) => `I am open to ${role} roles.`,
    further: "Other work:",
    skills: "Key skills:",
    certificates: "Certificates:",
    languages: "Languages:",
  },
  de: {
    years: (count) => `${count} Jahre Berufserfahrung`,
    openTo: (role) => `Offen für Stellen als ${role}`,
    worksAs: (title) => `Ich arbeite als ${title}`,
    workedAs: (title) => `Zuletzt war ich ${title}`,
    hasYears: (count) => `In diesem Beruf habe ich ${count} Jahre Erfahrung.`,
    seeks: (role) => `Ich bin offen für Stellen als ${role}.`,
    further: "Weitere Arbeit:",
    skills: "Schwerpunkte:",
    certificates: "Zertifikate:",
    languages: "Sprachen:",
  },
  th: {
    years: (count) => `ประสบการณ์ทำงาน ${count} ปี`,
    openTo: (role) => `เปิดรับงานตำแหน่ง ${role}`,
    worksAs: (title) => `ปัจจุบันทำงานในตำแหน่ง ${title}`,
    workedAs: (title) => `ล่าสุดทำงานในตำแหน่ง ${title}`,
    hasYears: (count) => `มีประสบการณ์ในสายงานนี้ ${count} ปี`,
    seeks: (role) => `เปิดรับงานตำแหน่ง ${role}`,
    further: "ผลงานอื่น:",
    skills: "ทักษะหลัก:",
    certificates: "ใบรับรอง:",
    languages: "ภาษา:",
  },
};
