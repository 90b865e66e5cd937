import type { SkillRow } from "../skill-row";

// biome-ignore format: one row a skill
export const PUBLIC = [
  { en: ["Public administration"], de: ["Öffentliche Verwaltung", "Verwaltung im öffentlichen Dienst"], th: ["การบริหารราชการ", "การบริหารรัฐกิจ"] },
  { en: ["Administrative law"], de: ["Verwaltungsrecht"], th: ["กฎหมายปกครอง"], near: ["Public administration"] },
  { en: ["Processing benefit claims"], de: ["Leistungssachbearbeitung", "Leistungsgewährung"], th: ["การพิจารณาสิทธิสวัสดิการ"], within: ["Public administration"] },
  { en: ["Social law", "social security law"], de: ["Sozialrecht"], th: ["กฎหมายประกันสังคม"] },
  { en: ["Citizen services", "public enquiries"], de: ["Bürgerservice", "Bürgerbüro"], th: ["การให้บริการประชาชน"], within: ["Public administration"] },
  { en: ["Issuing official notices"], de: ["Bescheiderstellung", "Erstellung von Bescheiden"], th: ["การออกหนังสือแจ้งคำสั่งทางปกครอง"], within: ["Public administration"] },
  { en: ["Civil registration"], de: ["Standesamtswesen", "Personenstandswesen"], th: ["งานทะเบียนราษฎร"], within: ["Public administration"] },
  { en: ["Government accounting", "public budgeting"], de: ["Kameralistik", "Doppik", "Kommunales Haushaltswesen"], th: ["บัญชีภาครัฐ"], near: ["Bookkeeping"] },
  { en: ["Public procurement"], de: ["Öffentliche Beschaffung", "Öffentliche Vergabe"], th: ["การจัดซื้อจัดจ้างภาครัฐ"], within: ["Procurement"] },
  { en: ["Electronic records", "e-files"], de: ["E-Akte", "Elektronische Akte"], th: ["ระบบสารบรรณอิเล็กทรอนิกส์"] },
  { en: ["Official correspondence"], de: ["Behördenkorrespondenz", "Amtliche Korrespondenz"], th: ["งานสารบรรณ"], within: ["Correspondence"] },
  { en: ["Grants administration"], de: ["Fördermittelverwaltung", "Zuwendungsrecht"], th: ["การบริหารเงินอุดหนุน"] },
  { en: ["Policy analysis"], de: ["Politikanalyse"], th: ["การวิเคราะห์นโยบาย"] },
  { en: ["Policy development", "policy making"], de: ["Politikentwicklung", "Strategieentwicklung für die Politik"], th: ["การพัฒนานโยบาย"], near: ["Policy analysis"] },
  { en: ["Writing briefings", "briefing papers"], de: ["Sprechzettel", "Entscheidungsvorlagen"], th: ["การจัดทำเอกสารสรุปสำหรับผู้บริหาร"], near: ["Policy analysis"] },
  { en: ["Police work", "policing"], de: ["Polizeidienst", "Polizeiarbeit"], th: ["งานตำรวจ"] },
  { en: ["Firefighting"], de: ["Brandbekämpfung", "Feuerwehrdienst"], th: ["การดับเพลิง"] },
  { en: ["Military service"], de: ["Militärdienst", "Wehrdienst"], th: ["การรับราชการทหาร"] },
  { en: ["Disaster relief", "civil protection"], de: ["Katastrophenschutz", "Katastrophenhilfe"], th: ["การบรรเทาสาธารณภัย"] },
  { en: ["Administrative diploma I", "Angestelltenlehrgang I"], de: ["Verwaltungslehrgang I", "Angestelltenlehrgang I", "AL I", "VL I"], th: ["หลักสูตรงานราชการของเยอรมัน ขั้น 1"], isPaper: true, within: ["Public administration"] },
  { en: ["Administrative diploma II", "Angestelltenlehrgang II"], de: ["Verwaltungslehrgang II", "Angestelltenlehrgang II", "AL II", "VL II"], th: ["หลักสูตรงานราชการของเยอรมัน ขั้น 2"], isPaper: true, within: ["Administrative diploma I"] },
  { en: ["Thai civil service exam"], de: ["Thailändische Beamtenprüfung"], th: ["สอบผ่าน ก.พ.", "ภาค ก ก.พ."], isPaper: true },
  { en: ["Security clearance", "SC clearance", "DV clearance"], de: ["Sicherheitsüberprüfung"], th: ["การตรวจสอบประวัติด้านความมั่นคง"], isPaper: true },
] as const satisfies readonly SkillRow[];
