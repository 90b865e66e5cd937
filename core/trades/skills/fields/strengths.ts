import type { SkillRow } from "../skill-row";

// biome-ignore format: one row a skill
export const STRENGTHS = [
  { en: ["Leadership qualities", "leadership skills"], de: ["Führungsqualitäten", "Führungskompetenz"], th: ["ภาวะผู้นำ"], near: ["Leadership"] },
  { en: ["Presentation skills", "presenting", "giving presentations", "presentations"], de: ["Präsentationstechnik", "Präsentation", "Präsentationen"], th: ["การนำเสนองาน"] },
  { en: ["Public speaking"], de: ["Freies Sprechen", "Reden vor Publikum"], th: ["การพูดในที่สาธารณะ"], near: ["Presentation skills"] },
  { en: ["Teamwork", "working in a team", "team player"], de: ["Teamfähigkeit", "Teamarbeit"], th: ["การทำงานเป็นทีม"] },
  { en: ["Communication skills", "communication", "good communication"], de: ["Kommunikationsfähigkeit", "Kommunikation", "Kommunikationsstärke"], th: ["ทักษะการสื่อสาร"] },
  { en: ["Time management"], de: ["Zeitmanagement"], th: ["การบริหารเวลา"] },
  { en: ["Problem solving", "problem-solving"], de: ["Problemlösung", "Problemlösungsfähigkeit"], th: ["การแก้ปัญหา"] },
  { en: ["Organisational skills", "organizational skills", "organisation"], de: ["Organisationstalent", "Organisationsfähigkeit", "Organisation"], th: ["ทักษะการจัดการ"] },
  { en: ["Attention to detail", "accuracy"], de: ["Sorgfalt", "Genauigkeit"], th: ["ความละเอียดรอบคอบ"] },
  { en: ["Reliability"], de: ["Zuverlässigkeit"], th: ["ความรับผิดชอบต่องาน"] },
  { en: ["Flexibility"], de: ["Flexibilität"], th: ["ความยืดหยุ่นในการทำงาน"] },
  { en: ["Resilience", "working under pressure"], de: ["Belastbarkeit"], th: ["การทำงานภายใต้แรงกดดัน"] },
  { en: ["Independent working", "working independently"], de: ["Selbstständiges Arbeiten", "Selbständiges Arbeiten", "Selbstständigkeit"], th: ["การทำงานได้ด้วยตนเอง"] },
  { en: ["Customer focus", "customer orientation"], de: ["Kundenorientierung"], th: ["การมุ่งเน้นลูกค้า"] },
  { en: ["Creativity"], de: ["Kreativität"], th: ["ความคิดสร้างสรรค์"] },
  { en: ["Analytical thinking", "analytical skills"], de: ["Analytisches Denken", "Analytische Fähigkeiten"], th: ["การคิดเชิงวิเคราะห์"] },
  { en: ["Conflict resolution", "conflict management"], de: ["Konfliktlösung", "Konfliktmanagement"], th: ["การจัดการความขัดแย้ง"] },
  { en: ["Decision making", "decision-making"], de: ["Entscheidungsfähigkeit", "Entscheidungsstärke"], th: ["การตัดสินใจ"] },
  { en: ["Willingness to learn"], de: ["Lernbereitschaft"], th: ["ความกระตือรือร้นในการเรียนรู้"] },
  { en: ["Empathy"], de: ["Einfühlungsvermögen", "Empathie"], th: ["ความเห็นอกเห็นใจ"] },
] as const satisfies readonly SkillRow[];
