// The few words of our own in what the person pastes.
import type { LanguageCode } from "../../../text/language";
import { withArticle } from "../../titles";

interface IntroductionWords {
  openTo(role: string): string;
  workedAs(title: string): string;
  seeks(role: string): string;
  skills: string;
  certificates: string;
  languages: string;
}

export const INTRODUCTION: Record<LanguageCode, IntroductionWords> = {
  en: {
    openTo: (role) => `Open to ${role} roles`,
    workedAs: (title) => `Most recently I worked as ${withArticle(title)}`,
    seeks: (role) => `I am open to ${role} roles.`,
    skills: "Key skills:",
    certificates: "Certificates:",
    languages: "Languages:",
  },
  de: {
    openTo: (role) => `Offen für Stellen als ${role}`,
    workedAs: (title) => `Zuletzt war ich ${title}`,
    seeks: (role) => `Ich bin offen für Stellen als ${role}.`,
    skills: "Schwerpunkte:",
    certificates: "Zertifikate:",
    languages: "Sprachen:",
  },
  th: {
    openTo: (role) => `เปิดรับงานตำแหน่ง ${role}`,
    workedAs: (title) => `ล่าสุดทำงานในตำแหน่ง ${title}`,
    seeks: (role) => `เปิดรับงานตำแหน่ง ${role}`,
    skills: "ทักษะหลัก:",
    certificates: "ใบรับรอง:",
    languages: "ภาษา:",
  },
};
