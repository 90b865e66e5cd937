/*
 * Covers staff administration, hiring and coaching in three rows that form a chain. Career coach
 * has recruiter as `near`, and recruiter has hr adviser as `close`, but hr adviser points to
 * neither, so following links from it leads out of this table to office administrator and payroll
 * specialist. Anything that needs the relation in both directions has to derive the reverse
 * itself. The rows aren't equally full: career coach has no French or Spanish titles and no
 * `shows`, and its `work` has English only, so those fields must be read as optional.
 */
import type { TradeRow } from "../trade";

/**
 * Keys are lower case even where the title isn't: the row is "hr adviser" while its first title is
 * "HR adviser", and recruiter's `close` has to use the lower-case form to find it. Both "adviser"
 * and "advisor" are listed because neither spelling contains the other. Keep `work` words under
 * their own language: the German "Personal" is spelled like the English word in "personal care
 * assistant", so a reader that ignores both language and case could link a care job to this field.
 * Whole titles matter here too, as "job coach" goes to recruiter and "life coach" to career coach.
 */
export const PEOPLE: Readonly<Record<string, TradeRow>> = {
  "hr adviser": {
    en: `
      HR adviser, HR advisor, HR assistant, HR manager, HR business partner, HR generalist, HR officer,
      HR coordinator, HR administrator, HR director, HR specialist, HR executive, human resources manager,
      human resources officer, human resources assistant, people partner, people operations manager,
      people operations specialist, head of people, head of HR, personnel manager, compensation and benefits manager,
      employee relations manager, chief people officer, HR consultant, HR intern, diversity and inclusion manager,
      wellbeing manager, HRIS analyst, benefits manager, compensation analyst, benefits specialist, HRBP`,
    de: `
      Personalreferent, Personalsachbearbeiter, Personalleiter, Personalleitung, HR-Manager, HR-Business-Partner,
      Personaler, Personalkaufmann, Personalmanager, HR-Generalist, Personaldienstleistungskaufmann,
      Personaldisponent, Personalfachkaufmann, Personalassistent, HR-Referent, HR-Assistent, HR-Spezialist,
      Personalberater`,
    th: `
      เจ้าหน้าที่ฝ่ายบุคคล, ผู้จัดการฝ่ายบุคคล, เจ้าหน้าที่บุคคล, เจ้าหน้าที่ทรัพยากรบุคคล, พนักงานฝ่ายบุคคล,
      เจ้าหน้าที่แรงงานสัมพันธ์, นักทรัพยากรบุคคล, หัวหน้าฝ่ายบุคคล`,
    fr: "responsable des ressources humaines, assistant RH, chargé des ressources humaines",
    es: "técnico de recursos humanos, responsable de recursos humanos",
    work: {
      en: "HR, human resources, human resource management, personnel, people operations",
      de: "HR, Personal, Personalwesen, Personalmanagement, Personalabteilung",
      th: "บุคคล, ทรัพยากรบุคคล, ทรัพยากรมนุษย์",
    },
    near: ["office administrator", "payroll specialist"],
    shows: ["Human resources"],
  },
  recruiter: {
    en: `
      recruiter, recruitment consultant, talent acquisition specialist, talent acquisition manager,
      talent acquisition partner, headhunter, recruitment manager, recruiting coordinator, sourcer,
      recruitment officer, recruitment coordinator, talent partner, resourcer, technical recruiter,
      employment consultant, employment adviser, employment advisor, recruiting manager, talent manager, job coach`,
    de: `
      Recruiter, Personalvermittler, Headhunter, Recruiting-Manager, Arbeitsvermittler, Active Sourcer, Jobcoach,
      Recruiting-Spezialist, Talent Acquisition Manager`,
    th: "เจ้าหน้าที่สรรหา, เจ้าหน้าที่สรรหาบุคลากร, ที่ปรึกษาจัดหางาน, รีครูทเตอร์",
    fr: "chargé de recrutement",
    es: "técnico de selección",
    work: { en: "recruitment, talent acquisition, recruiting", de: "Recruiting", th: "สรรหา" },
    close: ["hr adviser"],
    near: ["salesperson"],
    shows: ["Recruitment"],
  },
  "career coach": {
    en: `
      career coach, life coach, business coach, executive coach, leadership coach, mediator, mental coach,
      agile leadership coach`,
    de: `
      Karrierecoach, Businesscoach, Karriereberater, Mediator, Coach und Trainer, Life Coach, Systemischer Coach,
      Organisationsberater`,
    th: "ไลฟ์โค้ช, โค้ชผู้บริหาร, ผู้ไกล่เกลี่ย",
    work: { en: "coaching" },
    near: ["recruiter", "counsellor"],
  },
};
