import type { SkillRow } from "../skill-row";

// biome-ignore format: one row a skill
export const SOCIAL = [
  { en: ["Social work"], de: ["Soziale Arbeit", "Sozialarbeit"], th: ["งานสังคมสงเคราะห์"] },
  { en: ["Social pedagogy", "social education"], de: ["Sozialpädagogik"], th: ["งานสังคมศึกษา"], near: ["Social work"] },
  { en: ["Case management", "casework", "social casework"], de: ["Einzelfallhilfe", "Case-Management", "Fallmanagement"], th: ["การจัดการรายกรณี"], within: ["Social work"] },
  { en: ["Counselling", "counseling"], de: ["Psychosoziale Beratung", "Beratungsgespräche"], th: ["การให้คำปรึกษา"] },
  { en: ["Addiction counselling", "drug counselling"], de: ["Suchtberatung", "Suchthilfe"], th: ["การให้คำปรึกษาผู้ติดยาเสพติด"], within: ["Counselling"] },
  { en: ["Debt counselling", "debt advice"], de: ["Schuldnerberatung"], th: ["การให้คำปรึกษาเรื่องหนี้สิน"], within: ["Counselling"] },
  { en: ["Careers advice", "career counselling"], de: ["Berufsberatung"], th: ["การแนะแนวอาชีพ"], within: ["Counselling"] },
  { en: ["Youth work"], de: ["Jugendarbeit"], th: ["งานเยาวชน"] },
  { en: ["Child and youth welfare", "youth welfare"], de: ["Kinder- und Jugendhilfe", "Jugendhilfe"], th: ["สวัสดิการเด็กและเยาวชน"], near: ["Youth work", "Social work"] },
  { en: ["School social work"], de: ["Schulsozialarbeit"], th: ["งานสังคมสงเคราะห์ในโรงเรียน"], within: ["Social work"] },
  { en: ["Family support", "family assistance"], de: ["Familienhilfe", "Sozialpädagogische Familienhilfe"], th: ["การช่วยเหลือครอบครัว"], within: ["Social work"] },
  { en: ["Work with refugees", "refugee support"], de: ["Flüchtlingshilfe", "Flüchtlingsarbeit"], th: ["การช่วยเหลือผู้ลี้ภัย"], near: ["Social work"] },
  { en: ["Homelessness services"], de: ["Wohnungslosenhilfe"], th: ["การช่วยเหลือคนไร้บ้าน"], near: ["Social work"] },
  { en: ["Crisis intervention"], de: ["Krisenintervention"], th: ["การจัดการภาวะวิกฤต"] },
  { en: ["De-escalation"], de: ["Deeskalation", "Deeskalationstraining"], th: ["การลดความตึงเครียด"], near: ["Crisis intervention"] },
  { en: ["Needs assessment", "assessing needs"], de: ["Bedarfsermittlung"], th: ["การประเมินความต้องการ"] },
  { en: ["Support planning", "care and support plans"], de: ["Hilfeplanung", "Hilfeplangespräche"], th: ["การวางแผนช่วยเหลือรายบุคคล"], near: ["Needs assessment"] },
  { en: ["Fundraising"], de: ["Fundraising", "Spendenakquise"], th: ["การระดมทุน"] },
  { en: ["Grant writing", "grant applications", "writing grant applications"], de: ["Förderanträge", "Fördermittelakquise", "Antragstellung für Fördermittel"], th: ["การเขียนขอทุน"], near: ["Fundraising"] },
  { en: ["Volunteer coordination", "managing volunteers", "volunteer management"], de: ["Ehrenamtskoordination", "Koordination von Ehrenamtlichen"], th: ["การประสานงานอาสาสมัคร"] },
  { en: ["Intercultural skills", "intercultural competence"], de: ["Interkulturelle Kompetenz"], th: ["ทักษะข้ามวัฒนธรรม"] },
  { en: ["Sign language"], de: ["Gebärdensprache"], th: ["ภาษามือ"] },
  { en: ["State recognition as a social worker"], de: ["Staatliche Anerkennung als Sozialarbeiter", "Staatliche Anerkennung als Sozialpädagogin"], th: ["การรับรองนักสังคมสงเคราะห์ของรัฐ"], isPaper: true, within: ["Social work"] },
  { all: ["Social Work England registration"], isPaper: true, near: ["State recognition as a social worker"] },
] as const satisfies readonly SkillRow[];
