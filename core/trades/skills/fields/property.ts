import type { SkillRow } from "../skill-row";

// biome-ignore format: one row a skill
export const PROPERTY = [
  { en: ["Property management", "managing properties", "real estate management"], de: ["Immobilienverwaltung", "Hausverwaltung", "Liegenschaftsverwaltung"], th: ["การบริหารทรัพย์สิน", "การบริหารอสังหาริมทรัพย์"] },
  { en: ["Condominium management", "homeowners' association management"], de: ["WEG-Verwaltung"], th: ["การบริหารนิติบุคคลอาคารชุด", "นิติบุคคลอาคารชุด"], within: ["Property management"] },
  { en: ["Rental management", "tenant management"], de: ["Mietverwaltung", "Mieterbetreuung"], th: ["การบริหารผู้เช่า"], within: ["Property management"] },
  { en: ["Letting", "lettings", "letting flats"], de: ["Vermietung"], th: ["การปล่อยเช่า"], near: ["Rental management"] },
  { en: ["Service charge statements", "service charge accounting"], de: ["Betriebskostenabrechnung", "Nebenkostenabrechnung"], th: ["การคิดค่าส่วนกลาง"], within: ["Property management"] },
  { en: ["Facility management", "facilities management"], de: ["Facility-Management", "Gebäudemanagement", "Facility Management"], th: ["การบริหารอาคาร"] },
  { en: ["Building maintenance"], de: ["Gebäudeinstandhaltung", "Gebäudeunterhalt"], th: ["การซ่อมบำรุงอาคาร"], near: ["Facility management"] },
  { en: ["Building services"], de: ["Gebäudetechnik", "Haustechnik", "Technische Gebäudeausrüstung", "TGA"], th: ["ระบบประกอบอาคาร"], near: ["Facility management"] },
  { en: ["Caretaking", "janitorial work"], de: ["Hausmeistertätigkeiten", "Hausmeisterdienste"], th: ["งานดูแลอาคาร"], near: ["Building maintenance"] },
  { en: ["Small repairs", "minor repairs", "handyman work"], de: ["Kleinreparaturen"], th: ["งานซ่อมเล็กน้อย"], near: ["Caretaking"], toldBy: ["repairs", "repairing", "Reparaturen", "repariert", "ซ่อม"] },
  { en: ["Contractor management", "managing contractors"], de: ["Dienstleistersteuerung", "Steuerung von Dienstleistern"], th: ["การควบคุมผู้รับเหมา"] },
  { en: ["Property sales", "estate agency", "real estate sales"], de: ["Immobilienvertrieb", "Immobilienverkauf", "Immobilienvermittlung"], th: ["การขายอสังหาริมทรัพย์"] },
  { en: ["Property viewings", "viewings"], de: ["Wohnungsbesichtigungen", "Besichtigungen"], th: ["การพาชมห้อง"], near: ["Property sales"] },
  { en: ["Property valuation", "real estate valuation", "real estate appraisal"], de: ["Immobilienbewertung"], th: ["การประเมินราคาอสังหาริมทรัพย์"] },
  { en: ["Estate agent licence", "real estate licence", "real estate license"], de: ["Maklererlaubnis", "§ 34c GewO", "Erlaubnis nach § 34c"], th: ["ใบอนุญาตนายหน้าอสังหาริมทรัพย์"], isPaper: true, within: ["Property sales"] },
] as const satisfies readonly SkillRow[];
