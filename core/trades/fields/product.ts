/*
 * Holds the job-title vocabulary for product, project and consulting work as plain data, with
 * nothing computed on load. Each row sits under a lower-case English key and carries
 * comma-separated titles per language, while work keeps subject words such as "product
 * development" apart from the titles. Rows refer to one another through near, which holds row
 * keys, so a key serves both as lookup name and as link target. Renaming one means changing the
 * near lists that use it, in other tables too: "project manager" is also named by the customer
 * success row in SALES.
 */
import type { TradeRow } from "../trade";

/**
 * Backtick strings keep the line breaks and indentation of the source. Splitting the first en text
 * on commas alone yields "\n      product manager", so a piece matches a plain title only after
 * trimming. near runs one way: product manager names project manager, which has no near list of
 * its own. "data analyst" is not a key here, so PRODUCT["data analyst"] is undefined, although
 * Record<string, TradeRow> types it as a row unless unchecked index access is switched on.
 * Spelling variants are written out in full, as with programme and program or Scrum-Master and
 * Scrum Master, so a new title needs each of its forms.
 */
export const PRODUCT: Readonly<Record<string, TradeRow>> = {
  "product manager": {
    en: `
      product manager, product owner, head of product, product lead, chief product officer,
      technical product manager, product director, product specialist, associate product manager,
      digital product manager, product management director, group product manager, product development manager,
      innovation manager, R&D manager`,
    de: `
      Produktmanager, Product Owner, Leitung Produktmanagement, Produktverantwortlicher, Innovationsmanager,
      Produktentwickler, Produktleiter, Produktspezialist, Leiter Produktmanagement`,
    th: "ผู้จัดการผลิตภัณฑ์, เจ้าหน้าที่พัฒนาผลิตภัณฑ์, เจ้าหน้าที่ผลิตภัณฑ์",
    fr: "chef de produit",
    es: "jefe de producto, gestor de producto",
    work: {
      en: "product management, product development, product",
      de: "Produktmanagement, Produktentwicklung",
      th: "ผลิตภัณฑ์",
    },
    near: ["project manager", "marketing manager"],
    shows: ["Product management"],
  },
  "project manager": {
    en: `
      project manager, project coordinator, programme manager, program manager, project lead, project officer,
      PMO analyst, PMO manager, scrum master, agile coach, project director, project assistant,
      project administrator, delivery manager, project leader, implementation manager, portfolio manager projects,
      programme coordinator, program coordinator, programme director, program director, project management officer,
      transformation manager, change manager, project support officer, programme officer, program officer,
      technical project manager, technical program manager, PMO coordinator, program assistant, programme assistant,
      project specialist, head of projects, project controller, project planner, project associate, delivery lead,
      project intern, program administrator`,
    de: `
      Projektmanager, Projektleiter, Projektkoordinator, Projektassistenz, Programmleitung, Programmmanager,
      Scrum-Master, Projektassistent, Projektmitarbeiter, Projektleitung, Agile Coach, Teilprojektleiter,
      Programmleiter, Projektreferent, PMO-Mitarbeiter, Projektsteuerer, Change-Manager, Projektplaner,
      Scrum Master, Transformationsmanager`,
    th: `
      ผู้จัดการโครงการ, ผู้ประสานงานโครงการ, หัวหน้าโครงการ, เจ้าหน้าที่โครงการ, ผู้ช่วยผู้จัดการโครงการ,
      เจ้าหน้าที่ประสานงานโครงการ, ผู้จัดการโปรเจกต์`,
    fr: "chef de projet, chargé de projet",
    es: "jefe de proyecto, gestor de proyectos, coordinador de proyectos",
    work: { en: "project management, programme management, PMO", de: "Projektmanagement", th: "บริหารโครงการ" },
    shows: ["Project management"],
  },
  "management consultant": {
    en: `
      management consultant, business consultant, strategy consultant, strategy manager, process consultant,
      business process manager, business process analyst, corporate strategy manager, strategy analyst,
      organisational development consultant, organizational development consultant, process manager,
      business transformation consultant, business development analyst, head of strategy, strategic planner,
      strategy director, corporate planner, sustainability manager, sustainability consultant, ESG manager,
      ESG analyst, corporate development manager, operations consultant, sustainability specialist,
      business advisor, business adviser, ESG consultant`,
    de: `
      Unternehmensberater, Managementberater, Strategieberater, Prozessmanager, Organisationsentwickler,
      Unternehmensentwickler, Inhouse-Consultant, Strategiemanager, Nachhaltigkeitsmanager, Wirtschaftsberater,
      Prozessberater, Existenzgründungsberater, Strategiereferent, Management-Consultant,
      Nachhaltigkeitsbeauftragter, Nachhaltigkeitsberater, ESG-Manager`,
    th: "ที่ปรึกษาธุรกิจ, ที่ปรึกษาด้านการจัดการ, เจ้าหน้าที่กลยุทธ์, นักวางแผนกลยุทธ์, ที่ปรึกษากลยุทธ์",
    fr: "consultant en management, consultant en stratégie",
    es: "consultor de gestión, consultor de negocio, consultor estratégico",
    work: {
      en: "consulting, management consulting, strategy, sustainability, business process management",
      de: "Unternehmensberatung, Strategie, Nachhaltigkeit, Prozessmanagement",
      th: "กลยุทธ์",
    },
    near: ["project manager", "data analyst"],
    shows: ["Management consulting"],
  },
};
