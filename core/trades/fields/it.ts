/*
 * Holds the computing trades, from cloud platforms and support desks to databases, consulting and
 * security, as one constant keyed by trade. A row pairs titles in five languages with optional
 * word lists and with keys of related trades. The links run in one direction as written: "it
 * manager" names "it administrator" under close, but that row does not name it back. They can also
 * form loops, since "it administrator" leads to "network engineer", that one to "platform
 * engineer", and that one back to "it administrator". Code that follows links from row to row
 * therefore has to remember which keys it has visited, or it will not finish.
 */
import type { TradeRow } from "../trade";

/**
 * Keys are case-sensitive and written in lowercase even where the titles are not: IT["it manager"]
 * finds a row, while IT["IT manager"] gives undefined. Because the annotation is Record<string,
 * TradeRow>, the compiler accepts either spelling and does not flag a mistyped key by itself.
 * Renaming a key means searching the close and near lists by hand, including those in other
 * tables. Word lists may cover fewer languages than the titles do: "network engineer" has work in
 * German only, but beside in English, German and Thai, so read each language as possibly absent.
 * Variants such as "helpdesk" and "help desk" are separate entries on purpose of matching either
 * form.
 */
export const IT: Readonly<Record<string, TradeRow>> = {
  "platform engineer": {
    en: `
      DevOps engineer, site reliability engineer, SRE, platform engineer, cloud engineer, cloud architect,
      head of infrastructure, infrastructure engineer, release manager, cloud administrator, build engineer,
      systems engineer, cloud consultant, infrastructure architect, AWS engineer, Azure engineer,
      cloud operations engineer, DevOps specialist, release engineer, infrastructure manager,
      cloud solutions architect, Linux engineer`,
    de: `
      DevOps-Ingenieur, DevOps-Engineer, Cloud-Architekt, Cloud-Engineer, Plattformingenieur,
      Infrastrukturingenieur, Site-Reliability-Engineer, Cloud-Administrator, Systemingenieur, Cloud-Berater`,
    th: "วิศวกรคลาวด์, วิศวกรระบบ, วิศวกรเดฟออปส์",
    fr: "ingénieur DevOps",
    es: "ingeniero DevOps",
    work: { en: "DevOps, cloud, cloud infrastructure", de: "DevOps, Cloud" },
    near: ["it administrator", "security analyst"],
  },
  "it administrator": {
    en: `
      IT administrator, systems administrator, system administrator, sysadmin, IT engineer, IT officer,
      IT specialist, IT coordinator, IT assistant, webmaster, systems support analyst, IT trainee,
      application manager, Salesforce administrator, Windows administrator, IT infrastructure specialist,
      server administrator, Linux administrator, IT operations analyst, IT systems manager, data centre technician,
      data center technician, IT systems engineer`,
    de: `
      IT-Administrator, Systemadministrator, IT-Systemadministrator, Informatiker, Fachinformatiker,
      Fachinformatiker für Systemintegration, Fachinformatiker Systemintegration, IT-Systemelektroniker,
      IT-Spezialist, IT-Koordinator, Anwendungsbetreuer, IT-Referent, IT-Betreuer, IT-Fachkraft, IT-Systemtechniker,
      Systemtechniker, Linux-Administrator, IT-Mitarbeiter, Systembetreuer, Anwendungsadministrator,
      IT-Sachbearbeiter, Informatikkaufmann, Rechenzentrumstechniker, FISI`,
    th: `
      เจ้าหน้าที่ไอที, ผู้ดูแลระบบ, เจ้าหน้าที่คอมพิวเตอร์, เจ้าหน้าที่เทคโนโลยีสารสนเทศ, นักวิชาการคอมพิวเตอร์,
      พนักงานไอที, ผู้ดูแลระบบคอมพิวเตอร์`,
    fr: "administrateur systèmes, informaticien",
    es: "administrador de sistemas, informático",
    work: {
      en: "IT, information technology, ICT",
      de: "IT, EDV, Systemintegration",
      th: "ไอที, เทคโนโลยีสารสนเทศ, สารสนเทศ",
    },
    close: ["it support technician", "network engineer"],
    near: ["security analyst", "database administrator"],
    shows: ["System administration"],
  },
  "it support technician": {
    en: `
      IT support technician, IT support specialist, IT support engineer, IT support analyst, IT support officer,
      IT technician, helpdesk technician, help desk technician, service desk analyst, service desk agent,
      service desk manager, desktop support technician, desktop support analyst, desktop support engineer,
      technical support engineer, technical support specialist, technical support representative, computer technician,
      helpdesk analyst, help desk analyst, helpdesk support, desktop support, technical support analyst,
      application support analyst, application support engineer, ICT support officer, ICT technician,
      helpdesk operator, computer operator, IT support assistant, first line support, 1st line support,
      second line support, 2nd line support, third line support, 3rd line support, IT helpdesk`,
    de: `
      IT-Supporter, IT-Techniker, Helpdesk-Mitarbeiter, Servicedesk-Mitarbeiter, IT-Servicetechniker,
      IT-Support-Mitarbeiter, First-Level-Supporter, Supportmitarbeiter, IT-Support-Spezialist, Anwendungssupporter,
      Service-Desk-Mitarbeiter, PC-Techniker, First-Level-Support, 1st-Level-Support, Second-Level-Support,
      2nd-Level-Support`,
    th: "ไอทีซัพพอร์ต, เจ้าหน้าที่สนับสนุนระบบ, ช่างคอมพิวเตอร์, IT Support, เจ้าหน้าที่เฮลพ์เดสก์",
    fr: "technicien informatique, technicien support",
    es: "técnico informático, técnico de soporte",
    work: { en: "IT support, service desk, helpdesk, help desk, technical support", de: "IT-Support, Helpdesk" },
    near: ["customer adviser", "electronics technician"],
    shows: ["IT support"],
  },
  "network engineer": {
    en: `
      network engineer, network administrator, network technician, network architect, network manager,
      network specialist, VoIP engineer, network operator, wireless engineer, network analyst, telecoms engineer`,
    de: "Netzwerkadministrator, Netzwerktechniker, Netzwerkingenieur, Netzwerkspezialist, Netzwerkarchitekt",
    th: "ผู้ดูแลระบบเครือข่าย, วิศวกรเครือข่าย, เจ้าหน้าที่เครือข่าย",
    fr: "administrateur réseaux, ingénieur réseaux",
    es: "administrador de redes, ingeniero de redes",
    work: { de: "Netzwerktechnik" },
    beside: { en: "network", de: "Netzwerk", th: "เครือข่าย, เน็ตเวิร์ก" },
    near: ["security analyst", "platform engineer"],
    shows: ["Network administration"],
  },
  "database administrator": {
    en: `
      database administrator, DBA, database developer, database manager, database engineer, SQL developer,
      database specialist, database analyst`,
    de: "Datenbankadministrator, Datenbankentwickler, Datenbankspezialist",
    th: "ผู้ดูแลฐานข้อมูล, นักพัฒนาฐานข้อมูล",
    fr: "administrateur de bases de données",
    es: "administrador de bases de datos",
    near: ["data scientist", "software engineer"],
    shows: ["Database administration"],
  },
  "it consultant": {
    en: `
      IT consultant, SAP consultant, ERP consultant, implementation consultant, SAP basis administrator,
      IT business analyst, CRM consultant, technology consultant, technical consultant, systems consultant,
      Salesforce consultant, computer consultant, digital transformation consultant, ERP manager`,
    de: `
      IT-Berater, SAP-Berater, ERP-Berater, IT-Consultant, SAP-Consultant, IT-Systemkaufmann,
      Kaufmann für IT-System-Management, Kaufmann für Digitalisierungsmanagement, Digitalisierungsberater,
      Digitalisierungsmanager, ERP-Consultant, SAP-Spezialist, ERP-Manager`,
    th: "ที่ปรึกษาไอที, ที่ปรึกษา SAP, ที่ปรึกษาระบบ ERP",
    fr: "consultant informatique, consultant SAP",
    es: "consultor informático, consultor SAP",
    near: ["it administrator", "management consultant", "data analyst", "project manager"],
  },
  "it manager": {
    en: `
      IT manager, IT director, chief information officer, IT service manager, head of IT,
      ICT manager, IT operations manager, incident manager, computer manager, information systems manager,
      IT team lead, chief digital officer, MIS manager, IT delivery manager`,
    de: `
      IT-Leiter, IT-Leitung, IT-Manager, Leiter IT, IT-Teamleiter, EDV-Leiter, IT-Service-Manager,
      IT-Bereichsleiter, Leiter Informationstechnologie`,
    th: "หัวหน้าแผนกไอที, ผู้จัดการฝ่ายไอที, ผู้จัดการไอที, ผู้อำนวยการฝ่ายเทคโนโลยีสารสนเทศ",
    fr: "responsable informatique, directeur des systèmes d'information",
    es: "responsable de informática, director de sistemas",
    close: ["it administrator"],
    near: ["project manager", "it consultant"],
  },
  "security analyst": {
    en: `
      security analyst, security engineer, cyber security analyst, cybersecurity analyst,
      information security manager, information security officer, information security analyst, penetration tester,
      SOC analyst, security architect, security consultant, ethical hacker, CISO,
      chief information security officer, cyber security engineer, cybersecurity engineer, IT security specialist,
      head of information security, threat intelligence analyst, information security specialist,
      cyber security consultant, cybersecurity specialist, digital forensics analyst, data security manager,
      cryptographer`,
    de: `
      IT-Sicherheitsanalyst, Informationssicherheitsbeauftragter, IT-Sicherheitsbeauftragter,
      Informationssicherheitsmanager, IT-Security-Manager, Penetrationstester, IT-Sicherheitsspezialist,
      IT-Sicherheitsexperte, IT-Sicherheitsberater, IT-Forensiker, Cyber-Security-Analyst, Cybersecurity-Analyst,
      IT-Security-Analyst, Informationssicherheitsanalyst`,
    th: `
      เจ้าหน้าที่ความมั่นคงปลอดภัยสารสนเทศ, นักวิเคราะห์ความปลอดภัยไซเบอร์, ผู้เชี่ยวชาญความปลอดภัยไซเบอร์,
      วิศวกรความปลอดภัยไซเบอร์`,
    fr: "analyste cybersécurité",
    es: "analista de ciberseguridad",
    work: {
      en: "information security, cyber security, cybersecurity, IT security",
      de: "IT-Sicherheit, Informationssicherheit, Cybersecurity",
      th: "ความปลอดภัยไซเบอร์",
    },
    shows: ["Information security"],
  },
};
