/*
 * Provides the fixed vocabulary of finance, banking, tax and insurance trades, one row per trade.
 * The titles decide where a job name belongs, while `work`, `kinds`, `close` and `near` add looser
 * ties between rows whose duties overlap. Relations are plain names rather than object references,
 * so the rows can be declared in one literal in whatever order and still point to each other. They
 * also form loops, which matters to code that follows them for more than one step. The record is
 * shared by its importers, so a change made to a row at run time would be seen by all of them.
 */
import type { TradeRow } from "../trade";

/**
 * Each entry of `kinds` is one group whose words mix languages, unlike `work`, which is keyed by
 * language. "credit analyst" has two groups: five debt-collection words, then three mortgage
 * words; joining them would lose that split. A word may recur across rows: "tax" is in `kinds` of
 * "accountant" and in `work` of "tax adviser", and "Bookkeeping" is shown by three rows, so
 * neither identifies a trade alone. Following `near` can circle from "bank adviser" to "insurance
 * broker" to "credit analyst" and back, so a repeated walk must remember visited keys. "tax clerk"
 * has no `fr`, `es` or `work`.
 */
export const FINANCE: Readonly<Record<string, TradeRow>> = {
  accountant: {
    en: `
      accountant, accounting manager, financial accountant, management accountant, chartered accountant,
      finance manager, finance officer, chief accountant, cost accountant, accounting technician,
      assistant accountant, general ledger accountant, accounting specialist, accounting officer,
      certified public accountant, CPA, fund accountant, staff accountant, tax accountant, accounting supervisor,
      financial reporting manager, accounts manager, accounts supervisor`,
    de: `
      Buchhalter, Finanzbuchhalter, Bilanzbuchhalter, Debitorenbuchhalter, Kreditorenbuchhalter, Hauptbuchhalter,
      Leiter Rechnungswesen, Anlagenbuchhalter, Rechnungsprüfer,
      Kaufmännischer Buchhalter, Alleinbuchhalter`,
    th: "นักบัญชี, สมุห์บัญชี, ผู้จัดการฝ่ายบัญชี, ผู้ทำบัญชี, หัวหน้าฝ่ายบัญชี",
    fr: "comptable, responsable comptable, expert-comptable",
    es: "contable, responsable de contabilidad, contador",
    kinds: ["tax, Steuer, ภาษี"],
    work: {
      en: "accounting, accountancy, accounts payable, accounts receivable, bookkeeping, accounts",
      de: "Buchhaltung, Rechnungswesen, Finanzbuchhaltung",
      th: "บัญชี",
      es: "contabilidad",
      fr: "comptabilité",
    },
    close: ["bookkeeper"],
    near: ["financial analyst", "auditor", "payroll specialist", "tax adviser"],
    shows: ["Bookkeeping"],
  },
  bookkeeper: {
    en: `
      bookkeeper, accounts assistant, accounting clerk, accounting assistant, accounts payable clerk,
      accounts receivable clerk, accounts payable specialist, accounts receivable specialist, finance assistant,
      ledger clerk, finance administrator, credit controller, accounts clerk, purchase ledger clerk,
      sales ledger clerk, billing clerk, billing specialist, invoice clerk, finance clerk, book-keeper, accounts executive, accounts administrator,
      accounts officer`,
    de: `
      Buchhaltungskraft, Fakturist, Forderungsmanager, Mahnsachbearbeiter, Rechnungssachbearbeiter,
      Sachbearbeiter Buchhaltung, Mitarbeiter Buchhaltung, FiBu`,
    th: `
      พนักงานบัญชี, เจ้าหน้าที่บัญชี, เจ้าหน้าที่การเงินและบัญชี, เจ้าหน้าที่บัญชีและการเงิน, เจ้าหน้าที่วางบิล,
      ผู้ช่วยสมุห์บัญชี`,
    fr: "aide-comptable",
    near: ["payroll specialist"],
    shows: ["Bookkeeping"],
  },
  "financial analyst": {
    en: `
      financial analyst, financial controller, finance business partner, finance director, head of finance,
      chief financial officer, business controller, treasury analyst, treasury manager, treasurer, FP&A analyst, FP&A manager,
      finance analyst, plant controller, financial planning analyst, junior financial analyst, cost controller,
      finance controller, group controller, budget analyst, finance lead, controller, comptroller, cash manager`,
    de: `
      Controller, Finanzcontroller, Leitung Controlling, Finanzleiter, Finanzanalyst, Kaufmännischer Controller,
      Projektcontroller, Werkscontroller, Vertriebscontroller, Finanzmanager, Treasurer, Beteiligungscontroller,
      Leiter Finanzen, Finanzvorstand, Finanzcontrolling-Spezialist`,
    th: `
      นักวิเคราะห์การเงิน, ผู้จัดการฝ่ายการเงิน, เจ้าหน้าที่การเงิน, เจ้าหน้าที่งบประมาณ, ผู้อำนวยการฝ่ายการเงิน,
      พนักงานการเงิน`,
    fr: "contrôleur de gestion, analyste financier, directeur financier",
    es: "analista financiero, controller financiero, director financiero",
    work: {
      en: "finance, controlling, treasury, financial management",
      de: "Controlling, Finanzen, Finanzwesen",
      th: "การเงิน, ฝ่ายการเงิน",
    },
    near: ["credit analyst", "auditor", "data analyst", "investment banker"],
    shows: ["Financial analysis"],
  },
  "payroll specialist": {
    en: `
      payroll specialist, payroll administrator, payroll manager, payroll officer, payroll clerk, payroll assistant,
      payroll accountant, payroll coordinator`,
    de: `
      Lohnbuchhalter, Gehaltsbuchhalter, Lohn- und Gehaltsbuchhalter, Entgeltabrechner, Leitung Entgeltabrechnung,
      Payroll-Spezialist, Sachbearbeiter Entgeltabrechnung, Lohnsachbearbeiter, Entgeltspezialist,
      Payroll Specialist`,
    th: "เจ้าหน้าที่เงินเดือน, พนักงานทำเงินเดือน, เจ้าหน้าที่ค่าตอบแทน",
    fr: "gestionnaire de paie",
    es: "técnico de nóminas",
    work: { en: "payroll", de: "Lohnbuchhaltung, Entgeltabrechnung, Gehaltsabrechnung", th: "เงินเดือน, ค่าตอบแทน" },
    shows: ["Payroll"],
  },
  auditor: {
    en: `
      auditor, internal auditor, external auditor, audit trainee, audit senior, audit manager, audit associate,
      audit assistant, IT auditor, forensic accountant, senior audit associate, audit partner, audit supervisor`,
    de: `
      Wirtschaftsprüfer, Wirtschaftsprüfungsassistent, Prüfungsassistent, Prüfungsleiter, Interner Revisor, Revisor,
      Konzernrevisor, Betriebsprüfer, IT-Revisor`,
    th: "ผู้สอบบัญชี, ผู้ช่วยผู้สอบบัญชี, ผู้ตรวจสอบบัญชี, ผู้ตรวจสอบภายใน, ผู้สอบบัญชีรับอนุญาต",
    fr: "auditeur, commissaire aux comptes",
    es: "auditor de cuentas, auditor",
    work: { en: "audit, auditing, internal audit", de: "Wirtschaftsprüfung, Revision", th: "สอบบัญชี, ตรวจสอบภายใน" },
    shows: ["Auditing"],
  },
  "tax clerk": {
    en: "tax clerk, tax assistant, tax preparer, tax administrator",
    de: "Steuerfachangestellter, Steuerfachwirt, Steuerfachgehilfe, Steuerassistent, Steuerfachkraft",
    th: "เจ้าหน้าที่ภาษี, พนักงานบัญชีภาษี",
    near: ["accountant", "bookkeeper", "tax adviser", "payroll specialist"],
    shows: ["Bookkeeping", "Tax returns"],
  },
  "tax adviser": {
    en: `
      tax adviser, tax advisor, tax consultant, tax manager, tax specialist, tax associate, tax analyst,
      tax director`,
    de: "Steuerberater, Steuerreferent, Steuerspezialist, Steuerberateranwärter, Steuerexperte",
    th: "ที่ปรึกษาภาษี, ผู้จัดการภาษี",
    fr: "conseiller fiscal, fiscaliste",
    es: "asesor fiscal",
    work: { en: "tax, taxation", de: "Steuern, Steuerrecht, Steuerberatung", th: "ภาษี" },
    near: ["auditor"],
    licensed: true,
    shows: ["Tax advice"],
  },
  "credit analyst": {
    en: `
      credit analyst, credit and risk analyst, risk analyst, risk manager, credit risk analyst, loan officer,
      mortgage adviser, mortgage advisor, mortgage broker, loan processor, credit officer, credit manager,
      debt collector, collections officer, collections agent, mortgage underwriter, loan specialist,
      collection specialist, credit specialist, fraud analyst, market risk analyst`,
    de: `
      Kreditanalyst, Kredit- und Schadenanalyst, Risikomanager, Risikoanalyst, Kreditsachbearbeiter,
      Teamleitung Marktfolge, Inkassosachbearbeiter, Baufinanzierungsberater, Kreditberater,
      Firmenkundenbetreuer Kredit, Kreditreferent, Sachbearbeiter Marktfolge, Mitarbeiter Marktfolge,
      Inkassomitarbeiter`,
    th: `
      เจ้าหน้าที่วิเคราะห์สินเชื่อ, เจ้าหน้าที่สินเชื่อ, นักวิเคราะห์ความเสี่ยง, เจ้าหน้าที่ติดตามหนี้,
      เจ้าหน้าที่เร่งรัดหนี้สิน, เจ้าหน้าที่บริหารความเสี่ยง`,
    fr: "analyste crédit, gestionnaire de risques",
    es: "analista de riesgos, analista de crédito",
    work: { en: "credit, risk, credit risk, lending", de: "Kredit, Marktfolge, Risikomanagement", th: "สินเชื่อ" },
    kinds: ["collection, debt, Inkasso, ติดตามหนี้, เร่งรัดหนี้", "mortgage, Baufinanzierung, สินเชื่อบ้าน"],
    near: ["bank adviser", "auditor"],
    shows: ["Credit analysis"],
  },
  "bank adviser": {
    en: `
      bank clerk, bank teller, teller, personal banker, banker, bank adviser, bank manager, bank branch manager,
      private banker, banking adviser, bank officer, financial adviser, financial advisor, wealth manager,
      financial planner, banking consultant, retail banker, bank assistant, corporate banker, banking associate,
      foreign exchange clerk, pawnbroker, investment adviser, investment advisor, independent financial adviser`,
    de: `
      Bankkaufmann, Bankberater, Privatkundenberater, Firmenkundenberater, Bankfachwirt, Finanzberater,
      Vermögensberater, Kundenberater Bank, Bankangestellter, Anlageberater, Sparkassenkaufmann, Finanzwirt,
      Finanzassistent, Sparkassenbetriebswirt, Bankbetriebswirt, Servicemitarbeiter Bank, Bankier,
      Firmenkundenbetreuer, Privatkundenbetreuer, Vermögensverwalter, Finanzplaner`,
    th: `
      เจ้าหน้าที่ธนาคาร, พนักงานธนาคาร, ผู้จัดการสาขาธนาคาร, เทลเลอร์, ที่ปรึกษาการเงิน, ผู้วางแผนการเงิน,
      ที่ปรึกษาทางการเงิน, ผู้แนะนำการลงทุน`,
    fr: "conseiller bancaire, employé de banque, conseiller en gestion de patrimoine",
    es: "empleado de banca, asesor financiero, gestor bancario",
    work: { en: "banking, retail banking, wealth management", de: "Bankwesen", th: "ธนาคาร" },
    near: ["customer adviser", "insurance broker", "investment banker"],
  },
  "investment banker": {
    en: `
      investment banker, investment analyst, investment manager, portfolio manager, fund manager, equity analyst,
      equity research analyst, stockbroker, stock trader, trader, quantitative analyst, private equity associate,
      private equity analyst, M&A analyst, M&A manager, venture capital associate, venture capital analyst,
      investment associate, hedge fund manager, asset manager, investment banking analyst, derivatives trader,
      investor relations manager, forex trader, acquisition analyst, broker, financier`,
    de: `
      Investmentbanker, Fondsmanager, Portfoliomanager, Investmentanalyst, Börsenmakler, Aktienhändler,
      Investmentmanager, Wertpapierhändler, M&A-Berater, Aktienanalyst, Wertpapierberater, Asset-Manager,
      Quantitativer Analyst, Investor-Relations-Manager, Investmentfondskaufmann`,
    th: `
      นักวิเคราะห์การลงทุน, วาณิชธนากร, ผู้จัดการกองทุน, เจ้าหน้าที่การตลาดหลักทรัพย์, เทรดเดอร์,
      นักวิเคราะห์หลักทรัพย์, โบรกเกอร์หุ้น`,
    fr: "gestionnaire de portefeuille, banquier d'affaires",
    es: "gestor de fondos, analista de inversiones",
    work: {
      en: "investment banking, asset management, investment, private equity",
      de: "Investmentbanking",
      th: "หลักทรัพย์, การลงทุน",
    },
  },
  "insurance broker": {
    en: `
      insurance broker, insurance agent, underwriter, insurance adviser, insurance advisor, insurance consultant,
      claims handler, claims adjuster, claims assessor, loss adjuster, insurance underwriter, claims manager,
      claims specialist, insurance clerk, claims examiner, claims assistant, insurance sales agent,
      life insurance agent, claims adviser, claims analyst, insurance manager`,
    de: `
      Versicherungskaufmann, Versicherungsmakler, Kaufmann für Versicherungen und Finanzen, Versicherungsvertreter,
      Schadensachbearbeiter, Schadenregulierer, Underwriter, Versicherungsberater, Versicherungsfachmann,
      Versicherungsfachwirt, Kaufmann für Versicherungen und Finanzanlagen, Sachbearbeiter Schaden,
      Versicherungsangestellter, Versicherungssachbearbeiter, Schadengutachter, Kfz-Gutachter`,
    th: `
      ตัวแทนประกัน, ตัวแทนประกันชีวิต, เจ้าหน้าที่สินไหม, นายหน้าประกันภัย, เจ้าหน้าที่รับประกันภัย,
      เจ้าหน้าที่ประกันภัย, ที่ปรึกษาประกันภัย`,
    fr: "agent d'assurances, courtier en assurances",
    es: "agente de seguros, corredor de seguros",
    work: { en: "insurance, claims, underwriting", de: "Versicherung, Versicherungen", th: "ประกันภัย, ประกันชีวิต, สินไหม" },
    near: ["credit analyst", "salesperson", "customer adviser"],
  },
  actuary: {
    en: "actuary, actuarial analyst, actuarial trainee, actuarial assistant, actuarial associate",
    de: "Aktuar, Versicherungsmathematiker",
    th: "นักคณิตศาสตร์ประกันภัย",
    fr: "actuaire",
    es: "actuario",
    work: { en: "actuarial science" },
    near: ["statistician", "financial analyst"],
    shows: ["Actuarial science"],
  },
};
