// The few words of our own in what the person pastes.
import type { LanguageCode } from "../../../text/language";

interface IntroductionWords {
  /**
   * A phrase without a full stop, fit for a headline; the next one says the same as a whole
   * sentence for running text.
   */
  openTo(role: string): string;
  seeks(role: string): string;
  /** Above what is told without its job. */
  fromWork: string;
  skills: string;
  certificates: string;
  languages: string;
}

/**
 * What is pasted follows the language of the person's own sentences, which can differ from that of
 * the advice, so these words are kept apart from it.
 */
export const INTRODUCTION: Record<LanguageCode, IntroductionWords> = {
  en: {
    openTo: (role) => `Open to ${role} roles`,
    seeks: (role) => `I am open to ${role} roles.`,
    fromWork: "From my work:",
    skills: "Key skills:",
    certificates: "Certificates:",
    languages: "Languages:",
  },
  de: {
    openTo: (role) => `Offen für Stellen als ${role}`,
    seeks: (role) => `Ich bin offen für Stellen als ${role}.`,
    fromWork: "Aus meiner Arbeit:",
    skills: "Schwerpunkte:",
    certificates: "Zertifikate:",
    languages: "Sprachen:",
  },
  th: {
    openTo: (role) => `เปิดรับงานตำแหน่ง ${role}`,
    // Equal to the phrase above: Thai needs neither a subject nor a full stop here.
    seeks: (role) => `เปิดรับงานตำแหน่ง ${role}`,
    fromWork: "ตัวอย่างจากงานที่ทำ:",
    skills: "ทักษะหลัก:",
    certificates: "ใบรับรอง:",
    languages: "ภาษา:",
  },
};
