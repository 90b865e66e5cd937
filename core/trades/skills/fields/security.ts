import type { SkillRow } from "../skill-row";

// biome-ignore format: one row a skill
export const SECURITY = [
  { en: ["Security guarding", "security patrol", "guarding", "property guarding"], de: ["Objektschutz", "Wachdienst"], th: ["งานรักษาความปลอดภัย"] },
  { en: ["Access control"], de: ["Zutrittskontrolle", "Zugangskontrolle", "Einlasskontrolle"], th: ["การควบคุมการเข้าออก"], near: ["Security guarding"] },
  { en: ["Event security", "crowd control"], de: ["Veranstaltungsschutz", "Veranstaltungssicherheit"], th: ["การรักษาความปลอดภัยในงานอีเวนต์"], near: ["Security guarding"] },
  { en: ["CCTV monitoring"], de: ["Videoüberwachung"], th: ["การเฝ้ากล้องวงจรปิด"], near: ["Security guarding"] },
  { en: ["Store detective work", "loss prevention"], de: ["Ladendetektiv", "Warensicherung"], th: ["การป้องกันสินค้าสูญหาย"] },
  { en: ["Close protection"], de: ["Personenschutz"], th: ["การคุ้มกันบุคคล"] },
  { en: ["Airport security screening"], de: ["Luftsicherheitskontrolle", "Fluggastkontrolle"], th: ["การตรวจค้นผู้โดยสารสนามบิน"], near: ["Access control"] },
  { en: ["Security guard instruction § 34a", "§ 34a instruction"], de: ["Unterrichtung nach § 34a GewO", "Unterrichtung § 34a"], th: ["การอบรมพนักงานรักษาความปลอดภัยของเยอรมัน"], isPaper: true, within: ["Security guarding"] },
  { en: ["Security guard examination § 34a"], de: ["Sachkundeprüfung § 34a", "Sachkundeprüfung nach § 34a GewO", "Sachkunde 34a", "Sachkunde § 34a"], th: ["การสอบพนักงานรักษาความปลอดภัยของเยอรมัน"], isPaper: true, within: ["Security guard instruction § 34a"] },
  { all: ["SIA licence", "SIA door supervisor", "SIA badge"], isPaper: true, within: ["Security guarding"] },
  { en: ["Thai security guard licence"], de: ["Thailändische Wachpersonal-Lizenz"], th: ["ใบอนุญาตพนักงานรักษาความปลอดภัย", "ธภ.6"], isPaper: true, within: ["Security guarding"] },
  { en: ["Firearms licence"], de: ["Waffensachkunde", "Waffensachkundeprüfung"], th: ["ใบอนุญาตอาวุธปืน"], isPaper: true },
] as const satisfies readonly SkillRow[];
