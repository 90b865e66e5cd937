import type { SkillRow } from "../skill-row";

// biome-ignore format: one row a skill
export const CLEANING = [
  { en: ["Building cleaning", "commercial cleaning"], de: ["Gebäudereinigung", "Gewerbereinigung"], th: ["งานทำความสะอาดอาคาร"] },
  { en: ["Cleaning", "cleaning work"], de: ["Reinigung", "Reinigungsarbeiten", "Reinigungstätigkeiten"], th: ["งานทำความสะอาด"] },
  { en: ["Office cleaning"], de: ["Büroreinigung", "Unterhaltsreinigung"], th: ["การทำความสะอาดสำนักงาน"], within: ["Building cleaning"] },
  { en: ["Window cleaning"], de: ["Fensterreinigung", "Glasreinigung"], th: ["การทำความสะอาดกระจก"], within: ["Building cleaning"] },
  { en: ["Hospital cleaning"], de: ["Krankenhausreinigung", "Klinikreinigung"], th: ["การทำความสะอาดโรงพยาบาล"], within: ["Building cleaning"], near: ["Hygiene management"] },
  { en: ["Industrial cleaning"], de: ["Industriereinigung"], th: ["การทำความสะอาดโรงงาน"], within: ["Building cleaning"] },
  { en: ["Domestic cleaning", "house cleaning"], de: ["Haushaltsreinigung", "Wohnungsreinigung"], th: ["การทำความสะอาดบ้าน"], within: ["Cleaning"] },
  { en: ["Floor care", "floor polishing"], de: ["Bodenpflege", "Grundreinigung von Böden"], th: ["การขัดเงาพื้น"], within: ["Building cleaning"] },
  { en: ["Scrubber-dryer operation", "floor cleaning machines"], de: ["Reinigungsmaschinen", "Scheuersaugmaschinen"], th: ["การใช้เครื่องขัดล้างพื้น"], within: ["Building cleaning"] },
  { en: ["Disinfection"], de: ["Desinfektion"], th: ["การฆ่าเชื้อ"] },
  { en: ["Disinfector certificate"], de: ["Desinfektorenlehrgang", "Staatlich geprüfter Desinfektor", "Staatlich geprüfte Desinfektorin"], th: ["ใบรับรองเจ้าหน้าที่ฆ่าเชื้อของเยอรมัน"], isPaper: true, within: ["Disinfection"] },
  { en: ["Pest control"], de: ["Schädlingsbekämpfung"], th: ["การกำจัดแมลงและสัตว์รบกวน"] },
  { en: ["Laundry", "laundry work"], de: ["Wäscherei", "Wäschepflege"], th: ["งานซักรีด"] },
  { en: ["Ironing"], de: ["Bügeln", "Bügelarbeiten"], th: ["การรีดผ้า"], near: ["Laundry"] },
  { en: ["Dry cleaning"], de: ["Textilreinigung", "Chemische Reinigung"], th: ["การซักแห้ง"], near: ["Laundry"] },
  { en: ["Waste collection"], de: ["Müllabfuhr", "Abfallsammlung"], th: ["การเก็บขยะ"] },
  { en: ["Waste management", "waste disposal"], de: ["Abfallwirtschaft", "Entsorgung", "Abfallmanagement"], th: ["การจัดการขยะ"] },
  { en: ["Recycling"], de: ["Recycling"], th: ["การรีไซเคิล"], near: ["Waste management"] },
] as const satisfies readonly SkillRow[];
