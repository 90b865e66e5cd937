// The few words of our own in what the person pastes.
import type { LanguageCode } from "../../../text/language";

interface IntroductionWords {
  openTo(role: string): string;
  seeks(role: string): string;
  skills: string;
  certificates: string;
  languages: string;
}

export const INTRODUCTION: Record<LanguageCode, IntroductionWords> = {
  en: {
    openTo: (role) => `Open to ${role} roles`,
    seeks: (role) => `I am open to ${role} roles.`,
    skills: "Key skills:",
    certificates: "Certificates:",
    languages: "Languages:",
  },
  de: {
    openTo: (role) => `Offen für Stellen als ${role}`,
    seeks: (role) => `Ich bin offen für Stellen als ${role}.`,
    skills: "Schwerpunkte:",
    certificates: "Zertifikate:",
    languages: "Sprachen:",
  },
  th: {
    openTo: (role) => `เปิดรับงานตำแหน่ง ${role}`,
    seeks: (role) => `เปิดรับงานตำแหน่ง ${role}`,
    skills: "ทักษะหลัก:",
    certificates: "ใบรับรอง:",
    languages: "ภาษา:",
  },
};
