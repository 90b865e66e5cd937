/*
 * Holds the job titles of office, records and library work as one constant table, keyed by an
 * English trade name. A row gathers the titles people use for that trade in English, German, Thai,
 * French and Spanish, and some rows add the name of the field of work, related trades and display
 * labels. The table has no logic of its own: the object is built once when the module loads, and
 * whatever reads it has to split the title strings. Rows refer to each other by key text in close
 * and near, so the keys serve as identifiers as well as names.
 */
import type { TradeRow } from "../trade";

/**
 * Titles are separated by commas, not by line breaks or spaces: "archivist, records archivist,
 * archive assistant, museum registrar" gives four titles. The backtick strings also carry their
 * newlines and indentation, so each piece needs trimming after the split, and a comma after the
 * last title would yield an empty one. Renaming a key means changing the close and near lists that
 * use it, here and in other tables, since "curator" under archivist is a row of ARTS. The key type
 * is plain string, so the compiler keeps no list of valid keys. Links can be mutual, as between
 * office administrator and office receptionist.
 */
export const ADMINISTRATION: Readonly<Record<string, TradeRow>> = {
  "office administrator": {
    en: `
      office administrator, office assistant, office manager, office junior, office clerk, clerk, secretary,
      medical secretary, admin assistant, administrative assistant, administrative officer, administrative clerk,
      administrative coordinator, administration assistant, administration manager, admin officer, commercial clerk,
      clerical assistant, clerical officer, file clerk, business administrator, business support officer,
      office coordinator, general clerk, back office assistant, typist, administration officer,
      business support assistant, administrative manager, administrative specialist, office apprentice`,
    de: `
      Bürokraft, Bürokaufmann, Kaufmann für Büromanagement, Büroassistent, Büroleiter, Büroleitung, Sekretär,
      Kaufmännischer Angestellter, Industriekaufmann, Bürohilfe, Verwaltungsangestellter, Verwaltungsassistent,
      Verwaltungsmitarbeiter, Sachbearbeiter Verwaltung, Office-Manager, Schreibkraft, Teamassistent, Teamassistenz,
      Bürofachkraft, Backoffice-Mitarbeiter, Kaufmännischer Sachbearbeiter, Kaufmännischer Mitarbeiter,
      Kaufmann für Bürokommunikation, Fachangestellter für Bürokommunikation, Kaufmännischer Leiter,
      Verwaltungsleiter, Kaufmännischer Assistent, Büroangestellter, Büromitarbeiter, Büromanager`,
    th: `
      ธุรการ, เจ้าหน้าที่ธุรการ, พนักงานธุรการ, เจ้าหน้าที่บริหารงานทั่วไป, พนักงานออฟฟิศ, ผู้จัดการสำนักงาน,
      เสมียน, พนักงานเอกสาร, เจ้าหน้าที่เอกสาร, แอดมิน, หัวหน้าธุรการ, นักจัดการงานทั่วไป`,
    fr: "assistant administratif, secrétaire, employé de bureau, office manager",
    es: "administrativo, auxiliar administrativo, secretario",
    work: {
      en: "office administration, business administration, administration",
      de: "Büromanagement, Verwaltung, Büro",
      th: "งานธุรการ",
    },
    close: ["executive assistant", "data entry clerk"],
    workplace: { en: "office", de: "Büro", th: "ออฟฟิศ, สำนักงาน" },
    near: ["office receptionist"],
    shows: ["Office administration"],
  },
  "executive assistant": {
    en: `
      executive assistant, personal assistant, PA, EA, virtual assistant, assistant to the managing director,
      executive secretary, chief of staff, company secretary, assistant to the CEO, private secretary,
      management assistant`,
    de: `
      Assistenz der Geschäftsführung, Assistent der Geschäftsführung, Vorstandsassistent, Chefsekretär,
      Direktionsassistent, Geschäftsführungsassistent, Vorstandssekretär, Managementassistent,
      Persönliche Assistenz, Fremdsprachensekretär, Fremdsprachenkorrespondent, Assistenz der Geschäftsleitung,
      Vorzimmerkraft, Virtuelle Assistenz, Assistent der Geschäftsleitung`,
    th: "เลขานุการ, เลขานุการผู้บริหาร, เลขา, ผู้ช่วยผู้บริหาร, เลขานุการกรรมการผู้จัดการ, ผู้ช่วยกรรมการผู้จัดการ",
    fr: "assistant de direction",
    es: "asistente de dirección, secretaria de dirección",
    shows: ["Diary management", "Executive assistance"],
  },
  "office receptionist": {
    en: `
      receptionist, front desk receptionist, office receptionist, front of house receptionist,
      switchboard receptionist, corporate receptionist, visitor services assistant, head receptionist`,
    de: `
      Empfangskraft, Empfangsmitarbeiter, Empfangssekretär, Rezeptionist, Mitarbeiter Empfang, Empfangsdame,
      Empfangsassistent`,
    th: "พนักงานต้อนรับ, ประชาสัมพันธ์หน้าเคาน์เตอร์, โอเปอเรเตอร์, เจ้าหน้าที่ต้อนรับ, รีเซปชั่น, รีเซปชัน",
    fr: "hôte d'accueil, agent d'accueil",
    es: "recepcionista",
    close: ["receptionist"],
    near: ["office administrator", "customer adviser"],
    shows: ["Reception"],
  },
  "data entry clerk": {
    en: `
      data entry clerk, data entry operator, data entry specialist, data processor, records clerk,
      document controller, records manager, transcriptionist, proofing clerk,
      survey interviewer, interviewer, census taker, coding clerk, document control specialist, data clerk`,
    de: `
      Datenerfasser, Datenerfassungskraft, Datentypist, Dokumentationsassistent, Dokumentar, Transkriptionist, Dokumentenmanager, Interviewer`,
    th: `
      พนักงานคีย์ข้อมูล, เจ้าหน้าที่บันทึกข้อมูล, พนักงานบันทึกข้อมูล, เจ้าหน้าที่ควบคุมเอกสาร, คีย์ข้อมูล,
      พนักงานสำรวจข้อมูล`,
    fr: "opérateur de saisie",
    es: "grabador de datos",
    shows: ["Data entry"],
  },
  "medical records clerk": {
    en: `
      medical coder, medical records clerk, clinical coder, medical biller, medical billing specialist,
      medical records technician, health information technician, medical coding specialist`,
    de: `
      Medizinischer Dokumentar, Kodierfachkraft, Medizinischer Dokumentationsassistent, Medizinischer Kodierer,
      Medizincontroller`,
    th: "เจ้าหน้าที่เวชระเบียน, เจ้าหน้าที่เวชสถิติ, นักเวชสถิติ",
    fr: "technicien d'information médicale",
    es: "documentalista sanitario",
    near: ["medical assistant", "data entry clerk"],
    shows: ["Data entry"],
  },
  librarian: {
    en: `
      librarian, library assistant, library page, library volunteer, library manager, library technician, information officer, school librarian,
      information specialist`,
    de: `
      Bibliothekar, Fachangestellter für Medien- und Informationsdienste, Bibliotheksassistent, FaMI,
      Bibliotheksmitarbeiter`,
    th: "บรรณารักษ์, เจ้าหน้าที่ห้องสมุด",
    fr: "bibliothécaire, documentaliste",
    es: "bibliotecario",
    work: { en: "library science, library", de: "Bibliothekswesen", th: "ห้องสมุด, บรรณารักษศาสตร์" },
    close: ["archivist"],
    near: ["office administrator"],
    shows: ["Library services"],
  },
  archivist: {
    en: "archivist, records archivist, archive assistant, museum registrar",
    de: "Archivar, Archivmitarbeiter",
    th: "นักจดหมายเหตุ",
    fr: "archiviste",
    es: "archivero",
    work: { en: "archives" },
    near: ["curator"],
  },
};
