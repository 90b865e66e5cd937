/*
 * Lists engineering trades, together with workplace safety roles, as read-only rows of titles,
 * fields of work and neighbouring trades. Each row separates what a person is called, in the
 * language strings, from what the field is called, in `work`, so "mechanical engineer" and
 * "mechanical engineering" are found in different places. The module does no matching itself; it
 * only exposes the record. Its `near` names mix keys from this record with names that are not in
 * it, so following them takes a wider lookup than this object.
 */
import type { TradeRow } from "../trade";

/**
 * Generic terms are given to one row: "design engineer" as a title, and "engineering" and
 * "วิศวกรรม" as `work`, all belong to "mechanical engineer". Since "engineering" is also part of
 * "electrical engineering" and "chemical engineering", comparing by containment would draw those
 * fields to the mechanical row. Spelling variants are listed one by one, for example "จป.วิชาชีพ"
 * and "จป วิชาชีพ", or "adviser" and "advisor", so exact comparison works without rules for
 * punctuation or spelling. "biomedical engineer" lacks `fr`, `es` and `shows`, so these need a
 * check before use. `Readonly` guards only the top-level keys, and only at compile time.
 */
export const ENGINEERING: Readonly<Record<string, TradeRow>> = {
  "mechanical engineer": {
    en: `
      mechanical engineer, mechanical design engineer, design engineer, automotive engineer, aerospace engineer,
      aeronautical engineer, head of engineering, R&D engineer, product development engineer, naval architect,
      materials engineer, stress engineer, thermal engineer, application engineer, CAE engineer`,
    de: `
      Konstrukteur, Maschinenbauingenieur, Entwicklungsingenieur, Konstruktionsingenieur, Berechnungsingenieur,
      Maschinenbautechniker, Fahrzeugingenieur, Luft- und Raumfahrtingenieur, Ingenieur Maschinenbau,
      Schiffbauingenieur, Leiter Konstruktion, Versuchsingenieur, Werkstoffingenieur`,
    th: "วิศวกรเครื่องกล, วิศวกรออกแบบเครื่องกล, วิศวกรออกแบบ, วิศวกรยานยนต์, วิศวกรวัสดุ",
    fr: "ingénieur mécanique",
    es: "ingeniero mecánico",
    work: {
      en: "mechanical engineering, design engineering, engineering, aerospace engineering",
      de: "Maschinenbau, Konstruktion, Fahrzeugtechnik, Luft- und Raumfahrttechnik",
      th: "วิศวกรรมเครื่องกล, วิศวกรรม",
    },
    near: ["quality engineer", "electrical engineer"],
    shows: ["Mechanical engineering"],
  },
  "electrical engineer": {
    en: `
      electrical engineer, electronics engineer, electronic engineer, automation engineer, control engineer,
      controls engineer, power engineer, hardware engineer, electrical design engineer, PLC programmer,
      robotics engineer, instrumentation engineer, RF engineer, semiconductor engineer, embedded engineer,
      embedded systems engineer, energy engineer, electrical project engineer, telecommunications engineer,
      communications engineer, ceramic engineer, computer engineer`,
    de: `
      Elektroingenieur, Ingenieur Elektrotechnik, Projektingenieur Elektrotechnik, Automatisierungsingenieur,
      Elektroplaner, SPS-Programmierer, Elektrokonstrukteur, Hardwareentwickler, Energieingenieur,
      Nachrichtentechniker, Projektingenieur Automatisierung, Robotikingenieur, Leitung Elektroplanung`,
    th: "วิศวกรไฟฟ้า, วิศวกรระบบอัตโนมัติ, วิศวกรอิเล็กทรอนิกส์, วิศวกรหุ่นยนต์, วิศวกรโทรคมนาคม",
    fr: "ingénieur électricien, automaticien",
    es: "ingeniero eléctrico, ingeniero electrónico",
    work: {
      en: "electrical engineering, electrical, electronics, automation",
      de: "Elektrotechnik, Automatisierungstechnik, Elektroplanung",
      th: "วิศวกรรมไฟฟ้า",
    },
    near: ["electrician", "electronics technician"],
    shows: ["Electrical engineering"],
  },
  "chemical engineer": {
    en: `
      chemical engineer, process safety engineer, petroleum engineer, mining engineer, metallurgist,
      biotechnology engineer, bioprocess engineer, reservoir engineer, nuclear engineer`,
    de: `
      Verfahrensingenieur, Chemieingenieur, Verfahrenstechniker, Bergbauingenieur, Metallurge,
      Projektingenieur Verfahrenstechnik, Biotechnologe`,
    th: "วิศวกรเคมี, วิศวกรปิโตรเลียม, วิศวกรเหมืองแร่",
    fr: "ingénieur chimiste, ingénieur procédés",
    es: "ingeniero químico",
    work: { en: "chemical engineering", de: "Verfahrenstechnik, Chemieingenieurwesen", th: "วิศวกรรมเคมี" },
    near: ["production engineer", "chemist"],
    shows: ["Process engineering"],
  },
  "biomedical engineer": {
    en: "biomedical engineer, medical device engineer, clinical engineer, medical engineer",
    de: "Medizintechniker, Medizintechnikingenieur, Ingenieur Medizintechnik",
    th: "วิศวกรชีวการแพทย์, ช่างอุปกรณ์การแพทย์",
    work: { en: "biomedical engineering", de: "Medizintechnik" },
    near: ["electrical engineer", "electronics technician"],
  },
  "safety officer": {
    en: `
      health and safety officer, health and safety manager, health and safety adviser, health and safety advisor,
      safety officer, safety engineer, HSE manager, HSE officer, EHS manager, EHS specialist, safety manager,
      fire safety officer, occupational safety specialist`,
    de: `
      Fachkraft für Arbeitssicherheit, Sicherheitsingenieur, Sicherheitsfachkraft, Arbeitsschutzbeauftragter,
      Brandschutzbeauftragter, HSE-Manager, Sicherheitsbeauftragter, EHS-Manager`,
    th: "เจ้าหน้าที่ความปลอดภัย, จป.วิชาชีพ, จป วิชาชีพ, จป, เจ้าหน้าที่ความปลอดภัยในการทำงาน",
    fr: "responsable HSE",
    es: "técnico de prevención de riesgos",
    work: {
      en: "health and safety, occupational safety",
      de: "Arbeitssicherheit, Arbeitsschutz",
      th: "ความปลอดภัย, อาชีวอนามัย",
    },
    near: ["quality engineer"],
    shows: ["Occupational safety"],
  },
};
