/*
 * Describes legal trades, from lawyers and judges to court staff and compliance, in one table
 * keyed by trade. Besides titles in several languages, some rows carry a licensed flag, and the
 * lawyer row splits its trade further through kinds. Close and near tie the rows together: "court
 * officer" points to "paralegal", which points to "lawyer", which points on to "judge" and
 * "compliance officer". Targets such as "auditor" and "office administrator" have no row here, so
 * a lookup in this table alone returns undefined for them. The import is type-only and vanishes
 * when compiled, so loading this data does not load the trade module.
 */
import type { TradeRow } from "../trade";

/**
 * The licensed flag is set to true on lawyer, judge, prosecutor and notary and left out elsewhere,
 * so its absence reads as undefined, not false; a comparison with false would miss paralegal. A
 * kinds entry is one group with its languages mixed in a single string, unlike the titles, which
 * have a field per language: "data protection, privacy, Datenschutz, ข้อมูลส่วนบุคคล" is one
 * specialism in three languages. Splitting such a string into several array entries would turn one
 * group into several. Fields can be missing altogether: "court officer" has no Spanish titles, and
 * judge has neither near nor shows.
 */
export const LEGAL: Readonly<Record<string, TradeRow>> = {
  lawyer: {
    en: `
      lawyer, attorney, solicitor, barrister, legal counsel, senior counsel, general counsel, head of legal,
      legal adviser, legal advisor, in-house counsel, in-house lawyer, associate solicitor, trainee solicitor,
      legal manager, corporate counsel, public defender, patent attorney, corporate lawyer, legal director,
      defence lawyer, attorney at law, pupil barrister, legal associate`,
    de: `
      Rechtsanwalt, Anwalt, Syndikusrechtsanwalt, Syndikus, Volljurist, Unternehmensjurist, Rechtsreferendar,
      Patentanwalt, Fachanwalt, Justiziar, Jurist, Wirtschaftsjurist, Leiter Recht, Rechtsberater,
      Leiter Rechtsabteilung, Strafverteidiger`,
    th: "ทนายความ, ทนาย, นิติกร, ที่ปรึกษากฎหมาย, เจ้าหน้าที่กฎหมาย, ผู้จัดการฝ่ายกฎหมาย, นักกฎหมาย",
    fr: "avocat, juriste, conseiller juridique",
    es: "abogado, asesor jurídico",
    work: { en: "law, LLB, LLM", de: "Rechtswissenschaften, Jura", th: "กฎหมาย" },
    kinds: [
      "employment, labour, labor, Arbeitsrecht, แรงงาน",
      "data protection, privacy, Datenschutz, ข้อมูลส่วนบุคคล",
      "commercial, corporate, business, Gesellschaftsrecht, Wirtschaftsrecht, ธุรกิจ",
    ],
    near: ["judge", "compliance officer"],
    licensed: true,
    shows: ["Legal advice", "Legal research"],
  },
  judge: {
    en: "judge, magistrate, district judge, coroner, arbitrator, tribunal judge",
    de: "Richter, Amtsrichter, Rechtspfleger, Schöffe",
    th: "ผู้พิพากษา, อนุญาโตตุลาการ",
    fr: "magistrat, juge",
    es: "juez, magistrado",
    licensed: true,
  },
  prosecutor: {
    en: "public prosecutor, prosecutor, district attorney, crown prosecutor, state attorney",
    de: "Staatsanwalt, Amtsanwalt, Oberstaatsanwalt",
    th: "อัยการ, พนักงานอัยการ",
    fr: "procureur",
    es: "fiscal",
    close: ["judge", "lawyer"],
    licensed: true,
  },
  notary: {
    en: "notary, notary public, conveyancer, licensed conveyancer",
    de: "Notar",
    th: "โนตารี, เจ้าหน้าที่โอนกรรมสิทธิ์",
    fr: "notaire",
    es: "notario",
    near: ["lawyer"],
    licensed: true,
  },
  paralegal: {
    en: `
      paralegal, legal assistant, legal secretary, legal executive, law clerk,
      legal administrator, legal officer, legal clerk, patent examiner, contract administrator, contract manager,
      contracts administrator, legal intern, legal trainee,
      conveyancing assistant, title examiner, escrow officer`,
    de: `
      Rechtsanwaltsfachangestellter, Rechtsfachwirt, Notarfachangestellter, Rechtsanwaltsgehilfe,
      Rechtsanwalts- und Notarfachangestellter, ReNo, ReFa, ReNo-Fachangestellter,
      Patentanwaltsfachangestellter, Paralegal, Vertragsmanager, Renofachkraft, Rechtsassistent`,
    th: "เสมียนทนาย, ผู้ช่วยทนายความ, ผู้ช่วยนักกฎหมาย",
    fr: "assistant juridique, clerc de notaire",
    es: "asistente legal, procurador",
    work: { en: "legal", de: "Kanzlei" },
    near: ["office administrator", "lawyer"],
  },
  "court officer": {
    en: "court officer, court clerk, court reporter, bailiff, court usher, hearing officer, stenographer",
    de: "Justizfachangestellter, Justizangestellter, Gerichtsvollzieher, Protokollführer, Justizbeamter, Justizsekretär",
    th: "เจ้าหน้าที่ศาล, เจ้าหน้าที่บังคับคดี",
    fr: "greffier, huissier",
    near: ["paralegal"],
  },
  "compliance officer": {
    en: `
      compliance officer, compliance manager, compliance analyst, AML analyst, data protection officer,
      anti-money laundering analyst, KYC analyst, compliance specialist, head of compliance,
      regulatory compliance manager, governance manager, compliance associate, privacy officer, KYC officer`,
    de: `
      Compliance-Beauftragter, Compliance-Manager, Datenschutzbeauftragter, Geldwäschebeauftragter,
      Compliance-Officer, Datenschutzkoordinator, Compliance-Referent, Datenschutzberater`,
    th: "เจ้าหน้าที่กำกับดูแล, เจ้าหน้าที่คุ้มครองข้อมูลส่วนบุคคล, ผู้จัดการฝ่ายกำกับดูแล",
    fr: "responsable conformité",
    es: "responsable de cumplimiento, delegado de protección de datos",
    work: { en: "compliance, data protection", de: "Compliance, Datenschutz" },
    near: ["auditor", "credit analyst"],
    shows: ["Compliance"],
  },
};
