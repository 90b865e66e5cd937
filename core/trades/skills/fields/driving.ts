import type { SkillRow } from "../skill-row";

// biome-ignore format: one row a skill
export const DRIVING = [
  { en: ["Driving licence", "driving license", "driver's license", "driver's licence", "clean licence", "clean license", "full licence"], de: ["Führerschein", "Fahrerlaubnis"], th: ["ใบขับขี่", "ใบอนุญาตขับรถ", "ใบอนุญาตขับขี่"], isPaper: true },
  { en: ["Car driving licence", "car driving license", "car licence", "car license"], de: ["Pkw-Führerschein", "Autoführerschein"], th: ["ใบขับขี่รถยนต์"], isPaper: true, within: ["Driving licence"] },
  { en: ["Category B driving licence", "driving licence category B", "category B licence", "driving licence class B"], de: ["Führerschein Klasse B", "Führerschein der Klasse B", "Führerscheinklasse B", "Fahrerlaubnis Klasse B", "Führerschein B", "Klasse B"], th: ["ใบขับขี่ยุโรปประเภท B"], isPaper: true, within: ["Car driving licence"] },
  { en: ["Category BE driving licence", "driving licence category BE", "category B+E licence"], de: ["Führerschein Klasse BE", "Führerschein BE", "Führerscheinklasse BE"], th: ["ใบขับขี่ยุโรปประเภท BE"], isPaper: true, within: ["Category B driving licence"] },
  { en: ["Category C1 driving licence", "driving licence category C1", "7.5 tonne licence"], de: ["Führerschein Klasse C1", "Führerschein C1", "Führerscheinklasse C1"], th: ["ใบขับขี่ยุโรปประเภท C1"], isPaper: true, within: ["Category B driving licence"] },
  { en: ["Category C driving licence", "driving licence category C", "HGV Class 2", "Class 2 licence"], de: ["Führerschein Klasse C", "Führerschein C", "Führerscheinklasse C"], th: ["ใบขับขี่ยุโรปประเภท C"], isPaper: true, within: ["Category C1 driving licence", "HGV driving"] },
  { en: ["Category CE driving licence", "driving licence category CE", "category C+E licence", "HGV Class 1", "Class 1 licence"], de: ["Führerschein Klasse CE", "Führerschein CE", "Führerscheinklasse CE", "Klasse CE"], th: ["ใบขับขี่ยุโรปประเภท CE"], isPaper: true, within: ["Category C driving licence", "Category BE driving licence"] },
  { en: ["Category D driving licence", "driving licence category D", "bus licence", "PCV licence"], de: ["Führerschein Klasse D", "Führerschein D", "Führerscheinklasse D", "Busführerschein"], th: ["ใบขับขี่ยุโรปประเภท D"], isPaper: true, within: ["Category B driving licence", "Bus driving"] },
  { en: ["Motorcycle licence", "motorcycle license"], de: ["Motorradführerschein"], th: ["ใบขับขี่รถจักรยานยนต์"], isPaper: true, within: ["Driving licence"] },
  { en: ["Category A driving licence", "driving licence category A"], de: ["Führerschein Klasse A", "Führerscheinklasse A"], th: ["ใบขับขี่ยุโรปประเภท A"], isPaper: true, within: ["Motorcycle licence"] },
  { en: ["Tractor licence"], de: ["Traktorführerschein", "Führerschein Klasse T", "Führerscheinklasse T"], th: ["ใบขับขี่รถแทรกเตอร์"], isPaper: true, within: ["Driving licence"] },
  { en: ["Commercial driver's license", "CDL", "CDL Class A", "Class A CDL"], de: ["Commercial Driver's License"], th: ["ใบขับขี่รถบรรทุกของสหรัฐฯ"], isPaper: true, within: ["Driving licence", "HGV driving"], near: ["Category CE driving licence"] },
  { en: ["Thai public driving licence", "Thai type 2 driving licence"], de: ["Thailändischer Führerschein Klasse 2"], th: ["ใบขับขี่ประเภท 2", "ใบขับขี่ ท.2", "ใบขับขี่สาธารณะ"], isPaper: true, within: ["Driving licence"] },
  { en: ["Thai type 3 driving licence", "Thai trailer driving licence"], de: ["Thailändischer Führerschein Klasse 3"], th: ["ใบขับขี่ประเภท 3", "ใบขับขี่ ท.3"], isPaper: true, within: ["Thai public driving licence", "HGV driving"] },
  { en: ["Thai type 4 driving licence"], de: ["Thailändischer Führerschein Klasse 4"], th: ["ใบขับขี่ประเภท 4", "ใบขับขี่ ท.4"], isPaper: true, within: ["Thai type 3 driving licence", "Dangerous goods transport"] },
  { en: ["Driver CPC", "Driver Certificate of Professional Competence", "professional driver qualification"], de: ["Berufskraftfahrerqualifikation", "Schlüsselzahl 95", "Code 95", "Modul 95"], th: ["ใบรับรองคนขับมืออาชีพของยุโรป"], isPaper: true, near: ["HGV driving"] },
  { en: ["Driver card", "digital tachograph card"], de: ["Fahrerkarte"], th: ["บัตรประจำตัวผู้ขับรถ"], isPaper: true, near: ["Digital tachograph"] },
  { en: ["Passenger transport licence", "taxi licence"], de: ["Personenbeförderungsschein", "P-Schein", "Taxischein"], th: ["ใบอนุญาตขับรถโดยสาร"], isPaper: true, within: ["Taxi driving"] },
  { en: ["Boat licence", "boating licence"], de: ["Sportbootführerschein", "Bootsführerschein"], th: ["ใบขับขี่เรือ"], isPaper: true },
  { en: ["Train driver licence"], de: ["Triebfahrzeugführerschein", "Lokführerschein"], th: ["ใบอนุญาตขับรถไฟ"], isPaper: true, within: ["Train driving"] },
  { en: ["Drone licence", "drone pilot licence"], de: ["Drohnenführerschein"], th: ["ใบอนุญาตบังคับโดรน"], isPaper: true },
] as const satisfies readonly SkillRow[];
