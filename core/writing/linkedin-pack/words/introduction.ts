// The few words of our own in what the person pastes.
import type { LanguageCode } from "../../../text/language";
import { withArticle } from "../../titles";

interface IntroductionWords {
  openTo(role: string): string;
  worksAs(title: string): string;
  workedAs(title: string): string;
  seeks(role: string): string;
  skills: string;
  certificates: string;
  languages: string;
}

export const INTRODUCTION: Record<LanguageCode, IntroductionWords> = {
  en: {
    openTo: (role) => `Open to ${role} roles`,
    worksAs: (title) => `I work as ${withArticle(title)}`,
    workedAs: (title) => `Most recently I worked as ${withArticle(title)}`,
    seeks: (role) => `I am open to ${role} roles.`,
    skills: "Key skills:",
    certificates: "Certificates:",
    languages: "Languages:",
  },
  de: {
    openTo: (role) => `Offen für Stellen als ${role}`,
    worksAs: (title) => `Ich arbeite als ${title}`,
    workedAs: (title) => `Zuletzt war ich ${title}`,
    seeks: (role) => `Ich bin offen für Stellen als ${role}.`,
    skills: "Schwerpunkte:",
    certificates: "Zertifikate:",
    languages: "Sprachen:",
  },
  th: {
    openTo: (role) => `เปิดรับงานตำแหน่ง ${role}`,
    worksAs: (title) => `ปัจจุบันทำงานในตำแหน่ง ${title}`,
    workedAs: (title) => `ล่าสุดทำงานในตำแหน่ง ${title}`,
    seeks: (role) => `เปิดรับงานตำแหน่ง ${role}`,
    skills: "ทักษะหลัก:",
    certificates: "ใบรับรอง:",
    languages: "ภาษา:",
  },
};
